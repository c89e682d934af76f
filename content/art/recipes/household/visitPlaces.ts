/*
 * Paints the square scenes in which a visit takes place, and the frame that goes round them. A
 * view is a function that joins pieces of SVG from back to front, so what comes later in the sum
 * covers what came before. The small helpers at the top supply pieces that several views share or
 * that need their own fitting, and the street helper fixes the painting order for the two shopping
 * streets. The export wraps each view in a picture of the same size and lays a vignette over it;
 * the frame goes without one.
 */
import { folders, type Row } from '../../kit/folder.ts';
import { paving, planks, road } from '../../kit/scene/ground.ts';
import { plain } from '../../kit/scene/plain.ts';
import { nightfall, vignette } from '../../kit/scene/light.ts';
import { anvil, courtDrum, sack, strongBox, weapons } from '../../kit/scene/stores.ts';
import { lamp } from '../../kit/items/goodsTools.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { horse } from '../../kit/figure/horse.ts';
import { banner } from '../../kit/scene/camp.ts';
import { boat } from '../../kit/scene/chart.ts';
import { censer, lampPost, lawn } from '../../kit/scene/court.ts';
import { dishes, hangingScroll, roundTable, shelves, stool, table } from '../../kit/scene/furniture.ts';
import { bloomingTree, bough, gateWall, lotus } from '../../kit/scene/garden.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { armillary } from '../../kit/scene/haunts.ts';
import { cloud, mist, mountains, petals, rock, sky, stars, tree, water } from '../../kit/scene/land.ts';
import { junk, masonry } from '../../kit/scene/masonry.ts';
import { latticeWindow } from '../../kit/scene/openings.ts';
import { board, column, curtain, panelling } from '../../kit/scene/room.ts';
import { plaster } from '../../kit/scene/walls.ts';
import { balustrade } from '../../kit/scene/stairs.ts';
import { shop, shopSign, stall, wineFlag } from '../../kit/scene/street.ts';
import { flame } from '../../kit/scene/war.ts';
import { dyedSilk } from '../../kit/scene/washing.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, dot, group, line, linear, move, oval, path, radial } from '../../kit/svg.ts';

const { cinnabar, gold, indigo, jade, sandal } = ramps;
/**
 * Side of a picture. Many views write its numbers out, 502 for the middle and 1004 for the lower
 * edge, so those must change together with it.
 */
const size = 1004;

const day = ['#a9d0d6', '#d8e6d6', '#f4ecd0'];
/**
 * The range is 40 wider than the picture and starts at -20, which keeps both of its ends out of
 * sight. Its feet are left bare, so callers paint ground or water over them afterwards.
 */
const hills = (foot: number, colour: string, haze: string, seed: string) =>
  move(-20, foot, mountains({ seed, width: size + 40, height: 200, colour, mist: haze, peaks: 6, texture: 0.2 }));

/**
 * Four round wares, 40 apart and centred on x = 0, to be placed by the stall that receives them.
 * With a radius of 18 they nearly touch.
 */
const goods = (tone: RampName) =>
  [-60, -20, 20, 60]
    .map((x) => dot(x, -11, 18, linear([ramps[tone].light, ramps[tone].mid]), { stroke: ramps[tone].deep, 'stroke-width': 2 }))
    .join('');

/**
 * Only the roof, place, scale and turn vary. At the edges of a scene the views use opposite yaws,
 * 22 on the left and -22 on the right, so that the pair mirrors.
 */
const house = (x: number, y: number, scale: number, yaw: number, tiles: RampName = 'ink') =>
  hall(x, y, scale, { width: 170, depth: 110, storeys: 2, yaw, bays: 3, tiles, paint: 'sandal', base: 10, steps: false });

/** Celadon, as it comes out of the kiln. */
const bowl = (x: number, y: number, size: number) =>
  group(
    `translate(${x} ${y}) scale(${size / 100})`,
    path('M-50 -50Q-40 0 -16 0H16Q40 0 50 -50Z', linear([jade.light, jade.mid], 20), { stroke: jade.deep, 'stroke-width': 3.4 }),
    oval(0, -50, 50, 11, jade.mid, { stroke: jade.deep, 'stroke-width': 3 }),
  );

