/*
 * Draws a two-state checkbox and a festive banner for a notice, both as SVG markup. The banner is
 * built by fair, which stacks sky, hills, fireworks, houses and lanterns, clips them to a notched
 * shape and then strokes that same shape as a frame. Widths mostly scale with the banner, but
 * several heights are fixed for its 411 units.
 */
import { stacked } from '../../kit/buttons.ts';
import { Chance } from '../../kit/chance.ts';
import { glint } from '../../kit/effects.ts';
import { folders } from '../../kit/folder.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { inlay } from '../../kit/panels.ts';
import { hall, lantern } from '../../kit/scene/hall.ts';
import { mist, mountains } from '../../kit/scene/land.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, line, linear, move, n, path, radial } from '../../kit/svg.ts';

const { cinnabar, gold, indigo, jade } = ramps;

/**
 * The dark stroke of 12 lies under the light one of 7, which leaves a rim of 2.5 on each side.
 */
const tick = line('M13 26L22 35L38 15', jade.deep, 12) + line('M13 26L22 35L38 15', jade.light, 7);

function firework(x: number, y: number, size: number, colour: string): string {
  // The colour is the seed, so two bursts of one colour would have the same pattern whatever their
  // place and size.
  const chance = new Chance(colour);
  // Twenty sparks at steps of 18 degrees make one full turn.
  const sparks = Array.from({ length: 20 }, (_, i) => {
    const [angle, way] = [(i / 10) * Math.PI, size * chance.between(0.75, 1)];
    // Gives a point at a share of the spark's length, lowered by a part of the burst's size.
    const at = (share: number, fall: number) =>
      `${n(share * way * Math.cos(angle))} ${n(share * way * Math.sin(angle) + fall * size)}`;
    // The curve sets out straight and droops at its end. With size 100, angle 0 and length 80 it
    // goes from 24, 0 by way of 60, 0 to 80, 12. The bright dot works out that end point again, so
    // both need the same 0.12.
    return (
      line(`M${at(0.3, 0)}Q${at(0.75, 0)} ${at(1, 0.12)}`, colour, 2.6, { opacity: 0.9 }) +
      move(way * Math.cos(angle), way * Math.sin(angle) + 0.12 * size, dot(0, 0, 3, '#fffbe6'))
    );
  });
  const glow = radial([
    [0, colour, 0.5],
    [1, colour, 0],
  ]);
  return move(x, y, dot(0, 0, size * 1.4, glow), ...sparks, move(-size * 0.3, -size * 0.3, glint(size * 0.6)));
}

/** The lantern fair: the old street under fireworks. */
function fair(width: number, height: number): string {
  const field = notched(6, 6, width - 12, height - 12, 18);
  const ridge = { seed: 'fair', width, height: 130, colour: mix(indigo.deep, indigo.dark, 0.4), mist: '#54566b' };
  // The larger golden hall in the middle comes last so that it overlaps its neighbours.
  const houses = (
    [
      [0.06, 0.9, 'ink'],
      [0.94, 0.9, 'ink'],
      [0.25, 1, 'indigo'],
      [0.75, 1, 'jade'],
      [0.5, 1.25, 'gold'],
    ] as const
  ).map(([x, size, tiles]) =>
    hall(x * width, height - 42, size, {
      width: tiles === 'gold' ? 130 : 118,
      depth: 56,
      storeys: tiles === 'gold' ? 2 : 1,
      bays: 3,
      tiles,
      walls: 44,
      base: 6,
      steps: false,
      roofRise: 40,
    }),
  );
  // These heights follow the cord drawn below, whose curve is 14 + 120 * x * (1 - x): each lantern
  // is placed 12 under it, the middle one at 56. Cord and lanterns must change together.
  const lanterns = Array.from({ length: 9 }, (_, i) => {
    const x = (i + 0.5) / 9;
    return lantern(x * width, 26 + 120 * x * (1 - x), 32);
  });
  // The frame is stroked outside the clip, which would otherwise cut away the outer half of its
  // lines.
  return (
    clip(
      path(field, '#000'),
      box(0, 0, width, height, 0, linear([indigo.deep, indigo.dark, mix(indigo.dark, cinnabar.dark, 0.5)])) +
        move(0, 290, mountains({ ...ridge, peaks: 7, texture: 0.1 })) +
        firework(width * 0.17, 142, 78, '#ffd36b') +
        firework(width * 0.81, 130, 92, '#ff9a7a') +
        firework(width * 0.34, 104, 46, '#9fe0c8') +
        mist(width / 2, height * 0.74, width * 1.4, 150, '#ffcf8a', 0.5) +
        houses.join('') +
        mist(width / 2, height, width * 1.5, 80, '#ffb45a', 0.55) +
        line(`M0 14Q${width / 2} 74 ${width} 14`, gold.dark, 2.4) +
        lanterns.join(''),
    ) +
    line(field, gold.deep, 9) +
    line(field, gilt(70), 5)
  );
}

export const notices = folders({
  'def/assets/world/setting': {
    'cb_setting.png': [50, 100, () => stacked(50, inlay(50, 50, 'indigo', 6), inlay(50, 50, 'indigo', 6) + tick)],
  },
  // By the number that a notice gives its picture.
  'festival/zhs': { 'bg_notice_festival_1.png': [860, 411, () => fair(860, 411)] },
});
