/*
 * Draws three alliance scenes as SVG markup: a garden by day, and a camp and a graveyard by night.
 * Both night scenes start from night, which paints stars, moon, hills and ground, and then add
 * silhouettes, a glow and their own objects in front. Markup joined later covers what came before.
 * Many positions follow width and height but others are fixed numbers, so the night scenes suit
 * sizes near the 904 x 720 that alliance.ts asks for.
 */
import { Chance } from '../../kit/chance.ts';
import { figure, type Traits } from '../../kit/figure/figure.ts';
import { letters } from '../../kit/lettering.ts';
import { contour, mix, ramps } from '../../kit/palette.ts';
import { banner, palisade, pavilion } from '../../kit/scene/camp.ts';
import { censer, gardenWall, lampPost } from '../../kit/scene/court.ts';
import { table } from '../../kit/scene/furniture.ts';
import { bloomingTree } from '../../kit/scene/garden.ts';
import { paving } from '../../kit/scene/ground.ts';
import { cloud, mist, mountains, petals, rock, sky, tree } from '../../kit/scene/land.ts';
import { brazier } from '../../kit/scene/war.ts';
import { aglow, box, dot, fade, group, linear, mirror, move, oval, path, radial, silhouette } from '../../kit/svg.ts';

const { gold, indigo, jade, moss, paper, silver } = ramps;

// prettier-ignore
const brothers: readonly (readonly [x: number, y: number, who: Traits])[] = [
  [310, 880, { seed: 'elder', role: 'general', wears: 'scales', robe: 'jade', trim: 'gold', metal: 'gold', hat: undefined,
    holds: 'glaive', beard: 'full', mood: 'smile', age: 0.4 }],
  [770, 880, { seed: 'younger', role: 'general', wears: 'leather', robe: 'indigo', trim: 'cinnabar', hat: 'feather',
    holds: 'jar', stout: true, beard: 'short', mood: 'laugh', tan: 0.6, age: 0.3 }],
  [540, 900, { seed: 'eldest', role: 'official', robe: 'cinnabar', trim: 'ink', holds: 'goblet', beard: 'goatee',
    mood: 'smile', age: 0.35 }],
];

/** Three swear brotherhood under peach trees. On the shortest screens all below their feet is covered. */
export const peachGarden = (width: number, height: number) =>
  sky(width, 800, ['#8fb9cc', '#d9e2d4', '#f8e3cf']) +
  move(-20, 560, mountains({ seed: 'oath far', width: width + 40, height: 300, colour: '#a3c0c6', mist: '#f3e6d4', peaks: 6 })) +
  cloud(640, 120, 300, '#ffffff', 0.85) +
  mist(540, 620, 1500, 180, '#f6e6d2', 0.9) +
  box(0, 700, width, height - 700, 0, linear([moss.light, moss.mid, moss.dark])) +
  gardenWall(-20, 720, width + 40, 130) +
  // Kerbstones hold the terrace.
  box(116, 778, 848, height, 0, paper.deep, { stroke: contour(paper.deep), 'stroke-width': 3 }) +
  paving(130, 790, 820, height - 790, 'oath', '#dcc9a2', 160) +
  bloomingTree(50, 860, 620, 'oath left') +
  bloomingTree(1030, 870, 660, 'oath right') +
  brothers.map(([x, y, who]) => figure(who, x, y, 0.54)).join('') +
  table(540, 1050, 400, 110, censer(0, 0, 110)) +
  lampPost(50, 1260, 280) +
  move(1030, 1260, mirror(lampPost(0, 0, 280))) +
  [80, 1000].map((x) => rock(x, 1480, 150, x)).join('') +
  tree('bamboo', 40, 1860, 420, 'oath') +
  tree('bamboo', 1040, 1880, 440, 'oath b') +
  petals(width, height, 70, 'oath');

