/*
 * Paints one upright night picture, 1080 by 1920, as a single string of SVG layers. The town is
 * laid down from far to near in its own colours, then nightfall goes over it with a list of lamps.
 * The stars and a last shade at the bottom come after that, so the night colour doesn't cover
 * them. The three lists of houses serve twice: row draws the houses, and windows takes the lamps
 * of the lit ones from the same entries. Random choices come from fixed seeds.
 */
import { Chance } from '../../kit/chance.ts';
import { ramps } from '../../kit/palette.ts';
import { dwelling } from '../../kit/scene/dwelling.ts';
import { paving } from '../../kit/scene/ground.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { mist, mountains, tree } from '../../kit/scene/land.ts';
import { type Lamp, nightfall } from '../../kit/scene/light.ts';
import { shop } from '../../kit/scene/street.ts';
import { blur, box, dot, fade, group, line, linear, masked, move, n, oval, path, radial, silhouette } from '../../kit/svg.ts';

const { cinnabar, gold, ink, jade, rose, sandal } = ramps;
/**
 * Much of what follows is in plain coordinates for this size, such as the lanes, houses and lamps,
 * so other numbers here would not rescale the picture.
 */
const [width, height] = [1080, 1920];

/** Where the roofs begin. */
const horizon = 1000;

/** The river of stars, and those that stand beside it. */
function stars(): string {
  // One generator serves the whole sky, so the order of the draws matters: a further draw anywhere
  // changes the stars that come after it.
  const chance = new Chance('first night');
  // Position and size are drawn by the caller before this body picks the colour and then the
  // opacity.
  const speck = (x: number, y: number, size: number): string =>
    dot(x, y, size, chance.pick(['#ffffff', '#fff0c8', '#cfe0ff']), { opacity: chance.between(0.35, 1) });
  // The power 1.4 crowds the stars towards the top: a draw of 0.5 becomes about 0.38, hence y =
  // 379 instead of 500.
  const around = Array.from({ length: 240 }, () =>
    speck(width * chance.next(), horizon * chance.next() ** 1.4, chance.between(0.9, 2.4)),
  );
  const river = Array.from({ length: 460 }, () => {
    // The same value feeds x and y, which keeps a star on the course of the river. Halfway along,
    // at 0.5, that is x = 565 and y of about 249, before the sideways spread.
    const way = chance.next();
    // Three draws less 1.5 centre on 0 and make small values likelier than large ones, so the
    // river is dense in the middle and thins out towards 180 units on either side. Draws of 0.5,
    // 0.5 and 0.8 give 36.
    const aside = (chance.next() + chance.next() + chance.next() - 1.5) * 120;
    // The course runs from -60 to 1190 so that the river leaves the picture at both sides instead
    // of ending within it.
    return speck(-60 + 1250 * way, 90 + 420 * way ** 1.4 + aside, chance.between(0.7, 2.1));
  });
  // Rows hold x, y and size; the zeros are just fallbacks for the type checker. The curves bend in
  // to 1.4 units from the centre whatever the size, so larger stars get longer points but no
  // thicker waist.
  const bright = [
    [190, 420, 20],
    [850, 120, 26],
    [610, 330, 15],
    [990, 800, 15],
    [70, 800, 13],
  ].map(([x = 0, y = 0, size = 0]) =>
    move(
      x,
      y,
      dot(
        0,
        0,
        size * 1.3,
        radial([
          [0, '#dfe9ff', 0.6],
          [1, '#dfe9ff', 0],
        ]),
      ),
      path(`M0 ${-size}Q1.4 -1.4 ${size} 0Q1.4 1.4 0 ${size}Q-1.4 1.4 ${-size} 0Q-1.4 -1.4 0 ${-size}Z`, '#ffffff'),
    ),
  );
  // The blurred band follows the river: its middle is at 100 on the left and 510 on the right,
  // close to the 90 and 510 of the stars' course. A change to one needs the other.
  const haze = blur(50, path('M-80 20C300 80 700 260 1160 430L1160 590C720 420 300 220 -80 180Z', '#9fb6e8', { opacity: 0.3 }));
  return haze + river.join('') + around.join('') + bright.join('');
}

