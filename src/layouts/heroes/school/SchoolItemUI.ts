/*
 * Draws one seat of the study hall: the hero, the desk before him, a book effect, a plate with the
 * state and a bubble that asks for a hero. The bubble is visible at first and the effect is not,
 * which suits an empty seat; the owner switches them.
 */
import { Ornament } from '../../../app/widgets/AtlasLoop.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

/** A desk and the hero who studies there. The row below overlaps its lower edge. */
export class SchoolItemUI extends Box {
  /**
   * Made with new because its constructor takes an argument.
   */
  readonly heroImg = this.add(new Image('button'), { centerX: 0, bottom: 26 });
  /**
   * Lies over the hero's lower part and lets clicks through to him.
   */
  readonly deskImg = this.add(Image, { centerX: 0, bottom: -14, mouseEnabled: false, skin: 'gd_bg_school_item_png' });
  readonly bookAni = this.add(Ornament, {
    key: 'book_effect_atlas',
    frameTime: 120,
    scale: 1.45,
    centerX: 0,
    bottom: 106,
    mouseEnabled: false,
    visible: false,
  });
  readonly stateImg = this.add(Image, {
    centerX: 0,
    bottom: 27,
    width: 230,
    height: 52,
    skin: 'def/assets/basic/bg_resource.png',
    sizeGrid: '0,25,0,25',
    mouseEnabled: false,
  });
  readonly stateLab = this.stateImg.add(Label, { centerX: 0, centerY: 0, fontSize: 32 });
  readonly tipBtn = this.add(ScaleButton, { centerX: 0, bottom: 180, width: 330, height: 120, skin: 'bg_school_tip_png' });
  readonly tipLab = this.tipBtn.add(ConvertLabel, {
    centerX: 0,
    top: 30,
    fontSize: 30,
    color: '#4a2c1a',
    qvKey: '请点击派遣门客学习',
  });

  constructor() {
    super();
    this.set({ width: 470, height: 600 });
  }
}
