import { heroRanks, promotionItems } from '../../../content/config/heroStatus.ts';
import { miracles } from '../../../content/config/miracle.ts';
import { Action, Code, UpgradeBook } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { Mishap, refuse } from '../../Refusal.ts';
import {
  attrScrolls,
  bookRecords,
  bookStarDatas,
  haloRecords,
  heroes,
  levelPrice,
  deposits,
  skillRecords,
  teach,
  tellOfHalo,
} from './heroes.ts';
import { strikes } from '../items/miracles.ts';
import { count, pay, resources } from '../items/purse.ts';

const LEAP = 3;

const heroOf = (player: Player, id: number | null) => heroes(player)[id ?? 0] ?? refuse(Code.INVALID_HERO_ID);

/** Requests that improve a hero with silver, experience or items. */
export const heroLessonsFeature: Feature = {
  requests: {
    /** Pays for a hero's next level. If the player has too little silver all of it is taken, and counts towards the level. */
    [Action.UPGRADE_HERO]: (player, { heroID }) => {
      const hero = heroOf(player, heroID);
      const before = deposits(player)[heroID!] ?? 0;
      const missing = (levelPrice(hero) || refuse(Code.ALREADY_MAX_LEVEL)) - before;
      const part = Math.min(missing, count(player, resources.coin)) || refuse(Code.COIN_NO_ENOUGH);
      pay(player, { id: resources.coin, count: part });
      deposits(player)[heroID!] = part < missing ? before + part : 0;
      if (part < missing) return '';
      // A miracle raises a hero by several levels. It doesn't happen if that would exceed his highest level.
      const { param } = miracles[LEAP]!;
      const leaps = hero.level + param <= heroRanks[hero.status]!.hero_max_level && strikes(player, LEAP);
      hero.level += leaps ? param : 1;
      did(player, 'heroUpgrade');
      return leaps ? { Miracle: LEAP } : '';
    },

    [Action.PROMOTE_HERO]: (player, { heroID }) => {
      const hero = heroOf(player, heroID);
      const next = heroRanks[hero.status + 1] ?? refuse(Code.ALREADY_MAX_STATUS);
      if (levelPrice(hero)) refuse(Code.LEVEL_NO_ENOUGH);
      pay(player, ...promotionItems[hero.status + 1]!.map((id) => ({ id, count: 1 })));
      hero.status++;
      hero.bookExp += next.reward_book_exp;
      did(player, 'heroPromotion');
    },

    [Action.HERO_SKILL_UPGRADE]: (player, { heroID, skillID }) => {
      const hero = heroOf(player, heroID);
      const skill = skillRecords(player, heroID!).find(({ id }) => id === skillID) ?? refuse(Code.INVALID_ID);
      if (skill.isMaxLevel) refuse(Code.ALREADY_MAX_LEVEL);
      if (hero.skillExp < skill.upgradeExp) refuse(Code.EXP_NO_ENOUGH);
      hero.skillExp -= skill.upgradeExp;
      teach(player, heroID!, 'skill', skill.id);
      did(player, 'heroSkill');
    },

    [Action.UPGRADE_BOOK]: (player, { heroID, bookID, type }) => {
      const hero = heroOf(player, heroID);
      const book = bookRecords(player, heroID!).find(({ id }) => id === bookID) ?? refuse(Code.INVALID_ID);
      if (book.level >= heroRanks[hero.status]!.book_max_level) refuse(Code.ALREADY_MAX_LEVEL);
      const { upgradeNeedExp, upgradeBookID, scrollUpgradeProb } = bookStarDatas[book.star - 1]!;
      if (type === UpgradeBook.Type.SCROLL) {
        pay(player, { id: attrScrolls.find(({ attr }) => attr === book.type)!.scrollID, count: 1 });
        did(player, 'scroll');
        if (Math.random() >= scrollUpgradeProb) return new Mishap(Code.BOOK_UPGRADE_FAILED);
      } else if (type === UpgradeBook.Type.EXP) {
        if (hero.bookExp < upgradeNeedExp) refuse(Code.EXP_NO_ENOUGH);
        hero.bookExp -= upgradeNeedExp;
      } else {
        pay(player, { id: upgradeBookID, count: 1 });
      }
      teach(player, heroID!, 'book', book.id);
      did(player, 'bookUpgrade');
      return '';
    },

    [Action.UPGRADE_HERO_HALO]: (player, { heroID, haloID }) => {
      heroOf(player, heroID);
      const halo = haloRecords(player, heroID!).find(({ id }) => id === haloID) ?? refuse(Code.INVALID_ID);
      if (halo.isMaxLevel || !halo.upgradeItemID) refuse(Code.ALREADY_MAX_LEVEL);
      pay(player, { id: halo.upgradeItemID, count: halo.upgradeValue });
      teach(player, heroID!, 'halo', halo.id);
      tellOfHalo(player, heroID!, halo.id);
    },
  },
};
