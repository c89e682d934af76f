import { expect, test } from 'vitest';
import { AtlasLoop } from '../../src/app/widgets/AtlasLoop.ts';
import { stage, want } from '../../src/kit/index.ts';
import { later } from '../screen.ts';
import { serve } from '../ui/serve.ts';

test('of two loops that are asked for at once the later one plays, with its own frames', async () => {
  const atlas = (width: number) => ({
    skin: '',
    width,
    height: 10,
    frames: [
      { x: 0, y: 0 },
      { x: width, y: 0 },
    ],
  });
  await serve({ open_atlas: atlas(30), done_atlas: atlas(50) });
  const loop = stage.add(AtlasLoop);
  for (const key of ['open_atlas', 'done_atlas']) loop.key = key;
  await later(0);
  expect(loop.width).toBe(50);
  expect(document.head.textContent).toContain('@keyframes done_atlas { 0% { translate: 0px 0px } 50% { translate: -50px 0px } }');
});

test('a loop whose frames are there plays at once, however long the player waits for something else', async () => {
  await serve({ ring_atlas: { skin: '', width: 30, height: 10, frames: [{ x: 0, y: 0 }] } });
  void want(new Promise(() => {}));
  const loop = stage.add(AtlasLoop, { key: 'ring_atlas' });
  await later(0);
  expect(loop.width).toBe(30);
});
