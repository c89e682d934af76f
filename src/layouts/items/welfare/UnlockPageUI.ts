import { Box, Image, List, Panel, VBox } from '../../../kit/index.ts';
import { LockItemUI } from './LockItemUI.ts';
import { UnlockItemUI } from './UnlockItemUI.ts';

const group = {
  left: 20,
  right: 20,
  skin: 'def/assets/welfare/bg_welfare_miracle_item.png',
  sizeGrid: '60,60,60,60',
} as const;
const title = { centerX: 0, top: 0, anchorY: 0.5 } as const;
const list = { left: 50, right: 50, top: 75, repeatX: 1, touchScroll: false } as const;

/** The parts of the game that are still locked, and those that are open, in two groups. Each group is 100 higher than its rows. */
export class UnlockPageUI extends Box {
  readonly panel = this.add(Panel, { left: 0, right: 0, top: 80, bottom: 10 });
  readonly groups = this.panel.add(VBox, { left: 0, right: 0, y: 50, space: 70 });
  readonly lockBox = this.groups.add(Image, { ...group, height: 300 });
  readonly lockTitle = this.lockBox.add(Image, { ...title, skin: 'zhs/assets/welfare/text_welfare_lock.png' });
  readonly lockList = this.lockBox.add(new List(LockItemUI), { ...list, bottom: 25 });
  readonly unlockBox = this.groups.add(Image, { ...group, height: 250 });
  readonly unlockTitle = this.unlockBox.add(Image, { ...title, skin: 'zhs/assets/welfare/text_welfare_unlock.png' });
  readonly unlockList = this.unlockBox.add(new List(UnlockItemUI), { ...list, bottom: 25 });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/welfare/bg_welfare_miracle.jpg' });
  }
}
