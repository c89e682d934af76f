import type { Outfit } from './dress.ts';
import { civil, type CivilDress } from './garments/civil.ts';
import { war } from './garments/war.ts';
import { women } from './garments/women.ts';
import { working } from './garments/working.ts';

const garments = { ...civil, ...working, ...war, ...women };
export type Garment = keyof typeof garments;

/** What the figure wears. A new garment is one entry in one of these tables. */
export const garment = (kind: Garment, dress: CivilDress): Outfit => garments[kind](dress);
export const allGarments = Object.keys(garments) as Garment[];
const bound: ReadonlySet<Garment> = new Set(['rider', 'apron', 'dancer']);
/** Sleeves that end at the wrist: arms hang or rest on the hip instead of meeting in the sleeves. */
export const closelyCut = (kind: Garment): boolean => kind in working || kind in war || bound.has(kind);
export const cutForWomen = (kind: Garment): boolean => kind in women;
