import { smooth } from '../brush.ts';
import { Chance } from '../chance.ts';
import { mix, ramps } from '../palette.ts';
import { blur, box, clip, fade, group, line, linear, move, n, oval, path, type Point } from '../svg.ts';
import { mountains, tree, type Tree } from './land.ts';

export interface Soil {
  base: readonly string[];
  patches: readonly string[];
  grass: string;
}

const meadow: Soil = {
  base: ['#bcc88c', '#aebd76', '#c3bd7c'],
  patches: ['#c9c684', '#9fb56c', '#e0d29a', '#86a361', '#b6c07a'],
  grass: ramps.moss.dark,
};

/** Painted ground of a map: fields in soft patches, never one flat green. A wide map may be painted strip by strip. */
export function country(
  width: number,
  height: number,
  seed: string,
  [left, right]: readonly [number, number] = [0, width],
  { base, patches: colours, grass }: Soil = meadow,
): string {
  const chance = new Chance(seed);
  const patches = Array.from({ length: Math.round((46 * width) / 1080) }, () => {
    const [x, y, reach] = [chance.between(0, width), chance.between(0, height), chance.between(70, 210)];
    const patch = oval(x, y, reach, chance.between(30, 90), chance.pick(colours), { opacity: chance.between(0.25, 0.6) });
    return x + reach + 48 > left && x - reach - 48 < right ? patch : '';
  });
  const tufts = Array.from({ length: 320 }, () => {
    const [x, y] = [chance.between(0, width), chance.between(0, height)];
    return `M${n(x)} ${n(y)}l-3 -7M${n(x + 3)} ${n(y)}v-9M${n(x + 6)} ${n(y)}l3 -7`;
  }).join('');
  return box(0, 0, width, height, 0, linear(base)) + blur(16, ...patches) + line(tufts, grass, 1.5, { opacity: 0.4 });
}

const course = (points: readonly Point[]) =>
  'M' +
  smooth(points, 14)
    .map(([x, y]) => `${n(x)} ${n(y)}`)
    .join('L');

type River = readonly [points: readonly Point[], width: number, seed: string];

/** The layers of a river, from its banks to the light on its water. Its width changes along its course, or it would look like a road. */
function layers([points, width, seed]: River): readonly string[] {
  const chance = new Chance(seed);
  const [a, b] = [chance.between(0, 6), chance.between(0, 6)];
  const spine = smooth(points, 14);
  const bank = (share: number) => {
    const offset = (side: number) =>
      spine.map(([x, y], i): Point => {
        const [[px, py], [qx, qy]] = [spine[Math.max(0, i - 1)]!, spine[Math.min(spine.length - 1, i + 1)]!];
        const long = Math.hypot(qx - px, qy - py) || 1;
        const half =
          (width / 2) * (0.78 + (0.5 * i) / spine.length + 0.17 * Math.sin(i * 0.31 + a) + 0.1 * Math.sin(i * 0.83 * side + b)) +
          share;
        return [x - ((qy - py) / long) * half * side, y + ((qx - px) / long) * half * side];
      });
    return 'M' + [...offset(1), ...offset(-1).reverse()].map(([x, y]) => `${n(x)} ${n(y)}`).join('L') + 'Z';
  };
  const ripples = spine
    .filter((_, i) => i % 2 === 0)
    .map(([x, y]) => {
      const [rx, ry, w] = [x + chance.between(-0.3, 0.3) * width, y + chance.between(-8, 8), chance.between(14, 32)];
      return line(`M${n(rx - w / 2)} ${n(ry)}q${n(w / 4)} -4 ${n(w / 2)} 0t${n(w / 2)} 0`, '#f2fbf4', 1.8, {
        opacity: chance.between(0.35, 0.75),
      });
    });
  return [
    path(bank(13), '#7f8f4e', { opacity: 0.45 }),
    path(bank(8), '#e7d9a6'),
    path(bank(2), '#3f7f8a'),
    path(bank(-3), linear(['#a9d3cf', '#74b0b2', '#5a9ba2'])),
    path(bank(-width * 0.24), '#b9dfd8', { opacity: 0.32 }),
    ripples.join(''),
  ];
}

/** Rivers of one country: all banks lie below all water, so that they flow into one another. */
export function rivers(all: readonly River[]): string {
  const painted = all.map(layers);
  return painted[0]!.map((_, i) => painted.map((river) => river[i]).join('')).join('');
}

export const river = (...one: River): string => rivers([one]);

/** Beaten earth tracks; all rims lie below all surfaces, so that crossings join. */
export function tracks(
  ways: readonly (readonly Point[])[],
  width: number,
  [rim, earth, middle]: readonly [string, string, string] = ['#94854f', '#e6d6a6', '#f3e8c6'],
): string {
  const lines = ways.map(course);
  return (
    lines.map((d) => line(d, rim, width + 5, { opacity: 0.5 })).join('') +
    lines.map((d) => line(d, earth, width)).join('') +
    lines.map((d) => line(d, middle, width * 0.45, { opacity: 0.7 })).join('')
  );
}

