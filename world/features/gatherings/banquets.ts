import { itemID, stacks } from '../../../content/config/items/all.ts';
import { BanquetType } from '../../../content/proto/messages.ts';
import type { Feature } from '../../feature.ts';

export const banquetsFeature: Feature = {
  records: {
    banquetData: () => ({
      unlockCareerLevel: 5,
      types: [
        {
          id: BanquetType.ID.HOME,
          needItems: stacks({ 家宴食材: 1, 家宴佐料: 1 }),
          needGold: 200,
          seatsNum: 10,
          canBePrivate: true,
        },
        {
          id: BanquetType.ID.OFFICE,
          needItems: stacks({ 官宴食材: 1, 官宴佐料: 1 }),
          needGold: 600,
          seatsNum: 30,
          canBePrivate: false,
        },
      ],
      gifts: [
        { id: 1, item: { id: itemID('元宝'), count: 10 }, score: 100, consumeTimes: true },
        { id: 2, item: { id: itemID('元宝'), count: 50 }, score: 500, consumeTimes: true },
        { id: 3, item: { id: itemID('宴会贺礼'), count: 1 }, score: 800, consumeTimes: true },
        { id: 4, item: { id: itemID('老鼠'), count: 1 }, score: -1000, consumeTimes: true },
      ],
      myBanquetID: 0,
      banquets: [],
      remainAttendTimes: 3,
      attendTimesLimit: 3,
      history: { records: [], enemies: [] },
      credit: 0,
      store: { goods: [], goldRefreshRemain: 5, goldRefreshLimit: 5, refreshNeedGold: 20, refreshRemainTime: 0 },
    }),
  },
};
