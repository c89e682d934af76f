import {
  Action,
  type ClearUnionApplicant,
  type FightUnionDungeonResult,
  type SearchUnionResult,
  type Status,
  Union,
  type UnionData,
  type UnionDissolved,
  type UnionDungeon,
  type UnionMember,
  type UnionRanks,
  type UnionTransferList,
  type UserInfo,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { Countdown } from '../app/Countdown.ts';
import { merged, updateArrData } from '../app/merge.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { qvConcatText } from '../app/text.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { type Notice, Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request, requestOf } from '../net/requests.ts';
import { ChatCommand } from './ChatCommand.ts';
import { AllianceCopyDialogMediator } from './dungeon/AllianceCopyDialogMediator.ts';
import { NoAllianceUIMediator } from './joining/NoAllianceUIMediator.ts';
import { AllianceUIMediator } from './main/AllianceUIMediator.ts';
import { AllianceManageInfoDialogMediator } from './manage/AllianceManageInfoDialogMediator.ts';
import { AllianceMembersDialogMediator } from './members/AllianceMembersDialogMediator.ts';
import {
  AllianceCreateDialogMediator,
  AllianceRankDialogMediator,
  AllianceSearchDialogMediator,
  AllianceBuildDialogMediator,
  AllianceExchangeDialogMediator,
  AllianceManageAccessionDialogMediator,
  AllianceManageAttornDialogMediator,
  AllianceManageDialogMediator,
  AllianceSetJobDialogMediator,
} from './relays.ts';
import { closeScreens, leaderScreens, memberScreens, outsiderScreens } from './screens.ts';
import { type Application, UnionCommand } from './UnionCommand.ts';

const { JOB_PRESIDENT, JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;

const jobNames: Readonly<Record<number, string>> = {
  [JOB_PRESIDENT]: '盟主',
  [JOB_VICE_PRESIDENT]: '副盟主',
  [JOB_ELITE]: '精英',
  [JOB_MEMBER]: '成员',
};

export const leads = (job: Union.Job | null | undefined): boolean => !!job && job <= JOB_VICE_PRESIDENT;

/**
 * Holds the player's alliance: `data.union` is set exactly while he belongs to one. When the record shows that he has joined or
 * left, it opens and closes the pages concerned.
 */
export class UnionProxy extends Proxy {
  /** None before the first login. */
  data: UnionData | undefined;
  /** Whether the page for members is open, and whether the one for players without an alliance is; other pages may cover them. */
  unionIsOnshow = false;
  noUnionIsOnshow = false;

  /** The server's latest answers: an alliance's details, a search, the rankings, and the members who may become president. */
  unionInfo: Union | undefined;
  searchUnionResult: SearchUnionResult | undefined;
  unionRanksData: UnionRanks | undefined;
  unionTransferList: UnionTransferList | undefined;
  /** The boss whose page the player has opened. `unionDungeonData` holds all bosses. */
  unionDungeon: UnionDungeon | undefined;
  fightResult: FightUnionDungeonResult | undefined;
  unionDungeonData: readonly UnionDungeon[] = [];

  /** When the player logged in, as `performance.now()` tells it. */
  #enteredAt = 0;
  #hasJoin: 'nojoin' | 'hasJoin' | undefined;
  /** The dialog that has sent the latest application. */
  #applyFrom: Application['from'] | undefined;

  readonly #exitCountdown = new Countdown(
    'exitCooldownTime',
    () => (this.data ? [this.data] : []),
    () => sendNotification(NoAllianceUIMediator.TIMER_UPDATE),
  );
  readonly #dungeonCountdown = new Countdown(
    'remainTime',
    () => this.unionDungeonData,
    () => sendNotification(AllianceCopyDialogMediator.UPDATE_DATA),
  );

  override onRemove(): void {
    this.#exitCountdown.stop();
    this.#dungeonCountdown.stop();
  }

  /** The player's own entry in the list of members. */
  get #self(): UserInfo | null | undefined {
    const number = retrieveProxy(HomeProxy).data?.user?.num;
    return this.data?.union?.members.find(({ userInfo }) => userInfo?.userNum === number)?.userInfo;
  }
  /** The server's time in seconds, from the player's own login time in the list of members: the device's clock may be wrong. */
  get now(): number {
    const entered = this.#self?.loginTime;
    return entered ? entered + (performance.now() - this.#enteredAt) / 1000 : Date.now() / 1000;
  }

  initData(data: UnionData): void {
    const [{ now }, held, hasLed] = [this, this.data?.union, leads(this.data?.job)];
    this.#enteredAt = performance.now();
    // If the page for players without an alliance is open, a player who was accepted while he was offline is led to his alliance.
    this.#hasJoin = this.noUnionIsOnshow ? 'nojoin' : undefined;
    this.data = data;
    if (held && held.id === data.union?.id) this.#keepRead(held, data.union, now);
    this.#checkData(data, hasLed);
  }

  /**
   * Keeps the members and older news, which the player may be reading. A login's record has no members and only the latest news.
   */
  #keepRead(held: Union, union: Union, now: number): void {
    if (!union.members.length) {
      union.members = held.members;
      if (this.#self) this.#self.loginTime = now;
    }
    const [read, latest] = [held.newsBoard?.news ?? [], union.newsBoard?.news ?? []];
    // If the newest of the held news isn't among the latest, some in between are missing. Then the old ones are dropped.
    if (latest.some(({ id }) => id === read[0]?.id)) updateArrData(latest, read);
  }

  updateData(pushed: UnionData): void {
    const held = this.data?.union?.newsBoard?.news;
    const news = (pushed.union?.newsBoard?.news ?? []).filter(({ id }) => !held?.some((old) => old.id === id));
    // A refreshed page asks for the bosses. If old news refreshed it too, a server that repeats them would be asked for ever.
    if (held && news.length) {
      // The newest come first. The merge below would put them last.
      held.unshift(...news);
      sendNotification(AllianceUIMediator.UPDATE_DATA);
    }
    const hasLed = leads(this.data?.job);
    this.data = merged(this.data, pushed);
    this.#dropDeparted(pushed);
    this.#checkData(pushed, hasLed);
  }

  /**
   * Removes members who have left, since a merge removes nobody. A pushed list that has as many members as the alliance is
   * complete, so those who are missing in it have left.
   */
  #dropDeparted({ union: told }: UnionData): void {
    const union = this.data?.union;
    if (!union || !told?.members.length || told.members.length !== union.memberNum) return;
    union.members = union.members.filter(({ id }) => told.members.some((member) => member.id === id));
  }

  #checkData({ union: told }: UnionData, hasLed: boolean): void {
    const data = this.data!;
    if (hasLed && !leads(data.job)) closeScreens(leaderScreens);
    if (told?.newsBoard?.clear) {
      data.union!.newsBoard!.news = [];
      sendNotification(AllianceUIMediator.UPDATE_DATA);
    }
    if (told?.dungeons.length) {
      this.unionDungeonData = told.dungeons;
      if (told.dungeons.some(({ remainTime }) => remainTime! > 0)) this.#dungeonCountdown.start();
    } else if (this.isCoolingDown) {
      this.#exitCountdown.start();
      this.#leave(data);
    } else if (!data.union) {
      // There is no cool-down if the player was offline until it had ended.
      if (this.#hasJoin !== 'nojoin') this.#leave(data);
    } else if (this.#hasJoin === 'nojoin' && this.noUnionIsOnshow) {
      this.#hasJoin = 'hasJoin';
      closeScreens(outsiderScreens);
      sendNotification(SceneCommand.SHOW_ALLIANCE, data.job === JOB_PRESIDENT ? 'create' : 'join');
    }
  }

  #leave(data: UnionData): void {
    const { dissolved } = data;
    sendNotification(ChatCommand.CLEAR_CHAT_UNION_DATA);
    Object.assign(data, { union: null, job: null, dissolved: null });
    this.#hasJoin = 'nojoin';
    if (!this.unionIsOnshow) return;
    if (dissolved) this.#unionDissolvedResp(dissolved);
    else this.leadOut();
  }

  /** If the page for members is open, replaces it by the one for players without an alliance. */
  leadOut(): void {
    if (!this.unionIsOnshow) return;
    this.closeUnion();
    sendNotification(SceneCommand.SHOW_NO_ALLIANCE);
  }

  #unionDissolvedResp({ unionName, presidentName }: UnionDissolved): void {
    const text = qvConcatText('_any_已被_any_解散！', { data_1: unionName ?? '', data_2: presidentName ?? '' });
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, showBtn: true, fun: () => this.closeUnion() });
  }

  closeUnion(): void {
    closeScreens(memberScreens);
  }

  /** Whether the player has left an alliance too recently to apply to another. */
  get isCoolingDown(): boolean {
    return (this.data?.exitCooldownTime ?? 0) > 0;
  }

  getJobStr(job: Union.Job | null | undefined): string | undefined {
    const name = jobNames[job ?? 0];
    return name && qvConcatText(name);
  }

  getJobMemberLimit(job: Union.Job): number | null | undefined {
    const level = this.data?.union?.levelData;
    return {
      [JOB_PRESIDENT]: 1,
      [JOB_VICE_PRESIDENT]: level?.vicePresidentLimit,
      [JOB_ELITE]: level?.eliteLimit,
      [JOB_MEMBER]: level?.memberNumLimit,
    }[job];
  }

  /** The president first. */
  orderMembersByjob({ members }: Union): UnionMember[] {
    return members.toSorted((a, b) => a.job! - b.job!);
  }

  getCopyBoss(id: number): UnionDungeon | undefined {
    return this.unionDungeonData.find((boss) => boss.id === id);
  }

  setUnionInfoStatus(status: Status): void {
    const [change, union] = [requestOf(Action.SET_UNION_INFO, status), this.data?.union];
    if (!change) return;
    if ('info' in change) return sendNotification(AllianceManageInfoDialogMediator.SET_UNION_INFO_STATUS, status);
    // A server may answer without pushing the changed record, so it is changed here.
    if (union && succeeded(status)) union.allowRandomJoin = !!change.allowRandomJoin;
    sendNotification(AllianceManageAccessionDialogMediator.SET_UNION_INFO_STATUS, status);
  }

  applyForUnion({ unionID, from }: Application): void {
    this.#applyFrom = from;
    request({ id: Action.APPLY_FOR_UNION, unionID });
  }
  applyForUnionStatus(status: Status): void {
    const askers = { search: AllianceSearchDialogMediator, rank: AllianceRankDialogMediator };
    if (this.#applyFrom) sendNotification(askers[this.#applyFrom].APPLY_FOR_UNION_STATUS, status);
  }

  clearUnionApplicant({ applicantID, clearAll }: ClearUnionApplicant): void {
    if (this.data) this.data.applicants = clearAll ? [] : this.data.applicants.filter(({ id }) => id !== applicantID);
  }

  setUnionJobStatus(status: Status): void {
    const { memberID, job = null } = requestOf(Action.SET_UNION_JOB, status) ?? {};
    const member = this.data?.union?.members.find(({ id }) => id === memberID);
    if (member && succeeded(status)) member.job = job;
    this.#membersChanged(AllianceSetJobDialogMediator.SET_UNION_JOB_STATUS, status);
  }

  exileUnionMemberStatus(status: Status): void {
    const [exiled, union] = [requestOf(Action.EXILE_UNION_MEMBER, status)?.memberID, this.data?.union];
    if (union && succeeded(status)) union.members = union.members.filter(({ id }) => id !== exiled);
    this.#membersChanged(AllianceSetJobDialogMediator.EXILE_UNION_MEMBER_STATUS, status);
  }

  #membersChanged(answer: Notice<Status>, status: Status): void {
    sendNotification(AllianceMembersDialogMediator.UPDATE_DATA);
    sendNotification(AllianceUIMediator.UPDATE_DATA);
    sendNotification(answer, status);
  }
}

