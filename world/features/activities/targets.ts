import { charge, time } from '../../../content/config/activity.ts';
import { chargePrizes, festivals, type Target, timePrizes } from '../../../content/config/activityPrizes.ts';
import { type Pack, stacks } from '../../../content/config/items/all.ts';
import { Code, type GetActivityRewards } from '../../../content/proto/messages.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { receive } from '../items/purse.ts';
import { shareOf } from './scores.ts';
import { deadHeadOf, headOf, type Turn } from './turns.ts';

/** The id of the activity that counts a month's recharging, and the share of the gold that it gives back. */
const [TOTAL, REBATE] = [2, 0.1];

/** If there are more scores than prizes, the others win the last prize too. */
const prizeAt = (prizes: readonly Pack[], step: number): Pack => prizes[Math.min(step, prizes.length - 1)]!;

function ladderOf({ type, id }: Turn): readonly Target[] {
  if (type === 'time') return time[id]!.scores.map((score, step) => ({ score, prize: prizeAt(timePrizes, step) }));
  const prize = (score: number, step: number) =>
    id === TOTAL ? { 元宝: Math.round(REBATE * score) } : prizeAt(chargePrizes, step);
  return festivals[id]?.targets ?? charge[id]!.scores.map((score, step) => ({ score, prize: prize(score, step) }));
}

export const targetRows = (ladder: readonly Target[], progress: number, taken: readonly number[]) =>
  ladder.map(({ score, prize, choice = {} }, id) => ({
    id,
    score,
    canGet: progress >= score,
    gotten: taken.includes(id),
    rewards: stacks(prize),
    specialRewards: stacks(choice),
  }));

/** Gives a target's reward, once. */
export function takeTarget(player: Player, turn: Turn, ladder: readonly Target[], progress: number, request: GetActivityRewards) {
  const id = request.targetID ?? 0;
  const { score, prize, choice } = ladder[id] ?? refuse(Code.INVALID_ID);
  const { taken } = shareOf(player, turn);
  if (progress < score) refuse(Code.NO_DONE);
  if (taken.includes(id)) refuse(Code.ALREADY_GOTTEN);
  taken.push(id);
  const chosen = choice ? [stacks(choice)[request.specialRewardID ?? 0] ?? refuse(Code.INVALID_ID)] : [];
  return receive(player, ...chosen, ...stacks(prize));
}

/** An activity that pays for each score that a player reaches. */
export function targetRecord(player: Player, turn: Turn) {
  const { score, taken } = shareOf(player, turn);
  return { ...headOf(player, turn), progress: score, targets: targetRows(ladderOf(turn), score, taken) };
}

/** The record of an activity that is gone. No target can be claimed, or clients would go on showing a red dot. */
export const deadTargetRecord = (turn: Turn) => ({
  ...deadHeadOf(turn),
  targets: ladderOf(turn).map((_, id) => ({ id, canGet: false })),
});

export const claimTarget = (player: Player, turn: Turn, request: GetActivityRewards) =>
  takeTarget(player, turn, ladderOf(turn), shareOf(player, turn).score, request);
