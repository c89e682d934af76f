import type { Resource } from '../../../content/proto/messages.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { PropProxy } from '../../items/PropProxy.ts';
import { retrieveProxy } from '../../mvc/index.ts';

export const ownName = (): string => retrieveProxy(HomeProxy).data?.user?.name ?? '';

export const ownAmount = (kind: keyof Resource): number => retrieveProxy(HomeProxy).data?.resource?.[kind] ?? 0;

/**
 * What the player has left of a resource when a fight has cost him some of it. `before` is what he had when he asked for the fight:
 * as long as the record says the same, the server hasn't told yet what is left.
 */
export function leftOf(kind: keyof Resource, before: number, spent: number): number {
  const amount = ownAmount(kind);
  return amount === before ? Math.max(0, amount - spent) : amount;
}

/** How many of an item the bag holds. Gold counts as an item; the other resources don't. */
export const ownCount = (itemID: number): number => retrieveProxy(PropProxy).getPropById(itemID).count;
