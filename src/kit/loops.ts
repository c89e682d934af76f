import type { Drawn } from './drawn.ts';

/**
 * The properties that a loop can change, relative to the node's own. Browsers can change these without any script, and without a new
 * layout or repainting.
 */
interface Pose {
  /** In pixels. */
  readonly y?: number;
  readonly scale?: number;
  /** In degrees, clockwise. */
  readonly rotation?: number;
  readonly alpha?: number;
}
const styles: { readonly [Key in keyof Pose]-?: (value: number) => string } = {
  y: (value) => `translate: 0 ${value}px`,
  scale: (value) => `scale: ${value}`,
  rotation: (value) => `rotate: ${value}deg`,
  alpha: (value) => `opacity: ${value}`,
};
const css = (pose: Pose): string => (Object.keys(pose) as (keyof Pose)[]).map((key) => styles[key](pose[key] ?? 0)).join('; ');

/** The names of the keyframes that have been added to the page, by their CSS. */
const known = new Map<string, string>();

function nameOf(frames: string): string {
  const name = known.get(frames) ?? `loop-${known.size + 1}`;
  if (known.has(frames)) return name;
  known.set(frames, name);
  document.head.append(Object.assign(document.createElement('style'), { textContent: `@keyframes ${name} { ${frames} }` }));
  return name;
}

/**
 * Swings a node between two poses: a pulse, a glow, a bob; or, without time for the way back, an endless turning. The browser plays it
 * for as long as the node shows, so that nobody has to stop it with its page.
 */
export class TweenLoopUtil {
  readonly #target: Drawn;
  readonly #loop: string;

  constructor(target: Drawn, props1: Pose, props2: Pose, time1: number, time2 = time1) {
    const ms = time1 + time2;
    const frames = `0%, 100% { ${css(props2)} } ${(100 * time1) / ms}% { ${css(props1)} }`;
    this.#target = target;
    this.#loop = `${nameOf(frames)} ${ms}ms linear infinite`;
  }

  get isTweening(): boolean {
    return this.#target.loop === this.#loop;
  }

  /** Replaces an earlier loop of the node. */
  start(): void {
    this.#target.loop = this.#loop;
  }

  /** Ends the loop. The node returns to its own position and looks. */
  stop(): void {
    if (this.isTweening) this.#target.loop = '';
  }
}
