import { curl } from './figure/cloth.ts';
import { mix, ramps, type RampName } from './palette.ts';
import { gilt, notched } from './surfaces.ts';
import { box, clip, dot, group, line, linear, mirror, move, n, path, radial, shadow } from './svg.ts';

const { cinnabar, gold, sandal } = ramps;

/** A side's pennant, which flies to the right; (0, 0) is where the poles of two sides cross. */
function pennant(tone: RampName): string {
  const { light, mid, dark, deep } = ramps[tone];
  const silk =
    'M4 -18L50 -122C76 -120 92 -98 116 -96C132 -95 140 -102 154 -98C138 -76 128 -36 100 -22C78 -12 62 -26 42 -14C28 -6 16 -8 4 -18Z';
  return (
    line('M-30 66L56 -130', sandal.deep, 14) +
    line('M-30 66L56 -130', gold.mid, 7.5) +
    path('M56 -130L52 -146L68 -164L71 -140Z', gilt(60), { stroke: gold.deep, 'stroke-width': 3.6, 'stroke-linejoin': 'round' }) +
    path(silk, linear([mix(mid, light, 0.35), mid, dark], 30), { stroke: deep, 'stroke-width': 8, 'stroke-linejoin': 'round' }) +
    line(silk, gold.mid, 4) +
    line('M54 -108C54 -80 42 -50 32 -28M122 -88C116 -68 110 -48 100 -34', deep, 4, { opacity: 0.35 }) +
    move(56, -90, line(curl, gold.mid, 3.4))
  );
}

/** The emblem between two sides: their pennants, crossed and bound with a cord. */
export const versus = (width: number, height: number) =>
  move(
    width / 2,
    height * 0.65,
    group(
      `scale(${n(Math.min(width / 326, height / 268))})`,
      dot(
        0,
        -50,
        130,
        radial([
          [0, '#fff3c4', 0.9],
          [0.55, '#ffd98a', 0.5],
          [1, '#ffb45a', 0],
        ]),
      ),
      shadow(5, mirror(pennant('indigo')), pennant('cinnabar')),
      shadow(
        3,
        line('M0 6C-10 20 8 28 0 40', cinnabar.deep, 9) + line('M0 6C-10 20 8 28 0 40', cinnabar.light, 4.6),
        path('M-9 40H9L14 82H-14Z', linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), {
          stroke: cinnabar.deep,
          'stroke-width': 3.4,
        }),
        dot(0, 0, 17, gilt(60), { stroke: gold.deep, 'stroke-width': 4 }),
        dot(0, 0, 7, cinnabar.mid, { stroke: gold.deep, 'stroke-width': 2.4 }),
        dot(0, 40, 9, gilt(60), { stroke: gold.deep, 'stroke-width': 3 }),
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
