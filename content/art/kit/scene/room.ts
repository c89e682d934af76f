import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type Ramp, type RampName } from '../palette.ts';
import { gilt, notched } from '../surfaces.ts';
import { stroke } from '../brush.ts';
import { blur, box, clip, dot, fade, group, line, linear, mirror, move, n, oval, path, pattern, radial } from '../svg.ts';
import { cloud, mountains } from './land.ts';

const { gold, cinnabar, sandal, jade, indigo } = ramps;

/** Panelled back wall with a painted beam above. */
export function panelling(width: number, height: number, wood: RampName = 'sandal'): string {
  const { light, mid, dark, deep } = ramps[wood];
  const panel = pattern(
    120,
    150,
    box(0, 0, 120, 150, 0, mix(mid, dark, 0.5)) +
      box(8, 8, 104, 134, 6, dark, { stroke: deep, 'stroke-width': 3 }) +
      line('M20 30H100M20 56H100M20 82H100M20 108H100M36 20V130M60 20V130M84 20V130', mix(mid, light, 0.25), 4) +
      dot(60, 75, 15, mid, { stroke: deep, 'stroke-width': 2.4 }),
  );
  const beam = pattern(
    180,
    84,
    box(0, 0, 180, 84, 0, indigo.dark) +
      path('M0 12H180V72H0Z', jade.dark) +
      path('M20 42Q45 10 90 42T160 42', 'none', { stroke: gold.mid, 'stroke-width': 5 }) +
      path(notched(58, 18, 64, 48, 12), cinnabar.dark, { stroke: gold.mid, 'stroke-width': 3 }) +
      dot(90, 42, 10, gold.mid) +
      line('M0 3H180M0 81H180', gold.mid, 4),
  );
  return (
    box(0, 0, width, height, 0, panel) +
    box(
      0,
      0,
      width,
      height,
      0,
      radial(
        [
          [0, '#ffd98a', 0.42],
          [0.6, '#ffb45a', 0.05],
          [1, '#1d0f0b', 0.62],
        ],
        0.5,
        0.55,
        0.7,
      ),
    ) +
    box(0, 0, width, 84, 0, beam) +
    box(
      0,
      84,
      width,
      44,
      0,
      linear([
        [0, '#1d0f0b', 0.6],
        [1, '#1d0f0b', 0],
      ]),
    )
  );
}

/** Lacquered column with gilded clouds winding up it. */
export function column(x: number, top: number, bottom: number, width: number): string {
  const tall = bottom - top;
  const clouds = Array.from({ length: Math.ceil(tall / 150) }, (_, i) =>
    move(
      0,
      top + 70 + i * 150,
      group(
        `scale(${n(width / 96)}) rotate(-14)`,
        line(
          'M-46 12C-30 22 -34 -4 -20 0C-16 -18 10 -18 8 0C22 -10 38 4 26 14H-20M-8 2C-8 -8 4 -8 2 2M44 -12C36 -16 38 -4 30 -2',
          gold.deep,
          8,
        ),
        line(
          'M-46 12C-30 22 -34 -4 -20 0C-16 -18 10 -18 8 0C22 -10 38 4 26 14H-20M-8 2C-8 -8 4 -8 2 2M44 -12C36 -16 38 -4 30 -2',
          gold.mid,
          4.4,
        ),
      ),
    ),
  );
  return move(
    x,
    0,
    blur(12, box(-width / 2 + 14, top, width, tall + 10, 0, '#1d0f0b', { opacity: 0.4 })),
    clip(
      box(-width / 2, top, width, tall, 0, '#000'),
      box(
        -width / 2,
        top,
        width,
        tall,
        0,
        linear(
          [
            [0, cinnabar.deep],
            [0.28, cinnabar.light],
            [0.5, cinnabar.mid],
            [1, cinnabar.deep],
          ],
          0,
        ),
      ),
      ...clouds,
    ),
    box(-width * 0.68, bottom - 22, width * 1.36, 30, 6, linear(['#efe6cb', '#a99f86']), {
      stroke: '#5f5a48',
      'stroke-width': 2.4,
    }),
    box(-width * 0.58, bottom - 46, width * 1.16, 26, 12, linear(['#d8cfb8', '#8c8470']), {
      stroke: '#5f5a48',
      'stroke-width': 2.4,
    }),
    box(-width * 0.6, top, width * 1.2, 26, 4, gilt(0), { stroke: gold.deep, 'stroke-width': 2 }),
  );
}

