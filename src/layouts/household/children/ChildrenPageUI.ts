/*
 * Lays out the nursery: a heading, a room with the chosen child and its facts, and below it the
 * list of seats with a count and buttons for all children at once. The page's height drives the
 * layout: each resize runs `#arrange`, which sizes the room first and then derives the places of
 * the list, its ground, the child and the bubble from it. Content that depends on a chosen child
 * starts hidden, and the code that uses the page shows and fills it.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, HBox, Image, Label, List, VBox } from '../../../kit/index.ts';
import { bed, night } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { ChatBubbleUI } from '../ChatBubbleUI.ts';
import { ChildrenItemUI } from './ChildrenItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const heading = { fontSize: 32, color: '#ffdc39' } as const;
const told = { fontSize: 34, color: '#f0e9de' } as const;
const plate = { ...night, skin: 'def/assets/basic/bg_dialog_content_blue.png', sizeGrid: '20,20,20,20' } as const;
const oneKey = { width: 303, height: 100 } as const;
/** The child's distance from the middle of the room; negative is to the left. */
const childX = -170;
/**
 * The room's height stays between the last two numbers. They are reached at page heights of 262 +
 * 712 + 660 = 1634 and 262 + 1060 + 660 = 1982.
 */
const [roomTop, leastRoom, mostRoom] = [262, 712, 1060];
/** The height below the room: three seats and the bottom of the page. */
const belowRoom = 660;

