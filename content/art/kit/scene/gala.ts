import { sweep } from '../brush.ts';
import { rays } from '../effects.ts';
import { gilded } from '../lettering.ts';
import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { gilt } from '../surfaces.ts';
import { blur, box, dot, fade, linear, move, n, oval, path, radial } from '../svg.ts';
import { bloomingTree, bough, lotus } from './garden.ts';
import { hall, lantern } from './hall.ts';
import { cloud, mist, mountains, petals, tree, water } from './land.ts';
import { vignette } from './light.ts';
import { junk } from './masonry.ts';
import { moonGate } from './openings.ts';
import { curtain } from './room.ts';
import { redSun } from './stairs.ts';
import { heap } from './wilds.ts';

const { gold, rose } = ramps;

/** The palace or a pagoda in the clouds, a garden gate, blossom, lotus, the sun over the sea, mountains under the moon, or rising lanterns. */
export type View = 'palace' | 'pagoda' | 'gate' | 'blossom' | 'lotus' | 'sea' | 'moon' | 'lanterns';

export interface Gala {
  tone: RampName;
  words?: string;
  /** What stands behind. */
  view: View;
  seed: string;
  /** Where the round stage for people and prizes stands; none if left out. */
  stage?: number;
  curtains?: boolean;
}

/** A low round stage with a gold rim. */
export const stageOf = (x: number, y: number, width: number, tone: RampName) => {
  const ramp = ramps[tone];
  const r = width / 2;
  return move(
    x,
    y,
    oval(0, 62, r * 1.06, r * 0.24, '#1d0f0b', { opacity: 0.4 }),
    path(
      `M${n(-r)} 0V44Q${n(-r)} ${n(r * 0.22 + 44)} 0 ${n(r * 0.22 + 44)}Q${n(r)} ${n(r * 0.22 + 44)} ${n(r)} 44V0Z`,
      linear([ramp.deep, ramp.mid, ramp.deep], 0),
      { stroke: gold.deep, 'stroke-width': 4 },
    ),
    oval(0, 0, r, r * 0.22, linear([lighten(ramp.mid, 0.35), ramp.mid]), { stroke: gold.deep, 'stroke-width': 8 }),
    oval(0, 0, r, r * 0.22, 'none', { stroke: gilt(0), 'stroke-width': 5 }),
    oval(0, 0, r * 0.8, r * 0.17, 'none', { stroke: gold.light, 'stroke-width': 2.4, opacity: 0.7 }),
  );
};

