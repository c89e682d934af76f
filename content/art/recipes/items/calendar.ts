/*
 * Draws the pictures of a weekly sign-in calendar: one wide landscape, and the frames, number
 * slips, lantern, button and stamp that go with it. The helpers return pieces of SVG text, and the
 * pieces are joined in painting order, so whatever comes later covers what came before. In the
 * landscape this order is the depth, from sky and sun through three mountain ranges to the water,
 * the islets and the bough in front. Nothing is painted while the module loads, because the rows
 * given to folders hold a width, a height and a function to call.
 */
import { skin } from '../../kit/buttons.ts';
import { stamped } from '../../kit/effects.ts';
import { folders } from '../../kit/folder.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { mix, type Ramp, ramps } from '../../kit/palette.ts';
import { bough, lotus } from '../../kit/scene/garden.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { cloud, mist, mountains, petals, rock, tree, water } from '../../kit/scene/land.ts';
import { junk } from '../../kit/scene/masonry.ts';
import { redSun } from '../../kit/scene/stairs.ts';
import { notched } from '../../kit/surfaces.ts';
import { blur, box, line, linear, move, oval, path } from '../../kit/svg.ts';
import { cranes } from '../home/courtOrnaments.ts';

const { cinnabar, gold, indigo, jade, moss, paper, rose } = ramps;

/** Seven leaves, 207 from one to the next. */
const [width, height] = [7 * 207, 1560];
/**
 * Halfway between paper and light gold. Sky, mountain mist and the inside of the leaf frames share
 * it, so a change here shifts them together and keeps the ranges fading into the same tone as the
 * sky behind them.
 */
const haze = mix(paper.mid, gold.light, 0.5);

/**
 * A ridge across the full width of the screen, moved down by foot. The calls must stay in the
 * order of their feet, 560, 820 and 1040, so that nearer ridges cover farther ones; the last ends
 * just above the water, which begins at 1070.
 */
const range = (seed: string, foot: number, tall: number, colour: string, peaks: number) =>
  move(0, foot, mountains({ seed, width, height: tall, colour, mist: haze, peaks }));

/**
 * The darker ellipse lies 6 lower and is painted first, so that only its lower rim shows as a
 * shadow on the water. The trees of the landscape repeat the places of the islets by hand, such as
 * the willow at 912, 1500, and have to be moved along with them.
 */
const islet = (x: number, y: number, size: number) =>
  oval(x, y + 6, size, size * 0.2, jade.dark, { opacity: 0.5 }) + oval(x, y, size, size * 0.2, linear([moss.light, moss.mid]));

/** A week is one folding screen in blue and green on gold: from the plum in bloom to the palace of the seventh day. */
const riverScreen = () =>
  box(0, 0, width, height, 0, linear([mix(gold.mid, gold.light, 0.55), haze, haze, haze])) +
  redSun(500, 150, 52) +
  move(830, 90, cranes()) +
  cloud(560, 230, 230) +
  cloud(1180, 170, 250) +
  range('week far', 560, 300, mix(indigo.light, haze, 0.3), 11) +
  range('week middle', 820, 340, mix(indigo.mid, jade.mid, 0.35), 9) +
  range('week near', 1040, 300, jade.dark, 11) +
  hall(1325, 900, 0.62, { width: 190, depth: 110, storeys: 3, bays: 3, tiles: 'gold' }) +
  hall(700, 930, 0.55, { width: 130, depth: 110, storeys: 2, bays: 3, tiles: 'jade', pointed: true, yaw: 24 }) +
  [120, 620, 1220].map((x) => cloud(x, 945, 250)).join('') +
  water(`M0 1070H${width}V${height}H0Z`, [0, 1070, width, height - 1070], 7, 22) +
  mist(width / 2, 1070, width * 1.6, 190, haze, 1) +
  junk(500, 1400, 150) +
  junk(1120, 1440, 130) +
  [84, 290, 912, 1326].map((x) => islet(x, 1500, 120)).join('') +
  tree('plum', 80, 1500, 200, 'week') +
  tree('bamboo', 280, 1500, 210, 'week') +
  tree('willow', 912, 1500, 210, 'week') +
  tree('pine', 1326, 1500, 210, 'week') +
  rock(340, 1510, 60, 'week') +
  lotus(700, 1530, 150, 'week') +
  bough({
    spine: [
      [-20, 250],
      [90, 170],
      [220, 160],
      [360, 70],
    ],
    width: 20,
    seed: 'week',
    tone: rose,
    flowers: 40,
  }) +
  petals(width, 900, 26, 'week');

