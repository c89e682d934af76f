/*
 * Draws the pictures for choosing a server and for creating a role. The functions and constants
 * above the table return SVG markup in local coordinates, and the table at the end gives them file
 * names and sizes and passes them to `folders`. Pictures with lettering are kept under `zhs`, the
 * wordless ones under `def`. In the large scenes the order of the pieces is their depth, while
 * buttons and frames are built from the outside inwards, with words or signs last.
 */
import { knob, skin, stacked } from '../../kit/buttons.ts';
import { sweep } from '../../kit/brush.ts';
import { folders } from '../../kit/folder.ts';
import { gilded, letters, seal } from '../../kit/lettering.ts';
import { ramps } from '../../kit/palette.ts';
import { band, pageBody, rule, slab } from '../../kit/panels.ts';
import { gardenWall, lampPost } from '../../kit/scene/court.ts';
import { floor, paving } from '../../kit/scene/ground.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { vignette } from '../../kit/scene/light.ts';
import { cloud, mist, mountains, petals, tree } from '../../kit/scene/land.ts';
import { carpet, column, curtain, screen } from '../../kit/scene/room.ts';
import { brocade } from '../../kit/scene/walls.ts';
import { balustrade, bronzeCrane, platformFace, redSun, stairs } from '../../kit/scene/stairs.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { blur, box, dot, fade, group, line, linear, move, path, radial, shadow } from '../../kit/svg.ts';

/**
 * Taken out for their single shades, with `gold.deep` as the common edge colour. `ramps` is still
 * needed where a whole ramp is passed on, as to `curtain`, or for shades of other ramps.
 */
const { cinnabar, gold, sandal } = ramps;

/** The vermilion steps before the throne hall, at daybreak. */
const daybreak = () =>
  [
    box(0, 0, 1080, 1200, 0, linear(['#35607a', '#7fb0b4', '#f3d9a8', '#f8c58c'])),
    redSun(540, 430, 250),
    cloud(-60, 250, 340, '#fff3df', 0.8),
    cloud(800, 160, 360, '#fff3df', 0.8),
    move(
      0,
      960,
      mountains({ seed: 'dawn far', width: 1080, height: 420, colour: '#7ba3ad', mist: '#f4dcb2', peaks: 9, texture: 0.2 }),
    ),
    mist(540, 960, 1500, 260, '#fbe8c4', 0.9),
    move(
      0,
      1080,
      mountains({ seed: 'dawn near', width: 1080, height: 300, colour: '#4f7f88', mist: '#f1dcb0', peaks: 7, texture: 0.3 }),
    ),
    mist(540, 1090, 1500, 240, '#fbe8c4', 0.95),
    hall(130, 1290, 1.1, { width: 210, depth: 120, storeys: 2, bays: 3, tiles: 'jade', yaw: -24 }),
    hall(950, 1290, 1.1, { width: 210, depth: 120, storeys: 2, bays: 3, tiles: 'jade', yaw: 24 }),
    gardenWall(-20, 1330, 1120, 70),
    [20, 210, 870, 1060].map((x, i) => tree('plum', x, 1336, 200 + (i % 2) * 30, `dawn${i}`)).join(''),
    paving(0, 1326, 1080, 600, 'steps', '#e3d8b8'),
    hall(540, 1362, 1.72, {
      width: 360,
      depth: 120,
      walls: 70,
      storeys: 2,
      bays: 7,
      tiles: 'gold',
      base: 0,
      roofRise: 76,
    }),
    lantern(330, 1258, 40),
    lantern(750, 1258, 40),
    platformFace(-20, 1436, 1120, 96),
    balustrade(-40, 1440, 360, 66),
    balustrade(760, 1440, 360, 66),
    paving(0, 1534, 1080, 160, 'terrace', '#efe6cb', 120),
    platformFace(-20, 1690, 1120, 110),
    // Beside the server's name, which covers the middle, and behind the rail.
    bronzeCrane(156, 1632, 100),
    bronzeCrane(922, 1632, 100, -1),
    lampPost(50, 1632, 170),
    lampPost(974, 1632, 170),
    balustrade(-40, 1694, 360, 66),
    balustrade(760, 1694, 360, 66),
    stairs(540, 1420, 1920, 440, 250, 34),
    petals(1080, 1920, 50, 'dawn'),
    vignette(1080, 1920, 0.45, 0.2),
  ].join('');

