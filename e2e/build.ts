import { build } from 'vite';
import { openBrowser } from '../scripts/findBrowser.ts';

export async function setup(): Promise<void> {
  // Opens a browser once, so that a missing one is reported here and not by every journey.
  await (await openBrowser()).close();
  await build({ logLevel: 'warn' });
}