/** The lacquered frame of a leaf. As a nine-grid cut at 600 and 200. */
const frame = (lacquer: Ramp, inlay: string) =>
  box(1, 1, 185, 1088, 8, linear([lacquer.mid, lacquer.dark, lacquer.deep], 0), { stroke: gold.deep, 'stroke-width': 2 }) +
  box(8, 20, 171, 1050, 0, haze, { stroke: inlay, 'stroke-width': 4 }) +
  line('M60 9.5H127M60 1080.5H127', inlay, 4);
/** Feasts have one of gold. */
const goldLacquer = { ...gold, mid: gold.light, dark: gold.mid, deep: gold.dark };

/** The slip that the day's number is written on. */
const slip = (ground: Ramp, writing: string) =>
  path(notched(3, 3, 124, 214, 14), linear([ground.light, ground.mid]), { stroke: gold.deep, 'stroke-width': 3 }) +
  line(notched(10, 10, 110, 200, 11), writing, 2) +
  letters('第', 65, 42, 42, { face: 'brush', fill: writing }) +
  letters('天', 65, 178, 42, { face: 'brush', fill: writing });
/**
 * Slides the ramp one step darker. The slip shades its ground from light to mid, which here gives
 * cinnabar mid to cinnabar dark, deep enough for writing in light gold. The spread makes a copy,
 * so the shared cinnabar ramp stays as it was.
 */
const redPaper = { ...cinnabar, light: cinnabar.mid, mid: cinnabar.dark };

/** Shines inwards from the frame of the day that waits. As a nine-grid cut at 40. */
const shine = () =>
  blur(7, box(0, 0, 120, 120, 8, 'none', { stroke: gold.light, 'stroke-width': 44 })) +
  box(5, 5, 110, 110, 6, 'none', { stroke: gold.deep, 'stroke-width': 10 }) +
  box(5, 5, 110, 110, 6, 'none', { stroke: gold.light, 'stroke-width': 7 });

/**
 * The sizes must agree with the numbers inside the helpers: a frame reaches from 1 to 186, hence
 * 187 wide, and with 207 from leaf to leaf 20 stay free between two of them.
 */
export const calendar = folders({
  // The page is of use before its painting has come, so that lies outside the page's group.
  'def/assets/calendar': { 'bg_signIn_view.jpg': [width, height, riverScreen] },
  'def/assets/welfare': { 'bg_signIn_due.png': [120, 120, shine] },
  'zhs/assets/welfare': {
    'bg_signIn_item.png': [187, 1090, () => frame(cinnabar, gold.mid)],
    'bg_signIn_item_feast.png': [187, 1090, () => frame(goldLacquer, cinnabar.mid)],
    'bg_signIn_day.png': [130, 220, () => slip(paper, cinnabar.dark)],
    'bg_signIn_day_feast.png': [130, 220, () => slip(redPaper, gold.light)],
    'icon_signIn_feast.png': [110, 230, () => lantern(55, 34, 96, false)],
    'btn_signIn.png': [176, 96, () => skin(176, 96, 'cinnabar') + gilded('签到', 88, 43, 52, { raised: false })],
    'icon_signIn_state.png': [130, 129, () => stamped('已签', 130, 129)],
  },
});
