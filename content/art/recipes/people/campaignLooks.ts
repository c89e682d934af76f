/*
 * Describes how the campaign's bosses and the leaders of soldiers look, as plain data in two
 * tables keyed by name; nothing is drawn here. Each entry is built on loading by `man` or `woman`,
 * which lay fixed values, the arguments of the row and its own extra fields over one another, the
 * later winning. `tempers` supplies whole faces for the men, and small bundles such as `crone` or
 * `aged` are spread into the extra fields. Leaders hold nothing, since only their heads are seen.
 * Looking up a name without an entry yields undefined, although the type promises a `Look`.
 */
import { grey, white } from '../../kit/figure/hair/tone.ts';
import type { Person } from '../../kit/figure/traits.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import type { Look } from './heroLooks.ts';

/**
 * Any part of a look. It types the tempers, the bundles and the last argument of a row, so a
 * misspelt field is caught by the compiler while missing ones are allowed. Parts are merged by
 * spreading, which is shallow: a list such as `extras` replaces an earlier list and is not joined
 * to it. No temper or bundle sets `extras`, so the list in a row is the whole list. A field given
 * explicitly as undefined would also wipe out the earlier value, so leave a field out to keep the
 * default.
 */
type More = Partial<Look>;

/** Tempers, as faces show them. */
// prettier-ignore
const tempers = {
  brute: { stout: true, shape: 'square', eyes: 'round', mood: 'stern', beard: 'bristling', brows: 'wild', tan: 0.7, age: 0.4 },
  loud: { stout: true, shape: 'round', eyes: 'almond', mood: 'laugh', beard: 'full', brows: 'fierce', tan: 0.6, age: 0.4 },
  grim: { shape: 'square', eyes: 'keen', mood: 'stern', beard: 'short', brows: 'fierce', tan: 0.55, age: 0.45 },
  greedy: { stout: true, shape: 'round', eyes: 'keen', mood: 'smirk', beard: 'waxed', brows: 'worried', mark: 'rosy', age: 0.5 },
  jolly: { stout: true, shape: 'round', eyes: 'laughing', mood: 'laugh', beard: 'moustache', brows: 'short', age: 0.5 },
  sly: { shape: 'lean', eyes: 'keen', mood: 'smirk', beard: 'thin', brows: 'sword', age: 0.4 },
  cold: { shape: 'long', eyes: 'calm', mood: 'calm', beard: 'three', brows: 'straight', tan: 0.05, age: 0.5 },
  weary: { shape: 'lean', eyes: 'tired', mood: 'sad', beard: 'goatee', brows: 'worried', age: 0.55 },
  timid: { shape: 'oval', eyes: 'round', mood: 'pout', beard: 'moustache', brows: 'worried', age: 0.4 },
  vain: { shape: 'heart', eyes: 'phoenix', mood: 'smirk', beard: 'none', brows: 'sword', tan: 0.05, age: 0.22 },
  honest: { stout: true, shape: 'square', eyes: 'round', mood: 'calm', beard: 'stubble', brows: 'thick', tan: 0.75, age: 0.35 },
  hoary: { shape: 'long', eyes: 'keen', mood: 'stern', beard: 'long', brows: 'wild', hairColour: white, age: 0.85 },
} as const satisfies Record<string, More>;

/**
 * Two ramp names with one space between them, the robe first and the trim second. The compiler
 * checks both names, so a misspelt or missing colour fails to compile, but it cannot notice
 * swapped ones: 'cinnabar ink' on 罗三刀 is a red robe with ink trim, 'ink cinnabar' on 雷捕头 the
 * reverse, and both are valid. The same name may stand twice, as in 'ink ink' for 无面人, when robe
 * and trim should come from one ramp.
 */
type Colours = `${RampName} ${RampName}`;
/**
 * Splits the pair into the two fields that a look expects, ready to be spread: 'moss ink' becomes
 * robe 'moss' and trim 'ink'. The result holds names of ramps, unlike `complexion` or
 * `hairColour`, which take colours themselves, such as `ramps.paper.light`. Both `man` and `woman`
 * spread it before the extra fields of the row, so a `robe` or `trim` given there would win over
 * the pair.
 */
function dyed(colours: Colours) {
  // `split` is typed as giving any number of strings, so the cast tells the compiler what the
  // `Colours` type already ensures: two parts, both ramp names. Nothing is checked at run time.
  // This rests on ramp names being free of spaces; a name of two words would be cut in half, with
  // its second word taken for the trim. A string forced into the type without a space would leave
  // the trim undefined.
  const [robe, trim] = colours.split(' ') as [RampName, RampName];
  // The names of these two fields matter, because the object is spread straight into a `Look`. The
  // third colour, `accent`, is not part of the pair: `man` sets it to cinnabar, `woman` leaves it
  // unset, and rows such as 白先生 or 雪娘子 give their own.
  return { robe, trim };
}

