import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { blur, dot, group, line, linear, linearAt, move, n, oval, path, radial, type Point } from '../svg.ts';
import { roof } from './roof.ts';

export type Project = (x: number, y: number, z: number) => Point;

/** Looks at the ground from `pitch` degrees above the horizon, the building turned by `yaw`. */
export function view(yaw: number, pitch = 27): Project {
  const [c, s] = [Math.cos((yaw * Math.PI) / 180), Math.sin((yaw * Math.PI) / 180)];
  const [rise, flat] = [Math.cos((pitch * Math.PI) / 180), Math.sin((pitch * Math.PI) / 180)];
  return (x, y, z) => [x * c - y * s, (x * s + y * c) * flat - z * rise];
}

export interface Hall {
  width: number;
  depth: number;
  walls?: number;
  storeys?: number;
  tiles?: RampName;
  paint?: RampName;
  bays?: number;
  yaw?: number;
  base?: number;
  roofRise?: number;
  pointed?: boolean;
  name?: string;
  open?: boolean;
  steps?: boolean;
  /** Stands in clouds or behind other things, and throws no shadow. */
  aloft?: boolean;
}

/** What shines by night: paper windows towards us and at the side, open doors, lanterns. */
const [frontWindow, sideWindow] = [linear(['#f9d58c', '#fff0c4']), mix('#e0b977', '#2b1b17', 0.32)];
const hearth = linear([
  [0, '#ffd98a', 0.9],
  [1, '#d8702c', 0.65],
]);
const lanternPaper = linearAt(
  [-18, 0],
  [18, 0],
  [
    [0, '#a3201a'],
    [0.4, '#ff7a4a'],
    [1, '#8f1914'],
  ],
);
export const shining: ReadonlySet<string> = new Set([frontWindow, sideWindow, hearth, lanternPaper]);

const quad = (...points: Point[]) => 'M' + points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L') + 'Z';

/** One wall with painted beams, columns, lattice windows and a door in the middle bay. */
function wall(
  at: (u: number, z: number) => Point,
  length: number,
  low: number,
  high: number,
  bays: number,
  paint: RampName,
  lit: boolean,
  door: boolean,
  open: boolean,
): string {
  const red = ramps[paint];
  const bay = length / bays;
  const rect = (u0: number, z0: number, u1: number, z1: number) => quad(at(u0, z0), at(u1, z0), at(u1, z1), at(u0, z1));
  const tall = high - low;
  const [beam, sill] = [high - tall * 0.2, low + tall * 0.24];
  const shade = lit ? 0 : 0.32;
  const tone = (colour: string) => mix(colour, '#2b1b17', shade);
  const panels = Array.from({ length: bays }, (_, i) => {
    const [u0, u1] = [-length / 2 + i * bay + bay * 0.12, -length / 2 + (i + 1) * bay - bay * 0.12];
    const middle = door && i === (bays - 1) / 2;
    const bars = (z0: number, count: number) =>
      Array.from({ length: count }, (_, k) => {
        const u = u0 + ((k + 1) * (u1 - u0)) / (count + 1);
        return `M${at(u, z0).map(n).join(' ')}L${at(u, beam).map(n).join(' ')}`;
      }).join('') +
      [0.33, 0.66]
        .map((k) => {
          const z = z0 + (beam - z0) * k;
          return `M${at(u0, z).map(n).join(' ')}L${at(u1, z).map(n).join(' ')}`;
        })
        .join('');
    if (middle && open)
      return (
        path(rect(u0, low, u1, beam), linear(['#5c2a16', '#2a120c'])) +
        path(rect(u0 + bay * 0.1, low, u1 - bay * 0.1, beam - tall * 0.08), hearth)
      );
    if (middle) {
      const u = (u0 + u1) / 2;
      return (
        path(rect(u0, low, u1, beam), tone(red.mid), { stroke: red.deep, 'stroke-width': 1.6 }) +
        line(`M${at(u, low).map(n).join(' ')}L${at(u, beam).map(n).join(' ')}`, red.deep, 1.8) +
        [0.25, 0.5, 0.75]
          .flatMap((kz) =>
            [0.18, 0.36, 0.64, 0.82].map((ku) =>
              dot(...at(u0 + (u1 - u0) * ku, low + (beam - low) * kz), Math.max(1, bay * 0.035), ramps.gold.mid),
            ),
          )
          .join('')
      );
    }
    return (
      path(rect(u0, low, u1, sill), tone(red.dark), { stroke: red.deep, 'stroke-width': 1 }) +
      path(rect(u0, sill, u1, beam), lit ? frontWindow : sideWindow, {
        stroke: red.deep,
        'stroke-width': 1.2,
      }) +
      line(bars(sill, 3), mix(red.deep, '#6a3a20', 0.4), Math.max(0.9, bay * 0.028))
    );
  });
  const columns = Array.from({ length: bays + 1 }, (_, i) => {
    const u = -length / 2 + i * bay;
    const d = `M${at(u, low).map(n).join(' ')}L${at(u, high).map(n).join(' ')}`;
    const w = Math.max(3, bay * 0.13);
    return (
      line(d, red.deep, w + 1.8, { 'stroke-linecap': 'butt' }) +
      line(d, tone(red.mid), w, { 'stroke-linecap': 'butt' }) +
      line(d, tone(red.light), w * 0.26, { 'stroke-linecap': 'butt', transform: `translate(${n(-w * 0.2)} 0)` })
    );
  });
  const brackets = Array.from({ length: bays * 4 }, (_, i) => {
    const u = -length / 2 + (i + 0.5) * (bay / 4);
    return path(
      quad(
        at(u - bay * 0.05, beam + tall * 0.1),
        at(u + bay * 0.05, beam + tall * 0.1),
        at(u + bay * 0.11, high + 2),
        at(u - bay * 0.11, high + 2),
      ),
      i % 2 ? tone(ramps.jade.mid) : tone(ramps.indigo.mid),
      { stroke: ramps.indigo.deep, 'stroke-width': 0.9 },
    );
  });
  return (
    path(rect(-length / 2, low, length / 2, high), linear([tone(red.dark), tone(red.deep)])) +
    panels.join('') +
    path(rect(-length / 2, beam, length / 2, beam + tall * 0.12), tone(ramps.jade.dark), {
      stroke: ramps.indigo.deep,
      'stroke-width': 1.2,
    }) +
    line(
      `M${at(-length / 2, beam + tall * 0.06)
        .map(n)
        .join(' ')}L${at(length / 2, beam + tall * 0.06)
        .map(n)
        .join(' ')}`,
      ramps.gold.mid,
      1.5,
      { 'stroke-dasharray': `${n(bay * 0.2)} ${n(bay * 0.1)}` },
    ) +
    columns.join('') +
    brackets.join('') +
    path(
      rect(-length / 2 - 2, high - tall * 0.3, length / 2 + 2, high + 4),
      linear([
        [0, '#1d0f0b', 0.62],
        [1, '#1d0f0b', 0],
      ]),
    )
  );
}

