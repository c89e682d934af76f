import { heroRanks, promotionItems } from '../../content/config/heroStatus.ts';
import { Action, UpgradeBook } from '../../content/proto/messages.ts';
import {
  attrScrolls,
  bookRecords,
  bookStarDatas,
  haloRecords,
  heroes,
  levelPrice,
  skillRecords,
} from '../../world/features/heroes/heroes.ts';
import { best, type Chore, type Greedy } from './Greedy.ts';

// He reads parts of the heroes' record, because making all of it anew for each of ten thousand levels would take too long.
const house = (me: Greedy) =>
  Object.entries(heroes(me)).map(([key, hero]) => {
    const id = Number(key);
    return { id, hero, aptitude: bookRecords(me, id).reduce((sum, { talent }) => sum + talent, 0) };
  });

/** His heroes, the most promising first. */
const byPromise = (me: Greedy) => house(me).toSorted((a, b) => b.hero.status - a.hero.status || b.aptitude - a.aptitude);

export const champion = (me: Greedy): number => byPromise(me)[0]!.id;

/** Raises the hero whom the main task asks for, else the one who gains most for his silver. */
const train: Chore = (me) => {
  const all = house(me);
  for (;;) {
    const growing = all.filter(({ hero }) => levelPrice(hero));
    const duty = me.mustDo('heroLevel', 'bestHeroLevel');
    const able = growing.filter(({ hero }) => duty && heroRanks[hero.status]!.hero_max_level >= duty.target);
    const wanted =
      duty?.kind === 'heroLevel' ? able.find(({ id }) => id === duty.params[0]) : best(able, ({ hero }) => hero.level);
    const next = wanted ?? best(growing, ({ hero, aptitude }) => aptitude / levelPrice(hero));
    if (!next || me.has('银两') < levelPrice(next.hero)) return;
    me.ask(Action.UPGRADE_HERO, { heroID: next.id });
  }
};

/** Promotes the most promising hero of each rank, once he has reached its last level and the items for it are there. */
const promote: Chore = (me) => {
  const all = byPromise(me);
  for (const [status, insignia] of Object.entries(promotionItems)) {
    const next = all.find(({ hero }) => hero.status === Number(status) - 1);
    if (next && !levelPrice(next.hero) && insignia.every((item) => me.has(item)))
      me.ask(Action.PROMOTE_HERO, { heroID: next.id });
  }
};

const read: Chore = (me) => {
  const { SCROLL, EXP, BOOK } = UpgradeBook.Type;
  for (const { id: heroID, hero } of byPromise(me)) {
    const terms = (book: { star: number }) => bookStarDatas[book.star - 1]!;
    const scrollFor = (book: { type: string }) => attrScrolls.find(({ attr }) => attr === book.type)!.scrollID;
    for (;;) {
      const open = bookRecords(me, heroID).filter(({ level }) => level < heroRanks[hero.status]!.book_max_level);
      const byScroll = open.filter((book) => me.has(scrollFor(book)));
      const ways = [
        [BOOK, open.find((book) => me.has(terms(book).upgradeBookID))],
        [EXP, open.findLast((book) => hero.bookExp >= terms(book).upgradeNeedExp)],
        [SCROLL, best(byScroll, (book) => book.star * terms(book).scrollUpgradeProb)],
      ] as const;
      const [type, book] = ways.find(([, found]) => found) ?? [];
      if (!book) break;
      me.ask(Action.UPGRADE_BOOK, { heroID, bookID: book.id, type: type! });
    }
  }
};

const practise: Chore = (me) => {
  for (const [key, hero] of Object.entries(heroes(me))) {
    const heroID = Number(key);
    for (const { id, isMaxLevel, upgradeExp } of skillRecords(me, heroID))
      if (!isMaxLevel && hero.skillExp >= upgradeExp) me.ask(Action.HERO_SKILL_UPGRADE, { heroID, skillID: id });
    for (const { id, isMaxLevel, upgradeItemID, upgradeValue } of haloRecords(me, heroID))
      if (!isMaxLevel && upgradeItemID && me.has(upgradeItemID) >= upgradeValue)
        me.ask(Action.UPGRADE_HERO_HALO, { heroID, haloID: id });
  }
};

const study: Chore = (me) => {
  const { seats, seatsLimit, extendNeedGold, oneKeyFinishNeedSeats } = me.look('school');
  const done = seats.filter(({ heroID, remainStudyTime }) => heroID && !remainStudyTime);
  if (done.length && seats.length >= oneKeyFinishNeedSeats) me.ask(Action.ONE_KEY_FINISH_STUDY);
  else for (const { id } of done) me.ask(Action.FINISH_STUDY, { seatID: id });
  const hasPupil = seats.length < Math.min(seatsLimit, Object.keys(heroes(me)).length);
  if (hasPupil && me.affords(extendNeedGold, 'schoolSeats')) me.ask(Action.EXTEND_SCHOOL_SEAT);

  const now = me.look('school').seats;
  const free = now.filter(({ heroID }) => !heroID);
  const pupils = free.length ? byPromise(me).filter(({ id }) => !now.some(({ heroID }) => heroID === id)) : [];
  for (const [index, { id }] of free.entries()) me.ask(Action.SEND_HERO_TO_SCHOOL, { seatID: id, heroID: pupils[index]!.id });
};

export const training = [promote, train, read, practise, study];
