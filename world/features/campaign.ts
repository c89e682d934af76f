import { fightsPerSection, stageEnemy } from '../../content/config/pace.ts';
import { kept } from '../facts.ts';
import type { Feature } from '../feature.ts';

/** Where the player stands, all counted from 1. */
export const campaign = kept('campaign', () => ({ chapter: 1, section: 1, fight: 1 }));

export const campaignFeature: Feature = {
  records: {
    stage: (player) => {
      const { chapter, section, fight } = campaign(player);
      const { soldiers, force } = stageEnemy(chapter, section, fight);
      return {
        isOver: false,
        chapterID: chapter,
        sectionID: section,
        fightID: fight,
        maxFight: fightsPerSection,
        enemy: { id: 1 + ((chapter + section + fight) % 6), soldiers, maxSoldiers: soldiers, force },
      };
    },
  },
};
