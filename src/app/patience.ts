/** A host that has sent no file for this long sends none any more. A slow line, however long it takes in all, still does. */
const silenceMs = 60_000;

const underWay = new Set<AbortController>();
let watch: ReturnType<typeof setTimeout> | undefined;

function listenAnew(): void {
  clearTimeout(watch);
  if (underWay.size) watch = setTimeout(giveUp, silenceMs);
}

function giveUp(): void {
  for (const request of underWay) request.abort(new Error(`The host has been silent for ${silenceMs / 1000} s`));
}

/** Waits for one file, and fails with all the others when the host falls silent: browsers would wait for ever. */
export async function patiently<File>(load: (signal: AbortSignal) => Promise<File>): Promise<File> {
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
