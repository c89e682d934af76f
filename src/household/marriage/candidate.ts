import { type Child, type Proposal, Sex } from '../../../content/proto/messages.ts';
import type { Image } from '../../kit/index.ts';
import type { NicheUI } from '../../layouts/household/marriage/NicheUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { adultPicture } from '../children/child.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';

export const otherSex = (sex: Sex | null): Sex => (sex === Sex.MALE ? Sex.FEMALE : Sex.MALE);

/** Shows a grown child, of this player or of another one. */
export function showCandidate(niche: NicheUI, candidate: Child | Proposal): void {
  niche.iconImg.skin = adultPicture(candidate);
  niche.degreeLab.text = retrieveProxy(MatchmakerProxy).getStatusStr(candidate.status);
  fitText(niche.nameLab, candidate.name ?? '', niche.width - 30);
}

/** Shows a couple, with the player's child on the left. Only one degree is needed, because both have the same. */
export function showCouple(
  page: { leftIconImg: Image; rightIconImg: Image },
  { sex, status }: Pick<Child, 'sex' | 'status'>,
  picture = adultPicture,
): void {
  page.leftIconImg.skin = picture({ sex, status });
  page.rightIconImg.skin = picture({ sex: otherSex(sex), status });
}