function block(at: Project, width: number, depth: number, low: number, high: number, face: string, edge: string): string {
  const [w, d] = [width / 2, depth / 2];
  const sides = [1, -1].map((side) =>
    path(
      quad(at(side * w, d, low), at(side * w, -d, low), at(side * w, -d, high), at(side * w, d, high)),
      mix(face, edge, 0.45),
      {
        stroke: edge,
        'stroke-width': 1.4,
      },
    ),
  );
  return (
    sides.join('') +
    path(quad(at(-w, d, low), at(w, d, low), at(w, d, high), at(-w, d, high)), linear([face, mix(face, edge, 0.35)]), {
      stroke: edge,
      'stroke-width': 1.4,
    }) +
    path(quad(at(-w, d, high), at(w, d, high), at(w, -d, high), at(-w, -d, high)), lighten(face, 0.35), {
      stroke: edge,
      'stroke-width': 1.4,
    })
  );
}

/** A hall of one or more storeys; (x, y) is the middle of its foot. */
export function hall(x: number, y: number, scale: number, plan: Hall): string {
  const {
    width,
    depth,
    walls = 62,
    storeys = 1,
    tiles = 'gold',
    paint = 'cinnabar',
    bays = 5,
    yaw = 0,
    base = 16,
    pointed = false,
    name,
    open = true,
    steps = true,
    aloft = false,
  } = plan;
  const at = view(yaw);
  const stone = '#d8cfb8';
  const parts: string[] = [];
  const [sx, sy] = at(0, 0, 0);
  if (!aloft)
    parts.push(
      blur(
        7,
        path(
          quad(
            at(-width * 0.62, depth * 0.78, 0),
            at(width * 0.7, depth * 0.82, 0),
            at(width * 0.72, 0, 0),
            at(-width * 0.6, 0, 0),
          ),
          '#1d0f0b',
          { opacity: 0.36 },
        ),
      ),
    );
  if (base) parts.push(block(at, width * 1.16, depth * 1.3, 0, base, stone, '#7b7464'));
  if (base && steps) {
    const wide = (width / bays) * 1.3;
    for (let i = 0; i < 4; i++) {
      const [out, z] = [depth * 0.65 + (4 - i) * 5, (base * (i + 1)) / 4];
      parts.push(
        path(quad(at(-wide / 2, out, 0), at(wide / 2, out, 0), at(wide / 2, out, z), at(-wide / 2, out, z)), '#c3b99f', {
          stroke: '#7b7464',
          'stroke-width': 1,
        }),
        path(quad(at(-wide / 2, out, z), at(wide / 2, out, z), at(wide / 2, out - 5, z), at(-wide / 2, out - 5, z)), '#efe8d2', {
          stroke: '#7b7464',
          'stroke-width': 0.8,
        }),
      );
    }
  }
  let floor = base;
  for (let level = 0; level < storeys; level++) {
    const shrink = Math.pow(0.8, level);
    const [w, d, h] = [width * shrink, depth * shrink, walls * (level ? 0.66 : 1)];
    const last = level === storeys - 1;
    const side = yaw < -2 ? -1 : yaw > 2 ? 1 : 0;
    // The end wall that faces the viewer lies on the far side of the turn.
    if (side)
      parts.push(
        wall(
          (u, z) => at(side * (w / 2), side * -u, z),
          d,
          floor,
          floor + h,
          Math.max(1, Math.round((bays * d) / w)),
          paint,
          side < 0,
          false,
          false,
        ),
      );
    parts.push(wall((u, z) => at(u, d / 2, z), w, floor, floor + h, bays, paint, true, level === 0, open));
    const rise = plan.roofRise ?? depth * 0.5;
    const over = { width: w * 1.24 + 18, depth: d * 1.36 + 18 };
    parts.push(
      roof(
        last
          ? { ...over, ridge: pointed ? 0 : w * 0.74, eaves: floor + h - 5, top: floor + h + rise, gable: pointed ? 0 : 0.42 }
          : { ...over, ridge: w * 0.82, eaves: floor + h - 5, top: floor + h + rise * 0.46, gable: 0 },
        ramps[tiles],
        at,
        Math.max(5, width / 34),
      ),
    );
    if (name && level === storeys - 1) {
      const [px, py] = at(0, d / 2 + 3, floor + h * 0.84);
      const size = h * 0.27;
      const long = size * (name.length + 0.9);
      parts.push(
        path(`M${n(px - long / 2)} ${n(py - size * 0.72)}h${n(long)}v${n(size * 1.44)}h${n(-long)}Z`, ramps.indigo.deep, {
          stroke: ramps.gold.mid,
          'stroke-width': 2.2,
        }),
        letters(name, px, py, size, { face: 'heavy', fill: '#ffe9a8' }),
      );
    }
    floor += h + (last ? rise : rise * 0.3);
  }
  return move(x - sx * scale, y - sy * scale, group(`scale(${scale})`, ...parts));
}

