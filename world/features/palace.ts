import { titles } from '../../content/config/title.ts';
import { keptToday } from '../facts.ts';
import type { Feature } from '../feature.ts';
import { people, personInfo } from '../people.ts';
import { playerInfo } from './user.ts';
import { sloganOf, wornTitle } from './wardrobe.ts';

const today = keptToday('palace', () => ({ hasGreeted: false }));

const slogans = ['国泰民安，诸君早睡。', '朕知道了。', '有事启奏，无事吃饭。', '天下为公，点心归我。'];

export const palaceFeature: Feature = {
  records: {
    palace: (player) => ({
      hasGreeted: today(player).hasGreeted,
      titles: Object.values(titles)
        .filter(({ in_palace }) => in_palace)
        .map(({ id }) => ({
          id,
          owners: [
            ...player.world.players
              .filter((other) => other.server === player.server && wornTitle(other) === id)
              .map((other) => ({ id: other.num, info: playerInfo(other), slogon: sloganOf(other) })),
            ...people
              .filter(({ title }) => title === id)
              .map((person) => ({
                id: person.num,
                info: { ...personInfo(person, player.server, player.now), loginTime: 0 },
                slogon: slogans[id % slogans.length],
              })),
          ],
        })),
    }),
  },
};
