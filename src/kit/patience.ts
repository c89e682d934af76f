/** A host that has sent nothing for this long sends nothing more of what it was asked for. */
const silenceMs = 7000;
/** What has failed for a moment is asked for again after these rests. */
const restsMs = [500, 2500];
/** What goes on failing for longer than this whoever waits hears of. */
const longestMs = 7000;

const underWay = new Set<AbortController>();
let watch: ReturnType<typeof setTimeout> | undefined;

/** The host has just sent something, be it to the browser itself: the rest may only stand behind that on a weak line. */
export function listenAnew(): void {
  clearTimeout(watch);
  if (underWay.size) watch = setTimeout(giveUp, silenceMs);
}

function giveUp(): void {
  for (const request of underWay) request.abort(new Error(`The host has been silent for ${silenceMs / 1000} s`));
}

/** Waits for one file, and fails with all the others when the host falls silent: browsers would wait for ever. */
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
 * Takes a step again that has failed for a moment, before anybody hears of it. How long it went well doesn't count: a large file on a slow
 * line takes its time, and a phone that is put away stops them all.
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

/** Each piece shows that the host still sends, however long the whole takes on a slow line. */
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
 * Fetches a file, and again if it doesn't come whole. "reload" goes past the browser's store: where another request for the file hangs
 * there, a new one would wait for the first one's answer.
 */
export const fetchFile = (url: string, firstCache: RequestCache = 'default'): Promise<FetchedFile> =>
  patiently((isRetry) =>
    untilSilence(async (signal) => {
      const { ok, status, body, headers } = await fetch(url, { signal, cache: isRetry ? 'reload' : firstCache });
      if (!ok) throw new Error(`${url} answered ${status}`);
      return { type: headers.get('content-type') ?? '', bytes: body ? await readPieces(body) : new Uint8Array() };
    }),
  );

/** So long after its first failure a file is asked for again, in milliseconds. */
export const firstRest = 2000;
const longestRest = 60_000;
/** Ends after a while, or as soon as the device is back in a network. */
export const rest = (ms: number): Promise<void> =>
  new Promise((goOn) => {
    const end = (): void => {
      removeEventListener('online', end);
      goOn();
    };
    setTimeout(end, Math.min(ms, longestRest));
    addEventListener('online', end);
  });

/** Whoever misses something, by its name. */
const missing = new Map<string, (() => void)[]>();

function hasCome(name: string): void {
  const waiting = missing.get(name) ?? [];
  missing.delete(name);
  for (const goOn of waiting) goOn();
}

/** However many miss it, one asks for them all. */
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
 * Loads what the game can do without meanwhile: at once for whoever comes to want it, and if that fails ever more rarely, until it is there.
 * What has one name is the same for all.
 */
export async function persistently(name: string, load: () => Promise<unknown>): Promise<void> {
  try {
    await load();
    // Whoever has missed it so far needn't wait for the next try.
    hasCome(name);
  } catch {
    const waiting = missing.get(name) ?? [];
    missing.set(name, waiting);
    if (!waiting.length) void askOn(name, load);
    await new Promise<void>((goOn) => waiting.push(goOn));
  }
}
