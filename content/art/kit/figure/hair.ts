import { stroke } from '../brush.ts';
import { mix, ramps, type Ramp } from '../palette.ts';
import { dot, group, line, linear, mirror, move, n, oval, path, radial, type Point } from '../svg.ts';

const black = '#2a1c1b';
const sheen = '#7a5a4c';
const edge = '#150c0c';

const gilt = () => linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark]);
const hairFill = linear.bind(null, [
  [0, '#5b4238'],
  [0.35, '#33231f'],
  [1, '#1c1212'],
]);
const lock = (d: string) => path(d, hairFill(80), { stroke: edge, 'stroke-width': 1.8, 'stroke-linejoin': 'round' });
const strand = (points: readonly Point[], width = 1.8, opacity = 0.6) => stroke(points, width, sheen, { opacity });

export const blossom = (x: number, y: number, size: number, { light, mid, dark }: Ramp, petals = 5): string =>
  move(
    x,
    y,
    Array.from({ length: petals }, (_, i) =>
      group(
        `rotate(${(i * 360) / petals})`,
        path(
          `M0 0C${n(-size * 0.75)} ${n(-size * 0.35)} ${n(-size * 0.55)} ${n(-size * 1.1)} 0 ${n(-size * 0.95)}C${n(size * 0.55)} ${n(-size * 1.1)} ${n(size * 0.75)} ${n(-size * 0.35)} 0 0Z`,
          radial(
            [
              [0, mid],
              [1, light],
            ],
            0.5,
            1,
            1,
          ),
          { stroke: dark, 'stroke-width': Math.max(0.5, size * 0.07) },
        ),
      ),
    ).join(''),
    dot(0, 0, size * 0.22, ramps.gold.mid, { stroke: ramps.gold.deep, 'stroke-width': 0.6 }),
  );

/** A swaying hairpin: a gold head with strings of beads. */
function pin(x: number, y: number, lean: number, jewel: Ramp, strings = 2): string {
  const beads = Array.from({ length: strings }, (_, s) => {
    const at = (s - (strings - 1) / 2) * 7;
    return (
      line(`M${at} 6L${n(at + lean * 2)} 34`, ramps.gold.mid, 1) +
      [14, 22, 30]
        .map((dy) =>
          dot(at + (lean * 2 * (dy - 6)) / 28, dy, 2.1, dy === 30 ? jewel.mid : '#fff7e6', {
            stroke: ramps.gold.dark,
            'stroke-width': 0.5,
          }),
        )
        .join('')
    );
  }).join('');
  return move(
    x,
    y,
    beads,
    path('M-11 2Q-8 -9 0 -5Q8 -9 11 2Q6 9 0 6Q-6 9 -11 2Z', linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark]), {
      stroke: ramps.gold.deep,
      'stroke-width': 1,
    }),
    dot(0, 0, 3.2, jewel.mid, { stroke: ramps.gold.deep, 'stroke-width': 0.7 }),
  );
}

export type WomanHair = 'clouds' | 'loops' | 'crown' | 'side';

