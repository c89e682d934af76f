import { darken, lighten, ramps, type RampName } from '../palette.ts';
import { dot, fade, group, line, linear, n, oval, path } from '../svg.ts';

/**
 * Tiny soldiers with their feet at (47, 89), seen from the side and facing right. At this size only three
 * things are read: the big head, the weapon and the colour of the army, so everything else stays plain. A pose is a set
 * of angles for each frame.
 */
export type Arm = 'spear' | 'blade' | 'bow';
export type Action = 'stand' | 'move' | 'attack' | 'death';
/** What soldiers have on their heads: armies have helmets, outlaws the others. */
export type Headgear = 'helmet' | 'scarf' | 'straw' | 'fur';
const framesPerAction = 6;

interface Pose {
  bob: number;
  lean: number;
  front: number;
  back: number;
  arm: number;
  reach: number;
  fall: number;
  draw: number;
}
const rest: Pose = { bob: 0, lean: 0, front: 0, back: 0, arm: 0, reach: 0, fall: 0, draw: 0 };

function pose(arm: Arm, action: Action, frame: number): Pose {
  const turn = (frame / framesPerAction) * Math.PI * 2;
  const t = frame / (framesPerAction - 1);
  switch (action) {
    case 'stand':
      return { ...rest, bob: Math.sin(turn) * 1.2, arm: Math.sin(turn) * 3 };
    case 'move':
      return {
        ...rest,
        bob: -Math.abs(Math.sin(turn)) * 4,
        lean: 6,
        front: Math.sin(turn) * 34,
        back: -Math.sin(turn) * 34,
        arm: Math.sin(turn) * 8,
      };
    case 'attack': {
      // Wind up for two frames, strike fast, come back slowly.
      const strikes = {
        blade: [
          [-10, -4, -4],
          [-44, -9, -10],
          [-56, -11, -12],
          [34, 15, 15],
          [22, 12, 11],
          [6, 4, 3],
        ],
        spear: [
          [-4, -5, -3],
          [-7, -12, -7],
          [-8, -15, -9],
          [-10, 13, 14],
          [-8, 10, 10],
          [-2, 3, 3],
        ],
        bow: [
          [-4, 3, -2],
          [-6, 4, -4],
          [-8, 4, -6],
          [-8, 4, -3],
          [-5, 3, -1],
          [-2, 1, 0],
        ],
      } as const;
      const [angle, reach, lean] = strikes[arm][frame]!;
      return { ...rest, arm: angle, reach, lean, front: reach * 1.2, back: -reach * 0.9, draw: frame < 3 ? (frame + 1) / 3 : 0 };
    }
    case 'death':
      return { ...rest, fall: Math.min(1, t * 1.15), bob: -Math.sin(Math.min(1, t * 1.4) * Math.PI) * 9, arm: -70 * t, lean: -8 };
  }
}

