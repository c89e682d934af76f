import { readRecords, say } from '../app/answers.ts';
import type { Box } from '../kit/index.ts';

interface Failure {
  readonly message: string;
  readonly isfail: true;
}

/** What a feature hears after it has used an item: words to show, or what was gained as JSON; or that it didn't work. */
export type ItemUseOutcome = string | Failure;

export const isFailure = (outcome: ItemUseOutcome): outcome is Failure => typeof outcome !== 'string';

/** Shows an outcome that comes as words. */
export const sayOutcome = (outcome: ItemUseOutcome, root?: Box): void =>
  say(isFailure(outcome) ? outcome.message : outcome, root);

/** Reads an outcome that comes as JSON. A use that has failed is told over `root`, and has brought nothing. */
export function gainsOf<Gained>(outcome: ItemUseOutcome, root: Box): Gained[] {
  if (!isFailure(outcome)) return readRecords(outcome, 'an item use');
  say(outcome.message, root);
  return [];
}
