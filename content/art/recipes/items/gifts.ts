/*
 * Draws the pictures of the welfare pages: stages with a heading, the two gold cards, their buy
 * buttons, the title strips and a hint. The figures on the cards and the prices on the buttons are
 * read from the payment settings, so the art follows those settings when it is painted again.
 * Small builders return rows of width, height and a drawing function, and the table at the end
 * files these rows under folder and file name. A stage takes its words as its random seed, or its
 * tone if it has no words, so changing a heading can also change the scenery.
 */
import { monthCard, yearCard, type GoldCard } from '../../../config/shopPayment.ts';
import { skin } from '../../kit/buttons.ts';
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gift, ingot } from '../../kit/items/goods.ts';
import { jadeTablet } from '../../kit/items/goodsOrders.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { pageTitle } from '../../kit/pageTitle.ts';
import { pageTop, sheet, titleRibbon } from '../../kit/panels.ts';
import { gala, type Gala, type View } from '../../kit/scene/gala.ts';
import { curtain } from '../../kit/scene/room.ts';
import { gilt, medallion, notched } from '../../kit/surfaces.ts';
import { group, line, linear, move, path, shadow } from '../../kit/svg.ts';
import { heap } from './shops.ts';

const { cinnabar, gold } = ramps;

/** The stages of the welfare tabs stand where their two guests are placed. */
const scene = (plan: Omit<Gala, 'stage' | 'seed'>, onStage = () => ''): Row => [
  1080,
  1520,
  () => gala(1080, 1520, { ...plan, seed: plan.words ?? plan.tone, stage: 1025 }) + onStage(),
];

/**
 * Tones, views and numerals are read side by side by position. Position 2, for instance, gives
 * plum, pagoda and 四, and so the heading 贵宾四礼 in the file bg_welfare_V4.jpg. No tone stands next
 * to itself, so neighbouring pictures differ in colour.
 */
const tones: readonly RampName[] = ['jade', 'indigo', 'plum', 'cinnabar', 'indigo', 'plum', 'cinnabar', 'gold'];
/**
 * No view comes twice in this list. Lotus, moon, pagoda and palace do return in other scenes of
 * the table, but in another tone, which keeps those pictures apart.
 */
const views: readonly View[] = ['gate', 'sea', 'pagoda', 'lotus', 'moon', 'lanterns', 'blossom', 'palace'];
/**
 * The length of this string decides how many of these pictures are made. It starts at two, hence
 * the i + 2 in the file name. A further numeral needs a further tone and view as well, because
 * both are read with an exclamation mark that hides a gap from the compiler.
 */
const numerals = '二三四五六七八九';

/**
 * The words are centred on 210, half the width. Four characters of 72 with gaps of 6 take about
 * 306 of the 420, so a longer text soon runs out of room.
 */
const title = (words: string): Row => [420, 96, () => gilded(words, 210, 46, 72, { spacing: 6 })];

/** The card as a great token of jade over a sheet that says what it brings. */
const cardArt = (name: string, tone: RampName, { gold: now, dailyGold, days }: GoldCard): Row => [
  900,
  1300,
  () =>
    sheet(900, 1300, 30) +
    move(75, 40, titleRibbon(750, 150, tone)) +
    gilded(name, 450, 108, 96, { spacing: 20 }) +
    move(0, 20, rays(900, 18, gold.mid)) +
    medallion(450, 470, 214, ramps[tone]) +
    shadow(8, group('translate(268 262) scale(2.85)', jadeTablet(name[0]!))) +
    heap(196, 690, 2, 150) +
    heap(704, 690, 2, 150) +
    [`立得元宝 ${now}`, `每日再领元宝 ${dailyGold}`, `一连 ${days} 天，日日不断`]
      .map((words, i) =>
        move(
          120,
          748 + i * 104,
          path(notched(0, 0, 660, 84, 14), linear([ramps[tone].mid, ramps[tone].dark]), { stroke: gold.mid, 'stroke-width': 3 }),
          group('translate(12 6) scale(0.56)', ingot('gold')),
          letters(words, 104, 42, 42, { face: 'heavy', fill: '#fff3cf', anchor: 'start' }),
        ),
      )
      .join(''),
];

/** Behind a card only the curtains show, which therefore hang down to the floor. */
const cardStage = () =>
  gala(1080, 1520, { tone: 'cinnabar', view: 'moon', seed: 'cards' }) +
  curtain(-10, -20, 350, 1560, cinnabar) +
  curtain(1090, -20, 350, 1560, cinnabar, true);

