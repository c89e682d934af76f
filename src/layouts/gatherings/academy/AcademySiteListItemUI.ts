import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';

/** A study group: its host, its time, and its three seats for guests. */
export class AcademySiteListItemUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 1068, height: 387, skin: 'bg_academy_list_item_png', qvClickScale: -1 });
  readonly hostBox = this.btn.add(HBox, { left: 60, top: 22, space: 30, align: 'middle' });
  readonly nameLab = this.hostBox.add(Label, { fontSize: 32, color: '#ffffff' });
  readonly levelLab = this.hostBox.add(Label, { fontSize: 32, color: '#ffdc39' });
  /** Cuts the host's figure off behind his desk. */
  readonly userBox = this.btn.add(Box, { left: 48, top: 92, width: 240, height: 200, clip: true });
  readonly figure = this.userBox.add(StandRoleUI, { centerX: 0, top: 0, scale: 0.56, isFramed: true });
  readonly deskImg = this.btn.add(Image, { left: 46, top: 244, width: 244, height: 142, skin: 'icon_academy_desk_owner_png' });
  readonly timeLab = this.btn.add(Label, { centerX: 0, centerY: -55, fontSize: 46 });
  readonly seatBox = this.btn.add(HBox, { right: 40, top: 180, space: 4 });
  readonly seatImgs = [1, 2, 3].map(() => this.seatBox.add(Image, { width: 156, height: 196 }));

  constructor() {
    super();
    this.set({ width: 1068, height: 387 });
  }
}
