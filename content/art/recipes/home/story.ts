/*
 * Paints the full-page pictures of the story, and two small overlays for it: the tutorial's frame
 * of light and the button that skips. The scenes built here are sums of strings that run from the
 * furthest layer to the nearest, from sky or wall over the ground to the things in front, with a
 * tint of light laid over the page towards the end. The table at the bottom turns the scene keys
 * into file names and gives the scenes one common size.
 */
import type { Scene } from '../../../story/scenes.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded } from '../../kit/lettering.ts';
import { ramps } from '../../kit/palette.ts';
import { carvedWay } from '../../kit/scene/court.ts';
import { facade } from '../../kit/scene/facade.ts';
import { hangingScroll, potted, shelves, stool, table } from '../../kit/scene/furniture.ts';
import { bloomingTree, bough, gateWall } from '../../kit/scene/garden.ts';
import { paving } from '../../kit/scene/ground.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains, petals, tree } from '../../kit/scene/land.ts';
import { latticeWindow } from '../../kit/scene/openings.ts';
import { shop, stall } from '../../kit/scene/street.ts';
import { plaster } from '../../kit/scene/walls.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { blur, box, dot, group, line, linear, move, oval, path, radial } from '../../kit/svg.ts';
import { chronicle } from './chronicle.ts';
import { firstNight } from './firstNight.ts';

const { cinnabar, gold, indigo, paper, sandal } = ramps;
/**
 * The scenes also write the middle of the page out as 540, half of this width, so another page
 * size means moving those numbers too.
 */
const [width, height] = [1080, 1920];

/**
 * A veil over the whole page: a faint warm middle, a little blue further out, and a dark rim whose
 * opacity is the argument. It darkens what was joined before it, so its place in the sum matters.
 * The street uses 0.62, the room 0.66.
 */
const night = (dark: number) =>
  box(
    0,
    0,
    width,
    height,
    0,
    radial(
      [
        [0, '#ffb45a', 0.12],
        [0.45, '#152a43', 0.1],
        [1, '#0d1322', dark],
      ],
      0.5,
      0.5,
      0.75,
    ),
  );

/** Strings of paper lanterns across a street. */
const garland = (y: number, sag: number, size: number, count: number) =>
  line(`M-20 ${y}Q540 ${y + sag * 2} 1100 ${y}`, sandal.deep, 4) +
  Array.from({ length: count }, (_, i) => {
    // The middle of the lantern's share of the string, so the ends stay free: with 7 lanterns t
    // runs from 1/14 to 13/14. The next line follows the curve drawn above. Its control point
    // hangs 2 * sag low, which makes the drop 4 * sag * t * (1 - t). For garland(380, 40, 66, 7)
    // the fourth lantern has t 0.5 and x 540, and lies at 380 + 40 + 23.1 = 443.1.
    const t = (i + 0.5) / count;
    return lantern(t * 1120 - 20, y + sag * 4 * t * (1 - t) + size * 0.35, size);
  }).join('');

/**
 * The sky reaches down to 1200 although the paving starts at 900, so no gap shows behind the hills
 * and the mist on the horizon. The two warm mists come before the shop and the stall, and so glow
 * behind them. The night comes last and dims the lanterns with the rest.
 */
const lanternStreet = () =>
  box(0, 0, width, 1200, 0, linear(['#101c33', '#28426a', '#8a6a72', '#e0a070'])) +
  dot(820, 220, 62, '#fff6dc') +
  dot(
    820,
    220,
    210,
    radial([
      [0, '#fff3d0', 0.4],
      [1, '#fff3d0', 0],
    ]),
  ) +
  cloud(80, 250, 320, '#8fa3bd', 0.4) +
  move(
    0,
    880,
    mountains({ seed: 'lantern street', width, height: 320, colour: '#35506e', mist: '#8a7f86', peaks: 7, texture: 0.2 }),
  ) +
  paving(0, 900, width, 1020, 'lantern street', '#8f7f74', 210) +
  mist(540, 900, 1700, 200, '#c79a86', 0.95) +
  hall(540, 930, 1.1, { width: 300, depth: 120, storeys: 2, bays: 7, tiles: 'gold', roofRise: 66 }) +
  hall(120, 1040, 1.5, { width: 190, depth: 130, storeys: 2, bays: 3, yaw: -26, tiles: 'ink' }) +
  hall(960, 1040, 1.5, { width: 190, depth: 130, storeys: 2, bays: 3, yaw: 26, tiles: 'ink' }) +
  mist(300, 1470, 760, 220, '#ffb45a', 0.4) +
  mist(850, 1490, 560, 180, '#ffb45a', 0.34) +
  shop(
    260,
    1470,
    440,
    340,
    '灯火铺',
    'cinnabar',
    [0, 1, 2, 3, 4].map((i) => lantern(-160 + i * 80, -310 + (i % 2) * 96, 66)).join(''),
  ) +
  stall(850, 1480, 330, 'indigo', [-56, 0, 56].map((x) => lantern(x, -46, 34)).join('')) +
  garland(380, 40, 66, 7) +
  garland(520, 50, 84, 6) +
  night(0.62);

