import { ramps } from '../palette.ts';
import { dot, group, line, linear, move, n, oval, path } from '../svg.ts';
import { banner } from './camp.ts';
import { boat, bridge, grove } from './chart.ts';
import { hall, lantern, type Hall } from './hall.ts';
import { rock, tree, water } from './land.ts';
import { masonry } from './masonry.ts';
import { shopSign, stall, wineFlag } from './street.ts';
import { dyedSilk } from './washing.ts';

const { cinnabar, gold, indigo, sandal } = ramps;

const house = (x: number, y: number, scale: number, plan: Partial<Hall> = {}) =>
  hall(x, y, scale, { width: 150, depth: 100, bays: 3, tiles: 'ink', paint: 'sandal', base: 10, ...plan });

/** Rings of bronze that turn with the stars; (x, y) is the middle of their foot. */
export const armillary = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(4, 2, 42, 8, '#1d0f0b', { opacity: 0.4 }),
      line('M-34 0L-20 -40M34 0L20 -40M0 2V-34', gold.deep, 10) + line('M-34 0L-20 -40M34 0L20 -40M0 2V-34', gold.mid, 5),
      line('M-42 0H42', gold.deep, 9) + line('M-42 0H42', gold.mid, 4.6),
      [
        [40, 40, 0],
        [40, 13, 0],
        [13, 40, 24],
        [40, 13, 52],
      ]
        .map(([rx, ry, turn]) =>
          group(
            `translate(0 -62) rotate(${turn})`,
            oval(0, 0, rx!, ry!, 'none', { stroke: gold.deep, 'stroke-width': 7 }),
            oval(0, 0, rx!, ry!, 'none', { stroke: gold.mid, 'stroke-width': 4 }),
          ),
        )
        .join(''),
      dot(0, -62, 8, linear([gold.light, gold.dark]), { stroke: gold.deep, 'stroke-width': 2 }),
    ),
  );

