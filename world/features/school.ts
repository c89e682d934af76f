import type { Feature } from '../feature.ts';

const SEATS = 1;

export const schoolFeature: Feature = {
  records: {
    school: () => ({
      seats: Array.from({ length: SEATS }, (_, id) => ({ id, heroID: 0, remainStudyTime: 0 })),
      addBookExp: 20,
      addSkillExp: 20,
      totalStudyTime: 10_800,
      extendNeedGold: 50,
      seatsLimit: 10,
      oneKeyFinishNeedSeats: 5,
    }),
  },
};
