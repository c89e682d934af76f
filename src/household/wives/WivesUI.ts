import type { PlayGirlResult, RandomPlayGirlResult } from '../../../content/proto/answers.ts';
import type { Girl } from '../../../content/proto/messages.ts';
import { readResults, succeeded, toastFailure, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GirlIDConstant, PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil, outlastDoubleTap } from '../../app/waiting.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import { type Box, colorMatrix, loadPictures, pause } from '../../kit/index.ts';
import type { NoMarriedWifeItemUI } from '../../layouts/household/wives/NoMarriedWifeItemUI.ts';
import type { WifeItemUI } from '../../layouts/household/wives/WifeItemUI.ts';
import { WivesPageUI } from '../../layouts/household/wives/WivesPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askFast } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ownCount } from '../../ui/common/own.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import { WivesCommand } from '../WivesCommand.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { picturesOf } from './shifts.ts';
import { Summons } from './Summons.ts';
import { WivesUIMediator } from './WivesUIMediator.ts';

const blinkMs = 500;
/** Wives whom the player hasn't won yet are shown in the dark. */
const shade = 100 / 255;
const inTheDark = [shade, 0, 0, 0, 0, 0, shade, 0, 0, 0, 0, 0, shade, 0, 0, 0, 0, 0, 1, 0];

type Stranger = WivesProxy['unlockGirlData'][number];

