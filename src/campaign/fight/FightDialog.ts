import type { StageFightResult, Status } from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { AttrType } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { rankTitle, tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { pause, stopTweens, timer, tween, TweenLoopUtil } from '../../kit/index.ts';
import { FightDialogUI } from '../../layouts/world/level/FightDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { Battle, stageBattle, tickMs } from '../battle/Battle.ts';
import { BattleField } from '../battle/BattleField.ts';
import { FightItemDirection } from '../battle/FightItem.ts';
import { LevelCommand, ResultType } from '../LevelCommand.ts';
import { LevelProxy } from '../LevelProxy.ts';
import { showSoldierTip } from '../soldierTip.ts';
import { FightDialogMediator } from './FightDialogMediator.ts';
import { FightPbItem } from './FightPbItem.ts';

const marks = 8;
const [closeMs, standMs, endMs] = [200, 300, 500];
const [bubbleFadeMs, bubbleMs] = [500, 1200];

const portraitHeights: Readonly<Record<number, number>> = { 1: 230, 2: 230 };
/** Heads that sit higher than the others. */
const tallHeads: readonly number[] = [5, 6, 8, 9];

/** The player's soldiers against those of an enemy, one fight of a section after another. */
export class FightDialog extends FightDialogUI implements PageHooks {
  readonly haveMask = true;
  readonly #field = this.contentG.add(BattleField);
  readonly #figure = this.avatarBox.add(StandRoleUI, { centerX: 0, top: 0, anchorX: 0.5 });
  readonly #marks = Array.from({ length: marks }, () => this.pbG.add(FightPbItem));
  readonly #pulse = new TweenLoopUtil(this.btnImg, { scale: 0.8 }, { scale: 1 }, 750);

  /** The section drawn last; 0 before the first. */
  #section = 0;
  /** An answer that was asked for and hasn't come, or the battle that it has led to: until then the armies stay as they are. */
  #phase: 'ready' | 'asked' | 'fighting' = 'ready';
  #result: StageFightResult | undefined;
  #ticks = 0;
  /** With how many soldiers each side has its bar full: the record speaks of the next enemy as soon as one is beaten. */
  #soldiers = 0;
  #enemySoldiers = 0;

  constructor() {
    super();
    new FightDialogMediator(this);
    this.btn.onTap(() => this.#start());
    this.skipBtn.onTap(() => this.#skip());
  }

  get #level(): LevelProxy {
    return retrieveProxy(LevelProxy);
  }
  get #home(): HomeProxy {
    return retrieveProxy(HomeProxy);
  }
  get #ownSoldiers(): number {
    return this.#home.data?.resource?.soldier ?? 0;
  }

  onUpdate(): void {
    // The tutorial takes over when the dialog has unfolded: a quick finger must not close it or fight before.
    this.dialog.locked = this.btn.locked = !this.isPopup;
    this.#section = 0;
    this.updateView();
  }

  onShow(): void {
    this.dialog.locked = this.btn.locked = false;
    sendNotification(GuideCommand.SHOW_GUIDE, GuideCommand.CLICK_LEVEL_FIGHT);
    const { user, career } = this.#home.data ?? {};
    const head = user?.avatarID ?? 0;
    this.avatarBox.height = portraitHeights[head] ?? 200;
    this.#figure.set({ scale: head === 2 ? 1.25 : 1.2, top: tallHeads.includes(head) ? -20 : 0 });
    Object.assign(this.#figure, { headID: head, bodyID: career?.currentLevel?.level, titleID: career?.titleID });
    this.#pulse.start();
    this.#field.play();
  }

  onDismiss(): void {
    this.#pulse.stop();
    this.#field.rest();
    timer.stop(this, this.#close);
    this.#level.isFight = false;
    sendNotification(LevelCommand.UPDATE_CONFIG);
  }

  readonly #close = (): void => sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);

  set #isBusy(isBusy: boolean) {
    this.dialog.closeBtn.disabled = isBusy;
  }

  /** Draws the next fight; after the last one of a section the dialog has done. */
  updateView(): void {
    if (this.#phase !== 'ready') return;
    const stage = this.#level.data;
    const section = stage?.sectionID ?? 1;
    const isOver = this.#section > 0 && (section > this.#section || !!stage?.boss);
    this.#section = section;
    this.#isBusy = isOver;
    this.#marks.forEach((mark, i) => mark.onShow(isOver || i < (stage?.fightID ?? 1) - 1));
    if (isOver) return timer.once(this, this.#close, closeMs);
    this.titleLab.text = `${section}.${this.#level.getLevelConfig()?.sections[section]?.title ?? ''}`;
    this.#showPlayer();
    this.#showEnemy();
    this.btn.visible = true;
    this.skipBtn.visible = false;
  }

  #showPlayer(): void {
    this.#soldiers = this.#ownSoldiers;
    this.bottomTitleLab.text = this.#home.data?.user?.name ?? '';
    this.bottomInfoLab.text = caption('武力', this.#home.getTotalAttr(AttrType.force));
    this.bottomRightLab.text = rankTitle(this.#home.level);
    this.updateResource();
  }

  #showEnemy(): void {
    const { enemy, chapterID } = this.#level.data ?? {};
    const { id = 1, soldiers, maxSoldiers, force } = enemy ?? {};
    const { name = '', dialogs = [] } = tables.enemyConfig[id ?? 1] ?? {};
    this.contentBg.skin = `bg_fight_level_${chapterID === 1 ? 0 : (chapterID ?? 0) % 4}_png`;
    this.topTitleLab.text = name;
    this.topIconImg.skin = `boss_head_${id}_png`;
    this.topIconImg.alpha = 0;
    void tween(this.topIconImg, { alpha: 1 }, 100);
    this.topInfoLab.text = caption('武力', force ?? 0);
    this.topRightLab.text = qvConcatText('无');
    this.topPbLab.text = caption('士兵', soldiers ?? 0);
    this.#enemySoldiers = maxSoldiers || 1;
    this.topPb.value = (soldiers ?? 0) / this.#enemySoldiers;
    this.#field.battle = new Battle(stageBattle, this.#soldiers, { res: `npc_${id}`, soldiers: soldiers ?? 0 });
    void this.#speak(dialogs[Math.random() < 0.5 ? 0 : 1] ?? '');
  }

  async #speak(line: string): Promise<void> {
    stopTweens(this.topTextG);
    this.textLab.text = line;
    this.topTextG.alpha = 0;
    await tween(this.topTextG, { alpha: 1 }, bubbleFadeMs);
    await tween(this.topTextG, { alpha: 0 }, bubbleFadeMs, { delay: bubbleMs });
  }

  updateResource(): void {
    if (this.#phase !== 'ready') return;
    this.bottomPbLab.text = caption('士兵', this.#ownSoldiers);
    this.bottomPb.value = this.#soldiers ? this.#ownSoldiers / this.#soldiers : 0;
  }

  // The fight

  #start(): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    if (this.#phase !== 'ready') return;
    if (this.#ownSoldiers < 1) {
      return showSoldierTip(() => {
        sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);
        sendNotification(SceneCommand.CLOSE_LEVEL);
      }, '兵力不足');
    }
    this.#phase = 'asked';
    this.#level.isFight = true;
    this.btn.visible = false;
    sendNotification(LevelCommand.LEVEL_FIGHT_REQ);
  }

  startFightStatus(status: Status): void {
    if (succeeded(status)) return;
    this.forgetRequest();
    toast('战斗失败', this);
  }

  /** No answer will come any more. A battle that has begun is fought to its end. */
  forgetRequest(): void {
    if (this.#phase !== 'asked') return;
    this.#phase = 'ready';
    this.btn.visible = true;
  }

  showFight(result: StageFightResult): void {
    this.#phase = 'fighting';
    this.#result = result;
    this.#isBusy = true;
    this.#ticks = 0;
    const { win, remainSoldiers, enemyRemainSoldiers } = result;
    this.#field.battle?.begin({
      win: !!win,
      remainSoldiers: remainSoldiers ?? 0,
      enemyRemainSoldiers: enemyRemainSoldiers ?? 0,
    });
    this.skipBtn.visible = this.#level.shouldShowJump();
    timer.every(this, this.#tick, tickMs);
  }

  readonly #tick = (): void => {
    const strikers = this.#field.tick();
    const beat = ++this.#ticks % 4;
    if (strikers.length && (beat === 0 || beat === 3)) sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Dao);
    if (strikers.some(({ direction }) => direction === FightItemDirection.Left)) this.#showEnemyLeft();
    if (strikers.some(({ direction }) => direction === FightItemDirection.Right)) this.#showOwnLeft();
    if (this.#field.battle?.isOver ?? true) void this.#finish();
  };

  /** Neither army seems to shrink below what the server has left of it. */
  #showEnemyLeft(least = this.#field.battle?.soldiersOf(FightItemDirection.Right) ?? 0): void {
    const left = Math.floor(Math.max(0, least, this.#result?.enemyRemainSoldiers ?? 0));
    this.topPb.qvValue = left / this.#enemySoldiers;
    this.topPbLab.text = caption('士兵', left);
  }
  #showOwnLeft(least = this.#field.battle?.soldiersOf(FightItemDirection.Left) ?? 0): void {
    const left = Math.floor(Math.max(0, least, this.#ownSoldiers));
    this.bottomPb.qvValue = left / (this.#soldiers || 1);
    this.bottomPbLab.text = caption('士兵', left);
  }

  async #finish(): Promise<void> {
    timer.stop(this, this.#tick);
    this.skipBtn.visible = false;
    this.#showEnemyLeft(0);
    this.#showOwnLeft(0);
    await pause(this.#field, standMs);
    this.#field.battle?.stand();
    await pause(this.#field, endMs - standMs);
    this.#end();
  }

  #skip(): void {
    timer.stop(this, this.#tick);
    this.skipBtn.visible = false;
    this.#field.battle?.stand();
    this.#end();
  }

  #end(): void {
    this.#phase = 'ready';
    this.#isBusy = false;
    const result = this.#result!;
    const type = result.win ? ResultType.Success : ResultType.Fail;
    sendNotification(SceneCommand.SHOW_FIGHT_RESULT, { type, result, command: FightDialogMediator.FIGHT_UPDATE_VIEW });
  }

  guideFight(): void {
    const shadow = { around: this.btn, margin: 20 };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }
}
