/*
 * Builds the catalogue of item icons: a map from file path to a recipe with width, height and a
 * drawing function. A table pairs each item name with a function that paints it; the name is
 * turned into an id for the file name, and the painting is placed on a square of 158 by icon.
 * Outfits take the same way with a robe made from their own settings, and six items get a second,
 * small picture through coin. Painting waits until a recipe's draw is called; only the light
 * behind precious items is made once, on loading, and shared.
 */
import { itemID, type ItemName } from '../../../config/items/all.ts';
import { qualityOf } from '../../../config/items/quality.ts';
import { outfits } from '../../../config/outfits.ts';
import { emblem } from '../../kit/items/emblem.ts';
import * as goods from '../../kit/items/goods.ts';
import * as arms from '../../kit/items/goodsArms.ts';
import * as beasts from '../../kit/items/goodsBeasts.ts';
import * as books from '../../kit/items/goodsBooks.ts';
import * as boxes from '../../kit/items/goodsBoxes.ts';
import * as feasts from '../../kit/items/goodsFeasts.ts';
import * as festive from '../../kit/items/goodsFestive.ts';
import * as gifts from '../../kit/items/goodsGifts.ts';
import * as honours from '../../kit/items/goodsHonours.ts';
import * as kitchen from '../../kit/items/goodsKitchen.ts';
import * as materials from '../../kit/items/goodsMaterials.ts';
import * as orders from '../../kit/items/goodsOrders.ts';
import * as physic from '../../kit/items/goodsPhysic.ts';
import { robe, yellowJacket, type Crest } from '../../kit/items/goodsRobes.ts';
import * as tools from '../../kit/items/goodsTools.ts';
import * as values from '../../kit/items/goodsValues.ts';
import * as wealth from '../../kit/items/goodsWealth.ts';
import { bloom } from '../../kit/items/paint.ts';
import { rays } from '../../kit/effects.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { dot, group, move, radial, setOff } from '../../kit/svg.ts';
import type { Catalogue, Recipe } from '../../kit/workshop.ts';

/**
 * A painting that needs no arguments. Everything it depends on is bound beforehand, so icon and
 * coin can call it from within draw without knowing which item it shows.
 */
type Paint = () => string;

/** The four virtues have their colours everywhere; gold stands for any of them. */
const virtues = { 武: 'cinnabar', 智: 'indigo', 政: 'jade', 魅: 'plum', 灵: 'gold' } as const satisfies Record<string, RampName>;
/**
 * Binds a word and its colour to a painter and returns a function for later, so that the table can
 * name both in one go. With physic.pill and 武 it gives a function that calls pill('武',
 * 'cinnabar'). The type of word admits nothing but the keys of virtues, so the colour is always
 * found.
 */
const of = (paint: (word: string, tone: RampName) => string, word: keyof typeof virtues) => () => paint(word, virtues[word]);

/** Things that lean out of a box. */
const bunch = (...icons: string[]) =>
  icons
    .map((icon, i) => {
      // Distance from the middle of the row, counted in icons and negative on the left. Two icons
      // get -0.5 and 0.5, three get -1, 0 and 1, so the row stays centred whatever its length.
      const aside = i - (icons.length - 1) / 2;
      // Spreads the icons like a fan around 64, the middle of a drawing 128 wide. Three stand at
      // 37, 64 and 91, turned by -10, 0 and 10, the outer ones 3 lower. Two stand further apart,
      // at 43 and 85, and lean by 5. Icons further right are painted later and cover their left
      // neighbours where they overlap.
      return boxes.small(icon, 64 + aside * (icons.length > 2 ? 27 : 42), 46 + Math.abs(aside) * 3, 0.56, aside * 10);
    })
    .join('');
/**
 * Shows the seal and the crown of one rank leaning out of a casket, with the rank's own word
 * handed to the casket. Ranks count from 1 but the list of words from 0, hence rank - 1: rank 1
 * reads ranks[0]. The crown comes second and so lies over the seal.
 */
const patentBox = (rank: number, tone: RampName) => () =>
  boxes.casket(
    tone,
    boxes.small(honours.rankSeal(rank), 42, 48, 0.5) + boxes.small(honours.rankCrown(rank), 86, 46, 0.56),
    honours.ranks[rank - 1],
  );

