import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';

/** A banquet in the banquet house: its host at his table, and his name below. */
export class RestaurantListItemUI extends Box {
  readonly btn = this.add(ScaleButton, { centerX: 0, bottom: 0, width: 360, height: 420, qvClickScale: 0.92 });
  readonly backImg = this.btn.add(Image, { centerX: 0, top: 0, anchorX: 0.5 });
  readonly companyImg = this.btn.add(Image, { centerX: 0, top: 0 });
  /** Cuts the figure off behind the table. */
  readonly userBox = this.btn.add(Box, { centerX: 0, top: 70, width: 240, height: 164, clip: true });
  readonly figure = this.userBox.add(StandRoleUI, { centerX: 0, top: 0, scale: 0.46, isFramed: true });
  readonly tableImg = this.btn.add(Image, { centerX: 0, top: 0 });
  readonly nameImg = this.btn.add(Image, { centerX: 0, top: 340, skin: 'bg_restaurant_name_png' });
  readonly nameLab = this.nameImg.add(Label, { centerX: 0, centerY: -1, fontSize: 32 });

  constructor() {
    super();
    this.set({ width: 360, height: 440 });
  }
}
