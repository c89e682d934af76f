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

/** An attempt that was made, and paid for, and failed: a feature returns it for an answer. */
export class Mishap {
  readonly code: Code;

  constructor(code: Code) {
    this.code = code;
  }
}
