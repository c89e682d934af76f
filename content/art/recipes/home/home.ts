/*
 * Draws the frame around the main screen: bars, bubbles, name tags and the avatar's parts, along
 * with the rows for the map of the town. Small functions return SVG markup, and the table at the
 * end ties them to file names and sizes. The map's background, lights and signs are drawn
 * elsewhere; here they are cut into slices or turned into one row for each quarter. Bars and
 * bubble parts share their colours and shapes so that separate images match when the screen puts
 * them together.
 */
import { knob } from '../../kit/buttons.ts';
import { halo } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { letters } from '../../kit/lettering.ts';
import { avatarRing } from '../../kit/menu.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { channel, filling } from '../../kit/panels.ts';
import { quarters, type Quarter } from '../../kit/scene/quarters.ts';
import { gilt, notched, plaque, watermark } from '../../kit/surfaces.ts';
import { blur, box, dot, line, linear, move, oval, path, shadow } from '../../kit/svg.ts';
import { worldMap } from './worldMap.ts';
import { places, pressed, sign, signWidth } from './worldPlaces.ts';

const { cinnabar, gold, jade, paper, sandal } = ramps;

/** The way back of full pages: a lacquer medallion that hangs from the beam by a cord with a jade ring. */
const pendant = () =>
  line('M65 0V24', gold.deep, 7) +
  line('M65 0V24', cinnabar.mid, 4.4) +
  shadow(
    2,
    dot(65, 32, 13, 'none', { stroke: jade.deep, 'stroke-width': 11 }),
    dot(65, 32, 13, 'none', { stroke: linear([jade.light, jade.mid, jade.dark], 60), 'stroke-width': 8 }),
  ) +
  line('M65 146V178M56 148V174M74 148V174M60 148V180M70 148V180', cinnabar.dark, 4.6) +
  line('M65 146V176M57 148V172M73 148V172', cinnabar.light, 1.6) +
  path('M54 138H76L73 152H57Z', gilt(0), { stroke: gold.deep, 'stroke-width': 2 }) +
  move(
    15,
    42,
    knob(100, 100, 'cinnabar', line('M22 -34L-20 2L22 38', '#4d1013', 30) + line('M22 -34L-20 2L22 38', '#fff3cf', 18)),
  );

/** A lacquered bar across the screen, its gold sill above or below. */
const beam = (width: number, height: number, sill: 'above' | 'below') => {
  // The sill is 10 units thick and lies flush with the chosen edge. In a bar 87 high with the sill
  // below, it starts at 77 and the thin gold line runs at 69, on the inner side.
  const y = sill === 'above' ? 0 : height - 10;
  return (
    box(0, 0, width, height, 0, linear([mix(sandal.mid, sandal.dark, 0.4), sandal.dark, sandal.deep])) +
    watermark(`M0 0H${width}V${height}H0Z`, sandal.light, 0.08) +
    box(0, y, width, 10, 0, gilt(90), { stroke: gold.deep, 'stroke-width': 2 }) +
    box(0, sill === 'above' ? 16 : height - 18, width, 1.6, 0, gold.mid, { opacity: 0.6 })
  );
};

/**
 * The plaque is raised by 6 because the sill takes the lowest 10 units. At a height of 87 it is
 * placed at 37.5, near 38.5, the middle of what remains.
 */
const nameBar = (width: number, height: number) =>
  beam(width, height, 'below') + move(width / 2, height / 2 - 6, plaque(0, 0, 400, 62, ramps.indigo));

const assetBar = (width: number, height: number) => channel(width, height, 3);

/** An arrow that shows that the picture goes on. */
const arrow = () =>
  shadow(2, dot(32, 32, 26, sandal.deep, { opacity: 0.78 })) +
  dot(32, 32, 26, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }) +
  path('M24 17L47 32L24 47L29 32Z', linear([gold.light, gold.mid]), { 'stroke-linejoin': 'round' });

/**
 * The outline and the three dots are both centred on x = 36; the corner that points to 10, 64 is
 * the bubble's tail.
 */
const speech = () =>
  shadow(
    2,
    path(
      'M36 8C56 8 66 19 66 32C66 46 54 56 36 56C32 56 28 55 25 54L10 64L14 48C9 44 6 38 6 32C6 19 16 8 36 8Z',
      linear([paper.light, paper.mid]),
      {
        stroke: gold.deep,
        'stroke-width': 3,
      },
    ),
  ) + [22, 36, 50].map((x) => dot(x, 32, 4.6, cinnabar.mid)).join('');

/** The hollow of the player's frame: straight above, a half circle below. */
const mask = (width: number, height: number) => {
  // The radius is half the width, so the arc spans the whole lower side and meets the straight
  // sides smoothly. For 159 by 250 it is 79.5, and the sides end at 170.5. The height must not be
  // less than the radius, or the sides would run upwards out of the picture.
  const r = width / 2;
  return path(`M0 0H${width}V${height - r}A${r} ${r} 0 0 1 0 ${height - r}Z`, '#ffffff');
};

