/*
 * Supplies the pictures for the time-limited rewards: frames and rows in one folder, the backdrop
 * and a banner with words in another. prizes() sets five gifts on a stage; each is placed by its
 * foot and size, and those nearer the front come later and overlap the rest.
 */
import { folders } from '../../kit/folder.ts';
import { casket, parcel, presentBox, small, tiers } from '../../kit/items/goodsBoxes.ts';
import { gilded } from '../../kit/lettering.ts';
import { openChest } from '../../kit/openChest.ts';
import { band, dialogFrame, plate, slab, titledSlab } from '../../kit/panels.ts';
import { gala, stageOf } from '../../kit/scene/gala.ts';
import { move, oval } from '../../kit/svg.ts';
import { foot } from '../gatherings/rooms.ts';

/** They wait on a stage below the rows, of which there are often only a few. */
const prizes = (): string =>
  stageOf(540, 1760, 929, 'plum') +
  (
    [
      [tiers('cinnabar', '礼'), 290, 1745, 230],
      [presentBox('cinnabar', '厚礼'), 790, 1735, 220],
      [parcel('jade', '福'), 190, 1800, 160],
      [casket('indigo', '', '赏'), 925, 1815, 150],
      [openChest(1, 1), 540, 1830, 390],
    ] as const
  )
    .map(
      ([prize, x, foot, size]) =>
        oval(x, foot - 0.09 * size, 0.46 * size, 0.08 * size, '#1d0f0b', { opacity: 0.35 }) +
        small(prize, x, foot - size / 2, size / 128),
    )
    .join('');

/**
 * The prizes use the coordinates of the 1920 tall page and are moved up by 1400, so the open
 * chest's foot at 1830 lands at 430 of 520. Its size of 390 puts its middle at 1635 and scales it
 * by 390 / 128, about 3. The foot() called here is the imported one; inside prizes() that name is
 * a number.
 */
export const timedEvents = folders({
  'def/assets/home/timeLimitRewards': {
    'bg_time_limit_reward_item.png': [1040, 260, () => slab(1040, 260, 'sandal', 20)],
    'bg_time_limit_reward_item_title.png': [660, 130, () => plate(660, 130, 'cinnabar')],
    'bg_time_limit_reward_item_page.png': [925, 1600, () => dialogFrame(925, 1600, 'indigo', 'cinnabar')],
    // The dialog is hardly wider than its rows: they leave its frame free.
    'bg_time_limit_reward_item_list_item.png': [893, 398, () => move(16, 0, titledSlab(861, 398, 'sandal', 70, 20))],
    'bg_time_limit_reward_sill.png': foot('plum'),
    'bg_time_limit_reward_prizes.png': [1080, 520, () => move(0, -1400, prizes())],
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
