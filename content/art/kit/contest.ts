import { ramps, type RampName } from './palette.ts';
import { gilt, notched } from './surfaces.ts';
import { letters } from './lettering.ts';
import { box, clip, dot, group, line, linear, move, n, path, radial, shadow } from './svg.ts';

const { cinnabar, gold, sandal } = ramps;

/** A tablet of ivory, as officials hold it before the throne. */
const tablet = () =>
  path('M-15 -138Q0 -148 15 -138L21 138Q0 146 -21 138Z', linear([ramps.paper.light, ramps.paper.mid, ramps.paper.dark], 10), {
    stroke: sandal.deep,
    'stroke-width': 4,
  }) +
  line('M-7 -126L-11 80', '#ffffff', 4, { opacity: 0.8 }) +
  path('M-19 96H19L21 138Q0 146 -21 138Z', linear([cinnabar.mid, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 3 }) +
  line('M-19 96H19', gold.mid, 5);

/** The emblem between two sides: court tablets crossed, for they contend with words. */
export const versus = (width: number, height: number) =>
  move(
    width / 2,
    height / 2,
    group(
      `scale(${n(Math.min(width, height) / 250)})`,
      dot(
        0,
        0,
        122,
        radial([
          [0, '#fff3c4', 0.9],
          [0.5, '#ffc14d', 0.45],
          [1, '#ff8a3a', 0],
        ]),
      ),
      shadow(4, ...[-1, 1].map((side) => group(`rotate(${side * 42})`, tablet()))),
      shadow(
        3,
        dot(0, 0, 50, linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 60), { stroke: gold.deep, 'stroke-width': 11 }),
      ),
      dot(0, 0, 50, 'none', { stroke: gilt(60), 'stroke-width': 7 }),
      letters('对', 0, -1, 68, { face: 'brush', fill: linear([gold.light, gold.mid]), edge: cinnabar.deep, edgeWidth: 5 }),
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
