import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { type ItemName, items, itemID } from '../../content/config/items/all.ts';
import { uses } from '../../content/config/itemUse.ts';
import { outfits } from '../../content/config/outfits.ts';
import { recipes } from '../../content/config/recipe.ts';
import { Code, type Status } from '../../content/proto/messages.ts';
import { UnionCommand } from '../../src/alliance/UnionCommand.ts';
import { FightGuestSelectDialogMediator } from '../../src/campaign/boss/FightGuestSelectDialogMediator.ts';
import { RestaurantCommand } from '../../src/gatherings/RestaurantCommand.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { StewardUIMediator } from '../../src/home/steward/StewardUIMediator.ts';
import { PublicFunUIMediator } from '../../src/home/affairs/PublicFunUIMediator.ts';
import { ChildrenCommand } from '../../src/household/ChildrenCommand.ts';
import { ChildrenUIMediator } from '../../src/household/children/ChildrenUIMediator.ts';
import { SearchCommand } from '../../src/household/SearchCommand.ts';
import { AwardUIMediator } from '../../src/household/wives/AwardUIMediator.ts';
import { WivesCommand } from '../../src/household/WivesCommand.ts';
import { isFailure, type ItemUseOutcome } from '../../src/items/ItemUseOutcome.ts';
import { type ItemUse, PropCommand } from '../../src/items/PropCommand.ts';
import { PropGuestSelectDialogMediator } from '../../src/items/bag/PropGuestSelectDialogMediator.ts';
import { PropProxy } from '../../src/items/PropProxy.ts';
import { PropUIMediator } from '../../src/items/bag/PropUIMediator.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { ChangeNameDialogUIMediator } from '../../src/ui/common/dialogs/ChangeNameDialogUIMediator.ts';
import { maybeBear } from '../../world/features/household/children.ts';
import { count } from '../../world/features/items/purse.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { hasStruck } from '../../world/weary.ts';
import { pages as seen } from '../net/court.ts';
import { line } from '../net/Line.ts';
import { type Played, unseen } from '../played.ts';

let game: Played;
beforeEach(async () => {
  game = await unseen();
  openPages();
  seen.length = 0;
});

const held = (id: number): number => count(game.player, id);
const use = (what: Partial<ItemUse> & { readonly itemID: number }): void =>
  sendNotification(PropCommand.PROP_USE_ITEM_REQ, { count: 1, ...what });

const [hero, wife, business, child] = [1000, 2018, 1, 1];
const failed = '使用道具失败';

