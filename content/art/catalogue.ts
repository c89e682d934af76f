import type { Catalogue } from './kit/workshop.ts';

/** A file of recipes adds its import above and its catalogue here. */
const catalogues: readonly Catalogue[] = [
  // recipes
];

/** Every picture of the game by the path the client asks for. */
export const pictures: Catalogue = new Map(catalogues.flatMap((catalogue) => [...catalogue]));