/**
 * The record type makes the compiler ask for a painting for every item name and refuse a name that
 * is not an item. A painter that can be called without arguments stands here by itself; one that
 * needs arguments is wrapped in an arrow function or in of. Writing a call without the arrow would
 * put a string where a function is expected.
 */
const drawings: Record<ItemName, Paint> = {
  元宝: () => goods.ingot('gold'),
  银两: () => goods.ingot('silver'),
  士兵: () => goods.tally('兵'),
  粮草: goods.grain,
  政绩: values.officialHat,
  活跃度: values.seedling,
  武力: of(values.virtue, '武'),
  智力: of(values.virtue, '智'),
  政治: of(values.virtue, '政'),
  魅力: of(values.virtue, '魅'),
  红颜亲密: values.loveKnot,
  红颜魅力: values.silkFan,
  书籍经验: values.openBook,
  技能经验: values.swordWhirl,
  名士名帖: () => orders.visitingCard('士', 'plum'),
  佳人信笺: () => orders.visitingCard('缘', 'rose'),

  挑战书: orders.challenge,
  出使令: orders.envoyStaff,
  出战令: () => orders.flag('战', 'cinnabar'),
  政务令: () => orders.memorial('政务'),
  征收令: orders.abacus,
  强盟令: () => orders.plaque('盟', 'indigo'),
  高级强盟令: () => orders.plaque('盟', 'cinnabar', true),
  宴会请柬: orders.invitation,
  追捕令: orders.warrant,
  翰林令牌: () => orders.jadeTablet('翰'),
  黄马褂: yellowJacket,
  招贤榜: () => orders.proclamation('贤'),
  巾帼帖: orders.ladyLetter,
  改名卡: orders.renameCard,

  碎银袋: () => wealth.pouch('indigo', '银'),
  银票: () => wealth.note('银', 'indigo'),
  官银箱: () => boxes.casket('sandal', boxes.small(goods.ingot('silver'), 64, 50, 0.78), '银'),
  银库钥匙: wealth.treasuryKey,
  糙米袋: () => wealth.pouch('moss', '米'),
  粮票: () => wealth.note('粮', 'moss'),
  漕粮船: wealth.barge,
  官仓钥匙: wealth.granaryKey,
  乡勇名册: () => orders.slips('勇'),
  兵符: orders.fishTally,
  点将鼓: tools.drum,
  // An emblem by itself serves as the whole icon here, while 狼头金符 hands its emblem on to
  // steppeCharm to be set into a larger drawing.
  虎符: () => emblem('tiger-head', 'gold', 'cinnabar'),
  功绩簿: () => goods.bookOf('功绩', 'moss'),
  嘉奖令: orders.certificate,
  万民伞: honours.parasol,
  金叶子: wealth.goldLeaf,
  元宝匣: () => boxes.casket('cinnabar', boxes.small(goods.ingot('gold'), 64, 50, 0.78)),
  聚宝盆: () => wealth.treasureBowl(goods.ingot('gold')),
  // Placed by hand and not with bunch, which would leave the right-hand icon on top. Here the
  // silver in the middle is painted last and 12 lower than the other two, so it lies in front of
  // both.
  俸禄箱: () =>
    boxes.casket(
      'indigo',
      boxes.small(goods.grain(), 36, 46, 0.6, -8) +
        boxes.small(goods.tally('兵'), 94, 46, 0.56, 10) +
        boxes.small(goods.ingot('silver'), 64, 58, 0.6),
      '俸',
    ),

  属性散: of(physic.powder, '灵'),
  武力散: of(physic.powder, '武'),
  智力散: of(physic.powder, '智'),
  政治散: of(physic.powder, '政'),
  魅力散: of(physic.powder, '魅'),
  属性丸: of(physic.pill, '灵'),
  武力丸: of(physic.pill, '武'),
  智力丸: of(physic.pill, '智'),
  政治丸: of(physic.pill, '政'),
  魅力丸: of(physic.pill, '魅'),
  属性丹: of(physic.gourd, '灵'),
  武力丹: of(physic.gourd, '武'),
  智力丹: of(physic.gourd, '智'),
  政治丹: of(physic.gourd, '政'),
  魅力丹: of(physic.gourd, '魅'),
  属性果: of(physic.fruit, '灵'),
  武力果: of(physic.fruit, '武'),
  智力果: of(physic.fruit, '智'),
  政治果: of(physic.fruit, '政'),
  魅力果: of(physic.fruit, '魅'),

  // Skill and book experience share the same four forms, and only the character and the colour
  // tell them apart: 技 in cinnabar, 书 in indigo. A change to one set usually wants the same change
  // in the other.
  技能经验包: () => books.bundle('技', 'cinnabar'),
  特级技能书卷: () => books.handscroll('技', 'cinnabar'),
  御用技能珍藏: () => books.bookCase('技', 'cinnabar'),
  技能经验书: () => books.windBook('技', 'cinnabar'),
  书籍经验包: () => books.bundle('书', 'indigo'),
  特级书籍书卷: () => books.handscroll('书', 'indigo'),
  御用书籍珍藏: () => books.bookCase('书', 'indigo'),
  书籍经验书: () => books.windBook('书', 'indigo'),
  // The last argument separates the two grades of one album: true for the names with 御用, false for
  // those with 特级. The four subjects are the same in both.
  御用太极拳谱: () => books.album('boxing', true),
  御用棋谱: () => books.album('chess', true),
  御用策论: () => books.album('essay', true),
  御用丹青: () => books.album('painting', true),
  特级拳谱: () => books.album('boxing', false),
  特级棋谱: () => books.album('chess', false),
  特级策论: () => books.album('essay', false),
  特级丹青: () => books.album('painting', false),
  武力强化卷轴: of(books.strengthScroll, '武'),
  智力强化卷轴: of(books.strengthScroll, '智'),
  政治强化卷轴: of(books.strengthScroll, '政'),
  魅力强化卷轴: of(books.strengthScroll, '魅'),
  // The number is the count of stars in the name, from 1 to 9. The three casket items further down
  // call tome with the same numbers, so their contents look like these icons.
  一星书籍宝典: () => books.tome(1),
  二星书籍宝典: () => books.tome(2),
  三星书籍宝典: () => books.tome(3),
  四星书籍宝典: () => books.tome(4),
  五星书籍宝典: () => books.tome(5),
  六星书籍宝典: () => books.tome(6),
  七星书籍宝典: () => books.tome(7),
  八星书籍宝典: () => books.tome(8),
  九星书籍宝典: () => books.tome(9),
  // The grades run downwards, since 七品 is the lowest and 一品 the highest. The argument is the grade
  // as written in the name, so the last medal of the list gets 1.
  剿匪勋章七品: () => honours.medal(7),
  剿匪勋章六品: () => honours.medal(6),
  剿匪勋章五品: () => honours.medal(5),
  剿匪勋章四品: () => honours.medal(4),
  剿匪勋章三品: () => honours.medal(3),
  剿匪勋章二品: () => honours.medal(2),
  剿匪勋章一品: () => honours.medal(1),
  // Ranks run upwards from 1 for 男爵 to 6 for 王爵, the opposite way to the medals above. Seal, crown
  // and patent of a rank share its number, and patentBox uses the same count.
  男爵印: () => honours.rankSeal(1),
  男爵冠: () => honours.rankCrown(1),
  男爵册: () => honours.rankPatent(1),
  子爵印: () => honours.rankSeal(2),
  子爵冠: () => honours.rankCrown(2),
  子爵册: () => honours.rankPatent(2),
  伯爵印: () => honours.rankSeal(3),
  伯爵冠: () => honours.rankCrown(3),
  伯爵册: () => honours.rankPatent(3),
  侯爵印: () => honours.rankSeal(4),
  侯爵冠: () => honours.rankCrown(4),
  侯爵册: () => honours.rankPatent(4),
  公爵印: () => honours.rankSeal(5),
  公爵冠: () => honours.rankCrown(5),
  公爵册: () => honours.rankPatent(5),
  王爵印: () => honours.rankSeal(6),
  王爵冠: () => honours.rankCrown(6),
  王爵册: () => honours.rankPatent(6),
  权臣密函: orders.secretLetter,
  // Works from the inside out: the plain flag is painted first, phoenixFlag receives that finished
  // drawing, and small then scales the whole to 0.94.
  凤翎令旗: () => boxes.small(orders.phoenixFlag(orders.flag('凤', 'plum')), 62, 70, 0.94),
  狼头金符: () => orders.steppeCharm(emblem('wolf-head', 'gold', 'ink')),

  体力丹: () => goods.elixir('moss', '体'),
  活力丹: () => goods.elixir('rose', '活'),
  精力丹: () => goods.elixir('indigo', '精'),
  玛瑙心: () => gifts.heartStone('cinnabar'),
  翡翠心: () => gifts.heartStone('jade'),
  木簪: gifts.woodenPin,
  // Despite its name, small also enlarges: at 1.14 the pin grows beyond its own size to fill the
  // icon. In 梳妆匣 the same pin is scaled to 0.56 by bunch.
  金簪: () => boxes.small(goods.hairpin(), 66, 66, 1.14),
  // Both sachets take their ornament as a finished drawing, placed around 64, 68. Only the tone
  // and this ornament differ, a heart here and a flower on the next.
  亲密香囊: () => gifts.sachet('rose', gifts.smallHeart(64, 68, 40)),
  魅力香囊: () => gifts.sachet('plum', bloom(64, 68, 20, ramps.rose)),
  五仁月饼: () => feasts.mooncake('nuts'),
  冰皮月饼: () => feasts.mooncake('snow'),
  奶皮月饼: () => feasts.mooncake('milk'),
  红线: gifts.redThread,
  喜糖: gifts.sweets,
  龙凤烛: gifts.candles,
  鸳鸯佩: gifts.mandarinDucks,
  合卺杯: gifts.nuptialCups,
  霞帔: gifts.stole,
  凤冠: gifts.phoenixCrown,
  家宴食材: kitchen.homeIngredients,
  家宴佐料: kitchen.homeSpices,
  官宴食材: kitchen.feastIngredients,
  官宴佐料: kitchen.feastSpices,
  宴会贺礼: goods.gift,
  老鼠: beasts.mouse,
  粽子: feasts.zongzi,
  汤圆: feasts.riceBalls,
  腊八粥: feasts.porridge,
  年糕: feasts.riceCake,
  饺子: feasts.dumplings,
  重阳糕: feasts.layerCake,
  青团: feasts.greenDumplings,
  糖葫芦: feasts.sugarHaws,
  贡茶: feasts.teaCaddy,
  状元红: feasts.wineJar,

  热馒头: feasts.buns,
  铜锣: tools.gong,
  招兵旗: () => orders.flag('招', 'indigo'),
  征兵榜: orders.notice,
  // The same horse returns as 汗血宝马 in other colours and with a third argument, so a change to the
  // painter shows in both icons.
  高头大马: () => beasts.horse(ramps.sandal, ramps.cinnabar),
  朴刀: arms.broadsword,
  硬弓: arms.bow,
  滚木: arms.logs,
  床弩: arms.ballista,
  神威炮: arms.cannon,
  锄头: tools.hoe,
  铁锹: tools.shovel,
  油灯: tools.lamp,
  罗盘: tools.compass,
  寻宝犬: beasts.hound,
  镰刀: tools.sickle,
  箩筐: tools.grainBasket,
  连枷: tools.flail,
  风谷车: tools.winnower,
  水牛: beasts.buffalo,

  湖笔: materials.brushPen,
  徽墨: materials.inkStick,
  宣纸: materials.ricePaper,
  端砚: materials.inkStone,
  人参: materials.ginseng,
  灵芝: materials.lingzhi,
  鹿茸: materials.antler,
  雪莲: materials.snowLotus,
  白面: kitchen.flour,
  五仁: kitchen.nuts,
  糯米: kitchen.stickyRice,
  牛乳: kitchen.milk,
  云锦: materials.brocade,
  金丝: materials.goldThread,
  玉料: () => materials.roughStone(ramps.jade),
  玛瑙原石: () => materials.roughStone(ramps.cinnabar, true),
  香料: materials.incense,
  古籍残页: materials.tornPage,
  令牌残片: materials.tallyPiece,
  藏宝图残片: materials.mapPiece,
  火药: materials.gunpowder,
  竹篾: materials.bambooStrips,

  // The colours are written out here, as in 灵丹匣 and 仙果篮, and not read from virtues. If a virtue
  // changes its colour, these three have to be changed by hand to match the single icons.
  卷轴匣: () => boxes.casket('jade', bunch(books.strengthScroll('武', 'cinnabar'), books.strengthScroll('智', 'indigo'))),
  // Four scrolls would be crowded in a fan, so they lie parallel, all turned by -38, at 32, 53, 74
  // and 95. The as const keeps the words as exact keys, without which the lookup in virtues would
  // not pass the type check.
  卷轴书箱: () =>
    boxes.casket(
      'sandal',
      (['武', '智', '政', '魅'] as const)
        .map((word, i) => boxes.small(books.strengthScroll(word, virtues[word]), 32 + i * 21, 44, 0.5, -38))
        .join(''),
      '卷',
    ),
  // Each of the three caskets shows two tomes from the ends of a span of three star counts: 1 and
  // 3, 4 and 6, 7 and 9.
  初阶宝典匣: () => boxes.casket('moss', bunch(books.tome(1), books.tome(3)), '初'),
  中阶宝典匣: () => boxes.casket('indigo', bunch(books.tome(4), books.tome(6)), '中'),
  高阶宝典匣: () => boxes.casket('gold', bunch(books.tome(7), books.tome(9)), '高'),
  男爵册封匣: patentBox(1, 'silver'),
  子爵册封匣: patentBox(2, 'moss'),
  伯爵册封匣: patentBox(3, 'indigo'),
  侯爵册封匣: patentBox(4, 'plum'),
  公爵册封匣: patentBox(5, 'gold'),
  王爵册封匣: patentBox(6, 'cinnabar'),
  // Repeats the tones and characters of the three single elixirs. Nothing ties the two places
  // together, so a new colour for one of them has to be entered in both.
  行囊药匣: () =>
    boxes.casket('sandal', bunch(goods.elixir('moss', '体'), goods.elixir('rose', '活'), goods.elixir('indigo', '精')), '药'),
  令牌匣: () => boxes.casket('ink', bunch(orders.flag('战', 'cinnabar'), orders.memorial('政务'), orders.envoyStaff()), '令'),
  梳妆匣: () => boxes.casket('rose', bunch(gifts.heartStone('cinnabar'), goods.hairpin(), gifts.heartStone('jade')), '妆'),
  聘礼箱: () => boxes.casket('cinnabar', bunch(gifts.sweets(), gifts.phoenixCrown(), gifts.nuptialCups()), '囍'),
  家宴食盒: () => boxes.tiers('jade', '家'),
  官宴食盒: () => boxes.tiers('cinnabar', '官'),
  灵丹匣: () =>
    boxes.casket('plum', bunch(physic.gourd('武', 'cinnabar'), physic.gourd('智', 'indigo'), physic.gourd('政', 'jade')), '丹'),
  仙果篮: () => boxes.basketOf(bunch(physic.fruit('武', 'cinnabar'), physic.fruit('智', 'indigo'), physic.fruit('魅', 'plum'))),
  药材篓: () => boxes.basketOf(bunch(materials.ginseng(), materials.snowLotus(), materials.antler()), ramps.moss),
  文房匣: () => boxes.casket('indigo', bunch(materials.inkStick(), materials.brushPen(), materials.ricePaper()), '文'),
  点心料盒: () => boxes.casket('paper', bunch(kitchen.milk(), kitchen.nuts(), kitchen.flour()), '点'),
  绣坊锦盒: () =>
    boxes.casket('plum', bunch(materials.brocade(), materials.goldThread(), materials.roughStone(ramps.jade)), '绣'),
  残片匣: () => boxes.casket('silver', bunch(materials.tornPage(), materials.tallyPiece(), materials.mapPiece()), '残'),

  如意礼盒: () => boxes.presentBox('jade', '如意'),
  吉祥礼盒: () => boxes.presentBox('indigo', '吉祥'),
  鸿运礼盒: () => boxes.presentBox('gold', '鸿运'),
  // The chests take whole ramps, where the caskets take the name of one. The last number climbs
  // from 1 to 6 along the row, so a chest put in between would shift those after it.
  木宝箱: () => boxes.chest(ramps.sandal, ramps.ink, 1),
  铁宝箱: () => boxes.chest(ramps.ink, ramps.silver, 2),
  银宝箱: () => boxes.chest(ramps.silver, ramps.indigo, 3),
  金宝箱: () => boxes.chest(ramps.gold, ramps.cinnabar, 4),
  玉宝箱: () => boxes.chest(ramps.jade, ramps.gold, 5),
  龙纹宝箱: () => boxes.chest(ramps.cinnabar, ramps.gold, 6),
  新官礼包: () => boxes.parcel('indigo', '官'),
  登科礼包: () => boxes.parcel('cinnabar', '科'),
  迁府礼包: () => boxes.parcel('jade', '府'),
  红包: wealth.envelope,
  福袋: () => wealth.pouch('cinnabar', '福'),
  压岁钱: wealth.newYearMoney,
  藏宝图: boxes.treasureMap,
  锦囊: () => wealth.pouch('plum', '计'),

  胡椒: wealth.pepper,
  琉璃盏: wealth.glassCup,
  珊瑚树: wealth.coral,
  猫眼石: wealth.catsEye,
  龙涎香: wealth.ambergris,
  波斯毯: wealth.carpet,
  缴获弯刀: arms.sabre,
  敌营帅旗: arms.enemyStandard,
  汗血宝马: () => beasts.horse(ramps.cinnabar, ramps.gold, true),
  锦鲤: beasts.koi,
  纸鸢: festive.kite,
  烟花: festive.firework,
  花灯: festive.rabbitLantern,
  // The four lanterns read 欢度国庆 when placed side by side, the greeting for National Day. Each has
  // a tone of its own, so they can be told apart at a glance.
  欢: () => festive.lantern('欢', 'cinnabar'),
  度: () => festive.lantern('度', 'indigo'),
  国: () => festive.lantern('国', 'gold'),
  庆: () => festive.lantern('庆', 'plum'),
};

