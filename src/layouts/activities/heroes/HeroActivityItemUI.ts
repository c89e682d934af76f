import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, List } from '../../../kit/index.ts';
import { bed } from '../../shared/frames.ts';
import { takenStamp } from '../../shared/takenStamp.ts';
import { quietGround } from '../parts.ts';
import { HeroActivityInfoItemUI } from './HeroActivityInfoItemUI.ts';

const line = { top: 34, fontSize: 28, bold: true, color: '#fffaf0' } as const;

/** A hero who can be recruited: his figure, his words, his books and his price. */
export class HeroActivityItemUI extends Box {
  readonly ground = this.add(Box, quietGround(24));
  readonly bgImg = this.add(Image, { width: 1020, height: 880 });
  readonly dateLab = this.add(Label, { ...line, left: 44 });
  readonly timeLab = this.add(Label, { ...line, left: 740 });
  readonly figureBox = this.add(Box, { left: 55, top: 98, width: 400, height: 492 });
  readonly guestImg = this.figureBox.add(Image, { centerX: 0, bottom: 0 });
  readonly nameImg = this.add(Image, { left: 48, top: 112, skin: 'bg_heroActivities_item_name_png' });
  readonly nameLab = this.nameImg.add(Label, { centerX: 0, centerY: -4, fontSize: 44, font: 'guest_font' });
  readonly storyBox = this.add(Box, { left: 470, top: 96, width: 520, height: 380 });
  readonly textImg = this.storyBox.add(Image, { centerX: 0, centerY: 0 });
  readonly btn = this.add(ScaleButton, { centerX: 220, top: 498, width: 430, height: 104 });
  readonly priceBox = this.btn.add(HBox, { centerX: 80, centerY: -3, space: 12, align: 'middle' });
  readonly tokenImg = this.priceBox.add(Image, { width: 76, height: 76 });
  readonly btnLab = this.priceBox.add(Label, { fontSize: 44, bold: true });
  readonly stateImg = this.add(Image, { ...takenStamp, centerX: 220, top: 478, skin: 'icon_heroActivities_recruited_png' });
  readonly infoImg = this.add(Image, { centerX: 0, top: 612, skin: 'icon_heroActivities_item_info_png' });
  readonly bookList = this.add(new List(HeroActivityInfoItemUI), {
    centerX: 0,
    top: 680,
    width: 972,
    height: 171,
    repeatX: 3,
    mouseEnabled: false,
  });

  constructor() {
    super();
    bed(this.btnLab);
    this.set({ width: 1020, height: 880 });
  }
}
