import {
  Action,
  type AffairData,
  type AssetData,
  type Career,
  type GetUserInfo,
  type Girl,
  type GirlData,
  type HandleAffair,
  type Home,
  type Matchmaker,
  type Nursery,
  type Resource,
  type Status,
  type User,
  type UserInfo,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import type { AssetType } from '../app/constants.ts';
import { Countdown } from '../app/Countdown.ts';
import { updateAFromB } from '../app/merge.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { caption, qvConcatText } from '../app/text.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { StatCommand } from '../net/StatCommand.ts';
import { HomeCommand } from './HomeCommand.ts';
import { reportPromotion } from './rankReport.ts';
import { type MapUnlockType, unlockRules } from './unlock.ts';

/**
 * The player's own record: who he is, his office, resources, assets, the affair that waits, and his household. The proxies of
 * wives, children and matchmaker hold the same objects as this record, so all see each change. Other features read the player's
 * data from here and keep no copy.
 */
export class HomeProxy extends Proxy {
  /** None before the first login. */
  data: Home | undefined;
  /** The player whose card was asked for last. */
  otherUserInfo: UserInfo | undefined;
  #isHomeShow = true;
  /** The player's rank when he asked for a promotion; infinite while he hasn't asked for one. */
  #risingFrom = Infinity;
  #hasRisen = false;
  /** Whether each building was open at the last call of `checkUnlock`. */
  readonly #statState = new Map<MapUnlockType, boolean>();

  readonly #assets = new Countdown(
    'recoverTime',
    () => this.data?.assetData?.assets ?? [],
    () => sendNotification(HomeCommand.HOME_ASSET_UPDATE),
  );
  readonly #affairs = new Countdown(
    'recoverTime',
    () => (this.data?.affairData ? [this.data.affairData] : []),
    () => sendNotification(HomeCommand.AFFAIR_TIMER_UPDATE),
  );
  readonly #children = new Countdown(
    'recoverTime',
    () => this.data?.nursery?.children.flatMap(({ vigor }) => vigor ?? []) ?? [],
    () => sendNotification(HomeCommand.CHILDREN_TIMER_UPDATE),
  );

  initData(home: Home): void {
    this.onRemove();
    this.data = home;
    this.#checkPromotion();
    this.#resourceChanged();
    this.#affairsChanged();
    this.#assetsChanged();
    if (home.nursery) this.#childrenChanged(home.nursery);
    if (home.girlData) this.#wivesChanged(home.girlData);
    if (home.matchmaker) sendNotification(HomeCommand.HOME_MATCHMAKER_UPDATE, home.matchmaker);
  }

  override onRemove(): void {
    for (const countdown of [this.#assets, this.#affairs, this.#children]) countdown.stop();
  }

  // What the server pushes

  /** Merges a pushed part into the record, or adds it if the record has none yet. */
  #merge<Part extends keyof Home>(part: Part, pushed: NonNullable<Home[Part]>): void {
    if (this.data) updateAFromB(this.data, { [part]: pushed });
  }

  resourceResp(resource: Resource): void {
    this.#merge('resource', resource);
    this.#resourceChanged();
  }
  #resourceChanged(): void {
    sendNotification(HomeCommand.HOME_RESOURCE_UPDATE);
  }

  affairDataResp(affairData: AffairData): void {
    this.#merge('affairData', affairData);
    this.#affairsChanged();
  }
  #affairsChanged(): void {
    this.#affairs.start();
    sendNotification(HomeCommand.HOME_AFFAIR_UPDATE);
  }

  assetDataResp(assetData: AssetData): void {
    this.#merge('assetData', assetData);
    this.#assetsChanged();
  }
  #assetsChanged(): void {
    this.#assets.start();
    sendNotification(HomeCommand.HOME_ASSET_UPDATE);
  }

  careerResp(career: Career): void {
    const held = this.data?.career;
    const rank = career.currentLevel?.level;
    if (held && rank && rank !== held.currentLevel?.level) {
      // Merging would mix the old ranks into the new ones, and at the highest rank keep a next one that doesn't exist.
      held.currentLevel = null;
      held.nextLevel = null;
    }
    this.#merge('career', career);
    sendNotification(HomeCommand.HOME_CAREER_UPDATE);
  }

  nurseryResp(nursery: Nursery): void {
    this.#merge('nursery', nursery);
    this.#childrenChanged(nursery);
  }
  #childrenChanged(nursery: Nursery): void {
    this.#children.start();
    sendNotification(HomeCommand.HOME_NURSERY_UPDATE, nursery);
  }

  girlDataResp(girlData: GirlData): void {
    this.#merge('girlData', girlData);
    this.#wivesChanged(this.data?.girlData ?? girlData);
  }
  #wivesChanged(girlData: GirlData): void {
    sendNotification(HomeCommand.HOME_GIRLS_UPDATE);
    sendNotification(WivesCommand.Receive_GirlData, girlData);
  }

  matchmakerResp(matchmaker: Matchmaker): void {
    this.#merge('matchmaker', matchmaker);
    sendNotification(HomeCommand.HOME_MATCHMAKER_UPDATE, matchmaker);
  }

  updateUser(user: User): void {
    this.#merge('user', user);
  }

  updataUserInfo(userInfo: UserInfo): void {
    this.otherUserInfo = userInfo;
  }

  // What the player asks for

  handleAssetReq(type: AssetType): void {
    request({ id: Action.HANDLE_ASSET, type });
  }
  oneKeyHandleAsset(): void {
    request({ id: Action.ONE_KEY_HANDLE_ASSET });
  }
  handleAffairReq(option: HandleAffair.Option): void {
    request({ id: Action.HANDLE_AFFAIR, option });
  }
  handleUpdateCareerReq(): void {
    this.#risingFrom = this.level;
    request({ id: Action.UPGRADE_CAREER });
  }
  handleTrainChildReq(childID: number): void {
    request({ id: Action.TRAIN_CHILD, childID });
  }
  getUserInfoReq(whose: Pick<GetUserInfo, 'serverID' | 'userNum'>): void {
    request({ id: Action.GET_USER_INFO, ...whose });
  }

  // What the server answers; the pages that asked get the same answers

  handleUpdateCareerStatus(status: Status): void {
    if (!succeeded(status)) return console.log(` 升官失败 code = ${status.code} msg = ${status.desc}`);
    console.log('升官成功');
    this.#checkPromotion();
  }

  /** Recognises a promotion by the rank in the record, because the answer to the request may get lost. */
  #checkPromotion(): void {
    if (this.level <= this.#risingFrom) return;
    this.#risingFrom = Infinity;
    this.#hasRisen = true;
    reportPromotion(this.level);
  }

  /** Celebrates a promotion that the player hasn't seen yet. Returns whether there was one. */
  celebratePromotion(): boolean {
    const isNews = this.#hasRisen;
    this.#hasRisen = false;
    if (isNews) sendNotification(SceneCommand.SHOW_ADD_LAVEL_SUCCESS);
    return isNews;
  }

  // Which scene the home screen shows: the tutorial asks for it

  setHomeShow(isShown: boolean): void {
    this.#isHomeShow = isShown;
  }
  /** Whether the home screen shows the mansion rather than the world map. */
  isHomeShow(): boolean {
    return this.#isHomeShow;
  }

  // What other features ask

  /**
   * Whether a building is open to the player, and a text that says what opens it. If that has changed since the last call, it is
   * reported to the statistics.
   */
  checkUnlock(type: MapUnlockType): { readonly unlock: boolean; readonly text: string } {
    const rule = unlockRules[type];
    const unlock = rule?.isOpen(this.level) ?? true;
    const hasChanged = this.#statState.get(type) === !unlock;
    this.#statState.set(type, unlock);
    if (hasChanged && rule?.counted) {
      const data = { extra: { key: '建筑开放', value: rule.counted } };
      sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.CUSTOMSIZE_EVENT, data });
    }
    return { unlock, text: caption('解锁条件', unlock ? '' : (rule?.condition() ?? '')) };
  }

  /** Official rank, 1 to 18; 0 before the login. */
  get level(): number {
    return this.data?.career?.currentLevel?.level ?? 0;
  }

  /** How far the player has come towards his next rank. At the highest rank the bar is full. */
  get merit(): { readonly share: number; readonly text: string; readonly isEnough: boolean } {
    const { exp, nextLevel } = this.data?.career ?? {};
    if (!nextLevel) return { share: 1, text: qvConcatText('已满级'), isEnough: false };
    const [held, needed] = [exp ?? 0, nextLevel.exp ?? 0];
    return { share: held / (needed || 1), text: `${held}/${needed}`, isEnough: held >= needed };
  }

  /** The player's number, as other players see it. */
  getUserID(): string | undefined {
    return this.data?.user?.id?.split(':')[1];
  }

  getTotalAttr(id: string): number {
    return this.data?.career?.attrs.find((attr) => attr.id === id)?.value ?? 0;
  }

  getGirlById(id: number): Girl | null {
    return this.data?.girlData?.girls.find((girl) => girl.id === id) ?? null;
  }
}

