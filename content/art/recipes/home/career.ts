/*
 * Composes the pictures of promotion and of the palace as strings of SVG markup. Small pieces are
 * joined with plus signs, and whatever comes later is painted over what came before, so the order
 * of the terms decides what hides what. Whole scenes end with a light laid over everything, and
 * two of them are cut to a notched frame. The table at the end links each file name to a size and
 * a drawing function, and nothing is drawn until such a function is called.
 */
import { rays, softRays } from '../../kit/effects.ts';
import { dragon } from '../../kit/figure/emblems.ts';
import { layers } from '../../kit/figure/figure.ts';
import { folders } from '../../kit/folder.ts';
import { plaque as boardOf } from '../../kit/items/goodsOrders.ts';
import { gilded } from '../../kit/lettering.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { bubble, plate } from '../../kit/panels.ts';
import { censer } from '../../kit/scene/court.ts';
import { hangingScroll, shelves } from '../../kit/scene/furniture.ts';
import { floor, paving } from '../../kit/scene/ground.ts';
import { hall } from '../../kit/scene/hall.ts';
import { cloud, mountains } from '../../kit/scene/land.ts';
import { vignette } from '../../kit/scene/light.ts';
import { moonGate } from '../../kit/scene/openings.ts';
import { board, carpet, column, curtain, dais, panelling, screen } from '../../kit/scene/room.ts';
import { balustrade, bronzeCrane, stairs } from '../../kit/scene/stairs.ts';
import { plaster } from '../../kit/scene/walls.ts';
import { gilt, notched, watermark } from '../../kit/surfaces.ts';
import { aglow, box, clip, dot, fade, group, linear, move, oval, path, radial, shadow, silhouette, sink } from '../../kit/svg.ts';

const { cinnabar, gold, paper, sandal } = ramps;
/**
 * The two full-page scenes, the throne hall and the ascent, read this size directly, and many of
 * their coordinates are plain numbers chosen for it. The study and the forecourt take their size
 * as arguments instead, because they are drawn into smaller frames.
 */
const [width, height] = [1080, 1920];

/**
 * Goes last in a scene, since it has to lie over everything already painted. Only the darkness
 * differs between the calls here; they all keep the default light.
 */
const glow = (w: number, h: number, dark: number, light = '#ffe9b0') => vignette(w, h, dark, 0.3, light);

