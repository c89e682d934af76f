/*
 * Draws the pictures of the player's children at each stage of life: the baby, the minors, the
 * grown ones, the same grown ones at their wedding, and two shadows for a spouse still unknown.
 * Tables of looks feed `rows`, which names a file for each look and lets `small` or `tall` turn it
 * into a canvas size and a drawing function. The wedding looks are derived from the grown ones by
 * position, so the two lists stay in step. Nothing is drawn while the tables are built; the
 * figures are made when the functions in the rows are called.
 */
import { baby } from '../../kit/figure/baby.ts';
import { skirtOutline, torsoOutline } from '../../kit/figure/dress.ts';
import { figure } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { ramps } from '../../kit/palette.ts';
import { group, linear, path } from '../../kit/svg.ts';
import type { Look } from './heroLooks.ts';

/** Sons and daughters by appearance, while they still ask for sweets. */
// prettier-ignore
const minors: Readonly<Record<'boy' | 'girl', readonly Omit<Look, 'role'>[]>> = {
  boy: [
    { robe: 'cinnabar', trim: 'gold', mop: 'tuft', holds: 'pinwheel', eyes: 'round', mood: 'smile' },
    { robe: 'jade', trim: 'cinnabar', mop: 'tuft', holds: 'cakes', eyes: 'laughing', mood: 'laugh' },
    { robe: 'indigo', trim: 'gold', mop: 'tiger', jewel: 'cinnabar', holds: 'none', eyes: 'round', mood: 'pout' },
    { robe: 'moss', trim: 'paper', mop: 'coronet', jewel: 'indigo', holds: 'stones', eyes: 'calm', mood: 'calm' },
    { robe: 'gold', trim: 'indigo', mop: 'coronet', jewel: 'cinnabar', holds: 'book', eyes: 'gentle', mood: 'laugh' },
  ],
  girl: [
    { robe: 'rose', trim: 'cinnabar', mop: 'blossoms', holds: 'pinwheel', eyes: 'round', mood: 'smile' },
    { robe: 'plum', trim: 'gold', mop: 'tails', jewel: 'rose', holds: 'cakes', eyes: 'gentle', mood: 'laugh' },
    { robe: 'paper', trim: 'rose', mop: 'buns', jewel: 'rose', holds: 'none', eyes: 'laughing', mood: 'smile' },
    { robe: 'jade', trim: 'rose', mop: 'tails', jewel: 'cinnabar', holds: 'scroll', eyes: 'phoenix', mood: 'calm' },
    { robe: 'cinnabar', trim: 'jade', mop: 'blossoms', jewel: 'jade', holds: 'book', eyes: 'round', mood: 'laugh' },
  ],
};

/** Grown up, by the place in the examination: from student to first of the empire. */
// prettier-ignore
const grown: Readonly<Record<'boy' | 'girl', readonly Look[]>> = {
  boy: [
    { role: 'scholar', wears: 'scholar', robe: 'sandal', trim: 'paper', weave: 'plain', hat: 'pin', holds: 'book',
      eyes: 'round', mood: 'smile' },
    { role: 'scholar', wears: 'scholar', robe: 'indigo', trim: 'silver', weave: 'plain', hat: 'ribbon', holds: 'inkstone',
      eyes: 'gentle', mood: 'calm' },
    { role: 'scholar', wears: 'scholar', robe: 'jade', trim: 'ink', weave: 'bamboo', hat: 'scholar', holds: 'scroll',
      eyes: 'almond', mood: 'smile' },
    { role: 'official', robe: 'indigo', trim: 'ink', badge: 'egret', hat: 'gauze', holds: 'tablet', eyes: 'phoenix',
      mood: 'calm' },
    { role: 'official', robe: 'rose', trim: 'gold', badge: 'goose', hat: 'gauze', accent: 'cinnabar', holds: 'flower',
      aside: true, eyes: 'gentle', mood: 'smile' },
    { role: 'official', robe: 'plum', trim: 'gold', badge: 'peacock', hat: 'gauze', holds: 'closedFan', aside: true, extras: ['clouds'],
      eyes: 'almond', mood: 'smirk' },
    { role: 'official', robe: 'cinnabar', trim: 'gold', badge: 'crane', hat: 'gauze', holds: 'none', arms: ['fold', 'fold'],
      extras: ['surf', 'clouds', 'rosette'], eyes: 'round', mood: 'laugh' },
  ],
  girl: [
    { role: 'wife', wears: 'jacket', robe: 'sandal', trim: 'paper', accent: 'rose', weave: 'plain', hair: 'knot',
      holds: 'book', eyes: 'round', mood: 'smile' },
    { role: 'wife', wears: 'jacket', robe: 'indigo', trim: 'silver', accent: 'rose', weave: 'plain', hair: 'low',
      holds: 'brush', eyes: 'gentle', mood: 'calm' },
    { role: 'wife', wears: 'coat', robe: 'paper', trim: 'jade', accent: 'rose', weave: 'bamboo', hair: 'side',
      holds: 'scroll', eyes: 'almond', mood: 'smile' },
    { role: 'wife', wears: 'gown', robe: 'indigo', trim: 'plum', accent: 'rose', hair: 'loops', holds: 'foldingFan',
      eyes: 'phoenix', mood: 'calm' },
    { role: 'wife', wears: 'gown', robe: 'rose', trim: 'gold', accent: 'cinnabar', hair: 'clouds', holds: 'flower',
      eyes: 'gentle', mood: 'smile' },
    { role: 'wife', wears: 'palace', robe: 'plum', trim: 'gold', accent: 'silver', hair: 'crown', holds: 'roundFan',
      eyes: 'almond', mood: 'smirk' },
    { role: 'wife', wears: 'palace', robe: 'cinnabar', trim: 'gold', accent: 'gold', hair: 'phoenix', holds: 'none',
      arms: ['fold', 'fold'], extras: ['rosette'], eyes: 'round', mood: 'laugh' },
  ],
};

