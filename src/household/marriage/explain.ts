import type { GuideOverlay } from '../../app/guideOverlay.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { type Box, stage } from '../../kit/index.ts';
import { sendNotification } from '../../mvc/index.ts';

const meipo = 10003;
/** The height that the matchmaker's text covers at the bottom of the stage. For a control there, the text moves to the middle. */
const speechHeight = 400;

/** Lets the matchmaker explain a control. A tap anywhere leads on. */
export function explain(around: Box, key: string, margin = 0, more: GuideOverlay = {}): void {
  const { y, height } = around.stageArea;
  const isLow = y + height > stage.height - speechHeight;
  const content = { hero: meipo, desc: qvConcatText(key), ...(isLow && { center: true as const }) };
  sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { shadow: { around, margin }, content, ...more });
}

/** The same, but the player has to tap the control. */
export const pointAt = (control: Box, key: string, margin: number): void =>
  explain(control, key, margin, { clickThrough: true, finger: 'center' });
