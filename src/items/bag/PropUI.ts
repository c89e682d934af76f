import type { ClothItem, CompoundItem, Item } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { getTitleConfigByItemID, tables } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import type { PropItemUI } from '../../layouts/ui/common/PropItemUI.ts';
import type { PropCellUI } from '../../layouts/items/bag/PropCellUI.ts';
import type { PropMergeListItemUI } from '../../layouts/items/bag/PropMergeListItemUI.ts';
import { PropPageUI } from '../../layouts/items/bag/PropPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { fitText, shrinkTo } from '../../ui/common/fitText.ts';
import { emptySocket, PropItem, showItemPicture } from '../../ui/common/PropItem.ts';
import { type Gain, gainRows } from '../../ui/common/rewards.ts';
import { gainsOf, type ItemUseOutcome } from '../ItemUseOutcome.ts';
import { PropCommand, PropUseType } from '../PropCommand.ts';
import { PropProxy } from '../PropProxy.ts';
import { PropUIMediator } from './PropUIMediator.ts';
import { useSome } from './useSome.ts';

const Tabs = { items: 0, recipes: 1, robes: 2 } as const;

const cellsInRow = 5;
/** Room for the count in a cell, and for name and count below the grid. */
const [countWidth, titleWidth] = [124, 660];
/** Items for wives. A player without a wife can't use them. */
const sachets: readonly number[] = [PropId.qmxn, PropId.mlxn];

function showPicture(cell: PropItemUI, id: number | null | undefined): void {
  showItemPicture(cell, id);
  cell.btn.skin = id ? 'bg_prop_white_png' : emptySocket;
  // The tab key and screen readers pass over an empty place. A finger may still choose it, by the cell around the button.
  cell.btn.mouseEnabled = !!id;
}

