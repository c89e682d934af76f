import { gifts, loginGift } from '../../content/config/gift.ts';
import { checkinDays } from '../../content/config/giftCheckin.ts';
import { Gift } from '../../content/proto/messages.ts';
import { deeds } from '../deeds.ts';
import { kept, keptToday } from '../facts.ts';
import type { Feature } from '../feature.ts';
import type { Player } from '../Player.ts';
import { receive } from './purse.ts';
import { recharge } from './recharge.ts';

const welfare = kept('welfare', () => ({ checkins: 0, gifts: [] as number[] }));
const today = keptToday('welfareToday', () => ({ checkedIn: false, giftAt: 0 }));

/** How long the day's gift is part of the record, so that the first login shows it and no later one does. */
const SHOWN = 30;

const conditions: Readonly<Record<Gift.ID, (player: Player) => boolean>> = {
  [Gift.ID.FIRST_CHARGE]: (player) => recharge(player).charged > 0,
  [Gift.ID.NEXT_DAY]: (player) => (deeds(player).login ?? 0) >= 2,
  [Gift.ID.SEVEN_DAY]: (player) => (deeds(player).login ?? 0) >= 7,
  [Gift.ID.WEIXIN_FOLLOW]: () => false,
};

export const welfareFeature: Feature = {
  records: {
    checkinData: (player) => ({
      today: (welfare(player).checkins % checkinDays.length) + 1,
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
      ...(player.now - today(player).giftAt < SHOWN && { loginGift: { items: loginGift, repeat: false } }),
    }),
  },
  eachDay: (player) => {
    today(player).giftAt = player.now;
    receive(player, ...loginGift);
  },
};
