import type { Child, Sex } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Player } from '../../Player.ts';

/** A grown child as other players see it. */
export interface Candidate {
  readonly name: string;
  readonly sex: Sex;
  readonly status: Child.Status;
  /** The sum of the attributes. */
  readonly attr: number;
  readonly parentNum: string;
  readonly parentName: string;
}

export interface Wedding {
  readonly spouse: Candidate;
  readonly time: number;
  /** The number of the proposal that has led to it. */
  readonly proposal?: number;
}

/** By the number of the player's own child. */
export const weddings = kept('weddings', (): Record<number, Wedding> => ({}));

/** What the children's spouses add to the player's attributes. */
export const dowry = (player: Player): number =>
  Object.values(weddings(player)).reduce((sum, { spouse }) => sum + spouse.attr, 0);
