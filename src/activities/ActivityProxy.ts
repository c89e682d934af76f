import {
  Action,
  type ActivityData,
  type ActivityInfo,
  ActivityRankingList,
  type GetLotteryActivityReward,
  type HeroActivity,
  type Item,
  LotteryActivity,
  type RankActivity,
  type Status,
  type StoreActivity,
  type TargetActivity,
  type UnionChargeActivity,
  type UnionRankActivity,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { GuestProxy } from '../heroes/GuestProxy.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { PropProxy } from '../items/PropProxy.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { insist } from '../net/ask.ts';
import { request, requestOf } from '../net/requests.ts';
import { ActivityClocks } from './ActivityClocks.ts';
import {
  ActivityChargeID,
  ActivityCommand,
  type ActivityKey,
  ActivityType,
  type Claim,
  type CreditPurchase,
  FestivalChargeID,
  type RankingKey,
} from './ActivityCommand.ts';
import { isAlive, isDue, winsReward } from './records.ts';
import { TimeLimitRewardUIMediator } from './targets/TimeLimitRewardUIMediator.ts';

const { USER, UNION } = ActivityRankingList.Type;

/** An activity in which players, or alliances, compete for ranks. */
export type Race = RankActivity | UnionRankActivity;

const among =
  (ids: Readonly<Record<string, number>>) =>
  ({ id }: TargetActivity): boolean =>
    Object.values(ids).includes(id!);
const isRechargeAward = among(ActivityChargeID);
const isFestival = among(FestivalChargeID);

/**
 * Activities that the server calls dead are removed from these lists. A later run of the same activity then starts from a new
 * record.
 */
const pruned = ['heroActivities', 'unionChargeActivities', 'rankActivities', 'unionRankActivities'] as const;

/** The notice that tells pages of each list. It is sent with every new record in which the list isn't empty. */
const updates = [
  ['chargeActivities', ActivityCommand.DATA_CHARGE_UPDATE],
  ['timeActivities', TimeLimitRewardUIMediator.UPDATE_DATA],
  ['heroActivities', ActivityCommand.UPDATE_ACTIVITIES],
  ['rankActivities', ActivityCommand.UPDATE_RANK_ACTIVITIES_VIEW],
  ['unionRankActivities', ActivityCommand.UPDATE_RANK_ACTIVITIES_VIEW],
  ['lotteryActivities', ActivityCommand.DATA_LOTTERY_ACTIVITY_UPDATE],
] as const;

/** Activities: offers, races and events that run for a few days only. */
export class ActivityProxy extends RecordProxy<ActivityData> {
  /** The ranking that the server has sent last, whichever activity it belongs to. */
  activityRankData: ActivityRankingList | undefined;
  /** Which members have taken a reward for the alliance's recharging. It is the last answer, about one reward. */
  unionChargeActivityRecordsData: UnionChargeActivity.Records | undefined;

  /** The last ranking of each activity, whether it lists players or alliances. */
  readonly #activityRankListData = new Map<string, ActivityRankingList>();
  #race: Race | undefined;
  #storeEvent: StoreActivity | undefined;
  readonly #clocks = new ActivityClocks(() => this.data);

  override initData(data: ActivityData): void {
    this.#activityRankListData.clear();
    // `checkData` announces no empty lists, but pages must learn that a list has become empty.
    const gone = updates.filter(([list]) => this.data?.[list].length && !data[list].length);
    super.initData(data);
    for (const [, update] of gone) sendNotification(update);
  }

  override updateData(pushed: ActivityData): void {
    this.#resetLotteryData(pushed);
    super.updateData(pushed);
  }

  /** Each run of a lottery has its own prizes. Merging would add them to the old ones, so the old ones go first. */
  #resetLotteryData({ lotteryActivities }: ActivityData): void {
    for (const { id, status, rewards } of lotteryActivities) {
      const held = this.lotteryActivities.find((lottery) => lottery.id === id);
      if (!held || !status || held.status === status) continue;
      held.rewards = status === LotteryActivity.Status.RUN ? [...rewards] : [];
    }
  }

  override onRemove(): void {
    this.#clocks.stop();
  }

  protected override checkData(): void {
    const data = this.data!;
    const due = updates.filter(([list]) => data[list].length);
    // After a login the race has a new record, which takes the place of the one held here.
    if (this.#race) this.setCurrentRankActivity(this.#race);
    for (const name of pruned) {
      const list: { readonly info: ActivityInfo | null }[] = data[name];
      list.splice(0, list.length, ...list.filter(isAlive));
    }
    // The race is no longer in the record, as it may have ended while the connection was lost: the page must show it as over.
    if (this.#race?.info && !this.races.includes(this.#race)) this.#race.info.remainTime = 0;
    for (const [, update] of due) sendNotification(update);
    this.#clocks.start();
    sendNotification(HomeCommand.HOME_ACTIVITY_UPDATE);
  }

  get lotteryActivities(): LotteryActivity[] {
    return this.data?.lotteryActivities ?? [];
  }

  /** Claimed prizes that the server hasn't answered yet, each with the number of chances that remain after it. */
  readonly #caught = new Set<{ readonly id: number | null; readonly left: number }>();
  /**
   * How many prizes of a lottery can still be caught. The record doesn't count the claims that aren't answered yet, so they count
   * here.
   */
  chancesOf(id: number | null): number {
    const lottery = this.lotteryActivities.find((each) => each.id === id);
    const left = [...this.#caught].flatMap((prize) => (prize.id === id ? prize.left : []));
    return Math.min(lottery?.remainChances ?? 0, ...left);
  }
  reqLotteryActivityAward(prize: GetLotteryActivityReward): void {
    const id = prize.activityID;
    const caught = { id, left: this.chancesOf(id) - 1 };
    this.#caught.add(caught);
    void insist({ id: Action.GET_LOTTERY_ACTIVITY_REWARD, ...prize })?.then(() => this.#caught.delete(caught));
  }

  // Targets

  get timeActivityData(): TargetActivity[] {
    return this.data?.timeActivities.filter(isAlive) ?? [];
  }
  get chargeActivityData(): TargetActivity[] {
    return this.data?.chargeActivities ?? [];
  }
  get unionChargeActivityData(): UnionChargeActivity[] {
    return this.data?.unionChargeActivities ?? [];
  }
  getRechargeActivity(id: number): TargetActivity | undefined {
    return this.chargeActivityData.find((activity) => activity.id === id);
  }

  get hasRechargeAwardAct(): boolean {
    return this.chargeActivityData.some(isRechargeAward);
  }
  get isChargeActivityDead(): boolean {
    return !this.chargeActivityData.filter(isRechargeAward).some(isAlive);
  }
  get hasRechargeFestivalAct(): boolean {
    return this.chargeActivityData.some(isFestival);
  }
  get isFestivalChargeActivityDead(): boolean {
    return !this.chargeActivityData.filter(isFestival).some(isAlive);
  }

  hasTargetActivityTip(activity: TargetActivity | undefined): boolean {
    return !!activity && isDue(activity);
  }
  get hasTimeLimitTip(): boolean {
    return this.timeActivityData.some(isDue);
  }
  get hasChargeTip(): boolean {
    return this.chargeActivityData.some(isDue);
  }
  get hasRechargeFestivalTip(): boolean {
    return this.chargeActivityData.filter(isFestival).some(isDue);
  }
  checkUnionChargeActivityRewardCanGet(): boolean {
    return this.unionChargeActivityData.some(isDue);
  }

  getActivityRewards(claim: Claim): void {
    request({ id: Action.GET_ACTIVITY_REWARDS, ...claim });
  }
  unionChargeActivityGetRecordsReq(target: UnionChargeActivity.GetRecords): void {
    request({ id: Action.UNION_CHARGE_ACTIVITY_GET_RECORDS, ...target });
  }

  // Heroes

  get heroActivityData(): HeroActivity[] {
    return this.data?.heroActivities ?? [];
  }
  getHeroActivity(id: number): HeroActivity | undefined {
    return this.heroActivityData.find((activity) => activity.id === id);
  }
  hasHeroActivity(id: number): boolean {
    return !!this.getHeroActivity(id);
  }
  /** Whether the activity offers a hero whom the player doesn't have and can pay for. */
  hasHeroActivityTip(id: number): boolean {
    const { itemID, heroes = [] } = this.getHeroActivity(id) ?? {};
    const held = retrieveProxy(PropProxy).getPropById(itemID ?? 0).count;
    const owned = retrieveProxy(GuestProxy).data?.heroes ?? [];
    return heroes.some(({ hero, needItemCount }) => (needItemCount ?? 0) <= held && !owned.some((each) => each.id === hero?.id));
  }
  startHandleHeroActivityTimer(): void {
    this.#clocks.areHeroesShown = true;
  }
  stopHandleHeroActivityTimer(): void {
    this.#clocks.areHeroesShown = false;
  }

  // Store events

  get storeActivityData(): StoreActivity[] {
    return this.data?.storeActivities ?? [];
  }
  getStoreActivity(id: number | null | undefined): StoreActivity | undefined {
    return this.storeActivityData.find((event) => event.id === id);
  }

  /**
   * The store event that the player has opened. Its rankings and news come only when asked for; all else follows the pushed
   * record.
   */
  get currentStoreActivity(): StoreActivity | undefined {
    const sent = this.#storeEvent;
    const listed = this.getStoreActivity(sent?.id);
    if (!sent || !listed) return sent;
    const { userRank, unionRank, news } = sent;
    return { ...listed, userRank, unionRank, news };
  }
  updateCurrentStoreActivity(event: StoreActivity): void {
    this.#storeEvent = event;
    const listed = this.getStoreActivity(event.id);
    if (listed) listed.credit = event.credit ?? listed.credit;
  }

  /** The score that one use of an item brings in the current store event; 0 for an item that isn't in the event's shop. */
  scoreOf(itemID: number | null): number {
    return this.currentStoreActivity?.storeItems.find(({ id }) => id === itemID)?.score ?? 0;
  }
  /** The items of which the player has any left, those with the lowest score first. */
  checkHadItems(items: readonly Item[]): Item[] {
    return items.filter(({ count }) => count).toSorted((a, b) => this.scoreOf(a.id) - this.scoreOf(b.id));
  }

  storeActivityGetInfo(event: StoreActivity.GetInfo): void {
    request({ id: Action.STORE_ACTIVITY_GET_INFO, ...event });
  }
  storeActivityBuyItem(item: StoreActivity.BuyItem): void {
    request({ id: Action.STORE_ACTIVITY_BUY_ITEM, ...item });
  }
  storeActivityUseItem(item: StoreActivity.UseItem): void {
    request({ id: Action.STORE_ACTIVITY_USE_ITEM, ...item });
  }
  buyActivityCreditItem(good: CreditPurchase): void {
    request({ id: Action.BUY_ACTIVITY_CREDIT_ITEM, ...good });
  }

  // Rankings

  /** The alliances' races, then the players'. */
  get races(): Race[] {
    return [...(this.data?.unionRankActivities ?? []), ...(this.data?.rankActivities ?? [])];
  }
  #findRace({ id, type }: ActivityKey): Race | undefined {
    return this.races.find((race) => race.id === id && race.type === type);
  }
  setCurrentRankActivity(key: ActivityKey): void {
    this.#race = this.#findRace(key) ?? this.#race;
  }
  /** The race that the player has opened. If it has left the record, this is its last state, with no time left. */
  getCurrentRankActivity(): Race | undefined {
    return this.#race;
  }
  getCurrentUnionRankActivity(): Race | undefined {
    return this.getCurrentRankActivity();
  }

  rankingListReq(ranking: RankingKey): void {
    request({ id: Action.GET_ACTIVITY_RANKING_LIST, ...ranking });
  }
  updateActivityRankingData(list: ActivityRankingList): void {
    const { activityType, activityID, type } = list;
    this.activityRankData = list;
    this.#activityRankListData.set(`${activityType}${activityID}`, list);
    if (activityType === ActivityType.Store) sendNotification(ActivityCommand.DATA_STORE_RANKING_UPDATE, list);
    if (activityType === ActivityType.Rank) sendNotification(ActivityCommand.DATA_RANK_RANKING_UPDATE);
    if (activityType !== ActivityType.UnionRank) return;
    if (type === UNION) sendNotification(ActivityCommand.DATA_RANK_RANKING_UPDATE);
    if (type === USER) sendNotification(ActivityCommand.DATA_RANK_RANKING_UNION_USER_UPDATE);
  }
  getRankListData(type: string | null, id: number | null): ActivityRankingList | undefined {
    return this.#activityRankListData.get(`${type}${id}`);
  }

  // Whether the last ranking of an activity wins a reward. These three don't check that it has ended, or that the reward isn't
  // taken.
  canGetRankAward(id: number): boolean {
    const race = this.data?.rankActivities.find((each) => each.id === id);
    return winsReward(this.getRankListData(ActivityType.Rank, id), race?.rankRewards);
  }
  canGetUnionRankAward(id: number): boolean {
    const race = this.data?.unionRankActivities.find((each) => each.id === id);
    return winsReward(this.getRankListData(ActivityType.UnionRank, id), race?.unionRankRewards);
  }
  canGetStoreAward(id: number): boolean {
    const [event, list] = [this.getStoreActivity(id), this.getRankListData(ActivityType.Store, id)];
    return winsReward(list, list?.type === UNION ? event?.unionRankRewards : event?.userRankRewards);
  }

  activityRankingListGetReward(ranking: RankingKey): void {
    request({ id: Action.ACTIVITY_RANKING_LIST_GET_REWARD, ...ranking });
  }
  activityRankingListGetRewardStatus(status: Status): void {
    if (!succeeded(status)) return;
    const { activityType = null, activityID = null, type } = requestOf(Action.ACTIVITY_RANKING_LIST_GET_REWARD, status) ?? {};
    const race = this.#findRace({ id: activityID, type: activityType });
    if (race) race.rewardGotten = true;
    const event = activityType === ActivityType.Store && this.getStoreActivity(activityID);
    if (event) event[type === UNION ? 'unionRankRewardGotten' : 'userRankRewardGotten'] = true;
  }
}

export function registerActivityCommand(): void {
  const on = routesTo(ActivityProxy);
  on(ActivityCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(ActivityCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(ActivityCommand.GET_ACTIVITY_REWARDS, (proxy, claim) => proxy.getActivityRewards(claim));
  on(ActivityCommand.SET_CURRENT_ACTIVITY, (proxy, key) => proxy.setCurrentRankActivity(key));
  on(ActivityCommand.UPDATA_RANK_DATA, (proxy, list) => proxy.updateActivityRankingData(list));
  on(ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_REQ, (proxy, ranking) => proxy.activityRankingListGetReward(ranking));
  on(ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_STATUS, (proxy, status) =>
    proxy.activityRankingListGetRewardStatus(status),
  );
  on(ActivityCommand.STORE_ACTIVITY_RESP, (proxy, event) => proxy.updateCurrentStoreActivity(event));
  on(ActivityCommand.UNION_CHARGE_ACTIVITY_GET_RECORDS_RESP, (proxy, records) => {
    proxy.unionChargeActivityRecordsData = records;
  });
  on(ActivityCommand.GET_ACTIVITY_RANKING_LIST, (proxy, ranking) => proxy.rankingListReq(ranking));
  on(ActivityCommand.STORE_ACTIVITY_BUY_ITEM_REQ, (proxy, item) => proxy.storeActivityBuyItem(item));
  on(ActivityCommand.STORE_ACTIVITY_USE_ITEM_REQ, (proxy, item) => proxy.storeActivityUseItem(item));
  on(ActivityCommand.STORE_ACTIVITY_GET_INFO_REQ, (proxy, event) => proxy.storeActivityGetInfo(event));
  on(ActivityCommand.BUY_ACTIVITY_CREDIT_ITEM_REQ, (proxy, good) => proxy.buyActivityCreditItem(good));
  on(ActivityCommand.UNION_CHARGE_ACTIVITY_GET_RECORDS_REQ, (proxy, target) => proxy.unionChargeActivityGetRecordsReq(target));
  on(ActivityCommand.GET_LOTTERY_REWARD, (proxy, prize) => proxy.reqLotteryActivityAward(prize));
}
