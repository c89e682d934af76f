import { tickMs } from './Battle.ts';
import { type Deed, type FightItem, FightItemDirection } from './FightItem.ts';

/** Pictures of each deed. */
export const frameCounts: Readonly<Record<Deed, number>> = { standby: 1, move: 7, attack: 3, death: 2 };
const frameMs = 140;
/** The fallen lie for a moment, then fade. */
const [lieMs, fadeMs] = [500, 500];
const [fallMs, hurtMs] = [320, 160];

/** How a soldier is drawn at a moment: which picture, where between his feet, and what he does with his body. */
export interface Pose {
  readonly picture: string;
  readonly x: number;
  readonly y: number;
  readonly stretch: number;
  readonly alpha: number;
  readonly isHit: boolean;
}

export const pictureOf = (name: string, deed: Deed, frame: number): string => `${name}_${deed}_${frame + 1}_png`;

const wave = (ms: number, period: number): number => Math.sin((2 * Math.PI * ms) / period);

/**
 * The pose of a soldier. `sinceTick` is in milliseconds. `beat` shifts the movement, so that neighbours don't move in step. Winners jump
 * for joy.
 */
export function poseOf(item: FightItem, sinceTick: number, now: number, beat: number, hasWon: boolean): Pose {
  const { deed, direction, from, aniName } = item;
  const share = Math.min(sinceTick / tickMs, 1);
  const ms = item.since * tickMs + sinceTick;
  const forward = direction === FightItemDirection.Left ? 1 : -1;
  const hurt = Math.max(0, 1 - (item.hurt * tickMs + sinceTick) / hurtMs);
  let x = from.x + (item.x - from.x) * share;
  let y = from.y + (item.y - from.y) * share;
  let [stretch, alpha] = [1, 1];
  const count = frameCounts[deed];
  let frame = Math.floor((ms + beat) / frameMs) % count;

  if (deed === 'standby') {
    stretch += 0.018 * wave(now + 3 * beat, 1600);
    if (hasWon) y -= 26 * Math.abs(wave(now + beat, 760));
  } else if (deed === 'attack') {
    x += forward * 9 * Math.max(0, wave(ms + beat, 3 * frameMs));
  } else if (deed === 'death') {
    const fall = Math.min(ms / fallMs, 1);
    frame = ms < frameMs ? 0 : 1;
    x -= forward * 46 * fall;
    y -= 38 * Math.sin(Math.PI * fall);
    alpha = 1 - Math.min(Math.max(0, ms - lieMs) / fadeMs, 1);
  }
  if (deed !== 'death') x -= forward * 7 * hurt;
  return {
    picture: pictureOf(aniName, deed, frame),
    x,
    y,
    stretch,
    alpha,
    isHit: hurt > 0.6,
  };
}
