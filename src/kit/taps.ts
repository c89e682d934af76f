import { type Box, nodeOf } from './box.ts';
import type { Area, Point } from './placed.ts';
import { isCovered, pressed, stepFocus } from './reach.ts';

/** Fingers tremble: this far from where it came down, in design pixels, a finger is still on the spot. */
const tremor = 20;

interface Press {
  readonly id: number;
  readonly node: Box;
  /** Where the node lay when it was pressed; it may shrink or move under the finger. */
  readonly area: Area;
  readonly start: Point;
}
let press: Press | undefined;

/** So long are two quick taps apart at most. */
export const doubleTapMs = 350;
/** And so far. */
const wobble = 60;
let lastTap: (Point & { control: Element | null; until: number }) | undefined;

const controlOf = ({ el }: Box): Element | null => el.closest('.taps');

/**
 * The second of two quick taps means what the first has met: never what has come up there since, or come to light. What counts is
 * when the finger came down, since a page that is being built lets it wait.
 */
const isEcho = (node: Box, { x, y }: Point, pressedAt: number): boolean =>
  !!lastTap &&
  pressedAt < lastTap.until &&
  controlOf(node) !== lastTap.control &&
  Math.hypot(x - lastTap.x, y - lastTap.y) < wobble;

/** A page that comes up again is new to the finger, also where the last tap has closed it. */
export function comeUpAnew(page: Box): void {
  if (lastTap && page.el.contains(lastTap.control)) lastTap.control = null;
}

/** The finger has left what it pressed, or has become busy with something else: there will be no tap. */
export function endPress(at = press?.start): void {
  const ended = press;
  press = undefined;
  ended?.node.touch('release', at);
}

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
    if (!event.isPrimary || event.button > 0) return;
    endPress();
    const start = toStagePoint(event);
    const meant = pressed(nodeOf(event.target) ?? stage, start, stage);
    if (isEcho(meant.node, start, event.timeStamp)) return;
    press = { id: event.pointerId, start, ...meant };
    press.node.touch('press', start);
  });
  addEventListener('pointermove', (event) => {
    if (press?.id !== event.pointerId) return;
    const at = toStagePoint(event);
    if (!isOn(press, at)) endPress(at);
  });
  addEventListener('pointercancel', () => endPress());
  addEventListener('pointerup', (event) => {
    if (press?.id !== event.pointerId) return;
    const [{ node }, at] = [press, toStagePoint(event)];
    endPress(at);
    if (!stage.contains(node)) return;
    const tap = (lastTap = { ...at, control: controlOf(node), until: Infinity });
    node.touch('tap', at);
    tap.until = performance.now() + doubleTapMs;
  });
  frame.addEventListener('click', (event) => {
    if (event.detail === 0 && !isCovered(event.target)) nodeOf(event.target)?.touch();
  });
  addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Tab') return stepFocus(frame, event);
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
