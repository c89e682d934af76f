import { miracles } from '../../../content/config/miracle.ts';
import { Action, Code, type Draft, Response, type UserInfo, type UserRankingList } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { people, personInfo } from '../../people.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { strikes } from '../items/miracles.ts';
import { receive, resources } from '../items/purse.ts';
import { playerInfo } from '../home/user.ts';

type Score = (info: Draft<UserInfo>) => number;

/** In the order in which the client shows them. */
const rankings: Readonly<Record<string, Score>> = {
  power: ({ attrs }) => (attrs ?? []).reduce((sum, { value }) => sum + (value ?? 0), 0),
  stage: ({ stageInfo }) => 10 * (stageInfo?.chapterID ?? 0) + (stageInfo?.sectionID ?? 0),
  intimacy: ({ intimacy }) => intimacy ?? 0,
};

/** Clients never forget a row: a list always has this many. */
const PLACES = 100;
const PRESENT = 20;
const HEAVEN_SENT_GOLD = 5;

const worshiped = keptToday('worship', (): Record<string, true> => ({}));

function ranking(player: Player, id: string, infos: readonly Draft<UserInfo>[]): Draft<UserRankingList> {
  const score = rankings[id]!;
  const ranked = infos.map((info) => ({ info, score: score(info) })).toSorted((a, b) => b.score - a.score);
  const own = ranked.findIndex(({ info }) => info.userNum === player.num);
  return {
    id,
    users: ranked.slice(0, PLACES).map((row, index) => ({ id: index + 1, rank: index + 1, ...row })),
    myRank: own < PLACES ? own + 1 : 0,
    myScore: ranked[own]!.score,
    myStageInfo: ranked[own]!.info.stageInfo,
    hasWorshiped: !!worshiped(player)[id],
  };
}

function tellRankings(player: Player): void {
  const { world, server, now } = player;
  const infos = [
    ...people.map((person) => personInfo(person, server, now)),
    ...world.players.filter((other) => other.server === server).map(playerInfo),
  ];
  player.tell(Response.RANK_DATA, { localLists: Object.keys(rankings).map((id) => ranking(player, id, infos)) });
}

export const rankingsFeature: Feature = {
  requests: {
    [Action.GET_RANKING_LIST]: tellRankings,
    [Action.WORSHIP]: (player, { rankID }) => {
      const id = rankID && Object.hasOwn(rankings, rankID) ? rankID : refuse(Code.INVALID_ID);
      if (worshiped(player)[id]) refuse(Code.HAS_WORSHIPED);
      worshiped(player)[id] = true;
      const Rewards = receive(player, { id: resources.gold, count: PRESENT });
      const Miracle = strikes(player, HEAVEN_SENT_GOLD);
      if (Miracle) receive(player, { id: resources.gold, count: miracles[HEAVEN_SENT_GOLD]!.param });
      did(player, 'worship');
      player.tell(Response.RANK_DATA, { localLists: [{ id, hasWorshiped: true }] });
      return { Rewards, ...(Miracle && { Miracle }) };
    },
  },
};
