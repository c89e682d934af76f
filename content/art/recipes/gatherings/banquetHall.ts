import { mix, ramps } from '../../kit/palette.ts';
import { paving } from '../../kit/scene/ground.ts';
import { column, curtain, panelling, screen } from '../../kit/scene/room.ts';
import { gilt } from '../../kit/surfaces.ts';
import { box, clip, dot, group, line, linear, move, oval, radial } from '../../kit/svg.ts';

const { cinnabar, gold, sandal } = ramps;

const wall = 540;
/** From one bay to the next: two rows of tables. */
const step = 670;
/** A bay reaches under the next one, or a hair of the dark would show between them. */
export const bayHeight = step + 10;
/** The wall and the first bay. */
export const hallHeight = wall + bayHeight;

/** The carpet between the tables, with blossoms that lie as flat as it does. */
const carpet = (width: number) => {
  const [left, right] = [540 - width / 2, 540 + width / 2];
  const blossoms = [0.125, 0.375, 0.625, 0.875].map((down) =>
    move(
      540,
      down * step,
      group(
        'scale(1 .42)',
        dot(0, 0, 104, 'none', { stroke: gold.mid, 'stroke-width': 4 }),
        dot(0, 0, 92, cinnabar.deep, { opacity: 0.4 }),
        ...[0, 45, 90, 135, 180, 225, 270, 315].map((turn) =>
          group(`rotate(${turn})`, oval(0, -50, 15, 30, gold.mid, { opacity: 0.8 })),
        ),
        dot(0, 0, 12, gold.mid),
      ),
    ),
  );
  return (
    box(left - 12, 0, width + 24, bayHeight, 0, '#1d0f0b', { opacity: 0.3 }) +
    box(left, 0, width, bayHeight, 0, linear([cinnabar.dark, mix(cinnabar.mid, cinnabar.dark, 0.4), cinnabar.dark], 0)) +
    blossoms.join('') +
    [left + 8, right - 18].map((x) => box(x, 0, 10, bayHeight, 0, gilt(0))).join('') +
    line(`M${left + 30} 0V${bayHeight}M${right - 30} 0V${bayHeight}`, gold.mid, 2, { opacity: 0.6 })
  );
};

/** A piece of the floor as long as two rows of tables, with lamplight on each of them: the next one joins it at a sill. */
export const bay = () =>
  clip(
    box(0, 0, 1080, bayHeight, 0, '#000'),
    // Eight flagstones lie between two sills.
    paving(0, -step / 2, 1080, step * 2, 'banquet', '#7a4a34', step / 8 / 0.454),
    box(0, 0, 1080, bayHeight, 0, '#2c0f0c', { opacity: 0.34 }),
    ...[170, 910].flatMap((x) =>
      [150, 485].map((y) =>
        oval(
          x,
          y,
          300,
          130,
          radial([
            [0, '#ffd78a', 0.46],
            [1, '#ffb45a', 0],
          ]),
        ),
      ),
    ),
    box(0, 0, 1080, 14, 0, linear([sandal.mid, sandal.deep])),
    box(0, 14, 1080, 2, 0, gold.dark, { opacity: 0.7 }),
    carpet(320),
  );

/** The hall of one banquet. */
export const banquetHall = () =>
  panelling(1080, wall) +
  screen(540, 130, 475, 330, 'banquet') +
  move(0, wall, bay()) +
  box(
    0,
    wall,
    1080,
    90,
    0,
    linear([
      [0, '#1d0f0b', 0.55],
      [1, '#1d0f0b', 0],
    ]),
  ) +
  curtain(-10, 84, 324, 518, cinnabar) +
  curtain(1090, 84, 324, 518, cinnabar, true) +
  [0, 1080].map((x) => column(x, 84, 580, 76)).join('');
