import { Dungeon } from '../../content/proto/messages.ts';
import type { Feature } from '../feature.ts';

const { MONGOLIAN_ARMY, WARLORD, NONE } = Dungeon.ID;

export const dungeonFeature: Feature = {
  records: {
    dungeon: () => ({
      currentDungeon: NONE,
      nextDungeon: MONGOLIAN_ARMY,
      nextRemainTime: 0,
      timeInfos: [
        { id: MONGOLIAN_ARMY, startTime: { hour: 12, minute: 0 }, endTime: { hour: 14, minute: 0 } },
        { id: WARLORD, startTime: { hour: 20, minute: 0 }, endTime: { hour: 22, minute: 0 } },
      ],
      creditStore: { credits: 0, goods: [] },
    }),
  },
};
