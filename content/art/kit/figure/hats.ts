import type { Ramp } from '../palette.ts';
import { chiefs } from './hats/chiefs.ts';
import { crowns } from './hats/crowns.ts';
import { folk } from './hats/folk.ts';
import type { HatDress, Headgear } from './hats/hat.ts';
import { helmets } from './hats/helmets.ts';
import { officials } from './hats/officials.ts';
import { scholars } from './hats/scholars.ts';

/** Everything a man, or a woman in arms, wears on the head. A new hat is one entry in one of these tables. */
const hats = { ...officials, ...scholars, ...folk, ...chiefs, ...crowns, ...helmets };
export type Hat = keyof typeof hats;

export const hat = (kind: Hat, dress: HatDress & { metal: Ramp }): Headgear => hats[kind](dress);
export const allHats = Object.keys(hats) as Hat[];
