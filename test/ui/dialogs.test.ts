import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Action, Code, type Home, type ItemData, type Status } from '../../content/proto/messages.ts';
import { UnionCommand } from '../../src/alliance/UnionCommand.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { PropId, PropType } from '../../src/app/constants.ts';
import { SceneCommand, registerSceneCommand } from '../../src/app/SceneCommand.ts';
import { installTexts } from '../../src/app/text.ts';
import { installViews, type ViewClass } from '../../src/app/views.ts';
import { firstViews } from '../../src/firstViews.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { PropCommand } from '../../src/items/PropCommand.ts';
import { PropProxy, registerPropCommand } from '../../src/items/PropProxy.ts';
import { Box, type TextInput, nodeOf, stage } from '../../src/kit/index.ts';
import { listen, registerCommand, registerProxy, sendNotification } from '../../src/mvc/index.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { NetProxy } from '../../src/net/NetProxy.ts';
import { press, shows, tap } from '../screen.ts';
import { serve } from './serve.ts';

const dialogs = import.meta.glob<Record<string, ViewClass>>('../../src/ui/common/dialogs/*{UI,Dialog}.ts', { eager: true });

const sent: object[] = [];
const effects = (): Promise<unknown> => vi.advanceTimersByTimeAsync(300);
const toasts = (): Promise<unknown> => vi.advanceTimersByTimeAsync(1100);

beforeAll(async () => {
  await serve(
    {
      item_json: {
        [PropId.zsl]: { name: '征收令', desc: '多征收一次。', usage: 0 },
        [PropId.gmk]: { name: '改名卡', usage: 1 },
        700: { name: '武力', desc: '' },
      },
      hero_json: { 1003: { name: '秦九' } },
      girl_json: { 2018: { name: '秦照晚' } },
      rule_config_json: { 姻缘祠: { message: ['可以联姻。'] }, 翰林院: { message: ['加*%', '帝*%王*%相*%公*%', '*'] } },
    },
    {},
    ['recharge'],
  );
  installTexts({ _any_不足: { text: ['_any_', '不足'] } });
  for (const views of [firstViews, { RechargeUI: Box }, ...Object.values(dialogs)]) installViews(views);
});

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'info').mockImplementation(() => {});
  registerSceneCommand(stage.add(AppContainer));
  registerPropCommand();
  const [home, props] = [new HomeProxy(), new PropProxy()];
  home.data = { resource: { gold: 100, coin: 50 }, user: { name: '苏东' } } as unknown as Home;
  props.data = { items: [{ id: PropId.zsl, count: 3 }] } as unknown as ItemData;
  for (const proxy of [home, props, new NetProxy()]) registerProxy(proxy);
  sent.length = 0;
  registerCommand(NetCommand.SOCKET_REQUEST, (request) => void sent.push(request));
});

const token = { id: PropId.zsl, desc: '恢复' };
const use = (count: number, more = {}) => ({ id: Action.USE_ITEM, itemID: PropId.zsl, count, ...more });

test.each([
  ['one', () => sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { ...token, targetID: 7 }), use(1, { targetID: 7 })],
  [
    'all',
    () => sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { ...token, needNum: 3, params: ['stage'] }),
    use(3, { params: ['stage'] }),
  ],
  ['some', () => sendNotification(SceneCommand.SHOW_ITEM_SLIDER_DIALOG, { itemID: PropId.zsl, count: 3 }), use(1)],
])('however fast the player taps, an item is used once: %s', async (_, open, request) => {
  open();
  tap('确定');
  tap('确定');
  await vi.advanceTimersByTimeAsync(100);
  tap('确定');
  await effects();
  expect(sent).toEqual([request]);
  expect(shows('确定')).toBe(false);
});

test('a feature that spends by itself is called back once, when the dialog has gone, and only after a yes', async () => {
  const fun = vi.fn(() => expect(shows('取消')).toBe(false));
  const ask = (): void =>
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, needNum: 100, desc: '宠幸', fun });
  ask();
  tap('取消');
  await effects();
  ask();
  sendNotification(SceneCommand.CLOSE_ITEM_USE_DIALOG);
  await effects();
  expect(fun).not.toHaveBeenCalled();
  ask();
  tap('确定');
  tap('确定');
  expect(fun).not.toHaveBeenCalled();
  await effects();
  expect(fun).toHaveBeenCalledOnce();
  expect(sent).toEqual([]);
});

