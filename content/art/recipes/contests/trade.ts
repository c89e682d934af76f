/*
 * Draws the trade route and the bargaining scene at its harbours. The map sheets are generated
 * from the sea charts: `landAt` gives each harbour its land, `way` strings the boats' places into
 * one path, and `sheetOf` lays sea, weather, course, land and jetties over each other. The end of
 * one sheet's path is the start of the other's, and `homeCoast` joins in with the same `crossing`.
 * The remaining functions draw single pieces, such as the parts of a balance, the merchant's hand
 * and the harbour buildings, which the table at the end gives their sizes and names.
 */
import { type Chart, type Harbour, MAP_INFO_1, MAP_INFO_2 } from '../../../config/seaChart.ts';
import { versus } from '../../kit/contest.ts';
import { stamped } from '../../kit/effects.ts';
import { arm } from '../../kit/figure/arm.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { oneIngot } from '../../kit/items/goods.ts';
import { barge } from '../../kit/items/goodsWealth.ts';
import { virtue } from '../../kit/items/goodsValues.ts';
import { gilded } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { lighten, ramps, type RampName } from '../../kit/palette.ts';
import { channel, plate, sheet, slab } from '../../kit/panels.ts';
import { banner, tent } from '../../kit/scene/camp.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { cloud, tree, type Tree } from '../../kit/scene/land.ts';
import { junk, masonry } from '../../kit/scene/masonry.ts';
import { quay } from '../../kit/scene/quay.ts';
import { anchorage, breeze, compass, course, isle, jetty, maelstrom, sea, storm, whale, type Isle } from '../../kit/scene/sea.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, group, line, linear, move, oval, path, shadow, shrink } from '../../kit/svg.ts';

const { cinnabar, gold, sandal } = ramps;

/**
 * The keys also type `woods` and `weather`, so a further chart has to be entered in both.
 * `sheetOf` picks the preceding sheet by choosing between just these two.
 */
const charts = { east: MAP_INFO_1, west: MAP_INFO_2 };

/** What grows on one island after the other. */
const woods: Readonly<Record<keyof typeof charts, readonly (readonly Tree[])[]>> = {
  east: [['plum', 'pine'], ['bamboo'], ['pine'], ['willow', 'plum']],
  west: [
    ['maple', 'pine'],
    ['bamboo', 'willow'],
    ['pine', 'maple'],
  ],
};

/** Ships float above the middle of their pictures' foot: the drawn way runs under their keels. */
const keel = 70;
/**
 * Sets the picture's height, the sea and the start of the way. Weather and harbours have fixed
 * coordinates and do not move with it.
 */
const sheetHeight = 1920;

/** Where the way from one sheet to the next crosses their edge. */
const crossing = ({ harbours, exit }: Chart): number => harbours.at(-1)!.boat[0] + exit.right;

/** From where the last sheet has led to, from one harbour to the next, and out at the upper edge. */
function way(chart: Chart, last: Chart): string {
  // Makes one path command per harbour: a curve if it has a `via` point, otherwise a straight
  // line. Both the end and the `via` point are lowered by `keel`, so a boat at (500, 1500) yields
  // `L500 1570`.
  const [first, ...others] = chart.harbours.map(({ boat: [x, y], via }) => {
    const to = `${x} ${y + keel}`;
    return via ? `Q${via[0]} ${via[1] + keel} ${to}` : `L${to}`;
  });
  // The way enters where the preceding sheet let it out. Both ends use `crossing`, which is why
  // the line continues across the join.
  const [from, to] = [crossing(last), crossing(chart)];
  // `slice(1)` strips the letter from the first harbour's command, because its point completes the
  // `Q` already opened: `L500 1570` becomes `500 1570`. The first harbour must therefore have no
  // `via`, and a chart needs at least one harbour. The first control point has the same x as the
  // start, so the way enters straight upwards. Start and end lie 6 units outside the sheet, which
  // keeps the ends of the line out of sight.
  return `M${from} ${sheetHeight + 6}Q${from} ${sheetHeight - 60} ${first!.slice(1)}${others.join('')}Q${chart.exit.viaX} 200 ${to} -6`;
}

