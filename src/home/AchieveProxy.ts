import {
  type Achievement,
  type AchievementTarget,
  Action,
  type GetAchievementRewards,
  type Status,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { whole } from '../app/format.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { rankTitle, tables } from '../app/tables.ts';
import { inBrackets, qvConcatText } from '../app/text.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request, requestOf } from '../net/requests.ts';
import { StatCommand } from '../net/StatCommand.ts';
import { AchieveCommand } from './AchieveCommand.ts';
import { HomeCommand } from './HomeCommand.ts';

/** The achievement that counts official ranks. */
const LEVEL_ID = 2;

/** A count as players read it. For the achievement about official ranks it is the title of the rank. */
export const countText = (id: number | null | undefined, count: number | null | undefined): string =>
  id === LEVEL_ID ? rankTitle(count) : String(whole(count));

/** The lowest stage whose reward isn't taken; none when all are. */
export const currentStage = ({ targets }: Achievement): AchievementTarget | undefined => targets.find(({ gotten }) => !gotten);

export const isReached = ({ progress }: Achievement, { value }: AchievementTarget): boolean => (progress ?? 0) >= (value ?? 0);

/** What the player has achieved, and the stages that are rewarded. */
export class AchieveProxy extends RecordProxy<Achievement[]> {
  #selectedID = 0;

  /** Whether the reward of any stage waits to be claimed. */
  get hasTip(): boolean {
    return (this.data ?? []).some((one) => one.targets.some((stage) => !stage.gotten && isReached(one, stage)));
  }

  /** The achievement whose stages the dialog shows. */
  get infoData(): Achievement | undefined {
    return this.#find(this.#selectedID);
  }

  #find(id: number | null): Achievement | undefined {
    return this.data?.find((achievement) => achievement.id === id);
  }

  protected override checkData(): void {
    sendNotification(AchieveCommand.ACHIEVE_UPDATE_INFO);
    sendNotification(AchieveCommand.ACHIEVE_UPDATE_ACHIEVE);
    sendNotification(HomeCommand.HOME_ACHIEVE_UPDATE);
  }

  /** The login brings all achievements that the player has. A push about any other is ignored. */
  receiveAchievement(pushed: Achievement): void {
    if (!this.data || this.#find(pushed.id)) this.updateData([pushed]);
  }

  selectedInfo(id: number): void {
    this.#selectedID = id;
    sendNotification(AchieveCommand.ACHIEVE_UPDATE_INFO);
  }

  getAward(which: GetAchievementRewards): void {
    request({ id: Action.GET_ACHIEVEMENT_REWARDS, ...which });
  }

  getAwardStatus(status: Status): void {
    const asked = requestOf(Action.GET_ACHIEVEMENT_REWARDS, status);
    if (!asked || !succeeded(status)) return;
    const { achievementID = null, targetID } = asked;
    const stage = this.#find(achievementID)?.targets.find(({ id }) => id === targetID);
    const name = qvConcatText(tables.achievementConfig[achievementID ?? 0]?.desc ?? '');
    const desc = name + inBrackets(countText(achievementID, stage?.value));
    sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.EVENT_NAME_UNLOCKED_ACHIEVEMENT, data: { desc } });
    // Marks the stage as claimed here, because a server may send only the answer and not push the changed record.
    if (!stage || stage.gotten) return;
    stage.gotten = true;
    this.checkData();
  }
}

export function registerAchieveCommand(): void {
  const on = routesTo(AchieveProxy);
  on(AchieveCommand.ACHIEVE_DATA_INIT, (proxy, data) => proxy.initData(data));
  on(AchieveCommand.Receive_Achievement, (proxy, achievement) => proxy.receiveAchievement(achievement));
  on(AchieveCommand.ACHIEVE_SELECT_INFO, (proxy, id) => proxy.selectedInfo(id));
  on(AchieveCommand.ACHIEVE_GET_AEARD, (proxy, stage) => proxy.getAward(stage));
  on(AchieveCommand.ACHIEVE_GET_AEARD_STATUS, (proxy, status) => proxy.getAwardStatus(status));
}
