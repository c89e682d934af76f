/** Items by name: their id, and words that stand behind what their use does. */
export type Family = Record<string, readonly [id: number, words: string]>;
