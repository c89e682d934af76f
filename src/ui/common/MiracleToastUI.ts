import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { Box, circIn, type Image, pause, stage, tween } from '../../kit/index.ts';
import { MiracleContentBoxUI } from '../../layouts/ui/common/MiracleContentBoxUI.ts';
import { MiracleTitleBoxUI } from '../../layouts/ui/common/MiracleTitleBoxUI.ts';
import { sendNotification } from '../../mvc/index.ts';

/** Lengths in milliseconds. */
const slide = 500;
const stamp = 300;
const rise = 500;
const stay = 600;
/** The next banner comes when the words of the one before have been stamped. */
const spacing = slide + 2 * stamp;

/** Announces miracles over the open page, one banner after the other. */
export class MiracleToastUI extends Box implements PageHooks {
  /** When the next banner may start. */
  #free = 0;

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
  }

  onUpdate(miracle: BodyOf<'MIRACLE_TOAST'>): void {
    const now = performance.now();
    const start = Math.max(now, this.#free);
    this.#free = start + spacing;
    void this.#showTween(miracle, start - now);
  }

  async #showTween({ id, desc }: BodyOf<'MIRACLE_TOAST'>, delay: number): Promise<void> {
    const title = this.add(MiracleTitleBoxUI, { top: 150 });
    title.centerX = -(stage.width + title.width) / 2;
    for (const word of [title.leftImg, title.rightImg]) word.alpha = 0;
    title.rightImg.skin = `bg_item_miracle_toast_title_right${id}_png`;
    const content = this.add(MiracleContentBoxUI, { centerX: 0, top: 550, alpha: 0 });
    content.descLab.text = desc;

    await tween(title, { centerX: 0 }, slide, { delay });
    await this.#StateTween(title.leftImg);
    await this.#StateTween(title.rightImg);
    content.alpha = 1;
    await tween(content, { top: 400 }, rise);
    await pause(content, stay);
    title.dispose();
    content.dispose();
    if (!this.children.length) sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
  }

  #StateTween(word: Image): Promise<void> {
    word.set({ alpha: 0, scale: 5 });
    return tween(word, { alpha: 1, scale: 1.5 }, stamp, { ease: circIn });
  }
}
