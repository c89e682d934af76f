import type { Catalogue } from '../kit/workshop.ts';
import { heroes } from './peopleHeroes.ts';
import { wives } from './peopleWives.ts';

/** Everybody with a face. */
export const people: Catalogue = new Map([heroes, wives].flatMap((catalogue) => [...catalogue]));