/** What the sky and the sea hold ready between the harbours. */
const weather: Readonly<Record<keyof typeof charts, () => string>> = {
  // Set by hand in the sheet's coordinates. `sheetOf` draws it before the way and the land, so
  // either hides what it overlaps; after moving a harbour, check that these still show.
  east: () =>
    compass(785, 1760, 84) +
    storm(436, 1446, 90) +
    breeze(190, 1330, 96, 1) +
    whale(630, 660, 84) +
    maelstrom(470, 420, 74) +
    breeze(790, 230, 110, -1),
  // The cloud comes last here but still lies under the way and the islands, since the whole string
  // is drawn before them.
  west: () =>
    compass(800, 1770, 80) +
    maelstrom(430, 1335, 76) +
    storm(550, 392, 100) +
    whale(600, 1490, 90) +
    breeze(850, 250, 110, -1) +
    breeze(870, 1300, 90, 1) +
    cloud(60, 180, 260, '#ffffff', 0.6),
};

/** No two harbours have the same land: capes that run on beyond the sheet, islands of their own, and some with a little one beside. */
function landAt({ build: [x, y], looksRight }: Harbour, name: keyof typeof charts, i: number): Isle[] {
  // `foot` is the point on the ground beneath the building: a `build` of (200, 600) gives (270,
  // 708). Inside this function the name hides the module's `foot`, which draws the balance's
  // stand.
  const [side, foot] = [looksRight ? 1 : -1, { x: x + 70, y: y + 108 }];
  // Tested on the building's own x, not on `foot`, and without the limits: 300 and 700 count as
  // outside.
  const isInside = x > 300 && x < 700;
  // The lists repeat when there are more harbours than entries. In the east, which has four,
  // harbour 5 gets entry 1, the bamboo.
  const trees = woods[name][i % woods[name].length]!;
  // Sand appears only in the west, at indices 1, 4, 7 and so on.
  const soil = name === 'west' && i % 3 === 1 ? 'sand' : 'grass';
  // Harbours near a side get one broad cape, except those with index 2, 5, 8 and so on. The cape
  // is pushed 120 units towards `side`: a `build` at x = 800 that looks right has its foot at 870
  // and its cape at 990, with a width of 470.
  if (!isInside && i % 3 !== 2) return [{ x: foot.x + side * 120, y: foot.y - 8, width: 470, height: 168, trees, soil }];
  // The little island lies 116 units lower and slightly back against `side`. `as const` keeps
  // `grass` a literal type instead of a plain string.
  const islet = { x: foot.x - side * 20, y: foot.y + 116, width: 86, height: 40, trees: [], soil } as const;
  // Reached by harbours in the middle and by every third one outside it. Heights alternate between
  // 118 for even and 134 for odd indices. Only the outer ones get the islet, so the result holds
  // one or two pieces of land.
  return [{ ...foot, width: isInside ? 250 : 228, height: 118 + (i % 2) * 16, trees, soil }, ...(isInside ? [] : [islet])];
}

/** One sheet of the sea route. Land keeps off its upper and lower edges, so that sheets follow each other without a seam. */
const sheetOf = (name: keyof typeof charts): Row => [
  1080,
  sheetHeight,
  () => {
    const chart = charts[name];
    // Flattened because a harbour may bring two pieces. They are then sorted by y on a copy, so
    // that nearer land covers farther land. The names given to `isle` count in that sorted order,
    // not by harbour: moving one harbour past another also changes which name their islands
    // receive. Jetties and anchorages follow after all land, or islands would cover them.
    const lands = chart.harbours.flatMap((harbour, i) => landAt(harbour, name, i));
    return (
      sea(1080, sheetHeight, name) +
      weather[name]() +
      course(way(chart, charts[name === 'east' ? 'west' : 'east'])) +
      lands
        .toSorted((a, b) => a.y - b.y)
        .map((place, i) => isle(place, `${name} ${i}`))
        .join('') +
      chart.harbours
        .map(
          ({ build: [x, y], boat, looksRight }) =>
            jetty(looksRight ? x - 32 : x + 176, y + 138, looksRight ? -1 : 1) + anchorage(boat[0], boat[1] + keel),
        )
        .join('')
    );
  },
];

