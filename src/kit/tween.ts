export type Ease = (share: number) => number;

export const quadInOut: Ease = (t) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2);
export const sineIn: Ease = (t) => 1 - Math.cos((t * Math.PI) / 2);
export const sineOut: Ease = (t) => Math.sin((t * Math.PI) / 2);
export const circIn: Ease = (t) => 1 - Math.sqrt(1 - t * t);
export const backIn: Ease = (t) => t * t * (2.70158 * t - 1.70158);
export const backOut: Ease = (t) => 1 - backIn(1 - t);

interface Running {
  readonly target: object;
  /** Moves the target; true once the end is reached. */
  step(now: number): boolean;
}

const running = new Set<Running>();

/**
 * Moves numbers of `target` to new values, from where they stand when the delay is over; linear without an ease.
 * The promise settles at the end. After `stopTweens` it never does, so nothing that awaits it runs.
 */
export function tween<T extends object, K extends keyof T & string>(
  target: T & Record<NoInfer<K>, number | undefined>,
  to: Readonly<Record<K, number>>,
  ms: number,
  { ease, delay = 0 }: { ease?: Ease; delay?: number } = {},
): Promise<void> {
  const values: Record<string, number | undefined> = target;
  const ends = Object.entries<number>(to);
  const start = performance.now() + delay;
  let from: number[] | undefined;
  return new Promise((resolve) => {
    if (!running.size) requestAnimationFrame(frame);
    running.add({
      target,
      step(now) {
        if (now < start) return false;
        from ??= ends.map(([key]) => values[key] ?? 0);
        const share = ms > 0 ? Math.min((now - start) / ms, 1) : 1;
        const moved = ease && share < 1 ? ease(share) : share;
        ends.forEach(([key, end], i) => {
          values[key] = from![i]! + (end - from![i]!) * moved;
        });
        if (share === 1) resolve();
        return share === 1;
      },
    });
  });
}

/** Stops every tween of a target; its values stay as they are. */
export function stopTweens(target: object): void {
  for (const each of running) if (each.target === target) running.delete(each);
}

function frame(): void {
  const now = performance.now();
  for (const each of [...running]) {
    if (running.has(each) && each.step(now)) running.delete(each);
  }
  if (running.size) requestAnimationFrame(frame);
}
