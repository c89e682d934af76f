import { Action, Gift, HandleAffair, Region, Response } from '../../content/proto/messages.ts';
import { type Chore, repeat } from './Greedy.ts';

const followMainLine: Chore = (me) => {
  for (let task = me.look('mainTask'); !task.isOver && task.progress >= task.target; task = me.look('mainTask'))
    me.ask(Action.GET_MAIN_TASK_REWARDS);
};

const rise: Chore = (me) => {
  const { exp, nextLevel } = me.look('career');
  if (nextLevel && exp >= nextLevel.exp) me.ask(Action.UPGRADE_CAREER);
};

const runEstate: Chore = (me) => {
  const { assets } = me.look('assetData');
  const wanted = assets.find(({ type }) => type === me.mustDo('business', 'agriculture', 'military')?.kind);
  // Levy orders (征收令) are used for the asset that the main task asks for. He keeps ten for that and uses the others for silver.
  const orders = wanted ? Math.min(1, me.has('征收令')) : me.has('征收令') - 10;
  if (orders > 0) me.use('征收令', { count: orders, targetID: (wanted ?? assets[0]!).id });

  const { assets: ready, oneKeyNeedCareerLevel } = me.look('assetData');
  const hasOneKey = me.look('career').currentLevel.level >= oneKeyNeedCareerLevel;
  if (hasOneKey && ready[0]!.handleRemain) return me.ask(Action.ONE_KEY_HANDLE_ASSET);
  for (const { type, handleRemain, consumeValue } of ready) {
    const affordable = consumeValue ? Math.floor(me.has('粮草') / consumeValue) : Infinity;
    repeat(Math.min(handleRemain, affordable), () => me.ask(Action.HANDLE_ASSET, { type }));
  }
};

const settleAffairs: Chore = (me) => {
  const { GOOD, BAD } = HandleAffair.Option;
  if (me.has('政务令')) me.use('政务令', { count: me.has('政务令') });
  const option = me.look('career').nextLevel ? GOOD : BAD;
  repeat(me.look('affairData').handleRemain, () => me.ask(Action.HANDLE_AFFAIR, { option }));
};

const payRespects: Chore = (me) => {
  const { today, todayGotten } = me.look('checkinData');
  if (todayGotten) return;
  me.ask(Action.GET_CHECKIN_REWARDS, { day: today });
  me.ask(Action.GREET);
  const region = Region.LOCAL;
  for (const { id } of me.peek(Action.GET_RANKING_LIST, Response.RANK_DATA, { region }).localLists)
    me.ask(Action.WORSHIP, { region, rankID: id });
};

const share: Chore = (me) => {
  const { dailyShare, shareTask } = me.look('socialData');
  if (dailyShare.canGetReward) me.ask(Action.GET_SHARE_REWARDS);
  if (!shareTask) return;
  me.ask(Action.SHARE_SUCCESS);
  me.ask(Action.GET_SHARE_TASK_REWARDS);
};

const takeGifts: Chore = (me) => {
  for (const { id, canGet, gotten } of me.look('giftData').gifts)
    if (canGet && !gotten && id !== Gift.ID.WEIXIN_FOLLOW) me.ask(Action.GIFT_GET, { id });
  for (const { id, hasAttachment, receivedAttachment } of me.look('mails'))
    if (hasAttachment && !receivedAttachment) me.ask(Action.GET_ATTACHMENT, { id });
};

const claimDailyTasks: Chore = (me) => {
  for (const { id, progress, target, gotten } of me.look('dailyTaskData').tasks)
    if (progress >= target && !gotten) me.ask(Action.DAILY_TASK_GET_REWARDS, { taskID: id });
  const { activePoints, targets } = me.look('dailyTaskData');
  for (const { id, points, gotten } of targets)
    if (activePoints >= points && !gotten) me.ask(Action.GET_ACTIVE_TARGET_REWARDS, { targetID: id });
};

const claimAchievements: Chore = (me) => {
  for (const { id: achievementID, progress, targets } of me.look('achievements'))
    for (const { id, value, gotten } of targets)
      if (progress >= value && !gotten) me.ask(Action.GET_ACHIEVEMENT_REWARDS, { achievementID, targetID: id });
};

export const office = [followMainLine, rise, runEstate, settleAffairs];
export const rewards = [payRespects, share, takeGifts, claimDailyTasks, claimAchievements];
