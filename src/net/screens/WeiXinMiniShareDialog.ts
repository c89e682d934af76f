import { WeiXinMiniShareDialogUI } from '../../layouts/net/screens/WeiXinMiniShareDialogUI.ts';

/** Waits for a channel whose app shows the game as a mini game: only closing it does something. */
export class WeiXinMiniShareDialog extends WeiXinMiniShareDialogUI {}
