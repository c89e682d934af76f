import { Chance } from '../chance.ts';
import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { box, dot, group, line, linear, move, n, oval, path, radial } from '../svg.ts';
import { mountains } from './land.ts';

const { cinnabar, gold, indigo, jade, moss, paper, sandal } = ramps;
export const edge = { stroke: sandal.deep, 'stroke-width': 2.4 };
/** Where a thing of this width stands. */
export const shade = (width: number) =>
  oval(width * 0.04, 2, width * 0.54, Math.max(7, width * 0.05), '#1d0f0b', { opacity: 0.36 });

export type Stock = 'books' | 'jars' | 'scrolls' | 'medicine';

const stock: Record<Stock, (width: number, height: number, chance: Chance) => string> = {
  /** Thread-bound books lie flat, in cases of cloth with their titles hanging out. */
  books: (width, height, chance) => {
    const count = Math.max(1, Math.round(width / 84));
    const [step, thick] = [width / count, Math.min(20, height / 4.2)];
    return Array.from({ length: count }, (_, i) => {
      const ramp = ramps[chance.pick<RampName>(['indigo', 'indigo', 'cinnabar', 'jade', 'sandal'])];
      const cases = Math.max(1, Math.floor((height * chance.between(0.6, 1)) / thick));
      return Array.from({ length: cases }, (_, k) =>
        move(
          i * step + 6 + chance.between(-3, 3),
          height - (k + 1) * thick,
          box(0, 0, step - 12, thick, 2, linear([ramp.mid, ramp.dark]), { stroke: ramp.deep, 'stroke-width': 1.4 }),
          box(5, thick * 0.2, step - 22, thick * 0.6, 0, linear([paper.light, paper.dark])),
          line(`M5 ${n(thick * 0.4)}H${n(step - 17)}M5 ${n(thick * 0.6)}H${n(step - 17)}`, paper.deep, 0.8),
          box(step * 0.56, thick * 0.4, 7, thick * 0.56, 1, k % 2 ? gold.mid : cinnabar.light),
        ),
      ).join('');
    }).join('');
  },
  jars: (width, height, chance) =>
    Array.from({ length: Math.floor(width / 44) }, (_, i) => {
      const ramp = ramps[chance.pick<RampName>(['indigo', 'sandal', 'jade', 'cinnabar', 'silver'])];
      const h = height * chance.between(0.6, 0.86);
      return group(
        `translate(${n(24 + i * 44)} ${height}) scale(${n(h / 60)})`,
        path('M-17 0C-26 -14 -20 -40 -9 -46V-54H9V-46C20 -40 26 -14 17 0Z', linear([ramp.light, ramp.mid, ramp.dark], 20), {
          stroke: ramp.deep,
          'stroke-width': 1.8,
        }),
        path('M-12 -53H12L8 -61H-8Z', cinnabar.mid, { stroke: cinnabar.deep, 'stroke-width': 1.4 }),
        box(-8, -32, 16, 16, 1, paper.light, { stroke: ramp.deep, 'stroke-width': 1 }),
      );
    }).join(''),
  scrolls: (width, height, chance) =>
    Array.from({ length: Math.floor(width / 26) * 2 }, (_, i) => {
      const count = Math.floor(width / 26);
      const [x, y] = [16 + (i % count) * 26 + (i < count ? 0 : 13), height - (i < count ? 11 : 32)];
      return x > width - 14
        ? ''
        : dot(x, y, 11.5, linear([paper.light, paper.dark], 60), { stroke: paper.deep, 'stroke-width': 1.4 }) +
            dot(x, y, 4, chance.pick([cinnabar.mid, sandal.mid, indigo.mid]));
    }).join(''),
  medicine: (width, height) =>
    Array.from({ length: Math.floor(width / 46) * 2 }, (_, i) => {
      const count = Math.floor(width / 46);
      const [w, h] = [width / count, height / 2];
      return (
        box((i % count) * w + 2, Math.floor(i / count) * h + 2, w - 4, h - 4, 2, linear([sandal.light, sandal.mid]), {
          stroke: sandal.deep,
          'stroke-width': 1.8,
        }) +
        dot((i % count) * w + w / 2, Math.floor(i / count) * h + h * 0.6, 3.6, gold.mid, {
          stroke: gold.deep,
          'stroke-width': 1.2,
        })
      );
    }).join(''),
};

