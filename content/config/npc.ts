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
  17: { name: '捕头' },
  18: { name: '杨万礼' },
  19: { name: '秦老灯' },
  21: { name: '掌柜' },
  22: { name: '斥候' },
  23: { name: '老僧' },
};

/** For whoever paints them. 1 and 2 look like the sixth soldiers' leader, 18 like the townsman 31; 19 is never seen. */
export const figureLooks: Readonly<Record<number, string>> = {
  5: 'village elder, 66, bent, worried, white goatee; moss jacket, cloth cap; knotted staff',
  6: 'pedlar, 40, broad, cheerful; sandal coat; shoulder pole with two big baskets, which make him wide',
  10: 'post rider, 25, dusty, breathless; indigo tunic, cinnabar sash, message tube on his back; riding whip',
  16: 'village woman, 35, sturdy, outspoken; patched rose jacket, headscarf; washing basket',
  17: 'head constable, 38, square jaw, moustache; ink and cinnabar uniform; short staff and a chain',
  21: 'innkeeper, 50, stout, careful smile; plum silk coat, small cap; abacus under his arm',
  22: 'scout, 27, lean, eyes narrowed against the wind; moss cloak, light armour; signal flag',
  23: 'old monk, 78, very thin, kind, long white brows; sandal robe with a gold-edged shawl; prayer beads',
};
