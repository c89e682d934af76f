import { vi } from 'vitest';

/** No journey waits for luck, or meets any: a miracle would multiply what it counts. */
vi.mock('../content/config/miracle.ts', async (original) => ({ ...(await original<object>()), miracleChance: 0 }));
