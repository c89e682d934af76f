import type { Box } from '../src/kit/index.ts';

/** What a finger does on a node, at a place on the stage. */
export function point(type: string, node: Box, { x, y } = node.toStage(node.width / 2, node.height / 2)): void {
  const finger = { bubbles: true, isPrimary: true, pointerId: 1, pointerType: 'touch', clientX: x, clientY: y };
  const event = new PointerEvent(type, finger);
  // By the clock that the test moves.
  Object.defineProperty(event, 'timeStamp', { value: performance.now() });
  node.el.dispatchEvent(event);
}
export const press = (node: Box): void => point('pointerdown', node);
export const lift = (node: Box): void => point('pointerup', node);

/** Unlike `touch` it is a tap in time and place: the second of two quick ones counts for the first. */
export function tapOn(node: Box): void {
  press(node);
  lift(node);
}
