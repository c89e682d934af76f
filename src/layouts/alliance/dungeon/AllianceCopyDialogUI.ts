import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, List } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { Well } from '../members/parts.ts';
import { AllianceCopyListItemUI } from './AllianceCopyListItemUI.ts';

const note = { centerX: 0, fontSize: 34 } as const;

/** The list of the alliance's bosses. */
export class AllianceCopyDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '联盟副本' });
  readonly titleTipsLabel = this.add(ConvertLabel, {
    ...note,
    top: 84,
    color: '#ffffff',
    qvKey: '胜利条件：副本开启当天23:30前击杀BOSS',
  });
  readonly listBox = this.add(new Well('graves'), { centerX: 0, top: 150, bottom: 120, width: 920 });
  readonly list = this.listBox.add(new List(AllianceCopyListItemUI), { centerX: 0, top: 14, bottom: 14, width: 890, spaceY: 10 });
  readonly footLabel = this.add(ConvertLabel, { ...note, bottom: 56, color: '#28ff00', qvKey: '提升联盟等级，将解锁更多副本！' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}
