/** The parts that load behind the first page. Each promise settles when its part is there, also after several tries. */
interface Behind {
  /** Everything that a new player sees before he creates his role. */
  readonly prologue: () => Promise<unknown>;
  /** The code of every page. */
  readonly code: () => Promise<unknown>;
  /** The code and the mansion. */
  readonly home: () => Promise<unknown>;
}

const nothing = (): Promise<unknown> => Promise.resolve();
let behind: Behind = { prologue: nothing, code: nothing, home: nothing };

export function comesBehind(parts: Behind): void {
  behind = parts;
}

/** Waits for a part. Usually it has already come while the player was reading the first page. */
export const untilThere = (part: keyof Behind): Promise<unknown> => behind[part]();
