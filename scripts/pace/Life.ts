import { Sex } from '../../content/proto/messages.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { deedsToday } from '../../world/deeds.ts';
import { endOfDay } from '../../world/facts.ts';
import { today } from '../../world/features/home/diligence.ts';
import { chooseServer, createRole, openAccount, playerOf } from '../../world/host/accounts.ts';
import { measure } from '../../world/measures.ts';
import { rankOf } from '../../world/ranking.ts';
import { type Wire, World } from '../../world/World.ts';
import { takePart } from './activities.ts';
import { bag } from './bag.ts';
import { company } from './company.ts';
import { expeditions, fights } from './fights.ts';
import { Greedy } from './Greedy.ts';
import { training } from './heroes.ts';
import { household } from './household.ts';
import { office, rewards } from './office.ts';

/** The hours at which he looks in, after a first sitting of a whole hour. Each time he goes through the house a few times. */
const SITTINGS = [8, 12.5, 18, 21.5];
const ROUNDS = 3;
/** Seconds after which he looks again when there was nothing to do. */
const PATIENCE = 30;
const SERVER = 'court3';

const chores = [...office, ...rewards, ...bag, ...expeditions, takePart, ...training, ...household, ...fights, ...company];
const nowhere: Wire = { send() {}, cut() {} };

/** Where he stands at some time. */
export interface Milestone {
  readonly days: number;
  readonly rank: number;
  readonly chapter: number;
  readonly power: number;
  readonly task: number;
  readonly heroes: number;
  readonly bestLevel: number;
  /** His place on the server, by power. */
  readonly place: number;
}

/** A greedy player's time in a new world, which opens when he comes. */
export class Life {
  readonly me: Greedy;
  /** Seconds of the first hour in which he had nothing to do. */
  idle = 0;
  /** The daily tasks that have ever paid him. */
  readonly dailyTasks = new Set<number>();
  readonly #start: number;

  constructor() {
    const world = new World(undefined, () => {});
    const { id } = world.happen(() => {
      const userID = openAccount(world, 'greedy');
      chooseServer(world, userID, SERVER);
      createRole(world, { name: '贪多', sex: Sex.MALE, avatarID: 5, userID, serverID: SERVER } as never);
      return playerOf(world, userID)!;
    });
    this.me = new Greedy(world, id);
    this.#start = world.now;
  }

  /** Days from his coming until a time. */
  age(time = this.me.now): number {
    return (time - this.#start) / DAY;
  }

  get milestone(): Milestone {
    const { me } = this;
    return {
      days: this.age(),
      rank: measure(me, 'careerLevel'),
      chapter: measure(me, 'campaign'),
      power: measure(me, 'power'),
      task: me.look('mainTask').id,
      heroes: measure(me, 'heroes'),
      bestLevel: measure(me, 'bestHeroLevel'),
      place: rankOf(me, (one) => measure(one, 'power')),
    };
  }

  /** Plays until nothing is left to do, or he has been round so often. */
  sit(rounds = Infinity): void {
    const { me } = this;
    if (!deedsToday(me).login) {
      me.world.happen(() => {
        me.world.enter(me, nowhere);
        me.world.leave(me, nowhere);
      });
    }
    for (let left = rounds; left && this.#round();) left--;
    for (const task of today(me).paid) this.dailyTasks.add(task);
  }

  /** He stays, and takes whatever comes back. */
  endFirstHour(): void {
    while (this.age() < HOUR / DAY) {
      if (this.#round()) continue;
      this.idle += PATIENCE;
      this.me.world.moveClock(PATIENCE);
    }
  }

  /** All sittings up to an age. */
  liveUntil(days: number): void {
    const { world } = this.me;
    const end = this.#start + days * DAY;
    for (;;) {
      const midnight = endOfDay(world.now) - DAY;
      const next = [...SITTINGS, 24 + SITTINGS[0]!].map((hour) => midnight + hour * HOUR).find((time) => time > world.now)!;
      world.moveClock(Math.max(0, Math.min(next, end) - world.now));
      if (next >= end) return;
      this.sit(ROUNDS);
    }
  }

  /** Sees to everything once; whether there was anything to do. */
  #round(): boolean {
    const { me } = this;
    const before = me.busy;
    me.world.tick();
    me.world.happen(() => {
      for (const chore of chores) {
        for (let since = -1; since < me.busy; chore(me)) since = me.busy;
      }
    });
    return me.busy > before;
  }
}
