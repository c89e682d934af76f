import { box, linear, move, type Point } from '../svg.ts';
import { country, knoll, tracks, type Soil } from './chart.ts';
import { mist, mountains } from './land.ts';
import { vignette } from './light.ts';

export interface March {
  soil: Soil;
  sky: readonly string[];
  /** Mountains at the horizon, the far range first. */
  ranges: readonly string[];
  haze: string;
  /** Rises between the bends of the road. */
  mounds: string;
  road?: readonly [rim: string, earth: string, middle: string];
  /** What lies under the road, and what stands beside it from back to front. */
  ground?: () => string;
  scenery: () => string;
  /** Colour that the hour lays over everything. */
  hour?: string;
}

export const marchSize = [1080, 1150] as const;

/** The road that leads past every fight of a chapter; its markers stand on these bends. */
const road: readonly Point[] = [
  [-40, 1120],
  [157, 1012],
  [330, 930],
  [475, 862],
  [660, 880],
  [812, 830],
  [880, 700],
  [723, 572],
  [520, 560],
  [301, 510],
  [330, 390],
  [524, 328],
  [640, 250],
  [600, 190],
];

const rises: readonly (readonly [x: number, y: number, width: number, height: number])[] = [
  [120, 400, 420, 190],
  [930, 430, 460, 220],
  [700, 480, 260, 90],
  [60, 740, 360, 170],
  [540, 760, 330, 120],
  [1050, 720, 260, 130],
  [640, 1060, 420, 120],
  [980, 1040, 400, 170],
];

/** A stretch of country seen from a hill, with the campaign's road through it. */
export function march(seed: string, { soil, sky, ranges, haze, mounds, road: colours, ground, scenery, hour }: March): string {
  const [width, height] = marchSize;
  return (
    country(width, height, seed, [0, width], soil) +
    box(0, 0, width, 190, 0, linear(sky)) +
    ranges
      .map((colour, i) =>
        move(
          -20,
          180 + i * 24,
          mountains({
            seed: `${seed} range ${i}`,
            width: width + 40,
            height: 170 - i * 40,
            colour,
            mist: haze,
            peaks: 6 + i * 2,
          }),
        ),
      )
      .join('') +
    mist(width / 2, 216, width * 1.5, 90, haze, 0.9) +
    rises.map(([x, y, w, h]) => knoll(x, y, w, h * 0.62, mounds, soil.base[1]!)).join('') +
    (ground?.() ?? '') +
    tracks([road], 42, colours) +
    scenery() +
    (hour ? box(0, 0, width, height, 0, hour, { opacity: 0.24 }) : '') +
    vignette(width, height, 0.5, 0.12)
  );
}
