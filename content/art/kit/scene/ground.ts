import { smooth } from '../brush.ts';
import { Chance } from '../chance.ts';
import { darken, lighten, mix } from '../palette.ts';
import { blur, box, clip, line, linear, move, n, oval, path, type Point } from '../svg.ts';

/** Grass, or whatever grows, in groups of three to seven blades that lean apart; (x, y) is the foot of each group. */
export function tufts(spots: readonly (readonly [x: number, y: number, size: number])[], colour: string, seed: string): string {
  const chance = new Chance(`tufts ${seed}`);
  const blades = spots.flatMap(([x, y, size]) => {
    const count = Math.floor(chance.between(3, 8));
    return Array.from({ length: count }, (_, i) => {
      const lean = (i - (count - 1) / 2) / count;
      const tall = size * chance.between(0.7, 1.2) * (1 - Math.abs(lean) * 0.7);
      const foot = x + lean * size * 1.3;
      const [tip, thick] = [foot + lean * size * 1.1, Math.max(1, size * 0.09)];
      return `M${n(foot - thick)} ${n(y)}Q${n(foot)} ${n(y - tall * 0.6)} ${n(tip)} ${n(y - tall)}Q${n(foot + thick * 2)} ${n(y - tall * 0.5)} ${n(foot + thick)} ${n(y)}Z`;
    });
  });
  return path(blades.join(''), colour);
}

/** How deep the ground looks for its width, at the angle that the halls are seen from. */
const flat = 0.45;

export interface Road {
  way: readonly Point[];
  width: number;
  earth: string;
  grows: string;
  seed: string;
}

/** A country road, nowhere narrower than elsewhere: two ruts, grass over its edges, and stones that carts have thrown aside. */
export function road({ way, width, earth, grows, seed }: Road): string {
  const chance = new Chance(`road ${seed}`);
  const spine = smooth(way, 12);
  /** The way beside the road's middle, `share` of its width to the left or right. */
  const beside = (share: number, uneven = 0) =>
    spine.map(([x, y], i): Point => {
      const [[ax, ay], [bx, by]] = [spine[Math.max(0, i - 1)]!, spine[Math.min(spine.length - 1, i + 1)]!];
      const [across, along] = [bx - ax, (by - ay) / flat];
      const off = width * share + chance.between(-uneven, uneven);
      const long = Math.hypot(across, along) || 1;
      return [x + (along / long) * off, y - (across / long) * off * flat];
    });
  const trail = (points: readonly Point[]) => points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');
  const band = (share: number, uneven: number) =>
    `M${trail(
      smooth(
        beside(-share, uneven).filter((_, i) => i % 3 === 0),
        4,
      ),
    )}L${trail(
      smooth(
        beside(share, uneven).filter((_, i) => i % 3 === 0),
        4,
      ).reverse(),
    )}Z`;
  const borders = [beside(-0.5), beside(0.5)].flat();
  const spots = borders
    .filter(() => chance.next() < 0.26)
    .map(([x, y]): [number, number, number] => [x, y + 5, width * chance.between(0.07, 0.13)]);
  const stones = borders
    .filter(() => chance.next() < 0.12)
    .map(([x, y]) => {
      const r = width * chance.between(0.025, 0.05);
      return (
        oval(x + 3, y + r * 0.5, r * 1.2, r * 0.5, '#1d0f0b', { opacity: 0.25 }) +
        oval(x, y, r, r * 0.66, linear(['#d6d5c6', '#7f867f'], 60), { stroke: '#4f5652', 'stroke-width': 1.4 })
      );
    });
  return (
    path(band(0.55, width * 0.02), darken(earth, 0.28), { opacity: 0.4 }) +
    path(band(0.5, width * 0.025), linear([lighten(earth, 0.22), earth, darken(earth, 0.1)])) +
    line([-0.24, 0.24].map((share) => `M${trail(beside(share, 1.5))}`).join(''), darken(earth, 0.3), width * 0.07, {
      opacity: 0.35,
    }) +
    line([-0.21, 0.27].map((share) => `M${trail(beside(share))}`).join(''), lighten(earth, 0.5), width * 0.02, { opacity: 0.5 }) +
    stones.join('') +
    tufts(spots, grows, seed)
  );
}

/** What feet have done to a floor: its middle is worn light, its sides keep their dirt. */
const wear = (width: number, height: number) =>
  box(
    0,
    0,
    width,
    height,
    0,
    linear(
      [
        [0, '#4a3826', 0.24],
        [0.26, '#4a3826', 0],
        [1, '#4a3826', 0],
      ],
      0,
    ),
  ) +
  box(
    0,
    0,
    width,
    height,
    0,
    linear(
      [
        [0, '#4a3826', 0],
        [0.74, '#4a3826', 0],
        [1, '#4a3826', 0.24],
      ],
      0,
    ),
  ) +
  box(
    width * 0.12,
    0,
    width * 0.76,
    height,
    0,
    linear(
      [
        [0, '#fff6dc', 0],
        [0.3, '#fff6dc', 0.13],
        [0.7, '#fff6dc', 0.13],
        [1, '#fff6dc', 0],
      ],
      0,
    ),
  );

/**
 * Square flagstones laid cornerwise, as courts are paved: no wall is built like that. They lie at the angle of the halls, so each
 * is less than half as deep as it is wide.
 */
