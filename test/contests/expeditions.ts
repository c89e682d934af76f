import { campaign } from '../../world/features/campaign/campaign.ts';
import { career, setRank } from '../../world/features/home/career.ts';
import { owned, resources } from '../../world/features/items/purse.ts';
import type { Player } from '../../world/Player.ts';

/** Brings a player so far that trade and crusade are open to him. `means` is his silver and the number of his soldiers. */
export function grow(player: Player, means = 1e12): void {
  while (career(player).rank < 10) setRank(player, career(player).rank + 1);
  campaign(player).chapter = 81;
  Object.assign(owned(player), { [resources.coin]: means, [resources.soldier]: means });
}
