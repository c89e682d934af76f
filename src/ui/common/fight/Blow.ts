import { PlayMp3Type } from '../../../app/sound.ts';
import { AtlasAnimation } from '../../../app/widgets/AtlasAnimation.ts';
import { DigitRow } from '../../../app/widgets/DigitRow.ts';
import { backIn, Box, stopTweens, tween } from '../../../kit/index.ts';
import { sendNotification } from '../../../mvc/index.ts';
import { GameCommand } from '../../../net/GameCommand.ts';

const [leapMs, riseMs, joltMs] = [700, 1000, 150];
const [digitsTop, jolt] = [200, 70];

/** The flash of a hit: its distance from the target's top, and the milliseconds of each frame. */
interface Flash {
  readonly y: number;
  readonly frameTime: number;
}

/** The place where the leap ends, in the properties by which the leaper is placed. */
type Landing = { readonly bottom: number; readonly centerX?: number };

/** A blow: a hero, or a thrown tool, draws back and leaps at a target, which staggers. */
export class Blow {
  readonly #leaper: Box;
  readonly #target: Box;
  readonly #flash: Flash;
  /** Returns both to their places after the last blow. */
  #undo: (() => void) | undefined;

  /** The target is placed by its `top` or by its `bottom`. */
  constructor(leaper: Box, target: Box, flash: Flash = { y: 200, frameTime: 60 }) {
    this.#leaper = leaper;
    this.#target = target;
    this.#flash = flash;
  }

  /** `onHit` runs as the blow lands. Settles when its number has risen; the leaper then stays hidden until `reset`. */
  async play(landing: Landing, damage: number, onHit?: () => void): Promise<void> {
    this.reset();
    const [leaper, target] = [this.#leaper, this.#target];
    const marks = target.add(Box, { left: 0, right: 0, top: 0, height: 0, mouseEnabled: false });
    const side = target.top === undefined ? 'bottom' : 'top';
    const rest = Object.fromEntries(Object.keys(landing).map((anchor) => [anchor, leaper[anchor as keyof Landing]]));
    const [stand, scale] = [target[side]!, leaper.scale];
    this.#undo = () => {
      marks.dispose();
      for (const node of [leaper, target]) stopTweens(node);
      leaper.set({ ...rest, scale, visible: true });
      target[side] = stand;
    };

    await tween(leaper, { ...landing, scale: 0.6 } as Required<Landing> & { scale: number }, leapMs, { ease: backIn });
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Dao);
    leaper.visible = false;
    onHit?.();
    void reel(target, side, stand);
    await showHit(marks, damage, this.#flash, riseMs);
  }

  /** Returns both to their places. A running blow ends; code that awaits it never goes on. */
  reset(): void {
    this.#undo?.();
    this.#undo = undefined;
  }
}

/** Shows a flash and the damage on a target. Both disappear by themselves; the promise settles when the number has gone. */
export async function showHit(target: Box, damage: number, flash: Flash, ms: number): Promise<void> {
  const place = { ...flash, centerX: 0, anchorX: 0.5, anchorY: 0.5, scale: 1.5 };
  const strike = target.add(AtlasAnimation, { ...place, key: 'fight_boss_atlas' });
  strike.onPlayComplete(() => strike.dispose());
  strike.play(0, false);
  const digits = target.add(DigitRow, { centerX: 0, top: digitsTop, sign: '-', digitWidth: 75, value: damage });
  await tween(digits, { top: 0, alpha: 0.5 }, ms);
  digits.dispose();
}

async function reel(target: Box, side: 'top' | 'bottom', stand: number): Promise<void> {
  const at = (distance: number) => ({ [side]: distance }) as Record<typeof side, number>;
  await tween(target, at(side === 'top' ? stand - jolt : stand + jolt), joltMs, { delay: 100 });
  await tween(target, at(stand), joltMs);
}
