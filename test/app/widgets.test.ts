import { afterEach, expect, test, vi } from 'vitest';
import { LoadingProUI } from '../../src/app/LoadingProUI.ts';
import { LoadingUI } from '../../src/app/LoadingUI.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { dropRowsIn, Toast } from '../../src/app/toast.ts';
import { AtlasAnimation } from '../../src/app/widgets/AtlasAnimation.ts';
import { DialogBox } from '../../src/app/widgets/DialogBox.ts';
import { DigitRow } from '../../src/app/widgets/DigitRow.ts';
import { ScaleButton } from '../../src/app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../src/app/widgets/TweenProgressBar.ts';
import { Box, stage } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { later } from '../screen.ts';
import { serve } from '../ui/serve.ts';

afterEach(() => vi.unstubAllGlobals());

test.each([
  [{}, 0.8, false],
  [{ qvClickScale: 1, qvOpenFilter: true }, 1, true],
  [{ qvClickScale: -1, qvOpenFilter: true }, 1, false],
])('a button with %j answers a press, and is itself again afterwards', async (props, scale, isDark) => {
  const button = stage.add(ScaleButton, props);
  button.touch('press');
  await later(100);
  expect([button.face.scale, !!button.face.filter]).toEqual([scale, isDark]);
  button.touch('release');
  await later(100);
  expect([button.face.scale, button.face.filter]).toEqual([1, '']);
});

test('a growing bar reaches a lower value through the full one, and tells of the last value only', async () => {
  const [bar, arrived] = [stage.add(TweenProgressBar, { value: 0.8, qvIsOnlyAdd: true }), vi.fn()];
  bar.onCompleteFun(arrived);
  bar.qvValue = 0.3;
  await later(70);
  expect(bar.value).toBeGreaterThan(0.9);
  await later(60);
  expect(bar.value).toBeLessThan(0.2);
  bar.qvValue = 0.5;
  expect(bar.value).toBe(0.3);
  await later(81);
  expect([bar.value, bar.isPlay, arrived.mock.calls.length]).toEqual([0.5, false, 1]);
});

test('nothing of nothing is an empty bar, something of nothing a full one', async () => {
  const bar = stage.add(TweenProgressBar, { value: Number.NaN });
  expect(bar.value).toBe(0);
  bar.qvValue = Infinity;
  await later(400);
  expect([bar.value, bar.isPlay]).toEqual([1, false]);
});

test("a dialog's title strip widens for a long title, and stays so", () => {
  const frame = stage.add(DialogBox);
  expect([frame.qvTitle, frame.mTitleBox.width]).toEqual(['标题未设置', 370]);
  frame.qvTitle = '奉天承运皇帝诏曰';
  frame.qvTitle = '诏';
  expect(frame.mTitleBox.width).toBe(8 * 40 + 154);
});

test('an animation plays a series of the pictures that there are, and ends also when its atlas never comes', async () => {
  await serve({}, { run_1: [10, 20], run_3: [10, 20] });
  const [soldier, ended] = [stage.add(AtlasAnimation, { key: 'unknown_atlas', frameTime: 100 }), vi.fn()];
  soldier.onPlayComplete(ended);
  soldier.play(0, false);
  await later(100);
  expect(ended).toHaveBeenCalledTimes(1);

  soldier.createFrames('run', 3, 'move');
  soldier.play(0, false, 'move');
  expect([soldier.skin, soldier.height]).toEqual(['run_1.png', 20]);
  await later(200);
  expect([soldier.skin, ended.mock.calls.length]).toEqual(['run_3.png', 2]);
});

test('a row of digits shows any number whole, and nothing of the one before', async () => {
  await serve({}, Object.fromEntries(Array.from('-0123456789', (digit) => [`num_boss_${digit}`, [10, 25]])));
  const row = stage.add(DigitRow, { sign: '-', digitHeight: 50 });
  const shown = [1e21, -12.6, Number.NaN].map((value) => {
    row.value = value;
    return row.children.map(({ skin }) => skin.at(-5)).join('');
  });
  expect([shown, row.width]).toEqual([[`-1${'0'.repeat(21)}`, '-13', '-0'], 40]);
});

