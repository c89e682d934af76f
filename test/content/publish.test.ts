import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { publish } from '../../content/publish.ts';
import { forgetUnused, keep } from '../../content/store.ts';

let folder: string;
beforeEach(() => void (folder = mkdtempSync(join(tmpdir(), 'content-'))));
afterEach(() => rmSync(folder, { recursive: true, force: true, maxRetries: 5 }));

const read = (path: string) => readFileSync(join(folder, path), 'utf8');
const [items, ranks] = ['zhs/config/item.json', 'zhs/config/level.json'];

test('a static host has each file where the version map leads, and a later build adds and removes only what changed', async () => {
  await publish(folder, [items, ranks], 'v1');
  const versions = JSON.parse(read('manifest.v1.json')) as Record<string, string>;
  for (const path of [items, `${versions[items]}/${items}`]) expect(read(path)).toContain('元宝');
  expect(read('res.zhs.v1.json')).toContain(items);

  const { written } = await publish(folder, [items, 'def/config/vip.json'], 'v1');
  expect(written).toEqual(['def/config/vip.json']);
  expect([ranks, versions[ranks]!].filter((path) => existsSync(join(folder, path)))).toEqual([]);
});

test('a build that fails leaves the last one whole', async () => {
  await publish(folder, [items], 'v1');
  const before = read('manifest.v1.json');
  const { failed } = await publish(folder, [ranks, 'zhs/config/lost.json'], 'v1');
  expect([...failed.keys()]).toEqual(['zhs/config/lost.json']);
  expect(read('manifest.v1.json')).toBe(before);
  expect(read(items)).toContain('元宝');
});

test('the store forgets only what is both old and out of use', async () => {
  for (const [name, days] of Object.entries({ used: 100, stale: 100, recent: 1 })) {
    const file = join(folder, 'ab', name);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, '');
    const made = new Date(Date.now() - days * 86_400_000);
    utimesSync(file, made, made);
  }
  await forgetUnused(new Set(['used']), folder);
  expect(readdirSync(join(folder, 'ab')).toSorted()).toEqual(['recent', 'used']);
});

test('what the store has no room for is served all the same', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const made = Buffer.from('made');
  // The store can't write files with names this long. What was made must be returned all the same.
  for (const sign of ['a', 'b']) expect(await keep({ name: sign.repeat(300), make: async () => made })).toBe(made);
  expect(told).toHaveBeenCalledOnce();
});
