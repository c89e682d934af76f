import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { clip, dot, line, linear, path, pattern } from '../svg.ts';

const { gold } = ramps;

const sheen = (metal: Ramp) =>
  linear(
    [
      [0, metal.light],
      [0.5, metal.mid],
      [1, metal.dark],
    ],
    65,
  );

/** What armour is made of, as a tile that repeats. */
const tiles = {
  scales: (metal) =>
    pattern(
      18,
      20,
      [20, 10, 0, -10]
        .flatMap((y) =>
          (y % 20 ? [-9, 9] : [0]).map((x) =>
            path(
              `M${x} ${y - 2}V${y + 7}Q${x} ${y + 16} ${x + 9} ${y + 16}Q${x + 18} ${y + 16} ${x + 18} ${y + 7}V${y - 2}Z`,
              sheen(metal),
              { stroke: metal.deep, 'stroke-width': 1.4 },
            ),
          ),
        )
        .join(''),
    ),
  /** Upright strips laced in rows. */
  strips: (metal) =>
    pattern(
      13,
      30,
      path('M0 2H13V28H0Z', sheen(metal), { stroke: metal.deep, 'stroke-width': 1.3 }) +
        line('M0 1H13', ramps.cinnabar.dark, 3) +
        dot(6.5, 9, 1.4, metal.deep) +
        dot(6.5, 21, 1.4, metal.deep),
    ),
  /** Interlocking plates like the character for mountain. */
  peaks: (metal) =>
    pattern(
      22,
      19,
      path('M0 0H22V19H0Z', metal.dark) +
        [
          [0, 0],
          [11, 9.5],
          [-11, 9.5],
          [0, 19],
          [11, -9.5],
          [-11, -9.5],
        ]
          .map(([x, y]) =>
            path(
              `M${x! + 11} ${y! - 7}L${x! + 14} ${y! + 1}L${x! + 21} ${y! + 6}L${x! + 11} ${y! + 5}L${x! + 1} ${y! + 6}L${x! + 8} ${y! + 1}Z`,
              sheen(metal),
              { stroke: metal.deep, 'stroke-width': 1.1 },
            ),
          )
          .join(''),
    ),
  /** Quilted cloth with rivets; iron lies under it. */
  studs: (cloth) =>
    pattern(
      26,
      26,
      path('M0 0H26V26H0Z', mix(cloth.mid, cloth.dark, 0.35)) +
        [
          [6.5, 6.5],
          [19.5, 19.5],
        ]
          .map(([x, y]) =>
            dot(x!, y!, 3.2, linear([gold.light, gold.mid, gold.dark], 60), { stroke: gold.deep, 'stroke-width': 1 }),
          )
          .join(''),
    ),
  leather: (hide) =>
    pattern(
      30,
      26,
      path('M0 0H30V26H0Z', hide.mid) +
        path('M1 2H29V25Q15 30 1 25Z', linear([hide.light, hide.mid, hide.dark], 80), { stroke: hide.deep, 'stroke-width': 1.6 }),
    ),
} satisfies Record<string, (material: Ramp) => string>;
export type Mail = keyof typeof tiles;

/** A piece of armour with a bound edge. */
export const panel = (d: string, kind: Mail, material: Ramp, edge: Ramp) =>
  path(d, material.dark) +
  path(d, tiles[kind](material)) +
  clip(
    path(d, '#000'),
    path(
      d,
      linear([
        [0, '#fff6df', 0.25],
        [0.5, '#fff6df', 0],
        [1, '#1d0f0b', 0.5],
      ]),
    ),
    line(d, gold.mid, 15),
    line(d, mix(edge.mid, edge.dark, 0.5), 11),
  ) +
  line(d, contour(edge.deep), 2.4);
