import type { Box } from '../src/kit/index.ts';

/** Sends a pointer event to a node, as a finger at this place of the stage does. */
export function point(type: string, node: Box, { x, y } = node.toStage(node.width / 2, node.height / 2)): void {
  const finger = { bubbles: true, isPrimary: true, pointerId: 1, pointerType: 'touch', clientX: x, clientY: y };
  const event = new PointerEvent(type, finger);
  // The event's time must follow the test's fake clock.
  Object.defineProperty(event, 'timeStamp', { value: performance.now() });
  node.el.dispatchEvent(event);
}
export const press = (node: Box): void => point('pointerdown', node);
export const lift = (node: Box): void => point('pointerup', node);

/**
 * Unlike `touch`, this tap has a time and a place. So the second of two quick taps never reaches what the first has brought up.
 */
export function tapOn(node: Box): void {
  press(node);
  lift(node);
}
