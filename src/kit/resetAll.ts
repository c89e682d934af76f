import type { Box } from './box.ts';
import { Lettered } from './label.ts';

/** A node of this name keeps its size, and so do its children. */
const sizeKeeper = 'qvTag';

/** The exact sizes of letters, which are rounded. Without them the errors would add up when the window changes often. */
const exactSizes = new WeakMap<Lettered, number>();
function rescaleLetters(text: Lettered, factor: number): void {
  const before = exactSizes.get(text);
  const exact = (before !== undefined && Math.round(before) === text.fontSize ? before : text.fontSize) * factor;
  exactSizes.set(text, exact);
  text.fontSize = Math.round(exact);
}

/** Multiplies the places, sizes and letters of everything in a layout; the layout itself stays as it is. */
export function resetAll(layout: Box, factor: number, name = ''): void {
  for (const child of layout.children) {
    for (const axis of [child.axes.x, child.axes.y]) axis.rescale(factor, [name, child.name].includes(sizeKeeper));
    if (child instanceof Lettered) rescaleLetters(child, factor);
    resetAll(child, factor, child.name);
  }
}
