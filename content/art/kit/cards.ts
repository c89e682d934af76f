import { bust, type Traits } from './figure/figure.ts';
import { letters } from './lettering.ts';
import { darken, lighten, mix, qualities, ramps } from './palette.ts';
import { gilt, notched } from './surfaces.ts';
import { blur, box, clip, line, linear, move, n, path, radial, shadow } from './svg.ts';
import { mountains } from './scene/land.ts';

export const star = (x: number, y: number, size: number, lit = true) => {
  const d =
    'M' +
    Array.from({ length: 10 }, (_, i) => {
      const a = (i * Math.PI) / 5 - Math.PI / 2;
      const r = i % 2 ? size * 0.46 : size;
      return `${n(x + Math.cos(a) * r)} ${n(y + Math.sin(a) * r)}`;
    }).join('L') +
    'Z';
  return path(d, lit ? linear([ramps.gold.light, ramps.gold.mid, ramps.gold.dark]) : '#5a4a3a', {
    stroke: lit ? ramps.gold.deep : '#2c1710',
    'stroke-width': 2,
    'stroke-linejoin': 'round',
  });
};

export interface PortraitCard {
  name: string;
  quality: number;
  stars: number;
  note: string;
  who: Traits;
}

/** Collectible card, 320 x 460: misty silk behind the person, a name ribbon, stars and a line of text. */
export function portraitCard(x: number, y: number, { name, quality, stars, note, who }: PortraitCard): string {
  const ramp = ramps[qualities[quality - 1]!];
  const [outer, inner] = [notched(0, 0, 320, 460, 20), notched(11, 11, 298, 438, 16)];
  const child = who.role === 'child';
  return move(
    x,
    y,
    shadow(
      9,
      path(outer, linear([lighten(ramp.light, 0.4), ramp.mid, ramp.dark, ramp.light], 65), {
        stroke: darken(ramp.deep, 0.3),
        'stroke-width': 3,
      }),
    ),
    path(inner, linear([mix(ramp.light, '#fff6df', 0.62), mix(ramp.light, '#f0dfb6', 0.3), mix(ramp.mid, ramp.dark, 0.4)]), {
      stroke: ramp.deep,
      'stroke-width': 2.4,
    }),
    clip(
      path(inner, '#000'),
      move(
        0,
        300,
        mountains({
          seed: name,
          width: 320,
          height: 150,
          colour: mix(ramp.mid, '#8aa5a0', 0.5),
          mist: mix(ramp.light, '#f0dfb6', 0.3),
          peaks: 5,
        }),
      ),
      path(
        'M160 190m-150 0a150 150 0 1 0 300 0a150 150 0 1 0 -300 0',
        radial([
          [0, '#fffbe8', 0.9],
          [0.6, '#fffbe8', 0.35],
          [1, '#fffbe8', 0],
        ]),
      ),
      bust(who, child ? 162 : 172, child ? 216 : 242, child ? 1.08 : 0.86),
      box(
        0,
        330,
        320,
        130,
        0,
        linear([
          [0, ramp.deep, 0],
          [0.55, ramp.deep, 0.85],
          [1, '#1d0f0b', 0.95],
        ]),
      ),
      blur(5, line(inner, ramp.deep, 10, { opacity: 0.55 })),
    ),
    line(inner, gilt(70), 3),
    shadow(
      3,
      path(
        `M24 0H72V${64 + name.length * 36}L48 ${50 + name.length * 36}L24 ${64 + name.length * 36}Z`,
        linear([ramps.cinnabar.mid, ramps.cinnabar.dark]),
        { stroke: ramps.gold.mid, 'stroke-width': 2.6 },
      ),
    ),
    letters(name, 48, 18, 35, { face: 'brush', vertical: true, fill: '#ffe9a8', spacing: 1 }),
    Array.from({ length: 5 }, (_, i) => star(92 + i * 34, 394, 15, i < stars)).join(''),
    letters(note, 160, 428, 23, { face: 'heavy', fill: '#fff3cf', edge: '#1d0f0b', edgeWidth: 2 }),
  );
}