/** Lists the player's wives, and on a second tab those whom he can still win. */
export class WivesUI extends WivesPageUI implements PageHooks {
  readonly #wives = retrieveProxy(WivesProxy);
  readonly #summons = this.add(Summons, { visible: false });
  readonly #rows = this.wifeList.of<Girl>({
    render: (cell, row) => this.#showWife(cell, row),
    tap: (row) => this.#visit(row),
  });
  readonly #strangers = this.noMarriedWifeList.of<Stranger>({ render: (cell, row) => this.#showStranger(cell, row) });

  constructor() {
    super();
    new WivesUIMediator(this);
    this.dialog.title.qvKey = '红颜知己';
    this.btnTab.selectHandler = (index) => {
      this.viewStack.selectedIndex = index;
      this.#showScenery();
    };
    this.dialog.ruleBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('红颜知己') }));
    this.btnImg.onTap(() => this.#summon());
    this.oneKeyCheckBox.onChange = (on) => void this.#setOneKeyPlay(on);
    this.update();
  }

  get #girls(): readonly Girl[] {
    return this.#wives.data?.girls ?? [];
  }

  onShow(body: BodyOf<'WIVES'>): void {
    if (body?.mission) {
      this.btnTab.selectedIndex = 0;
      this.wifeList.scroll = 0;
      void this.#blink(this.wifeList.getCell(0));
    }
    this.update();
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.WifeAll);
    this.onRenew();
  }

  /** Announces a newborn child if the answer to the evening came while the player was away. */
  onRenew(): void {
    if (!this.locked) sendNotification(ChildrenCommand.SHOW_CHILDREN_BORN);
  }

  async #blink(cell: WifeItemUI | undefined): Promise<void> {
    if (!cell) return;
    for (const isLit of [true, false, true, false]) {
      cell.boxImg.visible = isLit;
      await pause(cell.boxImg, blinkMs);
    }
  }

  update(): void {
    this.#rows.follow(this.#girls);
    this.#strangers.follow(this.#wives.unlockGirlData);
    const { oneKeyPlay, oneKeyPlayNeedVIPLevel } = this.#wives.data ?? {};
    if (this.oneKeyCheckBox.selected !== !!oneKeyPlay) outlastDoubleTap(this.btn);
    this.oneKeyCheckBox.selected = !!oneKeyPlay;
    this.oneKeyBox.visible = retrieveProxy(WelfareProxy).vipLevel >= (oneKeyPlayNeedVIPLevel ?? 0);
    this.tipLab.visible = !this.oneKeyBox.visible;
    this.timerUpdate();
    this.#showScenery();
  }

  /** Shows the background picture only below a short list. Between the rows of a full one just scraps of it would be visible. */
  #showScenery(): void {
    const isAbroad = this.btnTab.selectedIndex > 0;
    this.scenery.visible = !(isAbroad ? this.noMarriedWifeList : this.wifeList).maxScroll;
    this.nobodyLab.visible = isAbroad && !this.#strangers.array.length;
  }

  timerUpdate(): void {
    const { energyRemain, energyLimit, energyRecoverTime } = this.#wives.data ?? {};
    const hasEnergy = (energyRemain ?? 0) > 0;
    this.energyLab.text = caption('精力', hasEnergy ? `${energyRemain}/${energyLimit}` : convertTime(energyRecoverTime ?? 0));
    this.btnImg.skin = hasEnergy ? 'btn_yellow_big_png' : 'btn_red_png';
    this.btnLab.qvKey = !hasEnergy ? '恢复精力' : this.oneKeyCheckBox.selected ? '一键传唤' : '随机传唤';
  }

  #showWife(cell: WifeItemUI, { id, intimacy, charm }: Girl): void {
    cell.bg.skin = 'bg_wives_item_2000_jpg';
    cell.iconImg.skin = `wife_head_${id}_png`;
    cell.nameLab.text = tables.girlConfig[id!]?.name ?? '';
    cell.intimacyLab.text = intimacy ?? 0;
    cell.charmLab.text = charm ?? 0;
  }

  #showStranger(cell: NoMarriedWifeItemUI, { id, name, desc, unlock }: Stranger): void {
    cell.bg.skin = 'bg_wives_item_2000_unlock_jpg';
    cell.iconImg.set({ skin: `wife_head_${id}_png`, scale: 1.15, filter: colorMatrix(inTheDark) });
    cell.infoLab.text = `${name}${qvConcatText('：')}${desc}`;
    cell.unlockLab.text = `${qvConcatText('解锁途径')}\n${this.#wives.getUnlockStr(unlock.type, unlock.value)}`;
  }

  #visit({ id }: Girl): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Click);
    sendNotification(WivesCommand.WIVES_SELECT_INFO, id!);
    sendNotification(SceneCommand.SHOW_WIFE);
  }

  // Summonses

  #summon(): void {
    if ((this.#wives.data?.energyRemain ?? 0) > 0) {
      void this.#play();
    } else if (ownCount(PropId.jld) < 1) {
      toastShortage(PropId.jld, this);
    } else {
      const about = (): unknown => this.#wives.data?.energyRemain;
      sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.jld, desc: qvConcatText('恢复精力'), about });
    }
  }

  async #play(): Promise<void> {
    const status = await ask(this.btn, WivesCommand.WIVES_RANDOM_PLAY_GIRL);
    if (!succeeded(status)) return toastFailure('随机传唤失败', status, this);
    const [result] = readResults<RandomPlayGirlResult>(status);
    if (result?.OneKey) return sendNotification(SceneCommand.SHOW_WIVES_ONE_KEY, result);
    const girl = Object.values<PlayGirlResult>(result?.Girls ?? []).at(-1);
    if (girl) lockUntil(this, this.#call(girl));
  }

  /** Moves the summoned wife's card to the middle, then shows her evening. The player may have changed the tab while waiting. */
  async #call(girl: PlayGirlResult): Promise<void> {
    void loadPictures(picturesOf(girl.GirlID));
    this.btnTab.selectedIndex = 0;
    const index = this.#girls.findIndex(({ id }) => id === girl.GirlID);
    if (index >= 0) await this.#summons.play(this.wifeList, index, (card) => this.#showWife(card, this.#girls[index]!));
    sendNotification(SceneCommand.SHOW_CHONGXING, girl);
    this.#summons.end();
  }

  async #setOneKeyPlay(on: boolean): Promise<void> {
    // Until the answer the button is locked, because with the switch on a tap spends all energy at once.
    outlastDoubleTap(this.oneKeyBox);
    const status = await askFast([this.oneKeyBox, this.btn], WivesCommand.SET_ONE_KEY_PLAY, on);
    if (!succeeded(status)) console.warn(`The switch for all summonses stays as it was: code ${status.code}.`);
    this.update();
  }

  // The tutorial's steps on this page

  guide(text: string, part?: (first: WifeItemUI) => Box): void {
    const first = this.wifeList.getCell(0);
    const shadow = part && first && { around: part(first), margin: 20 };
    const content = { girl: GirlIDConstant.se, desc: qvConcatText(text) };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { ...(shadow && { shadow }), content });
  }
}
