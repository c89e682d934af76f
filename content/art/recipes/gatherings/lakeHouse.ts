/*
 * Paints the tall background of the banquet house in layers from far to near: lake, lattices and
 * boards, railing, floor, runner, stage and musicians, and the columns last. The order matters,
 * since later layers hide the raw edges of earlier ones. The parts share `floor` and `shore` as
 * their base lines. Paving, shade and runner stretch with `houseHeight`, but the ten pools of
 * lamplight have fixed places, the last two at 2550, so a longer floor needs more of them.
 */
import { figure, type Traits } from '../../kit/figure/figure.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { junk } from '../../kit/scene/masonry.ts';
import { flower } from '../../kit/scene/garden.ts';
import { stageOf } from '../../kit/scene/gala.ts';
import { paving } from '../../kit/scene/ground.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains } from '../../kit/scene/land.ts';
import { column } from '../../kit/scene/room.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { blur, box, clip, dot, group, line, linear, move, oval, path, radial } from '../../kit/svg.ts';

const { cinnabar, gold, indigo, sandal } = ramps;

/** High enough for five rows of tables; the page lengthens the floor for more. */
export const houseHeight = 2800;
/**
 * Where the water ends and the paving begins. The railing is measured from here as well, so the
 * edge moves as a whole.
 */
const floor = 620;
/**
 * `as const` makes the moon a pair of fixed length, which TypeScript requires before it can be
 * spread into the arguments of `dot`. Its x is also the axis of the reflection.
 */
const [shore, moon] = [470, [872, 300]] as const;

/** The lake at nightfall, which the house is open to. */
const lake = () => {
  // One colour for the foot of the sky, the mist and, blended, the top of the water, so that the
  // horizon has no hard line.
  const haze = '#c98f7c';
  const shine = Array.from({ length: 9 }, (_, i) => {
    // Nine strips, 15 apart, from 482 to 602, so they end above the floor at 620. The half width
    // peaks at the fourth strip, and odd strips gain 16 for an uneven ripple: 41, 64, 55, 78 and
    // so on down to 27.
    const [y, half] = [shore + 12 + i * 15, 62 - Math.abs(i - 3) * 7 + (i % 2) * 16];
    // Two shallow curves make a closed sliver. A quadratic curve reaches only half way to its
    // control point, so 4 up and 4 down give a strip 4 thick.
    return `M${moon[0] - half} ${y}Q${moon[0]} ${y - 4} ${moon[0] + half} ${y}Q${moon[0]} ${y + 4} ${moon[0] - half} ${y}Z`;
  });
  // Streaks of window light on the water, 50, 68 or 86 long in turn and slanting to alternate
  // sides. The longest ends at 564, still on the water.
  const lights = [120, 206, 300, 420, 486, 560, 640, 700, 985].map(
    (x, i) => `M${x - 3} ${shore + 8}h6l${i % 2 ? 3 : -2} ${50 + (i % 3) * 18}h-5Z`,
  );
  // The houses stand at `shore + 8`, a little below the water line, and the water painted after
  // them covers their feet. The streaks, the moonlight and the boats have to follow the water, or
  // it would hide them.
  return (
    box(0, 84, 1080, shore - 84, 0, linear(['#16273f', '#2b4568', '#71628a', haze])) +
    dot(
      ...moon,
      230,
      radial([
        [0, '#ffe9bd', 0.55],
        [1, '#ffe9bd', 0],
      ]),
    ) +
    dot(...moon, 74, '#fff3d2') +
    cloud(690, 330, 250, '#8d7a9b', 0.7) +
    cloud(930, 236, 190, '#6a6c92', 0.6) +
    move(
      0,
      shore,
      mountains({ seed: 'lake house', width: 1080, height: 130, colour: '#4c5478', mist: haze, peaks: 7, texture: 0.15 }),
    ) +
    mist(540, shore - 6, 1300, 60, haze, 0.8) +
    // The town on the other shore has lit its windows.
    [
      [60, 0.34],
      [176, 0.42],
      [300, 0.36],
      [452, 0.4],
      [590, 0.46],
      [690, 0.34],
    ]
      .map(([x, size], i) =>
        hall(x!, shore + 8, size!, {
          width: 150,
          depth: 60,
          storeys: 1 + (i % 2),
          bays: 3,
          tiles: 'ink',
          base: 4,
          steps: false,
          roofRise: 46,
        }),
      )
      .join('') +
    hall(1000, shore + 6, 0.4, {
      width: 90,
      depth: 80,
      storeys: 5,
      walls: 46,
      bays: 3,
      pointed: true,
      tiles: 'indigo',
      base: 4,
      steps: false,
      roofRise: 40,
    }) +
    box(0, shore, 1080, floor - shore, 0, linear([mix(haze, indigo.dark, 0.3), '#3d4f74', '#1d3150'])) +
    path(lights.join(''), '#ffc56a', { opacity: 0.5 }) +
    path(shine.join(''), '#ffe9bd', { opacity: 0.75 }) +
    junk(800, 560, 120) +
    lantern(778, 512, 20) +
    junk(250, 548, 96) +
    lantern(232, 508, 17)
  );
};

