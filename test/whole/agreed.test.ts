import { expect, test } from 'vitest';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { WivesCommand } from '../../src/household/WivesCommand.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { HOUR } from '../../world/calendar.ts';
import { defeat, prison } from '../../world/features/campaign/prison.ts';
import { host } from '../../world/features/gatherings/hosts.ts';
import { improveWife, wives } from '../../world/features/household/wives.ts';
import { owned } from '../../world/features/items/purse.ts';
import type { Player } from '../../world/Player.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap } from '../screen.ts';
import { energyOf, enrich, summonAll } from './grandee.ts';

const refill = ({ world }: Played): number => 6 * HOUR - (world.now % (6 * HOUR));
const holdings = (player: Player) => [{ ...owned(player) }, host(player).credit, prison(player).fame, energyOf(player)];

/** Opens the exchange for a player who can pay for everything in it, one minute before its goods are replaced. */
async function shop(game: Played): Promise<void> {
  game.happen((player) => (host(player).credit = 50_000));
  game.wait(refill(game) - 60);
  await enter(SceneCommand.SHOW_RESTAURANT_EXCHANGE_DIALOG);
}
async function askForNewGoods(game: Played): Promise<void> {
  await shop(game);
  tap('刷新');
  await later();
}
/** Turns the switch for "all at once" on, and off again. The client doesn't hear that it is off. */
async function switchOff(game: Played, name: string): Promise<void> {
  await later(3000);
  press(name);
  await later(500);
  game.way.isDeaf = true;
  press(name);
  game.way.isDeaf = false;
}

type Step = (game: Played) => unknown;
const agree: Step = () => shows('确定') && tap('确定', -1);

test.each<[what: string, see: Step, change: Step, agree: Step]>([
  ['a good whose shelf has just been filled anew', shop, ({ world }) => world.moveClock(61), () => tap('兑换')],
  ['new goods for gold, when they have come by themselves', askForNewGoods, (game) => game.wait(61), agree],
  ['the same before the news is there', askForNewGoods, ({ world }) => world.moveClock(61), agree],
  [
    'an evening with a wife who has become dearer',
    async ({ player }) => {
      sendNotification(WivesCommand.WIVES_SELECT_INFO, Number(Object.keys(wives(player))[0]));
      await enter(SceneCommand.SHOW_WIFE);
      press('宠幸');
      await later();
    },
    (game) => game.happen((player) => improveWife(player, Number(Object.keys(wives(player))[0]), '红颜亲密', 10)),
    agree,
  ],
  [
    'a pill for energy that has begun to come back',
    async (game) => {
      game.happen(summonAll);
      await enter(SceneCommand.SHOW_WIVES);
      tap('恢复精力');
      await later();
    },
    (game) => game.wait(1300),
    agree,
  ],
  [
    'one question to a prisoner, when all his fame is asked for',
    async (game) => {
      game.happen((player) => [2, 6, 12, 18, 26].forEach((chapter) => defeat(player, chapter)));
      await enter(SceneCommand.SHOW_CELL);
      await switchOff(game, '一键惩罚');
    },
    () => {},
    () => press('问话'),
  ],
  [
    'one summons, when all wives are asked for',
    async (game) => {
      await enter(SceneCommand.SHOW_WIVES);
      await switchOff(game, '一键传唤');
    },
    () => {},
    () => tap('一键传唤', 0),
  ],
])('what has changed since the player saw it is neither paid nor done: %s', async (_, see, change, agreeTo) => {
  const game = await played(enrich);
  await see(game);
  change(game);
  const before = holdings(game.player);
  agreeTo(game);
  await later(1500);
  expect(holdings(game.player)).toEqual(before);
});
