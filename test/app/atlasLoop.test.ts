import { expect, test, vi } from 'vitest';
import { initResources, loadRes } from '../../src/app/resources.ts';
import { AtlasLoop, Ornament } from '../../src/app/widgets/AtlasLoop.ts';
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

test('what only adorns is fetched once nobody waits for anything else; all other loops, and what has come, play at once', async () => {
  const atlas = { skin: '', width: 30, height: 10, frames: [{ x: 0, y: 0 }] };
  const resources = ['ring_atlas', 'chest_atlas', 'flower_atlas'].map((name) => ({ name, type: 'json', url: `${name}.json` }));
  const list = { groups: [], fonts: [], resources };
  vi.stubGlobal('fetch', async (url: string) => Response.json(url.includes('res.zhs') ? list : atlas));
  await initResources('');
  await loadRes('ring_atlas');
  let come = (): void => {};
  void want(new Promise<void>((end) => (come = end)));
  const loops = [
    stage.add(Ornament, { key: 'ring_atlas' }),
    stage.add(AtlasLoop, { key: 'chest_atlas' }),
    stage.add(Ornament, { key: 'flower_atlas' }),
  ];
  await later(0);
  expect(loops.map(({ width }) => width)).toEqual([30, 30, 0]);
  come();
  await later(0);
  expect(loops.map(({ width }) => width)).toEqual([30, 30, 30]);
});
