import type { StageFightResult } from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { AttrType } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { loadPictures, stopTweens, timer, tween, TweenLoopUtil } from '../../kit/index.ts';
import { lightOf } from '../../layouts/campaign/AirUI.ts';
import { FightDialogUI } from '../../layouts/campaign/fight/FightDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { stageBattle } from '../../ui/common/battle/Battle.ts';
import { Commander } from '../../ui/common/battle/Commander.ts';
import { Replay } from '../../ui/common/battle/Replay.ts';
import { showSoldierTip } from '../../ui/common/battle/soldierTip.ts';
import { prepareStamps } from '../../ui/common/battle/stamps.ts';
import { ownAmount, ownName } from '../../ui/common/own.ts';
import { LevelCommand, ResultType } from '../LevelCommand.ts';
import { LevelProxy } from '../LevelProxy.ts';
import { sceneryOf } from '../scenery.ts';
import { FightDialogMediator } from './FightDialogMediator.ts';
import { foeOf } from './foe.ts';
import { FightPbItem } from './FightPbItem.ts';

const marks = 8;
const [closeMs, bubbleFadeMs, bubbleMs] = [200, 500, 1200];

/** Battles between the player's soldiers and those of an enemy. The fights of a section follow one another in this dialog. */
export class FightDialog extends FightDialogUI implements PageHooks {
  readonly haveMask = true;
  readonly #field = this.contentG.add(new Replay(stageBattle, this));
  readonly #commander = new Commander(this.avatarBox);
  readonly #marks = Array.from({ length: marks }, () => this.pbG.add(FightPbItem));

  /** The section that the dialog shows, or 0 if it has shown none yet. */
  #section = 0;
  /** `asked`: the server hasn't answered yet. `fighting`: the battle is playing. In both cases the armies aren't redrawn. */
  #phase: 'ready' | 'asked' | 'fighting' = 'ready';
  /** The result of the requested fight. It is there by the time of the answer. */
  result: StageFightResult | undefined;

  constructor() {
    super();
    new FightDialogMediator(this);
    new TweenLoopUtil(this.btnImg, { scale: 0.8 }, { scale: 1 }, 750).start();
    this.btn.onTap(() => void this.#start());
    this.skipBtn.onTap(() => this.#field.skip());
  }

  get #level(): LevelProxy {
    return retrieveProxy(LevelProxy);
  }
  get #home(): HomeProxy {
    return retrieveProxy(HomeProxy);
  }

