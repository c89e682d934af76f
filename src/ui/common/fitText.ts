import type { Box, Label } from '../../kit/index.ts';

/** Makes a text, or a row of texts, smaller if it needs more than its room. */
export function shrinkTo(node: Box, room: number): void {
  node.scale = Math.min(1, room / node.width);
}

/** Writes a text so that it fits its room: a purse may hold any number. */
export function fitText(label: Label, text: string | number, room: number): void {
  label.text = text;
  shrinkTo(label, room);
}
