import type { BodyOf } from '../../../app/pages.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { qvConcatText } from '../../../app/text.ts';
import { sendNotification } from '../../../mvc/index.ts';

/** Tells where soldiers come from; `fun` closes the sender's pages when the player goes there. */
export function showSoldierTip(fun: () => void, tip?: string): void {
  const body: BodyOf<'GAME_TIP'> = { text: qvConcatText('qv_soilder_tip'), fun, ...(tip && { tip }) };
  sendNotification(SceneCommand.SHOW_GAME_TIP, body);
}
