import { Chance } from '../chance.ts';
import { mix, ramps } from '../palette.ts';
import { blur, group, line, linear, move, n, oval, path } from '../svg.ts';

const { gold, moss, sandal } = ramps;
const [stalk, leaf] = [mix(moss.dark, gold.dark, 0.5), mix(moss.mid, gold.mid, 0.45)];
const [lit, dim, rim] = [mix(gold.light, gold.mid, 0.35), mix(gold.mid, gold.dark, 0.25), mix(gold.dark, gold.mid, 0.2)];

/** The outline of a grain that points along `turn`. */
const grain = (x: number, y: number, turn: number, long: number): string => {
  const [dx, dy] = [(Math.cos(turn) * long) / 2, (Math.sin(turn) * long) / 2];
  const arc = `A${n(long / 2)} ${n(long / 4.4)} ${n((turn * 180) / Math.PI)} 1 1`;
  return `M${n(x - dx)} ${n(y - dy)}${arc} ${n(x + dx)} ${n(y + dy)}${arc} ${n(x - dx)} ${n(y - dy)}Z`;
};

/** An ear that bends over by its weight: it hangs from (x, y), by `way` to the left (-1) or to the right (1). */
function ear(chance: Chance, x: number, y: number, way: number, size: number): string {
  const { between } = chance;
  const [reach, fall] = [way * size * between(0.34, 0.5), size * between(0.62, 0.8)];
  const at = (t: number) =>
    [x + reach * (1 - (1 - t) ** 2), y - size * 0.16 * Math.sin(t * Math.PI * 0.8) + fall * t * t] as const;
  const grains = [-1, 1].map((side) =>
    Array.from({ length: 6 }, (_, i) => {
      const t = 0.16 + i * 0.165;
      const [gx, gy] = at(t);
      const out = size * (0.035 + 0.05 * Math.sin(t * Math.PI) + between(0, 0.03));
      const turn = Math.PI / 2 - side * between(0.25, 0.75) - way * 0.3 * (1 - t);
      return grain(gx + side * out, gy + between(0, size * 0.05), turn, size * 0.22);
    }).join(''),
  );
  const edge = { stroke: rim, 'stroke-width': size * 0.014 };
  return (
    line(`M${[0, 0.35, 0.7, 1].map((t) => at(t).map(n).join(' ')).join('L')}`, stalk, size * 0.03) +
    path(grains[1]!, dim, edge) +
    path(grains[0]!, lit, edge)
  );
}

/** A plant with its foot at (x, y). */
function plant(chance: Chance, x: number, y: number, tall: number): string {
  const { between } = chance;
  const leaves = [-0.34, 0.3].map((lean) => {
    const [tx, ty] = [x + lean * tall * between(0.8, 1.1), y - tall * between(0.5, 0.86)];
    const [foot, bow] = [y - tall * 0.1, ty - tall * 0.16];
    return `M${n(x - 2)} ${n(foot)}Q${n(x + lean * tall * 0.2)} ${n(bow)} ${n(tx)} ${n(ty)}Q${n(x + lean * tall * 0.34)} ${n(bow + tall * 0.14)} ${n(x + 3)} ${n(foot)}Z`;
  });
  const stems = [-0.2, 0.02, 0.19].map((lean) => {
    const [tx, ty] = [x + (lean + between(-0.06, 0.06)) * tall, y - tall * between(0.8, 0.98)];
    return {
      stem: `M${n(x + lean * 14)} ${n(y)}Q${n(x + lean * tall * 0.4)} ${n(y - tall * 0.5)} ${n(tx)} ${n(ty)}`,
      hanging: ear(chance, tx, ty, lean < 0 ? -1 : 1, tall * 0.46),
    };
  });
  return (
    line(stems.map(({ stem }) => stem).join(''), stalk, tall * 0.016) +
    path(leaves.join(''), leaf, { stroke: stalk, 'stroke-width': tall * 0.006 }) +
    stems.map(({ hanging }) => hanging).join('')
  );
}

/** Ripe rice in rows, the nearest last; (0, 0) is the upper left corner of the ground that it covers. */
export function standingRice(width: number, depth: number, tall: number, seed: string): string {
  const chance = new Chance(seed);
  const [rows, count] = [Math.round(depth / (tall * 0.4)), Math.round(width / (tall * 0.25))];
  return Array.from({ length: rows * count }, (_, i) => {
    const [row, place] = [Math.floor(i / count), i % count];
    const x = ((place + 0.5 + chance.between(-0.3, 0.3)) * width) / count;
    return plant(chance, x, ((row + 1) * depth) / rows + chance.between(-4, 4), tall * chance.between(0.92, 1.06));
  }).join('');
}

