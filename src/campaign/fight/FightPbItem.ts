import { FightPbItemUI } from '../../layouts/world/level/FightPbItemUI.ts';

/** One of the fights of a section, lit when it is won. */
export class FightPbItem extends FightPbItemUI {
  light(isWon: boolean): void {
    this.stateImg.visible = isWon;
  }
}
