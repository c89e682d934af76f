import { type Pack, stacks } from '../../content/config/items/all.ts';
import { began, DAY, HOUR } from '../../world/calendar.ts';
import type { Keeper } from '../../world/facts.ts';
import { setRank } from '../../world/features/home/career.ts';
import { receive } from '../../world/features/items/purse.ts';
import type { Player } from '../../world/Player.ts';
import { World } from '../../world/World.ts';
import { newcomer } from '../world/newcomer.ts';

const provisions: Pack = {
  元宝: 1900,
  家宴食材: 2,
  家宴佐料: 2,
  官宴食材: 1,
  官宴佐料: 1,
  宴会贺礼: 1,
  老鼠: 1,
  翰林令牌: 1,
  黄马褂: 2,
};

/** Gives a player the rank and all items that he needs for gatherings. Then he has 2000 gold. */
export function equip(player: Player, rank = 7): void {
  setRank(player, rank);
  receive(player, ...stacks(provisions));
}

/** Moves the clock forward by some days, because simulated players need them to reach the rank for gatherings. */
export function letOthersRise(world: World): World {
  began(world);
  world.moveClock(10 * DAY);
  return world;
}

/** Makes a real player without a screen. */
export function official(name: string, world = letOthersRise(new World(undefined, () => {})), rank?: number, server?: string) {
  const client = newcomer(name, world, server);
  client.world.happen(() => equip(client.player, rank));
  return client;
}

/** Seconds until an hour after the credit shop's next delivery. */
export const untilStocked = ({ now }: Keeper): number => 7 * HOUR - (now % (6 * HOUR));