/** Answers that are only sent on under another name (see relays.ts). */
const relays: readonly (readonly [Notice<Status>, Notice<Status>])[] = [
  [UnionCommand.UNION_CREATE_UNION_STATUS, AllianceCreateDialogMediator.CREATE_UNION_STATUS],
  [UnionCommand.UNION_RANDOM_JOIN_UNION_STATUS, NoAllianceUIMediator.RANDOM_JOIN_UNION_STATUS],
  [UnionCommand.UNION_SEARCH_UNION_STATUS, AllianceSearchDialogMediator.SEARCH_UNION_STATUS],
  [UnionCommand.UNION_HANDLE_UNION_APPLICANT_STATUS, AllianceManageAccessionDialogMediator.HANDLE_UNION_APPLICANT_STATUS],
  [UnionCommand.UNION_CONSTRUCT_UNION_STATUS, AllianceBuildDialogMediator.UNION_CONSTRUCT_UNION_STATUS],
  [UnionCommand.UNION_GET_UNION_MEMBERS_STATUS, AllianceUIMediator.GET_UNION_MEMBERS_STATUS],
  [UnionCommand.UNION_EXIT_UNION_STATUS, AllianceMembersDialogMediator.EXIT_UNION_STATUS],
  [UnionCommand.UNION_BUY_UNION_STORE_GOOD_STATUS, AllianceExchangeDialogMediator.BUY_UNION_STORE_GOOD_STATUS],
  [UnionCommand.UNION_GET_UNION_TRANSFER_LSIT_STATUS, AllianceManageDialogMediator.UNION_GET_UNION_TRANSFER_LSIT_STATUS],
  [UnionCommand.UNION_TRANSFER_UNION_STATUS, AllianceManageAttornDialogMediator.UNION_TRANSFER_UNION_STATUS],
];

