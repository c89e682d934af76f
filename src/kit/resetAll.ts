import type { Box } from './box.ts';
import { Lettered } from './label.ts';

/** A node of this name keeps its size, and so do its children. */
const sizeKeeper = 'qvTag';

/** Multiplies the places, sizes and letters of everything in a layout; the layout itself stays as it is. */
export function resetAll(layout: Box, factor: number, name = ''): void {
  for (const child of layout.children) {
    for (const axis of [child.axes.x, child.axes.y]) axis.rescale(factor, [name, child.name].includes(sizeKeeper));
    if (child instanceof Lettered) child.fontSize *= factor;
    resetAll(child, factor, child.name);
  }
}
