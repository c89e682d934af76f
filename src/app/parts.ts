import { fetchFile, untilSilence } from '../kit/index.ts';

const kept = new Map<string, Promise<unknown>>();

/** Has a file in the browser's store. */
function keep(url: string): Promise<unknown> {
  const file = kept.get(url) ?? fetchFile(url);
  kept.set(url, file);
  file.catch(() => kept.delete(url));
  return file;
}

/** The browser has asked for a script itself, in vain: it does so again only on a new page. */
export class LostScript extends Error {}

/**
 * Runs a part of the program that comes later. Of a script that has failed or never ends browsers don't think again: its files, which
 * the built page names, are fetched like any other, and then run out of the browser's store.
 */
export async function runPart<Part>(name: string, run: () => Promise<Part>): Promise<Part> {
  const files = document.querySelectorAll<HTMLLinkElement>(`link[rel=${name}]`);
  await Promise.all(Array.from(files, ({ href }) => keep(href)));
  // Sources come one by one, and nobody hears them: a busy machine may take long to make them ready.
  return (files.length ? untilSilence(run) : run()).catch((cause: unknown) => {
    // Some hosts forbid to keep anything.
    throw new LostScript(`The part ${name} of the program did not run`, { cause });
  });
}

/** A built page names its program by what that holds: no change of it leaves this name as it was. */
const programOf = (page: Document): string | null | undefined => page.querySelector('link[rel=gameViews]')?.getAttribute('href');

/** Whether the host's page brings another program by now. What names none is somebody else's, such as a hotel's login to its network. */
export async function hasOtherProgram(): Promise<boolean> {
  const own = programOf(document);
  if (!own) return false;
  const answer = await fetch(location.href, { cache: 'no-cache' });
  const current = programOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  return !!current && current !== own;
}