/** Silk curtain gathered to the side at the height of `tie`; it hangs from (0, 0) and opens to the right. */
export function curtain(
  x: number,
  y: number,
  width: number,
  height: number,
  { light, mid, dark, deep }: Ramp,
  mirrored = false,
  tie = 0.6,
): string {
  const [knot, below] = [height * tie, height * (1 - tie)];
  const edge = `C${n(width * 0.9)} ${n(knot * 0.5)} ${n(width * 0.5)} ${n(knot * 0.8)} ${n(width * 0.26)} ${n(knot)}C${n(width * 0.42)} ${n(knot + below * 0.375)} ${n(width * 0.4)} ${n(knot + below * 0.75)} ${n(width * 0.46)} ${height}`;
  const d = `M0 0H${width}${edge}H0Z`;
  const folds = [0.18, 0.36, 0.54, 0.72, 0.88].map(
    (k) =>
      stroke(
        [
          [width * k, 0],
          [width * k * 0.8, knot * 0.53],
          [width * (0.04 + k * 0.2), knot],
          [width * k * 0.44, height],
        ],
        15,
        deep,
        { opacity: 0.38 },
        0.3,
        0.5,
      ) +
      stroke(
        [
          [width * k - 9, 0],
          [width * k * 0.78 - 7, knot * 0.53],
          [width * k * 0.2, knot],
        ],
        7,
        light,
        { opacity: 0.5 },
        0.3,
        0.1,
      ),
  );
  const drawn =
    path(d, linear([mid, dark, mid], 20), { stroke: deep, 'stroke-width': 3 }) +
    clip(path(d, '#000'), ...folds, line(`M${width} 0${edge}`, gold.mid, 11)) +
    box(-4, knot - 10, width * 0.33, 22, 9, gilt(0), { stroke: gold.deep, 'stroke-width': 2 }) +
    line(`M${n(width * 0.28)} ${n(knot + 6)}v70`, cinnabar.mid, 9);
  return move(x, y, mirrored ? mirror(drawn) : drawn);
}

/** Folding screen with a landscape in ink, the calm middle of any hall. */
export function screen(x: number, y: number, width: number, height: number, seed: string): string {
  const leaf = width / 5;
  return move(
    x - width / 2,
    y,
    blur(10, box(8, 10, width, height, 0, '#1d0f0b', { opacity: 0.5 })),
    box(0, 0, width, height, 4, linear(['#f9efd6', '#ecd9ae'])),
    clip(
      box(0, 0, width, height, 0, '#000'),
      dot(width * 0.72, height * 0.22, height * 0.08, cinnabar.light, { opacity: 0.8 }),
      move(0, height * 0.66, mountains({ seed: seed + 'a', width, height: height * 0.46, colour: '#8fa9a6', mist: '#f0e2bf' })),
      move(0, height * 0.86, mountains({ seed: seed + 'b', width, height: height * 0.4, colour: '#4f726f', mist: '#ecd9ae' })),
      cloud(width * 0.1, height * 0.3, width * 0.24),
      cloud(width * 0.55, height * 0.5, width * 0.28),
    ),
    Array.from(
      { length: 5 },
      (_, i) =>
        box(
          i * leaf,
          0,
          leaf,
          height,
          0,
          linear(
            [
              [0, '#1d0f0b', i % 2 ? 0.16 : 0],
              [1, '#1d0f0b', i % 2 ? 0 : 0.16],
            ],
            0,
          ),
          { stroke: sandal.deep, 'stroke-width': 9 },
        ) + box(i * leaf, 0, leaf, height, 0, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }),
    ).join(''),
  );
}

export function carpet(x: number, y: number, width: number, height: number, hasBlossoms = true): string {
  const petal = 'M0 0C-34 -8 -34 -44 0 -52C34 -44 34 -8 0 0Z';
  const vine = pattern(
    width,
    190,
    move(
      width / 2,
      95,
      fade(
        0.8,
        [0, 90, 180, 270]
          .map((turn) => group(`rotate(${turn})`, line(petal, gold.mid, 5), line('M0 -12V-34', gold.mid, 4)))
          .join(''),
        dot(0, 0, 10, gold.mid),
        line('M-104 0C-92 -20 -74 -16 -74 0C-74 12 -86 12 -86 4M104 0C92 -20 74 -16 74 0C74 12 86 12 86 4', gold.mid, 5),
      ),
    ),
  );
  return (
    box(x - width / 2, y, width, height, 0, linear([cinnabar.dark, cinnabar.mid, cinnabar.dark], 0)) +
    (hasBlossoms ? group(`translate(${x - width / 2} ${y})`, box(0, 0, width, height, 0, vine)) : '') +
    [-1, 1].map((side) => box(x + side * (width / 2 - 16) - 7, y, 14, height, 0, gilt(0))).join('')
  );
}

