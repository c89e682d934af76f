import { AcademySeat } from '../../../content/proto/messages.ts';

const { TITLE, CAREER_LEVEL, EXP } = AcademySeat.KickResult.Reason;

/** What the two opponents boast of. */
export interface Boasts {
  readonly title: string;
  readonly rank: string;
  readonly merit: number;
  readonly otherRank: string;
}

interface Quarrel {
  /** The two speak by turns; the challenger begins. */
  readonly sentences: readonly (readonly [key: string, boast?: keyof Boasts])[];
  readonly reason: string;
}

const won: Readonly<Record<number, Quarrel>> = {
  [TITLE]: {
    sentences: [
      ['这个位子不错，孤要了，尔等速速退下！'],
      ['何人竟敢在此这般猖狂！'],
      ['孤乃_any_，你可有何不服？', 'title'],
      ['不知_any_在此，小的有眼无珠，还望_any_恕罪！', 'title'],
    ],
    reason: '不同称号，称号较高者胜利',
  },
  [CAREER_LEVEL]: {
    sentences: [
      ['_any_大员在此，还不给本官退下！', 'rank'],
      ['如此蛮不讲理，还有王法吗！'],
      ['本官就是王法！'],
      ['风水轮流转，看你能嚣张到几时！'],
    ],
    reason: '不同官品，官品较高者胜利',
  },
  [EXP]: {
    sentences: [
      ['吾乃_any_大员，还不速给本官行礼？', 'rank'],
      ['同为_any_官，你能奈我何！', 'otherRank'],
      ['睁大你的双眼，本官政绩_any_，你敢如此不敬？', 'merit'],
      ['同朝为官，何必如此咄咄逼人！'],
    ],
    reason: '同官品政绩较高者获胜',
  },
};

const lost: Quarrel = {
  sentences: [
    ['那个谁谁谁，本官在此还不赶紧让开！'],
    ['混账，谁给你的胆子敢对本官如此无礼！'],
    ['下......下官有眼不识泰山，得罪大人，望大人恕罪！'],
    ['退下！别在本官面前碍眼！'],
  ],
  reason: '同级官品、政绩较大者胜利',
};

/** The words of a duel, and the rule that has decided it. That rule is the same whether the player has won or lost. */
export function quarrelOf(win: boolean, reason: number | null | undefined): Quarrel {
  const known = won[reason ?? 0];
  if (win) return known ?? { sentences: [], reason: '' };
  return known && reason !== EXP ? { ...lost, reason: known.reason } : lost;
}
