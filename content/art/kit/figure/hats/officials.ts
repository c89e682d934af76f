import { ramps } from '../../palette.ts';
import { box, line } from '../../svg.ts';
import { combed } from '../hair/man.ts';
import { beads, gem } from '../hair/jewels.ts';
import { both, brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { lacquer, type HatDress, type HatMaker } from './hat.ts';

const { gold, cinnabar } = ramps;

const brim =
  piece('M-46 -30C-48 -62 -34 -74 0 -76C34 -74 48 -62 46 -30C30 -48 -30 -48 -46 -30Z', lacquer, 80, 2) +
  line('M-44 -36C-28 -54 28 -54 44 -36', gold.mid, 2.4);
const gloss = brush('-22 -66 -24 -96 -6 -112', 3.4, '#b5a696', 0.45);
const dome = piece('M-37 -58C-38 -100 -22 -118 0 -118C22 -118 38 -100 37 -58Z', lacquer, 80, 2) + gloss;

const court = {
  /** The official's black gauze cap with two stiff wings. */
  gauze: ({ tone, jewel }) => ({
    back: both(
      piece('M40 -46C66 -58 108 -58 124 -48C130 -42 126 -34 118 -33C96 -30 62 -34 42 -38Z', lacquer, 80, 2) +
        line('M50 -44Q90 -52 118 -43', gold.mid, 1.4, { opacity: 0.7 }),
    ),
    front: combed(tone) + dome + brim + piece('M-8 -58L0 -70L8 -58L0 -46Z', jewel, 90, 1.3),
  }),
  /** A cap with a straight rod on each side, as long as an arm. */
  rods: ({ tone, jewel }) => ({
    back: both(
      piece('M34 -50L142 -56L143 -47L36 -40Z', lacquer, 80, 1.8) + line('M46 -46L138 -52', gold.mid, 1.2, { opacity: 0.6 }),
    ),
    front:
      combed(tone) +
      piece('M-34 -60L-31 -106Q0 -116 31 -106L34 -60Z', lacquer, 80, 2) +
      piece('M-46 -30L-43 -76Q0 -88 43 -76L46 -30Q0 -56 -46 -30Z', lacquer, 80, 2) +
      line('M-45 -37Q0 -62 45 -37', gold.mid, 2) +
      brush('-30 -68 -30 -84 -18 -102', 3, '#b5a696', 0.4) +
      gem(0, -62, 6, jewel),
  }),
  /** Soft cloth cap, its two tails hanging at the nape. */
  tails: ({ tone, jewel }) => ({
    back: both(piece('M18 -60C46 -56 62 -30 66 20L54 26C50 -14 38 -40 12 -50Z', lacquer, 80, 1.7)),
    front:
      combed(tone) +
      piece('M-30 -58C-40 -92 -26 -116 -6 -106C2 -118 34 -112 32 -58Z', lacquer, 80, 2) +
      piece('M-46 -28C-50 -60 -36 -74 0 -76C36 -74 50 -60 46 -28C30 -48 -30 -48 -46 -28Z', lacquer, 80, 2) +
      brush('-22 -68 -24 -90 -12 -102', 3.2, '#b5a696', 0.45) +
      line('M-5 -106Q2 -92 0 -78', lacquer.deep, 1.8) +
      piece('M-10 -50L10 -50L8 -66H-8Z', jewel, 70, 1.3),
  }),
  /** Crown of ceremony: ridges of gold over the skull count the rank. */
  ridges: ({ tone, jewel }) => ({
    back: both(piece('M42 -40C52 -20 52 20 46 40L40 38C44 10 42 -14 34 -32Z', cinnabar, 80, 1.3)),
    front:
      combed(tone) +
      piece('M-36 -50C-42 -100 -18 -126 10 -122C34 -116 44 -90 36 -50Q0 -66 -36 -50Z', lacquer, 80, 2) +
      [-22, -11, 0, 11, 22]
        .map((x) => line(`M${x * 1.15} -54C${x * 1.3} -90 ${x * 0.9 + 4} -108 ${x * 0.5 + 8} -121`, gold.mid, 3))
        .join('') +
      golden('M-46 -30C-44 -56 -24 -64 0 -64C24 -64 44 -56 46 -30C30 -46 -30 -46 -46 -30Z') +
      box(-9, -62, 18, 15, 3, gilt(60), giltEdge) +
      gem(0, -54, 5, jewel) +
      both(beads(46, -24, 34, 0, cinnabar)),
  }),
  /** Round cap of clerks, constables and stewards, with a stiff fan on one side. */
  clerk: ({ tone, jewel }) => ({
    back:
      piece('M26 -74C50 -104 72 -100 78 -84C70 -64 52 -56 32 -54Z', jewel, 70, 1.7) +
      line('M36 -64L70 -90M34 -60L74 -78', jewel.deep, 1.3, { opacity: 0.7 }),
    front:
      combed(tone) +
      piece('M-40 -44C-46 -86 -26 -104 0 -104C26 -104 46 -86 40 -44Z', lacquer, 80, 2) +
      piece('M-46 -30C-47 -52 -34 -62 0 -63C34 -62 47 -52 46 -30C30 -46 -30 -46 -46 -30Z', jewel, 80, 2) +
      brush('-28 -64 -28 -86 -12 -98', 3.2, '#b5a696', 0.45) +
      line('M-44 -36Q0 -62 44 -36', gold.mid, 1.8),
  }),
} satisfies Record<string, HatMaker>;

export const officials = {
  ...court,
  /** The caps of the court without their wings, for portraits in narrow frames. */
  dome: (dress: HatDress) => ({ front: court.gauze(dress).front }),
  steps: (dress: HatDress) => ({ front: court.rods(dress).front }),
} satisfies Record<string, HatMaker>;
