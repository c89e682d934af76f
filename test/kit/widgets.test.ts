import { expect, test, vi } from 'vitest';
import {
  Box,
  Button,
  CheckBox,
  Dialog,
  FrameAnimation,
  HSlider,
  Image,
  Label,
  List,
  Panel,
  ProgressBar,
  Tab,
  VBox,
  ViewStack,
  installPictures,
  rehearse,
  stage,
} from '../../src/kit/index.ts';

installPictures(
  new Map([
    ['def/tab.png', [100, 80]],
    ['def/pb.png', [300, 20]],
    ['def/pb_bar.png', [300, 20]],
    ['def/run.png', [300, 50]],
    ['def/lost.png', [100, 80]],
    ['def/scene.png', [100, 80]],
  ]),
);

class Row extends Box {
  readonly titleLab = this.add(Label);
  constructor() {
    super();
    this.set({ width: 300, height: 100 });
  }
}

function listOf(count: number, props = {}): List<Row> {
  const list = stage.add(new List(Row), { width: 300, height: 500, spaceY: 10, ...props });
  list.renderHandler = (cell, index) => (cell.titleLab.text = index);
  list.array = Array.from({ length: count });
  return list;
}

test('a list builds the rows near view, and its cells pass from row to row', () => {
  const list = listOf(200);
  const build = vi.fn();
  list.cellHandler = build;
  expect(list.cells.length).toBeLessThan(10);
  list.scrollTo(100);
  expect([list.scroll, list.getCell(100)?.titleLab.text, list.getCell(0)]).toEqual([11_000, '100', undefined]);
  expect(list.getCell(100)?.toStage().y).toBe(0);
  list.scrollTo(199);
  expect(list.scroll).toBe(200 * 110 - 10 - 500);
  expect(build.mock.calls.length).toBeLessThan(8);
});

test('rows stand in the page in their order whatever happens to the list, and none is moved that was there before', () => {
  const list = listOf(50);
  const content = list.el.querySelector('.content')!;
  const put = vi.spyOn(content, 'insertBefore');
  const order = (): number[] => Array.from(content.querySelectorAll(':scope > :not(.hidden)'), (el) => Number(el.textContent));
  const rows = (count: number) => Array.from({ length: count });
  const events: Readonly<Record<string, () => void>> = {
    'scrolled down': () => (list.scroll = 330),
    'and further': () => (list.scroll = 770),
    'back up': () => (list.scroll = 440),
    'far away': () => list.scrollTo(30),
    'drawn anew': () => list.refresh(),
    'emptied and filled': () => [[], rows(50)].forEach((array) => (list.array = array)),
    shorter: () => (list.array = rows(3)),
    longer: () => (list.array = rows(20)),
    'a grid': () => list.set({ width: 950, repeatX: 3 }),
  };
  for (const [event, happen] of Object.entries(events)) {
    const before = order();
    put.mockClear();
    happen();
    const now = order();
    expect([event, ...now]).toEqual([event, ...now.toSorted((a, b) => a - b)]);
    expect(now).toEqual(list.cells.map((cell) => list.indexOf(cell)));
    expect(put.mock.calls.length, event).toBeLessThanOrEqual(now.filter((row) => !before.includes(row)).length);
  }
});

test('a row keeps its cell as long as the player has the focus or a finger in it, wherever the list is scrolled to', () => {
  const list = listOf(50);
  const [, typed, touched] = list.cells as [Row, Row, Row];
  const button = typed.add(Button);
  const finger = (type: string): boolean =>
    touched.el.dispatchEvent(
      Object.assign(new Event(type, { bubbles: true }), { changedTouches: [{ identifier: 0, clientY: 0 }] }),
    );
  button.el.focus();
  finger('touchstart');
  list.scrollTo(30);
  list.refresh();
  expect(list.cells.slice(0, 3).map(({ titleLab }) => titleLab.text)).toEqual(['1', '2', '27']);
  expect([list.indexOf(typed), list.indexOf(touched), document.activeElement]).toEqual([1, 2, button.el]);
  finger('touchend');
  list.array = [1];
  expect(list.cells).toHaveLength(1);
  button.el.blur();
  list.array = Array.from({ length: 50 });
  list.scrollTo(30);
  expect(list.indexOf(list.cells[0]!)).toBe(27);
});

test('a list that does not show draws nothing before it does, or somebody asks for a cell', () => {
  const list = listOf(50);
  const render = vi.fn();
  list.renderHandler = render;
  list.removeSelf();
  for (const array of [
    [1, 2],
    [1, 2, 3],
  ])
    list.array = array;
  expect(render).not.toHaveBeenCalled();
  stage.add(list);
  expect(render).toHaveBeenCalledTimes(3);
  list.removeSelf();
  list.array = [1];
  expect([list.cells.length, render.mock.calls.length]).toEqual([1, 4]);
});

