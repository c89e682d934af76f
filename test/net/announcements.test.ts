import { beforeEach, expect, test, vi } from 'vitest';
import { tutorial } from '../../src/app/tutorial.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { GameProxy } from '../../src/net/GameProxy.ts';
import { answers, bodies, endStory, open, pages } from './court.ts';

beforeEach(open);

test('notices open once in a login, when the tutorial leaves the player time', async () => {
  const game = retrieveProxy(GameProxy);
  const leads = vi.spyOn(tutorial, 'isLeading').mockReturnValue(false);
  await game.getNotice();
  expect(pages).toEqual([]);
  answers['/notice'] = { code: 0, data: [{ tag: '开服', title: '', content: '' }] };
  leads.mockReturnValue(true);
  await game.getNotice();
  expect(pages).toEqual([]);
  leads.mockReturnValue(false);
  sendNotification(GameCommand.SHOW_NOTICE);
  await game.getNotice();
  expect(pages).toEqual(['NoticeDialog']);
});

test('a new hero is announced once, after his greeting or at once', () => {
  sendNotification(GameCommand.UNLOCK_GUEST);
  sendNotification(GameCommand.UNLOCK_GUEST_ID, 1003);
  sendNotification(GameCommand.UNLOCK_GUEST);
  expect(bodies['StoryUI']).toMatchObject({ option: { res: 'hero_json', params: 1003 } });
  endStory();
  sendNotification(GameCommand.UNLOCK_GUEST, { showUnlock: true });
  expect(pages.splice(0)).toEqual(['StoryUI', 'GuestUnlockUI']);
  sendNotification(GameCommand.UNLOCK_GUEST_ID, 1019);
  sendNotification(GameCommand.UNLOCK_GUEST, { showUnlock: true });
  expect([pages, bodies['GuestUnlockUI']]).toMatchObject([['GuestUnlockUI'], { id: 1019 }]);
});
