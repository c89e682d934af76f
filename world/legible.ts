/**
 * Characters that are invisible, break the line, reverse its direction, or pile up over their neighbours. Two of them are allowed
 * within emojis: the joiner, and the variation selector that makes them coloured.
 */
const HARMFUL =
  /(?!\u200d\p{Extended_Pictographic}|(?<=\p{Emoji})\ufe0f)[\p{Cc}\p{Cf}\p{Default_Ignorable_Code_Point}\u2800]|\p{M}{4}/u;

/** Makes one line of a text that a player has written for others. Returns undefined if it contains such harmful characters. */
export function legible(text: string): string | undefined {
  const line = text.normalize().replace(/\s+/g, ' ').trim();
  return HARMFUL.test(line) ? undefined : line;
}
