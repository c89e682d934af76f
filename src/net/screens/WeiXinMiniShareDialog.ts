import { SceneCommand } from '../../app/SceneCommand.ts';
import { WeiXinMiniShareDialogUI } from '../../layouts/share/WeiXinMiniShareDialogUI.ts';
import { sendNotification } from '../../mvc/index.ts';

/** Waits for a channel whose app shows the game as a mini game: only closing it does something. */
export class WeiXinMiniShareDialog extends WeiXinMiniShareDialogUI {
  constructor() {
    super();
    this.closeBtn.onTap(() => sendNotification(SceneCommand.CLOSE_WXMINI_SHARE));
  }
}
