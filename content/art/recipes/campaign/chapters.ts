/*
 * Paints the campaign landscapes, a day and a night picture for each entry of views. A country's
 * colours, waters and scenery go to march, which makes the day picture; the night picture is the
 * same one with nightfall laid over it and lights at the points in homes. Helpers place houses,
 * woods, rocks and forts, scaling some of them through near by their y. In the scenery chains
 * later items are painted in front. Coordinates in countries and homes are matched by hand, so a
 * building that moves needs its light moved too.
 */
import { type View, views } from '../../../config/lands.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { banner, palisade, pavilion, tent } from '../../kit/scene/camp.ts';
import { boat, bridge, field, grove, river } from '../../kit/scene/chart.ts';
import { dwelling } from '../../kit/scene/dwelling.ts';
import { bloomingTree } from '../../kit/scene/garden.ts';
import { hall } from '../../kit/scene/hall.ts';
import { mist, rock, tree, water, type Tree } from '../../kit/scene/land.ts';
import { nightfall } from '../../kit/scene/light.ts';
import { march, marchSize, type March } from '../../kit/scene/march.ts';
import { junk, longWall, masonry } from '../../kit/scene/masonry.ts';
import { line, type Point } from '../../kit/svg.ts';

/**
 * Three base colours, five patch colours and one for grass per kind of soil. Some sets are shared:
 * green serves river, forest, town and grassland, dry serves dunes and shore, marsh serves marsh
 * and city. A change of colour reaches all of them.
 */
const soils = {
  green: {
    base: ['#b4c487', '#a2b56d', '#b9b973'],
    patches: ['#c9c684', '#93ad62', '#dccf95', '#7f9f5c', '#b6c07a'],
    grass: '#4d6a3d',
  },
  dry: {
    base: ['#e3c88c', '#d6b273', '#cda468'],
    patches: ['#ecd6a0', '#c99a5c', '#dcb87a', '#e8cd92', '#c2935a'],
    grass: '#94713f',
  },
  snow: {
    base: ['#eef2ee', '#dfe7e6', '#cfdadb'],
    patches: ['#ffffff', '#c7d6da', '#e9eee9', '#b8cbd2', '#f6f7f2'],
    grass: '#7f8b97',
  },
  wild: {
    base: ['#7d9a6b', '#668457', '#54734c'],
    patches: ['#8fa870', '#4c6b47', '#76915f', '#3f5d40', '#9aab77'],
    grass: '#283f2a',
  },
  marsh: {
    base: ['#c5c99a', '#a9b986', '#94aa7c'],
    patches: ['#d6d2a4', '#86a17c', '#b7bf8c', '#7c9a7c', '#c9c38f'],
    grass: '#4d6a3d',
  },
};

/** What lies further down lies nearer and is drawn larger. */
const near = (y: number) => 0.7 + y / 1500;

/**
 * Size follows y: a house at y 960 is drawn at 0.64 * 1.34, about 0.86, one at y 320 at about
 * 0.58. The first argument adds the index to x, so inserting a place shifts it for the houses
 * listed after.
 */
const houses = (tiles: RampName, ...places: readonly Point[]) =>
  places.map(([x, y], i) => dwelling(i + x, x, y, 0.64 * near(y), tiles)).join('');

type Wood = readonly [x: number, y: number, spread: number, count: number, ...kinds: Tree[]];
/**
 * The index is appended to the seed, so 'gorge' yields gorge0, gorge1 and so on. A second call in
 * the same country therefore needs a seed of its own, such as 'gorge b', or its groves would
 * repeat the first seeds.
 */
const woods = (seed: string, ...places: readonly Wood[]) =>
  places.map(([x, y, spread, count, ...kinds], i) => grove(x, y, spread, count, kinds, `${seed}${i}`, 1.25 * near(y))).join('');

/**
 * The seed uses x instead of the index, so adding a rock leaves the seeds of the others alone, but
 * two rocks at one x in a call would share one. Sizes are taken as given, without near.
 */
