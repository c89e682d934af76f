import type { BattleResult } from '../../../content/proto/messages.ts';
import { qvConcatText } from '../../app/text.ts';

/** The talk at the end of a dispatch: `desc` is the report of the hero with this `id`, and `judge` the player's answer. */
export interface Judge {
  readonly judge: string;
  readonly desc: string;
  readonly id: number;
}

const triumph = ['先生大才，辛苦了！', '属下凭借三寸不烂之舌将 _any_ 其下门客说的哑口无言'] as const;
const retreat = ['辛苦了！', '属下虽无法全歼 _any_ 所有门客，但也挫败其一二门客！'] as const;
const rout = ['要你何用！', '万万没想到 _any_ 其门下门客如此强悍，小人实在愧对大人，请大人恕罪！'] as const;

export function generateResultJudge({ win, killAll, winNum }: BattleResult, heroID: number, opponent: string): Judge {
  const [judge, desc] = win && killAll ? triumph : winNum ? retreat : rout;
  return { judge: qvConcatText(judge, opponent), desc: qvConcatText(desc, opponent), id: heroID };
}
