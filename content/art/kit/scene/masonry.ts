/*
 * Builds SVG markup for brick walls, a sailing boat and a frontier wall as plain strings. Single
 * buildings and boats are drawn around their own origin, with negative y going up, and then moved
 * into place. Parts are joined from back to front, so whatever comes later covers what came
 * before. The long wall is laid in picture coordinates along a smoothed line and reuses the single
 * tower at each of its given points.
 */
import { smooth } from '../brush.ts';
import { mix, ramps } from '../palette.ts';
import { blur, box, clip, dot, group, line, linear, move, n, oval, path, type Point } from '../svg.ts';

const { sandal, silver, gold } = ramps;
/**
 * The second grey doubles as the default wall colour, and the recolouring below compares against
 * it.
 */
const [light, mid, dark, edge] = ['#bdbcae', '#8c8f88', '#666c68', '#3c403e'];

export interface Masonry {
  width: number;
  height: number;
  /** How far each side leans in. */
  batter?: number;
  arch?: boolean;
  /**
   * Takes effect only together with `arch`, since the bars are clipped to the gate.
   */
  barred?: boolean;
  crenels?: boolean;
  colour?: string;
}

/** A brick wall, tower or gatehouse seen from the front; (x, y) is the middle of its foot, its top is flat. */
export function masonry(
  x: number,
  y: number,
  { width, height, batter = 12, arch, barred, crenels = true, colour = mid }: Masonry,
): string {
  // The foot runs from -half to half at y 0, and the top is narrower by the batter on both sides:
  // width 100 and batter 12 give a top 76 wide.
  const half = width / 2;
  const d = `M${-half} 0L${-half + batter} ${-height}H${half - batter}L${half} 0Z`;
  // The default colour keeps the greys exactly as they are; any other is mixed into each of them,
  // so that light, middle and dark stay distinct.
  const tone = (hex: string) => (colour === mid ? hex : mix(hex, colour, 0.6));
  // Courses are 11 high with joints 24 apart, and odd courses shift by 12 to make the bond.
  // Rounding up overshoots the wall: a height of 30 gets three courses reaching 33. The clip to
  // the outline below cuts off that surplus as well as the joints beyond the leaning sides.
  const rows = Array.from({ length: Math.ceil(height / 11) }, (_, row) => {
    const top = -row * 11;
    return (
      `M${-half} ${top}H${half}` +
      Array.from({ length: Math.ceil(width / 24) + 1 }, (_, i) => `M${n(-half + i * 24 + (row % 2) * 12)} ${top}v-11`).join('')
    );
  }).join('');
  // Half the width of the gate, bounded by both measures so that it fits low, wide walls as well
  // as slim towers. A wall of 100 by 120 gives 16 here and a gate 54.4 high.
  const w = Math.min(width * 0.16, height * 0.3);
  const h = Math.min(height * 0.66, w * 3.4);
  // The sides rise to one half-width below the crown, where two curves take over. Both limits on
  // the height exceed that half-width, so the curves start above the ground.
  const gate = `M${n(-w)} 0V${n(-h + w)}Q${n(-w)} ${n(-h)} 0 ${n(-h)}Q${n(w)} ${n(-h)} ${n(w)} ${n(-h + w)}V0Z`;
  // The shadow goes first so that the wall hides its upper part. Merlons stand every 20 along the
  // top, and a remainder too short for a full step stays bare, so none overhangs the right corner.
  return move(
    x,
    y,
    blur(6, oval(12, 2, half * 1.1, 11, '#1d0f0b', { opacity: 0.4 })),
    path(d, linear([tone(light), tone(mid), tone(dark)]), { stroke: edge, 'stroke-width': 2.2 }),
    clip(
      path(d, '#000'),
      line(rows, edge, 1, { opacity: 0.45 }),
      box(
        half * 0.3,
        -height,
        half,
        height,
        0,
        linear(
          [
            [0, '#1d0f0b', 0],
            [1, '#1d0f0b', 0.32],
          ],
          0,
        ),
      ),
    ),
    crenels
      ? Array.from({ length: Math.floor((width - batter * 2) / 20) }, (_, i) =>
          path(`M${n(-half + batter + 3 + i * 20)} ${-height}v-11h12v11Z`, tone('#a9a99d'), {
            stroke: edge,
            'stroke-width': 1.4,
          }),
        ).join('')
      : '',
    arch
      ? path(gate, linear(['#1d0f0b', '#5e3020']), { stroke: '#d8cfb8', 'stroke-width': 6 }) +
          path(gate, 'none', { stroke: edge, 'stroke-width': 1.4 }) +
          (barred
            ? clip(
                path(gate, '#000'),
                line(
                  [-0.6, -0.2, 0.2, 0.6].map((k) => `M${n(k * w)} 0V${n(-h)}`).join('') +
                    `M${n(-w)} ${n(-h * 0.35)}H${n(w)}M${n(-w)} ${n(-h * 0.68)}H${n(w)}`,
                  silver.dark,
                  w * 0.13,
                ),
              )
            : '')
      : '',
  );
}

