import { type Lettering, lineHeight, sizeOf, widthOf } from './lettering.ts';

export interface Run {
  readonly text: string;
  readonly lettering: Lettering;
}

export interface Line {
  readonly words: readonly Word[];
  readonly width: number;
  readonly height: number;
}
/** A part of a text that isn't divided by line breaks, and the index of the run that it belongs to. */
interface Word {
  readonly text: string;
  readonly run: number;
  readonly width: number;
}

/** It is created when it is first needed, because that takes longer than breaking the texts of a whole page. */
let segmenter: Intl.Segmenter | undefined;
const graphemes = (): Intl.Segmenter => (segmenter ??= new Intl.Segmenter('zh', { granularity: 'grapheme' }));
/** Matches characters that may consist of several code points, such as emoji. */
const composed = /[\p{Extended_Pictographic}\p{Mark}\u200d]/u;

/** The characters as a reader counts them: an emoji is one. */
export const characters = (text: string): string[] =>
  composed.test(text) ? Array.from(graphemes().segment(text), ({ segment }) => segment) : Array.from(text);

/** Punctuation that never begins a line, and punctuation that never ends one. */
const clinging = /^[，。．！？、；：”’〞）〕］｝》〉」』】〗…—～·•／％‰℃°,.!?;:)\]}%\s]/;
const opening = /[“‘〝（〔［｛《〈「『【〖￥([{]$/;
/** A line with so few words keeps them all. */
const fewWords = 5;
/** Matches letters that form words. Between Chinese characters a line may break anywhere. */
const letter = /^[^\s\u2e80-\uffff\u{1f000}-\u{3ffff}]/u;

function cut(text: string): string[] {
  const words: string[] = [];
  for (const character of characters(text)) {
    if (letter.test(character) && letter.test(words.at(-1) ?? ' ')) words.push(words.pop()! + character);
    else words.push(character);
  }
  return words;
}

/** The last index up to `from` where a line may break without separating punctuation from its word; 0 if there is none. */
function breakBefore(words: readonly Word[], from: number): number {
  while (from > 0 && (clinging.test(words[from]!.text) || opening.test(words[from - 1]!.text))) from--;
  return from;
}

/** If a single character would stand alone on the last line of a paragraph, the one before it is moved there too. */
function accompany(line: Word[], above: Word[]): void {
  const isAlone = line.filter(({ text }) => !clinging.test(text)).length === 1 && !letter.test(line[0]!.text);
  if (!isAlone || above.length < fewWords || above.at(-1)!.text === '\n') return;
  const from = breakBefore(above, above.length - 1);
  if (from) line.unshift(...above.splice(from));
}

/** Sets runs of text in lines no wider than `limit`; without one only the texts' own line breaks count. */
export function setLines(runs: readonly Run[], limit = Infinity): Line[] {
  const words = runs.flatMap(({ text, lettering }, run) => {
    const measure = (word: string): Word => ({ text: word, run, width: word === '\n' ? 0 : widthOf(word, lettering) });
    return cut(text).flatMap((part) => {
      const word = measure(part);
      // One too long for any line breaks anywhere.
      return word.width > limit ? characters(part).map(measure) : word;
    });
  });

  const lines: Word[][] = [[]];
  let filled = 0;
  for (const word of words) {
    const line = lines.at(-1)!;
    if (filled + word.width > limit && line.length && word.text.trim()) {
      lines.push(line.splice(breakBefore([...line, word], line.length) || line.length));
      filled = widthOfAll(lines.at(-1)!);
    }
    lines.at(-1)!.push(word);
    filled += word.width;
    if (word.text !== '\n') continue;
    lines.push([]);
    filled = 0;
  }
  lines.forEach((line, i) => accompany(line, lines[i - 1] ?? []));
  return lines.map((line) => {
    const sizes = (line.length ? line : words.slice(-1)).map(({ run }) => sizeOf(runs[run]!.lettering));
    return { words: line, width: widthOfAll(line), height: lineHeight * Math.max(0, ...sizes) };
  });
}

const widthOfAll = (words: readonly Word[]): number => words.reduce((sum, { width }) => sum + width, 0);
