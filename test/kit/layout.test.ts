import { expect, test, vi } from 'vitest';
import { Box, HBox, Label, VBox, stage } from '../../src/kit/index.ts';

test('a node lies where its margins, centre, anchor and size put it', () => {
  const parent = stage.add(Box, { width: 400, height: 200 });
  const place = (props: Partial<Box>): number[] => {
    const node = parent.add(Box, props);
    return [node.toStage().x, node.toStage().y, node.width, node.height];
  };
  expect(place({ x: 10, y: 20, width: 30, height: 40 })).toEqual([10, 20, 30, 40]);
  expect(place({ left: 10, right: 20, top: 0, bottom: 0 })).toEqual([10, 0, 370, 200]);
  expect(place({ right: 10, bottom: 5, width: 30, height: 40 })).toEqual([360, 155, 30, 40]);
  expect(place({ centerX: 10, centerY: -5, width: 100, height: 50 })).toEqual([160, 70, 100, 50]);
  expect(place({ x: 50, y: 50, width: 20, height: 20, anchorX: 0.5, pivotY: 5 })).toEqual([40, 45, 20, 20]);
  expect(place({ left: 7, width: 20, height: 20, anchorX: 0.5 })).toEqual([7, 0, 20, 20]);
});
