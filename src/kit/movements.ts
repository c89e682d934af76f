import type { Box } from './box.ts';
import type { Point } from './placed.ts';
import { animate, isTweened, quadInOut, stopTweens, tween } from './tween.ts';

/** The loop that was started last on each target. */
const loops = new WeakMap<object, object>();

/** Swings a target between two sets of values until it is stopped: a pulse, a glow, a bob. It ends the target's other tweens. */
export class TweenLoopUtil<K extends string> {
  readonly #target: Record<K, number | undefined>;
  readonly #legs: readonly (readonly [values: Readonly<Record<K, number>>, ms: number])[];

  constructor(
    target: Record<NoInfer<K>, number | undefined>,
    props1: Readonly<Record<K, number>>,
    props2: Readonly<Record<NoInfer<K>, number>>,
    time1: number,
    time2 = time1,
  ) {
    this.#target = target;
    this.#legs = [
      [props1, time1],
      [props2, time2],
    ];
  }

  get isTweening(): boolean {
    return loops.get(this.#target) === this && isTweened(this.#target);
  }

  /** Does nothing while it runs. */
  start(): void {
    if (this.isTweening) return;
    loops.set(this.#target, this);
    void this.#swing();
  }

  /** The values stay as they are. */
  stop(): void {
    loops.delete(this.#target);
    stopTweens(this.#target);
  }

  async #swing(): Promise<void> {
    for (let leg = 0; loops.get(this.#target) === this; leg = 1 - leg) {
      stopTweens(this.#target);
      await tween(this.#target, ...this.#legs[leg]!);
    }
  }
}

/** What may change on the way. */
type Looks = Partial<Pick<Box, 'scale' | 'scaleX' | 'scaleY' | 'alpha' | 'rotation'>>;

/** The flight of a node from where it stands to a point, along a curve that bends towards `via`. */
export class BezierTween {
  readonly #item: Box;
  readonly #points: readonly [from: Point, via: Point, to: Point];

  constructor(item: Box, via: Point, to: Point) {
    this.#item = item;
    this.#points = [{ x: item.x, y: item.y }, via, to];
  }

  /** Puts the node on the curve: 0 is its beginning, 1 its end. */
  set factor(t: number) {
    const [from, via, to] = this.#points;
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
    this.#item.set({ x: a * from.x + b * via.x + c * to.x, y: a * from.y + b * via.y + c * to.y });
  }

  /** Settles on arrival. It is a tween of the node, and ends with the node's others. */
  show(ms: number, looks?: Looks): Promise<void> {
    if (looks) void tween(this.#item, looks as Required<Looks>, ms);
    return animate(this.#item, ms, (share) => (this.factor = share), { ease: quadInOut });
  }
}
