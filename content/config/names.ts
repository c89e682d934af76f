/** Parts of the random names for new players and for children. */
export const surnames = Array.from(
  '赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许何吕施张孔曹严华金魏陶姜戚谢邹喻柏水窦章云苏潘葛奚范彭郎鲁韦昌马苗凤花方俞任袁柳',
);
export const maleNames =
  '长亭 怀安 惜墨 景行 有年 大壮 守拙 得闲 得财 慕青 千顷 万山 听松 有容 无恙 承平 伯言 满仓 叔宁 常乐 添喜 不愁 听潮 抱朴 卧云 醉石 铁牛 来福 青山 逢春 半夏 扶摇 问渠 不言 北辰 南星 一舟 小满 立冬 大寒'.split(
    ' ',
  );
export const femaleNames =
  '婉清 采薇 如愿 知秋 半夏 映雪 听雨 青黛 红豆 锦书 疏影 暗香 小满 谷雨 白露 霜降 明月 流萤 惊鸿 照水 拂晓 晚晴 素心 若竹 芷兰 云裳 玉笙 巧儿 阿萝 团圆 梨花 杏儿 桃夭 佩兰 含章 令嘉 静姝 飞絮 踏青 忆南'.split(
    ' ',
  );
