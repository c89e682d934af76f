import { Code, VisitResult } from '../../../content/proto/messages.ts';
import { Color } from '../../app/constants.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';

const { EMPTY, RESOURCE_ADD, RESOURCE_SUB, GIRL_MEET, GIRL_ADD_INTIMACY, GIRL_UNLOCK } = VisitResult.Type;

/** What a visit has won or lost, as "Silver" and "+500". */
type Gain = readonly [what: string, amount: string];

export interface Outcome {
  readonly text: string;
  readonly color: string;
  readonly gain?: Gain;
}

export const placeOf = ({ placeID }: VisitResult) => tables.searchConfig[placeID ?? 0];
export const personOf = (visit: VisitResult) => placeOf(visit)?.npcs[visit.npcID ?? 0];
export const nobody = (visit: VisitResult): string => `${placeOf(visit)?.name ?? ''}${qvConcatText('空无一人')}`;

function gainOf({ type, resource, addedIntimacy }: VisitResult): Gain | undefined {
  if (type === GIRL_ADD_INTIMACY) return [qvConcatText('亲密度'), `+${addedIntimacy ?? 0}`];
  if (type !== RESOURCE_ADD && type !== RESOURCE_SUB) return undefined;
  return [tables.itemConfig[resource?.id ?? 0]?.name ?? '', `${type === RESOURCE_ADD ? '+' : '-'}${resource?.count ?? 0}`];
}

/** The outcome of a meeting, as a text with its colour. */
export function outcomeOf(visit: VisitResult): Outcome {
  const name = personOf(visit)?.name ?? '';
  if (visit.type === GIRL_MEET) return { text: qvConcatText('_any_微微一笑', name), color: Color.white };
  if (visit.type === GIRL_UNLOCK) return { text: qvConcatText('_any_愿以身相许', name), color: Color.green };
  const gain = gainOf(visit);
  if (!gain) return { text: '', color: Color.white };
  const colors: Readonly<Record<number, string>> = { [GIRL_ADD_INTIMACY]: Color.green, [RESOURCE_SUB]: Color.red };
  return { text: gain.join(''), color: colors[visit.type!] ?? Color.white, gain };
}

/** A visit in one line, for the list of many. */
export function lineOf(visit: VisitResult): string {
  if (visit.type === EMPTY) return nobody(visit);
  const { text } = outcomeOf(visit);
  return visit.type === GIRL_ADD_INTIMACY ? `${personOf(visit)?.name ?? ''} ${text}` : text;
}

const reasons: Readonly<Record<number, string>> = {
  [Code.COIN_NO_ENOUGH]: '银两不足，自动赈灾失败',
  [Code.GRAIN_NO_ENOUGH]: '粮食不足，自动赈灾失败',
};

export function failureText(what: string, code: number | null): string {
  const reason = reasons[code ?? 0];
  return `${qvConcatText(what)}${qvConcatText('，')}${reason ? qvConcatText(reason) : ''}`;
}
