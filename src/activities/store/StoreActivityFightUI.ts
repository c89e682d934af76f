import { Code, type Item, type StoreActivity } from '../../../content/proto/messages.ts';
import { UnionProxy } from '../../alliance/UnionProxy.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Mark } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { designHeight } from '../../kit/index.ts';
import { StoreActivityFightPageUI } from '../../layouts/activities/store/StoreActivityFightPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { Blow } from '../../ui/common/fight/Blow.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { PropItem, showItemPicture } from '../../ui/common/PropItem.ts';
import { playerLine, type RankLine } from '../../ui/common/RankTable.ts';
import { ActivityCommand, StoreActivityId } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { allianceLine } from '../races/race.ts';
import { isRunning } from '../records.ts';
import { StoreActivityFightUIMediator } from './StoreActivityFightUIMediator.ts';
import { runTicker } from './ticker.ts';

/**
 * The distance of the boss, and of the column with the tool, from the page's foot. One event has a treasure as its boss, which
 * lies lower.
 */
const placeOf = (id: number | null | undefined) =>
  id === StoreActivityId.wbz ? { boss: 594, column: 950 } : { boss: 800, column: 1280 };
/** The rice field of the harvest event: its distance from the page's foot, and its height. */
const field = { bottom: 420, height: 860 };
/** How many different pictures of a strip of rice there are. */
const riceKinds = 2;
/** How far the picture of the rack reaches below the tool. */
const rackFoot = 62;
const [hitWidth, nameWidth] = [-250, 240];
const refusals = { [Code.ACTIVITY_NOT_ACTIVE]: '当前不在活动时间内' };

const scoreText = (score: number | string | null | undefined): string => `${qvConcatText('累计获得活动分数')}${score ?? 0}`;
const rankText = (rank: number | null | undefined, name: string | null | undefined): string =>
  (rank ? `${rank}${qvConcatText('.')}` : qvConcatText('10000+.')) + (name ?? '');

