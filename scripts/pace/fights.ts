import { crusadeChapter } from '../../content/config/doors.ts';
import { tradeRank } from '../../content/config/expeditions.ts';
import { soldiersLost } from '../../content/config/pace.ts';
import { tradePlace } from '../../content/config/tradePlace.ts';
import { Action, Response, Yamen, YamenBattleItem } from '../../content/proto/messages.ts';
import { attributes, fighters, heroes } from '../../world/features/heroes/heroes.ts';
import { DEBATER_LEVEL } from '../../world/features/contests/yamen/facts.ts';
import { measure } from '../../world/measures.ts';
import { canStrike, type Duel } from '../../world/weary.ts';
import { shopFor } from './bag.ts';
import { best, type Chore, type Greedy } from './Greedy.ts';

/** The share of his silver, or of his soldiers, that he spends at most on one step of an expedition. */
const STAKE = 0.02;

/** The heroes who can still fight today, the strongest first. */
export function rested(me: Greedy, duel: Duel): number[] {
  if (!Object.keys(heroes(me)).some((id) => canStrike(me, duel, Number(id)))) return [];
  const fit = fighters(me).filter(({ id }) => canStrike(me, duel, id));
  return fit.toSorted((a, b) => b.attack - a.attack).map(({ id }) => id);
}

/** Sorts the goods of a points store, the dearest first: he buys the dearest that he can afford. */
export const dearestFirst = <Good>(goods: readonly Good[], price: (good: Good) => number): Good[] =>
  goods.toSorted((a, b) => price(b) - price(a));

/** He begins a fight only if he has enough soldiers to win it. */
const campaign: Chore = (me) => {
  const { force } = attributes(me);
  for (;;) {
    const { enemy, boss } = me.look('stage');
    if (!boss) {
      if (me.has('士兵') < soldiersLost(enemy.soldiers, enemy.force, force)) return;
      me.ask(Action.START_STAGE_FIGHT);
      continue;
    }
    const [heroID] = rested(me, 'stage');
    if (heroID) me.ask(Action.START_STAGE_BOSS_FITHT, { heroID });
    else if (me.has('出战令')) me.use('出战令', { targetID: best(fighters(me), ({ attack }) => attack)!.id, params: ['stage'] });
    else return;
  }
};

const punish: Chore = (me) => {
  const { prisoners, fame, oneKeyPunishOn, oneKeyPunishNeedPrisoners } = me.look('jail');
  if (!oneKeyPunishOn && prisoners.length >= oneKeyPunishNeedPrisoners) me.ask(Action.SET_ONE_KEY_PUNISH, { on: true });
  const prisoner = prisoners.find(({ hpPercent }) => hpPercent > 0);
  if (!prisoner || fame.remain < prisoner.punishNeedFame) return;
  me.ask(Action.PUNISH_PRISONER);
  punish(me);
};

const raid: Chore = (me) => {
  const stage = () => {
    const { currentDungeon, warlord } = me.look('dungeon');
    return warlord?.result ? undefined : currentDungeon;
  };
  for (const heroID of stage() ? rested(me, 'dungeon') : []) {
    const id = stage();
    if (id && canStrike(me, 'dungeon', heroID)) me.ask(Action.DUNGEON_FIGHT, { id, heroID });
  }
  const { credits, goods } = me.look('dungeon').creditStore;
  const good = dearestFirst(goods, ({ needCredit }) => needCredit).find(
    (each) => each.remainBuyTimes && each.needCredit <= credits,
  );
  if (good) me.ask(Action.BUY_DUNGEON_CREDIT_GOOD, { id: good.id });
};

function debate(me: Greedy): void {
  const { orbs, store } = me.look('yamen');
  const boost = store.items.findLast(({ currency, price }) => currency === YamenBattleItem.Currency.ORB && price <= orbs);
  if (boost) me.ask(Action.BUY_YAMEN_BATTLE_ITEM, { id: boost.id });
  for (let hall = me.look('yamen'); hall.hasStarted; hall = me.look('yamen')) {
    me.ask(Action.BATTLE, { id: best(hall.opponent.currentHeroes, ({ hp }) => -hp)!.id });
    if (me.heard(Response.BATTLE_RESULT).lotteryData) me.ask(Action.GET_BATTLE_LOTTERY, { id: 1 });
  }
}

const goToLaw: Chore = (me) => {
  const { isUnlocked, hero, battleTimesInfo: times, newsBoard, history, hasChallengedHeroes } = me.look('yamen');
  if (!isUnlocked || !times.hasHero) return;
  if (me.mustDo('challengeLetter') && !me.has('挑战书')) shopFor(me, '挑战书', 1, 'challengeLetter');
  const free = me.has('挑战书')
    ? fighters(me).filter(({ id, level }) => level >= DEBATER_LEVEL && !hasChallengedHeroes.includes(id))
    : [];
  const heroID = best(free, ({ attack }) => attack)?.id;
  const [enemy, news] = [history.enemies[0], newsBoard.news.find(({ attackerID }) => attackerID !== me.id)];

  if (hero) me.ask(Action.START_YAMEN_BATTLE);
  else if (!times.battleRemainTimes && times.battleCommandRemainTimes && me.has('出使令')) me.use('出使令');
  else if (heroID && enemy) me.ask(Action.YAMEN_CHALLENGE, { type: Yamen.BattleType.REVENGE, heroID, enemyID: enemy.id });
  else if (heroID && news) me.ask(Action.YAMEN_CHALLENGE, { type: Yamen.BattleType.CHALLENGE, heroID, newsID: news.id });
  else return;
  debate(me);
};

const trade: Chore = (me) => {
  if (measure(me, 'careerLevel') < tradeRank) return;
  const { intelligence } = attributes(me);
  for (let { place } = me.look('tradeData'); place.id <= tradePlace.length; { place } = me.look('tradeData')) {
    if (soldiersLost(place.coins, place.intel, intelligence) > STAKE * me.has('银两')) return;
    me.ask(Action.TRADE, { placeID: place.id });
  }
};

const crusade: Chore = (me) => {
  if (measure(me, 'campaign') <= crusadeChapter) return;
  const { force } = attributes(me);
  const isCheap = (enemy: { soldiers: number; force: number }) =>
    soldiersLost(enemy.soldiers, enemy.force, force) <= STAKE * me.has('士兵');
  for (let enemy; (enemy = me.look('aggressData').enemies.findLast(isCheap));) me.ask(Action.AGGRESS, { enemyID: enemy.id });
};

/** These come before training and the campaign, which use up all silver and soldiers. */
export const expeditions = [trade, crusade];
export const fights = [campaign, punish, raid, goToLaw];
