import type { Catalogue } from './kit/workshop.ts';

/** Every picture of the game by the path the client asks for. A recipe file adds its own catalogue here. */
const catalogues: readonly Catalogue[] = [];

export const pictures: Catalogue = new Map(catalogues.flatMap((catalogue) => [...catalogue]));
