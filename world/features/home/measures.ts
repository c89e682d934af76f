import type { Measure, Standing } from '../../../content/config/deeds.ts';
import { deeds } from '../../deeds.ts';
import type { Player } from '../../Player.ts';
import { campaign } from '../campaign/campaign.ts';
import { career, power } from './career.ts';
import { children, nurserySeats } from '../household/children.ts';
import { heroes } from '../heroes/heroes.ts';
import { vipLevel } from '../items/recharge.ts';
import { schoolSeats } from '../heroes/school.ts';
import { wives } from '../household/wives.ts';

const count = (all: object): number => Object.keys(all).length;

/** A feature that adds a standing adds it here. */
const standings: { readonly [Name in Standing]?: (player: Player) => number } = {
  careerLevel: (player) => career(player).rank,
  vipLevel,
  power,
  heroes: (player) => count(heroes(player)),
  bestHeroLevel: (player) => Math.max(...Object.values(heroes(player)).map(({ level }) => level)),
  wives: (player) => count(wives(player)),
  intimacy: (player) => Object.values(wives(player)).reduce((sum, { intimacy }) => sum + intimacy, 0),
  charm: (player) => Object.values(wives(player)).reduce((sum, { charm }) => sum + charm, 0),
  children: (player) => children(player).length,
  nurserySeats,
  schoolSeats,
  campaign: (player) => campaign(player).chapter,
};

/** How far a player has come in what tasks, achievements and activities ask for. */
export function measure(player: Player, what: Measure): number {
  return standings[what as Standing]?.(player) ?? deeds(player)[what as keyof ReturnType<typeof deeds>] ?? 0;
}
