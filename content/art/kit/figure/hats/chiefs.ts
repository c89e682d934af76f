import { ramps } from '../../palette.ts';
import { group, line, oval } from '../../svg.ts';
import { fur } from '../fur.ts';
import { combed, mane } from '../hair/man.ts';
import { gem } from '../hair/jewels.ts';
import type { Tone } from '../hair/tone.ts';
import { both, brush, golden, piece } from '../line.ts';
import type { HatMaker } from './hat.ts';

const { gold, paper, sandal, ink } = ramps;

const plaits = (tone: Tone) =>
  both(
    [0, 1, 2, 3, 4]
      .map((i) =>
        tone.lock(
          `M${40 - i * 0.4} ${16 + i * 15}C34 ${24 + i * 15} 36 ${34 + i * 15} 45 ${34 + i * 15}C54 ${32 + i * 15} 54 ${20 + i * 15} 48 ${15 + i * 15}Z`,
        ),
      )
      .join('') +
      golden('M38 90H52V98H38Z') +
      tone.lock('M40 98H50L46 118Z'),
  );

export const chiefs = {
  /** Lord of the steppe: a fur-rimmed cap with a crest of gold. */
  khan: ({ tone, jewel }) => ({
    back: mane(tone, 78),
    front:
      plaits(tone) +
      piece('M-44 -44C-44 -90 -18 -112 0 -128C18 -112 44 -90 44 -44Z', jewel, 70, 2) +
      both(golden('M8 -60C24 -72 30 -88 24 -104C18 -92 10 -88 4 -76Z')) +
      gem(0, -88, 7, ramps.cinnabar) +
      gem(0, -129, 5, ramps.jade) +
      fur('-45 -22 -32 -44 0 -54 32 -44 45 -22', 24, sandal),
  }),
  /** Pointed felt cap with an eagle's feather. */
  feather: ({ tone, jewel }) => ({
    back:
      mane(tone, 78) +
      group(
        'rotate(24 30 -60)',
        piece('M26 -50C14 -92 20 -130 36 -152C50 -126 48 -88 34 -50Z', paper, 60) +
          line('M30 -50L35 -142', ink.mid, 1.8) +
          piece('M24 -120C26 -134 30 -144 36 -152C42 -142 45 -132 46 -120Q36 -112 24 -120Z', ink),
      ),
    front:
      plaits(tone) +
      piece('M-44 -40C-42 -84 -20 -96 2 -132C20 -100 44 -84 44 -40Z', jewel, 70, 2) +
      line('M-36 -62Q0 -86 36 -62', gold.mid, 3) +
      fur('-45 -22 -32 -44 0 -54 32 -44 45 -22', 22, ink),
  }),
  turban: ({ tone, jewel }) => ({
    back: mane(tone, 70) + piece('M38 -40C58 -20 62 30 56 76L44 72C46 30 44 0 30 -24Z', jewel),
    front:
      combed(tone) +
      piece('M-50 -28C-64 -70 -38 -104 0 -104C38 -104 64 -70 50 -28C34 -48 -34 -48 -50 -28Z', jewel, 70, 2) +
      ['-50 -36 -20 -72 46 -76', '-54 -56 -16 -88 36 -94', '50 -38 26 -64 -8 -78', '-44 -34 0 -54 50 -58', '52 -54 34 -80 6 -96']
        .map((fold) => brush(fold, 3, jewel.deep, 0.55, 0.2, 0.2))
        .join('') +
      ['-40 -48 -10 -74 40 -82', '-30 -36 10 -52 46 -50'].map((fold) => brush(fold, 4, jewel.light, 0.5, 0.1, 0.1)).join('') +
      group(
        'translate(0 -66)',
        piece('M-3 -8C-12 -34 -4 -56 6 -66C10 -46 10 -24 4 -8Z', paper, 60, 1.3),
        golden('M-13 0Q0 -16 13 0Q0 16 -13 0Z'),
      ) +
      gem(0, -66, 6, ramps.cinnabar),
  }),
  /** The hide of a wolf worn as a hood. */
  pelt: ({ tone }) => ({
    back: mane(tone, 96) + piece('M-52 -30C-74 20 -76 70 -66 104L66 104C76 70 74 20 52 -30Z', ink, 80, 2),
    front:
      combed(tone) +
      piece(
        'M-50 -6C-62 -56 -44 -92 -20 -96L0 -86L20 -96C44 -92 62 -56 50 -6C42 -30 26 -44 0 -46C-26 -44 -42 -30 -50 -6Z',
        ink,
        80,
        2,
      ) +
      both(
        piece('M22 -86L44 -122L54 -72Z', ink, 80, 2) +
          piece('M32 -84L43 -106L48 -76Z', ramps.rose, 80, 1) +
          brush('34 -64 20 -60 12 -66', 5, gold.light, 1, 0.4, 0.2) +
          oval(23, -62, 2.4, 3, ink.deep) +
          brush('46 -44 54 -30 52 -10', 6, ink.light, 0.8, 0.5, 0.02) +
          brush('38 -50 48 -40 47 -22', 5, ramps.silver.mid, 0.7, 0.5, 0.02),
      ) +
      piece('M-11 -52C-11 -64 11 -64 11 -52C8 -42 -8 -42 -11 -52Z', ink, 90, 1.6) +
      oval(0, -53, 5, 3.4, ink.deep) +
      both(piece('M8 -44L13 -30L18 -42Z', paper, 90, 1)),
  }),
} satisfies Record<string, HatMaker>;