/** The coast of home, below the first sheet. */
const homeCoast = () =>
  sea(1080, 294, 'home') +
  path('M-10 150C120 110 260 150 380 130C520 110 640 170 780 140C900 116 1000 150 1090 130V300H-10Z', '#e9faf5', {
    opacity: 0.6,
  }) +
  path(
    'M-10 168C120 128 260 168 380 148C520 128 640 188 780 158C900 134 1000 168 1090 148V300H-10Z',
    linear(['#f7e8bd', '#dfc184']),
  ) +
  path(
    'M-10 206C140 168 270 206 390 186C520 166 640 226 780 196C900 172 1000 206 1090 186V300H-10Z',
    linear(['#b4c487', '#86a35c']),
  ) +
  line('M516 110V60M584 110V60M508 170V96M592 170V96', sandal.deep, 12) +
  path('M512 70H588L604 232H496Z', linear([sandal.light, sandal.mid]), { stroke: sandal.deep, 'stroke-width': 3 }) +
  line('M510 96H590M508 124H593M505 152H596M502 180H599M499 208H602', sandal.deep, 2.4) +
  // The first sheet's way begins here.
  course(`M${crossing(MAP_INFO_2)} -6Q${crossing(MAP_INFO_2)} 50 544 58`) +
  junk(330, 130, 150) +
  junk(720, 120, 130) +
  [
    [120, 250, 24],
    [270, 262, -22],
    [780, 254, 24],
    [930, 262, -22],
  ]
    .map(([x, y, yaw]) =>
      hall(x!, y!, 0.6, { width: 150, depth: 100, yaw, bays: 3, tiles: 'ink', paint: 'sandal', base: 8, steps: false }),
    )
    .join('') +
  tree('willow', 400, 276, 120, 'home') +
  tree('pine', 1040, 276, 130, 'home') +
  tree('pine', 30, 276, 110, 'home b');

/**
 * The gate wall comes after the two towers and stands before them. It is 84 wide and they stand at
 * -46 and 46, so it overlaps their inner edges and leaves no gap.
 */
const fort = (colour: string) =>
  [-1, 1].map((side) => masonry(side * 46, 0, { width: 34, height: 74, batter: 4, colour })).join('') +
  masonry(0, 2, { width: 84, height: 52, batter: 4, arch: true, colour });

/** A domed house of far countries. */
const dome = (x: number, y: number, r: number, tone: RampName) => {
  // The outline is measured in `r`, with the base at y = 0 and the tip 1.7 radii above it, while
  // staff and ball keep fixed sizes. With r = 30 the tip is at -51, the staff ends at -63 and the
  // ball sits at -65, overlapping the staff's end.
  const { light, mid, dark, deep } = ramps[tone];
  return move(
    x,
    y,
    path(
      `M${-r} 0C${-r * 1.25} ${-r * 0.8} ${-r * 0.4} ${-r * 1.1} 0 ${-r * 1.7}C${r * 0.4} ${-r * 1.1} ${r * 1.25} ${-r * 0.8} ${r} 0Z`,
      linear([light, mid, dark], 20),
      {
        stroke: deep,
        'stroke-width': 2.4,
      },
    ),
    line(`M0 ${-r * 1.7}v-12`, gold.dark, 3),
    dot(0, -r * 1.7 - 14, 4, gold.mid, { stroke: gold.deep, 'stroke-width': 1.4 }),
  );
};