const rocks = (seed: string, ...places: readonly (readonly [x: number, y: number, size: number])[]) =>
  places.map(([x, y, size]) => rock(x, y, size, `${seed}${x}`)).join('');

/** Water with a beach round it. */
const pool = (d: string, ...rest: readonly [bounds: readonly [number, number, number, number], seed: number, leaves: number]) =>
  line(d, '#7f8f4e', 26, { opacity: 0.3 }) + line(d, '#e7d9a6', 17) + water(d, ...rest);

/** A stronghold of bandits: logs, war tents and flags. */
const stronghold = (x: number, y: number) =>
  pavilion(x - 92, y - 34, 110, 'sandal') +
  pavilion(x + 98, y - 38, 104, 'cinnabar') +
  hall(x, y - 40, 0.74, { width: 170, depth: 90, bays: 3, tiles: 'sandal', paint: 'sandal', base: 10, steps: false }) +
  banner(x - 190, y, 170, 'cinnabar', 0.3) +
  banner(x + 176, y, 170, 'cinnabar', 0.7) +
  palisade(x - 210, y + 14, 170, 46) +
  palisade(x + 46, y + 14, 170, 46) +
  [-1, 1].map((side) => masonry(x + side * 42, y + 18, { width: 34, height: 84, batter: 3, colour: ramps.sandal.mid })).join('');

/**
 * Offsets grow with size, except the 6 that sets the gate block a little forward. The side walls
 * reach from 110 to 250 times size on either side; the gate block, 250 wide, overlaps them by 15
 * and is painted over them. At size 0.84 the gate's top is about 86 above y, and the hall stands
 * at 87. The flags stand at 96 times size, the top of the side walls.
 */
const fort = (x: number, y: number, size: number, tone: RampName) =>
  [-1, 1].map((side) => masonry(x + side * 180 * size, y, { width: 140 * size, height: 96 * size })).join('') +
  masonry(x, y + 6, { width: 250 * size, height: 110 * size, arch: true }) +
  hall(x, y - 104 * size, size * 0.84, {
    width: 210,
    depth: 60,
    walls: 46,
    storeys: 2,
    bays: 5,
    tiles: 'ink',
    base: 6,
    steps: false,
  }) +
  banner(x - 220 * size, y - 96 * size, 120 * size, tone, 0.2) +
  banner(x + 180 * size, y - 96 * size, 120 * size, tone, 0.6);

