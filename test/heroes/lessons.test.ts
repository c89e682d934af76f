// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { books } from '../../content/config/book.ts';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { Action, Code, Response, UpgradeBook } from '../../content/proto/messages.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { count, owned, receive, resources } from '../../world/features/items/purse.ts';
import { newcomer } from '../world/newcomer.ts';

const client = newcomer();
const { player, world } = client;
const heroID = 1000;
const give = (name: ItemName, amount = 1): void => void world.happen(() => receive(player, { id: itemID(name), count: amount }));
const silver = (coin: number): void => void world.happen(() => (owned(player)[resources.coin] = coin));
const train = (change: Partial<ReturnType<typeof heroes>[number]>, id = heroID): void =>
  void world.happen(() => Object.assign(heroes(player)[id]!, change));
const pushed = (id = heroID) => client.got(Response.HERO_DATA)?.heroes.find((hero) => hero.id === id);
const raise = () => client.ask(Action.UPGRADE_HERO, { heroID });

test('silver is kept towards the next level until it is paid', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  silver(30);
  expect(raise().code).toBe(Code.SUCCESS);
  expect(pushed()).toMatchObject({ level: 1, upgradeUsedCoin: 30, upgradeNeedCoin: 50 });
  expect(raise().code).toBe(Code.COIN_NO_ENOUGH);
  silver(10);
  raise();
  silver(1000);
  raise();
  expect(pushed()).toMatchObject({ level: 2, upgradeUsedCoin: 0, upgradeNeedCoin: 100 });
  expect(count(player, resources.coin)).toBe(990);
});

test('a leap of three levels waits until the rank has room for it, and a promotion opens the way further', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  silver(1e6);
  train({ level: 98 });
  expect(raise().desc).toBe('');
  train({ level: 97 });
  expect(raise().desc).toEqual({ Miracle: 3 });
  expect(pushed()).toMatchObject({ level: 100, upgradeNeedCoin: 0 });
  expect(raise().code).toBe(Code.ALREADY_MAX_LEVEL);

  const promote = () => client.ask(Action.PROMOTE_HERO, { heroID }).code;
  give('男爵印');
  give('男爵冠');
  expect(promote()).toBe(Code.ITEM_NO_ENOUGH);
  give('男爵册');
  expect(promote()).toBe(Code.SUCCESS);
  expect(pushed()).toMatchObject({ status: 1, bookExp: 200, upgradeNeedCoin: 60_000 });
  expect(count(player, itemID('男爵印'))).toBe(0);
  expect(promote()).toBe(Code.LEVEL_NO_ENOUGH);
});

test('experience raises skills', () => {
  const practise = () => client.ask(Action.HERO_SKILL_UPGRADE, { heroID, skillID: 1 }).code;
  train({ skillExp: 149 });
  expect([practise(), practise()]).toEqual([Code.SUCCESS, Code.EXP_NO_ENOUGH]);
  expect(heroes(player)[heroID]!.skillExp).toBe(99);
});

test('a book grows by experience, by its tome, or with luck by a scroll, which is gone either way', () => {
  const { id: bookID } = books['短棍九式'];
  const study = (type: UpgradeBook.Type) => client.ask(Action.UPGRADE_BOOK, { heroID, bookID, type }).code;
  const level = () => pushed()?.books.find(({ id }) => id === bookID)?.level;
  train({ bookExp: 200 });
  expect([study(UpgradeBook.Type.EXP), level()]).toEqual([Code.SUCCESS, 2]);
  expect(study(UpgradeBook.Type.EXP)).toBe(Code.EXP_NO_ENOUGH);
  give('二星书籍宝典');
  expect([study(UpgradeBook.Type.BOOK), level()]).toEqual([Code.SUCCESS, 3]);

  give('武力强化卷轴', 2);
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  expect(study(UpgradeBook.Type.SCROLL)).toBe(Code.BOOK_UPGRADE_FAILED);
  expect(count(player, itemID('武力强化卷轴'))).toBe(1);
  luck.mockReturnValue(0);
  expect([study(UpgradeBook.Type.SCROLL), level()]).toEqual([Code.SUCCESS, 4]);
  luck.mockRestore();
  expect(study(UpgradeBook.Type.SCROLL)).toBe(Code.ITEM_NO_ENOUGH);
});

test('heroes of a group raise one another, and items raise each of them further', () => {
  const [first, second] = [1020, 1021];
  world.happen(() => addHero(player, first));
  world.happen(() => addHero(player, second));
  expect(client.got(Response.HERO_GROUP_UPDATE)).toMatchObject({
    groupID: 1,
    unlockedHeroes: [first, second],
    haloLevel: 2,
    haloPrevLevelValue: 0.05,
    haloValue: 0.1,
    heroID: second,
  });
  const before = pushed(first)!.attrs.find(({ id }) => id === 'intelligence')!.value!;
  const raiseHalo = (haloID: number) => client.ask(Action.UPGRADE_HERO_HALO, { heroID: first, haloID }).code;
  expect([raiseHalo(1), raiseHalo(2), raiseHalo(4)]).toEqual([Code.ALREADY_MAX_LEVEL, Code.ITEM_NO_ENOUGH, Code.INVALID_ID]);
  give('权臣密函', 2);
  expect([raiseHalo(2), raiseHalo(2)]).toEqual([Code.SUCCESS, Code.ITEM_NO_ENOUGH]);
  train({ level: 197 }, first);
  // At that level his aptitude counts fifty times as much, and the halo adds a tenth.
  expect(pushed(first)!.attrs.find(({ id }) => id === 'intelligence')!.value).toBeGreaterThan(53 * before);
});
