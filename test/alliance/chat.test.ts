import { beforeEach, expect, test, vi } from 'vitest';
import { Action, Channel, type Draft, Response, type Sentence, Sex, type UserInfo } from '../../content/proto/messages.ts';
import { ChatProxy } from '../../src/alliance/ChatProxy.ts';
import { ChatCommand } from '../../src/alliance/ChatCommand.ts';
import { ChatRow } from '../../src/alliance/chat/ChatRow.ts';
import { ChatUI } from '../../src/alliance/chat/ChatUI.ts';
import { EmoticonUI } from '../../src/alliance/chat/EmoticonUI.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { type Box, nodeOf, Panel, stage, TextInput } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { career } from '../../world/features/home/career.ts';
import { type Played, played } from '../played.ts';
import { line, sent } from '../net/Line.ts';
import { later, press, shows, tap, view, views } from '../screen.ts';
import { newcomer } from '../world/newcomer.ts';

const { LOCAL, UNION } = Channel.ID;
let game: Played;

const said = (id: number, text: string, more: Draft<Sentence> = {}): Draft<Sentence> => ({
  id,
  channelId: LOCAL,
  text,
  time: 1_700_000_000 + id,
  user: { userNum: '900', serverID: 'court3', name: '话多', sex: Sex.MALE } as Draft<Sentence>['user'],
  ...more,
});
const hear = (sentence: Draft<Sentence>): void => line().push(Response.SENTENCE, 'Sentence', sentence);
const chat = (): ChatProxy => retrieveProxy(ChatProxy);
const texts = (channel: Channel.ID): (string | null)[] =>
  chat()
    .getArr(channel)
    .map(({ text }) => text);

const find = <T extends Box>(type: new () => T): T =>
  Array.from(stage.el.querySelectorAll('.box:not(.hidden)'), (el) => nodeOf(el)!).find(
    (node): node is T => node instanceof type,
  )!;
const input = (): TextInput => find(TextInput);
const type = (text: string): void => {
  input().text = text;
  input().el.dispatchEvent(new InputEvent('input'));
};

beforeEach(async () => {
  localStorage.clear();
  // With these numbers simulated players speak in both channels by turns.
  let turns = 0;
  vi.spyOn(Math, 'random').mockImplementation(() => (turns++ % 2 ? 0.2 : 0.7));
  game = await played();
});

async function openChat(body?: { alliance: true }): Promise<void> {
  sendNotification(SceneCommand.SHOW_CHAT, body);
  await later();
}

test('whoever has neither rank nor VIP is told why he may not speak; others speak, wait, and speak again', async () => {
  await openChat();
  type('你好');
  tap('发送');
  await later(0);
  expect([shows('你好'), sent(Action.SEND_SENTENCE), stage.el.textContent.includes('才能发言')]).toEqual([false, 0, true]);

  game.world.happen(() => (career(game.player).rank = 4));
  for (const [text, refusal] of [
    ['   ', '请输入聊天内容'],
    ['长'.repeat(61), '聊天内容过长'],
  ] as const) {
    type('');
    input().text = text;
    tap('发送');
    expect([shows(refusal), sent(Action.SEND_SENTENCE)]).toEqual([true, 0]);
  }

  game.way.isSlow = true;
  type(' <b>各位好</b> ');
  for (let i = 0; i < 3; i++) tap('发送');
  game.way.arrive();
  expect([sent(Action.SEND_SENTENCE), shows('<b>各位好</b>'), input().text, shows('5s')]).toEqual([1, true, '', true]);
  type('还有');
  await later(3000);
  tap('2s');
  expect([sent(Action.SEND_SENTENCE), shows('发言频率过快，请稍等片刻~')]).toEqual([1, true]);
  await later(2000);

  // The connection breaks before the answer comes. The button mustn't go on waiting for it.
  tap('发送');
  await game.lose();
  await later(5000);
  type('又来了');
  tap('发送');
  game.way.arrive();
  expect([sent(Action.SEND_SENTENCE), shows('又来了')]).toEqual([3, true]);
});

