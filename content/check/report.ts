/** Notes a fault: the file, the row and field in it, and what is wrong there. */
export type Report = (file: string, place: string | number, reason: string) => void;

export const range = (from: number, to: number): string[] => Array.from({ length: to - from + 1 }, (_, i) => String(from + i));

/** A table must have exactly these rows. */
export function expectRows(report: Report, file: string, rows: object, ids: readonly string[]): void {
  const found = new Set(Object.keys(rows));
  for (const id of ids) if (!found.delete(id)) report(file, id, 'is missing');
  for (const id of found) report(file, id, 'has no place in this table');
}
