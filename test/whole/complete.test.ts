import { expect, test } from 'vitest';
import { resourceList } from '../../content/resources.ts';
import { type PageEntry, pages } from '../../src/app/pages.ts';
import { type Box, stage } from '../../src/kit/index.ts';
import { played } from '../played.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { open, openable, startAnew } from './pages.ts';

const keysOf = new Map(resourceList().groups.map(({ name, keys }) => [name, keys.split(',')]));
const keyOf = (skin: string): string => skin.slice(skin.lastIndexOf('/') + 1).replaceAll('.', '_');

function isInSight({ stageArea: { x, y, width, height } }: Box): boolean {
  return x < stage.width && x + width > 0 && y < stage.height && y + height > 0;
}
const picturesOf = (node: Box): string[] =>
  node.visible ? [...(node.skin && isInSight(node) ? [keyOf(node.skin)] : []), ...node.children.flatMap(picturesOf)] : [];

test('a page waits for all of its pictures that show as it opens', { timeout: 600_000 }, async () => {
  const game = await played(enrich);
  game.happen(leadAlliance);
  game.wait(2 * 86_400);
  const missing: string[] = [];
  for (const key of openable) {
    const later = keysOf.get(`${String((pages[key] as PageEntry).group)}Later`);
    if (!later) continue;
    await startAnew();
    expect(await open(key), key).toBe(true);
    const late = new Set(stage.children.flatMap(picturesOf).filter((picture) => later.includes(picture)));
    if (late.size) missing.push(`${key} opens without ${[...late].join(', ')}`);
  }
  expect(missing).toEqual([]);
});
