import { ramps } from '../../kit/palette.ts';
import { brown } from '../../kit/figure/hair/tone.ts';
import type { Traits } from '../../kit/figure/figure.ts';

export type WifeLook = Omit<Traits, 'seed' | 'role'>;

/** Each woman holds a thing of her trade. */
// prettier-ignore
export const wifeLooks: Readonly<Record<number, WifeLook>> = {
  // 元怀稷, princess of one field of rice.
  2000: { wears: 'palace', robe: 'moss', trim: 'gold', accent: 'gold', weave: 'clouds', hair: 'crown', fringe: 'parted',
    tresses: 'long', holds: 'rice', shape: 'long', eyes: 'calm', mood: 'smile', mark: 'petals', tan: 0.22, nose: 'straight' },
  // 薛远志, exact with prescriptions, hopeless with comfort.
  2001: { wears: 'jacket', robe: 'silver', trim: 'jade', accent: 'silver', weave: 'plain', hair: 'knot', fringe: 'streaked',
    tresses: 'up', holds: 'needles', shape: 'lean', eyes: 'tired', mood: 'calm', brows: 'straight', mark: 'none', nose: 'straight' },
  // 乔酥酥: sweet when sad, sweet when glad.
  2002: { wears: 'apron', robe: 'rose', trim: 'cinnabar', accent: 'paper', weave: 'blossoms', hair: 'butterfly', fringe: 'wisps',
    tresses: 'up', holds: 'cakes', shape: 'round', eyes: 'laughing', mood: 'laugh', mark: 'dimples', stout: true },
  // 简阿梨, who reads from the back.
  2003: { wears: 'jacket', robe: 'sandal', trim: 'paper', accent: 'ink', weave: 'plain', hair: 'sticks', fringe: 'swept',
    tresses: 'plait', holds: 'block', shape: 'oval', eyes: 'gentle', mood: 'calm', mark: 'spectacles' },
  // 纪弄影: until the lamp goes out, she is anyone.
  2004: { wears: 'coat', robe: 'gold', trim: 'ink', accent: 'cinnabar', weave: 'roundels', hair: 'falling', fringe: 'swept',
    tresses: 'fore', holds: 'puppet', shape: 'heart', eyes: 'phoenix', mood: 'smirk', mark: 'flame', nose: 'hooked' },
  // 冯牵云, who laughs where the wind blows.
  2005: { wears: 'gown', robe: 'jade', trim: 'paper', accent: 'rose', weave: 'clouds', hair: 'loops', fringe: 'parted',
    tresses: 'long', holds: 'kite', shape: 'oval', eyes: 'round', mood: 'smile', mark: 'petals', nose: 'small' },
  // 邱野渡, on whom the river is polite.
  2006: { wears: 'rider', robe: 'indigo', trim: 'silver', accent: 'cinnabar', weave: 'waves', hair: 'wrapped', fringe: 'swept',
    tresses: 'plait', holds: 'bamboo', extras: ['hatBehind'], shape: 'square', eyes: 'almond', mood: 'calm', brows: 'thick',
    mark: 'none', tan: 0.5, nose: 'broad' },
  // 阮四弦, who sulks three days for a wrong note.
  2007: { wears: 'gown', robe: 'plum', trim: 'silver', accent: 'plum', weave: 'lozenges', hair: 'clouds', fringe: 'parted',
    tresses: 'fore', holds: 'lute', shape: 'heart', eyes: 'heavy', mood: 'pout', mark: 'moon', nose: 'small' },
  // 施茜草: ten fingers, ten colours.
  2008: { wears: 'apron', robe: 'indigo', trim: 'rose', accent: 'cinnabar', weave: 'waves', hair: 'kerchief', fringe: 'swept',
    tresses: 'fore', holds: 'thread', shape: 'round', eyes: 'almond', mood: 'laugh', mark: 'none', nose: 'broad', brows: 'soft' },
  // 梁札札, silent only at the loom.
  2009: { wears: 'jacket', robe: 'cinnabar', trim: 'gold', accent: 'jade', weave: 'blossoms', hair: 'conches',
    fringe: 'swept', tresses: 'up', holds: 'shuttle', shape: 'heart', eyes: 'phoenix', mood: 'laugh', mark: 'petals', brows: 'short', nose: 'small' },
  // 葛追花, at home wherever something blooms.
  2010: { wears: 'gown', robe: 'gold', trim: 'moss', accent: 'paper', weave: 'lozenges', hair: 'plaits', fringe: 'parted',
    tresses: 'fore', holds: 'jar', shape: 'round', eyes: 'gentle', mood: 'smile', mark: 'freckles', tan: 0.2,
    hairColour: brown, nose: 'small' },
  // 凌挂帆, twenty ships and no sedan chair.
  2011: { wears: 'coat', robe: 'paper', trim: 'indigo', accent: 'gold', weave: 'waves', hair: 'sail', fringe: 'swept',
    tresses: 'long', holds: 'compass', extras: ['cloak'], shape: 'long', eyes: 'almond', mood: 'smirk', brows: 'straight',
    mark: 'none', tan: 0.35, nose: 'hooked' },
  // 宁淬霜, whose temper went into the steel.
  2012: { wears: 'rider', robe: 'cinnabar', trim: 'ink', accent: 'sandal', weave: 'plain', hair: 'tail', fringe: 'wisps',
    tresses: 'up', holds: 'blade', extras: ['apron'], shape: 'square', eyes: 'almond', mood: 'smirk', brows: 'thick',
    mark: 'ink', tan: 0.25, nose: 'straight' },
  // 陶听瓷, who hears the glaze open.
  2013: { wears: 'coat', robe: 'paper', trim: 'jade', accent: 'jade', weave: 'lozenges', hair: 'vase', fringe: 'parted',
    tresses: 'long', holds: 'cup', shape: 'long', eyes: 'calm', mood: 'smile', mark: 'none', nose: 'small', brows: 'willow' },
  // 燕摘星: is it morning? Then good night.
  2014: { wears: 'gown', robe: 'indigo', trim: 'plum', accent: 'silver', weave: 'stars', hair: 'crescent', fringe: 'wisps',
    tresses: 'long', holds: 'starMap', shape: 'oval', eyes: 'heavy', mood: 'calm', mark: 'pearl', nose: 'small' },
  // 楚青骢, gentle with horses, frank with men.
  2015: { wears: 'rider', robe: 'moss', trim: 'sandal', accent: 'cinnabar', weave: 'plain', hair: 'braid', fringe: 'swept',
    tresses: 'up', holds: 'bridle', shape: 'lean', eyes: 'almond', mood: 'smirk', brows: 'thick', mark: 'none', tan: 0.42,
    height: 1.04, nose: 'straight' },
  // 巩卧虹, who stamps three times before she trusts the ground.
  2016: { wears: 'jacket', robe: 'silver', trim: 'silver', accent: 'jade', weave: 'waves', hair: 'arch', fringe: 'clear',
    tresses: 'up', holds: 'plumb', shape: 'square', eyes: 'round', mood: 'calm', brows: 'soft', mark: 'none', tan: 0.15, nose: 'broad' },
  // 宋惊堂: to be continued, after the tea money.
  2017: { wears: 'jacket', robe: 'paper', trim: 'cinnabar', accent: 'gold', weave: 'clouds', hair: 'ingot', fringe: 'parted',
    tresses: 'up', holds: 'clapper', shape: 'heart', eyes: 'round', mood: 'laugh', brows: 'soft', mark: 'flame', nose: 'small' },
  // 秦照晚, who leaves a lamp for you.
  2018: { wears: 'gown', robe: 'rose', trim: 'gold', accent: 'cinnabar', weave: 'blossoms', hair: 'side', fringe: 'parted',
    tresses: 'fore', holds: 'lantern', shape: 'round', eyes: 'gentle', mood: 'smile', mark: 'petals', nose: 'small' },
  // 黎落子: nine stones ahead, no taking back.
  2019: { wears: 'coat', robe: 'ink', trim: 'paper', accent: 'jade', weave: 'roundels', hair: 'stones', fringe: 'clear',
    tresses: 'up', holds: 'stones', shape: 'lean', eyes: 'keen', mood: 'calm', mark: 'pearl', nose: 'straight' },
  // 郁沉水, who smells a lie across three streets.
  2020: { wears: 'gown', robe: 'plum', trim: 'rose', accent: 'plum', weave: 'clouds', hair: 'spiral', fringe: 'swept',
    tresses: 'long', holds: 'censer', shape: 'heart', eyes: 'heavy', mood: 'smirk', mark: 'moon', nose: 'hooked' },
  // 向寻幽: the empire in her hand, and lost in her own lane.
  2021: { wears: 'jacket', robe: 'paper', trim: 'moss', accent: 'indigo', weave: 'waves', hair: 'rings', fringe: 'swept',
    tresses: 'plait', holds: 'map', extras: ['bundle'], shape: 'oval', eyes: 'gentle', mood: 'smile', mark: 'mole', nose: 'broad', tan: 0.25 },
  // 姚踏歌, who cures bad posture.
  2022: { wears: 'dancer', robe: 'jade', trim: 'rose', accent: 'rose', weave: 'blossoms', hair: 'lotus', fringe: 'parted',
    tresses: 'up', holds: 'none', arms: ['hip', 'wide'], shape: 'long', eyes: 'phoenix', mood: 'smirk', mark: 'petals',
    height: 1.03, nose: 'straight' },
  // 安石榴, whose laugh arrives before the camels.
  2023: { wears: 'oasis', robe: 'cinnabar', trim: 'gold', accent: 'cinnabar', hair: 'veil', fringe: 'parted', tresses: 'long',
    holds: 'goblet', shape: 'oval', eyes: 'round', iris: ramps.jade.dark, mood: 'laugh', brows: 'soft', mark: 'pearl',
    tan: 0.45, hairColour: brown, nose: 'hooked' },
  // 崔一诺, whose word is silver.
  2024: { wears: 'palace', robe: 'ink', trim: 'cinnabar', accent: 'gold', weave: 'coins', hair: 'phoenix', fringe: 'parted',
    tresses: 'up', holds: 'seal', shape: 'long', eyes: 'phoenix', mood: 'smirk', mark: 'flame', brows: 'sword', nose: 'straight' },
  // 舒待归, who remembers who has not written.
  2025: { wears: 'jacket', robe: 'moss', trim: 'sandal', accent: 'paper', weave: 'bamboo', hair: 'low', fringe: 'parted',
    tresses: 'plait', holds: 'letter', shape: 'oval', eyes: 'gentle', mood: 'smile', mark: 'none', brows: 'worried', nose: 'small' },
  // 唐火树: what? Louder!
  2026: { wears: 'rider', robe: 'cinnabar', trim: 'gold', accent: 'gold', weave: 'stars', hair: 'burst', fringe: 'swept',
    tresses: 'fore', holds: 'sparkler', shape: 'oval', eyes: 'round', mood: 'laugh', mark: 'freckles', nose: 'small', brows: 'thick' },
  // 池点睛, who paints the eyes last.
  2027: { wears: 'coat', robe: 'ink', trim: 'silver', accent: 'ink', weave: 'bamboo', hair: 'brushes', fringe: 'wisps',
    tresses: 'long', holds: 'brush', shape: 'oval', eyes: 'keen', mood: 'smile', mark: 'pearl', nose: 'small' },
};

