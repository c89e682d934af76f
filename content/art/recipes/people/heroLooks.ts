import { ramps } from '../../kit/palette.ts';
import { black, brown, grey, white } from '../../kit/figure/hair/tone.ts';
import type { Traits } from '../../kit/figure/figure.ts';

export type Look = Omit<Traits, 'seed'>;

/**
 * How each hero is told from forty-eight others: a silhouette (hat, what is held), two colours, a face. What is not named here,
 * the hero's number decides.
 */
// prettier-ignore
export const heroLooks: Readonly<Record<number, Look>> = {
  // 康来, the steward who counts everything twice.
  1000: { role: 'scholar', wears: 'merchant', robe: 'sandal', trim: 'moss', accent: 'gold', hat: 'melon', jewel: 'moss',
    holds: 'abacus', stout: true, height: 0.95, shape: 'round', eyes: 'laughing', mood: 'smile', beard: 'thin',
    brows: 'short', age: 0.45 },
  // 樊铁衣, a hundred and thirty holes, all mended.
  1001: { role: 'general', wears: 'strips', robe: 'indigo', trim: 'indigo', accent: 'indigo', metal: 'silver', hat: 'kettle',
    holds: 'halberd', extras: ['patches'], shape: 'square', eyes: 'calm', mood: 'stern', beard: 'full', brows: 'thick',
    mark: 'scar', tan: 0.65, age: 0.5 },
  // 祁观棋, who could not keep silent over the board.
  1002: { role: 'scholar', wears: 'crane', robe: 'paper', trim: 'ink', accent: 'ink', weave: 'coins', hat: 'pin',
    jewel: 'ink', holds: 'whiteStone', shape: 'lean', eyes: 'almond', mood: 'smirk', beard: 'none', brows: 'straight',
    age: 0.3 },
  // 鲍一衡, the judge with the scales.
  1003: { role: 'official', robe: 'indigo', trim: 'ink', badge: 'crane', hat: 'gauze', holds: 'steelyard', shape: 'square',
    eyes: 'almond', mood: 'stern', beard: 'goatee', brows: 'thick', hairColour: grey, tan: 0.35, age: 0.55 },
  // 沐迟迟, late and worth it.
  1004: { role: 'scholar', wears: 'scholar', robe: 'jade', trim: 'ink', accent: 'gold', weave: 'bamboo',
    hat: 'coronet', jewel: 'jade', holds: 'flute', shape: 'long', eyes: 'gentle', mood: 'smile', beard: 'none', brows: 'thick',
    tan: 0.05, age: 0.25, height: 1.04 },
  // 顾砚之, poor but for his inkstone.
  1005: { role: 'scholar', wears: 'scholar', robe: 'silver', trim: 'indigo', accent: 'indigo', weave: 'plain', hat: 'ribbon',
    jewel: 'indigo', holds: 'inkstone', extras: ['patches'], shape: 'oval', eyes: 'gentle', mood: 'calm', beard: 'none',
    brows: 'straight', mark: 'ink', tan: 0.02, age: 0.2 },
  // 熊绣花, who can lift the gate and embroider it.
  1006: { role: 'scholar', wears: 'runner', robe: 'ink', trim: 'rose', accent: 'rose', weave: 'plain', hat: 'headband',
    jewel: 'rose', holds: 'embroidery', extras: ['peonies'], stout: true, height: 1.06, shape: 'round', eyes: 'round',
    mood: 'smile', beard: 'short', brows: 'thick', mark: 'rosy', tan: 0.4, age: 0.3 },
  // 田惜谷, twelve years without losing a grain.
  1007: { role: 'scholar', wears: 'servant', robe: 'moss', trim: 'sandal', accent: 'paper', weave: 'plain', hat: 'servant',
    jewel: 'sandal', holds: 'measure', extras: ['hatBehind'], shape: 'long', eyes: 'tired', mood: 'calm', beard: 'thin',
    brows: 'worried', age: 0.5 },
  // 傅粉墨, every face but his own.
  1008: { role: 'scholar', wears: 'prince', robe: 'plum', trim: 'paper', accent: 'rose', metal: 'silver', hat: 'plumes',
    jewel: 'rose', holds: 'mask', shape: 'heart', eyes: 'phoenix', mood: 'smirk', beard: 'none', brows: 'sword',
    mark: 'stage', tan: 0, age: 0.25 },
  // 甘南斗: eclipses to the minute, weather never.
  1009: { role: 'scholar', wears: 'priest', robe: 'indigo', trim: 'gold', accent: 'gold', weave: 'stars', hat: 'lotus',
    jewel: 'indigo', holds: 'armillary', shape: 'long', eyes: 'round', mood: 'smile', beard: 'moustache', brows: 'worried',
    age: 0.4 },
  // 佟万钧, the escort whose flag opens roads.
  1010: { role: 'general', wears: 'leather', robe: 'sandal', trim: 'cinnabar', accent: 'cinnabar', hat: 'felt',
    jewel: 'sandal', holds: 'pennant', stout: true, shape: 'square', eyes: 'laughing', mood: 'laugh', beard: 'full',
    brows: 'thick', hairColour: grey, tan: 0.5, age: 0.6 },
  // 卢清淡, who guards the salt and eats none.
  1011: { role: 'official', robe: 'paper', trim: 'indigo', badge: 'egret', weave: 'plain', hat: 'tails', jewel: 'indigo',
    holds: 'whiteJar', shape: 'lean', eyes: 'tired', mood: 'smirk', beard: 'three', brows: 'straight', age: 0.5 },
  // 时更漏, never early, never late.
  1012: { role: 'wife', wears: 'jacket', robe: 'silver', trim: 'indigo', accent: 'silver', weave: 'lozenges', hair: 'knot',
    fringe: 'clear', tresses: 'up', holds: 'waterClock', shape: 'lean', eyes: 'calm', mood: 'calm', brows: 'straight',
    mark: 'none', age: 0.4 },
  // 饶百味, thin people worry him.
  1013: { role: 'scholar', wears: 'servant', robe: 'cinnabar', trim: 'ink', accent: 'paper', weave: 'plain', hat: 'servant',
    jewel: 'paper', holds: 'soup', stout: true, shape: 'round', eyes: 'laughing', mood: 'laugh', beard: 'thin',
    brows: 'short', mark: 'rosy', age: 0.45 },
  // 贺老八, seven scholars' little brother.
  1014: { role: 'scholar', wears: 'ranger', robe: 'moss', trim: 'sandal', accent: 'cinnabar', weave: 'plain', hat: 'headband',
    jewel: 'cinnabar', holds: 'cudgel', extras: ['tigerBelt'], shape: 'long', eyes: 'almond', mood: 'laugh', beard: 'stubble',
    brows: 'worried', tan: 0.5, age: 0.3 },
  // 滕枕河, who sleeps to the sound of water.
  1015: { role: 'scholar', wears: 'boatman', robe: 'jade', trim: 'paper', accent: 'sandal', weave: 'waves', hat: 'straw',
    jewel: 'indigo', holds: 'gauge', shape: 'square', eyes: 'tired', mood: 'calm', beard: 'stubble', brows: 'thick',
    hairColour: grey, tan: 0.8, age: 0.55 },
  // 温不疑: the dead never lied to him.
  1016: { role: 'scholar', wears: 'physician', robe: 'ink', trim: 'silver', accent: 'silver', weave: 'plain', hat: 'flat',
    jewel: 'ink', holds: 'needles', shape: 'lean', eyes: 'gentle', mood: 'smile', beard: 'none', brows: 'straight', tan: 0,
    age: 0.35 },
  // 祝未干: the paint is never dry.
  1017: { role: 'scholar', wears: 'scholar', robe: 'paper', trim: 'cinnabar', accent: 'indigo', weave: 'plain', hat: 'wild',
    holds: 'brush', extras: ['splashes'], shape: 'heart', eyes: 'round', mood: 'laugh', beard: 'stubble', brows: 'thick',
    mark: 'ink', age: 0.25 },
  // 屠半斤: half a pound, never more.
  1018: { role: 'scholar', wears: 'boatman', robe: 'cinnabar', trim: 'ink', accent: 'ink', weave: 'plain', hat: 'headband',
    jewel: 'cinnabar', holds: 'cleaver', extras: ['apron'], shape: 'square', eyes: 'calm', mood: 'calm', beard: 'moustache',
    brows: 'thick', tan: 0.5, age: 0.4 },
  // 司空见, whom nothing surprises.
  1019: { role: 'official', robe: 'plum', trim: 'gold', badge: 'pheasant', weave: 'clouds', hat: 'ridges', jewel: 'plum',
    holds: 'closedFan', aside: true, shape: 'long', eyes: 'calm', mood: 'calm', beard: 'long', brows: 'straight', hairColour: white,
    age: 0.75 },
  // 甄会说, who praises the doorstep first.
  1020: { role: 'official', robe: 'rose', trim: 'gold', badge: 'oriole', weave: 'blossoms', hat: 'gauze', jewel: 'rose',
    holds: 'bouquet', stout: true, height: 0.95, shape: 'round', eyes: 'laughing', mood: 'smile', beard: 'thin',
    brows: 'worried', mark: 'rosy', age: 0.45 },
  // 贾清廉: patches outside, gold inside.
  1021: { role: 'official', robe: 'sandal', trim: 'ink', badge: 'quail', weave: 'hemp', hat: 'tails', jewel: 'gold',
    holds: 'alms', extras: ['patches', 'lining'], shape: 'lean', eyes: 'tired', mood: 'sad', beard: 'goatee',
    brows: 'worried', hairColour: white, age: 0.65 },
  // 吴寸功: forty battles, none of them seen.
  1022: { role: 'general', wears: 'bright', robe: 'cinnabar', trim: 'gold', accent: 'cinnabar', metal: 'gold',
    hat: 'feathered', jewel: 'cinnabar', holds: 'scroll', extras: ['medals'], shape: 'round', eyes: 'almond', mood: 'smirk',
    beard: 'waxed', brows: 'sword', tan: 0.1, age: 0.5 },
  // 梅良心, whose conscience is in pawn.
  1023: { role: 'scholar', wears: 'crane', robe: 'ink', trim: 'plum', accent: 'plum', weave: 'clouds', hat: 'coronet',
    jewel: 'plum', holds: 'featherFan', shape: 'lean', eyes: 'keen', mood: 'smirk', beard: 'thin', brows: 'sword', tan: 0.02,
    age: 0.35 },
  // 桓出塞, three years outside the wall.
  1024: { role: 'general', woman: true, wears: 'heroine', robe: 'cinnabar', trim: 'ink', accent: 'sandal', metal: 'silver',
    hat: 'pelt', holds: 'spear', shape: 'square', eyes: 'almond', mood: 'calm', brows: 'sword', mark: 'warpaint', tan: 0.45,
    age: 0.25 },
  // 雷阿鼓, who is speaking quietly.
  1025: { role: 'wife', wears: 'rider', robe: 'cinnabar', trim: 'ink', accent: 'gold', weave: 'clouds', hair: 'conches',
    fringe: 'bangs', tresses: 'up', holds: 'drumsticks', shape: 'round', eyes: 'round', mood: 'laugh', brows: 'thick',
    mark: 'none', tan: 0.25, age: 0.2 },
  // 尹穿杨: a leaf at a hundred paces, never the face before her.
  1026: { role: 'general', woman: true, wears: 'leather', robe: 'moss', trim: 'moss', accent: 'paper', hat: 'feather',
    jewel: 'moss', holds: 'bow', shape: 'lean', eyes: 'keen', mood: 'calm', brows: 'straight', mark: 'none', tan: 0.2,
    age: 0.3 },
  // 孟斜雨, who carries one umbrella.
  1027: { role: 'wife', wears: 'coat', robe: 'silver', trim: 'indigo', accent: 'indigo', weave: 'rain', hair: 'tail',
    fringe: 'swept', tresses: 'long', holds: 'parasol', shape: 'long', eyes: 'phoenix', mood: 'smirk', brows: 'willow',
    mark: 'none', age: 0.3 },
  // 庞大娘, before whom armies finish their rice.
  1028: { role: 'wife', wears: 'apron', robe: 'sandal', trim: 'cinnabar', accent: 'cinnabar', weave: 'plain', hair: 'knot',
    fringe: 'clear', tresses: 'up', hairColour: grey, holds: 'greatLadle', extras: ['breastplate'], stout: true, height: 1.04,
    shape: 'round', eyes: 'almond', mood: 'stern', brows: 'thick', mark: 'none', tan: 0.35, age: 0.7 },
  // 毕恭, who bows to the dog as well.
  1029: { role: 'official', robe: 'plum', trim: 'ink', badge: 'duck', weave: 'roundels', hat: 'rods', jewel: 'plum',
    holds: 'tablet', shape: 'long', eyes: 'gentle', mood: 'stern', beard: 'goatee', brows: 'worried', hairColour: grey,
    age: 0.55 },
  // 闻八方, who hears you dream.
  1030: { role: 'scholar', wears: 'merchant', robe: 'ink', trim: 'indigo', accent: 'gold', weave: 'plain', hat: 'clerk',
    jewel: 'indigo', holds: 'foldingFan', height: 0.93, shape: 'heart', eyes: 'round', mood: 'smirk', beard: 'thin',
    brows: 'short', age: 0.35 },
  // 苗回春, who scolds the sick to health.
  1031: { role: 'scholar', wears: 'physician', robe: 'moss', trim: 'sandal', accent: 'cinnabar', weave: 'bamboo',
    hat: 'turned', jewel: 'moss', holds: 'gourd', shape: 'round', eyes: 'almond', mood: 'stern', beard: 'long', brows: 'wild',
    mark: 'rosy', hairColour: white, age: 0.8 },
  // 浦横舟, whom only thresholds defeat.
  1032: { role: 'scholar', wears: 'boatman', robe: 'indigo', trim: 'indigo', accent: 'cinnabar', weave: 'plain', hat: 'scarf',
    jewel: 'cinnabar', holds: 'oar', extras: ['strawCape'], shape: 'square', eyes: 'almond', mood: 'laugh', beard: 'short',
    brows: 'thick', tan: 0.85, age: 0.4 },
  // 叶三泡, who tells the truth with the third cup.
  1033: { role: 'scholar', wears: 'crane', robe: 'sandal', trim: 'jade', accent: 'jade', weave: 'bamboo', hat: 'recluse',
    jewel: 'jade', holds: 'teapot', shape: 'oval', eyes: 'calm', mood: 'smile', beard: 'short', brows: 'soft', age: 0.4 },
  // 米九言, nine tongues and a tenth for dreams.
  1034: { role: 'scholar', wears: 'western', robe: 'cinnabar', trim: 'gold', accent: 'indigo', hat: 'turban', jewel: 'gold',
    holds: 'scrolls', shape: 'oval', eyes: 'round', iris: ramps.jade.dark, mood: 'laugh', beard: 'curly', brows: 'thick',
    nose: 'hooked', tan: 0.55, hairColour: brown, age: 0.35 },
  // 卞乞休, who resigns every morning.
  1035: { role: 'official', robe: 'plum', trim: 'silver', badge: 'crane', weave: 'clouds', hat: 'gauze', jewel: 'silver',
    holds: 'cane', extras: ['bundle'], accent: 'moss', height: 0.88, shape: 'round', eyes: 'laughing', mood: 'smile',
    beard: 'long', brows: 'wild', hairColour: white, age: 0.95 },
  // 鹿衔草. Hunter. Says little.
  1036: { role: 'general', wears: 'leather', robe: 'moss', trim: 'sandal', accent: 'moss', weave: 'plain', hat: 'loose',
    jewel: 'sandal', holds: 'bow', shape: 'lean', eyes: 'keen', mood: 'calm', beard: 'stubble', brows: 'straight', mark: 'grass',
    tan: 0.45, age: 0.2 },
  // 骆千里, whom the camels know.
  1037: { role: 'scholar', wears: 'kaftan', robe: 'sandal', trim: 'sandal', accent: 'cinnabar', weave: 'stripes',
    hat: 'turban', jewel: 'paper', holds: 'bell', extras: ['cloak'], shape: 'long', eyes: 'calm', mood: 'smile',
    beard: 'short', brows: 'thick', tan: 0.95, age: 0.5 },
  // 辛有理, first, second, and see first.
  1038: { role: 'wife', wears: 'jacket', robe: 'ink', trim: 'cinnabar', accent: 'ink', weave: 'plain', hair: 'ingot',
    fringe: 'clear', tresses: 'up', holds: 'petition', shape: 'heart', eyes: 'phoenix', mood: 'smirk', brows: 'sword',
    mark: 'none', age: 0.35 },
  // 尚六六, three years without dice.
  1039: { role: 'scholar', wears: 'merchant', robe: 'gold', trim: 'sandal', accent: 'cinnabar', weave: 'coins',
    hat: 'coronet', jewel: 'cinnabar', holds: 'ledger', shape: 'heart', eyes: 'keen', mood: 'smirk', beard: 'moustache',
    brows: 'sword', age: 0.3 },
  // 刁方寸, who frightened himself into honesty.
  1040: { role: 'scholar', wears: 'physician', robe: 'sandal', trim: 'jade', accent: 'jade', weave: 'hemp', hat: 'servant',
    jewel: 'ink', holds: 'carving', height: 0.95, shape: 'long', eyes: 'keen', mood: 'calm', beard: 'goatee',
    brows: 'worried', mark: 'spectacles', hairColour: grey, age: 0.5 },
  // 太史无讳, forty years of the Record.
  1041: { role: 'scholar', wears: 'scholar', robe: 'paper', trim: 'ink', accent: 'cinnabar', weave: 'plain', hat: 'recluse',
    jewel: 'ink', holds: 'greatBrush', shape: 'long', eyes: 'gentle', mood: 'stern', beard: 'long', brows: 'wild',
    hairColour: white, age: 0.8 },
  // 邢宽, whose prisoners don't want to leave.
  1042: { role: 'scholar', wears: 'runner', robe: 'indigo', trim: 'ink', accent: 'cinnabar', weave: 'plain', hat: 'clerk',
    jewel: 'cinnabar', holds: 'keys', stout: true, height: 1.05, shape: 'round', eyes: 'gentle', mood: 'smile',
    beard: 'short', brows: 'short', age: 0.55 },
  // 铎烈, king of the steppe.
  1043: { role: 'general', wears: 'savage', robe: 'cinnabar', trim: 'gold', accent: 'cinnabar', metal: 'gold', hat: 'khan',
    jewel: 'cinnabar', holds: 'sabre', height: 1.01, shape: 'square', eyes: 'almond', mood: 'smirk', beard: 'braided',
    brows: 'fierce', nose: 'hooked', tan: 0.75, age: 0.4 },
  // 仇空坛, only ever thirsty.
  1044: { role: 'scholar', wears: 'ranger', robe: 'jade', trim: 'sandal', accent: 'cinnabar', weave: 'plain', hat: 'wild',
    holds: 'wine', shape: 'lean', eyes: 'almond', mood: 'smirk', beard: 'stubble', brows: 'sword', tan: 0.35, age: 0.35 },
  // 瞿后知, who foretells yesterday.
  1045: { role: 'scholar', wears: 'priest', robe: 'gold', trim: 'ink', accent: 'cinnabar', weave: 'plain', hat: 'lotus',
    jewel: 'jade', holds: 'sign', shape: 'long', eyes: 'round', mood: 'smile', beard: 'three', brows: 'worried',
    hairColour: grey, age: 0.6 },
  // 栾问花: the peony nodded.
  1046: { role: 'scholar', wears: 'servant', robe: 'moss', trim: 'sandal', accent: 'rose', weave: 'plain', hat: 'straw',
    jewel: 'sandal', holds: 'flower', height: 0.92, shape: 'round', eyes: 'laughing', mood: 'smile', beard: 'short',
    brows: 'wild', hairColour: white, tan: 0.8, age: 0.85 },
  // 程立雪: stand up straight.
  1047: { role: 'scholar', wears: 'scholar', robe: 'silver', trim: 'ink', accent: 'indigo', weave: 'lozenges', hat: 'scholar',
    jewel: 'ink', holds: 'ruler', shape: 'long', eyes: 'almond', mood: 'stern', beard: 'three', brows: 'fierce',
    hairColour: white, age: 0.75 },
  // 元逍, who would like nobody to kneel.
  1048: { role: 'scholar', wears: 'scholar', robe: 'paper', trim: 'gold', accent: 'gold', weave: 'clouds', hat: 'coronet',
    jewel: 'cinnabar', holds: 'broom', shape: 'heart', eyes: 'round', mood: 'smile', beard: 'none', brows: 'straight',
    hairColour: black, tan: 0, age: 0.2 },
};

