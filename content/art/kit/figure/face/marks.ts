import { mix, ramps } from '../../palette.ts';
import { dot, group, line, linear, path } from '../../svg.ts';
import { both, brush, gilt, giltEdge, golden, piece } from '../line.ts';

export type Mark =
  | 'none'
  | 'petals'
  | 'flame'
  | 'moon'
  | 'pearl'
  | 'mole'
  | 'scar'
  | 'patch'
  | 'vows'
  | 'warpaint'
  | 'opera'
  | 'freckles'
  | 'dimples'
  | 'ink'
  | 'stage'
  | 'spectacles'
  | 'grass'
  | 'rosy'
  | 'bronze'
  | 'veil'
  | 'talisman';

const { cinnabar, gold, ink } = ramps;
const rouge = cinnabar.mid;

/** What is painted, burnt or cut into a face; the middle of the face is at x = 0. */
const marks: Record<Exclude<Mark, 'none'>, (skin: string) => string> = {
  petals: () =>
    group(
      'translate(0 -20)',
      [-1, 0, 1].map((k) => group(`rotate(${k * 36})`, path('M0 3.4Q-3.4 -2.5 0 -7.4Q3.4 -2.5 0 3.4Z', rouge))).join(''),
      dot(0, 4.6, 1.3, rouge),
    ),
  flame: () =>
    path('M0 -31C5 -25 5 -19 0 -14.5C-5 -19 -4 -23 -1.6 -25C-1.6 -27 -1 -29 0 -31Z', rouge) + dot(0, -19, 1.5, gold.light),
  moon: () => path('M-6 -24Q0 -15 6 -24Q0 -20 -6 -24Z', rouge) + dot(0, -26.5, 1.6, rouge),
  pearl: () =>
    dot(0, -21, 3, '#fff7e6', { stroke: gold.dark, 'stroke-width': 0.8 }) +
    dot(-7, -19.5, 1.5, rouge) +
    dot(7, -19.5, 1.5, rouge),
  mole: () => dot(17, 33, 1.7, '#5a2a1e'),
  freckles: (skin) =>
    both(
      [
        [8, 15],
        [14, 20],
        [20, 16],
        [25, 21],
        [31, 17],
        [19, 24],
      ]
        .map(([x, y], i) => dot(x!, y!, 1.5 - (i % 2) * 0.3, mix(skin, '#a5573d', 0.72)))
        .join(''),
    ),
  dimples: (skin) => both(brush('20.5 38 23 41 21.5 44.5', 2.6, mix(skin, '#a5573d', 0.7), 1, 0.3, 0.2)),
  scar: (skin) =>
    brush('-31 -10 -27 4 -29 20 -24 30', 3, mix(skin, '#a03c34', 0.7), 0.9, 0.3, 0.05) +
    line('M-32 2l7 -2M-32 12l7 -1M-31 21l7 -3', mix(skin, '#a03c34', 0.6), 1.3),
  patch: () =>
    line('M-44 -16L30 -42M-34 14L-44 24', ink.deep, 3.4) +
    path('M-35 -8Q-20 -17 -7 -7Q-6 14 -20 19Q-35 14 -35 -8Z', ink.dark, { stroke: ink.deep, 'stroke-width': 1.6 }) +
    brush('-31 -4 -22 -9 -12 -5', 2.4, ink.light, 0.6),
  // Scars of incense from a monk's vows.
  vows: () =>
    [-10, 0, 10]
      .map((x) => [-45, -55].map((y) => dot(x, y + Math.abs(x) * 0.12, 2, '#a8664e', { opacity: 0.8 })).join(''))
      .join(''),
  /** A smudge where a brush or a sooty finger went. */
  ink: () => brush('18 22 25 26 33 25', 6, ink.dark, 0.75, 0.4, 0.1) + dot(15, 17, 2, ink.dark, { opacity: 0.7 }),
  /** An actor's rouge, from the eyes to the temples. */
  stage: () =>
    both(
      brush('8 -6 22 -10 40 -20', 15, ramps.rose.mid, 0.55, 0.3, 0.05) + brush('9 -3 20 -8 34 -16', 4, ink.dark, 0.9, 0.3, 0.02),
    ),
  spectacles: () =>
    both(
      dot(20, 6, 14, '#ffffff', { 'fill-opacity': 0.18, stroke: ink.dark, 'stroke-width': 2.2 }) +
        line('M34 3L43 0', ink.dark, 2),
    ) + line('M-6 4Q0 0 6 4', ink.dark, 2.2),
  grass: () => brush('4 41 26 44 46 34 58 40', 3, ramps.moss.dark, 1, 0.6, 0.1),
  /** A cracked mask over brow and cheeks. */
  bronze: () =>
    path(
      'M-42 -22Q0 -44 42 -22C44 4 38 20 24 26L8 20L0 28L-8 20L-24 26C-38 20 -44 4 -42 -22ZM-32 5Q-20 -7 -8 5Q-20 16 -32 5ZM32 5Q20 -7 8 5Q20 16 32 5Z',
      gilt(60),
      {
        ...giltEdge,
        'fill-rule': 'evenodd',
      },
    ) + line('M14 -34L8 -20L16 -12L9 -2', gold.deep, 1.8),
  /** A veil that hides the face below the eyes. */
  veil: () =>
    piece('M-45 12Q-20 22 0 16Q20 22 45 12C46 48 28 78 0 98C-28 78 -46 48 -45 12Z', ink, 80, 2) +
    ['-26 26 -22 56 -6 86', '2 24 3 56 0 90', '27 26 22 56 8 84'].map((fold) => brush(fold, 4, ink.deep, 0.5)).join('') +
    line('M-45 13Q-20 23 0 17Q20 23 45 13', gold.mid, 3),
  /** A paper charm on the forehead, which holds the living dead back. */
  talisman: () =>
    path('M-13 -58H13L14 20L6 16L0 22L-7 16L-14 20Z', linear([gold.light, gold.mid], 80), {
      stroke: gold.deep,
      'stroke-width': 1.8,
    }) + line('M0 -50V-42M-7 -42H7M-6 -34H6V-24H-6ZM0 -34V-8M-7 -14Q0 -4 7 -14M0 -4V10', rouge, 2.2),
  rosy: () => both(dot(27, 22, 10, ramps.rose.mid, { opacity: 0.5 })),
  warpaint: () => both(line('M14 22L34 17M16 28L33 24', rouge, 3.4, { opacity: 0.85 })),
  // The painted face of the stage: white and black round the eyes, a golden flame between them.
  opera: () =>
    both(
      path('M4 2C8 -12 22 -16 38 -26C42 -8 40 12 27 17C14 18 6 14 4 2Z', '#fffaf0') +
        path('M5 -6C12 -24 28 -30 42 -46C42 -30 34 -18 20 -13C14 -11 9 -9 5 -6Z', '#241715') +
        path('M9 19C16 24 27 24 33 18C34 32 24 40 15 36C18 30 14 24 9 19Z', '#fffaf0', { opacity: 0.9 }),
    ) + golden('M0 -50C8 -40 7 -28 0 -20C-7 -28 -8 -40 0 -50Z'),
};

export const mark = (kind: Mark, skin: string) => (kind === 'none' ? '' : marks[kind](skin));
