import type { Side } from './axis.ts';
import type { Box } from './box.ts';
import { Row } from './boxes.ts';
import { Button } from './button.ts';

/** A row of buttons of which one is selected. Buttons added to it join in. */
class Choice extends Row {
  #selectedIndex = 0;
  /** Runs when the selection changes, by tap or by code. */
  selectHandler: ((index: number) => void) | undefined;

  constructor(row: Side) {
    super(row);
    this.onTap(({ target }) => {
      const index = this.items.findIndex((item) => item.contains(target));
      if (index >= 0) this.selectedIndex = index;
    });
  }

  get items(): readonly Button[] {
    return this.children.filter((child) => child instanceof Button);
  }

  /** -1 selects none. */
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    const changed = index !== this.#selectedIndex;
    this.#selectedIndex = index;
    this.#show();
    if (changed) this.selectHandler?.(index);
  }

  override addChildAt(child: Box, index: number): void {
    super.addChildAt(child, index);
    this.#show();
  }

  #show(): void {
    this.items.forEach((item, i) => (item.selected = i === this.#selectedIndex));
  }
}

/** Buttons side by side. */
export class Tab extends Choice {
  constructor() {
    super('x');
  }
}

/** Buttons one below another. */
export class RadioGroup extends Choice {
  constructor() {
    super('y');
  }
}
