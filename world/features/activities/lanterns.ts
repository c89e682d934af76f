import { lanternPrizes } from '../../../content/config/activityPrizes.ts';
import { stacks } from '../../../content/config/items/all.ts';
import { Code, type Item, LotteryActivity } from '../../../content/proto/messages.ts';
import { keptToday } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { receive } from '../items/purse.ts';
import { deadHeadOf, headOf, type Turn } from './turns.ts';

const { IDLE, RUN } = LotteryActivity.Status;
const [CHANCES_A_DAY, LAUNCH_MS] = [10, 1200];

const today = keptToday('lanterns', () => ({ caught: 0 }));

export const lanternRecord = (player: Player, turn: Turn) => ({
  ...headOf(player, turn),
  status: RUN,
  remainChances: CHANCES_A_DAY - today(player).caught,
  launchInterval: LAUNCH_MS,
  rewards: stacks(lanternPrizes[turn.id]!),
});

export const deadLanternRecord = (turn: Turn) => ({ ...deadHeadOf(turn), status: IDLE, remainChances: 0 });

/** The client names the prize that it has caught. It must be one of the festival's, and its amount comes from the table. */
export function catchLantern(player: Player, turn: Turn, item: Item | null): void {
  const prize = stacks(lanternPrizes[turn.id]!).find(({ id }) => id === item?.id) ?? refuse(Code.INVALID_ID);
  if (today(player).caught++ >= CHANCES_A_DAY) refuse(Code.REACH_LIMIT);
  receive(player, prize);
}
