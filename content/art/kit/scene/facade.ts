import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { gilt, notched } from '../surfaces.ts';
import { blur, box, clip, dot, group, line, linear, mirror, move, n, path, pattern, radial, shadow } from '../svg.ts';
import { lantern, view } from './hall.ts';
import { mountains } from './land.ts';
import { roof } from './roof.ts';

const { gold, cinnabar, sandal, jade, indigo } = ramps;

export interface Facade {
  width: number;
  walls: number;
  bays: number;
  tiles?: RampName;
  paint?: RampName;
  /** How high the roof rises above the eaves. */
  rise: number;
  /** Height of the stone platform. */
  base?: number;
  name?: string;
  /** Bays whose doors stand open, counted from the middle. */
  open?: number;
  lanterns?: boolean;
  /** How far the name board hangs above the eaves. */
  boardRise?: number;
}

/** The folding doors of one bay: fretwork over paper, a carved panel below. */
function doors(width: number, height: number, paint: RampName): string {
  const red = ramps[paint];
  const leaves = Math.max(2, Math.round(width / 52 / 2) * 2);
  const leaf = width / leaves;
  const pane = leaf - 16;
  const [top, panel] = [10, height * 0.66];
  const cell = pane / Math.max(1, Math.round(pane / 26));
  const fret = pattern(
    cell,
    cell,
    line(`M0 0H${n(cell)}M0 0V${n(cell)}M${n(cell)} 0V${n(cell)}M0 ${n(cell)}H${n(cell)}`, red.dark, 4) +
      path(`M${n(cell / 2)} 2L${n(cell - 2)} ${n(cell / 2)}L${n(cell / 2)} ${n(cell - 2)}L2 ${n(cell / 2)}Z`, 'none', {
        stroke: red.dark,
        'stroke-width': 2.2,
      }),
  );
  return Array.from({ length: leaves }, (_, i) =>
    move(
      i * leaf,
      0,
      box(1, 0, leaf - 2, height, 2, linear([red.mid, mix(red.mid, red.dark, 0.5), red.dark], 0), {
        stroke: red.deep,
        'stroke-width': 2,
      }),
      box(8, top, leaf - 16, panel - top, 2, radial(['#fff6d8', '#fbe0a4', '#e2ac68'], 0.5, 0.5, 0.9), {
        stroke: red.deep,
        'stroke-width': 2,
      }),
      move(8, top, box(0, 0, pane, panel - top, 2, fret)),
      box(8, panel + 8, leaf - 16, height - panel - 18, 3, linear([mix(red.dark, red.deep, 0.4), red.dark]), {
        stroke: gold.dark,
        'stroke-width': 1.6,
      }),
      group(
        `translate(${n(leaf / 2)} ${n((panel + height) / 2 - 2)}) scale(${n(leaf / 90)})`,
        path('M0 -20C12 -20 12 -8 20 0C12 8 12 20 0 20C-12 20 -12 8 -20 0C-12 -8 -12 -20 0 -20Z', 'none', {
          stroke: gold.mid,
          'stroke-width': 3,
        }),
        dot(0, 0, 5, gold.mid),
      ),
    ),
  ).join('');
}

/** What shows through open doors: a lit hall with a screen and a hanging scroll. */
const interior = (width: number, height: number) =>
  box(0, 0, width, height, 0, linear(['#3a1b10', '#8f5526', '#d99a4c'])) +
  box(width * 0.18, height * 0.2, width * 0.64, height * 0.56, 2, linear(['#fbefcf', '#ecd3a0']), {
    stroke: sandal.deep,
    'stroke-width': 5,
  }) +
  clip(
    box(width * 0.2, height * 0.22, width * 0.6, height * 0.52, 0, '#000'),
    move(
      width * 0.2,
      height * 0.64,
      mountains({ seed: 'hall screen', width: width * 0.6, height: height * 0.26, colour: '#7fa39c', mist: '#f0dfb6', peaks: 5 }),
    ),
    move(
      width * 0.2,
      height * 0.74,
      mountains({
        seed: 'hall screen near',
        width: width * 0.6,
        height: height * 0.18,
        colour: '#4f726f',
        mist: '#ecd9ae',
        peaks: 5,
      }),
    ),
  ) +
  line([0.4, 0.6].map((k) => `M${n(width * k)} ${n(height * 0.2)}V${n(height * 0.76)}`).join(''), sandal.deep, 3.4) +
  box(width * 0.12, height * 0.78, width * 0.76, height * 0.09, 3, linear([sandal.light, sandal.dark]), {
    stroke: sandal.deep,
    'stroke-width': 2,
  }) +
  box(
    0,
    0,
    width,
    height,
    0,
    radial(
      [
        [0, '#ffe0a0', 0.5],
        [1, '#ffe0a0', 0],
      ],
      0.5,
      0.5,
      0.6,
    ),
  ) +
  box(
    0,
    0,
    width,
    height * 0.2,
    0,
    linear([
      [0, '#1d0f0b', 0.7],
      [1, '#1d0f0b', 0],
    ]),
  );

