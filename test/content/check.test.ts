import { expect, onTestFinished, test } from 'vitest';
import { faults, gaps } from '../../content/check/check.ts';
import { table, type TableFile } from '../../content/check/tables.ts';
import { files } from '../../content/files.ts';

test('tables agree with each other and with what the code says of them', () => {
  expect(faults()).toEqual([]);
});

test('every file that tables and code ask for can be made', () => {
  expect(gaps()).toEqual([]);
});

/** Changes or removes one value of a served file until the end of the test. */
function spoil(file: string, place: string, value: unknown): void {
  const served = files as Map<string, unknown>;
  const before = served.get(file);
  onTestFinished(() => void served.set(file, before));
  const copy: unknown = JSON.parse(JSON.stringify(table(file as TableFile)));
  const steps = place.split('.');
  const field = steps.pop()!;
  const row = steps.reduce((rows, step) => rows[step] as typeof rows, copy as Record<string, unknown>);
  if (value === undefined) delete row[field];
  else row[field] = value;
  served.set(file, copy);
}

test.each([
  ['config/girl', '2003.hero_id', 1099, '2003.hero_id there is no hero 1099'],
  ['config/girl', '2003.skills', undefined, '2003.skills is missing'],
  ['config/girl', '2003.name', '阿龘', '2003.name holds "龘", which no web font has: run `npm run fonts`'],
  ['config/girl', '2003.name', '阿·梨', '2003.name holds "·", which the brush face lacks'],
  ['config/place', '2.npcs.4.dialog', '', '2.npcs.4.dialog is empty'],
  ['config/title', '5.item_id', 10000, '5.item_id 10000 is no outfit'],
  ['config/item', '10622.usage', 0, '10622.usage must be 1: the answer to its use goes by it'],
  ['config/item', '11111', { name: '新物', desc: '新物', usage: 0, quality: 1 }, 'item_*_png has no file for 1: item_11111_png'],
  ['config/chapter_aside_3', '3.boss.0.type_id', 999, 'boss line 1 there is no boss 999'],
  ['config/text_config', '_any_不足', undefined, '_any_不足 has no entry, and src/'],
  ['config/text_config', 'Lv_any_.text', ['Lv_any_'], 'Lv_any_ "Lv_any_" must be a place alone'],
  ['story/guide_story', 'level', undefined, 'level is missing'],
  ['story/start_story_1', '0.bg', 'yd_9_png', 'yd_9_png has no file'],
])('%s with a spoilt %s is told in one line', (name, place, value, line) => {
  const file = `zhs/${name}.json`;
  spoil(file, place, value);
  expect([...faults(), ...gaps()]).toEqual([expect.stringContaining(`${file}: ${line}`)]);
});
