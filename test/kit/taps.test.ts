import { afterEach, expect, test, vi } from 'vitest';
import { Box, Button, comeUpAnew, List, Panel, type Props, stage, tween } from '../../src/kit/index.ts';
import { lift, point, press, tapOn } from '../finger.ts';

/**
 * The clock begins anew with each test. Taps elsewhere make sure that the next test's first tap isn't taken for the second of a
 * double tap.
 */
afterEach(() => {
  for (const type of ['pointerdown', 'pointerup', 'pointerdown', 'pointerup']) point(type, stage, { x: 9999, y: 9999 });
});

function hearing<T extends Box>(node: T): { node: T; heard: string[] } {
  const heard: string[] = [];
  node.onPress(() => heard.push('press'));
  node.onRelease(() => heard.push('release'));
  node.onTap(() => heard.push('tap'));
  return { node, heard };
}

const size: Props<Box> = { x: 100, y: 100, width: 100, height: 100 };

test('a button that shrinks under the finger is still tapped at its edge', async () => {
  const { node, heard } = hearing(stage.add(Button, size));
  const edge = { x: 101, y: 150 };
  point('pointerdown', node, edge);
  void tween(node, { scale: 0.5 }, 100);
  await vi.advanceTimersByTimeAsync(150);
  point('pointerup', node, edge);
  expect(heard).toEqual(['press', 'release', 'tap']);
});

test('each press is followed by one release, and a finger that slides off or scrolls taps nothing', () => {
  const { node, heard } = hearing(stage.add(Button, size));
  press(node);
  point('pointermove', node, { x: 190, y: 190 });
  point('pointermove', node, { x: 400, y: 190 });
  point('pointermove', node, { x: 150, y: 150 });
  lift(node);
  press(node);
  point('pointercancel', node);
  lift(node);
  expect(heard).toEqual(['press', 'release', 'press', 'release']);
});

test('a finger that drags a panel taps nothing, though it stays on a large button and the browser is too busy to say so', () => {
  const panel = stage.add(Panel, { width: 300, height: 300 });
  const { node, heard } = hearing(panel.add(Button, { width: 300, height: 600 }));
  const start = { x: 150, y: 150 };
  const taps = [
    { x: 150, y: 100 },
    { x: 100, y: 150 },
  ].map((end) => {
    heard.length = 0;
    point('pointerdown', node, start);
    point('pointermove', node, end);
    point('pointerup', node, end);
    return heard.join();
  });
  expect(taps).toEqual(['press,release', 'press,release,tap']);
});

test('a button that was put in again during the press is tapped; one that has gone is not', () => {
  const { node, heard } = hearing(stage.add(Button, size));
  press(node);
  node.removeSelf();
  stage.add(node);
  lift(node);
  expect(heard).toContain('tap');
  heard.length = 0;
  press(node);
  node.removeSelf();
  lift(stage);
  expect(heard).toEqual(['press', 'release']);
});

test('a tap goes up to the stage unless it is stopped, also when its first handler closes the page', () => {
  const order: string[] = [];
  const page = stage.add(Box, size);
  const button = page.add(Button, { width: 50, height: 50 });
  page.onTap(({ target }) => order.push(target === button ? 'page' : 'other'));
  const endStage = stage.onTap(() => order.push('stage'));
  const end = button.onTap(() => {
    order.push('button');
    page.removeSelf();
  });
  button.touch();
  end();
  button.onTap((tap) => tap.stop());
  stage.add(page);
  button.touch();
  endStage();
  expect(order).toEqual(['button', 'page', 'stage']);
});

test('deaf, disabled and locked nodes hear nothing, but a press that has begun ends', () => {
  const page = stage.add(Box, size);
  const { node, heard } = hearing(page.add(Button, size));
  for (const state of [{ mouseEnabled: false }, { disabled: true }, { locked: true }]) {
    page.set(state);
    node.touch();
    page.set({ mouseEnabled: true, disabled: false, locked: false });
  }
  expect(heard).toEqual([]);
  press(node);
  page.locked = true;
  lift(node);
  expect(heard).toEqual(['press', 'release']);

  // A disabled button leaves the tap to the box around it.
  const around = hearing(page);
  page.locked = false;
  node.disabled = true;
  node.touch();
  expect([heard.length, around.heard]).toEqual([2, ['tap']]);

  node.mouseEnabled = false;
  node.disabled = true;
  node.disabled = false;
  node.touch();
  expect(heard).toHaveLength(2);
});

test('keys press buttons, and the click after a finger is not a second tap', () => {
  const { node, heard } = hearing(stage.add(Button, size));
  node.el.click();
  expect(heard).toEqual(['tap']);
  press(node);
  lift(node);
  node.el.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1 }));
  expect(heard.filter((what) => what === 'tap')).toHaveLength(2);
});

test('the second of two quick taps never reaches what the first has brought up or uncovered', async () => {
  const below = hearing(stage.add(Button, size));
  const page = hearing(stage.add(Button, size));
  page.node.onTap(() => page.node.removeSelf());
  const elsewhere = stage.add(Button, { ...size, x: 500 });
  tapOn(page.node);
  await vi.advanceTimersByTimeAsync(150);
  // A tap of the other thumb, elsewhere and in between, changes nothing about that.
  tapOn(elsewhere);
  tapOn(below.node);
  expect([page.heard.at(-1), below.heard]).toEqual(['tap', []]);
  // After a moment taps count again.
  await vi.advanceTimersByTimeAsync(250);
  tapOn(below.node);
  tapOn(below.node);
  expect(below.heard.filter((what) => what === 'tap')).toHaveLength(2);
});

test('the second of two quick taps does not reach the next row, which has moved up under the finger', async () => {
  const freed: unknown[] = [];
  class Row extends Button {
    constructor() {
      super();
      this.set({ width: 300, height: 100 });
    }
  }
  const list = stage.add(new List(Row), { width: 300, height: 500 }).of<string>({
    build: (cell, name) =>
      cell.onTap(() => {
        freed.push(name());
        list.follow(list.array.filter((each) => each !== name()));
      }),
    render: () => {},
  });
  list.array = ['甲', '乙', '丙'];
  const tapFirst = (): void => tapOn(list.getCell(0)!);
  tapFirst();
  await vi.advanceTimersByTimeAsync(150);
  tapFirst();
  expect(freed).toEqual(['甲']);
  await vi.advanceTimersByTimeAsync(400);
  tapFirst();
  expect(freed).toEqual(['甲', '乙']);
});

test('what becomes something else under the resting finger was not tapped', () => {
  const { node, heard } = hearing(stage.add(Button, size));
  press(node);
  comeUpAnew(node);
  lift(node);
  expect(heard).toEqual(['press', 'release']);
});
