import type { Box } from './box.ts';
import { Lettered } from './label.ts';

/** Multiplies the places, sizes and letters of everything in a layout, but not the sizes of what `keepsSize` names. */
export function rescale(layout: Box, factor: number, keepsSize: (node: Box) => boolean = () => false): void {
  for (const child of layout.children) {
    for (const axis of [child.axes.x, child.axes.y]) axis.rescale(factor, keepsSize(child));
    if (child instanceof Lettered) child.fontSize *= factor;
    rescale(child, factor, keepsSize);
  }
}