/** The game's name: brush letters of gold on one pull of cinnabar ink, signed with a seal. */
const logo = (width: number, height: number) =>
  blur(18, fade(0.45, group('translate(20 60)', sweep(width - 40, height * 0.7, ramps.cinnabar.deep, 'logo')))) +
  group(`translate(0 58) rotate(-2 ${width / 2} ${height / 2})`, sweep(width, height * 0.68, cinnabar.dark, 'logo')) +
  gilded('丹墀录', width / 2 - 6, height * 0.49, height * 0.66, { spacing: 4, edgeWidth: 9 }) +
  seal('御览', width - 62, height * 0.76, 66, 4);

/** Words with a small sign before them, for the buttons in the corners of the server page. */
const cornerWords = (words: string, sign: string) =>
  path(notched(3, 2, 254, 58, 12), linear([sandal.mid, sandal.dark, sandal.deep]), { stroke: gold.deep, 'stroke-width': 5 }) +
  line(notched(3, 2, 254, 58, 12), gilt(80), 2.6) +
  move(14, 8, knob(46, 48, 'cinnabar', sign)) +
  letters(words, 152, 30, 33, { face: 'brush', fill: '#ffe9a8', spacing: 4 });

/**
 * Made for a picture 910 wide: lines of 335 start at 0 and 575, leaving 240 for the words around
 * the middle at 455. The start also picks the gradient, since 0 counts as false: the left line
 * fades in towards the words, the right one fades out from them. A left line starting anywhere but
 * 0 would get the wrong fade.
 */
const heading = (words: string) =>
  [0, 575]
    .map((x) => move(x, 0, box(0, 29, 335, 2, 0, linear(x ? [gold.mid, [1, gold.mid, 0]] : [[0, gold.mid, 0], gold.mid], 0))))
    .join('') +
  [335, 575].map((x) => dot(x, 30, 6, gilt(60), { stroke: gold.deep, 'stroke-width': 1.6 })).join('') +
  gilded(words, 455, 29, 42, { spacing: 6 });

/**
 * `way` is both direction and scale, so it must be 1 or -1. It mirrors the arrow and moves it
 * inwards: on the server panel, 20 + 46 puts the left one at 66 and 660 - 46 the right one at 614,
 * each 66 from its edge and pointing to the middle.
 */
const ornament = (way: number) =>
  group(
    `translate(${way * 46} 24) scale(${way} 1)`,
    dot(0, 0, 17, gilt(60), { stroke: gold.deep, 'stroke-width': 2 }),
    path('M-6 -8L9 0L-6 8Z', cinnabar.dark),
  );

/**
 * A string made once on loading. It is centred on the origin, as the signs for `knob` are, and
 * face and pips turn together in one group.
 */
const dice = group(
  'rotate(-14)',
  box(-34, -34, 68, 68, 14, linear(['#ffffff', '#e6dcc2'], 60), { stroke: sandal.deep, 'stroke-width': 5 }),
  dot(-15, -15, 8, cinnabar.mid) + dot(15, 15, 8, cinnabar.mid) + dot(15, -15, 7, sandal.deep) + dot(-15, 15, 7, sandal.deep),
);

/**
 * Lettered around the origin for `knob`. The size does not follow the button: 100 serves a knob of
 * 130 here, while `cornerWords` hands a letter of 120 to one of 46 by 48.
 */
const sex = (word: string) => letters(word, 0, 0, 100, { face: 'brush', fill: '#fff3cf' });

/**
 * One state of the frame, 211 high with its margin. The inner shape starts 9 further in and is 18
 * smaller both ways, which leaves an even rim of 9. Only the colours depend on `lit`, so the two
 * states match in outline when `stacked` sets them one above the other, plain first, in 422.
 */
