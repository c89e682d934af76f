import type { ActivityData, ActivityInfo, StoreActivity } from '../../content/proto/messages.ts';
import { Countdown } from '../app/Countdown.ts';
import { sendNotification } from '../mvc/index.ts';
import { ActivityCommand } from './ActivityCommand.ts';
import { HeroActivityUIMediator } from './heroes/HeroActivityUIMediator.ts';
import { isAlive } from './records.ts';

/** The lists whose activities the main clock counts down to their end. */
const timed = ['chargeActivities', 'timeActivities', 'rankActivities', 'unionRankActivities', 'unionChargeActivities'] as const;

type Timed = { remainTime: number | null };

/** Of a store event the clock counts only the wait until it opens that day. `Countdown` wants that as a field `remainTime`. */
const waits = new WeakMap<StoreActivity, Timed>();
function waitOf(event: StoreActivity): Timed {
  const wait = waits.get(event) ?? {
    get remainTime() {
      return event.activeRemainTime;
    },
    set remainTime(seconds) {
      event.activeRemainTime = seconds;
    },
  };
  waits.set(event, wait);
  return wait;
}

/**
 * Counts down the time that activities have left. Hero activities have a clock of their own: only their page is told, while it's
 * open.
 */
export class ActivityClocks {
  areHeroesShown = false;
  readonly #data: () => ActivityData | undefined;
  readonly #main = new Countdown(
    'remainTime',
    () => this.#counted(),
    () => sendNotification(ActivityCommand.TIMER_UPDATE),
  );
  readonly #heroes = new Countdown(
    'remainTime',
    () => this.#heroTimes(),
    () => this.areHeroesShown && sendNotification(HeroActivityUIMediator.TIMER_UPDATE),
  );

  constructor(data: () => ActivityData | undefined) {
    this.#data = data;
  }

  #counted(): Timed[] {
    const data = this.#data();
    if (!data) return [];
    const activities = timed.flatMap((list): { readonly info: ActivityInfo | null }[] => data[list]);
    return [...activities.filter(isAlive).flatMap(({ info }) => info ?? []), ...data.storeActivities.map(waitOf)];
  }

  #heroTimes(): ActivityInfo[] {
    return this.#data()?.heroActivities.flatMap(({ info }) => info ?? []) ?? [];
  }

  /** Must be called after every push of the record. */
  start(): void {
    this.#main.start();
    this.#heroes.start();
  }

  stop(): void {
    this.#main.stop();
    this.#heroes.stop();
  }
}