/** Raised platform with steps; (x, y) is the middle of its front foot. */
export const dais = (x: number, y: number, width: number) =>
  [0, 1, 2]
    .map((i) => {
      const w = width - i * 84;
      const top = y - 40 - i * 40;
      return (
        box(x - w / 2, top, w, 40, 0, linear(['#d9b56a', sandal.mid, sandal.dark]), {
          stroke: sandal.deep,
          'stroke-width': 2.4,
        }) +
        box(x - w / 2, top - 22, w, 24, 0, linear([lighten(sandal.light, 0.4), sandal.light]), {
          stroke: sandal.deep,
          'stroke-width': 2,
        }) +
        line(`M${x - w / 2 + 10} ${top + 20}H${x + w / 2 - 10}`, gold.mid, 3, { 'stroke-dasharray': '26 12' })
      );
    })
    .join('');

/** Long desk of state with papers, brushes and a seal. */
export function desk(x: number, y: number, width: number): string {
  const half = width / 2;
  const cloth = `M${-half} -96H${half}L${half + 8} -8Q0 10 ${-half - 8} -8Z`;
  return move(
    x,
    y,
    oval(10, 2, half * 1.1, 18, '#1d0f0b', { opacity: 0.45 }),
    path(cloth, linear([gold.light, gold.mid, gold.dark]), { stroke: gold.deep, 'stroke-width': 2.6 }),
    clip(
      path(cloth, '#000'),
      fade(
        0.55,
        line(
          Array.from({ length: 9 }, (_, i) => `M${n(-half + i * half * 0.25)} -30q16 -26 32 0t32 0`).join(''),
          cinnabar.mid,
          6,
        ),
      ),
      line(`M${-half} -14Q0 4 ${half} -14`, cinnabar.mid, 14),
    ),
    box(-half - 14, -116, width + 28, 24, 5, linear([sandal.light, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 2.6 }),
    [0, 1, 2, 3]
      .map((i) =>
        box(-half * 0.8, -130 - i * 13, 96, 13, 2, [ramps.paper.light, indigo.mid, ramps.paper.mid, cinnabar.mid][i]!, {
          stroke: sandal.deep,
          'stroke-width': 1.8,
        }),
      )
      .join(''),
    path('M-40 -118L-20 -134H70L56 -118Z', ramps.paper.light, { stroke: ramps.paper.deep, 'stroke-width': 2 }),
    line('M-8 -128H50M-14 -123H44', ramps.ink.mid, 1.6),
    move(
      half * 0.62,
      -116,
      path('M-16 0V-26H16V0Z', linear(['#fff', indigo.light]), { stroke: indigo.deep, 'stroke-width': 2 }),
      line('M-8 -24L-16 -62M0 -24V-68M8 -24L15 -60', sandal.mid, 4),
      line('M-16 -62l-2 -11M0 -68v-12M15 -60l3 -11', ramps.ink.deep, 6),
    ),
  );
}

/** A board for so many letters of this size. */
export const emptyBoard = (count: number, x: number, y: number, size: number) => {
  const [width, rim] = [size * (count * 1.12 + 0.8), size * 0.17];
  return move(
    x,
    y,
    blur(8, box(-width / 2 + 6, -size * 0.7 + 10, width, size * 1.5, 0, '#1d0f0b', { opacity: 0.55 })),
    path(notched(-width / 2, -size * 0.78, width, size * 1.56, 16), gilt(70), { stroke: gold.deep, 'stroke-width': 3 }),
    path(
      notched(rim - width / 2, rim - size * 0.78, width - 2 * rim, size * 1.56 - 2 * rim, rim),
      linear([indigo.dark, indigo.deep]),
      {
        stroke: gold.deep,
        'stroke-width': 3,
      },
    ),
  );
};

/** Hanging board with large gilded words. */
export const board = (text: string, x: number, y: number, size: number) =>
  emptyBoard(text.length, x, y, size) +
  letters(text, x, y - 1, size * 0.92, { face: 'heavy', fill: linear([gold.light, gold.mid]), spacing: size * 0.1 });