/** Harbours along the route, from a trading post to a capital. */
const builds: readonly (() => string)[] = [
  () =>
    tent(-34, -4, 62, 'paper') +
    hall(24, 0, 0.56, { width: 120, depth: 90, yaw: -22, bays: 3, tiles: 'sandal', paint: 'sandal', base: 8 }) +
    banner(-64, 2, 72, 'cinnabar', 0.3),
  () => hall(0, -10, 0.66, { width: 140, depth: 100, yaw: -22, bays: 3, tiles: 'jade', base: 10 }) + lantern(-62, -46, 17),
  () => fort('#8c8f88') + banner(0, -50, 72, 'indigo', 0.4),
  () =>
    hall(0, 0, 0.62, { width: 104, depth: 104, storeys: 3, pointed: true, bays: 3, yaw: 24, tiles: 'cinnabar', roofRise: 46 }),
  () =>
    masonry(0, 0, { width: 120, height: 52, batter: 4, arch: true, crenels: false, colour: '#e3cb92' }) +
    dome(0, -50, 30, 'indigo') +
    [-1, 1]
      .map(
        (side) =>
          masonry(side * 60, 0, { width: 18, height: 84, batter: 2, crenels: false, colour: '#e3cb92' }) +
          dome(side * 60, -84, 10, 'gold'),
      )
      .join(''),
  () =>
    fort('#c99a5c') +
    hall(0, -46, 0.6, { width: 150, depth: 90, storeys: 2, bays: 5, tiles: 'gold', base: 8, steps: false, roofRise: 44 }) +
    banner(-62, -70, 62, 'cinnabar', 0.2) +
    banner(52, -70, 62, 'cinnabar', 0.6),
];

/**
 * Symmetrical about x = 400, where the boss marks the middle, with the pans' pivots at 20 and 780.
 * The curls come first, so that the beam covers their roots, and the pivots and the boss lie on
 * top.
 */
const beam = () => {
  // The second curl in the list is this one mirrored at x = 400, so 22 becomes 778 and 44 becomes
  // 756. A change to one must be carried over to the other. Each is drawn twice, 11 wide in dark
  // and 6 wide in bright gold, which leaves a rim of 2.5.
  const curl = 'M22 54C4 48 4 24 22 18C36 14 44 30 32 36';
  return shadow(
    4,
    [curl, 'M778 54C796 48 796 24 778 18C764 14 756 30 768 36']
      .map((d) => line(d, gold.deep, 11) + line(d, gold.mid, 6))
      .join(''),
    path(
      'M20 46C200 26 330 20 400 20C470 20 600 26 780 46L782 62C600 50 470 50 400 50C330 50 200 50 18 62Z',
      linear([gold.light, gold.mid, gold.dark]),
      { stroke: gold.deep, 'stroke-width': 3 },
    ),
    [20, 780]
      .map((x) => dot(x, 54, 13, gilt(60), { stroke: gold.deep, 'stroke-width': 3 }) + dot(x, 54, 4.4, gold.deep))
      .join(''),
    dot(400, 40, 34, linear([cinnabar.light, cinnabar.dark], 60), { stroke: gold.deep, 'stroke-width': 3 }),
    dot(400, 40, 32, 'none', { stroke: gilt(60), 'stroke-width': 6 }),
    dot(400, 40, 9, gold.light, { stroke: gold.deep, 'stroke-width': 2 }),
  );
};

/** A pan on three cords. Coins come to rest inside its rim. */
const pan = () =>
  line('M160 10L24 392M160 10L296 392M160 10V372', gold.deep, 6) +
  line('M160 10L24 392M160 10L296 392M160 10V372', gold.mid, 3) +
  dot(160, 14, 12, gilt(60), { stroke: gold.deep, 'stroke-width': 3 }) +
  oval(160, 396, 142, 30, linear([gold.dark, gold.mid]), { stroke: gold.deep, 'stroke-width': 4 }) +
  path(
    'M18 396C24 452 92 472 160 472C228 472 296 452 302 396C280 426 220 430 160 430C100 430 40 426 18 396Z',
    linear([gold.light, gold.mid, gold.dark], 20),
    {
      stroke: gold.deep,
      'stroke-width': 4,
    },
  ) +
  line('M60 446Q160 470 260 446', gold.light, 4, { opacity: 0.7 });

