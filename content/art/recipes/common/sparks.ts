/*
 * Draws small particle pictures as single soft or pointed shapes. Petals and leaves take a whole
 * colour ramp, lights and stars one colour, and specks also their size and opacity, so the table
 * at the end makes the variants by passing different colours.
 */
import { folders } from '../../kit/folder.ts';
import { ramps, type Ramp } from '../../kit/palette.ts';
import { dot, linear, line, oval, path, radial } from '../../kit/svg.ts';

/** What particle effects let fly: petals, points of light, four-pointed stars. */

const petal = ({ light, mid, dark }: Ramp) =>
  path('M4 24C8 10 26 4 44 12C40 30 22 42 4 24Z', linear([light, mid], 40), { stroke: dark, 'stroke-width': 1.2 }) +
  line('M9 24C20 20 31 16 40 14', dark, 0.9, { opacity: 0.4 });

/**
 * White at the centre, full colour a quarter of the way out at 6 units, and clear at 24. That is
 * the edge of the 48 wide picture, so the light is not cut off.
 */
const glow = (colour: string) =>
  dot(
    24,
    24,
    24,
    radial([
      [0, '#ffffff', 1],
      [0.25, colour, 0.8],
      [1, colour, 0],
    ]),
  );

/**
 * The halo ends at 15 units while the points reach the picture's edges. Control points close to
 * the centre, such as (25.5, 22.5), keep the rays thin.
 */
const star = (colour: string) =>
  dot(
    24,
    24,
    15,
    radial([
      [0, colour, 0.8],
      [1, colour, 0],
    ]),
  ) + path('M24 0Q25.5 22.5 48 24Q25.5 25.5 24 48Q22.5 25.5 0 24Q22.5 22.5 24 0Z', '#fffbe0');

const leaf = ({ light, mid, dark }: Ramp) =>
  path('M6 34C4 18 18 6 42 8C40 30 26 42 6 34Z', linear([light, mid], 50), { stroke: dark, 'stroke-width': 1.4 }) +
  line('M2 40C14 30 26 20 38 12M16 29L17 19M24 23L34 24', dark, 1.3, { opacity: 0.6 });

/** Soft, and thinner than it is long when it flies. */
const speck = (width: number, height: number, colour: string, opacity: number) =>
  oval(
    width / 2,
    height / 2,
    width / 2,
    height / 2,
    radial([
      [0, colour, opacity],
      [0.4, colour, opacity * 0.75],
      [1, colour, 0],
    ]),
  );

const { rose, gold, jade, cinnabar } = ramps;

/**
 * The leaf spreads the gold ramp first, so the `mid` and `dark` after it win.
 */
export const sparks = folders({
  'def/particles': {
    'petal_red.png': [48, 48, () => petal(rose)],
    'petal_yellow.png': [48, 48, () => petal(gold)],
    'leaf.png': [48, 48, () => leaf({ ...gold, mid: cinnabar.light, dark: gold.deep })],
    'snow.png': [24, 24, () => speck(24, 24, '#ffffff', 1)],
    'rain.png': [40, 150, () => line('M33 4L7 146', '#e9f3f6', 3, { opacity: 0.55 })],
    'sand.png': [150, 14, () => speck(150, 14, '#f3dca6', 0.9)],
    'mist.png': [560, 150, () => speck(560, 150, '#ffffff', 0.75)],
    'light_gold.png': [48, 48, () => glow(gold.mid)],
    'light_green.png': [48, 48, () => glow(jade.mid)],
    'light_pink.png': [48, 48, () => glow(rose.mid)],
    'star_gold.png': [48, 48, () => star(gold.mid)],
    'star_green.png': [48, 48, () => star(jade.mid)],
    'star_pink.png': [48, 48, () => star(rose.mid)],
  },
});