/** Landscapes of the campaign. Chapters of several acts share them, so each is a kind of country and no named place. */
const countries: Readonly<Record<View, March>> = {
  river: {
    soil: soils.green,
    sky: ['#e8a878', '#f2cf9c', '#f6e4bd'],
    ranges: ['#b99a9a', '#8d8f86'],
    haze: '#f1dcae',
    mounds: '#9aa06c',
    hour: '#f2a65a',
    // Points follow the course from right to left. Both junks and the bridge at (650, 590) are set
    // on this line by hand, so a change of course must take them along, and the lights of the
    // junks too.
    ground: () =>
      river(
        [
          [1120, 250],
          [900, 330],
          [790, 440],
          [600, 680],
          [420, 720],
          [120, 690],
          [-40, 740],
        ],
        96,
        'gorge',
      ),
    scenery: () =>
      fort(620, 226, 0.84, 'cinnabar') +
      junk(940, 350, 95) +
      woods('gorge', [120, 400, 90, 9, 'maple', 'pine'], [960, 540, 80, 8, 'maple', 'pine'], [430, 630, 40, 3, 'maple']) +
      bridge(650, 590, 170, -8) +
      junk(140, 730, 105) +
      houses('ink', [950, 960], [1010, 1040], [850, 1010]) +
      field(640, 1000, 1.2) +
      woods('gorge b', [450, 1050, 90, 6, 'maple', 'willow'], [700, 1130, 120, 6, 'maple']) +
      tree('maple', 1000, 1170, 330, 'gorge front'),
  },
  forest: {
    soil: soils.green,
    sky: ['#9cc9d6', '#cfe4da', '#eceacd'],
    ranges: ['#8fb3b8', '#6d9a92'],
    haze: '#e3e6cd',
    mounds: '#6f9a84',
    // No water here, so ground is left out. The stronghold at (630, 232) puts its pavilions at
    // (538, 198) and (728, 194) and its hall at (630, 192); three lights in homes sit at nearly
    // the same points and must move with it.
    scenery: () =>
      stronghold(630, 232) +
      woods('mang', [130, 400, 110, 11, 'pine'], [930, 430, 120, 13, 'pine', 'maple'], [560, 720, 100, 9, 'pine', 'bamboo']) +
      rocks('mang', [1010, 650, 90], [80, 700, 110], [410, 420, 50]) +
      woods('mang b', [110, 800, 90, 9, 'bamboo', 'pine'], [1010, 760, 60, 5, 'pine']) +
      houses('ink', [620, 1040]) +
      rocks('mang c', [800, 1060, 100]) +
      woods('mang d', [450, 1110, 100, 6, 'plum', 'bamboo'], [720, 1140, 70, 5, 'plum']) +
      bloomingTree(1000, 1180, 330, 'mang front'),
  },
  town: {
    soil: soils.green,
    sky: ['#bcd8e0', '#e3ead3', '#f7ecd0'],
    ranges: ['#a9c4c0', '#8fb0a2'],
    haze: '#efe9cc',
    mounds: '#9db57a',
    // The river enters and leaves on the left, bulging to x 130 at y 560. The boat at (80, 700) is
    // set on it by hand.
    ground: () =>
      river(
        [
          [-40, 290],
          [120, 360],
          [130, 560],
          [100, 760],
          [-40, 860],
        ],
        84,
        'town',
      ),
    scenery: () =>
      hall(630, 236, 0.95, { width: 320, depth: 110, storeys: 2, bays: 7, tiles: 'jade', roofRise: 60 }) +
      houses('ink', [860, 320], [970, 350], [890, 410], [1020, 440], [940, 500], [1040, 570]) +
      woods('town', [740, 440, 50, 4, 'plum'], [220, 420, 40, 3, 'willow'], [1000, 690, 60, 5, 'willow', 'plum']) +
      houses('ink', [500, 670], [610, 720], [410, 740], [530, 780]) +
      boat(80, 700, 75) +
      woods('town b', [230, 790, 60, 5, 'willow', 'plum'], [690, 760, 40, 3, 'plum']) +
      houses('ink', [660, 1010], [960, 970]) +
      field(740, 1000, 1.2) +
      houses('ink', [580, 1100], [800, 1120]) +
      woods('town c', [400, 1100, 90, 6, 'plum', 'willow']) +
      tree('willow', 1010, 1180, 340, 'town front'),
  },
  marsh: {
    soil: soils.marsh,
    sky: ['#a9c3c6', '#d3dccb', '#ece7cb'],
    ranges: ['#b3c4b8', '#93ad9b'],
    haze: '#e7e5c8',
    mounds: '#93ad7e',
    // A row holds an outline and the box round it as x, y, width and height; when an outline
    // changes, its box must follow. as const keeps a row a fixed tuple, so that bounds has the
    // four numbers pool asks for. The index plus 3 gives the pools the seeds 3 to 7.
    ground: () =>
      (
        [
          ['M900 620C960 590 1020 620 1100 600V790C1040 810 980 800 930 780C880 760 850 660 900 620Z', 860, 590, 240, 220],
          ['M-20 580C90 550 190 600 215 690C225 790 120 870 -20 860Z', -20, 560, 250, 310],
          ['M560 980C700 930 980 980 1100 940V1170H470C450 1090 480 1010 560 980Z', 460, 940, 640, 230],
          ['M740 270C840 250 1000 270 1100 250V460C980 500 860 480 800 430C740 400 700 310 740 270Z', 700, 250, 400, 240],
          ['M430 660C520 630 660 650 690 700C690 770 560 790 470 770C400 750 390 690 430 660Z', 390, 630, 310, 160],
        ] as const
      )
        .map(([d, ...bounds], i) => pool(d, bounds, i + 3, 14))
        .join(''),
    // Junks and boats are placed inside the pools above: the junk at (920, 400) lies in the box
    // from (700, 250) to (1100, 490). A mist veils what was painted before it and leaves later
    // items clear.
    scenery: () =>
      hall(580, 240, 0.9, { width: 240, depth: 100, storeys: 2, bays: 5, tiles: 'moss', roofRise: 56 }) +
      junk(920, 400, 120) +
      woods(
        'reeds',
        [140, 430, 110, 10, 'willow', 'bamboo'],
        [700, 440, 50, 4, 'willow'],
        [960, 540, 80, 6, 'bamboo', 'willow'],
      ) +
      boat(560, 720, 70) +
      boat(1010, 710, 80) +
      boat(90, 740, 95) +
      mist(850, 560, 700, 70, '#f3efd8', 0.7) +
      woods('reeds b', [330, 800, 60, 5, 'willow'], [660, 800, 60, 4, 'bamboo']) +
      houses('moss', [960, 900]) +
      junk(860, 1090, 130) +
      boat(620, 1080, 80) +
      woods('reeds c', [390, 1100, 80, 7, 'bamboo', 'willow']) +
      mist(150, 880, 600, 70, '#f3efd8', 0.7),
  },
  snow: {
    soil: soils.snow,
    sky: ['#8fa9bd', '#c2d2d9', '#e9ece6'],
    ranges: ['#a9bdc8', '#8da6b4'],
    haze: '#edf0ec',
    mounds: '#a8bcc6',
    road: ['#8fa0a6', '#cfc7b4', '#e3dcc9'],
    // The two walls stop at x 420 and 800. The fort at 610 with size 0.88 reaches 220 to either
    // side, from 390 to 830, and is painted after them, so it covers both ends. The ! marks are
    // there because the compiler knows no fixed length for the rows of a plain number list.
    scenery: () =>
      longWall(
        [
          [-20, 330],
          [200, 270],
          [420, 250],
        ],
        34,
      ) +
      longWall(
        [
          [800, 250],
          [950, 290],
          [1100, 350],
        ],
        34,
      ) +
      fort(610, 256, 0.88, 'indigo') +
      woods('ice', [120, 440, 100, 9, 'pine'], [930, 450, 110, 11, 'pine'], [1020, 640, 60, 5, 'pine']) +
      [
        [430, 680, 130],
        [560, 700, 120],
        [650, 750, 130],
        [500, 780, 150],
        [90, 700, 130],
        [190, 770, 140],
      ]
        .map(([x, y, size]) => pavilion(x!, y!, size!, 'indigo'))
        .join('') +
      banner(340, 760, 180, 'indigo', 0.4) +
      rocks('ice', [60, 830, 80], [590, 1010, 120]) +
      woods('ice b', [920, 980, 110, 8, 'pine'], [450, 1100, 110, 7, 'pine'], [740, 1120, 90, 6, 'pine']) +
      tree('pine', 1000, 1180, 380, 'ice front') +
      mist(300, 900, 800, 80, '#ffffff', 0.5),
  },
  dunes: {
    soil: soils.dry,
    sky: ['#e9b877', '#f3d7a1', '#f8e8c4'],
    ranges: ['#d9b183', '#c39463'],
    haze: '#f3ddb0',
    mounds: '#cf9f62',
    road: ['#a77f48', '#f1dcae', '#f9ebc9'],
    // The wall is 100 high on y 240, so its top at 140 carries the hall set at 146; the towers
    // rise 160 from 246 to 86, where the flags start. Index 4 makes the largest tent of the first
    // group, at (520, 790), the gold one; reordering the list would hand the gold to another.
    scenery: () =>
      masonry(620, 240, { width: 380, height: 100, arch: true, colour: '#c99a5c' }) +
      [-1, 1].map((side) => masonry(620 + side * 180, 246, { width: 84, height: 160, batter: 9, colour: '#c99a5c' })).join('') +
      hall(620, 146, 0.6, { width: 200, depth: 60, walls: 44, bays: 5, tiles: 'sandal', base: 6, steps: false }) +
      [-1, 1].map((side) => banner(620 + side * 176, 86, 90, 'cinnabar', 0.4)).join('') +
      woods('dune', [120, 420, 60, 4, 'maple'], [960, 470, 70, 4, 'pine']) +
      [
        [880, 480, 120],
        [1010, 560, 130],
        [430, 700, 150],
        [590, 710, 130],
        [520, 790, 170],
        [80, 730, 140],
        [190, 790, 150],
      ]
        .map(([x, y, size], i) => tent(x!, y!, size!, i === 4 ? 'gold' : 'paper'))
        .join('') +
      banner(340, 770, 190, 'gold', 0.1) +
      rocks('dune', [1010, 700, 90], [90, 560, 70]) +
      tent(960, 1010, 180) +
      banner(1050, 1030, 180, 'gold', 0.5) +
      rocks('dune b', [600, 1040, 120]) +
      tent(780, 1110, 190) +
      woods('dune b', [470, 1110, 60, 3, 'maple']),
  },
  jungle: {
    soil: soils.wild,
    sky: ['#5f7f7c', '#8fa898', '#c3ceac'],
    ranges: ['#6d8f86', '#4f7466'],
    haze: '#b9c7a4',
    mounds: '#4f7460',
    road: ['#3f5238', '#b9a878', '#cfc08f'],
    // Mists are painted between the woods and so separate them in depth; the last one comes after
    // the front pine and lies over it.
    scenery: () =>
      hall(620, 240, 0.82, {
        width: 104,
        depth: 104,
        storeys: 4,
        pointed: true,
        bays: 3,
        yaw: -24,
        tiles: 'moss',
        walls: 50,
        roofRise: 50,
      }) +
      woods(
        'wild',
        [140, 340, 130, 14, 'pine', 'bamboo'],
        [920, 380, 150, 20, 'pine', 'maple', 'bamboo'],
        [980, 590, 90, 10, 'bamboo', 'pine'],
        [90, 560, 80, 7, 'pine'],
      ) +
      mist(900, 500, 800, 80, '#cfdcc0', 0.55) +
      woods('wild b', [530, 730, 120, 13, 'pine', 'bamboo'], [100, 780, 100, 11, 'bamboo', 'pine']) +
      rocks('wild', [690, 760, 80]) +
      mist(300, 690, 900, 80, '#cfdcc0', 0.5) +
      houses('moss', [640, 1020]) +
      woods('wild c', [930, 1000, 110, 11, 'pine', 'bamboo'], [430, 1100, 90, 8, 'pine', 'maple'], [760, 1130, 80, 6, 'bamboo']) +
      tree('pine', 1000, 1190, 400, 'wild front') +
      mist(700, 1130, 1100, 90, '#cfdcc0', 0.4),
  },
  shore: {
    soil: soils.dry,
    sky: ['#7fb2c9', '#b9d9dc', '#e9eddb'],
    ranges: ['#93b8c2'],
    haze: '#e6ecd9',
    mounds: '#a9ad72',
    // Both pools pass 0 leaves, where the marsh passes 14. The boxes enclose their outlines: the
    // first spans x 760 to 1100 and y 210 to 790.
    ground: () =>
      pool(
        'M1100 210H780C720 270 850 310 900 390C940 450 1030 500 1000 580C980 680 1040 760 1100 780Z',
        [760, 210, 340, 580],
        4,
        0,
      ) + pool('M-20 580C60 570 170 630 200 720C210 810 100 870 -20 880Z', [-20, 570, 230, 310], 5, 0),
    // The tower at (150, 400) is 150 high, so the flag at y 252 stands on its top. Junks and the
    // boat are placed by hand on the two waters above and have to follow their outlines.
    scenery: () =>
      hall(590, 236, 0.86, { width: 260, depth: 100, storeys: 2, bays: 5, tiles: 'indigo', roofRise: 56 }) +
      junk(960, 350, 130) +
      masonry(150, 400, { width: 80, height: 150, batter: 12 }) +
      banner(150, 252, 100, 'indigo', 0.5) +
      woods('shore', [70, 470, 70, 7, 'pine'], [720, 450, 40, 3, 'pine'], [230, 440, 30, 2, 'pine']) +
      junk(1020, 660, 120) +
      boat(90, 770, 100) +
      houses('indigo', [440, 680], [560, 700], [500, 760], [640, 770]) +
      woods('shore b', [330, 790, 40, 3, 'willow']) +
      houses('indigo', [900, 960], [1010, 1000], [640, 1040], [850, 1060]) +
      woods('shore c', [450, 1110, 80, 6, 'pine', 'willow'], [730, 1120, 60, 4, 'pine']) +
      tree('pine', 1010, 1190, 360, 'shore front'),
  },
  grassland: {
    soil: soils.green,
    sky: ['#6fa9cf', '#b5d6e0', '#ecefd6'],
    ranges: ['#a9c4b0'],
    haze: '#e3ead0',
    mounds: '#b0c27c',
    ground: () =>
      river(
        [
          [1120, 560],
          [1000, 640],
          [1010, 800],
          [900, 960],
          [720, 1040],
          [640, 1190],
        ],
        54,
        'grassland',
      ),
    // The listed tents take their size from near: about 114 at y 380 and 170 at y 1080, where the
    // dunes write their sizes out. x / 1000 gives the two flags different last arguments, 0.44 and
    // 0.78.
    scenery: () =>
      tent(620, 240, 190, 'gold') +
      [440, 780].map((x) => banner(x, 250, 160, 'indigo', x / 1000)).join('') +
      [
        [130, 380],
        [230, 430],
        [860, 350],
        [980, 400],
        [900, 470],
        [440, 690],
        [590, 720],
        [500, 780],
        [110, 760],
        [440, 1080],
        [1000, 1080],
      ]
        .map(([x, y]) => tent(x!, y!, 120 * near(y!)))
        .join('') +
      palisade(60, 850, 170, 30) +
      rocks('grassland', [90, 580, 70], [580, 1010, 80]),
  },
  city: {
    soil: soils.marsh,
    sky: ['#e8b890', '#f2d8ac', '#f6e8c8'],
    ranges: ['#b9a8a8', '#9aa39a'],
    haze: '#f1e0bc',
    mounds: '#a9b98c',
    road: ['#8f8263', '#d9cba8', '#efe6cb'],
    // The walls centre on x 150 and 1000 and are 480 wide, so one ends at 390 and the other begins
    // at 760. The fort with size 0.9 spans 385 to 835 and closes the gap; a smaller one would
    // leave an opening on the left.
    scenery: () =>
      [150, 1000].map((x) => masonry(x, 250, { width: 480, height: 70 })).join('') +
      fort(610, 256, 0.9, 'gold') +
      houses('indigo', [70, 360], [190, 390], [90, 470], [820, 360], [950, 380], [880, 460], [1020, 490]) +
      woods('city', [720, 440, 40, 3, 'plum'], [110, 590, 70, 5, 'willow', 'plum']) +
      hall(1000, 720, 0.9, {
        width: 104,
        depth: 104,
        storeys: 4,
        pointed: true,
        bays: 3,
        yaw: -24,
        tiles: 'jade',
        walls: 50,
        roofRise: 50,
      }) +
      hall(520, 760, 0.9, { width: 260, depth: 110, storeys: 2, bays: 5, tiles: 'gold', roofRise: 56 }) +
      houses(
        'ink',
        [70, 730],
        [210, 720],
        [130, 820],
        [960, 930],
        [620, 1010],
        [790, 1000],
        [480, 1090],
        [700, 1110],
        [880, 1100],
      ) +
      bloomingTree(1020, 1180, 300, 'city front'),
  },
};

