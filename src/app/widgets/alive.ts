import type { Box } from '../../kit/index.ts';
import './alive.css';

/** The movements, which alive.css defines. */
// prettier-ignore
type Motion = 'bob' | 'pulse' | 'flash' | 'sway' | 'breathe' | 'nod' | 'blink' | 'glint' | 'smoke' | 'drift' | 'flap' | 'sail' | 'swim' | 'fall' | 'drop' | 'gust' | 'glow' | 'serve' | 'turn' | 'flicker' | 'strike';

interface Pace {
  /** The duration of one movement in one direction. */
  readonly seconds?: number;
  /** Scale to which a pulse shrinks. */
  readonly least?: number;
  /** How far a sword strikes out. */
  readonly degrees?: number;
  /** The movement starts as if it had been running for so many seconds, so that neighbours don't move in step. */
  readonly ahead?: number;
}

/** Movements that lead out of the picture and in again. They mustn't rest while out of view, because the node would never return. */
const journeys: readonly Motion[] = ['drift', 'sail', 'fall', 'drop', 'gust', 'serve'];

/** Pauses the movements of nodes that are out of view. */
const sight = new IntersectionObserver((seen) => {
  for (const { target, isIntersecting } of seen)
    (target as HTMLElement).style.animationPlayState = isIntersecting ? '' : 'paused';
});

/**
 * Lets a decoration move by itself for as long as it exists. The browser does it alone, so code can't wait for such a movement or read
 * the position. Movements that the game has to know of are tweens.
 */
export function alive<T extends Box>(node: T, motion: Motion, { seconds, least, degrees, ahead = 0 }: Pace = {}): T {
  const { el } = node;
  el.classList.add('alive', 'loops', motion);
  el.style.setProperty('--motion', motion);
  if (seconds) el.style.animationDuration = `${seconds}s`;
  if (least) el.style.setProperty('--least', String(least));
  if (degrees) el.style.setProperty('--blow', `${degrees}deg`);
  el.style.animationDelay = `${-ahead}s`;
  if (!journeys.includes(motion)) sight.observe(el);
  return node;
}

export function calm({ el }: Box): void {
  el.classList.remove('alive', 'loops');
  sight.unobserve(el);
}
