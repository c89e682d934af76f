import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { caption } from '../../shared/frames.ts';
import { takenStamp } from '../../shared/takenStamp.ts';
import { PrizeUI } from './PrizeUI.ts';

const figureBox = { bottom: 473, width: 500, height: 100 } as const;
const figure = { centerX: 0, bottom: 0, mouseEnabled: false } as const;
const namePlate = { top: 300, skin: 'def/assets/basic/gd_guest_name.png', visible: false } as const;
const name = { centerX: 0, centerY: -2, fontSize: 44, align: 'center' } as const;

/** The common part of gift tabs: the people who come with a gift, and the button below them. The scene keeps the size of its picture. */
export class GiftSceneUI extends Box {
  readonly bgImg = this.add(Image, { centerX: 0, bottom: 0, width: 1080, height: 1520, anchorX: 0.5, anchorY: 1 });
  readonly scene = this.add(Box, { centerX: 0, bottom: 0, width: 1080, height: 1520, anchorX: 0.5, anchorY: 1 });
  readonly leftBox = this.scene.add(Box, { ...figureBox, left: 53 });
  readonly leftIcon = this.leftBox.add(Image, figure);
  readonly rightBox = this.scene.add(Box, { ...figureBox, right: 63 });
  readonly rightIcon = this.rightBox.add(Image, figure);
  /** Shows beside a single person. If two people come, only their names show, between them. */
  readonly prize = this.scene.add(PrizeUI, { right: 90, centerY: -110, visible: false });
  readonly leftName = this.scene.add(Image, { ...namePlate, centerX: -50 });
  readonly leftNameLab = this.leftName.add(Label, name);
  readonly rightName = this.scene.add(Image, { ...namePlate, centerX: 50 });
  readonly rightNameLab = this.rightName.add(Label, name);

  readonly contentBox = this.scene.add(Box, { left: 0, right: 0, bottom: 0, height: 400 });
  readonly btn = this.contentBox.add(ScaleButton, { centerX: 0, bottom: 66, width: 303, height: 100, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, fontSize: 46 });
  readonly stateImg = this.contentBox.add(Image, { ...takenStamp, centerX: 0, bottom: 25 });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
  }
}
