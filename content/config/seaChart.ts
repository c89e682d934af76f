export type Spot = readonly [x: number, y: number];

/** A place on a sheet of the sea map. */
export interface Harbour {
  /** The upper left corner of its building; the land is painted under it. */
  readonly build: Spot;
  /** The middle of the boat that lies there. It looks at the land. */
  readonly boat: Spot;
  readonly looksRight: boolean;
  /** A point towards which the boat's way to this place bends, if there is land on the straight way. */
  readonly via: Spot | undefined;
}

export interface Chart {
  readonly harbours: readonly Harbour[];
  /** The way from the last harbour to the next sheet. It bends towards `viaX` on the map; the rest are distances from the boat. */
  readonly exit: { readonly viaX: number; readonly viaUp: number; readonly right: number; readonly up: number };
}

const eastOf = ([x, y]: Spot): Spot => [x + 255, y + 90];
const westOf = ([x, y]: Spot): Spot => [x - 105, y + 90];
const at = (build: Spot, berth: typeof eastOf, via?: Spot): Harbour => ({
  build,
  boat: berth(build),
  looksRight: berth === westOf,
  via,
});

// Above each building there must be room for its name. Buttons of the page cover the lower corners, and the boats stay near the middle.

export const MAP_INFO_1: Chart = {
  harbours: [
    at([470, 1650], westOf),
    at([80, 1450], eastOf),
    at([830, 1390], westOf),
    at([60, 1090], eastOf),
    at([850, 1045], westOf),
    at([455, 880], eastOf),
    at([75, 735], eastOf, [540, 630]),
    at([845, 715], westOf, [540, 700]),
    at([105, 400], eastOf),
    at([800, 390], westOf),
  ],
  exit: { viaX: 700, viaUp: 294, right: -100, up: 580 },
};

export const MAP_INFO_2: Chart = {
  harbours: [
    at([450, 1655], eastOf),
    at([840, 1440], westOf),
    at([85, 1400], eastOf),
    at([845, 1085], westOf),
    at([60, 1050], eastOf),
    at([465, 885], westOf),
    at([840, 730], westOf, [540, 630]),
    at([70, 720], eastOf, [540, 700]),
    at([790, 400], westOf),
    at([120, 390], eastOf),
  ],
  exit: { viaX: 375, viaUp: 294, right: 100, up: 580 },
};