/** Listens in place of the pages that show outcomes. It notes the words that each gets, or that it gets a list of gains. */
function openPages(): void {
  const pages = {
    bag: PropUIMediator.SHOW_PROP_AWARD_TWEEN,
    picker: PropGuestSelectDialogMediator.SHOW_GUEST_AWARD_TWEEN,
    presents: AwardUIMediator.SHOW_WIFE_AWARD_TWEEN,
    steward: StewardUIMediator.SHOW_STEWARD_AWARD_TWEEN,
    affairs: PublicFunUIMediator.SHOW_AFFAIR_AWARD_TWEEN,
    nursery: ChildrenUIMediator.SHOW_CHILDREN_AWARD_TWEEN,
    boss: FightGuestSelectDialogMediator.RECOVER_STATUS,
    alliance: UnionCommand.RECOVER_STATUS,
    banquets: RestaurantCommand.RECOVER_STATUS,
  };
  const told = (outcome: ItemUseOutcome): string => (isFailure(outcome) ? outcome.message : outcome.replace(/^\[\{.+/, 'gains'));
  const stops = [
    ...Object.entries(pages).map(([page, notice]) => listen(notice, (outcome) => seen.push(`${page}: ${told(outcome)}`))),
    listen(ChangeNameDialogUIMediator.HANDLE_USE_ITEM_STATUS, ({ code }) => seen.push(`name: ${code}`)),
    listen(PropUIMediator.NO_GIRL_STATUS, () => seen.push('bag: no wife')),
  ];
  onTestFinished(() => stops.forEach((stop) => stop()));
}

function seenAfter(what: Parameters<typeof use>[0]): string {
  seen.length = 0;
  use(what);
  return seen.join();
}

/** What the player sees after a successful use, and what the item is used with. */
type Try = readonly [seen: string, more?: Partial<ItemUse>];

/** Items for one feature. Nothing is said after pills for visits and summons, because the pages show the new numbers. */
const special: Partial<Record<ItemName, Try>> = {
  政务令: ['affairs: 处理政务次数 +3', { count: 3 }],
  征收令: ['steward: 征收次数 +2', { count: 2, targetID: business }],
  活力丹: ['nursery: 恢复成功', { targetID: child }],
  出战令: ['boss: 恢复成功', { targetID: hero, params: ['stage'] }],
  宴会请柬: ['banquets: 恢复成功'],
  体力丹: [''],
  精力丹: [''],
  改名卡: [`name: ${Code.SUCCESS}`, { params: ['苏东'] }],
};
const improved = {
  hero: ['picker: gains', { targetID: hero }],
  wife: ['presents: gains', { targetID: wife }],
  anyHero: ['AwardRandUI'],
  anyWife: ['AwardRandUI'],
} satisfies Record<string, Try>;

function tryOf(name: ItemName): Try | undefined {
  const does = uses[name];
  if (does?.does === 'give') return ['bag: gains'];
  return does?.does === 'improve' ? improved[does.who] : special[name];
}

/** The world refuses these here, because they work only in a situation that their feature offers. */
const unserved: readonly ItemName[] = ['出使令', '追捕令'];

test('every item either works and says so in the right place, or is refused and stays', () => {
  game.world.happen(() => {
    addWife(game.player, wife);
    maybeBear(game.player, wife, 1);
    hasStruck(game.player, 'stage', hero);
  });
  // Uses up some energy first, because an item that restores it is refused while nothing is missing.
  sendNotification(SearchCommand.SEARCH_VISIT);
  sendNotification(WivesCommand.WIVES_RANDOM_PLAY_GIRL);
  sendNotification(ChildrenCommand.CHILDREN_SET_CHILD_NAME_REQ, { childID: child, name: '阿宝' });
  sendNotification(HomeCommand.HOME_HANDLE_TRAIN_CHILD_REQ, child);
  for (const name of Object.keys(items) as ItemName[]) {
    const [id, works] = [itemID(name), tryOf(name)];
    expect(!!works, name).toBe(name in uses && !unserved.includes(name));
    game.give(id, 3);
    const before = held(id);
    const told = seenAfter({ itemID: id, ...works?.[1] });
    expect(before - held(id), name).toBe(works ? (works[1]?.count ?? 1) : 0);
    if (works) expect(told, name).toBe(works[0]);
    else expect(told, name).toContain(failed);
  }
});

test.each<[ItemName, number, string, string[]?]>([
  ['出使令', Code.SUCCESS, 'YamunFightStartUI'],
  ['追捕令', Code.SUCCESS, '-YamunChallengeDialog,-YamunInfoDialog,YamunFightStartUI'],
  ['追捕令', Code.SERVER_ERR, failed],
  ['出战令', Code.SUCCESS, 'alliance: 恢复成功', ['union_dungeon']],
  ['出战令', Code.SUCCESS, '恢复成功', ['dungeon']],
  ['政务令', Code.ITEM_NO_ENOUGH, `affairs: ${failed}`],
  ['五仁月饼', Code.NO_GIRL, 'bag: no wife'],
])('%s, answered with %i: %s', (name, code, told, params) => {
  game.way.isSlow = true;
  use({ itemID: itemID(name), params });
  sendNotification(PropCommand.PROP_USE_ITEM_STATUS, { code } as Status);
  expect(seen.join()).toBe(told);
});

test('every robe that grants a title can be put on and taken off, and every recipe can be merged', () => {
  const props = retrieveProxy(PropProxy);
  const title = (): unknown => retrieveProxy(HomeProxy).data?.career?.titleID;
  const wear = (itemID: number, wear = true): void => sendNotification(PropCommand.PROP_HANDLE_CLOTH_REQ, { itemID, wear });
  for (const robe of outfits) {
    wear(robe.id);
    expect(title()).toBe(0);
    game.give(robe.id);
    expect(props.getClothItemByItemID(robe.id)?.have).toBe(true);
    wear(robe.id);
    expect([robe.honour, title()]).toEqual([robe.honour, robe.title ?? 0]);
    wear(robe.id, false);
    expect(title()).toBe(0);
  }
  for (const { id, needItems } of recipes) {
    for (const need of needItems) game.give(need.id, need.count);
    expect([id, props.canComposite(needItems)]).toEqual([id, true]);
    const before = props.getPropById(id).count;
    sendNotification(PropCommand.PROP_COMPOSITE_ITEM_REQ, { itemID: id, num: 1 });
    expect([id, props.getPropById(id).count]).toEqual([id, before + 1]);
  }
});

test('nothing is spent twice, however fast the player taps and whenever the connection breaks', () => {
  const note = itemID('银票');
  game.give(note, 9);
  const tapTwice = (): void => [1, 2].forEach(() => use({ itemID: note }));
  const gains = (): readonly string[] => seen.filter((text) => text === 'bag: gains');
  const reconnect = (): void => {
    vi.advanceTimersByTime(1000);
    line().happen('open');
  };
  game.way.isSlow = true;
  tapTwice();
  game.way.arrive();
  expect([held(note), gains()]).toEqual([8, ['bag: gains']]);

  // The answer is lost. The next login tells how many notes are left.
  use({ itemID: note });
  line().happen('close');
  tapTwice();
  game.way.isSlow = false;
  reconnect();
  expect([held(note), retrieveProxy(PropProxy).getPropById(note).count]).toEqual([7, 7]);

  // What is asked for without a connection is done once, as soon as there is one again.
  line().happen('close');
  tapTwice();
  reconnect();
  expect([held(note), gains()]).toEqual([6, ['bag: gains', 'bag: gains']]);
  use({ itemID: note });
  expect(held(note)).toBe(5);
});
