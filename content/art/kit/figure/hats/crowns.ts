import { ramps } from '../../palette.ts';
import { group, line } from '../../svg.ts';
import { combed, topknot } from '../hair/man.ts';
import { beads, gem, needle } from '../hair/jewels.ts';
import { both, brush, golden, piece } from '../line.ts';
import { lacquer, type HatMaker } from './hat.ts';

const { gold, cinnabar, jade } = ramps;

/** A pheasant's tail feather, as long as the wearer's pride. */
export const plume =
  piece('M10 -96C26 -170 70 -214 128 -196C110 -196 58 -178 22 -92Z', { ...ramps.sandal, light: gold.mid }, 20, 1.5) +
  [0.2, 0.34, 0.48, 0.62, 0.76, 0.9]
    .map((t) => {
      const x = 16 + t * t * 104;
      const y = -96 - Math.sin(t * Math.PI * 0.58) * 104;
      return brush(`${x - 6} ${y + 4} ${x} ${y} ${x + 7} ${y + 7}`, 4.6, ramps.ink.dark, 0.85, 0.4, 0.4);
    })
    .join('');

export const crowns = {
  /** The emperor's board crown; strings of jade hide his eyes from flattery. */
  board: ({ tone, jewel }) => ({
    back: both(line('M40 -40C52 0 40 44 8 62', cinnabar.mid, 3)),
    front:
      combed(tone) +
      piece('M-38 -46C-40 -84 -22 -94 0 -94C22 -94 40 -84 38 -46Q0 -64 -38 -46Z', lacquer, 80, 2) +
      golden('M-45 -32Q0 -60 45 -32L44 -44Q0 -72 -44 -44Z') +
      needle(0, -70, 100, 0, jewel) +
      [-52, -39, -26, -13, 0, 13, 26, 39, 52]
        .map((x) => beads(x, -94 + Math.abs(x) * 0.1, 40, 0, x % 2 ? jade : cinnabar))
        .join('') +
      piece('M-66 -96L-54 -118H54L66 -96Q0 -86 -66 -96Z', lacquer, 80, 2) +
      line('M-62 -98Q0 -89 62 -98', gold.mid, 2.6),
  }),
  /** A young prince's crown with two long feathers. */
  plumes: ({ tone, jewel }) => ({
    back: both(plume),
    front:
      combed(tone) +
      topknot(tone) +
      golden('M-30 -58C-40 -80 -34 -98 -24 -110L-13 -92L0 -122L13 -92L24 -110C34 -98 40 -80 30 -58Q0 -72 -30 -58Z') +
      golden('M-46 -28Q0 -58 46 -28L44 -38Q0 -70 -44 -38Z') +
      gem(0, -86, 7, jewel) +
      both(gem(18, -78, 4, cinnabar)) +
      group('translate(0 -50)', gem(0, 0, 4, cinnabar)),
  }),
  /** A dragon king's antlers, as a deer has lent them. */
  antlers: ({ tone, jewel }) => ({
    front:
      combed(tone) +
      both(
        piece(
          'M14 -58C16 -76 32 -82 35 -96C37 -106 34 -115 27 -123C40 -120 48 -111 48 -100L66 -114C68 -100 60 -90 46 -84C39 -78 35 -69 35 -54Z',
          { ...gold, dark: ramps.sandal.mid },
          60,
          2,
        ) + brush('26 -62 30 -78 42 -90 42 -107', 3, ramps.sandal.dark, 0.55, 0.3, 0.1),
      ) +
      golden('M-47 -28Q0 -60 47 -28L45 -44Q0 -78 -45 -44Z') +
      gem(0, -58, 7, jewel) +
      both(gem(24, -50, 4, cinnabar)),
  }),
} satisfies Record<string, HatMaker>;
