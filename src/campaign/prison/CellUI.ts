import type { Prisoner } from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { caption } from '../../app/text.ts';
import { lockUntil, outlastDoubleTap } from '../../app/waiting.ts';
import { designHeight, getGlobalPosition, pause } from '../../kit/index.ts';
import { CellPageUI } from '../../layouts/campaign/prison/CellPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { askFast } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { rewardRows, rewardsOf } from '../../ui/common/rewards.ts';
import { JailCommand } from '../JailCommand.ts';
import { JailProxy } from '../JailProxy.ts';
import { checkPercentId, savePercentId } from './announced.ts';
import { CellPrisonerListItem } from './CellPrisonerListItem.ts';
import { CellUIMediator } from './CellUIMediator.ts';
import { createDrops } from './drops.ts';
import { prisonerOf } from './prisoners.ts';

const callToAct = '点击犯人问话';
const confessions = [
  '早知今日如此，当初万万不该一错再错！',
  '功名利禄，如今都已经烟消云散了......',
  '如果再给我一次机会，我一定洗心革面！',
  '我一定好好反省自己犯下的一切错误！',
  '时时刻刻都在为自己的所作所为后悔不已！',
];

/** The row has six places. For more than three prisoners it has three more places than prisoners. */
const [fewSlots, freeSlots, manyPrisoners] = [6, 3, 3];
const [slotWidth, slotsAtOnce] = [147, 5];
const deafMs = 200;
const [figureScale, figureHeight, boxHeight] = [1.45, 500, 722];

const isLeft = ({ hpPercent }: Prisoner): boolean => (hpPercent ?? 0) > 0;

/** The prison, where the player questions beaten bosses and gets rewards for it. */
export class CellUI extends CellPageUI implements PageHooks {
  /** Whether a question is under way. The page isn't redrawn until it is answered. */
  #isAsking = false;
  /** The index of the prisoner who was shown last. */
  #preIndex: number | undefined;