/** The same people on their wedding day. */
const wed: Readonly<Record<'boy' | 'girl', readonly Look[]>> = {
  boy: grown.boy.map((look) => ({
    ...look,
    robe: 'cinnabar',
    trim: 'gold',
    weave: 'clouds',
    hat: 'gauze',
    holds: 'none',
    arms: ['fold', 'fold'],
    extras: ['rosette'],
  })),
  girl: grown.girl.map((look) => ({
    ...look,
    wears: 'palace',
    robe: 'cinnabar',
    trim: 'cinnabar',
    accent: 'gold',
    weave: 'clouds',
    hair: 'phoenix',
    holds: 'none',
    arms: ['fold', 'fold'],
    extras: [],
  })),
};

/**
 * The role is fixed here because the minors' looks leave it out. The figure stands at half the
 * width (160 of 320) and 12 above the lower edge (448 of 460), so a change of canvas size needs
 * new coordinates too.
 */
const small = (look: Omit<Look, 'role'>, seed: string): Row => [
  320,
  460,
  () => figure({ role: 'child', seed, ...look }, 160, 448, 0.92),
];
/**
 * The defaults come before `...look`, so a look may set its own age, beard or tan; put after it,
 * they would overrule the look. The role has no default and must come from the look.
 */
const tall = (look: Look, seed: string): Row => [
  400,
  607,
  () => figure({ seed, age: 0.2, beard: 'none', tan: 0, ...look }, 200, 595, 0.73),
];

/**
 * File numbers start at 1 but seeds at 0: the first grown boy is `bg_children_adult_boy1.png` with
 * the seed `bg_children_adult boy 0`. Both follow from the position in the list, so a look
 * inserted in the middle renames and reseeds all those after it. Append new looks instead.
 * `people` separates the seed from the file name, for people who appear under two names.
 */
const rows = <Kind>(
  name: string,
  looks: Readonly<Record<'boy' | 'girl', readonly Kind[]>>,
  row: (look: Kind, seed: string) => Row,
  people = name,
) =>
  Object.fromEntries(
    (['boy', 'girl'] as const).flatMap((sex) =>
      looks[sex].map((look, i) => [`${name}_${sex}${i + 1}.png`, row(look, `${people} ${sex} ${i}`)]),
    ),
  );

/** Whoever will marry the child, not yet known: only an outline. */
const shadowOf = (hair: string): Row => {
  // One gradient fills body and head, and the hair joins the head's path, so `hair` must be a
  // closed outline of its own that starts with M. The transforms work from right to left: y 610 of
  // the figure lands on 284 of the canvas, and the girl's highest control point, -172, on (-172 -
  // 610) * 0.36 + 284, about 2.5, so taller hair would soon be cut off.
  const ink = linear([ramps.sandal.mid, ramps.sandal.deep]);
  return [
    200,
    290,
    () =>
      group(
        'translate(100 284) scale(0.36) translate(0 -610)',
        path(
          `${skirtOutline}${torsoOutline}M-72 104C-124 150 -124 330 -100 410L-20 400L0 200L20 400L100 410C124 330 124 150 72 104ZM-18 40H18V90H-18Z`,
          ink,
        ),
        path(`M-52 -16C-56 90 56 90 52 -16C50 -100 -50 -100 -52 -16Z${hair}`, ink),
      ),
  ];
};

/**
 * The wedding rows borrow the seeds of `bg_children_adult`, so that bride and groom keep the seed
 * they have as adults; without that last argument they would be seeded by their own file name. A
 * look added to `grown` therefore yields two pictures, one of them in wedding dress.
 */
export const children = folders({
  'def/assets/people/child': {
    'bg_children_baby.png': [280, 300, () => group('translate(140 150)', baby()), 1.5],
    ...rows('bg_children_minor', minors, small),
    ...rows('bg_children_adult', grown, tall),
    ...rows('bg_children_wed', wed, tall, 'bg_children_adult'),
    'gd_icon_children_boy.png': shadowOf('M-20 -74C-30 -130 30 -130 20 -74Z'),
    'gd_icon_children_girl.png': shadowOf('M52 -30C104 -96 40 -126 18 -92C52 -172 -52 -172 -18 -92C-40 -126 -104 -96 -52 -30Z'),
  },
});