export function registerUnionCommand(): void {
  const on = routesTo(UnionProxy);
  on(UnionCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(UnionCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(UnionCommand.UNION_SEARCH_UNION_RESULT_RESP, (proxy, result) => (proxy.searchUnionResult = result));
  on(UnionCommand.UNION_CLEAR_UNION_APPLICANT_RESP, (proxy, cleared) => proxy.clearUnionApplicant(cleared));
  on(UnionCommand.UNION_UNION_RANKS_RESP, (proxy, ranks) => (proxy.unionRanksData = ranks));
  on(UnionCommand.UNION_DUNGEON_RESP, (proxy, boss) => (proxy.unionDungeon = boss));
  on(UnionCommand.UNION_FIGHT_UNION_DUNGEON_RESULT_RESP, (proxy, result) => (proxy.fightResult = result));
  on(UnionCommand.UNION_TRANSFER_LIST_RESP, (proxy, list) => (proxy.unionTransferList = list));
  on(UnionCommand.UNION_RESP, (proxy, union) => (proxy.unionInfo = union));

  on(UnionCommand.UNION_CREATE_UNION_REQ, (_, body) => request({ id: Action.CREATE_UNION, ...body }));
  on(UnionCommand.UNION_GET_UNION_DETAIL_REQ, (_, body) => request({ id: Action.GET_UNION_DETAIL, ...body }));
  on(UnionCommand.UNION_SET_UNION_INFO_REQ, (_, body) => request({ id: Action.SET_UNION_INFO, ...body }));
  on(UnionCommand.UNION_RANDOM_JOIN_UNION_REQ, () => request({ id: Action.RANDOM_JOIN_UNION }));
  on(UnionCommand.UNION_SEARCH_UNION_REQ, (_, body) => request({ id: Action.SEARCH_UNION, ...body }));
  on(UnionCommand.UNION_APPLY_FOR_UNION_REQ, (proxy, application) => proxy.applyForUnion(application));
  on(UnionCommand.UNION_HANDLE_UNION_APPLICANT_REQ, (_, body) => request({ id: Action.HANDLE_UNION_APPLICANT, ...body }));
  on(UnionCommand.UNION_CONSTRUCT_UNION_REQ, (_, body) => request({ id: Action.CONSTRUCT_UNION, ...body }));
  on(UnionCommand.UNION_GET_UNION_MEMBERS_REQ, () => request({ id: Action.GET_UNION_MEMBERS }));
  on(UnionCommand.UNION_SET_UNION_JOB_REQ, (_, body) => request({ id: Action.SET_UNION_JOB, ...body }));
  on(UnionCommand.UNION_EXIT_UNION_REQ, () => request({ id: Action.EXIT_UNION }));
  on(UnionCommand.UNION_EXILE_UNION_MEMBER_REQ, (_, body) => request({ id: Action.EXILE_UNION_MEMBER, ...body }));
  on(UnionCommand.UNION_BUY_UNION_STORE_GOOD_REQ, (_, body) => request({ id: Action.BUY_UNION_STORE_GOOD, ...body }));
  on(UnionCommand.UNION_GET_UNION_RANKS_REQ, () => request({ id: Action.GET_UNION_RANKS }));
  on(UnionCommand.UNION_GET_UNION_DUNGEONS_REQ, () => request({ id: Action.GET_UNION_DUNGEONS }));
  on(UnionCommand.UNION_OPEN_UNION_DUNGEON_REQ, (_, body) => request({ id: Action.OPEN_UNION_DUNGEON, ...body }));
  on(UnionCommand.UNION_ENTER_UNION_DUNGEON_REQ, (_, body) => request({ id: Action.ENTER_UNION_DUNGEON, ...body }));
  on(UnionCommand.UNION_FIGHT_UNION_DUNGEON_REQ, (_, body) => request({ id: Action.FIGHT_UNION_DUNGEON, ...body }));
  on(UnionCommand.UNION_DISSOLVE_UNION_REQ, () => request({ id: Action.DISSOLVE_UNION }));
  on(UnionCommand.UNION_GET_UNION_TRANSFER_LSIT_REQ, () => request({ id: Action.GET_UNION_TRANSFER_LSIT }));
  on(UnionCommand.UNION_TRANSFER_UNION_REQ, (_, body) => request({ id: Action.TRANSFER_UNION, ...body }));

  on(UnionCommand.UNION_SET_UNION_INFO_STATUS, (proxy, status) => proxy.setUnionInfoStatus(status));
  on(UnionCommand.UNION_APPLY_FOR_UNION_STATUS, (proxy, status) => proxy.applyForUnionStatus(status));
  on(UnionCommand.UNION_SET_UNION_JOB_STATUS, (proxy, status) => proxy.setUnionJobStatus(status));
  on(UnionCommand.UNION_EXILE_UNION_MEMBER_STATUS, (proxy, status) => proxy.exileUnionMemberStatus(status));
  for (const [answer, relayed] of relays) on(answer, (_, status) => sendNotification(relayed, status));
}
