import { ramps } from '../../palette.ts';
import { group, line } from '../../svg.ts';
import { combed, topknot } from '../hair/man.ts';
import { beads, gem, needle } from '../hair/jewels.ts';
import { both, brush, golden, piece } from '../line.ts';
import { lacquer, type HatMaker } from './hat.ts';

const { gold, cinnabar, jade } = ramps;

/** A long pheasant feather. It sways out to the side, so that it is no taller than other hats. */
export const plume =
  piece(
    'M8 -88C22 -142 104 -170 150 -86C154 -78 156 -70 156 -60C152 -68 148 -76 142 -82C98 -144 42 -128 24 -86Z',
    { ...ramps.sandal, light: gold.mid },
    20,
    1.5,
  ) +
  [0.14, 0.27, 0.4, 0.53, 0.66, 0.79, 0.91]
    .map((t) => {
      const turn = -60 + t * 122;
      const [x, y] = [16 + 134 * t - 6 * Math.sin(t * Math.PI * 2), -86 - 50 * Math.sin(t * Math.PI) + 12 * t];
      return group(
        `translate(${x} ${y}) rotate(${turn})`,
        brush('-4 -7 1 0 -4 7', 4.4 * (1.2 - t * 0.5), ramps.ink.dark, 0.85, 0.4, 0.4),
      );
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
    plume: both(plume),
    front:
      combed(tone) +
      topknot(tone) +
      golden('M-30 -58C-40 -80 -34 -98 -24 -110L-13 -92L0 -122L13 -92L24 -110C34 -98 40 -80 30 -58Q0 -72 -30 -58Z') +
      golden('M-46 -28Q0 -58 46 -28L44 -38Q0 -70 -44 -38Z') +
      gem(0, -86, 7, jewel) +
      both(gem(18, -78, 4, cinnabar)) +
      group('translate(0 -50)', gem(0, 0, 4, cinnabar)),
  }),
  /** The antlers of a dragon king, which look like a deer's. */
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
