import { alive } from '../../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Box, Button, HBox, Image, Label, VBox } from '../../../../kit/index.ts';
import { NewsLineUI } from '../NewsLineUI.ts';
import { backdrop, covering, exit, fill, green, orange, rowGround } from '../parts.ts';

export const stripHeight = 150;

const state = { fontSize: 42, color: '#fff3cf' } as const;
const middle = { centerX: 0, centerY: 0, space: 22, align: 'center' } as const;

/** The yamen's page: the hero who waits there, or the reason why none does, and the latest news. */
export class YamunPageUI extends Box {
  readonly bgOpen = this.add(Image, { ...backdrop, skin: 'bg_yamun_open_jpg' });
  readonly bgClose = this.add(Image, { ...backdrop, skin: 'bg_yamun_close_jpg' });

  readonly infoRootBox = this.add(Box, { centerX: 0, bottom: 260, width: 720, height: 240 });
  readonly infoG = this.infoRootBox.add(Button, { ...fill, anchorX: 0.5, anchorY: 0.5 });
  readonly frameImg = this.infoG.add(Image, { centerX: 0, centerY: 0, skin: 'bg_yamun_state_png' });
  readonly infoImg = this.infoG.add(Image, rowGround);
  readonly timeBox = this.infoG.add(VBox, middle);
  readonly restLab = this.timeBox.add(ConvertLabel, { ...state, qvKey: '退堂休息中...' });
  readonly timeLab = this.timeBox.add(Label, { ...state, color: green });
  readonly stateBox = this.infoG.add(VBox, middle);
  readonly limitLab = this.stateBox.add(ConvertLabel, { ...state, qvKey: '今日审案已达上限' });
  readonly numBox = this.stateBox.add(HBox);
  readonly offerLab = this.numBox.add(ConvertLabel, { ...state, qvKey: '是否增加额外次数', qvRightKey: '？' });
  readonly stateLab = this.numBox.add(Label, { ...state, color: green });
  readonly nullBox = this.infoG.add(VBox, middle);
  readonly nullLab = this.nullBox.add(Label, state);

  readonly manageBox = this.add(ScaleButton, {
    centerX: 190,
    bottom: stripHeight + 30,
    width: 462,
    height: 800,
    qvOpenFilter: true,
    qvClickScale: 1,
    ariaLabel: '出使门客',
  });
  readonly guestImg = alive(this.manageBox.add(Image, fill), 'breathe');
  /** The part of the hero that the tutorial lights up. The tutorial's speech covers the rest of him. */
  readonly guideBox = this.manageBox.add(Box, { left: 0, right: 0, top: 0, height: 533 });
  readonly textG = this.add(Image, { centerX: 325, bottom: stripHeight + 770, skin: 'bg_yamun_chat_png' });
  readonly textLab = this.textG.add(Label, {
    left: 40,
    right: 40,
    top: 10,
    height: 175,
    fontSize: 40,
    leading: 8,
    color: '#430a01',
    align: 'center',
    valign: 'middle',
    wordWrap: true,
  });

  readonly helpBtn = this.add(ScaleButton, { left: 30, top: 50, skin: 'btn_rule_tips_png', ariaLabel: '规则' });
  readonly closeBtn = this.add(ScaleButton, exit);
  readonly rankBtn = this.add(ScaleButton, { left: 20, top: 170, skin: 'btn_yamun_rank_png', ariaLabel: '排行榜' });
  readonly msgBtn = this.add(ScaleButton, { left: 20, top: 380, skin: 'btn_yamun_info_png', ariaLabel: '来访' });
  readonly msgNumBox = this.msgBtn.add(Image, { right: 4, top: 4, width: 58, height: 58, skin: 'gd_icon_empty_png' });
  readonly msgNumLab = this.msgNumBox.add(Label, { centerX: 0, centerY: -1, fontSize: 30, color: '#ffffff' });

  readonly bottomG = this.add(Image, { left: 0, right: 0, bottom: 0, height: stripHeight, skin: 'bg_yamun_more_png' });
  readonly tipLab = this.bottomG.add(Label, { left: 40, centerY: 0, fontSize: 34, color: '#ffffff' });
  readonly titleUserNameLab = this.bottomG.add(Label, { left: 40, top: 30, fontSize: 34, color: orange });
  readonly infoBox = this.bottomG.add(NewsLineUI, { left: 40, top: 86 });
  readonly moreInfoBtn = this.bottomG.add(ScaleButton, { right: 10, centerY: 0, width: 200, height: 120, ariaLabel: '更多' });
  readonly arrowImg = this.moreInfoBtn.add(Image, { left: 10, centerY: 0, anchorX: 0.5, anchorY: 0.5, skin: 'btn_yamun_up_png' });
  readonly moreImg = this.moreInfoBtn.add(Image, { right: 0, centerY: 0, skin: 'text_yamun_more_png' });

  constructor() {
    super();
    this.onResize(() => (this.bgOpen.scale = this.bgClose.scale = covering(this)));
  }
}
