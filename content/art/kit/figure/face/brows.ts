import { brush } from '../line.ts';

export type Brows = 'soft' | 'willow' | 'sword' | 'thick' | 'fierce' | 'short' | 'worried' | 'wild' | 'straight' | 'burnt';

/** The shapes of brows, drawn from the inner end on the left: the line, its width, and the share of that width at both ends. */
const shapes: Record<Brows, readonly [line: string, width: number, head: number, tail: number]> = {
  soft: ['-11 1 -3 -3 6 -3.8 14 0.4', 4.2, 0.4, 0.05],
  willow: ['-10.5 1 -2 -3 7 -3.2 15.5 1.8', 2.9, 0.35, 0.03],
  sword: ['-12 2.6 -2 -1.8 7 -5.6 16.5 -5.4', 5.4, 0.5, 0.03],
  thick: ['-12 0.8 -3 -3.4 7 -4.2 15 0', 7, 0.5, 0.12],
  fierce: ['-12.5 5 -3 -1 7 -6.4 15.5 -5.6', 7.6, 0.6, 0.06],
  short: ['-7.5 0.6 -1 -2.2 7 -1.4', 6, 0.6, 0.4],
  worried: ['-11 -3.4 -3 -4 6 -1.6 13.5 3', 4.4, 0.45, 0.08],
  wild: ['-12 2 -2 -3.6 8 -7 19 -13', 8.4, 0.5, 0.02],
  straight: ['-11.5 -0.6 -3 -2.6 6 -2.6 14.5 -0.4', 4.8, 0.45, 0.1],
  burnt: ['-5 0 -1 -0.9 4 -0.5', 1.5, 0.5, 0.5],
};

export function brow(kind: Brows, colour: string): string {
  const [line, width, head, tail] = shapes[kind];
  const hairs =
    kind === 'wild' ? brush('0 -3 8 -9 14 -18', 4, colour, 1, 0.5, 0.02) + brush('-5 0 0 -6 4 -13', 3, colour, 1, 0.5, 0.02) : '';
  return brush(line, width, colour, kind === 'willow' ? 0.9 : 1, head, tail) + hairs;
}
