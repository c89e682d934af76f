/** Items by name, with their id and a text. For an item that can be used, the text follows the description of its effect. */
export type Family = Record<string, readonly [id: number, words: string]>;