/** The lacquered post that carries the beam, on a stepped stand. */
const foot = () => {
  // Swings between x = 150 and 190 while climbing the post, which spans 148 to 192. Its dark
  // stroke is 8 wide and would reach 146 and 194, so it is clipped to the post.
  const vine =
    'M150 452C176 430 194 424 190 396C186 372 150 376 150 346C150 318 190 322 190 292C190 264 150 268 150 238C150 210 190 214 190 184C190 156 150 160 150 130C150 104 184 102 188 78';
  // Dark at both ends with the brightest tone near the first, which makes the flat post look
  // round.
  const lacquer = linear([cinnabar.deep, cinnabar.light, cinnabar.mid, cinnabar.deep], 0);
  // Centred on x = 170, the middle of the 340 wide picture. The upper ring, 58 wide, runs from 141
  // to 199 and so stands out 7 units on either side of the post.
  const ring = (y: number, width: number, tall: number) =>
    box(170 - width / 2, y, width, tall, 5, gilt(0), { stroke: gold.deep, 'stroke-width': 2.6 });
  // A trapezoid whose top is 12 units shorter than its foot at either end: a width of 250 gives 57
  // to 283 above and 45 to 295 below.
  const step = (y: number, width: number, tall: number, fill: string, edge: string) =>
    path(`M${170 - width / 2 + 12} ${y}H${158 + width / 2}L${170 + width / 2} ${y + tall}H${170 - width / 2}Z`, fill, {
      stroke: edge,
      'stroke-width': 2.8,
      'stroke-linejoin': 'round',
    });
  // The post ends at y = 490, behind the first step that begins at 480, so the steps must come
  // after it. Below, the parts are stacked by their numbers: ring 512 to 526, step 526 to 568,
  // last step 568 to 596. A changed height means moving what lies under it.
  return (
    oval(176, 600, 164, 18, '#1d0f0b', { opacity: 0.4 }) +
    box(148, 30, 44, 460, 0, lacquer, { stroke: cinnabar.deep, 'stroke-width': 2.8 }) +
    clip(box(148, 30, 44, 460, 0, '#000'), line(vine, gold.deep, 8) + line(vine, gold.mid, 4.2)) +
    ring(56, 58, 14) +
    ring(462, 64, 18) +
    step(480, 150, 34, linear([cinnabar.mid, cinnabar.dark]), cinnabar.deep) +
    ring(512, 176, 14) +
    step(526, 250, 42, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]), cinnabar.deep) +
    line('M78 552H262', gold.mid, 3.4, { 'stroke-dasharray': '26 12' }) +
    step(568, 308, 28, linear([gold.light, gold.mid, gold.dark]), gold.deep)
  );
};

/** The other side's hand, which brings the silver from the right. */
const merchant = (holding: boolean): Row => [
  700,
  350,
  () =>
    group(
      'translate(-30 0) scale(.86)',
      holding ? arm('hold', 'indigo', group('translate(66 150) scale(.98)', oneIngot('silver'))) : arm('open', 'indigo'),
    ),
];

/**
 * The last stop is fully clear, so the fog ends without a visible border. The box has the size of
 * its row in the table, and both must stay equal.
 */
const edgeFog = () =>
  box(
    0,
    0,
    1080,
    300,
    0,
    linear([
      [0, '#152a43', 0.92],
      [0.5, '#152a43', 0.5],
      [1, '#152a43', 0],
    ]),
  );

/**
 * Symmetrical about x = 38. The tip at 72 leaves 8 units below for the stroke and the shadow.
 */
