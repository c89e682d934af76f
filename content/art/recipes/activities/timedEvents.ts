import { folders } from '../../kit/folder.ts';
import { gilded } from '../../kit/lettering.ts';
import { band, dialogFrame, plate, slab, titledSlab } from '../../kit/panels.ts';
import { gala } from '../../kit/scene/gala.ts';

export const timedEvents = folders({
  'def/assets/home/timeLimitRewards': {
    'bg_time_limit_reward_item.png': [1040, 260, () => slab(1040, 260, 'sandal', 20)],
    'bg_time_limit_reward_item_title.png': [660, 130, () => plate(660, 130, 'cinnabar')],
    'bg_time_limit_reward_item_page.png': [925, 1600, () => dialogFrame(925, 1600, 'indigo', 'cinnabar')],
    'bg_time_limit_reward_item_list_item.png': [893, 398, () => titledSlab(893, 398, 'sandal', 70, 20)],
  },
  'zhs/assets/home/timeLimitRewards': {
    'bg_time_limit_reward.jpg': [
      1080,
      1920,
      () => gala(1080, 1920, { tone: 'plum', view: 'palace', seed: 'timed', words: '限时有礼' }),
    ],
    'bg_time_limit_reward_tip.png': [
      1000,
      84,
      () => band(1000, 84, 'cinnabar', 20) + gilded('时不我待，达成目标便可领赏', 500, 41, 42, { raised: false, spacing: 4 }),
    ],
  },
});
