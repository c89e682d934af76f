import type { StageInfo } from '../../../content/proto/messages.ts';
import { tables } from '../../app/tables.ts';
import { inBrackets, qvConcatText } from '../../app/text.ts';

const sections = ['一', '二', '三', '四', '五', '六'];

/** How far somebody has come in the campaign: "12.王府夜宴（三）". */
export function stageText(stage: StageInfo | null | undefined): string {
  const [chapter, section] = [stage?.chapterID ?? 0, stage?.sectionID ?? 0];
  const title = tables.chaptersConfig[chapter]?.title ?? '';
  return `${chapter}.${title}${inBrackets(qvConcatText(sections[section - 1] ?? String(section)))}`;
}
