import { vi } from 'vitest';

/** Journeys that import this file meet no miracles, which would multiply the amounts that they expect. */
vi.mock('../content/config/miracle.ts', async (original) => ({ ...(await original<object>()), miracleChance: 0 }));
