import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { AllianceNewsDialogUI } from '../../layouts/alliance/main/AllianceNewsDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { UnionProxy } from '../UnionProxy.ts';

/** Welcomes a player who has just founded or joined his alliance, until he taps. */
export class AllianceNewsDialog extends AllianceNewsDialogUI implements PageHooks {
  constructor() {
    super();
    this.bg.onTap(() => sendNotification(SceneCommand.CLOSE_ALLIANCE_NEWS_DIALOG));
  }

  onUpdate(welcome: BodyOf<'ALLIANCE_NEWS_DIALOG'>): void {
    outlastDoubleTap(this);
    this.createBox.visible = welcome === 'create';
    this.joinBox.visible = welcome === 'join';
    this.nameLab.text = retrieveProxy(UnionProxy).data?.union?.info?.name ?? '';
  }
}
