import { Button } from './button.ts';
import { HBox } from './boxes.ts';

/** A row of buttons of which one is selected. Buttons added to it join in. */
export class Tab extends HBox {
  #selectedIndex = 0;
  /** Runs when the selection changes, by tap or by code. */
  selectHandler: ((index: number) => void) | undefined;

  constructor() {
    super();
    this.onTap((event) => {
      const index = this.items.findIndex((item) => item.el.contains(event.target as Node));
      if (index >= 0) this.selectedIndex = index;
    });
  }

  get items(): Button[] {
    return this.children.filter((child) => child instanceof Button);
  }

  /** -1 selects none. */
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    const changed = index !== this.#selectedIndex;
    this.#selectedIndex = index;
    this.items.forEach((item, i) => {
      item.selected = i === index;
    });
    if (changed) this.selectHandler?.(index);
  }

  override addChildAt(child: Button, index: number): void {
    super.addChildAt(child, index);
    child.selected = this.items.indexOf(child) === this.#selectedIndex;
  }
}
