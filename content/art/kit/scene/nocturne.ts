import { mix, ramps, type RampName } from '../palette.ts';
import { dot, group, move, oval, path, radial, silhouette, sink } from '../svg.ts';
import { hall } from './hall.ts';
import { cloud, mountains, tree } from './land.ts';
import { junk } from './masonry.ts';

const { gold } = ramps;

/** Width and height that the scene is drawn for. */
export const nocturneSize = [1080, 760] as const;

/** Flying geese in a quiet colour: rows may cover them, and bright pieces between the rows would distract. */
const geese = (colour: string): string =>
  [
    [300, 184, 1],
    [250, 212, 0.8],
    [346, 218, 0.8],
    [204, 234, 0.64],
  ]
    .map(([x, y, size]) =>
      group(`translate(${x} ${y}) scale(${size})`, path('M-24 -8Q-8 -10 0 0Q8 -14 26 -16Q10 -6 2 6Q-8 -4 -24 -8Z', colour)),
    )
    .join('');

/** A lake by moonlight, woven tone on tone into dark silk. Light texts may lie on any part of it. */
export function nocturne(tone: RampName): string {
  const [width, height] = nocturneSize;
  const { light, mid, dark, deep } = ramps[tone];
  const [haze, shade] = [mix(mid, dark, 0.45), mix(deep, '#120a08', 0.3)];
  const ripples = [
    [720, 560, 150],
    [750, 582, 110],
    [700, 604, 170],
    [770, 628, 80],
    [726, 654, 120],
    [400, 600, 90],
    [470, 660, 130],
  ].map(
    ([x = 0, y = 0, long = 0]) => `M${x} ${y}Q${x + long * 0.6} ${y - 5} ${x + long} ${y}Q${x + long * 0.4} ${y + 5} ${x} ${y}Z`,
  );
  return sink(
    height - 90,
    height,
    width,
    0,
    // Moonlight without the moon itself, of which only pieces would show between the rows.
    dot(
      790,
      220,
      220,
      radial([
        [0, light, 0.4],
        [1, light, 0],
      ]),
    ),
    cloud(620, 236, 230, haze, 0.9),
    cloud(60, 250, 190, haze, 0.5),
    geese(mix(mid, dark, 0.3)),
    oval(
      width / 2,
      560,
      760,
      170,
      radial([
        [0, mid, 0.7],
        [1, mid, 0],
      ]),
    ),
    move(
      0,
      500,
      mountains({ seed: 'lake far', width, height: 230, colour: mix(mid, dark, 0.2), mist: haze, peaks: 7, texture: 0.14 }),
    ),
    move(0, 545, mountains({ seed: 'lake near', width, height: 150, colour: dark, mist: haze, peaks: 5, texture: 0.14 })),
    path(ripples.join(''), gold.light, { opacity: 0.3 }),
    silhouette(shade, junk(570, 616, 130)),
    path(`M0 596Q130 570 290 612Q350 640 420 700L440 ${height}H0ZM${width} 640Q980 640 900 ${height}H${width}Z`, shade),
    silhouette(
      shade,
      hall(220, 612, 0.9, { width: 130, depth: 90, storeys: 3, pointed: true, bays: 3, yaw: 20, roofRise: 44, walls: 46 }),
      tree('pine', 60, 620, 300, 'lake'),
      tree('willow', 1020, 690, 300, 'lake'),
    ),
    [0, 1, 2]
      .map((storey) => dot(222, 574 - storey * 62, 16, radial([gold.light, [0.4, gold.mid, 0.7], [1, gold.mid, 0]])))
      .join(''),
  );
}
