/*
 * Turns casts, which are a cell size, a letter size and colours, into one PNG row per sign.
 * `digits` splits its string of signs, names each file prefix plus sign, and puts the drawing into
 * a function, so building the table draws nothing. The records it returns are spread into folders
 * and handed to `folders`.
 */
import { folders, type Row } from '../../kit/folder.ts';
import { letters } from '../../kit/lettering.ts';
import { ramps } from '../../kit/palette.ts';
import { linear, type Stop } from '../../kit/svg.ts';

const { cinnabar, gold, moss, sandal } = ramps;

interface Cast {
  width: number;
  height: number;
  /**
   * Besides the lettering, this scales the edge and a small push downwards: size 76 gives an edge
   * of 5.7 and a shift of 1.14.
   */
  size: number;
  fill: readonly Stop[];
  edge: string;
}

/** Digits that the client sets side by side; all signs of a cast have the same width, so that numbers never jump. */
const digits = (prefix: string, { width, height, size, fill, edge }: Cast, signs = '0123456789'): Record<string, Row> =>
  Object.fromEntries(
    [...signs].map((sign) => [
      `${prefix}${sign}.png`,
      [
        width,
        height,
        () =>
          letters(sign === '-' ? '−' : sign === 'x' ? '×' : sign, width / 2, height / 2 + size * 0.015, size, {
            face: 'heavy',
            fill: linear(fill),
            edge,
            edgeWidth: size * 0.075,
          }),
      ],
    ]),
  );

const golden = ['#fffbe6', gold.light, gold.mid, '#ffd98a'];
const blood = ['#fff3c4', '#ffc14d', cinnabar.light, cinnabar.mid];

/**
 * File names keep the typed sign, while `-` and `x` are drawn as true minus and multiplication
 * signs. Casts sharing a folder need different prefixes, or the later spread replaces the earlier
 * rows.
 */
export const numbers = folders({
  'def/assets/basic': {
    ...digits('num_boss_', { width: 66, height: 75, size: 76, fill: blood, edge: cinnabar.deep }, '0123456789-'),
    ...digits('yellow_light_', { width: 50, height: 68, size: 66, fill: golden, edge: sandal.deep }),
  },
  'def/assets/world/academy': digits('num_academy_', { width: 26, height: 38, size: 34, fill: golden, edge: sandal.deep }),
  'def/assets/world/yamun': {
    ...digits('ym_', { width: 26, height: 36, size: 34, fill: golden, edge: sandal.deep }),
    ...digits('ym_win_', { width: 65, height: 75, size: 76, fill: blood, edge: cinnabar.deep }, '0123456789x'),
  },
  'def/assets/children': digits(
    'gd_children_num_',
    { width: 37, height: 39, size: 38, fill: ['#f4ffd9', '#d5ee9a', moss.mid], edge: moss.deep },
    '0123456789+',
  ),
});
