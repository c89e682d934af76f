import { stroke } from '../brush.ts';
import { Chance } from '../chance.ts';
import { mix, ramps, type Ramp } from '../palette.ts';
import { blur, box, clip, dot, group, line, linear, move, n, oval, path, type Point } from '../svg.ts';
import { tree } from './land.ts';
import { outlook, type Outlook } from './openings.ts';

const { gold, cinnabar, jade, moss, rose, sandal, ink } = ramps;

/** A five-petalled blossom as on painted fans. */
export const flower = (x: number, y: number, size: number, { light, mid, dark }: Ramp, turn = 0) =>
  group(
    `translate(${n(x)} ${n(y)}) rotate(${n(turn)}) scale(${n(size / 10)})`,
    [0, 72, 144, 216, 288]
      .map((a) =>
        group(
          `rotate(${a})`,
          path('M0 0C-7 -3 -6 -11 0 -11C6 -11 7 -3 0 0Z', linear([light, mid]), { stroke: dark, 'stroke-width': 0.7 }),
        ),
      )
      .join(''),
    dot(0, 0, 2, gold.mid),
    [18, 90, 162, 234, 306]
      .map((a) => group(`rotate(${a})`, line('M0 -2V-5.4', dark, 0.6), dot(0, -5.8, 0.8, gold.light)))
      .join(''),
  );

export interface Bough {
  /** From the trunk outwards. */
  spine: readonly Point[];
  width: number;
  seed: string;
  tone?: Ramp;
  flowers?: number;
}

/** A flowering branch close to the eye, reaching into the picture from its edge. */
export function bough({ spine, width, seed, tone = rose, flowers = 34 }: Bough): string {
  const chance = new Chance(seed);
  const bark = mix(sandal.deep, ink.dark, 0.35);
  const limb = (points: readonly Point[], w: number) =>
    stroke(points, w, bark, {}, 0.95, 0.12) +
    stroke(
      points.map(([x, y]) => [x - w * 0.12, y - w * 0.16] as Point),
      w * 0.28,
      sandal.light,
      { opacity: 0.5 },
      0.5,
      0.08,
    );
  const twigs = Array.from({ length: 9 }, (_, i) => {
    const at = spine[Math.min(spine.length - 2, 1 + Math.floor((i / 9) * (spine.length - 1)))]!;
    const next = spine[Math.min(spine.length - 1, 2 + Math.floor((i / 9) * (spine.length - 1)))]!;
    const k = chance.next();
    const from: Point = [at[0] + (next[0] - at[0]) * k, at[1] + (next[1] - at[1]) * k];
    const lean = Math.atan2(next[1] - at[1], next[0] - at[0]) + (i % 2 ? -1 : 1) * chance.between(0.5, 1.1);
    const long = width * chance.between(2.4, 5);
    return [
      from,
      [from[0] + Math.cos(lean) * long * 0.5, from[1] + Math.sin(lean) * long * 0.5 + width * 0.1],
      [from[0] + Math.cos(lean) * long, from[1] + Math.sin(lean) * long],
    ] as Point[];
  });
  const spots = [...twigs.flat(), ...spine.slice(1)];
  const blossoms = Array.from({ length: flowers }, () => {
    const [x, y] = chance.pick(spots);
    const [a, b] = [x + chance.between(-1, 1) * width * 0.8, y + chance.between(-1, 1) * width * 0.8];
    return chance.next() < 0.25
      ? dot(a, b, width * 0.17, tone.mid, { stroke: tone.dark, 'stroke-width': 1 })
      : flower(a, b, width * chance.between(0.42, 0.66), tone, chance.between(0, 72));
  });
  return twigs.map((points) => limb(points, width * 0.3)).join('') + limb(spine, width) + blossoms.join('');
}

/** A blossoming tree close to the eye: single flowers stand out from its clouds of bloom. */
export function bloomingTree(x: number, y: number, size: number, seed: string, tone: Ramp = rose): string {
  const chance = new Chance(`${seed} near`);
  const clouds = [
    [-32, -58, 23],
    [30, -64, 24],
    [10, -54, 20],
    [-4, -80, 30],
  ] as const;
  const blossoms = Array.from({ length: 120 }, () => {
    const [a, b, r] = chance.pick(clouds);
    const [turn, far] = [chance.between(0, Math.PI * 2), Math.sqrt(chance.next()) * r * 1.12];
    return flower(
      x + ((a + Math.cos(turn) * far) * size) / 100,
      y + ((b + Math.sin(turn) * far * 0.8) * size) / 100,
      size * chance.between(0.017, 0.032),
      tone,
      chance.between(0, 72),
    );
  });
  return tree('plum', x, y, size, seed) + blossoms.join('');
}

