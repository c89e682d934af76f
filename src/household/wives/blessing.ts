import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { sendNotification } from '../../mvc/index.ts';

const id = 6;

/** The factor by which the wives' miracle multiplies the experience from an evening. */
export const blessingFactor = (): number => tables.miracleConfig[id]?.param ?? 1;

export function showBlessing(): void {
  sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id, desc: `${qvConcatText('红颜经验')}+${blessingFactor()}` });
}