/** The empty throne on its dais, broad and low before its three carved screens; (x, y) is the middle of its foot. */
const throne = (x: number, y: number, size: number) => {
  // Shared by every edge of the throne. Smaller parts spread it and then set their own stroke
  // width, which must come after the spread to win.
  const rim = { stroke: gold.deep, 'stroke-width': 4, 'stroke-linejoin': 'round' } as const;
  // Measures are relative to the foot of the throne, with y growing downwards, so heights are
  // negative. The frame rises from -44 to a crest 38 above its shoulders: the middle screen, 176
  // tall, peaks at -214.
  const screenOf = (left: number, wide: number, tall: number, emblem: number) => {
    const middle = left + wide / 2;
    // The second half mirrors the first around the middle. The curve uses points 20 in from each
    // side and 20 to each side of the middle, so a screen narrower than 80 would fold back on
    // itself; the side screens are 88 wide.
    const d = `M${left} -44V${-tall}C${left} ${-tall - 14} ${left + 14} ${-tall - 10} ${left + 20} ${-tall - 18}C${middle - 20} ${-tall - 20} ${middle - 14} ${-tall - 34} ${middle} ${-tall - 38}C${middle + 14} ${-tall - 34} ${middle + 20} ${-tall - 20} ${left + wide - 20} ${-tall - 18}C${left + wide - 14} ${-tall - 10} ${left + wide} ${-tall - 14} ${left + wide} ${-tall}V-44Z`;
    // The red panel ends at -48, just above the frame's foot, whatever the height. For the middle
    // screen it runs from -174 to -48, and the dragon at -112 sits almost exactly halfway.
    return (
      path(d, linear([gold.light, gold.mid, gold.dark], 70), rim) +
      box(left + 11, -tall + 2, wide - 22, tall - 50, 5, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]), {
        stroke: gold.deep,
        'stroke-width': 3,
      }) +
      dragon(middle, -tall / 2 - 24, emblem)
    );
  };
  // Everything inside is drawn for a size of 200 and scaled around the foot, so a size of 330
  // enlarges it 1.65 times. The side screens come first because the middle one overlaps each of
  // them by 6 units: it starts at -68, and the left one ends at -62. The arms are drawn once for
  // the right and mirrored by a negative scale.
  return move(
    x,
    y,
    group(
      `scale(${size / 200})`,
      oval(0, 8, 176, 20, '#1d0f0b', { opacity: 0.55 }),
      ...[-1, 1].map((side) => screenOf(side < 0 ? -150 : 62, 88, 128, 0.82)),
      screenOf(-68, 136, 176, 1.3),
      // What is under the seat lies in its shadow.
      box(-140, -30, 280, 34, 3, linear([cinnabar.deep, '#1d0f0b'])),
      ...[-146, -52, 34, 128].map((left) =>
        path(`M${left} -34h18v24q0 14 -9 16q-9 -2 -9 -16Z`, gilt(0), { ...rim, 'stroke-width': 3 }),
      ),
      path('M-142 -62H142L150 -46H-150Z', linear(['#f6d27c', cinnabar.light, cinnabar.mid]), rim),
      box(-154, -47, 308, 17, 5, gilt(90), rim),
      // Low arms, each a small screen.
      ...[-1, 1].map((side) =>
        group(
          `scale(${side} 1)`,
          path(
            'M118 -46V-92Q118 -104 132 -102Q140 -114 152 -104Q164 -100 160 -84V-46Z',
            linear([gold.light, gold.mid, gold.dark], 30),
            rim,
          ),
          box(127, -90, 24, 36, 4, cinnabar.dark, { stroke: gold.deep, 'stroke-width': 2.4 }),
        ),
      ),
      // The footstool.
      path('M-58 2L-50 -12H50L58 2Z', linear([cinnabar.light, cinnabar.mid]), { ...rim, 'stroke-width': 3 }),
      box(-60, 2, 120, 13, 4, gilt(90), { ...rim, 'stroke-width': 3 }),
      path('M-54 15H-38L-42 26H-54ZM54 15H38L42 26H54Z', gold.dark, { ...rim, 'stroke-width': 2.4 }),
    ),
  );
};

/** The hall of the throne, long and golden. */
const throneHall = () =>
  panelling(width, 1060, 'cinnabar') +
  screen(540, 300, 620, 520, 'throne hall') +
  board('正大光明', 540, 104, 62) +
  floor(1040, width, 880) +
  carpet(540, 1120, 330, 800) +
  dais(540, 1150, 800) +
  throne(540, 1030, 330) +
  [120, 960].map((x) => column(x, 84, 1180, 92)).join('') +
  [250, 830].map((x) => column(x, 84, 1090, 66)).join('') +
  curtain(-10, 84, 250, 820, gold) +
  curtain(1090, 84, 250, 820, gold, true) +
  bronzeCrane(200, 1330, 210) +
  bronzeCrane(880, 1330, 210, -1) +
  censer(330, 1400, 96) +
  censer(750, 1400, 96) +
  glow(width, height, 0.6);

/** Clouds, light and the red steps: the heaven of officials. */
const ascent = () =>
  box(0, 0, width, height, 0, linear(['#7a1f1a', cinnabar.mid, '#e59a4e', '#f7dfa6'])) +
  move(-360, -120, rays(1800, 22)) +
  [
    [-90, 380, 460],
    [760, 300, 440],
    [-60, 860, 380],
    [790, 920, 400],
  ]
    .map(([x, y, w]) => cloud(x!, y!, w!, '#fff3df', 0.75))
    .join('') +
  paving(0, 1420, width, 520, 'ascent', '#e3d8b8', 160) +
  stairs(540, 1180, 1920, 620, 360, 44) +
  balustrade(-60, 1420, 300, 100) +
  balustrade(840, 1420, 300, 100) +
  cloud(-120, 1560, 480, '#fffaf0', 0.95) +
  cloud(730, 1600, 500, '#fffaf0', 0.95) +
  glow(width, height, 0.5);

/** A corner of the player's own study, behind the figure. */
const study = (w: number, h: number) =>
  plaster(w, h * 0.74, 'paper', [w * 0.42]) +
  moonGate(w * 0.7, h * 0.39, h * 0.22, { seed: 'own study', trees: ['plum', 'bamboo'] }) +
  hangingScroll(w * 0.33, 110, 84, 250) +
  shelves(w * 0.15, h * 0.77, w * 0.2, h * 0.58, 'books', 'own study', 4) +
  paving(0, h * 0.73, w, h * 0.27, 'own study', '#b9ab8e', 160) +
  glow(w, h, 0.3);

