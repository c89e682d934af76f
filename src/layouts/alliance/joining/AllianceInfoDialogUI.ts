import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image, Label, List, VBox } from '../../../kit/index.ts';
import { blueFrame, field, inlay } from '../../shared/frames.ts';
import { AllianceInfoListItemUI } from './AllianceInfoListItemUI.ts';
import { Fact, word } from '../members/parts.ts';

const head = { top: 22, fontSize: 36, color: '#fff4af', align: 'center' } as const;

/** The card of any alliance, with its members by job. */
export class AllianceInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '联盟信息' });
  readonly nameLab = this.add(new Fact('联盟名称'), { left: 74, top: 100 }).lab;
  readonly panel = this.add(Image, { ...field, left: 70, right: 70, top: 156, height: 400 });
  readonly #facts = this.panel.add(VBox, { left: 40, right: 40, centerY: 0, space: 22 });
  readonly expLab = this.#facts.add(Label, word);
  readonly fortuneLab = this.#facts.add(Label, word);
  readonly powerLab = this.#facts.add(Label, word);
  readonly slogonOutLab = this.#facts.add(Label, { ...word, left: 0, right: 0, leading: 6, wordWrap: true });
  readonly memberNumLab = this.add(new Fact('联盟人数'), { left: 74, top: 580 }).lab;
  readonly table = this.add(Image, { ...inlay, left: 70, right: 70, top: 636, bottom: 60 });
  readonly nameTitleLab = this.table.add(ConvertLabel, { ...head, left: 103, width: 350, qvKey: '玩家昵称' });
  readonly jobTitleLab = this.table.add(ConvertLabel, { ...head, left: 453, width: 260, qvKey: '职位' });
  readonly list = this.table.add(new List(AllianceInfoListItemUI), { centerX: 0, width: 754, top: 80, bottom: 14 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}
