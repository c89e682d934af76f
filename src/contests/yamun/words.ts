/*
 * Words and small drawing helpers that the yamen's screens share. The text functions turn null
 * into an empty name or 0, so callers can pass fields of a message as they come.
 */
import { Yamen, type YamenHero, type YamenNews } from '../../../content/proto/messages.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import type { NewsLineUI } from '../../layouts/contests/yamun/NewsLineUI.ts';
import type { StrengthBarUI } from '../../layouts/contests/yamun/StrengthBarUI.ts';
import { shrinkTo } from '../../ui/common/fitText.ts';

/** The id of the secretary, who explains the yamen in the tutorial. */
export const secretary = 10002;

/**
 * A null id, or one that the table lacks, gives an empty name.
 */
export const heroName = (id: number | null): string => tables.guestConfig[id ?? 0]?.name ?? '';
export const figureOf = (heroID: number | null): string => `gd_full_${heroID}_png`;

/** "张三（分数：12）". */
export const named = (name: string | null | undefined, key: string, value: number | null | undefined): string =>
  `${name ?? ''}${inBrackets(caption(key, value ?? 0))}`;
export const heroTitle = ({ heroID, level }: YamenHero): string => named(heroName(heroID), '等级', level);

/** A share in percent, rounded down. A little is added first, because 100 * 0.29 is slightly less than 29. */
export const percent = (share: number | null): string => `${Math.floor(100 * (share ?? 0) + 1e-6)}%`;

/**
 * With 30 of 120 points the label reads "30/120" and the share is 0.25. A maximum of 0 or null
 * gives an empty bar instead of a division by zero. `glides` chooses between `qvValue` and
 * `jumpTo` for the same share.
 */
export function showStrength(bar: StrengthBarUI, { hp, hpMax }: Pick<YamenHero, 'hp' | 'hpMax'>, glides = false): void {
  const share = hpMax ? (hp ?? 0) / hpMax : 0;
  bar.lab.text = `${hp ?? 0}/${hpMax ?? 0}`;
  if (glides) bar.qvValue = share;
  else bar.jumpTo(share);
}

/**
 * A hunt changes two texts: it puts a word before the result, and its count mentions the doubled
 * loss of points. `shrinkTo` must come last, because the width of the line depends on the texts
 * set before it.
 */
export function showNews(line: NewsLineUI, { type, heroID, killAll, defender, winNum }: YamenNews, room: number): void {
  const isHunt = type === Yamen.BattleType.HUNT;
  line.infoGuestNameLab.text = qvConcatText('属下门客_any_', heroName(heroID));
  line.infoResultLab.text = (isHunt ? qvConcatText('追捕') : '') + qvConcatText(killAll ? '全歼' : '击败');
  line.infoUserNameLab.text = defender ?? '';
  line.infoNumLab.text = qvConcatText(isHunt ? '_any_名门客，扣分翻倍' : '_any_名门客', winNum ?? 0);
  shrinkTo(line, room);
}
