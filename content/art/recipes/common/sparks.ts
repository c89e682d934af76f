import { folders } from '../../kit/folder.ts';
import { ramps, type Ramp } from '../../kit/palette.ts';
import { dot, linear, line, path, radial } from '../../kit/svg.ts';

/** What particle effects let fly: petals, points of light, four-pointed stars. */

const petal = ({ light, mid, dark }: Ramp) =>
  path('M4 24C8 10 26 4 44 12C40 30 22 42 4 24Z', linear([light, mid], 40), { stroke: dark, 'stroke-width': 1.2 }) +
  line('M9 24C20 20 31 16 40 14', dark, 0.9, { opacity: 0.4 });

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

const { rose, gold, jade } = ramps;

export const sparks = folders({
  'def/particles': {
    'petal_red.png': [48, 48, () => petal(rose)],
    'petal_yellow.png': [48, 48, () => petal(gold)],
    'light_gold.png': [48, 48, () => glow(gold.mid)],
    'light_green.png': [48, 48, () => glow(jade.mid)],
    'light_pink.png': [48, 48, () => glow(rose.mid)],
    'star_gold.png': [48, 48, () => star(gold.mid)],
    'star_green.png': [48, 48, () => star(jade.mid)],
    'star_pink.png': [48, 48, () => star(rose.mid)],
  },
});