  onUpdate(): void {
    // The tutorial's step begins when the dialog has unfolded. Until then the player must not close the dialog or start the fight.
    this.dialog.locked = this.btn.locked = !this.isPopup;
    if (this.#phase === 'asked') this.#phase = 'ready';
    // While a battle is playing the section is kept, to notice afterwards that it was the last one of the section.
    if (this.#phase === 'ready') this.#section = 0;
    this.updateView();
  }

  onShow(): void {
    this.dialog.locked = this.btn.locked = false;
    this.#commander.show();
    this.#field.play();
  }

  onRenew(): void {
    // If the button isn't locked any more although a fight was asked for, the answer was lost.
    if (this.#phase !== 'asked' || this.btn.locked) return;
    this.#phase = 'ready';
    this.updateView();
  }

  onDismiss(): void {
    this.#field.rest();
    timer.stop(this, this.#close);
    this.#level.isFight = false;
    sendNotification(LevelCommand.UPDATE_CONFIG);
  }

  readonly #close = (): void => sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);

  set #isBusy(isBusy: boolean) {
    this.dialog.closeBtn.disabled = isBusy;
  }

  /** Draws the next fight. After the last one of a section the dialog closes. */
  updateView(): void {
    if (this.#phase !== 'ready') return;
    const stage = this.#level.data;
    const section = stage?.sectionID ?? 1;
    const isOver = this.#section > 0 && (section > this.#section || !!stage?.boss);
    this.#section = section;
    this.result = undefined;
    this.#isBusy = isOver;
    this.#marks.forEach((mark, i) => mark.light(isOver || i < (stage?.fightID ?? 1) - 1));
    if (isOver) return timer.once(this, this.#close, closeMs);
    this.titleLab.text = `${section}.${this.#level.getLevelConfig()?.sections[section]?.title ?? ''}`;
    this.#showPlayer();
    this.#showEnemy();
    this.#warn();
    this.btn.visible = true;
    this.skipBtn.visible = false;
  }

  /** Warns the player if he will lose. The strength of an army is the number of its soldiers times the force of its leader. */
  #warn(): void {
    const { soldiers, force } = this.#level.data?.enemy ?? {};
    const strength = ownAmount('soldier') * this.#home.getTotalAttr(AttrType.force);
    this.shortageLab.visible = strength < (soldiers ?? 0) * (force ?? 0);
  }

  #showPlayer(): void {
    this.bottomTitleLab.text = ownName();
    this.bottomInfoLab.text = caption('武力', this.#home.getTotalAttr(AttrType.force));
    this.bottomRightLab.text = rankTitle(this.#home.level);
  }

  /** The enemy who is to be fought next. */
  get #foe() {
    return foeOf(this.#level.data?.enemy?.id);
  }

  #showEnemy(): void {
    const { enemy, chapterID } = this.#level.data ?? {};
    const { soldiers, maxSoldiers, force } = enemy ?? {};
    const { name, dialogs, head, res } = this.#foe;
    const { field, air } = sceneryOf(chapterID ?? 1);
    this.contentBg.skin = field;
    this.lightBox.color = lightOf(air);
    this.#field.air = air;
    this.topTitleLab.text = name;
    this.topIconImg.skin = head;
    this.topIconImg.alpha = 0;
    void tween(this.topIconImg, { alpha: 1 }, 100);
    this.topInfoLab.text = caption('武力', force ?? 0);
    this.topRightLab.text = qvConcatText('无');
    this.#field.lineUp(ownAmount('soldier'), { res, soldiers: soldiers ?? 0, maxSoldiers });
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
    this.#field.showSoldiers(ownAmount('soldier'));
    this.#warn();
  }

  // The fight

  async #start(): Promise<void> {
    if (this.#phase !== 'ready') return;
    if (ownAmount('soldier') < 1) {
      return showSoldierTip(() => {
        sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);
        sendNotification(SceneCommand.CLOSE_LEVEL);
      }, '兵力不足');
    }
    this.#phase = 'asked';
    this.#level.isFight = this.#isBusy = true;
    this.btn.visible = false;
    const status = await ask(this.btn, LevelCommand.LEVEL_FIGHT_REQ);
    if (succeeded(status) && this.result) {
      // The tutorial's step ends only after a success. If the request has failed, the tutorial leads the player to the fight again.
      sendNotification(GuideCommand.CLOSE_GUIDE);
      return this.#showFight(this.result);
    }
    this.#phase = 'ready';
    this.updateView();
    if (!succeeded(status)) toast('战斗失败', this);
  }

  async #showFight(result: StageFightResult): Promise<void> {
    this.#phase = 'fighting';
    this.skipBtn.visible = this.#level.shouldShowJump();
    const { win, remainSoldiers, enemyRemainSoldiers, rewards } = result;
    // Loads the portrait of the next enemy and the icons of the rewards, which show right after the battle.
    void loadPictures([this.#foe.head, ...rewards.map(({ id }) => `item_${id}_png`)]);
    prepareStamps(this.#foe.res);
    await this.#field.fight({
      win: !!win,
      remainSoldiers: remainSoldiers ?? 0,
      enemyRemainSoldiers: enemyRemainSoldiers ?? 0,
    });
    this.#phase = 'ready';
    this.#isBusy = this.skipBtn.visible = false;
    const type = win ? ResultType.Success : ResultType.Fail;
    sendNotification(SceneCommand.SHOW_FIGHT_RESULT, { type, result, command: FightDialogMediator.FIGHT_UPDATE_VIEW });
  }

  guideFight(): void {
    const shadow = { around: this.btn, margin: 20 };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }
}
