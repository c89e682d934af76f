import { figure } from '../../kit/figure/figure.ts';
import { ramps } from '../../kit/palette.ts';
import { banner, pavilion } from '../../kit/scene/camp.ts';
import { sack, strongBox } from '../../kit/scene/stores.ts';
import { brazier } from '../../kit/scene/war.ts';
import { box, clip, line, linear, move, n, oval, path } from '../../kit/svg.ts';
import { minionLooks } from '../people/foeLooks.ts';

const { gold, ink, sandal, cinnabar, silver } = ramps;
const edge = { stroke: sandal.deep, 'stroke-width': 3 };

/** Sharpened trunks side by side, bound with rope, no two of one height. */
const stockade = (left: number, right: number, foot: number, tall: number) =>
  Array.from({ length: Math.round((right - left) / 34) }, (_, i) => {
    const [x, high] = [left + i * 34, tall - ((i * 23) % 38)];
    return path(
      `M${x} ${foot}V${foot - high}L${x + 17} ${foot - high - 34}L${x + 34} ${foot - high}V${foot}Z`,
      linear([sandal.light, sandal.mid, sandal.dark], 0),
      edge,
    );
  }).join('') +
  [0.3, 0.72]
    .map(
      (k) =>
        line(`M${left} ${n(foot - tall * k)}H${right}`, sandal.deep, 16) +
        line(`M${left} ${n(foot - tall * k - 2)}H${right}`, '#c9a86a', 8, {
          'stroke-dasharray': '13 5',
          'stroke-linecap': 'butt',
        }),
    )
    .join('');

/** A lookout on four legs, with somebody who should be looking out. */
const lookout = (x: number, foot: number) =>
  move(
    x,
    foot,
    line('M-74 0L-52 -300M74 0L52 -300M-68 -70L60 -200M68 -70L-60 -200', sandal.deep, 20),
    line('M-74 0L-52 -300M74 0L52 -300M-68 -70L60 -200M68 -70L-60 -200', sandal.mid, 12),
    line('M-56 -290V-440M56 -290V-440', sandal.deep, 14) + line('M-56 -290V-440M56 -290V-440', sandal.light, 7),
    clip(box(-80, -460, 160, 164, 0, '#000'), figure({ ...minionLooks[3]!, seed: 'lookout', holds: 'none' }, 0, -168, 0.36)),
    box(-84, -300, 168, 18, 4, linear([sandal.light, sandal.dark]), edge),
    [-72, -36, 0, 36].map((a) => box(a, -344, 32, 46, 3, linear([sandal.mid, sandal.dark], 0), edge)).join(''),
    path('M-100 -430L0 -500L100 -430L84 -418L0 -474L-84 -418Z', linear(['#d9b870', '#8f6a34']), {
      stroke: '#57401c',
      'stroke-width': 3,
    }),
    line('M-80 -428L-20 -470M-50 -430L0 -466M80 -428L20 -470M50 -430L0 -466', '#57401c', 2.4, { opacity: 0.6 }),
  );

/** The robbers' camp on its hill: a stockade, tents, what they have taken, and three who wait for what the chief says. */
export const banditCamp = (): string =>
  lookout(150, 660) +
  banner(330, 640, 330, 'ink', 0.3) +
  stockade(-10, 1100, 690, 150) +
  pavilion(960, 900, 260, 'ink') +
  [
    [1, 258, 880, 0.42],
    [2, 160, 950, 0.45],
    [6, 62, 1040, 0.47],
  ]
    .map(([who, x, y, size]) => figure({ ...minionLooks[who!]!, seed: `robber ${who}` }, x!, y!, size!))
    .join('') +
  strongBox(930, 1130, 170) +
  sack(1030, 1190, 130) +
  sack(820, 1170, 110, false) +
  brazier(760, 960, 150);

/** Two spears and a board between them, with what a soldier needs. */
export function weaponRack(width: number, height: number): string {
  const spear = (x: number, way: number) =>
    line(`M${x} ${height - 14}L${x + way * 8} 70`, sandal.deep, 15) +
    line(`M${x} ${height - 14}L${x + way * 8} 70`, cinnabar.mid, 8) +
    path(
      `M${x + way * 8} 4L${x + way * 8 + 17} 50L${x + way * 8} 76L${x + way * 8 - 17} 50Z`,
      linear([silver.light, silver.mid, silver.dark], 20),
      { stroke: silver.deep, 'stroke-width': 2.6 },
    ) +
    path(`M${x + way * 8 - 15} 74H${x + way * 8 + 15}L${x + way * 8 + 21} 104H${x + way * 8 - 21}Z`, cinnabar.mid, {
      stroke: cinnabar.deep,
      'stroke-width': 2.4,
    });
  return (
    oval(width / 2, height - 12, width * 0.44, 11, '#1d0f0b', { opacity: 0.35 }) +
    box(40, 84, width - 80, height - 166, 4, linear([ink.mid, ink.dark, ink.deep]), { stroke: ink.deep, 'stroke-width': 3 }) +
    box(50, 94, width - 100, height - 186, 2, 'none', { stroke: gold.mid, 'stroke-width': 2.4, opacity: 0.7 }) +
    box(24, 78, width - 48, 18, 6, linear([sandal.light, sandal.dark]), edge) +
    box(24, height - 92, width - 48, 18, 6, linear([sandal.light, sandal.dark]), edge) +
    spear(40, -1) +
    spear(width - 40, 1)
  );
}
