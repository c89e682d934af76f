import type { UnionMember, UserInfo } from '../../../content/proto/messages.ts';
import { getTimerStr } from '../../app/format.ts';
import { tables } from '../../app/tables.ts';
import { inBrackets } from '../../app/text.ts';
import type { AllianceMemberRowUI } from '../../layouts/alliance/members/AllianceMemberRowUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { leads, UnionProxy } from '../UnionProxy.ts';
import type { Figures } from './Figures.ts';

type Standing = Pick<AllianceMemberRowUI, 'itemFightLabel' | 'itemLevelLabel' | 'portrait'>;

/** Fills the parts that the rows of members and of applicants have in common. */
export function showStanding(cell: Standing, info: UserInfo | null, figures: Figures): void {
  cell.itemFightLabel.text = (info?.attrs ?? []).reduce((sum, { value }) => sum + (value ?? 0), 0);
  cell.itemLevelLabel.text = tables.lvConfig[info?.careerLevel ?? 0]?.title ?? '';
  figures.draw(cell.portrait, info);
}

export function showMember(cell: AllianceMemberRowUI, member: UnionMember, figures: Figures): void {
  const { name, job, userInfo, contributions, totalcontributions } = member;
  const alliance = retrieveProxy(UnionProxy);
  cell.itemName.text = `${name}${inBrackets(alliance.getJobStr(job) ?? '')}`;
  cell.portraitBtn.ariaLabel = name ?? '';
  cell.portrait.iconBgImg.skin = leads(job) ? 'bg_level_avatar_yellow_png' : 'bg_level_avatar_blue_png';
  cell.itemConstrLabel.text = `${contributions ?? 0}/${totalcontributions ?? 0}`;
  cell.itemLoginTimeLabel.text = getTimerStr(userInfo?.loginTime ?? 0, alliance.now);
  showStanding(cell, userInfo, figures);
}
