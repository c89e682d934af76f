import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Dialog, Image, Label, List, Panel, Tab, TextInput, VBox } from '../../../kit/index.ts';
import { blueFrame, caption, goldButton, inlay } from '../../shared/frames.ts';
import { ChatShieldItemUI } from './ChatItemUI.ts';

const tabSkin = { skin: 'btn_tab_blue_png', stateNum: 2, qvClickScale: -1 } as const;
const channelTab = { ...tabSkin, width: 262, height: 118 } as const;
const tabCaption = { centerX: 0, centerY: 0, fontSize: 45, font: 'tab_font' } as const;
const rows = { centerX: 0, top: 10, bottom: 10, width: 900 } as const;

class ChannelTabUI extends ScaleButton {
  readonly lab = this.add(ConvertLabel, tabCaption);
}

/** The chat: its channels, their lines, and the field for the player's own. */
export class ChatDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '聊天' });
  readonly content = this.add(DialogContent);

  readonly btnTab = this.content.add(new Tab(), { left: 0, top: 0, space: -3 });
  readonly localTab = this.btnTab.add(ChannelTabUI, channelTab);
  readonly crossTab = this.btnTab.add(ChannelTabUI, channelTab);
  readonly allianceTab = this.btnTab.add(ChannelTabUI, channelTab);
  readonly shieldBox = this.content.add(Box, { right: 0, top: 0, width: 150, height: 118 });
  readonly shieldBtn = this.shieldBox.add(ScaleButton, { ...tabSkin, width: 150, height: 118 });
  readonly shieldLab = this.shieldBtn.add(ConvertLabel, { ...tabCaption, fontSize: 40, qvKey: '屏蔽' });

  readonly listBox = this.content.add(Image, { ...inlay, left: 0, right: 0, top: 112, bottom: 122 });
  readonly panel = this.listBox.add(Panel, rows);
  readonly contentBox = this.panel.add(new VBox(), { width: 900, space: 20 });
  /** Shows while the channel has no lines. */
  readonly emptyLab = this.panel.add(ConvertLabel, { centerX: 0, top: 170, fontSize: 38, color: '#c8c8c8', qvKey: '暂无消息' });
  readonly shieldList = this.listBox.add(new List(ChatShieldItemUI), { ...rows, spaceY: 20 });
  readonly tipBox = this.listBox.add(Box, {
    centerX: 0,
    top: 30,
    width: 400,
    height: 70,
    color: 'rgb(0 0 0 / .75)',
    corners: 35,
    visible: false,
  });
  readonly tipLab = this.tipBox.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 32, qvKey: '数据加载中...' });

  readonly bottomBox = this.content.add(Box, { left: 14, right: 14, bottom: 18, height: 92 });
  readonly inputBox = this.bottomBox.add(Image, {
    left: 0,
    right: 230,
    top: 0,
    bottom: 0,
    skin: 'def/assets/basic/bg_create_role_input.png',
    sizeGrid: '30,30,30,30',
  });
  readonly chatImg = this.inputBox.add(Image, { left: 16, centerY: 0, width: 56, height: 56, skin: 'ic_home_chat_png' });
  readonly textInput = this.inputBox.add(TextInput, {
    left: 86,
    right: 104,
    top: 0,
    bottom: 0,
    maxChars: 60,
    fontSize: 34,
    color: '#f0e9de',
    prompt: '点击这里输入信息',
    promptColor: '#8a8378',
  });
  readonly inputNum = this.inputBox.add(Label, { right: 20, centerY: 0, fontSize: 26, color: '#a99f8f' });
  readonly emoticonBtn = this.bottomBox.add(ScaleButton, { right: 168, centerY: 0, width: 56, height: 92 });
  readonly sendBtn = this.bottomBox.add(ScaleButton, { ...goldButton, right: 0, centerY: 0, width: 160 });
  readonly sendBtnLab = this.sendBtn.add(ConvertLabel, { ...caption, qvKey: '发送' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    this.localTab.lab.qvKey = '本服聊天';
    this.crossTab.lab.qvKey = '跨服聊天';
    this.allianceTab.lab.qvKey = '联盟聊天';
    this.emoticonBtn.ariaLabel = '表情';
  }
}