/** Before the palace gate, where officials wait to be called. */
const forecourt = (w: number, h: number) =>
  box(0, 0, w, h * 0.6, 0, linear(['#a9cdd0', '#dbe8d4', '#fbeecb'])) +
  cloud(20, 50, 240) +
  cloud(w - 300, 90, 280) +
  move(0, h * 0.5, mountains({ seed: 'forecourt', width: w, height: 220, colour: '#9dbfc0', mist: '#f3ecd2' })) +
  paving(0, h * 0.54, w, h * 0.46, 'forecourt', '#e3d8b8', 160) +
  hall(w / 2, h * 0.56, 1.25, { width: 300, depth: 120, storeys: 2, bays: 7, tiles: 'gold', roofRise: 66 }) +
  balustrade(-20, h * 0.62, 380, 70) +
  balustrade(w - 360, h * 0.62, 380, 70) +
  carpet(w / 2, h * 0.6, 230, h * 0.4) +
  glow(w, h, 0.3);

/**
 * One outline serves three times: to cut the scene, for a dark edge 8 wide, and for a gilt edge 5
 * wide that leaves 1.5 of dark on either side. Its inset of 4 is half the wider stroke, so the
 * border ends at the picture's rim instead of being cut off. The border comes last to cover the
 * cut edge of the scene.
 */
const framed = (w: number, h: number, scene: (w: number, h: number) => string) =>
  clip(path(notched(4, 4, w - 8, h - 8, 20), '#000'), scene(w, h)) +
  path(notched(4, 4, w - 8, h - 8, 20), 'none', { stroke: gold.deep, 'stroke-width': 8 }) +
  path(notched(4, 4, w - 8, h - 8, 20), 'none', { stroke: gilt(70), 'stroke-width': 5 });

/** An unrolled patent on yellow silk, its rods at both ends. */
const patent = (w: number, h: number) =>
  shadow(
    6,
    box(30, 24, w - 60, h - 60, 4, linear([gold.light, '#f0cf7c', gold.mid]), { stroke: gold.deep, 'stroke-width': 4 }),
    box(78, 52, w - 156, h - 116, 4, linear([paper.light, paper.mid, '#ecd9ae']), { stroke: gold.dark, 'stroke-width': 3 }),
  ) +
  watermark(`M78 52H${w - 78}V${h - 64}H78Z`, paper.dark, 0.34) +
  rod(0, h) +
  rod(w - 44, h);

/**
 * Fills a strip 44 wide whose left side is x, which is why the patent places its second rod at w -
 * 44. The same rod is also a picture of its own, as tall as the scroll, so a change here shows in
 * both. The caps follow the height: at 520 the lower one begins at 478.
 */
const rod = (x: number, h: number) =>
  box(x + 8, 0, 28, h - 8, 12, linear([sandal.deep, sandal.light, sandal.mid, sandal.deep], 0), {
    stroke: sandal.deep,
    'stroke-width': 3,
  }) + [2, h - 42].map((y) => box(x + 2, y, 40, 30, 8, gilt(0), { stroke: gold.deep, 'stroke-width': 2.6 })).join('');

/**
 * Shaft and head follow the given size, while the margins are fixed. At 150 by 110 the head starts
 * at x 78, spans y 8 to 98 and has its tip at (142, 53), midway between the two. The tail is
 * notched in to x 21.
 */
const arrow = (w: number, h: number) =>
  shadow(
    3,
    path(
      `M6 ${h * 0.34}H${w * 0.52}V8L${w - 8} ${h / 2 - 2}L${w * 0.52} ${h - 12}V${h * 0.62}H6L${w * 0.14} ${h * 0.48}Z`,
      gilt(30),
      { stroke: gold.deep, 'stroke-width': 4, 'stroke-linejoin': 'round' },
    ),
  );

