import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { pause, tween } from '../../kit/index.ts';
import { WivesUnlockPageUI } from '../../layouts/household/wives/WivesUnlockPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { SearchProxy } from '../SearchProxy.ts';
import { WivesProxy } from '../WivesProxy.ts';

const [figureHeight, chatBottom] = [978, 95];
const [fadeMs, deafMs] = [100, 1500];

/** Greets a wife who has just been won. */
export class WivesUnlockUI extends WivesUnlockPageUI implements PageHooks {
  readonly #wives = retrieveProxy(WivesProxy);

  constructor() {
    super();
    this.btn.onTap(() => sendNotification(SceneCommand.CLOSE_WIVES_UNLOCK));
  }

  onShow(id: BodyOf<'WIVES_UNLOCK'>): void {
    const wife = tables.girlConfig[id];
    const person = retrieveProxy(SearchProxy).getGirlById(id);
    this.chatBox.bottom = (figureHeight + chatBottom) * GameSize.stretch;
    setImgSkin(this.iconImg, { height: figureHeight * GameSize.stretch }, `wife_full_${id}_png`);
    void tween(this.iconImg, { alpha: 1 }, fadeMs);
    this.nameLab.text = person?.name ?? wife?.name ?? '';
    this.titleLab.text = person?.title ?? '';
    this.titleBox.visible = !!person;
    this.numLab.text = this.#wives.getGirlById(id)?.charm ?? wife?.charm ?? 0;
    this.descLab.text = person?.desc ?? wife?.desc ?? '';
    const way = wife && this.#wives.getUnlockStr(wife.unlock.type, wife.unlock.value);
    this.lockLab.text = way ? inBrackets(caption('解锁途径', way)) : '';
    this.flowerParticle.play();
    lockUntil(this.btn, pause(this.btn, deafMs));
  }

  onDismiss(): void {
    this.stopAll();
    this.iconImg.set({ skin: '', alpha: 0 });
  }
}
