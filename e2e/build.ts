import { build } from 'vite';
import { openBrowser } from '../scripts/findBrowser.ts';

export async function setup(): Promise<void> {
  // Whoever has none reads so at once, and not from each journey.
  await (await openBrowser()).close();
  await build({ logLevel: 'warn' });
}
