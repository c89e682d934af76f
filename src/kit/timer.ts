import { eachFrame, retired } from './clock.ts';

type Tick<T> = (this: T) => void;

/** How long a timer was held up at most, by a hidden or sleeping page, for the missed calls to be made up for. */
const longestGap = 60_000;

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

/** Calls `fn` on its owner every `ms`. Calls that a busy or hidden page has missed follow at once. */
export function every<T extends object>(owner: T, fn: Tick<T>, ms: number): void {
  start(owner, fn, () => {
    const period = Math.max(ms, 1);
    let due = performance.now() + period;
    let id: ReturnType<typeof setTimeout> | undefined;
    const ring = (): void => {
      const now = performance.now();
      if (now - due > longestGap) due = now;
      try {
        while (id !== undefined && due <= now) {
          due += period;
          fn.call(owner);
        }
      } finally {
        if (id !== undefined) id = setTimeout(ring, due - performance.now());
      }
    };
    id = setTimeout(ring, period);
    return () => {
      clearTimeout(id);
      id = undefined;
    };
  });
}

/** Calls `fn` on its owner at every frame. */
export function frames<T extends object>(owner: T, fn: Tick<T>): void {
  start(owner, fn, () => eachFrame(() => fn.call(owner)));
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