/** A bowl of noodles with its steam. */
const noodles = (x: number, y: number) =>
  move(
    x,
    y,
    line('M-14 -44C-24 -66 -4 -76 -14 -100M12 -46C4 -70 22 -80 12 -108', '#ffffff', 6, { opacity: 0.4 }),
    path('M-46 -32H46C44 -8 28 2 14 4H-14C-28 2 -44 -8 -46 -32Z', linear(['#ffffff', '#dfe8ee', indigo.light], 30), {
      stroke: indigo.deep,
      'stroke-width': 2.6,
    }),
    oval(0, -32, 46, 12, '#f6dfae', { stroke: indigo.deep, 'stroke-width': 2.4 }),
    line('M-30 -32q8 -8 16 0t16 0t16 0M-24 -27q8 -7 16 0t16 0t12 0', gold.mid, 4),
    line('M18 -40L62 -64M24 -36L66 -56', sandal.deep, 5),
    oval(-10, -36, 8, 4, ramps.moss.mid),
  );

/**
 * The wall ends at 1120 and the floor starts at 1100, an overlap of 20 that hides the joint. The
 * lamp's glow is joined after the night; before it, the veil would dull the light.
 */
const eveningRoom = () =>
  plaster(width, 1120, 'gold', [270, 810]) +
  latticeWindow(340, 340, 400, 480, { seed: 'evening', night: true, trees: ['bamboo'] }) +
  shelves(130, 1130, 210, 460, 'books', 'evening', 4) +
  hangingScroll(940, 330, 150, 420) +
  paving(0, 1100, width, 820, 'evening', '#a8957c', 210) +
  oval(540, 1500, 430, 130, cinnabar.dark, { stroke: gold.mid, 'stroke-width': 6 }) +
  oval(540, 1500, 380, 108, 'none', { stroke: gold.mid, 'stroke-width': 3 }) +
  stool(230, 1500, 170) +
  stool(850, 1500, 170) +
  table(540, 1540, 460, 150, noodles(-110, 6), noodles(110, 6)) +
  lantern(540, 130, 120) +
  potted(950, 1190, 240, 'orchid') +
  night(0.66) +
  dot(
    540,
    220,
    520,
    radial([
      [0, '#ffcf7a', 0.36],
      [1, '#ffcf7a', 0],
    ]),
  );

/**
 * The bird is drawn around the origin at a size of 100, so x and y mark its body and not its feet.
 * These end 34 lower, scaled: for y 1440 and size 62 they stand at about 1461.
 */
