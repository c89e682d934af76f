import { grey, white } from '../../kit/figure/hair/tone.ts';
import type { Look } from './heroLooks.ts';

/** People met on visits who belong to nobody's household, by their number there. */
// prettier-ignore
export const townspeople: Readonly<Record<number, Look>> = {
  // 汤满盏, whose spout reaches two tables further.
  1: { role: 'scholar', wears: 'servant', robe: 'moss', trim: 'sandal', accent: 'paper', weave: 'plain', hat: 'servant',
    jewel: 'sandal', holds: 'spout', extras: ['towel'], shape: 'heart', eyes: 'round', mood: 'laugh', beard: 'none',
    brows: 'short', age: 0.25 },
  // 单双喜: odd or even?
  4: { role: 'scholar', wears: 'merchant', robe: 'gold', trim: 'sandal', accent: 'cinnabar', weave: 'coins', hat: 'felt',
    jewel: 'sandal', holds: 'jadeBowl', extras: ['patches'], stout: true, height: 0.95, shape: 'round', eyes: 'laughing',
    mood: 'laugh', beard: 'moustache', brows: 'short', mark: 'rosy', age: 0.4 },
  // 何时中, one name short, nineteen times.
  7: { role: 'scholar', wears: 'scholar', robe: 'indigo', trim: 'silver', accent: 'silver', weave: 'hemp', hat: 'scholar',
    jewel: 'silver', holds: 'book', extras: ['patches', 'bundle'], shape: 'lean', eyes: 'round', mood: 'smile',
    beard: 'three', brows: 'worried', hairColour: white, age: 0.75 },
  // 柯过关, who also questions the fish.
  10: { role: 'official', robe: 'indigo', trim: 'ink', badge: 'quail', weave: 'plain', hat: 'clerk', jewel: 'ink',
    holds: 'ledger', shape: 'lean', eyes: 'keen', mood: 'stern', beard: 'thin', brows: 'fierce', age: 0.45 },
  // 万空篓, waiting for the fish to speak first.
  12: { role: 'scholar', wears: 'servant', robe: 'sandal', trim: 'sandal', accent: 'moss', weave: 'hemp', hat: 'straw',
    jewel: 'sandal', holds: 'rod', extras: ['strawCape'], shape: 'long', eyes: 'calm', mood: 'smile', beard: 'long',
    brows: 'wild', hairColour: white, tan: 0.8, age: 0.85 },
  // 庄合身, who measures by eye.
  14: { role: 'scholar', wears: 'merchant', robe: 'plum', trim: 'rose', accent: 'rose', weave: 'blossoms', hat: 'coronet',
    jewel: 'rose', holds: 'shears', shape: 'heart', eyes: 'laughing', mood: 'smile', beard: 'thin', brows: 'soft',
    age: 0.35 },
  // 吉公公, first to arrive, never first to know.
  19: { role: 'official', robe: 'jade', trim: 'ink', badge: 'duck', weave: 'roundels', hat: 'tails', jewel: 'cinnabar',
    holds: 'letter', accent: 'gold', height: 0.95, shape: 'round', eyes: 'round', mood: 'smile', beard: 'none',
    brows: 'short', mark: 'rosy', tan: 0, age: 0.2 },
  // 郎叫好: bravo!
  23: { role: 'scholar', wears: 'merchant', robe: 'cinnabar', trim: 'gold', accent: 'gold', weave: 'clouds', hat: 'melon',
    jewel: 'gold', holds: 'applause', stout: true, shape: 'square', eyes: 'laughing', mood: 'laugh', beard: 'short',
    brows: 'thick', age: 0.35 },
  // 毛求疵: round should be square, and square, round.
  27: { role: 'scholar', wears: 'physician', robe: 'ink', trim: 'sandal', accent: 'gold', weave: 'lozenges', hat: 'flat',
    jewel: 'ink', holds: 'ruler', shape: 'long', eyes: 'keen', mood: 'stern', beard: 'goatee', brows: 'fierce',
    mark: 'spectacles', hairColour: grey, age: 0.55 },
  // 卜睡, who has never closed an eye.
  30: { role: 'scholar', wears: 'runner', robe: 'indigo', trim: 'ink', accent: 'gold', weave: 'plain', hat: 'felt',
    jewel: 'indigo', holds: 'gong', stout: true, shape: 'round', eyes: 'tired', mood: 'sad', beard: 'short', brows: 'thick',
    age: 0.5 },
  // 杨万礼, who never comes with empty hands.
  31: { role: 'official', robe: 'plum', trim: 'ink', badge: 'duck', weave: 'clouds', hat: 'gauze', jewel: 'jade',
    accent: 'indigo', holds: 'gifts', stout: true, shape: 'round', eyes: 'gentle', mood: 'smile', beard: 'moustache',
    brows: 'soft', age: 0.45 },
  // 黄道吉: every day is a good day, smudges excepted.
  34: { role: 'scholar', wears: 'merchant', robe: 'moss', trim: 'gold', accent: 'cinnabar', weave: 'plain', hat: 'servant',
    jewel: 'gold', holds: 'almanacs', shape: 'oval', eyes: 'round', mood: 'laugh', beard: 'none', brows: 'thick', mark: 'ink',
    age: 0.3 },
  // 苏一子, who loses by exactly one.
  35: { role: 'scholar', wears: 'crane', robe: 'paper', trim: 'moss', accent: 'moss', weave: 'roundels', hat: 'recluse',
    jewel: 'moss', holds: 'stone', shape: 'long', eyes: 'calm', mood: 'smile', beard: 'three', brows: 'straight',
    hairColour: grey, age: 0.6 },
  // 费口舌: by the time he has finished, the horse is a year older.
  39: { role: 'scholar', wears: 'ranger', robe: 'sandal', trim: 'cinnabar', accent: 'cinnabar', weave: 'plain',
    hat: 'leather', jewel: 'cinnabar', holds: 'bridle', shape: 'lean', eyes: 'almond', mood: 'laugh', beard: 'goatee',
    brows: 'thick', tan: 0.6, age: 0.45 },
  // 钟还钱, who sighs until he is paid.
  41: { role: 'scholar', wears: 'scholar', robe: 'ink', trim: 'sandal', accent: 'sandal', weave: 'plain', hat: 'flat',
    jewel: 'sandal', holds: 'scroll', shape: 'long', eyes: 'tired', mood: 'sad', beard: 'thin', brows: 'worried', age: 0.55 },
};

