import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image, Label, List, Tab, TextInput, VBox, ViewStack } from '../../../../kit/index.ts';
import { bed, blueFrame, inlay } from '../../../shared/frames.ts';
import { TabButtonUI } from '../../../shared/TabButtonUI.ts';
import { addButton, addEmptyText, addValue } from '../../../shared/rowParts.ts';
import { edged, fill, orange, rowGround } from '../parts.ts';
import { YamunDefendItemUI } from './YamunDefendItemUI.ts';
import { YamunRevengeItemUI } from './YamunRevengeItemUI.ts';

const rows = { centerX: 0, width: 896, top: 12, bottom: 12, spaceY: 10 } as const;
const heading = { left: 30, fontSize: 36, color: '#fff4af', qvRightKey: '：' } as const;

/** Three tabs: attacks on the player, enemies on whom he can take revenge, and the search for other players. */
export class YamunInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '来访消息' });
  readonly tab = this.add(Tab, { centerX: 0, top: 94, space: 30 });
  readonly inlayImg = this.add(Image, { ...inlay, left: 40, right: 40, top: 180, bottom: 40 });
  readonly viewStack = this.inlayImg.add(ViewStack, fill);

  readonly defendBox = this.viewStack.add(Box, fill);
  readonly defendList = this.defendBox.add(new List(YamunDefendItemUI), rows);
  readonly nullDefenceLab = addEmptyText(this.defendBox, '暂无防守消息', 'bg_yamun_drum_png');

  readonly revengeBox = this.viewStack.add(Box, fill);
  readonly revengeList = this.revengeBox.add(new List(YamunRevengeItemUI), rows);
  readonly nullRevengeLab = addEmptyText(this.revengeBox, '暂无仇人消息', 'bg_yamun_peace_png');

  readonly chaseBox = this.viewStack.add(Box, fill);
  readonly topLab = this.chaseBox.add(ConvertLabel, { ...heading, top: 30, qvKey: '追捕对象' });
  readonly idInput = this.chaseBox.add(TextInput, {
    left: 30,
    top: 85,
    skin: 'def/assets/basic/bg_create_role_input.png',
    fontSize: 36,
    color: '#f0e9de',
    restrict: '0-9',
    prompt: '请输入玩家编号',
    promptColor: '#a39c90',
    align: 'center',
    maxChars: 20,
  });
  readonly searchBtn = addButton(this.chaseBox, '查询', { right: 30, top: 95, skin: 'btn_yellow_png' });
  readonly bottomLab = this.chaseBox.add(ConvertLabel, { ...heading, top: 225, qvKey: '玩家信息' });
  readonly posterBox = this.chaseBox.add(Image, { ...rowGround, left: 20, right: 20, top: 285, bottom: 150 });
  /** Shows until a player has been found. */
  readonly posterImg = this.posterBox.add(Image, { centerX: 0, centerY: 0, skin: 'bg_yamun_wanted_png' });
  readonly searchInfoBox = this.posterBox.add(Box, fill);
  readonly bodyPanel = this.searchInfoBox.add(Box, { left: 10, top: 10, bottom: 10, width: 470, clip: true });
  readonly searchJobImg = this.searchInfoBox.add(Image, { left: 20, top: 20 });
  readonly #facts = this.searchInfoBox.add(VBox, { left: 500, centerY: 0, space: 40 });
  readonly searchNameLab = this.#facts.add(Label, { fontSize: 46, color: orange });
  readonly prowNumLab = addValue(this.#facts, '势力', {}, 34);
  readonly yamunNumLab = addValue(this.#facts, '衙门分数', {}, 34);
  readonly guestNumLab = addValue(this.#facts, '门客数量', {}, 34);
  readonly scoreNumLab = addValue(this.#facts, '分数排行', {}, 34);
  readonly chaseBtn = addButton(this.chaseBox, '追捕', { centerX: 0, bottom: 34, skin: 'btn_red_png' });

  readonly tipLab = this.add(ConvertLabel, {
    ...edged,
    centerX: 0,
    bottom: -50,
    fontSize: 32,
    color: '#fff4af',
    visible: false,
    qvKey: '*被追捕者将被扣除双倍衙门分数',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1320 });
    // The text stands below the dialog and may cover a panel of the hall, so it needs a ground of its own.
    bed(this.tipLab);
    for (const name of ['防守消息', '仇人', '追捕']) this.tab.add(TabButtonUI).lab.qvKey = name;
  }
}
