import { enemyOf, lastChapter } from '../../../content/config/chapters.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { bossHP, fightsPerSection, soldiersLost, stageEnemy } from '../../../content/config/pace.ts';
import { Action, Code, Response } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { canStrike, hasStruck, restHeroes } from '../../weary.ts';
import { attributes, heroAttack } from '../heroes/heroes.ts';
import { defeat } from './prison.ts';
import { count, pay, receive, resources } from '../items/purse.ts';

const sections = 5;

const stand = kept('campaign', () => ({ chapter: 1, section: 1, fight: 1, isOver: false }));

/** What the present enemy has lost: soldiers, or a boss's health. He doesn't recover while the player is away. */
const damage = kept('campaignDamage', () => ({ done: 0 }));

/**
 * The player's place in the campaign, all counted from 1. After the last fight comes the boss. If the player had finished the
 * campaign before chapters were added, he goes on with the first new one. If his chapter was removed, he has finished the campaign.
 */
export function campaign(player: Player) {
  const place = stand(player);
  const chapter = Math.min(place.isOver ? place.chapter + 1 : place.chapter, lastChapter);
  if (chapter !== place.chapter) {
    Object.assign(place, { chapter, section: 1, fight: 1, isOver: chapter < place.chapter });
    damage(player).done = 0;
  }
  return place;
}

/** How far a player has come. After the last chapter he can repeat it, but this still says that he has finished it. */
export function placeReached(player: Player): { chapter: number; section: number } {
  const { chapter, section, isOver } = campaign(player);
  return { chapter, section: isOver ? sections : section };
}

const isBossDue = (player: Player): boolean => campaign(player).fight > fightsPerSection;

function enemyRecord(player: Player) {
  const { chapter, section, fight } = campaign(player);
  const { soldiers, force } = stageEnemy(chapter, section, Math.min(fight, fightsPerSection));
  const left = isBossDue(player) ? 0 : soldiers - damage(player).done;
  return { id: enemyOf(chapter, section, fight), soldiers: left, maxSoldiers: soldiers, force };
}

function bossRecord(player: Player) {
  const { chapter } = campaign(player);
  return { id: chapter, hp: bossHP(chapter) - damage(player).done, maxHP: bossHP(chapter) };
}

/** The rewards for a victory, which are higher in later chapters. */
const spoils = (chapter: number, times: number) => [
  { id: itemID('政绩'), count: times * (2 + Math.ceil(chapter / 2)) },
  { id: resources.coin, count: times * (40 + 12 * chapter) },
];

function goOn(player: Player): void {
  const place = campaign(player);
  damage(player).done = 0;
  if (place.fight < fightsPerSection || place.section === sections) place.fight++;
  else Object.assign(place, { section: place.section + 1, fight: 1 });
}

/** Moves the player to any fight of the campaign, with a fresh enemy. */
export function marchTo(player: Player, chapter: number, section: number, fight: number): void {
  const isOnTheWay =
    chapter && chapter <= lastChapter && section && section <= sections && fight && fight <= fightsPerSection + 1;
  if (!isOnTheWay) refuse(Code.INVALID_ID);
  Object.assign(campaign(player), { chapter, section, fight, isOver: false });
  damage(player).done = 0;
}

export const campaignFeature: Feature = {
  standings: { campaign: (player) => campaign(player).chapter },
  records: {
    stage: (player) => {
      const { chapter, section, fight, isOver } = campaign(player);
      return {
        isOver,
        chapterID: chapter,
        sectionID: section,
        fightID: fight,
        maxFight: fightsPerSection,
        enemy: enemyRecord(player),
        ...(isBossDue(player) && { boss: bossRecord(player) }),
      };
    },
  },
  requests: {
    [Action.START_STAGE_FIGHT]: (player) => {
      if (isBossDue(player)) refuse(Code.NO_DONE);
      const own = count(player, resources.soldier);
      if (own < 1) refuse(Code.SOLDIER_NO_ENOUGH);
      const { force } = attributes(player);
      const enemy = enemyRecord(player);
      const needed = soldiersLost(enemy.soldiers, enemy.force, force);
      const win = own >= needed;
      const rewards = win ? spoils(campaign(player).chapter, 1) : [];
      const enemyLeft = win ? 0 : Math.max(1, Math.floor(enemy.soldiers * (1 - own / needed)));
      pay(player, { id: resources.soldier, count: Math.min(own, needed) });
      receive(player, ...rewards);
      if (win) {
        did(player, 'stageWin');
        goOn(player);
      } else damage(player).done += enemy.soldiers - enemyLeft;
      player.tell(Response.STAGE_FIGHT_RESULT, {
        win,
        remainSoldiers: count(player, resources.soldier),
        enemyRemainSoldiers: enemyLeft,
        rewards,
      });
    },
    [Action.START_STAGE_BOSS_FITHT]: (player, { heroID }) => {
      if (!isBossDue(player)) refuse(Code.NO_DONE);
      const attack = heroAttack(player, heroID ?? 0) ?? refuse(Code.INVALID_HERO_ID);
      if (!canStrike(player, 'stage', heroID!)) refuse(Code.VIGOR_NO_ENOUGH);
      const { chapter, isOver: isRepeated } = campaign(player);
      const remainHP = Math.max(0, bossRecord(player).hp - attack);
      if (remainHP) {
        hasStruck(player, 'stage', heroID!);
        damage(player).done += attack;
        return player.tell(Response.STAGE_BOSS_FIGHT_RESULT, { win: false, remainHP });
      }
      restHeroes(player, 'stage');
      did(player, 'stageWin');
      damage(player).done = 0;
      const isOver = chapter === lastChapter;
      Object.assign(campaign(player), { chapter: isOver ? chapter : chapter + 1, section: 1, fight: 1, isOver });
      const rewards = spoils(chapter, 10);
      receive(player, ...rewards);
      const fame = defeat(player, chapter, !isRepeated);
      player.tell(Response.STAGE_BOSS_FIGHT_RESULT, { win: true, remainHP, rewards, ...fame });
    },
  },
};