test('older lines come on top when the list is pulled, once, and new ones then leave the reader in peace', async () => {
  await openChat();
  const panel = views(Panel).find((each) => each.onDragged)!;
  const newest = chat().getArr(LOCAL).length;
  const pull = (way: number): void => {
    panel.touch('press');
    panel.onDragged!(way);
  };
  pull(100);
  expect([sent(Action.GET_CHANNEL_HISTORY), panel.scroll === panel.maxScroll]).toEqual([1, true]);
  panel.scroll = 0;
  const first = chat().getArr(LOCAL)[0]!;
  const before = panel.maxScroll;
  game.way.isSlow = true;
  pull(15);
  for (let i = 0; i < 3; i++) pull(30);
  expect([sent(Action.GET_CHANNEL_HISTORY), shows('数据加载中...')]).toEqual([2, true]);
  game.way.arrive();
  expect([chat().getArr(LOCAL)[10], chat().getArr(LOCAL).length, shows('数据加载中...')]).toEqual([first, newest + 10, false]);
  const place = panel.scroll;
  expect(place).toBe(panel.maxScroll - before);
  hear(said(9001, '新话'));
  expect([panel.scroll, panel.maxScroll > before, texts(LOCAL).at(-1)]).toEqual([place, true, '新话']);

  // The list also stays in place if the player has only scrolled back. At its end it follows each new line.
  for (const [way, isFollowed] of [
    [500, false],
    [0, true],
  ] as const) {
    panel.scroll = panel.maxScroll - way;
    hear(said(9002 + way, '又一句'));
    expect(panel.scroll === panel.maxScroll).toBe(isFollowed);
  }
});

test('a lost line leaves whoever reads older lines with them', async () => {
  await openChat();
  const panel = views(Panel).find((each) => each.onDragged)!;
  panel.scroll = 0;
  panel.touch('press');
  panel.onDragged!(100);
  panel.scroll = 100;
  const before = texts(LOCAL);
  const neighbour = newcomer('乙', game.world);
  game.world.happen(() => (career(neighbour.player).rank = 4));
  game.world.cut(game.player);
  neighbour.ask(Action.SEND_SENTENCE, { channelId: LOCAL, text: '人呢' });
  await game.lose();
  expect([panel.scroll, texts(LOCAL)]).toEqual([100, [...before, '人呢']]);

  // After a day the latest lines don't follow the held ones, so those are dropped.
  game.world.cut(game.player);
  game.wait(86_400);
  await game.lose();
  expect(texts(LOCAL)).toHaveLength(20);
});

test('whoever comes after a long evening finds its latest lines, not hundreds of rows', async () => {
  await openChat();
  sendNotification(SceneCommand.CLOSE_CHAT);
  for (let id = 9001; id <= 9300; id++) hear(said(id, `第${id}句`));
  game.way.isSlow = true;
  await openChat();
  expect([views(ChatRow).length, shows('第9300句'), shows('第9200句')]).toEqual([100, true, false]);

  // A silenced player's lines don't count among these hundred.
  const flooder = { userNum: '901', serverID: 'court3', name: '卖号的', sex: Sex.MALE } as Draft<Sentence>['user'];
  sendNotification(ChatCommand.SHIELD_SOMEONE, flooder as UserInfo);
  for (let id = 9301; id <= 9410; id++) hear(said(id, '卖号', { user: flooder }));
  await openChat();
  expect([views(ChatRow).length, shows('第9300句'), shows('卖号')]).toEqual([100, true, false]);
});

test('somebody who was silenced is heard no more, also after a new start, until he is forgiven', async () => {
  await openChat();
  expect(shows('屏蔽')).toBe(false);
  hear(said(9001, '买卖元宝'));
  const [{ user }] = chat().getArr(LOCAL).slice(-1) as [Sentence];
  for (let i = 0; i < 2; i++) sendNotification(ChatCommand.SHIELD_SOMEONE, user!);
  hear(said(9002, '还卖'));
  expect([shows('买卖元宝'), shows('还卖'), shows('屏蔽'), chat().getShieldData().length]).toEqual([false, false, true, 1]);
  await game.lose();
  hear(said(9003, '又卖'));
  expect(shows('又卖')).toBe(false);

  tap('屏蔽');
  expect([shows('话多'), shows('发送')]).toEqual([true, false]);
  tap('取消屏蔽');
  expect(shows('又卖')).toBe(true);
  hear(said(9004, '我改了', { user: { ...user!, userNum: '901' } }));
  expect([shows('移除成功'), shows('屏蔽'), shows('发送'), shows('我改了')]).toEqual([true, false, true, true]);

  localStorage.setItem(
    'chat_shield_arr',
    '[null, 7, {"userNum": "1"}, {"userNum": "1", "serverID": "2", "userName": "三", "time": 4}, {"userNum": "5", "serverID": "2", "userName": "五", "time": 6}]',
  );
  await game.lose();
  const silenced = (): string[] =>
    chat()
      .getShieldData()
      .map(({ userName }) => userName);
  expect(silenced()).toEqual(['三', '五']);
  // The next row moves up under the finger. The second of two quick taps must not count for it.
  await openChat();
  tap('屏蔽');
  for (let i = 0; i < 2; i++) tap('取消屏蔽');
  expect(silenced()).toEqual(['五']);
});

