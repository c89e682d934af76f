import { ramps } from '../palette.ts';
import { blur, box, clip, dot, group, line, linear, move, n, oval, path, radial } from '../svg.ts';
import { paving } from './ground.ts';
import { mist } from './land.ts';
import { vignette } from './light.ts';
import { masonry } from './masonry.ts';
import { table } from './furniture.ts';
import { bars, straw } from './stores.ts';
import { flame } from './war.ts';

const { ink, sandal, silver } = ramps;

/** An iron chain that hangs from (x, y) and ends in a cuff. */
const chain = (x: number, y: number, long: number, size: number) =>
  move(
    x,
    y,
    dot(0, 0, size * 0.9, 'none', { stroke: ink.deep, 'stroke-width': size * 0.5 }),
    Array.from({ length: Math.floor(long / (size * 1.5)) }, (_, i) =>
      oval(0, size * 1.5 * (i + 0.9), i % 2 ? size * 0.28 : size * 0.55, size * 0.95, 'none', {
        stroke: i % 2 ? ink.dark : silver.dark,
        'stroke-width': size * 0.34,
      }),
    ).join(''),
    move(
      0,
      long + size * 1.4,
      dot(0, 0, size * 1.5, 'none', { stroke: ink.deep, 'stroke-width': size * 0.95 }),
      dot(0, 0, size * 1.5, 'none', { stroke: silver.dark, 'stroke-width': size * 0.5 }),
    ),
  );

/** A torch in its ring on the wall, and the light that it throws there. */
const torch = (x: number, y: number, size: number) =>
  dot(
    x,
    y - size * 0.4,
    size * 2.6,
    radial([
      [0, '#ffb45a', 0.5],
      [1, '#ff8a3a', 0],
    ]),
  ) +
  flame(x, y - size * 0.28, size * 0.6) +
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      path('M-18 -34H18L8 70H-8Z', linear([sandal.light, sandal.dark], 0), { stroke: sandal.deep, 'stroke-width': 4 }),
      line('M-24 -32H24M-18 6H18', ink.deep, 12),
      line('M-24 -32H24M-18 6H18', silver.dark, 5),
    ),
  );

/** Where confessions are written down: a ledger, a brush, and a candle that has seen many nights. */
const clerksTable = (x: number, y: number, width: number) =>
  dot(
    x - width * 0.3,
    y - width * 0.74,
    width * 0.62,
    radial([
      [0, '#ffcf8a', 0.5],
      [1, '#ff9a3c', 0],
    ]),
  ) +
  table(
    x,
    y,
    width,
    width * 0.44,
    path('M-34 -2L-26 -16H40L50 -2Z', ramps.paper.light, { stroke: ramps.paper.deep, 'stroke-width': 2.2 }),
    line('M8 -3V-15M-18 -6H2M-15 -11H3M16 -6H38M14 -11H35', ink.mid, 1.8),
    group(
      'translate(66 -4)',
      path('M-10 0H12L9 -16H-7Z', ink.dark, { stroke: ink.deep, 'stroke-width': 2 }),
      line('M2 -14L16 -42', sandal.light, 3.6),
    ),
    move(
      -width * 0.3,
      -4,
      path('M-16 0H16L10 -8H-10Z', silver.dark, { stroke: ink.deep, 'stroke-width': 2 }),
      box(-6, -38, 12, 32, 3, linear(['#fff3d8', '#d8b98a'], 0), { stroke: sandal.dark, 'stroke-width': 1.6 }),
      flame(0, -38, 26),
    ),
  );

/** Water for the day, and what is left of the rice. */
const jarAndBowl = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(14, 2, 84, 12, '#120a08', { opacity: 0.5 }),
      path(
        'M-44 -76C-62 -44 -54 -10 -34 0H26C46 -10 54 -44 36 -76L28 -92H-36Z',
        linear([sandal.light, sandal.dark, sandal.deep], 0),
        {
          stroke: sandal.deep,
          'stroke-width': 3.4,
        },
      ),
      oval(-4, -92, 33, 9, '#1d1310', { stroke: sandal.mid, 'stroke-width': 5 }),
      line('M-52 -50Q-4 -38 44 -50', sandal.mid, 3, { opacity: 0.7 }),
      path('M56 -22H110Q104 2 92 4H74Q62 2 56 -22Z', linear(['#d3d9d6', '#7f8b97'], 0), {
        stroke: ink.deep,
        'stroke-width': 2.8,
      }),
      oval(83, -22, 27, 7, '#efe6cf', { stroke: ink.deep, 'stroke-width': 2.4 }),
    ),
  );

