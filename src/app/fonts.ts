import './fonts.css';
import { firstRest, rest, watchFonts } from '../kit/index.ts';

/** The style sheet that says which file holds which signs; browsers fetch the files that a text needs. */
let sheet: { readonly link: HTMLLinkElement; readonly loaded: Promise<unknown> } | undefined;
/** Sheets of which a face has failed, and their spares: what they have brought is shown until a new sheet is there. */
const former: HTMLLinkElement[] = [];

function addSheet(href: string): NonNullable<typeof sheet> {
  const link = Object.assign(document.createElement('link'), { rel: 'stylesheet', href });
  const loaded = new Promise((resolve, reject) => {
    link.addEventListener('load', resolve);
    link.addEventListener('error', () => reject(new Error(`The fonts' style sheet ${href} did not load`)));
  });
  const renew = (): void => {
    for (const old of former.splice(0)) old.remove();
    watchFonts(planSpare);
  };
  return { link: document.head.appendChild(link), loaded: loaded.then(renew) };
}

let restMs = firstRest;
let plan: Promise<void> | undefined;
const planSpare = (): void => void (plan ??= rest(restMs).then(addSpare));

/**
 * A face that has failed is never fetched again, and leaves its signs to another hand. So the same faces come once more as a spare,
 * ahead of all other sheets: there browsers look only for what the later ones don't bring.
 */
function addSpare(nextRestMs: number): void {
  plan = undefined;
  restMs = nextRestMs;
  const spare = (sheet?.link ?? former.at(-1)!).cloneNode() as HTMLLinkElement;
  spare.addEventListener('load', () => watchFonts(planSpare));
  former.push(spare);
  document.head.prepend(spare);
}

/** Has a family at hand before it is shown, so that texts are measured as they will stand. */
export async function loadFont(family: string, sheetUrl: string, signal?: AbortSignal): Promise<void> {
  const own = (sheet ??= addSheet(sheetUrl));
  // A face that has failed is never fetched again: the next try needs faces of its own.
  const drop = (): void => {
    if (sheet !== own) return;
    sheet = undefined;
    former.push(own.link);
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

type Span = readonly [from: number, to: number];
const spansOf = ({ unicodeRange }: FontFace): Span[] =>
  unicodeRange.split(',').map((range) => {
    const [from = '', to = from] = range.trim().slice(2).split('-');
    return [parseInt(from, 16), parseInt(to, 16)];
  });

/**
 * Fetches the parts of a family's faces that hold these signs, so that none of them is first shown in another hand. As for a text, of
 * the parts of one weight that have a sign the last counts: `document.fonts.load` would fetch them all.
 */
export async function loadSigns(text: string, family = 'Court Serif'): Promise<void> {
  const signs = new Set(Array.from(text, (sign) => sign.codePointAt(0)!));
  const missing = new Map<string, Set<number>>();
  const parts = [...(document.fonts ?? [])].filter((face) => face.family.replace(/["']/g, '') === family).reverse();
  const needed = parts.filter((face) => {
    const left = missing.get(face.weight) ?? new Set(signs);
    missing.set(face.weight, left);
    const spans = spansOf(face);
    const held = [...left].filter((sign) => spans.some(([from, to]) => from <= sign && sign <= to));
    for (const sign of held) left.delete(sign);
    return held.length > 0;
  });
  await Promise.all(needed.map((face) => face.load().catch(() => {})));
}
