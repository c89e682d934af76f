import { miracles } from '../../../content/config/miracle.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { soonest } from '../../calendar.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Answer, Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';
import { heroes } from './heroes.ts';
import { strikes } from '../items/miracles.ts';
import { pay, resources } from '../items/purse.ts';

const [MOST_SEATS, ONE_KEY_SEATS] = [10, 5];
const STUDY_SECONDS = 10_800;
const [bookExp, skillExp] = [20, 20];
const DILIGENCE = 2;

interface Seat {
  /** 0 on an empty seat. */
  heroID: number;
  /** When the study is over, in seconds. */
  end: number;
}
const emptySeat = (): Seat => ({ heroID: 0, end: 0 });

const row = kept('school', () => [emptySeat()]);

/** A player's seats in the school. Their ids are their places in this list. */
function seats(player: Player): Seat[] {
  for (const seat of row(player)) {
    // If a hero was removed from the tables, his seat becomes free.
    if (!heroes(player)[seat.heroID]) Object.assign(seat, emptySeat());
    seat.end = soonest(seat.end, STUDY_SECONDS, player.now);
  }
  return row(player);
}
const schoolSeats = (player: Player): number => seats(player).length;

const seatPrice = (player: Player): number => 50 * schoolSeats(player);
const isDone = ({ now }: Player, { heroID, end }: Seat): boolean => heroID > 0 && end <= now;

/** Ends studies. If miracles have happened, the answer names the seats. */
function collect(player: Player, done: readonly Seat[]): Answer<typeof Action.FINISH_STUDY> {
  const struck = done.filter((seat) => {
    const isMiracle = strikes(player, DILIGENCE);
    const times = isMiracle ? miracles[DILIGENCE]!.param : 1;
    const hero = heroes(player)[seat.heroID]!;
    hero.bookExp += times * bookExp;
    hero.skillExp += times * skillExp;
    return isMiracle;
  });
  const ids = struck.map((seat) => seats(player).indexOf(seat));
  for (const seat of done) Object.assign(seat, emptySeat());
  return ids.length ? { Miracle: true, Seats: ids } : '';
}

export const schoolFeature: Feature = {
  standings: { schoolSeats },
  records: {
    school: (player) => ({
      seats: seats(player).map(({ heroID, end }, id) => ({ id, heroID, remainStudyTime: new Moment(end) })),
      addBookExp: bookExp,
      addSkillExp: skillExp,
      totalStudyTime: STUDY_SECONDS,
      extendNeedGold: seatPrice(player),
      seatsLimit: MOST_SEATS,
      oneKeyFinishNeedSeats: ONE_KEY_SEATS,
    }),
  },
  requests: {
    [Action.SEND_HERO_TO_SCHOOL]: (player, { heroID, seatID }) => {
      const seat = seats(player)[seatID ?? 0] ?? refuse(Code.INVALID_ID);
      if (!heroes(player)[heroID ?? 0]) refuse(Code.INVALID_HERO_ID);
      if (seat.heroID || seats(player).some((each) => each.heroID === heroID)) refuse(Code.INVALID_ID);
      Object.assign(seat, { heroID, end: player.now + STUDY_SECONDS });
      // A study counts when it begins, so that players needn't wait three hours to complete a task.
      did(player, 'study');
    },
    [Action.FINISH_STUDY]: (player, { seatID }) => {
      const seat = seats(player)[seatID ?? 0];
      return seat && isDone(player, seat) ? collect(player, [seat]) : refuse(Code.NO_DONE);
    },
    [Action.ONE_KEY_FINISH_STUDY]: (player) => {
      if (schoolSeats(player) < ONE_KEY_SEATS) refuse(Code.NO_ENOUGH);
      const done = seats(player).filter((seat) => isDone(player, seat));
      return done.length ? collect(player, done) : refuse(Code.NO_DONE);
    },
    [Action.EXTEND_SCHOOL_SEAT]: (player) => {
      if (schoolSeats(player) >= MOST_SEATS) refuse(Code.REACH_LIMIT);
      pay(player, { id: resources.gold, count: seatPrice(player) });
      seats(player).push(emptySeat());
    },
  },
};
