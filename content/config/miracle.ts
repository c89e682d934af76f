import { numbered } from './numbered.ts';

/** A miracle: a bit of luck that increases what another feature brings. */
export interface Miracle {
  name: string;
  desc: string;
  /** The factor or the amount that the game server applies. */
  param: number;
}

/** How likely a miracle strikes, as the texts say. */
export const miracleChance = 0.15;

export const miracles: Readonly<Record<number, Miracle>> = numbered([
  { name: '十倍商产', desc: '经营商产时15%概率触发10倍收益', param: 10 },
  { name: '学而不倦', desc: '书院学成时15%概率触发3倍经验', param: 3 },
  { name: '连升三级', desc: '升级门客时15%概率触发连升3级', param: 3 },
  { name: '天资聪慧', desc: '培养子嗣时15%概率触发2倍经验', param: 2 },
  { name: '天赐元宝', desc: '每日膜拜时15%概率额外获得100元宝', param: 100 },
  { name: '红颜赐福', desc: '传唤或宠幸时15%概率触发7倍红颜经验', param: 7 },
]);
