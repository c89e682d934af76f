import type { Hero, StageBossFightResult } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { alive } from '../../app/widgets/alive.ts';
import { GuestCanFightType, GuestProxy } from '../../heroes/GuestProxy.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import { FightBossPageUI } from '../../layouts/campaign/boss/FightBossPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { Blow } from '../../ui/common/fight/Blow.ts';
import { nobodyToFight, showFighter } from '../../ui/common/fight/showFighter.ts';
import { flourish } from '../flourish.ts';
import { JailProxy } from '../JailProxy.ts';
import { LevelCommand, ResultType } from '../LevelCommand.ts';
import { LevelProxy } from '../LevelProxy.ts';
import { sceneryOf } from '../scenery.ts';
import { FightBossUIMediator } from './FightBossUIMediator.ts';
import { FightGuestSelectDialog } from './FightGuestSelectDialog.ts';

/** The lines of the bosses. They are tried in this order; the number is the chance that a line is taken when its turn comes. */
const quotes = [
  ['确认过眼神，你是打不过的那个人！', 0.2],
  ['勇者之事甚于生死。', 0.4],
  ['平庸滥论三十年，两萼并蒂一脉牵。', 0.6],
  ['荣辱之责，在乎己而不在乎人。', 0.8],
  ['因循二字，从来误尽英雄！', 1],
] as const;

const [growMs, speechMs] = [200, 1500];

/** A chapter's boss, whom the player's heroes fight one after another. */
export class FightBossUI extends FightBossPageUI implements PageHooks {
  readonly haveMask = true;
  readonly #blow = new Blow(this.guestImg, this.bossBox);
  /** The id of the hero who fights next, if any hero can. */
  #selected: number | null | undefined;
  /** The boss's hit points before the next blow, or the one that is under way. `#maxHP` are those at the beginning. */
  #hp = 0;
  #maxHP = 1;
  /** `asked`: the server hasn't answered the request for a blow yet. `struck`: the player hasn't closed the blow's result yet. */
  #phase: 'ready' | 'asked' | 'struck' = 'ready';
  /** The result of the requested blow. It is there by the time of the answer. */
  result: StageBossFightResult | undefined;

  constructor() {
    super();
    new FightBossUIMediator(this);
    this.closetBtn.onTap(() => sendNotification(SceneCommand.CLOSE_FIGHT_BOSS));
    this.selectBox.onTap(() => sendNotification(SceneCommand.SHOW_FIGHT_GUEST_SELECT_DIALOG));
    this.startBtn.onTap(() => void this.#fight());
    alive(this.guestImg, 'breathe', { ahead: 2 });
  }

  get #level(): LevelProxy {
    return retrieveProxy(LevelProxy);
  }

  onShow(): void {
    this.updateView();
  }
  onRenew(): void {
    // Either the answer to a blow was lost, or no hero could fight and a new day may have changed that.
    const isLost = this.#phase === 'asked' && !this.content.locked;
    if (isLost || (this.#phase === 'ready' && !this.#selected)) this.updateView();
  }
  onDismiss(): void {
    stopTweens(this.textG);
    this.textG.visible = false;
    // The map shows again already, but wasn't updated as long as `isFight` was true.
    this.#level.isFight = false;
    sendNotification(LevelCommand.UPDATE_CONFIG);
  }

  updateView(): void {
    const boss = this.#level.data?.boss;
    if (!boss) return sendNotification(LevelCommand.LEVEL_CHECK_AND_SHOW_NEXT);
    this.titleLab.text = tables.bossConfig[boss.id ?? 0]?.name ?? '';
    const { arena, roofs, air } = sceneryOf(this.#level.data?.chapterID ?? 1);
    this.bg.skin = arena;
    this.roofsImg.skin = roofs;
    this.airUI.show(air);
    this.bossBox.show(`boss_full_${tables.bossResConfig[boss.id ?? 0]}_png`);
    this.#hp = boss.hp ?? 0;
    this.#maxHP = boss.maxHP || 1;
    this.#showHP(this.#hp);
    this.#showGuest(
      retrieveProxy(GuestProxy).getGuestCanFihgtByForce(GuestCanFightType.Stage, FightGuestSelectDialog.mDescending),
    );
    this.#makeReady();
    void this.#speak();
  }

  #showHP(hp: number): void {
    this.hpPb.qvValue = hp / this.#maxHP;
    this.hpPbLab.text = caption('血量', hp);
  }

  #makeReady(): void {
    this.#phase = 'ready';
    this.result = undefined;
    this.#level.isFight = this.closetBtn.disabled = false;
    this.#blow.reset();
    this.startBtn.visible = this.selectBox.visible = true;
  }

  async #speak(): Promise<void> {
    const { textG } = this;
    stopTweens(textG);
    textG.set({ visible: true, alpha: 0, scale: 0 });
    this.textLab.text = qvConcatText(quotes.find(([, chance]) => Math.random() < chance)![0]);
    await tween(textG, { alpha: 1, scale: 1 }, growMs, { delay: 100 });
    await tween(textG, { alpha: 0, scale: 0 }, growMs, { delay: speechMs });
    textG.visible = false;
  }

  // The hero who fights

  selectGuest(id: number): void {
    const hero = retrieveProxy(GuestProxy).getGuestByID(id);
    if (hero) this.#showGuest(hero);
  }

  #showGuest(hero: Hero | undefined): void {
    this.#selected = hero?.id;
    showFighter(this.guestImg, this.attackLab, hero);
  }

  // The blow

  async #fight(): Promise<void> {
    if (!this.#selected) return toast(nobodyToFight, this);
    this.#level.isFight = this.closetBtn.disabled = true;
    this.startBtn.visible = false;
    this.#phase = 'asked';
    const status = await ask(this.content, LevelCommand.LEVEL_BOSS_FIGHT_REQ, this.#selected);
    if (succeeded(status)) return this.result ? this.#strike(this.result) : this.checkNewPrisoner();
    // Not `updateView`, which would choose a hero by itself: the player's choice stays.
    this.#makeReady();
    toastFailure('派遣门客失败', status, this);
  }

  async #strike(result: StageBossFightResult): Promise<void> {
    this.#phase = 'struck';
    const left = result.remainHP ?? 0;
    this.startBtn.visible = this.selectBox.visible = false;
    await this.#blow.play(this.bossBox.landing, this.#hp - left, () => {
      this.#showHP(left);
      flourish(this.bossBox, this.#selected ?? 0);
      if (result.win) void this.bossBox.fall();
    });
    const [name, hp, command] = [this.titleLab.text, this.#hp - left, FightBossUIMediator.CHECK_NEW_PRISONER];
    const type = result.win ? ResultType.StageClear : ResultType.Continue;
    sendNotification(SceneCommand.SHOW_FIGHT_RESULT, { type, result, name, hp, command });
  }

  /** If the boss was beaten, first shows how he is brought to prison. Then the page is updated. */
  checkNewPrisoner(): void {
    const jail = retrieveProxy(JailProxy);
    const id = jail.data?.prisoners.at(-1)?.id;
    if (!jail.haveNewPrisoner || !id) return this.updateView();
    sendNotification(SceneCommand.SHOW_CELL_ARREST_DIALOG, { id, callback: () => this.updateView() });
  }
}
