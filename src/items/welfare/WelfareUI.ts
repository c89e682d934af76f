import { GameSize } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { lockUntil } from '../../app/waiting.ts';
import type { WelfareTabItemUI } from '../../layouts/welfare/WelfareTabItemUI.ts';
import { WelfarePageUI } from '../../layouts/welfare/WelfarePageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import { makeTabs, type WelfareTab } from './tabs.ts';
import { WelfareUIMediator } from './WelfareUIMediator.ts';

/** Everything that is given away, a tab for each kind. */
export class WelfareUI extends WelfarePageUI {
  readonly #tabs = makeTabs();
  readonly #barHeight = this.bottomG.height;
  readonly #rows = this.tabList.of<WelfareTab>({
    render: (cell, row) => this.#showTab(cell, row),
  });

  constructor() {
    super();
    new WelfareUIMediator(this);
    for (const { view } of this.#tabs) this.viewStack.add(view);
    this.tabList.tapHandler = (index) => this.#open(index);
    this.#rows.array = this.#tabs;
    this.onResize(() => this.#resize());
    this.closeBtn.onTap(() => sendNotification(SceneCommand.CLOSE_WELFARE));
  }

  onUpdate(): void {
    for (const { view } of this.#tabs) view.onUpdate?.();
  }

  onShow(type: number): void {
    const index = this.#tabs.findIndex((tab) => tab.type === type);
    this.#open(index);
    this.tabList.scrollTo(Math.max(0, index));
  }

  #open(index: number): void {
    this.viewStack.selectedIndex = index;
    this.titleImg.skin = this.#tabs[index]?.title ?? '';
  }

  #showTab(cell: WelfareTabItemUI, tab: WelfareTab): void {
    cell.img.skin = tab.res;
    cell.ariaLabel = tab.name;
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
    this.contentG.bottom = this.#barHeight * scale;
  }
}