export function soldier(arm: Arm, colour: RampName, action: Action, frame: number, wears: Headgear = 'helmet'): string {
  const p = pose(arm, action, frame);
  const { light, mid, dark, deep } = ramps[colour];
  const { gold, silver, sandal } = ramps;
  const rim = { stroke: darken(deep, 0.35), 'stroke-width': 2.4, 'stroke-linejoin': 'round' };
  const leg = (angle: number, near: boolean) =>
    group(
      `translate(${near ? 45 : 50} 68) rotate(${n(-angle)})`,
      path('M-5 -3H6L6 14H-4Z', near ? '#efe2c4' : '#b9a988', rim),
      path('M-5 11H7Q13 16 11 20H-5Z', ramps.ink.dark, rim),
    );
  const steel = linear(['#ffffff', silver.mid, silver.dark], 20);
  const weapon = {
    spear: () =>
      line('M-28 2L34 -2', sandal.deep, 5) +
      line('M-28 2L34 -2', sandal.light, 2) +
      path('M32 -8L51 -3L32 3Z', steel, rim) +
      path('M28 -4L34 -3L32 7L26 6Z', ramps.cinnabar.mid),
    blade: () =>
      group(
        'rotate(-46)',
        path('M4 -4L34 -8Q44 -8 46 -14Q46 2 30 4L4 3Z', steel, rim),
        line('M-7 0H4', sandal.deep, 5),
        dot(4, 0, 3.6, gold.mid, { stroke: gold.deep, 'stroke-width': 1.4 }),
      ),
    bow: () =>
      line('M8 -26Q26 0 8 26', sandal.deep, 5.4) +
      line('M8 -26Q26 0 8 26', gold.mid, 2.4) +
      line(`M8 -26L${n(8 - p.draw * 17)} 0L8 26`, '#f7ecd2', 1.3) +
      (p.draw || action !== 'attack'
        ? line(`M${n(8 - p.draw * 17)} 0H${n(32 - p.draw * 12)}`, sandal.mid, 2.4) +
          path(`M${n(31 - p.draw * 12)} -3.6l9 3.6l-9 3.6Z`, steel)
        : ''),
  }[arm];
  const cloth = linear([lighten(light, 0.3), mid, dark], 60);
  const hair = path('M33 30C31 16 38 12 46 14L44 36Q36 37 33 30Z', ramps.ink.dark, rim);
  const headgear = {
    helmet: () =>
      path('M31 31C29 8 42 4 50 4C62 4 68 14 67 24Q56 16 44 20L43 36Q35 38 31 31Z', cloth, rim) +
      line('M67 23Q55 15 42 20', gold.mid, 3.2) +
      path('M46 5L50 -5L54 5Z', gold.mid, { stroke: gold.deep, 'stroke-width': 1.3 }) +
      path('M50 -4C40 -13 30 -8 27 3C34 -2 42 -2 50 0Z', ramps.cinnabar.mid, {
        stroke: ramps.cinnabar.deep,
        'stroke-width': 1.6,
      }),
    scarf: () =>
      hair +
      path('M34 22Q22 18 18 28Q26 27 28 28Q22 34 24 40Q34 34 35 25Z', mid, rim) +
      path('M32 26C30 10 42 7 50 7C60 7 66 13 66 21Q50 17 32 26Z', cloth, rim),
    straw: () =>
      hair +
      path('M22 24L49 -1L76 19Q50 18 22 24Z', linear([gold.light, ramps.paper.dark], 60), rim) +
      line('M49 1L40 20M49 1L59 18', sandal.mid, 1.4),
    fur: () =>
      hair +
      path('M33 20Q32 0 49 -1Q66 0 66 17Z', cloth, rim) +
      path('M35 18Q27 30 33 43Q41 45 43 37L43 22Z', linear([sandal.light, sandal.mid], 70), rim) +
      path('M31 21Q29 11 37 11Q49 4 63 8Q71 10 68 20Q50 14 33 24Z', linear([ramps.paper.mid, sandal.light], 70), rim),
  }[wears];
  const body = group(
    `translate(0 ${n(p.bob)}) rotate(${n(p.lean)} 47 72)`,
    path('M34 46C22 54 20 66 22 76L36 72Z', linear([mid, deep]), rim),
    path('M35 44Q48 38 60 44L63 72Q48 79 32 72Z', linear([light, mid, dark], 70), rim),
    line('M34 52H61M34 60H62M33 67H62', deep, 1.5, { opacity: 0.6 }),
    path('M33 62Q48 69 62 62L63 68Q48 75 32 68Z', sandal.dark, { stroke: sandal.deep, 'stroke-width': 1.3 }),
    dot(50, 67, 3.4, gold.mid, { stroke: gold.deep, 'stroke-width': 1.2 }),
    oval(49, 28, 15.5, 15, linear(['#ffe9d2', '#efbe96'], 70), rim),
    action === 'death' && frame > 2
      ? line('M51 27l6 5M57 27l-6 5', '#2b1b17', 2.2)
      : oval(56, 29, 2, 3.2, '#2b1b17') + line('M51.5 23L59 24.6', '#2b1b17', 2),
    oval(52, 35, 3.4, 1.8, '#ee7d6c', { opacity: 0.45 }),
    headgear(),
    group(
      `translate(${n(50 + p.reach)} 55) rotate(${n(p.arm)})`,
      weapon(),
      path('M-13 -6Q-2 -10 5 -4L4 5Q-6 8 -14 4Z', linear([mid, dark]), rim),
      dot(5, 0, 4.6, '#f6cfa8', rim),
    ),
  );
  const fallen = group(
    `translate(${n(36 * p.fall)} ${n(-17 * p.fall)}) rotate(${n(-84 * p.fall)} 44 86)`,
    leg(p.back, false),
    leg(p.front, true),
    body,
  );
  return fade(
    action === 'death' && frame === framesPerAction - 1 ? 0.72 : 1,
    oval(47 + p.fall * 4, 89 + p.fall * 1.5, 21 + p.fall * 16, 4.4, '#1d0f0b', { opacity: 0.34 }),
    fallen,
  );
}
