import { ramps, type Ramp } from '../../palette.ts';
import { group } from '../../svg.ts';
import { brush, piece } from '../line.ts';
import { blossom } from './jewels.ts';
import { black, toneOf } from './tone.ts';

const tone = toneOf(black);
const sides = (draw: string) => draw + group('scale(-1 1)', draw);

/** Two buns on top, with a fringe for boys and blossoms for girls. */
export function childHair(jewel: Ramp, girl: boolean): { back: string; front: string } {
  const bun =
    tone.lock('M17 -62C17 -86 55 -86 55 -62C55 -38 17 -38 17 -62Z') +
    tone.strand('24 -66 36 -76 48 -64', 2.4) +
    tone.strand('28 -56 38 -66 46 -56') +
    piece('M22 -50Q32 -42 44 -46L40 -38Q30 -36 21 -43Z', jewel, 70, 1) +
    piece('M40 -42Q56 -30 50 -8L43 -12Q45 -28 36 -38Z', jewel, 70, 1) +
    (girl ? blossom(26, -48, 8, ramps.rose) : '');
  const cap =
    tone.lock(
      'M-46 10C-52 -22 -46 -66 0 -66C46 -66 52 -22 46 10C40 -4 38 -18 34 -28Q18 -22 4 -34Q-14 -20 -34 -27C-38 -18 -40 -4 -46 10Z',
    ) +
    tone.strand('0 -62 -22 -48 -34 -32', 2) +
    tone.strand('0 -62 20 -50 33 -34', 2) +
    tone.strand('0 -60 -2 -48 3 -38', 1.6) +
    brush('-34 -50 -18 -60 8 -61', 6, '#c59c86', 0.3, 0.1, 0.1);
  return { back: sides(bun), front: cap };
}
