import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import { StorySummaryPageUI } from '../../layouts/home/story/StorySummaryPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';

const fadeMs = 650;

/** Says what a new chapter is about. */
export class StorySummaryUI extends StorySummaryPageUI implements PageHooks {
  constructor() {
    super();
    this.onTap(() => sendNotification(SceneCommand.CLOSE_STORY_SUMMARY));
  }

  onShow({ title, text, imgSkin }: BodyOf<'STORY_SUMMARY'>): void {
    outlastDoubleTap(this);
    this.titleLab.text = title;
    this.infoLab.text = text;
    if (imgSkin) this.bgImg.skin = imgSkin;
    this.landImg.skin = this.bgImg.skin;
    this.contentBox.alpha = 0;
    void tween(this.contentBox, { alpha: 1 }, fadeMs);
  }

  onDismiss(): void {
    stopTweens(this.contentBox);
  }
}
