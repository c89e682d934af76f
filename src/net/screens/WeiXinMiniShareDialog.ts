import { WeiXinMiniShareDialogUI } from '../../layouts/net/screens/WeiXinMiniShareDialogUI.ts';

/** For channels whose app shows the game as a mini game. There is none yet, so the dialog can only be closed. */
export class WeiXinMiniShareDialog extends WeiXinMiniShareDialogUI {}