  constructor() {
    super();
    new CellUIMediator(this);
    this.tipLabel.qvKey = '*战胜关卡可获得更多名望';
    this.onResize(() => this.#fit());
    this.prisonerBox.onTap(() => void this.#punish());
    this.oneKeyCheckBox.onChange = (isOn) => void this.#setOneKey(isOn);
  }

  get #jail(): JailProxy {
    return retrieveProxy(JailProxy);
  }
  get #prisoners(): readonly Prisoner[] {
    return this.#jail.data?.prisoners ?? [];
  }
  get #current(): Prisoner | undefined {
    return this.#prisoners.find(isLeft);
  }

  #fit(): void {
    const scale = this.height / designHeight;
    setImgSkin(this.bg, { height: Math.max(this.height, (this.width * 16) / 9) }, 'bg_cell_jpg');
    this.prisonerBox.height = boxHeight * scale;
    this.punishTipsBox.bottom = 380 + boxHeight * scale + 10;
    this.#showFigure();
  }

  onUpdate(): void {
    this.#isAsking = false;
    this.#say(callToAct);
  }
  onShow(): void {
    this.updateData();
    this.#scrollToCurrent();
  }
  onAppear(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.LaoFang);
  }

  onRenew(): void {
    // If the prisoner isn't locked any more, the question is over, even if its answer was lost.
    if (!this.prisonerBox.locked) this.#isAsking = false;
    this.updateData();
  }

  /** Redraws the page, unless a question or the display of its rewards is still under way. */
  updateData(): void {
    if (!this.locked && !this.#isAsking) this.showPrison();
  }

  showPrison(): void {
    const { oneKeyPunishOn, oneKeyPunishNeedPrisoners: needed } = this.#jail.data ?? {};
    this.#showRow();
    const index = this.#prisoners.findIndex(isLeft);
    const isAnother = index !== this.#preIndex;
    this.#preIndex = index;
    if (isAnother) this.#scrollToCurrent();
    this.#showNumbers();
    const prisoner = this.#current;
    for (const part of [this.prisonerBox, this.infoBox, this.punishTipsBox]) part.visible = !!prisoner;
    this.emptyBox.visible = !prisoner;
    this.oneKeyBox.visible = !!prisoner && this.#prisoners.length >= (needed ?? 0);
    if (this.oneKeyCheckBox.selected !== !!oneKeyPunishOn) outlastDoubleTap(this.prisonerBox);
    this.oneKeyCheckBox.selected = !!oneKeyPunishOn;
    if (prisoner) this.#showPrisoner(prisoner);
    // While the page is closed, a boss who was just beaten isn't announced here: the boss's page does it after the result of the blow.
    const isDue = this.parent || (isAnother && !this.#jail.haveNewPrisoner);
    if (prisoner?.hpPercent === 1 && isDue && checkPercentId(prisoner.id ?? 0)) this.#announce(prisoner.id ?? 0);
  }

  /** Shows the fame that is left, and the health of the prisoner who is shown. */
  #showNumbers(): void {
    const { fame } = this.#jail.data ?? {};
    this.curFameLabel.text = `${fame?.remain ?? 0}/${fame?.limit ?? 0}`;
    this.dailyProduceLab.text = fame?.dailyProduce ?? 0;
    const health = this.#prisoners[this.#preIndex ?? 0]?.hpPercent ?? 0;
    this.healthPb.value = health;
    this.leftHealthLabel.text = caption('血量', `${(100 * health).toFixed(0)}%`);
  }

  #scrollToCurrent(): void {
    const index = this.#prisoners.findIndex(isLeft);
    this.panel.scroll = Math.max(0, Math.floor(index / slotsAtOnce)) * slotsAtOnce * slotWidth;
  }

  #showRow(): void {
    const [all, current] = [this.#prisoners, this.#current];
    this.keepingCountLabel.text = `${all.filter((each) => !isLeft(each)).length}/${all.length}`;
    const slots = all.length > manyPrisoners ? all.length + freeSlots : fewSlots;
    const row = this.keepingPrisonersBox;
    while (row.children.length < slots) {
      const slot = row.add(CellPrisonerListItem);
      slot.onTap(() => slot.prisoner && sendNotification(SceneCommand.SHOW_CELL_PRISONER_INFO_DIALOG, slot.prisoner));
    }
    (row.children as readonly CellPrisonerListItem[]).forEach((slot, i) => {
      const prisoner = all[i];
      slot.show(prisoner, !prisoner ? 'free' : !isLeft(prisoner) ? 'killed' : prisoner === current ? 'current' : 'waiting');
    });
  }

  #showPrisoner({ id }: Prisoner): void {
    const { name, isLimitless } = prisonerOf(id);
    this.prisonerNameLabel.text = isLimitless ? name : caption('犯人', name);
    this.healthPb.visible = !isLimitless;
    this.#showFigure();
  }

  #showFigure(): void {
    const prisoner = this.#current;
    if (!prisoner) return;
    const { inCell, isLimitless } = prisonerOf(prisoner.id);
    setImgSkin(this.prisonerImg, { height: (figureHeight * figureScale * this.height) / designHeight }, inCell);
    this.prisonerImg.bottom = isLimitless ? 60 : 0;
  }

  /** Announces the prisoner who is questioned next. */
  #announce(id: number): void {
    lockUntil(this.prisonerBox, pause(this.prisonerBox, deafMs));
    savePercentId(id);
    sendNotification(SceneCommand.SHOW_CELL_ARREST_DIALOG, { id });
    this.#say(callToAct);
  }

  #say(key: string): void {
    this.prisionerTipsLabel.qvKey = key;
    this.punishTipsBox.width = this.prisionerTipsLabel.width + 100;
  }

  /** Sends the switch's new position. Until the answer nobody can be questioned, because with the switch on that takes all the fame. */
  async #setOneKey(isOn: boolean): Promise<void> {
    outlastDoubleTap(this.oneKeyBox);
    await askFast([this.oneKeyBox, this.prisonerBox], JailCommand.SET_ONE_KEY_PUNISH, isOn);
    this.updateData();
  }

  async #punish(): Promise<void> {
    const prisoner = this.#current;
    if (!prisoner) return;
    if ((this.#jail.data?.fame?.remain ?? 0) < (prisoner.punishNeedFame ?? 0)) return toast('名望不足', this);
    this.#isAsking = true;
    const status = await askFast(this.prisonerBox, JailCommand.PUNISH_PRISONER);
    this.#isAsking = false;
    if (!succeeded(status)) return this.showPrison();
    const rewards = rewardsOf(status);
    this.#say(confessions[Math.floor(Math.random() * confessions.length)]!);
    createDrops(this, this.prisonerImg, this.height - 480, rewards);

    const { x, y } = getGlobalPosition(this.prisonerImg);
    const from = this.toLocal(x + this.prisonerImg.width / 2 + 100, y + 50);
    const shown = new Promise<void>((resolve) =>
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...from, ...rewardRows(rewards), root: this, fun: resolve }),
    );
    if (this.oneKeyCheckBox.selected) {
      this.#showNumbers();
      lockUntil(this, shown);
      void shown.then(() => this.showPrison());
    } else this.showPrison();
  }
}
