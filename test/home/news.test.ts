import { expect, test, vi } from 'vitest';
import { promotionItems } from '../../content/config/heroStatus.ts';
import { itemID } from '../../content/config/items/all.ts';
import { mainDuties } from '../../content/config/mainTask.ts';
import { meritFor } from '../../content/config/pace.ts';
import { Gift, Propose, ProposePresent, Sex } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { MainTaskCommand } from '../../src/home/MainTaskCommand.ts';
import { ChildTakeExamUI } from '../../src/household/children/ChildTakeExamUI.ts';
import { ChildrenCommand } from '../../src/household/ChildrenCommand.ts';
import { MatchmakerCommand } from '../../src/household/MatchmakerCommand.ts';
import { SearchCommand } from '../../src/household/SearchCommand.ts';
import { WivesCommand } from '../../src/household/WivesCommand.ts';
import { GiftCommand } from '../../src/items/GiftCommand.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { DAY } from '../../world/calendar.ts';
import { deeds } from '../../world/deeds.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { bringUp } from '../../world/features/household/children.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { receive, resources } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { characters } from '../../world/people/people.ts';
import type { Player } from '../../world/Player.ts';
import { type Played, played } from '../played.ts';
import { later, view } from '../screen.ts';

const [wife, hero] = [2018, 1000];
const taskWithHero = Object.values(mainDuties).findIndex(({ unlockHeroID }) => unlockHeroID) + 1;

/** The pages that tell the player news, and how he closes each. */
const tellers = {
  ADD_LAVEL_SUCCESS: () => sendNotification(SceneCommand.CLOSE_ADD_LAVEL_SUCCESS),
  STORY: () => sendNotification(SceneCommand.CLOSE_STORY),
  GUEST_PROMOTE_RESULT_DIALOG: () => sendNotification(SceneCommand.CLOSE_GUEST_PROMOTE_RESULT_DIALOG),
  WIVES_UNLOCK: () => sendNotification(SceneCommand.CLOSE_WIVES_UNLOCK),
  CHILDREN_BORN: () => sendNotification(SceneCommand.CLOSE_CHILDREN_BORN),
  CHILD_TAKE_EXAM: () => view(ChildTakeExamUI).blackView.touch(),
  MARRIAGE_SUCCESS: () => sendNotification(SceneCommand.CLOSE_MARRIAGE_SUCCESS),
} as const;
type Teller = keyof typeof tellers;

/** Closes the news that the player is told in his mansion, one after the other, and returns which it was. */
async function hear(): Promise<string[]> {
  const told: string[] = [];
  for (;;) {
    // After midnight the gift for the new day comes first, and lies over everything else.
    sendNotification(SceneCommand.CLOSE_ZOZUZ_GIFT_DIALOG);
    await later(1000);
    const open = (Object.keys(tellers) as Teller[]).filter((page) => view(AppContainer).view(pages[page] as PageEntry)?.isShown);
    if (!open.length) return told;
    told.push(open.join(' and '));
    for (const page of open) tellers[page]();
  }
}

/** Gives the player a wife and a son, who has passed his examination with a degree or, with degree 0, still waits for it. */
function found(player: Player, degree: number): void {
  addWife(player, wife);
  receive(player, { id: resources.gold, count: 1000 });
  bringUp(player, wife, Sex.MALE, degree);
}

interface Event {
  readonly prepare: (player: Player) => unknown;
  readonly happen: (game: Played) => void;
  readonly told: readonly Teller[];
}

const events: Readonly<Record<string, Event>> = {
  'a promotion, and its hero': {
    prepare: (player) => receive(player, { id: itemID('政绩'), count: meritFor(2) }),
    happen: () => sendNotification(HomeCommand.HOME_HANDLE_UPDATE_CAREER_REQ),
    told: ['ADD_LAVEL_SUCCESS', 'STORY'],
  },
  'a hero who joins with a task': {
    prepare: (player) => {
      player.facts['mainTask'] = { id: taskWithHero };
      deeds(player).stageWin = mainDuties[taskWithHero]!.target;
    },
    happen: () => sendNotification(MainTaskCommand.GET_REWARDS_REQ),
    told: ['STORY'],
  },
  'a hero who comes with the first recharge': {
    prepare: (player) => paid(player, 1),
    happen: () => sendNotification(GiftCommand.GIFT_GET_REQ, Gift.ID.FIRST_CHARGE),
    told: ['STORY'],
  },
  "a hero's promotion": {
    prepare: (player) => {
      Object.assign(heroes(player)[hero]!, { level: 100 });
      receive(player, ...promotionItems[1]!.map((id) => ({ id, count: 1 })));
    },
    happen: () => sendNotification(GuestCommand.GUEST_PROMOTE_HERO_REQ, { heroID: hero }),
    told: ['GUEST_PROMOTE_RESULT_DIALOG'],
  },
  'a wife who was met in town': {
    prepare: () => vi.spyOn(Math, 'random').mockReturnValue(0.2),
    happen: () => sendNotification(SearchCommand.SEARCH_VISIT),
    told: ['WIVES_UNLOCK'],
  },
  'a birth': {
    prepare: (player) => {
      found(player, 1);
      vi.spyOn(Math, 'random').mockReturnValue(0);
    },
    happen: () => sendNotification(WivesCommand.WIVES_PLAY_GIRL, { girlID: wife }),
    told: ['CHILDREN_BORN'],
  },
  'an examination': {
    prepare: (player) => found(player, 0),
    happen: () => sendNotification(ChildrenCommand.CHILD_TAKE_EXAM_REQ, { childID: 1 }),
    told: ['CHILD_TAKE_EXAM'],
  },
  'a wedding to which another house has agreed': {
    prepare: (player) => found(player, 2),
    happen: (game) => {
      const proposal = { childID: 1, type: Propose.Type.USER, userNum: characters[0]!.num, present: ProposePresent.Type.GOLD };
      sendNotification(MatchmakerCommand.MATCHMAKER_PROPOSE_REQ, proposal);
      game.wait(DAY);
      sendNotification(MatchmakerCommand.MATCHMAKER_CONFIRM_NEW_MARRIAGE_REQ);
    },
    told: ['MARRIAGE_SUCCESS'],
  },
};

const ends = {
  'is lost': (game: Played) => game.lose(),
  'comes when nobody waits for it any more': (game: Played) => Promise.resolve(game.way.arrive()),
};

test.each(
  Object.entries(events).flatMap(([what, event]) => Object.entries(ends).map(([how, end]) => [what, how, event, end] as const)),
)('%s: the player hears of it once when the answer %s', async (_what, _how, { prepare, happen, told }, end) => {
  const game = await played(prepare);
  game.way.isSlow = true;
  happen(game);
  await end(game);
  expect(await hear()).toEqual(told);
  await game.lose();
  expect(await hear()).toEqual([]);
});

test('whoever has missed two things hears of one after the other', async () => {
  const game = await played((player) => {
    found(player, 0);
    vi.spyOn(Math, 'random').mockReturnValue(0.2);
  });
  game.way.isSlow = true;
  sendNotification(SearchCommand.SEARCH_VISIT);
  sendNotification(ChildrenCommand.CHILD_TAKE_EXAM_REQ, { childID: 1 });
  await game.lose();
  expect(await hear()).toEqual(['WIVES_UNLOCK', 'CHILD_TAKE_EXAM']);
});