const pointer = () =>
  shadow(
    3,
    path('M22 6H54V34H72L38 72L4 34H22Z', linear([lighten(gold.light, 0.4), gold.light, gold.mid]), {
      stroke: gold.deep,
      'stroke-width': 4,
    }),
  );

/** The player's boat looks to the left, and is told from all others by its pennant. */
const flagship = () => group('translate(180 0) scale(-1 1)', banner(105, 50, 46, 'cinnabar', 0.3) + junk(88, 154, 156));

/** A window on an island, for its building to stand in. */
function landfall(): string {
  // Fills the 300 by 250 picture but for 4 units on each side, which hold the outer half, 3.5
  // units, of the 7 wide edge. The same outline clips the sea and the land, and the edges are
  // drawn after the clip so that they stay whole.
  const window = notched(4, 4, 292, 242, 18);
  const land = isle({ x: 150, y: 165, width: 250, height: 120, trees: ['plum'] }, 'landfall');
  return clip(path(window, '#000'), sea(300, 250, 'landfall'), land) + line(window, gold.deep, 7) + line(window, gilt(60), 4);
}

/** A red name needs paper under it, a light blue one the dark. */
const sideCard = (tone: RampName): Row => [
  440,
  230,
  () => slab(440, 230, tone, 20) + move(24, 20, tone === 'cinnabar' ? sheet(392, 68, 12, false) : channel(392, 68)),
];

/**
 * The harbour buildings are numbered by their place in `builds`, beginning with 1, so a new one in
 * the middle would rename those after it. They are drawn around their foot at (0, 0), and `move`
 * sets that at (80, 136). The silver's transforms work from right to left: its point (64, 64) goes
 * to the origin, is scaled, and lands on (38.5, 27), the middle of its picture. The scale of
 * 0.4375 brings 128 units to the 56 of the intelligence sign.
 */
export const trade = folders({
  'def/assets/world/trade': {
    'bg_trade_0.jpg': [1080, 294, homeCoast],
    'bg_trade_1.jpg': sheetOf('east'),
    'bg_trade_2.jpg': sheetOf('west'),
    'bg_trade_mask.png': [1080, 300, edgeFog],
    'bg_trade_fight.jpg': [1080, 2400, () => quay(1080, 2400)],
    'bg_trade_place.png': [300, 250, landfall],
    'bg_trade_item_title.png': [260, 56, () => plate(260, 56, 'cinnabar')],
    'bg_trade_fight_left_item.png': sideCard('cinnabar'),
    'bg_trade_fight_right_item.png': sideCard('indigo'),
    'ic_trade_boat_right_front.png': [180, 170, flagship],
    'ic_trade_balance_pole.png': [800, 90, beam],
    'ic_trade_balance_plate.png': [320, 480, pan],
    'ic_trade_balance_bottom.png': [340, 624, foot],
    'ic_trade_hand_pick.png': merchant(true),
    'ic_trade_hand_release.png': merchant(false),
    'ic_trade_silver.png': [77, 54, () => group('translate(38.5 27) scale(0.56) translate(-64 -64)', oneIngot('silver'))],
    'ic_yellow_arrow_down.png': [76, 80, pointer],
    ...Object.fromEntries(
      builds.map((draw, i): [string, Row] => [
        `ic_trade_build_${i + 1}.png`,
        [160, 150, () => shrink(0.86, [80, 80], move(80, 136, draw()))],
      ]),
    ),
  },
  'def/assets/basic': { 'icon_academy_suppress_vs.png': [240, 210, () => versus(240, 210)] },
  'zhs/assets/world/trade': {
    'bg_trade_title.png': [392, 83, () => gilded('通商', 196, 40, 66, { spacing: 8 })],
    'ic_text_intelligence.png': [56, 56, () => group('scale(0.4375)', virtue('智', 'indigo'))],
    'ic_onekey_trade.png': [170, 184, () => sideEntry(170, 184, barge(), '一键通商', 'indigo')],
    'text_finish.png': [140, 96, () => stamped('已通商', 140, 96)],
  },
});
