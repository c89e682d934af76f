import { type AcademyNews, Code, type Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { pause, timer, TweenLoopUtil } from '../../kit/index.ts';
import { AcademyDetailPageUI } from '../../layouts/gatherings/academy/AcademyDetailPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { lockUntil } from '../../app/waiting.ts';
import { ask } from '../../net/ask.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy, isRunning } from '../AcademyProxy.ts';
import { AcademyDetailPageMediator } from './AcademyDetailPageMediator.ts';
import { showNews } from './news.ts';
import { showRules, timeLeft } from './rules.ts';
import { actionAt, showAction, showProtection, showSeat } from './seats.ts';

/** Explanations for some refusals, by the message that says what has failed. */
const reasons = {
  入席失败: { [Code.ACADEMY_SEAT_TAKEN]: '席位已被占', [Code.ACADEMY_NOT_COOLDOWN]: '冷却时间内无法入席' },
  保护失败: { [Code.NO_ACADEMY_GROUP]: '翰林学习已结束' },
  打压请求失败: {
    [Code.ACADEMY_USER_PROTECTED]: '对方已穿上黄马褂，无法打压',
    [Code.ACADEMY_KICK_ERR]: '对方数据已变化，无法打压',
  },
};
/** The page closes so long after the study's end. That is as long as the toast that tells of it. */
const farewellMs = 1000;

/** A study group: who sits where, and what has happened. Seats are taken, protected and fought for here. */
export class AcademyDetailPage extends AcademyDetailPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(AcademyProxy);
  readonly #news = this.list.of<AcademyNews>({ render: showNews });

  constructor() {
    super();
    new AcademyDetailPageMediator(this);
    this.topBox.ruleImg.onTap(showRules);
    for (const { expBox } of [this.ownerDetailSite, ...this.sites]) new TweenLoopUtil(expBox, { y: -20 }, { y: 0 }, 1500).start();
    this.sites.forEach((site, i) => {
      site.attendBtn.onTap(() => void this.#attend(i + 1));
      site.btnImg.onTap(() => void this.#act(i + 1));
    });
  }

  onUpdate(): void {
    if (this.parent) this.updateData();
  }

  onShow(news: BodyOf<'ACADEMY_SITE_DETAIL'>): void {
    if (news) sendNotification(SceneCommand.SHOW_ACADEMY_NEWS_DIALOG, news);
    this.#proxy.isInAcademyView = true;
    // The list may still hold another group's news.
    this.#news.array = [];
    this.updateData();
  }

  onRenew(): void {
    this.updateData();
  }

  onDismiss(): void {
    if (!this.#proxy.isInAcademyView) return;
    this.#proxy.isInAcademyView = false;
    // The page also closes by itself when the study ends. Dialogs in front of it close too: otherwise they would be left behind
    // the academy's page and show again much later.
    sendNotification(SceneCommand.CLOSE_ITEM_USE_DIALOG);
    sendNotification(SceneCommand.CLOSE_INFO_DIALOG);
    sendNotification(SceneCommand.CLOSE_ACADEMY_NEWS_DIALOG);
    sendNotification(SceneCommand.CLOSE_ACADEMY_SUPPRESS_PAGE);
    timer.stop(this);
  }

  onCloseTap(): void {
    sendNotification(SceneCommand.CLOSE_ACADEMY_SITE_DETAIL);
  }

  get #hasGroup(): boolean {
    return !!this.#proxy.data?.myGroupID;
  }

  updateData(): void {
    const group = this.#proxy.academyGroup;
    if (!group) return;
    const [host, ...guests] = group.seats;
    this.ownerLabel.text = `${host?.userInfo?.name ?? ''}${qvConcatText('：')}${rankTitle(host?.userInfo?.careerLevel)}`;
    this.effectLabel.text = qvConcatText('每分钟 _any_ 翰林经验', group.expRate ?? 0);
    this.timerUpdate();
    showSeat(this.ownerDetailSite, host, false);
    this.sites.forEach((site, i) => {
      showSeat(site, guests[i], !this.#hasGroup);
      showAction(site, actionAt(guests[i], this.#hasGroup));
    });
    this.updateProtectedTimer();
    this.#news.tell(group.news);
  }

  timerUpdate(): void {
    const group = this.#proxy.academyGroup;
    if (!group) return;
    this.countDownLabel.text = timeLeft(group);
    this.countDownLabel.color = isRunning(group) ? Color.white : Color.red;
    if (isRunning(group) || !this.parent) return;
    if (!this.#proxy.hasGroupEnded) return void this.lookAgain();
    sendNotification(SceneCommand.CLOSE_ITEM_USE_DIALOG);
    toast('已结束', this);
    timer.once(this, this.onCloseTap, farewellMs);
    // While a part of it is locked the page isn't renewed, so that news from the server don't start all this again.
    lockUntil(this.ownerDetailSite, pause(this.ownerDetailSite, farewellMs));
  }

  updateProtectedTimer(): void {
    this.sites.forEach((site, i) => showProtection(site, this.#proxy.academyGroup?.seats[i + 1]));
  }

  /** Asks for the group again, for example after a new login, whose record doesn't contain it. */
  async lookAgain(): Promise<void> {
    const groupID = this.#proxy.academyGroup?.id;
    if (!this.parent || !groupID) return;
    const status = await ask(this.countDownLabel, AcademyCommand.ENTER_ACADEMY_GROUP_REQ, { groupID });
    if (succeeded(status) || this.#proxy.hasGroupEnded) return;
    // A refusal means that the group is over. The server may not report its end in any other way.
    this.#proxy.hasGroupEnded = true;
    this.timerUpdate();
  }

  async #attend(seatID: number): Promise<void> {
    const { id: groupID, seats } = this.#proxy.academyGroup!;
    if (seats[seatID]?.hasUser) return toast('席位已被占', this);
    const status = await ask(this.sites, AcademyCommand.ATTEND_ACADEMY_GROUP_REQ, { groupID, seatID });
    if (!succeeded(status)) return this.#refused('入席失败', status);
    sendNotification(SceneCommand.CLOSE_ACADEMY);
    this.updateData();
    toast('入席成功', this.sites[seatID - 1]);
  }

  async #act(seatID: number): Promise<void> {
    const { id: groupID, seats } = this.#proxy.academyGroup!;
    const action = actionAt(seats[seatID], this.#hasGroup);
    if (action === 'protect') return this.#askToProtect();
    const opponent = seats[seatID]?.userInfo;
    if (!action || !opponent) return this.updateData();
    const challenge = { groupID, seatID, userNum: opponent.userNum };
    // The whole page is locked, so that the player can't leave it before the duel is shown.
    const status = await ask(this, AcademyCommand.ACADEMY_SEAT_KICK_REQ, challenge);
    if (!succeeded(status)) this.#refused('打压请求失败', status);
    else sendNotification(SceneCommand.SHOW_ACADEMY_SUPPRESS_PAGE, opponent);
  }

  #askToProtect(): void {
    const id = this.#proxy.data?.conf?.protectItemID ?? 0;
    const fun = (): void => void this.#protect();
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id, desc: qvConcatText('进行保护'), needNum: 1, fun });
  }
  async #protect(): Promise<void> {
    const status = await ask(this.sites, AcademyCommand.ACADEMY_SEAT_PROTECT_REQ);
    if (!succeeded(status)) return this.#refused('保护失败', status);
    toast('保护成功', this);
    this.updateData();
  }

  /** Explains a refusal, and draws the group again, because the server may have sent its present state as well. */
  #refused(failure: keyof typeof reasons, status: Status): void {
    toastFailure(failure, status, this, reasons[failure]);
    this.updateData();
  }
}
