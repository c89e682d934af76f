import { toastShortage } from '../../../app/answers.ts';
import { AttrType, PropId } from '../../../app/constants.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { tables } from '../../../app/tables.ts';
import { qvConcatText } from '../../../app/text.ts';
import { lockUntil } from '../../../app/waiting.ts';
import { GuestCanFightType, GuestProxy } from '../../../heroes/GuestProxy.ts';
import { PropUseParams } from '../../../items/PropCommand.ts';
import { pause } from '../../../kit/index.ts';
import { FightGuestSelectDialogUI } from '../../../layouts/ui/common/fight/FightGuestSelectDialogUI.ts';
import type { FightGuestSelectItemUI } from '../../../layouts/ui/common/fight/FightGuestSelectItemUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { ownCount } from '../own.ts';

const restMs = 500;

/** The parameter for the item 出战令, which tells it for which kind of fight to restore a hero. */
const places = {
  [GuestCanFightType.Stage]: PropUseParams.Stage,
  [GuestCanFightType.Dungeon]: PropUseParams.Dungeon,
  [GuestCanFightType.UnionDungeon]: PropUseParams.UnionDungeon,
} as const;

/** The choice of the hero who fights next, in one kind of fight. Tired heroes can be restored by an item. */
export abstract class HeroPicker extends FightGuestSelectDialogUI {
  protected abstract readonly mode: GuestCanFightType;
  /** Whether the strongest come first. The fight's page uses the same order when it chooses by itself. */
  protected abstract isDescending: boolean;
  /** Hands the chosen hero to the fight's page. */
  protected abstract send(heroID: number): void;

  readonly #rows = this.list.of<number>({
    build: (cell, heroID) => {
      cell.fightBtn.onTap(() => {
        void this.close();
        this.send(heroID());
      });
      cell.recoverBtn.onTap(() => this.#recover(heroID()));
    },
    render: (cell, heroID) => this.#showHero(cell, heroID),
  });

  constructor() {
    super();
    this.funBtn.onTap(() => this.goOrder());
  }

  get #heroes(): readonly number[] {
    return retrieveProxy(GuestProxy)
      .getGuestsByForce(this.mode, this.isDescending)
      .map(({ id }) => id ?? 0);
  }

  onUpdate(): void {
    this.#rows.array = this.#heroes;
    this.#rows.scroll = 0;
    this.btnLab.qvKey = this.orderName(this.isDescending);
  }

  onRenew(): void {
    this.#rows.follow(this.#heroes);
  }

  /** The button names the order in force. */
  protected orderName(isDescending: boolean): string {
    return isDescending ? '战力降序' : '战力升序';
  }

  /** The button rests after a tap. */
  protected goOrder(): void {
    lockUntil(this.funBtn, pause(this.funBtn, restMs));
    this.turnOrder();
  }
  protected turnOrder(): void {
    this.isDescending = !this.isDescending;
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
    const { canFight, canRecover } = hero[this.mode] ?? {};
    cell.fightBtn.visible = !!canFight;
    cell.recoverBtn.visible = !canFight && !!canRecover;
  }

  #recover(targetID: number): void {
    if (ownCount(PropId.czl) < 1) return toastShortage(PropId.czl, this);
    const desc = qvConcatText('恢复门客');
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.czl, targetID, params: [places[this.mode]], desc });
  }
}
