import { Box, Button, Label, stage } from '../kit/index.ts';

/** Says that the game can't load, and waits until the player wants to try again. Needs no pictures, since these may be what is missing. */
export function askToRetry(): Promise<void> {
  const veil = stage.add(Box, { left: 0, right: 0, top: 0, bottom: 0, color: 'rgb(0 0 0 / .8)' });
  veil.onTap(() => {});
  veil.add(Label, { centerX: 0, centerY: -80, fontSize: 40, text: '网络出了点小问题，是否重试' });
  const button = veil.add(Button, { centerX: 0, centerY: 60, width: 260, height: 96, color: '#861f1c', label: '重试' });
  return new Promise((retry) => {
    button.onTap(() => {
      veil.removeSelf();
      retry();
    });
  });
}