/** What lies behind the face, and what lies over it. */
export function womanHair(style: WomanHair, jewel: Ramp, flower: Ramp, side = 1): { back: string; front: string } {
  const back =
    lock('M-47 -6C-62 40 -50 96 -62 150C-66 176 -52 196 -40 204C-30 190 30 190 44 200C58 188 66 170 60 146C52 100 62 44 47 -6Z') +
    [-52, -44, -36, 36, 44, 52]
      .map((x, i) =>
        strand(
          [
            [x * 0.94, 10],
            [x * 1.06, 80],
            [x * 1.02, 150],
            [x * 0.96, 184],
          ],
          2.6 - (i % 2),
          0.5,
        ),
      )
      .join('');
  // The hair is parted, sits close, and carries a band of light across the crown.
  const half = 'M2 -52C-16 -47 -33 -31 -38 -4C-40 8 -43 18 -47 30C-57 8 -57 -28 -41 -52C-28 -70 -8 -73 2 -72Z';
  const brow =
    [1, -1]
      .map((s) =>
        group(
          `scale(${s} 1)`,
          lock(half),
          strand(
            [
              [-2, -56],
              [-24, -46],
              [-41, -18],
              [-46, 14],
            ],
            2,
            0.5,
          ),
          strand(
            [
              [-6, -64],
              [-32, -52],
              [-48, -18],
            ],
            1.6,
            0.4,
          ),
          stroke(
            [
              [-8, -64],
              [-26, -57],
              [-40, -42],
            ],
            7,
            '#b08a76',
            { opacity: 0.4 },
            0.1,
            0.1,
          ),
          stroke(
            [
              [-44, 16],
              [-47, 44],
              [-42, 70],
              [-45, 86],
            ],
            3.4,
            black,
            {},
            0.5,
            0.02,
          ),
        ),
      )
      .join('') + line('M0 -72L0 -52', edge, 1.4);
  const fore = group(
    `scale(${side} 1)`,
    lock('M44 14C60 50 46 88 58 128C64 156 56 184 40 206C42 178 36 160 33 134C28 100 42 60 36 26Z'),
    strand(
      [
        [44, 30],
        [48, 80],
        [48, 130],
        [46, 186],
      ],
      2.6,
      0.6,
    ),
    strand(
      [
        [40, 40],
        [40, 90],
        [42, 150],
      ],
      1.8,
      0.45,
    ),
    path('M32 118Q44 126 58 118L60 130Q46 138 33 130Z', gilt(), { stroke: ramps.gold.deep, 'stroke-width': 1.2 }),
  );
  const tops: Record<WomanHair, string> = {
    clouds:
      lock('M-34 -60C-60 -76 -56 -112 -26 -112C-22 -140 24 -142 28 -112C56 -112 60 -76 34 -60Q0 -76 -34 -60Z') +
      [
        [-44, -84, -22, -102, -4, -78],
        [44, -84, 22, -102, 4, -78],
        [-16, -116, 2, -132, 20, -112],
      ]
        .map(([a, b, c, d, e, f]) =>
          strand(
            [
              [a!, b!],
              [c!, d!],
              [e!, f!],
            ],
            2.6,
          ),
        )
        .join('') +
      blossom(-30, -72, 15, flower) +
      blossom(-48, -60, 10, flower) +
      pin(36, -74, 1, jewel, 3) +
      path('M-14 -96Q0 -112 14 -96L8 -84Q0 -92 -8 -84Z', linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark]), {
        stroke: ramps.gold.deep,
        'stroke-width': 1,
      }) +
      dot(0, -96, 4, jewel.mid, { stroke: ramps.gold.deep, 'stroke-width': 0.8 }),
    loops:
      [-1, 1]
        .map((side) =>
          group(
            `scale(${side} 1)`,
            path(
              'M6 -62C2 -118 22 -150 44 -142C68 -132 62 -92 30 -62Z M20 -68C20 -104 30 -128 42 -126C54 -120 46 -92 24 -70Z',
              hairFill(80),
              { 'fill-rule': 'evenodd', stroke: edge, 'stroke-width': 1.8 },
            ),
            strand(
              [
                [12, -76],
                [18, -122],
                [42, -138],
                [56, -118],
              ],
              2.4,
            ),
            blossom(26, -68, 9, flower),
          ),
        )
        .join('') +
      path('M-24 -60Q0 -98 24 -60Q0 -74 -24 -60Z', linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark]), {
        stroke: ramps.gold.deep,
        'stroke-width': 1.2,
      }) +
      dot(0, -74, 5, jewel.mid, { stroke: ramps.gold.deep, 'stroke-width': 0.8 }) +
      pin(-48, -42, -0.4, jewel) +
      pin(48, -42, 0.4, jewel),
    crown:
      lock('M-36 -58C-52 -92 -26 -122 0 -122C26 -122 52 -92 36 -58Q0 -76 -36 -58Z') +
      [-1, 1]
        .map((side) =>
          group(
            `scale(${side} 1)`,
            [0, 1, 2, 3]
              .map((i) =>
                group(
                  `rotate(${i * 17 + 6} 0 -70)`,
                  path(
                    'M0 -76C-6 -104 0 -124 8 -140C14 -122 12 -100 8 -76Z',
                    linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark], 60),
                    { stroke: ramps.gold.deep, 'stroke-width': 1 },
                  ),
                  dot(6.4, -122, 2.4, i % 2 ? jewel.mid : ramps.cinnabar.mid),
                ),
              )
              .join(''),
            pin(50, -44, 0.3, jewel, 3),
          ),
        )
        .join('') +
      path('M-42 -56Q0 -84 42 -56L39 -46Q0 -70 -39 -46Z', linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark]), {
        stroke: ramps.gold.deep,
        'stroke-width': 1.2,
      }) +
      [-28, -14, 0, 14, 28]
        .map((x) =>
          dot(x, -66 + x * x * 0.011, x ? 3 : 5, x ? '#fff7e6' : ramps.cinnabar.mid, {
            stroke: ramps.gold.deep,
            'stroke-width': 0.7,
          }),
        )
        .join(''),
    side:
      lock('M-8 -62C-30 -104 10 -130 42 -112C72 -94 62 -58 34 -52Q16 -66 -8 -62Z') +
      strand(
        [
          [2, -72],
          [6, -104],
          [40, -106],
          [54, -82],
        ],
        2.8,
      ) +
      strand(
        [
          [12, -70],
          [22, -92],
          [42, -84],
        ],
        2,
      ) +
      blossom(-6, -70, 14, flower) +
      blossom(-24, -64, 9, flower) +
      blossom(10, -78, 8, flower) +
      pin(52, -54, 0.8, jewel),
  };
  return { back, front: fore + tops[style] + brow };
}

