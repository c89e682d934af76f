/** Places to which the home screen scrolls: in which scene, and how far at design size. */
export const spots = {
  steward: ['home', 160],
  wives: ['home', 610],
  children: ['home', 527],
  matchmaker: ['home', 841],
  campaign: ['map', 1110],
  /** The map's right end, however high the screen is. */
  prison: ['map', 2366],
  visits: ['map', 0],
  yamen: ['map', 177],
  middle: ['map', 730],
} as const;
export type Spot = keyof typeof spots;
