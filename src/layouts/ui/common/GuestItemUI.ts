/*
 * Builds a card that is a button as a whole: picture, level, red point and name are all children
 * of the one button, so they scale with it when it is pressed. The parts lie over each other in
 * the order in which they are added.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
const text = { centerX: 0, centerY: 0, fontSize: 30, color: '#ffffff' } as const;

/** The portrait card of a hero. `GuestItem` knows how to fill it. */
export class GuestItemUI extends Box {
  readonly contentBox = this.add(Box, fill);
  readonly contentBtn = this.contentBox.add(ScaleButton, fill);
  readonly bg = this.contentBtn.add(Image, { ...fill, skin: 'bg_guest_item0_png' });
  readonly iconBox = this.contentBtn.add(Box, fill);
  /**
   * The width leaves 22 at both sides, like the name plate, which covers the picture's foot.
   */
  readonly iconImg = this.iconBox.add(Image, { centerX: 0, bottom: 16, width: 298, height: 316 });
  readonly lvBox = this.contentBtn.add(Image, { x: 22, y: 35, width: 96, height: 40, skin: 'bg_guest_item_level_png' });
  readonly levelLab = this.lvBox.add(ConvertLabel, { ...text, bold: true });
  /**
   * Nothing hides the red point here, so it shows until it is switched off from outside.
   */
  readonly tipImg = this.contentBtn.add(Image, { top: 30, right: 30, width: 30, height: 30, skin: 'icon_red_point_png' });
  readonly nameBox = this.contentBtn.add(Image, { left: 22, right: 22, bottom: 20, height: 53, skin: 'bg_guest_item_info_png' });
  readonly nameLab = this.nameBox.add(ConvertLabel, { ...text, stroke: 5 });

  constructor() {
    super();
    this.set({ width: 342, height: 356 });
  }
}