/**
 * Later parts win: fixed values, then the temper, then `more`. 罗三刀 takes round face, laugh and age
 * 0.4 from `loud`, but his row turns its full beard into a bristling one. The role is 'scholar'
 * for every man, generals included, so dress, hat and what he holds must tell them apart. Without
 * `more`, as for 篙头陈, spreading undefined adds nothing. `temper` accepts only the keys of
 * `tempers`, so a new temper can be used as soon as it stands there. To undo a trait, override it,
 * as 贾太平 does with `stout: false`.
 */
const man = (
  temper: keyof typeof tempers,
  wears: Person['wears'],
  colours: Colours,
  hat: Person['hat'],
  holds: Person['holds'],
  more?: More,
): Look => ({ role: 'scholar', wears, ...dyed(colours), accent: 'cinnabar', hat, holds, ...tempers[temper], ...more });

/**
 * Women have no temper; one set of defaults serves them all, and `more` changes it. The third
 * argument is the hair, not a hat, so a hat comes through `more`, as for 红绫郡主 and 鹰公主. No age is
 * set here either. 冷面婆 shows the layers: her eyes go from 'phoenix' to 'keen' through `crone`, her
 * mood from 'smirk' to 'stern' through her row, and the row also replaces the white hair, tan and
 * height that `crone` had just set. 金梭娘 gives no `more` and shows the defaults as they are.
 */
const woman = (wears: Person['wears'], colours: Colours, hair: Person['hair'], holds: Person['holds'], more?: More): Look => ({
  role: 'wife',
  wears,
  ...dyed(colours),
  hair,
  holds,
  tresses: 'up',
  eyes: 'phoenix',
  mood: 'smirk',
  brows: 'sword',
  mark: 'none',
  ...more,
});

/**
 * The face of an old woman, spread into four rows, so a change here reaches 瘴婆婆, 拍花婆, 冷面婆 and 鲛婆婆
 * together. Spread it first in the row: whatever follows can then soften it, as 拍花婆 does with grey
 * hair and a round face, while spread last it would undo those choices. Mood and brows are not
 * included, so the smirk and sword brows of `woman` remain unless the row says otherwise; 鲛婆婆
 * smiles, 瘴婆婆 keeps the smirk.
 */
const crone: More = { hairColour: white, age: 0.9, shape: 'lean', eyes: 'keen', fringe: 'parted', tan: 0.4, height: 0.95 };
/**
 * Makes a man older without touching the rest of his temper. It arrives through `more` and so
 * replaces the temper's age: 江大舵 is `loud`, which says 0.4, and ends at 0.68 with grey hair, still
 * laughing. The beard keeps its cut unless the row names another. 漕丁老万 passes this object itself
 * instead of spreading it into a new one; that works because `man` only copies fields out of it,
 * so the shared object stays unchanged.
 */
const ageing: More = { hairColour: grey, age: 0.68 };
/**
 * The same white hair and age of 0.85 as the `hoary` temper, but with the face left to another
 * temper. 季不清 thus keeps the round eyes, pout and worried brows of `timid`, whose own age is 0.4.
 * Each row that uses it also chooses a beard, from long for 季不清 to none for 福公公, since the
 * temper's beard belongs to a younger man. With `ageing` at 0.68 and `crone` at 0.9 it forms the
 * middle step of the three bundles that set an age.
 */
const aged: More = { hairColour: white, age: 0.85 };
/** Hats fill the picture to its top, so giants are broad. */
const giant: More = { stout: true };
/**
 * Opera paint in the colour of one ramp: a complexion mixed from its middle and light shades, and
 * the mark 'opera'. A look has a single `mark`, so naming another one after this would drop the
 * pattern and leave just the coloured skin. `complexion` is a colour of its own, and the temper's
 * `tan` stays in the look beside it: 赛阎罗 still carries the 0.7 of `brute`. `giant` and `painted`
 * share no field, so their order in 雷震天 or 龙武大将 makes no difference; fields written after them,
 * such as `metal` or `beard`, add to both.
 */
const painted = (tone: RampName): More => ({ complexion: mix(ramps[tone].mid, ramps[tone].light, 0.35), mark: 'opera' });

