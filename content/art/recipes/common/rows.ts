/*
 * Draws backgrounds, stars, lamps, lettered titles and cards that lists are made of, along with
 * one full scene for the exile page. Small factories return finished rows for pictures that come
 * in variants, and the lit and unlit variant share one size, so that one can lie exactly over the
 * other. Drawings are strings joined with `+`, and what comes later covers what came before.
 * `exileRoad` depends on this: sky and mountains come first, then mist, plain and road, then
 * walls, buildings and the figure, and the vignette last over everything.
 */
import { skin } from '../../kit/buttons.ts';
import { star } from '../../kit/marks.ts';
import { figure } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded } from '../../kit/lettering.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { rule, slab } from '../../kit/panels.ts';
import { road } from '../../kit/scene/ground.ts';
import { plain } from '../../kit/scene/plain.ts';
import { hall } from '../../kit/scene/hall.ts';
import { mist, mountains, sky, tree } from '../../kit/scene/land.ts';
import { vignette } from '../../kit/scene/light.ts';
import { longWall } from '../../kit/scene/masonry.ts';
import { gilt, notched, watermark, wire } from '../../kit/surfaces.ts';
import { box, dot, line, linear, move, path, radial, shadow } from '../../kit/svg.ts';

const { cinnabar, gold, ink, paper } = ramps;

/**
 * Makes a whole row for a line of gilded text, centred across and set 2 units above the middle: a
 * 300 by 54 picture puts it at (150, 25). The letter size is not derived from the picture's size,
 * so a longer text needs both chosen anew.
 */
const words = (text: string, width: number, height: number, size: number): Row => [
  width,
  height,
  () => gilded(text, width / 2, height / 2 - 2, size, { spacing: 3 }),
];

/** A dark strip that text may touch the ends of. */
const strip = (width: number, height: number) =>
  box(
    0,
    2,
    width,
    height - 4,
    10,
    linear(
      [
        [0, '#0d1626', 0.8],
        [1, '#0d1626', 0.5],
      ],
      0,
    ),
  ) + line(`M6 ${height - 4}H${width - 6}`, gold.mid, 1.6, { opacity: 0.7 });

/** A star of the luck bar, or the place where one is missing. */
const luck = (lit: boolean): Row => [
  63,
  60,
  () =>
    (lit
      ? dot(
          31.5,
          31,
          30,
          radial([
            [0, '#ffe9a8', 0.55],
            [1, '#ffe9a8', 0],
          ]),
        )
      : '') + star(31.5, 32, lit ? 25 : 24, lit),
];

/** A lamp of the campaign's progress. */
const lamp = (lit: boolean): Row => [
  45,
  46,
  () => {
    // One choice sets both the glass colours and the strength of the halo. An unlit lamp still
    // draws its halo, but with opacity 0, so both states run through the same shapes and stay
    // aligned. The gilt ring of 2.8 lies on a dark one of 5 and leaves a dark rim of 1.1 on either
    // side.
    const [glass, light] = lit ? [['#fff6d8', '#ffc14d', cinnabar.mid], 0.9] : [['#6b6058', ink.dark, ink.deep], 0];
    return (
      dot(
        22.5,
        23,
        22,
        radial([
          [0, '#ffcf6b', light],
          [1, '#ffcf6b', 0],
        ]),
      ) +
      dot(22.5, 23, 15.5, radial(glass as string[], 0.42, 0.36, 0.7), { stroke: gold.deep, 'stroke-width': 5 }) +
      dot(22.5, 23, 15.5, 'none', { stroke: gilt(70), 'stroke-width': 2.8 })
    );
  },
];

/** Cards of the yamen lottery: their back with the yamen's sign, and the paper on which a reward lies. */
const cardFrame = (ground: string, d = notched(8, 6, 265, 276, 22)) =>
  shadow(4, path(d, ground)) + line(d, gold.deep, 7) + line(d, gilt(80), 4.4);
/**
 * Lies 16 units inside the card's outline on all four sides: the frame runs from x 8 to 273 and y
 * 6 to 282, this one from 24 to 257 and 22 to 266. Both sides of the card use it for the watermark
 * and the thin line, so a changed frame in `cardFrame` needs this changed too.
 */
const inner = notched(24, 22, 233, 244, 16);

/**
 * The medallion's centre (140.5, 144) is the middle of the frame, not of the picture, which leaves
 * more room at the foot for the shadow. The wire follows the medallion's rim from its top, 144 -
 * 78 = 66. Its arc ends at 140.4 instead of 140.5 because SVG leaves out an arc whose two ends are
 * the same point. The sign comes last, on top of the medallion.
 */
const cardBack = () =>
  cardFrame(linear([cinnabar.mid, cinnabar.dark, cinnabar.deep], 70)) +
  watermark(inner, cinnabar.light, 0.22) +
  line(inner, gold.mid, 2, { opacity: 0.8 }) +
  dot(140.5, 144, 78, radial([mix(cinnabar.mid, gold.dark, 0.3), cinnabar.dark, cinnabar.deep]), {
    stroke: gold.deep,
    'stroke-width': 8,
  }) +
  wire('M140.5 66A78 78 0 1 1 140.4 66', 5) +
  gilded('赏', 140.5, 142, 106);

