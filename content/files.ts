/** Every data file the client reads, by path. A table adds itself here. */
export const files: ReadonlyMap<string, unknown> = new Map<string, unknown>([]);
