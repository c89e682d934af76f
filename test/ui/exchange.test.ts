import { expect, onTestFinished, test, vi } from 'vitest';
import { Action, Code, type Status } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { Box, stage } from '../../src/kit/index.ts';
import { listen } from '../../src/mvc/index.ts';
import { exchange } from '../../src/ui/common/Exchange.ts';
import { played } from '../played.ts';

test('the first refusal that holds is said and nothing is sent; the server may refuse too; what is bought rises', async () => {
  await played();
  const told: string[] = [];
  const stops = [
    listen(SceneCommand.SHOW_NORMAL_TOAST, ({ text }) => told.push(text)),
    listen(SceneCommand.SHOW_SPECIAL_TOAST, ({ text }) => told.push(...text)),
  ];
  onTestFinished(() => stops.forEach((stop) => stop()));
  const view = stage.add(Box);
  const send = vi.fn<() => Promise<Status>>();
  const buy = (refusals: Record<string, boolean> = {}) =>
    exchange(view, { gain: { id: 19900, count: 3 }, refusals, send, reasons: { [Code.NO_ENOUGH]: '贡献不足' } });
  expect(await buy({ 活动已结束: false, 兑换次数不足: true, 积分不足: true })).toBe(false);
  expect(send).not.toHaveBeenCalled();
  for (const code of [Code.NO_ENOUGH, Code.SUCCESS]) {
    send.mockResolvedValueOnce({ action: Action.BUY_BANQUET_CREDIT_GOOD, code, desc: null });
    expect(await buy()).toBe(code === Code.SUCCESS);
  }
  expect(told).toEqual(['兑换次数不足', '贡献不足', '+3']);
});
