export type Spot = readonly [x: number, y: number];

/** A place on a sheet of the sea map. */
export interface Harbour {
  /** The upper left corner of its building; the land is painted under it. */
  readonly build: Spot;
  /** Where the boat lies, and whether it looks to the right there. */
  readonly boat: Spot;
  readonly looksRight: boolean;
  /** What the way to it bends towards. */
  readonly via: Spot | undefined;
}

export interface Chart {
  readonly harbours: readonly Harbour[];
  /** The way on from the last harbour: the x that it bends towards, and the rest measured from the boat. */
  readonly exit: { readonly viaX: number; readonly viaUp: number; readonly right: number; readonly up: number };
}

const at = (build: Spot, boat: Spot, skewY: 0 | 180, via?: Spot): Harbour => ({ build, boat, looksRight: skewY === 180, via });

export const MAP_INFO_1: Chart = {
  harbours: [
    at([553, 1660], [700, 1776], 0),
    at([455, 1526], [602, 1633], 0),
    at([453, 1280], [607, 1406], 180),
    at([632, 1128], [767, 1203], 0, [924, 1236]),
    at([215, 1033], [344, 1114], 0, [402, 953]),
    at([10, 771], [157, 882], 0),
    at([195, 591], [346, 722], 180, [350, 800]),
    at([916, 576], [888, 709], 0),
    at([727, 389], [699, 530], 0),
    at([161, 424], [304, 503], 0),
  ],
  exit: { viaX: 383, viaUp: 294, right: 0, up: 580 },
};

export const MAP_INFO_2: Chart = {
  harbours: [
    at([520, 1642], [484, 1736], 180),
    at([16, 1507], [171, 1624], 180),
    at([383, 1347], [536, 1488], 180, [515, 1555]),
    at([941, 1377], [911, 1492], 180),
    at([575, 1176], [715, 1284], 0),
    at([381, 918], [528, 1022], 0, [680, 1080]),
    at([920, 827], [897, 908], 180),
    at([248, 672], [400, 782], 0),
    at([917, 501], [885, 635], 0),
    at([211, 413], [369, 531], 0),
  ],
  exit: { viaX: 915, viaUp: 188, right: 455, up: 665 },
};
