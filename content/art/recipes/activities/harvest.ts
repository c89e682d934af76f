import { figure } from '../../kit/figure/figure.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { riceSheaf, standingRice, stubble } from '../../kit/scene/rice.ts';
import { box, dot, group, line, linear, move, oval, path } from '../../kit/svg.ts';
import { bystanders } from '../people/townLooks.ts';

const { cinnabar, gold, indigo, ink, paper, sandal } = ramps;
const straw = { stroke: gold.deep, 'stroke-width': 3, 'stroke-linejoin': 'round' } as const;

/** A fat sparrow. */
const sparrow = (x: number, y: number, way: number) =>
  group(
    `translate(${x} ${y}) scale(${way} 1)`,
    path('M-26 -14L-50 -22L-46 -8L-24 -2Z', sandal.dark, { stroke: sandal.deep, 'stroke-width': 2.4 }),
    oval(0, -18, 28, 22, linear([sandal.light, sandal.mid]), { stroke: sandal.deep, 'stroke-width': 2.6 }),
    oval(6, -9, 19, 13, paper.mid),
    path('M-20 -26Q-4 -34 4 -18Q-8 -6 -24 -12Z', sandal.dark, { stroke: sandal.deep, 'stroke-width': 1.8 }),
    dot(20, -38, 15, linear([sandal.mid, sandal.light]), { stroke: sandal.deep, 'stroke-width': 2.4 }),
    dot(24, -33, 6, paper.light) + dot(25, -41, 2.6, ink.deep),
    path('M33 -40L45 -35L33 -32Z', gold.dark, { stroke: sandal.deep, 'stroke-width': 1.6 }),
    line('M-4 4V10M8 4V10', sandal.deep, 2.6),
  );

/** A scarecrow with sparrows on it; (x, y) is the foot of its pole. */
export const scarecrow = (x: number, y: number) =>
  move(
    x,
    y,
    line('M0 -110V-420M-196 -352L196 -364', sandal.deep, 17) + line('M0 -110V-420M-196 -352L196 -364', sandal.light, 9),
    // Straw out of sleeves and hem.
    line(
      'M-150 -350l-42 -16M-150 -344l-46 4M-150 -336l-40 20M150 -358l42 -18M150 -350l46 0M150 -342l42 18M-40 -112l-12 42M-14 -108l-4 46M14 -108l6 46M42 -112l14 40',
      gold.mid,
      7,
    ),
    path(
      'M-34 -398Q-90 -392 -156 -376L-152 -322Q-106 -326 -72 -326L-66 -118Q0 -98 66 -118L72 -330Q108 -334 156 -332L158 -388Q90 -398 34 -398L0 -352Z',
      linear([indigo.light, indigo.mid, indigo.dark], 60),
      { stroke: indigo.deep, 'stroke-width': 3.4, 'stroke-linejoin': 'round' },
    ),
    line('M-34 -398L26 -300L24 -112M34 -398L4 -344', indigo.deep, 3),
    line('M-70 -230Q0 -214 70 -232', sandal.deep, 12) + line('M-70 -230Q0 -214 70 -232', gold.mid, 6),
    [
      [-50, -300, -8, cinnabar.light],
      [34, -182, 10, paper.dark],
    ]
      .map(([a, b, turn, colour]) =>
        group(
          `translate(${a} ${b}) rotate(${turn})`,
          box(-20, -18, 40, 36, 2, colour as string, { stroke: ink.dark, 'stroke-width': 2 }),
          box(-15, -13, 30, 26, 1, 'none', { stroke: ink.dark, 'stroke-width': 1.6, 'stroke-dasharray': '5 4' }),
        ),
      )
      .join(''),
    // A sack for a head, with a face that somebody's child has painted.
    path(
      'M-44 -404Q-70 -470 -40 -506Q0 -530 42 -506Q70 -468 44 -404Q0 -388 -44 -404Z',
      linear([paper.light, paper.mid, paper.dark], 60),
      {
        stroke: paper.deep,
        'stroke-width': 3,
      },
    ),
    line('M-44 -406Q0 -390 44 -406', sandal.dark, 8),
    line('M-32 -470l18 6M32 -472l-16 8', ink.dark, 6),
    dot(-20, -452, 6, ink.dark) + dot(22, -452, 6, ink.dark),
    line('M-22 -430Q2 -412 26 -434', cinnabar.mid, 6),
    path('M-112 -486Q0 -640 112 -486Q0 -458 -112 -486Z', linear([gold.light, gold.mid, gold.dark], 60), straw),
    line(
      'M0 -592L-78 -486M0 -592L-28 -476M0 -592L28 -476M0 -592L78 -486M-72 -524Q0 -502 72 -524M-44 -556Q0 -542 44 -556',
      gold.dark,
      2.6,
    ),
    sparrow(-132, -376, 1) + sparrow(128, -388, -1) + sparrow(4, -596, 1),
    // The rice that is left for the sparrows.
    move(-66, -70, standingRice(132, 90, 130, 'for the sparrows')),
  );

/** The field is cut strip by strip. */
export const strips = 12;
const pitch = 1080 / strips;
/** There are so many different pictures of strips, which repeat along the field. */
export const riceKinds = 2;
/** Ears hang out at both sides of a strip. */
const hang = 60;
const depth = 636;
export const stripSize = [pitch + 2 * hang, 860] as const;
/** Rice from the far edge of the field to the near one, in its own shade. */
export const riceStrip = (kind: number): string =>
  move(
    hang,
    stripSize[1] - depth - 10,
    box(0, -70, pitch, depth + 56, 0, linear(['#a5873f', [0.92, '#8a7638'], [1, '#8a7638', 0]])),
    standingRice(pitch, depth, 200, `strip ${kind}`),
  );
/** The strips of a field of which some are cut already. */
const uncut = (from: number, top: number): string =>
  Array.from({ length: strips - from }, (_, i) => move((from + i) * pitch - hang, top, riceStrip(i % riceKinds))).join('');

/** Where the field begins. */
const edge = 850;

/** On the path behind the field. */
export function onlookers(): string {
  const looks = Object.values(bystanders);
  return [
    [336, 752],
    [246, 742],
    [150, 756],
    [52, 748],
  ]
    .map(([x, y], i) => figure({ ...looks[(i * 3 + 1) % looks.length]!, seed: `harvest ${i}` }, x!, y!, 0.3))
    .join('');
}

/** The field as it is when all is cut: stubble, and a sheaf for each strip. */
export const cutField = (height: number): string => {
  const sheaves = Array.from({ length: strips }, (_, i) => ({ x: (i + 0.5) * pitch, y: edge + 130 + ((i * 5) % 12) * 38 }));
  return (
    box(0, edge - 66, 1080, height - edge + 66, 0, linear(['#dcb868', '#cfa954', '#a8844a'])) +
    path(
      `M0 ${edge - 78}Q270 ${edge - 92} 540 ${edge - 80}T1080 ${edge - 82}V${edge - 54}Q800 ${edge - 46} 540 ${edge - 54}T0 ${edge - 52}Z`,
      linear([mix('#8f9a52', gold.mid, 0.2), '#6d7a3e']),
    ) +
    move(0, edge - 40, stubble(1080, height - edge + 40, 'harvest')) +
    sheaves
      .toSorted((a, b) => a.y - b.y)
      .map(({ x, y }) => riceSheaf(x, y, 150, `${x}`))
      .join('')
  );
};

/** In the midst of the work. */
export const halfCutField = (height: number): string => cutField(height) + uncut(8, edge - 210);
