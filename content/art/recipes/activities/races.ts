/*
 * Draws the pictures for the screens of the ranking races and hands them to folders() by folder
 * and file name. A picture is a Row: width, height and a function that returns the SVG, so most of
 * the drawing waits until that function is called. The races table feeds poster() and heading(),
 * which turn each entry into two files. The names and signs in that table are evaluated on import,
 * so a rank missing from the activity config stops the module from loading.
 */
import { rank, unionRank } from '../../../config/activity.ts';
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { oneIngot, grain } from '../../kit/items/goods.ts';
import { chest, small } from '../../kit/items/goodsBoxes.ts';
import { wineJar } from '../../kit/items/goodsFeasts.ts';
import { loveKnot } from '../../kit/items/goodsValues.ts';
import { rankCrown } from '../../kit/items/goodsHonours.ts';
import { flag, warrant } from '../../kit/items/goodsOrders.ts';
import { broadsword } from '../../kit/items/goodsArms.ts';
import { bookOf } from '../../kit/items/goods.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { lighten, ramps, type RampName } from '../../kit/palette.ts';
import { inlay, pageBody, pageTop, plate, sheet, slab, speechBand, titleRibbon } from '../../kit/panels.ts';
import { cloud, mountains } from '../../kit/scene/land.ts';
import { gala, stageOf } from '../../kit/scene/gala.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, fade, group, line, linear, move, oval, path, polygon, radial, shadow } from '../../kit/svg.ts';

/**
 * Borders take their gold from here whatever tone a race or caption has, so a change of tone
 * leaves them alone.
 */
const { gold } = ramps;

/** By the last part of their file names: the race, its colour, and what it is about. */
const races: Readonly<Record<string, readonly [name: string, tone: RampName, sign: string]>> = {
  '2': [rank[1]!.name, 'indigo', oneIngot('silver')],
  '1': [rank[2]!.name, 'cinnabar', flag('战', 'cinnabar')],
  _qmd: [rank[3]!.name, 'rose', loveKnot()],
  '3': [rank[4]!.name, 'gold', rankCrown(5)],
  _ym: [rank[7]!.name, 'jade', warrant()],
  _sbxh: [rank[8]!.name, 'sandal', broadsword()],
  _lsxh: [rank[9]!.name, 'moss', grain()],
  _yhcb: [rank[10]!.name, 'plum', wineJar()],
  _lmjycb: [unionRank[1]!.name, 'indigo', bookOf('盟', 'indigo')],
  _lmslcb: [unionRank[2]!.name, 'cinnabar', flag('盟', 'gold')],
  _lmqmcb: [unionRank[3]!.name, 'rose', loveKnot()],
  _lmymcb: [unionRank[4]!.name, 'jade', warrant()],
};

/** A race on the list: its name in silk, what it is about in the light, paper below for its dates. */
const poster = ([name, tone, sign]: (typeof races)[string]): Row => [
  1045,
  515,
  () => {
    // The rays are 740 wide and start at (430, -170), so their middle is (800, 200); a sign drawn
    // on a square of 128 and enlarged 2.5 times from (640, 40) has its middle there too. The name
    // seeds the mountains, so a renamed race also gets another skyline. Its last two characters
    // stand large on a line of their own; a name of only two would leave the upper line empty.
    const { light, mid, dark, deep } = ramps[tone];
    // One outline serves as ground, clip and border, so the three can't drift apart. It leaves 6
    // free at either side, enough for the 5.5 by which the stroke of 11 spills over, and 12 below
    // for the shadow. The borders follow the clipped landscape because they cover its cut edge.
    const d = notched(6, 5, 1033, 498, 30);
    return (
      shadow(5, path(d, linear([mid, dark, deep], 30))) +
      clip(
        path(d, '#000'),
        move(0, 400, mountains({ seed: name, width: 1045, height: 250, colour: dark, mist: deep, peaks: 7, texture: 0.14 })),
        box(0, 380, 1045, 140, 0, deep),
        fade(0.45, move(430, -170, rays(740, 22))),
        box(
          480,
          0,
          565,
          400,
          0,
          radial([
            [0, lighten(light, 0.4), 0.75],
            [0.6, light, 0.2],
            [1, light, 0],
          ]),
        ),
        cloud(20, 330, 260, '#fff6e6', 0.3),
        cloud(760, 334, 260, '#fff6e6', 0.4),
      ) +
      shadow(8, group('translate(640 40) scale(2.5)', sign)) +
      gilded(name.slice(0, -2), 300, 130, 104, { spacing: 6 }) +
      gilded(name.slice(-2), 380, 258, 130, { spacing: 20 }) +
      move(24, 396, sheet(997, 96, 14)) +
      line(d, gold.deep, 11) +
      line(d, gilt(80), 6.4) +
      line(notched(20, 19, 1005, 470, 24), light, 1.8, { opacity: 0.5 })
    );
  },
];

const heading = ([name]: (typeof races)[string]): Row => [700, 120, () => gilded(name, 350, 58, 92, { spacing: 6 })];