/** The bag: items to use, recipes to merge, robes of honour to wear. */
export class PropUI extends PropPageUI implements PageHooks {
  readonly #props = retrieveProxy(PropProxy);
  readonly #home = retrieveProxy(HomeProxy);
  readonly #items = this.propList.of<Item | undefined>({ render: (cell, row, index) => this.#showItem(cell, row, index) });
  readonly #robes = this.fashionList.of<ClothItem | undefined>({
    render: (cell, row, index) => this.#showRobe(cell, row, index),
  });
  readonly #compounds = this.mergeList.of<CompoundItem>({
    build: (cell, row) => cell.mergeBtn.onTap(() => sendNotification(SceneCommand.SHOW_PROP_MERGE_DIALOG, row().id!)),
    render: (cell, row) => this.#updateMergeItem(cell, row),
  });
  /** The item that is selected. */
  #chosenID: number | null | undefined;

  constructor() {
    super();
    new PropUIMediator(this);
    this.dialog.title.qvKey = '道具';
    this.propList.selectHandler = () => this.#showChoice();
    this.fashionList.selectHandler = () => this.updateItemData();
    this.btnTab.selectHandler = (tab) => this.#onSelectBtn(tab);
    this.useBtn.onTap(() => (this.#robe ? void this.#changeInto(this.#robe) : this.#goUseDetail(this.#item!)));
    this.setSlogonBtn.onTap(() => sendNotification(SceneCommand.SHOW_SET_SLOGON_DIALOG, this.#robe!.id!));
    this.onResize(() => this.updateItemData());
  }

  onUpdate(): void {
    this.btnTab.selectedIndex = Tabs.items;
    this.updateArrayData();
  }

  #onSelectBtn(tab: number): void {
    this.viewStack.selectedIndex = tab;
    this.infoBox.visible = tab !== Tabs.recipes;
    this.collectionBox.bottom = this.infoBox.visible ? 621 : 20;
    this.mergeList.scroll = 0;
    this.fashionList.set({ selectedIndex: 0, scroll: 0 });
    this.updateArrayData();
  }

  /** Puts the bag in order: what is used up leaves it, and the items are shown from the first on. */
  updateArrayData(): void {
    this.#props.dropSpentItems();
    if (this.btnTab.selectedIndex === Tabs.items) this.propList.set({ selectedIndex: 0, scroll: 0 });
    this.#showChoice();
  }

  /** Removes what is used up, and selects the chosen item again. */
  findChosenItem(): void {
    this.#props.dropSpentItems();
    this.onRenew();
  }

  /** Selects the chosen item again, because its place may have changed: the next tap on the button must not use another one. */
  onRenew(): void {
    this.propList.selectedIndex = this.#props.listData.findIndex(({ id }) => id === this.#chosenID);
    this.updateItemData();
  }

  #showChoice(): void {
    this.#chosenID = this.#item?.id;
    this.updateItemData();
  }

  updateItemData(): void {
    const { listData, mergeData, clothItems } = this.#props;
    this.mergeTipImg.visible = this.#props.checkMergeTip();
    this.#items.array = this.#withFreeCells(listData);
    this.#compounds.array = mergeData;
    this.#robes.array = this.#withFreeCells(clothItems);
    this.#updataBottomInfo();
  }

  /** Adds empty cells, so that the grid fills the page and its last row. */
  #withFreeCells<Thing>(things: readonly Thing[]): readonly (Thing | undefined)[] {
    const rows = Math.max(Math.floor((this.height - 980) / 185), Math.ceil(things.length / cellsInRow));
    return Array.from({ length: rows * cellsInRow }, (_, index) => things[index]);
  }

  #showItem(cell: PropCellUI, item: Item | undefined, index: number): void {
    showPicture(cell, item?.id);
    cell.propBox.gray = !item?.count;
    fitText(cell.countLab, item ? (item.count ?? 0) : '', countWidth);
    cell.chosenImg.visible = !!item && index === this.propList.selectedIndex;
  }
  #showRobe(cell: PropCellUI, robe: ClothItem | undefined, index: number): void {
    showPicture(cell, robe?.id);
    cell.propBox.gray = !robe?.have;
    cell.chosenImg.visible = !!robe && index === this.fashionList.selectedIndex;
  }
  #updateMergeItem(cell: PropMergeListItemUI, recipe: CompoundItem): void {
    const { id, remainTime } = recipe;
    cell.titleLab.text = PropItem.getPropName(id ?? 0);
    cell.icon.propId = id;
    cell.tipImg.visible = this.#props.canMerge(recipe);
    cell.limitImg.visible = (remainTime ?? 0) > 0;
  }

  // What is selected

  get #item(): Item | undefined {
    return this.btnTab.selectedIndex === Tabs.items ? this.#props.listData[this.propList.selectedIndex] : undefined;
  }
  get #robe(): ClothItem | undefined {
    return this.btnTab.selectedIndex === Tabs.robes ? this.#props.clothItems[this.fashionList.selectedIndex] : undefined;
  }

  #updataBottomInfo(): void {
    const [item, robe] = [this.#item, this.#robe];
    const id = (item ?? robe)?.id ?? 0;
    const { name, desc, usage } = tables.itemConfig[id] ?? {};
    this.nonePropDescLab.visible = !name;
    const things = this.btnTab.selectedIndex === Tabs.robes ? this.#props.clothItems : this.#props.listData;
    this.nonePropDescLab.qvKey = things.length ? '请选择道具' : '暂无可使用道具';
    this.detailProp.visible = !!name;
    showPicture(this.detailProp, id);
    this.propNameLabel.text = name ? `《${name}》` : '';
    this.propEffectTipsLabel.text = name ? caption('效果', '') : '';
    this.propEffectLabel.text = desc ?? '';
    this.countLabel.text = item ? `（${caption('数量', item.count ?? 0)}）` : '';
    shrinkTo(this.titleBox, titleWidth);
    this.timeBox.visible = !!robe?.have;
    this.updateTimer();

    // A robe that grants no title can't be put on, so it has no button.
    const title = robe?.have ? getTitleConfigByItemID(id) : undefined;
    this.useBtn.visible = !!title || (!!item && (usage === PropUseType.USE || usage === PropUseType.USE_FOR_GUEST));
    this.useBtnLab.qvKey = title ? (this.#wears(id) ? '卸下' : '穿戴') : '使用';
    this.useBtn.set(title?.in_palace ? { left: 150 } : { centerX: 0 });
    this.setSlogonBtn.visible = !!title?.in_palace;
  }

  #wears(itemID: number): boolean {
    return tables.titleConfig[this.#home.data?.career?.titleID ?? 0]?.item_id === itemID;
  }

  updateTimer(): void {
    this.fashiontimeLabel.text = convertTime(this.#robe?.remainTime ?? 0);
  }

  // What the player does with the selected thing

  #goUseDetail({ id, count }: Item): void {
    const held = { itemID: id ?? 0, count: count ?? 0 };
    if (!count) useSome(held, this.useBtn, this);
    else if (tables.itemConfig[held.itemID]?.usage === PropUseType.USE_FOR_GUEST) {
      sendNotification(SceneCommand.SHOW_PROP_GUEST_SELECT_DIALOG, held.itemID);
    } else if (id === PropId.gmk) sendNotification(SceneCommand.SHOW_CHANGE_NAME_DIALOG, { from: 'prop' });
    else if (sachets.includes(held.itemID) && !this.#home.data?.girlData?.girls.length) this.noGirlStatus();
    else useSome(held, this.useBtn, this);
  }
  showAwardTween(outcome: ItemUseOutcome): void {
    const rows = gainRows(gainsOf<Gain>(outcome, this));
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: 540, y: 1000, root: this, ...rows });
  }
  noGirlStatus(): void {
    toast('请先解锁红颜', this);
  }

  async #changeInto({ id }: ClothItem): Promise<void> {
    const wear = !this.#wears(id ?? 0);
    const status = await ask(this.useBtn, PropCommand.PROP_HANDLE_CLOTH_REQ, { itemID: id ?? 0, wear });
    if (!succeeded(status)) return toastFailure('穿戴or卸下服装失败', status, this);
    if (wear) sendNotification(SceneCommand.SHOW_PROP_FASHION_SUCCESS);
    else toast('卸下服装成功', this);
    this.updateArrayData();
  }
}