/** Painted beam with its corbels between two columns. */
export function beam(width: number, tall: number): string {
  const end = `M0 0H${n(width * 0.16)}L${n(width * 0.2)} ${n(tall / 2)}L${n(width * 0.16)} ${n(tall)}H0Z`;
  const corbel = `M0 ${n(tall)}H${n(tall * 1.9)}C${n(tall * 1.6)} ${n(tall * 1.3)} ${n(tall)} ${n(tall * 1.2)} ${n(tall * 0.8)} ${n(tall * 1.7)}C${n(tall * 0.3)} ${n(tall * 1.7)} 0 ${n(tall * 2)} 0 ${n(tall * 2.2)}Z`;
  const sides = (part: string) => part + move(width, 0, mirror(part));
  return (
    box(0, 0, width, tall, 0, linear([lighten(jade.mid, 0.1), jade.dark])) +
    sides(path(end, indigo.dark, { stroke: gold.mid, 'stroke-width': 2.4 })) +
    path(notched(width / 2 - tall * 1.5, tall * 0.14, tall * 3, tall * 0.72, tall * 0.2), cinnabar.dark, {
      stroke: gold.mid,
      'stroke-width': 2.2,
    }) +
    line(`M${n(width / 2 - tall)} ${n(tall / 2)}q${n(tall / 2)} ${n(-tall * 0.5)} ${n(tall)} 0t${n(tall)} 0`, gold.mid, 2.6) +
    line(`M0 1.5H${width}M0 ${n(tall - 1.5)}H${width}`, gold.mid, 2.4) +
    sides(path(corbel, linear([jade.mid, jade.dark]), { stroke: gold.mid, 'stroke-width': 1.8 }))
  );
}

/** The brackets that carry the eaves. */
export const brackets = (width: number, tall: number) =>
  box(
    0,
    0,
    width,
    tall,
    0,
    pattern(
      44,
      tall,
      box(0, 0, 44, tall, 0, mix(cinnabar.deep, '#1d0f0b', 0.3)) +
        path(`M4 0H40L34 ${n(tall * 0.34)}H10Z`, indigo.mid, { stroke: gold.mid, 'stroke-width': 1.6 }) +
        path(`M11 ${n(tall * 0.34)}H33L28 ${n(tall * 0.68)}H16Z`, jade.mid, { stroke: gold.mid, 'stroke-width': 1.6 }) +
        path(`M17 ${n(tall * 0.68)}H27L25 ${n(tall)}H19Z`, indigo.mid, { stroke: gold.mid, 'stroke-width': 1.4 }),
    ),
  );

const pillar = (x: number, top: number, bottom: number, width: number, paint: RampName) => {
  const red = ramps[paint];
  return (
    box(x - width / 2, top, width, bottom - top, 0, linear([red.deep, red.light, red.mid, red.deep], 0), {
      stroke: red.deep,
      'stroke-width': 1.6,
    }) +
    box(x - width * 0.62, top, width * 1.24, width * 0.34, 2, gilt(0), { stroke: gold.deep, 'stroke-width': 1.4 }) +
    box(x - width * 0.74, bottom - width * 0.42, width * 1.48, width * 0.44, width * 0.2, linear(['#f1e8cf', '#a99f86']), {
      stroke: '#6f6449',
      'stroke-width': 1.8,
    })
  );
};

