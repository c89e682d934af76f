import type { AcademySeat } from '../../../content/proto/messages.ts';
import { convertTime } from '../../app/format.ts';
import { rankTitle } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import type { AcademyDetailSiteUI, AcademyGuestSiteUI } from '../../layouts/gatherings/academy/AcademyDetailSiteUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { shrinkTo } from '../../ui/common/fitText.ts';
import { isProtected } from '../AcademyProxy.ts';
import { dress } from '../figure.ts';

const isOwn = ({ hasUser, userInfo }: AcademySeat): boolean =>
  !!hasUser && userInfo?.userNum === retrieveProxy(HomeProxy).data?.user?.num;

export function showSeat(site: AcademyDetailSiteUI, seat: AcademySeat | undefined, maySit: boolean): void {
  const user = seat?.hasUser ? seat.userInfo : undefined;
  for (const part of [site.userBox, site.userInfoBox, site.expBox, site.bookBox]) part.visible = !!user;
  site.attendBtn.visible = !!seat && !seat.hasUser && maySit;
  if (!seat || !user) return;
  dress(site.figure, user);
  site.userLabel.text = rankTitle(user.careerLevel);
  site.nameLab.text = user.name ?? '';
  site.expLab.text = caption('翰林经验', seat.exp ?? 0);
  site.bonusLab.text = `x${Math.floor(100 * (1 + (seat.expIncr ?? 0)))}%`;
  shrinkTo(site.expHBox, site.expBox.width - 24);
}

const actions = {
  hit: { skin: 'btn_academy_hit_png', ariaLabel: '打压' },
  protect: { skin: 'btn_academy_protect_png', ariaLabel: '保护' },
} as const;

/** What the player can do about a guest's seat. */
export function actionAt(seat: AcademySeat | undefined, hasGroup: boolean): keyof typeof actions | undefined {
  if (!seat?.hasUser || isProtected(seat)) return undefined;
  if (!hasGroup && seat.canKick) return 'hit';
  return isOwn(seat) ? 'protect' : undefined;
}

export function showAction({ btnImg }: AcademyGuestSiteUI, action: keyof typeof actions | undefined): void {
  btnImg.set({ visible: !!action, ...(action && actions[action]) });
}

/** Shows how long a seat is protected, and hides its button meanwhile. `showAction` shows the button again. */
export function showProtection(site: AcademyGuestSiteUI, seat: AcademySeat | undefined): void {
  site.protectedBox.visible = !!seat && isProtected(seat);
  site.protectedTimeLab.text = caption('倒计时', convertTime(seat?.protectRemainTime ?? 0));
  if (site.protectedBox.visible) site.btnImg.visible = false;
}
