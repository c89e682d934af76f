import { type Child, Code, Sex, type Status } from '../../../content/proto/messages.ts';
import { readResults, succeeded, toast, toastFailure, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { PropProxy } from '../../items/PropProxy.ts';
import { Image, stopTweens, tween } from '../../kit/index.ts';
import type { ChildrenItemUI } from '../../layouts/home/children/ChildrenItemUI.ts';
import { ChildrenPageUI } from '../../layouts/home/children/ChildrenPageUI.ts';
import { CircleItemUI } from '../../layouts/item/CircleItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import { ChildrenProxy } from '../ChildrenProxy.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { attributeNames, type AttributeName, attributeOf, motherOf, type Need, needOf, sexColor, totalOf } from './child.ts';
import { ChildrenUIMediator } from './ChildrenUIMediator.ts';
import { gainsOf } from './growth.ts';

/** What a training has brought. */
interface Training {
  readonly ChildID: number;
  readonly Upgrade?: boolean;
  readonly Miracle?: boolean;
}

const gifted = 4;
/** From this level on a child stands on its own feet. */
const toddlerLevel = 5;
const [rise, riseMs] = [200, 700];

const ways: Readonly<Record<Need, readonly [caption: string, skin: string]>> = {
  name: ['赐名', 'btn_yellow_png'],
  exam: ['科举', 'btn_yellow_png'],
  training: ['培养', 'btn_yellow_png'],
  vigour: ['恢复', 'btn_red_png'],
};

/** The nursery: every seat, and what the child in one of them needs. */
export class ChildrenUI extends ChildrenPageUI implements PageHooks {
  readonly #nursery = retrieveProxy(ChildrenProxy);
  readonly #restingY = this.updateImg.y;
  /** The seat whose child is shown. */
  #seat = 0;
  #shownID: number | null = null;
  /** The child as it was when its training was asked for; until the answer the picture of it stays. */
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
    this.oneKeyTrainBtn.onTap(() => this.#trainAll());
    this.closeBtn.onTap(() => sendNotification(SceneCommand.CLOSE_CHILDREN));
  }

  get #children(): readonly Child[] {
    return this.#nursery.data?.children ?? [];
  }
  get #child(): Child | undefined {
    return this.#children[this.#seat];
  }

  /** After a birth the newest child is shown. */
  onUpdate(isBirth?: unknown): void {
    this.#trained = undefined;
    this.#seat = isBirth === true ? Math.max(0, this.#children.length - 1) : 0;
    this.nurseryUpdate();
    this.childrenList.scrollTo(this.#seat);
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
    this.oneKeyBox.visible = !this.tipLab.visible;
    this.oneKeyRecoverBtn.visible = this.#nursery.checkOneKeyRecover > 0;
    this.oneKeyTrainBtn.visible = this.#nursery.checkOneKeyTrain > 0 || !this.oneKeyRecoverBtn.visible;
    this.childrenList.array = Array.from({ length: count + (limit > count ? 1 : 0) });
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
    cell.lavelLab.text = caption('等级', `${level}/${maxLevel}`);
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
    const fun = (): void => sendNotification(ChildrenCommand.CHILDREN_EXTEND_NURSERY_SEAT_REQ);
    const desc = qvConcatText('扩展席位');
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, desc, needNum: extendSeatNeedGold, fun });
  }

  extendNurserySeatStatus(status: Status): void {
    if (!succeeded(status)) return toastFailure('扩展席位失败', status, this);
    toast('扩展席位成功', this);
    this.#showSeats();
  }

  // The child that is shown

  #showChild(): void {
    if (this.#trained) return;
    const child = this.#child;
    this.noTitle.visible = !child;
    this.hasTitle.visible = !!child;
    this.contentBox.visible = !!child;
    if (child) this.#draw(child);
  }

  #draw(child: Child): void {
    const { id, name, sex, level, maxLevel, avatarID, vigor, exp, upgradeExp, motherID } = child;
    const mother = retrieveProxy(WivesProxy).getGirlById(motherID ?? 0);
    this.motherNameLab.text = caption('母亲', motherOf(child));
    if (mother) this.intimacyLab.text = caption('亲密度', mother.intimacy ?? 0);

    const isBaby = (level ?? 0) < toddlerLevel;
    const figure = `bg_children_minor_${sex === Sex.MALE ? 'boy' : 'girl'}${(avatarID ?? 0) + 1}_png`;
    this.bodyImg.skin = isBaby ? 'bg_children_baby_png' : figure;
    this.chatLab.qvKey = isBaby ? '呜哇，呜哇~~~' : '爹爹~我要吃糖~';

    const need = needOf(child);
    this.vigorBox.visible = need !== 'exam';
    for (const circle of this.circleBox.children) circle.dispose();
    for (let point = 0; point < (vigor?.limit ?? 0); point++) {
      this.circleBox.add(CircleItemUI).fill.visible = point < (vigor?.remain ?? 0);
    }
    this.timerUpdate();

    this.lab1.text = name || qvConcatText('请大人赐名');
    this.lab2.text = caption('等级', `${level}/${maxLevel}`);
    this.lab3.text = caption('属性', totalOf(child));
    const lines = { force: this.lab4, intelligence: this.lab5, politics: this.lab6, charm: this.lab7 };
    for (const key of Object.keys(lines) as AttributeName[]) {
      lines[key].text = caption(attributeNames[key], attributeOf(child, key));
    }
    this.trainChildBtnLab.qvKey = ways[need][0];
    this.trainChildBtnImg.skin = ways[need][1];

    this.expProgressLab.text = need === 'exam' ? qvConcatText('等待科举') : `${exp}/${upgradeExp}`;
    // The bar may still be on its way to what the last training has brought.
    if (!this.expProgressBar.isPlay) this.expProgressBar.value = shareOf(child);
    else if (id !== this.#shownID) this.expProgressBar.qvValue = shareOf(child);
    this.#shownID = id;
  }

  timerUpdate(): void {
    const left = this.#child?.vigor?.recoverTime ?? 0;
    this.recoverTime.visible = left > 0;
    this.recoverTime.text = `${qvConcatText('（')}${convertTime(left)}${qvConcatText('）')}`;
  }

  #help(child: Child | undefined): void {
    if (!child) return;
    const childID = child.id!;
    const help: Readonly<Record<Need, () => void>> = {
      name: () => this.#name(child),
      exam: () => {
        lockUntil(this.trainChildBtn, ChildrenCommand.CHILD_TAKE_EXAM_STATUS);
        sendNotification(ChildrenCommand.CHILD_TAKE_EXAM_REQ, { childID });
      },
      training: () => {
        this.#trained = structuredClone(child);
        lockUntil(this.trainChildBtn, HomeCommand.HANDLE_TRAIN_CHILD_STATUS);
        sendNotification(HomeCommand.HOME_HANDLE_TRAIN_CHILD_REQ, childID);
      },
      vigour: () => {
        if (retrieveProxy(PropProxy).countOf(PropId.hld) < 1) return toastShortage(PropId.hld, this);
        const desc = qvConcatText('恢复活力');
        sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.hld, targetID: childID, desc });
      },
    };
    help[needOf(child)]();
  }

  #name({ id, sex }: Child): void {
    sendNotification(SceneCommand.SHOW_CHILDREN_NAME_DIALOG, { childID: id!, sex: sex! });
  }

  setChildNameStatus(status: Status): void {
    if (!succeeded(status)) return toastFailure('赐名失败', status, this, { [Code.NAME_ILLEGAL]: '非法字符' });
    toast('赐名成功', this);
    this.nurseryUpdate();
  }

  // Training

  /** The answer to a training got lost. */
  forgetTraining(): void {
    this.#trained = undefined;
    this.nurseryUpdate();
  }

  upgradeStatus(status: Status): void {
    const before = this.#trained;
    this.#trained = undefined;
    if (!succeeded(status)) {
      if (status.code === Code.VIGOR_NO_ENOUGH) toastShortage(PropId.hld, this);
      else toastFailure('培养失败', status, this);
      return;
    }
    const [result] = readResults<Training>(status);
    if (result?.Miracle) this.#showMiracle();
    const child = this.#child;
    if (before && child?.id === before.id) {
      this.expProgressBar.qvValue = shareOf(child);
      if ((before.level ?? 0) < (child.level ?? 0)) void this.#celebrate(before, child);
    }
    this.nurseryUpdate();
  }

  #showMiracle(): void {
    const desc = `${qvConcatText('培养子嗣经验')}+${tables.miracleConfig[gifted]?.param}`;
    sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: gifted, desc });
  }

  async #celebrate(before: Child, child: Child): Promise<void> {
    const icons = gainsOf(before, child);
    const { x, y, width } = this.trainChildBtn;
    const toasts = { x: x + (2 / 3) * width, y, root: this.infoBox, text: icons.map(() => ''), icons };
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, toasts);
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.HeroLevelUp);
    stopTweens(this.updateImg);
    this.updateImg.y = this.#restingY;
    this.effectBox.visible = true;
    await tween(this.updateImg, { y: this.#restingY - rise }, riseMs);
    this.effectBox.visible = false;
  }

  // All children at once

  #recoverAll(): void {
    const needNum = this.#nursery.checkOneKeyRecover;
    if (retrieveProxy(PropProxy).countOf(PropId.hld) < needNum) return toastShortage(PropId.hld, this);
    const fun = (): void => {
      lockUntil(this.oneKeyBox, ChildrenCommand.NURSERY_ONE_KEY_RECOVER_STATUS);
      sendNotification(ChildrenCommand.NURSERY_ONE_KEY_RECOVER_REQ);
    };
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.hld, desc: qvConcatText('一键恢复'), needNum, fun });
  }

  nurseryOneKeyRecoverStatus(status: Status): void {
    if (!succeeded(status)) return toastFailure('一键恢复失败', status, this);
    toast('恢复成功', this);
    this.#showSeats();
  }

  #trainAll(): void {
    if (this.#nursery.checkOneKeyTrain < 1) return toast('暂无可培养的子嗣', this);
    lockUntil(this.oneKeyBox, ChildrenCommand.NURSERY_ONE_KEY_TRAIN_STATUS);
    sendNotification(ChildrenCommand.NURSERY_ONE_KEY_TRAIN_REQ);
  }

  nurseryOneKeyTrainStatus(status: Status): void {
    if (!succeeded(status)) return toastFailure('一键培养失败', status, this);
    const results = readResults<Training>(status);
    for (const { Miracle } of results) if (Miracle) this.#showMiracle();
    const rises = results.flatMap((result) => this.#riseFrom(result));
    if (rises.length) lockUntil(this.childrenList, Promise.race(rises));
  }

  /** Tells over a child's row what the training has brought; nothing for a row out of view. */
  #riseFrom({ ChildID, Upgrade }: Training): Promise<void>[] {
    const cell = this.childrenList.getCell(this.#children.findIndex(({ id }) => id === ChildID));
    if (!cell) return [];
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

/** How much of its level a child has behind it. */
const shareOf = (child: Child): number => (needOf(child) === 'exam' ? 1 : (child.exp ?? 0) / (child.upgradeExp || 1));
