/** How a text is written, as far as its measures go. */
export interface Lettering {
  /** Name of a lettering that the style sheets define; empty for the ordinary one. */
  readonly font: string;
  /** None for the size that the style sheets give the lettering. */
  readonly size: number | undefined;
  readonly bold: boolean;
}

export interface Run {
  readonly text: string;
  readonly lettering: Lettering;
}

export interface Line {
  /** What stands in the line, with the place of its run among all. */
  readonly words: readonly Word[];
  readonly width: number;
  readonly height: number;
}
interface Word {
  readonly text: string;
  readonly run: number;
  readonly width: number;
}

export const lineHeight = 1.2;

/** What the style sheets say about a lettering. */
interface Face {
  readonly family: string;
  readonly weight: string;
  readonly size: number;
  /** Room between the letters, as a share of their size. */
  readonly spacing: number;
}
const faces = new Map<string, Face>();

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

function faceOf({ font }: Lettering): Face {
  const face = faces.get(font) ?? readFace(font);
  faces.set(font, face);
  return face;
}

/** Letters are as high as whole pixels tell, whatever a scaled layout asks for. */
export const sizeOf = (lettering: Lettering): number => Math.round(lettering.size ?? faceOf(lettering).size);

let paper: CanvasRenderingContext2D | undefined;
let paperFont = '';

/** Texts are measured large, so that their width grows evenly with their size. */
const measuredSize = 100;

function widthOf(text: string, lettering: Lettering): number {
  const { family, weight, spacing } = faceOf(lettering);
  const font = `${lettering.bold ? 'bold' : weight} ${measuredSize}px ${family}`;
  paper ??= document.createElement('canvas').getContext('2d')!;
  if (font !== paperFont) paper.font = paperFont = font;
  return (paper.measureText(text).width / measuredSize + spacing * text.length) * sizeOf(lettering);
}

const graphemes = new Intl.Segmenter('zh', { granularity: 'grapheme' });
/** The characters as a reader counts them: an emoji is one. */
export const characters = (text: string): string[] => Array.from(graphemes.segment(text), ({ segment }) => segment);

/** Signs that never begin a line, and signs that never end one. */
const clinging = /^[，。！？、；：）》」』】〉…—％·,.!?;:)\]}%\s]/;
const opening = /[（《「『【〈([{]$/;
/** Letters that make words, as against Chinese characters, between which any line may break. */
const wordLetter = /^[^\s\u2e80-\uffff\u{1f000}-\u{3ffff}]/u;

/** Cuts a text where lines may break. */
function cut(text: string): string[] {
  const words: string[] = [];
  for (const character of characters(text)) {
    const joins = wordLetter.test(character) && wordLetter.test(words.at(-1) ?? ' ');
    if (joins) words.push(words.pop()! + character);
    else words.push(character);
  }
  return words;
}

/** Sets runs of text in lines no wider than `limit`; without one only the texts' own line breaks count. */
export function setLines(runs: readonly Run[], limit = Infinity): Line[] {
  const words = runs.flatMap(({ text, lettering }, run) => {
    const measure = (word: string): Word => ({ text: word, run, width: word === '\n' ? 0 : widthOf(word, lettering) });
    if (limit === Infinity) return text.split(/(\n)/).filter(Boolean).map(measure);
    // A word too long for any line breaks anywhere.
    return cut(text).flatMap((word) => (widthOf(word, lettering) > limit ? characters(word).map(measure) : measure(word)));
  });

  const lines: Word[][] = [[]];
  let filled = 0;
  for (const word of words) {
    const line = lines.at(-1)!;
    if (filled + word.width > limit && line.length && word.text.trim()) {
      // Takes along what may not be torn from this word.
      let from = line.length;
      while (from > 0 && (clinging.test((line[from] ?? word).text) || opening.test(line[from - 1]!.text))) from--;
      lines.push(line.splice(from || line.length));
      filled = widthOfAll(lines.at(-1)!);
    }
    lines.at(-1)!.push(word);
    filled += word.width;
    if (word.text !== '\n') continue;
    lines.push([]);
    filled = 0;
  }
  return lines.map((line) => {
    const sizes = (line.length ? line : words.slice(-1)).map(({ run }) => sizeOf(runs[run]!.lettering));
    return { words: line, width: widthOfAll(line), height: lineHeight * Math.max(0, ...sizes) };
  });
}

const widthOfAll = (words: readonly Word[]): number => words.reduce((sum, { width }) => sum + width, 0);
