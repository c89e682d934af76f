import {
  type AcademyData,
  type AcademyGroup,
  type AcademyGroupResult,
  type AcademySeat,
  Action,
  type SearchAcademy,
} from '../../content/proto/messages.ts';
import { Countdown } from '../app/Countdown.ts';
import { merged } from '../app/merge.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { AcademyCommand } from './AcademyCommand.ts';

export const isRunning = ({ remainTime }: AcademyGroup): boolean => (remainTime ?? 0) > 0;
export const isProtected = ({ protectRemainTime }: AcademySeat): boolean => (protectRemainTime ?? 0) > 0;

/** Holds the academy's record, and the study group that the player is looking at. */
export class AcademyProxy extends RecordProxy<AcademyData> {
  academyGroup: AcademyGroup | undefined;
  /** Whether the server has said that the group is over. With a wrong device clock the client's count-down ends too early. */
  hasGroupEnded = false;
  /** The last report of a study, the last duel, and what the last search has found. */
  academyGroupResult: AcademyGroupResult | undefined;
  academySeatkickResult: AcademySeat.KickResult | undefined;
  searchAcademyResult: SearchAcademy.Result | undefined;
  /** Whether the group's page is open; a duel may cover it. */
  isInAcademyView = false;

  readonly #clocks = {
    group: new Countdown(
      'remainTime',
      () => (this.academyGroup ? [this.academyGroup] : []),
      () => sendNotification(AcademyCommand.GROUP_TIMER_UPDATE),
    ),
    seats: new Countdown(
      'protectRemainTime',
      () => this.academyGroup?.seats ?? [],
      () => sendNotification(AcademyCommand.PROTECTED_TIMER_UPDATE),
    ),
    groups: new Countdown(
      'remainTime',
      () => this.data!.groups,
      () => sendNotification(AcademyCommand.GROUPS_TIMER_UPDATE),
    ),
    cooldown: new Countdown(
      'cooldownRemain',
      () => [this.data!],
      () => sendNotification(AcademyCommand.COOLDOWN_TIMER_UPDATE),
    ),
  };

  protected override checkData(): void {
    const data = this.data!;
    data.groups = data.groups.filter(({ clear }) => !clear);
    if (data.groups.some(isRunning)) this.#clocks.groups.start();
    if (data.cooldownRemain) this.#clocks.cooldown.start();
    if (!data.hasResult || !this.isInAcademyView) return;
    sendNotification(SceneCommand.CLOSE_ACADEMY_SITE_DETAIL);
    sendNotification(SceneCommand.SHOW_ACADEMY);
  }

  override onRemove(): void {
    for (const clock of Object.values(this.#clocks)) clock.stop();
  }

  /** The server sends a group when the player opens it, and again whenever somebody does something there. */
  updateAcademyGroup(group: AcademyGroup): void {
    const held = this.academyGroup;
    // When a group is over the server may send only that. Then the page goes on showing the people and news that it had.
    this.academyGroup = held?.id === group.id && !isRunning(group) ? merged(held, { ...group, remainTime: 0 }) : group;
    this.hasGroupEnded = !isRunning(group);
    if (isRunning(group)) this.#clocks.group.start();
    else this.#clocks.group.stop();
    if (group.seats.some(isProtected)) this.#clocks.seats.start();
    sendNotification(AcademyCommand.UPDATE_DATA);
  }

  /** The player has founded a group. It counts as his own at once, because the record that says so may come later. */
  updateCreateAcademyGroupResult(group: AcademyGroup | null): void {
    if (!group) return;
    this.updateAcademyGroup(group);
    if (this.data) this.data.myGroupID = group.id;
  }

  updateAcademySeatkickResult(result: AcademySeat.KickResult): void {
    this.academySeatkickResult = result;
    this.academyGroup = result.group ?? this.academyGroup;
  }
}

export function registerAcademyCommand(): void {
  const on = routesTo(AcademyProxy);
  on(AcademyCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(AcademyCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(AcademyCommand.CREATE_ACADEMY_GROUP_RESULT_RESP, (proxy, { group }) => proxy.updateCreateAcademyGroupResult(group));
  on(AcademyCommand.ACADEMY_GROUP_DATA_RESP, (proxy, group) => proxy.updateAcademyGroup(group));
  on(AcademyCommand.ACADEMY_GROUP_RESULT_RESP, (proxy, report) => void (proxy.academyGroupResult = report));
  on(AcademyCommand.ACADEMY_SEAT_KICK_RESULT_RESP, (proxy, result) => proxy.updateAcademySeatkickResult(result));
  on(AcademyCommand.SEARCH_ACADEMY_RESULT_RESP, (proxy, found) => void (proxy.searchAcademyResult = found));
  on(AcademyCommand.CREATE_ACADEMY_GROUP_REQ, () => request({ id: Action.CREATE_ACADEMY_GROUP }));
  on(AcademyCommand.ENTER_ACADEMY_GROUP_REQ, (_, group) => request({ id: Action.ENTER_ACADEMY_GROUP, ...group }));
  on(AcademyCommand.GET_ACADEMY_RESULT_REQ, () => request({ id: Action.GET_ACADEMY_RESULT }));
  on(AcademyCommand.ATTEND_ACADEMY_GROUP_REQ, (_, seat) => request({ id: Action.ATTEND_ACADEMY_GROUP, ...seat }));
  on(AcademyCommand.ACADEMY_SEAT_PROTECT_REQ, () => request({ id: Action.ACADEMY_SEAT_PROTECT }));
  on(AcademyCommand.ACADEMY_SEAT_KICK_REQ, (_, seat) => request({ id: Action.ACADEMY_SEAT_KICK, ...seat }));
  on(AcademyCommand.UPGRADE_ACADEMY_BOOK_REQ, () => request({ id: Action.UPGRADE_ACADEMY_BOOK }));
  on(AcademyCommand.SEARCH_ACADEMY_REQ, (_, whom) => request({ id: Action.SEARCH_ACADEMY, ...whom }));
}
