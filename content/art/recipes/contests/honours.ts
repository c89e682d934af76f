/*
 * Draws the ranking pages: plates and slabs for their entries, a festive opening picture with
 * three heroes, the ground of the local list, and two wide gates that lead to the lists. The gates
 * share one layout in `list`, which takes its text, its colour tone and a function for the sight
 * at its left. That sight is drawn inside the gate's clip, in the gate's own coordinates, so
 * `tower` and `fleet` are placed for a picture 940 by 430.
 */
import { rays, stamped } from '../../kit/effects.ts';
import { figure } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { inlay, pageBody, pageTop, plate, slab, speechBand } from '../../kit/panels.ts';
import { hall } from '../../kit/scene/hall.ts';
import { mountains } from '../../kit/scene/land.ts';
import { gala } from '../../kit/scene/gala.ts';
import { junk } from '../../kit/scene/masonry.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, fade, line, linear, move, path, shadow } from '../../kit/svg.ts';
import { heroLooks } from '../people/heroLooks.ts';

const { gold } = ramps;

/** A gate to one of the lists: a wide picture that is itself the button. */
const list = (words: string, hint: string, tone: RampName, sight: () => string): Row => [
  940,
  430,
  () => {
    // The tone colours body, hills and inner line, while the outer edge stays gold in both gates.
    const { light, mid, dark, deep } = ramps[tone];
    // Used for the body, the clip and the edge, which keeps them congruent. The light line further
    // down lies 15 units inside it on all sides and must follow when this outline changes.
    const d = notched(6, 5, 928, 412, 34);
    return (
      shadow(6, path(d, linear([mid, dark, deep], 30))) +
      clip(
        path(d, '#000'),
        fade(0.35, move(-60, -170, rays(760, 20))),
        move(0, 420, mountains({ seed: words, width: 940, height: 190, colour: dark, mist: deep, peaks: 6, texture: 0.12 })),
        sight(),
      ) +
      line(d, gold.deep, 11) +
      line(d, gilt(80), 6.4) +
      line(notched(21, 20, 898, 382, 26), light, 1.8, { opacity: 0.6 }) +
      gilded(words, 640, 184, 112, { spacing: 8 }) +
      letters(hint, 640, 290, 38, { face: 'book', fill: '#fff3cf' })
    );
  },
];

/**
 * Stands at x = 210, clear of the title centred at 640.
 */
const tower = () =>
  hall(210, 350, 1.2, {
    width: 150,
    depth: 100,
    storeys: 3,
    pointed: true,
    bays: 3,
    yaw: 24,
    tiles: 'gold',
    roofRise: 44,
    walls: 46,
  });

/** The sea from a height down, with round waves. */
const swell = (y: number, shift: number, colour: string) =>
  path(`M${shift - 60} ${y}${'q20 -12 40 0t40 0'.repeat(14)}V430H-60Z`, colour, { stroke: '#8fc9cb', 'stroke-width': 2.4 });

/**
 * Painted from far to near. Each `swell` is filled down to 430, so a later wave covers whatever of
 * the earlier ships reaches below its crest. A wave is 14 times 80 = 1120 units long; even the one
 * shifted by -24 runs from -84 to 1036 and spans the gate.
 */
const fleet = () =>
  swell(326, 0, '#2f6a86') +
  junk(392, 334, 110) +
  junk(60, 344, 130) +
  swell(350, -24, '#2a5c79') +
  junk(216, 372, 280) +
  swell(380, -8, '#234d69');

/** Three of whom the rolls tell stand before the moon. The gate to the first roll hides where they end. */
const champions = () =>
  clip(
    box(0, 0, 1080, 900, 0, '#000'),
    ...[
      [1029, 262, 1090, 0.92],
      [1024, 818, 1090, 0.92],
      [1022, 540, 1110, 1],
    ].map(([hero, x, floor, size]) => figure({ ...heroLooks[hero!]!, seed: String(hero) }, x!, floor!, size!)),
  );

/** The ground of the rankings. It has no lake, because rankings are always long, and only pieces of it would show between the rows. */
const page = () =>
  move(0, 177, pageBody(1080, 1743, 'sandal')) +
  move(22, 300, inlay(1036, 1600, 'sandal')) +
  pageTop(1080, 177) +
  gilded('群英榜', 540, 84, 78, { spacing: 12 });

/**
 * `champions` follows `gala` so that the heroes stand before the hall, and hero 1022 comes last,
 * in front of the other two. Their floors at 1090 and 1110 lie below the clip at 900, which cuts
 * them off there. In `page`, the head of 177 and the body of 1743 add up to 1920.
 */
export const honours = folders({
  'def/assets/world/rank': {
    'bg_rank_title.png': [388, 63, () => plate(388, 63, 'cinnabar')],
    'bg_rank_bottom.png': [1080, 260, () => speechBand(1080, 260)],
    'bg_rank_item.png': [1000, 112, () => slab(1000, 112, 'sandal', 14)],
    'gd_bg_rank_cross_item.png': [1000, 230, () => slab(1000, 230, 'sandal', 18)],
    'gd_bg_rank_worship_lab.png': [560, 80, () => plate(560, 80, 'indigo')],
  },
  'zhs/assets/world/rank': {
    'bg_rank.jpg': [
      1080,
      1920,
      () => gala(1080, 1920, { tone: 'indigo', view: 'moon', seed: 'honours', words: '群英榜', curtains: false }) + champions(),
    ],
    'bg_rank_local.jpg': [1080, 1920, page],
    'icon_rank_local.png': list('本服排行', '一城之内，谁主沉浮', 'cinnabar', tower),
    'icon_rank_cross.png': list('跨服排行', '四海之大，天外有天', 'indigo', fleet),
    'bg_rank_state.png': [217, 120, () => stamped('已膜拜', 217, 120)],
  },
});
