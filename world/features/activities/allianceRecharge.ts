import { allianceChargeTargets, CLAIMS_OF_A_TARGET } from '../../../content/config/activityPrizes.ts';
import { goldPacks } from '../../../content/config/shopPayment.ts';
import { Code, type GetActivityRewards, Response } from '../../../content/proto/messages.ts';
import { DAY } from '../../calendar.ts';
import { kept } from '../../facts.ts';
import { Person } from '../../people/Person.ts';
import { nameOf } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { type Alliance, allianceOf, membersOf, playersOf, seatOf } from '../alliance/alliances.ts';
import { shareOf } from './scores.ts';
import { takeTarget, targetRows } from './targets.ts';
import { deadHeadOf, headOf, type Turn } from './turns.ts';

interface Taker {
  readonly name: string;
  readonly time: number;
}

/** In the latest turn: the players who have claimed, by alliance and target, and the most buyers that an alliance has had. */
const claims = kept('allianceChargeClaims', () => ({
  from: 0,
  takers: {} as Record<string, Taker[]>,
  most: {} as Record<string, number>,
}));

function claimsIn({ world }: Player, turn: Turn) {
  if (claims(world).from !== turn.from) Object.assign(claims(world), { from: turn.from, takers: {}, most: {} });
  return claims(world);
}

const playersPaid = (player: Player, turn: Turn, { server, id }: Alliance, target: number): Taker[] =>
  (claimsIn(player, turn).takers[`${server} ${id} ${target}`] ??= []);

/** When a simulated player buys gold, and how much: sooner and more with a higher VIP level, and for some after the end. */
function purchaseOf(person: Person, turn: Turn) {
  const chance = person.chance('alliance recharge', turn.from);
  const time = turn.from + ((turn.until - turn.from) * 2 * chance.next()) / (1 + person.vipLevel);
  return { time, gold: goldPacks[Math.min(Math.floor(chance.next() * (1 + person.vipLevel)), goldPacks.length - 1)]!.gold };
}

/** The members who have bought gold, with how much. */
function buyersOf(player: Player, turn: Turn, alliance: Alliance) {
  const now = Math.min(player.now, turn.until);
  return membersOf(player.world, alliance).flatMap((one) => {
    const { time, gold } = one instanceof Person ? purchaseOf(one, turn) : { time: turn.from, gold: shareOf(one, turn).score };
    return gold && time <= now ? [{ one, gold, time }] : [];
  });
}

/**
 * The most buyers that the alliance has had so far: if one leaves, it keeps what it has reached. It is enough to note this with
 * each record of a member, because nobody leaves while no member is online.
 */
function reachedBy(player: Player, turn: Turn, alliance: Alliance): number {
  const { most } = claimsIn(player, turn);
  const key = `${alliance.server} ${alliance.id}`;
  return (most[key] = Math.max(most[key] ?? 0, buyersOf(player, turn, alliance).length));
}

/**
 * Who has claimed a target's reward, in this order. Simulated members claim it some days after enough of them have bought gold to
 * reach the target without real players.
 */
function takersOf(player: Player, turn: Turn, alliance: Alliance, target: number): Taker[] {
  const times = buyersOf(player, turn, alliance).flatMap(({ one, time }) => (one instanceof Person ? [time] : []));
  const reached = times.toSorted((a, b) => a - b)[allianceChargeTargets[target]!.score - 1] ?? Infinity;
  const others = membersOf(player.world, alliance)
    .filter((one) => one instanceof Person)
    .map((one) => ({
      name: one.name,
      time: Math.floor(reached + (DAY * one.chance('claim', turn.from, target).next()) / one.zeal),
    }))
    .filter(({ time }) => time <= player.now);
  // Simulated members leave a reward for each real player who hasn't claimed his yet.
  const paid = playersPaid(player, turn, alliance, target);
  const awaited = playersOf(player.world, alliance).filter((one) => !shareOf(one, turn).taken.includes(target));
  const left = Math.max(0, CLAIMS_OF_A_TARGET - paid.length - awaited.length);
  return [...others.toSorted((a, b) => a.time - b.time).slice(0, left), ...paid].toSorted((a, b) => a.time - b.time);
}

/** Only members of an alliance have this activity. If a buyer leaves, clients keep him in their lists until the next login. */
export function allianceChargeRecord(player: Player, turn: Turn) {
  const alliance = allianceOf(player);
  if (!alliance) return deadHeadOf(turn);
  const progress = reachedBy(player, turn, alliance);
  const { taken } = shareOf(player, turn);
  return {
    ...headOf(player, turn),
    progress,
    targets: targetRows(allianceChargeTargets, progress, taken).map((row) => ({
      ...row,
      // A reward isn't offered any more when real players have claimed it as often as possible.
      canGet: row.canGet && (row.gotten || playersPaid(player, turn, alliance, row.id).length < CLAIMS_OF_A_TARGET),
    })),
    chargeMembers: buyersOf(player, turn, alliance).map(({ one, gold }) => ({
      id: Number(one.num),
      name: nameOf(one),
      job: seatOf(alliance, one.num)!.job,
      score: gold,
    })),
  };
}

export function claimAllianceCharge(player: Player, turn: Turn, request: GetActivityRewards) {
  const [alliance, target] = [allianceOf(player) ?? refuse(Code.UNION_NOT_FOUND), request.targetID ?? 0];
  const gains = takeTarget(player, turn, allianceChargeTargets, reachedBy(player, turn, alliance), request);
  const paid = playersPaid(player, turn, alliance, target);
  if (paid.push({ name: nameOf(player), time: Math.floor(player.now) }) > CLAIMS_OF_A_TARGET) refuse(Code.REWARDS_EMPTY);
  return gains;
}

export function tellOfTakers(player: Player, turn: Turn, target: number): void {
  const alliance = allianceOf(player) ?? refuse(Code.UNION_NOT_FOUND);
  if (!allianceChargeTargets[target]) refuse(Code.INVALID_ID);
  const records = takersOf(player, turn, alliance, target).map((taker, place) => ({ id: place + 1, ...taker }));
  player.tell(Response.UNION_CHARGE_ACTIVITY_RECORDS, { limit: CLAIMS_OF_A_TARGET, records });
}
