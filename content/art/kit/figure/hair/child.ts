import { ramps, type Ramp } from '../../palette.ts';
import { dot, line, oval } from '../../svg.ts';
import { both, brush, golden, piece } from '../line.ts';
import { blossom, gem } from './jewels.ts';
import { black, toneOf } from './tone.ts';

const tone = toneOf(black);
const { gold, cinnabar, rose, ink } = ramps;

const fringe =
  tone.lock(
    'M-46 10C-52 -22 -46 -70 0 -70C46 -70 52 -22 46 10C40 -4 38 -18 34 -28Q18 -22 4 -34Q-14 -20 -34 -27C-38 -18 -40 -4 -46 10Z',
  ) +
  tone.strand('0 -66 -22 -50 -34 -32', 2) +
  tone.strand('0 -66 20 -52 33 -34', 2) +
  tone.strand('0 -62 -2 -50 3 -38', 1.6) +
  brush('-34 -52 -18 -63 8 -64', 6, '#c59c86', 0.3, 0.1, 0.1);

const bun = (jewel: Ramp) =>
  tone.lock('M17 -62C17 -86 55 -86 55 -62C55 -38 17 -38 17 -62Z') +
  tone.strand('24 -66 36 -76 48 -64', 2.4) +
  tone.strand('28 -56 38 -66 46 -56') +
  piece('M22 -50Q32 -42 44 -46L40 -38Q30 -36 21 -43Z', jewel, 70, 1) +
  piece('M40 -42Q56 -30 50 -8L43 -12Q45 -28 36 -38Z', jewel, 70, 1);

const mops = {
  buns: (jewel) => ({ back: both(bun(jewel)), front: fringe }),
  blossoms: (jewel) => ({ back: both(bun(jewel) + blossom(26, -48, 8, rose)), front: fringe }),
  /** One tuft that points to heaven. */
  tuft: (jewel) => ({
    front:
      fringe +
      tone.lock('M-14 -60C-20 -66 -18 -100 -2 -110C4 -100 20 -92 14 -60Q0 -54 -14 -60Z') +
      tone.strand('-8 -64 -10 -88 0 -102', 2) +
      piece('M-15 -64Q0 -56 15 -64L14 -74Q0 -66 -14 -74Z', jewel, 90, 1.2),
  }),
  /** Two tails that swing when she runs. */
  tails: (jewel) => ({
    back: both(
      tone.lock('M36 -34C62 -44 74 -14 68 14C66 34 74 46 66 60C52 48 48 20 48 4C46 -12 40 -22 36 -34Z') +
        tone.strand('48 -30 60 -8 60 40', 2.4),
    ),
    front: fringe + both(piece('M36 -38C46 -46 54 -38 50 -28C44 -22 36 -26 36 -38Z', jewel, 70, 1.3)),
  }),
  /** A cap with a tiger's face, against everything that frightens mothers. */
  tiger: (jewel) => ({
    front:
      fringe +
      both(piece('M26 -62C28 -86 52 -88 54 -68C54 -54 42 -48 34 -50Z', gold, 60, 1.8) + oval(42, -67, 7, 8, rose.mid)) +
      piece('M-48 -18C-54 -56 -34 -82 0 -82C34 -82 54 -56 48 -18C34 -34 -34 -34 -48 -18Z', gold, 70, 2) +
      both(
        dot(17, -50, 8, '#fffaf0', { stroke: ink.dark, 'stroke-width': 1.6 }) +
          dot(16, -49, 4, ink.deep) +
          line('M30 -42H44M31 -36H44', ink.dark, 1.8),
      ) +
      line('M-10 -74H10M-7 -67H7M0 -80V-62', ink.dark, 3) +
      piece('M-7 -42C-7 -50 7 -50 7 -42L0 -34Z', cinnabar, 90, 1.3) +
      piece('M-48 -18C-34 -34 34 -34 48 -18L46 -9C32 -24 -32 -24 -46 -9Z', jewel, 90, 1.4),
  }),
  /** Hair up under a small coronet, for a child who takes school seriously. */
  coronet: (jewel) => ({
    front:
      fringe +
      tone.lock('M-13 -64C-20 -86 -12 -98 0 -98C12 -98 20 -86 13 -64Z') +
      golden('M-16 -62C-22 -76 -17 -86 -10 -90L0 -82L10 -90C17 -86 22 -76 16 -62Q0 -70 -16 -62Z') +
      gem(0, -73, 4, jewel),
  }),
} satisfies Record<string, (jewel: Ramp) => { back?: string; front: string }>;
export type Mop = keyof typeof mops;

export const childHair = (mop: Mop, jewel: Ramp): { back?: string; front: string } => mops[mop](jewel);