/** The chapters' bosses by name; `chapterBosses` tells who they are. */
// prettier-ignore
export const bossLooks: Readonly<Record<string, Look>> = {
  // 莽山
  罗三刀: man('loud', 'outlaw', 'cinnabar ink', 'headband', 'broadsword', { jewel: 'cinnabar', extras: ['patches', 'cloak'], beard: 'bristling' }),
  钱通: man('greedy', 'court', 'moss ink', 'gauze', 'coins', { badge: 'quail', weave: 'coins' }),
  铁头陀: man('brute', 'monk', 'sandal cinnabar', 'bald', 'staff', { mark: 'vows', beard: 'short' }),
  狼皮张: man('timid', 'kaftan', 'ink sandal', 'pelt', 'trident', { extras: ['collar', 'cloak'], beard: 'stubble', tan: 0.6 }),
  过山虎: man('loud', 'outlaw', 'gold ink', 'tiger', 'axe', { ...giant, metal: 'gold', extras: ['tigerBelt', 'cloak'] }),
  孙算盘: man('sly', 'court', 'jade ink', 'gauze', 'abacus', { badge: 'oriole', mark: 'spectacles' }),
  瘴婆婆: woman('coat', 'moss plum', 'kerchief', 'cane', { ...crone, extras: ['strawCape'], accent: 'plum' }),
  赛阎罗: man('brute', 'ranger', 'cinnabar gold', 'wild', 'glaive', { ...painted('ink'), extras: ['rosette', 'mantle'] }),
  谢无常: man('weary', 'commoner', 'silver ink', 'recluse', 'ledger', { jewel: 'silver', complexion: ramps.paper.light, beard: 'thin' }),
  雷震天: man('loud', 'savage', 'ink cinnabar', 'plumes', 'halberd', { ...giant, ...painted('cinnabar'), metal: 'gold' }),
  // 清平府
  贾太平: man('jolly', 'runner', 'indigo ink', 'clerk', 'cudgel', { stout: false }),
  吴有粮: man('greedy', 'court', 'jade ink', 'tails', 'measure', { badge: 'oriole', beard: 'goatee' }),
  骰子六: man('sly', 'merchant', 'plum gold', 'melon', 'jadeBowl', { weave: 'coins', mark: 'mole', beard: 'waxed' }),
  赶尸道人: man('weary', 'priest', 'gold ink', 'recluse', 'bell', { beard: 'three', mood: 'smirk' }),
  千面郎: man('vain', 'prince', 'rose jade', 'plumes', 'mask', { mark: 'stage', weave: 'blossoms' }),
  雷捕头: man('brute', 'runner', 'ink cinnabar', 'clerk', 'chain', { mark: 'scar', extras: ['cloak'] }),
  拍花婆: woman('jacket', 'plum moss', 'low', 'pinwheel', { ...crone, hairColour: grey, stout: true, shape: 'round', mark: 'mole' }),
  何知足: man('jolly', 'court', 'cinnabar gold', 'gauze', 'gifts', { badge: 'duck', mark: 'rosy', beard: 'three' }),
  杜横: man('grim', 'strips', 'indigo ink', 'kettle', 'spear', { metal: 'silver', stout: true, extras: ['patches', 'cloak'] }),
  青衣客: man('cold', 'scholar', 'jade indigo', 'straw', 'whiteStone', { beard: 'thin', extras: ['cloak'], age: 0.35 }),
  // 盐泽
  沙里飞: man('sly', 'ranger', 'paper sandal', 'scarf', 'twin', { pose: 'lunge', tan: 0.7, extras: ['cloak'] }),
  金万两: man('greedy', 'merchant', 'gold cinnabar', 'melon', 'steelyard', { weave: 'coins', extras: ['collar'] }),
  芦花鬼: man('weary', 'boatman', 'moss ink', 'wild', 'lantern', { complexion: ramps.jade.light, eyes: 'round', extras: ['strawCape'] }),
  石敢当: man('honest', 'boatman', 'paper indigo', 'headband', 'bamboo', { ...giant, extras: ['towel', 'patches'] }),
  白眉方丈: man('hoary', 'monk', 'gold cinnabar', 'bald', 'censer', { mark: 'vows', mood: 'smile', stout: true }),
  郑三思: man('timid', 'court', 'indigo ink', 'gauze', 'seal', { badge: 'egret', stout: true, beard: 'three' }),
  霍不响: man('timid', 'servant', 'sandal ink', 'wild', 'sparkler', { mark: 'ink', beard: 'stubble', extras: ['patches'], tan: 0.6 }),
  翻江蛟: man('brute', 'half', 'jade ink', 'scarf', 'trident', { complexion: mix(ramps.moss.light, ramps.paper.mid, 0.4), weave: 'waves' }),
  雪娘子: woman('heroine', 'silver silver', 'tail', 'sword', { metal: 'silver', accent: 'silver', jewel: 'indigo', mood: 'calm' }),
  白先生: man('cold', 'crane', 'paper silver', 'loose', 'whiteStone', { accent: 'ink', weave: 'plain', mood: 'smirk', beard: 'thin' }),
  // 漕河
  水老鼠: man('sly', 'boatman', 'ink indigo', 'scarf', 'hook', { height: 0.94, beard: 'waxed', eyes: 'round', extras: ['bundle'] }),
  龚不开: man('greedy', 'runner', 'indigo sandal', 'tails', 'keys', { mood: 'pout', beard: 'moustache' }),
  米三升: man('jolly', 'merchant', 'sandal moss', 'flat', 'measure', { beard: 'goatee' }),
  管得宽: man('greedy', 'court', 'indigo gold', 'rods', 'ruler', { badge: 'silverPheasant', mood: 'stern', brows: 'fierce' }),
  牛大力: man('honest', 'boatman', 'sandal ink', 'bald', 'oar', { ...giant, mood: 'stern', extras: ['towel'] }),
  柳十三娘: woman('rider', 'cinnabar ink', 'side', 'twin', { extras: ['cloak'], mark: 'mole', age: 0.35 }),
  孟焦: man('loud', 'boatman', 'cinnabar ink', 'bald', 'sparkler', { brows: 'burnt', beard: 'stubble', mark: 'ink', stout: false }),
  沈得住: man('honest', 'boatman', 'indigo jade', 'pin', 'trident', { mood: 'pout', shape: 'round', weave: 'waves' }),
  赵无敌: man('jolly', 'bright', 'plum cinnabar', 'winged', 'pennant', { metal: 'gold', extras: ['medals'], beard: 'waxed' }),
  江大舵: man('loud', 'kaftan', 'indigo gold', 'straw', 'oar', { ...ageing, weave: 'waves', extras: ['mantle'] }),
  // 云锦城
  缪不休: man('sly', 'merchant', 'rose plum', 'melon', 'abacus', { mood: 'laugh', weave: 'blossoms' }),
  冷面婆: woman('coat', 'ink indigo', 'knot', 'ruler', { ...crone, hairColour: grey, mood: 'stern', tan: 0.1, height: 1 }),
  文过非: man('greedy', 'court', 'cinnabar ink', 'gauze', 'foldingFan', { badge: 'goose', beard: 'three' }),
  代文章: man('weary', 'scholar', 'indigo paper', 'scholar', 'greatBrush', { extras: ['patches'], mark: 'ink' }),
  胡涂之: man('jolly', 'commoner', 'ink silver', 'turned', 'inkstone', { extras: ['splashes'], mark: 'ink' }),
  毛掌柜: man('sly', 'merchant', 'moss sandal', 'flat', 'scrolls', { mark: 'spectacles', beard: 'goatee' }),
  萧公子: man('vain', 'half', 'silver plum', 'coronet', 'sword', { metal: 'silver', weave: 'blossoms' }),
  柳成荫: man('vain', 'court', 'cinnabar gold', 'gauze', 'brush', { extras: ['rosette'], brows: 'worried', badge: 'egret' }),
  季不清: man('timid', 'court', 'plum ink', 'rods', 'gifts', { ...aged, badge: 'peacock', beard: 'long', stout: true }),
  卓学政: man('cold', 'prince', 'indigo gold', 'ridges', 'book', { ...ageing, beard: 'long', extras: ['lining', 'jades'] }),
  // 铜山
  火眼金: man('brute', 'boatman', 'ink cinnabar', 'headband', 'club', { iris: ramps.cinnabar.mid, mark: 'warpaint', extras: ['apron'] }),
  贾铜: man('jolly', 'merchant', 'sandal gold', 'melon', 'coins', { weave: 'coins', beard: 'thin' }),
  蓝阿九: woman('rider', 'indigo silver', 'crown', 'sabre', { jewel: 'silver', metal: 'silver', weave: 'lozenges', tan: 0.4, extras: ['cloak'] }),
  崔命: man('grim', 'outlaw', 'ink sandal', 'felt', 'chain', { mark: 'patch', stout: true, extras: ['cloak'] }),
  炉火道人: man('hoary', 'priest', 'cinnabar ink', 'lotus', 'gourd', { mark: 'ink', mood: 'laugh' }),
  洪有光: man('jolly', 'court', 'cinnabar gold', 'gauze', 'lantern', { badge: 'peacock', mark: 'rosy', beard: 'waxed' }),
  铁老大: man('hoary', 'strips', 'ink sandal', 'leather', 'glaive', { metal: 'ink', mark: 'scar', beard: 'full', extras: ['cloak'] }),
  鲁不工: man('weary', 'servant', 'indigo sandal', 'servant', 'carving', { ...ageing, mark: 'spectacles' }),
  严如山: man('cold', 'court', 'plum gold', 'rods', 'seal', { ...ageing, ...giant, pose: 'sit', badge: 'pheasant', shape: 'square', beard: 'long' }),
  无面人: man('grim', 'ranger', 'ink ink', 'wild', 'twin', { hairColour: grey, mark: 'bronze', beard: 'bristling', extras: ['cloak'] }),
  // 东海
  侯浪: man('sly', 'boatman', 'gold cinnabar', 'scarf', 'blade', { pose: 'lunge', eyes: 'round', mood: 'laugh', beard: 'none', tan: 0.8 }),
  断桅老怪: man('hoary', 'boatman', 'indigo sandal', 'wild', 'oar', { mark: 'patch', tan: 0.8, extras: ['strawCape', 'patches'] }),
  鲛婆婆: woman('cape', 'jade rose', 'conches', 'lantern', { ...crone, mark: 'pearl', mood: 'smile', weave: 'waves' }),
  赛利姆: man('honest', 'western', 'plum gold', 'turban', 'compass', { beard: 'full', tan: 0.4, extras: ['mantle'] }),
  御风道人: man('sly', 'priest', 'jade silver', 'loose', 'featherFan', { beard: 'three', weave: 'clouds' }),
  敖大: man('loud', 'emperor', 'jade gold', 'antlers', 'trident', { ...painted('jade'), hairColour: ramps.cinnabar.dark }),
  郝望风: man('timid', 'brocade', 'indigo silver', 'helmet', 'flag', { metal: 'silver', extras: ['bundle'] }),
  鲸王: man('loud', 'half', 'indigo ink', 'scarf', 'hook', { ...giant, weave: 'waves', beard: 'braided', mark: 'patch' }),
  聋炮匠: man('honest', 'servant', 'ink sandal', 'headband', 'club', { ...aged, beard: 'short', mark: 'ink' }),
  蒲四海: man('grim', 'savage', 'indigo gold', 'straw', 'ledger', { ...ageing, metal: 'gold', beard: 'long', mood: 'smirk' }),
  // 西川
  郭破天: man('loud', 'scales', 'cinnabar ink', 'feathered', 'axe', { metal: 'gold' }),
  石不让: man('brute', 'strips', 'ink moss', 'tiger', 'club', { ...giant, metal: 'ink', extras: ['mantle'] }),
  虚张声: man('sly', 'brocade', 'moss gold', 'turned', 'pennant', { beard: 'waxed' }),
  公输巧: man('timid', 'physician', 'sandal jade', 'ribbon', 'plumb', { mark: 'spectacles', beard: 'goatee' }),
  范二心: man('sly', 'half', 'cinnabar indigo', 'helmet', 'flag', { accent: 'indigo', metal: 'silver', beard: 'moustache' }),
  伏虎禅师: man('loud', 'monk', 'cinnabar gold', 'bald', 'staff', { ...giant, mark: 'vows', beard: 'curly', extras: ['tigerBelt'] }),
  红绫郡主: woman('heroine', 'cinnabar gold', 'tail', 'wine', { hat: 'phoenix', metal: 'gold', mark: 'rosy', mood: 'laugh' }),
  洪滔天: man('grim', 'scales', 'indigo jade', 'winged', 'trident', { ...painted('indigo'), metal: 'silver', beard: 'full' }),
  申不退: man('hoary', 'bright', 'ink cinnabar', 'helmet', 'spear', { metal: 'ink', mark: 'scar', shape: 'square' }),
  西川王: man('weary', 'emperor', 'plum gold', 'ridges', 'flower', { ...ageing, beard: 'long', accent: 'rose', extras: ['mantle'] }),
  // 京城
  高不攀: man('vain', 'bright', 'gold cinnabar', 'winged', 'halberd', { metal: 'gold', beard: 'waxed', mood: 'pout', eyes: 'calm' }),
  张十两: man('greedy', 'runner', 'plum ink', 'clerk', 'steelyard', { beard: 'thin' }),
  尤礼: man('cold', 'merchant', 'ink plum', 'flat', 'blade', { eyes: 'laughing', mood: 'smile', beard: 'thin' }),
  闻风奏: man('sly', 'court', 'indigo ink', 'rods', 'petition', { badge: 'qilin', nose: 'hooked', beard: 'goatee' }),
  阎五: man('brute', 'convict', 'paper ink', 'wild', 'chain', { mark: 'scar', weave: 'hemp' }),
  于不忍: man('weary', 'court', 'cinnabar ink', 'gauze', 'handkerchief', { badge: 'peacock', beard: 'three' }),
  福公公: man('timid', 'prince', 'jade gold', 'tails', 'keys', { ...aged, beard: 'none', stout: true, shape: 'round' }),
  影十三: woman('rider', 'ink ink', 'tail', 'twin', { accent: 'ink', mark: 'veil', extras: ['cloak'], tan: 0 }),
  章相国: man('hoary', 'prince', 'plum gold', 'rods', 'tablet', { stout: true, shape: 'square', extras: ['mantle', 'jades'] }),
  // 寒铁关
  独眼狼: man('grim', 'savage', 'silver ink', 'pelt', 'broadsword', { mark: 'patch', beard: 'bristling', metal: 'ink' }),
  石充银: man('greedy', 'kaftan', 'indigo gold', 'felt', 'block', { extras: ['collar'] }),
  卫老七: man('grim', 'leather', 'moss sandal', 'headband', 'pennant', { beard: 'stubble', extras: ['patches', 'cloak'] }),
  哑烽子: man('weary', 'kaftan', 'ink sandal', 'felt', 'gong', { beard: 'stubble', tan: 0.6, extras: ['strawCape'] }),
  冰上飞: man('vain', 'kaftan', 'silver indigo', 'feather', 'twin', { pose: 'lunge', tan: 0.5, extras: ['cloak'] }),
  胖火头: man('jolly', 'servant', 'paper sandal', 'servant', 'greatLadle', { ...giant, mark: 'rosy', extras: ['towel'] }),
  霍白头: man('hoary', 'scales', 'cinnabar ink', 'furred', 'spear', { metal: 'silver', eyes: 'round', tan: 0.5 }),
  黑塔: man('brute', 'savage', 'ink ink', 'furred', 'club', { stout: false, metal: 'ink', tan: 1 }),
  冉副将: man('sly', 'brocade', 'indigo ink', 'helmet', 'keys', { metal: 'silver' }),
  铁翎: man('grim', 'savage', 'indigo sandal', 'feather', 'shooting', { pose: 'lunge', metal: 'silver', beard: 'moustache', tan: 0.8 }),
  // 草原
  巴图: man('honest', 'kaftan', 'sandal cinnabar', 'felt', 'bridle', { mood: 'stern', beard: 'moustache' }),
  大力布和: man('jolly', 'boatman', 'indigo gold', 'bald', 'none', { ...giant, pose: 'lunge', arms: ['wide', 'wide'], tan: 0.8, extras: ['tigerBelt'] }),
  乌恩: man('grim', 'savage', 'moss sandal', 'khan', 'sabre', { mood: 'sad', beard: 'braided', tan: 0.8 }),
  白海螺: man('hoary', 'kaftan', 'paper cinnabar', 'plumes', 'drumsticks', { mark: 'warpaint', tan: 0.8, extras: ['collar', 'jades'] }),
  钱两头: man('sly', 'kaftan', 'plum sandal', 'melon', 'steelyard', { tan: 0.5, extras: ['bundle'] }),
  鹰公主: woman('rider', 'jade cinnabar', 'plaits', 'bow', { hat: 'feather', jewel: 'cinnabar', tan: 0.3, extras: ['collar', 'cloak'] }),
  黑水汗: man('greedy', 'savage', 'ink plum', 'khan', 'axe', { metal: 'gold', beard: 'braided', brows: 'fierce', tan: 0.8 }),
  假使臣: man('sly', 'court', 'cinnabar jade', 'tails', 'scroll', { badge: 'duck', mark: 'mole', beard: 'waxed' }),
  金帐卫: man('grim', 'bright', 'gold sandal', 'furred', 'glaive', { metal: 'gold', beard: 'none', tan: 0.8 }),
  苍狼汗: man('grim', 'savage', 'indigo gold', 'pelt', 'sabre', { ...giant, ...ageing, metal: 'gold', beard: 'braided', nose: 'hooked' }),
  // 流沙
  一阵风: man('sly', 'ranger', 'gold sandal', 'turban', 'sabre', { pose: 'lunge', mark: 'veil', beard: 'none', tan: 0.8, extras: ['cloak'] }),
  蜃楼主: man('cold', 'western', 'indigo plum', 'recluse', 'armillary', { weave: 'stars', mood: 'smirk', extras: ['mantle'] }),
  巴税吏: man('greedy', 'western', 'moss gold', 'turban', 'gauge', { beard: 'curly', tan: 0.7, weave: 'stripes' }),
  守城木人: man('grim', 'strips', 'sandal sandal', 'kettle', 'halberd', { ...giant, complexion: ramps.sandal.light, metal: 'sandal', eyes: 'round', beard: 'none' }),
  月牙娘子: woman('oasis', 'plum gold', 'veil', 'wine', { mark: 'moon', tan: 0.3, age: 0.35 }),
  琉璃王子: man('vain', 'western', 'jade gold', 'turban', 'goblet', { jewel: 'rose', weave: 'stars', tan: 0.4, extras: ['medals', 'jades', 'mantle'] }),
  火州拳王: man('brute', 'boatman', 'cinnabar gold', 'headband', 'none', { ...giant, pose: 'lunge', arms: ['up', 'hip'], beard: 'curly', tan: 1 }),
  安老账: man('hoary', 'western', 'sandal jade', 'felt', 'ledger', { beard: 'curly', mood: 'smile', nose: 'straight', mark: 'spectacles' }),
  沙将军: man('hoary', 'scales', 'paper sandal', 'helmet', 'pennant', { metal: 'sandal', eyes: 'tired', tan: 0.8, extras: ['patches'] }),
  // 归途
  赏金客: man('weary', 'ranger', 'ink sandal', 'straw', 'sword', { beard: 'stubble', age: 0.35, extras: ['bundle', 'cloak'] }),
  新总兵: man('greedy', 'bright', 'rose gold', 'feathered', 'closedFan', { metal: 'gold', weave: 'coins' }),
  铜面教头: man('hoary', 'half', 'ink cinnabar', 'loose', 'cudgel', { mark: 'bronze', metal: 'gold' }),
  鬼画符: man('timid', 'runner', 'jade ink', 'clerk', 'greatBrush', { mark: 'ink', extras: ['splashes'], mood: 'laugh' }),
  黑闸官: man('greedy', 'court', 'ink gold', 'tails', 'chain', { badge: 'bear', beard: 'short' }),
  盐铁使: man('grim', 'court', 'plum silver', 'rods', 'sword', { badge: 'pheasant', beard: 'long', extras: ['mantle'] }),
  追风捕: man('grim', 'runner', 'cinnabar ink', 'clerk', 'blade', { pose: 'lunge', shape: 'lean', beard: 'moustache', extras: ['cloak'] }),
  讨逆将军: man('grim', 'scales', 'plum cinnabar', 'winged', 'glaive', { ...giant, metal: 'gold', beard: 'long' }),
  // 丹墀
  九门提督: man('timid', 'brocade', 'cinnabar gold', 'tiger', 'keys', { metal: 'gold', stout: true, beard: 'full' }),
  聋花匠: man('hoary', 'servant', 'moss sandal', 'straw', 'shears', { eyes: 'laughing', mood: 'smile', beard: 'goatee', tan: 0.6 }),
  棋待诏: man('cold', 'crane', 'ink silver', 'scholar', 'stones', { ...ageing, weave: 'lozenges' }),
  吏部尚书: man('greedy', 'court', 'plum gold', 'ridges', 'ledger', { ...ageing, badge: 'crane', beard: 'long', extras: ['surf', 'clouds'] }),
  银作监: man('weary', 'prince', 'silver indigo', 'tails', 'coins', { ...aged, beard: 'none' }),
  梁上客: man('sly', 'ranger', 'ink indigo', 'scarf', 'ledger', { pose: 'lunge', jewel: 'ink', extras: ['bundle'] }),
  陆管家: man('cold', 'merchant', 'indigo ink', 'flat', 'tea', { ...ageing, beard: 'goatee' }),
  龙武大将: man('brute', 'bright', 'ink gold', 'feathered', 'halberd', { ...giant, ...painted('gold'), metal: 'gold', beard: 'full' }),
  陆清源: man('hoary', 'crane', 'paper ink', 'ridges', 'stone', { eyes: 'gentle', mood: 'smile', brows: 'soft', extras: ['lining', 'mantle'] }),
};