/** White garden wall with a tiled cap and a round gate; (x, y) is the middle of its foot below the gate. */
export function gateWall(x: number, y: number, left: number, right: number, tall: number, r: number, view: Outlook): string {
  const width = left + right;
  const cap = Array.from(
    { length: Math.round(width / 20) },
    (_, i) =>
      line(`M${n(-left + 10 + i * 20)} ${-tall - 24}v24`, ink.deep, 4.4) +
      dot(-left + 10 + i * 20, -tall + 2, 6, ink.light, { stroke: ink.deep, 'stroke-width': 1.6 }),
  ).join('');
  const [cx, cy] = [0, -r * 0.94];
  return move(
    x,
    y,
    box(-left, -4, width, 18, 3, '#1d0f0b', { opacity: 0.22 }),
    box(-left, -tall, width, tall, 0, linear(['#b9ab8c', '#f6efdd', '#eee3c8', '#d6c8a6']), {
      stroke: '#7b6f54',
      'stroke-width': 2,
    }),
    box(-left, -26, width, 26, 0, '#8c8f88', { stroke: '#565b57', 'stroke-width': 1.8 }),
    clip(
      dot(cx, cy, r, '#000'),
      move(cx - r, cy - r, outlook(r * 2, r * 2, view)),
      blur(8, dot(cx, cy, r, 'none', { stroke: '#1d0f0b', 'stroke-width': 22, opacity: 0.5 })),
    ),
    dot(cx, cy, r + 9, 'none', { stroke: '#565b57', 'stroke-width': 24 }),
    dot(cx, cy, r + 9, 'none', { stroke: '#c9cdc4', 'stroke-width': 19 }),
    dot(cx, cy, r + 9, 'none', { stroke: '#8c8f88', 'stroke-width': 3 }),
    box(-r * 0.5, -8, r, 14, 2, '#d8cfb8', { stroke: '#7b7464', 'stroke-width': 1.6 }),
    box(-left - 8, -tall - 26, width + 16, 28, 4, linear([ink.light, ink.dark]), { stroke: ink.deep, 'stroke-width': 2.2 }),
    cap,
    line(`M${-left - 10} ${-tall - 28}H${right + 10}`, ink.deep, 10),
    line(`M${-left - 10} ${-tall - 30}H${right + 10}`, ink.light, 4),
  );
}

/** A lotus close by: leaves on stalks, a flower, a bud. */
export function lotus(x: number, y: number, size: number, seed: string): string {
  const chance = new Chance(seed);
  const leaf = (a: number, b: number, r: number) =>
    oval(a, b + r * 0.1, r, r * 0.4, jade.deep, { opacity: 0.4 }) +
    path(
      `M${n(a)} ${n(b)}L${n(a + r * 0.96)} ${n(b - r * 0.1)}A${n(r)} ${n(r * 0.42)} 0 1 1 ${n(a + r * 0.84)} ${n(b + r * 0.22)}Z`,
      linear([moss.light, moss.mid, jade.dark]),
      { stroke: jade.deep, 'stroke-width': 1.6 },
    ) +
    line(
      [-150, -110, -70, -30, 30, 70, 110, 150]
        .map(
          (d) =>
            `M${n(a)} ${n(b)}L${n(a + Math.cos((d * Math.PI) / 180) * r * 0.78)} ${n(b + Math.sin((d * Math.PI) / 180) * r * 0.32)}`,
        )
        .join(''),
      moss.light,
      1.2,
      { opacity: 0.6 },
    );
  const bloom = (a: number, b: number, s: number) =>
    line(`M${n(a)} ${n(b)}Q${n(a + s * 0.1)} ${n(b + s * 0.5)} ${n(a)} ${n(b + s)}`, jade.dark, s * 0.09) +
    [-62, 62, -38, 38, -16, 16, 0]
      .map((t) =>
        group(
          `translate(${n(a)} ${n(b)}) rotate(${t}) scale(${n(s / 34)})`,
          path('M0 4C-11 -6 -9 -24 0 -33C9 -24 11 -6 0 4Z', linear(['#fff4f0', rose.light, rose.mid]), {
            stroke: rose.dark,
            'stroke-width': 1,
          }),
        ),
      )
      .join('');
  return (
    leaf(x - size * 0.5, y + size * 0.12, size * chance.between(0.34, 0.44)) +
    leaf(x + size * 0.42, y + size * 0.18, size * chance.between(0.3, 0.4)) +
    leaf(x + size * 0.02, y + size * 0.3, size * 0.36) +
    bloom(x - size * 0.06, y - size * 0.18, size * 0.42) +
    bloom(x + size * 0.36, y - size * 0.06, size * 0.26)
  );
}

/** Red wish ribbons and paper charms hung into a tree by lovers. */
export function wishes(x: number, y: number, width: number, height: number, count: number, seed: string): string {
  const chance = new Chance(seed);
  return Array.from({ length: count }, () => {
    const [a, b, long] = [x + chance.between(-0.5, 0.5) * width, y + chance.between(-0.5, 0.5) * height, chance.between(34, 78)];
    const sway = chance.between(-6, 6);
    return (
      stroke(
        [
          [a, b],
          [a + sway, b + long * 0.5],
          [a + sway * 0.4, b + long],
        ],
        7,
        chance.pick([cinnabar.mid, cinnabar.light, cinnabar.dark]),
        {},
        0.7,
        0.7,
      ) +
      (chance.next() > 0.6
        ? group(
            `translate(${n(a + sway * 0.4)} ${n(b + long)}) rotate(${n(sway)})`,
            box(-7, 0, 14, 22, 2, gold.light, { stroke: cinnabar.dark, 'stroke-width': 1.6 }),
          )
        : '')
    );
  }).join('');
}

/** A porcelain tub with a small tree or flowers. */
export const tub = (x: number, y: number, size: number, plant: string) =>
  move(
    x,
    y,
    group(
      `scale(${n(size / 100)})`,
      oval(8, 2, 46, 9, '#1d0f0b', { opacity: 0.35 }),
      plant,
      path('M-40 -52H40C46 -30 34 -6 24 0H-24C-34 -6 -46 -30 -40 -52Z', linear(['#ffffff', '#dfe8ee', '#93b4cf'], 20), {
        stroke: ramps.indigo.dark,
        'stroke-width': 2.4,
      }),
      line('M-38 -40H38M-28 -10H28', ramps.indigo.mid, 3),
      line('M-30 -26q8 -10 15 0t15 0t15 0t15 0', ramps.indigo.mid, 2.6),
      box(-44, -58, 88, 11, 5, linear(['#ffffff', '#bcd0dc']), { stroke: ramps.indigo.dark, 'stroke-width': 2.4 }),
    ),
  );
