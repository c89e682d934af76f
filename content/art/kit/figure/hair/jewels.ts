import { ramps, type Ramp } from '../../palette.ts';
import { dot, group, line, linear, move, n, path, radial } from '../../svg.ts';
import { gilt, giltEdge, golden } from '../line.ts';

const { gold } = ramps;

export const blossom = (x: number, y: number, size: number, { light, mid, dark }: Ramp, petals = 5): string =>
  move(
    x,
    y,
    Array.from({ length: petals }, (_, i) =>
      group(
        `rotate(${(i * 360) / petals})`,
        path(
          `M0 0C${n(-size * 0.75)} ${n(-size * 0.35)} ${n(-size * 0.55)} ${n(-size * 1.1)} 0 ${n(-size * 0.95)}C${n(size * 0.55)} ${n(-size * 1.1)} ${n(size * 0.75)} ${n(-size * 0.35)} 0 0Z`,
          radial(
            [
              [0, mid],
              [1, light],
            ],
            0.5,
            1,
            1,
          ),
          { stroke: dark, 'stroke-width': Math.max(0.5, size * 0.07) },
        ),
      ),
    ).join(''),
    dot(0, 0, size * 0.22, gold.mid, { stroke: gold.deep, 'stroke-width': 0.6 }),
  );

export const gem = (x: number, y: number, r: number, { light, mid, dark }: Ramp) =>
  dot(x, y, r, radial([light, mid, dark], 0.35, 0.3, 0.8), { ...giltEdge, 'stroke-width': 1 });

export const pearl = (x: number, y: number, r: number) =>
  dot(x, y, r, radial(['#ffffff', '#f6ead2', '#c9b48c'], 0.35, 0.3, 0.85), { stroke: gold.dark, 'stroke-width': 0.6 });

/** Strings of beads that sway against the lean of the head. */
export const beads = (x: number, y: number, length: number, lean: number, jewel: Ramp) =>
  line(`M${n(x)} ${n(y)}L${n(x + lean)} ${n(y + length)}`, gold.mid, 1) +
  [0.3, 0.62, 1].map((t) => (t === 1 ? gem(x + lean, y + length, 2.6, jewel) : pearl(x + lean * t, y + length * t, 2))).join('');

/** A swaying hairpin: a gold head with strings of beads. */
export const pin = (x: number, y: number, lean: number, jewel: Ramp, strings = 2): string =>
  move(
    x,
    y,
    Array.from({ length: strings }, (_, i) => beads((i - (strings - 1) / 2) * 7, 6, 27, lean * 2, jewel)).join(''),
    golden('M-11 2Q-8 -9 0 -5Q8 -9 11 2Q6 9 0 6Q-6 9 -11 2Z'),
    gem(0, 0, 3.2, jewel),
  );

/** A long plain pin through a knot of hair. */
export const needle = (x: number, y: number, length: number, turn: number, jewel: Ramp) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    line(`M${-length / 2} 0H${length / 2}`, gold.deep, 5),
    line(`M${-length / 2} 0H${length / 2}`, gold.mid, 3),
    line(`M${-length / 2} -0.6H${length / 2}`, gold.light, 1),
    gem(length / 2 + 2, 0, 4.6, jewel),
  );

export const comb = (x: number, y: number, wide: number, jewel: Ramp) =>
  move(
    x,
    y,
    golden(`M${-wide} 6Q0 ${n(-wide * 0.75)} ${wide} 6L${n(wide * 0.66)} 12Q0 ${n(-wide * 0.1)} ${n(-wide * 0.66)} 12Z`),
    gem(0, -1, wide * 0.2, jewel),
    pearl(-wide * 0.5, 2, wide * 0.1),
    pearl(wide * 0.5, 2, wide * 0.1),
  );

/** A bird of gold seen from the front, its tail spread upwards. */
export const phoenix = (x: number, y: number, scale: number, jewel: Ramp) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    [-3, -2, -1, 0, 1, 2, 3]
      .map((i) => group(`rotate(${i * 19})`, golden('M0 -8C-7 -30 -5 -46 0 -56C5 -46 7 -30 0 -8Z', 60), gem(0, -44, 2.7, jewel)))
      .join(''),
    golden('M-24 -6C-16 -20 -8 -14 0 -6C8 -14 16 -20 24 -6C14 2 8 8 0 14C-8 8 -14 2 -24 -6Z'),
    path('M-4 -16Q0 -26 4 -16L2 -4H-2Z', gilt(), giltEdge),
    path('M-1.6 -15L0 -10L1.6 -15Z', linear([ramps.cinnabar.mid, ramps.cinnabar.dark])),
  );
