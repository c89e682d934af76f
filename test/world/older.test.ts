// @vitest-environment node
import { readFileSync } from 'node:fs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { lastChapter } from '../../content/config/chapters.ts';
import { heroBooks, heroes as known } from '../../content/config/hero.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { HOUR } from '../../world/calendar.ts';
import { deeds } from '../../world/deeds.ts';
import { kept, keptPeople, keptToday } from '../../world/facts.ts';
import { host } from '../../world/features/gatherings/hosts.ts';
import type { Player } from '../../world/Player.ts';
import { World } from '../../world/World.ts';
import { newcomer, wait } from './newcomer.ts';

/** A world that the first played version has saved, during a banquet and a study. */
const older = readFileSync(new URL('older.json', import.meta.url), 'utf8');

const isSound = (value: unknown): boolean =>
  typeof value === 'number' ? Number.isFinite(value) : !value || typeof value !== 'object' || Object.values(value).every(isSound);

test('who comes back with a world of an older version finds all his records, and plays on', () => {
  const fault = vi.spyOn(console, 'error');
  const back = newcomer('旧友', new World(older, () => {}));
  const game = back.got(Response.GAME)!;
  expect([game.home!.user!.name, game.home!.career!.currentLevel!.level, isSound(game)]).toEqual(['旧友', 7, true]);

  const { myBanquetID } = game.outdoor!.banquetData!;
  back.ask(Action.GET_BANQUET_INFO, { banquetID: myBanquetID });
  expect(back.got(Response.BANQUET)!.host!.Name).toBe('旧友');
  wait(back, 3 * HOUR);
  expect(host(back.player).credit).toBeGreaterThan(0);

  expect(back.ask(Action.CREATE_ACADEMY_GROUP).code).toBe(Code.ITEM_NO_ENOUGH);
  wait(back, 24 * HOUR);
  expect(fault).not.toHaveBeenCalled();
});

test('a hero who is taken out of the tables disturbs nobody, and is as he was when he comes back', () => {
  const fault = vi.spyOn(console, 'error');
  const id = 1999;
  let file = older.replace(/"1000": {\s*"level": 1\b/, `"${id}": { "level": 40`).replace('"heroID": 0', `"heroID": ${id}`);
  const comeBack = () => {
    const back = newcomer('旧友', new World(file, (text) => (file = text())));
    const { menu, outdoor } = back.got(Response.GAME)!;
    const { heroes } = menu!.heroData!;
    expect(outdoor!.school!.seats.map(({ heroID }) => heroID)).toEqual([0]);
    wait(back, HOUR);
    return heroes.find((hero) => hero.id === id)?.level;
  };
  expect(comeBack()).toBeUndefined();
  onTestFinished(() => [known, heroBooks].forEach((table) => Reflect.deleteProperty(table, id)));
  Object.assign(known, { [id]: known[1000] });
  Object.assign(heroBooks, { [id]: heroBooks[1000] });
  expect(comeBack()).toBe(40);
  expect(fault).not.toHaveBeenCalled();
});

test('a field that comes later starts for old players as it does for new ones, and nothing else changes', () => {
  const player = { now: 0, facts: { purse: { coin: 7, tips: null } } };
  const purse = kept('purse', () => ({ coin: 500, gold: 3, tips: [] as number[] | null }));
  expect(purse(player)).toEqual({ coin: 7, gold: 3, tips: null });
  expect(player.facts.purse).toBe(purse(player));

  const visitor = { now: 0, facts: { visits: { day: 0, facts: { left: 1 } } } };
  expect(keptToday('visits', () => ({ left: 9, asked: 0 }))(visitor)).toEqual({ left: 1, asked: 0 });

  const host = { now: 0, facts: { friends: { 7: { love: 3 } } } };
  expect(keptPeople('friends', { 7: '丙' }, () => ({ love: 1, trust: 2 }))(host)).toEqual({ 7: { love: 3, trust: 2 } });
});

test('a banquet whose kind has left the tables pays its host, and a guest whose gift has', () => {
  const fault = vi.spyOn(console, 'error');
  const guest = { who: { num: '2000000009', name: '客' }, time: 1773309700, seat: 30, gift: 99 };
  const file = older.replace(
    /"type": 1(,\s*"isPublic": true,\s*"mice": 1,\s*"visits": )\[\]/,
    `"type": 9$1[${JSON.stringify(guest)}]`,
  );
  const back = newcomer('旧友', new World(file, () => {}));
  wait(back, 3 * HOUR);
  expect(host(back.player)).toMatchObject({ paid: 2, past: [{ type: 9 }] });
  expect(host(back.player).credit).toBeGreaterThan(0);
  expect(fault).not.toHaveBeenCalled();
});

test('whoever was through the campaign goes on with the first of the chapters that were added', () => {
  const stood = { chapter: lastChapter - 2, section: 3, fight: 4, isOver: true };
  const back = newcomer(
    '旧友',
    new World(older.replace(/"campaign": \{[^}]*\}/, `"campaign": ${JSON.stringify(stood)}`), () => {}),
  );
  expect(back.got(Response.GAME)!.outdoor!.stage).toMatchObject({
    chapterID: lastChapter - 1,
    sectionID: 1,
    fightID: 1,
    isOver: false,
  });
});

test('whoever stood in a chapter that was removed has finished the campaign', () => {
  const stood = { chapter: lastChapter + 1, section: 3, fight: 4, isOver: false };
  const file = older.replace(/"campaign": \{[^}]*\}/, `"campaign": ${JSON.stringify(stood)}`);
  const back = newcomer('旧友', new World(file, () => {}));
  expect(back.got(Response.GAME)!.outdoor!.stage).toMatchObject({ chapterID: lastChapter, fightID: 1, isOver: true });
});

test('a lesson that is no longer taught brings nobody the others again', () => {
  const back = newcomer('旧友', new World(older.replace('"done": []', '"done": [1, 99]'), () => {}));
  expect(back.got(Response.GAME)!.misc!.guide).toEqual({ done: [1] });
});

test('what an older world has counted among the banquets still counts', () => {
  const player = { facts: { banquets: { score: 70 }, deeds: { login: 2 } } } as unknown as Player;
  expect(deeds(player)).toEqual({ login: 2, banquetScore: 70 });
});