/** The player throws a store event's tools at its boss, one at a time. */
export class StoreActivityFightUI extends StoreActivityFightPageUI implements PageHooks {
  /** The index of the chosen tool among those that the player has. */
  selectedNum: number | undefined;
  readonly #activities = retrieveProxy(ActivityProxy);
  readonly #blow = new Blow(this.prop, this.bossBox, { y: 100, frameTime: 60 });
  readonly #lines = this.reportsList.of<RankLine>({
    render: ({ titleLab, jobLab }, { rank, name, score }) => {
      fitText(titleLab, rankText(rank, name), nameWidth);
      jobLab.text = scoreText(score);
    },
  });
  #usedItem: Item | undefined;
  #isHitting = false;
  /** The result of the last throw. The server pushes it before it answers the request. */
  result: StoreActivity.UseItemResult | undefined;
  #newsIndex = 0;

  constructor() {
    super();
    new StoreActivityFightUIMediator(this);
    this.tabbar.selectHandler = (tab) => this.onSelectBtn(tab);
    this.propBox.onTap(() => sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_STORE_DIALOG, this.#event?.id ?? 0));
    this.btn.onTap(() => void this.useItem());
    this.onResize(() => this.#place());
  }

  get #event(): StoreActivity | undefined {
    return this.#activities.currentStoreActivity;
  }
  get #scale(): number {
    return this.height / designHeight;
  }

  onUpdate(index?: BodyOf<'STORE_ACTIVITY_FIGHT'>): void {
    const id = this.#event?.id;
    this.#usedItem = undefined;
    this.bgImg.skin = `bg_store_activity_fight_${id}_jpg`;
    this.bossImg.skin = `bg_store_activity_fight_boss_${id}_png`;
    this.rackImg.skin = `bg_store_activity_rack_${id}_png`;
    this.riceBox.visible = id === StoreActivityId.dfs;
    this.rice.forEach((strip, i) => (strip.skin = this.riceBox.visible ? `bg_store_activity_rice_${i % riceKinds}_png` : ''));
    this.titleImg.skin = `bg_store_activity_title_${id}_png`;
    this.updateData(index);
  }

  onShow(): void {
    this.#place();
    void runTicker(this.newsBox, this.width, () => this.#nextNews());
  }

  /** Breaks off a throw that is still shown. Its reward is in the bag already, and no other page announces it. */
  onDismiss(): void {
    this.#blow.reset();
    this.#isHitting = false;
    for (const label of this.newsBox.children) label.dispose();
  }

  #place(): void {
    const { boss, column } = placeOf(this.#event?.id);
    this.bossBox.bottom = boss * this.#scale;
    this.bossImg.scale = this.#scale;
    this.btnBox.bottom = column * this.#scale;
    this.rackImg.bottom = this.btnBox.bottom - rackFoot;
    this.riceBox.set({ bottom: field.bottom * this.#scale, height: field.height * this.#scale });
  }

  /**
   * Hides the strips of rice that are cut. The weakest tool cuts one strip, better tools cut more. After the last strip comes a
   * full field.
   */
  #cutRice(standing = this.#event?.userRank): void {
    const least = Math.min(...(this.#event?.storeItems ?? []).map(({ score }) => score || Infinity));
    const cut = Math.floor((standing?.myScore ?? 0) / least) % (this.rice.length + 1);
    this.rice.forEach((strip, i) => (strip.visible = i >= cut));
  }

  updateData(index?: number): void {
    this.selectedNum = index;
    // While a throw is shown the page stays as it is. When its result is closed, this is called again.
    if (this.#isHitting) return;
    this.#blow.reset();
    this.#place();
    this.tabbar.selectedIndex = 0;
    this.onSelectBtn(0);
    this.#newsIndex = 0;
    this.#showTool(index);
  }

  /**
   * Shows the tool again, since the answer to a throw may be lost and the event closes at its daily hour. Rankings have to be
   * asked for: the server doesn't push them.
   */
  onRenew(): void {
    if (this.#isHitting || this.btnBox.locked) return;
    this.#showTool(this.selectedNum);
    const event = { activityID: this.#event?.id ?? 0 };
    void ask(this.reportsList, ActivityCommand.STORE_ACTIVITY_GET_INFO_REQ, event).then(() => this.#showRanks());
  }

  #showTool(index?: number): void {
    const props = this.#activities.checkHadItems(this.#event?.hadItems ?? []);
    const wanted = props[index ?? 0];
    const item = wanted && (!this.#usedItem || this.#usedItem.id === wanted.id) ? wanted : props[0];
    this.#usedItem = item;
    showItemPicture(this.prop, item?.id);
    // A tap on the tool opens the event's shop.
    this.prop.btn.ariaLabel = '活动商店';
    this.prop.countLab.text = item?.count ?? '';
    this.propTip.visible = !item;
    const isClosed = !this.#event || !isRunning(this.#event) || (this.#event.activeRemainTime ?? 0) > 0;
    this.btn.set({ visible: true, mouseEnabled: true, disabled: !item || isClosed });
    this.propBox.mouseEnabled = true;
  }

  onSelectBtn(tab: number): void {
    if (tab < 0) return;
    this.#showRanks();
    this.#lines.scrollTo(0);
  }

  /**
   * Shows the alliances' ranking on the second tab, else the players', also while a throw's result is open and no tab is chosen.
   */
  #showRanks(): void {
    const { userRank, unionRank } = this.#event ?? {};
    // While a throw is shown the record still has the old score, so the strip that the blow has cut would come back.
    if (!this.#isHitting) this.#cutRice();
    const isOwn = this.tabbar.selectedIndex !== 1;
    const { myRank, myScore } = (isOwn ? userRank : unionRank) ?? {};
    const { name } = (isOwn ? retrieveProxy(HomeProxy).data?.user : retrieveProxy(UnionProxy).data?.union?.info) ?? {};
    this.#lines.array = (isOwn ? userRank?.users.map(playerLine) : unionRank?.unions.map(allianceLine)) ?? [];
    this.selfBox.visible = isOwn || !!myRank;
    fitText(this.nameLab, rankText(myRank, name), nameWidth);
    this.scoreLab.text = scoreText(myRank ? myScore : 0);
  }

  async useItem(): Promise<void> {
    const [item, activityID] = [this.#usedItem, this.#event?.id ?? 0];
    if (!item) return;
    this.result = undefined;
    const status = await ask(this.btnBox, ActivityCommand.STORE_ACTIVITY_USE_ITEM_REQ, { activityID, itemID: item.id });
    if (succeeded(status)) return this.result && this.#showResult(this.result);
    this.btn.mouseEnabled = false;
    toastFailure('使用道具失败', status, this, refusals);
  }

  async #showResult(result: StoreActivity.UseItemResult): Promise<void> {
    const { boss, column } = placeOf(this.#event?.id);
    this.btn.visible = this.propBox.mouseEnabled = false;
    this.#isHitting = true;
    const landing = { bottom: (boss - column) * this.#scale, centerX: hitWidth * this.#scale };
    await this.#blow.play(landing, result.credit ?? 0, () => this.#cutRice(result.storeActivity?.userRank ?? undefined));
    this.#isHitting = false;
    this.tabbar.selectedIndex = -1;
    const command = StoreActivityFightUIMediator.UPDATE_DATA;
    sendNotification(SceneCommand.SHOW_STORE_ACTIVITY_FIGHT_RESULT, { result, command, mCommandData: this.selectedNum });
  }

  #nextNews(): string | undefined {
    const { id, news = [] } = this.#event ?? {};
    if (this.#newsIndex >= news.length) this.#newsIndex = 0;
    const entry = news[this.#newsIndex++];
    if (!entry) return undefined;
    const [tool, reward] = [entry.itemID, entry.rewardItemID].map((item) => PropItem.getPropName(item ?? 0));
    const deed = tables.activityConfig.store[id ?? 0]?.event ?? '';
    return `${entry.userName} ${qvConcatText('使用')} ${tool} ${deed}${qvConcatText('，获得')}${reward}${Mark.multiply}1`;
  }
}