/** Upright caption of a prize for one side of an alliance. */
const caption = (words: string, tone: RampName): Row => [
  110,
  200,
  () => {
    const { mid, dark, deep } = ramps[tone];
    // Four characters of 36 with gaps of 2 take about 150 of the 186 that this outline is tall, so
    // a much longer caption would run out of it.
    const d = notched(6, 5, 98, 186, 14);
    return (
      path(d, linear([mid, dark, deep])) +
      line(d, gold.deep, 5) +
      line(d, gilt(80), 3) +
      letters(words, 55, 22, 36, { face: 'brush', vertical: true, fill: '#ffefbe', spacing: 2 })
    );
  },
];

/** The three best stand above all others: a step of lacquer for each, and on it the chest that he wins. */
const podium = (): string =>
  stageOf(540, 1780, 929, 'cinnabar') +
  (
    [
      ['三', 795, 96, 'sandal', chest(ramps.gold, ramps.cinnabar, 4)],
      ['二', 285, 142, 'indigo', chest(ramps.jade, gold, 5)],
      ['一', 540, 204, 'cinnabar', chest(ramps.cinnabar, gold, 6)],
    ] as const
  )
    .map(([word, x, tall, tone, prize]) => {
      const { light, mid, dark, deep } = ramps[tone];
      // The steps share a foot at 1790 and grow upwards, which puts their tops at 1694, 1648 and
      // 1586. The first prize is last in the list, so its step, from 410 to 670, covers the edges
      // of its neighbours, which end at 415 and begin at 665.
      const top = 1790 - tall;
      // The front is painted after the tread, which reaches 4 below the top so that no gap shows
      // between them. The numeral sits at half the height but at most 90 down: 48 and 71 on the
      // lower steps, 90 instead of 102 on the highest.
      const face = notched(x - 130, top, 260, tall, 10);
      return (
        oval(x, 1790, 134, 16, '#1d0f0b', { opacity: 0.4 }) +
        path(
          polygon([
            [x - 112, top - 44],
            [x + 112, top - 44],
            [x + 130, top + 4],
            [x - 130, top + 4],
          ]),
          linear([mid, light]),
          {
            stroke: gold.deep,
            'stroke-width': 4,
          },
        ) +
        path(face, linear([mid, dark, deep])) +
        line(face, gold.deep, 9) +
        line(face, gilt(80), 5) +
        oval(x, top - 16, 84, 12, '#1d0f0b', { opacity: 0.4 }) +
        small(prize, x, top - 98, 1.45) +
        gilded(word, x, top + Math.min(tall / 2, 90), 96)
      );
    })
    .join('');

/**
 * The body begins where the top ends and fills the rest of the page: 177 + 1743 = 1920.
 */
const page = () => move(0, 177, pageBody(1080, 1743, 'cinnabar')) + pageTop(1080, 177);

/**
 * Keys of the races are appended as they stand: '2' gives bg_list_activities_item2.png, while _qmd
 * brings its own underscore. The podium is laid out in the coordinates of the 1920 tall page and
 * moved up by 1400 to fit a picture of 520, so its foot at 1790 lands at 390.
 */
export const rankRaces = folders({
  'zhs/assets/home/rankActivities': {
    ...Object.fromEntries(
      Object.entries(races).flatMap(([key, race]) => [
        [`bg_list_activities_item${key}.png`, poster(race)],
        [`bg_list_activity_title${key}.png`, heading(race)],
      ]),
    ),
    'bg_list_activities.jpg': [
      1080,
      1920,
      () => gala(1080, 1920, { tone: 'cinnabar', view: 'palace', seed: 'races', words: '冲榜争先' }),
    ],
    'bg_activity_tip_leader.png': caption('盟主奖励', 'cinnabar'),
    'bg_activitiy_tip_ordinaryMembers.png': caption('成员奖励', 'indigo'),
    'bg_list_activities_tip_president.png': [
      300,
      60,
      () => plate(300, 60, 'cinnabar') + letters('盟主奖励', 150, 27, 30, { face: 'brush', fill: '#ffefbe' }),
    ],
    'bg_list_activities_tip_member.png': [
      300,
      60,
      () => plate(300, 60, 'indigo') + letters('成员奖励', 150, 27, 30, { face: 'brush', fill: '#ffefbe' }),
    ],
  },
  'def/assets/home/rankActivities': {
    'bg_list_activities_podium.png': [1080, 520, () => move(0, -1400, podium())],
    'bg_list_activity.jpg': [1080, 1920, page],
    'bg_list_activity_bottom.png': [1080, 246, () => speechBand(1080, 246)],
    'bg_list_activities_item_lab.png': [360, 46, () => inlay(360, 46, 'sandal', 12)],
    'bg_list_activity_item_title.png': [746, 97, () => titleRibbon(746, 97, 'cinnabar')],
    'bg_list_activity_item.png': [1000, 300, () => slab(1000, 300, 'sandal', 20)],
  },
});
