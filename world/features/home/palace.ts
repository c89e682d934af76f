import { titles } from '../../../content/config/title.ts';
import { Action, Code, Response } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { people, personInfo } from '../../people.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { career, rankRecord } from './career.ts';
import { receive, resources } from '../items/purse.ts';
import { playerInfo } from './user.ts';
import { sloganOf, wornTitle } from '../items/wardrobe.ts';

const today = keptToday('palace', () => ({ hasGreeted: false }));

const slogans = ['国泰民安，诸君早睡。', '朕知道了。', '有事启奏，无事吃饭。', '天下为公，点心归我。'];

const ownersOf = (title: number, { world, server, now }: Player) => [
  ...world.players
    .filter((other) => other.server === server && wornTitle(other) === title)
    .map((other) => ({ id: other.num, info: playerInfo(other), slogon: sloganOf(other) })),
  ...people
    .filter((person) => person.title === title)
    .map((person) => ({
      id: person.num,
      info: { ...personInfo(person, server, now), loginTime: 0 },
      slogon: slogans[title % slogans.length],
    })),
];

const palace = (player: Player) => ({
  hasGreeted: today(player).hasGreeted,
  titles: Object.values(titles)
    .filter(({ in_palace }) => in_palace)
    .map(({ id }) => ({ id, owners: ownersOf(id, player) })),
});

export const palaceFeature: Feature = {
  records: { palace },
  requests: {
    [Action.GET_PALACE]: (player) => player.tell(Response.PALACE, palace(player)),
    [Action.GREET]: (player) => {
      if (today(player).hasGreeted) refuse(Code.ALREADY_GOTTEN);
      today(player).hasGreeted = true;
      receive(player, { id: resources.gold, count: rankRecord(career(player).rank).dailySalary });
      did(player, 'greet');
      did(player, 'salary');
    },
  },
};