/** A boat of the great river with ribbed sails; `size` is its length. */
export const junk = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 150)})`,
      oval(4, 4, 84, 9, '#24535d', { opacity: 0.5 }),
      line('M-34 -18V-88M16 -18V-112M52 -18V-76', sandal.deep, 4.4),
      (
        [
          [-34, -84, 34, 52],
          [16, -108, 42, 74],
          [52, -72, 26, 42],
        ] as const
      )
        .map(([a, b, w, h]) =>
          move(
            a,
            b,
            path(
              `M${-w * 0.42} 0Q${w * 0.2} -6 ${w * 0.62} 4Q${w * 0.78} ${h * 0.5} ${w * 0.56} ${h}Q0 ${h - 6} ${-w * 0.5} ${h - 2}Z`,
              linear(['#f6e6c0', '#d99a5a', '#a5592f'], 60),
              {
                stroke: sandal.deep,
                'stroke-width': 2,
              },
            ),
            line(
              Array.from(
                { length: 4 },
                (_, i) => `M${n(-w * 0.46)} ${n((h * (i + 1)) / 5)}L${n(w * 0.64)} ${n((h * (i + 1)) / 5 + 3)}`,
              ).join(''),
              sandal.dark,
              1.8,
            ),
          ),
        )
        .join(''),
      path(
        'M-80 -34Q-66 -14 -40 -13H44Q66 -14 82 -38L72 -2Q60 8 40 8H-42Q-62 8 -70 -4Z',
        linear([sandal.light, sandal.mid, sandal.deep]),
        { stroke: sandal.deep, 'stroke-width': 2.4 },
      ),
      line('M-72 -20Q-50 -7 -36 -7H42Q60 -8 74 -24', gold.mid, 2.4),
      path('M-58 -16V-32H-34V-14Z', linear([sandal.mid, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 1.8 }),
      [-16, 0, 16, 32].map((a) => dot(a, 0, 2.4, gold.mid)).join(''),
    ),
  );

/** The long wall of the frontier, laid over hills from tower to tower. */
export function longWall(points: readonly Point[], tall: number): string {
  const spine = smooth(points, 16);
  // A closed band around the spine: out along its upper edge, back along its lower one. The copy
  // matters because reversing works in place, and the spine is read again in its first order
  // below.
  const strip = (low: number, high: number) =>
    'M' +
    [...spine.map(([x, y]) => `${n(x)} ${n(y - high)}`), ...[...spine].reverse().map(([x, y]) => `${n(x)} ${n(y - low)}`)].join(
      'L',
    ) +
    'Z';
  // The last point starts no segment, which is why it is dropped and why the next point is there
  // to read.
  const teeth = spine
    .slice(0, -1)
    .flatMap(([x, y], i) => {
      const [nx, ny] = spine[i + 1]!;
      // About one tooth every 9 units: a segment of 36 gets four, at 0, 9, 18 and 27. Its end is
      // left to the next segment, so no tooth is doubled. Very short segments still get one.
      const count = Math.max(1, Math.round(Math.hypot(nx - x, ny - y) / 9));
      return Array.from(
        { length: count },
        (_, k) => `M${n(x + ((nx - x) * k) / count)} ${n(y + ((ny - y) * k) / count - tall)}v-6h4.5v6Z`,
      );
    })
    .join('');
  // The teeth come before the band, whose outline then covers their feet. Towers come last and
  // hide the wall where it passes behind them.
  return (
    path(strip(-6, tall * 0.3), '#1d0f0b', { opacity: 0.2 }) +
    path(teeth, '#c9c4ac', { stroke: edge, 'stroke-width': 1 }) +
    path(strip(0, tall), linear(['#cfcab2', '#9a9a8a']), { stroke: edge, 'stroke-width': 1.8 }) +
    line('M' + spine.map(([x, y]) => `${n(x)} ${n(y - tall * 0.5)}`).join('L'), edge, 1, {
      opacity: 0.4,
      'stroke-dasharray': '9 5',
    }) +
    points.map(([x, y]) => masonry(x, y + 5, { width: tall * 2, height: tall * 2.2, batter: 4 })).join('')
  );
}
