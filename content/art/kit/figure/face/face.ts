import { mix } from '../../palette.ts';
import { blur, clip, fade, group, line, linear, move, n, oval, path, radial } from '../../svg.ts';
import { both, brush } from '../line.ts';
import { beard, type Beard } from './beards.ts';
import { brow, type Brows } from './brows.ts';
import { eye, type Eyes } from './eyes.ts';
import { mark, type Mark } from './marks.ts';
import { mouth, type Mood } from './mouths.ts';

export type Shape = 'oval' | 'round' | 'long' | 'square' | 'heart' | 'lean';
export type Nose = 'straight' | 'broad' | 'hooked' | 'small';

/**
 * Heads are drawn around (0, 0): chin at y = 60, crown of the skull at y = -64, ears at x = 43.
 * The features slide sideways by `turn`, which is enough to make a flat face look at someone.
 */
export interface FaceTraits {
  woman: boolean;
  child: boolean;
  /** -1 looks to the left of the picture, 1 to the right. */
  turn: number;
  /** 0 fair, 1 weathered. */
  tan: number;
  /** Paint instead of skin, for the stage faces of bosses. */
  complexion?: string;
  age: number;
  shape: Shape;
  eyes: Eyes;
  /** Where the eyes turn, whatever the head does: -1 to the left of the picture, 1 to the right. */
  glance?: number;
  iris: string;
  brows: Brows;
  nose: Nose;
  mood: Mood;
  beard: Beard;
  mark: Mark;
  hairColour: string;
  /** Small departures from the ideal face, each about -1 to 1. */
  look: Look;
}

export interface Look {
  eyes: number;
  apart: number;
  jaw: number;
  brows: number;
  mouth: number;
}

export const skinOf = ({ woman, child, tan, complexion }: Pick<FaceTraits, 'woman' | 'child' | 'tan' | 'complexion'>) =>
  complexion ?? mix(woman || child ? '#ffeedd' : '#fce3c9', '#cf8f60', tan * 0.75);

type Outline = readonly [cheek: number, jaw: number, chin: number, low: number];

/** How far cheekbone, jaw and chin pull the outline from the middle, and the height of the chin. */
const women: Record<Shape, Outline> = {
  oval: [42, 36, 12, 58],
  round: [50, 43, 15, 55],
  long: [40, 34, 12, 62],
  square: [42, 45, 21, 56],
  heart: [46, 31, 7, 58],
  lean: [37, 30, 10, 61],
};
const men: Record<Shape, Outline> = {
  oval: [44, 42, 18, 60],
  round: [51, 49, 22, 57],
  long: [41, 39, 18, 65],
  square: [45, 50, 29, 60],
  heart: [46, 39, 15, 61],
  lean: [40, 37, 15, 64],
};

function outline({ woman, child, shape, look }: FaceTraits, x: number): string {
  if (child) return `M-45 -6C-49 26 -30 53 ${n(x - 3)} 56C34 54 49 26 45 -6C44 -70 -44 -70 -45 -6Z`;
  const [c, jaw, h, low] = (woman ? women : men)[shape];
  const k = jaw + look.jaw * 1.8;
  return `M-42 -12C${-c} 14 ${n(x - k)} 38 ${n(x - h)} ${low - 5}Q${n(x)} ${low + 3} ${n(x + h)} ${low - 5}C${n(x + k)} 38 ${c} 14 42 -12C40 -74 -40 -74 -42 -12Z`;
}

const womanly: Record<Exclude<Nose, 'small'>, (t: number) => string> = {
  straight: (t) => `${t + 1.6} 8 ${t + 3} 20 ${t + 2.4} 25 ${t - 2} 25.6`,
  broad: (t) => `${t + 4} 18 ${t + 6.4} 23 ${t + 3} 26.4 ${t - 4.4} 25.4 ${t - 6} 22`,
  hooked: (t) => `${t - 0.6} 3 ${t + 4} 12 ${t + 4.4} 23 ${t + 1} 27 ${t - 2.4} 25`,
};

function nose(kind: Nose, woman: boolean, turn: number, colour: string): string {
  const t = turn * 3;
  if (kind === 'small') return brush(`${t + 2.4} 17 ${t + 3.2} 23 ${t * 0.6} 25.4 ${t * 0.4 - 2} 25`, 2, colour, 0.85, 0.05, 0.3);
  if (woman) return brush(womanly[kind](t), kind === 'hooked' ? 2.4 : 2.1, colour, 0.85, 0.05, 0.3);
  const lines: Record<Exclude<Nose, 'small'>, string> = {
    straight: `${t + 2.4} 7 ${t + 3.8} 19 ${t + 4.4} 25 ${t - 2} 27.4`,
    broad: `${t + 3} 11 ${t + 5} 19 ${t + 8} 25 ${t + 2} 28 ${t - 5} 27`,
    hooked: `${t + 1} 3 ${t + 5.4} 13 ${t + 5} 25 ${t + 2} 29.6 ${t - 2} 27`,
  };
  return (
    brush(lines[kind], 2.5, colour, 0.85, 0.05, 0.3) +
    (kind === 'broad' ? brush(`${t - 8} 22 ${t - 8.6} 26 ${t - 4.6} 27.4`, 2, colour, 0.7, 0.2, 0.3) : '')
  );
}

/** Two of a pair, the one on the averted side a little narrower. */
const pair = (x: number, y: number, gap: number, turn: number, draw: (side: number) => string) =>
  [-1, 1]
    .map((side) => {
      const far = side * turn > 0;
      return move(x + side * gap * (far ? 0.94 : 1.02), y, group(`scale(${n(side * (far ? 0.94 : 1))} 1)`, draw(side)));
    })
    .join('');

