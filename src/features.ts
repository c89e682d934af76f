import type { Feature } from './app/startUp.ts';
import { NetProxy, registerNetCommand } from './net/NetProxy.ts';

/** Every feature of the game, in the order in which they start. */
export const features: readonly Feature[] = [{ register: registerNetCommand, proxy: NetProxy }];
