import { ActivityRankingList, type StoreActivity } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertDay, convertTime } from '../../app/format.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { StoreActivityPageUI } from '../../layouts/activities/store/StoreActivityPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ActivityCommand, StoreActivityId } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { isAlive, isRunning } from '../records.ts';
import { Standings } from './Standings.ts';
import { StoreActivityUIMediator } from './StoreActivityUIMediator.ts';

/** The first page of a store event. From here the player gets to its shop, its exchange, its rank rewards and its boss. */
export class StoreActivityUI extends StoreActivityPageUI implements PageHooks {
  readonly standings = new Standings(this);
  readonly #activities = retrieveProxy(ActivityProxy);
  #id = 0;

  constructor() {
    super();
    new StoreActivityUIMediator(this);
    this.storeBtn.onTap(() => sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_STORE_DIALOG, this.#id));
    this.exchangeBtn.onTap(() => sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_EXCHANGE_DIALOG, this.#id));
    this.rankBtn.onTap(() => sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_RANK_AWARDS, this.#id));
    this.enterBtn.onTap(() => void this.#enter());
  }

  get #event(): StoreActivity | undefined {
    return this.#activities.getStoreActivity(this.#id);
  }

  onUpdate(id: BodyOf<'STORE_ACTIVITY'>): void {
    this.#id = id;
    const [event, row] = [this.#event, tables.activityConfig.store[id]];
    if (event) this.#activities.updateCurrentStoreActivity(event);
    this.titleImg.skin = `bg_store_activity_title_${id}_png`;
    this.nameLab.text = row?.name ?? '';
    this.descLab.text = row?.desc ?? '';
    this.onRenew();
  }

  onRenew(): void {
    this.#showDates();
    this.askRankings();
    this.showState();
  }

  /** Shows the event's dates and daily hours. A record that comes after the event's end has none: then the lines stay empty. */
  #showDates(): void {
    const { info, dailyStartTime, dailyEndTime } = this.#event ?? {};
    const [start, end] = [info?.startTime, info?.endTime].map((stamp) => convertDay(stamp ?? 0, true));
    const [opens, closes] = [dailyStartTime, dailyEndTime].map((time) => `${time?.hour ?? 0}${qvConcatText('点')}`);
    this.dateLab.text = info?.startTime ? caption('活动日期', `${start}-${end}`) : '';
    this.timeLab.text = dailyEndTime ? caption('活动时间', `${opens}-${closes}`) : '';
  }

  askRankings(): void {
    this.standings.ask(this.#event);
  }

  takeRanking(list: ActivityRankingList): void {
    this.standings.take(list);
    this.showState();
  }

  updateEvent(): void {
    this.standings.follow(this.#event);
    this.showState();
  }

  showState(): void {
    const event = this.#event;
    const [runs, wait] = [!!event && isRunning(event), event?.activeRemainTime ?? 0];
    const isHarvested = !runs && this.#id === StoreActivityId.dfs;
    this.bgImg.skin = `bg_store_activity_${isHarvested ? 'end_' : ''}${this.#id}_jpg`;
    this.doors.visible = !!event && isAlive(event);
    this.enterBtn.visible = runs && wait <= 0;
    this.closedImg.visible = !this.enterBtn.visible;
    this.endedImg.visible = !runs;
    this.countdownLab.text = runs ? `${qvConcatText('活动倒计时')}  ${convertTime(wait)}` : '';
    this.rankTipImg.visible =
      !!event && Object.values(ActivityRankingList.Type).some((type) => this.standings.isDue(event, type));
  }

  async #enter(): Promise<void> {
    const event = { activityID: this.#id };
    const status = await ask([this.enterBtn, this.doors], ActivityCommand.STORE_ACTIVITY_GET_INFO_REQ, event);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_FIGHT, undefined);
    else toastFailure('获取活动信息失败', status, this);
  }
}
