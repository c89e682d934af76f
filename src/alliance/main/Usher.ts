import { sounds } from '../../app/sound.ts';
import { stopTweens, tween, TweenLoopUtil } from '../../kit/index.ts';
import type { AlliancePageUI } from '../../layouts/alliance/main/AlliancePageUI.ts';

const [sTipsScaleTime, sViewTime] = [1000, 300];
/** The height of the news strip and the chat line, which are both below the usher. */
const stripHeight = 180;
/** Where the hall's name is in the background picture. That is 1920 pixels high, and grows on higher screens. */
const board = { top: 696, bottom: 799, painting: 1920 };
/**
 * The place of the usher's speech bubble, measured from the top of his hat: `top` is beside his mouth, `highest` the limit above
 * him. The bubble swells, for which it needs the room `swell` below the hall's name.
 */
const speech = { top: 20, highest: -220, swell: 30 };

/** The usher in the alliance's court. A tap on him replaces the announcement by the buttons, or the other way round. */
export class Usher {
  readonly #page: AlliancePageUI;
  readonly #mContentVBoxBottom: number;
  #mShowAnnounce = true;
  /** Whether a boss is being fought. Then the usher calls to him, even while the buttons show. */
  isAlarmed = false;

  constructor(page: AlliancePageUI) {
    this.#page = page;
    new TweenLoopUtil(page.guideBox.guideTipsBox, { scale: 1.2 }, { scale: 1 }, sTipsScaleTime).start();
    this.#mContentVBoxBottom = page.contentVBox.bottom!;
    page.guideBox.onTap(() => void this.#changeFun());
    page.onResize(() => this.#placeWords());
    this.rest();
  }

  /** Goes back to the state in which the page opens: the announcement shows, and nothing moves. */
  rest(): void {
    const { guideBox, contentVBox } = this.#page;
    for (const moving of [guideBox, contentVBox]) stopTweens(moving);
    this.#mShowAnnounce = true;
    this.#arrange();
    guideBox.set({ x: 0, locked: false });
    contentVBox.bottom = this.#mContentVBoxBottom;
  }

  tellOfBoss(isWaiting: boolean): void {
    const { guideTipsLabel, guideTipsBox } = this.#page.guideBox;
    this.isAlarmed = isWaiting;
    guideTipsLabel.qvKey = isWaiting ? '副本BOSS已开启，大人快快前去支援！' : '大人有何吩咐？可点击小人进行操作！';
    if (isWaiting && this.#mShowAnnounce) void this.#changeFun();
    guideTipsBox.visible = isWaiting || this.#mShowAnnounce;
  }

  #arrange(): void {
    const { guideBox, infoBox, funBox } = this.#page;
    infoBox.visible = this.#mShowAnnounce;
    funBox.visible = !this.#mShowAnnounce;
    guideBox.bottom = (infoBox.visible ? infoBox : funBox).height + stripHeight;
    guideBox.guideTipsBox.visible = this.#mShowAnnounce || this.isAlarmed;
    this.#placeWords();
  }

  /** Keeps the speech bubble off the hall's name: above it if that isn't too far from the usher, otherwise below it. */
  #placeWords(): void {
    const { guideBox, height } = this.#page;
    const [hat, scale] = [height - guideBox.bottom! - guideBox.height, Math.max(1, height / board.painting)];
    const above = board.top * scale - guideBox.guideTipsBox.height - hat;
    const below = board.bottom * scale + speech.swell - hat;
    guideBox.guideTipsBox.top = above < speech.highest ? Math.max(speech.top, below) : Math.min(speech.top, above);
  }

  async #changeFun(): Promise<void> {
    const { guideBox, contentVBox, infoBox, funBox } = this.#page;
    const slide = (x: number, sunk: number) =>
      Promise.all([
        tween(guideBox, { x }, sViewTime),
        tween(contentVBox, { bottom: this.#mContentVBoxBottom - sunk }, sViewTime),
      ]);
    for (const moving of [guideBox, contentVBox]) stopTweens(moving);
    sounds.click();
    this.#mShowAnnounce = !this.#mShowAnnounce;
    guideBox.locked = true;
    const { guideTipsBox } = guideBox;
    await slide(-guideTipsBox.left! - 1.2 * guideTipsBox.width, (infoBox.visible ? infoBox : funBox).height);
    this.#arrange();
    await slide(0, 0);
    guideBox.locked = false;
  }
}