/** The setting of gifts and events: silk colours, light from behind, and room in the middle for whoever is announced. */
export function gala(width: number, height: number, { tone, words, view, seed, stage, curtains = true }: Gala): string {
  const ramp = ramps[tone];
  const [warm, far] = [mix(ramp.mid, '#f7dfa6', 0.55), mix(ramp.mid, '#f3d9a8', 0.35)];
  const middle = height * 0.42;
  const night = view === 'moon' || view === 'lanterns';
  const size = Math.min(width / 760, height / 720);
  /** Clouds about the foot of what floats in them. */
  const bank = (y: number) =>
    mist(width / 2, y + 70 * size, width * 1.4, 130 * size, warm, 0.9) +
    [-400, 130, -140].map((x, i) => cloud(width / 2 + x * size, y + (i * 14 - 30) * size, 310 * size, '#fff3df', 1)).join('');
  const range = (colour: string) =>
    move(0, height * 0.5, mountains({ seed, width, height: height * 0.2, colour, mist: warm, peaks: 7, texture: 0.16 }));
  const behind: Readonly<Record<View, () => string>> = {
    palace: () =>
      range(mix(ramp.dark, warm, 0.3)) +
      hall(width / 2, height * 0.58, size, {
        width: 360,
        depth: 130,
        storeys: 2,
        bays: 7,
        tiles: 'gold',
        roofRise: 76,
        base: 0,
        aloft: true,
      }) +
      bank(height * 0.58),
    pagoda: () =>
      range(mix(ramp.dark, warm, 0.3)) +
      heap(width / 2, height * 0.64, width * 0.62, height * 0.13, mix(ramp.mid, ramps.moss.mid, 0.4), ramp.dark) +
      hall(width / 2, height * 0.555, size * 1.25, {
        width: 130,
        depth: 110,
        storeys: 5,
        walls: 50,
        bays: 3,
        pointed: true,
        tiles: 'gold',
        roofRise: 56,
        base: 0,
        aloft: true,
      }) +
      tree('pine', width * 0.3, height * 0.6, height * 0.17, seed) +
      tree('pine', width * 0.71, height * 0.605, height * 0.15, `${seed} b`) +
      bank(height * 0.61),
    blossom: () =>
      range(mix(ramp.dark, warm, 0.4)) +
      hall(width / 2, height * 0.585, size * 1.1, {
        width: 150,
        depth: 130,
        bays: 3,
        pointed: true,
        tiles: 'jade',
        roofRise: 70,
        base: 0,
        aloft: true,
      }) +
      bloomingTree(width * 0.24, height * 0.61, height * 0.28, seed) +
      bloomingTree(width * 0.77, height * 0.61, height * 0.28, `${seed} b`) +
      bank(height * 0.6),
    lotus: () =>
      dot(
        width / 2,
        middle,
        width * 0.33,
        radial([
          [0, '#fffaf0', 0.95],
          [0.86, mix(warm, '#fffaf0', 0.5), 0.9],
          [1, gold.mid, 0.9],
        ]),
      ) +
      lotus(width * 0.5, height * 0.57, width * 0.66, seed) +
      lotus(width * 0.26, height * 0.61, width * 0.36, `${seed} b`) +
      lotus(width * 0.76, height * 0.61, width * 0.36, `${seed} c`) +
      bank(height * 0.62),
    sea: () =>
      redSun(width / 2, height * 0.35, width * 0.17) +
      move(
        0,
        height * 0.53,
        mountains({ seed, width, height: height * 0.1, colour: mix(ramp.dark, warm, 0.45), mist: warm, peaks: 9, texture: 0.16 }),
      ) +
      water(`M0 ${n(height * 0.52)}H${width}V${n(height * 0.72)}H0Z`, [0, height * 0.52, width, height * 0.2], 4, 0) +
      mist(width / 2, height * 0.52, width * 1.5, height * 0.05, warm, 0.9) +
      junk(width * 0.36, height * 0.6, width * 0.34) +
      junk(width * 0.72, height * 0.56, width * 0.18) +
      bank(height * 0.63),
    lanterns: () =>
      move(
        0,
        height * 0.6,
        mountains({
          seed,
          width,
          height: height * 0.16,
          colour: mix(ramp.dark, ramp.deep, 0.4),
          mist: far,
          peaks: 7,
          texture: 0.16,
        }),
      ) +
      [
        [0.3, 0.5, 40],
        [0.64, 0.47, 46],
        [0.47, 0.43, 54],
        [0.71, 0.36, 60],
        [0.28, 0.35, 66],
        [0.54, 0.29, 84],
        [0.39, 0.24, 44],
        [0.68, 0.23, 40],
      ]
        .map(([x, y, wide]) => lantern(x! * width, y! * height, (wide! * width) / 1080))
        .join(''),
    gate: () => moonGate(width / 2, middle, width * 0.36, { seed, trees: ['plum', 'bamboo'] }),
    moon: () =>
      // The moon stands partly behind the mountains, whose lower ends fade into mist.
      dot(
        width / 2,
        middle,
        width * 0.3,
        linear([
          [0.6, '#fff6dc', 1],
          [0.88, '#fff6dc', 0],
        ]),
      ) +
      dot(
        width / 2,
        middle,
        width * 0.5,
        radial([
          [0.5, '#fff3d0', 0.5],
          [1, '#fff3d0', 0],
        ]),
      ) +
      move(
        0,
        height * 0.6,
        mountains({
          seed,
          width,
          height: height * 0.1,
          colour: mix(ramp.dark, ramp.deep, 0.4),
          mist: far,
          peaks: 7,
          texture: 0.16,
        }),
      ),
  };
  const light = Math.hypot(width, height);
  return (
    box(
      0,
      0,
      width,
      height,
      0,
      linear(
        night
          ? [ramp.deep, mix(ramp.dark, ramp.deep, 0.5), ramp.dark, far]
          : [ramp.dark, ramp.mid, warm, mix(warm, ramp.mid, 0.5)],
      ),
    ) +
    fade(night ? 0.35 : 0.8, move((width - light) / 2, middle - light / 2, rays(light, 22))) +
    behind[view]() +
    [
      [-0.08, 0.24, 0.36],
      [0.72, 0.19, 0.38],
      [-0.1, 0.6, 0.4],
      [0.74, 0.63, 0.4],
    ]
      .map(([x, y, w]) => cloud(x! * width, y! * height, w! * width, '#fff3df', night ? 0.4 : 0.8))
      .join('') +
    // The curtains hang down to the floor and are darker there.
    (curtains
      ? curtain(-10, -20, width * 0.24, height * 1.05, ramp, false, 0.37) +
        curtain(width + 10, -20, width * 0.24, height * 1.05, ramp, true, 0.37)
      : '') +
    box(
      0,
      height * 0.7,
      width,
      height * 0.3,
      0,
      linear([
        [0, ramp.deep, 0],
        [0.5, ramp.deep, 0.85],
        [1, mix(ramp.deep, '#120a08', 0.4), 0.98],
      ]),
    ) +
    (stage ? stageOf(width / 2, stage, width * 0.86, tone) : '') +
    (curtains
      ? [0.25, 0.75].map((k) => lantern(width * k, 20, width * 0.075)).join('')
      : bough({
          spine: [
            [width + 20, height * 0.1],
            [width * 0.86, height * 0.12],
            [width * 0.76, height * 0.09],
            [width * 0.66, height * 0.12],
          ],
          width: width * 0.02,
          seed,
          tone: rose,
          flowers: 34,
        })) +
    petals(width, height * 0.8, 30, seed) +
    (words
      ? blur(14, fade(0.5, move(width * 0.14, height * 0.055, sweep(width * 0.72, height * 0.105, ramp.deep, seed)))) +
        move(width * 0.14, height * 0.05, sweep(width * 0.72, height * 0.1, ramp.deep, seed)) +
        gilded(words, width / 2, height * 0.1, Math.min(width * 0.135, (width * 0.62) / [...words].length), {
          spacing: width * 0.008,
        })
      : '') +
    vignette(width, height, 0.42, 0)
  );
}
