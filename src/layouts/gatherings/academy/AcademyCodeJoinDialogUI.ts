import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { FactUI } from '../../shared/FactUI.ts';
import { CodeJoinDialogUI } from '../CodeJoinDialogUI.ts';

const fact = (key: string, color = '#14ff00') => new FactUI(key, 40, color);

/** Finds a study group by the number of its host or of a guest. For a guest's number it shows less about the group. */
export class AcademyCodeJoinDialogUI extends CodeJoinDialogUI {
  readonly contentBox = this.addFacts();
  readonly guestLab = this.contentBox.add(ConvertLabel, { fontSize: 40, color: '#e3ca67', qvKey: '该玩家正在他人队伍学习中' });
  readonly founder = this.contentBox.add(fact('创建人', '#e3ca67'));
  readonly level = this.contentBox.add(fact('官品'));
  readonly users = this.contentBox.add(fact('当前人数'));
  readonly rate = this.contentBox.add(fact('队伍收益'));
  readonly time = this.contentBox.add(fact('剩余时间'));

  constructor() {
    super('编号加入');
  }
}
