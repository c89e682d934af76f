import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { smooth } from '../brush.ts';
import { box, dot, group, line, linear, mirror, n, path } from '../svg.ts';
import { both, brush, gilt, golden, piece, points } from './line.ts';
import { limb } from './sleeves.ts';

const { gold, cinnabar, jade, indigo, silver, sandal, paper, ink, rose } = ramps;

interface Bird {
  plumage: Ramp;
  tail: Ramp;
  /** Length of the tail; 0 leaves a stub. */
  trail: number;
  crest?: Ramp;
  slender?: boolean;
}

const bird = ({ plumage, tail, trail, crest, slender }: Bird) =>
  [0, 1, 2]
    .map((i) =>
      trail
        ? brush(
            `-8 8 ${-20 - trail * 0.4} ${10 + i * 5} ${-14 - trail} ${i * 9 - 6}`,
            6,
            i % 2 ? tail.light : tail.mid,
            1,
            0.5,
            0.2,
          )
        : '',
    )
    .join('') +
  piece('M-4 4C-14 -2 -24 -14 -24 -26C-12 -24 2 -16 6 -4Z', plumage, 40, 1) +
  piece('M2 2C6 -12 18 -22 30 -22C30 -10 20 2 8 8Z', plumage, 40, 1) +
  piece('M-16 10C-10 -2 6 -4 14 2C16 12 6 18 -4 17C-10 17 -14 14 -16 10Z', plumage, 60, 1) +
  (slender
    ? line('M12 3C20 4 22 -4 20 -11', contour(plumage.deep), 5.4) + line('M12 3C20 4 22 -4 20 -11', plumage.light, 3.6)
    : '') +
  dot(slender ? 21 : 16, slender ? -12 : 0, slender ? 4 : 5.4, plumage.light, {
    stroke: contour(plumage.deep),
    'stroke-width': 1,
  }) +
  (slender ? golden('M24 -14L33 -11L24 -9Z') : golden('M20 -2L28 1L20 3Z')) +
  (crest ? dot(slender ? 20 : 15, slender ? -15.6 : -4.6, 2.6, crest.mid) : '') +
  dot(slender ? 22 : 18, slender ? -12.4 : -0.6, 1, ink.deep);

const beastBody = (coat: Ramp, marks: string) =>
  line('M-24 8C-34 0 -32 -14 -24 -16', contour(coat.deep), 6) +
  line('M-24 8C-34 0 -32 -14 -24 -16', coat.light, 3.6) +
  piece(
    'M-26 18C-28 0 -16 -6 -4 -5C2 -18 20 -22 27 -13C32 -4 26 4 18 6L20 20H12L8 9L-9 11L-11 20H-20L-19 12L-22 20Z',
    coat,
    60,
    1.2,
  ) +
  marks +
  dot(21, -9, 1.8, ink.deep);

/** Civil ranks wear birds, from the crane of the first grade to the quail of the ninth; the army wears beasts. */
const creatures = {
  crane: () => bird({ plumage: silver, tail: ink, trail: 0, crest: cinnabar, slender: true }),
  pheasant: () => bird({ plumage: gold, tail: cinnabar, trail: 16, crest: cinnabar }),
  peacock: () => bird({ plumage: indigo, tail: jade, trail: 20, crest: gold, slender: true }),
  goose: () => bird({ plumage: paper, tail: sandal, trail: 0, slender: true }),
  silverPheasant: () => bird({ plumage: silver, tail: ink, trail: 18, crest: cinnabar }),
  egret: () => bird({ plumage: silver, tail: silver, trail: 6, slender: true }),
  duck: () => bird({ plumage: rose, tail: indigo, trail: 0, crest: jade }),
  oriole: () => bird({ plumage: gold, tail: ink, trail: 7 }),
  quail: () => bird({ plumage: sandal, tail: sandal, trail: 0 }),
  qilin: () => beastBody(jade, brush('-22 -4 -10 -16 4 -12 14 -22', 5, gold.mid) + brush('20 -18 24 -28 30 -30', 4, gold.light)),
  lion: () => beastBody(gold, brush('6 -16 0 -8 8 4', 6, cinnabar.mid) + brush('12 -20 6 -12 12 -2', 5, cinnabar.light)),
  tiger: () =>
    beastBody({ ...gold, light: '#f6c76a' }, line('M-16 -2V8M-8 -4V7M0 -4V6M12 -18L14 -12M19 -20L19 -14', ink.dark, 2.6)),
  bear: () => beastBody(ink, ''),
} satisfies Record<string, () => string>;
export type Creature = keyof typeof creatures;

