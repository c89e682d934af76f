import {
  Action,
  type BattleResult,
  type Hero,
  type Status,
  Yamen,
  type YamenHero,
  type YamenOneKeyBattle,
  type YamenOpponent,
  type YamenSearchResult,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { Countdown } from '../app/Countdown.ts';
import { GuestProxy } from '../heroes/GuestProxy.ts';
import { Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { generateResultJudge, type Judge } from './yamun/judge.ts';
import { mergeYamen } from './yamun/mergeYamen.ts';
import { YamunCommand } from './YamunCommand.ts';

const { NORMAL, REVENGE, HUNT } = Yamen.BattleType;

/** From this level on a hero may go to the yamen. */
export const debaterLevel = 60;

/** A hero who can go to the yamen, and whether he was already sent on a challenge. */
export interface Debater {
  readonly hasChallenged: boolean;
  readonly hero: Hero;
}

/** Holds the record of the yamen and the state of the current dispatch, in which one hero debates with the heroes of another player. */
export class YamunProxy extends Proxy {
  /** None before the first login. */
  data: Yamen | undefined;
  /** Set while one battle page makes way for the next one. The hall shows for a moment in between, and must not start its own music. */
  isFightView = false;

  /** The hero and the opponent of the last dispatch. The page after its end needs them, when the record has dropped them already. */
  #hero: YamenHero | undefined;
  #opponent: YamenOpponent | undefined;
  #enemyIndex = 0;
  /**
   * Both heroes as they were before the last debate. While it is replayed, the record may already hold its outcome or the next dispatch.
   */
  #enemy: YamenHero | undefined;
  #debater: YamenHero | undefined;
  #wasHunt = false;
  #fightResult: BattleResult | undefined;
  #judge: Judge | undefined;
  #onekeyResult: YamenOneKeyBattle.Result | undefined;

  /** The latest defence that the player has seen. The server's count may include one that came just after he had looked. */
  #lastRead = -1;

  #challengeType: Yamen.BattleType = NORMAL;
  #newsID = 0;
  #revengeID = 0;
  #searchID = '';
  #huntUser: YamenSearchResult | undefined;

  #hidesAttribute = false;
  #isReminderDue = true;
  #hasOfflineReward = false;

  readonly #clock = new Countdown(
    'cooldownTime',
    () => (this.data?.battleTimesInfo ? [this.data.battleTimesInfo] : []),
    () => {
      const times = this.data!.battleTimesInfo!;
      times.cooldownTime = Math.max(0, times.cooldownTime ?? 0);
      sendNotification(YamunCommand.COOL_TIME_COUNT_DOWN);
    },
  );

  // The record

  initData(data: Yamen): void {
    this.#clock.stop();
    const goesOn = !!data.hero && data.hero.heroID === this.data?.hero?.heroID;
    this.data = data;
    this.#hasOfflineReward = !!data.lotteryData?.rewards.length;
    this.#lastRead = this.#defences.at(-1 - (data.history?.unreadNum ?? 0)) ?? -1;
    // If the same dispatch goes on after a new login, the store stays hidden if the player wanted it so.
    if (goesOn) this.#followDispatch();
    else this.#beginDispatch();
    this.#checkTimer();
  }

  updateData(pushed: Yamen): void {
    if (!this.data) return;
    mergeYamen(this.data, pushed);
    this.#opponent = pushed.opponent ?? this.#opponent;
    if (pushed.hero?.heroID) this.#beginDispatch();
    sendNotification(YamunCommand.DATA_UPDATE);
    this.#checkTimer();
  }

  /** The ids of the defences, the latest last. The server may list them in another order. */
  get #defences(): readonly number[] {
    return (this.data?.history?.defenseRecords ?? []).map(({ id }) => id ?? 0).toSorted((a, b) => a - b);
  }
  /** The number of defences that the player hasn't seen yet. */
  get unreadNum(): number {
    return this.#defences.filter((id) => id > this.#lastRead).length;
  }
  /** Marks all defences as read. Called when the player sees their list. */
  readHistory(): void {
    if (!this.unreadNum) return;
    this.#lastRead = this.#defences.at(-1)!;
    request({ id: Action.YAMEN_HISTORY_READ });
    sendNotification(YamunCommand.DATA_UPDATE);
  }

  override onRemove(): void {
    this.#clock.stop();
  }

  #checkTimer(): void {
    if ((this.data?.battleTimesInfo?.cooldownTime ?? 0) > 0) this.#clock.start();
    else this.#clock.stop();
  }

  #followDispatch(): void {
    this.#hero = this.data?.hero ?? this.#hero;
    this.#opponent = this.data?.opponent ?? this.#opponent;
  }
  #beginDispatch(): void {
    this.#followDispatch();
    this.#hidesAttribute = false;
    this.#isReminderDue = true;
  }

  /** Removes the dispatch from the record. A push couldn't do that, because a merge removes nothing. */
  #endDispatch(): void {
    if (this.data) Object.assign(this.data, { hero: null, opponent: null, hasStarted: false });
  }

  // Debates

  getCurrentHero(): YamenHero | undefined {
    return this.#hero;
  }
  getCurrentSelectedEnemy(): YamenHero | undefined {
    return this.#enemy;
  }
  /** The player's hero as he was before the last debate. */
  getDebater(): YamenHero | undefined {
    return this.#debater;
  }
  /** The result of the last debate; `undefined` while the server is deciding one. */
  getFightResult(): BattleResult | undefined {
    return this.#fightResult;
  }
  getFightResultJudge(): Judge | undefined {
    return this.#judge;
  }
  getOnekeyResult(): YamenOneKeyBattle.Result | undefined {
    return this.#onekeyResult;
  }
  /** Whether the last debate belonged to a hunt. */
  get wasHunt(): boolean {
    return this.#wasHunt;
  }

  startBattleReq(): void {
    this.#challengeType = NORMAL;
    request({ id: Action.START_YAMEN_BATTLE });
    this.#beginDispatch();
  }

  setCurrentSelectedIndex(index: number): void {
    this.#enemyIndex = index;
    this.#enemy = structuredClone(this.data?.opponent?.currentHeroes[index]);
  }

  startFightReq(): void {
    this.#debater = structuredClone(this.#hero);
    // The opponent's record knows the type even after a reload. `#challengeType` may already belong to another challenge.
    this.#wasHunt = (this.#opponent?.type ?? this.getCurrentChallengeType()) === HUNT;
    this.#fightResult = undefined;
    this.#isReminderDue = false;
    request({ id: Action.BATTLE, index: this.#enemyIndex });
  }

  fightResultResp(result: BattleResult): void {
    this.#fightResult = result;
    if (result.killAll || !result.win) {
      this.#judge = generateResultJudge(result, this.#hero?.heroID ?? 0, this.#opponent?.name ?? '');
      this.#endDispatch();
    }
    if (this.data && result.lotteryData) this.data.lotteryData = result.lotteryData;
    sendNotification(YamunCommand.DATA_UPDATE);
    sendNotification(YamunCommand.FIGHT_RESULT_RESP_NOTIF);
  }

  oneKeyReq(): void {
    this.#onekeyResult = undefined;
    request({ id: Action.YAMEN_ONE_KEY_BATTLE });
  }

  oneKeyResp(result: YamenOneKeyBattle.Result): void {
    this.#onekeyResult = result;
    // The server has also drawn the lottery that was still open.
    this.#hasOfflineReward = false;
    this.#endDispatch();
    sendNotification(YamunCommand.ONE_KEY_RESP_UPDATE);
    sendNotification(YamunCommand.DATA_UPDATE);
  }

  // The lottery

  /** Returns once whether a lottery from the login must be shown. The last result is removed, so that no page follows the lottery. */
  takeOfflineReward(): boolean {
    if (!this.#hasOfflineReward) return false;
    this.#hasOfflineReward = false;
    this.#fightResult = undefined;
    return true;
  }

  getLotteryRewardReq(lotteryID: number): void {
    request({ id: Action.GET_BATTLE_LOTTERY, lotteryID });
  }
  /** The lottery counts as drawn only now. A request on a dead connection goes out after a new login, which still brings the lottery. */
  lotteryStatus(status: Status): void {
    this.#hasOfflineReward = false;
    sendNotification(YamunCommand.GET_LOTTERY_REWARD_STATUS_NOTIF, status);
  }

  // The store

  checkHaveBought(): boolean {
    return !!this.data?.store?.items.some(({ hasBought }) => hasBought);
  }
  shouldHideAttribute(): boolean {
    return this.#hidesAttribute;
  }
  /** Whether the player must be told, before the first debate of a dispatch, that he has bought nothing in the store. */
  shouldShowBuyAttributeTips(): boolean {
    return this.#isReminderDue && !this.#hidesAttribute && !this.checkHaveBought();
  }

  hideTemporaryAttribute(hides: boolean): void {
    this.#hidesAttribute = hides;
  }

  buyTemporaryAttribute(itemID: number): void {
    this.#isReminderDue = false;
    request({ id: Action.BUY_YAMEN_BATTLE_ITEM, itemID });
  }

  // Challenge, revenge and hunt

  isHeroHasChallenged(heroID: number): boolean {
    return !!this.data?.hasChallengedHeroes.includes(heroID);
  }
  /** All heroes who can go to the yamen, the most talented first. Those who were already sent on a challenge come last. */
  getAllCanFightGuest(): Debater[] {
    return retrieveProxy(GuestProxy)
      .orderGuestByTotalTalent()
      .filter(({ level }) => (level ?? 0) >= debaterLevel)
      .map((hero) => ({ hasChallenged: this.isHeroHasChallenged(hero.id ?? 0), hero }))
      .toSorted((a, b) => Number(a.hasChallenged) - Number(b.hasChallenged));
  }
  getCurrentChallengeType(): Yamen.BattleType {
    return this.#challengeType;
  }
  getCurrentSearchID(): string {
    return this.#searchID;
  }
  /** The player whom the last search has found, if any. */
  getCurrentSearchUser(): YamenSearchResult | undefined {
    return this.#huntUser;
  }

  setCurrentChallengeType(type: Yamen.BattleType): void {
    this.#challengeType = type;
  }
  setCurrentNewsID(id: number): void {
    this.#newsID = id;
  }
  setCurrentRevengeID(id: number): void {
    this.#revengeID = id;
  }

  challengeReq(heroID: number): void {
    const type = this.#challengeType;
    request({ id: Action.YAMEN_CHALLENGE, type, heroID, typeID: type === REVENGE ? this.#revengeID : this.#newsID });
  }

  challengeStatus(status: Status): void {
    const history = this.data?.history;
    if (history && succeeded(status) && this.#challengeType === REVENGE) {
      history.enemies = history.enemies.filter(({ id }) => id !== this.#revengeID);
    }
    sendNotification(YamunCommand.DATA_UPDATE);
    sendNotification(YamunCommand.CHALLENGE_STATUS_NOTIF, status);
  }

  searchReq(userNum: string): void {
    this.#searchID = userNum;
    this.#huntUser = undefined;
    request({ id: Action.YAMEN_SEARCH, userNum });
  }

  searchResultResp(user: YamenSearchResult): void {
    this.#huntUser = user;
    sendNotification(YamunCommand.SEARCH_RESULT_UPDATE);
  }
}

/** Answers that change nothing in the record. Each is passed on to the pages by the second notice. */
const relayed = [
  [YamunCommand.START_BATTLE_STATUS, YamunCommand.START_BATTLE_STATUS_NOTIF],
  [YamunCommand.BUY_ATTRIBUTE_STATUS, YamunCommand.BUY_ATTRIBUTE_STATUS_NOTIF],
  [YamunCommand.START_FIGHT_STATUS, YamunCommand.START_FIGHT_STATUS_NOTIF],
  [YamunCommand.SEARCH_STATUS, YamunCommand.SEARCH_STATUS_NOTIF],
] as const;

export function registerYamunCommand(): void {
  const on = routesTo(YamunProxy);
  on(YamunCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(YamunCommand.DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(YamunCommand.FIGHT_RESULT_RESP, (proxy, result) => proxy.fightResultResp(result));
  on(YamunCommand.SEARCH_RESULT_RESP, (proxy, user) => proxy.searchResultResp(user));
  on(YamunCommand.ONE_KEY_RESP, (proxy, result) => proxy.oneKeyResp(result));
  on(YamunCommand.CHALLENGE_STATUS, (proxy, status) => proxy.challengeStatus(status));
  for (const [answer, told] of relayed) on(answer, (_, status) => sendNotification(told, status));
  on(YamunCommand.START_BATTLE_REQ, (proxy) => proxy.startBattleReq());
  on(YamunCommand.SELECTED_ENEMY, (proxy, index) => proxy.setCurrentSelectedIndex(index));
  on(YamunCommand.START_FIGHT_REQ, (proxy) => proxy.startFightReq());
  on(YamunCommand.ONE_KEY_REQ, (proxy) => proxy.oneKeyReq());
  on(YamunCommand.GET_LOTTERY_REWARD_REQ, (proxy, card) => proxy.getLotteryRewardReq(card));
  on(YamunCommand.GET_LOTTERY_REWARD_STATUS, (proxy, status) => proxy.lotteryStatus(status));
  on(YamunCommand.CHALLENGE_REQ, (proxy, heroID) => proxy.challengeReq(heroID));
  on(YamunCommand.SEARCH_REQ, (proxy, number) => proxy.searchReq(number));
  on(YamunCommand.RANK_REQ, () => request({ id: Action.GET_YAMEN_RANKING_LIST }));
  on(YamunCommand.BUY_TEMPORARY_REQ, (proxy, offer) => proxy.buyTemporaryAttribute(offer));
  on(YamunCommand.YAMEN_HISTORY_READ_REQ, (proxy) => proxy.readHistory());
  on(YamunCommand.HIDE_ATTRIBUTE, (proxy, hides) => proxy.hideTemporaryAttribute(hides));
  on(YamunCommand.SET_SELECTED_NEWS_ID, (proxy, id) => proxy.setCurrentNewsID(id));
  on(YamunCommand.SET_SELECTED_REVENGE_ID, (proxy, id) => proxy.setCurrentRevengeID(id));
  on(YamunCommand.SET_CHALLENGE_TYPE, (proxy, type) => proxy.setCurrentChallengeType(type));
}
