import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { type Image, stage } from '../../src/kit/index.ts';
import { StandRoleBodyID, StandRoleUI } from '../../src/ui/common/StandRoleUI.ts';
import { serve } from './serve.ts';

/** The pictures that are being loaded, by file name. Calling one completes it. */
let coming: Record<string, () => void> = {};

beforeAll(() => {
  const names = [...Array.from({ length: 10 }, (_, id) => `head_${id}`), 'gd_body_1', 'gd_body_2', 'gd_user_title_1'];
  return serve({}, Object.fromEntries(names.map((name) => [name, [100, 100]])));
});
beforeEach(() => {
  coming = {};
  vi.spyOn(HTMLImageElement.prototype, 'decode').mockImplementation(function (this: HTMLImageElement) {
    return new Promise((resolve) => (coming[/(\w+)\.png$/.exec(this.src)![1]!] = resolve));
  });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The class of images is shared with the test files that run after this one, so it must be restored.
  return () => void vi.restoreAllMocks();
});

const settle = (ms = 0) => vi.advanceTimersByTimeAsync(ms);

test('the figure fades in when the last of its pictures has come', async () => {
  // The head is `null`, because records leave out a number that is 0.
  const figure = stage.add(new StandRoleUI(null, 1));
  coming['head_0']!();
  await settle(500);
  expect(figure.content.alpha).toBe(0);
  coming['gd_body_1']!();
  await settle(500);
  expect([figure.content.alpha, figure.headImg.visible]).toEqual([0, true]);
  coming['hat_0_1']!();
  await settle(200);
  expect(figure.content.alpha).toBeCloseTo(0.5, 1);
  expect(figure.headImg.visible).toBe(false);
  // A page that closes stops all movements on it.
  figure.stopAll();
  const dressAgain = () => Object.assign(figure, { headID: 0, bodyID: 1 });
  dressAgain();
  await settle(400);
  expect(figure.content.alpha).toBe(1);
  dressAgain();
  expect(figure.content.alpha).toBe(1);

  figure.isTw = false;
  figure.headID = 1;
  figure.headID = 2;
  coming['head_1']!();
  await settle();
  expect([figure.content.alpha, figure.headImg.skin]).toEqual([0, 'head_2_png']);
  coming['head_2']!();
  coming['hat_2_1']!();
  await settle();
  expect(figure.content.alpha).toBe(1);
});

test('what will never come holds nothing up', async () => {
  const figure = stage.add(StandRoleUI, { isTw: false });
  figure.bodyID = 99;
  await settle();
  expect(figure.content.alpha).toBe(0);
  figure.headID = 3;
  coming['head_3']!();
  figure.titleID = 1;
  await settle();
  expect(figure.content.alpha).toBe(0);
  figure.titleID = 0;
  expect([figure.content.alpha, figure.bodyImg.visible]).toEqual([1, true]);
  figure.clear();
  coming['gd_user_title_1']!();
  await settle();
  expect(figure.content.alpha).toBe(0);
});

test.each([
  [{ headID: 5, bodyID: 4 }, 'hat_5_1_png'],
  [{ headID: 5, bodyID: 5 }, 'hat_5_2_png'],
  [{ isFramed: true, headID: 5, bodyID: 5 }, 'hat_5_2_framed_png'],
  [{ isFramed: true, headID: 0, bodyID: 5 }, 'hat_0_2_png'],
  [{ headID: 0, bodyID: 18 }, 'hat_0_4_png'],
  [{ headID: 0, bodyID: 18, titleID: 4 }, 'hat_0_5_png'],
  [{ headID: 7, bodyID: StandRoleBodyID.Buyi }, ''],
  [{ headID: 7, titleID: 4 }, ''],
])('%j wears the hat that belongs to it', (parts, hat) => {
  const figure = Object.assign(new StandRoleUI(), parts);
  expect(figure.hatImg.skin).toBe(hat);
  figure.bodyID = StandRoleBodyID.Buyi;
  expect([figure.hatImg.skin, figure.headImg.visible]).toEqual(['', true]);
});

const place = ({ centerX, top, scale, skewY }: Image) => [centerX, top, scale, skewY];

test.each([
  [{ headID: 3, bodyID: 5 }, [5, 104, 1, 0]],
  [{ headID: 3, bodyID: 17 }, [5, 114, 1, 0]],
  [{ headID: 8, bodyID: 16 }, [6.5, 114, 1, 0]],
  [{ headID: 9, bodyID: StandRoleBodyID.Buyi }, [-2, 118, 0.85, 180]],
  [{ headID: 0, titleID: 9 }, [-31, 50, 0.9, 0]],
  [{ headID: 7, titleID: 20 }, [1, 99, 1, 0]],
  [{ headID: 0, bodyID: 5, titleID: 9 }, [-31, 50, 0.9, 0]],
])('%j sits where that head wants it, in whatever order it is told', (parts, expected) => {
  for (const order of [Object.entries(parts), Object.entries(parts).toReversed()]) {
    const figure = Object.assign(new StandRoleUI(), Object.fromEntries(order));
    expect(place('titleID' in parts ? figure.titleImg : figure.bodyImg)).toEqual(expected);
    expect([figure.bodyImg.visible, figure.titleImg.visible]).toEqual([!('titleID' in parts), 'titleID' in parts]);
  }
});
