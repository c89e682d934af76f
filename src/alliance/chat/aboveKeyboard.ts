import { type Dialog, stage, stageScale, type TextInput } from '../../kit/index.ts';

const gap = 40;

/** Lets a dialog rise as far as a phone's keyboard would cover the field that the player writes in. */
export function keepAboveKeyboard(dialog: Dialog, field: TextInput): void {
  const view = window.visualViewport;
  if (!view) return;
  const fit = (): void => {
    const { y, height } = field.stageArea;
    const room = (view.offsetTop + view.height) / stageScale() - stage.y - (y + height + gap);
    dialog.centerY = document.activeElement === field.el ? Math.min(0, dialog.centerY! + room) : 0;
  };
  const end = new AbortController();
  for (const event of ['resize', 'scroll']) view.addEventListener(event, fit, end);
  field.el.addEventListener('blur', fit, end);
  dialog.onDispose(() => end.abort());
}
