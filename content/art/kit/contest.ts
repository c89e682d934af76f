import { ramps, type RampName } from './palette.ts';
import { gilt, notched } from './surfaces.ts';
import { box, clip, dot, group, line, linear, move, n, path, radial, shadow } from './svg.ts';

const { cinnabar, gold, sandal } = ramps;

/** A broad tablet of ivory, as officials hold it upright before the throne; (0, 0) is his grip. */
function tablet(tone: RampName): string {
  const { light, mid, dark, deep } = ramps[tone];
  const { paper } = ramps;
  return (
    path('M-33 -146Q0 -166 33 -146Q37 -70 29 20H-29Q-37 -70 -33 -146Z', linear([paper.light, paper.mid, paper.dark], 20), {
      stroke: sandal.deep,
      'stroke-width': 4.5,
      'stroke-linejoin': 'round',
    }) +
    line('M-27 -138Q-31 -70 -25 -26', '#ffffff', 4, { opacity: 0.9 }) +
    line('M-9 -146Q-11 -90 -8 -26M6 -148Q8 -84 5 -26M20 -140Q23 -90 18 -26', paper.deep, 1.8, { opacity: 0.5 }) +
    line('M-30 -136Q0 -156 30 -136', gold.mid, 5) +
    box(-13, -116, 26, 30, 4, linear([cinnabar.light, cinnabar.mid]), { stroke: cinnabar.deep, 'stroke-width': 2.4 }) +
    line('M-6 -108H6V-94H-6Z', '#fff3cf', 2.6) +
    path('M-40 26Q0 40 40 26L56 62Q0 82 -56 62Z', linear([light, mid, dark], 40), { stroke: deep, 'stroke-width': 4 }) +
    line('M-43 35Q0 50 43 35', gold.mid, 4.4) +
    // His fingers lie round it.
    path('M-38 -13Q-40 -21 -30 -21H30Q40 -21 39 -12L37 26Q0 38 -37 26Z', linear(['#fbe0c4', '#f0bd94'], 70), {
      stroke: '#6b3522',
      'stroke-width': 3.6,
      'stroke-linejoin': 'round',
    }) +
    line('M-36 -8H12M-36 4H10M-35 16H8', '#b9714c', 2.6) +
    path('M14 -21Q27 -34 33 -20L38 -6Q26 -4 18 4Z', '#fbe0c4', {
      stroke: '#6b3522',
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    })
  );
}

/** The emblem between two sides: the tablets of two officials, raised against each other, for they contend with words. */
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
      shadow(
        3,
        dot(0, -6, 84, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep], 60), { stroke: gold.deep, 'stroke-width': 11 }),
      ),
      dot(0, -6, 84, 'none', { stroke: gilt(60), 'stroke-width': 7 }),
      dot(0, -6, 72, 'none', { stroke: gold.mid, 'stroke-width': 1.6, opacity: 0.7 }),
      shadow(4, group('translate(-46 42) rotate(-8) scale(.93)', tablet('indigo'))),
      shadow(4, group('translate(46 42) rotate(8) scale(.93)', tablet('cinnabar'))),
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
