import { type Draft, Union, UnionConstruction, type UnionMember } from '../../../content/proto/messages.ts';
import { dayOf } from '../../facts.ts';
import { measure } from '../../measures.ts';
import { Person } from '../../people/Person.ts';
import { infoOf, nameOf, type Somebody, somebody } from '../../people/somebody.ts';
import type { World } from '../../World.ts';
import {
  type Alliance,
  builtToday,
  fellowship,
  levelOf,
  membersOf,
  presidentOf,
  progressOf,
  seatOf,
  seats,
} from './alliances.ts';
import { buildingOf } from './works.ts';

const { JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;

/** The id of a member or an applicant in requests and lists. */
export const idOf = ({ server, num }: Pick<Somebody, 'server' | 'num'>): string => `${server}:${num}`;

/** What both members and others see of an alliance. */
export function outline(world: World, alliance: Alliance) {
  const { id, server, name, weixin, qq, slogonOut, allowRandomJoin, fortune, members } = alliance;
  const level = levelOf(alliance);
  const { exp, needed } = progressOf(alliance);
  const presidentName = nameOf(somebody({ world, server }, presidentOf(alliance).num)!);
  return {
    id,
    info: { name, presidentName, weixin, qq, slogonOut },
    allowRandomJoin,
    levelData: {
      level,
      upgradeNeedExp: needed,
      memberNumLimit: seats(level, JOB_MEMBER),
      vicePresidentLimit: seats(level, JOB_VICE_PRESIDENT),
      eliteLimit: seats(level, JOB_ELITE),
    },
    exp,
    fortune,
    memberNum: members.length,
  };
}

/** An alliance as anybody may see it, in a ranking or a search. */
export const publicCard = (world: World, alliance: Alliance): Draft<Union> => ({
  ...outline(world, alliance),
  power: membersOf(world, alliance).reduce((sum, one) => sum + measure(one, 'power'), 0),
});

/** What everybody may see of an alliance's member. */
export const memberLine = (alliance: Alliance, one: Somebody): Draft<UnionMember> => ({
  id: idOf(one),
  name: nameOf(one),
  job: seatOf(alliance, one.num)!.job,
});

/** What members see of each other. */
export function memberCard(alliance: Alliance, one: Somebody): Draft<UnionMember> {
  const card = { ...memberLine(alliance, one), userInfo: infoOf(one) };
  if (one instanceof Person) {
    const { given, builtOn } = seatOf(alliance, one.num)!;
    const construction = builtOn === dayOf(one.world.now) ? buildingOf(one, builtOn).id : UnionConstruction.ID.NONE;
    // Simulated members have spent most of their contributions.
    return { ...card, construction, contributions: given % 1000, totalcontributions: given };
  }
  const { contributions, totalContributions } = fellowship(one);
  return { ...card, construction: builtToday(one).id, contributions, totalcontributions: totalContributions };
}
