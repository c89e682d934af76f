/** A whole number from 0 up to, but not including, `count`. */
export const below = (count: number): number => Math.floor(Math.random() * count);

export const oneOf = <T>(from: readonly T[]): T => from[below(from.length)]!;
