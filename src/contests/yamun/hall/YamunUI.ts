/*
 * Shows the hall in one of two forms: with a waiting or busy hero, or closed, with the reason why
 * nobody can set out. Each refresh reads the proxy anew and chooses the form, the texts and the
 * strip with the latest news. Taps lead on to the approval, the running dispatch, the item dialog
 * or the news board. The board is a separate page, and the hall learns of its moves through
 * boardMoves.
 */
import { Yamen, type YamenBattleTimesInfo } from '../../../../content/proto/messages.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { PropId } from '../../../app/constants.ts';
import { convertTime } from '../../../app/format.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../../app/sound.ts';
import { caption, inBrackets, qvConcatText, qvPieces } from '../../../app/text.ts';
import { lockUntil } from '../../../app/waiting.ts';
import { GuideCommand } from '../../../home/GuideCommand.ts';
import { pause, timer, TweenLoopUtil } from '../../../kit/index.ts';
import { YamunPageUI } from '../../../layouts/contests/yamun/hall/YamunPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { ask } from '../../../net/ask.ts';
import { GameCommand } from '../../../net/GameCommand.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { debaterLevel, YamunProxy } from '../../YamunProxy.ts';
import { figureOf, heroName, secretary, showNews } from '../words.ts';
import { YamunMoreInfoUI } from './YamunMoreInfoUI.ts';
import { YamunUIMediator } from './YamunUIMediator.ts';

const dotMs = 500;
const newsRoom = 830;

/**
 * Missing times count as not resting.
 */
const isResting = (times: YamenBattleTimesInfo | null | undefined): boolean => (times?.cooldownTime ?? 0) > 0;
/** Whether the free dispatches are used up and the player can use an item for another one. */
const takesOrders = (times: YamenBattleTimesInfo | null | undefined): boolean =>
  !isResting(times) && !times?.battleRemainTimes && !!times?.battleCommandRemainTimes;

/** The yamen's hall, where a hero waits until the player sends him against the heroes of another player. */
export class YamunUI extends YamunPageUI implements PageHooks {
  /**
   * How many dots the next tick adds to the text of a busy hero, from 1 to 3.
   */
  #dots = 1;
  /** Whether the page is open, even if another page covers it. */
  #isOpen = false;

