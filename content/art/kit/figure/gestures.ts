import type { Point } from '../svg.ts';

/** What an arm does. Written for the arm at the right of the picture; the other one is its mirror image. */
export interface Gesture {
  elbow: Point;
  wrist: Point;
}

export const gestures = {
  /** Before the belt, sleeve to sleeve. */
  fold: { elbow: [114, 214], wrist: [16, 212] },
  /** One hand alone before the belt. */
  rest: { elbow: [114, 214], wrist: [40, 214] },
  /** Lifted before the chest. */
  raise: { elbow: [116, 212], wrist: [46, 158] },
  hang: { elbow: [101, 212], wrist: [98, 312] },
  /** Beside the body, round a pole. */
  staff: { elbow: [120, 186], wrist: [108, 246] },
  hip: { elbow: [128, 196], wrist: [76, 236] },
  /** Stretched out from the shoulder. */
  aim: { elbow: [132, 118], wrist: [196, 112] },
  /** Drawn back to the cheek. */
  draw: { elbow: [146, 112], wrist: [70, 98] },
  /** High above the head. */
  up: { elbow: [132, 72], wrist: [118, -26] },
  wide: { elbow: [130, 158], wrist: [178, 214] },
} satisfies Record<string, Gesture>;
export type GestureName = keyof typeof gestures;
