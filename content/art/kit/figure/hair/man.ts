import { group } from '../../svg.ts';
import { brush } from '../line.ts';
import type { Tone } from './tone.ts';

const sides = (draw: string) => draw + group('scale(-1 1)', draw);

/** Hair pulled up under a cap or into a topknot. */
export const combed = (tone: Tone) =>
  tone.lock(
    'M-44 8C-52 -34 -42 -68 0 -70C42 -68 52 -34 44 8C42 0 41 -10 38 -20C30 -38 14 -44 0 -44C-14 -44 -30 -38 -38 -20C-41 -10 -42 0 -44 8Z',
  ) +
  sides(
    tone.strand('39 -14 28 -46 4 -66') +
      tone.strand('22 -38 14 -54 2 -67', 1.6, 0.5) +
      brush('40 -26 32 -46 16 -58', 5, '#c59c86', 0.22, 0.1, 0.1),
  );

export const topknot = (tone: Tone) =>
  tone.lock('M-15 -66C-24 -92 -14 -108 0 -108C14 -108 24 -92 15 -66Z') +
  tone.strand('-8 -70 -10 -92 2 -104', 2) +
  tone.strand('8 -70 9 -90 0 -100', 1.6);

/** Hair that falls loose behind the shoulders. */
export const mane = (tone: Tone, low = 110) =>
  tone.lock(
    `M-46 -10C-60 30 -52 70 -62 ${low - 16}L-48 ${low - 8}L-40 ${low}L-30 ${low - 14}H32L42 ${low}L50 ${low - 8}L62 ${low - 18}C52 70 60 30 46 -10Z`,
  ) +
  [-52, -44, 44, 52]
    .map((x, i) => tone.strand(`${x * 0.94} 6 ${x * 1.05} 50 ${x * 0.98} ${low - 22}`, 2.5 - (i % 2), 0.5))
    .join('');

/** Loose locks beside the face. */
export const forelocks = (tone: Tone) =>
  sides(
    tone.lock('M34 -46C46 -34 49 0 46 26C52 44 46 62 40 74C41 52 36 40 38 18C39 -6 38 -24 28 -42Z') +
      tone.strand('40 -30 45 4 43 50', 1.8),
  ) +
  brush('-4 -56 -20 -44 -26 -22', 5, tone.colour, 1, 0.5, 0.02) +
  brush('2 -56 16 -42 20 -26', 4, tone.colour, 1, 0.5, 0.02);
