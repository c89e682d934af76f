import { ramps } from './palette.ts';
import { dot, linear, move, n, oval, path, radial } from './svg.ts';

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