test('a toast is as high as its lines, none of which is wider than the screen, and each has its own ending', async () => {
  const root = stage.add(Box, { width: 1080, height: 1920 });
  const [toast, ended] = [new Toast(root), [] as string[]];
  toast.normalShow({ text: '好', fun: () => ended.push('short') });
  await later(500);
  toast.normalShow({ text: '长'.repeat(25), fun: () => ended.push('long') });
  expect(root.children.map(({ width, height }) => [width, height])).toEqual([
    [972, 200],
    [972, 265],
  ]);
  await later(500);
  expect(ended).toEqual(['short']);
  await later(500);
  expect([ended, root.children]).toEqual([['short', 'long'], []]);
});

test('two quick taps are refused once, but two gains are both told', async () => {
  const root = stage.add(Box, { width: 1080, height: 1920 });
  const toast = new Toast(root);
  const button = stage.add(Box);
  button.onTap(() => toast.normalShow({ text: '道具不足' }));
  const told: number[] = [];
  for (const wait of [150, 250, 2000]) {
    button.touch();
    told.push(root.children.length);
    await later(wait);
  }
  expect(told).toEqual([1, 1, 2]);
  toast.normalShow({ text: '升级成功' });
  toast.normalShow({ text: '升级成功' });
  expect(root.children).toHaveLength(2);
});

test('what a page has to say after it has closed stands on the screen', () => {
  const root = stage.add(Box, { width: 1080, height: 1920 });
  const page = stage.add(Box, { width: 1080, height: 1920 });
  const toast = new Toast(root);
  const count = (): number[] => [page, root].map(({ children }) => children.length);
  toast.normalShow({ text: '购买成功', root: page });
  expect(count()).toEqual([1, 0]);
  page.visible = false;
  toast.normalShow({ text: '购买失败', root: page });
  expect(count()).toEqual([1, 1]);
});

test('rows rise from one spot one after the other, also those of a later toast, and beside those of another spot', async () => {
  const root = stage.add(Box);
  const [toast, ended] = [new Toast(root), vi.fn()];
  const rising = (): string[] => root.children.filter(({ alpha }) => alpha === 1).map(({ el }) => el.textContent);
  toast.specialShow({ x: 0, y: 0, text: ['一', '二'], fun: ended });
  toast.specialShow({ x: 0, y: 0, text: ['三'] });
  toast.specialShow({ x: 9, y: 0, text: ['旁'] });
  await later(300);
  expect(rising()).toEqual(['一', '旁']);
  await later(1200);
  expect([rising(), ended.mock.calls.length]).toEqual([['二', '三'], 1]);
  await later(1000);
  expect([root.children, ended.mock.calls.length]).toEqual([[], 1]);
});

test('many quick toasts at one spot are over soon after the last', async () => {
  const root = stage.add(Box);
  const [toast, ended] = [new Toast(root), vi.fn()];
  for (let taps = 0; taps < 6; taps++) {
    toast.specialShow({ x: 0, y: 0, text: Array.from('一二三四五六七'), fun: ended });
    await later(300);
  }
  await later(1800 + 6 * 600 + 1300);
  expect([root.children, ended.mock.calls.length]).toEqual([[], 6]);
});

test.each([
  ['is stopped', (page: Box) => page.stopAll()],
  ['closes', dropRowsIn],
])('a page that %s keeps neither its rows nor their turns', async (_, end) => {
  const page = stage.add(Box);
  const toast = new Toast(stage);
  toast.specialShow({ x: 0, y: 0, root: page, text: Array.from('一二三四五六七') });
  await later(700);
  end(page);
  toast.specialShow({ x: 0, y: 0, root: page, text: ['新'] });
  await later(300);
  expect(page.children.filter((row) => row.visible).map(({ el, alpha }) => [el.textContent, alpha])).toEqual([['新', 1]]);
});

test('the busy overlay shows once the wait is long, however often it is asked for meanwhile; black it shows at once', async () => {
  const overlay = new LoadingProUI();
  for (let asked = 0; asked < 4; asked++) {
    overlay.onShow();
    stage.add(overlay);
    await later(200);
  }
  expect([overlay.alpha, overlay.shape.alpha]).toEqual([1, 0.4]);
  overlay.onDismiss();
  overlay.removeSelf();
  overlay.onShow(true);
  expect([overlay.alpha, overlay.shape.alpha, overlay.panel.width]).toEqual([1, 1, 50]);
  overlay.onDismiss();
});

test('the loading page follows the progress of the start', async () => {
  const page = stage.add(LoadingUI);
  sendNotification(SceneCommand.PROGRESS_LOADING, { current: 1, total: 4 });
  await later();
  expect(page.pb.value).toBe(0.25);
});