/** Three lanes from corner to corner, flat on the ground. */
const lanes = 'M-80 1836L770 1728Q930 1700 806 1640L310 1462Q180 1410 318 1366L800 1190';

/** A house with its number, place and size, and whether somebody is still up. */
type House = readonly [kind: number, x: number, y: number, size: number, isLit?: true];
/**
 * These are painted before the lanes, which therefore run over them wherever they meet.
 */
const far: readonly House[] = [
  [2, 40, 1072, 0.62],
  [3, 180, 1084, 0.62, true],
  [4, 330, 1070, 0.62],
  [5, 470, 1086, 0.62],
  [0, 610, 1078, 0.62],
  [1, 980, 1080, 0.62],
  [1, 10, 1160, 0.86],
  [0, 150, 1176, 0.86, true],
  [5, 300, 1164, 0.86],
  [2, 1040, 1180, 0.9, true],
];
/**
 * Painted after the lanes and the couple, so a house placed too close would cover them. Within a
 * list, later houses overlap earlier ones.
 */
const within: readonly House[] = [
  [3, 700, 1448, 1.05],
  [0, 900, 1420, 1.05, true],
  [5, 1060, 1470, 1.05],
  [1, 830, 1540, 1.1, true],
  [2, 1020, 1600, 1.1],
  [2, 50, 1590, 1.15, true],
  [4, 210, 1660, 1.1],
  [0, 60, 1710, 1.15],
  [1, 440, 1700, 1.1, true],
];
/**
 * The y values lie on or below the lower edge at 1920, so the picture cuts these houses off, and
 * they come after the other two lists to stand in front.
 */
const near: readonly House[] = [
  [1, 120, 1990, 1.4],
  [3, 400, 1975, 1.4, true],
  [0, 700, 1960, 1.4],
  [2, 980, 1920, 1.4, true],
];
/**
 * Whether a house is lit plays no part here; that shows only through its lamp in windows.
 */
const row = (houses: readonly House[]): string => houses.map(([kind, x, y, size]) => dwelling(kind, x, y, size)).join('');
/**
 * Dark houses yield an empty list, which flatMap drops. The lamp grows with its house: the one at
 * 180, 1084 with size 0.62 gets a light at y = 1074.08 of size 32.24.
 */
const windows = [...far, ...within, ...near].flatMap(([, x, y, size, isLit]): Lamp[] =>
  isLit ? [[x, y - 16 * size, 52 * size]] : [],
);

/** A lantern on its post, where two lanes meet. */
const post = (x: number, y: number): string =>
  oval(x + 4, y, 16, 4, '#120a08', { opacity: 0.5 }) +
  line(`M${x} ${y}V${y - 128}H${x + 30}`, sandal.deep, 7) +
  line(`M${x - 1} ${y}V${y - 128}H${x + 30}`, sandal.light, 2.4) +
  lantern(x + 30, y - 112, 44);

