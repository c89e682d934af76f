/*
 * Gathers the alliance pictures in one table that maps a folder to file names and a name to a row
 * of width, height and a drawing function. The helpers before the table return such rows or the
 * markup that goes into them; the garden and the night scenes come from scenes.ts. A drawing
 * function waits until its row is drawn, while arguments passed to the helpers, such as finished
 * icons, are worked out as the module loads. The zhs folder takes pictures with Chinese wording on
 * them.
 */
import { skin, stacked } from '../../kit/buttons.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { ingot, oneIngot } from '../../kit/items/goods.ts';
import { chest } from '../../kit/items/goodsBoxes.ts';
import { flag, memorial, proclamation } from '../../kit/items/goodsOrders.ts';
import { shovel } from '../../kit/items/goodsTools.ts';
import { officialHat } from '../../kit/items/goodsValues.ts';
import { pouch, treasureBowl } from '../../kit/items/goodsWealth.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { outcome } from '../../kit/outcome.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { band, plate, speechBand, tabSkin } from '../../kit/panels.ts';
import { banner, palisade, pavilion } from '../../kit/scene/camp.ts';
import { tomb } from '../../kit/scene/cell.ts';
import { facade } from '../../kit/scene/facade.ts';
import { paving } from '../../kit/scene/ground.ts';
import { cloud, mist, mountains, sky, tree } from '../../kit/scene/land.ts';
import { vignette } from '../../kit/scene/light.ts';
import { balustrade, stairs } from '../../kit/scene/stairs.ts';
import { brazier, warfield, type Warfield } from '../../kit/scene/war.ts';
import { gilt } from '../../kit/surfaces.ts';
import { group, line, linear, move, path, radial, shrink } from '../../kit/svg.ts';
import { nightCamp, nightGraves, peachGarden } from './scenes.ts';

const { cinnabar, gold } = ramps;
/**
 * Size of the full-screen backgrounds. The seat uses fixed positions, such as the hall at x 540,
 * so another width would not move them along.
 */
const [width, height] = [1080, 1920];

/** The seat of the alliance on its hill, between its banners. */
const seat = () =>
  sky(width, 1080, ['#e9a678', '#f3cf9c', '#f8e8c6']) +
  move(
    -20,
    640,
    mountains({ seed: 'seat far', width: width + 40, height: 330, colour: '#b99a9a', mist: '#f5dfb6', peaks: 6, texture: 0.2 }),
  ) +
  move(
    -20,
    780,
    mountains({ seed: 'seat near', width: width + 40, height: 260, colour: '#8f8583', mist: '#f1d7a8', peaks: 5, texture: 0.24 }),
  ) +
  cloud(60, 420, 300, '#fff3df', 0.85) +
  mist(540, 800, 1500, 180, '#f5dfb6', 0.9) +
  tree('pine', 70, 1060, 460, 'seat') +
  tree('pine', 1010, 1060, 440, 'seat b') +
  facade(540, 1060, {
    width: 860,
    walls: 300,
    bays: 5,
    tiles: 'cinnabar',
    paint: 'sandal',
    rise: 210,
    base: 60,
    name: '聚义堂',
    open: 3,
  }) +
  paving(0, 1050, width, 880, 'seat', '#cdb994', 160) +
  stairs(540, 1060, 1240, 520, 220) +
  balustrade(-20, 1110, 300, 96) +
  balustrade(800, 1110, 300, 96) +
  banner(70, 1440, 560, 'cinnabar', 0.2) +
  group('translate(1010 1440) scale(-1 1)', banner(0, 0, 560, 'gold', 0.6)) +
  // The usher stands where its twin would.
  brazier(850, 1420, 190) +
  vignette(width, height);

