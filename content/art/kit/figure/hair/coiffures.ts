import { ramps, type Ramp } from '../../palette.ts';
import { dot, group, line } from '../../svg.ts';
import { golden, piece } from '../line.ts';
import { beads, blossom, comb, gem, needle, pearl, phoenix, pin } from './jewels.ts';
import type { Tone } from './tone.ts';

export type Coiffure =
  | 'clouds'
  | 'loops'
  | 'crown'
  | 'side'
  | 'lotus'
  | 'butterfly'
  | 'conches'
  | 'ingot'
  | 'knot'
  | 'phoenix'
  | 'tail'
  | 'plaits'
  | 'veil'
  | 'kerchief'
  | 'low';

interface Dressing {
  tone: Tone;
  jewel: Ramp;
  flower: Ramp;
}

const sides = (draw: string) => draw + group('scale(-1 1)', draw);
const { gold, cinnabar } = ramps;

const dressings: Record<Coiffure, (dressing: Dressing) => string> = {
  clouds: ({ tone, jewel, flower }) =>
    tone.lock('M-34 -60C-60 -76 -56 -112 -26 -112C-22 -140 24 -142 28 -112C56 -112 60 -76 34 -60Q0 -76 -34 -60Z') +
    tone.strand('-44 -84 -22 -102 -4 -78', 2.6) +
    tone.strand('44 -84 22 -102 4 -78', 2.6) +
    tone.strand('-16 -116 2 -132 20 -112', 2.6) +
    blossom(-30, -72, 15, flower) +
    blossom(-48, -60, 10, flower) +
    pin(36, -74, 1, jewel, 3) +
    comb(0, -96, 14, jewel),
  loops: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M6 -62C2 -118 22 -150 44 -142C68 -132 62 -92 30 -62Z M20 -68C20 -104 30 -128 42 -126C54 -120 46 -92 24 -70Z') +
        tone.strand('12 -76 18 -122 42 -138 56 -118', 2.4) +
        blossom(26, -68, 9, flower),
    ) +
    golden('M-24 -60Q0 -98 24 -60Q0 -74 -24 -60Z') +
    gem(0, -74, 5, jewel) +
    pin(-48, -42, -0.4, jewel) +
    pin(48, -42, 0.4, jewel),
  crown: ({ tone, jewel }) =>
    tone.lock('M-36 -58C-52 -92 -26 -122 0 -122C26 -122 52 -92 36 -58Q0 -76 -36 -58Z') +
    sides(
      [0, 1, 2, 3]
        .map((i) =>
          group(
            `rotate(${i * 17 + 6} 0 -70)`,
            golden('M0 -76C-6 -104 0 -124 8 -140C14 -122 12 -100 8 -76Z', 60),
            dot(6.4, -122, 2.4, i % 2 ? jewel.mid : cinnabar.mid),
          ),
        )
        .join('') + pin(50, -44, 0.3, jewel, 3),
    ) +
    golden('M-42 -56Q0 -84 42 -56L39 -46Q0 -70 -39 -46Z') +
    [-28, -14, 14, 28].map((x) => pearl(x, -66 + x * x * 0.011, 3)).join('') +
    gem(0, -66, 5, cinnabar),
  side: ({ tone, jewel, flower }) =>
    tone.lock('M-8 -62C-30 -104 10 -130 42 -112C72 -94 62 -58 34 -52Q16 -66 -8 -62Z') +
    tone.strand('2 -72 6 -104 40 -106 54 -82', 2.8) +
    tone.strand('12 -70 22 -92 42 -84', 2) +
    blossom(-6, -70, 14, flower) +
    blossom(-24, -64, 9, flower) +
    blossom(10, -78, 8, flower) +
    pin(52, -54, 0.8, jewel),
  // Three slender loops rising like petals, as on paintings of flying maidens.
  lotus: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M2 -62C14 -96 36 -122 54 -112C66 -100 48 -72 24 -56Z M18 -68C28 -90 42 -106 50 -102C54 -94 40 -76 24 -64Z') +
        tone.strand('12 -72 28 -104 50 -108', 2),
    ) +
    tone.lock(
      'M-15 -62C-26 -104 -20 -150 0 -152C20 -150 26 -104 15 -62Z M-5 -70C-12 -104 -10 -132 0 -134C10 -132 12 -104 5 -70Z',
    ) +
    tone.strand('-12 -76 -18 -120 -2 -146', 2.2) +
    comb(0, -70, 18, jewel) +
    sides(blossom(27, -62, 9, flower) + pin(47, -44, 0.4, jewel)),
  // Two flat lobes laid to the sides.
  butterfly: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M2 -66C12 -96 46 -106 62 -92C76 -76 62 -52 42 -48C30 -50 14 -56 2 -66Z') +
        tone.strand('10 -70 32 -92 58 -82', 2.8) +
        tone.strand('18 -66 36 -78 56 -66', 2) +
        piece('M34 -52Q44 -44 52 -52L58 -22Q50 -16 44 -24Z', flower),
    ) +
    blossom(0, -78, 16, flower, 6) +
    blossom(-19, -70, 8, jewel) +
    blossom(19, -70, 8, jewel),
  conches: ({ tone, jewel, flower }) =>
    sides(
      tone.lock('M4 -60C0 -84 8 -104 16 -116C20 -128 34 -128 36 -114C46 -100 48 -76 36 -58Q20 -68 4 -60Z') +
        tone.strand('8 -70 24 -80 42 -74', 2.6) +
        tone.strand('10 -84 24 -94 41 -90', 2.6) +
        tone.strand('14 -100 26 -108 37 -104', 2.2) +
        piece('M4 -62Q20 -74 38 -60L37 -53Q20 -66 4 -55Z', flower) +
        gem(21, -64, 3.4, jewel),
    ) + blossom(0, -70, 11, flower),
  // A broad bar of hair bent up at both ends.
  ingot: ({ tone, jewel, flower }) =>
    tone.lock(
      'M-30 -58C-46 -70 -66 -92 -56 -116C-44 -124 -38 -104 -26 -98Q0 -90 26 -98C38 -104 44 -124 56 -116C66 -92 46 -70 30 -58Q0 -74 -30 -58Z',
    ) +
    tone.strand('-54 -108 -44 -84 -16 -76', 2.6) +
    tone.strand('54 -108 44 -84 16 -76', 2.6) +
    tone.strand('-30 -92 0 -82 30 -92', 2) +
    comb(0, -84, 22, jewel) +
    blossom(-40, -66, 11, flower) +
    pin(44, -62, 0.6, jewel, 3),
  knot: ({ tone, jewel }) =>
    tone.lock('M-20 -62C-36 -88 -22 -114 2 -114C26 -112 34 -86 20 -62Q0 -74 -20 -62Z') +
    tone.strand('-16 -74 -14 -100 10 -106', 2.6) +
    tone.strand('-4 -70 8 -88 22 -84', 2) +
    piece('M-21 -66Q0 -80 21 -66L20 -57Q0 -70 -20 -57Z', jewel) +
    needle(0, -88, 74, -12, jewel),
  // The crown of an empress or a bride.
  phoenix: ({ tone, jewel }) =>
    tone.lock('M-40 -56C-56 -90 -30 -116 0 -116C30 -116 56 -90 40 -56Q0 -76 -40 -56Z') +
    sides(phoenix(34, -88, 0.62, jewel)) +
    phoenix(0, -92, 0.98, cinnabar) +
    golden('M-47 -42C-44 -66 -20 -74 0 -74C20 -74 44 -66 47 -42Q26 -60 0 -60Q-26 -60 -47 -42Z') +
    [-34, -22, -11, 11, 22, 34].map((x) => pearl(x, -66 + x * x * 0.013, 3.2)).join('') +
    gem(0, -67, 5, jewel) +
    sides([41, 48, 55].map((x, i) => beads(x, -40 + i * 5, 46 - i * 6, 1, jewel)).join('')),
  // High ponytail of a woman who rides and fights.
  tail: ({ tone, jewel, flower }) =>
    tone.lock('M-6 -78C-20 -112 30 -134 52 -104C74 -76 66 -26 78 22C60 6 50 -24 44 -50C40 -74 28 -84 10 -76Z') +
    tone.strand('4 -86 34 -110 54 -72 64 -14', 3) +
    tone.strand('8 -80 34 -92 46 -60 56 -22', 2.2) +
    piece('M-4 -92C16 -88 24 -72 14 -62C-2 -60 -12 -70 -12 -82Z', flower) +
    golden('M-17 -66C-20 -82 -12 -94 -2 -100L4 -88L16 -94C20 -82 18 -70 12 -64Q-2 -72 -17 -66Z') +
    gem(1, -79, 4, jewel),
  // Braids laid round the head, coins on the brow.
  plaits: ({ tone, jewel }) =>
    Array.from({ length: 11 }, (_, i) => {
      const a = Math.PI * (0.04 + (i / 10) * 0.92);
      const [x, y] = [-Math.cos(a) * 46, -30 - Math.sin(a) * 46];
      return group(
        `translate(${x} ${y}) rotate(${(i - 5) * 16})`,
        tone.lock('M-10 5C-10 -9 4 -12 11 -4C11 6 0 11 -10 5Z'),
        tone.strand('-6 2 2 -3 8 -2', 1.8),
      );
    }).join('') +
    golden('M-40 -32Q0 -66 40 -32L39 -26Q0 -58 -39 -26Z') +
    [-30, -20, -10, 0, 10, 20, 30]
      .map((x) => dot(x, -42 + x * x * 0.018, 4, gold.mid, { stroke: gold.deep, 'stroke-width': 1 }))
      .join('') +
    gem(0, -54, 5, jewel),
  // Bride of the western lands: a coronet that holds a veil.
  veil: ({ tone, jewel, flower }) =>
    tone.lock('M-38 -54C-40 -84 -18 -92 0 -92C18 -92 40 -84 38 -54Q0 -72 -38 -54Z') +
    sides(
      golden('M2 -100L10 -82L20 -92L26 -74L38 -78L42 -48Q24 -64 0 -66V-84Z', 60) +
        gem(14, -74, 3, jewel) +
        gem(30, -66, 2.6, flower) +
        beads(44, -44, 40, 1, jewel),
    ) +
    gem(0, -78, 6, jewel),
  kerchief: ({ tone, flower }) =>
    tone.lock('M-16 -66C-26 -92 -8 -104 6 -100C22 -96 26 -78 18 -64Z') +
    piece('M-47 -10C-54 -52 -34 -80 0 -80C34 -80 54 -52 47 -10C40 -40 22 -54 0 -54C-22 -54 -40 -40 -47 -10Z', flower) +
    piece('M38 -34C56 -40 62 -24 52 -16C62 -8 54 6 44 0C42 -10 38 -20 38 -34Z', flower) +
    line('M-40 -44Q0 -84 40 -44', flower.light, 1.6, { opacity: 0.7 }) +
    [-26, -9, 9, 26].map((x) => blossom(x, -66 + x * x * 0.012, 4.6, ramps.paper)).join(''),
  // A soft knot at the nape; only its pins are seen from the front.
  low: ({ tone, jewel, flower }) =>
    tone.lock('M-34 -58C-30 -78 -14 -84 0 -84C14 -84 30 -78 34 -58Q0 -72 -34 -58Z') +
    tone.strand('-26 -66 0 -78 26 -66', 2.4) +
    blossom(-39, -44, 13, flower) +
    blossom(-48, -28, 9, flower) +
    pin(44, -40, 0.5, jewel),
};

export const coiffure = (kind: Coiffure, dressing: Dressing) => dressings[kind](dressing);
