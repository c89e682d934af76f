/** A figure of the stories and campaign scenes who is neither hero, wife nor boss. */
export interface Figure {
  name: string;
}

export const figures: Readonly<Record<number, Figure>> = {
  1: { name: '壮汉' },
  2: { name: '大汉' },
  5: { name: '里正' },
  6: { name: '货郎' },
  10: { name: '驿卒' },
  16: { name: '村妇' },
  17: { name: '捕快' },
  18: { name: '杨万礼' },
  19: { name: '秦老灯' },
  21: { name: '掌柜' },
  22: { name: '斥候' },
  23: { name: '老僧' },
};
