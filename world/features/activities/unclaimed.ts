import { activity } from '../../../content/config/activity.ts';
import type { Player } from '../../Player.ts';
import type { World } from '../../World.ts';
import { activityLeftovers } from '../home/letters.ts';
import { send } from '../home/mail.ts';
import type { Stack } from '../items/purse.ts';
import { allianceChargeRecord } from './allianceRecharge.ts';
import { unclaimedPrizes } from './races.ts';
import { forgetOthers } from './scores.ts';
import { saveCredit } from './storeEvents.ts';
import { type targetRows, targetRecord } from './targets.ts';
import { isThere, type Kind, type Turn, takeGone, turnsOf } from './turns.ts';

interface Targets {
  readonly id: number;
  /** Missing for an alliance's activity if the player is in no alliance. */
  readonly targets?: ReturnType<typeof targetRows>;
}
const withTargets: { readonly [Type in Kind]?: (player: Player, turn: Turn) => Targets } = {
  charge: targetRecord,
  time: targetRecord,
  union_charge: allianceChargeRecord,
};

function leftIn(player: Player, turn: Turn): Stack[] {
  const { targets = [] } = withTargets[turn.type]?.(player, turn) ?? {};
  const reached = targets.filter(({ canGet, gotten }) => canGet && !gotten);
  // If the player could have chosen between rewards, he gets the first.
  const rewards = reached.flatMap((target) => [...target.specialRewards.slice(0, 1), ...target.rewards]);
  return [...rewards, ...unclaimedPrizes(player, turn)];
}

function bundle(stacks: readonly Stack[]): Stack[] {
  const counts = new Map<number, number>();
  for (const { id, count } of stacks) counts.set(id, (counts.get(id) ?? 0) + count);
  return Array.from(counts, ([id, count]) => ({ id, count }));
}

const nameOf = ({ type, id }: Turn): string =>
  (activity as Readonly<Record<string, Readonly<Record<number, { readonly name: string }>>>>)[type]?.[id]?.name ??
  (type === 'charge' ? '佳节豪礼' : '联盟充值');

/** When an activity is gone at midnight, the prizes that players haven't claimed come by letter. */
export function sendUnclaimed(world: World): void {
  const gone = takeGone(world);
  if (!gone.length) return;
  const letters = world.players.map((player) => {
    const left = gone.map((turn) => ({ name: nameOf(turn), items: leftIn(player, turn) })).filter(({ items }) => items.length);
    return { player, names: left.map(({ name }) => name), items: bundle(left.flatMap(({ items }) => items)) };
  });
  // Scores are deleted only when all letters have been prepared, because each player's rank depends on everybody's score.
  const open = turnsOf(world).filter((turn) => isThere(world, turn));
  for (const { player, names, items } of letters) {
    for (const turn of gone) if (turn.type === 'store') saveCredit(player, turn);
    forgetOthers(player, open);
    if (items.length) send(player, activityLeftovers([...new Set(names)]), items);
  }
}
