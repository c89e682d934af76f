// @vitest-environment node
import { expect, test } from 'vitest';
import { wives } from '../../content/config/girl.ts';
import { heroes } from '../../content/config/hero.ts';
import { itemID } from '../../content/config/items/all.ts';
import { careerLevels } from '../../content/config/level.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { setRank } from '../../world/features/home/career.ts';
import { congratulations, fromTheHouse } from '../../world/features/home/letters.ts';
import { send } from '../../world/features/home/mail.ts';
import { count } from '../../world/features/items/purse.ts';
import { type Newcomer, newcomer, wait } from '../world/newcomer.ts';

const titles = ({ heard }: Newcomer) =>
  heard.flatMap(({ id, message }) => (id === Response.MAIL ? [(message as { title: string }).title] : []));

test('a mail is pushed once; its items are given once, and the client keeps the marks itself', () => {
  const client = newcomer();
  client.heard.length = 0;
  client.world.happen(() => send(client.player, { title: '贺礼', text: '请收下', gift: { 银票: 2 } }));
  const { id } = client.got(Response.MAIL)!;
  expect(client.got(Response.MAIL)).toMatchObject({ title: '贺礼', read: false, hasAttachment: true, receivedAttachment: false });

  expect(client.ask(Action.GET_MAIL_CONTENT, { id: id! }).code).toBe(Code.SUCCESS);
  expect(client.got(Response.MAIL_CONTENT)).toMatchObject({
    id,
    text: '请收下',
    attachments: [{ id: itemID('银票'), count: 2 }],
  });
  const codes = [1, 2].map(() => client.ask(Action.GET_ATTACHMENT, { id: id! }).code);
  expect([codes, count(client.player, itemID('银票'))]).toEqual([[Code.SUCCESS, Code.ALREADY_GOTTEN], 2]);
  expect(client.ask(Action.GET_MAIL_CONTENT, { id: id! + 1 }).code).toBe(Code.INVALID_ID);
  expect(titles(client)).toEqual([]);
});

test('the ministry writes for each new rank, the house a note a day, and everybody on a feast', () => {
  const client = newcomer();
  client.world.happen(() => [2, 3].forEach((rank) => setRank(client.player, rank)));
  wait(client, 1);
  expect(titles(client)).toEqual(['恭贺升任正九品', '恭贺升任从八品']);

  const letters = Object.values(fromTheHouse).map(({ title }) => title);
  const notes = [1, 2, 3, 4, 5].flatMap(() => {
    wait(client, 86_400);
    return titles(client).filter((title) => letters.includes(title));
  });
  // The steward wrote on the first day; since then two heroes and a wife have joined.
  expect([notes.length, new Set(notes).size]).toEqual([3, 3]);

  wait(client, Date.UTC(2040, 1, 12, 12) / 1000 - client.world.now);
  expect(titles(client)).toContain('元日贺岁');
});

test('every rank has its letter, and whoever writes from the house can live there', () => {
  expect(Object.keys(congratulations)).toEqual(Object.keys(careerLevels).slice(1));
  expect(Object.keys({ ...heroes, ...wives })).toEqual(expect.arrayContaining(Object.keys(fromTheHouse)));
});