/** Speakers who are no heroes: the player's mother, the secretary, the matchmaker. */
// prettier-ignore
export const speakerLooks: Readonly<Record<number, Look>> = {
  10001: { role: 'wife', wears: 'apron', robe: 'sandal', trim: 'moss', accent: 'paper', weave: 'plain', hair: 'low',
    fringe: 'clear', tresses: 'up', hairColour: grey, holds: 'noodles', shape: 'round', eyes: 'gentle', mood: 'smile',
    mark: 'none', age: 0.65 },
  10002: { role: 'scholar', wears: 'scholar', robe: 'indigo', trim: 'ink', accent: 'jade', weave: 'plain', hat: 'scholar',
    jewel: 'ink', holds: 'foldingFan', shape: 'lean', eyes: 'keen', mood: 'smirk', beard: 'goatee', brows: 'straight',
    mark: 'spectacles', age: 0.5 },
  10003: { role: 'wife', wears: 'jacket', robe: 'cinnabar', trim: 'gold', accent: 'cinnabar', weave: 'blossoms', hair: 'side',
    fringe: 'clear', tresses: 'up', holds: 'handkerchief', stout: true, shape: 'round', eyes: 'laughing', mood: 'laugh',
    brows: 'thick', mark: 'mole', age: 0.5 },
};
