import { band, cloth } from './cloth.ts';
import {
  belt,
  neck,
  pendant,
  shoes,
  shoulders,
  skirt,
  skirtFolds,
  skirtRidges,
  sleeve,
  torso,
  type Body,
  type Dress,
} from './dress.ts';
import { contour, ramps, type Ramp } from '../palette.ts';
import { box, dot, group, line, linear, mirror, path } from '../svg.ts';

const { gold, cinnabar, jade } = ramps;

function hem(trim: Ramp, y = 580): string {
  return band(`M-132 ${y - 4}Q-62 ${y + 12} 0 ${y + 6}Q62 ${y + 12} 132 ${y - 4}`, 24, trim);
}

/** Crossed collar, left panel over right as the wearer sees it. */
function collar(trim: Ramp, under: Ramp): string {
  return (
    path('M-20 72L0 128L20 72Q0 96 -20 72Z', linear(['#fffaf0', '#e8d9ba']), { stroke: '#8d7048', 'stroke-width': 1.4 }) +
    line('M-23 72Q-8 108 12 142', under.mid, 7) +
    line('M23 72Q6 112 -20 146', under.mid, 7) +
    band('M-29 75Q-12 128 34 196', 15, trim) +
    band('M29 75Q14 134 -48 214', 15, trim)
  );
}

/** Scholar's crossed-collar robe; one arm may hang while the other holds something. */
export function scholarRobe(dress: Dress, joined = true): Body {
  const { robe, trim, under = ramps.paper, weave, skin } = dress;
  const right = sleeve(dress, trim, true);
  return {
    back: '',
    front:
      shoes(ramps.ink) +
      cloth(skirt, { ramp: robe, weave, folds: skirtFolds, ridges: skirtRidges, inside: hem(trim) }) +
      neck(skin) +
      cloth(torso, {
        bare: true,
        ramp: robe,
        weave,
        folds: [
          [
            [-40, 130],
            [-30, 180],
            [-34, 236],
          ],
          [
            [52, 130],
            [44, 190],
            [46, 236],
          ],
        ],
      }) +
      shoulders(robe) +
      collar(trim, under) +
      belt(trim, false) +
      path('M-12 236L12 236L20 470Q0 482 -20 470Z', linear([trim.mid, trim.dark]), {
        stroke: contour(trim.deep),
        'stroke-width': 2,
      }) +
      line('M-8 250L-14 470M8 250L14 470', gold.mid, 1.4, { opacity: 0.8 }) +
      pendant(-40, 246, cinnabar) +
      (joined
        ? mirror(right) + right + path('M-6 196Q0 190 6 196L8 236Q0 242 -8 236Z', linear([trim.mid, trim.deep]))
        : mirror(sleeve(dress, trim, false)) + right),
  };
}

/** Round-collared court robe with the square badge of rank on the chest. */
export function courtRobe(dress: Dress, badge: 'crane' | 'lion'): Body {
  const { robe, trim, weave, skin } = dress;
  const right = sleeve(dress, trim, true);
  const bird =
    badge === 'crane'
      ? path(
          'M-4 14C-18 12 -26 2 -28 -8C-18 -6 -10 -4 -4 2C-2 -8 4 -16 12 -20C10 -16 12 -14 15 -13C8 -10 6 -4 8 2C16 -4 24 -4 30 -2C22 8 12 14 2 15L4 24L0 24Z',
          '#fffdf5',
          { stroke: '#5a3a20', 'stroke-width': 1 },
        ) + dot(12, -17, 1.8, cinnabar.mid)
      : path('M-24 16C-28 2 -16 -2 -6 0C-2 -14 8 -20 18 -16C28 -10 24 2 16 6L20 18L12 18L8 8L-10 10L-12 18Z', gold.light, {
          stroke: '#5a3a20',
          'stroke-width': 1,
        }) + dot(16, -9, 1.8, '#5a1210');
  return {
    back: '',
    front:
      shoes(ramps.ink) +
      cloth(skirt, {
        ramp: robe,
        weave,
        folds: skirtFolds,
        ridges: skirtRidges,
        inside: [0, 1, 2]
          .map((row) =>
            line(
              `M-140 ${562 + row * 13}Q-105 ${548 + row * 13} -70 ${562 + row * 13}T0 ${566 + row * 13}T70 ${562 + row * 13}T140 ${562 + row * 13}`,
              [jade.mid, gold.light, ramps.indigo.light][row]!,
              5,
              { opacity: 0.9 },
            ),
          )
          .join(''),
      }) +
      neck(skin) +
      cloth(torso, {
        bare: true,
        ramp: robe,
        weave,
        folds: [
          [
            [-58, 120],
            [-50, 180],
            [-52, 236],
          ],
          [
            [60, 120],
            [54, 190],
            [56, 236],
          ],
        ],
      }) +
      shoulders(robe) +
      band('M-25 72C-22 106 22 106 25 72', 13, trim) +
      path('M-17 74Q0 98 17 74L15 68Q0 88 -15 68Z', '#fffaf0', { stroke: '#8d7048', 'stroke-width': 1 }) +
      line('M20 96Q40 104 66 102', contour(robe.deep), 1.8, { opacity: 0.7 }) +
      group(
        'translate(0 152)',
        box(-39, -36, 78, 72, 3, linear([ramps.indigo.dark, ramps.indigo.deep]), { stroke: gold.mid, 'stroke-width': 3.4 }),
        dot(22, -20, 7, cinnabar.mid),
        [0, 1]
          .map((i) =>
            line(
              `M-36 ${24 + i * 7}Q-27 ${16 + i * 7} -18 ${24 + i * 7}T0 ${24 + i * 7}T18 ${24 + i * 7}T36 ${24 + i * 7}`,
              i ? jade.mid : jade.light,
              3,
            ),
          )
          .join(''),
        line('M-32 -22Q-26 -30 -20 -22T-8 -22', gold.light, 2),
        group('scale(0.95)', bird),
      ) +
      belt(cinnabar, true) +
      mirror(right) +
      right,
  };
}
