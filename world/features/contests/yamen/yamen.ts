import { Action, Code, Response } from '../../../../content/proto/messages.ts';
import { HOUR } from '../../../calendar.ts';
import type { Feature } from '../../../feature.ts';
import { measure } from '../../../measures.ts';
import { infoOf, somebody } from '../../../people/somebody.ts';
import type { Player } from '../../../Player.ts';
import { ranked, rankingList } from '../../../ranking.ts';
import { refuse } from '../../../Refusal.ts';
import { measureOf, runningTurns } from '../../activities/turns.ts';
import { approve, challenge, dispatchIfDue, fight, fightAll, running } from './battles.ts';
import { buyBoost } from './boosts.ts';
import { court, isUnlocked, office, scoreOf, seenScore } from './facts.ts';
import { turnCard } from './lottery.ts';
import { ONE_KEY_VIP, yamenPush, yamenRecord } from './record.ts';
import { stirRivals } from './rivals.ts';

/** Whether a race for the yamen's score ends within two hours. Then one-key battles aren't allowed. */
const isFinalSpurt = ({ world, now }: Player): boolean =>
  runningTurns(world).some(
    (turn) => turn.type.endsWith('rank') && measureOf(turn) === 'yamenScore' && turn.until - now <= 2 * HOUR,
  );

export const yamenFeature: Feature = {
  records: { yamen: yamenRecord },
  pushes: { yamen: yamenPush },
  standings: { yamenScore: (player) => office(player).score },
  habits: { yamenScore: seenScore },
  // New battles are prepared here, and not with the answer that ends the last one: at that answer clients forget the hero and the
  // opponent, and would forget the new ones too.
  eachSecond: (world) => {
    for (const player of world.players.filter(isUnlocked)) {
      stirRivals(player);
      dispatchIfDue(player);
    }
  },
  requests: {
    [Action.START_YAMEN_BATTLE]: approve,
    [Action.BUY_YAMEN_BATTLE_ITEM]: (player, { id }) => buyBoost(player, running(player), id),
    [Action.BATTLE]: (player, { id }) => player.tell(Response.BATTLE_RESULT, fight(player, id ?? 0)),
    [Action.YAMEN_ONE_KEY_BATTLE]: (player) => {
      if (measure(player, 'vipLevel') < ONE_KEY_VIP) refuse(Code.VIP_LEVEL_NO_ENOUGH);
      if (isFinalSpurt(player)) refuse(Code.ONE_KEY_BATTLE_FORBIDDEN);
      player.tell(Response.YAMEN_ONE_KEY_BATTLE_RESULT, fightAll(player));
    },
    [Action.GET_BATTLE_LOTTERY]: (player, { id }) => void turnCard(player, id),
    [Action.YAMEN_CHALLENGE]: challenge,
    [Action.GET_YAMEN_RANKING_LIST]: (player) => player.tell(Response.YAMEN, { scoreRankingList: rankingList(player, scoreOf) }),
    [Action.YAMEN_HISTORY_READ]: (player) => void (office(player).unreadNum = 0),
    [Action.YAMEN_SEARCH]: (player, { userNum }) => {
      const one = somebody(player, userNum) ?? refuse(Code.USER_NOT_FOUND);
      if (!isUnlocked(one)) refuse(Code.NO_ENOUGH);
      const { name, careerLevel, avatarID } = infoOf(one);
      const rank = ranked(court(player), scoreOf).find((row) => row.one.num === one.num)?.rank ?? 0;
      const house = { power: measure(one, 'power'), heroNum: measure(one, 'heroes') };
      player.tell(Response.YAMEN_SEARCH_RESULT, { name, careerLevel, avatarID, ...house, score: scoreOf(one), rank });
    },
  },
};