/** The leaders of soldiers of whom only the head is seen, by name. */
// prettier-ignore
export const leaderLooks: Readonly<Record<string, Look>> = {
  王班头: man('greedy', 'runner', 'indigo cinnabar', 'clerk', 'none', { mood: 'stern' }),
  赖三: man('sly', 'boatman', 'plum ink', 'servant', 'none', { mark: 'grass' }),
  咸鱼李: man('weary', 'boatman', 'paper indigo', 'straw', 'none', { tan: 0.8 }),
  盐耗子: man('sly', 'ranger', 'silver ink', 'scarf', 'none', { eyes: 'round', beard: 'waxed' }),
  卤三姑: woman('apron', 'jade sandal', 'kerchief', 'none', { stout: true, shape: 'round', mood: 'laugh', tan: 0.5, age: 0.5 }),
  篙头陈: man('loud', 'boatman', 'jade sandal', 'straw', 'none'),
  漕丁老万: man('weary', 'runner', 'indigo ink', 'felt', 'none', ageing),
  锦衣护院: man('timid', 'ranger', 'rose gold', 'flat', 'none', { stout: true }),
  酸秀才: man('cold', 'scholar', 'paper indigo', 'scholar', 'none', { mood: 'pout', mark: 'spectacles', beard: 'thin' }),
  金梭娘: woman('rider', 'gold plum', 'butterfly', 'none'),
  黑脸工头: man('brute', 'boatman', 'ink sandal', 'headband', 'none', { tan: 1, mark: 'ink' }),
  小炉匠: man('vain', 'servant', 'sandal cinnabar', 'servant', 'none', { mood: 'laugh', eyes: 'round', mark: 'ink', tan: 0.5 }),
  藤甲洞主: man('grim', 'leather', 'moss gold', 'plumes', 'none', { mark: 'warpaint' }),
  浪里白: man('vain', 'boatman', 'silver indigo', 'headband', 'none', { mood: 'laugh' }),
  蟹将军: man('loud', 'scales', 'moss cinnabar', 'winged', 'none', { ...painted('cinnabar'), metal: 'cinnabar', beard: 'waxed' }),
  海鹞子: man('sly', 'boatman', 'ink cinnabar', 'scarf', 'none', { mark: 'patch', nose: 'hooked', tan: 0.8 }),
  辣校尉: man('loud', 'strips', 'moss cinnabar', 'helmet', 'none', { mark: 'rosy', beard: 'moustache' }),
  栈道猴: man('timid', 'leather', 'moss sandal', 'headband', 'none', { shape: 'lean', beard: 'stubble', tan: 0.6 }),
  旗牌官: man('sly', 'brocade', 'ink gold', 'feathered', 'none'),
  相府门丁: man('greedy', 'servant', 'indigo plum', 'servant', 'none', { mood: 'pout', beard: 'thin' }),
  缇骑百户: man('grim', 'brocade', 'cinnabar ink', 'tails', 'none', { shape: 'lean', beard: 'moustache' }),
  小衙内: man('vain', 'prince', 'rose gold', 'coronet', 'none', { stout: true, shape: 'round', mark: 'rosy' }),
  雪里滚: man('jolly', 'kaftan', 'silver sandal', 'furred', 'none', { mark: 'rosy', metal: 'silver' }),
  老戍卒: man('weary', 'strips', 'ink sandal', 'leather', 'none', { ...aged, beard: 'short' }),
  狼骑哨: man('grim', 'savage', 'indigo ink', 'pelt', 'none', { beard: 'none', mark: 'warpaint' }),
  套马汉: man('honest', 'kaftan', 'sandal jade', 'felt', 'none', { mood: 'laugh' }),
  射雕儿: man('vain', 'kaftan', 'indigo cinnabar', 'feather', 'none', { tan: 0.7, mark: 'freckles' }),
  奶酒百户: man('jolly', 'savage', 'silver cinnabar', 'khan', 'none', { mark: 'rosy', beard: 'braided', tan: 0.7 }),
  驼背刀客: man('grim', 'western', 'ink sandal', 'turban', 'none', { mark: 'scar', beard: 'curly', tan: 0.9 }),
  胡旋娘: woman('oasis', 'gold cinnabar', 'veil', 'none', { mark: 'flame', tan: 0.3 }),
  阿毛捕快: man('timid', 'runner', 'indigo cinnabar', 'clerk', 'none', { shape: 'lean', mood: 'smile', beard: 'stubble', tan: 0.35 }),
  胡都头: man('timid', 'runner', 'cinnabar ink', 'leather', 'none', { stout: true, shape: 'round', beard: 'waxed', brows: 'fierce', tan: 0.5 }),
  丁将军: man('weary', 'scales', 'ink cinnabar', 'helmet', 'none', { shape: 'square', beard: 'moustache', brows: 'straight', tan: 0.4 }),
  金瓜武士: man('honest', 'bright', 'gold cinnabar', 'winged', 'none', { metal: 'gold', beard: 'full', tan: 0.4 }),
  陆府死士: man('grim', 'ranger', 'ink ink', 'scarf', 'none', { mark: 'veil', beard: 'none' }),
  羽林郎: man('vain', 'bright', 'silver cinnabar', 'phoenix', 'none', { metal: 'silver', mood: 'stern' }),
};
