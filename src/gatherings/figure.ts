import type { StandRoleUI } from '../ui/common/StandRoleUI.ts';

type ID = number | null | undefined;

/** Shows somebody in a figure that may have shown another. */
export function dress(figure: StandRoleUI, head: ID, rank: ID, title: ID): void {
  if (figure.headID === head && figure.bodyID === rank && (figure.titleID ?? 0) === (title ?? 0)) return;
  figure.clear();
  figure.headID = head;
  figure.bodyID = rank;
  figure.titleID = title;
}
