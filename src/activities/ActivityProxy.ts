import {
  Action,
  type ActivityData,
  type ActivityInfo,
  type GetLotteryActivityReward,
  type HeroActivity,
  LotteryActivity,
  type Status,
  type TargetActivity,
} from '../../content/proto/messages.ts';
import { Countdown } from '../app/Countdown.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { GuestProxy } from '../heroes/GuestProxy.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { PropProxy } from '../items/PropProxy.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { NetCommand } from '../net/NetCommand.ts';
import { ActivityCommand, type Claim } from './ActivityCommand.ts';

const isAlive = ({ info }: { readonly info: ActivityInfo | null }): boolean => !info?.isDead;
/** A target is reached whose reward isn't taken. */
export const isDue = ({ targets }: TargetActivity): boolean => targets.some(({ canGet, gotten }) => canGet && !gotten);
/** Among the charge activities some reward recharging, and some belong to a festival. */
const isRechargeAward = ({ id }: TargetActivity): boolean => [1, 2, 3].includes(id!);
const isFestival = ({ id }: TargetActivity): boolean => [4, 5].includes(id!);

/** What ends by itself. */
const timed = ['chargeActivities', 'timeActivities', 'rankActivities', 'unionRankActivities', 'unionChargeActivities'] as const;

/** Everything that runs for a few days only. */
export class ActivityProxy extends RecordProxy<ActivityData> {
  /** What was claimed last: its answer doesn't say. */
  #claim: Claim | undefined;

  readonly #clock = new Countdown(
    'remainTime',
    () =>
      timed
        .flatMap((list): { readonly info: ActivityInfo | null }[] => this.data?.[list] ?? [])
        .flatMap(({ info }) => info ?? []),
    () => sendNotification(ActivityCommand.TIMER_UPDATE),
  );

  override updateData(pushed: ActivityData): void {
    this.#renewPrizes(pushed);
    super.updateData(pushed);
  }

  /** Each run of a lottery has prizes of its own, while a merge only adds. */
  #renewPrizes({ lotteryActivities }: ActivityData): void {
    for (const { id, status, rewards } of lotteryActivities) {
      const held = this.lotteryActivities.find((lottery) => lottery.id === id);
      if (!held || !status || held.status === status) continue;
      held.rewards = status === LotteryActivity.Status.RUN ? [...rewards] : [];
    }
  }

  override onRemove(): void {
    this.#clock.stop();
  }

  protected override checkData(): void {
    this.#clock.start();
    if (this.chargeActivityData.length) sendNotification(ActivityCommand.DATA_CHARGE_UPDATE);
    if (this.lotteryActivities.length) sendNotification(ActivityCommand.DATA_LOTTERY_ACTIVITY_UPDATE);
    sendNotification(HomeCommand.HOME_ACTIVITY_UPDATE);
  }

  get timeActivityData(): TargetActivity[] {
    return this.data?.timeActivities.filter(isAlive) ?? [];
  }
  get chargeActivityData(): TargetActivity[] {
    return this.data?.chargeActivities ?? [];
  }
  get storeActivityData(): ActivityData['storeActivities'] {
    return this.data?.storeActivities ?? [];
  }
  get lotteryActivities(): LotteryActivity[] {
    return this.data?.lotteryActivities ?? [];
  }
  /** Players, or alliances, compete for a rank. */
  get hasRankActivity(): boolean {
    return [...(this.data?.rankActivities ?? []), ...(this.data?.unionRankActivities ?? [])].some(isAlive);
  }
  get isChargeActivityDead(): boolean {
    return !this.chargeActivityData.some((activity) => isRechargeAward(activity) && isAlive(activity));
  }
  get isFestivalChargeActivityDead(): boolean {
    return !this.chargeActivityData.some((activity) => isFestival(activity) && isAlive(activity));
  }

  get hasTimeLimitTip(): boolean {
    return this.timeActivityData.some(isDue);
  }
  get hasChargeTip(): boolean {
    return this.chargeActivityData.some(isDue);
  }
  get hasRechargeFestivalTip(): boolean {
    return this.chargeActivityData.some((activity) => isFestival(activity) && isDue(activity));
  }

  getHeroActivity(id: number): HeroActivity | undefined {
    return this.data?.heroActivities.find((activity) => activity.id === id && isAlive(activity));
  }
  hasHeroActivity(id: number): boolean {
    return !!this.getHeroActivity(id);
  }
  /** The activity offers a hero whom the player lacks and can pay for. */
  hasHeroActivityTip(id: number): boolean {
    const { itemID, heroes = [] } = this.getHeroActivity(id) ?? {};
    const held = retrieveProxy(PropProxy).getPropById(itemID ?? 0).count;
    const owned = retrieveProxy(GuestProxy).data?.heroes ?? [];
    return heroes.some(({ hero, needItemCount }) => (needItemCount ?? 0) <= held && !owned.some((each) => each.id === hero?.id));
  }

  getActivityRewards(claim: Claim): void {
    this.#claim = claim;
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.GET_ACTIVITY_REWARDS, ...claim });
  }
  handleGetActivityRewardsStatus(status: Status): void {
    if (this.#claim) sendNotification(ActivityCommand.GET_ACTIVITY_REWARDS_STATUS, { status, info: this.#claim });
  }

  getLotteryReward(prize: GetLotteryActivityReward): void {
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.GET_LOTTERY_ACTIVITY_REWARD, ...prize });
  }
}

export function registerActivityCommand(): void {
  const on = routesTo(ActivityProxy);
  on(ActivityCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(ActivityCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(ActivityCommand.GET_ACTIVITY_REWARDS, (proxy, claim) => proxy.getActivityRewards(claim));
  on(ActivityCommand.HANDLE_GET_ACTIVITY_REWARDS_STATUS, (proxy, status) => proxy.handleGetActivityRewardsStatus(status));
  on(ActivityCommand.GET_LOTTERY_REWARD, (proxy, prize) => proxy.getLotteryReward(prize));
}