/** The camp of another alliance across the valley, on the morning of the war. */
const enemies: Warfield = {
  seed: 'alliances',
  sky: ['#4a739b', '#b9a8b8', '#f0b98a', '#f8e0b0'],
  ranges: ['#8f93a8', '#6f7f8c'],
  haze: '#f3d3a8',
  ground: ['#d6c98c', '#b0ac6c', '#858a52'],
  grows: '#56602f',
  horizon: 740,
  evening: { shade: '#b97a5a', sun: '#fff0c8', lamps: [-390, -130, 130, 390].map((x) => [x, -20, 120]) },
  flags: ['indigo', 'cinnabar'],
  // Positions count from 0 at the middle. The two palisades run from -560 to -160 and from 160 to
  // 560, which leaves a gap of 320 for the large tent painted last, in front of the rest.
  enemy: () =>
    [-455, -325, -195, 195, 325, 455].map((x, i) => pavilion(x, -16, 96, i % 2 ? 'gold' : 'indigo')).join('') +
    palisade(-560, 8, 400, 34) +
    palisade(160, 8, 400, 34) +
    [-1, 1]
      .map((side) => banner(side * 128, 6, 220, 'indigo', 0.5 + side * 0.2) + pavilion(side * 260, 12, 136, 'gold'))
      .join('') +
    pavilion(0, 10, 200, 'indigo'),
};

const duty = (icon: string, name: string, tone: RampName): Row => [160, 160, () => sideEntry(160, 160, icon, name, tone)];
/**
 * Letters are half as tall as the button and sit 5 above its middle: the default height of 86
 * gives a letter size of 43 at y 38. The width plays no part in the letter size.
 */
const wordButton = (words: string, tone: RampName, w = 219, h = 86): Row => [
  w,
  h,
  () => skin(w, h, tone) + gilded(words, w / 2, h / 2 - 5, h * 0.5, { raised: false, spacing: 4 }),
];

/** The shield behind a member's figure: as round below as the figure is cut. */
const portrait = (tone: RampName): Row => [
  180,
  200,
  () => {
    // Both outlines share the arc centre (90, 108) with radii 86 and 75, and their straight sides
    // are 11 apart as well, so the frame is equally wide all round. Change them together. The gilt
    // line of 3.6 over the dark one of 6 leaves a dark edge of 1.2 on either side.
    const [outer, inner] = ['M4 4H176V108A86 86 0 0 1 4 108Z', 'M15 15H165V108A75 75 0 0 1 15 108Z'];
    return (
      path(outer, linear([ramps[tone].light, ramps[tone].mid, ramps[tone].dark])) +
      line(outer, gold.deep, 6) +
      line(outer, gilt(80), 3.6) +
      path(inner, radial(['#fff3d0', ramps[tone].light, ramps[tone].mid], 0.5, 0.42, 0.8), {
        stroke: gold.deep,
        'stroke-width': 2.4,
      })
    );
  },
];

/** How much a member has built today, in five grades. */
const built = (grade: number): Row => {
  // Grades run from 1 to 5 and pick by position, so this list and the words below must keep the
  // same order: grade 4 gives gold and 道具. A grade outside the range yields undefined, which the !
  // hides from the compiler.
  const tone = (['moss', 'indigo', 'plum', 'gold', 'cinnabar'] as const)[grade - 1]!;
  const words = ['初级', '中级', '高级', '道具', '重礼'][grade - 1]!;
  return [220, 62, () => plate(220, 62, tone) + letters(`${words}建设`, 110, 28, 28, { face: 'heavy', fill: '#fff3cf' })];
};

/**
 * The letters centre on x 115, half the plate's 230, so the two numbers belong together.
 */
const role = (words: string, tone: RampName): Row => [
  230,
  90,
  () => plate(230, 90, tone) + gilded(words, 115, 41, 44, { spacing: 3 }),
];

/**
 * Letter size is fixed at 42, so the caller must pass a width that holds the words.
 */
const tip = (words: string, w: number): Row => [
  w,
  90,
  () => band(w, 90, 'sandal', 22) + gilded(words, w / 2, 44, 42, { raised: false, spacing: 2 }),
];

