import { folders } from '../../kit/folder.ts';
import { mix, ramps, type Ramp } from '../../kit/palette.ts';
import { carvedWay, lampPost } from '../../kit/scene/court.ts';
import { cliff } from '../../kit/scene/wilds.ts';
import { cranes } from '../home/courtOrnaments.ts';
import { cloudSea, palace } from '../../kit/scene/heaven.ts';
import { curtain } from '../../kit/scene/room.ts';
import { vignette } from '../../kit/scene/light.ts';
import { rays } from '../../kit/effects.ts';
import { lotus } from '../../kit/scene/garden.ts';
import { paving } from '../../kit/scene/ground.ts';
import { hall } from '../../kit/scene/hall.ts';
import { mist, mountains, petals, rock, tree, water } from '../../kit/scene/land.ts';
import { balustrade, redSun } from '../../kit/scene/stairs.ts';
import { box, dot, fade, group, linear, move, oval, radial } from '../../kit/svg.ts';

const { cinnabar, gold, indigo, ink, jade, moss, paper, plum, rose } = ramps;

const [width, height] = [1060, 1750];

/** Dusk behind a list: dark where its first rows lie, and glowing at the horizon, which stays free longest. */
function dusk({ mid, dark, deep }: Ramp, glow: string): string {
  const range = (seed: string, foot: number, tall: number, colour: string) =>
    move(0, foot, mountains({ seed, width, height: tall, colour, mist: mix(colour, glow, 0.55), peaks: 7, texture: 0.2 }));
  return (
    box(0, 0, width, 1400, 0, linear([deep, mix(deep, dark, 0.6), dark, mix(mid, glow, 0.4), glow])) +
    // Moonlight without its disc, and no cloud: between the cards scraps of them would show.
    dot(
      890,
      575,
      420,
      radial([
        [0, gold.light, 0.3],
        [0.35, gold.light, 0.14],
        [0.7, gold.light, 0.03],
        [1, gold.light, 0],
      ]),
    ) +
    range(`${deep} far`, 1160, 330, mix(mid, dark, 0.3)) +
    range(`${deep} near`, 1380, 330, dark)
  );
}

/** Evening falls on what stands before the dusk. */
const nightfall = ({ deep }: Ramp) =>
  box(
    0,
    900,
    width,
    height - 900,
    0,
    linear([
      [0, deep, 0],
      [0.4, deep, 0.22],
      [1, deep, 0.6],
    ]),
  );

/** The hall in which the house's heroes lodge. */
const lodging = () =>
  dusk(indigo, mix(gold.mid, rose.light, 0.5)) +
  paving(0, 1380, width, height - 1380, 'lodging') +
  carvedWay(width / 2, 1440, height, 170) +
  tree('pine', 90, 1440, 380, 'lodging') +
  tree('maple', 970, 1440, 330, 'lodging') +
  hall(width / 2, 1430, 1.3, { width: 360, depth: 130, storeys: 2, bays: 7, tiles: 'jade', name: '聚贤堂', steps: true }) +
  nightfall(indigo) +
  [300, 760].map((x) => lampPost(x, 1680, 190)).join('');

/** A pavilion by the pond behind the ladies' rooms. */
const pond = () =>
  dusk(plum, rose.light) +
  water(`M0 1330H${width}V${height}H0Z`, [0, 1330, width, height - 1330], 3, 16) +
  mist(width / 2, 1330, width * 1.6, 150, mix(plum.light, rose.light, 0.5), 0.9) +
  oval(250, 1400, 420, 80, linear([moss.mid, moss.dark])) +
  tree('plum', 530, 1400, 300, 'pond') +
  hall(280, 1410, 1.35, { width: 150, depth: 130, bays: 3, tiles: 'cinnabar', pointed: true, open: true, yaw: 24 }) +
  oval(1020, 1470, 220, 56, linear([moss.mid, moss.dark])) +
  tree('willow', 960, 1470, 440, 'pond') +
  rock(850, 1490, 100, 'pond') +
  lotus(690, 1570, 130, 'pond') +
  nightfall(plum) +
  petals(width, 1500, 26, 'pond');

