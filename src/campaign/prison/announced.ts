import { readRecords } from '../../app/answers.ts';
import { keep, playerKey, readKept } from '../../app/storage.ts';

/** The prisoner who was announced last, and the time of it in milliseconds. */
interface Stamp {
  readonly percentId: number;
  readonly time: number;
}
const key = (): string => playerKey('qvCellKey');

/** Whether a prisoner must still be announced today: he wasn't yet, or another one was after him. */
export function checkPercentId(id: number): boolean {
  const [stamp] = readRecords<Stamp>(readKept(key()), 'the prisoner announced last');
  return stamp?.percentId !== id || new Date(stamp.time).toDateString() !== new Date().toDateString();
}

export function savePercentId(percentId: number): void {
  keep(key(), JSON.stringify({ percentId, time: Date.now() } satisfies Stamp));
}
