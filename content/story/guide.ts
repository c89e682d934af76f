import type { StoryPage } from './page.ts';

const lanternMaker = 2018;
const steward = 1000;
const giftMaster = 18;
const oldLanternMaker = 19;

const stewardSays = (...pieces: readonly string[]): StoryPage => ({
  bg: 'yd_6_png',
  sections: [{ type: 'hero', id: steward, pieces }],
});

/** What the steward says between the lessons of the tutorial, by lesson. */
export const stewardTalks: Readonly<Record<'steward' | 'guest' | 'level' | 'girl', readonly StoryPage[]>> = {
  steward: [stewardSays('大人，家业不打理，可不会自己长大。小的先陪您走一圈。')],
  guest: [stewardSays('银子入库，小的心里就踏实了。大人若肯再花几两提拔小的，小的还能多扛三袋米！')],
  level: [stewardSays('城外莽山闹匪，乡亲们正盼着官府的人。兵有了，粮有了，大人，出门立功去！')],
  girl: [
    {
      bg: 'yd_6_png',
      sections: [
        {
          type: 'hero',
          id: steward,
          pieces: ['双喜临门！大人高升，秦姑娘也过门了！灯笼从灯市街，一路挂到了咱们府上！'],
        },
        { type: 'role', pieces: ['快，扶正我的帽子！……不，先扶我一把。'] },
      ],
    },
  ],
};

/** The first visit to the wives' rooms; the lesson on intimacy and charm follows. */
export const newlyWed: readonly StoryPage[] = [
  {
    bg: 'yd_2_png',
    sections: [
      { type: 'role', pieces: ['照晚，这三条街我送了你那么多回，今日总算不用送了。'] },
      { type: 'girl', id: lanternMaker, pieces: ['往后换我送你上朝。我送到门口，灯替我送到宫里。'] },
      { type: 'role', pieces: ['那我早些回来。'] },
      { type: 'girl', id: lanternMaker, pieces: ['嗯，记在账上了。晚一刻，多扎一盏灯。'] },
    ],
  },
];

/** How a master of gifts fails to buy the lantern shop. */
export const lanternShop: readonly StoryPage[] = [
  {
    bg: 'yd_6_png',
    sections: [
      { type: 'npc', id: giftMaster, pieces: ['大人！下官备了三十六担薄礼，想替人买下灯市街那间灯铺，只求您盖个印。'] },
      { type: 'role', inner_npc: giftMaster, pieces: ['_any_，这些礼从哪扇门抬进来，便从哪扇门抬出去。'] },
      { type: 'npc', id: giftMaster, pieces: ['大人三思。那老掌柜眼睛都花了，铺子早晚守不住。'] },
      { type: 'role', inner_npc: oldLanternMaker, pieces: ['_any_眼花，心却亮。铺子是他的，印是朝廷的，都不卖。'] },
    ],
  },
  {
    bg: 'yd_1_png',
    sections: [
      {
        type: '',
        inner_npc: oldLanternMaker,
        inner_girl: lanternMaker,
        pieces: ['当晚，_any_提着新扎的灯来道谢。_girl_跟在后头，灯照着她，也照着大人家的门槛。'],
      },
    ],
  },
];
