import { mix } from '../palette.ts';
import { group, line, linear, path } from '../svg.ts';

export type Hand = 'fist' | 'pinch' | 'palm' | 'point' | 'rest';

interface Skin {
  fill: string;
  edge: string;
}

const finger = ({ fill, edge }: Skin, d: string, width: number) => line(d, edge, width + 2.6) + line(d, fill, width);

const back = ({ fill, edge }: Skin, d: string) =>
  path(d, fill, { stroke: edge, 'stroke-width': 1.5, 'stroke-linejoin': 'round' });

/**
 * Hands lie around the thing they hold, which runs upright through (0, 0); the arm comes from the lower right. `fist` closes
 * round a shaft, `pinch` holds something light between thumb and forefinger, `palm` carries from below, `point` has two fingers
 * stretched, `rest` hangs.
 */
const shapes: Record<Hand, (skin: Skin) => string> = {
  fist: (skin) =>
    back(skin, 'M-3 -13C6 -18 17 -14 20 -6C23 4 20 14 12 16C4 18 -4 16 -6 11Z') +
    [-9.5, -3, 3.5, 9.6]
      .map((y, i) => finger(skin, `M11 ${y}Q0 ${y - 1.6} ${-7.5 + (i === 3 ? 2 : i === 0 ? 1 : 0)} ${y + 0.8}`, 5))
      .join('') +
    finger(skin, 'M14 -11Q6 -16 -4 -13', 4.8),
  pinch: (skin) =>
    finger(skin, 'M8 6Q-1 9 -7 15', 4.2) +
    finger(skin, 'M8 2Q-3 3 -10 8', 4.4) +
    back(skin, 'M2 -8C9 -13 19 -9 21 0C22 9 16 15 9 13C3 11 -1 4 2 -8Z') +
    finger(skin, 'M10 -6Q1 -9 -5 -4', 4.6) +
    finger(skin, 'M10 3Q2 1 -3 -1', 4.4),
  palm: (skin) =>
    [8.4, 4.2, 0].map((y, i) => finger(skin, `M6 ${y}Q-8 ${y + 2.6} ${-19 + i * 1.4} ${y - 1.4}`, 4.6)).join('') +
    back(skin, 'M-2 -5C8 -7 19 -5 21 3C21 11 13 15 5 14C-2 12 -5 2 -2 -5Z') +
    finger(skin, 'M12 -2Q6 -9 -3 -9', 4.8),
  point: (skin) =>
    finger(skin, 'M4 -6L-1 -25', 4.8) +
    finger(skin, 'M9 -7L6 -26', 4.8) +
    back(skin, 'M-4 -8C4 -13 15 -11 18 -3C20 7 15 15 7 15C-2 15 -7 6 -4 -8Z') +
    finger(skin, 'M12 2Q4 -1 -3 2', 4.6) +
    finger(skin, 'M11 8Q4 6 -1 8', 4.4),
  rest: (skin) =>
    back(skin, 'M-9 -12C-2 -15 8 -14 11 -9C14 0 12 10 9 15C4 19 -5 18 -8 13C-12 5 -12 -4 -9 -12Z') +
    line('M-3 4L-3 15M2 4L2 16M6 3L6 14', skin.edge, 1.1, { opacity: 0.6 }) +
    finger(skin, 'M-8 -5Q-14 2 -11 9', 4.4),
};

export const hand = (kind: Hand, x: number, y: number, turn: number, skin: string, size = 1) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    shapes[kind]({ fill: linear([mix(skin, '#ffffff', 0.3), mix(skin, '#c8714f', 0.16)]), edge: mix(skin, '#5a2a1e', 0.72) }),
  );
