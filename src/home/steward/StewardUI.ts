import type { AssetHandleResult } from '../../../content/proto/answers.ts';
import { type Asset, Code, type Status } from '../../../content/proto/messages.ts';
import { readResults, succeeded, toast, toastFailure, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { type AssetType, PropId } from '../../app/constants.ts';
import { convertTime, whole } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil, requestsOf } from '../../app/waiting.ts';
import { pause, tween } from '../../kit/index.ts';
import type { StewardListItemUI } from '../../layouts/home/steward/StewardListItemUI.ts';
import { StewardPageUI } from '../../layouts/home/steward/StewardPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askMore } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount, ownCount } from '../../ui/common/own.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { HomeCommand } from '../HomeCommand.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { MainTaskProxy } from '../MainTaskProxy.ts';
import { shower } from './shower.ts';
import { StewardUIMediator } from './StewardUIMediator.ts';

const kinds: Readonly<Record<string, string>> = { business: '经营商产', agriculture: '经营农产', military: '招募士兵' };
const attributes: Readonly<Record<string, string>> = { intelligence: '当前智力', politics: '当前政治', charm: '当前魅力' };
/** What a run may cost, and what is said when there is too little of it. */
const costs = [
  { resource: 'coin', name: '消耗银两', shortage: '没有足够的银两' },
  { resource: 'grain', name: '消耗粮草', shortage: '没有足够的粮草' },
  { resource: 'soldier', name: '消耗士兵', shortage: '没有足够的士兵' },
  { resource: 'gold', name: '消耗元宝', shortage: '元宝不足' },
] as const;
/** What each asset brings. */
const incomes = { business: 'coin', agriculture: 'grain', military: 'soldier' } as const;
/** The room that a counter, and a field of a row, has for its text. */
const [counterWidth, fieldWidth] = [200, 335];
const celebrationMs = 1600;
/** The id of the miracle by which a run brings ten times as much. */
const tenfold = 1;
/** From this rank on one button runs all assets at once. */
const oneKeyRank = 10;
/** With this many levy tokens the player is asked how many to use. */
const manyTokens = 5;

const runsLeft = ({ handleRemain }: Asset): number => handleRemain ?? 0;

/** What one run of an asset costs; `undefined` if it is free. */
function costOf({ consumeType, consumeValue: count }: Asset) {
  const cost = costs.find(({ resource }) => resource === consumeType);
  return cost && count ? { ...cost, count } : undefined;
}

/** The answer to a run: its gain, or for all assets at once an object that holds their gains under any keys. */
type Gains = AssetHandleResult | Readonly<Record<string, AssetHandleResult>>;
const eachOf = (gains: Gains): AssetHandleResult[] => ('Resource' in gains ? [gains as AssetHandleResult] : Object.values(gains));

