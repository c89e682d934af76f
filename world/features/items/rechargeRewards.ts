import { charge, type Challenge } from '../../../content/config/activity.ts';
import { chargePrizes } from '../../../content/config/activityPrizes.ts';
import { stacks } from '../../../content/config/items/all.ts';
import { Code } from '../../../content/proto/messages.ts';
import { deedsToday } from '../../deeds.ts';
import { kept, keptToday } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { receive, resources, type Stack } from './purse.ts';

/** The events that reward recharging: one begins anew every day, the others every month. */
const Events = { daily: 1, total: 2, days: 3 } as const;
/** Of the gold that was bought in a month, as much comes back. */
const REBATE = 0.1;

type Taken = Record<number, number[]>;
const today = keptToday('rechargeRewards', (): Taken => ({}));
const months = kept('rechargeMonth', () => ({ from: 0, gold: 0, days: 0, taken: {} as Taken }));

function monthOf(time: number): { readonly from: number; readonly until: number } {
  const date = new Date(time * 1000);
  const begin = (months: number): number => new Date(date.getFullYear(), date.getMonth() + months).getTime() / 1000;
  return { from: begin(0), until: begin(1) };
}

function thisMonth(player: Player) {
  const month = months(player);
  const { from } = monthOf(player.now);
  if (month.from !== from) Object.assign(month, { from, gold: 0, days: 0, taken: {} });
  return month;
}

/** A payment counts for all of them. */
export function countCharge(player: Player, gold: number): void {
  const month = thisMonth(player);
  if (!deedsToday(player).goldCharged) month.days++;
  month.gold += gold;
}

const progress: Readonly<Record<number, (player: Player) => number>> = {
  [Events.daily]: (player) => deedsToday(player).goldCharged ?? 0,
  [Events.total]: (player) => thisMonth(player).gold,
  [Events.days]: (player) => thisMonth(player).days,
};

const taken = (player: Player, id: number): number[] =>
  ((id === Events.daily ? today(player) : thisMonth(player).taken)[id] ??= []);

const prize = (id: number, score: number, target: number): Stack[] =>
  id === Events.total ? [{ id: resources.gold, count: Math.round(REBATE * score) }] : stacks(chargePrizes[target]!);

export function rechargeRewards(player: Player) {
  const { from, until } = monthOf(player.now);
  return Object.values(Events).map((id) => {
    const reached = progress[id]!(player);
    return {
      id,
      type: 'charge',
      info: { isDead: false, startTime: from, endTime: until - 1, remainTime: new Moment(until) },
      progress: reached,
      targets: charge[id]!.scores.map((score, target) => ({
        id: target,
        score,
        canGet: reached >= score,
        gotten: taken(player, id).includes(target),
        rewards: prize(id, score, target),
      })),
    };
  });
}

export function claimRechargeReward(player: Player, id: number, target: number) {
  const event: Challenge | undefined = id in progress ? charge[id] : undefined;
  const score = event?.scores[target] ?? refuse(Code.INVALID_ID);
  if (progress[id]!(player) < score) refuse(Code.NO_DONE);
  if (taken(player, id).includes(target)) refuse(Code.ALREADY_GOTTEN);
  taken(player, id).push(target);
  return receive(player, ...prize(id, score, target));
}
