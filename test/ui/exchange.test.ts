import { beforeEach, expect, test, vi } from 'vitest';
import { Action, Code, type Status } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { openAnew } from '../../src/app/waiting.ts';
import { Box, stage } from '../../src/kit/index.ts';
import { listen, notice, sendNotification } from '../../src/mvc/index.ts';
import { Exchange } from '../../src/ui/common/Exchange.ts';
import { played } from '../played.ts';

const STATUS = notice<Status>('exchange_test_status');
const answer = (code: Code): void => sendNotification(STATUS, { action: Action.BUY_BANQUET_CREDIT_GOOD, code, desc: null });

let game: Awaited<ReturnType<typeof played>>;
let [view, send, told] = [new Box(), vi.fn<() => void>(), [] as string[]];
let buy: (count: number, refusals?: Record<string, boolean>) => void;

beforeEach(async () => {
  game = await played();
  [view, send, told] = [stage.add(Box), vi.fn<() => void>(), []];
  const exchange = new Exchange(view, STATUS);
  const stops = [
    listen(STATUS, (status) => void exchange.answered(status, { [Code.NO_ENOUGH]: '贡献不足' })),
    listen(SceneCommand.SHOW_NORMAL_TOAST, ({ text }) => told.push(text)),
    listen(SceneCommand.SHOW_SPECIAL_TOAST, ({ text }) => told.push(...text)),
  ];
  buy = (count, refusals = {}) => exchange.buy({ gain: { id: 19900, count }, refusals, send });
  return () => stops.forEach((stop) => stop());
});

test('the first refusal that holds is said and nothing is sent; the server may refuse too', () => {
  buy(1, { 活动已结束: false, 兑换次数不足: true, 积分不足: true });
  expect(send).not.toHaveBeenCalled();
  buy(1);
  answer(Code.NO_ENOUGH);
  expect(told).toEqual(['兑换次数不足', '贡献不足']);
});

test('no purchase overtakes another, even in a view that was opened anew, and a lost answer holds up none', async () => {
  buy(1);
  openAnew(view);
  buy(2);
  answer(Code.SUCCESS);
  buy(3);
  await game.lose();
  buy(4);
  answer(Code.SUCCESS);
  expect([send.mock.calls.length, told.filter((text) => text.startsWith('+'))]).toEqual([3, ['+1', '+4']]);
});
