import { expect, test } from 'vitest';
import { runPart } from '../../src/app/parts.ts';
import { later } from '../screen.ts';

test('sources may take long to be made ready: nobody gives them up', async () => {
  const part = runPart('gameViews', () => new Promise((come) => setTimeout(come, 20_000, 'all pages')));
  await later(20_000);
  await expect(part).resolves.toBe('all pages');
});
