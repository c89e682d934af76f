import { beforeEach, expect, test, vi } from 'vitest';
import { type ItemName, items, itemID } from '../../content/config/items/all.ts';
import { type Use, uses } from '../../content/config/itemUse.ts';
import { outfits } from '../../content/config/outfits.ts';
import { recipes } from '../../content/config/recipe.ts';
import { Code, type Status } from '../../content/proto/messages.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { StewardUIMediator } from '../../src/home/steward/StewardUIMediator.ts';
import { PublicFunUIMediator } from '../../src/home/affairs/PublicFunUIMediator.ts';
import { WivesCommand } from '../../src/household/WivesCommand.ts';
import { type ItemUse, PropCommand } from '../../src/items/PropCommand.ts';
import { PropGuestSelectDialogMediator } from '../../src/items/PropGuestSelectDialogMediator.ts';
import { PropProxy } from '../../src/items/PropProxy.ts';
import { listen, type Notice, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { count, receive } from '../../world/features/purse.ts';
import { addWife } from '../../world/features/wives.ts';
import { pages as seen } from '../net/court.ts';
import { line } from '../net/Line.ts';
import { played } from '../played.ts';

let game: Awaited<ReturnType<typeof played>>;
beforeEach(async () => {
  game = await played();
  seen.length = 0;
});

const give = (id: number, amount = 1): void => game.world.happen(() => void receive(game.player, { id, count: amount }));
const held = (id: number): number => count(game.player, id);
const use = (what: Partial<ItemUse> & { readonly itemID: number }): void =>
  sendNotification(PropCommand.PROP_USE_ITEM_REQ, { count: 1, ...what });

const [hero, wife, business] = [1000, 2018, 1];
const failed = '使用道具失败';

/** Stands for a page that is open. */
const hears = <Body>(notice: Notice<Body>, page: string): (() => void) =>
  listen(notice, (body) => void seen.push(typeof body === 'string' ? `${page}: ${body}` : page));

/** On whom or what an item is used. */
function targetOf(does: Use | undefined): number | undefined {
  if (does?.does === 'improve') return does.who === 'hero' ? hero : wife;
  return does?.does === 'restore' ? business : undefined;
}

const restored: { readonly [What in Extract<Use, { does: 'restore' }>['what']]: string } = {
  affair: 'affairs: 处理政务次数 +1',
  assetRun: 'steward: 征收次数 +1',
  yamenDispatch: 'YamunFightStartUI',
  childVigour: '恢复成功',
  heroFight: '恢复成功',
  banquetVisit: '恢复成功',
  // Their pages show by themselves that there is more again.
  visitStamina: '',
  summonEnergy: '',
};

/** What the player sees when an item has worked. */
function seenAfter(use: Use): string | RegExp {
  switch (use.does) {
    case 'give':
      return /^\+\d+(,\+\d+)*$/;
    case 'improve':
      return { hero: 'picker', wife: 'presents', anyHero: 'AwardRandUI', anyWife: 'AwardRandUI' }[use.who];
    case 'restore':
      return restored[use.what];
    case 'hunt':
      return '-YamunChallengeDialog,-YamunInfoDialog,YamunFightStartUI';
    case 'rename':
      return '';
  }
}

test('every item either works and says so in the right place, or is refused and stays', () => {
  game.world.happen(() => addWife(game.player, wife));
  const pages = [
    hears(PropGuestSelectDialogMediator.SHOW_GUEST_AWARD_TWEEN, 'picker'),
    hears(WivesCommand.SHOW_WIFE_AWARD_TWEEN, 'presents'),
    hears(StewardUIMediator.SHOW_STEWARD_AWARD_TWEEN, 'steward'),
    hears(PublicFunUIMediator.SHOW_AFFAIR_AWARD_TWEEN, 'affairs'),
  ];
  for (const name of Object.keys(items) as ItemName[]) {
    const [id, does] = [itemID(name), uses[name]];
    give(id);
    const before = held(id);
    seen.length = 0;
    use({ itemID: id, targetID: targetOf(does), params: ['苏东'] });
    if (held(id) === before) {
      expect(seen, name).toEqual([failed]);
      if (!does) continue;
      // Whoever keeps nothing to restore yet refuses; what follows when he does is known already.
      expect(['restore', 'hunt'], name).toContain(does.does);
      seen.length = 0;
      sendNotification(PropCommand.PROP_USE_ITEM_STATUS, { code: Code.SUCCESS } as Status);
    }
    const wanted = seenAfter(does!);
    if (typeof wanted === 'string') expect(seen.join(), name).toBe(wanted);
    else expect(seen.join(), name).toMatch(wanted);
  }
  for (const stop of pages) stop();
}, 60_000);

test('every robe that grants a title can be put on and taken off, and every recipe can be merged', () => {
  const props = retrieveProxy(PropProxy);
  const title = (): unknown => retrieveProxy(HomeProxy).data?.career?.titleID;
  const wear = (itemID: number, wear = true): void => sendNotification(PropCommand.PROP_HANDLE_CLOTH_REQ, { itemID, wear });
  for (const robe of outfits) {
    wear(robe.id);
    expect(title()).toBe(0);
    give(robe.id);
    expect(props.getClothItemByItemID(robe.id)?.have).toBe(true);
    wear(robe.id);
    expect([robe.honour, title()]).toEqual([robe.honour, robe.title ?? 0]);
    wear(robe.id, false);
    expect(title()).toBe(0);
  }
  for (const { id, needItems } of recipes) {
    for (const need of needItems) give(need.id, need.count);
    expect([id, props.canComposite(needItems)]).toEqual([id, true]);
    const before = props.countOf(id);
    sendNotification(PropCommand.PROP_COMPOSITE_ITEM_REQ, { itemID: id, num: 1 });
    expect([id, props.countOf(id)]).toEqual([id, before + 1]);
  }
});

test('nothing is spent twice, however fast the player taps and whenever the connection breaks', () => {
  const note = itemID('银票');
  give(note, 9);
  const tapTwice = (): void => [1, 2].forEach(() => use({ itemID: note }));
  const gains = (): readonly string[] => seen.filter((text) => text.startsWith('+'));
  const reconnect = (): void => {
    vi.advanceTimersByTime(1000);
    line().happen('open');
  };
  game.way.isSlow = true;
  tapTwice();
  game.way.arrive();
  expect([held(note), gains()]).toEqual([8, ['+100000']]);

  // The answer is lost; what it cost is known with the next login.
  use({ itemID: note });
  line().happen('close');
  tapTwice();
  game.way.isSlow = false;
  reconnect();
  expect([held(note), retrieveProxy(PropProxy).countOf(note)]).toEqual([7, 7]);

  // Asked for while there was no connection.
  line().happen('close');
  tapTwice();
  reconnect();
  expect([held(note), gains()]).toEqual([6, ['+100000', '+100000']]);
  use({ itemID: note });
  expect(held(note)).toBe(5);
});
