import type { PageHooks } from '../../../app/AppContainer.ts';
import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { TestDialogUI as Layout } from '../../../layouts/ui/common/dialogs/TestDialogLayout.ts';
import { sendNotification } from '../../../mvc/index.ts';

/** A message of the account service, in its own words. */
export class TestDialogUI extends Layout implements PageHooks {
  constructor() {
    super();
    this.btn.onTap(() => sendNotification(SceneCommand.CLOSE_TEST_DIALOG));
  }

  onUpdate(text: BodyOf<'TEST_DIALOG'>): void {
    this.infoLab.text = text;
    this.panel.scroll = 0;
  }
}
