import { grey } from '../../kit/figure/hair/tone.ts';
import { mix, ramps } from '../../kit/palette.ts';
import type { Look } from './heroLooks.ts';

/** The six leaders of soldiers whom the crusade meets too, from head to foot. */
// prettier-ignore
export const minionLooks: Readonly<Record<number, Look>> = {
  // 阿毛, on his first day as a robber.
  1: { role: 'scholar', wears: 'ranger', robe: 'moss', trim: 'sandal', accent: 'cinnabar', weave: 'hemp', hat: 'wild',
    holds: 'blade', extras: ['patches'], height: 0.93, shape: 'lean', eyes: 'round', mood: 'smile', beard: 'stubble',
    brows: 'worried', tan: 0.35, age: 0.25 },
  // 胡大刀, whose sword is braver than he is.
  2: { role: 'scholar', wears: 'boatman', robe: 'cinnabar', trim: 'ink', accent: 'gold', weave: 'plain', hat: 'scarf',
    jewel: 'paper', holds: 'broadsword', stout: true, shape: 'round', eyes: 'round', mood: 'stern', beard: 'waxed',
    brows: 'fierce', tan: 0.5, age: 0.4 },
  // 水蚤子, less dangerous on land.
  3: { role: 'scholar', wears: 'boatman', robe: 'indigo', trim: 'indigo', accent: 'sandal', weave: 'waves', hat: 'headband',
    jewel: 'indigo', holds: 'hook', extras: ['strawCape'], shape: 'lean', eyes: 'keen', mood: 'smirk', beard: 'thin',
    brows: 'short', mark: 'grass', tan: 0.6, age: 0.3 },
  // 丁校尉: orders are orders.
  4: { role: 'general', wears: 'strips', robe: 'ink', trim: 'ink', accent: 'cinnabar', metal: 'ink', hat: 'kettle',
    jewel: 'cinnabar', holds: 'flag', extras: ['patches'], shape: 'square', eyes: 'tired', mood: 'sad', beard: 'moustache',
    brows: 'straight', tan: 0.4, age: 0.45 },
  // 沙狐, with the wind.
  5: { role: 'general', wears: 'savage', robe: 'gold', trim: 'sandal', accent: 'cinnabar', metal: 'silver', hat: 'feather',
    jewel: 'sandal', holds: 'sabre', shape: 'heart', eyes: 'keen', mood: 'smirk', beard: 'goatee', brows: 'sword', tan: 0.8,
    age: 0.35 },
  // 大墩子, who has forgotten his line.
  6: { role: 'scholar', wears: 'boatman', robe: 'sandal', trim: 'moss', accent: 'cinnabar', weave: 'plain', hat: 'pin',
    jewel: 'cinnabar', holds: 'club', stout: true, height: 1.05, shape: 'round', eyes: 'round', mood: 'pout', beard: 'stubble',
    brows: 'thick', tan: 0.6, age: 0.3 },
};

/** The army of the daily raid: foot, sabres, horse, and bowmen who shoot from the saddle. */
// prettier-ignore
export const raiderLooks: Readonly<Record<number, Look>> = {
  1: { role: 'general', wears: 'leather', robe: 'indigo', trim: 'sandal', accent: 'cinnabar', hat: 'feather', jewel: 'indigo',
    holds: 'spear', shape: 'round', mood: 'stern', beard: 'moustache', tan: 0.7, age: 0.3 },
  2: { role: 'general', wears: 'savage', robe: 'cinnabar', trim: 'ink', accent: 'gold', metal: 'silver', hat: 'furred',
    jewel: 'cinnabar', pose: 'lunge', holds: 'striking', shape: 'square', mood: 'laugh', beard: 'short', tan: 0.8,
    age: 0.35 },
  3: { role: 'general', wears: 'savage', robe: 'moss', trim: 'sandal', accent: 'cinnabar', metal: 'silver', hat: 'khan',
    jewel: 'moss', pose: 'ride', holds: 'sabre', shape: 'long', mood: 'stern', beard: 'braided', tan: 0.75, age: 0.4 },
  4: { role: 'general', wears: 'savage', robe: 'plum', trim: 'ink', accent: 'gold', metal: 'gold', hat: 'pelt', pose: 'ride',
    holds: 'shooting', shape: 'square', mood: 'stern', beard: 'full', tan: 0.8, age: 0.4 },
};

const pale = mix(ramps.jade.light, ramps.paper.light, 0.35);

/** Sleepers of the old tombs, whom alliances wake. Each picture serves two of the ten. */
// prettier-ignore
export const sleeperLooks: Readonly<Record<number, Look>> = {
  1: { role: 'scholar', wears: 'commoner', robe: 'sandal', trim: 'ink', hat: 'wild', holds: 'none', arms: ['hang', 'hang'],
    extras: ['patches'], complexion: pale, mark: 'talisman', eyes: 'tired', mood: 'sad', beard: 'none', age: 0.5 },
  2: { role: 'official', robe: 'indigo', trim: 'ink', badge: 'quail', hat: 'melon', jewel: 'indigo', holds: 'none',
    arms: ['wide', 'wide'], complexion: pale, mark: 'talisman', eyes: 'round', mood: 'stern', beard: 'three', age: 0.5 },
  3: { role: 'wife', wears: 'palace', robe: 'cinnabar', trim: 'ink', accent: 'silver', hair: 'phoenix', fringe: 'parted',
    tresses: 'long', holds: 'none', arms: ['wide', 'wide'], complexion: pale, mark: 'talisman', eyes: 'phoenix',
    mood: 'smirk' },
  4: { role: 'general', wears: 'bright', robe: 'ink', trim: 'plum', accent: 'plum', metal: 'jade', hat: 'winged',
    jewel: 'plum', pose: 'lunge', holds: 'striking', complexion: pale, mark: 'talisman', eyes: 'keen', mood: 'stern',
    beard: 'full', age: 0.4 },
  5: { role: 'official', wears: 'emperor', robe: 'plum', trim: 'ink', metal: 'gold', hat: 'board', jewel: 'cinnabar',
    pose: 'sit', height: 1.16, holds: 'seal', complexion: pale, mark: 'warpaint', eyes: 'keen', mood: 'smirk', beard: 'long',
    brows: 'wild', age: 0.6 },
};

/** In the cell: hair over the face, so that he may be any of them, the law round the neck; and the one man whom nothing breaks. */
// prettier-ignore
export const prisonerLooks: Readonly<Record<'role' | 'limitless_role', Look>> = {
  role: { role: 'scholar', wears: 'convict', robe: 'paper', trim: 'paper', weave: 'hemp', hat: 'unkempt', pose: 'kneel',
    holds: 'cangue', stout: true, shape: 'oval', mood: 'sad', beard: 'stubble', age: 0.4 },
  limitless_role: { role: 'scholar', wears: 'ranger', robe: 'ink', trim: 'ink', accent: 'cinnabar', weave: 'hemp',
    hat: 'wild', hairColour: grey, pose: 'kneel', holds: 'cangue', extras: ['patches'], mark: 'bronze', shape: 'square',
    eyes: 'keen', mood: 'calm', beard: 'bristling', brows: 'fierce', tan: 0.6, age: 0.5 },
};
