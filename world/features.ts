import type { Feature } from './feature.ts';
import { academyFeature } from './features/gatherings/academy.ts';
import { achievementsFeature } from './features/home/achievements.ts';
import { activitiesFeature } from './features/activities/activities.ts';
import { affairsFeature } from './features/home/affairs.ts';
import { allianceFeature } from './features/alliance/alliance.ts';
import { assetsFeature } from './features/home/assets.ts';
import { banquetsFeature } from './features/gatherings/banquets.ts';
import { campaignFeature } from './features/campaign/campaign.ts';
import { careerFeature } from './features/home/career.ts';
import { chatFeature } from './features/alliance/chat.ts';
import { childrenFeature } from './features/household/children.ts';
import { crusadeFeature } from './features/contests/crusade.ts';
import { dailyTasksFeature } from './features/home/dailyTasks.ts';
import { dungeonFeature } from './features/campaign/dungeon.ts';
import { guideFeature } from './features/home/guide.ts';
import { heroesFeature } from './features/heroes/heroes.ts';
import { heroLessonsFeature } from './features/heroes/heroLessons.ts';
import { itemsFeature } from './features/items/items.ts';
import { mailFeature } from './features/home/mail.ts';
import { mainTaskFeature } from './features/home/mainTask.ts';
import { marriageFeature } from './features/household/marriage.ts';
import { palaceFeature } from './features/home/palace.ts';
import { prisonFeature } from './features/campaign/prison.ts';
import { purseFeature } from './features/items/purse.ts';
import { rankingsFeature } from './features/contests/rankings.ts';
import { rechargeFeature } from './features/items/recharge.ts';
import { schoolFeature } from './features/heroes/school.ts';
import { sharingFeature } from './features/home/sharing.ts';
import { shopFeature } from './features/items/shop.ts';
import { tradeFeature } from './features/contests/trade.ts';
import { userFeature } from './features/home/user.ts';
import { visitsFeature } from './features/household/visits.ts';
import { wardrobeFeature } from './features/items/wardrobe.ts';
import { welfareFeature } from './features/items/welfare.ts';
import { eveningsFeature } from './features/household/evenings.ts';
import { yamenFeature } from './features/contests/yamen/yamen.ts';

/** All features of the world. New ones must be added here. */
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
  eveningsFeature,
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
