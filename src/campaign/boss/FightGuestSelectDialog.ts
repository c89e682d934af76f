import { toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { AttrType, PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuestCanFightType, GuestProxy } from '../../heroes/GuestProxy.ts';
import { PropUseParams } from '../../items/PropCommand.ts';
import { PropProxy } from '../../items/PropProxy.ts';
import { pause } from '../../kit/index.ts';
import { FightGuestSelectDialogUI } from '../../layouts/world/level/FightGuestSelectDialogUI.ts';
import type { FightGuestSelectItemUI } from '../../layouts/world/level/FightGuestSelectItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { FightBossUIMediator } from './FightBossUIMediator.ts';
import { FightGuestSelectDialogMediator } from './FightGuestSelectDialogMediator.ts';

const restMs = 500;

/** Chooses who fights the boss next, and sends the weary out again. */
export class FightGuestSelectDialog extends FightGuestSelectDialogUI implements PageHooks {
  /** Whether the strongest come first, here and wherever a hero is chosen for the player. */
  static mDescending = true;

  constructor() {
    super();
    new FightGuestSelectDialogMediator(this);
    this.funBtn.onTap(() => this.#turnOrder());
    this.list.cellHandler = (cell) => {
      cell.fightBtn.onTap(() => this.#send(this.#heroOf(cell)));
      cell.recoverBtn.onTap(() => this.#recover(this.#heroOf(cell)));
    };
    this.list.renderHandler = (cell, index) => this.#showHero(cell, this.list.array[index] as number);
  }

  #heroOf(cell: FightGuestSelectItemUI): number {
    return this.list.array[this.list.indexOf(cell)] as number;
  }

  /** The rows keep their order while the dialog is open, whatever becomes of the heroes. */
  onUpdate(): void {
    const { mDescending } = FightGuestSelectDialog;
    this.list.array = retrieveProxy(GuestProxy)
      .getGuestsByForce(GuestCanFightType.Stage, mDescending)
      .map(({ id }) => id);
    this.btnLab.qvKey = mDescending ? '战力降序' : '战力升序';
  }

  #turnOrder(): void {
    lockUntil(this.funBtn, pause(this.funBtn, restMs));
    FightGuestSelectDialog.mDescending = !FightGuestSelectDialog.mDescending;
    this.onUpdate();
  }

  #showHero(cell: FightGuestSelectItemUI, id: number): void {
    const heroes = retrieveProxy(GuestProxy);
    const hero = heroes.getGuestByID(id);
    if (!hero) return;
    cell.card.guestId = id;
    cell.card.guestStatus = hero.status;
    cell.nameLab.text = tables.guestConfig[id]?.name ?? '';
    cell.levelLab.text = hero.level ?? 0;
    cell.forceQualiLab.text = heroes.getGuestTalent(id, AttrType.force);
    cell.fightNumLab.text = hero.attack ?? 0;
    const { canFight, canRecover } = hero.stageFightStatus ?? {};
    cell.fightBtn.visible = !!canFight;
    cell.recoverBtn.visible = !canFight && !!canRecover;
  }

  #send(id: number): void {
    sendNotification(SceneCommand.CLOSE_FIGHT_GUEST_SELECT_DIALOG);
    sendNotification(FightBossUIMediator.UPDATE_SELECTED_GUEST, id);
  }

  #recover(targetID: number): void {
    if (retrieveProxy(PropProxy).getPropById(PropId.czl).count < 1) return toastShortage(PropId.czl, this);
    const desc = qvConcatText('恢复门客');
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.czl, targetID, params: [PropUseParams.Stage], desc });
  }
}
