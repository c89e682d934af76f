import type { Gain } from '../../../content/proto/answers.ts';
import { Action, ActivityRankingList, Code, type GetActivityRewards, Response } from '../../../content/proto/messages.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { allianceChargeRecord, claimAllianceCharge, tellOfTakers } from './allianceRecharge.ts';
import { heroOfferRecord, recruit } from './heroOffers.ts';
import { catchLantern, deadLanternRecord, lanternRecord } from './lanterns.ts';
import { allianceRaceRecord, claimRank, raceRecord, rankingOf } from './races.ts';
import { countDeed, watch } from './scores.ts';
import { buyTool, exchangeCredit, presentTools, storeRecord, tellOfEvent, throwTool } from './storeEvents.ts';
import { claimTarget, deadTargetRecord, targetRecord } from './targets.ts';
import { closeRaces } from './teams.ts';
import { deadHeadOf, isThere, type Kind, runningTurns, type Turn, turnFor, turnsOf } from './turns.ts';
import { sendUnclaimed } from './unclaimed.ts';

const claims: { readonly [Type in Kind]?: (player: Player, turn: Turn, request: GetActivityRewards) => readonly Gain[] | void } =
  {
    charge: claimTarget,
    time: claimTarget,
    hero: recruit,
    union_charge: claimAllianceCharge,
  };

const withRanking: readonly Kind[] = ['time', 'rank', 'union_rank', 'store'];

function activityData(player: Player) {
  // Brings the player's scores up to date, so that what he has just reached counts at once.
  watch(player);
  const turns = turnsOf(player.world);
  const list = <Row>(type: Kind, alive: (player: Player, turn: Turn) => Row, dead = deadHeadOf) =>
    turns.filter((turn) => turn.type === type).map((turn) => (isThere(player.world, turn) ? alive(player, turn) : dead(turn)));
  return {
    chargeActivities: list('charge', targetRecord, deadTargetRecord),
    timeActivities: list('time', targetRecord),
    rankActivities: list('rank', raceRecord),
    unionRankActivities: list('union_rank', allianceRaceRecord),
    heroActivities: list('hero', heroOfferRecord),
    storeActivities: list('store', storeRecord),
    unionChargeActivities: list('union_charge', allianceChargeRecord),
    lotteryActivities: list('lottery', lanternRecord, deadLanternRecord),
  };
}

const storeTurn = ({ world }: Player, id: number | null): Turn => turnFor(world, 'store', id);

export const activitiesFeature: Feature = {
  records: { activityData },
  eachSecond: (world) => {
    // A player's scores may also change through others, and while he is offline.
    world.players.forEach(watch);
    sendUnclaimed(world);
    closeRaces(world);
  },
  onDeed(player, deed, times, at) {
    countDeed(player, deed, times, at);
    if (deed !== 'goldCharged') return;
    for (const turn of runningTurns(player.world)) if (turn.type === 'store') presentTools(player, turn, times);
  },
  requests: {
    [Action.GET_ACTIVITY_REWARDS]: (player, request) => {
      const turn = turnFor(player.world, request.activityType, request.activityID);
      return (claims[turn.type] ?? refuse(Code.INVALID_ID))(player, turn, request);
    },
    [Action.GET_ACTIVITY_RANKING_LIST]: (player, request) => {
      const turn = turnFor(player.world, request.activityType, request.activityID);
      if (!withRanking.includes(turn.type)) refuse(Code.INVALID_ID);
      player.tell(Response.ACTIVITY_RANKING_LIST, rankingOf(player, turn, request));
    },
    [Action.ACTIVITY_RANKING_LIST_GET_REWARD]: (player, { activityType, activityID, type }) =>
      claimRank(player, turnFor(player.world, activityType, activityID), type ?? ActivityRankingList.Type.USER),
    [Action.STORE_ACTIVITY_GET_INFO]: (player, { activityID }) => tellOfEvent(player, storeTurn(player, activityID)),
    [Action.STORE_ACTIVITY_BUY_ITEM]: (player, { activityID, itemID }) => buyTool(player, storeTurn(player, activityID), itemID),
    [Action.STORE_ACTIVITY_USE_ITEM]: (player, { activityID, itemID }) =>
      throwTool(player, storeTurn(player, activityID), itemID),
    [Action.BUY_ACTIVITY_CREDIT_ITEM]: (player, { activityType, activityID, id }) =>
      activityType === 'store' ? exchangeCredit(player, storeTurn(player, activityID), id) : refuse(Code.INVALID_ID),
    [Action.UNION_CHARGE_ACTIVITY_GET_RECORDS]: (player, { activityID, targetID }) =>
      tellOfTakers(player, turnFor(player.world, 'union_charge', activityID), targetID ?? 0),
    [Action.GET_LOTTERY_ACTIVITY_REWARD]: (player, { activityID, item }) =>
      catchLantern(player, turnFor(player.world, 'lottery', activityID), item),
  },
};
