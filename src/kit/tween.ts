import { eachFrame, retired } from './clock.ts';

export type Ease = (share: number) => number;

export const linear: Ease = (t) => t;
export const quadInOut: Ease = (t) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2);
export const sineIn: Ease = (t) => 1 - Math.cos((t * Math.PI) / 2);
export const sineOut: Ease = (t) => Math.sin((t * Math.PI) / 2);
export const circIn: Ease = (t) => 1 - Math.sqrt(1 - t * t);
export const backIn: Ease = (t) => t * t * (2.70158 * t - 1.70158);
export const backOut: Ease = (t) => 1 - backIn(1 - t);

export interface Pace {
  /** Linear without one. */
  readonly ease?: Ease;
  /** Milliseconds before it begins. */
  readonly delay?: number;
}

interface Running {
  readonly target: object;
  readonly finish: () => void;
  readonly end: () => void;
}
const running = new Set<Running>();

/**
 * Calls `draw` at every frame with the share that has passed, 0 to 1; for a node that doesn't show, only at the end. The promise
 * settles then; after `stopTweens` it never does, so nothing that awaits it runs.
 */
export function animate(
  target: object,
  ms: number,
  draw?: (share: number) => void,
  { ease = linear, delay = 0 }: Pace = {},
): Promise<void> {
  return new Promise((resolve) => {
    if (retired.has(target)) return;
    const begin = performance.now() + delay;
    const finish = (): void => {
      each.end();
      draw?.(1);
      resolve();
    };
    const leaveClock =
      draw &&
      eachFrame(target, (now) => {
        if (now >= begin && now < begin + ms) draw(ease((now - begin) / ms));
      });
    // Ends at the exact time and not with the next frame, so that several movements in a row don't get longer.
    const id = setTimeout(finish, delay + ms);
    const each: Running = {
      target,
      finish,
      end: () => {
        leaveClock?.();
        clearTimeout(id);
        running.delete(each);
      },
    };
    running.add(each);
  });
}

/** Moves numbers of `target` to new values, from where they stand when the delay is over. */
export function tween<T extends object, K extends keyof T & string>(
  target: T & Record<NoInfer<K>, number | undefined>,
  to: Readonly<Record<K, number>>,
  ms: number,
  pace?: Pace,
): Promise<void> {
  const values: Record<string, number | undefined> = target;
  const ends = Object.entries<number>(to);
  let starts: number[] | undefined;
  return animate(
    target,
    ms,
    (share) => {
      starts ??= ends.map(([key]) => values[key] ?? 0);
      // The last step sets the exact end values, without rounding errors.
      ends.forEach(([key, end], i) => (values[key] = share === 1 ? end : starts![i]! + (end - starts![i]!) * share));
    },
    pace,
  );
}

/** Waits as a tween of its owner would: stopped or disposed with it, nothing that awaits the pause runs. */
export const pause = (owner: object, ms: number): Promise<void> => animate(owner, ms);

/** Whether any tween of a target runs or waits for its turn. */
export const isTweened = (target: object): boolean => [...running].some((each) => each.target === target);

/** Stops every tween of a target; its values stay as they are. */
export function stopTweens(target: object): void {
  for (const each of running) if (each.target === target) each.end();
}

/** Brings every tween of a target to its end at once. */
export function finishTweens(target: object): void {
  for (const each of running) if (each.target === target) each.finish();
}
