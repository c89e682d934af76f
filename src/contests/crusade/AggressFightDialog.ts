import type { Aggress } from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { AttrType } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import { AggressFightDialogUI } from '../../layouts/contests/crusade/AggressFightDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { crusadeBattle } from '../../ui/common/battle/Battle.ts';
import { Commander } from '../../ui/common/battle/Commander.ts';
import { Replay } from '../../ui/common/battle/Replay.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { leftOf, ownAmount, ownName } from '../../ui/common/own.ts';
import { AggressCommand, type Challenge } from '../AggressCommand.ts';
import { AggressProxy } from '../AggressProxy.ts';
import { AggressUIMediator } from './AggressUIMediator.ts';
import { fieldOf, foeOf } from './wave.ts';

const fadeMs = 100;
const nameRoom = 230;

/** The fight for which the dialog was opened, with the numbers of soldiers before it. */
interface Fight extends Challenge {
  readonly soldiers: number;
  readonly enemySoldiers: number;
  result?: Aggress.Result;
}

/** Asks for a fight as soon as it has opened, and replays what the server has decided. */
export class AggressFightDialog extends AggressFightDialogUI implements PageHooks {
  readonly #crusade = retrieveProxy(AggressProxy);
  readonly #home = retrieveProxy(HomeProxy);
  readonly #field = this.contentG.add(new Replay(crusadeBattle, this));
  readonly #commander = new Commander(this.avatarBox);
  #fight: Fight | undefined;
  #isAsked = false;

  onUpdate(challenge: BodyOf<'AGGRESS_FIGHT_DIALOG'>): void {
    const enemy = this.#crusade.getEnemyDataByID(challenge.id);
    if (!enemy || this.isPopup) return;
    const { name, picture, res } = foeOf(enemy);
    this.#fight = { ...challenge, soldiers: ownAmount('soldier'), enemySoldiers: enemy.soldiers ?? 0 };
    this.contentBg.skin = fieldOf(challenge.batch);
    this.topTitleLab.text = name;
    this.topIconImg.set({ skin: `boss_head_${picture}_png`, alpha: 0 });
    this.topInfoLab.text = caption('武力', enemy.force ?? 0);
    this.topRightLab.text = qvConcatText('第_any_波', challenge.batch);
    fitText(this.bottomTitleLab, ownName(), nameRoom);
    this.bottomInfoLab.text = caption('武力', this.#home.getTotalAttr(AttrType.force));
    this.avatarBox.alpha = 0;
    this.dialog.closeBtn.disabled = false;
    this.#field.lineUp(ownAmount('soldier'), { res, soldiers: this.#fight.enemySoldiers });
    this.#field.play();
  }

  onShow(): void {
    this.#commander.show();
    void tween(this.topIconImg, { alpha: 1 }, fadeMs);
    void tween(this.avatarBox, { alpha: 1 }, fadeMs).then(() => this.#begin());
  }

  onDismiss(): void {
    const isWon = this.#fight?.result?.win;
    this.#fight = undefined;
    this.#isAsked = false;
    stopTweens(this.avatarBox);
    this.#field.stopAll();
    sendNotification(isWon ? AggressUIMediator.MOVE_LIST_VBOX_ITEM : AggressUIMediator.UPDATE_VIEW);
  }

  /** If the answer to the fight was lost, there is nothing to show, so the dialog closes. */
  onRenew(): void {
    if (this.#isAsked && !this.#fight?.result && !this.dialog.closeBtn.locked) void this.close();
  }

  async #begin(): Promise<void> {
    const fight = this.#fight;
    // If the player has already closed the dialog, he doesn't want the fight.
    if (!fight || !this.isPopup) return;
    this.#isAsked = true;
    const status = await ask(this.dialog.closeBtn, AggressCommand.AGGRESS_REQ, { enemyID: fight.id });
    const { result } = this.#crusade;
    if (succeeded(status) && result) void this.#showFight(fight, result);
    else toast('战斗请求失败', this);
  }

  async #showFight(fight: Fight, result: Aggress.Result): Promise<void> {
    const { batch, npcName, soldiers, enemySoldiers } = fight;
    const remainSoldiers = leftOf('soldier', soldiers, result.consumeSoldiers ?? 0);
    const enemyRemainSoldiers = result.win ? 0 : enemySoldiers - (result.enemyConsumeSoldiers ?? 0);
    fight.result = result;
    this.dialog.closeBtn.disabled = true;
    const fighting = this.#field.fight({ win: !!result.win, remainSoldiers, enemyRemainSoldiers });
    lockUntil(this.dialog.closeBtn, fighting);
    await fighting;
    this.dialog.closeBtn.disabled = false;
    const command = SceneCommand.CLOSE_AGGRESS_FIGHT_DIALOG;
    sendNotification(SceneCommand.SHOW_AGGRESS_FIGHT_RESULT, { type: 'aggress', batch, npcName, result, command });
  }
}
