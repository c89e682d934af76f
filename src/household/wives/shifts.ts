import { getResUrl } from '../../app/resources.ts';

/** The height of a wife's pictures in her evening. */
export const eveningHeight = 1380;

/** Wives who stand beside the middle of these pictures, by day and in the evening. */
const aside: Readonly<Record<number, readonly [day: number, evening: number]>> = {
  2007: [-150, 50],
  2014: [150, 100],
  2020: [-50, 0],
  2021: [0, -60],
};

/** How far a wife's pictures of some height move, so that she stands in the middle. */
export function shiftsOf(wife: number, height: number): readonly [day: number, evening: number] {
  const [day, evening] = aside[wife] ?? [0, 0];
  const scale = height / eveningHeight;
  return [day * scale, evening * scale];
}

/** Wives who sit down for the evening. */
const seated: ReadonlySet<number> = new Set([2007, 2013, 2017, 2019, 2025]);
/** How much lower that brings a wife's head in a picture of some height. */
export const sinkOf = (wife: number, height: number): number => (seated.has(wife) ? (140 * height) / eveningHeight : 0);

/** Her pictures by day and, if she has one, in the evening. */
export const picturesOf = (wife: number): string[] => [`wife_full_${wife}_png`, `wife_special_${wife}_png`].filter(getResUrl);