/** The steward's page: business, farming and recruiting. */
export class StewardUI extends StewardPageUI implements PageHooks {
  readonly #home = retrieveProxy(HomeProxy);
  /** The counters, by the resource that each shows. */
  readonly #counters = { coin: this.coinBox, grain: this.grainBox, soldier: this.soldierBox };
  readonly #rows = this.list.of<Asset>({
    build: (cell, asset) => cell.funBtn.onTap(() => this.#handle(asset())),
    render: (cell, asset) => this.#showAsset(cell, asset),
  });

  constructor() {
    super();
    new StewardUIMediator(this);
    this.dialog.title.qvKey = '经营资产';
    this.oneKeyBtn.onTap(() => void this.#handleAll());
  }

  get #assets(): readonly Asset[] {
    return this.#home.data?.assetData?.assets ?? [];
  }

  onUpdate(): void {
    this.updateResource();
    this.updateAssets();
  }

  /** Another day gives new runs, and another device may have used them. */
  onRenew(): void {
    this.onUpdate();
  }

  onShow(): void {
    if (retrieveProxy(MainTaskProxy).data?.id === 1) this.list.scrollTo(0);
    this.oneKeyBox.visible = this.#home.level >= oneKeyRank;
    this.tipLab.visible = !this.oneKeyBox.visible;
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.FuZhai);
  }

  onDismiss(): void {
    sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
  }

  updateAssets(): void {
    this.#rows.array = this.#assets;
  }

  updateResource(): void {
    const { coin, grain, soldier } = this.#home.data?.resource ?? {};
    fitText(this.coinLab, whole(coin), counterWidth);
    fitText(this.grainLab, whole(grain), counterWidth);
    fitText(this.soldierLab, whole(soldier), counterWidth);
  }

  #showAsset(cell: StewardListItemUI, asset: Asset): void {
    const [remain, attribute, cost] = [runsLeft(asset), asset.relatedAttr ?? '', costOf(asset)];
    const state = remain > 0 ? `${remain}/${asset.handleLimit}` : convertTime(asset.recoverTime ?? 0);
    cell.itemTitleLab.text = caption(kinds[asset.type ?? ''] ?? '', state);
    cell.itemTagImg.skin = `bg_home_steward_${asset.type}_png`;
    fitText(cell.itemAmountLab, caption(attributes[attribute] ?? '', whole(this.#home.getTotalAttr(attribute))), fieldWidth);
    fitText(cell.itemIncomeLab, caption('预计收益', whole(asset.incomeValue)), fieldWidth);
    cell.itemConsumeBox.visible = !!cost;
    if (cost) fitText(cell.itemConsumeLab, caption(cost.name, whole(cost.count)), fieldWidth);
    cell.funBtnImg.skin = remain > 0 ? 'btn_yellow_png' : 'btn_red_png';
    cell.funBtnLab.qvKey = remain > 0 ? '经营' : '恢复';
  }

  #handle(asset: Asset): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    if (runsLeft(asset) <= 0) return this.#restore(asset);
    void this.#run(asset);
  }

  /**
   * Runs an asset. The player may tap again before the server has answered, but not more often than he has runs left and can pay
   * for.
   */
  async #run(asset: Asset): Promise<void> {
    const counter = this.#counters[incomes[asset.type as keyof typeof incomes]];
    const runs = requestsOf(counter) + 1;
    if (runs > runsLeft(asset)) return;
    const cost = costOf(asset);
    if (cost && cost.count * runs > ownAmount(cost.resource)) return toast(cost.shortage, this);
    const status = await askMore(counter, HomeCommand.HOME_HANDLE_ASSET_REQ, asset.type as AssetType);
    if (succeeded(status)) this.#showGains(status, 1);
    else toastFailure('经营失败', status, this);
  }

  /** Runs come back with time, or at once with levy tokens. */
  #restore({ id, handleLimit }: Asset): void {
    const tokens = ownCount(PropId.zsl);
    const targetID = id ?? 0;
    if (tokens < 1) {
      toastShortage(PropId.zsl, this);
    } else if (tokens < manyTokens) {
      sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.zsl, targetID, desc: qvConcatText('恢复经营次数') });
    } else {
      const count = Math.min(tokens, handleLimit ?? 1);
      sendNotification(SceneCommand.SHOW_ITEM_SLIDER_DIALOG, { itemID: PropId.zsl, count, targetID });
    }
  }

  async #handleAll(): Promise<void> {
    if (!this.#assets.some((asset) => runsLeft(asset) > 0)) return toast('次数不足', this);
    const status = await ask([this.oneKeyBtn, this.list], HomeCommand.HOME_ONE_KEY_HANDLE_ASSET_REQ);
    if (succeeded(status)) this.#showGains(status);
    else toastFailure('一键经营失败', status, this, { [Code.ASSET_NO_REMAIN]: '次数不足', [Code.GRAIN_NO_ENOUGH]: '粮食不足' });
  }

  /** Each miracle has a banner of its own, but a single run shows one at most. */
  #showGains(status: Status, mostBanners = Infinity): void {
    for (const { Resource, Count, Times, MiracleTimes = 0 } of readResults<Gains>(status).flatMap(eachOf)) {
      sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.JingYing);
      void shower(this.#counters[Resource], Resource, Math.round(Count * Times), this.list);
      const desc = `${qvConcatText('经营商产收益')}+${tables.miracleConfig[tenfold]?.param}`;
      for (let i = 0; i < Math.min(MiracleTimes, mostBanners); i++)
        sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: tenfold, desc });
    }
  }

  onCloseTap(): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    sendNotification(SceneCommand.CLOSE_STEWARD);
    sendNotification(SceneCommand.SHOW_HOME);
  }

  // The tutorial's steps on this page

  /**
   * Waits until the gain of the last run has been shown, because the tutorial's next mask would hide it. Meanwhile the page takes
   * no taps.
   */
  #celebrate(): Promise<void> {
    return this.#deafDuring(pause(this, celebrationMs));
  }
  #deafDuring(movement: Promise<void>): Promise<void> {
    lockUntil(this, movement);
    return movement;
  }

  /** Hides what lies under the tutorial's text about a row: the title of the next row, or the tip below the last one. */
  #makeRoom(next?: number): void {
    this.list.cells.forEach(({ itemTitleLab }, index) => (itemTitleLab.visible = index !== next));
    this.tipLab.visible = false;
  }

  async guideRow(index: number, kind: string, what: string): Promise<void> {
    const { list } = this;
    list.touchScroll = false;
    this.#makeRoom();
    if (index > 0) await this.#celebrate();
    if (index === 2 && list.maxScroll > 0) await this.#deafDuring(tween(list, { scroll: list.maxScroll }, 400));
    const cell = list.getCell(index);
    if (!cell) return;
    this.#makeRoom(index + 1);
    const texts = { bottomText: caption(kind, qvConcatText(what)), textParam: { centerX: -40 } };
    const shadow = { around: cell, control: cell.funBtn, ...texts };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }

  async guideClose(): Promise<void> {
    await this.#celebrate();
    const shadow = { around: this.closeBtn };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }
}
