import type { BanquetData } from '../../../content/proto/messages.ts';

/** The shop's new goods take the place of all the old ones, which no merge would remove. */
export function clearShelves({ store: held }: BanquetData, { store: pushed }: BanquetData): void {
  const isNew = pushed?.goods.some(({ id }) => !held?.goods.some((old) => old.id === id));
  if (held && isNew) held.goods = [];
}
