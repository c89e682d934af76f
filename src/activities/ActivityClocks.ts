import type { ActivityData, ActivityInfo, StoreActivity } from '../../content/proto/messages.ts';
import { Countdown } from '../app/Countdown.ts';
import { sendNotification } from '../mvc/index.ts';
import { ActivityCommand } from './ActivityCommand.ts';
import { HeroActivityUIMediator } from './heroes/HeroActivityUIMediator.ts';
import { isAlive } from './records.ts';

/** What the main clock counts to its end. */
const timed = ['chargeActivities', 'timeActivities', 'rankActivities', 'unionRankActivities', 'unionChargeActivities'] as const;

/** Of a store event it counts only the wait for the daily hours. */
const waitOf = (event: StoreActivity) => ({
  get remainTime() {
    return event.activeRemainTime;
  },
  set remainTime(seconds) {
    event.activeRemainTime = seconds;
  },
});

const hasTimeLeft = (times: readonly { remainTime: number | null }[]): boolean =>
  times.some(({ remainTime }) => (remainTime ?? 0) > 0);

/** Count the activities' times down: the heroes' apart from all others, since only their open page is told of it. */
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

  #counted(): { remainTime: number | null }[] {
    const data = this.#data();
    if (!data) return [];
    const activities = timed.flatMap((list): { readonly info: ActivityInfo | null }[] => data[list]);
    return [...activities.filter(isAlive).flatMap(({ info }) => info ?? []), ...data.storeActivities.map(waitOf)];
  }

  #heroTimes(): ActivityInfo[] {
    return this.#data()?.heroActivities.flatMap(({ info }) => info ?? []) ?? [];
  }

  /** After every record. */
  start(): void {
    if (hasTimeLeft(this.#counted())) this.#main.start();
    if (hasTimeLeft(this.#heroTimes())) this.#heroes.start();
  }

  stop(): void {
    this.#main.stop();
    this.#heroes.stop();
  }
}
