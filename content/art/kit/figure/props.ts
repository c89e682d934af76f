import { fans } from './props/fans.ts';
import type { Held, HeldDress } from './props/held.ts';
import { leisure } from './props/leisure.ts';
import { measures } from './props/measures.ts';
import { poles } from './props/poles.ts';
import { stage } from './props/stage.ts';
import { table } from './props/table.ts';
import { temple } from './props/temple.ts';
import { tools } from './props/tools.ts';
import { weapons } from './props/weapons.ts';
import { writing } from './props/writing.ts';

const props = { ...writing, ...measures, ...temple, ...table, ...fans, ...stage, ...leisure, ...tools, ...poles, ...weapons };
export type Prop = 'none' | keyof typeof props;

/** What the figure holds. A new thing is one entry in one of these tables. */
export const prop = (kind: Prop, dress: HeldDress): Held => (kind === 'none' ? { front: '' } : props[kind](dress));
export const allProps = Object.keys(props) as Prop[];
