import { beforeEach, expect, test } from 'vitest';
import { outfits } from '../../content/config/outfits.ts';
import { itemID } from '../../content/config/items/all.ts';
import { Child, type Proposal, Sex } from '../../content/proto/messages.ts';
import { ActivityProxy } from '../../src/activities/ActivityProxy.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, type PageKey, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { MatchmakerProxy } from '../../src/household/MatchmakerProxy.ts';
import { type Box, Panel } from '../../src/kit/index.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { bringUp } from '../../world/features/household/children.ts';
import { addOutfit } from '../../world/features/items/wardrobe.ts';
import { type Played, played } from '../played.ts';
import { enter, later, tap, view } from '../screen.ts';
import { newcomer } from '../world/newcomer.ts';
import { enrich } from './grandee.ts';

let game: Played;
beforeEach(async () => void (game = await played(enrich)));

const show = (key: PageKey, body?: unknown) => enter(SceneCommand[`SHOW_${key}`] as Notice<unknown>, body);
const panelsIn = (node: Box): Panel[] => [...(node instanceof Panel ? [node] : []), ...node.children.flatMap(panelsIn)];
const longest = (key: PageKey): Panel =>
  panelsIn(view(AppContainer).view(pages[key] as PageEntry)!).toSorted((a, b) => b.maxScroll - a.maxScroll)[0]!;

/** Pages that show one of several subjects, such as a hero. Each function opens one for the first or the second of two subjects. */
const pagesFor: { readonly [Key in PageKey]?: (which: 0 | 1) => Promise<unknown> } = {
  FIGHT_GUEST_SELECT_DIALOG: () => show('FIGHT_GUEST_SELECT_DIALOG'),
  COPY_GUEST_CHOICE_DIALOG: () => show('COPY_GUEST_CHOICE_DIALOG'),
  ALLIANCE_COPY_GUEST_SELECT_DIALOG: () => show('ALLIANCE_COPY_GUEST_SELECT_DIALOG'),
  PROP_GUEST_SELECT_DIALOG: (which) => show('PROP_GUEST_SELECT_DIALOG', itemID(which ? '书籍经验包' : '技能经验包')),
  GUEST_INFO(which) {
    sendNotification(GuestCommand.SELECTED_INFO, which ? 1021 : 1004);
    return show('GUEST_INFO');
  },
  MARRIAGE_CHOSE_CHILD(which) {
    game.happen((player) => {
      for (let i = 0; i < 9; i++) bringUp(player, 2018, Sex.MALE, Child.Status.ZY);
    });
    const suitor = { sex: Sex.FEMALE, status: Child.Status.ZY } as Proposal;
    retrieveProxy(MatchmakerProxy).data!.userProposals = [0, 1].map((id) => ({ ...suitor, id }));
    return show('MARRIAGE_CHOSE_CHILD', which);
  },
  TIME_LIMIT_REWARD_ITEM_DIALOG(which) {
    const targets = retrieveProxy(ActivityProxy).timeActivityData;
    for (const { targets: steps } of targets) for (const step of steps) step.gotten = true;
    return show('TIME_LIMIT_REWARD_ITEM_DIALOG', targets[which]!.id);
  },
  OTHER_USER_INFO(which) {
    const { player } = which ? newcomer('邻居', game.world) : game;
    game.world.happen(() => outfits.forEach(({ id }) => addOutfit(player, id, 1)));
    return show('OTHER_USER_INFO', { userInfo: { serverID: player.server, userNum: player.num } });
  },
};

test.each(Object.entries(pagesFor))('%s begins at its beginning for somebody else, or another matter', async (page, open) => {
  const key = page as PageKey;
  await open(0);
  const panel = longest(key);
  panel.scroll = Infinity;
  expect(panel.scroll).toBeGreaterThan(0);
  await enter(SceneCommand[`CLOSE_${key}`] as Notice<unknown>, undefined);
  await open(1);
  expect([panel.maxScroll > 0, panel.scroll]).toEqual([true, 0]);
});

test('turned about, the children who fit a proposal begin with the first again', async () => {
  await pagesFor.MARRIAGE_CHOSE_CHILD!(0);
  const panel = longest('MARRIAGE_CHOSE_CHILD');
  panel.scroll = Infinity;
  tap('属性升序');
  await later();
  expect(panel.scroll).toBe(0);
});
