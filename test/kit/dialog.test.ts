import { expect, test, vi } from 'vitest';
import { Box, Button, Dialog, dialogMask, stage } from '../../src/kit/index.ts';

const effects = (): Promise<unknown> => vi.advanceTimersByTimeAsync(300);

function dialog(): Dialog {
  const made = new Dialog();
  made.set({ width: 600, height: 400 });
  return made;
}

test('the mask lies under the topmost dialog, in whatever layer that is, and goes with the last one', async () => {
  const [first, second, layer] = [dialog(), dialog(), stage.add(Box)];
  void first.popup();
  void second.popup();
  await effects();
  expect(stage.children.slice(-3)).toEqual([first, dialogMask, second]);
  // From here on the second dialog and the mask lie in another layer.
  layer.add(dialogMask);
  layer.add(second);
  void second.close();
  await effects();
  expect(stage.children.slice(-2)).toEqual([dialogMask, first]);
  void first.close();
  await effects();
  expect(dialogMask.parent).toBeUndefined();
});

test('a dialog takes no taps from the moment it begins to close', async () => {
  const closing = dialog();
  const [tapped, closed] = [vi.fn(), vi.fn()];
  const button = closing.add(Button);
  button.onTap(() => {
    tapped();
    void closing.close();
  });
  closing.onClosed = closed;
  void closing.popup();
  await effects();
  button.touch();
  button.touch();
  expect(closing.isPopup).toBe(false);
  await effects();
  expect([tapped.mock.calls.length, closed.mock.calls.length]).toEqual([1, 1]);
});

test('opening a dialog that is closing closes it first; opening it from the closed hook works', async () => {
  const notice = dialog();
  const events: string[] = [];
  notice.onOpened = () => events.push('opened');
  notice.onClosed = () => events.push('closed');
  void notice.popup();
  await effects();
  void notice.close();
  await vi.advanceTimersByTimeAsync(50);
  void notice.popup();
  expect(events).toEqual(['opened', 'closed']);
  await effects();
  expect([events.at(-1), notice.isPopup, notice.alpha, notice.scale]).toEqual(['opened', true, 1, 1]);

  notice.onClosed = () => void notice.popup();
  void notice.close();
  await effects();
  await effects();
  expect([notice.isPopup, notice.parent]).toEqual([true, stage]);
});

test('a cleared dialog leaves no mask and calls nobody back', async () => {
  const notice = dialog();
  notice.onClosed = vi.fn();
  void notice.popup(stage, false);
  notice.dispose();
  await effects();
  expect([dialogMask.parent, notice.isPopup]).toEqual([undefined, false]);
  expect(notice.onClosed).not.toHaveBeenCalled();
});