test('a dialog that opens again while it closes first does what was agreed to, and then asks anew', async () => {
  const [first, second] = [vi.fn(), vi.fn()];
  sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { ...token, fun: first });
  tap('确定');
  await vi.advanceTimersByTimeAsync(50);
  sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { ...token, needNum: 2, fun: second });
  expect(first).toHaveBeenCalledOnce();
  await effects();
  tap('取消');
  await effects();
  expect([first.mock.calls.length, second.mock.calls.length, sent.length]).toEqual([1, 0, 0]);
});

test('who holds too little spends nothing: items are named, and gold leads to the recharge page', async () => {
  sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { ...token, needNum: 4 });
  tap('确定');
  await effects();
  expect(['征收令不足', '取消'].map(shows)).toEqual([true, true]);
  // The player's items are counted when he confirms, not when the question opens.
  sendNotification(PropCommand.PROP_DATA_RESP, { items: [{ id: PropId.zsl, count: 4 }] } as unknown as ItemData);
  tap('确定');
  expect(sent).toEqual([use(4)]);

  sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, needNum: 101, desc: '' });
  tap('确定');
  await effects();
  expect(shows('元宝不足，是否前往充值')).toBe(true);
  const recharge = vi.fn();
  const stop = listen(SceneCommand.SHOW_RECHARGE, recharge);
  tap('确定');
  stop();
  expect(recharge).toHaveBeenCalledOnce();
  expect(sent).toHaveLength(1);

  sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.coin, needNum: 51, desc: '' });
  tap('确定');
  expect(sent).toHaveLength(1);
});

test('the number of items stays between one and the most, and begins at one each time', async () => {
  const open = (count: number): void => sendNotification(SceneCommand.SHOW_ITEM_SLIDER_DIALOG, { itemID: PropId.zsl, count });
  open(2);
  for (const sign of ['-', '+', '+', '+']) press(sign);
  expect(shows('数量：2/2')).toBe(true);
  open(1);
  press('+');
  expect(shows('数量：1/1')).toBe(true);
  open(5);
  expect(shows('数量：1/5')).toBe(true);
  press('+');
  tap('确定');
  expect(sent).toEqual([use(2)]);
});

test('a notice goes on at the tap, and what follows may be the next notice', async () => {
  const lost = {
    text: '网络出了点小问题，是否重试',
    fun: vi.fn(() => sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, lost)),
  };
  sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, lost);
  for (const times of [1, 2, 3]) {
    await effects();
    tap('确定');
    expect(lost.fun).toHaveBeenCalledTimes(times);
  }
  await effects();
  // If a text without `fun` replaces a notice that the player hasn't tapped away, his tap still runs the old `fun`, once.
  sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text: '登录失败', showBtn: false });
  expect(shows('确定')).toBe(false);
  lost.fun.mockImplementation(() => {});
  for (const text of ['登录失败', '联盟已解散']) {
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text });
    expect(shows(text)).toBe(true);
    tap('确定');
    await effects();
  }
  expect(lost.fun).toHaveBeenCalledTimes(4);
  expect(shows('确定')).toBe(false);
});

test('a yes may lead to the next question, which waits for a yes of its own', async () => {
  const dissolve = vi.fn();
  const again = (): void => sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '再次确认', callback: dissolve });
  for (const [answer, times] of [
    ['取消', 0],
    ['确定', 1],
  ] as const) {
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '是否解散', tip: '无法恢复', callback: again });
    expect(shows('无法恢复')).toBe(true);
    tap('确定');
    expect(shows('再次确认')).toBe(false);
    await effects();
    await effects();
    expect(['再次确认', '无法恢复'].map(shows)).toEqual([true, false]);
    tap(answer);
    await effects();
    expect(dissolve).toHaveBeenCalledTimes(times);
  }
});

