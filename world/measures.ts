import type { Deed, Measure, Standing } from '../content/config/deeds.ts';
import { deeds } from './deeds.ts';
import { Person } from './people/Person.ts';
import type { Somebody } from './people/somebody.ts';

/** How far somebody has come by a measure, which tasks, achievements, activities and rankings use. */
export function measure(one: Somebody, what: Measure): number {
  const { features } = one.world;
  if (one instanceof Person) {
    const habit = features.find(({ habits }) => habits && what in habits)?.habits?.[what];
    return habit?.(one) ?? one.reached(what);
  }
  const standing = features.find(({ standings }) => standings && what in standings)?.standings?.[what as Standing];
  return standing?.(one) ?? deeds(one)[what as Deed] ?? 0;
}