/** Two seen from behind, shoulder to shoulder: the green robe tells the new official, man or woman, and her lantern lights both. */
const couple = (x: number, y: number, size: number): string =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      path('M-40 0Q-70 22 -96 30Q-60 34 -20 18Q20 26 44 2Z', '#120a08', { opacity: 0.34 }),
      // The player.
      path(
        'M0 -1Q0 -44 7 -66Q13 -76 23 -76Q33 -76 39 -66Q47 -44 48 -1Q24 5 0 -1Z',
        linear([jade.light, jade.mid, jade.dark], 15),
        {
          stroke: jade.deep,
          'stroke-width': 1.6,
        },
      ),
      line('M23 -72Q21 -36 23 0M12 -34Q8 -16 8 0M35 -34Q39 -16 39 0', jade.deep, 1.2, { opacity: 0.6 }),
      path('M5 -46Q23 -40 42 -46L43 -39Q23 -33 4 -39Z', ink.deep) + dot(23, -40, 2.6, gold.mid),
      path('M13 -82Q12 -95 23 -95Q34 -95 33 -82Q31 -72 23 -70Q15 -72 13 -82Z', '#2a1a18'),
      oval(23, -99, 7, 6, '#2a1a18') + line('M17 -94.5H29', gold.light, 1.8),
      // She leans towards the player.
      group(
        'rotate(4 -20 0)',
        path(
          'M-46 -1Q-42 -40 -33 -58Q-28 -66 -21 -66Q-13 -66 -9 -58Q-1 -40 2 -1Q-22 6 -46 -1Z',
          linear([rose.light, rose.mid, rose.dark], 15),
          { stroke: rose.deep, 'stroke-width': 1.6 },
        ),
        line('M-22 -36Q-24 -16 -22 2M-32 -32Q-37 -14 -37 0M-12 -32Q-7 -14 -7 0', rose.deep, 1.2, { opacity: 0.5 }),
        path('M-36 -44Q-21 -38 -7 -44L-6 -37Q-21 -31 -37 -37Z', cinnabar.mid),
        path('M-23 -36L-27 -12L-22 -14L-18 -11L-19 -36Z', cinnabar.dark),
        path('M-31 -70Q-32 -82 -21 -82Q-10 -82 -11 -70Q-13 -60 -21 -58Q-29 -60 -31 -70Z', '#2a1a18'),
        oval(-21, -86, 8, 5.6, '#2a1a18'),
        line('M-33 -88L-9 -85', gold.light, 1.8) + dot(-34, -88, 2.4, cinnabar.light),
      ),
      line('M-40 -38L-62 -52', sandal.light, 2.6),
      lantern(-62, -46, 24),
    ),
  );

/**
 * The shop and its lamp, 70 units higher, share this point and move together. The lamps of the
 * couple and the two posts are typed by hand in the call of nightfall and have to be moved along
 * with them.
 */
const [shopX, shopY] = [800, 1196];

/** Last night's way home: a lantern shop at the end of three lanes, and two who are in no hurry to get there. */
export const firstNight = (): string =>
  box(0, 0, width, horizon + 120, 0, linear(['#0a1430', '#142a58', '#31508a', '#8a7a94', '#e09a6a'])) +
  move(
    0,
    horizon + 30,
    mountains({ seed: 'first night', width, height: 170, colour: '#3a5480', mist: '#8a7f98', peaks: 8, texture: 0.12 }),
  ) +
  fade(
    0.75,
    silhouette(
      '#33466e',
      hall(410, horizon + 10, 0.8, { width: 300, depth: 110, storeys: 2, bays: 7, roofRise: 60 }),
      hall(230, horizon + 16, 0.5, { width: 220, depth: 90, bays: 5 }),
      hall(590, horizon + 16, 0.5, { width: 220, depth: 90, bays: 5 }),
    ),
  ) +
  mist(540, horizon + 20, 1500, 150, '#b08a90', 0.7) +
  paving(0, horizon + 40, width, height - horizon - 40, 'first night', '#8d8371', 150) +
  row(far) +
  line(lanes, '#4a4336', 124, { opacity: 0.3 }) +
  masked(line(lanes, '#ffffff', 112), paving(0, 1100, width, 820, 'lanes', '#dccba4', 74)) +
  tree('willow', 614, 1192, 210, 'first night') +
  move(
    shopX,
    shopY,
    group(
      'scale(.58)',
      shop(
        0,
        0,
        440,
        330,
        '灯火铺',
        'cinnabar',
        [0, 1, 2, 3].map((i) => lantern(-120 + i * 80, -300 + (i % 2) * 90, 64)).join(''),
      ),
    ),
  ) +
  post(236, 1400) +
  couple(478, 1342, 150) +
  row(within) +
  post(930, 1690) +
  row(near) +
  nightfall(
    width,
    height,
    '#1c3566',
    [[shopX, shopY - 70, 250], [400, 1276, 190], [266, 1310, 110], [960, 1600, 110], ...windows],
    0.76,
  ) +
  stars() +
  box(
    0,
    1500,
    width,
    height - 1500,
    0,
    linear([
      [0, '#0a1024', 0],
      [1, '#0a1024', 0.6],
    ]),
  );
