import { beforeEach, expect, test, vi } from 'vitest';
import { chapters } from '../../content/config/chapters.ts';
import { Action, Code } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { RankCommand } from '../../src/contests/RankCommand.ts';
import { Dialog } from '../../src/kit/index.ts';
import { listen, sendNotification } from '../../src/mvc/index.ts';
import { RankTable } from '../../src/ui/common/RankTable.ts';
import { campaign } from '../../world/features/campaign/campaign.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { peopleOf } from '../../world/people/people.ts';
import { untilDay } from '../activities/records.ts';
import { type Played, played } from '../played.ts';
import { sent } from '../net/Line.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';

let game: Played;
let strongest: string;

beforeEach(async () => {
  game = await played();
  strongest = peopleOf(game.player).toSorted((a, b) => b.power - a.power)[0]!.name;
});

const openRace = (name: string) => async () => {
  await enter(SceneCommand.SHOW_RANK_ACTIVITIES);
  press(name);
  await later();
  tap('冲榜榜单');
};
/** The dialogs with rankings, and how to open them. */
const dialogs = [
  ['the ranking of a race', openRace('银两消耗冲榜')],
  ['that of the alliances', openRace('联盟经验冲榜')],
  ["the dungeon's", () => enter(SceneCommand.SHOW_COPY_RANK_DIALOG)],
] as const;

test.for(dialogs)('%s opens at its top, and keeps the place of a reader who looks at a row', async ([, way]) => {
  game.wait(untilDay(game.world, 4));
  const read = async () => {
    game.way.delay = () => 200;
    await way();
    await later(1500);
    return view(RankTable);
  };
  const { scoreList: list } = await read();
  list.scroll = 250;
  list.cells.at(-1)!.btn.touch();
  await later(1000);
  game.wait(1);
  await later(1000);
  for (const dialog of views(Dialog).reverse()) {
    expect(list.scroll).toBe(250);
    await dialog.close(false);
  }
  expect((await read()).scoreList.scroll).toBe(0);
});

async function open(): Promise<void> {
  sendNotification(SceneCommand.SHOW_LOCAL_RANKING);
  await later();
}

test('each tab shows its own ranking, and where the player stands in it', async () => {
  const place = `138.${chapters[138]!.title}（三）`;
  Object.assign(campaign(game.player), { chapter: 138, section: 3 });
  await open();
  expect([shows(strongest), shows('未上榜')]).toEqual([true, true]);
  tap('关卡榜');
  expect([shows(place), shows('未上榜')]).toEqual([true, false]);
  tap('亲密榜');
  expect([shows('亲密度'), shows(place)]).toEqual([true, false]);
});

test('a name leads to the card of its player', async () => {
  const cards = vi.fn<(card: object) => void>();
  listen(SceneCommand.SHOW_OTHER_USER_INFO, cards);
  await open();
  tap(strongest);
  expect(cards).toHaveBeenCalledWith({ userInfo: expect.objectContaining({ name: strongest }) });
});

test('an open card stays that of its player when somebody has overtaken him', async () => {
  await open();
  tap(strongest);
  await later();
  const number = texts().find((text) => text.startsWith('编号'))!;
  for (const force of [1e9, 2e9]) {
    game.happen((player) => (Object.values(heroes(player))[0]!.pills.force = force));
    await later(1000);
  }
  expect([shows('新来'), shows(number)]).toEqual([true, true]);
});

test('a worship is sent once; its leader says a word, then hands over the gold, then goes', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  await open();
  const before = count(game.player, resources.gold);
  game.way.isSlow = true;
  tap('膜拜');
  tap('膜拜');
  expect(sent(Action.WORSHIP)).toBe(1);
  game.way.isSlow = false;
  game.way.arrive();
  expect([shows('膜拜'), count(game.player, resources.gold)]).toEqual([false, before + 20]);
  await later(800);
  // A tap doesn't interrupt the speech.
  tap(strongest, -1);
  expect(shows('+20')).toBe(false);
  await later(3000);
  expect(shows('你我同朝为官，还需同心共济')).toBe(true);
  // A double tap shows the reward, and doesn't close the page.
  for (let i = 0; i < 2; i++) tap(strongest, -1);
  expect(shows('+20')).toBe(true);
  await later(400);
  tap(strongest, -1);
  expect(shows('你我同朝为官，还需同心共济')).toBe(false);
  await later(400);
  // The player can still worship the leaders of the other lists.
  tap('亲密榜');
  expect(shows('膜拜')).toBe(true);
});

test('the thanks belong to the list that was worshipped, whichever shows when the answer comes', async () => {
  await open();
  game.way.isSlow = true;
  tap('膜拜');
  tap('关卡榜');
  game.way.isSlow = false;
  game.way.arrive();
  expect(shows('膜拜')).toBe(true);
  await later(800);
  expect(shows(strongest)).toBe(true);
});

test('a refused worship leaves the button', async () => {
  await open();
  sendNotification(RankCommand.HANDLE_WORSHIP_STATUS, { code: Code.HAS_WORSHIPED, desc: '', action: Action.WORSHIP });
  expect(shows('膜拜')).toBe(true);
});

test('lists that get lost come after the next login, and so does the mark of a worship whose answer got lost', async () => {
  game.way.isSlow = true;
  await open();
  await game.lose();
  expect([shows(strongest), shows('膜拜')]).toEqual([true, true]);
  game.way.isSlow = true;
  tap('膜拜');
  await game.lose();
  await later();
  expect([shows(strongest), shows('膜拜')]).toEqual([true, false]);
});
