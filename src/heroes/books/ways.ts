import { type BookStarData, type Hero, UpgradeBook } from '../../../content/proto/messages.ts';
import { PropId } from '../../app/constants.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { ownCount } from '../../ui/common/own.ts';
import { PropItem } from '../../ui/common/PropItem.ts';

/** One of the ways to raise a book. */
export interface Way {
  readonly type: UpgradeBook.Type;
  /** The item that is spent. Its picture shows in the row. */
  readonly item: number;
  /** The text that shows how much the player has, and how much is needed. */
  readonly cost: string;
  readonly isAffordable: boolean;
  /** The message if the player has too little. */
  readonly shortage: string;
  /** Chance of success, 0 to 1. */
  readonly chance: number;
}

export function byItem(type: UpgradeBook.Type, item: number, chance: number): Way {
  const held = ownCount(item);
  const cost = `${qvConcatText(PropItem.getPropName(item))} ${inBrackets(`${held}/1`)}`;
  return { type, item, cost, isAffordable: held >= 1, shortage: '道具不足', chance };
}

export function byExperience({ bookExp }: Hero, { upgradeNeedExp }: BookStarData): Way {
  const [held, needed] = [bookExp ?? 0, upgradeNeedExp ?? 0];
  return {
    type: UpgradeBook.Type.EXP,
    item: PropId.sjjy,
    cost: caption('书籍经验', `${held}/${needed}`),
    isAffordable: held >= needed,
    shortage: '书籍经验不足',
    chance: 1,
  };
}