test('no line is missing when somebody is forgiven while older lines are on their way, and his come back with them', async () => {
  const neighbours = ['乙', '丙'].map((name) => newcomer(name, game.world));
  game.world.happen(() => neighbours.forEach(({ player }) => (career(player).rank = 4)));
  // The player logs in when the first neighbour has stopped talking.
  game.world.cut(game.player);
  for (let i = 0; i < 60; i++) {
    neighbours[i % 4 || i > 35 ? 1 : 0]!.ask(Action.SEND_SENTENCE, { channelId: LOCAL, text: `第${i}句` });
    game.wait(3);
  }
  await game.lose();
  const { rooms } = game.world.facts['chatRooms'] as { rooms: Record<string, Sentence[]> };
  const all = rooms[game.player.server]!;
  const ids = (lines: readonly Sentence[]) => lines.map(({ id }) => id);
  await openChat();
  const panel = views(Panel).find((each) => each.onDragged)!;
  const pull = async () => {
    panel.scroll = 0;
    panel.touch('press');
    panel.onDragged!(100);
    await later();
  };
  sendNotification(ChatCommand.SHIELD_SOMEONE, all.find(({ text }) => text === '第0句')!.user!);
  for (let i = 0; i < 3; i++) await pull();
  game.way.isSlow = true;
  await pull();
  tap('屏蔽');
  tap('取消屏蔽');
  game.way.arrive();
  game.way.isSlow = false;
  await later();
  for (let i = 0; i < 3; i++) {
    const held = ids(chat().getArr(LOCAL));
    expect(held).toEqual(ids(all).slice(-held.length));
    await pull();
  }
});

test('what was typed for the alliance is never said to the whole server', async () => {
  await openChat({ alliance: true });
  expect([chat().selectChannelId, shows('联盟聊天')]).toEqual([LOCAL, false]);
  const secret = said(1, '今晚攻城', { channelId: UNION });
  line().push(Response.CHANNEL_DATA, 'ChannelData', { unionHistory: { channelId: UNION, sentences: [secret] } });
  expect(shows('联盟聊天')).toBe(true);
  await openChat({ alliance: true });
  expect([chat().selectChannelId, shows('今晚攻城')]).toEqual([UNION, true]);
  type('寅时动手');
  sendNotification(ChatCommand.CLEAR_CHAT_UNION_DATA);
  expect([chat().selectChannelId, shows('联盟聊天'), shows('今晚攻城')]).toEqual([LOCAL, false, false]);
  expect([input().text, shows('0/60')]).toEqual(['', true]);

  // If the player is in another channel he stays there.
  tap('跨服聊天');
  sendNotification(ChatCommand.CLEAR_CHAT_UNION_DATA);
  expect(chat().selectChannelId).toBe(Channel.ID.CROSS);
});

test('emoticons are put behind the text, and sent from where they are picked', async () => {
  career(game.player).rank = 4;
  await game.lose();
  await openChat();
  type('哈');
  press('表情');
  const picker = find(EmoticonUI);
  picker.emoticonList.getCell(4)!.touch();
  picker.emoticonList.getCell(20)!.touch();
  expect([input().text, shows('9/60')]).toEqual(['哈#05##22#', true]);
  expect(picker.sendBox.stageArea).toEqual(find(ChatUI).sendBtn.stageArea);
  picker.sendBox.touch();
  expect([texts(LOCAL).at(-1), !!picker.parent]).toEqual(['哈#05##22#', true]);
  picker.btn.touch();
  expect(picker.parent).toBeUndefined();
});

test('typing stops where sending would refuse, also with signs that count twice', async () => {
  await openChat();
  const { textInput } = view(ChatUI);
  textInput.text = `😀😀${'好'.repeat(60)}`;
  textInput.el.dispatchEvent(new Event('input'));
  expect([textInput.text.length, shows('60/60')]).toEqual([60, true]);
});

test("a line of the alliance is kept though its history hasn't come", () => {
  hear(said(1, '先到一步', { channelId: UNION }));
  expect([texts(UNION), chat().isOpen(UNION)]).toEqual([['先到一步'], true]);
});