/** A tall open cupboard; (x, y) is the middle of its foot. */
export function shelves(x: number, y: number, width: number, height: number, what: Stock, seed: string, rows = 4): string {
  const chance = new Chance(seed);
  const row = (height - 46) / rows;
  return move(
    x - width / 2,
    y,
    move(width / 2, 0, shade(width)),
    box(0, -height, width, height - 12, 4, linear([mix(sandal.deep, '#120a08', 0.3), sandal.deep])),
    Array.from({ length: rows }, (_, i) =>
      move(
        14,
        -height + 20 + i * row,
        stock[what](width - 28, row - 12, chance),
        box(-6, row - 12, width - 16, 10, 2, linear([sandal.light, sandal.mid, sandal.dark]), {
          stroke: sandal.deep,
          'stroke-width': 1.8,
        }),
      ),
    ).join(''),
    box(0, -height, 14, height, 3, linear([sandal.light, sandal.mid, sandal.dark], 0), edge),
    box(width - 14, -height, 14, height, 3, linear([sandal.mid, sandal.dark], 0), edge),
    box(-10, -height - 12, width + 20, 22, 5, linear([sandal.light, sandal.mid]), edge),
    line(`M${width * 0.2} ${-height - 1}H${width * 0.8}`, gold.mid, 2.4),
  );
}

/** A table seen from slightly above, with whatever stands on it drawn from the middle of its top. */
export const table = (x: number, y: number, width: number, tall: number, ...upon: string[]) =>
  move(
    x,
    y,
    shade(width),
    [-1, 1]
      .map((side) =>
        box(side * (width / 2 - 26) - 8, -tall + 10, 16, tall - 8, 3, linear([sandal.light, sandal.mid, sandal.dark], 0), edge),
      )
      .join(''),
    box(-width / 2 + 12, -tall + 12, width - 24, 22, 3, linear([sandal.mid, sandal.dark]), edge),
    line(`M${-width / 2 + 30} ${-tall + 24}H${width / 2 - 30}`, gold.dark, 2, { 'stroke-dasharray': '20 8' }),
    path(
      `M${-width / 2 + 20} ${-tall - 22}H${width / 2 - 20}L${width / 2 + 6} ${-tall + 8}H${-width / 2 - 6}Z`,
      linear([lighten(sandal.light, 0.25), sandal.light, sandal.mid]),
      edge,
    ),
    box(-width / 2 - 6, -tall + 7, width + 12, 9, 3, linear([sandal.mid, sandal.dark]), edge),
    move(0, -tall - 6, ...upon),
  );

/** A round table with a cloth, as for a feast. */
export const roundTable = (x: number, y: number, width: number, tone: RampName, ...upon: string[]) => {
  const ramp = ramps[tone];
  const r = width / 2;
  return move(
    x,
    y,
    shade(width * 0.9),
    path(
      `M${-r} ${-r * 0.62}V${-r * 0.16}Q${-r * 0.7} ${r * 0.1} 0 ${r * 0.12}Q${r * 0.7} ${r * 0.1} ${r} ${-r * 0.16}V${-r * 0.62}Z`,
      linear([ramp.dark, ramp.mid, ramp.dark], 0),
      { stroke: ramp.deep, 'stroke-width': 2.4 },
    ),
    line(
      Array.from(
        { length: 7 },
        (_, i) => `M${n((i - 3) * r * 0.27)} ${n(-r * 0.4)}V${n(r * 0.08 - Math.abs(i - 3) * r * 0.05)}`,
      ).join(''),
      ramp.deep,
      2,
      { opacity: 0.5 },
    ),
    oval(0, -r * 0.62, r, r * 0.34, linear([lighten(ramp.mid, 0.25), ramp.mid]), { stroke: ramp.deep, 'stroke-width': 2.4 }),
    oval(0, -r * 0.62, r * 0.92, r * 0.3, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }),
    move(0, -r * 0.62, ...upon),
  );
};

