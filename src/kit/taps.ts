import { type Box, nodeOf } from './box.ts';
import { eachFrame } from './clock.ts';
import type { Area, Point } from './placed.ts';
import { isCovered, pressed, stepFocus, tapAnywhere } from './reach.ts';

/** Fingers tremble: this far from where it came down, in design pixels, a finger is still on the spot. */
const tremor = 20;

interface Press {
  readonly node: Box;
  /** Where the node lay when it was pressed; it may shrink or move under the finger. */
  readonly area: Area;
  readonly start: Point;
}
/** Of each finger that is down, by the pointer's id. */
const presses = new Map<number, Press>();

/** So long are two quick taps apart at most. */
export const doubleTapMs = 350;
/** And so far. */
const wobble = 60;

interface Tap extends Point {
  control: Element | null;
  until: number;
}
/** One of each thumb. */
let lastTaps: readonly Tap[] = [];

const controlOf = ({ el }: Box): Element | null => el.closest('.taps');

/**
 * The second of two quick taps means what the first has met: never what has come up there since, or come to light. What counts is
 * when the finger came down, since a page that is being built lets it wait.
 */
const isEcho = (node: Box, { x, y }: Point, pressedAt: number): boolean =>
  lastTaps.some((tap) => pressedAt < tap.until && controlOf(node) !== tap.control && Math.hypot(x - tap.x, y - tap.y) < wobble);

/** Whatever lies in here is new to the finger: a page that comes up again, also where the last tap has closed it. */
export function comeUpAnew(page: Box): void {
  for (const tap of lastTaps) if (page.el.contains(tap.control)) tap.control = null;
  endPresses(page);
}

/** The finger has left what it pressed, or has become busy with something else: there will be no tap. */
export function endPress(id: number, at = presses.get(id)?.start): void {
  const ended = presses.get(id);
  presses.delete(id);
  ended?.node.touch('release', at);
}
function endPresses(within: Box): void {
  for (const [id, { node }] of presses) if (within.contains(node)) endPress(id);
}

/** Lists that a finger has flicked, and the frames until they rest unless the browser moves them again. */
const flights = new Map<Box, number>();

/** The browser moves a list. Whoever touches it now wants to stop it, and has pressed nothing. */
export function flyPast(list: Box): void {
  endPresses(list);
  const isNew = !flights.has(list);
  // Frames, no time: on a busy phone news of the flight comes late as well.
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
    // No other finger is down: whichever was has left without a word.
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
      // Held down, the key would press its button again and again, and then whatever that has opened.
      if (event.repeat && event.key === 'Enter' && !(event.target instanceof HTMLTextAreaElement)) {
        event.preventDefault();
        return event.stopPropagation();
      }
      if (event.target === document.body && ['Enter', ' '].includes(event.key) && !event.repeat) return tapAnywhere(stage);
      if (!isCovered(event.target)) return;
      // It had the focus before something came to lie over it.
      (event.target as HTMLElement).blur();
      event.stopPropagation();
    },
    true,
  );
  frame.addEventListener('touchend', (event) => {
    if (!event.cancelable || isField(event.target)) return;
    // Else the browser goes on to press whatever the tap has brought up under the finger.
    event.preventDefault();
    if (isField(document.activeElement)) (document.activeElement as HTMLElement).blur();
  });
  frame.addEventListener('contextmenu', (event) => {
    if (!isField(event.target)) event.preventDefault();
  });
}