test('rules are numbered, and the academy tells its own shares', () => {
  const academy = { rule: '翰林院', hostExpIncr: 0.2, titleExpIncrs: [1, 0.5, 0.25] };
  for (const [body, title, text] of [
    [{ rule: '姻缘祠' }, '规则说明', '1、可以联姻。\n'],
    [academy, '规则说明', '1、加20%\n2、帝200%王150%相125%公*%\n3、*\n'],
    [{ title: '提示', text: 'ID: 7' }, '提示', 'ID: 7'],
    [{ rule: '姻缘祠', text: '另文' }, '规则说明', '另文'],
  ] as const) {
    sendNotification(SceneCommand.SHOW_INFO_DIALOG, body);
    expect([title, text].map(shows)).toEqual([true, true]);
  }
});

test.each([
  [{ id: PropId.zsl, type: PropType.prop }, '征收令', '多征收一次。'],
  [{ id: 1003, type: PropType.guest }, '秦九', '获得秦九'],
  [{ id: 700, type: PropType.guest_attr, value: '1003', count: 50 }, '秦九', '所属角色 武力+50'],
  [{ id: 700, type: PropType.wife_attr, value: 2018, count: 5 }, '秦照晚', '所属角色 武力+5'],
])('an icon explains itself: %o', (info, name, effect) => {
  sendNotification(SceneCommand.SHOW_ITEM_INFO_DIALOG, info);
  expect([name, effect].map(shows)).toEqual([true, true]);
});

// Names

const field = (): TextInput => nodeOf(stage.el.querySelector('input'))! as TextInput;
const answer = (code: number): void =>
  sendNotification(PropCommand.PROP_USE_ITEM_STATUS, { action: Action.USE_ITEM, code } as Status);

test('a rename card is spent on a new name only, and the dialog stays until the name is accepted', async () => {
  const renamed = vi.fn();
  const stop = listen(HomeCommand.UPDATE_USER_NAME, renamed);
  sendNotification(SceneCommand.SHOW_CHANGE_NAME_DIALOG, { from: 'prop' });
  expect(field().text).toBe('苏东');
  for (const [name, refusal] of [
    ['苏东', '昵称已存在'],
    ['', '昵称不能为空'],
  ] as const) {
    field().text = name;
    tap('确定');
    expect(shows(refusal)).toBe(true);
    await toasts();
  }
  expect(sent).toEqual([]);

  field().text = '苏西';
  tap('确定');
  expect(sent).toEqual([{ id: Action.USE_ITEM, itemID: PropId.gmk, count: 1, params: ['苏西'] }]);
  for (const [code, refusal] of [
    [Code.NAME_TOO_LONG, '昵称过长'],
    [Code.NAME_EXISTED, '昵称已存在'],
    [Code.NAME_ILLEGAL, '昵称含有非法字符'],
    [Code.ITEM_NO_ENOUGH, '改名失败'],
  ] as const) {
    answer(code);
    expect(shows(refusal)).toBe(true);
    await toasts();
  }
  expect([field().text, renamed.mock.calls.length]).toEqual(['苏西', 0]);

  answer(Code.SUCCESS);
  tap('确定');
  expect([shows('改名成功！！'), renamed.mock.calls.length, sent.length]).toEqual([true, 0, 1]);
  await toasts();
  await effects();
  expect([shows('取消'), renamed.mock.calls.length]).toEqual([false, 1]);
  // The dialog ignores the answer to the use of another item.
  sendNotification(PropCommand.PROP_USE_ITEM_REQ, { itemID: PropId.zsl, count: 1 });
  answer(Code.SUCCESS);
  await toasts();
  expect(renamed).toHaveBeenCalledOnce();
  stop();
});

test("the alliance's editor gets the typed name, even the old one, and nothing is sent", async () => {
  const named = vi.fn();
  const stop = listen(UnionCommand.SET_NAME_LAB_TEXT, named);
  sendNotification(SceneCommand.SHOW_CHANGE_NAME_DIALOG, { from: 'alliance', data: '清风明月不夜天下' });
  tap('确定');
  await effects();
  stop();
  expect(named).toHaveBeenCalledExactlyOnceWith('清风明月不夜天下');
  expect([sent.length, shows('取消')]).toEqual([0, false]);
});
