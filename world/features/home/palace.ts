import { titles } from '../../../content/config/title.ts';
import { Action, Code, Response } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { keptToday } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { everybody, infoOf, type Somebody } from '../../people/somebody.ts';
import { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { career, rankRecord } from './career.ts';
import { receive, resources } from '../items/purse.ts';
import { sloganOf, wornTitle } from '../items/wardrobe.ts';

const today = keptToday('palace', () => ({ hasGreeted: false }));

const slogans = ['国泰民安，诸君早睡。', '知道了，都退下喝茶吧。', '有事启奏，无事吃饭。', '天下为公，点心归我。'];

const wearing = (one: Somebody) =>
  one instanceof Player
    ? { title: wornTitle(one), slogon: sloganOf(one) }
    : { title: one.title, slogon: slogans[one.title % slogans.length] };

/**
 * The part of a title holder's card that the palace shows. The rest changes all day, and each change would be pushed, which makes
 * the page go back to its first holder.
 */
function portrait(one: Somebody) {
  const { serverID, userNum, name, avatarID, careerLevel, titleID } = infoOf(one);
  return { serverID, userNum, name, avatarID, careerLevel, titleID };
}

function palace(player: Player) {
  // If several people hold a title, real players come first.
  const owners = everybody(player)
    .map((one) => ({ one, ...wearing(one) }))
    .toSorted((a, b) => Number(b.one instanceof Player) - Number(a.one instanceof Player));
  const ownersOf = (id: number) =>
    owners.filter(({ title }) => title === id).map(({ one, slogon }) => ({ id: one.num, info: portrait(one), slogon }));
  return {
    hasGreeted: today(player).hasGreeted,
    titles: Object.values(titles)
      .filter(({ in_palace }) => in_palace)
      .map(({ id }) => ({ id, owners: ownersOf(id) })),
  };
}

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
