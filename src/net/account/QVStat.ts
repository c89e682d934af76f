import type { Fields } from './ApiRequest.ts';
import { report } from './stat.ts';
import { ZUZori } from './ZUZori.ts';

export const QVStat = ZUZori.stat;

/** Uploads log lines from the device of one player, to find out what goes wrong there. */
export const QVLogger = {
  sendLog: (fields: Fields): void => report(ZUZori, '/log', fields),
  log(message: string, userId: string): void {
    if (userId === ZUZori.userId) QVLogger.sendLog({ message });
  },
};