/** A great hall close by, seen from the front in full detail; (x, y) is the middle of the foot of its platform. */
export function facade(x: number, y: number, plan: Facade): string {
  const {
    width,
    walls,
    bays,
    tiles = 'gold',
    paint = 'cinnabar',
    rise,
    base = 44,
    name,
    open = 1,
    lanterns = true,
    boardRise = 0,
  } = plan;
  const bay = width / bays;
  const [floor, tall] = [-base, walls * 0.12];
  const head = floor - walls;
  const thick = Math.min(30, bay * 0.12);
  const middle = (bays - 1) / 2;
  const front = Array.from({ length: bays }, (_, i) => {
    const inner = bay - thick;
    const isOpen = Math.abs(i - middle) < open / 2;
    const tops = head + tall * 2.1;
    return move(
      -width / 2 + i * bay + thick / 2,
      0,
      isOpen
        ? move(0, tops, clip(box(0, 0, inner, floor - tops, 0, '#000'), interior(inner, floor - tops))) +
            // The open leaves stand folded against the columns.
            [0, 1]
              .map((side) => move(side * inner * 0.86, tops, group('scale(0.14 1)', doors(inner, floor - tops, paint))))
              .join('')
        : move(0, tops, doors(inner, floor - tops, paint)),
      move(0, head + tall, beam(inner, tall)),
    );
  });
  const at = view(0, 27);
  const [lift, depth] = [Math.cos((27 * Math.PI) / 180), walls * 1.15];
  const eaves = -head / lift;
  return move(
    x,
    y,
    blur(14, box(-width * 0.56, -16, width * 1.14, 34, 8, '#1d0f0b', { opacity: 0.4 })),
    box(-width * 0.56, floor, width * 1.12, base, 0, linear(['#f1e8cf', '#cfc19c', '#a99f86']), {
      stroke: '#7b6f54',
      'stroke-width': 2.2,
    }),
    line(
      Array.from({ length: Math.round(width / 110) }, (_, i) => `M${n(-width * 0.56 + (i + 0.5) * 120)} ${floor + 12}V-4`).join(
        '',
      ) + `M${n(-width * 0.56)} ${floor + 12}H${n(width * 0.56)}`,
      '#8f8263',
      1.6,
      { opacity: 0.7 },
    ),
    box(-width / 2, head, width, walls, 0, mix(ramps[paint].deep, '#1d0f0b', 0.3)),
    ...front,
    move(-width * 0.48, head, brackets(width * 0.96, tall)),
    Array.from({ length: bays + 1 }, (_, i) => pillar(-width / 2 + i * bay, head + tall * 0.6, floor + 2, thick, paint)).join(''),
    box(
      -width / 2 - 10,
      head,
      width + 20,
      walls * 0.34,
      0,
      linear([
        [0, '#1d0f0b', 0.66],
        [1, '#1d0f0b', 0],
      ]),
    ),
    move(
      0,
      depth * 0.5 * Math.sin((27 * Math.PI) / 180) * -1,
      roof(
        { width: width * 1.18, depth, ridge: width * 0.66, eaves: eaves - walls * 0.1, top: eaves + rise / lift, gable: 0.42 },
        ramps[tiles],
        at,
        Math.max(11, width / 62),
      ),
    ),
    lanterns ? [-1, 1].flatMap((side) => [1, 2].map((k) => lantern(side * bay * k, head + tall * 1.5, 54))).join('') : '',
    name
      ? shadow(
          6,
          path(notched(-name.length * 38 - 26, head - 6 - boardRise, name.length * 76 + 52, 104, 12), gilt(70), {
            stroke: gold.deep,
            'stroke-width': 3,
          }),
          path(
            notched(-name.length * 38 - 14, head + 6 - boardRise, name.length * 76 + 28, 80, 9),
            linear([indigo.dark, indigo.deep]),
            {
              stroke: gold.deep,
              'stroke-width': 2.4,
            },
          ),
          letters(name, 0, head + 45 - boardRise, 60, { face: 'heavy', fill: linear([gold.light, gold.mid]), spacing: 10 }),
        )
      : '',
  );
}
