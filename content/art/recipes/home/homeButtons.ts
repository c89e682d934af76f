/*
 * Turns item drawings into the buttons and small signs of the main screen. Each helper takes a
 * drawing function, and mostly a label, and returns a row of width, height and draw function; the
 * table then pairs rows with file names. The icon is called inside the draw function, not while
 * the table is built, which is why icons that need arguments are wrapped in arrows. A row may pass
 * through shifted, which adds twice the distance to the height: -8 makes 166 into 182 and puts the
 * drawing 16 down, 8 below the centre, while positive values raise it.
 */
import { folders, type Row } from '../../kit/folder.ts';
import * as goods from '../../kit/items/goods.ts';
import { broadsword, sabre } from '../../kit/items/goodsArms.ts';
import { horse } from '../../kit/items/goodsBeasts.ts';
import { chest } from '../../kit/items/goodsBoxes.ts';
import { kite, lantern, rabbitLantern } from '../../kit/items/goodsFestive.ts';
import { abacus, flag, jadeTablet, plaque } from '../../kit/items/goodsOrders.ts';
import { compass, drum, gong, shovel, sickle } from '../../kit/items/goodsTools.ts';
import { silkFan, swordWhirl } from '../../kit/items/goodsValues.ts';
import { envelope, note, pouch, treasureBowl } from '../../kit/items/goodsWealth.ts';
import { hangingBoard, menuEntry, sideEntry } from '../../kit/menu.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { group, move } from '../../kit/svg.ts';

const { sandal, gold, cinnabar } = ramps;

/**
 * Size is written twice, once for the picture and once for the entry drawn in it, and the two must
 * agree. The label comes last in menuEntry but first here.
 */
const menu = (name: string, icon: () => string): Row => [178, 161, () => menuEntry(178, 161, icon(), name)];
const side = (name: string, tone: RampName, icon: () => string, [width, height] = [164, 166]): Row => [
  width,
  height,
  () => sideEntry(width, height, icon(), name, tone),
];
/** Shifts a drawing within a higher picture, for a button that the screen places lower than the others of its row. */
const shifted = (by: number, [width, height, draw]: Row): Row => [
  width,
  height + 2 * Math.abs(by),
  () => move(0, Math.abs(by) - by, draw()),
];
/**
 * SVG applies the scale before the shift, so the icon's corner lands at -34, -34. A drawing 128
 * units square would then reach to 33.84, which centres it on the origin that hangingBoard
 * receives.
 */
const board = (name: string, icon: () => string): Row => [
  221,
  114,
  () => hangingBoard(221, 114, name, group('translate(-34 -34) scale(0.53)', icon())),
];
/**
 * At 0.53, a drawing 128 units wide comes to 67.84 and just fits the 68. Its height would exceed
 * the 64 by almost 4, so the shift of -2 shares the excess between top and bottom.
 */
const asset = (icon: () => string): Row => [68, 64, () => group('translate(0 -2) scale(0.53)', icon())];

/** What the player taps round the mansion and the map, and the signs of what he owns. */
export const homeButtons = folders({
  'zhs/assets/home': {
    'btn_guest.png': menu('门客', () => goods.tally('将')),
    'btn_prop.png': menu('道具', () => pouch('cinnabar', '囊')),
    'btn_mission.png': menu('任务', goods.edict),
    'btn_achieve.png': menu('成就', () => plaque('功', 'cinnabar')),
    'btn_store.png': menu('商城', abacus),
    'btn_welfare.png': menu('福利', goods.gift),

    'btn_time_limit_reward.png': side('限时', 'cinnabar', drum),
    'btn_first_recharge_gift.png': side('首充', 'plum', () => chest(sandal, gold, 4)),
    'btn_vip_gift.png': side('贵宾', 'plum', () => chest(cinnabar, gold, 5)),
    'btn_second_login.png': side('次日礼', 'jade', envelope),
    'btn_card_gift_month.png': side('月卡', 'indigo', () => jadeTablet('月')),
    'btn_card_gift_year.png': side('年卡', 'indigo', () => jadeTablet('年')),
    'btn_activity.png': side('冲榜', 'cinnabar', () => flag('冠', 'gold')),
    'btn_recharge_reward.png': side('累充', 'plum', () => treasureBowl(goods.ingot('gold'))),
    'btn_share.png': side('分享', 'jade', kite),
    'btn_hero_activity_1.png': side('招贤', 'indigo', swordWhirl, [164, 177]),
    'btn_hero_activity_2.png': side('巾帼', 'plum', silkFan, [164, 177]),
    'btn_festival.png': side('节庆', 'cinnabar', rabbitLantern),
    'btn_store_activity_tip_2.png': shifted(-1, side('抓壮丁', 'indigo', gong)),
    'btn_store_activity_tip_5.png': side('剿土匪', 'jade', sabre),
    'btn_store_activity_tip_7.png': shifted(1, side('挖宝藏', 'plum', shovel)),
    'btn_store_activity_tip_9.png': shifted(-8, side('大丰收', 'jade', sickle)),

    'btn_setting.png': side('设置', 'indigo', compass, [138, 148]),
    'btn_mails.png': side('书信', 'jade', () => note('信', 'cinnabar'), [138, 148]),
    'btn_go_out.png': board('出府', () => horse(sandal, cinnabar)),
    'btn_come_in.png': board('回府', () => lantern('府', 'cinnabar')),
    'icon_soldier.png': asset(() => goods.tally('兵')),
  },
  'def/assets/home': {
    'icon_money.png': asset(() => goods.ingot('silver')),
    'icon_food.png': asset(goods.grain),
    'icon_wing.png': asset(() => goods.ingot('gold')),
    'icon_attack.png': asset(broadsword),
    'icon_zhengji.png': asset(() => plaque('绩', 'jade')),
  },
});
