import { affairPay } from '../../../content/config/affair.ts';
import { bribe } from '../../../content/config/pace.ts';
import { Action, Code, HandleAffair } from '../../../content/proto/messages.ts';
import { oneOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { changeTries, nextTry, triesNow } from '../../tries.ts';
import { addMerit, career, rankRecord } from './career.ts';
import { receive } from '../items/purse.ts';

const EVERY = 600;
/** A case can only come back after so many others, because players still remember its joke. */
const REMEMBERED = 8;

const affairs = kept('affairs', (player: Player) => ({
  /** The present case. */
  id: 1,
  /** The cases before it, the latest last. */
  settled: [] as number[],
  tries: { left: rankRecord(1).affairLimit, since: player.now },
}));

/** The present case. If it was removed from the tables, the first one takes its place. */
const caseOf = (player: Player): number => (affairPay[affairs(player).id] ? affairs(player).id : 1);

const paceOf = (player: Player) => ({ limit: rankRecord(career(player).rank).affairLimit, every: EVERY });
const waiting = (player: Player) => triesNow(affairs(player).tries, paceOf(player), player.now);

export function addAffairs(player: Player, times: number): void {
  changeTries(affairs(player).tries, paceOf(player), player.now, times);
}

export const affairsFeature: Feature = {
  records: {
    affairData: (player) => {
      const id = caseOf(player);
      const tries = waiting(player);
      return {
        affair: { id, exp: affairPay[id]!.merit, reward: bribe(id, career(player).rank) },
        handleLimit: paceOf(player).limit,
        handleRemain: tries.left,
        recoverTime: nextTry(tries, paceOf(player)),
      };
    },
  },
  requests: {
    [Action.HANDLE_AFFAIR]: (player, { option }) => {
      const id = caseOf(player);
      if (waiting(player).left < 1) refuse(Code.AFFAIR_NO_REMAIN);
      if (option === HandleAffair.Option.GOOD) addMerit(player, affairPay[id]!.merit);
      else if (option === HandleAffair.Option.BAD) receive(player, bribe(id, career(player).rank));
      else refuse(Code.AFFAIR_INVALID_OPTION);
      addAffairs(player, -1);
      const desk = affairs(player);
      desk.settled = [...desk.settled, id].slice(-REMEMBERED);
      const fresh = Object.keys(affairPay)
        .map(Number)
        .filter((other) => !desk.settled.includes(other));
      desk.id = oneOf(fresh);
      did(player, 'affair');
    },
  },
};
