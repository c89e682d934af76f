import { lighten, mix, ramps, type Ramp, type RampName } from './palette.ts';
import { blur, clip, dot, fade, group, line, linear, mirror, n, path, pattern, radial, shadow } from './svg.ts';

const { gold, sandal, paper, cinnabar } = ramps;

/** A box whose corners are bitten inwards: the outline that every plate, button and tile of the game shares. */
export function notched(x: number, y: number, width: number, height: number, bite: number): string {
  const [right, bottom, r] = [x + width, y + height, n(bite)];
  return `M${n(x + bite)} ${n(y)}H${n(right - bite)}A${r} ${r} 0 0 0 ${n(right)} ${n(y + bite)}V${n(bottom - bite)}A${r} ${r} 0 0 0 ${n(right - bite)} ${n(bottom)}H${n(x + bite)}A${r} ${r} 0 0 0 ${n(x)} ${n(bottom - bite)}V${n(y + bite)}A${r} ${r} 0 0 0 ${n(x + bite)} ${n(y)}Z`;
}

export const gilt = (angle = 90) =>
  linear(
    [
      [0, '#fff6cf'],
      [0.22, gold.light],
      [0.5, gold.mid],
      [0.78, gold.dark],
      [1, '#e7bd62'],
    ],
    angle,
  );

/** Gold wire: dark bed, metal, and a hair of light on top. */
export const wire = (d: string, width: number) =>
  line(d, gold.deep, width + 2.6) +
  line(d, gold.mid, width) +
  line(d, gold.light, width * 0.36, { transform: `translate(${n(-width * 0.14)} ${n(-width * 0.18)})` });

/** Curling cloud for the corner of a frame; its elbow lies at (0, 0), its arms run right and down. */
export function cloudCorner(size: number): string {
  const arm = 'M0 0H66C82 0 88 16 76 22C66 26 60 16 67 11M52 0C56 20 40 34 26 30M40 1C40 12 30 18 24 12';
  return group(
    `scale(${size / 90})`,
    path(
      'M0 0H76C90 10 84 26 70 24C62 40 40 44 34 36C42 42 38 64 24 70C26 84 10 90 0 76Z',
      linear([cinnabar.dark, cinnabar.deep], 45),
      {
        opacity: 0.9,
      },
    ),
    wire(arm, 5),
    group('matrix(0 1 1 0 0 0)', wire(arm, 5)),
    dot(13, 13, 6.5, gilt(45), { stroke: gold.deep, 'stroke-width': 1.5 }),
  );
}

const corners = (width: number, height: number, size: number) =>
  [
    [1, 1, 0, 0],
    [-1, 1, width, 0],
    [1, -1, 0, height],
    [-1, -1, width, height],
  ]
    .map(([sx, sy, x, y]) => group(`translate(${x} ${y}) scale(${sx} ${sy})`, cloudCorner(size)))
    .join('');

/** Faint cloud weave for silk and paper; never stretched, so it stays off nine-grid edges. */
export function watermark(d: string, colour: string, opacity: number): string {
  const cloud =
    'M14 52C0 52 0 34 14 34C14 16 40 12 44 30C58 20 76 32 68 48C82 48 82 62 68 62H14M24 44C20 32 38 28 38 42M54 46C52 34 66 36 64 46M0 62H90';
  return fade(
    opacity,
    path(d, pattern(190, 150, line(cloud, colour, 2.4) + group('translate(95 75)', line(cloud, colour, 2.4)))),
  );
}

/**
 * The frame of dialogs and pages: lacquered wood, gold wire, a sheet of rice paper. As a nine-grid draw it `plain` at (24, 20),
 * 240 x 240, on a picture of 300 x 300, and cut at 114: the shadow needs 36 below and at the right.
 */
export function frame(
  x: number,
  y: number,
  width: number,
  height: number,
  { tone = 'cinnabar' as RampName, plain = false } = {},
): string {
  const wood = ramps[tone];
  const [inner, rim] = [notched(26, 26, width - 52, height - 52, 18), notched(0, 0, width, height, 22)];
  return shadow(
    16,
    group(
      `translate(${x} ${y})`,
      path(rim, linear([wood.dark, wood.deep, mix(wood.deep, '#000000', 0.3)])),
      line(rim, gold.deep, 7),
      line(rim, gilt(70), 4.4),
      line(notched(12, 12, width - 24, height - 24, 20), gold.mid, 1.6, { opacity: 0.7 }),
      path(
        inner,
        linear([
          [0, lighten(paper.mid, 0.5)],
          [0.5, paper.mid],
          [1, mix(paper.mid, paper.dark, 0.4)],
        ]),
      ),
      plain ? '' : watermark(inner, paper.dark, 0.34),
      clip(path(inner, '#000'), blur(9, line(inner, sandal.dark, 20, { opacity: 0.5 }))),
      line(inner, gold.deep, 4.6),
      line(inner, gilt(70), 2.6),
      corners(width, height, 74),
    ),
  );
}

/** Name plaque in dark lacquer with gold rims and cloud ends. */
export function plaque(x: number, y: number, width: number, height: number, ramp: Ramp = cinnabar): string {
  const d = notched(-width / 2, -height / 2, width, height, height * 0.2);
  const finial = group(
    `translate(${n(width / 2 - 2)} 0) scale(${n(height / 84)})`,
    path('M0 -26C20 -34 34 -20 28 -8C44 -12 48 12 28 8C34 20 20 34 0 26Z', gilt(60), { stroke: gold.deep, 'stroke-width': 2.4 }),
    line('M6 -14C16 -20 22 -12 16 -7M6 14C16 20 22 12 16 7M10 0H28', gold.deep, 2.4),
  );
  return shadow(
    7,
    group(
      `translate(${x} ${y})`,
      finial,
      mirror(finial),
      path(d, linear([ramp.mid, ramp.dark, ramp.deep])),
      path(
        notched(-width / 2 + 8, -height / 2 + 5, width - 16, height * 0.42, height * 0.14),
        linear([
          [0, '#ffffff', 0.28],
          [1, '#ffffff', 0],
        ]),
      ),
      line(d, gold.deep, 6.5),
      line(d, gilt(75), 4),
      line(notched(-width / 2 + 9, -height / 2 + 9, width - 18, height - 18, height * 0.16), gold.mid, 1.4, { opacity: 0.75 }),
    ),
  );
}

/** A round lacquer medallion with a gold rim, the seat of side-menu icons. */
export function medallion(x: number, y: number, radius: number, ramp: Ramp): string {
  return shadow(
    6,
    group(
      `translate(${x} ${y})`,
      dot(0, 0, radius, gilt(60), { stroke: gold.deep, 'stroke-width': 2.4 }),
      dot(
        0,
        0,
        radius * 0.86,
        radial(
          [
            [0, lighten(ramp.mid, 0.25)],
            [0.6, ramp.mid],
            [1, ramp.deep],
          ],
          0.38,
          0.3,
          0.8,
        ),
        { stroke: gold.deep, 'stroke-width': 2 },
      ),
      Array.from({ length: 8 }, (_, i) =>
        group(
          `rotate(${i * 45})`,
          line(
            `M${n(-radius * 0.14)} ${n(-radius * 0.74)}Q0 ${n(-radius * 0.64)} ${n(radius * 0.14)} ${n(-radius * 0.74)}`,
            gold.mid,
            1.6,
            { opacity: 0.6 },
          ),
        ),
      ).join(''),
    ),
  );
}