/** What the sickle leaves, in rows as they were planted. */
export function stubble(width: number, depth: number, seed: string): string {
  const chance = new Chance(seed);
  const rows = Math.round(depth / 62);
  const tufts = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: Math.round(width / 90) }, (_, i) => {
      const [x, y] = [
        (i + 0.25 + (row % 2) / 2) * 90 + chance.between(-12, 12),
        ((row + 0.6) * depth) / rows + chance.between(-4, 4),
      ];
      return [-12, -4, 4, 12].map((a) => `M${n(x + a * 0.5)} ${n(y)}L${n(x + a)} ${n(y - chance.between(16, 26))}`).join('');
    }).join(''),
  ).join('');
  return line(tufts, mix(gold.dark, moss.dark, 0.3), 4, { opacity: 0.7 });
}

/** A bundle of cut rice on its foot, tied in the middle; the ears nod outwards. */
export function riceSheaf(x: number, y: number, tall: number, seed: string): string {
  const chance = new Chance(`sheaf ${seed}`);
  /** A point of the bundle, by its share of the height. */
  const at = (across: number, up: number) => `${n(x + across * tall)} ${n(y - up * tall)}`;
  const straws = Array.from({ length: 15 }, (_, i) => {
    const k = i / 7 - 1;
    return `M${at(k * 0.2, 0.01)}Q${at(k * 0.05, 0.3)} ${at(k * 0.09, 0.46)}L${at(k * 0.22, 0.9)}`;
  });
  const edge = { stroke: gold.deep, 'stroke-width': tall * 0.008, 'stroke-linejoin': 'round' };
  // Those in the middle hang before the others.
  const ears = Array.from({ length: 24 }, (_, i) => {
    const k = (i % 2 ? 1 : -1) * (1 - Math.floor(i / 2) / 11);
    return ear(chance, x + k * tall * 0.2, y - tall * (1.02 - k * k * 0.16 - (i % 3) * 0.05), k * 1.2, tall * 0.36);
  });
  return (
    oval(x + tall * 0.03, y, tall * 0.28, tall * 0.05, '#1d0f0b', { opacity: 0.35 }) +
    path(
      `M${at(-0.22, 0)}Q${at(-0.06, 0.3)} ${at(-0.1, 0.46)}L${at(-0.22, 0.9)}H${n(x + tall * 0.22)}L${at(0.1, 0.46)}Q${at(0.06, 0.3)} ${at(0.22, 0)}Q${at(0, -0.05)} ${at(-0.22, 0)}Z`,
      linear([leaf, gold.mid, gold.dark]),
      edge,
    ) +
    line(straws.join(''), gold.dark, tall * 0.008, { opacity: 0.8 }) +
    ears.join('') +
    path(
      `M${at(-0.11, 0.5)}Q${at(0, 0.46)} ${at(0.11, 0.5)}L${at(0.11, 0.43)}Q${at(0, 0.39)} ${at(-0.11, 0.43)}Z`,
      linear([ramps.cinnabar.light, ramps.cinnabar.dark]),
      edge,
    )
  );
}

/** Rice straw that has been threshed, heaped round a pole; (x, y) is the middle of its foot. */
export const haystack = (x: number, y: number, size: number) => {
  const chance = new Chance('haystack');
  const heap = 'M-58 0C-62 -44 -40 -84 -8 -112H8C40 -84 62 -44 58 0Q0 12 -58 0Z';
  /** Straws hang from the pole outwards; each layer lies over the ends of the one below. */
  const layer = (from: number, to: number, count: number) =>
    Array.from({ length: count }, (_, i) => {
      const k = (i / (count - 1)) * 2 - 1;
      const [top, end] = [from + chance.between(-4, 4), to + chance.between(-5, 5) + 9 * (1 - k * k)];
      const wide = (at: number) => 60 * (1 - (-at / 122) ** 1.7) ** 0.75;
      return `M${n(k * wide(top) * 0.94)} ${n(top)}Q${n(k * wide((top + end) / 2) * 1.02)} ${n((top + end) / 2)} ${n(k * wide(Math.min(0, end)) * 1.03)} ${n(end)}`;
    }).join('');
  const layers = [
    [-44, 2, 36],
    [-76, -34, 29],
    [-106, -66, 19],
  ] as const;
  return move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(4, 3, 68, 11, '#1d0f0b', { opacity: 0.35 }),
      line('M0 -100V-134', sandal.deep, 8) + line('M0 -100V-134', sandal.light, 3.6),
      path(heap, linear([gold.mid, mix(gold.mid, gold.dark, 0.6)], 30), { stroke: gold.deep, 'stroke-width': 2.6 }),
      layers
        .map(([from, to, count]) => {
          const straws = layer(from, to, count);
          return (
            line(straws, gold.deep, 5.4) +
            line(straws, mix(gold.mid, gold.dark, 0.14), 3.6) +
            line(straws, gold.light, 1.1, { opacity: 0.8 })
          );
        })
        .join(''),
      path('M-15 -104Q0 -124 15 -104Q0 -96 -15 -104Z', sandal.light, { stroke: gold.deep, 'stroke-width': 2.4 }),
      blur(7, path('M20 -96C58 -60 62 -20 56 4H18Q44 -40 20 -96Z', gold.deep, { opacity: 0.35 })),
    ),
  );
};
