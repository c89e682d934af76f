import type { Box } from '../../kit/index.ts';
import './alive.css';

/** What an ornament does; alive.css tells how. */
// prettier-ignore
type Motion = 'bob' | 'pulse' | 'flash' | 'sway' | 'breathe' | 'nod' | 'blink' | 'glint' | 'smoke' | 'drift' | 'flap' | 'sail' | 'swim' | 'fall' | 'drop' | 'gust' | 'glow' | 'serve' | 'turn' | 'flicker' | 'strike';

interface Pace {
  /** Of one way. */
  readonly seconds?: number;
  /** Scale to which a pulse shrinks. */
  readonly least?: number;
  /** How far a sword strikes out. */
  readonly degrees?: number;
  /** How many seconds it has been moving when it first shows, so that neighbours don't move as one. */
  readonly ahead?: number;
}

/** These lead out of the picture and in again: whoever rested out there would never return. */
const journeys: readonly Motion[] = ['drift', 'sail', 'fall', 'drop', 'gust', 'serve'];

/** What can't be seen rests. */
const sight = new IntersectionObserver((seen) => {
  for (const { target, isIntersecting } of seen)
    (target as HTMLElement).style.animationPlayState = isIntersecting ? '' : 'paused';
});

/**
 * Lets an ornament move by itself for as long as it is there. Nothing can wait for such a movement or read where it stands: what
 * the game has to know of moves by tweens.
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
