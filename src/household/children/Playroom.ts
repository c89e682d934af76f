import { type Child, Sex } from '../../../content/proto/messages.ts';
import { attributes } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { convertTime } from '../../app/format.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import type { ChildrenPageUI } from '../../layouts/household/children/ChildrenPageUI.ts';
import { CircleItemUI } from '../../layouts/household/children/CircleItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { type AttributeName, attributeOf, motherOf, type Need, needOf, totalOf } from './child.ts';
import { gainHeight, gainsOf } from './growth.ts';

/** Below this level a child is shown as a baby. */
const toddlerLevel = 5;
const [rise, riseMs] = [200, 700];
/** The greatest width of the rising gains. Wider ones would be cut off at the edge of the room. */
const widestGain = 300;

const ways: Readonly<Record<Need, readonly [caption: string, skin: string]>> = {
  name: ['赐名', 'btn_yellow_png'],
  exam: ['科举', 'btn_yellow_png'],
  training: ['培养', 'btn_yellow_png'],
  vigour: ['恢复', 'btn_red_png'],
};

/** A child's progress towards its next level, from 0 to 1. */
const shareOf = (child: Child): number => (needOf(child) === 'exam' ? 1 : (child.exp ?? 0) / (child.upgradeExp || 1));

/** Shows the selected child in the room above the seats. */
export class Playroom {
  readonly #page: ChildrenPageUI;
  readonly #restingY: number;
  #shownID: number | null = null;

  constructor(page: ChildrenPageUI) {
    this.#page = page;
    this.#restingY = page.updateImg.y;
  }

  show(child: Child | undefined): void {
    const { noTitle, hasTitle, contentBox } = this.#page;
    noTitle.visible = !child;
    hasTitle.visible = !!child;
    contentBox.visible = !!child;
    if (!child) return;
    this.#showFigure(child);
    this.#showValues(child);
    this.#showNeed(child);
    this.showTime(child);
  }

  #showFigure({ level, sex, avatarID }: Child): void {
    const isBaby = (level ?? 0) < toddlerLevel;
    const figure = `bg_children_minor_${sex === Sex.MALE ? 'boy' : 'girl'}${(avatarID ?? 0) + 1}_png`;
    this.#page.bodyImg.skin = isBaby ? 'bg_children_baby_png' : figure;
    this.#page.chatLab.qvKey = isBaby ? '呜哇，呜哇~~~' : '爹爹~我要吃糖~';
  }

  #showValues(child: Child): void {
    const { motherNameLab, intimacyLab, lab1, lab2, lab3, lab4, lab5, lab6, lab7 } = this.#page;
    const mother = retrieveProxy(WivesProxy).getGirlById(child.motherID ?? 0);
    motherNameLab.text = caption('母亲', motherOf(child));
    if (mother) intimacyLab.text = caption('亲密度', mother.intimacy ?? 0);
    lab1.text = child.name || qvConcatText('请大人赐名');
    lab2.text = caption('等级', `${child.level ?? 0}/${child.maxLevel}`);
    lab3.text = caption('属性', totalOf(child));
    const lines = { force: lab4, intelligence: lab5, politics: lab6, charm: lab7 };
    for (const key of Object.keys(lines) as AttributeName[]) {
      lines[key].text = caption(attributes[key], attributeOf(child, key));
    }
  }

  #showNeed(child: Child): void {
    const { id, vigor, exp, upgradeExp } = child;
    const { vigorBox, circleBox, trainChildBtnLab, trainChildBtnImg, expProgressLab, expProgressBar } = this.#page;
    const need = needOf(child);
    trainChildBtnLab.qvKey = ways[need][0];
    trainChildBtnImg.skin = ways[need][1];
    vigorBox.visible = need !== 'exam';
    for (const circle of circleBox.children) circle.dispose();
    for (let point = 0; point < (vigor?.limit ?? 0); point++) {
      circleBox.add(CircleItemUI).fill.visible = point < (vigor?.remain ?? 0);
    }
    expProgressLab.text = need === 'exam' ? qvConcatText('等待科举') : `${exp ?? 0}/${upgradeExp}`;
    // If the bar is still moving after a training, it isn't stopped. Only for another child it moves on to that child's value.
    if (!expProgressBar.isPlay) expProgressBar.value = shareOf(child);
    else if (id !== this.#shownID) expProgressBar.qvValue = shareOf(child);
    this.#shownID = id;
  }

  showTime(child: Child | undefined): void {
    const left = child?.vigor?.recoverTime ?? 0;
    this.#page.recoverTime.visible = left > 0;
    this.#page.recoverTime.text = inBrackets(convertTime(left));
  }

  /** Shows what a training has brought: `before` is the child before it, `now` the same child after it. */
  async grow(before: Child, now: Child): Promise<void> {
    const { expProgressBar, trainChildBtn, infoBox, updateImg, effectBox } = this.#page;
    expProgressBar.qvValue = shareOf(now);
    if ((before.level ?? 0) >= (now.level ?? 0)) return;
    const icons = gainsOf(before, now);
    const { x, y, width } = trainChildBtn;
    // The gains show just above the button, so that they don't cover it: the player taps it again at once.
    const spot = { x: x + (2 / 3) * width, y: y - gainHeight - 16, root: infoBox };
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...spot, room: widestGain, text: icons.map(() => ''), icons });
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.HeroLevelUp);
    stopTweens(updateImg);
    updateImg.y = this.#restingY;
    effectBox.visible = true;
    await tween(updateImg, { y: this.#restingY - rise }, riseMs);
    effectBox.visible = false;
  }
}
