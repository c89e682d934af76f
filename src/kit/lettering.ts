/** The style of a text, as far as it changes its size. */
export interface Lettering {
  /** Name of a lettering that the style sheets define; empty for the ordinary one. */
  readonly font: string;
  /** Without it the style sheets give the size. */
  readonly size: number | undefined;
  readonly bold: boolean;
}

export const lineHeight = 1.2;

/** The CSS for letters of this size. The variable makes up for phones that enlarge all letters of a page. */
export const letterPx = (size: number): string => `calc(${size}px * var(--letters, 1))`;

/** What the style sheets say about a lettering. */
interface Face {
  readonly family: string;
  readonly weight: string;
  readonly size: number;
  /** Room between the letters, as a share of their size. */
  readonly spacing: number;
}
const faces = new Map<string, Face>();

function faceOf({ font }: Lettering): Face {
  const face = faces.get(font) ?? readFace(font);
  // Firefox has no styles while the game's frame is hidden.
  if (face.family) faces.set(font, face);
  return face;
}

/** Reads a text style ahead: the first reading on a new page makes the browser calculate all styles of the page. */
export const readLettering = (font: string): void => void faceOf({ font, size: undefined, bold: false });

function readFace(font: string): Face {
  const probe = document.createElement('div');
  probe.className = 'stage';
  const label = probe.appendChild(document.createElement('div'));
  label.className = 'box label';
  if (font) label.dataset['font'] = font;
  document.body.append(probe);
  const { fontSize, fontFamily, fontWeight, letterSpacing } = getComputedStyle(label);
  probe.remove();
  const size = parseFloat(fontSize) || 32;
  return { family: fontFamily, weight: fontWeight, size, spacing: (parseFloat(letterSpacing) || 0) / size };
}

/** The size of letters, rounded to whole pixels. */
export const sizeOf = (lettering: Lettering): number => Math.round(lettering.size ?? faceOf(lettering).size);

/** Texts are measured large, so that their width grows evenly with their size. */
const measuredSize = 100;
let paper: CanvasRenderingContext2D | undefined;

/** Widths at size 1 by word, for each font. */
const widths = new Map<string, Map<string, number>>();
const mostWords = 10_000;
/** All Chinese characters of a font are as wide as this one. */
const square = '国';
const chinese = /^[\u3400-\u9fff]$/;

/** Width of a character, or of letters that make a word. */
export function widthOf(word: string, lettering: Lettering): number {
  const { family, weight, spacing } = faceOf(lettering);
  const font = `${lettering.bold ? 'bold' : weight} ${measuredSize}px ${family || 'serif'}`;
  const known = widths.get(font) ?? new Map<string, number>();
  if (!known.size) widths.set(font, known);
  const measured = chinese.test(word) ? square : word;
  let width = known.get(measured);
  if (width === undefined) {
    paper ??= document.createElement('canvas').getContext('2d')!;
    paper.font = font;
    width = paper.measureText(measured).width / measuredSize;
    if (known.size > mostWords) known.clear();
    known.set(measured, width);
  }
  return (width + spacing * measured.length) * sizeOf(lettering);
}

/** Must be called after a font has come, because texts were measured with another font in its place. */
export const forgetWidths = (): void => widths.clear();
/** Must be called after the styles have changed. */
export const forgetFaces = (): void => faces.clear();
