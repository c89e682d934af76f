import type { Catalogue } from '../../kit/workshop.ts';
import { children } from './children.ts';
import { foes } from './foes.ts';
import { heroes } from './heroes.ts';
import { player } from './player.ts';
import { soldiers } from './soldiers.ts';
import { town } from './town.ts';
import { wives } from './wives.ts';

/** Everybody with a face. */
export const people: Catalogue = new Map(
  [player, heroes, wives, children, foes, town, soldiers].flatMap((catalogue) => [...catalogue]),
);
