// @vitest-environment node
import { expect, test } from 'vitest';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { uses } from '../../content/config/itemUse.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { isTaken } from '../../world/features/home/user.ts';
import { maybeBear } from '../../world/features/household/children.ts';
import { wornTitle } from '../../world/features/items/wardrobe.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { count, receive } from '../../world/features/items/purse.ts';
import { characters } from '../../world/people/people.ts';
import { newcomer, wait } from '../world/newcomer.ts';

const client = newcomer();
const give = (name: ItemName, amount = 1) =>
  client.world.happen(() => receive(client.player, { id: itemID(name), count: amount }));
const use = (name: ItemName, amount = 1, targetID?: number, params: string[] = []) =>
  client.ask(Action.USE_ITEM, { itemID: itemID(name), count: amount, targetID, params });

test('a used item is spent and does what it says, and a refused one stays', () => {
  give('银票', 3);
  expect(use('银票', 2)).toEqual({ code: Code.SUCCESS, desc: [{ id: itemID('银两'), c: 200_000 }] });
  expect(count(client.player, itemID('银两'))).toBe(202_000);
  expect(client.got(Response.ITEM_DATA)?.items).toEqual([{ id: itemID('银票'), count: 1, values: [] }]);
  expect(use('银票', 2).code).toBe(Code.ITEM_NO_ENOUGH);
  expect(use('银票', 0).code).toBe(Code.INVALID_ITEM_USE);
  expect(use('武力').code).toBe(Code.INVALID_ITEM_USE);

  give('武力丸', 2);
  expect(use('武力丸', 2, 1047).code).toBe(Code.INVALID_HERO_ID);
  expect(count(client.player, itemID('武力丸'))).toBe(2);
  expect(use('武力丸', 2, 1000).desc).toEqual([{ id: itemID('武力'), c: 1000 }]);
  expect(client.got(Response.CAREER)?.attrs).toMatchObject([{ id: 'force', value: 1008 }]);

  give('玛瑙心');
  expect(use('玛瑙心', 1, 2018).code).toBe(Code.NO_GIRL);
  client.world.happen(() => addWife(client.player, 2018));
  expect(use('玛瑙心', 1, 2018).code).toBe(Code.SUCCESS);
  expect(client.got(Response.GIRL_DATA)?.girls).toMatchObject([{ id: 2018, intimacy: 2 }]);

  give('改名卡', 2);
  expect(use('改名卡', 1, 0, [characters[0]!.name]).code).toBe(Code.NAME_EXISTED);
  expect(use('改名卡', 2, 0, ['苏东']).code).toBe(Code.INVALID_ITEM_USE);
  expect(use('改名卡', 1, 0, ['苏东']).code).toBe(Code.SUCCESS);
  expect(client.got(Response.USER)?.name).toBe('苏东');

  // Old records still show his former name, so nobody else can take it. He himself can.
  give('改名卡', 2);
  use('改名卡', 1, 0, ['苏西']);
  expect(isTaken(client.world, '苏东')).toBe(true);
  expect(use('改名卡', 1, 0, ['苏东']).code).toBe(Code.SUCCESS);
});

test('a letter that calls a wife who is in the house already brings a present instead', () => {
  expect(give('佳人信笺')).toEqual([{ id: itemID('佳人信笺'), c: 1 }]);
  const present = itemID('亲密香囊');
  const before = count(client.player, present);
  const [told] = give('佳人信笺');
  expect([told!.id, count(client.player, present)]).toEqual([present, before + told!.c]);
});

test('every usable item either works or says that it does not, and costs nothing then', () => {
  const names = Object.keys(uses) as ItemName[];
  client.world.happen(() => maybeBear(client.player, 2018, 1));
  client.world.happen(() => receive(client.player, ...names.map((name) => ({ id: itemID(name), count: 3 }))));
  for (const name of names) {
    const does = uses[name]!;
    const person = does.does === 'improve' && does.who === 'wife' ? 2018 : 1000;
    const before = count(client.player, itemID(name));
    const { code } = use(name, 2, ['征收令', '活力丹'].includes(name) ? 1 : person, ['甲']);
    expect([Code.SUCCESS, Code.INVALID_ITEM_USE], name).toContain(code);
    if (code !== Code.SUCCESS) expect(count(client.player, itemID(name)), name).toBe(before);
  }
});

test('recipes turn materials into items while they last, and come back for what is left', () => {
  const product = itemID('纸鸢');
  give('竹篾', 5);
  give('宣纸', 5);
  expect(client.ask(Action.COMPOSITE_ITEM, { itemID: product, num: 2 })).toEqual({
    code: Code.SUCCESS,
    desc: [{ id: product, c: 2 }],
  });
  expect(client.ask(Action.COMPOSITE_ITEM, { itemID: product, num: 9 }).code).toBe(Code.ITEM_NO_ENOUGH);
  wait(client, 7 * 86_400);
  expect(client.got(Response.ITEM_DATA)?.compoundItems).toContainEqual(expect.objectContaining({ id: product, clear: true }));
  expect(client.ask(Action.COMPOSITE_ITEM, { itemID: product, num: 1 }).code).toBe(Code.ITEM_TIMEOUT);
  wait(client, 7 * 86_400);
  expect(client.got(Response.ITEM_DATA)?.compoundItems).toContainEqual(
    expect.objectContaining({ id: product, clear: null, compositeLimit: 0, compositeRemain: 0 }),
  );
  expect(client.ask(Action.COMPOSITE_ITEM, { itemID: product, num: 1 }).code).toBe(Code.SUCCESS);
});

test('a robe of honour grants its title while it is worn, and goes back after its term', () => {
  const robe = 10901;
  expect(client.ask(Action.HANDLE_CLOTH, { itemID: robe, wear: true }).code).toBe(Code.ITEM_NO_ENOUGH);
  expect(client.ask(Action.SET_PALACE_SLOGON, { itemID: robe, slogon: '早睡' }).code).toBe(Code.ITEM_NO_ENOUGH);
  client.world.happen(() => receive(client.player, { id: robe, count: 1 }, { id: 10911, count: 2 }, { id: 10911, count: 1 }));
  expect(client.ask(Action.SET_PALACE_SLOGON, { itemID: 10911, slogon: '早睡' }).code).toBe(Code.INVALID_ITEM_USE);
  client.ask(Action.HANDLE_CLOTH, { itemID: robe, wear: true });
  expect(client.got(Response.CAREER)).toMatchObject({ titleID: 1 });
  client.ask(Action.HANDLE_CLOTH, { itemID: 10911, wear: false });
  expect(wornTitle(client.player)).toBe(1);
  client.ask(Action.SET_PALACE_SLOGON, { itemID: robe, slogon: '早睡' });
  expect(client.got(Response.PALACE)?.titles[0]?.owners[0]).toMatchObject({ id: client.player.num, slogon: '早睡' });
  wait(client, 30 * 86_400);
  expect(client.got(Response.CAREER)?.titleID).toBe(0);
  expect(client.ask(Action.HANDLE_CLOTH, { itemID: 10911, wear: true }).code, 'a second term').toBe(Code.SUCCESS);
  wait(client, 30 * 86_400);
  expect(client.ask(Action.HANDLE_CLOTH, { itemID: 10911, wear: true }).code, 'and a third').toBe(Code.SUCCESS);
});
