interface Place {
  readonly centerX: number;
  readonly top: number;
}

/** Where robe and costumes lie below one of the heads that players choose from. */
export interface HeadFit {
  readonly id: number;
  /** The robe of an official up to the second rank, and of the two above. */
  readonly nowTop: number;
  readonly top: number;
  readonly centerX: number;
  /** The commoner's robe, which some heads need mirrored. */
  readonly buyi: Place & { readonly scale: number; readonly skewY: 0 | 180 };
  /** The costumes by title, and how large they are. */
  readonly title: Readonly<Record<number, Place>>;
  readonly titleScale: number;
}

/** Titles whose costumes have the same cut. */
const cuts = [[1], [2], [3], [4, 5, 6, 7, 8, 10, 15, 16, 17, 18], [9], [11, 12], [13], [14], [19, 20]];

type Pair = readonly [centerX: number, top: number];

function fit(
  id: number,
  [nowTop, top, centerX]: readonly [number, number, number],
  [robeTop, robeX, skewY]: readonly [number, number, 0 | 180],
  ...costumes: readonly Pair[]
): HeadFit {
  const title = Object.fromEntries(
    cuts.flatMap((titles, cut) => titles.map((each) => [each, { centerX: costumes[cut]![0], top: costumes[cut]![1] }])),
  );
  const buyi = { top: robeTop, centerX: robeX, scale: 0.85, skewY };
  return { id, nowTop, top, centerX, buyi, title, titleScale: id < 5 ? 0.9 : 1 };
}

// prettier-ignore
export const women = [
  fit(0, [93, 105, 5], [96, 1, 180], [-2, 100], [-1, 96], [47, 103], [2, 85], [-31, 50], [2, 82], [2, 74], [2, 85], [2, 88]),
  fit(1, [117, 126, 5], [121, -2, 180], [-3, 121], [-2, 119], [48, 123], [0, 107], [-32, 71], [0, 104], [0, 95], [0, 107], [0, 110]),
  fit(2, [118, 128, 5], [118, -3, 180], [-2, 121], [-2, 119], [47, 125], [1, 108], [-32, 76], [1, 105], [1, 98], [2, 108], [1, 111]),
  fit(3, [104, 114, 5], [103, 8, 0], [-2, 110], [-2, 105], [47, 111], [1, 92], [-31, 60], [1, 89], [1, 82], [3, 94], [1, 95]),
  fit(4, [99, 107, 5], [98, 8, 0], [-2, 100], [-2, 100], [47, 103], [1, 86], [-30, 53], [1, 83], [3, 76], [4, 86], [1, 89]),
];

// prettier-ignore
export const men = [
  fit(5, [112, 125, 7], [115, 10, 0], [0, 115], [0, 110], [48, 115], [3, 96], [-30, 65], [3, 92], [3, 88], [3, 98], [3, 99]),
  fit(6, [110, 125, 7], [111, 9, 0], [0, 115], [0, 110], [48, 115], [3, 96], [-30, 65], [3, 93], [3, 88], [3, 98], [3, 99]),
  fit(7, [113, 125, 6], [118, 9, 0], [0, 115], [0, 115], [48, 115], [1, 96], [-30, 65], [1, 93], [1, 88], [1, 98], [1, 99]),
  fit(8, [114, 127, 6.5], [116, 8, 0], [0, 118], [1, 117], [48, 115], [1, 96], [-28, 70], [1, 96], [2, 88], [5, 98], [1, 99]),
  fit(9, [118, 128, 5], [118, -2, 180], [-2, 120], [-1, 120], [48, 125], [1, 102], [-31, 73], [1, 99], [1, 88], [3, 103], [1, 105]),
];
