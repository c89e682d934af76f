import { beforeEach, expect, test } from 'vitest';
import type { Pack } from '../../content/config/items/all.ts';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Response } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { MailProxy } from '../../src/home/MailProxy.ts';
import { stage } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { send } from '../../world/features/home/mail.ts';
import { count } from '../../world/features/items/purse.ts';
import { type Played, played } from '../played.ts';
import { line, sent } from '../net/Line.ts';
import { later, shows, tap } from '../screen.ts';

let game: Played;
const write = (title: string, gift?: Pack): void =>
  game.world.happen(() => send(game.player, { title, text: `${title}的正文`, ...(gift && { gift }) }));
const held = (): number => count(game.player, itemID('银票'));
/** The mailbox's counter: how many mails are still to be read or emptied, and how many there are. */
const counter = (): string => /当前邮件: (\d+\/\d+)/.exec(stage.el.textContent)![1]!;

beforeEach(async () => {
  game = await played();
  // Removes the letters that every player gets.
  game.world.happen(() => (game.player.facts['mails'] = { all: [] }));
  await game.lose();
});

async function openMailbox(): Promise<void> {
  sendNotification(SceneCommand.SHOW_MAILS_DIALOG);
  await later();
}
async function closeMail(): Promise<void> {
  sendNotification(SceneCommand.CLOSE_MAILS_INFO_DAILOG);
  await later();
}

test('a letter is done with when it is read, a parcel when it is taken; new mails wait until the list opens anew', async () => {
  await openMailbox();
  expect([counter(), retrieveProxy(MailProxy).hasTip]).toEqual(['0/0', false]);
  write('家书');
  write('贺礼', { 银票: 15_000 });
  expect([counter(), retrieveProxy(MailProxy).hasTip]).toEqual(['0/0', true]);
  sendNotification(SceneCommand.CLOSE_MAILS_DIALOG);
  await openMailbox();
  expect(counter()).toBe('2/2');

  tap('家书');
  await later();
  expect([counter(), shows('家书的正文'), shows('领取')]).toEqual(['1/2', true, false]);
  await closeMail();
  // After another login the mailbox is the same.
  await game.lose();
  tap('贺礼');
  await later();
  expect([counter(), shows('贺礼的正文'), shows('领取')]).toEqual(['1/2', true, true]);
  tap('领取');
  await later(600);
  expect([counter(), shows('领取'), shows('+15000'), held()]).toEqual(['0/2', false, true, 15_000]);
});

test('a mail that is told twice, by the login and by a push, is there once', async () => {
  write('家书');
  await game.lose();
  line().push(Response.MAIL, 'Mail', { id: retrieveProxy(MailProxy).data[0]!.id, title: '家书' });
  await openMailbox();
  expect(counter()).toBe('1/1');
});

test('a parcel is taken once, however fast one taps and whenever the connection breaks', async () => {
  write('甲', { 银票: 1 });
  write('乙', { 银票: 10 });
  write('丙', { 银票: 100 });
  await openMailbox();
  tap('甲');
  await later();
  game.way.isSlow = true;
  for (let i = 0; i < 3; i++) tap('领取');
  game.way.arrive();
  expect([held(), sent(Action.GET_ATTACHMENT), shows('领取'), counter()]).toEqual([1, 1, false, '2/3']);
  game.way.isSlow = false;
  await closeMail();

  // The server has given the items, and the news of that is lost.
  tap('乙');
  await later();
  game.way.isSlow = true;
  tap('领取');
  await game.lose();
  expect([held(), shows('领取'), counter()]).toEqual([11, false, '1/3']);
  await closeMail();

  // The request waits for the next connection.
  tap('丙');
  await later();
  game.world.cut(game.player);
  for (let i = 0; i < 3; i++) tap('领取');
  expect(held()).toBe(11);
  await game.lose();
  expect([held(), shows('领取'), counter()]).toEqual([111, false, '0/3']);
});

test('a mail that the server refuses stays unread, though it was asked for last', async () => {
  write('甲');
  write('乙');
  await openMailbox();
  game.way.isSlow = true;
  tap('甲');
  game.world.happen(() => (game.player.facts['mails'] as { all: object[] }).all.pop());
  tap('乙');
  game.way.arrive();
  await later();
  expect([shows('甲的正文'), retrieveProxy(MailProxy).data.map(({ read }) => read)]).toEqual([true, [false, true]]);
});
