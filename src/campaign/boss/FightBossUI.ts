import { Action, type Hero, type StageBossFightResult, type Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { alive } from '../../app/widgets/alive.ts';
import { AtlasAnimation } from '../../app/widgets/AtlasAnimation.ts';
import { GuestCanFightType, GuestProxy } from '../../heroes/GuestProxy.ts';
import { backIn, designHeight, stopTweens, tween } from '../../kit/index.ts';
import { FightBossPageUI } from '../../layouts/world/level/FightBossPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { NetCommand } from '../../net/NetCommand.ts';
import { JailProxy } from '../JailProxy.ts';
import { LevelCommand, ResultType } from '../LevelCommand.ts';
import { LevelProxy } from '../LevelProxy.ts';
import { formatDamage } from './damage.ts';
import { FightBossUIMediator } from './FightBossUIMediator.ts';
import { FightGuestSelectDialog } from './FightGuestSelectDialog.ts';

/** What a boss says, each with its chance once those before it haven't been drawn. */
const quotes = [
  ['确认过眼神，你是打不过的那个人！', 0.2],
  ['勇者之事甚于生死。', 0.4],
  ['平庸滥论三十年，两萼并蒂一脉牵。', 0.6],
  ['荣辱之责，在乎己而不在乎人。', 0.8],
  ['因循二字，从来误尽英雄！', 1],
] as const;

const [bossHeight, guestHeight, guestBottom] = [400, 540, 400];
const [leapMs, growMs, speechMs] = [700, 200, 1500];

/** A chapter's boss, whom the player's heroes fight one after another. */
export class FightBossUI extends FightBossPageUI implements PageHooks {
  readonly haveMask = true;
  /** The hero who fights next; 0 when nobody can. */
  #selected = 0;
  /** What the boss had before the blow that is under way, and in the beginning. */
  #hp = 0;
  #maxHP = 1;
  #isAsked = false;

  constructor() {
    super();
    new FightBossUIMediator(this);
    this.onResize(() => this.#fit());
    this.closetBtn.onTap(() => sendNotification(SceneCommand.CLOSE_FIGHT_BOSS));
    this.selectBox.onTap(() => sendNotification(SceneCommand.SHOW_FIGHT_GUEST_SELECT_DIALOG));
    this.startBtn.onTap(() => this.#fight());
    alive(this.bossImg, 'breathe');
    alive(this.guestImg, 'breathe', { ahead: 2 });
  }

  get #level(): LevelProxy {
    return retrieveProxy(LevelProxy);
  }

  /** All but the boss's bar grows with the page. */
  #fit(): void {
    const scale = this.height / designHeight;
    this.content.set({ scale, width: this.width / scale });
    this.hpPb.top = 110 * scale;
    setImgSkin(this.bg, { height: Math.max(this.height, (this.width * 16) / 9) }, 'bg_boss_jpg');
  }

  onShow(): void {
    this.updateView();
  }
  onDismiss(): void {
    stopTweens(this.textG);
    this.textG.visible = false;
  }

  updateView(): void {
    const boss = this.#level.data?.boss;
    if (!boss) return sendNotification(LevelCommand.LEVEL_CHECK_AND_SHOW_NEXT);
    this.titleLab.text = tables.bossConfig[boss.id ?? 0]?.name ?? '';
    setImgSkin(this.bossImg, { height: bossHeight }, `boss_full_${tables.bossResConfig[boss.id ?? 0]}_png`);
    this.#hp = boss.hp ?? 0;
    this.#maxHP = boss.maxHP || 1;
    this.#showHP(this.#hp);
    this.#choose();
    this.#makeReady();
    void this.#speak();
  }

  #showHP(hp: number): void {
    this.hpPb.qvValue = hp / this.#maxHP;
    this.hpPbLab.text = caption('血量', hp);
  }

  #makeReady(): void {
    this.closetBtn.disabled = false;
    this.selectBox.locked = false;
    for (const part of [this.startBtn, this.infoG, this.selectTip, this.selectBox, this.guestImg]) part.visible = true;
    this.guestImg.set({ alpha: 1, scale: 1, bottom: guestBottom });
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

  // Who fights

  #choose(): void {
    const heroes = retrieveProxy(GuestProxy);
    const next = heroes.getGuestCanFihgtByForce(GuestCanFightType.Stage, FightGuestSelectDialog.mDescending);
    if (next) return this.#showGuest(next);
    this.#selected = 0;
    setImgSkin(this.guestImg, { height: guestHeight }, 'gd_full_0_png');
    this.attackLab.text = qvConcatText('没有门客可以出战');
  }

  selectGuest(id: number): void {
    const hero = retrieveProxy(GuestProxy).getGuestByID(id);
    if (hero) this.#showGuest(hero);
  }

  #showGuest(hero: Hero): void {
    this.#selected = hero.id ?? 0;
    setImgSkin(this.guestImg, { height: guestHeight }, `gd_full_${hero.id}_png`);
    this.attackLab.text = caption('战斗力', hero.attack ?? 0);
  }

  // The blow

  #fight(): void {
    if (!this.#selected) return toast('没有门客可以出战', this);
    this.#isAsked = true;
    this.closetBtn.disabled = true;
    this.selectBox.locked = true;
    this.startBtn.visible = false;
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.START_STAGE_BOSS_FITHT, heroID: this.#selected });
  }

  /** Whoever was chosen stands ready still. */
  fightStatus(status: Status): void {
    if (succeeded(status)) return;
    this.forgetRequest();
    toastFailure('派遣门客失败', status, this);
  }

  /** No answer will come any more. */
  forgetRequest(): void {
    if (!this.#isAsked) return;
    this.#isAsked = false;
    this.#makeReady();
  }

  /** The hero draws back, leaps at the boss and strikes. */
  async fightResult(result: StageBossFightResult): Promise<void> {
    this.#isAsked = false;
    const left = result.remainHP ?? 0;
    for (const part of [this.startBtn, this.infoG, this.selectTip]) part.visible = false;
    const bottom = designHeight - this.bossBox.y - bossHeight;
    await tween(this.guestImg, { scale: 0.6, bottom }, leapMs, { ease: backIn });
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Dao);
    for (const part of [this.selectBox, this.guestImg]) part.visible = false;
    this.#showHP(left);
    void this.#reel();
    await formatDamage(this.bossBox, this.#hp - left);
    const [name, hp, command] = [this.titleLab.text, this.#hp - left, FightBossUIMediator.CHECK_NEW_PRISONER];
    const type = result.win ? ResultType.StageClear : ResultType.Continue;
    sendNotification(SceneCommand.SHOW_FIGHT_RESULT, { type, result, name, hp, command });
  }

  /** The strike flashes over the boss, who is thrown back by it. */
  async #reel(): Promise<void> {
    const place = { centerX: 0, y: 200, anchorX: 0.5, anchorY: 0.5, scale: 1.5, mouseEnabled: false };
    const strike = this.bossBox.add(AtlasAnimation, { ...place, key: 'fight_boss_atlas', frameTime: 60 });
    strike.onPlayComplete(() => strike.dispose());
    strike.play(0, false);
    const { top } = this.bossBox;
    await tween(this.bossBox, { top: top! - 70 }, 150, { delay: 100 });
    await tween(this.bossBox, { top: top! }, 150);
  }

  /** Whoever was beaten is led away first. */
  checkNewPrisoner(): void {
    const jail = retrieveProxy(JailProxy);
    const id = jail.data?.prisoners.at(-1)?.id;
    if (!jail.haveNewPrisoner || !id) return this.updateView();
    sendNotification(SceneCommand.SHOW_CELL_ARREST_DIALOG, { id, callback: () => this.updateView() });
  }
}
