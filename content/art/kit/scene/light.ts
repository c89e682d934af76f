import { mix } from '../palette.ts';
import { box, dot, el, masked, oval, radial } from '../svg.ts';

const shade = '#1d0f0b';

/** The middle of a picture lies in the light, its corners in the shade. */
export const vignette = (width: number, height: number, dark = 0.5, glow = 0.1, light = '#fff1c8') =>
  box(
    0,
    0,
    width,
    height,
    0,
    radial(
      [
        [0, light, glow],
        // The light fades out before the shade begins: where both blended, a pale ring would show on dark ground.
        [0.52, light, 0],
        [0.52, shade, 0],
        // The shade begins so slowly that no ring shows on white ground.
        [0.68, shade, dark * 0.12],
        [0.84, shade, dark * 0.45],
        [1, shade, dark],
      ],
      0.5,
      0.46,
      0.76,
    ),
  );

/** A lamp, a fire, a lit window or the moon, and how far it shines. */
export type Lamp = readonly [x: number, y: number, reach: number, light?: string];
export const moonlight = '#5f7fb0';

/** Turns everything that has been drawn so far into a night scene in one colour. Only lamps and what they light keep their own. */
export function nightfall(width: number, height: number, hour: string, lamps: readonly Lamp[] = [], depth = 0.58): string {
  const spared = lamps.map(([x, y, reach]) =>
    dot(
      x,
      y,
      reach,
      radial([
        [0, '#000000', 1],
        [0.45, '#000000', 0.75],
        [1, '#000000', 0],
      ]),
    ),
  );
  const veil = box(0, 0, width, height, 0, mix('#ffffff', hour, depth));
  return (
    el(
      'g',
      { style: 'mix-blend-mode:multiply' },
      lamps.length ? masked(box(0, 0, width, height, 0, '#ffffff') + spared.join(''), veil) : veil,
    ) +
    el(
      'g',
      { style: 'mix-blend-mode:screen' },
      ...lamps.flatMap(([x, y, reach, light = '#ffa24a']) => [
        dot(
          x,
          y,
          reach,
          radial([
            [0, light, 0.42],
            [1, light, 0],
          ]),
        ),
        // What falls on the ground below it.
        oval(
          x,
          y + reach * 0.8,
          reach * 1.1,
          reach * 0.34,
          radial([
            [0, light, 0.3],
            [1, light, 0],
          ]),
        ),
      ]),
    )
  );
}
