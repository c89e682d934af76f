import { oneKeyWins, tradePartner, tradeRank } from '../../../content/config/expeditions.ts';
import { stacks } from '../../../content/config/items/all.ts';
import { soldiersLost } from '../../../content/config/pace.ts';
import { tradePlace } from '../../../content/config/tradePlace.ts';
import { Action, Code, Response } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { kept, keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { measure } from '../../measures.ts';
import type { Player } from '../../Player.ts';
import { openRanking } from '../../ranking.ts';
import { refuse } from '../../Refusal.ts';
import { attributes } from '../heroes/heroes.ts';
import { career } from '../home/career.ts';
import { count, resources } from '../items/purse.ts';
import { drawPrizes, offerRun, payRun, type Run, stake } from './expedition.ts';

export const route = keptToday('tradeRoute', () => ({ place: 1 }));
const licence = kept('tradeLicence', () => ({ isOneKey: false }));

/** A place of the trade route. After the last one there is no partner, so the record has only an id. */
function placeRecord(id: number) {
  if (id > tradePlace.length) return { id };
  const { intel, coins, goods } = tradePartner(id);
  return { id, intel, coins, rewards: stacks(goods) };
}

/** The silver that each place costs. It is calculated in the same way as the soldiers that a fight costs. */
function prices(player: Player): (place: number) => number {
  const { intelligence } = attributes(player);
  return (place) => soldiersLost(tradePartner(place).coins, tradePartner(place).intel, intelligence);
}

function nextPlace(player: Player): number {
  if (career(player).rank < tradeRank) refuse(Code.LEVEL_NO_ENOUGH);
  if (route(player).place > tradePlace.length) refuse(Code.END);
  return route(player).place;
}

function runOf(player: Player): Run {
  if (!licence(player).isOneKey) refuse(Code.NO_DONE);
  return { id: resources.coin, from: nextPlace(player), last: tradePlace.length, costOf: prices(player) };
}

function sailOn(player: Player, places: number) {
  const from = route(player).place;
  const place = (route(player).place += places);
  did(player, 'tradeWin', places);
  if (place > oneKeyWins && !licence(player).isOneKey) {
    licence(player).isOneKey = true;
    // Clients read nothing else in a push that unlocks one-key trade, so the new place is also sent by itself.
    player.tell(Response.TRADE_DATA, { place: placeRecord(place) });
  }
  const prizes = Array.from({ length: places }, (_, i) => stacks(tradePartner(from + i).goods)).flat();
  return { score: places, rewards: drawPrizes(player, prizes) };
}

export const tradeFeature: Feature = {
  records: {
    tradeData: (player) => ({
      conf: { unlockOneKeyWinNum: oneKeyWins, unlockCareerLevel: tradeRank },
      place: placeRecord(route(player).place),
      oneKeyUnlocked: licence(player).isOneKey,
    }),
  },
  requests: {
    [Action.TRADE]: (player, { placeID }) => {
      const place = nextPlace(player);
      if (placeID !== place) refuse(Code.ID_MISMATCH);
      if (count(player, resources.coin) < 1) refuse(Code.COIN_NO_ENOUGH);
      const { win, spent, share } = stake(player, resources.coin, prices(player)(place));
      const placeConsumeCoins = Math.floor(tradePartner(place).coins * share);
      player.tell(Response.TRADE_RESULT, { win, placeID, consumeCoins: spent, placeConsumeCoins, ...(win && sailOn(player, 1)) });
    },
    [Action.TRADE_GET_RANK]: (player) =>
      player.tell(Response.TRADE_RANK, { userRank: openRanking(player, (one) => measure(one, 'tradeWin')) }),
    [Action.TRADE_ONE_KEY_GET_DATA]: (player) =>
      player.tell(Response.TRADE_ONE_KEY_DATA, { consumeCoins: offerRun(player, runOf(player)) }),
    [Action.TRADE_ONE_KEY]: (player, { placeID }) => {
      const { steps, cost } = payRun(player, runOf(player), placeID, Code.COIN_NO_ENOUGH);
      player.tell(Response.TRADE_ONE_KEY_RESULT, { consumeCoins: cost, winNum: steps, ...sailOn(player, steps) });
    },
  },
};