/** City gate: a battered brick wall with an arch, a tower on top. */
export function gate(x: number, y: number, scale: number, name: string): string {
  const brick = Array.from(
    { length: 7 },
    (_, row) =>
      `M-150 ${-10 - row * 13}H150` +
      Array.from({ length: 12 }, (_, i) => `M${-140 + i * 25 + (row % 2) * 12} ${-10 - row * 13}v-13`).join(''),
  ).join('');
  return move(
    x,
    y,
    group(
      `scale(${scale})`,
      blur(7, oval(10, 2, 180, 16, '#1d0f0b', { opacity: 0.4 })),
      path('M-164 4L-148 -100H148L164 4Z', linear(['#b7b6a9', '#8c8f88', '#6b716d']), { stroke: '#3c403e', 'stroke-width': 2.4 }),
      line(brick, '#5c625f', 1, { opacity: 0.55 }),
      Array.from({ length: 13 }, (_, i) =>
        path(`M${-150 + i * 24} -100v-14h14v14Z`, '#a9a99d', { stroke: '#3c403e', 'stroke-width': 1.6 }),
      ).join(''),
      path('M-34 4V-44Q-34 -78 0 -78Q34 -78 34 -44V4Z', linear(['#2a1510', '#7a3a1c']), { stroke: '#d8cfb8', 'stroke-width': 7 }),
      path('M-34 4V-44Q-34 -78 0 -78Q34 -78 34 -44V4Z', 'none', { stroke: '#3c403e', 'stroke-width': 1.6 }),
    ),
    hall(0, -96 * scale, scale * 0.92, {
      width: 210,
      depth: 60,
      walls: 46,
      storeys: 2,
      bays: 5,
      tiles: 'jade',
      base: 6,
      steps: false,
      name,
      roofRise: 36,
    }),
  );
}

/** A red lantern on its cord. */
export const lantern = (x: number, y: number, size: number, shines = true) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 40)})`,
      shines
        ? dot(
            0,
            22,
            62,
            radial([
              [0, '#ffc56a', 0.55],
              [1, '#ffb45a', 0],
            ]),
          )
        : '',
      line('M0 -14V4', ramps.gold.dark, 2),
      path('M-7 2h14v5h-14zM-7 38h14v5h-14z', ramps.gold.mid, { stroke: ramps.gold.deep, 'stroke-width': 1 }),
      path('M-8 7C-24 10 -24 35 -8 38H8C24 35 24 10 8 7Z', lanternPaper, { stroke: ramps.cinnabar.deep, 'stroke-width': 1.6 }),
      line('M-8 8C-14 16 -14 30 -8 37M0 7V38M8 8C14 16 14 30 8 37', ramps.gold.light, 1, { opacity: 0.6 }),
      line('M-4 43V60M0 43V64M4 43V60', ramps.cinnabar.mid, 2),
    ),
  );