/** Boards that hang side by side from one pole, as a house shows what it has: the page's three buttons are their emblems. */
const boards = () =>
  [158, 374, 590]
    .map((x) => {
      // Boards 200 wide at a distance of 216 leave gaps of 16. The shadow is the same shape moved
      // by 6 and 10, and the inner thread keeps 11 from each edge.
      const d = notched(x - 100, 212, 200, 206, 16);
      // A wide dark stroke under a narrow light one gives the cords an outline. They run from 190
      // to 218: the pole, painted later, covers their tops, and the board from 212 down covers
      // their ends.
      return (
        line(`M${x - 62} 190V218M${x + 62} 190V218`, gold.deep, 8) +
        line(`M${x - 62} 190V218M${x + 62} 190V218`, gold.mid, 4) +
        blur(8, path(notched(x - 94, 222, 200, 206, 16), '#1d0f0b', { opacity: 0.6 })) +
        path(d, linear([sandal.dark, sandal.deep]), { stroke: gold.deep, 'stroke-width': 6 }) +
        line(d, gilt(80), 3.4) +
        line(notched(x - 89, 223, 178, 184, 12), gold.mid, 1.6, { opacity: 0.6 })
      );
    })
    .join('');

/** A lattice of lacquered laths that closes the upper part of an opening. */
const lattice = (x: number, y: number, width: number, height: number) => {
  // Laths start at the left and upper edges, 36 apart, and none is set on the far edges. Rounding
  // the count keeps the last gap between 18 and 54: a width of 722 gets 20 laths and a last gap of
  // 38, and 346 gets 10 and 22.
  const laths = [
    ...Array.from({ length: Math.round(width / 36) }, (_, i) => `M${x + i * 36} ${y}v${height}`),
    ...Array.from({ length: Math.round(height / 36) }, (_, i) => `M${x} ${y + i * 36}h${width}`),
  ].join('');
  // The rail goes on last, hiding the lower ends of the laths; it juts out 10 below the opening
  // and 6 to each side.
  return (
    box(x, y, width, height, 0, linear(['#3a1713', '#5b2118'])) +
    line(laths, '#7d2c20', 5) +
    box(x - 6, y + height - 8, width + 12, 18, 4, linear([cinnabar.mid, cinnabar.deep]), {
      stroke: cinnabar.deep,
      'stroke-width': 2,
    }) +
    box(x - 6, y + height - 4, width + 12, 4, 0, gold.mid)
  );
};

/** The railing towards the water. */
const railing = () => {
  // Eleven posts for ten gaps, with the first and last on the picture's edges. They run 4 below
  // the floor line, where the paving painted later covers them.
  const posts = Array.from({ length: 11 }, (_, i) => `M${i * 108} ${floor - 58}V${floor + 4}`).join('');
  // Two nested hooks in each gap, 16 and 36 away from the posts' centres. Their open ends stop at
  // `floor - 12`, behind the lower rail, so the rails must be painted after them.
  const fret = Array.from(
    { length: 10 },
    (_, i) =>
      `M${i * 108 + 16} ${floor - 12}V${floor - 34}H${i * 108 + 92}V${floor - 12}M${i * 108 + 36} ${floor - 12}V${floor - 22}H${i * 108 + 72}V${floor - 12}`,
  ).join('');
  return (
    line(fret, cinnabar.deep, 8) +
    line(fret, cinnabar.mid, 4) +
    line(posts, cinnabar.deep, 17) +
    line(posts, cinnabar.mid, 10) +
    [floor - 48, floor - 8]
      .map((y) =>
        box(-4, y - 7, 1088, 13, 4, linear([cinnabar.light, cinnabar.mid, cinnabar.dark]), {
          stroke: cinnabar.deep,
          'stroke-width': 2,
        }),
      )
      .join('')
  );
};