export const stool = (x: number, y: number, size: number, tone: RampName = 'cinnabar') =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      shade(90),
      path(
        'M-40 -64C-52 -40 -52 -22 -38 0Q0 12 38 0C52 -22 52 -40 40 -64Z',
        linear([ramps.indigo.light, '#ffffff', ramps.indigo.mid], 0),
        { stroke: indigo.deep, 'stroke-width': 2.4 },
      ),
      line('M-46 -46Q0 -34 46 -46M-44 -16Q0 -4 44 -16', indigo.mid, 3),
      oval(0, -64, 41, 13, linear([ramps[tone].light, ramps[tone].mid]), { stroke: ramps[tone].deep, 'stroke-width': 2.4 }),
    ),
  );

/** A hanging scroll: a red sun over mountains in mist, and the painter's seal. */
export const hangingScroll = (x: number, y: number, width: number, height: number) => {
  const [wide, top] = [width - 18, height * 0.12];
  const range = (foot: number, tall: number, peaks: number, colour: string) => {
    const seed = `scroll ${peaks}`;
    return move(
      9 - width / 2,
      height * foot,
      mountains({ seed, width: wide, height: height * tall, colour, mist: '#f3e6c3', peaks }),
    );
  };
  return move(
    x,
    y,
    box(-width / 2 - 10, -8, width + 20, 13, 6, linear([sandal.light, sandal.dark]), edge),
    box(-width / 2, 4, width, height, 2, linear([jade.dark, mix(jade.dark, jade.deep, 0.5)]), {
      stroke: jade.deep,
      'stroke-width': 1.8,
    }),
    box(-wide / 2, top, wide, height * 0.78, 1, linear(['#fbf1d6', '#ecd9ae'])),
    dot(wide * 0.26, height * 0.24, wide * 0.09, cinnabar.mid),
    range(0.52, 0.22, 4, indigo.light),
    range(0.72, 0.3, 3, indigo.dark),
    box(wide * 0.26, height * 0.79, width * 0.11, width * 0.11, 1, cinnabar.mid),
    box(-wide / 2, top, wide, height * 0.78, 1, 'none', { stroke: gold.mid, 'stroke-width': 1.6 }),
    box(-width / 2 - 12, height, width + 24, 15, 7, linear([sandal.light, sandal.dark]), edge),
  );
};

/** Potted orchids, bamboo or a dwarf pine on a stand. */
export const potted = (x: number, y: number, size: number, kind: 'pine' | 'orchid' = 'pine') =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      shade(70),
      kind === 'orchid'
        ? line(
            'M0 -46C-8 -70 -30 -84 -44 -82M0 -46C-2 -76 -12 -96 -22 -104M0 -46C4 -76 16 -94 28 -100M0 -46C10 -68 30 -78 46 -74M0 -46C14 -60 34 -62 48 -54M0 -46C-14 -58 -34 -62 -50 -54',
            jade.deep,
            6,
          ) +
            line(
              'M0 -46C-8 -70 -30 -84 -44 -82M0 -46C-2 -76 -12 -96 -22 -104M0 -46C4 -76 16 -94 28 -100M0 -46C10 -68 30 -78 46 -74M0 -46C14 -60 34 -62 48 -54M0 -46C-14 -58 -34 -62 -50 -54',
              moss.mid,
              3,
            ) +
            [
              [-24, -92],
              [14, -104],
              [34, -88],
            ]
              .map(([a, b]) => dot(a!, b!, 5, ramps.plum.light, { stroke: ramps.plum.dark, 'stroke-width': 1.4 }))
              .join('')
        : line('M0 -44C-10 -60 14 -70 2 -88M2 -66C18 -70 24 -78 34 -80', sandal.deep, 7) +
            [
              [-14, -92, 22],
              [30, -82, 20],
              [4, -106, 20],
            ]
              .map(([a, b, r]) =>
                path(
                  `M${a! - r!} ${b! + 4}Q${a} ${b! - r!} ${a! + r!} ${b! + 4}Q${a} ${b! + 12} ${a! - r!} ${b! + 4}Z`,
                  linear([moss.mid, jade.dark, jade.deep]),
                  { stroke: jade.deep, 'stroke-width': 1.6 },
                ),
              )
              .join(''),
      path('M-36 -46H36L28 -18H-28Z', linear([indigo.light, '#ffffff', indigo.mid], 0), {
        stroke: indigo.deep,
        'stroke-width': 2.2,
      }),
      box(-40, -52, 80, 9, 4, '#ffffff', { stroke: indigo.deep, 'stroke-width': 2 }),
      box(-36, -18, 72, 7, 2, sandal.mid, edge),
      line('M-30 -12V0M30 -12V0M0 -12V0', sandal.deep, 6),
    ),
  );