/** Figures of the campaign's scenes, by their number there. */
// prettier-ignore
export const bystanders: Readonly<Record<number, Look>> = {
  // The village elder.
  5: { role: 'scholar', wears: 'servant', robe: 'moss', trim: 'sandal', accent: 'sandal', weave: 'hemp', hat: 'servant',
    jewel: 'moss', holds: 'cane', height: 0.93, shape: 'long', eyes: 'gentle', mood: 'sad', beard: 'goatee', brows: 'worried',
    hairColour: white, tan: 0.5, age: 0.75 },
  // The pedlar and his whole shop.
  6: { role: 'scholar', wears: 'servant', robe: 'sandal', trim: 'ink', accent: 'cinnabar', weave: 'plain', hat: 'headband',
    jewel: 'cinnabar', holds: 'yoke', stout: true, shape: 'square', eyes: 'laughing', mood: 'laugh', beard: 'short',
    brows: 'thick', tan: 0.6, age: 0.4 },
  // The post rider.
  10: { role: 'scholar', wears: 'runner', robe: 'indigo', trim: 'cinnabar', accent: 'cinnabar', weave: 'plain',
    hat: 'leather', jewel: 'cinnabar', holds: 'letter', extras: ['bundle'], shape: 'heart', eyes: 'round', mood: 'calm',
    beard: 'none', brows: 'worried', tan: 0.5, age: 0.2 },
  // The woman of the village.
  16: { role: 'wife', wears: 'apron', robe: 'rose', trim: 'indigo', accent: 'indigo', weave: 'plain', hair: 'kerchief',
    fringe: 'clear', tresses: 'up', holds: 'basket', extras: ['patches'], shape: 'round', eyes: 'almond', mood: 'calm',
    brows: 'thick', mark: 'none', tan: 0.35, age: 0.35 },
  // The head constable.
  17: { role: 'scholar', wears: 'runner', robe: 'cinnabar', trim: 'ink', accent: 'ink', weave: 'plain', hat: 'clerk',
    jewel: 'cinnabar', holds: 'chain', shape: 'square', eyes: 'keen', mood: 'stern', beard: 'moustache', brows: 'thick',
    tan: 0.4, age: 0.4 },
  // The innkeeper.
  21: { role: 'scholar', wears: 'merchant', robe: 'plum', trim: 'ink', accent: 'gold', weave: 'coins', hat: 'melon',
    jewel: 'plum', holds: 'abacus', stout: true, shape: 'round', eyes: 'gentle', mood: 'smile', beard: 'goatee',
    brows: 'soft', age: 0.5 },
  // The scout.
  22: { role: 'general', wears: 'leather', robe: 'moss', trim: 'moss', accent: 'cinnabar', hat: 'kettle', jewel: 'moss',
    metal: 'silver', holds: 'flag', extras: ['cloak'], shape: 'lean', eyes: 'keen', mood: 'calm', beard: 'none',
    brows: 'straight', tan: 0.55, age: 0.25 },
  // The old monk.
  23: { role: 'scholar', wears: 'monk', robe: 'sandal', trim: 'gold', accent: 'cinnabar', weave: 'plain', hat: 'bald',
    holds: 'beads', height: 0.95, shape: 'lean', eyes: 'gentle', mood: 'smile', beard: 'short', brows: 'wild', mark: 'vows',
    hairColour: white, age: 0.9 },
};
