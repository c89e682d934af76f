import { writeFileSync } from 'node:fs';
import { figure, type Role } from '../kit/figure/figure.ts';
import { render } from '../kit/render.ts';
import { box, linear, picture } from '../kit/svg.ts';
const roles: Role[] = ['general', 'scholar', 'wife', 'official'];
const sheet = picture(
  2000,
  1000,
  () =>
    box(0, 0, 2000, 1000, 0, linear(['#f9efd6', '#ecd9ae'])) +
    Array.from({ length: 16 }, (_, i) =>
      figure(
        { role: roles[Math.floor(i / 4)]!, seed: 100 + i, ...(i === 5 ? { stance: 'open', holds: 'none' } : {}) },
        130 + (i % 8) * 248,
        485 + Math.floor(i / 8) * 500,
        0.56,
      ),
    ).join(''),
);
writeFileSync('out/seeds.png', await render(sheet, { format: 'png', colours: 256 }));
