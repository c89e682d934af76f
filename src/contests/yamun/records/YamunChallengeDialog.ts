/*
 * Shows the heroes who may set out and sends the chosen one off. `onUpdate` fixes the kind of
 * battle first, because the item, the texts and the way of paying follow from it. A tap remembers
 * the hero and opens the item dialog, from which a challenge or a revenge comes back to
 * `#challenge`, while a hunt goes out as the use of the item. Both `#challenge` and `onRenew` can
 * end in `#goFight`, which leaves the dialogs for the fight.
 */
import { Yamen } from '../../../../content/proto/messages.ts';
import { succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { PropId } from '../../../app/constants.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../../app/text.ts';
import { YamunChallengeDialogUI } from '../../../layouts/contests/yamun/records/YamunChallengeDialogUI.ts';
import type { YamunChallengeItemUI } from '../../../layouts/contests/yamun/records/YamunChallengeItemUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { askBusy } from '../../../net/ask.ts';
import { ownCount } from '../../../ui/common/own.ts';
import { PropItem } from '../../../ui/common/PropItem.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { type Debater, debaterLevel, YamunProxy } from '../../YamunProxy.ts';
import { heroName } from '../words.ts';

/** Lets the player choose the hero for a challenge or a revenge, which cost a letter, or for a hunt, which costs a warrant. */
export class YamunChallengeDialog extends YamunChallengeDialogUI implements PageHooks {
  /**
   * The row is read inside the tap handler, so the tap goes to the hero whom the cell shows at
   * that moment. A missing id becomes 0, which `onRenew` treats as no choice.
   */
  readonly #rows = this.list.of<Debater>({
    build: (cell, row) => cell.btn.onTap(() => this.#select(row().hero.id ?? 0)),
    render: showRow,
  });
  #isHunt = false;
  /** The id of the hero whom the player has chosen last since the dialog opened. */
  #heroID: number | undefined;

  constructor() {
    super();
    this.nullLab.text = qvConcatText('无_any_级的门客可出使！', debaterLevel);
  }

  get #yamen(): YamunProxy {
    return retrieveProxy(YamunProxy);
  }
  get #itemID(): number {
    return this.#isHunt ? PropId.zbl : PropId.tzs;
  }

  /**
   * A revenge opens the dialog without a body, so whatever isn't HUNT counts as a fight for a
   * letter. `#isHunt` must be set before `#showHeroes`, which reads `#itemID`. The old choice is
   * cleared, or `onRenew` could lead to a hero from an earlier opening.
   */
  onUpdate(type: BodyOf<'YAMUN_CHALLENGE_DIALOG'>): void {
    this.#isHunt = type === Yamen.BattleType.HUNT;
    this.#heroID = undefined;
    this.#showHeroes();
    this.#rows.scroll = 0;
    this.leftLab.qvKey = this.#isHunt ? '追捕对象' : '出使条件';
    this.infoLab.text = this.#isHunt
      ? (this.#yamen.getCurrentSearchUser()?.name ?? '')
      : qvConcatText('门客等级达到_any_级', debaterLevel);
  }

  #showHeroes(): void {
    this.#rows.follow(this.#yamen.getAllCanFightGuest());
    // Read after `follow`, so that the label goes by the rows that the list now holds.
    this.nullLab.visible = !this.#rows.array.length;
    this.rightLab.text = caption(PropItem.getPropName(this.#itemID), ownCount(this.#itemID));
  }

  #select(heroID: number): void {
    this.#heroID = heroID;
    const checkToFight = (): void => void this.#challenge(heroID);
    // A warrant is used like any item; a letter is spent by the challenge itself.
    const use = this.#isHunt ? { targetID: heroID, params: [this.#yamen.getCurrentSearchID()] } : { fun: checkToFight };
    // In a hunt no `fun` goes along, so `#challenge` doesn't run: the hero and the number of the
    // searched player travel with the item instead.
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: this.#itemID, desc: qvConcatText('进行挑战'), ...use });
  }

  async #challenge(heroID: number): Promise<void> {
    const status = await askBusy(this.list, YamunCommand.CHALLENGE_REQ, heroID);
    // On a failure `hasStarted` tells the two messages apart: either another hero is already
    // fighting, or the challenge failed for some other reason.
    if (succeeded(status)) this.#goFight();
    else toast(this.#yamen.data?.hasStarted ? '已有门客在战斗中' : '挑战失败', this);
  }

  /** If the chosen hero has set out although the answer was lost, leads to his dispatch. */
  onRenew(): void {
    if (this.#heroID && this.#yamen.isHeroHasChallenged(this.#heroID)) this.#goFight();
    else this.#showHeroes();
  }

  #goFight(): void {
    sendNotification(SceneCommand.CLOSE_YAMUN_CHALLENGE_DIALOG);
    sendNotification(SceneCommand.CLOSE_YAMUN_INFO_DIALOG);
    sendNotification(SceneCommand.SHOW_YAMUN_FIGHT_START);
  }
}

function showRow(cell: YamunChallengeItemUI, { hero, hasChallenged }: Debater): void {
  cell.card.guestId = hero.id ?? 0;
  cell.card.guestStatus = hero.status;
  cell.titleLab.text = heroName(hero.id);
  cell.levelNumLab.text = hero.level ?? 0;
  cell.tallentLab.text = hero.totalTalent ?? 0;
  cell.attributeLab.text = hero.totalAttr ?? 0;
  // The button and the state box exclude each other, so a hero who has already fought offers
  // nothing to tap.
  cell.btn.visible = !hasChallenged;
  cell.stateBox.visible = hasChallenged;
}
