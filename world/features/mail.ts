import { stacks } from '../../content/config/items/all.ts';
import { kept } from '../facts.ts';
import type { Feature } from '../feature.ts';
import type { Player } from '../Player.ts';

interface Letter {
  title: string;
  text: string;
  /** Seconds since 1970. */
  time: number;
  items: { id: number; count: number }[];
  read: boolean;
  taken: boolean;
}

const letter = (time: number, title: string, text: string, items: Letter['items'] = []): Letter => ({
  title,
  text,
  time: Math.round(time),
  items,
  read: false,
  taken: false,
});

/** The mails by their position, the first being the oldest. */
export const mails = kept('mails', ({ now }: Player) => ({
  all: [
    letter(now, '家书', '儿啊，做官要紧，吃饭更要紧。娘给你捎了些盘缠，别舍不得花。', stacks({ 碎银袋: 2, 糙米袋: 2 })),
    letter(now, '吏部文书', '新官到任，照例拨付安家之资。望勤勉任事，早日高升。', stacks({ 新官礼包: 1 })),
    letter(now, '街坊联名信', '听说新来的大人是个好官，我们先信着。'),
  ],
}));

export const mailFeature: Feature = {
  records: {
    mails: (player) =>
      mails(player).all.map(({ title, time, items, read, taken }, index) => ({
        id: index + 1,
        title,
        read,
        hasAttachment: items.length > 0,
        receivedAttachment: taken,
        time,
      })),
  },
};
