/** A table whose rows are numbered from 1 in the order they are written. */
export const numbered = <Row>(rows: readonly Row[]): Record<number, Row> =>
  Object.fromEntries(rows.map((row, index) => [index + 1, row]));
