import './fonts.css';
import { watchFonts } from '../kit/index.ts';

/** The style sheet that says which file holds which signs; browsers fetch the files that a text needs. */
let sheet: { readonly link: HTMLLinkElement; readonly loaded: Promise<unknown> } | undefined;

function addSheet(href: string): NonNullable<typeof sheet> {
  const link = Object.assign(document.createElement('link'), { rel: 'stylesheet', href });
  const loaded = new Promise((resolve, reject) => {
    link.addEventListener('load', resolve);
    link.addEventListener('error', () => reject(new Error(`The fonts' style sheet ${href} did not load`)));
  });
  return { link: document.head.appendChild(link), loaded: loaded.then(watchFonts) };
}

/** Has a family at hand before it is shown, so that texts are measured as they will stand. */
export async function loadFont(family: string, sheetUrl: string, signal?: AbortSignal): Promise<void> {
  const own = (sheet ??= addSheet(sheetUrl));
  // A face that has failed is never fetched again: the next try needs faces of its own.
  const drop = (): void => {
    own.link.remove();
    if (sheet === own) sheet = undefined;
  };
  signal?.addEventListener('abort', drop);
  try {
    await own.loaded;
    await Promise.all(['normal', 'bold'].map((weight) => document.fonts.load(`${weight} 16px '${family}'`)));
  } catch (cause) {
    drop();
    throw cause;
  }
}

/** Fetches the parts of the running texts' faces that hold these signs, so that none of them is first shown in another hand. */
export async function loadSigns(text: string): Promise<void> {
  const signs = [...new Set(text)].join('');
  for (const weight of ['normal', 'bold']) await document.fonts?.load(`${weight} 16px 'Court Serif'`, signs).catch(() => {});
}