/** The runner down the middle. Its blossoms lie flat, as the floor does. */
const runner = (y: number, width: number) => {
  const [left, right] = [540 - width / 2, 540 + width / 2];
  // Rounding up fills the runner to its end: from 740 there are 2060 / 176, so 12 blossoms. The
  // last is centred at 2772 and its lozenge would reach 2874, past the 2800 of the picture, which
  // is why they are clipped. Each lozenge lies 88 below its blossom, midway to the next.
  const blossoms = Array.from({ length: Math.ceil((houseHeight - y) / 176) }, (_, i) =>
    move(
      540,
      y + 96 + i * 176,
      group(
        'scale(1 0.42)',
        dot(0, 0, 74, 'none', { stroke: gold.mid, 'stroke-width': 4 }),
        dot(0, 0, 62, cinnabar.deep, { opacity: 0.45 }),
        flower(0, 0, 42, { light: gold.mid, mid: gold.mid, dark: gold.dark, deep: gold.deep }, i * 36),
      ),
      path('M-64 88L0 74L64 88L0 102Z', 'none', { stroke: gold.mid, 'stroke-width': 3, opacity: 0.8 }),
    ),
  );
  return (
    blur(7, box(left + 5, y, width + 6, houseHeight - y, 0, '#1d0f0b', { opacity: 0.45 })) +
    box(left, y, width, houseHeight - y, 0, linear([cinnabar.dark, mix(cinnabar.mid, cinnabar.dark, 0.3), cinnabar.dark], 0)) +
    clip(box(left, y, width, houseHeight - y, 0, '#000'), ...blossoms) +
    [left + 6, right - 14].map((x) => box(x, y, 8, houseHeight - y, 0, gilt(0))).join('')
  );
};

/**
 * Painted right after the stage, so they sit on top of it; the x values lie on either side of its
 * middle at 540.
 */
const musicians: readonly (readonly [x: number, y: number, who: Traits])[] = [
  [484, 704, { role: 'wife', seed: 'house lute', robe: 'jade', trim: 'rose', holds: 'lute', pose: 'kneel', hair: 'loops' }],
  [598, 704, { role: 'wife', seed: 'house flute', robe: 'plum', trim: 'gold', holds: 'flute', pose: 'kneel', hair: 'clouds' }],
];

/** The banquet house by the lake: the water behind, music in the middle, and a floor with room for tables on both sides of the way in. */
export const lakeHouse = () =>
  lake() +
  lattice(0, 84, 722, 344) +
  boards() +
  box(0, 178, 734, 18, 8, linear([gold.light, gold.mid, gold.dark]), { stroke: gold.deep, 'stroke-width': 3 }) +
  lattice(734, 84, 346, 118) +
  [806, 958].map((x) => lantern(x, 214, 46)).join('') +
  [62, 268, 486, 660].map((x) => lantern(x, 442, 34)).join('') +
  railing() +
  paving(0, floor, 1080, houseHeight - floor, 'lake house', '#6a3d2b', 190) +
  box(
    0,
    floor,
    1080,
    houseHeight - floor,
    0,
    linear([
      [0, '#2c0f0c', 0.62],
      [0.05, '#2c0f0c', 0.3],
      [0.3, '#2c0f0c', 0.34],
      [1, '#2c0f0c', 0.48],
    ]),
  ) +
  // Under each lamp of the ceiling lies its light.
  Array.from({ length: 10 }, (_, i) =>
    oval(
      i % 2 ? 845 : 235,
      790 + Math.floor(i / 2) * 440,
      270,
      124,
      radial([
        [0, '#ffd78a', 0.5],
        [1, '#ffb45a', 0],
      ]),
    ),
  ).join('') +
  runner(740, 206) +
  stageOf(540, 688, 276, 'cinnabar') +
  musicians.map(([x, y, who]) => figure(who, x, y, 0.33)).join('') +
  [0, 1080].map((x) => column(x, 84, floor + 46, 62)).join('') +
  column(728, 84, floor + 6, 30);
