// @vitest-environment node
import { execFileSync } from 'node:child_process';
import { expect, test } from 'vitest';

test('nobody loses what he has reached or may buy again in the night in which the clocks go forward', () => {
  const told = execFileSync(process.execPath, ['--import', 'tsx', 'test/world/shortNight.ts'], {
    env: { ...process.env, TZ: 'Europe/Berlin' },
    encoding: 'utf8',
  });
  const { before, after } = JSON.parse(told);
  expect(before).toMatchObject({ targets: expect.arrayContaining([[8, 1]]), packsLeft: expect.arrayContaining([2]) });
  expect(after).toEqual(before);
});
