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

/** Half widths at cheek, jaw and chin, and the height of the chin. */
const outlines: Record<Shape, readonly [cheek: number, jaw: number, chin: number, low: number]> = {
  oval: [43.5, 38, 15, 59],
  round: [47, 42, 17, 57],
  long: [41, 35, 14, 63],
  square: [44, 43, 22, 58],
  heart: [44, 33, 9, 60],
  lean: [40, 33, 12, 62],
};

function outline({ woman, child, shape, look }: FaceTraits, x: number): string {
  if (child) return `M-45 -6C-49 26 -30 53 ${n(x - 3)} 56C34 54 49 26 45 -6C44 -70 -44 -70 -45 -6Z`;
  const [cheek, jaw, chin, low] = outlines[shape];
  const j = look.jaw * 1.6;
  const slim = woman ? 0.94 : 1;
  const [c, k, h] = [cheek * slim, (jaw + j) * slim, chin * (woman ? 0.78 : 1)];
  const y = woman ? low - 1.5 : low;
  return `M-42 -12C${n(-c)} 14 ${n(x - k)} 38 ${n(x - h)} ${y - 5}Q${n(x)} ${y + 3} ${n(x + h)} ${y - 5}C${n(x + k)} 38 ${n(c)} 14 42 -12C40 -74 -40 -74 -42 -12Z`;
}

function nose(kind: Nose, woman: boolean, turn: number, colour: string): string {
  const t = turn * 3;
  if (woman || kind === 'small')
    return brush(`${t + 2.4} 17 ${t + 3.2} 23 ${t * 0.6} 25.4 ${t * 0.4 - 2} 25`, 2, colour, 0.85, 0.05, 0.3);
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
const pair = (x: number, y: number, gap: number, turn: number, draw: string) =>
  [-1, 1]
    .map((side) => {
      const far = side * turn > 0;
      return move(x + side * gap * (far ? 0.94 : 1.02), y, group(`scale(${n(side * (far ? 0.94 : 1))} 1)`, draw));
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

export function face(traits: FaceTraits): string {
  const { woman, child, turn, age, look } = traits;
  const x = turn * 6;
  const skin = skinOf(traits);
  const shade = mix(skin, '#c8714f', 0.42);
  const edge = mix(skin, '#5a2a1e', 0.78);
  const shape = outline(traits, x);
  const eyeY = child ? 9 : woman ? 6.5 : 5;
  const gap = (child ? 20.5 : 19.6) + look.apart * 1.2;
  const size = 1 + look.eyes * 0.06 + (child ? 0.04 : 0);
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
        oval(0, -50, 60, 20, shade, { opacity: 0.6 }),
      ),
      woman ? blush(14, eyeY - 5, '#e5606a', 0.5, gap + 8) : '',
      traits.beard === 'stubble' ? move(x, 0, beard('stubble', hair)) : '',
      blush(14, child ? 26 : 24, '#ee7d6c', woman || child ? 0.55 : 0.26, 27),
    ),
    traits.mark === 'opera' ? move(x, 0, mark('opera', skin)) : '',
    pair(
      x,
      eyeY,
      gap,
      turn,
      group(
        `scale(${n(size)})`,
        eye(traits.eyes, child ? 'child' : woman ? 'woman' : 'man', { iris: traits.iris, lid: mix(shade, '#7a3524', 0.35) }),
      ),
    ),
    traits.mark === 'opera'
      ? ''
      : pair(
          x,
          eyeY - (child ? 17 : woman ? 17 : 14) - look.brows * 1.3,
          gap * 1.02,
          turn,
          group(`scale(${child ? 0.74 : 1})`, brow(traits.brows, child ? mix(traits.hairColour, skin, 0.25) : traits.hairColour)),
        ),
    child
      ? line(`M${n(x - 2)} 25Q${n(x)} 27 ${n(x + 2)} 25`, shade, 1.8)
      : move(x, 0, nose(traits.nose, woman, turn, mix(shade, '#7a3524', 0.35))),
    fade(0.65, path(`M${n(x - 0.5)} 10Q${n(x + 2)} 18 ${n(x - 0.5)} 23Q${n(x - 2.4)} 18 ${n(x - 0.5)} 10Z`, '#fffaf0')),
    move(x, child ? 37 : 39, group(`scale(${n((child ? 0.8 : 1) + look.mouth * 0.08)} 1)`, mouth(traits.mood, woman, skin))),
    age > 0.6 ? move(x, 0, wrinkles(shade, age)) : '',
    traits.mark === 'opera' ? '' : move(x, 0, mark(traits.mark, skin)),
    traits.beard === 'stubble' ? '' : move(x, 0, beard(traits.beard, hair)),
  ].join('');
}
