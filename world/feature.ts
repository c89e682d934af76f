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

/** What a feature returns as the answer to a request. */
export type Answer<Id extends RequestId> =
  | (Id extends keyof Answers ? Required<Answers[Id]> | '' : readonly Gain[] | string | void)
  | Mishap;

/**
 * One feature's rules. It keeps plain facts (`kept`), shows them as the parts of the record that it owns, and changes them when
 * players ask. What has changed reaches the players by itself, before the answer.
 */
export interface Feature {
  /** Makes parts of the record from facts and the time. They are made again every second, and when one of these facts changes. */
  readonly records?: { readonly [Name in PartName]?: (player: Player) => LivePart<Name> };
  /** Makes the push when a part has changed, for parts that clients merge in an unusual way. */
  readonly pushes?: { readonly [Name in PartName]?: (before: never, after: never) => object };
  /** Answers requests. Each function either does all that is asked and returns the answer, or refuses and changes nothing. */
  readonly requests?: { readonly [Id in RequestId]?: (player: Player, request: Request<Id>) => Answer<Id> };
  /** Numbers that say how far a player has come. Tasks, achievements, activities and rankings read them with `measure`. */
  readonly standings?: { readonly [Name in Standing]?: (player: Player) => number };
  /** The same for simulated players, where it depends on what others have seen them do. For all else `usual` says it. */
  readonly habits?: { readonly [Name in Measure]?: (person: Person) => number };
  /** What this feature adds to the card that others see of somebody. */
  readonly shows?: (one: Somebody) => Draft<UserInfo>;
  /** Runs when any feature reports with `did` that a player has done something. */
  readonly onDeed?: (player: Player, deed: Deed, times: number, at: number) => void;
  /** Runs when a player is online for the first time on a day. */
  readonly eachDay?: (player: Player) => void;
  /** Runs at each login, just before the record is made. */
  readonly eachLogin?: (player: Player) => void;
  /** Runs every second, for what happens without a request. */
  readonly eachSecond?: (world: World) => void;
}
