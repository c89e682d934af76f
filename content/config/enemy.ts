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
