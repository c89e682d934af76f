import { getResUrl } from '../../app/resources.ts';

/** The height of a wife's pictures in her evening. */
export const eveningHeight = 1380;

/** Wives who don't stand in the middle of their pictures, with the correction for the day's and for the evening's picture. */
const aside: Readonly<Record<number, readonly [day: number, evening: number]>> = {
  2007: [-150, 50],
  2014: [150, 100],
  2020: [-50, 0],
  2021: [0, -60],
};

/** How far a wife's pictures must move so that she stands in the middle. `height` is the height at which they are shown. */
export function shiftsOf(wife: number, height: number): readonly [day: number, evening: number] {
  const [day, evening] = aside[wife] ?? [0, 0];
  const scale = height / eveningHeight;
  return [day * scale, evening * scale];
}

/** Wives who sit in their evening's picture. */
const seated: ReadonlySet<number> = new Set([2007, 2013, 2017, 2019, 2025]);
/** How much lower a wife's head is in the evening's picture because she sits, at the height at which the picture is shown. */
export const sinkOf = (wife: number, height: number): number => (seated.has(wife) ? (140 * height) / eveningHeight : 0);

/** Her pictures by day and, if she has one, in the evening. */
export const picturesOf = (wife: number): string[] => [`wife_full_${wife}_png`, `wife_special_${wife}_png`].filter(getResUrl);