/** A horse before its manger; (x, y) is where it stands. */
const postHorse = (x: number, y: number, size: number) => {
  // The horse comes in two layers, and the one behind has to be painted first. The shift of 690 *
  // size brings the level 690 of the horse's own drawing down to y: at size 0.62 and y = 950 the
  // origin lies at 522.2. The shadow goes first, so that it stays under the hooves.
  const { behind, before } = horse(sandal, cinnabar);
  return (
    oval(x, y, 230 * size, 24 * size, '#1d0f0b', { opacity: 0.34 }) +
    group(`translate(${x} ${y - 690 * size}) scale(${size})`, behind, before)
  );
};

/** A street that leads away from the eye between two shops. */
const street = (seed: string, left: string, right: string, far: string) =>
  sky(size, 560, day) +
  hills(470, '#9dbfc6', '#eceacd', seed) +
  paving(0, 480, size, 530, seed, '#c9bd9c', 130) +
  far +
  left +
  right;

/** The twelve places close by. Whoever is met stands in the middle, so what tells of the place stands at the sides. */
const views: Readonly<Record<number, () => string>> = {
  // The floor starts at 634, six above the end of the plaster, so no gap shows between them. Left
  // and right mirror around 502, as in 130 + 874 = 1004, but have different seeds so the wares are
  // not copies.
  1: () =>
    plaster(size, 640) +
    latticeWindow(400, 190, 204, 280, { seed: 'tea', trees: ['willow', 'plum'] }) +
    shelves(130, 640, 210, 440, 'jars', 'tea left', 4) +
    shelves(874, 640, 210, 440, 'jars', 'tea right', 4) +
    planks(634, size, 370) +
    board('醒木茶楼', 502, 138, 54) +
    roundTable(180, 900, 300, 'jade', dishes(240, 5, 'tea left')) +
    stool(330, 950, 120, 'jade') +
    roundTable(826, 900, 300, 'jade', dishes(240, 5, 'tea right')) +
    lantern(260, 96, 80) +
    lantern(744, 96, 80),
  // In both side arguments the further stall comes before the nearer one, which then overlaps it.
  // The houses are the far part and end up behind the stalls. The wine flag is added after the
  // street and hangs over all of it.
  2: () =>
    street(
      'market',
      stall(180, 700, 330, 'cinnabar', goods('gold')) + stall(120, 960, 420, 'jade', goods('rose')),
      stall(836, 690, 330, 'indigo', goods('cinnabar')) + stall(900, 960, 420, 'gold', goods('moss')),
      house(150, 540, 1.5, 22) +
        house(420, 520, 1.1, -22, 'indigo') +
        house(620, 520, 1.1, 22) +
        house(880, 540, 1.5, -22, 'jade'),
    ) + wineFlag(300, 330, 130, '酥'),
  // Nightfall darkens everything painted so far, except for the light it is given around (190,
  // 760), where the lamp stands on its table. The green glow has to follow it, or it would be
  // darkened as well.
  3: () =>
    plaster(size, 650, 'jade') +
    [120, 684]
      .map((x) => latticeWindow(x, 180, 200, 320, { seed: `lamp ${x}`, trees: ['bamboo', 'bamboo'], night: true }))
      .join('') +
    hangingScroll(502, 190, 210, 400) +
    planks(644, size, 360) +
    shelves(80, 720, 200, 520, 'books', 'lamp left', 5) +
    shelves(924, 720, 200, 520, 'scrolls', 'lamp right', 5) +
    table(190, 930, 340, 150, group('translate(-60 -112) scale(0.95)', lamp())) +
    table(
      816,
      930,
      340,
      150,
      group('translate(-150 -10)', box(0, -30, 120, 28, 3, indigo.mid, { stroke: indigo.deep, 'stroke-width': 2.4 })),
    ) +
    nightfall(size, size, '#28426a', [[190, 760, 260]]) +
    dot(
      190,
      700,
      420,
      radial([
        [0, '#c9ffd0', 0.4],
        [1, '#7fe0a0', 0],
      ]),
    ),
  // The water hides the feet of both ranges, and the mist softens the line where they meet. The
  // jetty widens towards the viewer, and its cross lines follow the slanted edges: at y = 800 the
  // edges lie at about 367 and 637, and the line runs from 368 to 636. If the outline moves, these
  // lines must move with it.
  4: () =>
    sky(size, 520, day) +
    hills(430, '#9dbfc6', '#eceacd', 'ferry far') +
    hills(470, '#7fa8a0', '#e3e6cd', 'ferry near') +
    water(`M0 450H${size}V1004H0Z`, [0, 450, size, 554], 3, 10) +
    mist(500, 460, 1400, 80, '#f1efd8', 0.9) +
    boat(200, 620, 260) +
    boat(800, 560, 190) +
    path('M300 1010L380 760H624L704 1010Z', linear([sandal.light, sandal.mid]), { stroke: sandal.deep, 'stroke-width': 4 }) +
    line('M368 800H636M354 846H650M338 896H666M322 950H682', sandal.deep, 4) +
    tree('willow', 60, 1010, 800, 'ferry') +
    tree('willow', 960, 1010, 760, 'ferry b') +
    lotus(220, 880, 150, 'ferry') +
    lotus(800, 860, 150, 'ferry b'),
  // The houses come before the gate wall so that they rise behind it. The two cloths leave the
  // middle free, and the petals drift over everything because they come last.
  5: () =>
    sky(size, 520, day) +
    house(150, 470, 1.5, 22, 'jade') +
    house(850, 470, 1.5, -22) +
    gateWall(502, 640, 520, 520, 300, 130, { seed: 'lane', trees: ['plum'] }) +
    paving(0, 640, size, 370, 'lane', '#cdbf9e', 120) +
    dyedSilk(20, 900, 330, 420) +
    dyedSilk(660, 900, 330, 420) +
    bloomingTree(40, 1010, 420, 'lane') +
    petals(size, size, 40, 'lane'),
  // The water goes first and the lawn over it, so the curved lower edge of the lawn becomes the
  // shore. The halls stand on that lawn. The balustrades cover 0 to 330 and 674 to 1004, which
  // leaves an opening of 344, and the bough enters from outside the left border at x = -20.
  6: () =>
    sky(size, 580, ['#f0c9a0', '#f6e0bd', '#f9efd6']) +
    hills(450, '#b9a9a6', '#f3e2c2', 'palace far') +
    water(`M0 560H${size}V1004H0Z`, [0, 560, size, 444], 8, 14) +
    lawn('M-10 450H1014V610Q800 660 620 600Q500 570 400 610Q200 680 -10 620Z') +
    hall(250, 560, 1.7, {
      width: 110,
      depth: 110,
      pointed: true,
      storeys: 2,
      bays: 3,
      yaw: 24,
      tiles: 'gold',
      paint: 'cinnabar',
    }) +
    hall(790, 540, 1.5, { width: 110, depth: 110, pointed: true, bays: 3, yaw: -24, tiles: 'gold', paint: 'cinnabar' }) +
    lotus(180, 840, 190, 'palace') +
    lotus(830, 820, 190, 'palace b') +
    rock(70, 760, 130, 'palace') +
    balustrade(0, 990, 330, 110) +
    balustrade(674, 990, 330, 110) +
    bough({
      spine: [
        [-20, 60],
        [150, 100],
        [280, 70],
        [400, 120],
      ],
      width: 28,
      seed: 'palace',
      flowers: 46,
    }),
  // The gold band reaches from 620 to 700, but the planks begin at 660, so only its upper 40 show
  // as the edge of the stage. The columns follow the curtains and cover their outer sides.
  7: () =>
    panelling(size, 620, 'cinnabar') +
    box(210, 130, 584, 490, 0, linear([cinnabar.dark, cinnabar.deep])) +
    board('梨园', 502, 150, 66) +
    path('M0 620H1004V700H0Z', linear([gold.mid, gold.dark])) +
    planks(660, size, 344) +
    curtain(-10, 84, 380, 620, ramps.gold) +
    curtain(1014, 84, 380, 620, ramps.gold, true) +
    [60, 944].map((x) => column(x, 84, 740, 80)).join('') +
    courtDrum(170, 900, 250) +
    courtDrum(834, 900, 250) +
    [300, 704].map((x) => lantern(x, 96, 96)).join('') +
    oval(502, 880, 300, 60, cinnabar.dark, { stroke: gold.mid, 'stroke-width': 6 }),
  // The planks begin at 600, slightly above the foot of the furnace and of its flame, and so cover
  // both. The bowls alternate between 66 and 56 in size. The warm glow is centred on the fire and
  // comes last, so it also tints the things around it.
  8: () =>
    plaster(size, 600, 'indigo') +
    weapons(170, 620, 300) +
    shelves(854, 610, 260, 420, 'jars', 'craft right', 3) +
    masonry(502, 612, { width: 300, height: 400, batter: 30, crenels: false, arch: true }) +
    flame(502, 606, 110) +
    planks(600, size, 404) +
    anvil(190, 920, 250) +
    table(830, 900, 330, 160, [-110, -40, 30, 104].map((x, i) => bowl(x, -4, i % 2 ? 56 : 66)).join('')) +
    dot(
      502,
      560,
      420,
      radial([
        [0, '#ffb45a', 0.4],
        [1, '#ff8a3a', 0],
      ]),
    ),
  // Three cords cross the sky, with 6, 7 and 8 lanterns of size 54, 66 and 78. The lower a cord
  // hangs, the larger its lanterns, which makes it seem nearer.
  9: () =>
    box(0, 0, size, 620, 0, linear(['#101c33', '#28426a', '#8a6a72', '#d0906a'])) +
    stars(size, 520, 40, 'stars') +
    dot(760, 130, 46, '#fff6dc') +
    paving(0, 540, size, 470, 'lantern night', '#7d7068', 130) +
    house(180, 600, 1.7, 22) +
    house(830, 600, 1.7, -22) +
    [150, 270, 400]
      .map(
        (y, row) =>
          line(`M-20 ${y}Q502 ${y + 90} 1024 ${y}`, sandal.deep, 4) +
          Array.from({ length: 6 + row }, (_, i) => {
            // The middle of one of several equal shares of the cord, so no lantern sits on an end:
            // with six of them t runs from 1/12 to 11/12.
            const t = (i + 0.5) / (6 + row);
            // Follows the sag of the cord. A quadratic curve whose control point lies 90 lower
            // drops by 2 * 90 * t * (1 - t), which is 45 in the middle. The 180 here must stay
            // twice that 90, or the lanterns leave the cord; the 14 lets them hang below it.
            return lantern(t * size, y + 180 * t * (1 - t) + 14, 54 + row * 12);
          }).join(''),
      )
      .join('') +
    stall(140, 930, 400, 'cinnabar', [-56, 0, 56].map((x) => lantern(x, -46, 34)).join('')) +
    stall(870, 930, 400, 'indigo', [-56, 0, 56].map((x) => lantern(x, -46, 34)).join('')),
  // The thin figure in the sky is drawn from fixed points and does not depend on where the seed
  // scatters the stars. The paving hides the feet of the hills, and the balustrade closes the
  // terrace before the instruments are set in front of it.
  10: () =>
    box(0, 0, size, size, 0, linear(['#0d1730', '#1d3558', '#3f6079', '#8a8f9a'])) +
    stars(size, 520, 120, 'stars') +
    line('M120 120L190 90L262 128L320 104M262 128L276 210L350 236M700 80L780 140L760 220L850 250', '#fff6dc', 1.8, {
      opacity: 0.5,
    }) +
    hills(640, '#2c4a5f', '#6d7f92', 'stars') +
    cloud(640, 420, 260, '#8fa3bd', 0.35) +
    paving(0, 640, size, 370, 'stars', '#7d8592', 140) +
    balustrade(0, 668, size, 100) +
    armillary(190, 900, 330) +
    censer(830, 940, 300) +
    lampPost(620, 760, 150),
  // The road begins at (780, 630), just below the house at (780, 590), and runs on to y = 1060,
  // past the lower border, so its end is never seen. The rails are laid over the five posts, and
  // the horse comes after the fence to stand before it.
  11: () =>
    sky(size, 540, ['#e8b68a', '#f2d3a4', '#f7e7c6']) +
    hills(450, '#b99a8a', '#f3ddb0', 'post far') +
    move(0, 500, plain(size, 504, { seed: 'post', colours: ['#d6bf85', '#b99a62', '#8f7446'], grows: '#6b5a34' })) +
    tree('maple', 90, 640, 380, 'post') +
    road({
      way: [
        [780, 630],
        [745, 700],
        [590, 780],
        [540, 900],
        [560, 1060],
      ],
      width: 250,
      earth: '#e0c894',
      grows: '#6b5a34',
      seed: 'post',
    }) +
    house(780, 590, 1.8, 0, 'sandal') +
    [0, 1, 2, 3, 4]
      .map((i) =>
        box(20 + i * 80, 620, 20, 190, 5, linear([sandal.light, sandal.mid, sandal.dark], 0), {
          stroke: sandal.deep,
          'stroke-width': 3,
        }),
      )
      .join('') +
    [660, 730]
      .map((y) => box(0, y, 390, 18, 4, linear([sandal.light, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 3 }))
      .join('') +
    postHorse(226, 950, 0.62) +
    banner(900, 980, 460, 'indigo', 0.3),
  // The shelves are handed to the shop as its contents, so their position counts from the shop and
  // not from the picture. Sacks and strong boxes follow their shop within the same argument and
  // therefore stand in front of it.
  12: () =>
    street(
      'trade',
      shop(150, 820, 420, 420, '万通', 'cinnabar', shelves(0, -100, 300, 250, 'jars', 'trade', 3)) +
        sack(330, 940, 120) +
        sack(240, 980, 140),
      shop(858, 820, 420, 420, '钱庄', 'indigo', shelves(0, -100, 300, 250, 'medicine', 'trade b', 3)) +
        strongBox(700, 950, 150, 'silver') +
        strongBox(830, 985, 170, 'gold'),
      junk(500, 484, 220) + house(330, 530, 0.9, 22) + house(660, 530, 0.9, -22),
    ) +
    shopSign(392, 420, 90, '当') +
    shopSign(616, 420, 90, '宝', 'indigo'),
};

/** The frame round a place; its middle is open. */
const frame = () => {
  // The red band is 24 wide around an outline at 15, so it covers 3 to 27, and the gold lines at 4
  // and 26 trim its two edges. Under each bright line lies a wider dark one that shows as a thin
  // border. Nothing is filled, which keeps the middle transparent.
  const [outer, inner] = [notched(4, 4, 996, 996, 30), notched(26, 26, 952, 952, 24)];
  return (
    line(notched(15, 15, 974, 974, 28), cinnabar.dark, 24) +
    line(outer, gold.deep, 7) +
    line(outer, gilt(80), 4) +
    line(inner, gold.deep, 6) +
    line(inner, gilt(80), 3.4)
  );
};

/**
 * A view runs only when its picture is drawn, not when this table is built. The keys of the views
 * become the numbers in the file names.
 */
export const visitPlaces = folders({
  'def/assets/world/search': {
    ...Object.fromEntries(
      Object.entries(views).map(([id, view]): [string, Row] => [
        `search_house_${id}.jpg`,
        [size, size, () => view() + vignette(size, size)],
      ]),
    ),
    'bg_world_search_dialog_kuang.png': [size, size, frame],
  },
});
