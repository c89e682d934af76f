import { group } from '../../svg.ts';
import { brush } from '../line.ts';
import { white, type Tone } from './tone.ts';

export type Fringe = 'parted' | 'streaked' | 'swept' | 'bangs' | 'clear' | 'wisps';

const sides = (draw: string) => draw + group('scale(-1 1)', draw);

/** A lock that falls from the temple and touches the cheek. */
const temple = ({ colour }: Tone) => brush('-43 -12 -47 14 -43 38 -35.5 56 -34 68', 4.6, colour, 1, 0.5, 0.02);

const glow = '#c59c86';

const parted = (tone: Tone) =>
  sides(
    tone.lock('M1 -52C-16 -47 -33 -31 -38.5 -4C-40 8 -43 18 -47 30C-57 8 -57 -28 -41 -52C-28 -70 -8 -73 1 -72Z') +
      tone.strand('-2 -56 -24 -46 -41 -18 -46 14', 2, 0.5) +
      tone.strand('-6 -64 -32 -52 -48 -18', 1.6, 0.4) +
      brush('-8 -64 -26 -57 -40 -42', 7, glow, 0.34, 0.1, 0.1) +
      temple(tone),
  );

/** The hairline when all hair is combed up. */
const combed = (tone: Tone) =>
  tone.lock(
    'M-46 20C-56 -20 -46 -70 0 -74C46 -70 56 -20 46 20C44 4 41 -8 38 -18C31 -41 14 -49 0 -50C-14 -49 -31 -41 -38 -18C-41 -8 -44 4 -46 20Z',
  ) +
  sides(
    tone.strand('-42 -8 -34 -42 -8 -68', 2) +
      tone.strand('-32 -30 -20 -52 -4 -70', 1.7) +
      tone.strand('-16 -45 -9 -58 -1 -70', 1.5) +
      brush('-43 -26 -34 -50 -17 -64', 6, glow, 0.32, 0.1, 0.1),
  );

const fringes: Record<Fringe, (tone: Tone) => string> = {
  parted,
  /** One white lock, earned in a single night. */
  streaked: (tone) =>
    combed(tone) +
    brush('6 -72 24 -62 38 -40 42 -8', 8, white, 1, 0.4, 0.1) +
    brush('9 -70 26 -59 37 -38 41 -12', 2, '#8f8578', 0.7) +
    sides(temple(tone)),
  clear: (tone) => combed(tone) + sides(temple(tone)),
  // One broad sweep across the brow from a parting at the side.
  swept: (tone) =>
    combed(tone) +
    tone.lock('M22 -66C2 -66 -40 -50 -46 24C-58 0 -54 -60 -10 -73C6 -77 18 -74 22 -66Z') +
    tone.lock('M20 -66C14 -40 -12 -24 -37 -16C-42 -2 -44 12 -47 26C-54 -4 -48 -44 -20 -60C-6 -68 12 -70 20 -66Z') +
    tone.lock('M18 -68C30 -64 42 -46 44 -14C45 4 46 14 47 26C56 4 56 -34 44 -54C36 -68 24 -74 18 -68Z') +
    tone.strand('16 -64 -8 -44 -36 -24', 2.2) +
    tone.strand('12 -67 -18 -54 -42 -22 -46 6', 1.8) +
    tone.strand('24 -64 40 -44 47 -8', 1.8) +
    brush('6 -66 -22 -58 -40 -38', 7, glow, 0.34, 0.1, 0.1) +
    sides(temple(tone)),
  // A cut fringe down to the brows.
  bangs: (tone) =>
    combed(tone) +
    tone.lock(
      'M0 -72C-30 -72 -46 -48 -45 -8L-39 -14L-36 -20L-31 -14L-25 -21L-19 -15L-12 -22L-6 -16L0 -23L7 -16L13 -22L19 -15L25 -21L31 -14L36 -20L39 -14L45 -8C46 -48 30 -72 0 -72Z',
    ) +
    ['-4 -68 -14 -44 -18 -20', '4 -68 14 -44 19 -20', '-12 -66 -28 -44 -32 -20', '12 -66 28 -44 33 -20', '0 -68 -1 -44 0 -26']
      .map((line) => tone.strand(line, 1.9))
      .join('') +
    brush('-38 -40 -14 -50 16 -50 38 -38', 7, glow, 0.36, 0.1, 0.1) +
    sides(tone.lock('M-43 -20C-52 0 -52 34 -45 58C-42 40 -42 14 -38 -6Z') + tone.strand('-45 -6 -48 20 -45 48', 1.6)),
  // Combed up, with fine hairs left loose on the brow.
  wisps: (tone) =>
    combed(tone) +
    ['-3 -52 -14 -40 -20 -22', '-1 -52 -5 -38 -10 -24', '4 -52 12 -40 15 -24', '7 -51 20 -40 27 -20', '-9 -50 -24 -36 -31 -16']
      .map((line) => brush(line, 3.4, tone.colour, 0.95, 0.5, 0.02))
      .join('') +
    sides(temple(tone)),
};

export const fringe = (kind: Fringe, tone: Tone) => fringes[kind](tone);
