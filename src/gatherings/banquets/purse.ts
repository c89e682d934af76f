import type { Item } from '../../../content/proto/messages.ts';
import { ownCount } from '../../ui/common/own.ts';

/** How many the player has of an item. Gold is an item too. */
export const owned = ({ id }: Item): number => ownCount(id ?? 0);
export const lacks = (item: Item): boolean => owned(item) < (item.count ?? 0);