/** The square of rank on the chest: the creature over the sea, beneath the sun. */
export const badge = (creature: Creature, ground: Ramp, x = 0, y = 152, scale = 1) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    box(-39, -36, 78, 72, 3, linear([ground.dark, ground.deep]), { stroke: gold.deep, 'stroke-width': 6 }),
    box(-39, -36, 78, 72, 3, 'none', { stroke: gold.mid, 'stroke-width': 3.4 }),
    dot(-24, -22, 6, cinnabar.mid),
    line('M6 -28Q12 -35 18 -28T30 -28', gold.light, 1.8, { opacity: 0.8 }),
    group('translate(1 4)', creatures[creature]()),
    [0, 1]
      .map((i) =>
        line(
          `M-36 ${25 + i * 6}Q-27 ${17 + i * 6} -18 ${25 + i * 6}T0 ${25 + i * 6}T18 ${25 + i * 6}T36 ${25 + i * 6}`,
          i ? jade.mid : jade.light,
          2.8,
        ),
      )
      .join(''),
  );

const coil = '8 2 25 8 25 27 2 39 -26 31 -41 7 -36 -20 -14 -39 14 -43 36 -32 47 -12';
const coilWidths = [13, 15, 15, 14, 13, 12, 11, 9, 7, 5, 2];
/** Where scales lie on the coil, and which way it runs there. */
const scales = smooth(points(coil), 5)
  .slice(6, 42)
  .filter((_, i) => i % 2 === 0);

/** A foot with four claws, reaching away from the coil. */
const claw = (x: number, y: number, turn: number, { light, mid, deep }: Ramp) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    line('M0 -4Q6 4 0 12', contour(deep), 8),
    line('M0 -4Q6 4 0 12', mid, 5.4),
    line('M0 12L-8 15M0 12L-4 20M0 12L4 20M0 12L8 14', contour(deep), 4),
    line('M0 12L-8 15M0 12L-4 20M0 12L4 20M0 12L8 14', light, 2),
  );

/** A coiled dragon in a circle of 60, for princes and emperors. Its head looks back over the coil at the pearl. */
export const dragon = (x: number, y: number, scale: number, hide: Ramp = gold, flame: Ramp = cinnabar) => {
  const body = limb(points(coil), coilWidths);
  return group(
    `translate(${x} ${y}) scale(${scale})`,
    claw(33, 22, -64, hide),
    claw(-8, 42, 8, hide),
    claw(-42, 16, 74, hide),
    claw(-30, -30, 142, hide),
    line(body, flame.mid, 5, { 'stroke-dasharray': '3 4', 'stroke-linecap': 'butt' }),
    path(body, linear([hide.light, hide.mid, hide.dark], 60), { stroke: contour(hide.deep), 'stroke-width': 1.6 }),
    line(scales.map(([cx, cy]) => `M${n(cx - 3)} ${n(cy - 2)}q3 5 6 0`).join(''), hide.deep, 1.2, { opacity: 0.75 }),
    brush('44 -16 54 -10 52 2', 6, flame.mid, 1, 0.5, 0.05),
    brush('42 -18 56 -22 60 -14', 5, flame.light, 1, 0.5, 0.05),
    ['10 -10 24 -14 32 -6', '12 -4 26 -3 33 6', '8 6 20 10 27 4'].map((lock) => brush(lock, 7, flame.mid, 1, 0.6, 0.05)).join(''),
    ['4 -15 12 -26 25 -26', '12 -23 14 -31 21 -34'].map((horn) => brush(horn, 5, contour(hide.deep), 1, 0.6, 0.2)).join(''),
    ['4 -15 12 -26 24 -26', '12 -23 14 -30 20 -33'].map((horn) => brush(horn, 3, hide.light, 1, 0.6, 0.2)).join(''),
    ['-12 7 -14 16 -8 21', '-4 8 -4 17 2 20'].map((lock) => brush(lock, 4, flame.light, 1, 0.6, 0.05)).join(''),
    piece(
      'M14 -10C9 -20 0 -20 -4 -13C-9 -9 -13 -14 -20 -14C-28 -13 -28 -6 -23 -3L-8 -1L-20 3C-21 9 -12 11 -4 8C5 11 14 8 16 1Z',
      hide,
      70,
      1.7,
    ),
    path('M-21 -3L-8 -1L-19 3Z', '#5a1210'),
    path('M-19 -3L-17 1L-15 -2.4ZM-14 2L-12 -1L-10 1Z', '#fffaf0'),
    dot(-2, -9, 3, '#fffaf0'),
    dot(-3, -8.6, 1.6, ink.deep),
    brush('-8 -13 -2 -16 7 -13', 3, flame.mid, 1, 0.5, 0.1),
    brush('-23 -9 -33 -12 -34 -2 -28 4', 2.2, hide.light, 1, 0.6, 0.05),
  );
};

