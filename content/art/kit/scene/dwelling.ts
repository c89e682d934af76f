import { type RampName, ramps } from '../palette.ts';
import { box, group, line, linear, move, n, oval, path } from '../svg.ts';
import { gardenWall } from './court.ts';
import { type Hall, hall } from './hall.ts';

const { sandal } = ramps;
const plain = { depth: 100, bays: 3, paint: 'sandal', base: 8, steps: false } as const;

/** The kinds of houses. Each is 150 to 220 wide, and (0, 0) is the middle of its foot. */
const kinds: readonly ((tiles: RampName) => string)[] = [
  (tiles) => hall(0, 0, 1, { ...plain, width: 150, tiles }),
  // A long house of five bays.
  (tiles) => hall(0, 0, 1, { ...plain, width: 196, depth: 84, bays: 5, tiles }),
  // An upper floor for the guests.
  (tiles) => hall(0, 0, 1, { ...plain, width: 126, storeys: 2, tiles }),
  // A yard behind its wall.
  (tiles) =>
    hall(0, -44, 0.86, { ...plain, width: 170, tiles }) +
    gardenWall(-104, 16, 208, 42) +
    hall(0, 20, 0.5, { ...plain, width: 90, depth: 60, bays: 1, tiles: 'ink' }),
  // A house with an added wing.
  (tiles) =>
    hall(-36, -22, 0.92, { ...plain, width: 130, storeys: 2, tiles }) + hall(56, 8, 0.74, { ...plain, width: 120, tiles: 'ink' }),
  // A shop with its awning out.
  (tiles) =>
    hall(0, 0, 1, { ...plain, width: 150, tiles }) +
    path('M-66 -42H66L80 -16H-80Z', linear([ramps.cinnabar.light, ramps.cinnabar.dark]), {
      stroke: ramps.cinnabar.deep,
      'stroke-width': 3,
    }) +
    line('M-76 -14V22M76 -14V22', sandal.deep, 5),
];

/** One of six houses; (x, y) is the middle of its foot. */
export const dwelling = (kind: number, x: number, y: number, scale: number, tiles: Hall['tiles'] = 'ink') =>
  group(`translate(${n(x)} ${n(y)}) scale(${n(scale)})`, kinds[kind % kinds.length]!(tiles));

/** A well with its windlass. */
export const well = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(6, 2, 46, 10, '#1d0f0b', { opacity: 0.3 }),
      path('M-36 -26V-4Q0 12 36 -4V-26Z', linear(['#efe6cb', '#a99f86'], 0), { stroke: '#5f5a48', 'stroke-width': 3 }),
      oval(0, -26, 36, 11, '#f6eed6', { stroke: '#5f5a48', 'stroke-width': 3 }),
      oval(0, -26, 25, 7, '#24535d'),
      line('M-32 -18V-84M32 -18V-84M-42 -78H42', sandal.deep, 8),
      line('M-32 -18V-84M32 -18V-84M-42 -78H42', sandal.light, 3.4),
      line('M0 -76V-40', ramps.paper.dark, 3),
      box(-8, -46, 16, 15, 3, sandal.mid, { stroke: sandal.deep, 'stroke-width': 2.4 }),
    ),
  );
