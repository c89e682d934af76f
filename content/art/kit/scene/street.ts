import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { gilt, notched } from '../surfaces.ts';
import { box, group, line, linear, move, n, oval, path, pattern } from '../svg.ts';
import { edge } from './furniture.ts';

const { gold, paper, sandal, cinnabar } = ramps;

/** A market stall under a cloth that sags between its poles; what it sells is drawn from the middle of its counter. */
export function stall(x: number, y: number, size: number, tone: RampName, ...goods: string[]): string {
  const ramp = ramps[tone];
  const awning = 'M-90 -172Q0 -156 90 -172Q98 -146 120 -134Q0 -116 -120 -134Q-98 -146 -90 -172Z';
  return move(
    x,
    y,
    group(
      `scale(${n(size / 200)})`,
      oval(8, 3, 110, 13, '#1d0f0b', { opacity: 0.36 }),
      line('M-88 0V-180M88 0V-180', sandal.deep, 10) + line('M-89 0V-180M87 0V-180', sandal.light, 4),
      path('M-96 -66H96V-4H-96Z', linear([sandal.light, sandal.mid, sandal.dark]), edge),
      line([-64, -32, 0, 32, 64].map((a) => `M${a} -60V-6`).join(''), sandal.deep, 2, { opacity: 0.6 }),
      path('M-102 -78H102V-64H-102Z', linear([lighten(sandal.light, 0.3), sandal.light]), edge),
      move(0, -78, ...goods),
      path(awning, linear([lighten(ramp.mid, 0.35), ramp.mid, ramp.dark], 80), { stroke: ramp.deep, 'stroke-width': 2.6 }),
      line('M-46 -165Q-50 -144 -60 -128M0 -163V-126M46 -165Q50 -144 60 -128', ramp.deep, 1.8, { opacity: 0.45 }),
      line('M-118 -133Q0 -115 118 -133', ramp.deep, 9) + line('M-118 -133Q0 -115 118 -133', gold.mid, 5),
      line('M-118 -131V-112M118 -131V-112', cinnabar.mid, 5),
    ),
  );
}

/** A shop sign that hangs from a bracket: one great word on wood or silk. */
export const shopSign = (x: number, y: number, size: number, word: string, tone: RampName = 'sandal') => {
  const ramp = ramps[tone];
  return move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      line('M0 -10V6', sandal.deep, 5),
      path(notched(-30, 4, 60, [...word].length * 50 + 16, 9), linear([ramp.mid, ramp.dark, ramp.deep], 20), {
        stroke: gold.mid,
        'stroke-width': 4,
      }),
      letters(word, 0, 9, 48, { face: 'heavy', vertical: true, fill: gold.light, spacing: 2 }),
    ),
  );
};

/** A wine flag on a slanting pole. */
export const wineFlag = (x: number, y: number, size: number, word = '酒') =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      line('M0 0L52 -24', sandal.deep, 6) + line('M0 -1L52 -25', sandal.light, 2.4),
      path('M20 -8L56 -24L60 66Q48 58 40 74Q32 60 22 72Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 30), {
        stroke: cinnabar.deep,
        'stroke-width': 2.4,
      }),
      letters(word, 40, 24, 32, { face: 'brush', fill: paper.light }),
    ),
  );

/** The open front of a shop: counter, shelves in the dark, a board above; (x, y) is the middle of its foot. */
export function shop(
  x: number,
  y: number,
  width: number,
  height: number,
  name: string,
  tone: RampName,
  ...inside: string[]
): string {
  const ramp = ramps[tone];
  const half = width / 2;
  const upturned = (reach: number, level: number, lift: number) =>
    `M${-reach} ${level - lift}Q${24 - reach} ${level} ${80 - reach} ${level}H${reach - 80}Q${reach - 24} ${level} ${reach} ${level - lift}`;
  const [eaves, ridge] = [upturned(half + 52, 8 - height, 34), upturned(half, -height - 88, 22)];
  const tiles = pattern(
    22,
    40,
    box(0, 0, 22, 40, 0, ramps.ink.mid) + line('M11 0V40', ramps.ink.deep, 5) + line('M9 0V40', ramps.ink.light, 2.4),
  );
  return move(
    x,
    y,
    oval(10, 2, half * 1.08, 16, '#1d0f0b', { opacity: 0.34 }),
    box(-half, -height, width, height, 0, linear([mix(sandal.deep, '#120a08', 0.4), sandal.deep])),
    ...inside,
    box(-half, -height * 0.24, width, height * 0.24, 2, linear([sandal.light, sandal.mid, sandal.dark]), edge),
    line(
      Array.from({ length: 5 }, (_, i) => `M${n(-half + ((i + 1) * width) / 6)} ${n(-height * 0.2)}V-6`).join(''),
      sandal.deep,
      2.4,
      { opacity: 0.6 },
    ),
    box(-half - 8, -height * 0.27, width + 16, 14, 3, linear([lighten(sandal.light, 0.3), sandal.mid]), edge),
    [-1, 1]
      .map((side) =>
        box(side * (half - 8) - 10, -height, 20, height, 3, linear([ramp.light, ramp.mid, ramp.deep], 0), {
          stroke: ramp.deep,
          'stroke-width': 2.2,
        }),
      )
      .join(''),
    box(-half, -height - 4, width, 26, 2, linear([ramp.mid, ramp.dark]), { stroke: gold.dark, 'stroke-width': 2 }),
    path(
      `${eaves}Q${half - 4} ${-height - 34} ${half - 24} ${-height - 90}H${24 - half}Q${4 - half} ${-height - 34} ${-half - 52} ${-height - 26}Z`,
      tiles,
      {
        stroke: ramps.ink.deep,
        'stroke-width': 3,
      },
    ),
    line(ridge, ramps.ink.deep, 15) + line(ridge, ramps.ink.light, 5),
    line(eaves, ramps.ink.deep, 10) + line(eaves, gold.dark, 3.4),
    path(notched(-name.length * 27 - 18, -height - 40, name.length * 54 + 36, 70, 10), gilt(70), {
      stroke: gold.deep,
      'stroke-width': 2.4,
    }),
    path(
      notched(-name.length * 27 - 10, -height - 32, name.length * 54 + 20, 54, 8),
      linear([ramps.indigo.dark, ramps.indigo.deep]),
      { stroke: gold.deep, 'stroke-width': 2 },
    ),
    letters(name, 0, -height - 6, 42, { face: 'heavy', fill: linear([gold.light, gold.mid]), spacing: 8 }),
  );
}
