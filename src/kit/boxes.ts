import { Box } from './box.ts';

/** A picture: as large as its file unless it is given a size. */
export class Image extends Box {}

const aligns = { top: 'start', left: 'start', middle: 'center', center: 'center', bottom: 'end', right: 'end' } as const;

class Flow extends Box {
  get space(): number {
    return parseFloat(this.el.style.gap) || 0;
  }
  set space(space: number) {
    this.el.style.gap = `${space}px`;
  }

  #align: keyof typeof aligns = 'top';
  get align(): keyof typeof aligns {
    return this.#align;
  }
  set align(align: keyof typeof aligns) {
    this.#align = align;
    this.el.style.alignItems = aligns[align];
  }
}

/** Places its children in a row, `space` apart, and is as wide as they need. */
export class HBox extends Flow {
  constructor() {
    super();
    this.el.classList.add('row');
  }
}

/** Places its children in a column. */
export class VBox extends Flow {
  constructor() {
    super();
    this.el.classList.add('column');
  }
}

/** Shows one child at a time. */
export class ViewStack extends Box {
  #selectedIndex = 0;
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    this.#selectedIndex = index;
    this.children.forEach((child, i) => {
      child.visible = i === index;
    });
  }
}
