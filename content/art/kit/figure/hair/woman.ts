import type { Ramp } from '../../palette.ts';
import { coiffure, type Coiffure } from './coiffures.ts';
import { fringe, type Fringe } from './fringes.ts';
import { tresses, type Tresses } from './tresses.ts';
import { toneOf } from './tone.ts';

export interface WomanHair {
  hair: Coiffure;
  fringe: Fringe;
  tresses: Tresses;
  hairColour: string;
}

/** A woman's hair in two layers: what lies behind the face, and what lies over it. */
export function womanHair(traits: WomanHair, jewel: Ramp, flower: Ramp, side: number): { back: string; front: string } {
  const tone = toneOf(traits.hairColour);
  const fall = tresses(traits.tresses, tone, jewel, side);
  return { back: fall.back, front: fall.front + coiffure(traits.hair, { tone, jewel, flower }) + fringe(traits.fringe, tone) };
}
