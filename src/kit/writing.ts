import { type Box, nodeOf } from './box.ts';
import { stageScale } from './scale.ts';

/** The text field that has the focus. On a phone the keyboard is open then. */
export function fieldInUse(): Box | undefined {
  const field = document.activeElement;
  return field?.matches('input:not([type=range]), textarea') ? nodeOf(field) : undefined;
}

/** The distance between the field and the keyboard. */
const gap = 40;

/** How far a stage that begins at `top` has to rise, so that a keyboard doesn't cover the field in use. */
export function riseOverKeyboard(top: number, stageHeight: number): number {
  const [field, view] = [fieldInUse(), window.visualViewport];
  if (!field || !view) return 0;
  const { y, height } = field.stageArea;
  const [begin, end] = [view.offsetTop, view.offsetTop + view.height].map((at) => at / stageScale() - top) as [number, number];
  // Limited, so that the first line of a high field stays in view, and that the stage reaches down to the keyboard.
  return Math.max(0, Math.min(y + height + gap - end, y - gap - begin, stageHeight - end));
}
