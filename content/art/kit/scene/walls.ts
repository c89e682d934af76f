import { lighten, mix, ramps, type RampName } from '../palette.ts';
import { box, line, linear, pattern } from '../svg.ts';
import { vignette } from './light.ts';

const { gold, paper, sandal } = ramps;

/** What the eaves and the corners take of a wall's light. */
const dusk = (width: number, height: number) =>
  vignette(width, height, 0.34, 0) +
  box(
    0,
    84,
    width,
    60,
    0,
    linear([
      [0, '#1d0f0b', 0.4],
      [1, '#1d0f0b', 0],
    ]),
  );

const timber = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, 0, linear([sandal.mid, sandal.dark], width > height ? 90 : 0), {
    stroke: sandal.deep,
    'stroke-width': 2.6,
  });

/** The ends of the rafters over a plain beam: as high as the painted beam of a hall. */
const rafters = (width: number) =>
  box(0, 0, width, 44, 0, pattern(60, 44, box(0, 0, 60, 44, 0, sandal.deep) + timber(16, 8, 28, 36))) +
  timber(-4, 44, width + 8, 40);

/** A whitewashed wall between timber posts, with a breath of colour: homes and studies. Dark robes stand out against it. */
export function plaster(width: number, height: number, tint: RampName = 'paper', posts: readonly number[] = []): string {
  const wash = mix(paper.mid, ramps[tint].light, 0.55);
  const sill = height * 0.84;
  const board =
    timber(0, 0, 110, height) +
    box(14, sill + 26, 82, height - sill - 60, 5, 'none', { stroke: sandal.light, 'stroke-width': 2.4 });
  return (
    box(0, 0, width, height, 0, linear([lighten(wash, 0.4), wash, mix(wash, paper.dark, 0.5)])) +
    box(0, sill, width, height - sill, 0, pattern(110, height, board)) +
    timber(-4, sill - 8, width + 8, 18) +
    posts.map((x) => timber(x - 17, 84, 34, height - 84)).join('') +
    rafters(width) +
    dusk(width, height)
  );
}

/** Fired brick, for stores that keep out thieves and damp. */
export function brickwork(width: number, height: number, tone: RampName): string {
  const { light, mid, dark } = ramps[tone];
  const brick = (x: number, y: number, share: number) => box(x + 2, y + 2, 86, 34, 3, mix(mix(mid, dark, share), paper.mid, 0.2));
  const bond =
    box(0, 0, 180, 76, 0, mix(dark, light, 0.15)) +
    brick(0, 0, 0.3) +
    brick(90, 0, 0.5) +
    brick(-45, 38, 0.6) +
    brick(45, 38, 0.4) +
    brick(135, 38, 0.6);
  return box(0, 0, width, height, 0, pattern(180, 76, bond)) + rafters(width) + dusk(width, height);
}

/** Patterned silk under a gilt rail: dressing rooms and ladies' chambers. */
export function brocade(width: number, height: number, tone: RampName): string {
  const { light, mid, dark, deep } = ramps[tone];
  const weave = line('M0 45Q22 0 45 0T90 45Q68 90 45 90T0 45M45 32L58 45L45 58L32 45Z', light, 2.4, { opacity: 0.3 });
  return (
    box(0, 0, width, height, 0, linear([dark, mix(mid, dark, 0.25), dark])) +
    box(0, 0, width, height, 0, pattern(90, 90, weave)) +
    box(0, 0, width, 84, 0, pattern(56, 84, box(0, 0, 56, 84, 0, deep) + line('M8 62V24H46V50H24V38H34M0 62H56', gold.mid, 4))) +
    line(`M0 6H${width}M0 80H${width}`, gold.mid, 6) +
    dusk(width, height)
  );
}
