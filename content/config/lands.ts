/** The kinds of country that a chapter's map may show, in the order of their pictures. */
export const views = ['river', 'forest', 'town', 'marsh', 'snow', 'dunes', 'jungle', 'shore', 'grassland', 'city'] as const;
export type View = (typeof views)[number];

/** The parts of the world that the campaign leads through, in the order of their pictures, and what their maps show in turn. */
const maps = {
  hills: ['forest', 'river', 'jungle'],
  town: ['town', 'city'],
  saltPans: ['marsh', 'shore'],
  canal: ['river', 'marsh', 'town'],
  silkCity: ['city', 'town'],
  mines: ['jungle', 'forest'],
  coast: ['shore'],
  gorge: ['river', 'forest', 'jungle'],
  capital: ['city'],
  pass: ['snow'],
  steppe: ['grassland'],
  desert: ['dunes'],
  road: ['grassland'],
  palace: ['city'],
} as const satisfies Record<string, readonly View[]>;

export type Land = keyof typeof maps;
export const lands = Object.keys(maps) as readonly Land[];

/** Numbers of pictures: a chapter's map, and the ground that its fights and its boss stand on. */
export interface Scenery {
  view: number;
  ground: number;
}

export function sceneryIn(land: Land, turn: number): Scenery {
  const shown = maps[land];
  return { view: views.indexOf(shown[turn % shown.length]!), ground: lands.indexOf(land) };
}
