/**
 * Signs that show nothing, break a line, turn it round or pile up over its neighbours. Two of them may stand within an emoji:
 * the joiner, and the mark that gives it its colours.
 */
const HARMFUL =
  /(?!\u200d\p{Extended_Pictographic}|(?<=\p{Emoji})\ufe0f)[\p{Cc}\p{Cf}\p{Default_Ignorable_Code_Point}\u2800]|\p{M}{4}/u;

/** What a player writes for others to read, in one line; nothing if they would see something else than it holds. */
export function legible(text: string): string | undefined {
  const line = text.normalize().replace(/\s+/g, ' ').trim();
  return HARMFUL.test(line) ? undefined : line;
}
