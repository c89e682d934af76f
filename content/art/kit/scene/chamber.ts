import { ramps, type Ramp } from '../palette.ts';
import { dot, group, linear, move, n, oval, radial } from '../svg.ts';
import { flower } from './garden.ts';
import { planks } from './ground.ts';
import { petals, type Tree } from './land.ts';
import { type Lamp, moonlight, nightfall, vignette } from './light.ts';
import { moonGate } from './openings.ts';
import { curtain } from './room.ts';

export interface Chamber {
  seed: string;
  silk: Ramp;
  wall: (width: number, height: number) => string;
  /** Where the wall ends. */
  floor: number;
  /** By night, what shines. */
  night?: readonly Lamp[];
  trees?: readonly Tree[];
  /** What stands along the wall, and what lies on the floor in front of it. */
  furniture?: string;
  nearby?: string;
}

/** A carpet on the floor of a room, seen at the angle of the boards. */
export const rug = (x: number, y: number, width: number, { light, mid, dark, deep }: Ramp) =>
  move(
    x,
    y,
    oval(0, 0, width / 2, width * 0.15, linear([mid, dark]), { stroke: deep, 'stroke-width': 5 }),
    oval(0, 0, width * 0.46, width * 0.134, 'none', { stroke: ramps.gold.mid, 'stroke-width': 5 }),
    oval(0, 0, width * 0.36, width * 0.1, 'none', { stroke: light, 'stroke-width': 3, opacity: 0.7 }),
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map((i) => {
        const turn = (i * Math.PI) / 4;
        return group(
          `translate(${n(Math.cos(turn) * width * 0.27)} ${n(Math.sin(turn) * width * 0.076)}) scale(1 0.34)`,
          flower(0, 0, width * 0.036, ramps.gold, i * 40),
        );
      })
      .join(''),
  );

/** A private room behind silk curtains: a round gate opens on the garden, and the middle stays free for whoever lives there. */
export function chamber(
  width: number,
  height: number,
  { seed, silk, wall, floor, night, trees = ['plum', 'bamboo'], furniture = '', nearby = '' }: Chamber,
): string {
  const r = Math.min(width * 0.31, floor * 0.34);
  return (
    wall(width, floor) +
    moonGate(width / 2, 84 + (floor - 84) * 0.5, r, { seed, trees, night: !!night }) +
    furniture +
    planks(floor, width, height - floor) +
    rug(width / 2, floor + (height - floor) * 0.42, width * 0.86, silk) +
    nearby +
    curtain(-10, 84, width * 0.26, floor * 0.94, silk) +
    curtain(width + 10, 84, width * 0.26, floor * 0.94, silk, true) +
    group(`translate(0 ${n(floor * 0.2)})`, petals(width, height * 0.6, 16, seed)) +
    (night ? nightfall(width, height, '#453b86', [[width / 2, floor * 0.5, r, moonlight], ...night], 0.72) : '') +
    dot(
      width / 2,
      floor * 0.62,
      width * 0.6,
      radial([
        [0, night ? '#ffcf7a' : '#fff3d0', night ? 0.32 : 0.28],
        [1, '#ffcf7a', 0],
      ]),
    ) +
    vignette(width, height, 0.5, 0)
  );
}
