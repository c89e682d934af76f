import { mix } from '../../palette.ts';
import { linear, path } from '../../svg.ts';
import { brush } from '../line.ts';

/** Hair of one colour: filled locks and the strands that shine in them. */
export interface Tone {
  colour: string;
  lock: (d: string, degrees?: number) => string;
  strand: (line: string, width?: number, opacity?: number) => string;
}

export const black = '#2a1d1b';
export const brown = '#3a2418';
export const grey = '#8d857b';
export const white = '#ddd5c9';

export function toneOf(colour: string): Tone {
  const pale = parseInt(colour.slice(1, 3), 16) > 150;
  const shine = pale ? '#8f8578' : mix(colour, '#c89a80', 0.5);
  const fill = (degrees: number) =>
    linear(
      pale
        ? [mix(colour, '#ffffff', 0.6), colour, mix(colour, '#7a7066', 0.45)]
        : [
            [0, mix(colour, '#a07a66', 0.42)],
            [0.35, mix(colour, '#5b4238', 0.2)],
            [1, mix(colour, '#120a0a', 0.5)],
          ],
      degrees,
    );
  const edge = mix(colour, '#140c0c', pale ? 0.6 : 0.7);
  return {
    colour,
    lock: (d, degrees = 80) =>
      path(d, fill(degrees), { stroke: edge, 'stroke-width': 1.8, 'stroke-linejoin': 'round', 'fill-rule': 'evenodd' }),
    strand: (line, width = 1.8, opacity = 0.55) => brush(line, width, shine, opacity),
  };
}
