/** If a file takes longer than this, other files don't wait for it any more. */
const patienceMs = 60_000;
const over = (file: Promise<unknown>): Promise<void> =>
  new Promise((end) => {
    const timer = setTimeout(end, patienceMs);
    const settled = (): void => {
      clearTimeout(timer);
      end();
    };
    file.then(settled, settled);
  });

/** So many files are fetched ahead at once. Browsers open six connections to a host, and most must stay free for urgent files. */
const aheadAtOnce = 2;

let wanted = 0;
let aheadUnderWay = 0;
/** The files to fetch ahead, in the order in which they will probably be needed. */
const ahead: (() => Promise<unknown>)[] = [];

function goOn(): void {
  while (!wanted && aheadUnderWay < aheadAtOnce && ahead.length) {
    aheadUnderWay++;
    void over(ahead.shift()!()).then(() => {
      aheadUnderWay--;
      goOn();
    });
  }
}

/** Somebody waits for this file: until it has come, nothing new is fetched ahead. */
export function want<File>(file: Promise<File>): Promise<File> {
  wanted++;
  void over(file).then(() => {
    wanted--;
    goOn();
  });
  return file;
}

/** How many `next` files have been added by the running code. They keep their order. */
let nextCount = 0;

/** Fetches a file ahead, when no urgent file is loading and its turn has come. With `next` it is put first in the queue. */
export const fetchInTurn = <File>(fetch: () => Promise<File>, next = false): Promise<File> =>
  new Promise((resolve, reject) => {
    // An async function, so that an error at the start of `fetch` rejects the promise too.
    const go = async (): Promise<void> => {
      try {
        resolve(await fetch());
      } catch (cause) {
        reject(cause);
      }
    };
    if (next) ahead.splice(nextCount++, 0, go);
    else ahead.push(go);
    // Starts only when the running code has added all its files, so that their order counts.
    queueMicrotask(() => {
      nextCount = 0;
      goOn();
    });
  });

/** Waits until all fonts that texts need have come. `document.fonts.ready` waits for a frame, which a hidden page never draws. */
async function untilSigned(): Promise<void> {
  for (;;) {
    const coming = [...document.fonts].filter(({ status }) => status === 'loading');
    if (!coming.length) return;
    await Promise.allSettled(coming.map(({ loaded }) => loaded));
  }
}
// Browsers load fonts by themselves, so this watches for them.
globalThis.document?.fonts?.addEventListener('loading', () => void want(untilSigned()));
