import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { getResUrl, scaleImgSkinToFit, setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { shieldBelow } from '../../app/waiting.ts';
import { loadPictures, pause, tween } from '../../kit/index.ts';
import { ChongXingPageUI } from '../../layouts/home/wives/ChongXingPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { playNight } from '../../net/opening.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { blessingFactor, showBlessing } from './blessing.ts';

type Evening = BodyOf<'CHONGXING'>;

const figureHeight = 1380;
const [appearMs, restMs, changeMs, repeatMs] = [300, 500, 1500, 200];

/** Wives who stand beside the middle of their pictures, by day and in the evening. */
const aside: Readonly<Record<number, readonly [day: number, evening: number]>> = {
  2007: [-150, 50],
  2014: [150, 100],
  2020: [-50, 0],
  2021: [0, -60],
};

/** An evening with a wife, and what it has brought. The very first one leads on into the game. */
export class ChongXingUI extends ChongXingPageUI implements PageHooks {
  #isClosable = false;
  #isGuide = false;

  constructor() {
    super();
    this.btn.onTap(() => this.#close());
  }

  onShow(evening: Evening): void {
    const { GirlID, Guide = false } = evening;
    this.#isClosable = false;
    this.#isGuide = Guide;
    this.btn.locked = true;
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Wife(GirlID));
    void this.#spend(evening);
  }

  onDismiss(): void {
    this.stopAll();
    for (const picture of [this.iconImg, this.specialIconImg]) picture.set({ skin: '', alpha: 0 });
    this.shape.visible = true;
    sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
  }

  async #spend(evening: Evening): Promise<void> {
    const id = evening.GirlID;
    const [day, night] = [`wife_full_${id}_png`, `wife_special_${id}_png`];
    const changes = !!getResUrl(night);
    await loadPictures(changes ? [day, night] : [day]);
    if (!this.parent) return;

    const { stretch } = GameSize;
    scaleImgSkinToFit(this.bg, this, 'bg_wives_chongxing_jpg');
    const [dayX = 0, nightX = 0] = aside[id] ?? [];
    setImgSkin(this.iconImg, { height: figureHeight * stretch }, day);
    this.iconImg.centerX = dayX * stretch;
    if (changes) setImgSkin(this.specialIconImg, { height: figureHeight * stretch }, night);
    this.specialIconImg.centerX = nightX * stretch;
    this.nameLab.text = tables.girlConfig[id]?.name ?? '';
    const lines = retrieveProxy(WivesProxy).getGirlChatData(id);
    this.chatLab.text = this.#isGuide
      ? qvConcatText('老爷，今日之后奴家')
      : (lines[Math.floor(Math.random() * lines.length)] ?? '');
    this.shape.visible = false;

    await tween(this.iconImg, { alpha: 1 }, appearMs);
    if (changes) void tween(this.iconImg, { alpha: 0 }, changeMs, { delay: restMs });
    await tween(this.specialIconImg, { alpha: 1 }, changeMs, { delay: restMs });
    this.btn.locked = false;
    this.particle.play();
    if (!this.#isGuide) await this.#showGains(evening);
  }

  async #showGains({ AddedIntimacy, AddedExp, MiracleTimes }: Evening): Promise<void> {
    const text = [
      ...(AddedIntimacy ? [`${qvConcatText('亲密度')}+${AddedIntimacy}`] : []),
      ...(AddedExp ? [`${qvConcatText('红颜经验')}+${AddedExp}`] : []),
    ];
    if (MiracleTimes) showBlessing();
    const { width, height } = this;
    const fun = (): void => void (this.#isClosable = true);
    for (let times = MiracleTimes ? blessingFactor() : 1; times > 0; times--) {
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: width / 2, y: height * 0.66, root: this, text, fun });
      await pause(this, repeatMs);
    }
  }

  #close(): void {
    if (this.#isGuide) {
      this.#isGuide = false;
      playNight();
    } else if (this.#isClosable) {
      shieldBelow(this);
      sendNotification(SceneCommand.CLOSE_CHONGXING);
      sendNotification(ChildrenCommand.SHOW_CHILDREN_BORN);
    }
  }
}