export const hill = (x: number, y: number, width: number, height: number, seed: string, colour = '#6d9a92', mist = '#c3cb92') =>
  move(x - width / 2, y, mountains({ seed, width, height, colour, mist, peaks: 2, rough: 0.12, texture: 0.36 }));

/** A grassy rise, lit from the left. It hides what lies behind it, and its foot is the ground's own colour. */
export const knoll = (x: number, y: number, width: number, height: number, colour: string, ground: string) => {
  const outline = 'M-100 0C-66 -12 -48 -74 -12 -92C6 -100 22 -92 36 -74C56 -48 70 -14 100 0Q0 10 -100 0Z';
  return group(
    `translate(${n(x)} ${n(y)}) scale(${n(width / 200)} ${n(height / 100)})`,
    path(outline, linear([mix(colour, '#fff6df', 0.28), mix(colour, ground, 0.4), ground])),
    path(
      'M-4 -95C6 -100 22 -92 36 -74C56 -48 70 -14 100 0Q60 5 30 5C50 -26 6 -60 -4 -95Z',
      linear([
        [0, colour, 0.9],
        [1, colour, 0],
      ]),
    ),
  );
};

export function grove(
  x: number,
  y: number,
  spread: number,
  count: number,
  kinds: readonly Tree[],
  seed: string,
  scale = 1,
): string {
  const chance = new Chance(seed);
  return Array.from({ length: count }, () => ({
    x: x + chance.between(-spread, spread),
    y: y + chance.between(-spread, spread) * 0.42,
    kind: chance.pick(kinds),
    size: chance.between(64, 96) * scale,
  }))
    .sort((a, b) => a.y - b.y)
    .map((t, i) => tree(t.kind, t.x, t.y, t.size, `${seed}${i}`))
    .join('');
}

/** Arched stone bridge laid across a river that runs down the map. */
export const bridge = (x: number, y: number, width: number, turn = 0) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${n(width / 200)})`,
    oval(0, 22, 92, 14, '#24535d', { opacity: 0.5 }),
    path('M-104 18Q0 -46 104 18L104 34Q70 6 44 4V26Q0 -18 -44 26V4Q-70 6 -104 34Z', linear(['#e9e0c6', '#a99f86']), {
      stroke: '#5f5a48',
      'stroke-width': 2.6,
    }),
    path('M-100 6Q0 -58 100 6L104 18Q0 -46 -104 18Z', '#f6eed6', { stroke: '#5f5a48', 'stroke-width': 2.2 }),
    line([-80, -48, -16, 16, 48, 80].map((a) => `M${a} ${n(-25 + a * a * 0.0049)}v-17`).join(''), '#8c8470', 5),
    line('M-92 -4Q0 -66 92 -4', '#8c8470', 4),
  );

export const boat = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(0, 6, 52, 7, '#24535d', { opacity: 0.5 }),
      line('M4 -6V-82', ramps.sandal.deep, 4),
      path('M6 -78Q46 -64 40 -16L6 -14Z', linear(['#fff6df', ramps.paper.dark]), {
        stroke: ramps.sandal.dark,
        'stroke-width': 2,
      }),
      line('M7 -62L34 -56M7 -46L41 -42M7 -30L41 -28', ramps.sandal.mid, 2),
      path('M-52 -14Q0 4 52 -14L40 8H-38Z', linear([ramps.sandal.light, ramps.sandal.deep]), {
        stroke: ramps.sandal.deep,
        'stroke-width': 2.2,
      }),
      path('M-34 -10V-26Q-18 -36 -4 -26V-6Z', linear([ramps.sandal.mid, ramps.sandal.dark]), {
        stroke: ramps.sandal.deep,
        'stroke-width': 2,
      }),
    ),
  );

export const field = (x: number, y: number, scale: number) =>
  move(
    x,
    y,
    group(
      `scale(${scale}) skewX(-18)`,
      clip(
        box(0, 0, 170, 74, 6, '#000'),
        [0, 1, 2].map((i) => box(i * 57, 0, 55, 74, 0, ['#dcb65a', '#a6b95e', '#e6cd7c'][i]!)).join(''),
        fade(
          0.6,
          line(
            Array.from({ length: 10 }, (_, i) => `M0 ${4 + i * 7.6}H170`).join(''),
            mix(ramps.gold.dark, ramps.moss.dark, 0.5),
            1.6,
          ),
        ),
      ),
      box(0, 0, 170, 74, 6, 'none', { stroke: '#7f7a45', 'stroke-width': 2.4 }),
    ),
  );
