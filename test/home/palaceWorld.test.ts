// @vitest-environment node
import { expect, test } from 'vitest';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { setRank } from '../../world/features/home/career.ts';
import { count, receive, resources } from '../../world/features/items/purse.ts';
import { newcomer, wait } from '../world/newcomer.ts';

const [king, robe] = [17, 10917];

test('the salary of the rank is paid once a day', () => {
  const client = newcomer();
  client.world.happen(() => setRank(client.player, 3));
  const before = count(client.player, resources.gold);
  const greet = () => client.ask(Action.GREET).code;
  expect([greet(), greet()]).toEqual([Code.SUCCESS, Code.ALREADY_GOTTEN]);
  expect(count(client.player, resources.gold)).toBe(before + 30);
  wait(client, 86_400);
  expect(client.got(Response.PALACE)).toMatchObject({ hasGreeted: false });
  expect(greet()).toBe(Code.SUCCESS);
});

test('the page is left in peace while the same holders stand there', () => {
  const client = newcomer();
  wait(client, 600);
  expect(client.got(Response.PALACE)).toBeUndefined();
});

test('whoever wears a title stands in the palace until it is laid down', () => {
  const client = newcomer();
  const owners = () => client.got(Response.PALACE)?.titles.find(({ id }) => id === king)?.owners;
  client.ask(Action.GET_PALACE);
  expect([client.got(Response.PALACE)?.titles.length, owners()]).toEqual([12, []]);
  client.world.happen(() => receive(client.player, { id: robe, count: 1 }));
  client.ask(Action.HANDLE_CLOTH, { itemID: robe, wear: true });
  client.ask(Action.SET_PALACE_SLOGON, { itemID: robe, slogon: '有我' });
  expect(owners()).toMatchObject([{ id: client.player.num, slogon: '有我', info: { titleID: king } }]);
  client.ask(Action.HANDLE_CLOTH, { itemID: robe, wear: false });
  expect(owners()).toMatchObject([{ id: client.player.num, clear: true }]);
});
