import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { dot, group, line, linear, path } from '../svg.ts';
import { brush, golden, piece, points } from './line.ts';
import { limb } from './sleeves.ts';

const { cinnabar, gold, ink } = ramps;

/** How much larger the horse is than its drawing, about the saddle; its hooves then stand at y = 694. */
const size = 1.22;

/** A horse seen from its side, facing left, that carries a rider whose seat is at (0, 236). */
export function horse(coat: Ramp, cloth: Ramp): { behind: string; before: string } {
  const hide = (far: boolean) =>
    far ? linear([mix(coat.mid, coat.dark, 0.5), coat.dark], 80) : linear([coat.light, coat.mid, coat.dark], 75);
  const rim = { stroke: contour(coat.deep), 'stroke-width': 2.2, 'stroke-linejoin': 'round' } as const;
  /** From the body over knee or hock to the hoof. */
  const leg = (way: string, far = false) => {
    const joints = points(way);
    const [x, y] = joints.at(-1)!;
    return (
      path(limb(joints, [74, 52, 29, 22, 25]), hide(far), rim) +
      piece(`M${x - 15} ${y - 4}H${x + 14}L${x + 16} ${y + 18}H${x - 22}Z`, ink, 90, 2)
    );
  };
  const mane = '-190 92 -140 92 -98 152 -76 238';
  const body =
    'M-66 250C-30 268 40 262 96 250C140 244 168 276 160 326C154 366 124 384 84 388C30 404 -40 404 -96 384C-138 370 -154 332 -152 296C-166 262 -176 236 -184 214C-200 226 -222 236 -246 234C-262 232 -266 214 -258 200C-248 176 -234 142 -214 118C-206 104 -192 96 -178 96C-124 92 -84 168 -66 250Z';
  return {
    behind: group(
      `translate(0 ${236 * (1 - size)}) scale(${size})`,
      brush('152 270 196 290 206 380 184 470', 44, contour(coat.deep), 1, 0.5, 0.1) +
        brush('152 270 194 292 203 380 182 466', 38, mix(ink.dark, coat.deep, 0.4), 1, 0.5, 0.1) +
        leg('-118 330 -160 386 -186 432 -158 480 -136 504', true) +
        leg('126 326 122 400 168 470 158 546 152 590', true) +
        leg('-84 340 -82 412 -90 480 -84 552 -92 592') +
        leg('92 326 78 404 126 474 112 550 104 592') +
        path(body, hide(false), rim) +
        brush('-140 330 -118 372 -70 384', 5, coat.deep, 0.35, 0.1, 0.1) +
        brush('120 280 142 320 128 366', 6, coat.deep, 0.3, 0.1, 0.1) +
        brush('-60 268 20 282 100 268', 10, coat.light, 0.4, 0.1, 0.1) +
        path('M-196 104L-204 76L-184 98ZM-184 100L-186 72L-170 102Z', hide(false), rim) +
        brush(mane, 30, contour(coat.deep), 1, 0.5, 0.2) +
        brush(mane, 25, mix(ink.dark, coat.deep, 0.3), 1, 0.5, 0.2) +
        ['-176 100 -150 130 -140 164', '-152 118 -122 158 -114 196', '-128 146 -98 188 -92 226']
          .map((lock) => brush(lock, 15, mix(ink.dark, coat.deep, 0.3), 1, 0.6, 0.05))
          .join('') +
        brush('-196 92 -214 104 -214 126', 13, mix(ink.dark, coat.deep, 0.3), 1, 0.6, 0.05) +
        dot(-214, 156, 6, ink.deep) +
        dot(-216, 153, 2, '#ffffff') +
        dot(-254, 210, 3, coat.deep) +
        line('M-252 224Q-242 226 -236 222', coat.deep, 1.8) +
        line('M-238 146L-226 222M-196 132L-236 196M-226 222L-60 250', contour(cinnabar.deep), 7) +
        line('M-238 146L-226 222M-196 132L-236 196M-226 222L-60 250', cinnabar.mid, 4) +
        dot(-235, 197, 6, gold.mid, { stroke: gold.deep, 'stroke-width': 1.4 }) +
        line('M-150 300Q-110 350 -64 340', contour(cinnabar.deep), 9) +
        line('M-150 300Q-110 350 -64 340', cinnabar.mid, 6) +
        [-130, -108, -86]
          .map((x, i) => piece(`M${x - 5} ${322 + i * 9}H${x + 5}L${x + 8} ${348 + i * 9}H${x - 8}Z`, cinnabar, 90, 1.3))
          .join('') +
        piece('M-62 246C-20 262 44 260 84 246L92 366Q14 390 -66 366Z', cloth, 80, 2.2) +
        line('M-60 354Q14 378 86 354', gold.mid, 4) +
        golden('M-48 242C-30 224 -16 238 0 240C26 240 52 222 68 236C64 262 -40 266 -48 242Z'),
    ),
    before: piece('M-50 424H-10V432H-50ZM-46 424Q-30 396 -14 424H-20Q-30 406 -40 424Z', gold, 90, 1.6),
  };
}
