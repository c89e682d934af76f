import { lighten, mix, ramps, type RampName } from './palette.ts';
import { gilt, notched } from './surfaces.ts';
import { blur, box, clip, dot, fade, group, line, linear, mirror, move, n, path, radial, shadow } from './svg.ts';

const { gold, cinnabar } = ramps;

/** Two curls of cloud, drawn tone on tone at the ends of a button. */
const curl = 'M0 0C14 -16 34 -8 28 6C24 16 10 12 14 4M-4 8C-22 10 -24 -10 -8 -10M-4 8H34';

/** A lacquer button that fills its picture, shadow included; the client writes the label. */
export function skin(width: number, height: number, tone: RampName, lit = true): string {
  const ramp = ramps[tone];
  const [w, h] = [width - 10, height - 14];
  const bite = Math.min(16, h * 0.2);
  const rim = notched(5, 2, w, h, bite);
  const field = notched(12, 9, w - 14, h - 14, bite * 0.8);
  const curls = fade(
    0.34,
    ...[1, -1].map((side) =>
      move(
        width / 2 + side * (w / 2 - h * 0.55),
        2 + h * 0.52,
        side > 0
          ? mirror(group(`scale(${n(h / 96)})`, line(curl, ramp.light, 3.4)))
          : group(`scale(${n(h / 96)})`, line(curl, ramp.light, 3.4)),
      ),
    ),
  );
  return shadow(
    3,
    path(rim, gold.deep, { transform: 'translate(0 5)' }),
    path(rim, gilt(82), { stroke: gold.deep, 'stroke-width': 2 }),
    path(
      field,
      linear(
        lit
          ? [
              [0, lighten(ramp.mid, 0.3)],
              [0.42, ramp.mid],
              [1, mix(ramp.mid, ramp.dark, 0.85)],
            ]
          : [
              [0, ramp.deep],
              [1, ramp.dark],
            ],
      ),
      { stroke: ramp.deep, 'stroke-width': 2.2 },
    ),
    clip(
      path(field, '#000'),
      curls,
      // The gloss is a straight band, because a curved one would look broken when the button is stretched.
      box(
        0,
        0,
        width,
        h * 0.36,
        0,
        linear([
          [0, '#ffffff', lit ? 0.34 : 0.1],
          [1, '#ffffff', lit ? 0.08 : 0],
        ]),
      ),
      blur(2.6, line(field, ramp.deep, 5, { opacity: 0.55 })),
    ),
    line(notched(16, 13, w - 22, h - 22, bite * 0.7), gold.light, 1.1, { opacity: lit ? 0.45 : 0.2 }),
  );
}

/**
 * Draws the states of a button one below another. Each keeps a little distance from the next one, because browsers read some pixels
 * beyond a state when they scale it.
 */
export const stacked = (height: number, ...states: readonly string[]) => {
  const cell = box(0, 0, 2000, height - 2, 0, '#fff');
  return states.map((state, i) => move(0, i * height, clip(cell, state))).join('');
};

/** A round gold-rimmed knob with a sign cut into its lacquer; `sign` is drawn around (0, 0) in a circle of radius 100. */
export function knob(width: number, height: number, tone: RampName, sign: string): string {
  const ramp = ramps[tone];
  const r = Math.min(width, height) / 2 - 4;
  return move(
    width / 2,
    height / 2 - 1,
    shadow(
      Math.max(1.2, r * 0.05),
      dot(0, 0, r, gilt(60), { stroke: gold.deep, 'stroke-width': Math.max(1.4, r * 0.05) }),
      dot(
        0,
        0,
        r * 0.8,
        radial(
          [
            [0, lighten(ramp.mid, 0.3)],
            [0.55, ramp.mid],
            [1, ramp.deep],
          ],
          0.38,
          0.28,
          0.85,
        ),
        { stroke: gold.deep, 'stroke-width': Math.max(1.2, r * 0.04) },
      ),
    ),
    dot(0, 0, r * 0.68, 'none', { stroke: gold.light, 'stroke-width': Math.max(0.8, r * 0.018), opacity: 0.5 }),
    group(`scale(${n(r / 100)})`, sign),
  );
}

const bar = (d: string, width: number) => line(d, cinnabar.deep, width + 10, { opacity: 0.75 }) + line(d, '#fff3cf', width);
export const cross = bar('M-27 -27L27 27M27 -27L-27 27', 17);
export const plus = bar('M-32 0H32M0 -32V32', 18);
export const minus = bar('M-32 0H32', 18);
