import type { Catalogue } from './kit/workshop.ts';
import { basic } from './recipes/basic.ts';
import { common } from './recipes/common.ts';
import { company } from './recipes/company.ts';
import { duties } from './recipes/duties.ts';
import { household } from './recipes/household.ts';
import { home } from './recipes/home.ts';
import { homeButtons } from './recipes/homeButtons.ts';
import { items } from './recipes/items.ts';
import { people } from './recipes/people.ts';
import { preload } from './recipes/preload.ts';
import { server } from './recipes/server.ts';
import { sparks } from './recipes/sparks.ts';

/** A file of recipes adds its import above and its catalogue here. */
const catalogues: readonly Catalogue[] = [
  // recipes
  basic,
  common,
  company,
  duties,
  home,
  household,
  homeButtons,
  people,
  items,
  preload,
  server,
  sparks,
];

/** Every picture of the game by the path the client asks for. */
export const pictures: Catalogue = new Map(catalogues.flatMap((catalogue) => [...catalogue]));
