import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, Image, TextInput, VBox } from '../../../kit/index.ts';
import { blueFrame, button, caption, field } from '../../shared/frames.ts';
import { Fact, redButton, Well, word, writing } from '../members/parts.ts';

/** Finds an alliance by its number, and shows what outsiders may know of it. */
export class AllianceSearchDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '查询联盟' });
  readonly searchTitleLab = this.add(ConvertLabel, { ...word, left: 74, top: 100, qvKey: '联盟ID查询', qvRightKey: '：' });
  readonly inputBox = this.add(Image, { ...field, left: 70, right: 310, top: 160, height: 96 });
  readonly unionIDTextInput = this.inputBox.add(TextInput, { ...writing, maxChars: 6, restrict: '0-9', ariaLabel: '联盟ID' });
  readonly searchBtn = this.add(ScaleButton, { ...button, right: 70, top: 166, skin: 'btn_yellow_png' });
  readonly searchLab = this.searchBtn.add(ConvertLabel, { ...caption, qvKey: '查询' });

  readonly infoTitleLab = this.add(ConvertLabel, { ...word, left: 74, top: 296, qvKey: '联盟信息', qvRightKey: '：' });
  readonly panel = this.add(Well, { left: 70, right: 70, top: 356, bottom: 190 });
  readonly emptyImg = this.panel.sceneImg.set({ height: 660 });
  readonly infoBox = this.panel.add(VBox, { left: 44, right: 30, centerY: 0, space: 20, visible: false });
  readonly nameLab = this.infoBox.add(new Fact('联盟名称')).lab;
  readonly leaderLab = this.infoBox.add(new Fact('联盟盟主')).lab;
  readonly expLab = this.infoBox.add(new Fact('联盟经验')).lab;
  readonly fortuneLab = this.infoBox.add(new Fact('联盟财富')).lab;
  readonly powerLab = this.infoBox.add(new Fact('联盟势力')).lab;
  readonly memberNumLab = this.infoBox.add(new Fact('联盟人数')).lab;
  readonly qqLab = this.infoBox.add(new Fact('联盟Q群')).lab;
  readonly slogonOutLab = this.infoBox.add(new Fact('对外宣言')).lab;

  readonly joinBtn = this.add(ScaleButton, { ...redButton, centerX: 0, bottom: 60 });
  readonly joinLab = this.joinBtn.add(ConvertLabel, { ...caption, qvKey: '申请入盟' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1230 });
    this.slogonOutLab.set({ width: 610, leading: 8, wordWrap: true });
  }
}
