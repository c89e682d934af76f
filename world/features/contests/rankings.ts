import { miracles } from '../../../content/config/miracle.ts';
import { Action, Code, Response } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { measure } from '../../measures.ts';
import { infoOf, somebody } from '../../people/somebody.ts';
import { Player } from '../../Player.ts';
import { rankingList, type Score } from '../../ranking.ts';
import { refuse } from '../../Refusal.ts';
import { openServer } from '../../servers.ts';
import { placeReached } from '../campaign/campaign.ts';
import { strikes } from '../items/miracles.ts';
import { receive, resources } from '../items/purse.ts';

/** In the order in which the client shows them. */
const rankings: Readonly<Record<string, Score>> = {
  power: (one) => measure(one, 'power'),
  stage: (one) => {
    const { chapter, section } = one instanceof Player ? placeReached(one) : one;
    return 10 * chapter + section;
  },
  intimacy: (one) => measure(one, 'intimacy'),
};

const PRESENT = 20;
const HEAVEN_SENT_GOLD = 5;

const worshiped = keptToday('worship', (): Record<string, true> => ({}));

function tellRankings(player: Player): void {
  const localLists = Object.entries(rankings).map(([id, score]) => ({
    id,
    ...rankingList(player, score),
    hasWorshiped: !!worshiped(player)[id],
  }));
  player.tell(Response.RANK_DATA, { localLists });
}

export const rankingsFeature: Feature = {
  requests: {
    [Action.GET_RANKING_LIST]: tellRankings,
    [Action.GET_USER_INFO]: (player, { serverID, userNum }) => {
      const one = somebody({ world: player.world, server: openServer(serverID || player.server) }, userNum);
      player.tell(Response.USER_INFO, infoOf(one ?? refuse(Code.USER_NOT_FOUND)));
    },
    [Action.WORSHIP]: (player, { rankID }) => {
      const id = rankID && Object.hasOwn(rankings, rankID) ? rankID : refuse(Code.INVALID_ID);
      if (worshiped(player)[id]) refuse(Code.HAS_WORSHIPED);
      worshiped(player)[id] = true;
      const Rewards = receive(player, { id: resources.gold, count: PRESENT });
      const Miracle = strikes(player, HEAVEN_SENT_GOLD);
      if (Miracle) receive(player, { id: resources.gold, count: miracles[HEAVEN_SENT_GOLD]!.param });
      did(player, 'worship');
      player.tell(Response.RANK_DATA, { localLists: [{ id, hasWorshiped: true }] });
      return { Rewards, Miracle };
    },
  },
};