test('a list follows its data: redrawn in place, shorter, longer, empty', () => {
  const list = listOf(50);
  list.scrollTo(20);
  const cell = list.getCell(21);
  list.refresh();
  expect([list.getCell(21), list.scroll]).toEqual([cell, 2200]);
  list.array = [1, 2];
  expect([list.scroll, list.cells.length]).toEqual([0, 2]);
  list.array = [];
  expect(list.cells).toEqual([]);
});

test('a list that follows its rows leaves each where the player has seen it, and the selection with its row', () => {
  const list = stage.add(new List(Row), { width: 300, height: 500 }).of<{ id: number; name: string }>({
    render: (cell, { name }) => (cell.titleLab.text = name),
  });
  const selected = vi.fn();
  const show = (ids: string): string => {
    list.follow([...ids].map((id) => ({ id: Number(id), name: id })));
    return list.cells.map((cell) => cell.titleLab.text).join('');
  };
  expect(show('123')).toBe('123');
  list.selectedIndex = 1;
  list.selectHandler = selected;
  expect([show('53214'), list.selectedIndex]).toEqual(['12354', 1]);
  expect([show('432'), list.selectedIndex, selected.mock.calls]).toEqual(['234', 0, []]);
  expect([show('34'), list.selectedIndex, selected.mock.calls]).toEqual(['34', -1, [[-1]]]);
  // While the list can't be seen, its rows may take their new order.
  list.visible = false;
  show('4321');
  list.visible = true;
  expect(list.array.map(({ id }) => id)).toEqual([4, 3, 2, 1]);
});

test('a log goes on at its end, and leaves whoever reads what went before', () => {
  const log = listOf(20);
  const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);
  log.scrollTo(20);
  log.tell(upTo(21));
  expect(log.scroll).toBe(log.maxScroll);
  log.scrollTo(3);
  log.tell(upTo(22));
  expect(log.scroll).toBe(330);
  // When the log is shown again it starts at its end.
  log.removeSelf();
  log.tell(upTo(22));
  expect(log.scroll).toBe(log.maxScroll);
});

test('cells fill the lines of a grid, and a list without a height shows every row', () => {
  const grid = listOf(8, { width: 950, spaceX: 20, height: undefined });
  expect(grid.height).toBe(3 * 110 - 10);
  expect([grid.getCell(4)!.x, grid.getCell(4)!.y]).toEqual([320, 110]);
  grid.repeatX = 2;
  expect([grid.height, grid.getCell(7)!.y]).toEqual([430, 330]);
});

test('a last line that is not full can stand in the middle, and leaves it when rows come', () => {
  const grid = listOf(5, { width: 950, spaceX: 20, centersLast: true });
  expect([3, 4].map((index) => grid.getCell(index)!.x)).toEqual([160, 480]);
  grid.array = Array.from({ length: 6 });
  expect([3, 4, 5].map((index) => grid.getCell(index)!.x)).toEqual([0, 320, 640]);
});

test('a list fades at the ends beyond which it goes on, but not over a row that stands there whole', () => {
  const list = listOf(20);
  const ends = (): boolean[] => {
    stage.update();
    return ['from-before', 'goes-on'].map((name) => list.el.classList.contains(name));
  };
  expect(ends()).toEqual([false, true]);
  list.scroll = 570;
  expect(ends()).toEqual([true, true]);
  list.scrollTo(5);
  expect(ends()).toEqual([false, true]);
  list.scrollTo(19);
  expect(ends()).toEqual([true, false]);
  list.array = [1, 2];
  expect(ends()).toEqual([false, false]);
});

test('a tap on a row selects it once and reports each time, wherever in the row it lands', () => {
  const list = listOf(5);
  const [selected, tapped] = [vi.fn(), vi.fn()];
  Object.assign(list, { selectHandler: selected, tapHandler: tapped });
  list.getCell(2)!.titleLab.touch();
  list.getCell(2)!.touch();
  list.selectedIndex = -1;
  expect(tapped.mock.calls).toEqual([[2], [2]]);
  expect(selected.mock.calls).toEqual([[2], [-1]]);
});

test('a panel knows its range at once, also off the display, and reads what was set', () => {
  const panel = new Panel();
  panel.set({ width: 100, height: 100 });
  const column = panel.add(VBox);
  for (let i = 0; i < 5; i++) column.add(Box, { width: 50, height: 30 });
  expect(panel.maxScroll).toBe(50);
  panel.scroll = 99;
  expect([panel.scroll, column.children[4]!.toStage().y]).toEqual([50, 70]);
  column.children[0]!.removeSelf();
  expect([panel.maxScroll, panel.scroll]).toEqual([20, 20]);
});

