import type { Outfit } from './dress.ts';
import { civil, type CivilDress } from './garments/civil.ts';
import { errands } from './garments/errands.ts';
import { gowns } from './garments/gowns.ts';
import { war } from './garments/war.ts';
import { working } from './garments/working.ts';

const garments = { ...civil, ...working, ...war, ...gowns, ...errands };
export type Garment = keyof typeof garments;

/** What the figure wears. A new garment is one entry in one of these tables. */
export const garment = (kind: Garment, dress: CivilDress): Outfit => garments[kind](dress);
export const allGarments = Object.keys(garments) as Garment[];
/** Sleeves that end at the wrist: arms hang or rest on the hip instead of meeting in the sleeves. */
export const closelyCut = (kind: Garment): boolean => kind in working || kind in war || kind in errands;
export const cutForWomen = (kind: Garment): boolean => kind in gowns || kind in errands;