/** Dishes of a feast, drawn on a table's top. */
export function dishes(width: number, count: number, seed: string): string {
  const chance = new Chance(seed);
  const foods = ['#d9703a', '#a5431f', '#e2b04a', '#839a58', '#e8958c', '#fff0b8'];
  return Array.from({ length: count }, (_, i) => {
    const turn = (i / count) * Math.PI * 2 + 0.3;
    const [x, y] = [Math.cos(turn) * width * 0.36, Math.sin(turn) * width * 0.1];
    return move(
      x,
      y,
      oval(0, 0, width * 0.1, width * 0.036, linear(['#ffffff', indigo.light]), { stroke: indigo.dark, 'stroke-width': 1.8 }),
      path(
        `M${n(-width * 0.07)} ${n(-width * 0.006)}Q0 ${n(-width * 0.075)} ${n(width * 0.07)} ${n(-width * 0.006)}Q0 ${n(width * 0.02)} ${n(-width * 0.07)} ${n(-width * 0.006)}Z`,
        chance.pick(foods),
        { stroke: sandal.dark, 'stroke-width': 1.6 },
      ),
    );
  }).join('');
}

/** A tall candle on a stand of bronze, as it burns on feast days; (x, y) is its foot. */
export const candleStand = (x: number, y: number, tall: number) => {
  const bronze = { stroke: gold.deep, 'stroke-width': 2, 'stroke-linejoin': 'round' } as const;
  const metal = linear([gold.light, gold.mid, gold.dark], 10);
  return move(
    x,
    y,
    group(
      `scale(${n(tall / 200)})`,
      dot(
        0,
        -186,
        92,
        radial([
          [0, '#fff0b8', 0.85],
          [0.3, '#ffd27a', 0.4],
          [1, '#ffc861', 0],
        ]),
      ),
      shade(84),
      path('M-40 2C-34 -12 -14 -10 -8 -22H8C14 -10 34 -12 40 2L30 0Q0 -12 -30 0Z', metal, bronze),
      path('M-6 -20L-4 -44C-12 -48 -12 -58 -4 -62L-5 -84H5L4 -62C12 -58 12 -48 4 -44L6 -20Z', metal, bronze),
      path('M-27 -96Q0 -84 27 -96L16 -82Q0 -76 -16 -82Z', metal, bronze),
      oval(0, -96, 27, 6, gold.dark, bronze),
      path('M-11 -97V-166Q0 -172 11 -166V-97Q0 -92 -11 -97Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 0), {
        stroke: cinnabar.deep,
        'stroke-width': 2,
      }),
      line('M-10 -112Q4 -118 10 -128M-10 -130Q4 -136 10 -146', gold.mid, 3),
      path('M-11 -166Q0 -172 11 -166V-156Q8 -146 5 -156Q0 -160 -4 -154Q-8 -142 -11 -156Z', cinnabar.light, {
        stroke: cinnabar.deep,
        'stroke-width': 1.4,
      }),
      path('M0 -204C8 -192 10 -184 6 -177Q0 -170 -6 -177C-10 -184 -4 -192 0 -204Z', linear(['#fffbe6', gold.light, '#ffae4a']), {
        stroke: gold.dark,
        'stroke-width': 1.4,
      }),
    ),
  );
};
