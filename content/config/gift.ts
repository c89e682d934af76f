import { stacks, type Pack } from './items/all.ts';

/** A gift that a player gets once: a hero, a wife or items. */
export interface Gift {
  heroID?: number;
  girlID?: number;
  items: { id: number; count: number }[];
}

const gift = (items: Pack, people: Omit<Gift, 'items'> = {}): Gift => ({ ...people, items: stacks(items) });

/** The gifts by their numbers in the messages. */
export const gifts: Readonly<Record<number, Gift>> = {
  /** First recharge. */
  1: gift({ 元宝: 100, 银票: 5, 挑战书: 5, 属性丸: 1 }, { heroID: 1006 }),
  /** Second day. */
  2: gift({ 征收令: 3, 政务令: 2 }, { heroID: 1007 }),
  /** Seventh day. */
  3: gift({ 玛瑙心: 5, 木簪: 5 }, { girlID: 2025 }),
  /** Following the official account. */
  4: gift({ 元宝: 100, 粮票: 2, 体力丹: 2 }),
};

/** Given at the first login of each day. */
export const loginGift = stacks({ 红包: 1, 碎银袋: 2, 糙米袋: 2 });

/** VIP 2 to 9. */
export const vipGifts: Readonly<Record<number, Gift>> = {
  2: gift({ 元宝: 50, 银票: 2, 玛瑙心: 5 }, { girlID: 2020 }),
  3: gift({ 元宝: 100, 挑战书: 5, 技能经验包: 2 }, { heroID: 1008 }),
  4: gift({ 元宝: 200, 官银箱: 1, 翡翠心: 5 }, { girlID: 2019 }),
  5: gift({ 元宝: 300, 属性丸: 3, 中阶宝典匣: 1 }, { heroID: 1009 }),
  6: gift({ 元宝: 800, 点将鼓: 2, 金簪: 10 }, { girlID: 2022 }),
  7: gift({ 元宝: 1500, 属性果: 2, 高阶宝典匣: 1 }, { heroID: 1010 }),
  8: gift({ 元宝: 3000, 银库钥匙: 2, 亲密香囊: 3 }, { girlID: 2023 }),
  9: gift({ 元宝: 8000, 御用太极拳谱: 1, 王爵册封匣: 1 }, { heroID: 1011, girlID: 2027 }),
};

/** Codes that players type, as they are printed. The last two call a hero and a wife. */
export const redeemCodes: Readonly<Record<string, Pack>> = {
  DANCHI666: { 新官礼包: 1 },
  DANCHI888: { 登科礼包: 1, 福袋: 1 },
  QIAOQIAN: { 迁府礼包: 1 },
  MINGSHI: { 名士名帖: 1 },
  JIAREN: { 佳人信笺: 1 },
};
