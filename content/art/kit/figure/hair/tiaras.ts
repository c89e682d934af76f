import { ramps, type Ramp } from '../../palette.ts';
import { group, line } from '../../svg.ts';
import { both, golden } from '../line.ts';
import { beads, gem, pearl, phoenix } from './jewels.ts';

const { gold, cinnabar } = ramps;

const leaf = (turn: number, high: number, jewel: Ramp) =>
  group(
    `translate(0 -20) rotate(${turn})`,
    golden(`M-7 -50C-9 ${-58 - high * 0.4} -4 ${-56 - high} 0 ${-62 - high}C4 ${-56 - high} 9 ${-58 - high * 0.4} 7 -50Z`, 60),
    gem(0, -58 - high * 0.3, 2.4, jewel),
  );

/** A woman's rank at court: a coronet over her own hair, with one to nine leaves. */
export function tiara(leaves: number, jewel: Ramp): string {
  const middle = (leaves - 1) / 2;
  const row = Array.from({ length: leaves }, (_, i) => leaf((i - middle) * 12, 17 - Math.abs(i - middle) * 2.6, jewel));
  const many = leaves > 4;
  return (
    row.join('') +
    golden('M-46 -40C-43 -62 -22 -73 0 -73C22 -73 43 -62 46 -40Q26 -61 0 -61Q-26 -61 -46 -40Z') +
    line('M-43 -45Q-24 -66 0 -66Q24 -66 43 -45', gold.dark, 1.2, { opacity: 0.7 }) +
    [-33, -22, -11, 11, 22, 33].map((x) => pearl(x, -67 + x * x * 0.013, 2.8)).join('') +
    gem(0, -67, 5, cinnabar) +
    (many ? both(beads(45, -38, 34, 1, jewel) + beads(50, -34, 27, 1, jewel)) : '') +
    (leaves > 8 ? phoenix(0, -82, 0.54, jewel) : '')
  );
}