/**
 * The list holds functions, so just the chosen one is drawn: 1 an ingot, 2 a bowl, 3 a chest.
 * Another count would call undefined and throw.
 */
const pile = (count: number) =>
  [() => ingot('gold'), () => treasureBowl(oneIngot('gold')), () => chest(cinnabar, gold, 3)][count - 1]!();

/**
 * hall.ts fills the same two alliance folders, so a new name must not be used there as well. The
 * numbered names are spread in from small lists, which must stay within the ranges that pile and
 * built accept. The tab picture is 236 high because it stacks two states of 118.
 */
export const alliance = folders({
  'def/assets/world/alliance': {
    'bg_alliance.jpg': [width, height, seat],
    'bg_no_alliance.jpg': [width, height, () => peachGarden(width, height) + vignette(width, height, 0.45)],
    'bg_alliance_night_camp.png': [904, 720, () => nightCamp(904, 720)],
    'bg_alliance_night_graves.png': [904, 720, () => nightGraves(904, 720)],
    'bg_alliance_copy_fight.jpg': [width, height, () => tomb(width, height, 1000)],
    'gd_bg_alliance_fight.jpg': [width, height, () => warfield(width, height, enemies)],
    'gd_icon_alliance_money.png': [128, 128, () => shrink(0.92, [64, 64], treasureBowl(oneIngot('gold')))],
    ...Object.fromEntries(
      [1, 2, 3].map((count): [string, Row] => [
        `gd_icon_alliance_list_item_gold${count}.png`,
        [128, 128, () => shrink(0.92, [64, 64], pile(count))],
      ]),
    ),
  },
  'def/assets/basic': {
    'bg_level_avatar_yellow.png': portrait('gold'),
    'bg_level_avatar_blue.png': portrait('indigo'),
    'bg_level_boss_bottom.png': [1080, 300, () => speechBand(1080, 300)],
    'btn_tab_blue.png': [262, 236, () => stacked(118, tabSkin(262, 118, 'indigo', false), tabSkin(262, 118, 'indigo', true))],
  },
  'zhs/assets/world/alliance': {
    'icon_alliance_manage.png': duty(memorial('令'), '管理', 'cinnabar'),
    'icon_alliance_build.png': duty(shovel(), '建设', 'jade'),
    'icon_alliance_seemembers.png': duty(officialHat(), '成员', 'indigo'),
    'icon_alliance_exchange.png': duty(pouch('gold', '兑'), '兑换', 'plum'),
    'icon_alliance_copy.png': duty(flag('战', 'cinnabar'), '副本', 'sandal'),
    'icon_alliance_rank.png': duty(proclamation('榜'), '榜单', 'gold'),
    'bg_no_alliance_title.png': [620, 170, () => gilded('天下结盟', 310, 82, 136, { spacing: 8 })],
    'bg_no_alliance_tip_1.png': tip('独行快，众行远', 560),
    'bg_no_alliance_tip_2.png': tip('退盟未久，尚需等候', 560),
    'btn_alliance_member_set_job.png': wordButton('任命', 'indigo', 190, 80),
    'btn_alliance_copy_list_item_see.png': wordButton('查看', 'indigo'),
    'btn_alliance_copy_list_item_start.png': wordButton('开启', 'gold'),
    'btn_alliance_copy_list_item_enter.png': wordButton('进入', 'cinnabar'),
    'text_fight.png': [620, 250, () => outcome('鏖战', true)],
    ...Object.fromEntries([1, 2, 3, 4, 5].map((grade) => [`gd_bg_alliance_member_tip${grade}.png`, built(grade)])),
    'gd_bg_alliance_tip_leader.png': role('盟主', 'cinnabar'),
    'gd_bg_alliance_tip_deputyLeaders.png': role('副盟主', 'plum'),
    'gd_bg_alliance_tip_elites.png': role('精英', 'indigo'),
    'gd_bg_alliance_tip_ordinaryMembers.png': role('成员', 'jade'),
  },
});