/** The light behind precious items. */
const radiance =
  dot(79, 79, 62, radial(['#ffe07a', [0.55, '#ffd568', 0.85], [1, '#f5b93a', 0]])) +
  move(1, 1, rays(156, 24, '#f09a12'), rays(156, 12, '#fffbe0'));

/** The painted field of the icon's bed is 138 wide; what leans over it a little looks nearer. */
const icon = (paint: Paint, shining = false): Recipe => ({
  width: 158,
  height: 158,
  // The light goes first so that it stays behind the item. A drawing 128 wide grows by 1.016 to
  // 130 and starts at 14, which leaves 14 on either side of the 158; from the top it starts at 13,
  // a touch above the middle.
  draw: () => (shining ? radiance : '') + setOff(2, '#fff6df', 2.6, move(14, 13, group('scale(1.016)', paint()))),
});
/** Beside numbers, and where coins fly: one piece instead of three, and no bed. */
const coin = (paint: Paint): Recipe => ({ width: 73, height: 73, draw: () => move(2.5, 2.5, group('scale(0.53)', paint())) });
const folder = 'def/assets/item_icon';

/**
 * Garments that carry a crest. Any garment not listed here falls back to 'none' where the outfits
 * are read, so a new plain garment needs no entry.
 */
const crests: Readonly<Record<string, Crest>> = { 衮服: 'emperor', 蟒袍: 'king', 鹤服: 'minister', 麟服: 'duke' };

