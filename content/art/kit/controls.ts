import { letters, type Face } from './lettering.ts';
import { darken, lighten, mix, qualities, ramps, type RampName } from './palette.ts';
import { gilt, medallion, notched, plaque } from './surfaces.ts';
import { blur, box, clip, dot, group, line, linear, move, n, oval, path, radial, shadow } from './svg.ts';

const { gold, cinnabar, sandal, paper } = ramps;

export type ButtonTone = 'red' | 'green' | 'gold' | 'grey';
const buttonRamps: Record<ButtonTone, RampName> = { red: 'cinnabar', green: 'jade', gold: 'gold', grey: 'silver' };

/** Lacquer button. As a nine-grid draw it 134 x 88 at (78, 50) on 160 x 116 and cut at 46; the client writes the label. */
export function button(
  x: number,
  y: number,
  width: number,
  height: number,
  tone: ButtonTone,
  label = '',
  { pressed = false, face = 'heavy' as Face } = {},
): string {
  const ramp = ramps[buttonRamps[tone]];
  const d = notched(-width / 2, -height / 2, width, height, 14);
  const inner = notched(-width / 2 + 8, -height / 2 + 7, width - 16, height - 15, 11);
  const bright = tone === 'gold' || tone === 'grey';
  const skin =
    path(d, gold.deep, { transform: 'translate(0 5)' }) +
    path(d, gilt(80), { stroke: gold.deep, 'stroke-width': 2 }) +
    path(
      inner,
      linear(
        pressed
          ? [ramp.dark, ramp.mid]
          : [
              [0, lighten(ramp.mid, 0.2)],
              [0.5, ramp.mid],
              [0.52, mix(ramp.mid, ramp.dark, 0.3)],
              [1, ramp.dark],
            ],
      ),
      { stroke: bright ? gold.dark : ramp.deep, 'stroke-width': 2.4 },
    ) +
    // The gloss runs straight across: a curved one would break when the skin is stretched.
    clip(
      path(inner, '#000'),
      box(
        -width / 2,
        -height / 2,
        width,
        height * 0.4,
        0,
        linear([
          [0, '#ffffff', pressed ? 0.1 : 0.4],
          [1, '#ffffff', pressed ? 0.03 : 0.14],
        ]),
      ),
      blur(3, line(inner, ramp.deep, 5, { opacity: 0.5 })),
    );
  const text =
    label &&
    letters(label, 0, -2, height * 0.42, {
      face,
      fill: bright ? '#5a2a12' : '#fff6da',
      edge: bright ? '#fff2c4' : ramp.deep,
      edgeWidth: bright ? 1.6 : 2.4,
      spacing: label.length < 3 ? height * 0.14 : 2,
    });
  return shadow(6, move(x, y + (pressed ? 3 : 0), skin, text));
}

/** Silk tab that hangs from a page's upper edge; the chosen one is lit and longer. */
export function tab(x: number, y: number, width: number, height: number, label: string, chosen: boolean): string {
  const ramp = chosen ? cinnabar : sandal;
  const tall = height + (chosen ? 8 : 0);
  const d = `M0 ${n(tall)}V16Q0 0 16 0H${n(width - 16)}Q${width} 0 ${width} 16V${n(tall)}Z`;
  return move(
    x,
    y - (chosen ? 8 : 0),
    path(d, linear(chosen ? [ramp.light, ramp.mid, ramp.dark] : [ramp.mid, ramp.dark, ramp.deep])),
    line(d, gold.deep, 5),
    line(d, chosen ? gilt(90) : gold.dark, 2.8),
    letters(label, width / 2, tall / 2, height * 0.42, {
      face: 'heavy',
      fill: chosen ? '#fff3cf' : '#d9bd8b',
      edge: ramp.deep,
      edgeWidth: 2,
    }),
  );
}

export function progress(x: number, y: number, width: number, height: number, share: number, tone: RampName, label = ''): string {
  const ramp = ramps[tone];
  const r = height / 2;
  const filled = Math.max(height, (width - 8) * share);
  return move(
    x,
    y,
    box(0, 0, width, height, r, gilt(85), { stroke: gold.deep, 'stroke-width': 2 }),
    box(4, 4, width - 8, height - 8, r - 4, linear(['#1d0f0b', sandal.dark])),
    box(
      4,
      4,
      filled,
      height - 8,
      r - 4,
      linear([
        [0, lighten(ramp.light, 0.2)],
        [0.45, ramp.mid],
        [1, ramp.dark],
      ]),
    ),
    box(8, 6, filled - 10, (height - 8) * 0.34, r * 0.3, '#ffffff', { opacity: 0.38 }),
    label &&
      letters(label, width / 2, height / 2, height * 0.62, { face: 'heavy', fill: '#fffaf0', edge: '#2b1b17', edgeWidth: 2.4 }),
  );
}

