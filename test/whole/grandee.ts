import { wives } from '../../content/config/girl.ts';
import { heroes } from '../../content/config/hero.ts';
import { items } from '../../content/config/items/all.ts';
import { Action, Child, Sex, Union } from '../../content/proto/messages.ts';
import { alliancesOf } from '../../world/features/alliance/alliances.ts';
import { marchTo } from '../../world/features/campaign/campaign.ts';
import { addHero, heroes as ownHeroes } from '../../world/features/heroes/heroes.ts';
import { career, setRank } from '../../world/features/home/career.ts';
import { bringUp } from '../../world/features/household/children.ts';
import { eveningsFeature } from '../../world/features/household/evenings.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { receive, resources } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import type { Player } from '../../world/Player.ts';
import { seat } from '../alliance/fellows.ts';

/** Gives a player riches, a high rank, heroes, a family and prisoners. */
export function enrich(player: Player): void {
  while (career(player).rank < 13) setRank(player, career(player).rank + 1);
  for (const id of Object.keys(heroes).slice(0, 18)) addHero(player, Number(id));
  for (const hero of Object.values(ownHeroes(player))) hero.level = 70;
  const mother = Number(Object.keys(wives)[1]);
  addWife(player, mother);
  for (const sex of [Sex.MALE, Sex.FEMALE]) for (const degree of [0, Child.Status.ZY]) bringUp(player, mother, sex, degree);
  marchTo(player, 82, 5, 7);
  paid(player, 6);
  receive(player, ...Object.values(items).map(([id]) => ({ id, count: 5 })));
  receive(player, ...Object.values(resources).map((id) => ({ id, count: 1e9 })));
}

export function leadAlliance(player: Player): void {
  const alliance = alliancesOf(player).at(-1)!;
  alliance.members.find(({ job }) => job === Union.Job.JOB_PRESIDENT)!.job = Union.Job.JOB_MEMBER;
  alliance.fortune += 1e6;
  seat(player, alliance, Union.Job.JOB_PRESIDENT);
}

export const energyOf = (player: Player) => eveningsFeature.records!.girlData!(player).energyRemain;
/** Spends the evenings until he has no energy left. */
export function summonAll(player: Player): void {
  while (energyOf(player)) eveningsFeature.requests![Action.RANDOM_PLAY_GIRL]!(player, {});
}
