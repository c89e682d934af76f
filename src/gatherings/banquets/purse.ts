import type { Item } from '../../../content/proto/messages.ts';
import { ownCount } from '../../ui/common/own.ts';

/** Gold counts as an item. */
export const owned = ({ id }: Item): number => ownCount(id ?? 0);
export const lacks = (item: Item): boolean => owned(item) < (item.count ?? 0);
