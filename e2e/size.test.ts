import { expect, test } from 'vitest';
import { weigh } from '../scripts/weigh.ts';

test('nobody waits for the code of later pages before the first one shows', () => {
  const { first, all } = weigh('dist/client');
  expect(first).toBeLessThan(150);
  expect(all).toBeGreaterThan(first);
});
