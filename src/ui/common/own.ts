import type { Resource } from '../../../content/proto/messages.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { PropProxy } from '../../items/PropProxy.ts';
import { retrieveProxy } from '../../mvc/index.ts';

export const ownName = (): string => retrieveProxy(HomeProxy).data?.user?.name ?? '';

export const ownAmount = (kind: keyof Resource): number => retrieveProxy(HomeProxy).data?.resource?.[kind] ?? 0;

/** How many of an item the bag holds. Gold counts as an item; the other resources don't. */
export const ownCount = (itemID: number): number => retrieveProxy(PropProxy).getPropById(itemID).count;