/**
 * Where a hero stands while he is trained: a terrace above the mountains. Its right half lies under his values, and low screens cut
 * off the sky, so the sun has the one place where it shows whole everywhere.
 */
const terrace = () =>
  box(0, 0, 1000, 760, 0, linear([mix(jade.mid, indigo.light, 0.6), jade.light, paper.mid, paper.mid])) +
  redSun(502, 322, 40) +
  move(0, 540, mountains({ seed: 'terrace far', width: 1000, height: 260, colour: indigo.light, mist: paper.mid })) +
  move(0, 720, mountains({ seed: 'terrace', width: 1000, height: 280, colour: jade.dark, mist: paper.mid, peaks: 5 })) +
  tree('pine', 10, 760, 360, 'terrace') +
  paving(0, 750, 1000, 210, 'terrace') +
  balustrade(0, 760, 1000, 86) +
  oval(280, 880, 190, 26, ink.deep, { opacity: 0.25 });

/** Where fortune smiles: the palace of heaven above a sea of clouds, seen between curtains. Cards cover its sky. */
const heaven = () => {
  const dawn = mix(cinnabar.light, gold.light, 0.62);
  const haze = mix(dawn, paper.light, 0.5);
  const stone = mix(plum.dark, ink.light, 0.35);
  const range = (seed: string, foot: number, tall: number, colour: string, peaks: number) =>
    move(0, foot, mountains({ seed, width: 1080, height: tall, colour, mist: dawn, peaks, texture: 0.2 })) +
    mist(540, foot + 10, 1700, tall * 0.5, dawn, 0.95);
  const clouds = (top: number, bottom: number, far: number, near: number) =>
    cloudSea({ width: 1080, top, bottom, sizes: [far, near], haze, seed: `heaven ${top}` });
  return (
    box(0, 0, 1080, 1300, 0, linear([cinnabar.dark, cinnabar.mid, mix(cinnabar.mid, dawn, 0.6), dawn])) +
    fade(0.5, move(-560, -240, rays(2200, 22))) +
    range('heaven far', 1060, 420, mix(plum.mid, dawn, 0.6), 7) +
    range('heaven near', 1230, 380, mix(plum.dark, dawn, 0.5), 5) +
    box(
      0,
      1230,
      1080,
      870,
      0,
      linear([
        [0, haze, 0],
        [0.1, haze],
      ]),
    ) +
    clouds(1250, 1390, 240, 300) +
    group('translate(226 1060) scale(0.72)', cranes()) +
    palace(540, 1400, 1.25) +
    mist(540, 1560, 1240, 900, mix(gold.mid, cinnabar.light, 0.5), 0.2) +
    // The terraces' foot is lost in the haze.
    box(
      0,
      1630,
      1080,
      470,
      0,
      linear([
        [0, haze, 0],
        [0.2, haze],
      ]),
    ) +
    clouds(1625, 1730, 260, 330) +
    cliff(250, 1880, 230, -1, stone) +
    tree('pine', 150, 1660, 150, 'heaven') +
    clouds(1810, 1870, 350, 380) +
    cliff(850, 2040, 260, 1, stone) +
    tree('pine', 960, 1790, 170, 'heaven') +
    clouds(1960, 2060, 420, 480) +
    box(
      0,
      1700,
      1080,
      400,
      0,
      linear([
        [0, cinnabar.mid, 0],
        [1, cinnabar.mid, 0.3],
      ]),
    ) +
    curtain(-10, -20, 250, 2160, cinnabar, false, 0.4) +
    curtain(1090, -20, 250, 2160, cinnabar, true, 0.4) +
    petals(1080, 1900, 40, 'heaven') +
    vignette(1080, 2100, 0.42, 0)
  );
};

/** The scenes behind heroes and wives. */
export const grounds = folders({
  'def/assets/guest': {
    'bg_guest_list.jpg': [width, height, lodging],
    'bg_guest_info.jpg': [1000, 960, terrace],
  },
  'def/assets/wives': { 'bg_wives_list.jpg': [width, height, pond] },
  // Pages of two features show it, and neither waits for it.
  'def/assets/windfall': { 'bg_windfall.jpg': [1080, 2100, heaven] },
});
