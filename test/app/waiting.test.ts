import { expect, test, vi } from 'vitest';
import type { Game, Status } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { busyUntil, busyUntilAnswered, openAnew, lockUntil } from '../../src/app/waiting.ts';
import { Box, Dialog, stage, tween } from '../../src/kit/index.ts';
import { listen, notice, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';

const ANSWER = notice('answer');

test('a locked button takes taps again with the answer, with the next login, or when its page opens anew', () => {
  const page = stage.add(Box);
  const button = page.add(Box);
  for (const end of [
    () => sendNotification(ANSWER),
    () => sendNotification(GameCommand.RECEIVE_GAME, {} as Game),
    () => openAnew(page),
  ]) {
    lockUntil(button, ANSWER);
    expect(button.locked).toBe(true);
    end();
    expect(button.locked).toBe(false);
  }
});

test('what an answer sets in motion keeps the lock until it has played out', async () => {
  const list = stage.add(Box);
  listen(ANSWER, () => lockUntil(list, tween(list, { alpha: 0 }, 500)));
  lockUntil(list, ANSWER);
  sendNotification(ANSWER);
  expect(list.locked).toBe(true);
  await vi.advanceTimersByTimeAsync(500);
  expect(list.locked).toBe(false);
});

test('a dialog that has begun to close takes no taps when its answer comes', async () => {
  const dialog = new Dialog();
  void dialog.popup();
  lockUntil(dialog, ANSWER);
  void dialog.close();
  sendNotification(ANSWER);
  expect(dialog.locked).toBe(true);
});

test('the busy overlay goes once, whatever ends the wait first', () => {
  let shown = 0;
  listen(SceneCommand.SHOW_LOADING_PRO, () => shown++);
  listen(SceneCommand.CLOSE_LOADING_PRO, () => shown--);
  for (const end of [
    () => sendNotification(ANSWER),
    () => sendNotification(GameCommand.NET_ERROR),
    () => sendNotification(GameCommand.LOGIN_GAME_STATUS, {} as Status),
  ]) {
    busyUntilAnswered(ANSWER);
    expect(shown).toBe(1);
    end();
    sendNotification(ANSWER);
    expect(shown).toBe(0);
  }
});

test('neither a lost connection nor a login takes the busy overlay from a scene whose files are still to come', async () => {
  let shown = 0;
  listen(SceneCommand.SHOW_LOADING_PRO, () => shown++);
  listen(SceneCommand.CLOSE_LOADING_PRO, () => shown--);
  busyUntil(new Promise((come) => setTimeout(come, 1000)));
  sendNotification(GameCommand.NET_ERROR);
  sendNotification(GameCommand.LOGIN_GAME_STATUS, {} as Status);
  expect(shown).toBe(1);
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown).toBe(0);
});
