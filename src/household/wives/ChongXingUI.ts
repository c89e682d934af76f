import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { scaleImgSkinToFit, setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { busyUntilSeen } from '../../app/waiting.ts';
import { type Pace, quadInOut, tween } from '../../kit/index.ts';
import { ChongXingPageUI } from '../../layouts/household/wives/ChongXingPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { playNight } from '../../net/opening.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { blessingFactor, showBlessing } from './blessing.ts';
import { eveningHeight, picturesOf, shiftsOf, sinkOf } from './shifts.ts';

type Evening = BodyOf<'CHONGXING'>;

const [appearMs, restMs, changeMs] = [300, 500, 1500];
/** The pace at which the evening's picture replaces the day's. It is the same for both, so that one fades in as the other fades out. */
const change: Pace = { delay: restMs, ease: quadInOut };
const ground = 'bg_wives_chongxing_jpg';

/** Shows an evening with a wife, and what it has brought. The very first one belongs to the tutorial, whose story goes on afterwards. */
export class ChongXingUI extends ChongXingPageUI implements PageHooks {
  /** The evening that is shown. */
  #evening: Evening | undefined;
  #isClosable = false;
  #isGuide = false;

  constructor() {
    super();
    this.btn.onTap(() => this.#close());
  }

  onShow(evening: Evening): void {
    const { GirlID, Guide = false } = evening;
    this.#evening = evening;
    this.#isClosable = false;
    this.#isGuide = Guide;
    this.btn.locked = true;
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Wife(GirlID));
    void this.#spend(evening);
  }

  onDismiss(): void {
    this.#evening = undefined;
    this.stopAll();
    for (const picture of [this.iconImg, this.specialIconImg]) picture.set({ skin: '', alpha: 0 });
    this.shape.visible = true;
    sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
  }

  async #spend(evening: Evening): Promise<void> {
    const id = evening.GirlID;
    const [day = '', night] = picturesOf(id);
    await busyUntilSeen(ground, ...picturesOf(id));
    if (this.#evening !== evening) return;

    scaleImgSkinToFit(this.bg, this, ground);
    const height = eveningHeight * GameSize.stretch;
    const [dayX, nightX] = shiftsOf(id, height);
    setImgSkin(this.iconImg, { height }, day);
    this.iconImg.set({ centerX: dayX, bottom: 0 });
    if (night) setImgSkin(this.specialIconImg, { height }, night);
    const sink = sinkOf(id, height);
    this.specialIconImg.set({ centerX: nightX, bottom: sink });
    this.nameLab.text = tables.girlConfig[id]?.name ?? '';
    this.chatLab.text = this.#isGuide ? qvConcatText('老爷，今日之后奴家') : retrieveProxy(WivesProxy).chat(id);
    this.shape.visible = false;

    await tween(this.iconImg, { alpha: 1 }, appearMs);
    // If she sits in the evening's picture, both pictures move down together, so that her head is at the same place in both.
    if (night) void tween(this.iconImg, { alpha: 0, bottom: -sink }, changeMs, change);
    await tween(this.specialIconImg, { alpha: 1, bottom: 0 }, changeMs, change);
    this.btn.locked = false;
    this.particle.play();
    if (!this.#isGuide) this.#showGains(evening);
  }

  /** Lets the gains rise. A miracle brings the experience several times, and shows a line for each time. */
  #showGains({ AddedIntimacy, AddedExp, MiracleTimes }: Evening): void {
    if (MiracleTimes) showBlessing();
    const text = [
      ...(AddedIntimacy ? [`${qvConcatText('亲密度')}+${AddedIntimacy}`] : []),
      ...Array<string>(AddedExp ? (MiracleTimes ? blessingFactor() : 1) : 0).fill(`${qvConcatText('红颜经验')}+${AddedExp}`),
    ];
    const fun = (): void => void (this.#isClosable = true);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: this.width / 2, y: this.height * 0.66, root: this, text, fun });
  }

  #close(): void {
    if (this.#isGuide) {
      this.#isGuide = false;
      void playNight();
    } else if (this.#isClosable) {
      sendNotification(SceneCommand.CLOSE_CHONGXING);
      sendNotification(ChildrenCommand.SHOW_CHILDREN_BORN);
    }
  }
}
