import { Action, Propose, ProposePresent, ProposeStatus, Response } from '../../content/proto/messages.ts';
import { deedsToday } from '../../world/deeds.ts';
import { measure } from '../../world/measures.ts';
import { best, type Chore, repeat } from './Greedy.ts';

const VISITS_FROM_RANK = 3;
const [SILVER_RELIEF, GOOD_LUCK] = [2, 50];

const spendEvenings: Chore = (me) => {
  const { girls, energyRemain } = me.look('girlData');
  if (!girls.length) return;
  if (!energyRemain && me.has('精力丹')) me.use('精力丹');
  repeat(me.look('girlData').energyRemain, () => me.ask(Action.RANDOM_PLAY_GIRL));
  const { id, playGold } = best(girls, (girl) => -girl.playGold)!;
  const isDue = me.mustDo('favour') ?? !deedsToday(me).favour;
  if (isDue && me.affords(playGold, 'favour')) me.ask(Action.PLAY_GIRL, { girlID: id });
};

const teachWives: Chore = (me) => {
  for (const { id, exp, skills } of me.look('girlData').girls) {
    const open = skills.filter(({ level, nextValue }) => level && nextValue);
    const skill = best(open, ({ upgradeExp }) => -upgradeExp);
    if (skill && exp >= skill.upgradeExp) me.ask(Action.UPGRADE_GIRL_SKILL, { girlID: id, skillID: skill.id });
  }
};

const payVisits: Chore = (me) => {
  if (measure(me, 'careerLevel') < VISITS_FROM_RANK) return;
  if (!me.look('visitData').Stamina.remain && me.has('体力丹')) me.use('体力丹');
  const { luck, Stamina, disasterReliefs } = me.look('visitData');
  const relief = disasterReliefs.find(({ id }) => id === SILVER_RELIEF)!;
  if (luck < GOOD_LUCK && me.has('银两') >= relief.consumeValue) me.ask(Action.MANUAL_DISASTER_RELIEF, { id: relief.id });
  repeat(Math.min(Stamina.remain, Math.floor(luck / 2)), () => me.ask(Action.VISIT));
};

const raiseChildren: Chore = (me) => {
  const { children, seats, seatsLimit, extendSeatNeedGold, isUnlocked } = me.look('nursery');
  const isCrowded = isUnlocked && children.length === seats && seats < seatsLimit;
  if ((me.mustDo('nurserySeats') ?? isCrowded) && me.affords(extendSeatNeedGold, 'nurserySeats'))
    me.ask(Action.EXTEND_NURSERY_SEAT);
  for (const { id: childID, name, level, maxLevel, vigor } of children) {
    if (!name) me.ask(Action.SET_CHILD_NAME, { childID, name: '阿宝' });
    if (level === maxLevel) me.ask(Action.CHILD_TAKE_EXAM, { childID });
    else if (vigor.remain) me.ask(Action.TRAIN_CHILD, { childID });
    else if (me.has('活力丹')) me.use('活力丹', { targetID: childID });
  }
};

const marryOff: Chore = (me) => {
  const { GOLD, ITEM } = ProposePresent.Type;
  if (me.look('matchmaker').hasNewMarriage) me.ask(Action.CONFIRM_NEW_MARRIAGE);
  const { single, proposePresents } = me.look('matchmaker');
  for (const { id: childID, status, proposeInfo } of single) {
    if (proposeInfo) {
      const { REJECTED, TIMEOUT } = ProposeStatus.Type;
      if (proposeInfo.status === REJECTED || proposeInfo.status === TIMEOUT) me.ask(Action.STOP_PROPOSAL, { childID });
      continue;
    }
    const { itemID, needGold } = proposePresents.find((each) => each.status === status)!;
    if (!me.has(itemID) && !me.affords(needGold, 'marriage')) continue;
    const terms = { type: Propose.Type.SERVER, childID, present: me.has(itemID) ? ITEM : GOLD };
    const { proposals } = me.peek(Action.GET_GLOBAL_PROPOSALS, Response.GLOBAL_PROPOSALS, { childID });
    const offer = best(proposals, ({ attrs }) => attrs);
    if (offer) me.ask(Action.APPROVE_PROPOSAL, { ...terms, proposalID: offer.id });
    else me.ask(Action.PROPOSE, terms);
  }
};

export const household = [spendEvenings, teachWives, payVisits, raiseChildren, marryOff];
