import { eachFrame, retired } from './clock.ts';

type Tick<T> = (this: T) => void;

const running = new Map<object, Map<Tick<never>, () => void>>();

/** Calls `fn` on its owner after `ms`. Starting the same function of the same owner again replaces the running timer. */
export function once<T extends object>(owner: T, fn: Tick<T>, ms: number): void {
  start(owner, fn, () => {
    const id = setTimeout(() => {
      stop(owner, fn);
      fn.call(owner);
    }, ms);
    return () => clearTimeout(id);
  });
}

/** Calls `fn` on its owner every `ms`. Calls that a busy, hidden or sleeping page has missed are left out. */
export function every<T extends object>(owner: T, fn: Tick<T>, ms: number): void {
  start(owner, fn, () => {
    const period = Math.max(ms, 1);
    let due = performance.now() + period;
    let id: ReturnType<typeof setTimeout> | undefined;
    const ring = (): void => {
      const late = Math.max(0, performance.now() - due);
      due += period * (1 + Math.floor(late / period));
      id = setTimeout(ring, due - performance.now());
      fn.call(owner);
    };
    id = setTimeout(ring, period);
    return () => clearTimeout(id);
  });
}

/** Calls `fn` on its owner at every frame; on a node only while it shows. */
export function frames<T extends object>(owner: T, fn: Tick<T>): void {
  start(owner, fn, () => eachFrame(owner, () => fn.call(owner)));
}

/**
 * Returns a function that tells how many milliseconds have passed. It uses two clocks and takes the larger result: the device's clock may
 * be set back, and the page's own clock may stand still while the device sleeps.
 */
export function stopwatch(): () => number {
  const [wall, page] = [Date.now(), performance.now()];
  return () => Math.max(Date.now() - wall, performance.now() - page);
}

/** Stops one timer of an owner, or all of them. */
export function stop<T extends object>(owner: T, fn?: Tick<T>): void {
  const own = running.get(owner);
  if (!own) return;
  for (const [key, end] of own) {
    if (fn && key !== fn) continue;
    end();
    own.delete(key);
  }
  if (!own.size) running.delete(owner);
}

function start<T extends object>(owner: T, fn: Tick<T>, begin: () => () => void): void {
  stop(owner, fn);
  if (retired.has(owner)) return;
  if (!running.has(owner)) running.set(owner, new Map());
  running.get(owner)!.set(fn, begin());
}
