import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { GuideHole, GuideOverlay, GuideSpeech } from '../../app/guideOverlay.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { type Area, type Box, timer } from '../../kit/index.ts';
import { GuidePageUI } from '../../layouts/home/guide/GuidePageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { heroName } from '../story/figures.ts';
import { GuideProxy } from './GuideProxy.ts';
import { Light } from './Light.ts';

const figureHeight = 880;
/**
 * Milliseconds between two looks at where the control is: long enough to cost a phone little, and short enough that no tap gets
 * past the mask when the control moves.
 */
const glanceMs = 40;
/** Distances from the mask's hole to the texts above and below it. */
const [above, below] = [85, 50];
/** How far the texts' plate reaches beyond them; and how far the hand reaches from its fingertip. */
const [padding, hand] = [14, 120];
/** The least distance from the hole to the edges of the stage, which its frame needs. */
const frame = 24;

const grown = ({ x, y, width, height }: Area, by: number): Area => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

/**
 * Shows a step of the tutorial: a mask with a hole at the step's control. The hole follows the control when it moves. When the
 * control can't be seen or the step is over, the mask goes too.
 */
export class GuidePage extends GuidePageUI implements PageHooks {
  readonly #light = new Light();
  #overlay: GuideOverlay = {};

  constructor() {
    super();
    this.tapBox.onTap(() => sendNotification(GuideCommand.CLOSE_GUIDE));
  }

  onUpdate(overlay: BodyOf<'GUIDE_PAGE'>): void {
    this.#overlay = overlay;
    const { clickThrough = false, shadow, finger, content } = overlay;
    this.tapBox.visible = !clickThrough;
    this.guideBox.visible = !!shadow;
    this.finger.visible = !!finger;
    this.centerLab.text = (shadow?.bottomText ?? shadow?.topText ?? '').replace(/.+/g, '[ $& ]');
    this.centerBg.visible = this.centerLab.text !== '';
    this.centerLab.centerX = shadow?.textParam?.centerX ?? 0;
    this.centerLab.leading = shadow?.textParam?.leading || 8;
    this.bottomBox.visible = !!content;
    this.imgPanel.visible = false;
    if (content) this.#say(content);
    if (this.parent) this.#follow();
  }

  /** Places the mask at once and not with the timer's first tick, before which a tap could get through. */
  onShow(): void {
    timer.every(this, this.#follow, glanceMs);
    this.#follow();
  }

  onDismiss(): void {
    timer.stop(this, this.#follow);
    this.#light.goOut();
  }

  #say({ hero, girl = 0, showImg, desc, tips = '', center }: GuideSpeech): void {
    const picture = hero === undefined ? `wife_full_${girl}_png` : showImg && `gd_full_${hero}_png`;
    this.nameLab.text = hero === undefined ? (tables.girlConfig[girl]?.name ?? '') : heroName(hero);
    this.contentLab.pieces = typeof desc === 'string' ? [{ text: desc }] : desc;
    this.contentTipsLab.text = tips;
    this.bottomBox.set(center ? { centerY: 0 } : { bottom: 50 });
    this.imgPanel.visible = !!picture;
    if (picture) setImgSkin(this.roleImg, { height: figureHeight * GameSize.stretch }, picture);
  }

  readonly #follow = (): void => {
    if (!retrieveProxy(GuideProxy).step) return sendNotification(SceneCommand.CLOSE_GUIDE_PAGE);
    const { shadow, clickThrough } = this.#overlay;
    const isSeen = !shadow || shadow.around.isShown;
    // The player has left the control's place. Where he is, another step may be due.
    if (this.visible && !isSeen) sendNotification(SceneCommand.FOLLOW_RECORD);
    this.visible = isSeen;
    if (!isSeen || !clickThrough) this.#light.goOut();
    if (!isSeen) return;
    if (!shadow) return this.shapeBox.cut();
    const page = this.#layOver(shadow.around);
    const hole = this.#place(shadow);
    this.#placeText(hole, shadow);
    this.#placeFinger(hole, shadow.control?.stageArea ?? hole);
    if (clickThrough) this.#light.fallOn(shadow.control ?? shadow.around, page, hole);
  };

  /** Puts the hole at its control. At an edge of the stage it leaves room for the frame. */
  #place({ around, margin = 0 }: GuideHole): Area {
    const { x, y, width, height } = grown(around.stageArea, margin);
    const [left, top] = [x, y].map((edge) => Math.max(edge, frame)) as [number, number];
    const [right, bottom] = [Math.min(x + width, this.width - frame), Math.min(y + height, this.height - frame)];
    const hole = { x: left, y: top, width: right - left, height: bottom - top };
    this.guideBox.set(hole);
    this.shapeBox.cut(hole);
    return hole;
  }

  #placeText(hole: Area, { bottomText, textParam }: GuideHole): void {
    this.centerLab.y = bottomText === undefined ? hole.y - above : textParam?.y || hole.y + hole.height + below;
    this.centerBg.set(grown(this.centerLab.stageArea, padding));
  }

  /** Points at the control. If the hand would reach beyond the stage's right edge, it is mirrored. */
  #placeFinger(hole: Area, tapped: Area): void {
    const [x, y] = [tapped.x + tapped.width / 2, tapped.y + tapped.height / 2];
    this.finger.set({ x: x - hole.x, y: y - hole.y, scaleX: x + hand > this.width ? -1 : 1 });
  }

  /** Moves the mask right above the control's page, and returns that page. A dialog that has opened above the page stays free. */
  #layOver(control: Box): Box {
    const layer = this.parent;
    let page = control;
    while (page.parent && page.parent !== layer) page = page.parent;
    const pages = layer?.children.filter((each) => each !== this) ?? [];
    const place = pages.indexOf(page) + 1;
    if (place && layer!.children.indexOf(this) !== place) layer!.addChildAt(this, place);
    return page;
  }
}
