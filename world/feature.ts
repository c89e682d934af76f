import type { Deed, Measure, Standing } from '../content/config/deeds.ts';
import type { Answers, Gain } from '../content/proto/answers.ts';
import type { Draft, UserInfo } from '../content/proto/messages.ts';
import type { Request, RequestId } from '../content/proto/numbers.ts';
import type { Person } from './people/Person.ts';
import type { Somebody } from './people/somebody.ts';
import type { Player } from './Player.ts';
import type { LivePart, PartName } from './records.ts';
import type { Mishap } from './Refusal.ts';
import type { World } from './World.ts';

/** What the answer to a request tells. */
export type Answer<Id extends RequestId> =
  | (Id extends keyof Answers ? Required<Answers[Id]> | '' : readonly Gain[] | string | void)
  | Mishap;

/**
 * One feature's rules. It keeps plain facts (`kept`), shows them as the parts of the record that it owns, and changes them when
 * players ask. What has changed reaches the players by itself, before the answer.
 */
export interface Feature {
  /** Made from the facts and the time alone: anew as soon as a fact changes that it has asked for, and every second. */
  readonly records?: { readonly [Name in PartName]?: (player: Player) => LivePart<Name> };
  /** What to push of a part that clients merge by rules of its own. */
  readonly pushes?: { readonly [Name in PartName]?: (before: never, after: never) => object };
  /** Each either does all that is asked, and returns what the answer tells of it, or refuses and changes nothing. */
  readonly requests?: { readonly [Id in RequestId]?: (player: Player, request: Request<Id>) => Answer<Id> };
  /** What it can tell of how far a player has come: tasks, achievements, activities and rankings ask by `measure`. */
  readonly standings?: { readonly [Name in Standing]?: (player: Player) => number };
  /** The same of simulated players, where it follows from what they are seen doing. All else is as `usual`. */
  readonly habits?: { readonly [Name in Measure]?: (person: Person) => number };
  /** What it adds to the card that others see of somebody. */
  readonly shows?: (one: Somebody) => Draft<UserInfo>;
  /** Hears of everything that any feature says a player `did`, and when. */
  readonly onDeed?: (player: Player, deed: Deed, times: number, at: number) => void;
  /** For a player's first moment online of each day. */
  readonly eachDay?: (player: Player) => void;
  /** Just before a login's record is made. */
  readonly eachLogin?: (player: Player) => void;
  /** For what happens without anybody asking. */
  readonly eachSecond?: (world: World) => void;
}
