export type Attribute = 'force' | 'intelligence' | 'politics' | 'charm';

/** A book that heroes study. Each level gives as much aptitude in its attribute as it has stars. */
export interface Book {
  id: number;
  name: string;
  attribute: Attribute;
  star: number;
}

const shelves = [
  ['force', 1, 100, ['强身术', '马步桩', '石锁功', '扁担诀', '扑跌法', '赶路经', '追鸡步']],
  ['force', 2, 107, ['短棍九式', '弹弓谱', '绊马索', '摔跤要略', '夜巡录', '柴刀谱', '铁掌谱']],
  ['force', 3, 114, ['连环腿', '梅桩步', '飞石谱', '双锏诀', '守城记', '水战图']],
  ['force', 4, 120, ['破阵枪', '百斤弓', '骑射志', '斩浪刀', '补甲法']],
  ['force', 5, 125, ['虎帐令', '惊雷斧', '横江槊', '夜袭篇']],
  ['force', 6, 129, ['断岳剑', '万骑图', '长风戟']],
  ['force', 7, 132, ['镇关诀', '裂云弓', '孤城守']],
  ['force', 8, 136, ['龙骧阵', '定海枪', '雪夜行军图']],
  ['force', 9, 139, ['不战书', '太平剑']],
  ['intelligence', 1, 200, ['尔雅', '九九歌', '识字谱', '猜谜集']],
  ['intelligence', 2, 204, ['棋枰拾零', '星图册', '度量考', '锁钥图']],
  ['intelligence', 3, 208, ['辨伪录', '水利算', '草木状', '密札法']],
  ['intelligence', 4, 212, ['机巧图', '断案录', '山川志']],
  ['intelligence', 5, 215, ['观天仪', '连弩式', '纵横说']],
  ['intelligence', 6, 218, ['九州图', '推演术']],
  ['intelligence', 7, 220, ['璇玑谱', '无字书']],
  ['intelligence', 8, 222, ['天工卷', '万象历']],
  ['intelligence', 9, 224, ['先手篇']],
  ['politics', 1, 300, ['户籍册', '丈田法', '公文式', '仓廪账', '乡约']],
  ['politics', 2, 305, ['赋役考', '驿传例', '盐课录', '河工图', '赈济方']],
  ['politics', 3, 310, ['刑名要', '漕运志', '考成法', '市舶例']],
  ['politics', 4, 314, ['平粜策', '屯田书', '谏草集']],
  ['politics', 5, 317, ['治郡十年', '安边疏', '均输议']],
  ['politics', 6, 320, ['清吏典', '开仓令']],
  ['politics', 7, 322, ['经国录', '万民伞']],
  ['politics', 8, 324, ['丹墀对策', '天下计']],
  ['politics', 9, 326, ['社稷书', '无讼篇']],
  ['charm', 1, 400, ['笑颜谱', '茶话集', '踏青词', '拜客帖', '新妆录']],
  ['charm', 2, 405, ['折扇经', '香事记', '市井谣', '酒令集', '花信风']],
  ['charm', 3, 410, ['琴心谱', '画眉帖', '小食单', '灯谜册', '游船记']],
  ['charm', 4, 415, ['云裳曲', '名士录', '烟雨图', '百花笺']],
  ['charm', 5, 419, ['劝和书', '临江赋', '解语篇']],
  ['charm', 6, 422, ['倾城曲', '雅集图', '春风帖']],
  ['charm', 7, 425, ['千金诺', '明月调', '故人书']],
  ['charm', 8, 428, ['万家灯', '知音操']],
  ['charm', 9, 430, ['归心赋', '一笑录']],
] as const satisfies readonly (readonly [Attribute, star: number, firstID: number, names: readonly string[]])[];

export type BookName = (typeof shelves)[number][3][number];

export const books = Object.fromEntries(
  shelves.flatMap(([attribute, star, first, names]) =>
    names.map((name, index): [BookName, Book] => [name, { id: first + index, name, attribute, star }]),
  ),
) as Readonly<Record<BookName, Book>>;

export const bookConfig: Readonly<Record<number, { name: string }>> = Object.fromEntries(
  Object.values(books).map(({ id, name }) => [id, { name }]),
);
