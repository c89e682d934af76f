import { Box, Button, Label, stage } from '../kit/index.ts';
import { isOutdated } from './resources.ts';
import { qvConcatText } from './text.ts';

const [gold, paper, ink, vermilion] = ['#e2b04a', '#f3e4c3', '#2b1b17', '#a52a22'];

/** The question that is on the screen: one answer is enough for all that have failed. */
let asked: Promise<void> | undefined;

/**
 * Says that the game can't load, and waits until the player wants to try again. Needs no pictures, since these may be what is missing.
 * A page that is older than what its host has now would try in vain: it makes way for a new one.
 */
export function askToRetry(): Promise<void> {
  return (asked ??= new Promise((retry) => {
    const veil = stage.add(Box, { left: 0, right: 0, top: 0, bottom: 0, color: 'rgb(0 0 0 / .6)', mouseEnabled: true });
    const card = veil.add(Box, { centerX: 0, centerY: 0, width: 820, height: 400, corners: 20, color: gold });
    card.el.role = 'alertdialog';
    card.add(Box, { left: 6, right: 6, top: 6, bottom: 6, corners: 14, color: paper });
    card.add(Label, { centerX: 0, top: 96, fontSize: 44, color: ink, text: qvConcatText('网络出了点小问题，是否重试') });
    const button = card.add(Button, { centerX: 0, bottom: 60, width: 300, height: 104, corners: 16, color: vermilion });
    Object.assign(button.text, { text: qvConcatText('重试'), fontSize: 44, color: paper });
    veil.onDispose(() => (asked = undefined));
    button.onTap(() => {
      veil.dispose();
      retry();
      void isOutdated().then((isOld) => isOld && location.reload());
    });
  }));
}
