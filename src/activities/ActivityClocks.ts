import type { ActivityData, ActivityInfo, StoreActivity } from '../../content/proto/messages.ts';
import { Countdown } from '../app/Countdown.ts';
import { timer } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { ActivityCommand } from './ActivityCommand.ts';
import { HeroActivityUIMediator } from './heroes/HeroActivityUIMediator.ts';
import { isAlive, isRunning } from './records.ts';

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

/** Count the activities' times down: the main clock whenever there is something to count, the heroes' while their page is open. */
export class ActivityClocks {
  readonly #data: () => ActivityData | undefined;
  readonly #main = new Countdown(
    'remainTime',
    () => this.#counted(),
    () => sendNotification(ActivityCommand.TIMER_UPDATE),
  );
  #heroesCountedAt = 0;

  constructor(data: () => ActivityData | undefined) {
    this.#data = data;
  }

  #counted(): { remainTime: number | null }[] {
    const data = this.#data();
    if (!data) return [];
    const activities = timed.flatMap((list): { readonly info: ActivityInfo | null }[] => data[list]);
    return [...activities.filter(isAlive).flatMap(({ info }) => info ?? []), ...data.storeActivities.map(waitOf)];
  }

  startMain(): void {
    if (this.#counted().some(({ remainTime }) => (remainTime ?? 0) > 0)) this.#main.start();
  }

  /** Takes off all the time since it last did, also what has passed while the heroes' clock stood. */
  countHeroes(): void {
    const now = performance.now();
    for (const { info } of this.#data()?.heroActivities.filter(isRunning) ?? []) {
      info!.remainTime! -= (now - this.#heroesCountedAt) / 1000;
    }
    this.#heroesCountedAt = now;
  }

  startHeroes(): void {
    this.countHeroes();
    timer.every(this, this.#stepHeroes, 1000);
  }

  readonly #stepHeroes = (): void => {
    this.countHeroes();
    if (!this.#data()?.heroActivities.some(isRunning)) this.stopHeroes();
    sendNotification(HeroActivityUIMediator.TIMER_UPDATE);
  };

  stopHeroes(): void {
    timer.stop(this);
  }

  stop(): void {
    this.#main.stop();
    this.stopHeroes();
  }
}
