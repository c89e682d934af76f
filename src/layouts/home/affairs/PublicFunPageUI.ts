import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, HBox, Image, Label, RichText, VBox } from '../../../kit/index.ts';
import { button, caption, inlay } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const shade = 'rgb(29 15 11 / .86)';

/** One of the two answers to an affair: what to do, and what it brings. */
class AnswerUI extends Box {
  readonly btn = this.add(ScaleButton, { ...fill, skin: 'def/assets/publicfun/btn_publicfun_answer.png', qvClickScale: 0.96 });
  readonly lab = this.btn.add(ConvertLabel, { left: 60, right: 60, top: 32, fontSize: 36, wordWrap: true, align: 'center' });
  readonly award = this.btn.add(RichText, { centerX: 0, top: 86, width: 850, align: 'center' });

  constructor() {
    super();
    this.set({ width: 1002, height: 170 });
  }
}

/** A case and its two answers; without a case the empty study, and the way to more cases. */
export class PublicFunPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);
  readonly infoG = this.add(Box, { left: 0, right: 0, top: 170, height: 244 });
  readonly infoBack = this.infoG.add(Image, { ...fill, skin: 'def/assets/basic/bg_navigation_bar_info.png' });

  readonly zhengjiImg = this.add(Image, { left: 30, top: 424, width: 64, height: 64, skin: 'item_19904_small_png' });
  readonly zhengjiPb = this.add(TweenProgressBar, { left: 100, top: 432, width: 949, height: 51, skin: 'bg_level_pb_blue_png' });
  readonly zhengjiLab = this.zhengjiPb.add(Label, { centerX: 0, centerY: 0, fontSize: 30, stroke: 4, strokeColor: '#2b1b17' });

  readonly scene = this.add(Box, { left: 25, right: 25, top: 505, bottom: 470 });
  readonly contentPanel = this.scene.add(Box, { ...fill, clip: true });
  readonly contentBgImg = this.contentPanel.add(Image, { centerX: 0, centerY: 0 });
  readonly descBox = this.scene.add(Box, { left: 14, right: 14, bottom: 14, height: 190, color: shade });
  readonly descLab = this.descBox.add(Label, { left: 40, right: 40, centerY: 0, fontSize: 36, leading: 8, wordWrap: true });
  readonly numBox = this.scene.add(Box, { right: 14, top: 14, width: 330, height: 56, color: shade });
  readonly numLab = this.numBox.add(Label, { centerX: 0, centerY: 0, fontSize: 30 });
  readonly nullTipsBox = this.scene.add(Box, { left: 14, right: 14, centerY: 0, height: 190, color: shade });
  readonly nullTips = this.nullTipsBox.add(VBox, { centerX: 0, centerY: 0, space: 20, align: 'center' });
  readonly nullLab = this.nullTips.add(ConvertLabel, {
    fontSize: 44,
    stroke: 6,
    strokeColor: '#2b1b17',
    qvKey: '暂时无政务需要处理',
  });
  readonly htmlLab = this.nullTips.add(RichText, { stroke: 6, strokeColor: '#2b1b17', align: 'center' });
  /** In front of the edges of all plates. */
  readonly border = this.scene.add(Image, {
    ...fill,
    skin: 'def/assets/publicfun/bg_publicfun_border.png',
    sizeGrid: '60,60,60,60',
  });

  readonly selectG = this.add(VBox, { centerX: 0, bottom: 60, space: 30 });
  readonly select1Btn = this.selectG.add(AnswerUI);
  readonly select1Lab = this.select1Btn.lab;
  readonly selectAward1LabBox = this.select1Btn.award;
  readonly select2Btn = this.selectG.add(AnswerUI);
  readonly select2Lab = this.select2Btn.lab;
  readonly selectAward2LabBox = this.select2Btn.award;

  readonly propG = this.add(Image, { ...inlay, centerX: 0, bottom: 70, width: 1008, height: 350 });
  readonly iconG = this.propG.add(Box, { left: 70, centerY: 0, width: 158, height: 158 });
  readonly propTitle = this.propG.add(HBox, { left: 270, top: 115, space: 8 });
  readonly propNameLab = this.propTitle.add(ConvertLabel, { fontSize: 38, qvKey: '政务令' });
  readonly propTitleLab = this.propTitle.add(Label, { fontSize: 38, color: '#28ff00' });
  readonly propDescLab = this.propG.add(ConvertLabel, {
    left: 270,
    top: 180,
    fontSize: 30,
    qvKey: '使用后额外获得1次处理政务机会',
  });
  readonly useBtn = this.propG.add(ScaleButton, { ...button, right: 50, centerY: 0, skin: 'btn_yellow_png' });
  readonly useLab = this.useBtn.add(ConvertLabel, { ...caption, qvKey: '使用' });

  readonly closeBtn = this.add(CloseBtnUI);
}
