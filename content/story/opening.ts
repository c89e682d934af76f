import type { StoryPage } from './page.ts';

const lanternMaker = 2018;
const steward = 1000;

/** The prologue; role creation follows. */
export const prologue: readonly StoryPage[] = [
  {
    bg: 'chronicle_png',
    sections: [
      {
        type: 'font',
        sound: true,
        pieces: [
          '大晏朝，承晖三年。',
          '皇宫丹墀一百零八级，有人一步登天，有人一步踩空。',
          '史官翻开《丹墀录》，写道：今日，又来了一个新人。',
        ],
      },
    ],
  },
];

/** The evening before the first day in office; the first promotion follows. */
export const appointment: readonly StoryPage[] = [
  {
    bg: 'yd_1_png',
    sections: [
      { type: 'girl', id: lanternMaker, pieces: ['皇榜我替你看过了。你中了，只是得从后头往前数。'] },
      { type: 'role', body_id: 10001, pieces: ['数到第几？'] },
      { type: 'girl', id: lanternMaker, pieces: ['不用数。最后一名，还是陆阁老亲笔添上的。你前头那位，连卷子都忘了写名字。'] },
      { type: 'role', body_id: 10001, pieces: ['照晚，最后一名，也在榜上。'] },
      { type: 'girl', id: lanternMaker, pieces: ['官服送来了，快换上。袖子长？那是给两袖清风留的地方。'] },
      { type: 'girl', id: lanternMaker, pieces: ['这盏灯也提着。宫里台阶高，天又黑，别踩空了。'] },
    ],
  },
];

/** The evening after; a quiet scene with wife 2018 follows. */
export const supper: readonly StoryPage[] = [
  {
    bg: 'yd_2_png',
    sections: [
      { type: 'girl', id: lanternMaker, pieces: ['回来啦？头一日当官，威风不威风？'] },
      { type: 'role', pieces: ['威风。我站最后一排，前头是根柱子。站了一日，我们已经很熟了。'] },
      { type: 'girl', id: lanternMaker, pieces: ['柱子可不会给你煮面。趁热吃，卧了两个蛋。'] },
      { type: 'role', pieces: ['一人一个。照晚，等我升了官，便去向秦老爹提亲，你肯不肯？'] },
      { type: 'girl', id: lanternMaker, pieces: ['升一级就够了。等你升到头，灯油都要烧光了。'] },
    ],
  },
  {
    bg: 'yd_2_png',
    noBlack: true,
    sections: [{ type: '', pieces: ['灯花轻轻爆了一声。两个人低头吃面，谁也没说话，谁都在笑。'] }],
  },
];

/** The first morning; the tutorial follows. */
export const firstMorning: readonly StoryPage[] = [
  {
    bg: 'yd_6_png',
    sections: [
      {
        type: 'hero',
        id: steward,
        sound: true,
        pieces: ['大人早！不，大人不早了。商铺等着开张，粮田等着下种，兵营等着发饷！'],
      },
      { type: 'role', pieces: ['一个从九品，要管这么多？府里可有帮手？'] },
      {
        type: 'heros',
        id: [1003, 1001, 1004, 1002],
        directShow: true,
        pieces: ['大晏四大奇才：断案的鲍一衡，守边的樊铁衣，迷人的沐迟迟，算尽天下的祁观棋。'],
      },
      { type: 'role', pieces: ['好！四位都归我了？'] },
      {
        type: 'hero',
        id: steward,
        pieces: ['都还没答应呢。大人步步高升，他们自会来敲门。眼下只有小的_any_：管账、跑腿、陪笑，三份差，一份钱。'],
      },
    ],
  },
];
