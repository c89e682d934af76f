import { smooth } from '../brush.ts';
import { Chance } from '../chance.ts';
import { darken, lighten, mix } from '../palette.ts';
import { box, clip, line, linear, linearAt, n, oval, path, type Point } from '../svg.ts';
import { tufts } from './ground.ts';

export interface Plain {
  seed: string;
  /** From the horizon to the eye. */
  colours: readonly string[];
  /** What grows on it; nothing on sand and snow. */
  grows?: string | undefined;
  /** Colour of the flowers, shells or stones that lie about. */
  strewn?: string | undefined;
}

const trail = (points: readonly Point[]) => points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');

/**
 * Open ground from the horizon (0, 0) to the eye. It rolls towards whoever looks: folds run across it, narrow far away and wide near by,
 * and what grows and lies on them stays small, so men are seen wherever they go.
 */
export function plain(width: number, depth: number, { seed, colours, grows, strewn }: Plain): string {
  const chance = new Chance(`plain ${seed}`);
  const [far, near] = [colours[0]!, colours.at(-1)!];
  /** A line across the ground at a share of its depth, which swings more the nearer it is. */
  const across = (share: number, swing = 1): Point[] => {
    const lean = chance.between(-1, 1) * swing;
    return smooth(
      Array.from({ length: 8 }, (_, i): Point => {
        const k = i / 7;
        return [
          (k * 1.1 - 0.05) * width,
          depth * (share + (0.02 + share * 0.05) * (lean * Math.sin(k * 4 + lean * 2) + chance.between(-0.25, 0.25) * swing)),
        ];
      }),
      6,
    );
  };
  const folds = [0.05, 0.13, 0.26, 0.46, 0.74].map((share, i) => {
    const crest = across(share, 1.3);
    const tall = depth * (0.05 + share * 0.22);
    const tone = lighten(mix(far, near, share * 0.8), 0.24);
    return (
      path(
        `M${trail(crest)}V${n(depth * share + tall * 1.6)}H0Z`,
        linearAt(
          [0, depth * share - tall * 0.2],
          [0, depth * share + tall],
          [
            [0, tone, 0.65],
            [1, tone, 0],
          ],
        ),
      ) + line(`M${trail(crest)}`, darken(mix(far, near, share), 0.3), 1.2 + i * 0.5, { opacity: 0.22 })
    );
  });
  /** Small things keep together, and those near by are larger. */
  const clumps = (count: number, draw: (x: number, y: number, near: number) => void) => {
    for (let i = 0; i < count; i++) {
      const k = ((i + chance.next()) / count) ** 1.4 * 0.94 + 0.03;
      const [x, y, wide] = [chance.between(0, width), k * depth, (0.012 + k * 0.05) * width];
      for (let left = chance.between(2, 7); left > 0; left--)
        draw(x + chance.between(-wide, wide), y + chance.between(-wide, wide) * 0.35, k);
    }
  };
  const blades: [number, number, number][] = [];
  if (grows) clumps(13, (x, y, k) => blades.push([x, y, 7 + k * 24]));
  let lying = '';
  if (strewn)
    clumps(9, (x, y, k) => {
      const r = 1.5 + k * 3.4;
      lying += oval(x, y + r * 0.5, r * 1.1, r * 0.5, '#1d0f0b', { opacity: 0.22 }) + oval(x, y, r, r * 0.72, strewn);
    });
  return clip(
    box(0, 0, width, depth, 0, '#000'),
    box(0, 0, width, depth, 0, linear(colours)),
    ...folds,
    lying,
    grows ? tufts(blades, grows, seed) : '',
  );
}

/** The near rise from which one looks over a field: higher at both sides, dark against the light beyond. (0, 0) is its left edge in the middle of its fall. */
export function rise(width: number, depth: number, colour: string, grows: string | undefined, seed: string): string {
  const chance = new Chance(`rise ${seed}`);
  const crest = smooth(
    [-0.02, 0.1, 0.24, 0.4, 0.54, 0.7, 0.86, 1.02].map((k): Point => [
      k * width,
      (0.5 - Math.abs(k * 2 - 1) ** 1.5) * width * 0.13 + chance.between(-9, 9),
    ]),
    6,
  );
  const onCrest = (share: number, size: number) =>
    crest
      .filter(() => chance.next() < share)
      .map(([x, y]): [number, number, number] => [x, y + 7, size * chance.between(0.6, 1.3)]);
  return (
    path(
      `M${trail(crest)}V${depth}H0Z`,
      linearAt([0, -width * 0.07], [0, depth], [colour, darken(colour, 0.2), darken(colour, 0.6)]),
    ) +
    line(`M${trail(crest)}`, lighten(colour, 0.25), 5, { opacity: 0.4 }) +
    (grows ? tufts([...onCrest(0.3, 44), ...onCrest(0.3, 26)], grows, `${seed} rise`) : '')
  );
}
