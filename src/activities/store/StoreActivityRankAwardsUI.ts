import { ActivityRankingList, type Status, type StoreActivity } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StoreActivityRankAwardsByUnionListItemUI } from '../../layouts/home/storeActivities/StoreActivityRankAwardsByUnionListItemUI.ts';
import { StoreActivityRankAwardsPageUI } from '../../layouts/home/storeActivities/StoreActivityRankAwardsPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ActivityCommand, type RankingKey } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { Asker } from '../Asker.ts';
import { allianceBands, playerBands } from '../races/Bands.ts';
import { showRankClaim } from '../races/rankClaim.ts';
import { isRunning, ownRank } from '../records.ts';
import { isTaken, Standings } from './Standings.ts';
import { StoreActivityRankAwardsUIMediator } from './StoreActivityRankAwardsUIMediator.ts';
import { StoreActivityUIMediator } from './StoreActivityUIMediator.ts';

const { USER, UNION } = ActivityRankingList.Type;

/** What the ranks of a store event win, players' and alliances', each with a claim of its own. */
export class StoreActivityRankAwardsUI extends StoreActivityRankAwardsPageUI {
  readonly #standings = new Standings();
  readonly #playerBands = this.panel.add(playerBands());
  readonly #allianceBands = this.panel.add(allianceBands(StoreActivityRankAwardsByUnionListItemUI, 55));
  readonly #claims = new Asker<RankingKey>(ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_STATUS);
  #id = 0;
  #isGetItem = false;

  constructor() {
    super();
    new StoreActivityRankAwardsUIMediator(this);
    this.tabbar.selectHandler = () => this.onSelectBtn();
    this.rankBtn.onTap(() => this.goRank());
    this.getItemBox.onTap(() => this.getItem());
  }

  get #event(): StoreActivity | undefined {
    return retrieveProxy(ActivityProxy).getStoreActivity(this.#id);
  }
  get #type(): ActivityRankingList.Type {
    return this.tabbar.selectedIndex === 0 ? USER : UNION;
  }

  onUpdate(id: number): void {
    this.#id = id;
    this.#isGetItem = false;
    this.getRankList();
    this.tabbar.selectedIndex = 0;
    this.onSelectBtn();
  }

  onDismiss(): void {
    this.panel.stopAll();
    if (this.#isGetItem) sendNotification(StoreActivityUIMediator.UPDATE_DATA);
  }

  getRankList(): void {
    this.#standings.ask(this.#event);
  }

  updateEvent(): void {
    if (this.parent) this.#standings.follow(this.#event);
    this.timerUpdate();
  }

  onSelectBtn(): void {
    const isOwn = this.#type === USER;
    this.#playerBands.show(isOwn ? this.#event?.userRankRewards : undefined);
    this.#allianceBands.show(isOwn ? undefined : this.#event?.unionRankRewards);
    this.panel.scroll = 0;
    this.rankLabel.qvKey = isOwn ? '个人榜单' : '联盟榜单';
    this.timerUpdate();
  }

  updateView(list: ActivityRankingList): void {
    this.#standings.take(list);
    this.timerUpdate();
  }

  getActivityRankingStatus(status: Status): void {
    if (!succeeded(status) && this.parent) toastFailure('获取活动排行榜信息失败', status, this);
  }

  timerUpdate(): void {
    const [event, type] = [this.#event, this.#type];
    this.myRank.text = ownRank(this.#standings.get(type)) || '10000+';
    this.myStatusLab.visible = !!event && isRunning(event);
    this.getBtn.disabled = !event || !this.#standings.isDue(event, type);
    this.gettedImg.visible = !!event && isTaken(event, type);
    this.getBtn.visible = !this.gettedImg.visible;
  }

  getItem(): void {
    if (this.getBtn.disabled) return;
    const ranking = { activityType: this.#event!.type, activityID: this.#id, type: this.#type };
    const send = () => sendNotification(ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_REQ, ranking);
    this.#isGetItem = true;
    this.#claims.ask(ranking, send, this.getItemBox, this.tabbar);
  }

  getActivityRewardsStatus(status: Status): void {
    const claimed = this.#claims.answered();
    if (claimed?.activityID !== this.#id || claimed.type !== this.#type || !this.parent) return;
    this.timerUpdate();
    showRankClaim(this, status, '未达到领奖要求');
  }

  goRank(): void {
    const type = this.#type;
    sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_RANK_DIALOG, this.#standings.get(type) ?? { type });
  }
}
