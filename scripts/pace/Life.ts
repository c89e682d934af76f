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

/** The hours of the day at which he plays, and how often he then goes through all his chores. His first day begins with a full hour. */
const SITTINGS = [8, 12.5, 18, 21.5];
const ROUNDS = 3;
/** In his first hour he waits so many seconds whenever there is nothing to do. */
const PATIENCE = 30;
const SERVER = 'court3';

const chores = [...office, ...rewards, ...bag, ...expeditions, takePart, ...training, ...household, ...fights, ...company];
const nowhere: Wire = { send() {}, cut() {} };

/** How far he has come at some time. */
export interface Milestone {
  readonly days: number;
  readonly rank: number;
  readonly chapter: number;
  readonly power: number;
  readonly task: number;
  readonly heroes: number;
  readonly bestLevel: number;
  /** His place in the server's ranking by power. */
  readonly place: number;
}

/** Plays the greedy player's days, one after another, in a new world that begins with his arrival. */
export class Life {
  readonly me: Greedy;
  /** Seconds of the first hour in which he had nothing to do. */
  idle = 0;
  /** The daily tasks whose reward he has had at least once. */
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

  /** Days from his arrival until `time`. */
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

  /** Goes through his chores until nothing is left to do, at most `rounds` times. */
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

  /** He plays on until his first hour is over, and waits whenever there is nothing to do. */
  endFirstHour(): void {
    while (this.age() < HOUR / DAY) {
      if (this.#round()) continue;
      this.idle += PATIENCE;
      this.me.world.moveClock(PATIENCE);
    }
  }

  /** Plays at his usual hours until so many days have gone by since his arrival. */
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

  /** Does each chore until it has nothing more to do. Returns whether there was anything to do at all. */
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
