/*
 * Shows one attribute as a heading with four sources below it, in two columns and two rows, and a
 * dividing line at the bottom.
 */
import { Box, Image, Label } from '../../../kit/index.ts';

const source = { fontSize: 32, color: '#f0e9de' } as const;
const [left, right] = [30, 470];

/** An attribute, and what aptitude, wives, pills and halos add to it. */
export class GuestInfoDialogItemUI extends Box {
  readonly topLab = this.add(Label, { left, top: 16, fontSize: 38, color: '#ffb04f' });
  /**
   * The names don't follow the columns: left1 and left2 share the upper row, right1 and right2 the
   * lower one.
   */
  readonly left1Lab = this.add(Label, { ...source, left, top: 78 });
  readonly left2Lab = this.add(Label, { ...source, left: right, top: 78 });
  readonly right1Lab = this.add(Label, { ...source, left, top: 128 });
  readonly right2Lab = this.add(Label, { ...source, left: right, top: 128 });
  readonly lineImg = this.add(Image, { centerX: 0, bottom: 0, skin: 'def/assets/guest/gd_guest_info_line.png' });

  constructor() {
    super();
    this.set({ width: 900, height: 194 });
  }
}
