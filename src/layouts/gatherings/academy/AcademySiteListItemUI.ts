import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';

/** A study group: its host, its time, and its three seats for guests. */
export class AcademySiteListItemUI extends Box {
  readonly btn = this.add(ScaleButton, { width: 1068, height: 387, skin: 'bg_academy_list_item_png', qvClickScale: -1 });
  readonly hostBox = this.btn.add(HBox, { left: 60, top: 34, space: 30, align: 'middle' });
  readonly nameLab = this.hostBox.add(Label, { fontSize: 32, color: '#ffffff' });
  readonly levelLab = this.hostBox.add(Label, { fontSize: 32, color: '#ffdc39' });
  /** The host looks through the round gate of his alcove. */
  readonly gateBox = this.btn.add(Box, { left: 46, top: 124, width: 164, height: 164, clip: true, corners: 82 });
  readonly figure = this.gateBox.add(StandRoleUI, { centerX: 0, top: 4, scale: 0.52, isFramed: true });
  readonly timeLab = this.btn.add(Label, { centerX: 0, centerY: -18, fontSize: 46 });
  readonly seatBox = this.btn.add(HBox, { right: 50, top: 238, space: 10 });
  readonly seatImgs = [1, 2, 3].map(() => this.seatBox.add(Image, { width: 120, height: 120 }));

  constructor() {
    super();
    this.set({ width: 1068, height: 387 });
  }
}
