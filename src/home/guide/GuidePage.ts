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
/** Between two looks at where the control is: seldom enough for a phone to rest, and too often for a finger to get past the mask. */
const glanceMs = 40;
/** From the hole to the texts above and below it. */
const [above, below] = [85, 50];
/** Around those texts on their plate; and how far the hand reaches from its fingertip. */
const [padding, hand] = [14, 120];
/** What the hole's frame takes. */
const frame = 24;

const grown = ({ x, y, width, height }: Area, by: number): Area => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

/**
 * Shows a step of the tutorial. The hole stays on its control wherever that goes; a control that can't be seen, or a step that is
 * over, leaves no mask behind.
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

  /** The mask is there at once: not one tap slips by before the next glance. */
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
    // Where the player is now something else may be due.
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

  /** At an edge of the stage the hole leaves room for its frame. */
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

  /** At an edge of the stage the hand comes from the other side. */
  #placeFinger(hole: Area, tapped: Area): void {
    const [x, y] = [tapped.x + tapped.width / 2, tapped.y + tapped.height / 2];
    this.finger.set({ x: x - hole.x, y: y - hole.y, scaleX: x + hand > this.width ? -1 : 1 });
  }

  /** Right above the page of the control, which it gives: a question that has come up over that page stays free. */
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
