import {
  allianceRacePrizes,
  alliesTitles,
  type Band,
  racePrizes,
  winnersTitles,
} from '../../../content/config/activityPrizes.ts';
import { type Pack, stacks } from '../../../content/config/items/all.ts';
import { outfits } from '../../../content/config/outfits.ts';
import { ActivityRankingList, Code, type GetActivityRankingList } from '../../../content/proto/messages.ts';
import { Person } from '../../people/Person.ts';
import { everybody, type Somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { openRanking, ranked, rankOf } from '../../ranking.ts';
import { refuse } from '../../Refusal.ts';
import { allianceOf } from '../alliance/alliances.ts';
import { receive, type Stack } from '../items/purse.ts';
import { scoreIn, shareOf, stageOf } from './scores.ts';
import { type Team, teamsOf } from './teams.ts';
import { headOf, type Kind, measureOf, type Turn } from './turns.ts';

const { USER, UNION } = ActivityRankingList.Type;

/** The rankings of each kind of activity whose places win prizes. */
const rewarded: { readonly [Type in Kind]?: readonly ActivityRankingList.Type[] } = {
  rank: [USER],
  union_rank: [UNION],
  store: [USER, UNION],
};

const span = ({ from, to }: Band<unknown>, id: number) => ({ id, startRank: from, endRank: to });

/** The prize for a band of places. The first band also gets the robe of the activity's title, if there is one. */
const withRobe = (prize: Pack, band: number, title: number | undefined): Stack[] => [
  ...(band === 0 && title ? [{ id: outfits.find((outfit) => outfit.title === title)!.id, count: 1 }] : []),
  ...stacks(prize),
];

export const playerBands = (turn: Turn) =>
  racePrizes.map((band, id) => ({ ...span(band, id), items: withRobe(band.prize, id, winnersTitles[turn.type]?.[turn.id]) }));

export function allianceBands(turn: Turn) {
  const titles = turn.type === 'union_rank' ? alliesTitles[turn.id] : undefined;
  return allianceRacePrizes.map((band, id) => ({
    ...span(band, id),
    presidentRewards: withRobe(band.prize.president, id, titles?.president),
    memberRewards: withRobe(band.prize.member, id, titles?.member),
  }));
}

export const hasTaken = (player: Player, turn: Turn, type: ActivityRankingList.Type): boolean =>
  shareOf(player, turn).taken.includes(type);

export const raceRecord = (player: Player, turn: Turn) => ({
  ...headOf(player, turn),
  rankRewards: playerBands(turn),
  rewardGotten: hasTaken(player, turn, USER),
});
export const allianceRaceRecord = (player: Player, turn: Turn) => ({
  ...headOf(player, turn),
  unionRankRewards: allianceBands(turn),
  rewardGotten: hasTaken(player, turn, UNION),
});

/** A race's ranking of players. After the end it shows simulated players as they were then. */
export function playerRanking(player: Player, turn: Turn, among: readonly Somebody[] = everybody(player), places?: number) {
  const then = among.map((one) => (one instanceof Person ? one.at(Math.min(player.now, turn.until)) : one));
  const list = openRanking(player, (one) => scoreIn(turn, one), { among: then, places });
  if (measureOf(turn) !== 'campaign') return list;
  const users = list.users.map((user) => ({ ...user, info: { ...user.info, stageInfo: stageOf(user.score) } }));
  return { ...list, users, ...(list.myScore && { myStageInfo: stageOf(list.myScore) }) };
}

function allianceStandings(player: Player, turn: Turn) {
  const teams = teamsOf(player, turn);
  const rows = ranked(teams, ({ score }) => score);
  const team = teams.find(({ members }) => members.includes(player.num));
  return { teams, rows, team, own: rows.find(({ one }) => one === team) };
}

export function allianceRanking(player: Player, turn: Turn) {
  const { rows, own } = allianceStandings(player, turn);
  // A player who has joined after the end sees the alliance's score, but no rank: clients offer the prize to those with a rank.
  const done = own ?? rows.find(({ one }) => one.union.id === allianceOf(player)?.id);
  const unions = rows.map(({ one, rank, score }) => ({ id: rank, rank, score, union: one.union }));
  return { unions, myRank: own?.rank ?? 0, myScore: done?.score ?? 0 };
}

export function rankingOf(player: Player, turn: Turn, { type, unionID }: GetActivityRankingList) {
  const head = { activityType: turn.type, activityID: turn.id };
  if (type !== UNION && !unionID) return { ...head, type: USER, userRank: playerRanking(player, turn) };
  const { teams, team } = allianceStandings(player, turn);
  const among = ({ members }: Team) =>
    playerRanking(
      player,
      turn,
      everybody(player).filter(({ num }) => members.includes(num)),
    );
  if (type === UNION)
    return { ...head, type, unionRank: allianceRanking(player, turn), ...(team && { myUnionUserRank: among(team) }) };
  const other = teams.find(({ union }) => union.id === unionID) ?? refuse(Code.UNION_NOT_FOUND);
  return { ...head, type: USER, userRank: among(other) };
}

const bandAt = <Row extends ReturnType<typeof span>>(bands: readonly Row[], rank = 0): Row | undefined =>
  bands.find(({ startRank, endRank }) => startRank <= rank && rank <= endRank);

/** The prize for a player's own place, or for that of his alliance. */
function prizeIn(player: Player, turn: Turn, type: ActivityRankingList.Type): readonly Stack[] | undefined {
  const score = (one: Somebody): number => scoreIn(turn, one);
  if (type === USER) return score(player) ? bandAt(playerBands(turn), rankOf(player, score))?.items : undefined;
  const { team, own } = allianceStandings(player, turn);
  const band = bandAt(allianceBands(turn), own?.rank);
  return team?.president === player.num ? band?.presidentRewards : band?.memberRewards;
}

/** The prizes that a player has won in a race that is over, and hasn't claimed. */
export const unclaimedPrizes = (player: Player, turn: Turn): Stack[] =>
  (rewarded[turn.type] ?? []).flatMap((type) => (hasTaken(player, turn, type) ? [] : (prizeIn(player, turn, type) ?? [])));

export function claimRank(player: Player, turn: Turn, type: ActivityRankingList.Type) {
  if (!rewarded[turn.type]?.includes(type)) refuse(Code.INVALID_ID);
  if (player.now < turn.until) refuse(Code.NO_DONE);
  if (hasTaken(player, turn, type)) refuse(Code.ALREADY_GOTTEN);
  const isLate = type === UNION && !allianceStandings(player, turn).team && allianceOf(player);
  const prize = prizeIn(player, turn, type) ?? refuse(isLate ? Code.UNION_REWARD_TIME_ERR : Code.NO_DONE);
  shareOf(player, turn).taken.push(type);
  return receive(player, ...prize);
}
