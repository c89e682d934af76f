import { letters } from '../lettering.ts';
import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { gilt, notched } from '../surfaces.ts';
import { box, group, line, linear, move, n, oval, path, pattern } from '../svg.ts';
import { edge } from './furniture.ts';

const { gold, paper, sandal, cinnabar } = ramps;

/** A market stall under a striped awning; what it sells is drawn from the middle of its counter. */
export function stall(x: number, y: number, size: number, tone: RampName, ...goods: string[]): string {
  const ramp = ramps[tone];
  const awning = 'M-92 -150H92L112 -108H-112Z';
  return move(
    x,
    y,
    group(
      `scale(${n(size / 200)})`,
      oval(8, 3, 110, 13, '#1d0f0b', { opacity: 0.36 }),
      line('M-88 0V-150M88 0V-150', sandal.deep, 11) + line('M-89 0V-150M87 0V-150', sandal.light, 4),
      path('M-96 -66H96V-4H-96Z', linear([sandal.light, sandal.mid, sandal.dark]), edge),
      line([-64, -32, 0, 32, 64].map((a) => `M${a} -60V-6`).join(''), sandal.deep, 2, { opacity: 0.6 }),
      path('M-102 -78H102V-64H-102Z', linear([lighten(sandal.light, 0.3), sandal.light]), edge),
      move(0, -78, ...goods),
      path(awning, pattern(40, 60, box(0, -200, 20, 400, 0, ramp.mid) + box(20, -200, 20, 400, 0, paper.light)), {
        stroke: ramp.deep,
        'stroke-width': 2.6,
      }),
      path(
        awning,
        linear([
          [0, '#ffffff', 0.25],
          [1, '#1d0f0b', 0.2],
        ]),
      ),
      Array.from({ length: 11 }, (_, i) =>
        path(`M${n(-112 + i * 20.36)} -108h20.36q-10.2 18 -20.36 0Z`, i % 2 ? paper.light : ramp.mid, {
          stroke: ramp.deep,
          'stroke-width': 1.6,
        }),
      ).join(''),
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
    path(`M${-half - 34} ${-height + 6}L${-half + 20} ${-height - 74}H${half - 20}L${half + 34} ${-height + 6}Z`, tiles, {
      stroke: ramps.ink.deep,
      'stroke-width': 3,
    }),
    line(`M${-half + 14} ${-height - 76}H${half - 14}`, ramps.ink.deep, 15) +
      line(`M${-half + 14} ${-height - 79}H${half - 14}`, ramps.ink.light, 5),
    line(`M${-half - 36} ${-height + 8}H${half + 36}`, ramps.ink.deep, 9) +
      line(`M${-half - 36} ${-height + 7}H${half + 36}`, gold.dark, 3),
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
