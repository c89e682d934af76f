import type { Catalogue } from './kit/workshop.ts';
import { basic } from './recipes/common/basic.ts';
import { common } from './recipes/common/common.ts';
import { company } from './recipes/net/company.ts';
import { courtPeople } from './recipes/home/courtPeople.ts';
import { courtyard } from './recipes/home/courtyard.ts';
import { duties } from './recipes/home/duties.ts';
import { home } from './recipes/home/home.ts';
import { homeButtons } from './recipes/home/homeButtons.ts';
import { items } from './recipes/items/items.ts';
import { people } from './recipes/people/people.ts';
import { preload } from './recipes/common/preload.ts';
import { rows } from './recipes/common/rows.ts';
import { server } from './recipes/net/server.ts';
import { sparks } from './recipes/common/sparks.ts';
import { welfare } from './recipes/items/welfare.ts';
import { career } from './recipes/home/career.ts';
import { motion } from './recipes/common/motion.ts';
import { records } from './recipes/home/records.ts';
import { story } from './recipes/home/story.ts';
import { titlePictures } from './recipes/home/titles.ts';
import { bag } from './recipes/items/bag.ts';
import { festival } from './recipes/activities/festival.ts';
import { festivalCharge } from './recipes/activities/festivalCharge.ts';
import { academy } from './recipes/gatherings/academy.ts';
import { alliance } from './recipes/alliance/alliance.ts';
import { allianceHall } from './recipes/alliance/hall.ts';
import { banquets } from './recipes/gatherings/banquets.ts';
import { chapterViews } from './recipes/campaign/chapters.ts';
import { emoticons } from './recipes/alliance/emoticons.ts';
import { family } from './recipes/household/family.ts';
import { fights } from './recipes/campaign/fights.ts';
import { calendar } from './recipes/items/calendar.ts';
import { grounds } from './recipes/heroes/grounds.ts';
import { fightGrounds } from './recipes/campaign/grounds.ts';
import { gifts } from './recipes/items/gifts.ts';
import { guests } from './recipes/heroes/guests.ts';
import { joys } from './recipes/household/joys.ts';
import { heroEvents } from './recipes/activities/heroEvents.ts';
import { honours } from './recipes/contests/honours.ts';
import { luck } from './recipes/household/luck.ts';
import { marriage } from './recipes/household/marriage.ts';
import { notices } from './recipes/home/notices.ts';
import { numbers } from './recipes/common/numbers.ts';
import { prison } from './recipes/campaign/prison.ts';
import { rankRaces } from './recipes/activities/races.ts';
import { treasury } from './recipes/home/treasury.ts';
import { shops } from './recipes/items/shops.ts';
import { storeEvents } from './recipes/activities/storeEvents.ts';
import { timedEvents } from './recipes/activities/timedEvents.ts';
import { crusade } from './recipes/contests/crusade.ts';
import { trade } from './recipes/contests/trade.ts';
import { visitMap } from './recipes/household/visitMap.ts';
import { visitPlaces } from './recipes/household/visitPlaces.ts';
import { yamen } from './recipes/contests/yamen.ts';

/** A file of recipes adds its import above and its catalogue here. */
export const catalogues: readonly Catalogue[] = [
  // recipes
  joys,
  treasury,
  basic,
  common,
  company,
  courtPeople,
  courtyard,
  duties,
  home,
  homeButtons,
  people,
  items,
  preload,
  rows,
  server,
  sparks,
  welfare,
  career,
  motion,
  records,
  story,
  titlePictures,
  bag,
  festival,
  festivalCharge,
  academy,
  alliance,
  allianceHall,
  banquets,
  chapterViews,
  emoticons,
  family,
  fights,
  calendar,
  fightGrounds,
  gifts,
  grounds,
  guests,
  heroEvents,
  honours,
  luck,
  marriage,
  notices,
  numbers,
  prison,
  rankRaces,
  shops,
  storeEvents,
  timedEvents,
  trade,
  crusade,
  visitMap,
  visitPlaces,
  yamen,
];

/** Every picture of the game by the path the client asks for. */
export const pictures: Catalogue = new Map(catalogues.flatMap((catalogue) => [...catalogue]));
