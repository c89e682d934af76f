/** A soldiers' leader. The same six turn up wherever the player marches, and remember every defeat. */
export interface Enemy {
  name: string;
  /** Said at the start of a fight, seen for little more than a second. */
  dialogs: readonly [string, string];
}

export const enemies: Readonly<Record<number, Enemy>> = {
  1: { name: '阿毛', dialogs: ['打劫！……啊，是您啊。', '我换了山头，您也换？'] },
  2: { name: '胡大刀', dialogs: ['刀大，您多担待！', '上回不算，这回磨了刀！'] },
  3: { name: '水蚤子', dialogs: ['岸上？岸上我也行！', '哗啦！先声夺人！'] },
  4: { name: '丁校尉', dialogs: ['奉命行事，打完收工！', '列队！……人呢？'] },
  5: { name: '沙狐', dialogs: ['追得上我，算你赢！', '风往哪吹，我往哪抢！'] },
  6: { name: '大墩子', dialogs: ['俺……俺忘词了。', '别打脸，俺娘认不出！'] },
};

/** For whoever paints them: age, build, temper; clothes and colours; what is held. Their soldiers wear the same colours. */
export const enemyLooks: Readonly<Record<number, string>> = {
  1: 'ragged highwayman, 24, scrawny, embarrassed grin, messy hair; moss rags, patched scarf; rusty short sword',
  2: 'swaggerer, 38, pot-bellied, fierce moustache, nervous eyes; cinnabar vest, bandage on his head; far too big a broadsword',
  3: 'water thief, 30, wet, wiry, squinting; indigo breeches, straw cape, reed behind his ear; boat hook',
  4: 'deserted officer, 42, stiff, weary; ink armour with missing plates, crooked helmet; command flag',
  5: 'desert rider, 33, sly, wind-burnt, narrow eyes; sandal cloak, fox-fur cap; curved sabre',
  6: 'strongman, 27, enormous, childlike face, topknot; bare chest under a sandal vest, wide belt; wooden club',
};
