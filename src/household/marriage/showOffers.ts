import type { Proposal } from '../../../content/proto/messages.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import type { Box, List } from '../../kit/index.ts';

/** Shows proposals as they stand. A finger that is on its way to one must not meet another that moves up into its place. */
export function showOffers<Cell extends Box>(list: List<Cell, Proposal>, proposals: readonly Proposal[]): void {
  if (list.array.some(({ id }, index) => id !== proposals[index]?.id)) outlastDoubleTap(list);
  list.array = proposals;
}
