import { expect, test, vi } from 'vitest';
import { Box, type Props, HBox, Image, Label, VBox, installPictures, resetAll, scaleMode, stage } from '../../src/kit/index.ts';

installPictures(new Map([['def/assets/home/btn_map.png', [120, 90]]]));

const place = (node: Box): number[] => [node.toStage().x, node.toStage().y, node.width, node.height];

test('a node lies where its margins, middle, anchor and size put it', () => {
  const parent = stage.add(Box, { width: 400, height: 200 });
  const placed = (props: Props<Box>): number[] => place(parent.add(Box, props));
  expect(placed({ x: 10, y: 20, width: 30, height: 40 })).toEqual([10, 20, 30, 40]);
  expect(placed({ left: 10, right: 20, top: 0, bottom: 0 })).toEqual([10, 0, 370, 200]);
  expect(placed({ right: 10, bottom: 5, width: 30, height: 40 })).toEqual([360, 155, 30, 40]);
  expect(placed({ centerX: 10, centerY: -5, width: 100, height: 50 })).toEqual([160, 70, 100, 50]);
  expect(placed({ x: 50, y: 50, width: 20, height: 20, anchorX: 0.5, pivotY: 5 })).toEqual([40, 45, 20, 20]);
  expect(placed({ left: 7, width: 20, height: 20, anchorX: 0.5 })).toEqual([7, 0, 20, 20]);
  expect(placed({ left: NaN, right: 10, width: 20, height: 20 })).toEqual([370, 0, 20, 20]);
});

test('of two properties that disagree the last one written counts', () => {
  const node = stage.add(Box, { left: 0, right: 0, height: 10 });
  node.width = 300;
  expect(place(node)).toEqual([0, 0, 300, 10]);
  node.right = 0;
  expect(node.width).toBe(1080);
  node.centerX = 0;
  expect(place(node)).toEqual([390, 0, 300, 10]);
  node.x = 5;
  expect(node.left ?? node.right ?? node.centerX).toBeUndefined();
});

test('places and sizes are right at once, also off the display and after every write', () => {
  const page = new Box().set({ width: 1000, height: 100 });
  const row = page.add(HBox, { right: 0, space: 10 });
  const title = row.add(Label, { text: '官居一品', fontSize: 40 });
  const icon = row.add(Image, { skin: 'btn_map_png' });
  expect([title.width, icon.width, row.width, row.toStage().x]).toEqual([160, 120, 290, 710]);
  title.text = '官';
  expect([row.width, row.toStage().x, icon.toStage().x]).toEqual([170, 830, 880]);
  icon.visible = false;
  expect(row.width).toBe(40);
  page.width = 500;
  expect(title.toStage().x).toBe(460);
});

test('a page off the display keeps the room that it had', () => {
  const page = stage.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });
  const sizes = vi.fn();
  page.onResize(sizes);
  expect(page.height).toBe(1920);
  page.removeSelf();
  expect(page.height).toBe(1920);
  stage.height = 1700;
  stage.add(page);
  expect(page.height).toBe(1700);
  expect(sizes).toHaveBeenCalledTimes(2);
  stage.height = 1920;
});

test('resize handlers run before the first read after a write, and have the last word', () => {
  const page = stage.add(Box, { left: 0, right: 0, height: 100 });
  const half = page.add(Box, { height: 10 });
  const inner = half.add(Box, { left: 0, right: 0, height: 10 });
  page.onResize(() => (half.width = page.width / 2));
  expect(inner.width).toBe(540);
  page.right = 80;
  expect(inner.width).toBe(500);
});

test('rows and columns place what is shown, by its order, and lie across as told', () => {
  const column = stage.add(VBox, { space: 5, align: 'center' });
  const [first, second, third] = [20, 60, 40].map((width) => column.add(Box, { width, height: 10 })) as [Box, Box, Box];
  expect([first, second, third].map((node) => [node.toStage().x, node.toStage().y])).toEqual([
    [20, 0],
    [0, 15],
    [10, 30],
  ]);
  column.addChildAt(third, 0);
  second.visible = false;
  expect([third.toStage().y, first.toStage().y, column.height]).toEqual([0, 15, 25]);
  // A node can be moved out of its place in the column and back, as pages do to slide rows in.
  first.x = 500;
  expect(first.toStage().x).toBe(510);
  first.x = 0;
  expect(first.toStage().x).toBe(10);
});

test('stage positions follow scale, rotation, mirroring and anchors, there and back', () => {
  const turned = stage.add(Box, { x: 500, y: 500, width: 200, height: 100, anchorX: 0.5, anchorY: 0.5, rotation: 90, scale: 2 });
  const spot = turned.add(Box, { right: 0, bottom: 0, width: 10, height: 10 });
  const { x, y } = spot.toStage(10, 10);
  expect([Math.round(x), Math.round(y)]).toEqual([400, 700]);
  const back = spot.toLocal(x, y);
  expect([Math.round(back.x), Math.round(back.y)]).toEqual([10, 10]);
  expect(turned.stageArea).toMatchObject({ x: expect.closeTo(400), y: expect.closeTo(300), width: expect.closeTo(200) });

  const mirrored = stage.add(Box, { x: 100, width: 50, height: 50, anchorX: 0.5, skewY: 180 });
  expect(mirrored.toStage(0).x).toBe(125);
  // A node that is placed by its lower edge grows upwards.
  const hanging = stage.add(Box, { bottom: 0, width: 10, height: 100, scale: 2 });
  expect(hanging.stageArea.y).toBe(1720);
});

test('unsetting one way to place a node leaves the others alone', () => {
  const parent = stage.add(Box, { width: 100, height: 100 });
  const node = parent.add(Box, { width: 20, height: 20, right: 10, centerX: undefined, centerY: 0, top: Number.NaN });
  expect([node.x, node.y]).toEqual([70, 40]);
});

test.each([
  [0.6, 'showAll'],
  [2732 / 2048, 'showAll'],
  [1.5, 'fixedWidth'],
  [1334 / 750, 'fixedWidth'],
  [1.9, 'showAll'],
  [734 / 375, 'noScale'],
])('a window %f times as high as wide is filled by %s', (ratio, mode) => expect(scaleMode(ratio)).toBe(mode));

test('a layout is rescaled as it was told, and back without a trace', () => {
  const layout = stage.add(Box, { width: 100, height: 100 });
  const label = layout.add(Label, { left: 10, top: 20, fontSize: 25, text: '一二' });
  const tag = layout.add(Box, { name: 'qvTag', centerX: 8, width: 30 });
  const tagged = tag.add(Box, { x: 6, width: 20 });
  const stretched = layout.add(Box, { left: 10, right: 10 });
  resetAll(layout, 0.5);
  expect([tagged.x, tagged.width, label.fontSize]).toEqual([3, 20, 13]);
  expect([label.left, label.top, label.width, tag.centerX, tag.width, stretched.width]).toEqual([5, 10, 26, 4, 30, 90]);
  resetAll(layout, 2);
  expect([label.left, label.width, stretched.left]).toEqual([10, 50, 10]);
});

test('what is hidden is drawn when it shows', async () => {
  const page = stage.add(Box, { visible: false });
  const node = page.add(Box, { x: 30 });
  await Promise.resolve();
  expect(node.el.style.left).toBe('');
  page.visible = true;
  await Promise.resolve();
  expect(node.el.style.left).toBe('30px');
});