/** The places where visits lead, by their number, as they stand on the map of the town; (0, 0) is the middle of their foot. */
export const haunts: Readonly<Record<number, () => string>> = {
  /** The teahouse of the storytellers. */
  1: () =>
    house(0, 0, 1.02, { storeys: 2, width: 170, tiles: 'jade', open: true }) +
    lantern(-96, -92, 26) +
    lantern(94, -104, 26) +
    wineFlag(84, -60, 70, '茶') +
    tree('willow', -126, 2, 120, 'tea'),

  /** The west market. */
  2: () =>
    house(-40, -150, 0.96) +
    house(80, -130, 0.92) +
    stall(
      -96,
      -40,
      150,
      'cinnabar',
      [-50, 0, 50].map((x) => dot(x, -10, 17, gold.mid, { stroke: gold.deep, 'stroke-width': 2 })).join(''),
    ) +
    stall(
      86,
      -26,
      156,
      'indigo',
      [-50, 0, 50].map((x) => oval(x, -8, 22, 13, cinnabar.light, { stroke: cinnabar.deep, 'stroke-width': 2 })).join(''),
    ) +
    stall(
      -8,
      0,
      160,
      'jade',
      [-50, 0, 50].map((x) => dot(x, -10, 16, ramps.rose.mid, { stroke: ramps.rose.deep, 'stroke-width': 2 })).join(''),
    ),

  /** The school of the green lamp. */
  3: () =>
    grove(-120, -60, 30, 4, ['bamboo'], 'lamp') +
    house(14, 0, 1.24, { width: 200, tiles: 'jade', paint: 'cinnabar', bays: 5 }) +
    grove(150, -8, 24, 3, ['bamboo', 'plum'], 'lamp b'),

  /** The ferry under the willows. */
  4: () =>
    move(
      0,
      0,
      water('M-150 -60C-90 -100 90 -100 150 -50C150 10 90 30 0 24C-90 30 -150 0 -150 -60Z', [-150, -100, 300, 130], 6, 5),
    ) +
    house(56, -72, 0.84, { pointed: true, width: 104, depth: 104, tiles: 'moss' }) +
    boat(-70, -14, 120) +
    tree('willow', -112, -70, 170, 'ferry') +
    tree('willow', 122, -50, 150, 'ferry b') +
    bridge(60, -6, 120, -4),

  /** The lane where dyers hang out their silk. */
  5: () =>
    house(-110, -90, 0.96) +
    house(104, -96, 0.98) +
    dyedSilk(-150, -10, 300, 118) +
    tree('plum', 176, -6, 130, 'lane') +
    tree('plum', -176, 0, 120, 'lane b'),

  /** The emperor's garden. */
  6: () =>
    house(-96, -130, 1, { width: 104, depth: 104, pointed: true, storeys: 2, tiles: 'gold', paint: 'cinnabar' }) +
    move(
      0,
      0,
      water('M-190 -60C-120 -120 100 -110 200 -60C210 0 120 34 0 28C-120 34 -200 0 -190 -60Z', [-190, -116, 400, 150], 9, 12),
    ) +
    house(90, -66, 1.06, { width: 104, depth: 104, pointed: true, tiles: 'gold', paint: 'cinnabar' }) +
    bridge(-70, -20, 170, 4) +
    rock(170, -10, 54, 'palace garden') +
    tree('plum', -186, -10, 160, 'palace garden') +
    tree('maple', 196, -30, 150, 'palace garden b'),

  /** The pear garden, where players sing. */
  7: () =>
    house(0, -74, 1.3, { width: 190, depth: 90, storeys: 2, tiles: 'cinnabar', paint: 'cinnabar', bays: 5, open: true }) +
    masonry(0, 0, { width: 250, height: 46, batter: 4, crenels: false, colour: '#b98a58' }) +
    banner(-140, 0, 150, 'gold', 0.2) +
    banner(126, 0, 150, 'gold', 0.6) +
    lantern(-76, -130, 28) +
    lantern(76, -130, 28),

  /** The quarter of the hundred crafts. */
  8: () =>
    house(-110, -100, 0.92) +
    house(110, -104, 0.92) +
    house(0, -16, 1.1, { tiles: 'sandal' }) +
    [0, 1, 2]
      .map((i) =>
        oval(-140 + i * 26, -12 - (i % 2) * 18, 17, 15, linear([sandal.light, sandal.dark]), {
          stroke: sandal.deep,
          'stroke-width': 2.4,
        }),
      )
      .join('') +
    path('M110 0V-44H170V0Z', linear(['#8c8f88', '#5c625f']), { stroke: '#3c403e', 'stroke-width': 2.4 }) +
    path('M124 0V-16Q140 -36 156 -16V0Z', linear([gold.light, cinnabar.light, cinnabar.mid]), {
      stroke: '#3c403e',
      'stroke-width': 2.4,
    }) +
    line('M150 -46V-74', '#5c625f', 16),

  /** The street of lanterns. */
  9: () =>
    house(-110, -130, 1, { storeys: 2 }) +
    house(106, -124, 1.02, { storeys: 2 }) +
    [-190, 190].map((x) => line(`M${x} -4V-78`, sandal.deep, 9) + line(`M${x - 1} -4V-78`, cinnabar.mid, 4)).join('') +
    line('M-180 -150Q0 -70 184 -160M-190 -66Q0 20 190 -70', sandal.deep, 4) +
    [-140, -84, -28, 28, 84, 140].map((x, i) => lantern(x, -118 + Math.cos(x / 110) * 16 - 12 + (i % 2) * 4, 32)).join('') +
    [-150, -90, -30, 30, 90, 150].map((x, i) => lantern(x, -34 + Math.cos(x / 110) * 18 - 12 + (i % 2) * 4, 38)).join(''),

  /** The terrace of the stars. */
  10: () =>
    masonry(0, 0, { width: 360, height: 90, batter: 26, arch: true }) +
    masonry(0, -92, { width: 250, height: 84, batter: 18 }) +
    house(-66, -176, 0.66, { width: 104, depth: 104, pointed: true, tiles: 'indigo' }) +
    armillary(58, -176, 120) +
    tree('pine', -186, 4, 140, 'stars') +
    tree('pine', 190, 0, 130, 'stars b'),

  /** The post station in the west. */
  11: () =>
    house(0, -190, 1.06, { width: 170, tiles: 'sandal' }) +
    house(-60, -90, 0.9) +
    banner(104, -40, 190, 'indigo', 0.3) +
    path('M-130 -30H80M-130 -52H80', 'none', { stroke: sandal.deep, 'stroke-width': 9 }) +
    path('M-130 -30H80M-130 -52H80', 'none', { stroke: sandal.light, 'stroke-width': 4 }) +
    [-130, -78, -26, 26, 78]
      .map((x) => line(`M${x} 0V-64`, sandal.deep, 12) + line(`M${x - 1} 0V-62`, sandal.light, 5))
      .join('') +
    tree('maple', 140, 6, 130, 'post'),

  /** The street of ten thousand trades. */
  12: () =>
    house(-170, -30, 1, { storeys: 2, tiles: 'ink' }) +
    house(0, -50, 1.14, { width: 170, storeys: 2, tiles: 'indigo', paint: 'cinnabar' }) +
    house(172, -30, 1, { storeys: 2 }) +
    shopSign(-92, -110, 56, '当') +
    shopSign(98, -116, 56, '钱') +
    [
      ['indigo', -84],
      ['gold', 90],
    ]
      .map(([tone, x]) =>
        stall(
          x as number,
          2,
          130,
          tone as 'gold',
          [-40, 0, 40].map((a) => oval(a, -8, 20, 12, indigo.light, { stroke: indigo.deep, 'stroke-width': 2 })).join(''),
        ),
      )
      .join(''),
};