const ears = (shade: string, edge: string) =>
  both(
    path('M40 -4C52 -12 53 8 47 18Q43 24 39 17Z', shade, { stroke: edge, 'stroke-width': 1.6 }) +
      line('M43 -1Q48 2 45 12', edge, 1.2, { opacity: 0.55 }),
  );

const wrinkles = (colour: string, age: number) =>
  both(
    line('M11 25Q19 30 20 39', colour, 1.4, { opacity: 0.8 }) +
      line('M34 10l5 3M34 13l4 5', colour, 1, { opacity: 0.7 }) +
      (age > 0.8 ? line('M4 -29Q14 -32 25 -28', colour, 1.2, { opacity: 0.6 }) : ''),
  );

/** Marks that are make-up. */
const flowers: ReadonlySet<Mark> = new Set(['petals', 'flame', 'moon', 'pearl', 'stage', 'veil']);

export function face(traits: FaceTraits): string {
  const { woman, child, turn, age, look, glance = 0 } = traits;
  const man = !woman && !child;
  // A woman with such a mark has painted lips and eyes too.
  const painted = woman && flowers.has(traits.mark);
  const x = turn * 6;
  const skin = skinOf(traits);
  const shade = mix(skin, '#c8714f', 0.42);
  const edge = mix(skin, '#5a2a1e', 0.78);
  const shape = outline(traits, x);
  const eyeY = child ? 9 : woman ? 6.5 : 5;
  const gap = (child ? 20.5 : 19.6) + look.apart * 1.7;
  const size = 1 + look.eyes * 0.08 + (child ? 0.04 : 0);
  const blush = (rx: number, y: number, colour: string, strength: number, dx: number) =>
    [-1, 1]
      .map((side) =>
        oval(
          x + side * dx,
          y,
          rx,
          rx * 0.68,
          radial([
            [0, colour, strength],
            [1, colour, 0],
          ]),
        ),
      )
      .join('');
  const eyeColours = { iris: traits.iris, lid: mix(shade, '#7a3524', 0.35) };
  const hair = {
    colour: traits.hairColour,
    edge: mix(traits.hairColour, '#140c0c', 0.5),
    shine: mix(traits.hairColour, '#b08a76', 0.45),
  };
  return [
    woman ? '' : ears(shade, edge),
    path(shape, linear([mix(skin, '#fffaf0', 0.4), skin, mix(skin, shade, 0.34)], 70), { stroke: edge, 'stroke-width': 2.2 }),
    clip(
      path(shape, '#000'),
      blur(
        5,
        path(`M${n(27 + x)} -60C${n(35 + x)} -10 ${n(37 + x)} 20 ${n(7 + x)} 66L70 70L70 -60Z`, shade, { opacity: 0.42 }),
        oval(0, man ? -44 : -50, 60, 20, shade, { opacity: 0.6 }),
        man
          ? path(`M46 14L${n(38 + x)} 20L${n(20 + x)} 37L${n(30 + x)} 60L50 50Z`, shade, { opacity: 0.6 }) +
              path(`M-46 14L${n(x - 38)} 20L${n(x - 21)} 37L${n(x - 30)} 60L-50 50Z`, shade, { opacity: 0.38 })
          : '',
      ),
      woman ? blush(14, eyeY - 5, '#e5606a', painted ? 0.5 : 0.2, gap + 8) : '',
      traits.beard === 'stubble' ? move(x, 0, beard('stubble', hair)) : '',
      blush(14, child ? 26 : 24, '#ee7d6c', man ? 0.12 : woman && !painted ? 0.42 : 0.55, 27),
    ),
    traits.mark === 'opera' ? move(x, 0, mark('opera', skin)) : '',
    pair(x, eyeY, gap, turn, (side) =>
      group(`scale(${n(size)})`, eye(traits.eyes, child ? 'child' : woman ? 'woman' : 'man', eyeColours, glance * side)),
    ),
    traits.mark === 'opera'
      ? ''
      : pair(x, eyeY - (child ? 17 : woman ? 17 : 14) - look.brows * 1.8, gap * 1.02, turn, () =>
          group(
            child ? 'scale(0.74)' : man ? 'scale(1.04 1.2)' : 'scale(1)',
            brow(traits.brows, child ? mix(traits.hairColour, skin, 0.25) : traits.hairColour),
          ),
        ),
    child
      ? line(`M${n(x - 2)} 25Q${n(x)} 27 ${n(x + 2)} 25`, shade, 1.8)
      : move(x, 0, nose(traits.nose, woman, turn, mix(shade, '#7a3524', 0.35))),
    fade(0.65, path(`M${n(x - 0.5)} 10Q${n(x + 2)} 18 ${n(x - 0.5)} 23Q${n(x - 2.4)} 18 ${n(x - 0.5)} 10Z`, '#fffaf0')),
    move(
      x,
      child ? 37 : 39,
      group(
        `scale(${n((child ? 0.8 : 1) + look.mouth * 0.12 + (man ? 0.08 : 0))} 1)`,
        mouth(traits.mood, painted ? 'painted' : woman ? 'rosy' : 'bare', skin),
      ),
    ),
    age > 0.6 ? move(x, 0, wrinkles(shade, age)) : '',
    traits.mark === 'opera' ? '' : move(x, 0, mark(traits.mark, skin)),
    traits.beard === 'stubble' ? '' : move(x, 0, beard(traits.beard, hair)),
  ].join('');
}
