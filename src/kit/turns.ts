/** A file that takes longer may never come: nothing else waits for it any more. */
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

/** Browsers keep six lines to a host: what is fetched ahead leaves most of them to what the player comes to want. */
const aheadAtOnce = 2;

let wanted = 0;
let aheadUnderWay = 0;
/** What nobody waits for yet, in the order in which it is likely to be needed. */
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

/** How many that come next have been asked for at this moment. */
let nextCount = 0;

/** Fetches a file that nobody waits for yet, as soon as the line is free and it is its turn. What comes `next` is first in the row. */
export const fetchInTurn = <File>(fetch: () => Promise<File>, next = false): Promise<File> =>
  new Promise((resolve, reject) => {
    // One that throws at once has failed like any other.
    const go = async (): Promise<void> => {
      try {
        resolve(await fetch());
      } catch (cause) {
        reject(cause);
      }
    };
    if (next) ahead.splice(nextCount++, 0, go);
    else ahead.push(go);
    // Not before all that are asked for together stand in the row, the first of them in front.
    queueMicrotask(() => {
      nextCount = 0;
      goOn();
    });
  });

/** Ends when all signs that texts need have come. The set's own promise waits for a frame, which a hidden page never draws. */
async function untilSigned(): Promise<void> {
  for (;;) {
    const coming = [...document.fonts].filter(({ status }) => status === 'loading');
    if (!coming.length) return;
    await Promise.allSettled(coming.map(({ loaded }) => loaded));
  }
}
// Browsers fetch them by themselves.
globalThis.document?.fonts?.addEventListener('loading', () => void want(untilSigned()));
