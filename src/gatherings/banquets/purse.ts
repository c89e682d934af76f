import type { Item } from '../../../content/proto/messages.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { PropProxy } from '../../items/PropProxy.ts';
import { retrieveProxy } from '../../mvc/index.ts';

export const gold = (): number => retrieveProxy(HomeProxy).data?.resource?.gold ?? 0;

/** Gold counts as an item. */
export const owned = ({ id }: Item): number => retrieveProxy(PropProxy).getPropById(id ?? 0).count;
export const lacks = (item: Item): boolean => owned(item) < (item.count ?? 0);
