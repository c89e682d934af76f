import { beforeEach, expect, test, vi } from 'vitest';
import { Action, type Banquet, BanquetType, Code, Response, Union } from '../../content/proto/messages.ts';
import { Color, PropId } from '../../src/app/constants.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { RestaurantCodeJoinDialog } from '../../src/gatherings/banquets/RestaurantCodeJoinDialog.ts';
import { RestaurantCrossPageUI } from '../../src/gatherings/banquets/RestaurantCrossPageUI.ts';
import { RestaurantDetailPageUI } from '../../src/gatherings/banquets/RestaurantDetailPageUI.ts';
import { RestaurantHoldDialog } from '../../src/gatherings/banquets/RestaurantHoldDialog.ts';
import { RestaurantHoldMsgDialog } from '../../src/gatherings/banquets/RestaurantHoldMsgDialog.ts';
import { RestaurantHoldSuccessUI } from '../../src/gatherings/banquets/RestaurantHoldSuccessUI.ts';
import { RestaurantJoinResultUI } from '../../src/gatherings/banquets/RestaurantJoinResultUI.ts';
import { RestaurantJoinSelectDialog } from '../../src/gatherings/banquets/RestaurantJoinSelectDialog.ts';
import { RestaurantUI } from '../../src/gatherings/banquets/RestaurantUI.ts';
import { RestaurantCommand } from '../../src/gatherings/RestaurantCommand.ts';
import { RestaurantProxy } from '../../src/gatherings/RestaurantProxy.ts';
import type { Box } from '../../src/kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { HOUR } from '../../world/calendar.ts';
import { house } from '../../world/features/gatherings/feasts.ts';
import { host, visits } from '../../world/features/gatherings/hosts.ts';
import { count, owned } from '../../world/features/items/purse.ts';
import { founder, own, seat } from '../alliance/fellows.ts';
import { pushLate } from '../net/court.ts';
import { sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';
import { equip, letOthersRise, official } from './company.ts';

let game: Played;
let proxy: RestaurantProxy;
beforeEach(async () => {
  game = await played((player) => {
    letOthersRise(player.world);
    equip(player);
  });
  proxy = retrieveProxy(RestaurantProxy);
  await enter(SceneCommand.SHOW_RESTAURANT);
});

const isOpen = (type: new () => Box): boolean => views(type).length > 0;
const gold = (): number => count(game.player, PropId.gold);
const hall = () => view(RestaurantDetailPageUI);
const freeTables = () => hall().list.cells.filter(({ btn }) => btn.visible);
const leaveHall = (): void => hall().closeBtn.btn.touch();

const setOut = (table = 1): void => view(RestaurantUI).list.getCell(table)!.btn.touch();
async function chooseSeat(table?: number): Promise<void> {
  setOut(table);
  await later();
  freeTables()[0]!.btn.touch();
  await later();
}
async function hold(): Promise<void> {
  tap('点击举办宴会');
  await later();
  tap('举办');
  await later(500);
  view(RestaurantHoldSuccessUI).btn.touch();
}
async function search(number: string): Promise<void> {
  view(RestaurantCodeJoinDialog).searchEdit.text = number;
  tap('查询');
  await later(400);
}

test('the house lists allies first, and follows the banquets that end and begin without moving the others', async () => {
  const names = () => view(RestaurantUI).list.cells.map(({ nameLab }) => nameLab.text);
  const hosts = () => house.running(game.player).map(({ host }) => host.name);
  game.wait(HOUR);
  await later();
  expect(names().toSorted()).toEqual(hosts().toSorted());

  const ally = founder('盟主', game.world);
  game.happen(() => equip(ally.player));
  const before = names();
  ally.ask(Action.HOST_BANQUET, { type: BanquetType.ID.OFFICE });
  await later();
  const table = () => view(RestaurantUI).list.cells.find(({ nameLab }) => nameLab.text === '盟主')!;
  expect([names(), table().nameLab.color]).toEqual([[...before.filter((name) => names().includes(name)), '盟主'], Color.yellow]);
  game.happen((player) => seat(player, own(ally), Union.Job.JOB_MEMBER));
  await enter(SceneCommand.CLOSE_RESTAURANT);
  await enter(SceneCommand.SHOW_RESTAURANT);
  expect([names(), table().nameLab.color]).toEqual([['盟主', ...hosts().filter((name) => name !== '盟主')], Color.blue]);
});

test('whoever turns back and sets out for another banquet gets there, and a hall that was left stays closed', async () => {
  game.way.isSlow = true;
  setOut(0);
  await later();
  sendNotification(SceneCommand.CLOSE_RESTAURANT_CROSS_PAGE);
  setOut(1);
  game.way.arrive();
  await later();
  expect(hall().nameLab.text).toBe(proxy.data!.banquets[1]!.host!.Name);
  leaveHall();
  await game.lose();
  await later(1000);
  expect(isOpen(RestaurantDetailPageUI)).toBe(false);
});

test('a guest brings one gift however he hurries, is thanked with the last reward first, and gets no second seat', async () => {
  await chooseSeat();
  game.way.isSlow = true;
  tap('赴宴', 1);
  tap('捣乱', -1);
  view(RestaurantJoinSelectDialog).dialog.closeBtn.touch();
  await later();
  expect(isOpen(RestaurantJoinSelectDialog)).toBe(true);
  game.way.arrive();
  expect([sent(Action.ATTEND_BANQUET), gold()]).toEqual([1, 1950]);

  await later(1700);
  const rows = view(RestaurantJoinResultUI).el.querySelectorAll('.rising');
  expect(Array.from(rows, (row) => (row.querySelector('button')?.ariaLabel ?? '') + row.textContent)).toEqual([
    '状元红+1',
    '青团+1',
    '宴会分数+500',
  ]);
  await later(1800);
  expect([isOpen(RestaurantJoinResultUI), freeTables(), shows('新\n来')]).toEqual([false, [], true]);
  leaveHall();
  expect([shows('2/3'), proxy.banquet]).toEqual([true, undefined]);
});

test('a mouse overturns the table, and a guest who leaves at once is not called back', async () => {
  await chooseSeat();
  tap('捣乱', -1);
  await later(0);
  const table = hall().list.cells.find(({ nameLab }) => nameLab.text === '新\n来')!;
  expect([table.tableImg.skin, table.foodImg.visible]).toEqual([expect.stringContaining('table_fail'), false]);
  expect(texts()).toEqual(
    expect.arrayContaining(['你故意在对方的宴会上放老鼠捣乱，对方宴会分数-1000', '故意在宴会中放老鼠捣乱，宴会分数-1000']),
  );
  leaveHall();
  await later(1000);
  expect([isOpen(RestaurantDetailPageUI), isOpen(RestaurantJoinResultUI)]).toEqual([false, false]);
});

test.each<[string, number, () => unknown]>([
  ['赴宴次数不足', 0, () => game.happen((player) => (visits(player).left = 0))],
  ['元宝不足', 1, () => game.happen((player) => (owned(player)[PropId.gold] = 49))],
  ['道具不足', 2, () => game.happen((player) => (owned(player)[PropId.yhhl] = 0))],
  [`赴宴失败 code = ${Code.USER_NO_BANQUET}`, 0, () => game.wait(3 * HOUR)],
  [
    '宴会座位已被占有',
    0,
    () =>
      official('乙', game.world).ask(Action.ATTEND_BANQUET, {
        banquetID: proxy.banquet!.id,
        seatID: proxy.selectedSeatID,
        giftID: 1,
      }),
  ],
])('%s, and nothing is paid', async (words, gift, happen) => {
  await chooseSeat();
  happen();
  const before = gold();
  tap('赴宴', gift);
  await later(0);
  expect([shows(words), shows('赴宴方式'), gold()]).toEqual([true, true, before]);
});

test('the curtain goes when the banquet has ended, and when the answer is lost; a lost gift is shown at its table', async () => {
  game.way.isSlow = true;
  game.wait(HOUR);
  setOut(0);
  expect(isOpen(RestaurantCrossPageUI)).toBe(true);
  game.way.arrive();
  await later(0);
  expect([isOpen(RestaurantCrossPageUI), shows(`进入宴会失败 code = ${Code.USER_NO_BANQUET}`)]).toEqual([false, true]);

  setOut();
  await game.lose();
  expect([isOpen(RestaurantCrossPageUI), isOpen(RestaurantDetailPageUI)]).toEqual([false, false]);
  game.way.isDeaf = true;
  setOut();
  game.way.isDeaf = false;
  await later(13_000);
  expect([isOpen(RestaurantCrossPageUI), isOpen(RestaurantDetailPageUI)]).toEqual([false, false]);

  await chooseSeat();
  game.way.isSlow = true;
  tap('赴宴');
  await game.lose();
  await later();
  expect([shows('赴宴方式'), shows('新\n来'), freeTables(), gold()]).toEqual([false, true, [], 1990]);
});

test('a search says whom it has not found, keeps what it has found, and forgets that unless the player sets out', async () => {
  const { name, num } = house.running(game.player)[3]!.host;
  const open = () => enter(SceneCommand.SHOW_RESTAURANT_CODE_JOIN_DIALOG);
  await open();
  await search(num);
  for (const [number, words] of [
    ['', '请输入玩家编号'],
    ['7', '玩家编号不存在'],
    [game.player.num, '玩家没有举办宴会'],
  ] as const) {
    await search(number);
    expect([shows(words), shows('前往')]).toEqual([true, true]);
  }
  await enter(SceneCommand.CLOSE_RESTAURANT_CODE_JOIN_DIALOG);
  await open();
  expect(shows('前往')).toBe(false);

  await search(num);
  tap('前往');
  await later();
  expect(shows(`前往${name}的宴会中...`)).toBe(true);
  await later();
  expect([isOpen(RestaurantCrossPageUI), hall().numLab.text]).toEqual([false, num]);
});

test('a host sees guests arrive, hears of the others once, of his enemy, and of the end, which leaves him credit and a record', async () => {
  await hold();
  expect([gold(), shows('暂无人前来赴宴'), freeTables(), hall().timeLab.text]).toEqual([1800, true, [], '02:59:59']);
  const newGuests = async (): Promise<number> => {
    tap('点击进入我的宴会');
    await later();
    const told = views(RestaurantHoldMsgDialog)[0]?.list.array.length ?? 0;
    await enter(SceneCommand.CLOSE_RESTAURANT_HOLD_MSG_DIALOG);
    return told;
  };
  game.wait(600);
  const seen = proxy.banquet!.guestNum!;
  expect([seen > 0, shows(`${seen}/10`), shows(`1. ${proxy.banquet!.guestRecords[0]!.guestName}`)]).toEqual([true, true, true]);
  leaveHall();
  game.wait(2 * HOUR);
  expect(isOpen(RestaurantDetailPageUI)).toBe(false);
  expect(seen + (await newGuests())).toBe(proxy.banquet!.guestNum);
  leaveHall();
  expect(await newGuests()).toBe(0);
  leaveHall();

  game.wait(HOUR);
  await newGuests();
  const { guestNum, score, credit } = proxy.banquet!;
  expect([shows('恭喜大人成功举办【家宴】'), shows(`共有${guestNum}名玩家进行赴宴`)]).toEqual([true, true]);
  tap('确定');
  expect([isOpen(RestaurantDetailPageUI), shows('点击举办宴会'), proxy.data!.credit]).toEqual([false, true, credit]);

  press('宴会消息');
  await later();
  expect(shows(`举办了家宴，共有 ${guestNum} 人赴宴，其中 1 人前来捣乱。`)).toBe(true);
  expect(shows(`宴会信息: 宴会分数${score! < 0 ? '' : '+'}${score}  宴会积分+${credit}`)).toBe(true);
  tap('仇人信息');
  tap('前往赴宴');
  await later(600);
  expect(hall().numLab.text).toBe(host(game.player).enemies[0]!.userNum);
});

test('a host who stays to the end reads the result; one whose device runs ahead sees that there is none yet', async () => {
  await hold();
  proxy.banquet!.remainTime = 0.5;
  await later(2500);
  expect([hall().timeLab.text, shows('恭喜大人成功举办【家宴】')]).toEqual([expect.stringMatching(/^02:59:5/), false]);
  game.world.moveClock(3 * HOUR);
  proxy.banquet!.remainTime = 0.5;
  await later(1500);
  expect(shows('恭喜大人成功举办【家宴】')).toBe(true);
});

test('a server that takes a while to end a banquet is asked for it once a second', async () => {
  await hold();
  const late = { ...proxy.banquet!, remainTime: 0 };
  game.way.isDeaf = true;
  const answer = () => setTimeout(() => sendNotification(RestaurantCommand.BANQUET_RESP, late), 300);
  const stop = listen(RestaurantCommand.GET_BANQUET_INFO_REQ, answer);
  proxy.banquet!.remainTime = 0.5;
  await later(4000);
  stop();
  expect(sent(Action.GET_BANQUET_INFO)).toBeOneOf([2, 3]);

  // Another server may report the end by itself.
  sendNotification(RestaurantCommand.BANQUET_RESP, { ...late, isOver: true });
  expect(shows('恭喜大人成功举办【家宴】')).toBe(true);
});

test('a gift that is tapped while there is no line gets its seat and its thanks when it is back', async () => {
  await chooseSeat();
  game.world.cut(game.player);
  tap('赴宴');
  await game.lose();
  await later();
  expect([isOpen(RestaurantJoinResultUI), shows('赴宴方式'), sent(Action.ATTEND_BANQUET), gold()]).toEqual([
    true,
    false,
    1,
    1990,
  ]);
});

test('a guest is offered seats until the banquet is over', async () => {
  setOut();
  await later();
  expect(freeTables()).not.toEqual([]);
  proxy.banquet!.remainTime = 0.5;
  await later(1500);
  expect([shows('00:00:00'), freeTables()]).toEqual([true, []]);
});

test('those guests are new whom the last look at the own banquet did not show, of whomever the server names', async () => {
  await hold();
  const mine = proxy.banquet!;
  const show = (banquet: Banquet, ...ids: number[]) => {
    // The first guest's number may be 0, which servers can leave out.
    const guestRecords = ids.map((id) => ({ id: id || null, guestName: `客${id}`, gift: null, score: 100 }));
    leaveHall();
    game.way.isDeaf = true;
    proxy.goTo({ banquetID: banquet.id });
    sendNotification(RestaurantCommand.BANQUET_RESP, { ...banquet, guestRecords });
    vi.advanceTimersByTime(300);
    return proxy.holdMsgList;
  };
  const other = { ...mine, id: 1, host: { ...mine.host!, Num: '1' } };
  expect([show({ ...mine, offlineGuestRecords: [0] }, 0), shows('客0')]).toEqual([[0], true]);
  expect([show(other, 0, 1, 2, 3), show(mine, 0, 1, 2)]).toEqual([[], [1, 2]]);
  expect(show({ ...mine, offlineGuestRecords: [0, 8] }, 0, 1, 2, 3)).toEqual([8]);
});

test('a banquet is private if its box is cleared, is held once, and has its door in the house when the answer is lost', async () => {
  game.happen((player) => (owned(player)[PropId.gold] = 599));
  tap('点击举办宴会');
  await later();
  tap('举办', 1);
  expect(shows('元宝不足')).toBe(true);
  view(RestaurantHoldDialog).list.getCell(0)!.checkBox.touch();
  game.way.isSlow = true;
  tap('举办');
  tap('举办');
  await game.lose();
  await later();
  expect([sent(Action.HOST_BANQUET), isOpen(RestaurantHoldDialog)]).toEqual([1, false]);
  tap('点击进入我的宴会');
  await later();
  expect(hall().nameLab.text).toBe('新来');
  expect(house.kept(game.world)).toMatchObject([{ type: BanquetType.ID.HOME, isPublic: false }]);
});

test('a banquet that begins when its host has gone elsewhere leads him nowhere; nor does one that he no longer waits for', async () => {
  tap('点击举办宴会');
  await later();
  game.way.isSlow = true;
  tap('举办');
  await enter(SceneCommand.CLOSE_RESTAURANT_HOLD_DIALOG);
  game.way.arrive();
  await later();
  expect([isOpen(RestaurantDetailPageUI), isOpen(RestaurantHoldSuccessUI), gold()]).toEqual([false, false, 1800]);

  tap('点击进入我的宴会');
  await enter(SceneCommand.CLOSE_RESTAURANT);
  game.way.arrive();
  await enter(SceneCommand.SHOW_MAILS_DIALOG);
  expect(isOpen(RestaurantDetailPageUI)).toBe(false);
});

test('an invitation is offered once a visit is spent', async () => {
  expect(view(RestaurantUI).addBtn.visible).toBe(false);
  game.happen((player) => (visits(player).left = 2));
  press('增加次数');
  expect(shows('宴会请柬不足')).toBe(true);
  game.give(PropId.yhqj);
  press('增加次数');
  await later();
  tap('确定');
  expect([shows('恢复成功'), shows('3/3')]).toEqual([true, true]);
});

test('the shop counts down while it is closed, and sells nothing while its goods are being renewed', async () => {
  const left = proxy.data!.store!.refreshRemainTime!;
  await later(5000);
  await enter(SceneCommand.SHOW_RESTAURANT_EXCHANGE_DIALOG);
  expect(left - proxy.data!.store!.refreshRemainTime!).toBeGreaterThanOrEqual(5);
  tap('兑换');
  expect(shows('积分不足')).toBe(true);

  game.happen((player) => (host(player).credit = 5000));
  tap('刷新');
  await later();
  game.way.isSlow = true;
  tap('确定');
  await later();
  tap('兑换');
  game.way.isSlow = false;
  game.way.arrive();
  expect([shows('4/5'), shows('宴会积分: 5000'), proxy.data!.store!.goods.length]).toEqual([true, true, 9]);
  await later(400);
  tap('兑换');
  await later(0);
  expect(shows(`宴会积分: ${5000 - proxy.data!.store!.goods[0]!.needCredit!}`)).toBe(true);
});

test('the ranking covers nothing after a lost answer, and knows who has not scored', async () => {
  game.way.isSlow = true;
  press('排行榜');
  await game.lose();
  pushLate(Response.BANQUET_DATA);
  press('排行榜');
  await later(400);
  expect([shows('宴会榜'), shows('未上榜'), shows('暂无排名')]).toEqual([true, true, false]);
});

test('nothing opens or counts on after a change of account in the middle of the thanks', async () => {
  await chooseSeat();
  tap('赴宴');
  await later(100);
  sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
  const heard = vi.fn();
  const { SHOW_RESTAURANT_DETAIL_PAGE, CLOSE_RESTAURANT_CROSS_PAGE, SHOW_SPECIAL_TOAST } = SceneCommand;
  const { BANQUET_TIMER_UPDATE, STORE_TIMER_UPDATE } = RestaurantCommand;
  const stops = [SHOW_RESTAURANT_DETAIL_PAGE, CLOSE_RESTAURANT_CROSS_PAGE, BANQUET_TIMER_UPDATE, STORE_TIMER_UPDATE].map(
    (notice) => listen(notice, heard),
  );
  stops.push(listen(SHOW_SPECIAL_TOAST, heard));
  await later(5000);
  for (const stop of stops) stop();
  expect(heard).not.toHaveBeenCalled();
});

test('a host who has lost his line hears only of guests whom he has not seen coming', async () => {
  await hold();
  game.wait(600);
  await later(1000);
  await game.lose();
  expect(isOpen(RestaurantHoldMsgDialog)).toBe(false);

  leaveHall();
  game.wait(2 * HOUR);
  await game.lose();
  tap('点击进入我的宴会');
  await later();
  expect(isOpen(RestaurantHoldMsgDialog)).toBe(true);
});

test.each([
  ['the answer that opened it was lost', () => game.lose()],
  ['he had gone elsewhere when it began', () => (proxy.turnBack(), game.way.arrive(), (game.way.isSlow = false))],
])('a host hears of all guests of his next banquet, though %s', async (_, begin) => {
  await hold();
  game.wait(2 * HOUR);
  leaveHall();
  game.wait(HOUR);
  tap('点击进入我的宴会');
  await later();
  tap('确定');
  await later();
  tap('点击举办宴会');
  await later();
  game.way.isSlow = true;
  tap('举办');
  await begin();
  await enter(SceneCommand.CLOSE_RESTAURANT_HOLD_DIALOG);
  game.wait(2 * HOUR);
  tap('点击进入我的宴会');
  await later();
  expect(view(RestaurantHoldMsgDialog).list.array).toHaveLength(proxy.banquet!.guestNum!);
});
