import { FightPbItemUI } from '../../layouts/campaign/fight/FightPbItemUI.ts';

/** One of the fights of a section, lit when it is won. */
export class FightPbItem extends FightPbItemUI {
  light(isWon: boolean): void {
    this.stateImg.visible = isWon;
  }
}
