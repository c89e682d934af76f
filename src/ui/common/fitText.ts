import type { Label } from '../../kit/index.ts';

/** Writes a text, smaller if it needs more than its room: a purse may hold any number. */
export function fitText(label: Label, text: string | number, room: number): void {
  label.text = text;
  label.scale = Math.min(1, room / label.width);
}