export function paving(
  x: number,
  y: number,
  width: number,
  height: number,
  seed: string,
  colour = '#d9cba8',
  wide = 160,
): string {
  const chance = new Chance(seed);
  const [a, b] = [wide / 2, wide * 0.227];
  const tones = [darken(colour, 0.05), lighten(colour, 0.12), mix(colour, '#8f8a78', 0.12), colour];
  const stones = tones.map(() => '');
  for (let row = 0; row * b < height + b; row++)
    for (let column = 0; column * wide < width + wide; column++) {
      const [cx, cy] = [column * wide + (row % 2) * a, row * b];
      stones[Math.floor(chance.next() * tones.length)] +=
        `M${n(cx)} ${n(cy - b + 1)}L${n(cx + a - 2.2)} ${n(cy)}L${n(cx)} ${n(cy + b - 1)}L${n(cx - a + 2.2)} ${n(cy)}Z`;
    }
  return move(
    x,
    y,
    clip(
      box(0, 0, width, height, 0, '#000'),
      box(0, 0, width, height, 0, darken(colour, 0.24)),
      ...stones.map((d, i) => path(d, tones[i]!)),
      wear(width, height),
      box(
        0,
        0,
        width,
        height,
        0,
        linear([
          [0, '#5a4a30', 0.28],
          [0.25, '#fff3d0', 0.1],
          [1, '#5a3a20', 0.2],
        ]),
      ),
    ),
  );
}

/** The tiles of great halls, in the light of their lamps. */
export const floor = (y: number, width: number, height: number) =>
  paving(0, y, width, height, 'hall', '#7f5b45', 150) +
  box(
    0,
    y,
    width,
    height,
    0,
    linear([
      [0, '#ffd98a', 0.26],
      [0.3, '#ffd98a', 0.04],
      [1, '#1d0f0b', 0.42],
    ]),
  );

/** Boards that lie across the room, with a skirting at the wall and the light of a window in the middle. */
export function planks(y: number, width: number, height: number): string {
  const chance = new Chance(`planks ${width}`);
  const deep = 32;
  const wood = ['#7d5a42', '#866249', '#8f6a50'];
  const boards = Array.from({ length: Math.ceil(height / deep) }, (_, row) =>
    box(0, row * deep, width, deep, 0, wood[(row * 2 + (row % 3)) % 3]!),
  );
  // What a window with six panes lays on the floor.
  const [long, tall] = [width * 0.15, Math.min(height * 0.2, 130)];
  const panes = [0, 1].flatMap((row) =>
    [0, 1, 2].map(
      (i) =>
        `M${n(width * 0.29 + i * (long + 14) - row * 22)} ${n(height * 0.14 + row * (tall + 12))}h${n(long)}l-20 ${n(tall)}h${n(-long)}Z`,
    ),
  );
  const joints: string[] = [];
  const grain: string[] = [];
  for (let row = 0; row * deep < height; row++) {
    joints.push(`M0 ${row * deep}H${width}`);
    for (let at = chance.between(-700, 500); at < width; at += chance.between(800, 1500)) {
      joints.push(`M${n(at)} ${row * deep}v${deep}`);
      const [from, long] = [at + chance.between(20, 140), chance.between(50, 160)];
      grain.push(`M${n(from)} ${n(row * deep + chance.between(8, 18))}q${n(long / 2)} ${n(chance.between(-4, 4))} ${n(long)} 0`);
    }
  }
  return move(
    0,
    y,
    clip(
      box(0, 0, width, height, 0, '#000'),
      ...boards,
      line(grain.join(''), '#5a3e30', 1.6, { opacity: 0.4 }),
      line(joints.join(''), '#3f291f', 2, { opacity: 0.55 }),
      wear(width, height),
      blur(7, path(panes.join(''), '#ffe2a8', { opacity: 0.2 })),
      box(
        0,
        0,
        width,
        Math.min(height, 70),
        0,
        linear([
          [0, '#1d0f0b', 0.5],
          [1, '#1d0f0b', 0],
        ]),
      ),
      box(0, -4, width, 18, 0, linear(['#6b4630', '#4f2d1b']), { stroke: '#2c1710', 'stroke-width': 2 }),
    ),
  );
}

/**
 * Boards that run towards whoever looks, from one that lies along the wall. `even` below its top the floor looks the same all the way
 * down, so a page may stretch it from there.
 */
export function longBoards(y: number, width: number, height: number, even: number): string {
  const chance = new Chance(`boards ${width}`);
  const wood = ['#7d5a42', '#866249', '#8f6a50', '#89654c'];
  const wide = width / 15;
  const boards = Array.from({ length: 15 }, (_, i) => {
    const left = i * wide;
    // No two neighbours are of one trunk.
    const tone = wood[(i * 3 + (i % 2)) % 4]!;
    const grain = Array.from({ length: 4 }, () => `M${n(left + chance.between(8, wide - 8))} 0V${height}`).join('');
    return (
      box(left, 0, wide + 1, height, 0, tone) +
      line(grain, '#5a3e30', 1.4, { opacity: 0.2 }) +
      line(`M${n(left + 2.4)} 0V${height}`, '#c79a74', 1.6, { opacity: 0.4 }) +
      line(`M${n(left)} 0V${height}`, '#3f291f', 2.6, { opacity: 0.7 })
    );
  });
  const nails = Array.from({ length: 30 }, (_, i) =>
    oval((Math.floor(i / 2) + (i % 2 ? 0.78 : 0.22)) * wide, even - 12, 2.6, 1.8, '#3f291f'),
  );
  return move(
    0,
    y,
    clip(
      box(0, 0, width, height, 0, '#000'),
      ...boards,
      ...nails,
      wear(width, height),
      box(0, 0, width, even * 0.6, 0, linear(['#9a7355', '#7d5a42']), { stroke: '#3f291f', 'stroke-width': 2.4 }),
      box(
        0,
        0,
        width,
        even,
        0,
        linear([
          [0, '#1d0f0b', 0.5],
          [1, '#1d0f0b', 0],
        ]),
      ),
    ),
  );
}
