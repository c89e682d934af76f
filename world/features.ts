import type { Feature } from './feature.ts';
import { academyFeature } from './features/academy.ts';
import { achievementsFeature } from './features/achievements.ts';
import { activitiesFeature } from './features/activities.ts';
import { affairsFeature } from './features/affairs.ts';
import { allianceFeature } from './features/alliance.ts';
import { assetsFeature } from './features/assets.ts';
import { banquetsFeature } from './features/banquets.ts';
import { campaignFeature } from './features/campaign.ts';
import { careerFeature } from './features/career.ts';
import { chatFeature } from './features/chat.ts';
import { childrenFeature } from './features/children.ts';
import { crusadeFeature } from './features/crusade.ts';
import { dailyTasksFeature } from './features/dailyTasks.ts';
import { dungeonFeature } from './features/dungeon.ts';
import { guideFeature } from './features/guide.ts';
import { heroesFeature } from './features/heroes.ts';
import { heroLessonsFeature } from './features/heroLessons.ts';
import { itemsFeature } from './features/items.ts';
import { mailFeature } from './features/mail.ts';
import { mainTaskFeature } from './features/mainTask.ts';
import { marriageFeature } from './features/marriage.ts';
import { palaceFeature } from './features/palace.ts';
import { prisonFeature } from './features/prison.ts';
import { purseFeature } from './features/purse.ts';
import { rankingsFeature } from './features/rankings.ts';
import { rechargeFeature } from './features/recharge.ts';
import { schoolFeature } from './features/school.ts';
import { sharingFeature } from './features/sharing.ts';
import { shopFeature } from './features/shop.ts';
import { tradeFeature } from './features/trade.ts';
import { userFeature } from './features/user.ts';
import { visitsFeature } from './features/visits.ts';
import { wardrobeFeature } from './features/wardrobe.ts';
import { welfareFeature } from './features/welfare.ts';
import { wivesFeature } from './features/wives.ts';
import { yamenFeature } from './features/yamen.ts';

/** A new feature adds itself here. */
export const features: readonly Feature[] = [
  userFeature,
  careerFeature,
  purseFeature,
  itemsFeature,
  wardrobeFeature,
  assetsFeature,
  affairsFeature,
  mainTaskFeature,
  dailyTasksFeature,
  achievementsFeature,
  mailFeature,
  palaceFeature,
  guideFeature,
  shopFeature,
  rechargeFeature,
  welfareFeature,
  sharingFeature,
  heroesFeature,
  heroLessonsFeature,
  schoolFeature,
  campaignFeature,
  prisonFeature,
  dungeonFeature,
  wivesFeature,
  childrenFeature,
  marriageFeature,
  visitsFeature,
  rankingsFeature,
  yamenFeature,
  crusadeFeature,
  tradeFeature,
  allianceFeature,
  chatFeature,
  banquetsFeature,
  academyFeature,
  activitiesFeature,
];
