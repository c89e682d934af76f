import { sendNotification } from '../mvc/index.ts';
import { GameCommand, UploadInfoType } from '../net/GameCommand.ts';
import { StatCommand } from '../net/StatCommand.ts';

/** The ranks that are reported to the statistics when a player reaches them, with their names there. */
const counted: Readonly<Record<number, string>> = { 3: '从8', 4: '正8', 5: '从7', 6: '正7', 7: '从6', 8: '正6' };

/** Tells the native shell and its analytics which rank the player has reached. */
export function reportPromotion(level: number): void {
  sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'game_data_update', data: { tag: 'level', str: String(level) } });
  const value = counted[level];
  if (value) {
    sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.CUSTOMSIZE_EVENT, data: { extra: { key: '官品', value } } });
  }
  sendNotification(GameCommand.UPLOAD_USER_INFO, UploadInfoType.Update);
}
