import { Chance } from '../chance.ts';
import { letters } from '../lettering.ts';
import { lighten, ramps, type RampName } from '../palette.ts';
import { gilt } from '../surfaces.ts';
import { blur, box, dot, group, line, linear, move, n, oval, path, radial } from '../svg.ts';
import { edge, shade } from './furniture.ts';

/** What fills storehouses, barracks, courts and prisons. */
const { cinnabar, gold, paper, sandal, silver } = ramps;

/** A sack of grain, open and full. */
export const sack = (x: number, y: number, size: number, full = true) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      shade(80),
      path('M-42 0C-56 -34 -46 -70 -32 -84H32C46 -70 56 -34 42 0Q0 10 -42 0Z', linear(['#f3e4c3', '#d3b98a', '#8d7048'], 30), {
        stroke: paper.deep,
        'stroke-width': 2.6,
      }),
      full
        ? path('M-34 -82Q-16 -112 0 -110Q18 -112 34 -82Q0 -72 -34 -82Z', linear(['#fff0b8', gold.mid]), {
            stroke: gold.deep,
            'stroke-width': 2.2,
          })
        : path('M-30 -84Q0 -100 30 -84L18 -104H-18Z', paper.dark, { stroke: paper.deep, 'stroke-width': 2.2 }),
      oval(0, -83, 34, 9, 'none', { stroke: paper.deep, 'stroke-width': 5 }),
      line('M-26 -60C-30 -40 -30 -20 -26 -8M24 -62C30 -40 28 -24 26 -10', paper.deep, 2.2, { opacity: 0.6 }),
    ),
  );

/** A strong box of the treasury, open on its ingots. */
export const strongBox = (x: number, y: number, size: number, metal: RampName = 'silver') => {
  const ramp = ramps[metal];
  const ingot = (a: number, b: number) =>
    move(
      a,
      b,
      path('M-20 -6C-14 4 14 4 20 -6L13 9H-13Z', linear([lighten(ramp.light, 0.3), ramp.mid, ramp.dark]), {
        stroke: ramp.deep,
        'stroke-width': 1.6,
      }),
      oval(0, -5, 11, 5, ramp.light, { stroke: ramp.deep, 'stroke-width': 1.4 }),
    );
  return move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      shade(110),
      path('M-54 -52L-48 -92H48L54 -52Z', linear([cinnabar.dark, cinnabar.deep]), { stroke: cinnabar.deep, 'stroke-width': 2.4 }),
      [-30, 0, 30].map((a) => ingot(a, -58)).join('') + [-16, 16].map((a) => ingot(a, -70)).join('') + ingot(0, -82),
      box(-56, -52, 112, 52, 4, linear([cinnabar.mid, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 2.6 }),
      line('M-56 -42H56M-56 -8H56M-34 -52V0M34 -52V0', gold.dark, 6) +
        line('M-56 -42H56M-56 -8H56M-34 -52V0M34 -52V0', gold.mid, 2.6),
      box(-11, -44, 22, 24, 3, gilt(60), { stroke: gold.deep, 'stroke-width': 1.8 }) + dot(0, -33, 3.4, gold.deep),
    ),
  );
};

