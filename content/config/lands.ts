/** The kinds of country that a chapter's map may show, in the order of their pictures. */
export const views = ['river', 'forest', 'town', 'marsh', 'snow', 'dunes', 'jungle', 'shore', 'grassland', 'city'] as const;
export type View = (typeof views)[number];

/** Hours and weathers. */
export const airs = ['petals', 'leaves', 'mist', 'dusk', 'rain', 'night', 'snow', 'sand'] as const;
export type Air = (typeof airs)[number];

const mild = ['leaves', 'mist', 'dusk', 'rain', 'night'] as const;
const lush = ['petals', 'rain', 'dusk', 'mist', 'night'] as const;
const icy = ['snow', 'mist', 'snow', 'night', 'dusk'] as const;
const dry = ['sand', 'dusk', 'sand', 'night', 'mist'] as const;

/** The lands of the campaign, in the order of their pictures, with the views and the weathers that their chapters have in turn. */
const places = {
  hills: [['forest', 'river', 'jungle'], mild],
  town: [['town', 'city'], lush],
  saltPans: [['marsh', 'shore'], dry],
  canal: [['river', 'marsh', 'town'], lush],
  silkCity: [['city', 'town'], lush],
  mines: [['jungle', 'forest'], mild],
  coast: [['shore'], mild],
  gorge: [['river', 'forest', 'jungle'], mild],
  capital: [['city'], lush],
  pass: [['snow'], icy],
  steppe: [['grassland'], mild],
  desert: [['dunes'], dry],
  road: [['river'], mild],
  palace: [['city'], lush],
} as const satisfies Record<string, readonly [readonly View[], readonly Air[]]>;

export type Land = keyof typeof places;
export const lands = Object.keys(places) as readonly Land[];

/** Numbers of pictures: a chapter's map, and the ground that its fights and its boss stand on; and what is in the air there. */
export interface Scenery {
  view: number;
  ground: number;
  air: Air;
}

const inTurn = <T>(all: readonly T[], turn: number): T => all[turn % all.length]!;

export function sceneryIn(land: Land, turn: number, air?: Air): Scenery {
  const [shown, weathers] = places[land];
  return { view: views.indexOf(inTurn<View>(shown, turn)), ground: lands.indexOf(land), air: air ?? inTurn<Air>(weathers, turn) };
}