export function registerHomeCommand(): void {
  const on = routesTo(HomeProxy);
  on(HomeCommand.HOME_DATA_INIT, (proxy, home) => proxy.initData(home));
  on(HomeCommand.HOME_RESOURCE_RESP, (proxy, resource) => proxy.resourceResp(resource));
  on(HomeCommand.HOME_ASSET_DATA_RESP, (proxy, assets) => proxy.assetDataResp(assets));
  on(HomeCommand.HANDLE_AFFAIR_DATA_RESP, (proxy, affairs) => proxy.affairDataResp(affairs));
  on(HomeCommand.HANDLE_CAREER_RESP, (proxy, career) => proxy.careerResp(career));
  on(HomeCommand.HOME_NURSERY_RESP, (proxy, nursery) => proxy.nurseryResp(nursery));
  on(HomeCommand.HOME_GIRL_DATA_RESP, (proxy, wives) => proxy.girlDataResp(wives));
  on(HomeCommand.HOME_USER_DATA_RESP, (proxy, user) => proxy.updateUser(user));
  on(HomeCommand.HOME_MEIPO_DATA_RESP, (proxy, matchmaker) => proxy.matchmakerResp(matchmaker));
  on(HomeCommand.HOME_USER_INFO_RESP, (proxy, info) => proxy.updataUserInfo(info));
  on(HomeCommand.HOME_HANDLE_ASSET_REQ, (proxy, type) => proxy.handleAssetReq(type));
  on(HomeCommand.HOME_ONE_KEY_HANDLE_ASSET_REQ, (proxy) => proxy.oneKeyHandleAsset());
  on(HomeCommand.HOME_HANDLE_AFFAIR_REQ, (proxy, option) => proxy.handleAffairReq(option));
  on(HomeCommand.HOME_HANDLE_UPDATE_CAREER_REQ, (proxy) => proxy.handleUpdateCareerReq());
  on(HomeCommand.HOME_HANDLE_TRAIN_CHILD_REQ, (proxy, childID) => proxy.handleTrainChildReq(childID));
  on(HomeCommand.HOME_GET_USER_INFO_REQ, (proxy, whose) => proxy.getUserInfoReq(whose));
  on(HomeCommand.HOME_HANDLE_UPDATE_CAREER_STATUS, (proxy, status) => proxy.handleUpdateCareerStatus(status));
  on(HomeCommand.SET_HOME_SHOW_STATE, (proxy, isShown) => proxy.setHomeShow(isShown));
}
