import { type Box, nodeOf } from './box.ts';
import { stageScale } from './scale.ts';

/** The field that the player writes in: a phone shows its keyboard then. */
export function fieldInUse(): Box | undefined {
  const field = document.activeElement;
  return field?.matches('input:not([type=range]), textarea') ? nodeOf(field) : undefined;
}

/** Stays free between the field and the keyboard. */
const gap = 40;

/** How far a stage that begins at `top` has to rise, so that a keyboard doesn't cover the field in use. */
export function riseOverKeyboard(top: number, stageHeight: number): number {
  const [field, view] = [fieldInUse(), window.visualViewport];
  if (!field || !view) return 0;
  const { y, height } = field.stageArea;
  const [begin, end] = [view.offsetTop, view.offsetTop + view.height].map((at) => at / stageScale() - top) as [number, number];
  // Not so far that a high field loses its first line, or that the stage ends over the keyboard.
  return Math.max(0, Math.min(y + height + gap - end, y - gap - begin, stageHeight - end));
}
