import type { Catalogue } from './kit/workshop.ts';
import { basic } from './recipes/basic.ts';
import { common } from './recipes/common.ts';
import { company } from './recipes/company.ts';
import { courtPeople } from './recipes/courtPeople.ts';
import { courtyard } from './recipes/courtyard.ts';
import { duties } from './recipes/duties.ts';
import { home } from './recipes/home.ts';
import { homeButtons } from './recipes/homeButtons.ts';
import { items } from './recipes/items.ts';
import { people } from './recipes/people.ts';
import { preload } from './recipes/preload.ts';
import { rows } from './recipes/rows.ts';
import { server } from './recipes/server.ts';
import { sparks } from './recipes/sparks.ts';
import { welfare } from './recipes/welfare.ts';
import { career } from './recipes/career.ts';
import { motion } from './recipes/motion.ts';
import { records } from './recipes/records.ts';
import { story } from './recipes/story.ts';
import { titlePictures } from './recipes/titles.ts';
import { bag } from './recipes/bag.ts';
import { festival } from './recipes/festival.ts';
import { academy } from './recipes/academy.ts';
import { alliance } from './recipes/alliance.ts';
import { banquets } from './recipes/banquets.ts';
import { chapterViews } from './recipes/chapters.ts';
import { emoticons } from './recipes/emoticons.ts';
import { family } from './recipes/family.ts';
import { fights } from './recipes/fights.ts';
import { gifts } from './recipes/gifts.ts';
import { guests } from './recipes/guests.ts';
import { heroEvents } from './recipes/heroEvents.ts';
import { honours } from './recipes/honours.ts';
import { luck } from './recipes/luck.ts';
import { marriage } from './recipes/marriage.ts';
import { notices } from './recipes/notices.ts';
import { numbers } from './recipes/numbers.ts';
import { prison } from './recipes/prison.ts';
import { rankRaces } from './recipes/races.ts';
import { shops } from './recipes/shops.ts';
import { storeEvents } from './recipes/storeEvents.ts';
import { timedEvents } from './recipes/timedEvents.ts';
import { trade } from './recipes/trade.ts';
import { visitMap } from './recipes/visitMap.ts';
import { visitPlaces } from './recipes/visitPlaces.ts';
import { yamen } from './recipes/yamen.ts';

/** A file of recipes adds its import above and its catalogue here. */
export const catalogues: readonly Catalogue[] = [
  // recipes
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
  academy,
  alliance,
  banquets,
  chapterViews,
  emoticons,
  family,
  fights,
  gifts,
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
  visitMap,
  visitPlaces,
  yamen,
];

/** Every picture of the game by the path the client asks for. */
export const pictures: Catalogue = new Map(catalogues.flatMap((catalogue) => [...catalogue]));
