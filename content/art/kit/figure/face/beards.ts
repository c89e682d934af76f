import { mix } from '../../palette.ts';
import { dot, line, linear, path } from '../../svg.ts';
import { brush } from '../line.ts';

export type Beard =
  | 'none'
  | 'stubble'
  | 'thin'
  | 'moustache'
  | 'goatee'
  | 'three'
  | 'short'
  | 'full'
  | 'bristling'
  | 'long'
  | 'braided'
  | 'curly'
  | 'waxed';

interface Hair {
  colour: string;
  edge: string;
  shine: string;
}

const side = (draw: (s: 1 | -1) => string) => draw(1) + draw(-1);

/** One tuft with a fine rim, so that white hair stands out from fair skin. */
const tuft = ({ colour, edge }: Hair, line: string, width: number, head = 0.35) =>
  brush(line, width + 1.5, edge, 0.85, head, 0.04) + brush(line, width, colour, 1, head, 0.02);

const whiskers = (hair: Hair, end: string, width = 4.8) =>
  side((s) => tuft(hair, mirrored(`1.5 27.5 9 28.4 16 33 ${end}`, s), width));

const mirrored = (text: string, s: 1 | -1) =>
  s > 0
    ? text
    : text
        .split(' ')
        .map((value, i) => (i % 2 ? value : String(-Number(value))))
        .join(' ');

/** A beard with body: its outline, loose ends over it, strands in it. */
function mass({ colour, edge, shine }: Hair, outline: string, ends: readonly string[], strands: readonly string[]): string {
  return (
    path(outline, linear([mix(colour, shine, 0.3), colour, colour]), { stroke: edge, 'stroke-width': 1.3 }) +
    ends.map((end) => brush(end, 7.4, colour, 1, 0.4, 0.02)).join('') +
    strands.map((strand) => brush(strand, 2.1, shine, 0.5)).join('')
  );
}

const kinds: Record<Exclude<Beard, 'none'>, (hair: Hair) => string> = {
  stubble: ({ colour }) =>
    path('M-40 16C-40 40 -24 58 0 60C24 58 40 40 40 16C34 32 26 34 14 33Q0 27 -14 33C-26 34 -34 32 -40 16Z', colour, {
      opacity: 0.2,
    }),
  thin: (hair) => whiskers(hair, '21 44 20 60', 2.6) + tuft(hair, '0 44 0.5 54 -1 70', 4.4, 0.5),
  moustache: (hair) => whiskers(hair, '19.5 40'),
  goatee: (hair) =>
    whiskers(hair, '20 50') +
    tuft(hair, '0 43.5 0.5 56 -1 84', 11, 0.5) +
    line('M0 48Q1 62 -1 74', hair.shine, 0.9, { opacity: 0.5 }),
  // Three long tufts: the mark of a cultivated man.
  three: (hair) =>
    whiskers(hair, '23 58 21 92', 5.4) +
    tuft(hair, '-3 44 -4 70 -5 110', 7, 0.5) +
    tuft(hair, '3 44 4 72 5 124', 7.6, 0.5) +
    brush('0 46 1 74 0 112', 1.6, hair.shine, 0.55),
  /** Turned up at the ends and held by wax and vanity. */
  waxed: (hair) => side((s) => tuft(hair, mirrored('1.5 28 10 30 22 32 32 24 30 15', s), 5.6, 0.4)),
  curly: (hair) =>
    kinds.short(hair) +
    [-34, -24, -12, 0, 12, 24, 34]
      .map(
        (x, i) =>
          dot(x, 62 - x * x * 0.022 + (i % 2) * 4, 8.6, hair.colour, { stroke: hair.edge, 'stroke-width': 1 }) +
          line(`M${x - 3} ${62 - x * x * 0.022}a4 4 0 1 1 5 3`, hair.shine, 1.2, { opacity: 0.6 }),
      )
      .join(''),
  short: (hair) =>
    mass(
      hair,
      'M-43 8C-44 36 -32 60 -14 70Q0 76 14 70C32 60 44 36 43 8C38 28 28 34 13 33Q0 60 -13 33C-28 34 -38 28 -43 8Z',
      [],
      ['-34 30 -27 46 -16 62', '-14 48 -10 58 -6 68', '12 48 10 58 8 68', '33 30 27 46 18 62'],
    ) + whiskers(hair, '19 40'),
  full: (hair) =>
    mass(
      hair,
      'M-44 8C-46 44 -34 78 -4 92C34 80 46 44 44 8C38 30 27 34 12 33Q0 60 -12 33C-27 34 -38 30 -44 8Z',
      ['-24 46 -40 70 -24 76', '-14 48 -26 76 -15 90', '-2 50 -6 78 -3 98', '10 48 14 78 8 94', '22 46 36 72 24 82'],
      ['-22 48 -33 66 -20 74', '-10 50 -15 72 -8 84', '8 50 11 72 6 86', '20 48 30 68 20 78'],
    ) + whiskers(hair, '20 46 17 52'),
  // Stands off like a brush: bandits and hot tempers.
  bristling: (hair) =>
    mass(
      hair,
      'M-46 2L-54 18L-47 22L-56 38L-45 40L-50 58L-36 56L-36 74L-22 68L-18 86L-6 74L0 90L8 74L19 86L23 68L37 74L37 56L51 58L46 40L57 38L48 22L55 18L46 2C40 30 28 34 13 33Q0 60 -13 33C-28 34 -40 30 -46 2Z',
      [],
      [
        '-40 26 -44 38 -40 50',
        '-26 44 -30 56 -26 66',
        '-8 50 -10 62 -6 74',
        '10 50 12 62 10 74',
        '27 44 31 56 27 66',
        '41 26 45 38 41 50',
      ],
    ) + side((s) => brush(mirrored('1.5 27.5 12 26 24 31 34 22', s), 7, hair.colour, 1, 0.35, 0.03)),
  long: (hair) =>
    mass(
      hair,
      'M-14 42C-25 70 -23 108 -3 152C20 112 26 70 14 42Q0 50 -14 42Z',
      ['-15 46 -25 80 -15 122', '-6 48 -10 90 -6 142', '6 48 11 90 5 148', '15 46 26 82 16 126'],
      ['-11 52 -18 84 -10 118', '-2 52 -3 92 -3 134', '8 52 13 88 8 128'],
    ) + whiskers(hair, '21 48 22 66', 5.2),
  braided: (hair) =>
    kinds.short(hair) +
    brush('-9 66 -10 86 -9 112', 10, hair.colour, 1, 0.7, 0.4) +
    brush('9 66 10 86 9 112', 10, hair.colour, 1, 0.7, 0.4) +
    line('M-14 82L-5 79M-14 92L-5 89M-14 102L-5 99M5 82L14 79M5 92L14 89M5 102L14 99', hair.shine, 1.6),
};

export const beard = (kind: Beard, hair: Hair) => (kind === 'none' ? '' : kinds[kind](hair));