export class ChildrenPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);
  /**
   * Shares its place with `hasTitle`, so one must be hidden when the other is shown.
   */
  readonly noTitle = this.add(ConvertLabel, { ...heading, centerX: 0, top: 202, qvKey: 'qv_随机' });
  readonly hasTitle = this.add(HBox, { centerX: 0, top: 202, space: 26, visible: false });
  readonly motherNameLab = this.hasTitle.add(Label, heading);
  readonly intimacyLab = this.hasTitle.add(Label, heading);
  readonly intimacyTipLab = this.hasTitle.add(ConvertLabel, {
    ...heading,
    color: '#f0e9de',
    qvKey: '(亲密度影响孩子升级属性)',
  });

  /**
   * It has no height until `#arrange` runs. Clipping cuts off what is higher than the room, and as
   * the picture hangs on the bottom edge, it loses its upper part.
   */
  readonly room = this.add(Box, { left: 25, right: 25, top: roomTop, clip: true });
  readonly bg = this.room.add(Image, { centerX: 0, bottom: 0, skin: 'def/assets/children/bg_children.jpg' });
  readonly contentBox = this.room.add(Box, { ...fill, visible: false });
  /**
   * Anchored at the feet, so that a larger scale makes the child grow upwards and to both sides
   * without leaving its place on the floor.
   */
  readonly bodyImg = this.contentBox.add(Image, { centerX: childX, bottom: 96, anchorX: 0.5, anchorY: 1 });
  /**
   * Has the same `centerX` as the child and so stays around it. It takes no input, which leaves
   * touches to what lies behind it.
   */
  readonly effectBox = this.contentBox.add(Box, {
    centerX: childX,
    bottom: 70,
    width: 490,
    height: 580,
    visible: false,
    mouseEnabled: false,
  });
  readonly lightImg = this.effectBox.add(Image, { ...fill, alpha: 0.6, skin: 'def/assets/guest/gd_bg_children_light.png' });
  readonly updateImg = this.effectBox.add(Image, { x: 80, y: 420, skin: 'zhs/assets/guest/bg_guest_update.png' });
  /**
   * Gets no width here, since it follows from the row inside; see the constructor.
   */
  readonly vigorBox = this.contentBox.add(Image, { ...plate, left: 24, top: 24, height: 62 });
  readonly vigorRow = this.vigorBox.add(HBox, { left: 20, centerY: 0, space: 6, align: 'middle' });
  readonly vigorLab = this.vigorRow.add(ConvertLabel, { ...told, qvKey: '活力', qvRightKey: '：' });
  readonly circleBox = this.vigorRow.add(HBox, { space: 4 });
  readonly recoverTime = this.vigorRow.add(Label, { fontSize: 26, color: '#24ff00' });
  /**
   * The width of 320 replaces the bubble's own 440. Its height comes from its text and its top
   * from `#arrange`.
   */
  readonly chatBox = this.contentBox.add(ChatBubbleUI, { left: 24, width: 320 });
  readonly chatLab = this.chatBox.chatLab;

  /**
   * Reaches 100 + 580 = 680 above the room's floor, which leaves 32 in the lowest room of 712. A
   * taller box would be clipped on short screens.
   */
  readonly infoBox = this.contentBox.add(Image, { ...plate, right: 24, bottom: 100, width: 400, height: 580 });
  readonly lines = this.infoBox.add(VBox, { left: 40, top: 30, space: 14 });
  readonly lab1 = this.lines.add(Label, { ...told, fontSize: 42, underline: true });
  readonly lab2 = this.lines.add(Label, told);
  readonly lab3 = this.lines.add(Label, told);
  readonly lab4 = this.lines.add(Label, told);
  readonly lab5 = this.lines.add(Label, told);
  readonly lab6 = this.lines.add(Label, told);
  readonly lab7 = this.lines.add(Label, told);
  readonly trainChildBtn = this.infoBox.add(Box, { centerX: 0, bottom: 24, width: 219, height: 86 });
  readonly trainChildBtnImg = this.trainChildBtn.add(ScaleButton, { ...fill, skin: 'btn_yellow_png' });
  readonly trainChildBtnLab = this.trainChildBtnImg.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 38,
    font: 'button_font',
    qvKey: '培养',
  });
  /**
   * Takes up 24 to 75 above the floor, below the child's feet at 96 and the facts at 100.
   */
  readonly expProgressBar = this.contentBox.add(TweenProgressBar, {
    left: 24,
    right: 24,
    bottom: 24,
    height: 51,
    skin: 'def/assets/basic/pb_green.png',
    sizeGrid: '0,30,0,30',
    qvIsOnlyAdd: true,
  });
  readonly expProgressLab = this.expProgressBar.add(Label, {
    centerX: 0,
    centerY: 0,
    fontSize: 30,
    color: '#ffffff',
  });

  /** A plain ground behind a full list, because only bits of the picture would show between its rows. */
  readonly bed = this.add(Box, { left: 13, right: 13, bottom: 13, color: '#10233a' });
  readonly childrenList = this.add(new List(ChildrenItemUI), {
    centerX: 0,
    bottom: 170,
    width: 1004,
    spaceY: 20,
  });
  readonly childNumLab = this.add(Label, { left: 50, bottom: 72, fontSize: 36, color: '#f0e9de' });
  readonly tipLab = this.add(Label, { right: 50, bottom: 74, fontSize: 30, color: '#ffdc39' });
  /**
   * Lies in the same corner as `tipLab`, so the two are alternatives. Its top edge is at 44 + 100
   * = 144 from the bottom, below the list, which ends at 170.
   */
  readonly oneKeyBox = this.add(Box, { right: 50, bottom: 44, ...oneKey, visible: false });
  readonly oneKeyRecoverBtn = this.oneKeyBox.add(ScaleButton, {
    ...oneKey,
    skin: 'zhs/assets/children/gd_btn_one_key_recover.png',
    ariaLabel: '一键恢复',
  });
  /**
   * Covers `oneKeyRecoverBtn` exactly and is added after it, so one of the two has to be hidden
   * before the box is shown.
   */
  readonly oneKeyTrainBtn = this.oneKeyBox.add(ScaleButton, {
    ...oneKey,
    skin: 'zhs/assets/children/gd_btn_one_key_train.png',
    ariaLabel: '一键培养',
  });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    // This is the imported function and not the field `this.bed`, which is a box.
    bed(this.expProgressLab);
    this.onResize(() => this.#arrange());
    // The circles and the recovery time change the row's width, so the plate is fitted again each
    // time: 20 on the left, as in the row's `left`, and 20 on the right. A row of 300 gives a
    // plate of 340.
    this.vigorRow.onResize(() => (this.vigorBox.width = this.vigorRow.width + 40));
  }

  /** On a tall screen the room and the child in it get larger. */
  #arrange(): void {
    // What the page has left is brought between the two limits. A page of 1920 gives 1920 - 262 -
    // 660 = 998, one of 1500 would give 578 and gets 712, and one of 2200 would give 1278 and gets
    // 1060.
    const height = Math.min(mostRoom, Math.max(leastRoom, this.height - roomTop - belowRoom));
    this.room.height = height;
    // The list begins 26 below the room and its ground 12 below, so the ground shows 14 above the
    // first row. With a room of 998 they start at 1286 and 1272.
    this.childrenList.top = roomTop + height + 26;
    this.bed.top = roomTop + height + 12;
    // Equal to `height / leastRoom`: 1 in the lowest room, about 1.4 at 998 and about 1.49 at
    // 1060.
    this.bodyImg.scale = 1 + (height - leastRoom) / leastRoom;
    // The bubble moves down by 0.3 of the room's extra height, so at 998 its top is 112 + 286 *
    // 0.3 = 197.8.
    this.chatBox.top = 112 + (height - leastRoom) * 0.3;
  }
}