export const redDot = (x: number, y: number, radius = 13) =>
  move(
    x,
    y,
    dot(0, 0, radius, '#fff3d6'),
    dot(
      0,
      0,
      radius * 0.82,
      radial(
        [
          [0, '#ff9a7d'],
          [0.45, '#e23a26'],
          [1, '#9c1512'],
        ],
        0.36,
        0.3,
        0.8,
      ),
    ),
    oval(-radius * 0.24, -radius * 0.36, radius * 0.3, radius * 0.17, '#ffffff', { opacity: 0.8 }),
  );

/** Bed of an item icon, 128 x 128 before scaling: the quality speaks through its colour and its rim. */
export function tile(x: number, y: number, size: number, quality: number, icon: string, count = ''): string {
  const ramp = ramps[qualities[quality - 1]!];
  const d = notched(2, 2, 124, 124, 13);
  const inner = notched(9, 9, 110, 110, 10);
  const deep = quality === 1 ? mix(ramp.dark, sandal.mid, 0.5) : ramp.dark;
  return group(
    `translate(${x} ${y}) scale(${size / 128})`,
    path(d, gold.deep, { transform: 'translate(1 3)', opacity: 0.6 }),
    path(d, linear([lighten(ramp.light, 0.4), ramp.mid, deep, ramp.light], 60), {
      stroke: darken(ramp.deep, 0.2),
      'stroke-width': 2,
    }),
    path(
      inner,
      radial(
        [
          [0, mix(ramp.light, paper.mid, 0.5)],
          [0.55, mix(ramp.mid, deep, 0.35)],
          [1, mix(deep, ramp.deep, 0.6)],
        ],
        0.5,
        0.44,
        0.72,
      ),
      { stroke: ramp.deep, 'stroke-width': 2 },
    ),
    clip(
      path(inner, '#000'),
      Array.from({ length: 10 }, (_, i) =>
        group(`rotate(${i * 36 + 8} 64 60)`, path('M64 60L52 -40H76Z', '#fff6df', { opacity: quality > 2 ? 0.13 : 0.06 })),
      ).join(''),
      blur(4, line(inner, ramp.deep, 8, { opacity: 0.6 })),
    ),
    quality >= 4
      ? line(notched(12, 12, 104, 104, 10), gold.light, 1.6, { opacity: 0.85 }) +
          [
            [5, 5],
            [123, 5],
            [5, 123],
            [123, 123],
          ]
            .map(([cx, cy]) =>
              dot(cx!, cy!, 7, radial([gold.light, gold.mid, gold.dark], 0.36, 0.3, 0.8), {
                stroke: gold.deep,
                'stroke-width': 1.8,
              }),
            )
            .join('')
      : '',
    shadow(3.5, icon),
    count && letters(count, 116, 108, 24, { face: 'heavy', fill: '#fffaf0', edge: '#2b1b17', edgeWidth: 2.6, anchor: 'end' }),
  );
}

/** Round button of the home screen's edges: medallion, icon (128 x 128) and a ribbon with its name. */
export function roundButton(
  x: number,
  y: number,
  icon: string,
  label: string,
  tone: RampName,
  dotted = false,
  radius = 50,
): string {
  const size = radius * 1.36;
  return (
    medallion(x, y, radius, ramps[tone]) +
    shadow(3, group(`translate(${n(x - size / 2)} ${n(y - size / 2 - 2)}) scale(${n(size / 128)})`, icon)) +
    letters(label, x, y + radius * 0.92, radius * 0.54, {
      face: 'heavy',
      fill: '#fff3cf',
      edge: '#3a1510',
      edgeWidth: radius * 0.085,
    }) +
    (dotted ? redDot(x + radius * 0.72, y - radius * 0.72, radius * 0.25) : '')
  );
}

export const title = (text: string, x: number, y: number, width: number) =>
  plaque(x, y, width, 84) +
  letters(text, x, y - 2, 60, {
    face: 'brush',
    fill: linear(['#fffbe6', gold.light, gold.mid]),
    edge: cinnabar.deep,
    edgeWidth: 3,
    spacing: 8,
  });
