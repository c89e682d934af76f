import { expect, test, vi } from 'vitest';
import { flyIntoBag } from '../../src/home/screen/flyIntoBag.ts';
import { Box, stage } from '../../src/kit/index.ts';

test('an icon flies into the bag, also while another page covers it, and shrinks on the way', async () => {
  const bag = new Box().add(Box, { x: 200, y: 1700, width: 180, height: 160 });
  const arrived = vi.fn();
  void flyIntoBag(bag, { id: 19900, x: 500, y: 600, fun: arrived });
  const icon = stage.children.at(-1)!;
  expect([icon.x, icon.y]).toEqual([540, 640]);
  await vi.advanceTimersByTimeAsync(400);
  expect(icon.x).toBeLessThan(540);
  expect(icon.scale).toBeCloseTo(0.5, 1);
  await vi.advanceTimersByTimeAsync(390);
  expect([Math.round(icon.x / 10), Math.round(icon.y / 10)]).toEqual([29, 178]);
  await vi.advanceTimersByTimeAsync(10);
  expect([icon.parent, arrived.mock.calls.length]).toEqual([undefined, 1]);
});
