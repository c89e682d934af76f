import { everybody, infoOf, type Somebody } from './people/somebody.ts';
import { Player } from './Player.ts';

export type Score = (one: Somebody) => number;

const isPlayer = (one: unknown): number => Number(one instanceof Player);

/** Sorts by score, the best first. With equal scores real players come first. People without a score are left out. */
export const ranked = <One>(all: readonly One[], scoreOf: (one: One) => number) =>
  all
    .map((one) => ({ one, score: scoreOf(one) }))
    .filter(({ score }) => score > 0)
    .toSorted((a, b) => b.score - a.score || isPlayer(b.one) - isPlayer(a.one))
    .map((row, index) => ({ ...row, rank: index + 1 }));

/** A player's place on his server, or 0. */
export const rankOf = (player: Player, scoreOf: Score, among = everybody(player)): number =>
  ranked(among, scoreOf).find(({ one }) => one.num === player.num)?.rank ?? 0;

/** A ranking as it is sent to a player. The rows' ids are their places, so that in clients a newer list replaces an older one. */
export function rankingList(player: Player, scoreOf: Score, { among = everybody(player), places = 100 } = {}) {
  const rows = ranked(among, scoreOf).slice(0, places);
  return {
    users: rows.map(({ one, score, rank }) => ({ id: rank, rank, score, info: infoOf(one) })),
    myRank: rows.find(({ one }) => one.num === player.num)?.rank ?? 0,
    myScore: scoreOf(player),
    myStageInfo: infoOf(player).stageInfo,
  };
}

/**
 * The same for pages that show "10000+" to a player without a rank: here he gets his place even if he is below the list's end.
 */
export const openRanking = (player: Player, scoreOf: Score, scope: Parameters<typeof rankingList>[2] = {}) => ({
  ...rankingList(player, scoreOf, scope),
  myRank: rankOf(player, scoreOf, scope.among),
});