/** Moon, stars and two ranges over a strip of land. Above them it is empty: the dark of a dialog is the sky. */
function night(width: number, height: number, moon: number, tint: string): string {
  // The seed holds the moon's position, so moving the moon also rearranges the stars, and the
  // ranges below take it into their seeds too. With 690 and 230 the two scenes get different
  // seeds.
  const chance = new Chance(`night ${moon}`);
  // A range starts 20 units outside the left edge and is 40 wider than the picture, so its ends
  // stay out of sight. foot is part of the seed, which gives the two ranges of one scene seeds of
  // their own.
  const range = (foot: number, tall: number, colour: string, peaks: number) =>
    move(-20, foot, mountains({ seed: `${moon} ${foot}`, width: width + 40, height: tall, colour, mist: indigo.deep, peaks }));
  // A function, so that each of the 34 calls draws a new place and size. Stars stay 20 away from
  // the sides and above y 330 whatever the height.
  const star = () => dot(chance.between(20, width - 20), chance.between(10, 330), chance.between(1.5, 3.4), gold.light);
  // Stars come first, so the moon's halo and disc lie over them. The opacity of a star is drawn
  // before its position, as arguments are evaluated from left to right; swapping them changes the
  // whole sky.
  return (
    Array.from({ length: 34 }, () => fade(chance.between(0.25, 0.8), star())).join('') +
    dot(
      moon,
      190,
      180,
      radial([
        [0, paper.light, 0.3],
        [1, paper.light, 0],
      ]),
    ) +
    dot(moon, 190, 66, linear([paper.light, paper.mid], 60)) +
    cloud(moon - 60, 236, 230, indigo.light, 0.45) +
    range(height - 190, 290, mix(indigo.mid, tint, 0.3), 6) +
    range(height - 110, 220, mix(indigo.dark, tint, 0.3), 5) +
    path(
      `M0 ${height - 160}Q${width * 0.3} ${height - 215} ${width * 0.56} ${height - 180}T${width} ${height - 185}V${height}H0Z`,
      linear([mix(indigo.dark, tint, 0.4), indigo.deep]),
    )
  );
}

/**
 * The colour fades to nothing at the rim, so no hard edge shows, and the height is 0.42 of the
 * reach to make the light lie flat on the ground: a reach of 380 gives about 160 upwards.
 */
const glow = (x: number, y: number, reach: number, colour: string) =>
  oval(
    x,
    y,
    reach,
    reach * 0.42,
    radial([
      [0, colour, 0.5],
      [1, colour, 0],
    ]),
  );

/** The members' tents around their fire. */
export const nightCamp = (width: number, height: number) =>
  night(width, height, 690, indigo.mid) +
  silhouette(indigo.deep, tree('pine', 60, height - 150, 260, 'camp'), tree('pine', width - 50, height - 160, 220, 'camp b')) +
  fade(0.55, palisade(0, height - 150, width, 44)) +
  glow(width / 2, height - 70, 380, gold.mid) +
  pavilion(width / 2, height - 130, 210, 'gold') +
  pavilion(170, height - 70, 230, 'cinnabar') +
  pavilion(width - 160, height - 66, 220, 'indigo') +
  banner(590, height - 110, 290, 'cinnabar', 0.3) +
  brazier(width / 2 - 90, height - 24, 110);

/**
 * Drawn 100 units high with the foot at the origin, so size is the height in the picture, and lean
 * turns the stone about its foot. Size 210 scales everything by 2.1, outlines and letter included.
 */
const stele = (x: number, y: number, size: number, lean: number, word: string) =>
  group(
    `translate(${x} ${y}) rotate(${lean}) scale(${size / 100})`,
    path('M-26 0V-76Q-26-100 0-100T26-76V0Z', linear([silver.dark, silver.deep], 60), { stroke: indigo.deep, 'stroke-width': 2 }),
    box(-36, -10, 72, 14, 3, silver.deep, { stroke: indigo.deep, 'stroke-width': 2 }),
    letters(word, 0, -58, 32, { face: 'brush', fill: indigo.deep }),
  );

/**
 * The tip is at -100 and the round end dips about 9.5 below the origin. aglow wraps the scaled
 * group, so its 14 does not shrink with size.
 */
const wisp = (x: number, y: number, size: number) =>
  aglow(
    14,
    jade.mid,
    group(
      `translate(${x} ${y}) scale(${size / 100})`,
      path('M6-100Q10-66 28-38A32 32 0 1 1-28-38Q-4-62 6-100Z', linear([jade.mid, jade.light])),
    ),
  );

/** Where the bosses sleep. */
export const nightGraves = (width: number, height: number) =>
  night(width, height, 230, jade.dark) +
  silhouette(
    indigo.deep,
    tree('pine', width - 90, height - 130, 360, 'graves b'),
    tree('pine', 50, height - 150, 230, 'graves'),
  ) +
  glow(width / 2, height - 80, 400, jade.mid) +
  oval(width / 2, height - 110, 170, 90, linear([mix(jade.dark, indigo.dark, 0.5), indigo.deep])) +
  stele(200, height - 100, 130, -9, '眠') +
  stele(690, height - 80, 150, 8, '封') +
  stele(width / 2, height - 44, 210, 0, '镇') +
  mist(width / 2, height - 50, width, 80, jade.mid, 0.3) +
  wisp(310, height - 190, 56) +
  wisp(600, height - 250, 44) +
  wisp(100, height - 70, 48) +
  wisp(810, height - 60, 40);
