import { Action, type Union } from '../../content/proto/messages.ts';
import { type Alliance, allianceOf, seatOf } from '../../world/features/alliance/alliances.ts';
import { admit } from '../../world/features/alliance/membership.ts';
import { setRank } from '../../world/features/home/career.ts';
import { receive, resources } from '../../world/features/items/purse.ts';
import type { Player } from '../../world/Player.ts';
import type { World } from '../../world/World.ts';
import { type Newcomer, newcomer } from '../world/newcomer.ts';

/** Gives a player the rank for an alliance, and the gold to found one. */
export function ennoble(player: Player): void {
  setRank(player, 6);
  receive(player, { id: resources.gold, count: 900 });
}

export function official(name: string, world?: World): Newcomer {
  const one = newcomer(name, world);
  one.world.happen(() => ennoble(one.player));
  return one;
}

export function founder(name: string, world?: World): Newcomer {
  const one = official(name, world);
  one.ask(Action.CREATE_UNION, { info: { name: `${name}之盟` } });
  return one;
}

/** The player's alliance. Must be read anew each time, because a refused request replaces all facts by copies. */
export const own = ({ player }: { player: Player }): Alliance => allianceOf(player)!;

export function seat(player: Player, alliance: Alliance, job: Union.Job): void {
  admit(alliance, player);
  seatOf(alliance, player.num)!.job = job;
}

/** A new player in the same alliance as another one. */
export function fellow(name: string, of: { player: Player }, job: Union.Job): Newcomer {
  const one = official(name, of.player.world);
  one.world.happen(() => seat(one.player, own(of), job));
  return one;
}
