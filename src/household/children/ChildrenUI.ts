import type { TrainChildResult } from '../../../content/proto/answers.ts';
import { type Child, Code } from '../../../content/proto/messages.ts';
import { readResults, succeeded, toast, toastFailure, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, PropId } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { dropRowsIn } from '../../app/toast.ts';
import { lockUntil, outlastDoubleTap } from '../../app/waiting.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { Image } from '../../kit/index.ts';
import type { ChildrenItemUI } from '../../layouts/household/children/ChildrenItemUI.ts';
import { ChildrenPageUI } from '../../layouts/household/children/ChildrenPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askFast } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ownCount } from '../../ui/common/own.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import { ChildrenProxy } from '../ChildrenProxy.ts';
import { type Need, needOf, sexColor } from './child.ts';
import { ChildrenUIMediator } from './ChildrenUIMediator.ts';
import { Playroom } from './Playroom.ts';
import { tellExam } from './tellExam.ts';

const gifted = 4;
/** `ALREADY_GOTTEN` can come on a slow connection, if the player names a child again before the first answer. */
const nameRefusals = { [Code.NAME_ILLEGAL]: '非法字符', [Code.ALREADY_GOTTEN]: '孩儿已有名字了' };

/** The nursery: a list of all seats, and above it the selected child with what it needs next. */
export class ChildrenUI extends ChildrenPageUI implements PageHooks {
  readonly #nursery = retrieveProxy(ChildrenProxy);
  readonly #playroom = new Playroom(this);
  /** The index of the selected seat. */
  #seat = 0;
  /** The child that is being trained, as it was before. Until the answer it isn't redrawn. */
  #trained: Child | undefined;

