import { gifts, loginGift } from '../../../content/config/gift.ts';
import { checkinDays } from '../../../content/config/giftCheckin.ts';
import { Action, Code, Gift } from '../../../content/proto/messages.ts';
import { deeds, did } from '../../deeds.ts';
import { kept, keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { receive } from './purse.ts';
import { hand, recharge } from './recharge.ts';

const welfare = kept('welfare', () => ({ checkins: 0, gifts: [] as number[] }));
const today = keptToday('welfareToday', () => ({ checkedIn: false, logins: 0 }));

/** Announces the daily gift at a day's first login. A new player sees the story instead; his gift is in the bag anyway. */
const giftNews = (player: Player) =>
  today(player).logins <= 1 && deeds(player).login !== 1 ? { loginGift: { items: loginGift, repeat: false } } : {};

const conditions: Readonly<Record<Gift.ID, (player: Player) => boolean>> = {
  [Gift.ID.FIRST_CHARGE]: (player) => recharge(player).charged > 0,
  [Gift.ID.NEXT_DAY]: (player) => (deeds(player).login ?? 0) >= 2,
  [Gift.ID.SEVEN_DAY]: (player) => (deeds(player).login ?? 0) >= 7,
  // Only the channel knows who follows it, and it lets nobody else claim this gift.
  [Gift.ID.WEIXIN_FOLLOW]: () => true,
};

/**
 * The day of the check-in calendar that a player can claim today, or has claimed. If he stays away for some days he misses none.
 */
const dayOfCalendar = (player: Player): number =>
  ((welfare(player).checkins - Number(today(player).checkedIn)) % checkinDays.length) + 1;

export const welfareFeature: Feature = {
  records: {
    checkinData: (player) => ({
      today: dayOfCalendar(player),
      todayGotten: today(player).checkedIn,
      checkins: checkinDays.map((rewards, index) => ({ id: index + 1, day: index + 1, rewards })),
    }),
    giftData: (player) => ({
      gifts: Object.values(Gift.ID).map((id) => ({
        id,
        canGet: conditions[id](player),
        gotten: welfare(player).gifts.includes(id),
        heroID: gifts[id]!.heroID ?? 0,
        girlID: gifts[id]!.girlID ?? 0,
        items: gifts[id]!.items,
      })),
      ...giftNews(player),
    }),
  },
  eachDay: (player) => receive(player, ...loginGift),
  eachLogin: (player) => (today(player).logins += 1),
  requests: {
    [Action.GET_CHECKIN_REWARDS]: (player, { day }) => {
      if (today(player).checkedIn) refuse(Code.ALREADY_GOTTEN);
      if (day !== dayOfCalendar(player)) refuse(Code.INVALID_ID);
      today(player).checkedIn = true;
      welfare(player).checkins++;
      did(player, 'checkin');
      return receive(player, ...checkinDays[day - 1]!);
    },
    [Action.GIFT_GET]: (player, { id }) => {
      const gift = gifts[id ?? 0] ?? refuse(Code.INVALID_ID);
      if (!conditions[id!](player)) refuse(Code.NO_DONE);
      if (welfare(player).gifts.includes(id!)) refuse(Code.ALREADY_GOTTEN);
      welfare(player).gifts.push(id!);
      hand(player, gift);
      return String(id);
    },
  },
};