  constructor() {
    super();
    new YamunUIMediator(this);
    new TweenLoopUtil(this.infoG, { scale: 0.95 }, { scale: 1 }, 1000).start();
    this.tipLab.text = caption('上榜条件', qvConcatText('击败_any_名门客', '≥20'));
    this.helpBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: '衙门' }));
    for (const hero of [this.manageBox, this.textG]) hero.onTap(() => this.#goManage());
    this.infoG.onTap(() => this.#goCheck());
    this.msgBtn.onTap(() => sendNotification(SceneCommand.SHOW_YAMUN_INFO_DIALOG));
    this.rankBtn.onTap(() => void this.#showRank());
    // Only asks for the change. The arrow turns in boardMoves, so it also follows when something
    // else opens or closes the board.
    this.moreInfoBtn.onTap(() =>
      sendNotification(this.#isBoardOpen ? SceneCommand.CLOSE_YAMUN_MORE_INFO : SceneCommand.SHOW_YAMUN_MORE_INFO),
    );
  }

  get #yamen(): YamunProxy {
    return retrieveProxy(YamunProxy);
  }
  /**
   * The arrow's rotation is the only record of the board's state here: 0 is closed and 180 is
   * open. Any other use of the rotation would break the button and the news strip.
   */
  get #isBoardOpen(): boolean {
    return this.arrowImg.rotation !== 0;
  }

  onUpdate(): void {
    this.#isOpen = true;
    this.refresh();
  }

  onRenew(): void {
    this.refresh();
  }

  refresh(): void {
    // Before the first onUpdate and after onDismiss a refresh does nothing; otherwise it could
    // start the timer of the dots again on a closed page.
    if (!this.#isOpen) return;
    const { unreadNum, data: { hero, hasStarted } = {} } = this.#yamen;
    for (const part of [this.bgOpen, this.textG, this.manageBox]) part.visible = !!hero;
    for (const part of [this.bgClose, this.infoRootBox]) part.visible = !hero;
    // Stopped before the form is chosen, or the dots would go on overwriting the text after the
    // hero has come back.
    timer.stop(this, this.#textTween);
    if (hero) this.#showHero(hero.heroID, !!hasStarted);
    else this.#showState();
    this.#checkNewsInfoState();
    this.msgNumBox.visible = unreadNum > 0;
    this.msgNumLab.text = unreadNum;
  }

  onShow(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.YamenEffect);
    if (this.#yamen.takeOfflineReward()) sendNotification(SceneCommand.SHOW_YAMUN_LOTTERY_AWARD);
  }

  onAppear(): void {
    // goOn sets isFightView when the dispatch continues, and the music is then left as it is. The
    // flag holds for one appearance: it is cleared below, so the next one plays the hall's music
    // again.
    if (!this.#yamen.isFightView) sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.YamenHome);
    this.#yamen.isFightView = false;
  }

  onDismiss(): void {
    this.#isOpen = false;
    timer.stop(this, this.#textTween);
    if (this.#isBoardOpen) sendNotification(SceneCommand.CLOSE_YAMUN_MORE_INFO);
  }

  #showHero(heroID: number | null, isBusy: boolean): void {
    this.guestImg.skin = figureOf(heroID);
    this.textLab.text = isBusy ? qvConcatText('门客缉捕中') : qvConcatText('大人门下_any_前来参见', `${heroName(heroID)}\n`);
    if (isBusy) timer.every(this, this.#textTween, dotMs);
  }

  /**
   * Kept as a field, so that timer.every and timer.stop get the same function.
   */
  readonly #textTween = (): void => {
    this.textLab.text = qvConcatText('门客缉捕中') + '.'.repeat(this.#dots);
    // Goes round as 1, 2, 3, 1.
    this.#dots = (this.#dots % 3) + 1;
  };

  #showState(): void {
    const times = this.#yamen.data?.battleTimesInfo;
    // The order matters: a cooldown comes before everything else, then the use of an item, and the
    // plain refusal is what remains. With no cooldown, 0 free dispatches and 2 uses of the item
    // left, stateBox is shown.
    const shown = isResting(times) ? this.timeBox : takesOrders(times) ? this.stateBox : this.nullBox;
    for (const state of [this.timeBox, this.stateBox, this.nullBox]) state.visible = state === shown;
    this.coolDown();
    this.stateLab.text = inBrackets(`${times?.battleCommandRemainTimes}/${times?.battleCommandTimesLimit}`);
    // Tells apart two reasons for the refusal: there are heroes but no more cases today, or no
    // hero has reached debaterLevel.
    this.nullLab.text = times?.hasHero ? qvConcatText('今日已无案可审！') : qvConcatText('无_any_级的门客可出使！', debaterLevel);
  }

  /**
   * Changes the countdown alone, so a new time needs no full refresh.
   */
  coolDown(): void {
    this.timeLab.text = caption('冷却', convertTime(this.#yamen.data?.battleTimesInfo?.cooldownTime ?? 0));
  }

  #checkNewsInfoState(): void {
    // While the board is open the strip shows no news of its own, just as when there is none.
    const latest = this.#isBoardOpen ? undefined : this.#yamen.data?.newsBoard?.news[0];
    this.tipLab.visible = !latest;
    this.titleUserNameLab.visible = this.infoBox.visible = !!latest;
    if (!latest) return;
    this.titleUserNameLab.text = latest.attacker ?? '';
    showNews(this.infoBox, latest, newsRoom);
  }

  /** Updates the strip with the latest news when the news board opens or closes, whichever page has caused that. */
  boardMoves(opens: boolean): void {
    // A repeated message about the same state mustn't lock the button again.
    if (opens === this.#isBoardOpen) return;
    // Locked for as long as the board slides, so that a quick second tap can't turn it round
    // halfway.
    lockUntil(this.moreInfoBtn, pause(this.moreInfoBtn, YamunMoreInfoUI.show_time));
    this.arrowImg.rotation = opens ? 180 : 0;
    this.#checkNewsInfoState();
  }

  /** Hides the hero in the court while another page shows him in front, where he asks for permission. */
  guestSteps(isForward: boolean): void {
    // Uses alpha because refresh sets visible on the same parts; a refresh in the meantime would
    // otherwise bring the hero back.
    this.manageBox.alpha = this.textG.alpha = isForward ? 0 : 1;
  }

  #goManage(): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    const { hero, hasStarted } = this.#yamen.data ?? {};
    // A hero who has already set out needs no approval, so the tap leads straight to his dispatch.
    if (hero) sendNotification(hasStarted ? SceneCommand.SHOW_YAMUN_FIGHT_START : SceneCommand.SHOW_YAMUN_MANAGE);
  }

  async #showRank(): Promise<void> {
    await ask(this.rankBtn, YamunCommand.RANK_REQ);
    sendNotification(SceneCommand.SHOW_YAMUN_RANK_DIALOG);
  }

  #goCheck(): void {
    const times = this.#yamen.data?.battleTimesInfo;
    // The item restores a dispatch, so it is offered only when the free ones are used up, uses of
    // it remain and there is a hero to send.
    if (!takesOrders(times) || !times?.hasHero) return;
    // Set before the dialog opens, because a visit to the news board may have left the type at
    // CHALLENGE.
    sendNotification(YamunCommand.SET_CHALLENGE_TYPE, Yamen.BattleType.NORMAL);
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.csl, desc: qvConcatText('恢复出使次数') });
  }

  showGuideShiYeCome(): void {
    this.#explain('qv_恭迎大人前来衙门');
  }
  showGuideClickGuest(): void {
    const content = { hero: secretary, desc: qvPieces('qv_进入衙门点击前来') };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, {
      clickThrough: true,
      shadow: { around: this.guideBox, control: this.manageBox },
      content,
    });
  }
  showGuideShiYeOut(): void {
    this.#explain('qv_衙门系统如有疑问');
  }
  #explain(key: string): void {
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { content: { hero: secretary, showImg: true, desc: qvConcatText(key) } });
  }
}
