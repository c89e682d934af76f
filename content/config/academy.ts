import { type BookName, books } from './book.ts';
import { itemID } from './items/all.ts';

export const academyConf = {
  unlockCareerLevel: 7,
  createGroupItem: itemID('翰林令牌'),
  protectItemID: itemID('黄马褂'),
  protectTime: 7200,
  cooldownTime: 1800,
  hostExpIncr: 0.2,
  titleExpIncrs: [1, 0.5, 0.25, 0.2],
} as const;

/** Experience for each minute in a group, by the rank of its host. */
export const academyRate = (rank: number): number => 3 + rank;

/**
 * The steward's books come first, so that the first levels have an effect for every player; then those that many heroes read. New ones
 * belong at the end, because saved worlds only hold how many levels a player has bought.
 */
// prettier-ignore
const syllabus: readonly BookName[] = [
  '短棍九式', '度量考', '赋役考', '市井谣',
  '赶路经', '识字谱', '乡约', '踏青词',
  '夜巡录', '猜谜集', '公文式', '酒令集',
  '铁掌谱', '草木状', '驿传例', '小食单',
  '守城记', '辨伪录', '刑名要', '画眉帖',
  '百斤弓', '断案录', '考成法', '烟雨图',
  '虎帐令', '纵横说', '安边疏', '百花笺',
  '万骑图', '九州图', '清吏典', '春风帖',
  '孤城守', '无字书', '经国录', '明月调',
  '龙骧阵', '先手篇', '社稷书', '故人书',
];

/** The levels of the academy's great book. Each raises one book of every hero who reads it. */
export const academyBooks = syllabus.map((name, index) => ({
  id: index + 1,
  level: index + 1,
  upgradeBookID: books[name].id,
  upgradeBookType: books[name].attribute,
  needExp: 500 * (index + 1),
}));
