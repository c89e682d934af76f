// @vitest-environment node
import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { academyConf } from '../../content/config/academy.ts';
import { banquetTypes } from '../../content/config/banquet.ts';
import { Action, BanquetType, Code, Response } from '../../content/proto/messages.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { setRank } from '../../world/features/home/career.ts';
import { owned, receive, resources } from '../../world/features/items/purse.ts';
import { Client, newAccount, newcomer, wait } from './newcomer.ts';

test('nobody loses what he has reached or may buy again in the night in which the clocks go forward', () => {
  const told = execFileSync(process.execPath, ['--import', 'tsx', 'test/world/shortNight.ts'], {
    env: { ...process.env, TZ: 'Europe/Berlin' },
    encoding: 'utf8',
  });
  const { before, after } = JSON.parse(told);
  expect(before).toMatchObject({ targets: expect.arrayContaining([[8, 1]]), packsLeft: expect.arrayContaining([2]) });
  expect(after).toEqual(before);
});

test.each([
  ['has no name', 'undefined'],
  ['is guessed wrongly', "'America/Chicago'"],
  ['has a name that nobody knows', "'Etc/Unknown'"],
])(
  'a world that is started in another time zone keeps its own, also one that %s, and an older one that of its next start',
  (_, name) => {
    const file = join(mkdtempSync(join(tmpdir(), 'world-')), 'world.json');
    copyFileSync('test/world/older.json', file);
    const starts = `
    const { startWorld } = await import('./world/host/start.ts');
    Intl.DateTimeFormat.prototype.resolvedOptions = () => ({ timeZone: ${name} });
    // The first is an hour ahead.
    for (process.env.TZ of ['XYZ-1', 'Asia/Shanghai']) {
      const world = await startWorld({ file: ${JSON.stringify(file)} });
      console.log(new Date(2026, 0).getTimezoneOffset());
      await world.stop();
    }`;
    const told = execFileSync(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', starts], { encoding: 'utf8' });
    // The world keeps the first zone, which is an hour ahead of UTC. Windows doesn't know it and takes it for UTC.
    expect(told).toBe(process.platform === 'win32' ? '0\n0\n' : '-60\n-60\n');
  },
);

test('a clock that is set back by a day brings no gifts of that day again', () => {
  const one = newcomer('甲');
  const greet = () => one.ask(Action.GREET).code;
  wait(one, DAY);
  expect(greet()).toBe(Code.SUCCESS);
  const had = { ...owned(one.player) };
  for (const days of [-1, 1]) {
    wait(one, days * DAY);
    expect([greet(), owned(one.player)]).toEqual([Code.ALREADY_GOTTEN, had]);
  }
  wait(one, DAY);
  expect(greet()).toBe(Code.SUCCESS);
});

test('a clock that was a month ahead and is set back keeps nobody waiting for that month', () => {
  const one = newcomer('甲');
  const { world, player } = one;
  world.happen(() => {
    setRank(player, 13);
    for (let hero = 1001; hero < 1016; hero++) addHero(player, hero);
    for (const hero of Object.values(heroes(player))) hero.level = 60;
    receive(player, { id: resources.gold, count: 9999 }, { id: academyConf.createGroupItem, count: 1 });
    receive(player, ...banquetTypes.flatMap(({ needItems }) => needItems));
  });
  wait(one, 30 * DAY);
  expect([
    one.ask(Action.SEND_HERO_TO_SCHOOL, { heroID: 1000, seatID: 0 }).code,
    one.ask(Action.CREATE_ACADEMY_GROUP).code,
    one.ask(Action.START_YAMEN_BATTLE).code,
    one.ask(Action.HOST_BANQUET, { type: BanquetType.ID.HOME }).code,
  ]).toEqual(Array(4).fill(Code.SUCCESS));
  while (one.ask(Action.BATTLE, { id: 0 }).code === Code.SUCCESS);

  wait(one, -30 * DAY);
  wait(one, 4 * HOUR);
  expect(one.ask(Action.FINISH_STUDY, { seatID: 0 }).code).toBe(Code.SUCCESS);
  const again = new Client(world);
  again.ask(Action.LOGIN, newAccount(world, '甲'));
  const { outdoor } = again.got(Response.GAME)!;
  expect(outdoor?.academyData?.myGroupID).toBe(0);
  expect(outdoor?.yamen?.hero?.heroID).toBeGreaterThan(0);
  again.ask(Action.GET_BANQUET_INFO, { banquetID: outdoor?.banquetData?.myBanquetID ?? 0 });
  expect(again.got(Response.BANQUET)).toMatchObject({ isOver: true });
});