/**
 * Shares frame and inner outline with the back, so that the two sides match when one replaces the
 * other. The glow fades to nothing at its radius of 104 and therefore shows no rim. The red band
 * takes its left edge and width from `inner` and ends at 218 + 48 = 266, where that outline ends
 * as well. It is drawn after the gold line because it has to cover the line's lower part.
 */
const cardFront = () =>
  cardFrame(linear([paper.light, paper.mid, mix(paper.mid, paper.dark, 0.5)], 70)) +
  watermark(inner, paper.dark, 0.26) +
  dot(
    141,
    120,
    104,
    radial([
      [0, '#fff6cf', 0.95],
      [0.6, '#ffe08a', 0.4],
      [1, '#ffe08a', 0],
    ]),
  ) +
  line(inner, gold.mid, 2.2) +
  path(notched(24, 218, 233, 48, 12), linear([cinnabar.mid, cinnabar.dark]), { stroke: gold.mid, 'stroke-width': 2 });

/** The road into exile: bare passes, the frontier's wall, a last pavilion, and somebody who looks back once more. */
const exileRoad = () =>
  sky(1080, 1920, ['#8fa3ad', '#c9cfc8', '#efe0c4', '#f6ead2']) +
  move(0, 880, mountains({ seed: 'pass', width: 1080, height: 520, colour: '#8d9ea2', mist: '#e4dcc8', peaks: 6 })) +
  move(0, 1110, mountains({ seed: 'ridge', width: 1080, height: 430, colour: '#647b80', mist: '#d9d3c0', peaks: 4 })) +
  mist(540, 1120, 1500, 240, '#f1e8d4', 0.9) +
  move(0, 1110, plain(1080, 810, { seed: 'exile', colours: ['#cfc7a6', '#a89d76', '#6f6a4d'], grows: '#5b563c' })) +
  mist(540, 1115, 1500, 90, '#f1e8d4', 0.9) +
  road({
    way: [
      [620, 1146],
      [570, 1210],
      [690, 1290],
      [600, 1400],
      [440, 1530],
      [520, 1720],
      [560, 1980],
    ],
    width: 200,
    earth: '#d6bf92',
    grows: '#5b563c',
    seed: 'exile',
  }) +
  longWall(
    [
      [-40, 1120],
      [220, 1090],
      [470, 1116],
    ],
    34,
  ) +
  longWall(
    [
      [760, 1112],
      [930, 1070],
      [1130, 1090],
    ],
    34,
  ) +
  hall(620, 1150, 0.62, { width: 230, depth: 90, storeys: 2, bays: 5, tiles: 'ink', name: '关山' }) +
  tree('maple', 90, 1300, 330, 'last') +
  hall(270, 1370, 1.05, { width: 150, depth: 120, bays: 3, tiles: 'jade', pointed: true, open: true, name: '长亭' }) +
  figure({ role: 'scholar', seed: 'banished', robe: 'paper', trim: 'ink', hat: 'pin', holds: 'cane' }, 665, 1350, 0.3) +
  tree('pine', 930, 1420, 400, 'guard') +
  line('M690 520q16 -14 32 0q16 -14 32 0M770 560q13 -11 26 0q13 -11 26 0M640 590q11 -10 22 0q11 -10 22 0', ink.dark, 4) +
  vignette(1080, 1920, 0.45, 0);

/** What stands in the rows, tabs and cards of lists. */
export const rows = folders({
  'def/assets/home/chargeActivies': {
    'bg_charge_gq_award.png': [300, 300, () => slab(300, 300, 'cinnabar', 26)],
  },
  'zhs/assets/home/chargeActivies': {
    'text_charge_choice_special_award.png': words('特殊奖励', 300, 54, 44),
    'text_charge_normal_award.png': words('普通奖励', 300, 54, 44),
  },
  'def/assets/home/heroActivities': {
    'bg_heroActivities_item_info.png': [324, 57, () => strip(324, 57)],
    'icon_heroActivities_star.png': [34, 34, () => star(15, 18, 14)],
  },
  'def/assets/world/alliance': {
    'btn16.png': [727, 113, () => skin(727, 113, 'indigo')],
  },
  'zhs/assets/world/exile': {
    'text_exile_title.png': words('流放', 300, 140, 110),
    'text_exile_recall.png': words('召回成功', 620, 170, 130),
  },
  'def/assets/world/exile': { 'bg_exile_success.jpg': [1080, 1920, exileRoad] },
  'def/assets/world/level': { 'bg_level_item.png': lamp(false), 'icon_level_item.png': lamp(true) },
  'def/assets/world/restaurant': { 'gd_icon_restaurant_hold_msg_line.png': [830, 6, () => rule(830, 6)] },
  'def/assets/world/search': { 'bg_search_star.png': luck(false), 'icon_search_star.png': luck(true) },
  'def/assets/world/yamun': { 'icon_yamun_pai_fan.png': [281, 294, cardBack], 'icon_yamun_pai_zheng.png': [281, 294, cardFront] },
});