/** A dungeon: brick, one high window, and the light of two torches. `floor` is where the wall ends. */
export function dungeon(width: number, height: number, floor: number): string {
  const scale = width / 360;
  const window = `M${n(width * 0.4)} ${n(floor * 0.36)}V${n(floor * 0.2)}Q${n(width * 0.4)} ${n(floor * 0.1)} ${n(width * 0.5)} ${n(floor * 0.1)}Q${n(width * 0.6)} ${n(floor * 0.1)} ${n(width * 0.6)} ${n(floor * 0.2)}V${n(floor * 0.36)}Z`;
  const cage = width * 0.2;
  return (
    group(
      `scale(${n(scale)})`,
      masonry(180, floor / scale, { width: 460, height: floor / scale + 12, batter: 0, crenels: false }),
    ) +
    box(0, 0, width, floor, 0, linear(['#120d14', '#3a3134', '#4d3f3a'], 90), { opacity: 0.72 }) +
    path(window, linear(['#284768', '#6d8ba6']), { stroke: '#2c2a2c', 'stroke-width': width * 0.028 }) +
    clip(path(window, '#000'), dot(width * 0.545, floor * 0.19, width * 0.032, '#fff6dc')) +
    line(
      [0.44, 0.48, 0.52, 0.56].map((k) => `M${n(width * k)} ${n(floor * 0.1)}V${n(floor * 0.36)}`).join(''),
      ink.deep,
      width * 0.011,
    ) +
    blur(
      16,
      path(
        `M${n(width * 0.4)} ${n(floor * 0.3)}H${n(width * 0.6)}L${n(width * 0.78)} ${n(floor * 1.16)}H${n(width * 0.24)}Z`,
        linear([
          [0, '#cfe0ee', 0.32],
          [1, '#cfe0ee', 0.06],
        ]),
      ),
    ) +
    paving(0, floor, width, height - floor, 'dungeon', '#5b524f', 180) +
    box(
      0,
      floor,
      width,
      height - floor,
      0,
      linear([
        [0, '#120a08', 0.6],
        [0.3, '#120a08', 0.2],
        [1, '#120a08', 0.7],
      ]),
    ) +
    chain(width * 0.3, floor * 0.53, floor * 0.2, width * 0.012) +
    chain(width * 0.7, floor * 0.53, floor * 0.2, width * 0.012) +
    bars(-cage * 0.1, floor * 0.3, cage, floor * 0.76, cage * 0.27) +
    bars(width - cage * 0.9, floor * 0.3, cage, floor * 0.76, cage * 0.27) +
    torch(width * 0.255, floor * 0.62, width * 0.09) +
    torch(width * 0.745, floor * 0.62, width * 0.09) +
    straw(width * 0.5, floor + (height - floor) * 0.26, width * 0.62, 'bed') +
    straw(width * 0.12, floor + (height - floor) * 0.62, width * 0.3, 'left') +
    straw(width * 0.92, floor + (height - floor) * 0.5, width * 0.3, 'right') +
    clerksTable(width * 0.875, floor + (height - floor) * 0.3, width * 0.23) +
    jarAndBowl(width * 0.1, floor + (height - floor) * 0.24, width * 0.1) +
    mist(width / 2, floor, width * 1.4, floor * 0.1, '#8f8a93', 0.18) +
    vignette(width, height, 0.72, 0.12, '#ffcf8a')
  );
}