const avatarNiche = (lit: boolean) =>
  shadow(
    3,
    path(notched(5, 4, 193, 198, 18), lit ? gilt(70) : linear([sandal.light, sandal.mid, sandal.deep]), {
      stroke: gold.deep,
      'stroke-width': 2.4,
    }),
  ) +
  path(
    notched(14, 13, 175, 180, 14),
    radial(
      lit ? ['#fff6d8', gold.mid, cinnabar.dark] : [ramps.indigo.light, ramps.indigo.mid, ramps.indigo.deep],
      0.5,
      0.35,
      0.75,
    ),
    {
      stroke: gold.deep,
      'stroke-width': 2,
    },
  );

/** The dressing room in which a new player chooses who to be. */
function wardrobe(): string {
  // Wall and screen come before floor and carpet, and the curtains after the columns they hang
  // across. The wall is 1010 high and the floor begins at 1000, so no gap opens between them.
  // Columns, curtains and lanterns are paired around the middle at 540; move both of a pair alike.
  return (
    brocade(1080, 1010, 'indigo') +
    screen(540, 260, 760, 740, 'wardrobe') +
    floor(1000, 1080, 920) +
    carpet(540, 1010, 560, 910) +
    column(70, 84, 1120, 84) +
    column(1010, 84, 1120, 84) +
    curtain(-10, 84, 230, 900, ramps.jade) +
    curtain(1090, 84, 230, 900, ramps.jade, true) +
    lantern(220, 130, 74) +
    lantern(860, 130, 74)
  );
}

/**
 * Sizes in a row must agree with those inside its function. Stacked pictures are twice one state:
 * 170 for two of 85. The upright line is a rule of 850 by 6 turned by 90 degrees, which throws it
 * to the left of the origin, so it is moved back by 6. The start button's skin of 501 by 128 sits
 * 20 in from left and top, leaving 20 at the right and 16 below.
 */
export const server = folders({
  'def/assets/server': {
    'bg_game.jpg': [1080, 1920, daybreak],
    'bg_game_tovek.jpg': [1080, 1920, daybreak],
    'bg_server_btn.png': [1080, 123, () => band(1080, 123, 'cinnabar', 30)],
    'bg_server_info.png': [
      680,
      215,
      () => move(0, 50, slab(680, 124, 'sandal', 20)) + move(20, 86, ornament(1)) + move(660, 86, ornament(-1)),
    ],
    'bg_server_item.png': [549, 74, () => slab(549, 74, 'ink', 12)],
    'btn_server_item.png': [252, 170, () => stacked(85, slab(252, 85, 'sandal', 12), skin(252, 85, 'gold'))],
    'icon_server_line.png': [6, 850, () => group('translate(6 0) rotate(90)', rule(850, 6))],
  },
  'zhs/assets/server': {
    'logo.png': [740, 330, () => logo(740, 330)],
    'logo_tovek.png': [740, 330, () => logo(740, 330)],
    'btn_server_start.png': [
      541,
      164,
      () => move(20, 20, skin(501, 128, 'cinnabar')) + gilded('进入丹墀', 270, 78, 74, { spacing: 10 }),
    ],
    'icon_server_title_last.png': [910, 60, () => heading('最近登录')],
    'icon_server_title_list.png': [910, 60, () => heading('全部区服')],
    'text_server_service.png': [
      260,
      66,
      () => cornerWords('联系客服', letters('?', 0, -4, 120, { face: 'heavy', fill: '#fff3cf' })),
    ],
    'text_server_change.png': [
      260,
      66,
      () =>
        cornerWords(
          '切换账号',
          line('M-30 -8A32 32 0 0 1 26 -20M30 8A32 32 0 0 1 -26 20M26 -38V-18H8M-26 38V18H-8', '#fff3cf', 10),
        ),
    ],
  },
  'zhs/assets/createRole': {
    'btn_create_role_boy.png': [130, 130, () => knob(130, 130, 'indigo', sex('男'))],
    'btn_create_role_girl.png': [130, 130, () => knob(130, 130, 'cinnabar', sex('女'))],
  },
  'def/assets/createRole': {
    'bg_create_role.jpg': [1080, 1920, () => wardrobe()],
    'bg_create_role_bottom.png': [1080, 725, () => pageBody(1080, 725, 'indigo')],
    'icon_create_role_item.png': [203, 422, () => stacked(211, avatarNiche(false), avatarNiche(true))],
    'btn_create_role_random.png': [90, 90, () => knob(90, 90, 'jade', dice)],
  },
});
