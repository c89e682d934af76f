import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { StorySection } from '../../content/story/page.ts';
import type { Home } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { sequel, type StoryRequest, StoryType } from '../../src/app/story.ts';
import { installViews } from '../../src/app/views.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { StoryUI } from '../../src/home/story/StoryUI.ts';
import { nodeOf, stage } from '../../src/kit/index.ts';
import { notice, registerCommand, registerProxy, sendNotification } from '../../src/mvc/index.ts';
import { later, press, shows, tap } from '../screen.ts';
import { serve } from '../ui/serve.ts';

const END = notice<string>('end');
let ended: string[] = [];

/** Opens a story and lets its first speaker come in. */
async function play(sections: readonly StorySection[], more: Partial<StoryRequest> = {}, name = 'story'): Promise<void> {
  const request = { type: StoryType.Story, arr: [{ bg: '', sections }], notifications: [sequel(END, name)], ...more } as const;
  sendNotification(SceneCommand.SHOW_STORY, request);
  await later(10);
}
const isTyping = (): boolean => !!stage.el.querySelector('.typed');
/** Taps to lead the story on. */
async function goOn(): Promise<void> {
  tap('【点击继续】');
  await later(10);
}

beforeAll(async () => {
  await serve(
    {
      hero_json: { 1000: { name: '康来', dialogs: [] }, 1003: { name: '鲍一衡', dialogs: ['下官来了。', '正好。'] } },
      npc_json: { 18: { name: '杨$&礼' } },
      girl_json: { 2018: { name: '秦照晚' } },
    },
    {},
    ['story'],
  );
  installViews({ StoryUI });
});
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  registerSceneCommand(stage.add(AppContainer));
  const home = new HomeProxy();
  home.data = { user: { avatarID: 5 }, career: { currentLevel: { level: 1 } } } as unknown as Home;
  registerProxy(home);
  ended = [];
  registerCommand(END, (name) => void ended.push(name));
});

test('a tap shows the rest of a text that is being typed, the next one leads on, and the last one ends the story', async () => {
  await play([
    { type: 'hero', id: 1000, pieces: ['小的_any_，见过大人。', '这句太急，听不见。'] },
    { type: 'role', pieces: ['免礼。'] },
  ]);
  expect([shows('康来'), shows('小的康来，见过大人。'), isTyping()]).toEqual([true, true, true]);
  await goOn();
  expect([shows('小的康来，见过大人。'), isTyping()]).toEqual([true, false]);
  await goOn();
  expect([shows('我'), shows('免礼。')]).toEqual([true, true]);
  await later(300);
  expect(isTyping()).toBe(false);
  await goOn();
  expect(ended).toEqual([]);
  await later(500);
  expect([ended, shows('免礼。')]).toEqual([['story'], false]);
});

test('whoever skips sees nothing more of the story, and ends it once', async () => {
  await play([{ type: '', pieces: ['灯花轻轻爆了一声。'] }]);
  press('跳过');
  press('跳过');
  await later(500);
  expect(ended).toEqual(['story']);
});

test('names of others stand in a text as they are written, each in its first place only', async () => {
  const section = { type: 'role', inner_npc: 18, inner_girl: 2018, pieces: ['_any_，_girl_在哪？_any_！'] } as const;
  await play([section], { type: StoryType.Guide });
  expect(shows('杨$&礼，秦照晚在哪？_any_！')).toBe(true);
});

test('heroes are stamped one after another before the player may go on', async () => {
  await play([{ type: 'heros', id: [1000, 1003], directShow: true, pieces: ['两位奇才。'] }]);
  await goOn();
  expect(shows('两位奇才。')).toBe(true);
  await later(1200);
  await goOn();
  await later(500);
  expect(ended).toEqual(['story']);
});

test('lines on black stand whole after one tap', async () => {
  await play([{ type: 'font', sound: true, pieces: ['大晏朝，承晖三年。', '又来了一个新人。'] }]);
  expect([shows('大晏朝，承晖三年。'), shows('又来了一个新人。'), shows('【点击继续】')]).toEqual([true, false, false]);
  nodeOf(stage.el.querySelector('.typed'))!.touch();
  await later(10);
  expect([shows('又来了一个新人。'), isTyping(), shows('【点击继续】')]).toEqual([true, false, true]);
});

test('a new hero offers his services; one who says nothing, or a story that is not there, holds nobody up', async () => {
  const greet = (params: number) =>
    play([], { type: StoryType.UnlockGuest, arr: undefined!, option: { res: 'hero_json', params } });
  await greet(1003);
  await goOn();
  expect(shows('正好。')).toBe(true);
  await goOn();
  await later(500);
  await greet(1000);
  await later(500);
  await play([], { arr: undefined!, option: { res: 'nowhere_json' } });
  await later(500);
  expect(ended).toHaveLength(3);
});

test('a story that comes while another is told is not told, but the tutorial waits for its turn', async () => {
  await play([{ type: '', pieces: ['一'] }], { type: StoryType.Level }, 'first');
  await play([{ type: '', pieces: ['二'] }], { type: StoryType.Level }, 'second');
  await play([{ type: '', pieces: ['三'] }], { type: StoryType.Guide }, 'third');
  await play([{ type: '', pieces: ['四'] }], { type: StoryType.Guide }, 'fourth');
  await goOn();
  await later(500);
  expect(shows('三')).toBe(true);
  await goOn();
  await later(500);
  await goOn();
  await later(500);
  expect(ended).toEqual(['first', 'third', 'fourth']);
});
