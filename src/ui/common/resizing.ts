import type { Box } from '../../kit/index.ts';

/** Multiplies the places and sizes of everything in a layout, but not its letters. */
function rescale(layout: Box, factor: number): void {
  for (const child of layout.children) {
    for (const axis of [child.axes.x, child.axes.y]) axis.rescale(factor, false);
    rescale(child, factor);
  }
}

/** Makes a widget larger or smaller as a whole. A slot that has no size yet leaves it as it is. */
export function setScale(widget: Box, factor: number): void {
  if (!(factor > 0) || factor === Infinity || factor === 1) return;
  const { width, height } = widget;
  widget.set({ width: width * factor, height: height * factor });
  rescale(widget, factor);
}
