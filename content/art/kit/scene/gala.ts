import { sweep } from '../brush.ts';
import { rays } from '../effects.ts';
import { gilded } from '../lettering.ts';
import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { gilt } from '../surfaces.ts';
import { blur, box, dot, fade, linear, move, n, oval, path, radial } from '../svg.ts';
import { bough } from './garden.ts';
import { hall, lantern } from './hall.ts';
import { cloud, mist, mountains, petals } from './land.ts';
import { vignette } from './light.ts';
import { moonGate } from './openings.ts';
import { curtain } from './room.ts';

const { gold, rose } = ramps;

export interface Gala {
  tone: RampName;
  words?: string;
  /** What stands behind: the palace in the clouds, a garden gate, or mountains under the moon. */
  view: 'palace' | 'gate' | 'moon';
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
  const night = view === 'moon';
  const size = Math.min(width / 760, height / 720);
  const behind = {
    palace: () =>
      move(
        0,
        height * 0.5,
        mountains({ seed, width, height: height * 0.2, colour: mix(ramp.dark, warm, 0.3), mist: warm, peaks: 7, texture: 0.16 }),
      ) +
      hall(width / 2, height * 0.58, size, { width: 360, depth: 130, storeys: 2, bays: 7, tiles: 'gold', roofRise: 76 }) +
      mist(width / 2, height * 0.58 + 70 * size, width * 1.4, 130 * size, warm, 0.9) +
      [-330, 70, -140]
        .map((x, i) => cloud(width / 2 + x * size, height * 0.58 + (i * 9 - 24) * size, 290 * size, '#fff3df', 1))
        .join(''),
    gate: () => moonGate(width / 2, middle, width * 0.36, { seed, trees: ['plum', 'bamboo'] }),
    moon: () =>
      // It goes down behind the mountains, whose feet are mist.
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
          height: height * 0.22,
          colour: mix(ramp.dark, ramp.deep, 0.4),
          mist: far,
          peaks: 7,
          texture: 0.16,
        }),
      ),
  }[view];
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
    behind() +
    [
      [-0.08, 0.24, 0.36],
      [0.72, 0.19, 0.38],
      [-0.1, 0.6, 0.4],
      [0.74, 0.63, 0.4],
    ]
      .map(([x, y, w]) => cloud(x! * width, y! * height, w! * width, '#fff3df', night ? 0.4 : 0.8))
      .join('') +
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
      ? curtain(-10, -20, width * 0.24, height * 0.62, ramp) + curtain(width + 10, -20, width * 0.24, height * 0.62, ramp, true)
      : '') +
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
