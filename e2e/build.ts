import { build } from 'vite';

export const setup = (): Promise<unknown> => build({ logLevel: 'warn' });
