import { ActivityRankingList, type StoreActivity } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StoreActivityRankAwardsByUnionListItemUI } from '../../layouts/activities/store/StoreActivityRankAwardsByUnionListItemUI.ts';
import { StoreActivityRankAwardsPageUI } from '../../layouts/activities/store/StoreActivityRankAwardsPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { allianceBands, playerBands } from '../races/Bands.ts';
import { showRankClaim } from '../races/rankClaim.ts';
import { isRunning, ownRank } from '../records.ts';
import { isTaken, Standings } from './Standings.ts';
import { StoreActivityRankAwardsUIMediator } from './StoreActivityRankAwardsUIMediator.ts';
import { StoreActivityUIMediator } from './StoreActivityUIMediator.ts';

const { USER, UNION } = ActivityRankingList.Type;

/** The rewards for the ranks of a store event: one tab for players, one for alliances. Each is claimed separately. */
export class StoreActivityRankAwardsUI extends StoreActivityRankAwardsPageUI implements PageHooks {
  readonly #standings = new Standings(this);
  readonly #playerBands = this.panel.add(playerBands());
  readonly #allianceBands = this.panel.add(allianceBands(StoreActivityRankAwardsByUnionListItemUI, 55));
  #id = 0;
  #isGetItem = false;

  constructor() {
    super();
    new StoreActivityRankAwardsUIMediator(this);
    this.tabbar.selectHandler = () => this.onSelectBtn();
    this.rankBtn.onTap(() => this.goRank());
    this.getItemBox.onTap(() => void this.getItem());
  }

  get #event(): StoreActivity | undefined {
    return retrieveProxy(ActivityProxy).getStoreActivity(this.#id);
  }
  get #type(): ActivityRankingList.Type {
    return this.tabbar.selectedIndex === 0 ? USER : UNION;
  }

  onUpdate(id: BodyOf<'STORE_ACTIVITY_RANK_AWARDS'>): void {
    this.#id = id;
    this.#isGetItem = false;
    this.#standings.ask(this.#event);
    this.tabbar.selectedIndex = 0;
    this.onSelectBtn();
  }

  onDismiss(): void {
    this.panel.stopAll();
    if (this.#isGetItem) sendNotification(StoreActivityUIMediator.UPDATE_DATA);
  }

  onRenew(): void {
    this.#standings.ask(this.#event);
    this.timerUpdate();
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

  timerUpdate(): void {
    const [event, type] = [this.#event, this.#type];
    this.myRank.text = ownRank(this.#standings.get(type)) || '10000+';
    this.myStatusLab.visible = !!event && isRunning(event);
    this.getBtn.disabled = !event || !this.#standings.isDue(event, type);
    this.gettedImg.visible = !!event && isTaken(event, type);
    this.getBtn.visible = !this.gettedImg.visible;
  }

  async getItem(): Promise<void> {
    if (this.getBtn.disabled) return;
    const ranking = { activityType: this.#event!.type, activityID: this.#id, type: this.#type };
    this.#isGetItem = true;
    const shown = [this.getItemBox, this.tabbar];
    const status = await ask(shown, ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_REQ, ranking);
    this.timerUpdate();
    showRankClaim(this, status, '未达到领奖要求');
  }

  goRank(): void {
    const type = this.#type;
    sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_RANK_DIALOG, this.#standings.get(type) ?? { type });
  }
}
