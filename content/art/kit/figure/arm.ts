import { smooth } from '../brush.ts';
import { mix, ramps, type RampName } from '../palette.ts';
import { line, linear, linearAt, n, path, shadow, type Point } from '../svg.ts';
import { band, cloth } from './cloth.ts';

const skin = '#f2c9a4';
const edge = mix(skin, '#5a2a1e', 0.72);
/** All parts of the hand share one gradient, so that no seams show between them. */
const flesh = () => linearAt([170, 60], [226, 236], [mix(skin, '#ffffff', 0.36), skin, mix(skin, '#c8714f', 0.32)]);

/** Both sides of a finger. Its joints are written as 'x y thickness  x y thickness …', from the root to the tip. */
function sides(joints: readonly (readonly number[])[]): readonly [Point[], Point[]] {
  const spine = smooth(
    joints.map(([x, y]) => [x!, y!]),
    6,
  );
  const thick = smooth(
    joints.map(([, , r], i) => [i, r!]),
    6,
  );
  const side = (k: number) =>
    spine.map(([x, y], i): Point => {
      const [ax, ay] = spine[Math.max(0, i - 1)]!;
      const [bx, by] = spine[Math.min(spine.length - 1, i + 1)]!;
      const out = (k * thick[i]![1]) / (Math.hypot(bx - ax, by - ay) || 1);
      return [x + (by - ay) * out, y - (bx - ax) * out];
    });
  return [side(1), side(-1)];
}

/** A finger. `above` and `below` tell at which share of its length its upper and lower outline begin, where it leaves the hand. */
function finger(text: string, above = 0, below = 0): string {
  const joints = text.split('  ').map((joint) => joint.split(' ').map(Number));
  const [upper, lower] = sides(joints);
  const r = joints.at(-1)![2]!;
  const course = (points: readonly Point[]) => points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');
  const round = (a: number, b: number) =>
    `M${course(upper.slice(a * upper.length))}A${r} ${r * 1.15} 0 0 1 ${course(lower.slice(b * lower.length).toReversed())}`;
  return path(round(0, 0), flesh()) + line(round(above, below), edge, 2.6);
}

/** The back of the hand with its wrist; the fingers' roots lie under it or run out of it. */
const back = 'M372 92C330 84 290 70 250 70C222 70 196 82 196 106C198 136 240 176 290 182C320 184 350 182 372 180Z';
const palm = () => path(back, flesh()) + line(back, edge, 2.6);

const gestures = {
  hold: (held: string) =>
    finger('236 92 20  164 60 15.5  116 74 13  88 104 10') +
    finger('236 98 20  156 76 17  112 108 14  98 150 11') +
    finger('232 104 21  150 94 18  114 136 15  106 184 12') +
    held +
    palm() +
    finger('244 108 30  164 108 19.5  132 150 16  128 194 12.5', 0.24, 0.09) +
    finger('300 146 32  236 168 22  186 190 18  152 210 13', 0.42, 0),
  open: () =>
    finger('236 92 20  162 60 15.5  118 54 13  80 62 10') +
    finger('236 98 20  152 74 17  102 78 14  56 96 11') +
    finger('232 104 21  148 92 18  96 106 15  52 132 12') +
    palm() +
    finger('244 108 30  160 112 19.5  114 138 16  76 172 12.5', 0.24, 0.09) +
    finger('300 146 32  236 170 22  194 202 18  168 236 13', 0.42, 0),
};

/** An arm that reaches in from the right, seen from near. The hand holds something from above, or has let it go. */
export function arm(gesture: keyof typeof gestures, tone: RampName, held = ''): string {
  const { ink, paper } = ramps;
  const ramp = ramps[tone];
  const mouth = 'M366 60C360 170 384 290 440 388';
  return shadow(
    5,
    path('M366 60C330 130 340 290 440 388C470 300 420 160 366 60Z', linear([ramp.deep, ramps.ink.deep]), {
      stroke: ramps.ink.deep,
      'stroke-width': 2.4,
    }),
    gestures[gesture](held),
    path('M340 84Q334 134 344 188L392 196V80Z', linear([paper.light, paper.mid, paper.dark]), {
      stroke: paper.deep,
      'stroke-width': 2.4,
    }),
    cloth(`${mouth}C560 408 700 404 860 376V-10C700 -6 500 22 366 60Z`, {
      ramp,
      weave: 'clouds',
      folds: ['426 70 520 170 660 220 850 226', '440 170 500 270 620 330 850 340', '480 40 600 90 700 104 850 96'],
      ridges: ['440 120 520 220 660 270 850 284', '540 36 640 60 850 52'],
      inside: band('M382 56C376 166 400 286 456 396', 34, ink),
    }),
  );
}
