// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { Action, BanquetType, Code, Response, Union } from '../../content/proto/messages.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { allianceOf, alliancesOf } from '../../world/features/alliance/alliances.ts';
import { admit } from '../../world/features/alliance/membership.ts';
import { features } from '../../world/features.ts';
import { chooseServer, openAccount, recentServers } from '../../world/host/accounts.ts';
import { characters } from '../../world/people/people.ts';
import { parts } from '../../world/records.ts';
import { World } from '../../world/World.ts';
import { official } from '../gatherings/company.ts';
import { Client, newAccount, type Newcomer, newcomer, wait } from './newcomer.ts';

test('a new player makes a role and then gets a whole record before the answer to the login', () => {
  const client = new Client(new World(undefined, () => {}));
  const { userID, token } = newAccount(client.world, 'a');
  expect(client.ask(Action.USE_ITEM, { itemID: 10000, count: 1 }).code).toBe(Code.INVALID_LOGIN_TOKEN);
  expect(client.ask(Action.LOGIN, { token: `${userID}.00` }).code).toBe(Code.INVALID_LOGIN_TOKEN);
  expect(client.ask(Action.LOGIN, { token }).code).toBe(Code.ROLE_NOT_CREATED);
  client.ask(Action.GET_RAND_USER_NAME, { count: 50 });
  expect(client.got(Response.RAND_USER_NAMES)?.maleNames).toHaveLength(50);

  const role = { userID, serverID: 'court3', sex: 2, avatarID: 3 } as const;
  for (const [name, code] of [
    ['', Code.NAME_EMPTY],
    ['一二三四五六七八', Code.NAME_TOO_LONG],
    ['甲<b>', Code.NAME_ILLEGAL],
    [characters[0]!.name, Code.NAME_EXISTED],
    ['甲\u3164', Code.NAME_ILLEGAL],
  ] as const) {
    expect(client.ask(Action.CREATE_ROLE, { ...role, name }).code).toBe(code);
  }
  expect(client.ask(Action.CREATE_ROLE, { ...role, name: '上官', userID: '__proto__' }).code).toBe(Code.USER_NOT_FOUND);
  // Keyboards of phones add a blank after a word.
  expect(client.ask(Action.CREATE_ROLE, { ...role, name: '上官 ' }).code).toBe(Code.SUCCESS);

  const error = vi.spyOn(console, 'error');
  expect(client.ask(Action.LOGIN, { token }).code).toBe(Code.SUCCESS);
  expect(error).not.toHaveBeenCalled();
  const game = client.got(Response.GAME)!;
  for (const [name, [place]] of Object.entries(parts)) expect(game[place], name).toHaveProperty(name, expect.anything());
  expect(game.home?.user).toMatchObject({ name: '上官', sex: 2, avatarID: 3, num: expect.stringMatching(/^\d{10}$/) });
  expect(game.home?.user?.id).toBe(`court3:${game.home?.user?.num}`);
  expect(game.menu?.heroData?.heroes.map(({ id }) => id)).toEqual([1000]);
  expect(game.home?.girlData?.girls).toEqual([]);
  // A new player sees the story first, so no daily gift is announced.
  expect(game.menu?.giftData?.loginGift ?? null).toBeNull();
});

test('the number of somebody whom the host has taken out of the file goes to nobody else, and he may begin anew', () => {
  const world = new World(undefined, () => {});
  const [first, second, last] = ['甲', '乙', '丙'].map((name) => newcomer(name, world).player.id);
  const { players, ...rest } = JSON.parse(world.text);
  const later = new World(JSON.stringify({ ...rest, players: { [second!]: players[second!] } }), () => {});
  const all = ['丁', '乙', '丙', '甲'].map((name) => newcomer(name, later));
  expect(all.map((one) => one.got(Response.GAME)?.home?.user?.name)).toEqual(['丁', '乙', '丙', '甲']);
  expect(all[1]!.player.id).toBe(second);
  expect(new Set([first, second, last, ...all.map(({ player }) => player.id)]).size).toBe(6);
});

test('whoever the host takes out of the file leaves his alliance to another member, and holds up no banquet and no study', () => {
  const gone = official('甲');
  const [friend, applicant] = ['乙', '丙'].map((name) => official(name, gone.world)) as [Newcomer, Newcomer];
  gone.ask(Action.CREATE_UNION, { info: { name: '甲之盟' } });
  gone.world.happen(() => admit(allianceOf(gone.player)!, friend.player));
  applicant.ask(Action.APPLY_FOR_UNION, { unionID: alliancesOf(applicant.player)[0]!.id });
  expect(gone.ask(Action.HOST_BANQUET, { type: BanquetType.ID.HOME }).code).toBe(Code.SUCCESS);
  gone.ask(Action.CREATE_ACADEMY_GROUP);
  const groupID = gone.got(Response.CREATE_ACADEMY_GROUP_RESULT)!.group!.id;
  applicant.ask(Action.ATTEND_ACADEMY_GROUP, { groupID, seatID: 1 });
  expect(friend.ask(Action.ATTEND_ACADEMY_GROUP, { groupID, seatID: 2 }).code).toBe(Code.SUCCESS);

  const { players, ...rest } = JSON.parse(gone.world.text);
  const { id } = friend.player;
  const fault = vi.spyOn(console, 'error');
  const back = newcomer('乙', new World(JSON.stringify({ ...rest, players: { [id]: players[id] } }), () => {}));
  expect(back.got(Response.GAME)!.outdoor!.unionData!.job).toBe(Union.Job.JOB_PRESIDENT);
  for (let hour = 0; hour < 4; hour++) wait(back, HOUR);
  expect(back.ask(Action.GET_UNION_RANKS).code).toBe(Code.SUCCESS);
  expect(back.ask(Action.GET_ACADEMY_RESULT).code).toBe(Code.SUCCESS);
  expect(fault).not.toHaveBeenCalled();
});