/** Where people live: after nightfall their windows shine. */
const homes: Readonly<Record<View, readonly Point[]>> = {
  river: [
    [620, 196],
    [950, 960],
    [1010, 1040],
    [850, 1010],
    [940, 330],
    [140, 712],
  ],
  forest: [
    [630, 190],
    [540, 200],
    [728, 196],
    [620, 1040],
  ],
  town: [
    [560, 210],
    [700, 210],
    [860, 320],
    [970, 350],
    [890, 410],
    [1020, 440],
    [940, 500],
    [500, 670],
    [610, 720],
    [410, 740],
    [530, 780],
    [660, 1010],
    [960, 970],
    [580, 1100],
    [800, 1120],
  ],
  marsh: [
    [580, 212],
    [920, 380],
    [960, 900],
    [860, 1068],
    [560, 704],
  ],
  snow: [
    [610, 240],
    [430, 670],
    [560, 690],
    [500, 768],
    [650, 740],
    [90, 690],
    [190, 760],
  ],
  dunes: [
    [620, 226],
    [880, 470],
    [1010, 550],
    [430, 690],
    [590, 700],
    [520, 776],
    [80, 720],
    [190, 780],
    [960, 990],
    [780, 1090],
  ],
  jungle: [
    [620, 200],
    [620, 120],
    [640, 1020],
  ],
  shore: [
    [520, 210],
    [660, 210],
    [960, 330],
    [440, 680],
    [560, 700],
    [500, 760],
    [640, 770],
    [900, 960],
    [1010, 1000],
    [640, 1040],
    [850, 1060],
  ],
  grassland: [
    [620, 214],
    [130, 370],
    [230, 420],
    [860, 340],
    [980, 390],
    [440, 680],
    [590, 706],
    [500, 766],
    [110, 748],
    [440, 1064],
    [1000, 1064],
  ],
  city: [
    [610, 240],
    [70, 350],
    [190, 380],
    [90, 460],
    [820, 350],
    [950, 370],
    [880, 450],
    [1000, 690],
    [440, 730],
    [600, 730],
    [70, 720],
    [210, 710],
    [960, 920],
    [620, 1000],
    [790, 990],
    [480, 1080],
    [700, 1100],
    [880, 1090],
  ],
};

/**
 * A light sits a little above its listed point and grows with nearness: for y 960 it is raised by
 * 12 * 1.34, about 16, and its third number is about 80.
 */
const night = (view: View) =>
  nightfall(
    ...marchSize,
    '#3456a0',
    homes[view].map(([x, y]) => [x, y - 12 * near(y), 60 * near(y)]),
    0.74,
  );

/**
 * The place in views becomes the number in the file name and in the seed, so reordering views
 * renames and redraws the pictures. The Record types make the compiler demand a country and a list
 * of homes for each view.
 */
export const chapterViews = folders({
  'def/assets/world/level': Object.fromEntries(
    views.flatMap((view, i): [string, Row][] => {
      // Day and night call this with the same seed, so that the land under the lights matches. It
      // is a function, so nothing is painted until a row is drawn.
      const day = () => march(`country ${i}`, countries[view]);
      return [
        [`bg_level_${i}.jpg`, [...marchSize, day]],
        [`bg_level_${i}_night.jpg`, [...marchSize, () => day() + night(view)]],
      ];
    }),
  ),
});