/** The second picture of the evening scene: the work is done, the good gown is on. */
// prettier-ignore
export const eveningLooks: Readonly<Record<number, WifeLook>> = {
  2000: { wears: 'gown', holds: 'tea' },
  2001: { wears: 'stole', robe: 'jade', trim: 'silver', holds: 'flower', tresses: 'long', mood: 'smile' },
  2002: { wears: 'gown', holds: 'roundFan', stout: false },
  2003: { wears: 'layers', robe: 'rose', trim: 'sandal', accent: 'rose', holds: 'letter', mark: 'petals', mood: 'smile' },
  2004: { wears: 'gown', robe: 'plum', trim: 'gold', accent: 'plum', holds: 'lantern' },
  2005: { wears: 'dancer', holds: 'sleeves' },
  2006: { wears: 'stole', robe: 'indigo', trim: 'jade', accent: 'jade', extras: [], holds: 'flute' },
  2007: { wears: 'palace', robe: 'plum', trim: 'silver', accent: 'silver', pose: 'sit', holds: 'cat', mood: 'smile' },
  2008: { wears: 'layers', robe: 'indigo', trim: 'rose', accent: 'rose', holds: 'roundFan' },
  2009: { wears: 'palace', robe: 'cinnabar', trim: 'gold', accent: 'jade', holds: 'roundFan' },
  2010: { wears: 'coat', robe: 'rose', trim: 'gold', accent: 'rose', holds: 'basket' },
  2011: { wears: 'palace', robe: 'indigo', trim: 'gold', accent: 'silver', extras: [], holds: 'goblet' },
  2012: { wears: 'stole', robe: 'cinnabar', trim: 'ink', accent: 'gold', extras: [], holds: 'flower', mark: 'flame',
    mood: 'smile' },
  2013: { wears: 'gown', robe: 'jade', trim: 'silver', accent: 'jade', pose: 'sit', holds: 'tea' },
  2014: { wears: 'coat', robe: 'indigo', trim: 'silver', accent: 'plum', holds: 'lantern', mood: 'smile' },
  2015: { wears: 'cape', robe: 'paper', trim: 'moss', accent: 'rose', holds: 'none', arms: ['fold', 'fold'] },
  2016: { wears: 'stole', robe: 'silver', trim: 'jade', accent: 'jade', tresses: 'long', holds: 'foldingFan',
    mood: 'smile' },
  2017: { wears: 'palace', robe: 'cinnabar', trim: 'paper', accent: 'gold', pose: 'sit', holds: 'foldingFan' },
  2018: { wears: 'coat', robe: 'cinnabar', trim: 'rose', accent: 'gold', holds: 'noodles' },
  2019: { wears: 'gown', robe: 'ink', trim: 'jade', accent: 'jade', pose: 'sit', holds: 'stones', mood: 'smile' },
  2020: { wears: 'palace', robe: 'rose', trim: 'plum', accent: 'plum', holds: 'roundFan' },
  2021: { wears: 'layers', robe: 'paper', trim: 'moss', accent: 'moss', extras: [], holds: 'flower' },
  2022: { wears: 'dancer', holds: 'sleeves' },
  2023: { wears: 'dancer', robe: 'cinnabar', trim: 'gold', accent: 'gold', holds: 'sleeves' },
  2025: { wears: 'stole', robe: 'moss', trim: 'rose', accent: 'rose', pose: 'sit', holds: 'letter' },
  2026: { wears: 'layers', robe: 'cinnabar', trim: 'gold', accent: 'gold', mark: 'petals', holds: 'lantern' },
  2027: { wears: 'stole', robe: 'silver', trim: 'ink', accent: 'silver', holds: 'flower' },
};
