import { ramps } from '../palette.ts';
import { group, line, move } from '../svg.ts';
import { banner, palisade, pavilion, tent } from './camp.ts';
import { hall, lantern } from './hall.ts';
import { rock, tree } from './land.ts';
import { junk, masonry } from './masonry.ts';

/** The places of the capital as they stand on its map; (0, 0) is the middle of their foot. */
export const quarters = {
  /** The throne halls behind their red wall. */
  palace: () =>
    hall(-128, -150, 0.62, { width: 150, depth: 90, yaw: -20, bays: 3, tiles: 'gold' }) +
    hall(128, -150, 0.62, { width: 150, depth: 90, yaw: 20, bays: 3, tiles: 'gold' }) +
    hall(0, -96, 0.98, { width: 250, depth: 100, storeys: 2, bays: 7, tiles: 'gold', walls: 58, base: 26, roofRise: 58 }) +
    [-1, 1].map((side) => masonry(side * 146, -8, { width: 130, height: 46, batter: 3, colour: '#a5392d' })).join('') +
    masonry(0, 0, { width: 170, height: 62, batter: 8, arch: true, colour: '#a5392d' }) +
    hall(0, -58, 0.52, { width: 210, depth: 60, walls: 42, bays: 5, tiles: 'gold', base: 4, steps: false, roofRise: 40 }),

  home: () =>
    hall(-74, -84, 0.62, { width: 110, depth: 80, yaw: -24, bays: 3, tiles: 'indigo' }) +
    hall(74, -84, 0.62, { width: 110, depth: 80, yaw: 24, bays: 3, tiles: 'indigo' }) +
    hall(0, -72, 0.84, { width: 160, depth: 84, bays: 5, tiles: 'gold', base: 16, roofRise: 54 }) +
    tree('plum', -112, -20, 70, 'home map') +
    tree('pine', 112, -22, 74, 'home map') +
    hall(0, 0, 0.56, { width: 120, depth: 50, walls: 52, bays: 3, tiles: 'ink', base: 10, roofRise: 34 }) +
    lantern(-34, -48, 15) +
    lantern(34, -48, 15),

  school: () =>
    tree('bamboo', -104, -44, 96, 'school') +
    tree('bamboo', -80, -52, 84, 'school2') +
    hall(0, 0, 0.84, { width: 200, depth: 104, yaw: -22, bays: 5, tiles: 'jade', roofRise: 52 }) +
    tree('plum', 112, 2, 74, 'school'),

  academy: () =>
    hall(64, -96, 0.8, { width: 106, depth: 84, storeys: 3, bays: 3, yaw: 22, tiles: 'jade', roofRise: 42 }) +
    hall(-18, 0, 0.88, { width: 200, depth: 110, yaw: 22, bays: 5, tiles: 'indigo', roofRise: 56 }) +
    tree('pine', -122, 0, 92, 'academy') +
    tree('pine', 122, -6, 80, 'academy2'),

  yamen: () =>
    hall(0, 0, 0.86, { width: 230, depth: 104, bays: 5, tiles: 'indigo', paint: 'sandal', base: 18, roofRise: 56 }) +
    banner(-132, 4, 84, 'indigo') +
    banner(118, 4, 84, 'indigo', 0.6),

  restaurant: () =>
    hall(0, 0, 0.98, { width: 150, depth: 112, storeys: 3, bays: 3, yaw: -22, tiles: 'ink', roofRise: 54 }) +
    lantern(-84, -106, 27) +
    lantern(82, -118, 27) +
    lantern(-54, -190, 20) +
    lantern(62, -196, 20) +
    banner(88, 6, 104, 'cinnabar', 0.5),

  rank: () =>
    hall(0, 0, 0.76, {
      width: 104,
      depth: 104,
      storeys: 4,
      pointed: true,
      bays: 3,
      yaw: 24,
      tiles: 'gold',
      walls: 48,
      roofRise: 50,
    }) +
    tree('maple', -88, 0, 74, 'rank') +
    tree('maple', 88, -6, 66, 'rank2'),

  alliance: () =>
    hall(0, -56, 0.98, { width: 196, depth: 112, storeys: 2, bays: 5, yaw: -20, tiles: 'cinnabar', roofRise: 60 }) +
    banner(-142, 6, 150, 'gold') +
    banner(-104, 14, 130, 'cinnabar', 0.7) +
    banner(100, 14, 134, 'gold', 0.45),

  /** The gate through which armies leave for the campaign. */
  level: () =>
    masonry(0, 0, { width: 280, height: 104, batter: 16, arch: true }) +
    hall(0, -102, 0.84, {
      width: 220,
      depth: 60,
      walls: 44,
      storeys: 2,
      bays: 5,
      tiles: 'jade',
      base: 5,
      steps: false,
      roofRise: 38,
    }) +
    banner(-128, -100, 92, 'cinnabar', 0.1) +
    banner(98, -100, 92, 'cinnabar', 0.5),

  /** The watch on the frontier: beacon towers and war tents. */
  crusade: () =>
    masonry(0, -86, { width: 96, height: 176, batter: 14, arch: true }) +
    hall(0, -258, 0.5, { width: 110, depth: 84, bays: 3, tiles: 'ink', base: 6, steps: false, roofRise: 46 }) +
    pavilion(-76, -22, 88) +
    pavilion(78, -10, 96) +
    palisade(-112, 14, 224, 26) +
    banner(-112, 8, 118, 'cinnabar', 0.3),

  /** The camp of the steppe from which the raids come. */
  copy: () =>
    tent(-124, -66, 88) +
    tent(-20, -86, 84, 'indigo') +
    tent(92, -70, 92) +
    banner(30, -78, 126, 'ink', 0.15) +
    tent(-66, -6, 122, 'paper') +
    tent(66, 0, 112, 'cinnabar') +
    banner(128, -10, 104, 'ink', 0.6) +
    palisade(-172, 6, 66, 24),

  cell: () =>
    masonry(0, 0, { width: 176, height: 118, batter: 10, arch: true, barred: true }) +
    hall(0, -114, 0.62, {
      width: 190,
      depth: 84,
      bays: 3,
      tiles: 'ink',
      paint: 'ink',
      base: 4,
      steps: false,
      open: false,
      roofRise: 50,
    }) +
    rock(-92, 4, 20, 'cell') +
    rock(94, 2, 16, 'cell2'),

  /** Gardens and wine shops where strangers are met. */
  search: () =>
    tree('plum', -84, -36, 92, 'search') +
    tree('willow', 84, -30, 104, 'search') +
    hall(0, -20, 0.66, {
      width: 116,
      depth: 104,
      yaw: 26,
      pointed: true,
      bays: 3,
      tiles: 'jade',
      paint: 'cinnabar',
      roofRise: 64,
    }) +
    line('M-58 2Q0 -26 58 2', '#8f8263', 13) +
    line('M-58 0Q0 -28 58 0', '#efe6cb', 8),

  /** The harbour of the trade route. */
  business: () =>
    hall(-58, -54, 0.62, { width: 150, depth: 88, yaw: -20, bays: 3, tiles: 'ink', paint: 'sandal', roofRise: 46 }) +
    junk(44, -4, 142) +
    move(-92, -8, group('scale(0.9)', [0, 26, 13].map((x, i) => boxOf(x, i === 2 ? -20 : 0)).join(''))),
};
export type Quarter = keyof typeof quarters;

function boxOf(x: number, y: number): string {
  const { sandal } = ramps;
  return (
    line(`M${x} ${y}h22v-18h-22zM${x} ${y - 9}h22`, sandal.deep, 3.4) +
    line(`M${x + 2} ${y - 4}h18M${x + 2} ${y - 14}h18`, sandal.light, 7)
  );
}
