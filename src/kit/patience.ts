/** If the host has sent nothing for so long, all running requests are given up. */
const silenceMs = 7000;
/** The pauses before the next tries, after a failure that may pass. */
const restsMs = [500, 2500];
/** After failing for longer than this, the caller gets the error. */
const longestMs = 7000;

const underWay = new Set<AbortController>();
let watch: ReturnType<typeof setTimeout> | undefined;

/**
 * Must be called whenever the host has sent anything, also to the browser itself. The time of silence then begins anew, because on a weak
 * line the other files may only be waiting for that one.
 */
export function listenAnew(): void {
  clearTimeout(watch);
  if (underWay.size) watch = setTimeout(giveUp, silenceMs);
}

function giveUp(): void {
  for (const request of underWay) request.abort(new Error(`The host has been silent for ${silenceMs / 1000} s`));
}

/** Loads a file, and fails when the host falls silent, together with all others that are loading. Browsers would wait for ever. */
export async function untilSilence<Result>(load: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
  const request = new AbortController();
  const { signal } = request;
  underWay.add(request);
  if (underWay.size === 1) listenAnew();
  try {
    const silence = new Promise<never>((_, fail) => signal.addEventListener('abort', () => fail(signal.reason)));
    return await Promise.race([load(signal), silence]);
  } finally {
    underWay.delete(request);
    listenAnew();
  }
}

/**
 * Runs a step, and again after a failure, before the caller hears of it. Only the time since the first failure counts: a large file on a
 * slow line may take long, and so may everything on a phone that was put away.
 */
async function patiently<Result>(step: (isRetry: boolean) => Promise<Result>): Promise<Result> {
  let firstFailure: number | undefined;
  for (const [tries, restMs] of restsMs.entries()) {
    try {
      return await step(tries > 0);
    } catch (cause) {
      firstFailure ??= performance.now();
      if (performance.now() - firstFailure > longestMs) throw cause;
      await new Promise((goOn) => setTimeout(goOn, restMs));
    }
  }
  return step(true);
}

export interface FetchedFile {
  readonly type: string;
  readonly bytes: Uint8Array;
}

/** Reads a file piece by piece. Each piece shows that the host still sends. */
async function readPieces(body: ReadableStream<Uint8Array>): Promise<Uint8Array> {
  const pieces: Uint8Array[] = [];
  const reader = body.getReader();
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    listenAnew();
    pieces.push(piece.value);
  }
  const whole = new Uint8Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let at = 0;
  for (const piece of pieces) {
    whole.set(piece, at);
    at += piece.length;
  }
  return whole;
}

/**
 * Fetches a file, and again if it doesn't come whole. "reload" ignores the browser's cache: there a request that never ends would make
 * every later request for the same file wait.
 */
export const fetchFile = (url: string, firstCache: RequestCache = 'default'): Promise<FetchedFile> =>
  patiently((isRetry) =>
    untilSilence(async (signal) => {
      const { ok, status, body, headers } = await fetch(url, { signal, cache: isRetry ? 'reload' : firstCache });
      if (!ok) throw new Error(`${url} answered ${status}`);
      return { type: headers.get('content-type') ?? '', bytes: body ? await readPieces(body) : new Uint8Array() };
    }),
  );

/** The pause after the first failure, in milliseconds. */
export const firstRest = 2000;
const longestRest = 60_000;
/** Waits for so long, or until the device is back online. */
export const rest = (ms: number): Promise<void> =>
  new Promise((goOn) => {
    const end = (): void => {
      removeEventListener('online', end);
      goOn();
    };
    setTimeout(end, Math.min(ms, longestRest));
    addEventListener('online', end);
  });

/** The callers who wait for a missing file, by its name. */
const missing = new Map<string, (() => void)[]>();

function hasCome(name: string): void {
  const waiting = missing.get(name) ?? [];
  missing.delete(name);
  for (const goOn of waiting) goOn();
}

/** Goes on trying to load something. All who miss it share one series of tries. */
async function askOn(name: string, load: () => Promise<unknown>): Promise<void> {
  const waiting = missing.get(name);
  for (let restMs = firstRest; missing.get(name) === waiting; restMs *= 2) {
    await rest(restMs);
    await load().then(
      () => hasCome(name),
      () => {},
    );
  }
}

/**
 * Loads a file without which the game can go on. If that fails it is tried again, less and less often, until the file is there. A new
 * caller tries at once. Calls with the same `name` mean the same file.
 */
export async function persistently(name: string, load: () => Promise<unknown>): Promise<void> {
  try {
    await load();
    // Earlier callers needn't wait for their next try.
    hasCome(name);
  } catch {
    const waiting = missing.get(name) ?? [];
    missing.set(name, waiting);
    if (!waiting.length) void askOn(name, load);
    await new Promise<void>((goOn) => waiting.push(goOn));
  }
}
