import type { PageHooks } from '../../../app/AppContainer.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { tables } from '../../../app/tables.ts';
import { qvConcatText } from '../../../app/text.ts';
import { InfoDialogUI as Layout } from '../../../layouts/ui/common/dialogs/InfoDialogLayout.ts';

type Information = BodyOf<'INFO_DIALOG'>;

/** The numbered lines of a rule. The academy's first two have places for what it adds to the experience, in percent. */
function ruleLines({ rule = '', hostExpIncr, titleExpIncrs = [] }: Information): string {
  const shares = [[hostExpIncr], titleExpIncrs.map((increase) => 1 + increase)];
  const fill = (place: string, line: number): string => {
    const share = shares[line]?.shift();
    return share === undefined ? place : String(Math.floor(100 * share));
  };
  const lines = tables.ruleConfig[rule]?.message ?? [];
  return lines
    .map((text, line) => `${line + 1}${qvConcatText('、')}${text.replace(/\*/g, (place) => fill(place, line))}\n`)
    .join('');
}

/** The rules of a feature, or any longer text. */
export class InfoDialogUI extends Layout implements PageHooks {
  constructor() {
    super();
    this.panel.onScroll = () => (this.moreImg.visible = this.panel.scroll < this.panel.maxScroll);
  }

  onUpdate(information: Information): void {
    const { rule, text, title = rule && '规则说明' } = information;
    if (title) this.dialog.qvTitle = title;
    this.infoLab.text = text ?? ruleLines(information);
    this.panel.scroll = 0;
  }
}
