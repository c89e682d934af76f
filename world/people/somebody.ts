import type { Draft, UserInfo } from '../../content/proto/messages.ts';
import { placeReached } from '../features/campaign/campaign.ts';
import { attributes, type Fighter, fighters } from '../features/heroes/heroes.ts';
import { career } from '../features/home/career.ts';
import { user } from '../features/home/user.ts';
import { vipLevel } from '../features/items/recharge.ts';
import { grantedTitles, wornTitle } from '../features/items/wardrobe.ts';
import { measure } from '../measures.ts';
import type { Player } from '../Player.ts';
import { peopleOf } from './people.ts';
import { Person, type Place } from './Person.ts';

/** A real or simulated player. */
export type Somebody = Player | Person;

/** All real and simulated players of a server. */
export const everybody = (place: Place): readonly Somebody[] => [
  ...peopleOf(place),
  ...place.world.players.filter(({ server }) => server === place.server),
];

export const somebody = (place: Place, num: string | null): Somebody | undefined =>
  everybody(place).find((one) => one.num === num);

export const nameOf = (one: Somebody): string => (one instanceof Person ? one : user(one)).name;

export const heroesOf = (one: Somebody): readonly Fighter[] => (one instanceof Person ? one.heroes : fighters(one));

const listed = (values: Readonly<Record<string, number>>) => Object.entries(values).map(([id, value]) => ({ id, value }));

const personInfo = (person: Person): Draft<UserInfo> => ({
  avatarID: person.avatarID,
  careerLevel: person.rank,
  vipLevel: person.vipLevel,
  titleID: person.title,
  attrs: listed(person.attributes),
  exp: person.merit,
  stageInfo: { chapterID: person.chapter, sectionID: person.section },
  gottenTitleIDs: person.title ? [person.title] : [],
  loginTime: person.seen,
});

function playerInfo(player: Player): Draft<UserInfo> {
  const { chapter, section } = placeReached(player);
  return {
    avatarID: user(player).avatarID,
    careerLevel: career(player).rank,
    vipLevel: vipLevel(player),
    titleID: wornTitle(player),
    attrs: listed(attributes(player)),
    exp: career(player).merit,
    stageInfo: { chapterID: chapter, sectionID: section },
    gottenTitleIDs: grantedTitles(player),
    loginTime: user(player).seen,
  };
}

/** The card that others see of somebody. */
export const infoOf = (one: Somebody): Draft<UserInfo> =>
  Object.assign(
    { serverID: one.server, userNum: one.num, name: nameOf(one), intimacy: measure(one, 'intimacy') },
    one instanceof Person ? personInfo(one) : playerInfo(one),
    ...one.world.features.map(({ shows }) => shows?.(one)),
  );
