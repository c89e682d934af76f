import { Chance } from './chance.ts';
import { letters } from './lettering.ts';
import { ramps } from './palette.ts';
import { blur, box, dot, group, masked, move, n, oval, path, radial, radialAt } from './svg.ts';

/** Rays of light on a transparent ground. The client turns and scales them. */
export function rays(size: number, count = 14, colour = '#ffe9a8'): string {
  const half = size / 2;
  const beam = (turn: number, wide: number, long: number, opacity: number) => {
    const reach = half * long;
    return group(
      `rotate(${n(turn)})`,
      path(
        `M0 0L${n(-reach * wide)} ${n(-reach)}H${n(reach * wide)}Z`,
        radialAt([0, 0], reach, [
          [0, colour, opacity],
          [0.45, colour, opacity * 0.55],
          [1, colour, 0],
        ]),
      ),
    );
  };
  return move(
    half,
    half,
    Array.from({ length: count }, (_, i) =>
      i % 2 ? beam((i * 360) / count, 0.07, 0.82, 0.5) : beam((i * 360) / count, 0.12, 1, 0.75),
    ).join(''),
    dot(
      0,
      0,
      half * 0.62,
      radial([
        [0, '#ffffff', 0.95],
        [0.35, colour, 0.55],
        [1, colour, 0],
      ]),
    ),
  );
}

/** Rays with soft edges, for lights that the game enlarges a lot: hard edges would show steps. */
export const softRays = (size: number, count?: number, colour?: string): string => blur(size / 190, rays(size, count, colour));

export const halo = (size: number, colour = '#ffd36b') =>
  dot(
    size / 2,
    size / 2,
    size / 2,
    radial([
      [0, colour, 0],
      [0.62, colour, 0.1],
      [0.78, '#fffbe0', 0.95],
      [0.86, colour, 0.5],
      [1, colour, 0],
    ]),
  );

export const glint = (size: number) =>
  move(
    size / 2,
    size / 2,
    [0, 90]
      .map((turn) =>
        group(
          `rotate(${turn})`,
          path(`M0 ${n(-size / 2)}Q${n(size * 0.03)} 0 0 ${n(size / 2)}Q${n(-size * 0.03)} 0 0 ${n(-size / 2)}Z`, '#fffbe0'),
        ),
      )
      .join(''),
    dot(
      0,
      0,
      size * 0.2,
      radial([
        [0, '#ffffff', 1],
        [1, '#ffe08a', 0],
      ]),
    ),
  );

/** Pressed ink stamp such as "claimed": a double ring, slightly turned, never quite full of ink. */
export function inkStamp(text: string, x: number, y: number, height: number, colour: string = ramps.cinnabar.mid): string {
  const size = height * 0.5;
  const [wide, tall] = [size * ([...text].length * 0.54 + 0.36), height * 0.42];
  const worn = new Chance(text);
  const gaps = Array.from({ length: 90 }, () =>
    oval(worn.between(-wide, wide), worn.between(-tall, tall), worn.between(0.6, 2.6), worn.between(0.5, 1.6), '#000000'),
  ).join('');
  return group(
    `translate(${x} ${y}) rotate(-12)`,
    masked(
      box(-wide * 1.2, -tall * 1.3, wide * 2.4, tall * 2.6, 0, '#ffffff') + gaps,
      box(-wide, -tall, wide * 2, tall * 2, 8, 'none', { stroke: colour, 'stroke-width': height * 0.055 }),
      box(-wide + height * 0.065, -tall + height * 0.065, wide * 2 - height * 0.13, tall * 2 - height * 0.13, 4, 'none', {
        stroke: colour,
        'stroke-width': height * 0.02,
      }),
      letters(text, 0, 0, size, { face: 'heavy', fill: colour, spacing: size * 0.06 }),
    ),
  );
}

/** A stamp that fills its picture, on a slip of paper, so that it reads on dark silk as well as on paper. */
export function stamped(words: string, width: number, height: number, colour: string = ramps.cinnabar.mid): string {
  const tall = Math.min(height * 0.72, (width * 1.62) / ([...words].length + 0.9));
  const [across, down] = [tall * ([...words].length * 0.27 + 0.22), tall * 0.46];
  const slip = box(-across, -down, across * 2, down * 2, 10, ramps.paper.mid);
  return group(`translate(${width / 2} ${height / 2}) rotate(-12)`, slip) + inkStamp(words, width / 2, height / 2, tall, colour);
}