/** Light at the place of a title that nobody holds. */
const vacant = () => {
  // The literal types matter here, because the figure's options are fixed words and not just any
  // strings.
  const robe = { robe: 'gold', trim: 'gold', arms: ['fold', 'fold'], holds: 'none', turn: 0 } as const;
  // The figure arrives as separate layers, so they can be put together twice below with different
  // parts.
  const { cloak, hairBack, legs, body, head } = layers({ role: 'official', seed: 'nobody', hat: 'gauze', ...robe });
  // Both uses share this placement; if they differed, the faint robe would slip out of its
  // silhouette.
  const place = 'translate(300 218)';
  // Back to front: a round light as wide as the picture, the glowing silhouette of the whole
  // figure, then a faint trace of legs and body. The head is left out of that trace, so no face
  // shows. The clouds come last and cover the lower end.
  return (
    dot(
      300,
      440,
      300,
      radial([
        [0, '#fff3c0', 0.8],
        [1, '#fff3c0', 0],
      ]),
    ) +
    sink(
      560,
      850,
      600,
      0,
      fade(0.72, aglow(18, '#ffd36b', silhouette('#ffeab6', group(place, cloak, hairBack, legs, body, head)))),
      fade(0.2, group(place, legs, body)),
    ) +
    cloud(10, 760, 310, '#fffaf0', 0.9) +
    cloud(290, 786, 300, '#fffaf0', 0.9)
  );
};

/**
 * The disc is drawn around its own centre and then moved into place. With half its stroke it
 * reaches 74.5 from there, which fits on all sides of the 184 by 179 picture. The arrowhead points
 * right and is symmetrical about the horizontal axis.
 */
const direction = () =>
  move(
    92,
    88,
    dot(0, 0, 70, linear([mix(sandal.dark, '#120a08', 0.2), sandal.deep]), {
      stroke: gold.deep,
      'stroke-width': 9,
      opacity: 0.92,
    }),
    dot(0, 0, 70, 'none', { stroke: gilt(60), 'stroke-width': 6 }),
    path('M-16 -36L26 0L-16 36L-4 0Z', gilt(20), { stroke: gold.deep, 'stroke-width': 3.4, 'stroke-linejoin': 'round' }),
  );

/**
 * Each row starts with width, height and drawing function. Where the function takes a size, the
 * row states it twice, as with the patent's 1025 by 520, and both places must change together. The
 * functions passed by name take no size and hold their own coordinates, so a new size in their row
 * would not rescale them.
 */
export const career = folders({
  'def/assets/user': {
    'gd_bg_user_addlevel_success.jpg': [width, height, ascent],
    'light_user_addlevel.png': [740, 740, () => softRays(740, 18), 0.5],
    'bg_user_addlevel_scroll.png': [1025, 520, () => patent(1025, 520)],
    'ic_user_addlevel_scroll.png': [44, 520, () => rod(0, 520)],
    'bg_user_addlevel.png': [1005, 755, () => framed(1005, 755, forecourt)],
    'bg_user_info.png': [1027, 763, () => framed(1027, 763, study)],
    'ic_user_addlevel_arrow.png': [150, 110, () => arrow(150, 110)],
  },
  'zhs/assets/user': {
    'text_user_addlevel_success.png': [640, 190, () => gilded('加官晋爵', 320, 92, 138, { spacing: 10 })],
    'text_user_addlevel_privilege.png': [300, 70, () => gilded('官品特权', 150, 34, 54, { spacing: 6 })],
  },
  'zhs/assets/home': {
    'btn_upgrade.png': [
      255,
      221,
      () =>
        shadow(5, group('translate(54 0) scale(1.15)', boardOf('升', 'cinnabar', true))) +
        move(17, 138, plate(221, 80, 'cinnabar')) +
        gilded('升官', 127, 174, 52, { spacing: 6, raised: false }),
    ],
  },
  'def/assets/world/palace': {
    'bg_world_palace.jpg': [width, height, throneHall],
    'bg_world_palace_title.png': [
      width,
      210,
      () =>
        box(
          0,
          0,
          width,
          210,
          0,
          linear([
            [0, '#1d0f0b', 0.78],
            [1, '#1d0f0b', 0.5],
          ]),
        ) +
        box(0, 0, width, 4, 0, gilt(0)) +
        box(0, 206, width, 4, 0, gilt(0)),
    ],
    'gd_bg_world_palace_chat.png': [425, 182, () => bubble(425, 182, 0.5)],
    'icon_palace_null.png': [600, 900, vacant],
    'icon_world_palace_direction.png': [184, 179, direction],
  },
});
