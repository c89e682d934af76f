import { WeiXinMiniShareDialogUI } from '../../layouts/net/screens/WeiXinMiniShareDialogUI.ts';

/** For channels whose app shows the game as a mini game. No such channel exists yet, so the dialog can only be closed. */
export class WeiXinMiniShareDialog extends WeiXinMiniShareDialogUI {}
