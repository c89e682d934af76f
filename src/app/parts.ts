import { fetchFile, untilSilence } from '../kit/index.ts';

const kept = new Map<string, Promise<unknown>>();

/** Loads a file into the browser's cache. */
function keep(url: string): Promise<unknown> {
  const file = kept.get(url) ?? fetchFile(url);
  kept.set(url, file);
  file.catch(() => kept.delete(url));
  return file;
}

/** The error if the browser couldn't load a script. It tries again only after the page has been reloaded. */
export class LostScript extends Error {}

/**
 * Runs a later part of the program. Browsers never load a script again that has failed. So its files, which the built page lists, are
 * fetched like ordinary files first, with all retries, and then run from the browser's cache.
 */
export async function runPart<Part>(name: string, run: () => Promise<Part>): Promise<Part> {
  const files = document.querySelectorAll<HTMLLinkElement>(`link[rel=${name}]`);
  await Promise.all(Array.from(files, ({ href }) => keep(href)));
  // Unbuilt sources may take long on a busy machine, so for them there is no time limit.
  return (files.length ? untilSilence(run) : run()).catch((cause: unknown) => {
    // This may also happen if the host forbids caching.
    throw new LostScript(`The part ${name} of the program did not run`, { cause });
  });
}

/** The file name of the program in a built page. It contains a hash, so it differs after every change. */
const programOf = (page: Document): string | null | undefined => page.querySelector('link[rel=gameViews]')?.getAttribute('href');

/** Whether the host has another program by now. A page without any is ignored: it may be the login page of a public network. */
export async function hasOtherProgram(): Promise<boolean> {
  const own = programOf(document);
  if (!own) return false;
  const answer = await fetch(location.href, { cache: 'no-cache' });
  const current = programOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  return !!current && current !== own;
}
