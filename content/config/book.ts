export type Attribute = 'force' | 'intelligence' | 'politics' | 'charm';

/** A book that heroes study. Each level gives as much aptitude in its attribute as it has stars. */
export interface Book {
  id: number;
  name: string;
  attribute: Attribute;
  star: number;
}

/** The books with their ids, by attribute and stars. Saved worlds name books by these ids, so a book must never get another one. */
const shelves = [
  ['force', 1, { 强身术: 100, 马步桩: 101, 石锁功: 102, 扁担诀: 103, 扑跌法: 104, 赶路经: 105, 追鸡步: 106 }],
  ['force', 2, { 短棍九式: 107, 弹弓谱: 108, 绊马索: 109, 摔跤要略: 110, 夜巡录: 111, 柴刀谱: 112, 铁掌谱: 113 }],
  ['force', 3, { 连环腿: 114, 梅桩步: 115, 飞石谱: 116, 双锏诀: 117, 守城记: 118, 水战图: 119 }],
  ['force', 4, { 破阵枪: 120, 百斤弓: 121, 骑射志: 122, 斩浪刀: 123, 补甲法: 124 }],
  ['force', 5, { 虎帐令: 125, 惊雷斧: 126, 横江槊: 127, 夜袭篇: 128 }],
  ['force', 6, { 断岳剑: 129, 万骑图: 130, 长风戟: 131 }],
  ['force', 7, { 镇关诀: 132, 裂云弓: 133, 孤城守: 134 }],
  ['force', 8, { 龙骧阵: 136, 定海枪: 137, 雪夜行军图: 138 }],
  ['force', 9, { 不战书: 139, 太平剑: 140 }],
  ['intelligence', 1, { 尔雅: 200, 九九歌: 201, 识字谱: 202, 猜谜集: 203 }],
  ['intelligence', 2, { 棋枰拾零: 204, 星图册: 205, 度量考: 206, 锁钥图: 207 }],
  ['intelligence', 3, { 辨伪录: 208, 水利算: 209, 草木状: 210, 密札法: 211 }],
  ['intelligence', 4, { 机巧图: 212, 断案录: 213, 山川志: 214 }],
  ['intelligence', 5, { 观天仪: 215, 连弩式: 216, 纵横说: 217 }],
  ['intelligence', 6, { 九州图: 218, 推演术: 219 }],
  ['intelligence', 7, { 璇玑谱: 220, 无字书: 221 }],
  ['intelligence', 8, { 天工卷: 222, 万象历: 223 }],
  ['intelligence', 9, { 先手篇: 224 }],
  ['politics', 1, { 户籍册: 300, 丈田法: 301, 公文式: 302, 仓廪账: 303, 乡约: 304 }],
  ['politics', 2, { 赋役考: 305, 驿传例: 306, 盐课录: 307, 河工图: 308, 赈济方: 309 }],
  ['politics', 3, { 刑名要: 310, 漕运志: 311, 考成法: 312, 市舶例: 313 }],
  ['politics', 4, { 平粜策: 314, 屯田书: 315, 谏草集: 316 }],
  ['politics', 5, { 治郡十年: 317, 安边疏: 318, 均输议: 319 }],
  ['politics', 6, { 清吏典: 320, 开仓令: 321 }],
  ['politics', 7, { 经国录: 322, 万民伞: 323 }],
  ['politics', 8, { 丹墀对策: 324, 天下计: 325 }],
  ['politics', 9, { 社稷书: 326, 无讼篇: 327 }],
  ['charm', 1, { 笑颜谱: 400, 茶话集: 401, 踏青词: 402, 拜客帖: 403, 新妆录: 404 }],
  ['charm', 2, { 折扇经: 405, 香事记: 406, 市井谣: 407, 酒令集: 408, 花信风: 409 }],
  ['charm', 3, { 琴心谱: 410, 画眉帖: 411, 小食单: 412, 灯谜册: 413, 游船记: 414 }],
  ['charm', 4, { 云裳曲: 415, 名士录: 416, 烟雨图: 417, 百花笺: 418 }],
  ['charm', 5, { 劝和书: 419, 临江赋: 420, 解语篇: 421 }],
  ['charm', 6, { 倾城曲: 422, 雅集图: 423, 春风帖: 424 }],
  ['charm', 7, { 千金诺: 425, 明月调: 426, 故人书: 427 }],
  ['charm', 8, { 万家灯: 428, 知音操: 429 }],
  ['charm', 9, { 归心赋: 430, 一笑录: 431 }],
] as const satisfies readonly (readonly [Attribute, star: number, ids: Readonly<Record<string, number>>])[];

type Titles<Shelf> = Shelf extends readonly [Attribute, number, infer Ids] ? keyof Ids : never;
export type BookName = Titles<(typeof shelves)[number]>;

export const books = Object.fromEntries(
  shelves.flatMap(([attribute, star, ids]) => Object.entries(ids).map(([name, id]) => [name, { id, name, attribute, star }])),
) as Readonly<Record<BookName, Book>>;

export const bookConfig: Readonly<Record<number, { name: string }>> = Object.fromEntries(
  Object.values(books).map(({ id, name }) => [id, { name }]),
);