/** A tablet that stands beside somebody, read from the top. */
const nameTag = (name: string): Row => {
  // One outline serves the fill, its wide dark rim and the thin gold line on top, which keeps the
  // three aligned.
  const tablet = notched(5, 4, 54, 108, 11);
  const lacquer = linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]);
  // Array.from splits the name into whole characters, set 42 apart at 37 and 79. There is room for
  // two: a third would land at 121, while the tablet ends at 112.
  const draw = () =>
    shadow(2, path(tablet, lacquer, { stroke: gold.deep, 'stroke-width': 4 })) +
    line(tablet, gold.mid, 2) +
    Array.from(name, (sign, i) => letters(sign, 32, 37 + i * 42, 40, { face: 'brush', fill: '#ffefbe' })).join('');
  return [66, 122, draw];
};

/** A speech bubble comes in two pieces, so that its tail may point anywhere. */
const [speechInk, speechRim] = [ramps.indigo.deep, { stroke: gold.mid, 'stroke-width': 2.4, 'stroke-linejoin': 'round' }];
/**
 * The corner radius of 36 is half the height of 72, which makes both ends half circles.
 */
const bubble = () => shadow(2, box(14, 4, 132, 72, 36, linear([ramps.indigo.dark, speechInk, speechInk]), speechRim));
/**
 * The gold line leaves out the top, and the fill begins 4 units above it. Laid over the bubble's
 * rim, that strip hides the rim, so the two pieces look like one. Fill and line colours must stay
 * the same as the bubble's.
 */
const tail = () => path('M2 0H34V4L14 26L12 4H2Z', speechInk) + line('M33 4L14 26L12 4', gold.mid, 2.4);

/**
 * Object.keys is typed as plain strings, so the cast restores the names that places and pressed
 * need as keys.
 */
const all = Object.keys(quarters) as Quarter[];

/**
 * The three map slices join without a gap because each starts where the last one ended: 0 + 744 =
 * 744 and 744 + 1080 = 1824, up to 2366 in total. Changing one width means changing the next start
 * as well. The light of a quarter takes its picture size from the same entry of places that
 * describes the quarter.
 */
export const home = folders({
  'def/assets/home': {
    'btn_close_large.png': [129, 181, pendant],

    'bg_home_name.png': [1080, 87, () => nameBar(1080, 87)],
    'bg_home_bottom.png': [1080, 195, () => beam(1080, 195, 'above')],
    'bg_home_chat.png': [
      1080,
      80,
      () =>
        box(
          0,
          0,
          1080,
          80,
          0,
          linear([
            [0, '#1d0f0b', 0.55],
            [1, '#1d0f0b', 0.82],
          ]),
        ) + box(0, 0, 1080, 1.6, 0, gold.mid, { opacity: 0.55 }),
    ],
    'bg_home_tips.png': [160, 86, bubble],
    'bg_home_tips_tail.png': [36, 30, tail],
    'bg_home_mission.png': [
      530,
      120,
      () =>
        shadow(
          3,
          path(
            notched(5, 8, 520, 100, 16),
            linear([
              [0, sandal.dark, 0.95],
              [1, sandal.deep, 0.92],
            ]),
            { stroke: gold.deep, 'stroke-width': 5 },
          ),
        ) + line(notched(5, 8, 520, 100, 16), gilt(80), 3),
    ],
    'ic_home_chat.png': [72, 72, speech],
    'ic_home_arrow.png': [64, 64, arrow],
    'ic_home_shadow.png': [260, 60, () => blur(8, oval(130, 30, 108, 14, '#2b1b17', { opacity: 0.55 }))],

    'bg_world_0.jpg': [744, 1920, () => worldMap(0, 744)],
    'bg_world_1.jpg': [1080, 1920, () => worldMap(744, 1080)],
    'bg_world_2.jpg': [542, 1920, () => worldMap(1824, 542)],
    ...Object.fromEntries(
      all.map((name): [string, Row] => [`light_world_${name}.png`, [places[name][2], places[name][3], () => pressed(name)]]),
    ),
  },
  'zhs/assets/home': {
    ...Object.fromEntries(
      all.map((name): [string, Row] => {
        // The width of the sign depends on its words, so the same words must go to signWidth and
        // sign, or the picture would be too wide or cut off.
        const words = places[name][5];
        return [`tag_world_${name}.png`, [signWidth(words), 62, () => sign(words)]];
      }),
    ),
    'tag_home_guanjia.png': nameTag('管家'),
    'tag_home_shiye.png': nameTag('师爷'),
    'tag_home_hongyan.png': nameTag('红颜'),
    'tag_home_zisi.png': nameTag('子嗣'),
    'tag_home_meipo.png': nameTag('媒婆'),
  },
  'def/assets/basic': {
    'bg_navigation_bar.png': [1080, 179, () => beam(1080, 179, 'below')],
    'bg_navigation_avatar.png': [184, 176, () => move(4, 0, avatarRing(176))],
    'light_navigation_avatar.png': [240, 240, () => halo(240), 0.5],
    'icon_avatar_mask.png': [159, 250, () => mask(159, 250)],
    'bg_wing.png': [240, 42, () => assetBar(240, 42)],
    'pb_green.png': [490, 51, () => channel(490, 51, 4)],
    'pb_green_bar.png': [490, 51, () => filling(490, 51, 'jade', 4)],
  },
});
