import type { BanquetData } from '../../../content/proto/messages.ts';

/** Removes the shop's old goods when new ones come, because merging the records would keep them. */
export function clearShelves({ store: held }: BanquetData, { store: pushed }: BanquetData): void {
  const isNew = pushed?.goods.some(({ id }) => !held?.goods.some((old) => old.id === id));
  if (held && isNew) held.goods = [];
}
