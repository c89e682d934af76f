import { ramps, type Ramp } from '../../palette.ts';
import { dot, group, n } from '../../svg.ts';
import { golden, piece } from '../line.ts';
import type { Tone } from './tone.ts';

export type Tresses = 'long' | 'fore' | 'tails' | 'plait' | 'locks' | 'up' | 'short';

interface Fall {
  back: string;
  front: string;
}

const sides = (draw: string) => draw + group('scale(-1 1)', draw);

/** Hair down the back, as far as y = `low`. */
const mantle = (tone: Tone, low: number) => {
  const y = (of: number) => n(-6 + (of * (low + 6)) / 210);
  return (
    tone.lock(
      `M-47 -6C-62 ${y(46)} -50 ${y(102)} -61 ${y(160)}C-65 ${y(184)} -52 ${y(202)} -40 ${y(210)}C-30 ${y(196)} 30 ${y(196)} 44 ${y(206)}C58 ${y(194)} 66 ${y(178)} 60 ${y(154)}C52 ${y(106)} 62 ${y(50)} 47 -6Z`,
    ) +
    [-52, -44, -36, 36, 44, 52]
      .map((x, i) =>
        tone.strand(`${x * 0.94} 10 ${x * 1.06} ${y(86)} ${x * 1.02} ${y(158)} ${x * 0.96} ${y(190)}`, 2.6 - (i % 2), 0.5),
      )
      .join('')
  );
};

/** One tress drawn forward over the shoulder and held by a ring. */
const overShoulder = (tone: Tone) =>
  tone.lock('M44 14C60 50 46 88 58 128C64 156 56 184 40 206C42 178 36 160 33 134C28 100 42 60 36 26Z') +
  tone.strand('44 30 48 80 48 130 46 186', 2.6, 0.6) +
  tone.strand('40 40 40 90 42 150', 1.8, 0.45) +
  golden('M32 118Q44 126 58 118L60 130Q46 138 33 130Z');

/** Where the hair goes below the ears. `side` 1 brings a tress to the right of the picture. */
const falls: Record<Tresses, (tone: Tone, jewel: Ramp, side: number) => Fall> = {
  long: (tone) => ({ back: mantle(tone, 204), front: '' }),
  fore: (tone, _, side) => ({ back: mantle(tone, 204), front: group(`scale(${side} 1)`, overShoulder(tone)) }),
  tails: (tone, jewel) => ({
    back: mantle(tone, 96),
    front: sides(
      tone.lock('M43 16C54 44 48 70 56 104C60 130 54 152 42 170C42 146 36 126 34 104C32 72 42 44 36 24Z') +
        tone.strand('43 30 45 74 47 112 45 152', 2.4) +
        piece('M32 84Q44 92 56 84L57 96Q44 104 33 96Z', jewel) +
        dot(44, 93, 2.4, ramps.gold.light),
    ),
  }),
  // A thick plait over one shoulder.
  plait: (tone, jewel, side) => ({
    back: mantle(tone, 76),
    front: group(
      `scale(${side} 1)`,
      tone.lock('M40 10C52 26 54 44 50 60L34 62C40 46 40 32 34 22Z'),
      [0, 1, 2, 3, 4, 5]
        .map((i) => {
          const [x, y, w] = [43 + Math.sin(i * 0.9) * 3, 62 + i * 21, 13 - i * 0.9];
          return (
            tone.lock(
              `M${x - w} ${y}C${x - w} ${y - 13} ${x} ${y - 15} ${x + w} ${y + 2}C${x + w} ${y + 13} ${x + 2} ${y + 20} ${x} ${y + 21}C${x - 8} ${y + 17} ${x - w} ${y + 11} ${x - w} ${y}Z`,
            ) + tone.strand(`${x - w * 0.6} ${y - 2} ${x + 2} ${y + 2} ${x + w * 0.6} ${y + 8}`, 2)
          );
        })
        .join(''),
      piece('M34 184Q42 190 50 184L51 194Q42 200 33 194Z', jewel),
      tone.lock('M36 196Q42 200 49 196Q52 214 42 228Q34 212 36 196Z'),
    ),
  }),
  /** Two slim locks before the shoulders, the rest pinned up. */
  locks: (tone) => ({
    back: '',
    front: sides(
      tone.lock('M42 14C51 36 45 56 51 78C54 96 49 112 42 124C42 106 38 94 38 78C38 56 43 38 37 24Z') +
        tone.strand('42 26 44 62 46 88 43 114', 1.9),
    ),
  }),
  up: () => ({ back: '', front: '' }),
  short: (tone) => ({ back: mantle(tone, 88), front: '' }),
};

export const tresses = (kind: Tresses, tone: Tone, jewel: Ramp, side: number) => falls[kind](tone, jewel, side);
