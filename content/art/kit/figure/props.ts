import { graceful } from './props/graceful.ts';
import type { Held, HeldDress } from './props/held.ts';
import { learned } from './props/learned.ts';
import { table } from './props/table.ts';
import { trades } from './props/trades.ts';
import { weapons } from './props/weapons.ts';

const props = { ...learned, ...table, ...graceful, ...trades, ...weapons };
export type Prop = 'none' | keyof typeof props;

/** What the figure holds. A new thing is one entry in one of these tables. */
export const prop = (kind: Prop, dress: HeldDress): Held => (kind === 'none' ? { front: '' } : props[kind](dress));
export const allProps = Object.keys(props) as Prop[];
