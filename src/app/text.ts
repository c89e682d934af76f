/** A run of text with its colour and size. */
export interface Piece {
  readonly text: string;
  readonly color?: string;
  readonly size?: number;
}

type Value = string | number;
/** The values for the placeholders of a text: one value for "_any_", or fields for "_any_data_1" and so on. */
export type Argument = Value | Readonly<Record<string, Value>>;

interface Entry {
  readonly text?: string | readonly string[] | readonly RawPiece[] | null;
}
type RawPiece = { readonly text?: string; readonly color?: string; readonly size?: number | string };

/** The text table; empty until the start has installed it. */
let sTextConfig: Record<string, Entry> = {};

/** Sets the text table. Until then every key is shown as it is. */
export function installTexts(texts: Record<string, Entry>): void {
  sTextConfig = texts;
}

/** Makes a key show as it is written, for the sign of the currency. */
export function showAsWritten(key: string): void {
  sTextConfig = { ...sTextConfig, [key]: { text: null } };
}

const isPieces = (list: readonly unknown[]): list is readonly RawPiece[] => typeof list[0] === 'object';

/** The value for a placeholder; undefined if the argument lacks the field. */
function fill(place: string, argument: Argument): string | undefined {
  if (typeof argument !== 'object') return place === '_any_' ? String(argument) : undefined;
  const value = argument[place.replace('_any_', '')];
  return value === undefined || value === null ? undefined : String(value);
}

/** Joins a list of texts. Placeholders whose field is missing are left out; without an argument they are shown as written. */
function concatText(list: readonly string[], argument?: Argument | null): string {
  if (argument === undefined || argument === null) return list.join('');
  return list.map((part) => (part.includes('_any_') ? (fill(part, argument) ?? '') : part)).join('');
}

/** The text shown for a key, its places filled with the argument. */
export function qvConcatText(key: string, argument?: Argument | null): string {
  const text = sTextConfig[key]?.text;
  if (!text?.length) return key;
  if (typeof text === 'string') return text;
  return isPieces(text)
    ? qvPieces(key, argument)
        .map((piece) => piece.text)
        .join('')
    : concatText(text, argument);
}

const marks: Readonly<Record<string, string>> = { '<br/>': '\n', '&nbsp;': '\u00a0' };

/**
 * Fills the placeholders of coloured pieces; those whose field is missing are shown as written. The marks for line breaks and blanks are
 * only replaced in the table's own texts, not in what players and servers have written.
 */
function concatHtmlText(pieces: readonly RawPiece[], argument?: Argument | null): RawPiece[] {
  const put = (value: string): string =>
    value.includes('_any_') && argument !== undefined && argument !== null
      ? (fill(value, argument) ?? value)
      : value.replace(/<br\/>|&nbsp;/g, (mark) => marks[mark]!);
  return pieces.map(({ text, color, size }) => ({
    ...(text && { text: put(text) }),
    ...(color && { color: put(color) }),
    ...(size && { size: put(String(size)) }),
  }));
}

/** What a `RichText` shows, each piece with colour and size: a size holds for the pieces behind it too, a colour doesn't. */
export function parseToHtmlString(pieces: readonly RawPiece[]): Piece[] {
  let size = 36;
  return pieces.flatMap(({ text, color = '#ffffff', size: own }) => {
    size = Number(own) || size;
    return text ? [{ text, color, size }] : [];
  });
}

/** The coloured pieces of a key, for rich text. */
export function qvPieces(key: string, argument?: Argument | null): Piece[] {
  const text = sTextConfig[key]?.text;
  const hasPieces = typeof text === 'object' && text && isPieces(text);
  return hasPieces ? parseToHtmlString(concatHtmlText(text, argument)) : [{ text: qvConcatText(key, argument) }];
}

/** A caption with its value: "数量：5". */
export const caption = (key: string, value: Value): string => `${qvConcatText(key)}${qvConcatText('：')}${value}`;

export const inBrackets = (text: string): string => `${qvConcatText('（')}${text}${qvConcatText('）')}`;

/** One character a line. */
export const verticalText = (text: string): string => Array.from(text).join('\n');
export { verticalText as getVerticalText };
