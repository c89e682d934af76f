import { expect, test, vi } from 'vitest';
import { BezierTween, Box, TweenLoopUtil, backOut, finishTweens, stage, stopTweens, timer, tween } from '../../src/kit/index.ts';
import { takeFaults } from '../faults.ts';

test('a stopped tween leaves the value and never finishes; one that is finished jumps to its end', async () => {
  const box = stage.add(Box, { top: 100 });
  const done = vi.fn();
  void tween(box, { top: 500 }, 400).then(done);
  await vi.advanceTimersByTimeAsync(200);
  expect(box.top).toBeGreaterThan(280);
  stopTweens(box);
  const stopped = box.top;
  await vi.advanceTimersByTimeAsync(400);
  expect(box.top).toBe(stopped);
  expect(done).not.toHaveBeenCalled();

  void tween(box, { top: 0, width: 50 }, 300, { ease: backOut, delay: 100 }).then(done);
  finishTweens(box);
  await Promise.resolve();
  expect([box.top, box.width, done.mock.calls.length]).toEqual([0, 50, 1]);
});

test('tweens in a row take exactly their time, and start from where the values stand', async () => {
  const icon = stage.add(Box, { x: 0 });
  const done = vi.fn();
  void (async () => {
    for (let i = 0; i < 10; i++) await tween(icon, { x: icon.x + 10 }, 105);
    done();
  })();
  await vi.advanceTimersByTimeAsync(1049);
  expect(done).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(done).toHaveBeenCalled();
  expect(icon.x).toBe(100);
});

test('movements go on while the page is hidden, when browsers draw no frames', async () => {
  Object.defineProperty(document, 'hidden', { configurable: true, value: true });
  const frames = vi.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0);
  const icon = stage.add(Box, { x: 0 });
  void tween(icon, { x: 100 }, 320);
  await vi.advanceTimersByTimeAsync(160);
  expect(icon.x).toBeCloseTo(50, -1);
  Reflect.deleteProperty(document, 'hidden');
  frames.mockRestore();
});

test('a node flies along a curve', async () => {
  const icon = stage.add(Box, { x: 0, y: 0 });
  void new BezierTween(icon, { x: 0, y: -100 }, { x: 100, y: 0 }).show(320, { scale: 0 });
  await vi.advanceTimersByTimeAsync(160);
  expect([icon.x, icon.y, icon.scale]).toEqual([expect.closeTo(25, 0), expect.closeTo(-50, 0), expect.closeTo(0.5, 1)]);
});

test("a loop is the browser's to play, about the pin of its node, and gives way to a newer one", () => {
  const card = stage.add(Box, { width: 100, height: 100, right: 0 });
  const pulse = new TweenLoopUtil(card, { scale: 0.8, y: -20 }, { scale: 1, y: 0 }, 100, 300);
  pulse.start();
  stage.update();
  expect(vi.getTimerCount()).toBe(0);
  const [, name] = /^(\S+) 400ms linear infinite$/.exec(card.el.style.animation) ?? [];
  expect(document.head.textContent).toContain(
    `@keyframes ${name} { 0%, 100% { scale: 1; translate: 0 0px } 25% { scale: 0.8; translate: 0 -20px } }`,
  );
  expect(card.el.style.transformOrigin).toBe('100px 0px');

  const turning = new TweenLoopUtil(card, { rotation: 360 }, { rotation: 0 }, 3000, 0);
  turning.start();
  pulse.stop();
  expect([pulse.isTweening, turning.isTweening]).toEqual([false, true]);
  turning.stop();
  expect(card.el.style.animation).toBe('');
});

const counter = () => ({
  ticks: 0,
  tick(): void {
    this.ticks++;
  },
});

test('starting a timer again replaces it', () => {
  const owner = counter();
  timer.every(owner, owner.tick, 100);
  vi.advanceTimersByTime(150);
  timer.every(owner, owner.tick, 20);
  vi.advanceTimersByTime(90);
  expect(owner.ticks).toBe(5);
  timer.stop(owner);
  vi.advanceTimersByTime(1000);
  expect(owner.ticks).toBe(5);
  timer.once(owner, owner.tick, 50);
  vi.advanceTimersByTime(1000);
  expect(owner.ticks).toBe(6);
});

test('what a sleeping page has missed of a timer is left out, and its rhythm goes on', () => {
  const [start, owner] = [performance.now(), counter()];
  timer.every(owner, owner.tick, 100);
  const clock = vi.spyOn(performance, 'now').mockReturnValue(start + 3050);
  vi.advanceTimersByTime(100);
  expect(owner.ticks).toBe(1);
  vi.advanceTimersByTime(49);
  expect(owner.ticks).toBe(1);
  vi.advanceTimersByTime(1);
  expect(owner.ticks).toBe(2);
  timer.stop(owner);
  clock.mockRestore();
});

test('what a node does at every frame rests while it does not show, and may be stopped there', async () => {
  const [page, drawn] = [stage.add(Box), vi.fn()];
  const field = page.add(Box);
  const frames = async (): Promise<number> => {
    drawn.mockClear();
    await vi.advanceTimersByTimeAsync(160);
    return drawn.mock.calls.length;
  };
  timer.frames(field, drawn);
  expect(await frames()).toBeGreaterThan(5);
  page.removeSelf();
  await frames();
  expect(vi.getTimerCount()).toBe(0);
  stage.add(page);
  expect(await frames()).toBeGreaterThan(5);
  page.visible = false;
  await frames();
  timer.stop(field, drawn);
  page.visible = true;
  expect(await frames()).toBe(0);
});

test('what fails at every frame keeps nothing else from moving', async () => {
  const drawn = vi.fn();
  timer.frames(stage.add(Box), () => {
    throw new Error('no record');
  });
  timer.frames(stage.add(Box), drawn);
  await vi.advanceTimersByTimeAsync(160);
  expect(drawn.mock.calls.length).toBeGreaterThan(5);
  expect(takeFaults()[0]).toMatchObject({ message: 'no record' });
});

test('a cleared page stops whatever it has started, tells who listens, and starts nothing again', async () => {
  const page = stage.add(Box);
  const row = page.add(Box);
  const [ticks, cleared] = [vi.fn(), vi.fn()];
  row.onDispose(cleared);
  void tween(row, { x: 100 }, 100).then(ticks);
  timer.every(row, ticks, 10);
  page.dispose();
  page.dispose();
  timer.every(row, ticks, 10);
  void tween(row, { x: 100 }, 100).then(ticks);
  row.visible = false;
  row.add(Box);
  await vi.advanceTimersByTimeAsync(500);
  expect(ticks).not.toHaveBeenCalled();
  expect(cleared).toHaveBeenCalledTimes(1);
  expect(stage.children).not.toContain(page);
});
