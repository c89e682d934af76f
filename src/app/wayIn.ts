let load = (): Promise<unknown> => Promise.resolve();

/** Says how everything loads that lies behind the first page. */
export function comesBehind(loadRest: typeof load): void {
  load = loadRest;
}

/** Ends when whoever has tapped his way in can go in. Most of it has come while he read the first page. */
export const untilOpen = (): Promise<unknown> => load();
