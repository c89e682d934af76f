import type { Catalogue } from '../kit/workshop.ts';
import { children } from './peopleChildren.ts';
import { foes } from './peopleFoes.ts';
import { heroes } from './peopleHeroes.ts';
import { player } from './peoplePlayer.ts';
import { soldiers } from './peopleSoldiers.ts';
import { town } from './peopleTown.ts';
import { wives } from './peopleWives.ts';

/** Everybody with a face. */
export const people: Catalogue = new Map(
  [player, heroes, wives, children, foes, town, soldiers].flatMap((catalogue) => [...catalogue]),
);
