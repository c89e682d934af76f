import { lighten, ramps, type RampName } from './palette.ts';
import { gilt, notched } from './surfaces.ts';
import { letters } from './lettering.ts';
import { box, clip, dot, group, line, linear, move, n, path, radial, shadow } from './svg.ts';

const { cinnabar, gold, indigo, sandal } = ramps;

/** The emblem between two sides: one half of each, cut by lightning. */
export const versus = (width: number, height: number) =>
  move(
    width / 2,
    height / 2,
    group(
      `scale(${n(Math.min(width, height) / 240)})`,
      dot(
        0,
        0,
        118,
        radial([
          [0, '#fff3c4', 0.95],
          [0.45, '#ffc14d', 0.55],
          [1, '#ff8a3a', 0],
        ]),
      ),
      shadow(
        4,
        path('M26 -112L-30 -6H4L-30 108L46 -22H8L52 -112Z', linear(['#fffbe6', gold.light, gold.mid]), {
          stroke: gold.deep,
          'stroke-width': 4,
        }),
      ),
      ...(
        [
          ['V', -56, -20, cinnabar],
          ['S', 58, 24, indigo],
        ] as const
      ).map(([sign, x, y, tone]) =>
        letters(sign, x, y, 128, {
          face: 'heavy',
          fill: linear([lighten(tone.light, 0.5), tone.light, tone.mid]),
          edge: tone.deep,
          edgeWidth: 8,
          raised: true,
        }),
      ),
    ),
  );

/** A bubble for words that strike: its rim bursts outwards. */
export function burst(width: number, height: number, tone: RampName): string {
  const { mid, dark, deep } = ramps[tone];
  const count = 26;
  const d = Array.from({ length: count * 2 }, (_, i) => {
    const turn = (i * Math.PI) / count;
    const reach = i % 2 ? 0.84 : i % 4 ? 0.96 : 1;
    const [a, b] = [
      Math.abs(Math.cos(turn)) ** 0.62 * Math.sign(Math.cos(turn)),
      Math.abs(Math.sin(turn)) ** 0.62 * Math.sign(Math.sin(turn)),
    ];
    return `${i ? 'L' : 'M'}${n(width / 2 + a * reach * (width / 2 - 6))} ${n(height / 2 + b * reach * (height / 2 - 6))}`;
  }).join('');
  return (
    shadow(3, path(`${d}Z`, linear([mid, dark, deep]), { stroke: gold.deep, 'stroke-width': 5, 'stroke-linejoin': 'round' })) +
    line(`${d}Z`, gold.mid, 2.4)
  );
}

/** A bar with square ends for strength in a fight; as a nine-grid cut at 14. */
export const strengthTrough = (width: number, height: number) =>
  path(notched(1.5, 1.5, width - 3, height - 3, 7), linear(['#120a08', sandal.deep, sandal.dark]), {
    stroke: gold.deep,
    'stroke-width': 3,
  }) + line(notched(1.5, 1.5, width - 3, height - 3, 7), gilt(90), 1.8);

export const strengthFill = (width: number, height: number, tone: RampName) => {
  const { light, mid, dark } = ramps[tone];
  const d = notched(4.5, 4.5, width - 9, height - 9, 5);
  return (
    path(d, linear([light, mid, dark])) + clip(path(d, '#000'), box(0, 4, width, height * 0.28, 0, '#ffffff', { opacity: 0.3 }))
  );
};
