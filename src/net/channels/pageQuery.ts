import { nativeShell } from '../../app/environment.ts';

/** What the channel wrote into the page's address; the native shell's page has none. */
export const pageQuery = (): Readonly<Record<string, string>> =>
  nativeShell ? {} : Object.fromEntries(new URLSearchParams(location.search));