/** Spears and halberds in their stand. */
export const weapons = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 200)})`,
      shade(170),
      [-60, -30, 0, 30, 60]
        .map((a, i) =>
          move(
            a,
            0,
            line('M0 -4V-176', sandal.deep, 8) + line('M0 -4V-176', i % 2 ? cinnabar.mid : sandal.light, 4.4),
            i % 2
              ? path(
                  'M-3 -176L-24 -190C-30 -214 -14 -226 -2 -222L0 -238L6 -176Z',
                  linear([silver.light, silver.mid, silver.dark], 20),
                  { stroke: silver.deep, 'stroke-width': 2 },
                )
              : path('M0 -238L11 -196L0 -176L-11 -196Z', linear([silver.light, silver.mid, silver.dark], 20), {
                  stroke: silver.deep,
                  'stroke-width': 2,
                }),
            path('M-9 -176H9L13 -156H-13Z', cinnabar.mid, { stroke: cinnabar.deep, 'stroke-width': 1.6 }),
          ),
        )
        .join(''),
      box(-92, -118, 184, 15, 5, linear([sandal.light, sandal.dark]), edge),
      box(-92, -44, 184, 15, 5, linear([sandal.light, sandal.dark]), edge),
      [-88, 76].map((a) => box(a, -140, 13, 140, 4, linear([sandal.light, sandal.dark], 0), edge)).join(''),
    ),
  );

/** An iron block on its stump, a blade that still glows on it, and the hammer laid across. */
export const anvil = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(5, 2, 52, 9, '#1d0f0b', { opacity: 0.4 }),
      path('M-34 0L-30 -44H30L34 0Q0 9 -34 0Z', linear([sandal.light, sandal.mid, sandal.deep], 20), edge),
      oval(0, -44, 30, 7, sandal.light, edge),
      line('M-34 -12Q0 -4 34 -12', ramps.ink.dark, 5),
      path(
        'M-26 -46L-30 -70H-52Q-44 -82 -28 -82H34V-70L26 -62V-46Q0 -40 -26 -46Z',
        linear([ramps.silver.dark, ramps.ink.mid, ramps.ink.deep], 70),
        {
          stroke: ramps.ink.deep,
          'stroke-width': 2.4,
        },
      ),
      dot(
        40,
        -88,
        40,
        radial([
          [0, '#ffb45a', 0.6],
          [1, '#ff8a3a', 0],
        ]),
      ),
      path('M-22 -84L62 -94L74 -92L64 -88L-22 -79Z', linear([ramps.silver.mid, '#ffd36b', '#ff8a3a'], 0), {
        stroke: cinnabar.dark,
        'stroke-width': 1.6,
      }),
      line('M-8 -92L40 -118', sandal.deep, 8) + line('M-8 -92L40 -118', sandal.light, 4),
      path('M-20 -102L-6 -76L8 -84L-6 -110Z', linear([ramps.silver.mid, ramps.ink.mid], 60), {
        stroke: ramps.ink.deep,
        'stroke-width': 2.2,
      }),
    ),
  );

/** The great drum at the door of a yamen. */
export const courtDrum = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      shade(110),
      line('M-46 0L-30 -60M46 0L30 -60M-42 -12H42', cinnabar.deep, 11) +
        line('M-46 0L-30 -60M46 0L30 -60M-42 -12H42', cinnabar.mid, 6),
      dot(0, -78, 50, linear([cinnabar.light, cinnabar.mid, cinnabar.deep], 60), { stroke: cinnabar.deep, 'stroke-width': 3 }),
      Array.from({ length: 18 }, (_, i) =>
        dot(Math.cos((i * Math.PI) / 9) * 45, -78 + Math.sin((i * Math.PI) / 9) * 45, 2.8, gold.mid),
      ).join(''),
      dot(0, -78, 39, radial(['#fffaf0', paper.mid, paper.dark], 0.42, 0.36, 0.75), { stroke: gold.deep, 'stroke-width': 2.4 }),
      dot(0, -78, 15, 'none', { stroke: cinnabar.mid, 'stroke-width': 3.4 }) +
        path('M0 -89A11 11 0 0 1 0 -67A5.5 5.5 0 0 1 0 -78A5.5 5.5 0 0 0 0 -89Z', cinnabar.mid),
    ),
  );

/** Name boards on poles, "silence" and "make way", that stand along a court. */
export const courtBoard = (x: number, y: number, size: number, words: string) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 200)})`,
      shade(60),
      path('M-26 0L-16 -16H16L26 0Z', sandal.dark, edge),
      line('M0 -12V-110', sandal.deep, 11) + line('M0 -12V-110', cinnabar.mid, 6),
      path('M-38 -106H38V-232Q0 -258 -38 -232Z', linear([cinnabar.mid, cinnabar.dark]), { stroke: gold.mid, 'stroke-width': 5 }),
      letters(words, 0, -226, 44, { face: 'heavy', vertical: true, fill: '#fff0b8' }),
    ),
  );

/** Loose rice straw, for fields, prisons and stables. */
export const straw = (x: number, y: number, width: number, seed: string) => {
  const chance = new Chance(seed);
  const [long, thick] = [width * 0.09 + 8, width * 0.005 + 1.2];
  const stalks = (count: number, reach: number) =>
    Array.from({ length: count }, () => {
      const [turn, far] = [chance.between(0, Math.PI * 2), Math.sqrt(chance.next()) * reach];
      const [a, b] = [Math.cos(turn) * far * width * 0.5, Math.sin(turn) * far * width * 0.11];
      return `M${n(a)} ${n(b)}l${n(chance.between(-1, 1) * long)} ${n(chance.between(-0.34, 0.2) * long)}`;
    }).join('');
  const heap = [-0.26, 0.24, 0].map((k, i) => oval(k * width, i * 2, width * 0.24, width * 0.062, '#b8944a')).join('');
  return move(
    x,
    y,
    blur(width * 0.014, oval(0, width * 0.03, width * 0.52, width * 0.1, '#1d0f0b', { opacity: 0.4 })),
    heap,
    line(stalks(150, 1), gold.deep, thick * 2.2, { opacity: 0.7 }),
    line(stalks(220, 1), '#c9a85a', thick * 1.6),
    line(stalks(120, 0.92), gold.light, thick, { opacity: 0.85 }),
  );
};

/** Bars before a cell. */
export const bars = (x: number, y: number, width: number, height: number, gap = 44) =>
  move(
    x,
    y,
    Array.from({ length: Math.round(width / gap) + 1 }, (_, i) =>
      box(i * gap - 8, 0, 16, height, 5, linear([sandal.light, sandal.mid, sandal.deep], 0), edge),
    ).join(''),
    [0.04, 0.46, 0.9]
      .map((k) => box(-10, height * k, width + 20, 18, 4, linear([sandal.light, sandal.mid, sandal.deep]), edge))
      .join(''),
  );