const sparrow = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${size / 100})`,
      path(
        'M-48 4C-40 -30 -4 -44 24 -34C28 -56 56 -58 62 -38L78 -32L60 -26C54 2 26 18 -4 14L-70 28Z',
        linear([sandal.light, sandal.mid, sandal.dark]),
        { stroke: sandal.deep, 'stroke-width': 4, 'stroke-linejoin': 'round' },
      ),
      path('M0 10C20 10 44 0 50 -20C30 -22 8 -14 0 10Z', paper.mid),
      path('M-44 4C-24 -22 10 -26 20 -14C6 4 -20 12 -44 4Z', sandal.dark, { stroke: sandal.deep, 'stroke-width': 3 }),
      dot(50, -40, 4.4, sandal.deep),
      line('M4 14V34M18 12V34', sandal.deep, 4),
    ),
  );

/**
 * The blooming bough starts at x 1110, beyond the page's edge at 1080, so its cut end stays out of
 * sight. It is joined late because it hangs in front of the buildings. The closing light has its
 * centre up on the left, at 0.3 and 0.25, on the side of the sun.
 */
const morningCourt = () =>
  box(0, 0, width, 1100, 0, linear(['#8fc4d4', '#cfe6dc', '#fbeecb'])) +
  dot(
    240,
    330,
    320,
    radial([
      [0, '#fff3c0', 0.95],
      [0.5, '#fff3c0', 0.4],
      [1, '#fff3c0', 0],
    ]),
  ) +
  dot(240, 330, 66, '#fffbe8') +
  cloud(560, 170, 380) +
  move(0, 900, mountains({ seed: 'morning', width, height: 380, colour: '#86b0b4', mist: '#f3ecd2', peaks: 7 })) +
  mist(540, 880, 1500, 260, '#fbf1d9', 0.9) +
  bloomingTree(110, 1000, 520, 'morning') +
  tree('pine', 990, 1010, 480, 'morning') +
  gateWall(540, 1080, 560, 560, 260, 1, { seed: 'x' }) +
  paving(0, 1080, width, 850, 'morning', '#e3d8b8', 210) +
  facade(540, 1130, { width: 600, walls: 320, bays: 3, rise: 130, base: 40, tiles: 'ink', open: 1, lanterns: false }) +
  lantern(392, 860, 92) +
  carvedWay(540, 1136, height, 230) +
  potted(130, 1260, 230) +
  potted(950, 1260, 230, 'orchid') +
  sparrow(770, 1440, 62) +
  sparrow(840, 1462, 54) +
  bough({
    spine: [
      [1110, 420],
      [980, 400],
      [880, 440],
      [780, 410],
      [700, 440],
    ],
    width: 26,
    seed: 'morning bough',
    flowers: 46,
  }) +
  petals(width, height, 26, 'morning') +
  box(
    0,
    0,
    width,
    height,
    0,
    radial(
      [
        [0, '#fff1c8', 0.28],
        [0.5, '#fff1c8', 0],
        [1, '#3a1a10', 0.3],
      ],
      0.3,
      0.25,
      0.9,
    ),
  );

/**
 * The type asks for one drawing per Scene, so a scene added there fails the type check until it
 * has an entry here. The keys must end in _png: the table below turns yd_1_png into yd_1.png.
 */
const scenes: Readonly<Record<Scene, () => string>> = {
  chronicle_png: chronicle,
  yd_1_png: lanternStreet,
  yd_2_png: eveningRoom,
  first_night_png: firstNight,
  yd_6_png: morningCourt,
};

/** The frame of light round the control that the tutorial points to. It lies outside of the open middle, and covers nothing there. */
function hole(size: number): string {
  // For 140 the outline runs from 14 to 126 across. The widest stroke, 13, reaches 6.5 to either
  // side, which leaves 7.5 at the edge for its blur. The fill of 'none' keeps the middle clear.
  const frame = notched(14, 15, size - 28, size - 30, 14);
  return (
    blur(4, path(frame, 'none', { stroke: '#ffcf5a', 'stroke-width': 13, opacity: 0.9 })) +
    path(frame, 'none', { stroke: gold.deep, 'stroke-width': 8 }) +
    path(frame, 'none', { stroke: gilt(60), 'stroke-width': 5 })
  );
}

/**
 * The drawings are passed on uncalled. On the skip button the two arrowheads are 17 wide and start
 * at 164 and 184, so they end at 201, within the plate's right edge at 220.
 */
export const story = folders({
  'def/assets/story': {
    ...Object.fromEntries(
      Object.entries(scenes).map(([key, draw]): [string, Row] => [key.replace('_png', '.png'), [width, height, draw]]),
    ),
    'guide_shadow.png': [140, 140, () => hole(140)],
  },
  'zhs/assets/story': {
    'text_story_jump.png': [
      240,
      105,
      () =>
        path(
          notched(20, 16, 200, 68, 16),
          linear([
            [0, sandal.dark, 0.9],
            [1, sandal.deep, 0.9],
          ]),
          { stroke: gold.deep, 'stroke-width': 5 },
        ) +
        line(notched(20, 16, 200, 68, 16), gilt(80), 2.8) +
        gilded('跳过', 104, 49, 46, { spacing: 6 }) +
        [164, 184]
          .map((x) => path(`M${x} 36L${x + 17} 50L${x} 64Z`, gold.light, { stroke: gold.deep, 'stroke-width': 2 }))
          .join(''),
    ],
  },
});