test('a picture that its own request does not bring is fetched like any other file, ever more rarely, and drawn when it comes', async () => {
  let isBroken = true;
  const fetch = vi.fn(
    async () => new Response('picture', { status: isBroken ? 502 : 200, headers: { 'content-type': 'image/webp' } }),
  );
  vi.stubGlobal('fetch', fetch);
  vi.spyOn(HTMLImageElement.prototype, 'decode').mockImplementation(async function (this: HTMLImageElement) {
    if (!this.src.startsWith('data:')) throw new Error('gone');
  });
  const { el } = stage.add(Image, { skin: 'lost_png' });
  stage.update();
  await vi.advanceTimersByTimeAsync(4000);
  expect([el.style.backgroundImage, fetch.mock.calls.length]).toEqual([expect.stringContaining('lost.png'), 3]);
  isBroken = false;
  await vi.advanceTimersByTimeAsync(2000);
  expect(el.style.backgroundImage).toContain(`data:image/webp;base64,${btoa('picture')}`);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test('a page that fails when it is tried out takes no picture away from the others', () => {
  const page = stage.add(Box, { width: 100 });
  page.onResize(() => {
    throw new Error('no record');
  });
  expect(() => rehearse(() => stage.update())).toThrow('no record');
  page.dispose();
  const { el } = stage.add(Image, { skin: 'scene_png' });
  stage.update();
  expect(el.style.backgroundImage).toContain('scene.png');
});

test('tabs and view stacks show one of theirs, and report changes only', () => {
  const [tab, stack, changed] = [stage.add(Tab), stage.add(ViewStack), vi.fn()];
  tab.selectHandler = changed;
  for (let i = 0; i < 3; i++) {
    tab.add(Button, { skin: 'tab_png', stateNum: 2 });
    stack.add(Box);
  }
  expect(tab.items.map((item) => item.selected)).toEqual([true, false, false]);
  tab.items[1]!.touch();
  tab.items[1]!.touch();
  stack.selectedIndex = 1;
  expect(changed.mock.calls).toEqual([[1]]);
  expect(stack.children.map((child) => child.visible)).toEqual([false, true, false]);
  tab.selectedIndex = -1;
  expect(tab.items.some((item) => item.selected)).toBe(false);
  expect([tab.width, tab.height]).toEqual([300, 40]);
});

test('a slider reports drags and code, a check box the player only', () => {
  const [slider, box, slid, checked] = [stage.add(HSlider, { min: 1, max: 12 }), stage.add(CheckBox), vi.fn(), vi.fn()];
  slider.onChange = slid;
  slider.value = 20;
  slider.max = 1;
  slider.max = 1;
  expect([slider.value, slid.mock.calls]).toEqual([1, [[12], [1]]]);
  box.onChange = checked;
  box.selected = true;
  expect(checked).not.toHaveBeenCalled();
  box.touch();
  expect([box.selected, checked.mock.calls]).toEqual([false, [[false]]]);
});

test('a progress bar finds the picture of its filling, and holds a value between 0 and 1', () => {
  const bar = stage.add(ProgressBar, { skin: 'pb_png', value: 1.5 });
  expect([bar.bar.skin, bar.value, bar.bar.width]).toEqual(['def/pb_bar.png', 1, 300]);
});

test('an animation told to play before its frames have come plays when they have, and reports its end', () => {
  const [hero, ended] = [stage.add(FrameAnimation, { frameTime: 100 }), vi.fn()];
  hero.onPlayComplete(ended);
  hero.play(0, false);
  vi.advanceTimersByTime(1000);
  expect(ended).not.toHaveBeenCalled();
  const frames = [0, 100, 200].map((x) => ({ x, y: 0, w: 100, h: 50, offsetX: 0, offsetY: 0 }));
  hero.atlas = { skin: 'run_png', width: 100, height: 50, frames };
  expect([hero.width, hero.isPlaying]).toEqual([100, true]);
  vi.advanceTimersByTime(300);
  expect([ended.mock.calls.length, hero.isPlaying]).toEqual([1, false]);
});

test('a loop holds still behind a dialog, but not in it, and goes on when the dialog has gone', () => {
  const frames = Array.from({ length: 100 }, (_, x) => ({ x, y: 0, w: 1, h: 1, offsetX: 0, offsetY: 0 }));
  const dialog = new Dialog();
  const lights = [stage, dialog].map((box) =>
    box.add(FrameAnimation, { atlas: { skin: 'run_png', width: 1, height: 1, frames } }),
  );
  const moving = (): boolean[] => {
    const before = lights.map(({ el }) => el.style.backgroundPosition);
    vi.advanceTimersByTime(1000);
    return lights.map(({ el }, i) => el.style.backgroundPosition !== before[i]);
  };
  void dialog.popup(stage, false);
  for (const light of lights) light.play();
  expect(moving()).toEqual([false, true]);
  dialog.dispose();
  expect(moving()).toEqual([true, false]);
  lights[0]!.dispose();
});

test('a loop rests while it is off the display, and goes on when it is back', () => {
  const frames = [0, 100, 200].map((x) => ({ x, y: 0, w: 100, h: 50, offsetX: 0, offsetY: 0 }));
  const icon = stage.add(Box);
  const light = icon.add(FrameAnimation, { atlas: { skin: 'run_png', width: 100, height: 50, frames } });
  light.play();
  icon.removeSelf();
  vi.advanceTimersByTime(150);
  expect(vi.getTimerCount()).toBe(0);
  stage.add(icon);
  const before = light.el.style.backgroundPosition;
  vi.advanceTimersByTime(100);
  expect(light.el.style.backgroundPosition).not.toBe(before);
});
