/** The pictures behind the opening's speakers, by resource key, each as high as the stage; said for whoever paints them. */
export const scenes = {
  chronicle_png: "the court's chronicle, opened at a fresh page, with room for lines across its upper half",
  yd_1_png:
    'lantern street at nightfall: rows of lit paper lanterns, a small lantern shop with an open front, far palace roofs in mist',
  yd_2_png: 'small living room in the evening: low table with two bowls of noodles, one round lantern, window with a moon',
  first_night_png:
    'the town from above on a starry night: three lanes with a lantern shop at their end, two people on their way, room for lines in the sky',
  yd_6_png: "the player's front court on a clear morning: open gate, one lantern still hanging by it, first sunlight, a sparrow",
} as const;

export type Scene = keyof typeof scenes;
