import { say, succeeded, toast, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GirlIDConstant, PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import { type Box, loadImage, pause, timer, tween, TweenLoopUtil } from '../../kit/index.ts';
import { SearchPageUI } from '../../layouts/household/search/SearchPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { NavigationBarUI } from '../../ui/common/NavigationBarUI.ts';
import { ownCount } from '../../ui/common/own.ts';
import { SearchCommand } from '../SearchCommand.ts';
import { SearchProxy } from '../SearchProxy.ts';
import { failureText, lineOf } from './outcome.ts';
import { SearchUIMediator } from './SearchUIMediator.ts';

const leastLuck = 2;
/** The height of the map's panel on a stage that is as high as the design. */
const designRoom = 1461;
const [longestWayMs, swellMs, restMs, tickMs] = [1200, 300, 300, 500];

/** The map of the capital, where the player makes visits. Chance decides whom he meets. */
export class SearchUI extends SearchPageUI implements PageHooks {
  readonly haveMask = true;
  readonly #search = retrieveProxy(SearchProxy);
  readonly #bar = this.infoG.add(new NavigationBarUI('SearchUI'), { left: 0, right: 0, centerY: 20 });
  readonly #mapSize = { width: this.mapBox.width, height: this.mapBox.height };

  constructor() {
    super();
    new SearchUIMediator(this);
    this.#bar.infoBg.visible = false;
    new TweenLoopUtil(this.addBtn, { scale: 0.8 }, { scale: 1 }, 500).start();
    this.dialog.ruleBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('寻访') }));
    this.addBtn.onTap(() => sendNotification(SceneCommand.SHOW_ADD_LUCK));
    for (const place of this.btnBox.children) {
      place.children[0]!.ariaLabel = tables.searchConfig[Number(place.name)]?.name ?? '';
      place.onTap(() => sendNotification(SceneCommand.SHOW_HOUSE, { id: Number(place.name) }));
    }
    this.oneKeyBtn.onChange = (isTicked) => (this.searchBtnLabel.qvKey = isTicked ? '一键寻访' : '随机寻访');
    this.searchBtn.onTap(() => this.#visit());
    this.recoverBtn.onTap(() => this.#recover());
    this.panel.onResize(() => this.#fit());
  }

  #fit(): void {
    const scale = this.panel.height / designRoom;
    const { width, height } = this.#mapSize;
    this.contentBox.scale = scale;
    this.mapBox.set({ width: width * scale, height: height * scale });
  }

  onShow(): void {
    this.#bar.onShow();
    this.update();
    this.#tell();
  }
  /** If the answer to a visit was lost, its result may have come all the same, and is shown here. */
  onRenew(): void {
    this.update();
    this.#follow();
  }
  onAppear(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.XunFang);
  }
  onDismiss(): void {
    this.#bar.onDismiss();
    timer.stop(this, this.#showWait);
  }

  update(): void {
    const { luck, stamina, data } = this.#search;
    const isTired = stamina <= 0;
    this.starsList.luck = luck;
    this.searchBtn.visible = !isTired;
    this.recoverBtn.visible = isTired;
    if (isTired) this.#showWait();
    else this.stateLab.text = caption('体力', `${stamina}/${data?.Stamina?.limit ?? 0}`);
    if (isTired && this.isShown) timer.every(this, this.#showWait, tickMs);
    else timer.stop(this, this.#showWait);
    this.tipLab.visible = retrieveProxy(WelfareProxy).vipLevel < (data?.oneKeyNeedVIPLevel ?? 0);
    this.oneKeySearchBox.visible = !this.tipLab.visible;
  }

  /** Shows the time until stamina comes back. It stays at zero until the server has pushed the stamina. */
  readonly #showWait = (): void => {
    this.stateLab.text = caption('体力', convertTime(this.#search.staminaWait));
  };

  #lockUntil(end: Parameters<typeof lockUntil>[1]): void {
    lockUntil(this.searchBtn, end);
    lockUntil(this.panel, end);
  }

  #visit(): void {
    if (this.#search.stamina <= 0) return toast('体力不足', this);
    if (this.#search.luck < leastLuck && !this.#search.helpsItself) return toast('运势不足', this);
    void (this.oneKeyBtn.selected ? this.#visitAll() : this.#visitOne());
  }

  /** Makes one visit. The page takes no taps until the outcome shows. */
  async #visitOne(): Promise<void> {
    const status = await ask([this.searchBtn, this.panel], SearchCommand.SEARCH_VISIT);
    if (!succeeded(status)) return say(failureText('寻访失败', status.code), this);
    this.#follow();
  }

  /** Moves the map to the place of the visit, and then shows the outcome. */
  #follow(): void {
    const { result } = this.#search;
    const place = this.btnBox.getChildByName(String(result?.placeID));
    if (place) this.#lockUntil(this.#walkTo(place).then(() => this.#tell(result)));
  }

  /** Shows the outcome of a visit. If the player has left the page, he sees it when he returns. */
  #tell(visit = this.#search.result): void {
    if (!visit || visit !== this.#search.result || !this.isShown) return;
    this.#search.result = undefined;
    sendNotification(SceneCommand.SHOW_SEARCH_INFO, visit);
  }

  async #walkTo(place: Box): Promise<void> {
    const { panel } = this;
    const house = loadImage(`search_house_${place.name}_jpg`);
    const middle = (place.x + place.width / 2) * this.contentBox.scale;
    const scroll = Math.min(Math.max(middle - panel.width / 2, 0), panel.maxScroll);
    await tween(panel, { scroll }, Math.min(Math.abs(scroll - panel.scroll), longestWayMs));
    const [building] = place.children;
    await tween(building!, { scale: 1.3 }, swellMs);
    await tween(building!, { scale: 1 }, swellMs);
    await Promise.all([pause(building!, restMs), house]);
  }

  async #visitAll(): Promise<void> {
    const status = await ask([this.searchBtn, this.panel], SearchCommand.ONE_KEY_VISIT_REQ);
    if (!succeeded(status)) return say(failureText('一键寻访失败', status.code), this);
    const text = (this.#search.oneKeyVisitResult?.visits ?? []).map(lineOf).filter(Boolean);
    const risen = new Promise<void>((fun) => {
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: this.width / 2, y: this.height / 2, root: this, text, fun });
    });
    this.#lockUntil(risen);
  }

  #recover(): void {
    if (this.searchBtn.locked) return;
    if (ownCount(PropId.tld) < 1) return toastShortage(PropId.tld, this);
    const about = (): unknown => this.#search.stamina;
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.tld, desc: qvConcatText('恢复体力'), about });
  }

  guideSearchRule(): void {
    const [desc, tips] = [qvConcatText('qv_guide_search_rule'), qvConcatText('qv_guide_search_rule_tips')];
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { content: { girl: GirlIDConstant.se, desc, tips } });
  }
}
