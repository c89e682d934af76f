import './fonts.css';
import { fetchInTurn, firstRest, listenAnew, measureAnew, rest } from '../kit/index.ts';

/** A part of a font, by its file and the range of signs that it holds. */
export interface FontPart {
  readonly family: string;
  readonly weight: string;
  readonly signs: string;
  readonly url: string;
}

interface Offer {
  readonly face: FontFace;
  readonly renew: () => void;
  /** How often a check has found it still loading. */
  looks: number;
}
/**
 * The font faces of all parts. Browsers load one with the first text that needs it; if two have the same character, the last one counts.
 */
const offers = new Map<FontPart, Offer>();

let areKnown: Promise<unknown> | undefined;
/** Makes the fonts known. `address` tells where a file is served. */
export function installFonts(parts: readonly FontPart[], address: (path: string) => string): void {
  if (!parts.length) return;
  // Adding all faces takes some time, so the files of the first page are asked for before.
  areKnown = new Promise((goOn) => setTimeout(goOn)).then(() => {
    for (const part of parts) offer(part, address(part.url));
    setInterval(renewLate, lookMs);
  });
}

/** Adds a font face. Browsers never load a failed one again, nor another one from the same address, so each try has its own address. */
function offer(part: FontPart, url: string, tries = 0): void {
  const { family, weight, signs } = part;
  const face = new FontFace(family, `url(${url}${tries ? `?${tries}` : ''})`, { weight, unicodeRange: signs, display: 'swap' });
  // Each try gets more time than the last one, or a large part would never come on a weak line.
  const looks = 1 - 2 ** tries;
  const own: Offer = { face, looks, renew: () => offers.get(part) === own && offer(part, url, tries + 1) };
  const isFirst = !offers.has(part);
  offers.set(part, own);
  // All faces are added again, to keep their order.
  if (!isFirst) document.fonts.clear();
  for (const each of isFirst ? [own] : offers.values()) document.fonts.add(each.face);
  const hasCome = (): void => {
    listenAnew();
    measureAnew();
  };
  face.loaded.then(hasCome, () => {
    own.looks = -Infinity;
    if (tries) void rest(firstRest * 2 ** tries).then(own.renew);
    else own.renew();
  });
}

const lookMs = 10_000;

/** Replaces faces that have failed or take too long, because browsers wait for ever for a file that never ends. */
function renewLate(): void {
  for (const own of offers.values()) if (['loading', 'error'].includes(own.face.status) && ++own.looks > 1) own.renew();
}

/** Loads a font family before it is shown, so that texts are measured correctly from the start. */
export const loadFamily = (family: string): Promise<void> => loadSigns(' ', family);

const spansOf = ({ signs }: FontPart): number[][] =>
  signs.split(',').map((range) => {
    const [from = '', to = from] = range.slice(2).split('-');
    return [parseInt(from, 16), parseInt(to, 16)];
  });

/** The parts of a family that browsers fetch for these signs: `document.fonts.load` would fetch all that have one of them. */
function partsFor(text: string, family: string): FontPart[] {
  const signs = new Set(Array.from(text, (sign) => sign.codePointAt(0)!));
  const missing = new Map<string, Set<number>>();
  const parts = [...offers.keys()].filter((part) => part.family === family).toReversed();
  return parts.filter((part) => {
    const left = missing.get(part.weight) ?? new Set(signs);
    missing.set(part.weight, left);
    if (!left.size) return false;
    const spans = spansOf(part);
    const held = [...left].filter((sign) => spans.some(([from, to]) => from! <= sign && sign <= to!));
    for (const sign of held) left.delete(sign);
    return held.length > 0;
  });
}

/** Nothing waits longer than this for a font. Texts then show in another font until it has come. */
const patienceMs = 8000;

/** Loads the parts of a font that hold these characters, so that the text doesn't first show in another font. */
export async function loadSigns(text: string, family = 'Court Serif'): Promise<void> {
  await areKnown;
  const load = (part: FontPart): Promise<unknown> => offers.get(part)!.face.load();
  const coming = partsFor(text, family).map((part) => load(part).catch(() => load(part).catch(() => {})));
  await Promise.race([Promise.all(coming), new Promise((goOn) => setTimeout(goOn, patienceMs))]);
}

/** The same for texts that nobody reads yet. It loads one part after another and lets urgent files go first. */
export async function loadSignsAhead(text: string): Promise<void> {
  const load = (part: FontPart): Promise<unknown> => fetchInTurn(() => offers.get(part)!.face.load()).catch(() => {});
  await Promise.all(partsFor(text, 'Court Serif').map(load));
}