/** A lamp with a green flame, for tombs. */
const ghostLamp = (x: number, y: number, size: number) =>
  dot(
    x,
    y - size * 0.7,
    size * 2.4,
    radial([
      [0, '#a8ffd0', 0.5],
      [1, '#5fd6a0', 0],
    ]),
  ) +
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      path(
        'M0 -136C18 -108 24 -92 14 -74C8 -66 -8 -66 -14 -74C-24 -92 -14 -112 0 -136Z',
        linear(['#f2fff6', '#8ff0bf', '#3f9c78']),
      ),
      path('M-40 -70H40Q34 -42 10 -38V-10H26V0H-26V-10H-10V-38Q-34 -42 -40 -70Z', linear([silver.dark, ink.mid, ink.deep]), {
        stroke: ink.deep,
        'stroke-width': 4,
      }),
    ),
  );

/** A stone coffin, its lid pushed aside. */
const coffin = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(0, 4, 74, 12, '#0d0a10', { opacity: 0.6 }),
      path('M-66 0L-58 -46H58L66 0Z', linear(['#7d8580', '#525a58', '#343a3c']), { stroke: '#1d2224', 'stroke-width': 3 }),
      path('M-58 -46L-46 -60H46L58 -46Z', '#120d14', { stroke: '#1d2224', 'stroke-width': 3 }),
      path('M-30 -56L66 -76L80 -62L-14 -40Z', linear(['#9aa39d', '#646d6a']), { stroke: '#1d2224', 'stroke-width': 3 }),
      line('M-44 -12q11 -20 22 0t22 0t22 0t22 0', '#9aa39d', 3, { opacity: 0.6 }),
    ),
  );

/** A tomb: a carved gate, green lamps and open coffins. */
export function tomb(width: number, height: number, floor: number): string {
  const scale = width / 300;
  const arch = (r: number) =>
    `M${n(width / 2 - r)} ${floor}V${n(floor * 0.52)}Q${n(width / 2 - r)} ${n(floor * 0.52 - r)} ${n(width / 2)} ${n(floor * 0.52 - r)}Q${n(width / 2 + r)} ${n(floor * 0.52 - r)} ${n(width / 2 + r)} ${n(floor * 0.52)}V${floor}Z`;
  return (
    group(
      `scale(${n(scale)})`,
      masonry(150, floor / scale, { width: 400, height: floor / scale + 12, batter: 0, crenels: false }),
    ) +
    box(0, 0, width, floor, 0, linear(['#0d0f18', '#24303a', '#33453f']), { opacity: 0.78 }) +
    path(arch(width * 0.31), linear(['#5f6b66', '#3a4442']), { stroke: '#161b1d', 'stroke-width': 8 }) +
    path(arch(width * 0.26), radial(['#8fcfa8', '#3f7a62', '#12201f'], 0.5, 0.4, 0.6), {
      stroke: '#161b1d',
      'stroke-width': 6,
    }) +
    line(arch(width * 0.285), '#9aa39d', 3, { opacity: 0.5, 'stroke-dasharray': '34 16' }) +
    paving(0, floor, width, height - floor, 'tomb', '#4d5854', 180) +
    box(
      0,
      floor,
      width,
      height - floor,
      0,
      linear([
        [0, '#07090d', 0.7],
        [0.3, '#07090d', 0.25],
        [1, '#07090d', 0.75],
      ]),
    ) +
    coffin(width * 0.13, floor + (height - floor) * 0.2, width * 0.24) +
    coffin(width * 0.88, floor + (height - floor) * 0.26, width * 0.24) +
    [0.09, 0.91].map((k) => ghostLamp(width * k, floor * 0.72, width * 0.1)).join('') +
    mist(width * 0.3, floor + 40, width * 1.2, 120, '#8fd6b4', 0.25) +
    mist(width * 0.8, floor + (height - floor) * 0.5, width * 1.2, 120, '#8fd6b4', 0.18) +
    box(
      0,
      0,
      width,
      height,
      0,
      radial(
        [
          [0, '#a8ffd0', 0.08],
          [0.55, '#07090d', 0],
          [1, '#07090d', 0.7],
        ],
        0.5,
        0.48,
        0.75,
      ),
    )
  );
}