/** A wave seen from its crest: coloured rims around a light heart. */
const scale = (x: number, y: number, r: number, { mid, deep }: Ramp) => {
  const ring = (size: number, fill: string) => path(`M${x - size} ${y}A${size} ${size} 0 0 1 ${x + size} ${y}Z`, fill);
  return (
    ring(r + 1.4, contour(deep)) + ring(r, gold.light) + ring(r - 2.4, mid) + ring(r - 6.4, paper.light) + ring(r - 8.6, mid)
  );
};

/** A rock of three peaks, tier upon tier. */
const rock = (x: number, y: number, size: number) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    [jade, indigo, jade]
      .map((ramp, tier) => {
        const [half, high] = [27 - tier * 7, 46 - tier * 13];
        const side = `Q${half * 0.78} ${-high * 0.62} ${half * 0.5} ${-high * 0.6}Q${half * 0.34} ${-high} 0 ${-high}`;
        const back = `Q${-half * 0.34} ${-high} ${-half * 0.5} ${-high * 0.6}Q${-half * 0.78} ${-high * 0.62} ${-half} 0Z`;
        const outline = `M${half} 0${side}${back}`;
        return piece(outline, ramp, 90, 1.5) + line(outline, gold.light, 1.1, { opacity: 0.8 });
      })
      .join(''),
  );

/** Foam that curls towards a rock on its left. */
const foam = (x: number, y: number): string => {
  const curl = `M${x + 15} ${y + 4}C${x + 16} ${y - 14} ${x - 7} ${y - 17} ${x - 7} ${y - 6}C${x - 7} ${y + 1} ${x + 4} ${y} ${x + 3} ${y - 6}`;
  return line(curl, indigo.dark, 5.4) + line(curl, paper.light, 3.2);
};

/** Waves breaking over rocks: the lower edge of robes of state. It hangs lower in the middle, like the hem. */
export function surf(y: number): string {
  const low = (x: number): number => y + 30 - (x / 140) ** 2 * 14;
  const row = (from: number, down: number, ramp: Ramp) =>
    [-3, -2, -1, 0, 1, 2, 3, 4]
      .map((i) => i * 36 + from)
      .map((x) => scale(x, low(x) + down, 19, ramp))
      .join('');
  return (
    row(0, -6, indigo) +
    [-88, 0, 88].map((x) => rock(x, low(x) + 8, x ? 0.86 : 1.1)).join('') +
    both(foam(45, low(45) - 15)) +
    path(`M-150 ${y + 30}Q0 ${y + 50} 150 ${y + 30}V${y + 90}H-150Z`, indigo.dark) +
    row(-18, 8, jade) +
    row(0, 22, indigo)
  );
}

/** The beast head that guards belts, shoulders and doors. */
export function beast(scale: number): string {
  const half =
    path('M0 -20C8 -26 16 -30 26 -24C22 -20 24 -14 28 -10C32 2 26 16 14 22Q6 28 0 27Z', gilt(60)) +
    path('M4 -7Q13 -17 23 -9Q14 -10 9 -4Z', gold.deep) +
    dot(13, -4, 3.1, '#fff6df') +
    dot(12.4, -3.8, 1.7, '#3a1a10') +
    path('M2 12Q12 12 18 6Q17 19 2 19Z', '#5a1210') +
    path('M7 11.6L10 17L13 10.4Z', '#fff6df') +
    line('M19 -2Q25 2 23 10', gold.deep, 1.6);
  return group(
    `scale(${scale})`,
    path(
      'M0 -20C8 -26 16 -30 26 -24C22 -20 24 -14 28 -10C32 2 26 16 14 22Q6 28 0 27C-6 28 -6 28 -14 22C-26 16 -32 2 -28 -10C-24 -14 -22 -20 -26 -24C-16 -30 -8 -26 0 -20Z',
      gold.dark,
      { stroke: gold.deep, 'stroke-width': 3 },
    ),
    half,
    mirror(half),
    path('M-5 2Q0 -8 5 2Q6 8 0 9Q-6 8 -5 2Z', gold.light, { stroke: gold.deep, 'stroke-width': 1 }),
    path('M0 -22L4 -14L0 -8L-4 -14Z', cinnabar.mid, { stroke: gold.deep, 'stroke-width': 1 }),
  );
}

/** The turning halves of light and dark. */
export const taiji = (x: number, y: number, r: number) =>
  group(
    `translate(${x} ${y}) scale(${r / 20})`,
    dot(0, 0, 20, paper.light, { stroke: mix(ink.dark, gold.dark, 0.3), 'stroke-width': 3 }),
    path('M0 -20A20 20 0 0 1 0 20A10 10 0 0 1 0 0A10 10 0 0 0 0 -20Z', ink.dark),
    dot(0, -10, 3, ink.dark),
    dot(0, 10, 3, paper.light),
  );
