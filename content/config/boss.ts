import { chapterBosses, type BossPicture } from './chapterBosses.ts';

export const bosses: Readonly<Record<number, { name: string }>> = Object.fromEntries(
  chapterBosses.map(({ id, name }) => [id, { name }]),
);

/** For whoever paints the nine figures that the bosses share: age, build, temper; clothes and colours; what is held. */
export const bossLooks: Readonly<Record<BossPicture, string>> = {
  7: 'mountain chief, 40, huge, full black beard, roaring; tiger skin over a cinnabar vest, bare arms; great axe',
  8: 'greedy official, 50, round belly, sweating, small eyes; plum official robe, cap askew; arms full of silver ingots',
  9: 'lady of the greenwood, 32, half a smile, loose hair; cinnabar coat, black boots; twin sabres',
  10: 'strange monk, 55, bald, wild eyebrows, staring; sandal robe, iron beads as big as fists; iron staff',
  11: 'river pirate, 35, tanned, gold tooth, headscarf; indigo vest, bare arms with fish-scale bands; trident',
  12: 'schemer, 42, thin, pointed moustache, cold smile; silver-white scholar robe; feather fan and a white game piece',
  13: 'rebel general, 45, grim, scarred; complete ink-dark armour with a torn cinnabar cloak; spear',
  14: 'chief of the steppe, 48, weathered, braided beard; fur cap and sandal fur coat over gold scales; curved sabre',
  15: 'great minister, 68, dignified, long white beard, unreadable eyes; purple court robe, jade belt; ivory tablet',
};
