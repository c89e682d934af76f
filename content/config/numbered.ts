/**
 * A table whose rows are numbered from 1 in the order they are written. Where saved worlds keep these numbers, new rows belong at its end:
 * one in the middle would move what players have done to other rows, and so would one that leaves.
 */
export const numbered = <Row>(rows: readonly Row[]): Record<number, Row> =>
  Object.fromEntries(rows.map((row, index) => [index + 1, row]));
