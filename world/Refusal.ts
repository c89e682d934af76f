import type { Code } from '../content/proto/messages.ts';

/** A request that can't be granted: it changes nothing, and its player is told why. */
export class Refusal extends Error {
  readonly code: Code;

  constructor(code: Code) {
    super(`Refused with code ${code}`);
    this.code = code;
  }
}

/** Ends a request: `const hero = heroes(player)[id] ?? refuse(Code.INVALID_HERO_ID)`. */
export function refuse(code: Code): never {
  throw new Refusal(code);
}

/** A failure that isn't undone: a feature returns it as the answer, and what it has changed or sent before stays. */
export class Mishap {
  readonly code: Code;

  constructor(code: Code) {
    this.code = code;
  }
}
