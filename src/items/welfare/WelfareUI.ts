import type { PageHooks, PageView } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { lockUntil } from '../../app/waiting.ts';
import type { WelfareTabItemUI } from '../../layouts/items/welfare/WelfareTabItemUI.ts';
import { WelfarePageUI } from '../../layouts/items/welfare/WelfarePageUI.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import { makeTabs, type WelfareTab } from './tabs.ts';
import { WelfareUIMediator } from './WelfareUIMediator.ts';

/** Everything that is given away, a tab for each kind. */
export class WelfareUI extends WelfarePageUI implements PageHooks {
  readonly #tabs = makeTabs();
  readonly #views = new Map<WelfareTab, PageView>();
  #opened: WelfareTab | undefined;
  readonly #barHeight = this.bottomG.height;
  readonly #rows = this.tabList.of<WelfareTab>({
    render: (cell, row) => this.#showTab(cell, row),
  });

  constructor() {
    super();
    new WelfareUIMediator(this);
    this.tabList.tapHandler = (index) => this.#open(index);
    this.#rows.array = this.#tabs;
    this.leftArrow.onTap(() => (this.tabList.scroll -= this.tabList.width));
    this.rightArrow.onTap(() => (this.tabList.scroll += this.tabList.width));
    this.onResize(() => this.#resize());
    this.#open(0);
  }

  onUpdate(): void {
    for (const view of this.#views.values()) view.onUpdate?.();
  }

  onDismiss(): void {
    for (const view of this.#views.values()) view.onDismiss?.();
  }

  onShow(type: BodyOf<'WELFARE'>): void {
    const index = this.#tabs.findIndex((tab) => tab.type === type);
    this.#open(index);
    this.tabList.scrollTo(Math.max(0, index));
  }

  #open(index: number): void {
    const tab = this.#tabs[index];
    const view = tab && (this.#views.get(tab) ?? this.#make(tab));
    this.viewStack.selectedIndex = view ? this.viewStack.children.indexOf(view) : -1;
    this.titleImg.skin = tab?.title ?? '';
    this.#opened = tab;
    this.tabList.refresh();
  }

  #make(tab: WelfareTab): PageView {
    const view = this.viewStack.add(tab.make());
    this.#views.set(tab, view);
    // The first tab is made before the page opens. The page's own `onUpdate` calls that of the tab then.
    if (this.parent) view.onUpdate?.();
    return view;
  }

  #showTab(cell: WelfareTabItemUI, tab: WelfareTab): void {
    cell.img.skin = tab.res;
    cell.ariaLabel = tab.name;
    cell.lightImg.visible = tab === this.#opened;
    cell.tipImg.visible = false;
    tab.checkTip((isDue) => {
      // Meanwhile the button may have become another tab's.
      if (cell.img.skin === tab.res) cell.tipImg.visible = isDue;
    });
  }

  /** From a claim on until its reward has been shown the player can't leave. */
  setMouseEnabled(isEnabled: boolean): void {
    if (!isEnabled) lockUntil(this, WelfareCommand.WELFARE_SET_MOUSE_ENABLED);
  }

  #resize(): void {
    const scale = this.height / GameSize.height_design;
    this.bottomG.set({ scale, width: this.width / scale });
    this.leftArrow.visible = this.rightArrow.visible = this.tabList.maxScroll > 0;
    this.contentG.bottom = this.#barHeight * scale;
  }
}
