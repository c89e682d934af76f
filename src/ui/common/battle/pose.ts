import type { Deed, FightItem } from './FightItem.ts';

/** Pictures of each deed. Those who flee run, only the other way. */
export const frameCounts = { standby: 1, move: 7, attack: 3, death: 2 } as const;
const shown = { standby: 'standby', move: 'move', attack: 'attack', death: 'death', flee: 'move' } as const satisfies Record<
  Deed,
  keyof typeof frameCounts
>;
const frameMs = 140;
/** The fallen lie for a moment, then fade. */
const [lieMs, fadeMs] = [500, 500];
const [fallMs, hurtMs, fleeMs] = [320, 160, 900];
/** Armies run to their places from so far. */
const [arriveMs, way] = [650, 480];

/** How a soldier is drawn at a moment: which picture, where between his feet, and what he does with his body. */
export interface Pose {
  readonly picture: string;
  readonly x: number;
  readonly y: number;
  readonly stretch: number;
  readonly alpha: number;
  readonly isHit: boolean;
  readonly isTurned: boolean;
}

export const pictureOf = (name: string, deed: keyof typeof frameCounts, frame: number): string =>
  `${name}_${deed}_${frame + 1}_png`;

const wave = (ms: number, period: number): number => Math.sin((2 * Math.PI * ms) / period);

/** All in milliseconds: `sinceTick`, and `here` since the army has come to the field. Those who have won jump for joy. */
export function poseOf(item: FightItem, sinceTick: number, here: number, now: number, hasWon: boolean): Pose {
  const { deed, forward, from, aniName } = item;
  const share = Math.min(sinceTick / 100, 1);
  const beat = 100 * item.beat;
  const ms = item.since * 100 + sinceTick + beat;
  const hurt = Math.max(0, 1 - (item.hurt * 100 + sinceTick) / hurtMs);
  const late = Math.max(0, 1 - here / (arriveMs + beat));
  const does = late && deed === 'standby' ? 'move' : shown[deed];
  let x = from.x + (item.x - from.x) * share - forward * way * late;
  let y = from.y + (item.y - from.y) * share;
  let [stretch, alpha] = [1, 1];
  let frame = Math.floor(ms / frameMs) % frameCounts[does];

  if (does === 'standby') {
    stretch += 0.018 * wave(now + 3 * beat, 1600);
    if (hasWon) y -= 26 * Math.abs(wave(now + beat, 760));
  } else if (does === 'attack') {
    x += forward * 9 * Math.max(0, wave(ms, 3 * frameMs));
  } else if (does === 'death') {
    const [lain, fall] = [ms - beat, Math.min((ms - beat) / fallMs, 1)];
    frame = lain < frameMs ? 0 : 1;
    x -= forward * (46 + beat / 8) * fall;
    y -= (38 + beat / 8) * Math.sin(Math.PI * fall);
    alpha = 1 - Math.min(Math.max(0, lain - lieMs) / fadeMs, 1);
  } else if (deed === 'flee') alpha = Math.max(0, 1 - (ms - beat) / fleeMs);
  else y -= 5 * Math.abs(wave(ms, 4 * frameMs));
  if (deed !== 'death') x -= forward * 7 * hurt;
  return { picture: pictureOf(aniName, does, frame), x, y, stretch, alpha, isHit: hurt > 0.6, isTurned: deed === 'flee' };
}
