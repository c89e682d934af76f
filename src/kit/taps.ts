import { type Box, nodeOf } from './box.ts';
import { eachFrame } from './clock.ts';
import type { Area, Point } from './placed.ts';
import { isCovered, pressed, stepFocus, tapAnywhere } from './reach.ts';

/** A finger that has moved less than this, in design pixels, counts as not moved. */
const tremor = 20;

interface Press {
  readonly node: Box;
  /** The node's area when it was pressed. The node itself may get smaller or move meanwhile. */
  readonly area: Area;
  readonly start: Point;
}
/** The presses of all fingers that are down, by the pointer's id. */
const presses = new Map<number, Press>();

/** Two taps within this time, in milliseconds, and `wobble` count as a double tap. */
export const doubleTapMs = 350;
/** The greatest distance between two taps of a double tap, in design pixels. */
const wobble = 60;

interface Tap extends Point {
  control: Element | null;
  until: number;
}
/** The last two taps, because two thumbs may tap in turns. */
let lastTaps: readonly Tap[] = [];

const controlOf = ({ el }: Box): Element | null => el.closest('.taps');

/**
 * Whether a tap is only the second one of a double tap, and would hit something that has appeared since the first one. The time at which
 * the finger came down counts, because a busy browser reports it late.
 */
const isEcho = (node: Box, { x, y }: Point, pressedAt: number): boolean =>
  lastTaps.some((tap) => pressedAt < tap.until && controlOf(node) !== tap.control && Math.hypot(x - tap.x, y - tap.y) < wobble);

/** Tells that a page has appeared anew. The second tap of a double tap must not hit it, not even the control that was tapped first. */
export function comeUpAnew(page: Box): void {
  for (const tap of lastTaps) if (page.el.contains(tap.control)) tap.control = null;
  endPresses(page);
}

/** Ends a press without a tap, because the finger has left the node or has begun to scroll. */
export function endPress(id: number, at = presses.get(id)?.start): void {
  const ended = presses.get(id);
  presses.delete(id);
  ended?.node.touch('release', at);
}
function endPresses(within: Box): void {
  for (const [id, { node }] of presses) if (within.contains(node)) endPress(id);
}

/** Lists that are still scrolling by themselves, with the number of frames after which they count as stopped. */
const flights = new Map<Box, number>();

/** Must be called when the browser has scrolled a list. A touch on the moving list only stops it, and presses nothing. */
export function flyPast(list: Box): void {
  endPresses(list);
  const isNew = !flights.has(list);
  // Counted in frames and not in time, because a busy phone also reports the scrolling late.
  flights.set(list, 3);
  if (!isNew) return;
  const stop = eachFrame(flights, () => {
    const frames = flights.get(list)! - 1;
    if (frames) return flights.set(list, frames);
    flights.delete(list);
    stop();
  });
}
const flies = (node: Box): boolean => [...flights.keys()].some((list) => list.contains(node));

const isOn = ({ area, start }: Press, { x, y }: Point): boolean =>
  (x >= area.x && x <= area.x + area.width && y >= area.y && y <= area.y + area.height) ||
  Math.hypot(x - start.x, y - start.y) < tremor;

const isField = (target: EventTarget | null): boolean => target instanceof Element && !!target.closest('input, textarea');

/**
 * The kit makes its own taps out of presses and releases. The browser's clicks get lost when a button shrinks or a row is put in
 * again under the finger; only those that keys and screen readers make are used.
 */
export function listenForTaps(frame: HTMLElement, stage: Box, toStagePoint: (event: PointerEvent) => Point): void {
  frame.addEventListener('pointerdown', (event) => {
    if (event.button > 0) return;
    // This is the only finger that is down. Others that seem to be down have been lifted without an event.
    if (event.isPrimary) for (const id of presses.keys()) endPress(id);
    const [hit, start] = [nodeOf(event.target) ?? stage, toStagePoint(event)];
    if (event.pointerType !== 'mouse' && flies(hit)) return;
    const meant = pressed(hit, start, stage);
    if (isEcho(meant.node, start, event.timeStamp)) return;
    presses.set(event.pointerId, { start, ...meant });
    meant.node.touch('press', start);
  });
  addEventListener('pointermove', (event) => {
    const press = presses.get(event.pointerId);
    if (!press) return;
    const at = toStagePoint(event);
    if (!isOn(press, at)) endPress(event.pointerId, at);
  });
  addEventListener('pointercancel', ({ pointerId }) => endPress(pointerId));
  addEventListener('pointerup', (event) => {
    const node = presses.get(event.pointerId)?.node;
    if (!node) return;
    const at = toStagePoint(event);
    endPress(event.pointerId, at);
    if (!stage.contains(node)) return;
    const tap: Tap = { ...at, control: controlOf(node), until: Infinity };
    lastTaps = [tap, ...lastTaps.slice(0, 1)];
    try {
      node.touch('tap', at);
    } finally {
      tap.until = performance.now() + doubleTapMs;
    }
  });
  frame.addEventListener('click', (event) => {
    if (event.detail === 0 && !isCovered(event.target)) nodeOf(event.target)?.touch();
  });
  addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Tab') return stepFocus(frame, event);
      // A key that is held down repeats itself. It would press its button again and again, and then buttons of the page that this opens.
      if (event.repeat && event.key === 'Enter' && !(event.target instanceof HTMLTextAreaElement)) {
        event.preventDefault();
        return event.stopPropagation();
      }
      if (event.target === document.body && ['Enter', ' '].includes(event.key) && !event.repeat) return tapAnywhere(stage);
      if (!isCovered(event.target)) return;
      // The control has the focus, but something covers it by now.
      (event.target as HTMLElement).blur();
      event.stopPropagation();
    },
    true,
  );
  frame.addEventListener('touchend', (event) => {
    if (!event.cancelable || isField(event.target)) return;
    // Otherwise the browser would also click on whatever the tap has opened under the finger.
    event.preventDefault();
    if (isField(document.activeElement)) (document.activeElement as HTMLElement).blur();
  });
  frame.addEventListener('contextmenu', (event) => {
    if (!isField(event.target)) event.preventDefault();
  });
}
