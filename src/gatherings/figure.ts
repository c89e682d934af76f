import type { StandRoleUI } from '../ui/common/StandRoleUI.ts';

interface Looks {
  readonly avatarID?: number | null | undefined;
  readonly careerLevel?: number | null | undefined;
  readonly titleID?: number | null | undefined;
}

/** Shows somebody in a figure. If that has shown somebody else, it is cleared first. */
export function dress(figure: StandRoleUI, who: Looks | null | undefined): void {
  const { careerLevel, titleID } = who ?? {};
  const avatarID = who ? (who.avatarID ?? 0) : undefined;
  if (figure.headID === avatarID && figure.bodyID === careerLevel && (figure.titleID ?? 0) === (titleID ?? 0)) return;
  figure.clear();
  figure.headID = avatarID;
  figure.bodyID = careerLevel;
  figure.titleID = titleID;
}