/**
 * The button face is 146 high and sits 28 down in a picture of 201, which leaves 28 free above it
 * and 27 below. Both lines of text are placed in the coordinates of the whole picture, not of the
 * face, so moving the face means moving them too. The price arrives with its currency sign already
 * in front.
 */
const buyButton = (tone: RampName, price: string): Row => [
  238,
  201,
  () =>
    group('translate(0 28)', skin(238, 146, tone)) +
    gilded('购买', 119, 72, 52, { spacing: 6, raised: false }) +
    letters(price, 119, 124, 42, { face: 'heavy', fill: '#fff3cf', edge: ramps[tone].deep, edgeWidth: 2 }),
];

/**
 * The plate ends at 76 of 90, so the foot of the picture stays empty, and the text is centred on
 * the plate at 150, 40 and not on the picture. The same outline is drawn twice: the gilt line of
 * 2.6 lies on the deep gold one of 5 and keeps a dark edge on both sides.
 */
const hint = (): Row => [
  300,
  90,
  () =>
    path(notched(4, 4, 292, 72, 14), linear([cinnabar.mid, cinnabar.dark]), { stroke: gold.deep, 'stroke-width': 5 }) +
    line(notched(4, 4, 292, 72, 14), gilt(80), 2.6) +
    letters('在线支付', 150, 40, 40, { face: 'heavy', fill: '#fff3cf' }),
];

/** Pages of the welfare strip, with the words that head them. */
export const gifts = folders({
  'def/assets/welfare': {
    'icon_signIn_title.png': [1080, 150, () => pageTop(1080, 150)],
    'bg_welfare_year_card_bg.jpg': [1080, 1520, cardStage],
  },
  // Few pay in dollars: their cards load when they are shown, and hold up nobody else.
  'zhs/assets/dollars': {
    'bg_welfare_month_card_usd.png': cardArt('月卡', 'indigo', monthCard),
    'bg_welfare_year_card_usd.png': cardArt('年卡', 'plum', yearCard),
    'bg_welfare_month_card_btn_usd.png': buyButton('cinnabar', `$${monthCard.price.usd}`),
    'bg_welfare_year_card_btn_usd.png': buyButton('cinnabar', `$${yearCard.price.usd}`),
  },
  'zhs/assets/welfare': {
    'bg_welfare_first_recharge.jpg': scene({ tone: 'cinnabar', view: 'palace', words: '首充豪礼' }),
    'bg_welfare_second_login.jpg': scene({ tone: 'jade', view: 'lotus', words: '次日相见' }),
    'bg_welfare_seven_login.jpg': scene({ tone: 'plum', view: 'moon', words: '七日之约' }),
    'bg_welfare_add.jpg': scene({ tone: 'jade', view: 'pagoda', words: '关注有礼' }, () =>
      shadow(8, group('translate(335 690) scale(3.2)', gift())),
    ),
    ...Object.fromEntries(
      Array.from(numerals).map((numeral, i) => [
        `bg_welfare_V${i + 2}.jpg`,
        scene({ tone: tones[i]!, view: views[i]!, words: `贵宾${numeral}礼` }),
      ]),
    ),
    'bg_welfare_month_card.png': cardArt('月卡', 'indigo', monthCard),
    'bg_welfare_year_card.png': cardArt('年卡', 'plum', yearCard),
    'bg_welfare_month_card_btn_wx.png': buyButton('cinnabar', `¥${monthCard.price.rmb}`),
    'bg_welfare_year_card_btn_wx.png': buyButton('cinnabar', `¥${yearCard.price.rmb}`),
    'bg_welfare_card_tip_wx.png': hint(),
    'tip_welfare_signIn.png': pageTitle('每日签到'),
    'tip_welfare_monthCard.png': pageTitle('月卡'),
    'tip_welfare_yearCard.png': pageTitle('年卡'),
    'tip_welfare_firsr_recharge.png': pageTitle('首充礼包'),
    'tip_welfare_miracle.png': pageTitle('天降神迹'),
    'tip_welfare_follow.png': pageTitle('关注有礼'),
    'tip_welfare_second_login.png': pageTitle('次日礼'),
    'tip_welfare_seven_login.png': pageTitle('七日礼'),
    'tip_welfare_VIP.png': pageTitle('贵宾礼包'),
    'text_welfare_lock.png': title('尚未开启'),
    'text_welfare_unlock.png': title('已经开启'),
  },
});
