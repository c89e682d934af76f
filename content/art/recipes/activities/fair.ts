import { figure } from '../../kit/figure/figure.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { gilt } from '../../kit/surfaces.ts';
import { box, line, linear, n, oval, path } from '../../kit/svg.ts';
import { bystanders } from '../people/townLooks.ts';

const { cinnabar, gold, paper, sandal } = ramps;

/** Pennants and lanterns on a string from tree to tree; it sags by `sag` in the middle. */
export const bunting = (y: number, sag: number) => {
  const at = (t: number) => y + sag * 4 * t * (1 - t);
  const tones: readonly RampName[] = ['cinnabar', 'gold', 'jade', 'indigo'];
  return (
    line(`M-10 ${y}Q540 ${y + sag * 2} 1090 ${y}`, sandal.dark, 4) +
    Array.from({ length: 17 }, (_, i) => {
      const t = (i + 0.5) / 17;
      const [x, top, { mid, dark, deep }] = [t * 1080, at(t), ramps[tones[i % 4]!]];
      if (i % 4 === 2) return lantern(x, top + 26, 44);
      return path(`M${n(x - 19)} ${n(top)}H${n(x + 19)}L${n(x)} ${n(top + 52)}Z`, linear([mid, dark]), {
        stroke: deep,
        'stroke-width': 2,
      });
    }).join('')
  );
};

/** What makes a festival of open country: bunting, and people who have come to look on. The tools' stall stands on the right. */
export function fair(seed: string): string {
  const looks = Object.values(bystanders);
  const first = [...seed].reduce((sum, sign) => sum + sign.charCodeAt(0), 0);
  const spots = [
    [326, 778],
    [236, 800],
    [146, 838],
    // Before the tree, not on its root.
    [52, 908],
  ] as const;
  return (
    bunting(300, 60) +
    spots.map(([x, y], i) => figure({ ...looks[(first + i) % looks.length]!, seed: `${seed} ${i}` }, x, y, 0.32)).join('')
  );
}

/** A stall of two posts under a striped awning, with a board for what hangs there. */
export function toolRack(width: number, height: number): string {
  const post = { stroke: sandal.deep, 'stroke-width': 3 };
  const stripes = Array.from({ length: 8 }, (_, i) => {
    const [x, step] = [10 + (i * (width - 20)) / 8, (width - 20) / 8];
    const { light, mid, dark } = i % 2 ? paper : cinnabar;
    return path(
      `M${n(x + (width / 2 - x) * 0.14)} 14H${n(x + step + (width / 2 - x - step) * 0.14)}L${n(x + step)} 74q${n(-step / 2)} 26 ${n(-step)} 0Z`,
      linear([light, mid, dark]),
      { stroke: i % 2 ? paper.deep : cinnabar.deep, 'stroke-width': 2 },
    );
  });
  return (
    oval(width / 2, height - 12, width * 0.44, 11, '#1d0f0b', { opacity: 0.35 }) +
    [34, width - 52]
      .map((x) => box(x, 50, 18, height - 62, 5, linear([sandal.light, sandal.mid, sandal.deep], 0), post))
      .join('') +
    box(44, 84, width - 88, height - 166, 4, linear([sandal.mid, sandal.dark, sandal.deep]), post) +
    line([0.28, 0.5, 0.72].map((k) => `M44 ${n(84 + (height - 166) * k)}H${width - 44}`).join(''), sandal.deep, 3, {
      opacity: 0.6,
    }) +
    box(24, height - 92, width - 48, 16, 6, linear([sandal.light, sandal.dark]), post) +
    stripes.join('') +
    box(width * 0.07, 4, width * 0.86, 14, 7, gilt(90), { stroke: gold.deep, 'stroke-width': 2 })
  );
}
