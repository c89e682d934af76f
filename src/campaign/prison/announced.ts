import { readRecords } from '../../app/answers.ts';
import { keep, playerKey, readKept } from '../../app/storage.ts';

/** Who was announced last, and when, in milliseconds. */
interface Stamp {
  readonly percentId: number;
  readonly time: number;
}
const key = (): string => playerKey('qvCellKey');

/** Whether a prisoner is still to be announced today. */
export function checkPercentId(id: number): boolean {
  const [stamp] = readRecords<Stamp>(readKept(key()), 'the prisoner announced last');
  return stamp?.percentId !== id || new Date(stamp.time).toDateString() !== new Date().toDateString();
}

export function savePercentId(percentId: number): void {
  keep(key(), JSON.stringify({ percentId, time: Date.now() } satisfies Stamp));
}
