// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { Code, Region, Response } from '../../content/proto/messages.ts';
import { campaign } from '../../world/features/campaign/campaign.ts';
import { count, resources } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { newcomer, wait } from '../world/newcomer.ts';

const lists = { region: Region.LOCAL, rankID: 'power', all: true };

test('the rankings come in the order of their tabs, each by its own score', () => {
  const client = newcomer();
  Object.assign(campaign(client.player), { chapter: 139, section: 5 });
  client.ask(45, lists);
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

test('each list is worshipped once a day; heaven may add to the gold', () => {
  const client = newcomer();
  const worship = (rankID: string) => client.ask(46, { region: Region.LOCAL, rankID });
  // Miracles are for those who pay.
  client.world.happen(() => paid(client.player, 1));
  const before = count(client.player, resources.gold);
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const reward = { id: resources.gold, c: 20 };
  expect(worship('power').desc).toEqual({ Rewards: [reward] });
  luck.mockReturnValue(0);
  expect(worship('stage').desc).toEqual({ Rewards: [reward], Miracle: true });
  expect(count(client.player, resources.gold)).toBe(before + 140);
  expect([worship('power').code, worship('toString').code]).toEqual([Code.HAS_WORSHIPED, Code.INVALID_ID]);
  wait(client, 86_400);
  expect(worship('power').code).toBe(Code.SUCCESS);
});
