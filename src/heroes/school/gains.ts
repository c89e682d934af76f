import type { School } from '../../../content/proto/messages.ts';
import { qvConcatText } from '../../app/text.ts';

/** The texts for the experience that a finished study brings. */
export const gainsOf = (school: School | undefined): readonly string[] => [
  `${qvConcatText('书籍经验')}+${school?.addBookExp ?? 0}`,
  `${qvConcatText('技能经验')}+${school?.addSkillExp ?? 0}`,
];
