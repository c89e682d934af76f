import { Dungeon } from '../../../content/proto/messages.ts';
import { endOfDay } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { Moment } from '../../records.ts';

const { MONGOLIAN_ARMY, WARLORD } = Dungeon.ID;

export const dungeonFeature: Feature = {
  records: {
    dungeon: (player) => ({
      nextDungeon: MONGOLIAN_ARMY,
      nextRemainTime: new Moment(endOfDay(player.now) + 12 * 3600),
      timeInfos: [
        { id: MONGOLIAN_ARMY, startTime: { hour: 12, minute: 0 }, endTime: { hour: 14, minute: 0 } },
        { id: WARLORD, startTime: { hour: 20, minute: 0 }, endTime: { hour: 22, minute: 0 } },
      ],
      creditStore: { credits: 0, goods: [] },
    }),
  },
};