  constructor() {
    super();
    new ChildrenUIMediator(this);
    this.dialog.title.qvKey = '培养子嗣';
    this.dialog.ruleBtn.visible = true;
    this.dialog.ruleBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('子嗣') }));
    this.childrenList.cellHandler = (cell) => {
      cell.itemBox.onTap(() => this.#select(this.childrenList.indexOf(cell)));
      cell.lastItemBox.onTap(() => this.#extend());
    };
    this.childrenList.renderHandler = (cell, index) => this.#showSeat(cell, index);
    this.trainChildBtnImg.onTap(() => this.#help(this.#child));
    this.oneKeyRecoverBtn.onTap(() => this.#recoverAll());
    this.oneKeyTrainBtn.onTap(() => void this.#trainAll());
  }

  get #children(): readonly Child[] {
    return this.#nursery.data?.children ?? [];
  }
  get #child(): Child | undefined {
    return this.#children[this.#seat];
  }

  /** Selects the first seat, or after a birth that of the newest child. */
  onUpdate(isBirth?: BodyOf<'CHILDREN'>): void {
    this.#trained = undefined;
    this.#seat = isBirth === true ? Math.max(0, this.#children.length - 1) : 0;
    this.nurseryUpdate();
    this.childrenList.scrollTo(this.#seat);
  }

  onShow(): void {
    // Only now the list knows its height.
    this.#showBed();
    tellExam();
  }

  onRenew(): void {
    // If the button isn't locked any more, the training is over, even if its answer was lost.
    if (!this.trainChildBtn.locked) this.#trained = undefined;
    this.nurseryUpdate();
    tellExam();
  }

  onDismiss(): void {
    sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
  }

  nurseryUpdate(): void {
    this.#showSeats();
    this.#showChild();
  }

  // The seats

  #showSeats(): void {
    const { seats, seatsLimit, oneKeyNeedSeats } = this.#nursery.data ?? {};
    const [count, limit, needed] = [seats ?? 0, seatsLimit ?? 0, oneKeyNeedSeats ?? 0];
    this.childNumLab.text = caption('当前席位', `${this.#children.length}/${count}`);
    this.tipLab.text = qvConcatText('qv_席位解锁条件', needed);
    this.tipLab.visible = count < needed;
    // Before the first child a server may say nothing of the nursery.
    this.oneKeyBox.visible = count > 0 && count >= needed;
    this.oneKeyRecoverBtn.visible = this.#nursery.checkOneKeyRecover > 0;
    this.oneKeyTrainBtn.visible = this.#nursery.checkOneKeyTrain > 0 || !this.oneKeyRecoverBtn.visible;
    this.childrenList.array = Array.from({ length: count + (limit > count ? 1 : 0) });
    this.#showBed();
  }

  #showBed(): void {
    this.bed.visible = this.childrenList.maxScroll > 0;
  }

  #showSeat(cell: ChildrenItemUI, index: number): void {
    const child = this.#children[index];
    cell.lastItemBox.visible = index >= (this.#nursery.data?.seats ?? 0);
    cell.itemBox.visible = !cell.lastItemBox.visible;
    cell.itemBox.selected = index === this.#seat;
    cell.noItemLab.visible = !child;
    cell.hadItemBox.visible = !!child;
    if (!child) return;
    const { name, sex, level, maxLevel, vigor } = child;
    cell.nameLab.text = name || qvConcatText('请大人赐名');
    cell.nameLab.color = name ? sexColor(sex) : Color.red;
    cell.lavelLab.text = caption('等级', `${level ?? 0}/${maxLevel}`);
    cell.energyLab.text =
      level === maxLevel ? qvConcatText('等待科举') : caption('活力', `${vigor?.remain ?? 0}/${vigor?.limit ?? 0}`);
  }

  #select(index: number): void {
    this.#seat = index;
    this.childrenList.refresh();
    this.#showChild();
    if (this.#child && !this.#child.name) this.#name(this.#child);
  }

  #extend(): void {
    const { seats, seatsLimit, extendSeatNeedGold } = this.#nursery.data ?? {};
    if ((seatsLimit ?? 0) <= (seats ?? 0)) return toast('席位已达上限', this);
    const needNum = extendSeatNeedGold ?? 0;
    const fun = (): void => {
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '子嗣;扩展席位', needGold: needNum });
      void this.#buySeat();
    };
    const desc = qvConcatText('扩展席位');
    const about = (): unknown => this.#nursery.data?.extendSeatNeedGold;
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, desc, needNum, about, fun });
  }

  /** Buys a seat. The list is locked until the answer, because the next seat costs more and the price on the screen would be wrong. */
  async #buySeat(): Promise<void> {
    const status = await ask(this.childrenList, ChildrenCommand.CHILDREN_EXTEND_NURSERY_SEAT_REQ);
    if (succeeded(status)) toast('扩展席位成功', this);
    else toastFailure('扩展席位失败', status, this);
  }

  // The child that is shown

  #showChild(): void {
    if (!this.#trained || this.#trained.id !== this.#child?.id) this.#playroom.show(this.#child);
  }
  timerUpdate(): void {
    this.#playroom.showTime(this.#child);
  }

  #help(child: Child | undefined): void {
    if (!child) return;
    const help: Readonly<Record<Need, () => void>> = {
      name: () => this.#name(child),
      // The child may have been examined already, if the answer came while the page was closed. Then only the result is shown.
      exam: () => (child.status ? tellExam() : void this.#examine(child)),
      training: () => void this.#train(child),
      vigour: () => {
        if (ownCount(PropId.hld) < 1) return toastShortage(PropId.hld, this);
        const desc = qvConcatText('恢复活力');
        // If vigour comes back by itself while the question is open, the pill would bring less. So the question closes.
        const about = (): unknown => this.#nursery.data?.children.find(({ id }) => id === child.id)?.vigor?.remain;
        sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.hld, targetID: child.id!, desc, about });
      },
    };
    help[needOf(child)]();
  }

  #name({ id, sex }: Child): void {
    const fun = (name: string): void => void this.#give(id!, name);
    sendNotification(SceneCommand.SHOW_CHILDREN_NAME_DIALOG, { sex: sex!, fun });
  }
  async #give(childID: number, name: string): Promise<void> {
    const status = await ask(this.trainChildBtn, ChildrenCommand.CHILDREN_SET_CHILD_NAME_REQ, { childID, name });
    if (succeeded(status)) toast('赐名成功', this);
    else toastFailure('赐名失败', status, this, nameRefusals);
  }

  async #examine({ id }: Child): Promise<void> {
    dropRowsIn(this);
    const status = await ask(this.trainChildBtn, ChildrenCommand.CHILD_TAKE_EXAM_REQ, { childID: id! });
    if (succeeded(status)) tellExam();
    else toastFailure('科举失败', status);
  }

  // Training

  async #train(child: Child): Promise<void> {
    const before = (this.#trained = structuredClone(child));
    const status = await askFast(this.trainChildBtn, HomeCommand.HOME_HANDLE_TRAIN_CHILD_REQ, child.id!);
    this.#trained = undefined;
    if (!succeeded(status)) {
      if (status.code === Code.VIGOR_NO_ENOUGH) toastShortage(PropId.hld, this);
      else toastFailure('培养失败', status, this);
      return this.#showChild();
    }
    const [result] = readResults<TrainChildResult>(status);
    if (result?.Miracle) this.#showMiracle();
    const now = this.#child;
    if (now?.id === before.id) void this.#playroom.grow(before, now);
    // The button does something else now. Taps that were meant for the training must not start an examination or use a pill.
    if (now && needOf(now) !== needOf(before)) outlastDoubleTap(this.trainChildBtn);
    this.nurseryUpdate();
  }

  #showMiracle(): void {
    const desc = `${qvConcatText('培养子嗣经验')}+${tables.miracleConfig[gifted]?.param}`;
    sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: gifted, desc });
  }

  // All children at once

  #recoverAll(): void {
    const needNum = this.#nursery.checkOneKeyRecover;
    if (ownCount(PropId.hld) < needNum) return toastShortage(PropId.hld, this);
    const fun = async (): Promise<void> => {
      const status = await ask(this.oneKeyBox, ChildrenCommand.NURSERY_ONE_KEY_RECOVER_REQ);
      if (succeeded(status)) toast('恢复成功', this);
      else toastFailure('一键恢复失败', status, this);
    };
    const desc = qvConcatText('一键恢复');
    const about = (): unknown => this.#nursery.checkOneKeyRecover;
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.hld, desc, needNum, about, fun: () => void fun() });
  }

  async #trainAll(): Promise<void> {
    if (this.#nursery.checkOneKeyTrain < 1) return toast('暂无可培养的子嗣', this);
    const status = await ask(this.oneKeyBox, ChildrenCommand.NURSERY_ONE_KEY_TRAIN_REQ);
    if (!succeeded(status)) return toastFailure('一键培养失败', status, this);
    const results = readResults<TrainChildResult>(status);
    for (const { Miracle } of results) if (Miracle) this.#showMiracle();
    const rises = results.flatMap((result) => this.#riseFrom(result));
    if (rises.length) lockUntil(this.childrenList, Promise.race(rises));
  }

  /** Lets an icon with the result of a training rise from the child's row, if the row is visible. */
  #riseFrom({ ChildID, Upgrade }: TrainChildResult): Promise<void>[] {
    const { scroll, height } = this.childrenList;
    const cell = this.childrenList.getCell(this.#children.findIndex(({ id }) => id === ChildID));
    // The list also has cells for rows just outside of its visible part.
    if (!cell || cell.y + cell.height <= scroll || cell.y >= scroll + height) return [];
    const from = cell.toStage(cell.width / 2, 0);
    const icon = new Image();
    icon.set({ width: 130, height: 57, skin: Upgrade ? 'gd_icon_one_key_upgrade_png' : 'gd_icon_one_key_exp_png' });
    const { x, y } = this.toLocal(from.x, from.y);
    return [
      new Promise((fun) =>
        sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x, y, root: this, text: [''], icons: [icon], fun }),
      ),
    ];
  }
}