test('every part of the record and every request has one owner', () => {
  const claims = features.flatMap(({ records = {}, requests = {} }) => [...Object.keys(records), ...Object.keys(requests)]);
  expect(claims.filter((claim, index) => claims.indexOf(claim) !== index)).toEqual([]);
});

test('a second login sends the first one away', () => {
  const first = newcomer('甲');
  const second = new Client(first.world);
  first.heard.length = 0;
  second.ask(Action.LOGIN, newAccount(first.world, '甲'));
  expect(first.heard).toEqual([{ id: Response.ERROR, message: { type: 1 } }]);
  expect(first.ask(Action.UPGRADE_CAREER).code).toBe(Code.INVALID_LOGIN_TOKEN);
  first.session.close();
  expect(second.ask(Action.HANDLE_AFFAIR, { option: 2 }).code).toBe(Code.SUCCESS);
});

test('so does one on another server, where the account has no role yet', () => {
  const first = newcomer('甲');
  const { userID, token } = newAccount(first.world, '甲');
  chooseServer(first.world, userID, 'court2');
  first.heard.length = 0;
  expect(new Client(first.world).ask(Action.LOGIN, { token }).code).toBe(Code.ROLE_NOT_CREATED);
  expect(first.heard).toEqual([{ id: Response.ERROR, message: { type: 1 } }]);
  expect(first.ask(Action.UPGRADE_CAREER).code).toBe(Code.INVALID_LOGIN_TOKEN);
});

test('whoever comes back on a new line is whom he was on his server, wherever the account has gone meanwhile', () => {
  const first = newcomer('甲');
  const { userID, token } = newAccount(first.world, '甲', 'court2');
  for (const role of ['nobody', 'another role'] as const) {
    const back = new Client(first.world);
    back.ask(Action.GET_RAND_USER_NAME, { count: 1, serverID: 'court3' });
    expect(back.ask(Action.LOGIN, { token }).code, role).toBe(Code.SUCCESS);
    expect(back.got(Response.GAME)?.home?.user?.id).toBe(first.player.id);
    back.ask(Action.CREATE_ROLE, { name: '乙', userID, serverID: 'court2' });
  }
});

test('whoever looks in on another server is led back to where his role is, and stays where he begins a second one', () => {
  const client = newcomer('甲');
  const { userID } = newAccount(client.world, '甲', 'court2');
  expect(recentServers(client.world, userID)).toEqual(['court3', 'court2']);
  expect(client.ask(Action.CREATE_ROLE, { name: '乙', userID, serverID: 'court2' }).code).toBe(Code.SUCCESS);
  expect(recentServers(client.world, userID)).toEqual(['court2', 'court3']);
});

test('accounts are kept once they have a role: of a thousand invented ones nothing is left on the next day', () => {
  const one = newcomer('甲');
  const kept = () => JSON.stringify([one.world.facts['accounts'], one.world.facts['beginners']]).length;
  const before = kept();
  const early = newAccount(one.world, '早来', 'court2');
  expect(recentServers(one.world, early.userID)).toEqual(['court2']);
  one.world.happen(() => {
    for (let i = 0; i < 2000; i++) chooseServer(one.world, openAccount(one.world, `invented ${i}`), 'court2');
  });
  expect(kept()).toBeLessThan(before + 60_000);
  wait(one, DAY);
  newAccount(one.world, '晚来');
  expect(kept()).toBeLessThan(before + 100);

  // An account from the day before can still create its player, but an invented id can't.
  const role = { serverID: 'court2', name: '早来' };
  for (const userID of ['0'.repeat(40), early.userID.slice(0, 20), ''])
    expect(one.ask(Action.CREATE_ROLE, { ...role, userID }).code).toBe(Code.USER_NOT_FOUND);
  const client = new Client(one.world);
  expect([client.ask(Action.CREATE_ROLE, { ...role, userID: early.userID }).code, client.ask(Action.LOGIN, early).code]).toEqual(
    Array(2).fill(Code.SUCCESS),
  );
});

test('what fails leaves no trace, and the rest outlives the world', () => {
  let file = '';
  const client = newcomer('甲', new World(undefined, (text) => (file = text())));
  expect(client.ask(Action.HANDLE_ASSET, { type: 'business' }).code).toBe(Code.SUCCESS);
  const before = file;
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() =>
    client.world.happen(() => {
      client.player.facts['owned'] = {};
      throw new Error('broken');
    }),
  ).toThrow('broken');
  expect(client.ask(Action.GET_UNION_MEMBERS).code).toBe(Code.UNION_NOT_FOUND);
  expect(client.ask(Action.HANDLE_ASSET, { type: 'opium' }).code).toBe(Code.INVALID_ASSET_TYPE);
  expect(error).not.toHaveBeenCalled();

  const later = new Client(new World(before, () => {}));
  later.ask(Action.LOGIN, newAccount(later.world, '甲'));
  expect(later.got(Response.GAME)?.home?.assetData?.assets[0]?.handleRemain).toBe(4);
  expect(later.got(Response.GAME)?.home?.resource?.coin).toBeGreaterThan(2000);
});

test('every day begins anew', () => {
  const client = newcomer();
  client.ask(Action.HANDLE_AFFAIR, { option: 2 });
  wait(client, 86_400);
  const { tasks } = client.got(Response.DAILY_TASK_DATA)!;
  expect(tasks).toEqual([expect.objectContaining({ id: 5, progress: 0 })]);
  expect(client.got(Response.ACHIEVEMENT)).toMatchObject({ id: 1, progress: 2 });
});
