// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { lastChapter } from '../../content/config/chapters.ts';
import { bossHP, fightsPerSection } from '../../content/config/pace.ts';
import { Action, Code, Region, Response } from '../../content/proto/messages.ts';
import { campaign, marchTo } from '../../world/features/campaign/campaign.ts';
import { improveHero } from '../../world/features/heroes/heroes.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { newcomer, wait } from '../world/newcomer.ts';

const lists = { region: Region.LOCAL, rankID: 'power', all: true };

test('the rankings come in the order of their tabs, each by its own score', () => {
  const client = newcomer();
  Object.assign(campaign(client.player), { chapter: 139, section: 5 });
  client.ask(Action.GET_RANKING_LIST, lists);
  const { localLists = [] } = client.got(Response.RANK_DATA) ?? {};
  expect(localLists.map(({ id, myRank, users }) => [id, myRank, users.length])).toEqual([
    ['power', 0, 100],
    ['stage', 1, 100],
    ['intimacy', 0, 100],
  ]);
  expect(localLists[1]).toMatchObject({ myStageInfo: { chapterID: 139, sectionID: 5 } });
  expect(localLists[1]!.users[0]!.info!.name).toBe('新来');
  for (const { users } of localLists) {
    const scores = users.map(({ score }) => score!);
    expect(scores).toEqual(scores.toSorted((a, b) => b - a));
  }
});

test('whoever has won the last chapter stands first at the end of the campaign, also when he fights it once more', () => {
  const client = newcomer();
  wait(client, 365 * 86_400);
  client.world.happen(() => {
    marchTo(client.player, lastChapter, 5, fightsPerSection + 1);
    improveHero(client.player, 1000, '武力', bossHP(lastChapter));
  });
  client.ask(Action.START_STAGE_BOSS_FITHT, { heroID: 1000 });
  expect(client.got(Response.STAGE)).toMatchObject({ chapterID: lastChapter, sectionID: 1, fightID: 1 });
  client.ask(Action.GET_RANKING_LIST, lists);
  expect(client.got(Response.RANK_DATA)!.localLists[1]).toMatchObject({
    myRank: 1,
    myStageInfo: { chapterID: lastChapter, sectionID: 5 },
  });
});

test('each list is worshipped once a day; heaven may add to the gold', () => {
  const client = newcomer();
  const worship = (rankID: string) => client.ask(Action.WORSHIP, { region: Region.LOCAL, rankID });
  // With a VIP level a miracle can strike more often in a day.
  client.world.happen(() => paid(client.player, 1));
  const before = count(client.player, resources.gold);
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const reward = { id: resources.gold, c: 20 };
  expect(worship('power').desc).toEqual({ Rewards: [reward], Miracle: false });
  luck.mockReturnValue(0);
  expect(worship('stage').desc).toEqual({ Rewards: [reward], Miracle: true });
  expect(count(client.player, resources.gold)).toBe(before + 140);
  expect([worship('power').code, worship('toString').code]).toEqual([Code.HAS_WORSHIPED, Code.INVALID_ID]);
  wait(client, 86_400);
  expect(worship('power').code).toBe(Code.SUCCESS);
});
