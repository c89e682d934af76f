type Tick<T> = (this: T) => void;

const timers = new Map<object, Map<Tick<never>, ReturnType<typeof setInterval>>>();

/** Calls `fn` on its owner after `ms`. Starting the same function of the same owner again replaces the running timer. */
export function once<T extends object>(owner: T, fn: Tick<T>, ms: number): void {
  stop(owner, fn);
  keep(
    owner,
    fn,
    setTimeout(() => {
      stop(owner, fn);
      fn.call(owner);
    }, ms),
  );
}

/** Calls `fn` on its owner every `ms`. */
export function every<T extends object>(owner: T, fn: Tick<T>, ms: number): void {
  stop(owner, fn);
  keep(
    owner,
    fn,
    setInterval(() => fn.call(owner), ms),
  );
}

/** Stops one timer of an owner, or all of them. */
export function stop<T extends object>(owner: T, fn?: Tick<T>): void {
  const own = timers.get(owner);
  for (const key of fn ? [fn] : [...(own?.keys() ?? [])]) {
    clearInterval(own?.get(key));
    own?.delete(key);
  }
  if (!own?.size) timers.delete(owner);
}

function keep<T extends object>(owner: T, fn: Tick<T>, id: ReturnType<typeof setInterval>): void {
  if (!timers.has(owner)) timers.set(owner, new Map());
  timers.get(owner)!.set(fn, id);
}