export function childHair(jewel: Ramp, girl: boolean): { back: string; front: string } {
  const bun = (side: number) =>
    group(
      `scale(${side} 1)`,
      oval(36, -62, 19, 18, hairFill(80), { stroke: edge, 'stroke-width': 1.8 }),
      strand(
        [
          [24, -66],
          [36, -76],
          [48, -64],
        ],
        2.4,
      ),
      strand(
        [
          [28, -56],
          [38, -66],
          [46, -56],
        ],
        1.8,
      ),
      path('M22 -50Q32 -42 44 -46L40 -38Q30 -36 21 -43Z', jewel.mid, { stroke: jewel.deep, 'stroke-width': 1 }),
      path('M40 -42Q56 -30 50 -8L43 -12Q45 -28 36 -38Z', jewel.mid, { stroke: jewel.deep, 'stroke-width': 1 }),
      girl ? blossom(26, -48, 8, ramps.rose) : '',
    );
  const cap =
    lock(
      'M-46 10C-52 -22 -46 -66 0 -66C46 -66 52 -22 46 10C40 -4 38 -18 34 -28Q18 -22 4 -34Q-14 -20 -34 -27C-38 -18 -40 -4 -46 10Z',
    ) +
    strand(
      [
        [0, -62],
        [-22, -48],
        [-34, -32],
      ],
      2,
    ) +
    strand(
      [
        [0, -62],
        [20, -50],
        [33, -34],
      ],
      2,
    ) +
    strand(
      [
        [0, -60],
        [-2, -48],
        [3, -38],
      ],
      1.6,
    );
  return { back: bun(1) + bun(-1), front: cap };
}

/** Hair pulled up under a man's cap or into a topknot. */
export function manHair(age: number): string {
  const grey = age > 0.7 ? mix(black, '#e9e2d6', 0.75) : black;
  const fill = age > 0.7 ? linear(['#f3eee4', '#cfc6b8', '#9c9184']) : hairFill(80);
  return (
    path(
      'M-44 8C-52 -34 -42 -68 0 -70C42 -68 52 -34 44 8C42 0 41 -10 38 -20C30 -38 14 -44 0 -44C-14 -44 -30 -38 -38 -20C-41 -10 -42 0 -44 8Z',
      fill,
      { stroke: mix(grey, edge, 0.7), 'stroke-width': 1.8 },
    ) +
    [-1, 1]
      .map(
        (side) =>
          strand(
            [
              [side * 39, -14],
              [side * 28, -46],
              [side * 4, -66],
            ],
            1.8,
            age > 0.7 ? 0.3 : 0.55,
          ) +
          strand(
            [
              [side * 22, -38],
              [side * 14, -54],
              [side * 2, -67],
            ],
            1.6,
            age > 0.7 ? 0.3 : 0.5,
          ),
      )
      .join('')
  );
}

export const topknot = (age: number) => {
  const fill = age > 0.7 ? linear(['#f3eee4', '#bdb3a5']) : hairFill(80);
  return (
    path('M-15 -66C-24 -92 -14 -108 0 -108C14 -108 24 -92 15 -66Z', fill, { stroke: edge, 'stroke-width': 1.8 }) +
    strand(
      [
        [-8, -70],
        [-10, -92],
        [2, -104],
      ],
      2,
    ) +
    mirror(
      strand(
        [
          [-8, -70],
          [-9, -90],
          [0, -100],
        ],
        1.6,
      ),
    )
  );
};
