import { itemID } from '../../../content/config/items/all.ts';
import type { Feature } from '../../feature.ts';
import { childRecord, grown } from './children.ts';

const presents = ['红线', '喜糖', '龙凤烛', '鸳鸯佩', '合卺杯', '霞帔', '凤冠'] as const;

export const marriageFeature: Feature = {
  records: {
    matchmaker: (player) => ({
      single: grown(player).map((child) => childRecord(player, child)),
      married: [],
      proposePresents: presents.map((item, index) => ({
        id: index + 1,
        status: (index + 1) as 1,
        needGold: 50 * (index + 1),
        itemID: itemID(item),
      })),
      hasNewMarriage: false,
      marriageRecords: [],
      userProposals: [],
    }),
  },
};
