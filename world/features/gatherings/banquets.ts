import { banquetCredit, banquetGifts, banquetRank, banquetTypes, banquetVisits } from '../../../content/config/banquet.ts';
import { Action, type Banquet, Code, type Draft, Response } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import type { Feature } from '../../feature.ts';
import { measure } from '../../measures.ts';
import { somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { rankingList } from '../../ranking.ts';
import { Mishap, refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { allianceOf } from '../alliance/alliances.ts';
import { career } from '../home/career.ts';
import { user } from '../home/user.ts';
import { pay, receive, resources } from '../items/purse.ts';
import { Audience } from './Audience.ts';
import { buyGood, renewGoods, shopRecord } from './creditShop.ts';
import { type Feast, type Guest, guestsOf, house, isMouse } from './feasts.ts';
import { type Enemy, host, visits } from './hosts.ts';
import { giftOf, kindOf, scoreOf, scoreOfPerson, seatsOf } from './parties.ts';
import { endOf, isOver, officialOf } from './Venue.ts';

/** So many past banquets and so many enemies are kept. */
const REMEMBERED = 20;

const isAdmitted = (player: Player): boolean => career(player).rank >= banquetRank;
const isHost = (player: Player, feast: Feast): boolean => feast.server === player.server && feast.host.num === player.num;

/** The player's own banquet. It stays his after its end, until he has seen the result. */
const ownFeast = (player: Player): Feast | undefined => house.kept(player.world).find((feast) => isHost(player, feast));

// What players see

const heading = ({ id, type, host: { name, num, avatarID, rank, title } }: Feast) => ({
  id,
  type: kindOf(type).id,
  host: { Name: name, Num: num, avatarID, careerLevel: rank, titleID: title },
});

function seatRecord(id: number, guest: Guest | undefined) {
  if (!guest) return { id };
  const { num, name, avatarID, rank, title } = guest.who;
  const figure = { guestAvatarID: avatarID, careerLevel: rank, titleID: title };
  return { id, guestID: num, guestName: name, ...figure, giftID: guest.gift, disturbed: isMouse(guest) };
}

function banquetRecord(world: World, feast: Feast) {
  const guests = guestsOf(world, feast);
  const [seatsNum, score] = [seatsOf(feast), scoreOf(guests)];
  return {
    ...heading(feast),
    seatsNum,
    score,
    credit: banquetCredit(score, seatsNum),
    guestNum: guests.length,
    remainTime: Math.max(0, endOf(feast) - world.now),
    isOver: isOver(feast, world.now),
    seats: Array.from({ length: seatsNum }, (_, index) =>
      seatRecord(
        index + 1,
        guests.find(({ seat }) => seat === index + 1),
      ),
    ),
    guestRecords: guests.map((guest, index) => {
      const { item, score } = giftOf(guest);
      return { id: index + 1, guestName: guest.who.name, gift: item, score };
    }),
  } satisfies Draft<Banquet>;
}

function listed(player: Player, feasts: readonly Feast[]) {
  const allies = new Set(allianceOf(player)?.members.map(({ num }) => num));
  return feasts
    .filter((feast) => !isHost(player, feast))
    .map((feast) => ({ ...heading(feast), hostedByAlly: allies.has(feast.host.num) }));
}

/** The people who have let a mouse loose at the player's banquets, including the present one: each once, the latest first. */
function enemiesOf(player: Player): Enemy[] {
  const feast = ownFeast(player);
  const mice = feast ? guestsOf(player.world, feast).filter(isMouse).reverse() : [];
  return [...mice.map(({ who, time }) => ({ userNum: who.num, userName: who.name, time })), ...host(player).enemies]
    .filter(({ userNum }, index, all) => all.findIndex((other) => other.userNum === userNum) === index)
    .slice(0, REMEMBERED);
}

/** Gives rows their places as ids, so that clients keep the latest first. */
const numbered = <Row extends object>(rows: readonly Row[]) => rows.map((row, index) => ({ id: index + 1, ...row }));

function houseRecord(player: Player) {
  const feasts = house.running(player).filter(({ isPublic }) => isPublic);
  const feastOf = (num: string) => feasts.find((feast) => feast.host.num === num)?.id ?? 0;
  const past = host(player).past.map((banquet) => ({ ...banquet, type: kindOf(banquet.type).id }));
  const enemies = enemiesOf(player).map((enemy) => ({ ...enemy, banquetID: feastOf(enemy.userNum) }));
  return {
    banquets: listed(player, feasts),
    history: { records: numbered(past), enemies: numbered(enemies) },
    store: shopRecord(player),
  };
}

// What happens

/** A banquet that is over pays its host, once. */
function payOut(player: Player, feast: Feast): void {
  const mine = host(player);
  if (mine.paid === feast.id) return;
  const { score, credit, guestNum } = banquetRecord(player.world, feast);
  const disturbanceNum = guestsOf(player.world, feast).filter(isMouse).length;
  mine.paid = feast.id;
  did(player, 'banquetScore', Math.max(0, score), endOf(feast));
  mine.credit += credit;
  mine.past = [{ type: feast.type, time: feast.from, guestNum, disturbanceNum, score, credit }, ...mine.past].slice(
    0,
    REMEMBERED,
  );
  mine.enemies = enemiesOf(player);
}

const audience = new Audience('banquetLook', house, {
  eventsOf: (world, feast) => guestsOf(world, feast).length,
  show: (player, feast) => player.tell(Response.BANQUET, banquetRecord(player.world, feast)),
});

/**
 * Sends a host his own banquet, with the guests who have come while he was offline; his client knows whom it has shown him since.
 * After the banquet's end this also pays him and removes it.
 */
function showOwn(player: Player, feast: Feast): void {
  const banquet = banquetRecord(player.world, feast);
  const mine = host(player);
  const isBack = mine.lookedAt < user(player).seen;
  const offlineGuestRecords = banquet.guestRecords.slice(isBack ? mine.seen : banquet.guestNum).map(({ id }) => id);
  Object.assign(mine, { seen: banquet.guestNum, lookedAt: player.now });
  audience.note(player, feast);
  player.tell(Response.BANQUET, { ...banquet, offlineGuestRecords });
  if (!banquet.isOver) return;
  payOut(player, feast);
  house.forget(player.world, feast);
}

export const banquetsFeature: Feature = {
  records: {
    banquetData: (player) => ({
      unlockCareerLevel: banquetRank,
      types: banquetTypes,
      gifts: banquetGifts.map(({ id, item, score }) => ({ id, item, score, consumeTimes: true })),
      myBanquetID: ownFeast(player)?.id ?? 0,
      remainAttendTimes: visits(player).left,
      attendTimesLimit: banquetVisits,
      credit: host(player).credit,
      ...(isAdmitted(player) && houseRecord(player)),
    }),
  },
  habits: { banquetScore: scoreOfPerson },
  eachLogin: audience.forget,

  eachSecond(world) {
    audience.refresh(world);
    for (const feast of house.kept(world).filter((each) => isOver(each, world.now))) {
      const player = world.players.find((each) => isHost(each, feast));
      if (player) payOut(player, feast);
      // The host is simulated, or was removed from the world's file.
      else house.forget(world, feast);
    }
  },

  requests: {
    [Action.HOST_BANQUET]: (player, { type, public: isWanted }) => {
      const kind = banquetTypes.find(({ id }) => id === type) ?? refuse(Code.INVALID_ID);
      if (!isAdmitted(player)) refuse(Code.LEVEL_NO_ENOUGH);
      if (ownFeast(player)) refuse(Code.REACH_LIMIT);
      pay(player, ...kind.needItems, { id: resources.gold, count: kind.needGold });
      const isPublic = !!isWanted || !kind.canBePrivate;
      const feast = house.open(player, { type: kind.id, isPublic, visits: [] });
      Object.assign(host(player), { seen: 0, lookedAt: player.now });
      audience.note(player, feast);
      player.tell(Response.HOST_BANQUET_RESULT, { banquet: banquetRecord(player.world, feast) });
    },

    [Action.GET_BANQUET_INFO]: (player, { banquetID }) => {
      const own = ownFeast(player);
      if (own?.id === banquetID) return showOwn(player, own);
      audience.show(player, house.find(player, banquetID) ?? refuse(Code.USER_NO_BANQUET));
    },

    [Action.ATTEND_BANQUET]: (player, { banquetID, seatID, giftID }) => {
      const { world } = player;
      const feast = house.find(player, banquetID) ?? refuse(Code.USER_NO_BANQUET);
      const gift = banquetGifts.find(({ id }) => id === giftID) ?? refuse(Code.INVALID_ID);
      const seat = seatID && seatID <= seatsOf(feast) ? seatID : refuse(Code.INVALID_ID);
      if (!isAdmitted(player)) refuse(Code.LEVEL_NO_ENOUGH);
      if (isHost(player, feast) || feast.visits.some(({ who }) => who.num === player.num)) refuse(Code.REACH_LIMIT);
      if (!visits(player).left) refuse(Code.NO_ENOUGH);
      if (guestsOf(world, feast).some((guest) => guest.seat === seat)) {
        // The player gets the banquet's present state, to see which seats are still free.
        audience.show(player, feast);
        return new Mishap(Code.BANQUET_SEAT_TAKEN);
      }
      pay(player, gift.item);
      visits(player).left--;
      house.keep(world, feast).visits.push({ who: officialOf(player), time: Math.floor(player.now), seat, gift: gift.id });
      did(player, 'banquetScore', Math.max(0, gift.score));
      did(player, 'banquetVisit');
      audience.show(player, feast);
      return receive(player, ...gift.thanks);
    },

    [Action.SEARCH_BANQUET]: (player, { userNum }) => {
      if (!somebody(player, userNum)) refuse(Code.USER_NOT_FOUND);
      const feasts = [...house.running(player), ...house.kept(player.world).filter(({ server }) => server === player.server)];
      const feast = feasts.find((each) => each.host.num === userNum) ?? refuse(Code.USER_NO_BANQUET);
      player.tell(Response.SEARCH_BANQUET_RESULT, { banquet: banquetRecord(player.world, feast) });
    },

    [Action.GET_BANQUET_RANK]: (player) =>
      player.tell(Response.BANQUET_DATA, { scoreRankingList: rankingList(player, (one) => measure(one, 'banquetScore')) }),
    [Action.BUY_BANQUET_CREDIT_GOOD]: (player, { goodID }) => buyGood(player, goodID),
    [Action.REFRESH_BANQUET_CREDIT_STORE]: renewGoods,
  },
};
