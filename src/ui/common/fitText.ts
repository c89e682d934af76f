import type { Box, Label } from '../../kit/index.ts';

/** Makes a text, or a row of texts, smaller if it needs more than its room. */
export function shrinkTo(node: Box, room: number): void {
  node.scale = Math.min(1, room / node.width);
}

/** Sets a label's text and makes it smaller if it needs more than its room. */
export function fitText(label: Label, text: string | number, room: number): void {
  label.text = text;
  shrinkTo(label, room);
}
