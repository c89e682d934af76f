import type { Attribute } from './book.ts';
import type { ItemName } from './items/all.ts';

/** Every member of a hero group carries both halos of the group. */
export interface Halo {
  name: string;
}

export const halos: Readonly<Record<number, Halo>> = {
  1: { name: '四大奸臣' },
  2: { name: '奸臣当道' },
  3: { name: '巾帼五虎' },
  4: { name: '巾帼英雄' },
  5: { name: '部落首领' },
  6: { name: '称雄西域' },
};

export interface HaloRule {
  group: number;
  raises: Attribute | 'all';
  /** The bonus at each level from 1, as a fraction. */
  bonuses: readonly number[];
  /** Buys levels: one piece for the first, two for the second. Without it the level is how many heroes of the group the player has. */
  item?: ItemName;
}

export const haloRules: Readonly<Record<number, HaloRule>> = {
  1: { group: 1, raises: 'all', bonuses: [0.05, 0.1, 0.2, 0.35] },
  2: { group: 1, raises: 'intelligence', bonuses: [0.1, 0.2, 0.3, 0.4, 0.5], item: '权臣密函' },
  3: { group: 2, raises: 'all', bonuses: [0.05, 0.1, 0.15, 0.25, 0.4] },
  4: { group: 2, raises: 'force', bonuses: [0.1, 0.2, 0.3, 0.4, 0.5], item: '凤翎令旗' },
  5: { group: 3, raises: 'all', bonuses: [0.2] },
  6: { group: 3, raises: 'force', bonuses: [0.1, 0.2, 0.3, 0.4, 0.5], item: '狼头金符' },
};
