/** What loads behind the first page; each part ends when it is there, however often the player had to try again. */
interface Behind {
  /** All that a new player sees before he chooses who to be. */
  readonly prologue: () => Promise<unknown>;
  /** The code of every page. */
  readonly code: () => Promise<unknown>;
  /** That and the mansion. */
  readonly home: () => Promise<unknown>;
}

const nothing = (): Promise<unknown> => Promise.resolve();
let behind: Behind = { prologue: nothing, code: nothing, home: nothing };

export function comesBehind(parts: Behind): void {
  behind = parts;
}

/** Most of it has come while the player read the first page. */
export const untilThere = (part: keyof Behind): Promise<unknown> => behind[part]();
