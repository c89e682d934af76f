import { type Book, type Hero, HeroHalo, HeroSkill } from '../../../content/proto/messages.ts';
import { attributeNames, Color } from '../../app/constants.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import type { GuestAptitudeItemUI } from '../../layouts/heroes/training/GuestAptitudeItemUI.ts';
import type { GuestAuraItemUI } from '../../layouts/heroes/training/GuestAuraItemUI.ts';
import type { GuestSkillItemUI } from '../../layouts/heroes/training/GuestSkillItemUI.ts';
import type { GuestTrainingItemUI } from '../../layouts/heroes/training/GuestTrainingItemUI.ts';
import { ownCount } from '../../ui/common/own.ts';
import { aptitudes, bookTitle, showStars } from '../aptitudes.ts';

export function showBook(row: GuestAptitudeItemUI, book: Book): void {
  const { name, icon } = aptitudes[book.type ?? ''] ?? { name: '', icon: '' };
  row.iconImg.skin = icon;
  row.titleLab.text = bookTitle(book);
  row.captionLab.text = `${qvConcatText(name)}:`;
  row.valueLab.text = book.talent ?? 0;
  showStars(row.startBox, book.star);
}

interface Growing {
  readonly level: number | null;
  readonly isMaxLevel: boolean | null;
}

/** Fills in what skills and halos have in common. At the highest level there is no next effect and no button. */
function showGrowth(row: GuestTrainingItemUI, name: string, { level, isMaxLevel }: Growing, now: string, next: string): void {
  const max = isMaxLevel ? inBrackets('Max') : '';
  row.titleLab.text = `${name} ${caption('Lv', level ?? 0)}${max}`;
  row.currLab.text = (level ?? 0) > 0 ? now : qvConcatText('无');
  row.nextLab.text = isMaxLevel ? qvConcatText('无') : next;
  row.btn.visible = !isMaxLevel;
}

const skills: Readonly<Record<HeroSkill.Type, { name: string; effect: string; decimals: number; picture: string }>> = {
  [HeroSkill.Type.CRITICAL_RPOB]: { name: '辩才', effect: '暴击概率', decimals: 2, picture: 'gd_guest_skill_biancia_png' },
  [HeroSkill.Type.CRITICAL_DAMAGE]: { name: '学识', effect: '暴击伤害', decimals: 0, picture: 'gd_guest_skill_xueshi_png' },
};

export function showSkill(row: GuestSkillItemUI, skill: HeroSkill): void {
  const { name, effect, decimals, picture } = skills[skill.id!];
  const effectOf = (value: number | null): string => `${(100 * (value ?? 0)).toFixed(decimals)}%${qvConcatText(effect)}`;
  showGrowth(row, qvConcatText(name), skill, effectOf(skill.value), effectOf(skill.nextValue));
  row.costLab.text = qvConcatText(skill.isMaxLevel ? '无' : '_any_技能经验值', skill.upgradeExp ?? 0);
  row.iconImg.skin = picture;
  row.lightPart.visible = skill.id === HeroSkill.Type.CRITICAL_RPOB;
  row.firePart.visible = !row.lightPart.visible;
}

export const isForSale = ({ upgradeType, isMaxLevel }: HeroHalo): boolean =>
  upgradeType === HeroHalo.UpgradeType.ITEM && !isMaxLevel;
/** Whether the player has the items for the next level of a halo. */
export const isAffordable = (halo: HeroHalo): boolean => ownCount(halo.upgradeItemID ?? 0) >= (halo.upgradeValue ?? 0);

export function showHalo(row: GuestAuraItemUI, halo: HeroHalo, { groupID }: Hero): void {
  const raised = (halo.enhanceAttr ?? '')
    .split(',')
    .map((each) => qvConcatText(each === 'all' ? '全' : (attributeNames[each] ?? '')));
  const effectOf = (value: number | null): string =>
    qvConcatText('_any_属性增加_any_%', {
      data_1: raised.join(qvConcatText('、')),
      data_2: Math.round(100 * (value ?? 0)),
    });
  const name = qvConcatText(tables.haloConfig[halo.id ?? 0]?.name ?? '');
  showGrowth(row, name, halo, effectOf(halo.value), effectOf(halo.nextLevelValue));
  row.iconImg.skin = `gd_icon_guest_aura_${halo.id}_png`;
  row.btn.visible = isForSale(halo);

  const isBought = halo.upgradeType === HeroHalo.UpgradeType.ITEM;
  row.costTipsLab.qvKey = isBought ? '升级消耗' : '升级条件';
  const { upgradeItemID, upgradeValue, upgradeGroup } = halo;
  const owned = ownCount(upgradeItemID ?? 0);
  if (halo.isMaxLevel) row.costLab.text = qvConcatText('无');
  else if (isBought) row.costLab.text = `${tables.itemConfig[upgradeItemID ?? 0]?.name ?? ''}(${owned}/${upgradeValue ?? 0})`;
  else row.costLab.text = `${qvConcatText('解锁_any_名', upgradeGroup ?? 0)}${tables.heroGroupConfig[groupID ?? 0]?.name ?? ''}`;
  row.costLab.color = halo.isMaxLevel || (isBought && isAffordable(halo)) ? Color.green : Color.red;
}