/**
 * Three lists go into one map, and in a map a later entry replaces an earlier one with the same
 * key. The ids of outfits must therefore differ from those of the items, or a robe would take the
 * place of an item's icon. The small pictures avoid this by their suffix. Items of quality 6 get
 * the light behind them.
 */
export const items: Catalogue = new Map([
  ...Object.entries(drawings).map(
    ([name, paint]) =>
      [`${folder}/item_${itemID(name as ItemName)}.png`, icon(paint, qualityOf(name as ItemName) === 6)] as const,
  ),
  ...outfits.map(({ id, garment, cloth, trim }) => {
    const crest = crests[garment] ?? 'none';
    // The light depends on the crest alone here: robes with the emperor's crest shine, and the
    // quality used for the other items is not asked.
    return [`${folder}/item_${id}.png`, icon(() => robe(cloth, trim, crest), crest === 'emperor')] as const;
  }),
  ...Object.entries({
    // Gold and silver have a drawing of their own at this size, while the other four reuse the one
    // from the large table. At 0.53 a drawing of 128 becomes about 68, which with 2.5 on each side
    // fills the 73 of the picture.
    元宝: () => goods.oneIngot('gold'),
    银两: () => goods.oneIngot('silver'),
    士兵: drawings.士兵,
    粮草: drawings.粮草,
    政绩: drawings.政绩,
    活跃度: drawings.活跃度,
  }).map(([name, paint]) => [`${folder}/item_${itemID(name as ItemName)}_small.png`, coin(paint)] as const),
]);
