import { scaleMode, stage } from '../kit/index.ts';
import { notice } from '../mvc/index.ts';

export const ApplicationConstants = {
  /** The stage has a new size, so every page must arrange itself again. */
  SET_SIZE: notice('set_size'),
} as const;

/** The stage as it is now, and the size that layouts are drawn for. */
export const GameSize = {
  get width(): number {
    return stage.width;
  },
  get height(): number {
    return stage.height;
  },
  width_design: 1080,
  height_design: 1920,
  /** The height of the stage divided by the design's. */
  get stretch(): number {
    return stage.height / this.height_design;
  },
  /** Whether the stage is lower than the design. Some pages then arrange their parts more closely. */
  get isShort(): boolean {
    return stage.height < this.height_design;
  },
} as const;

/** Whether the window is as tall as the screens of the tallest phones. */
export const isAllRoundScreen = (): boolean => scaleMode() === 'noScale';

export const Color = {
  gold: '#fca51d',
  yellow: '#ffdc39',
  blue: '#1398e5',
  red: '#ff2300',
  white: '#f0e9de',
  green: '#24ff00',
  greenBlack: '#009933',
  grey: '#767676',
  orange: '#d2841e',
  pink: '#ffc0cb',
  brown: '#351e15',
} as const;

/** Signs before numbers. */
export const Mark = { multiply: '×', plus: '+', sub: '-' } as const;

export const AttrType = {
  all: 'all',
  balance: 'balance',
  force: 'force',
  intelligence: 'intelligence',
  politics: 'politics',
  charm: 'charm',
} as const;
export type AttrType = (typeof AttrType)[keyof typeof AttrType];
/** The names of the four attributes. */
export const attributes = { force: '武力', intelligence: '智力', politics: '政治', charm: '魅力' } as const;
/** The same, with the name for heroes whose attributes are all equal. */
export const attributeNames: Readonly<Record<string, string>> = { ...attributes, [AttrType.balance]: '均衡' };

export const AssetType = { business: 'business', agriculture: 'agriculture', military: 'military', grain: 'grain' } as const;
export type AssetType = (typeof AssetType)[keyof typeof AssetType];

/** The items that code names; all others are known by the item table alone. */
export const PropId = {
  gold: 19900,
  coin: 19901,
  soldier: 19902,
  grain: 19903,
  /** Merit. */
  zj: 19904,
  /** Activity points of the daily tasks, under two names. */
  hyd: 19905,
  hdjf: 19905,
  /** Experience of books and skills, favour and charm of wives, as rewards. */
  sjjy: 19912,
  jnjy: 19913,
  hyqmd: 19910,
  hymlz: 19911,
  /** Unlock a hero and a wife. */
  drj: 19914,
  sgwe: 19915,
  /** Notes of silver, soldiers and grain. */
  yp: 10000,
  bf: 10001,
  lp: 10123,
  /** Challenge letter. */
  tzs: 10004,
  /** Skill experience, from the pack to the imperial treasure. */
  jnjyb: 10008,
  jnjys: 10010,
  tjjnsj: 10359,
  yyjnzc: 10361,
  /** Book experience, likewise. */
  sjjyb: 10306,
  sjjys: 10309,
  tjsjsj: 10358,
  yysjzc: 10360,
  /** Pill, fruit and powder for attributes. */
  sxw: 10100,
  sxg: 10114,
  sxs: 10118,
  mls: 10122,
  yytjqp: 10350,
  tjdq: 10357,
  /** Stamina, vigour and energy pills. */
  tld: 10115,
  hld: 10116,
  jld: 10117,
  /** Orders: envoy, battle, affairs, levy. */
  csl: 10200,
  czl: 10201,
  zwl: 10202,
  zsl: 10203,
  /** Banquet invitation. */
  yhqj: 10210,
  /** Book scrolls of the four attributes. */
  wljz: 10302,
  zljz: 10303,
  zzjz: 10304,
  mljz: 10305,
  /** Presents for wives: agate and jade heart, wooden and gold hairpin. */
  mnx: 10400,
  fcx: 10402,
  mz: 10401,
  jz: 10403,
  /** Rename card. */
  gmk: 10622,
  /** Banquet gift, arrest warrant, rat. */
  yhhl: 10648,
  zbl: 10658,
  ls: 10715,
  /** Sachets of favour and charm. */
  qmxn: 10659,
  mlxn: 10660,
  /** Medals from the seventh grade to the first; their ids are not in order. */
  jfxz7p: 10685,
  jfxz6p: 10686,
  jfxz5p: 10687,
  jfxz4p: 10688,
  jfxz3p: 10694,
  jfxz2p: 10690,
  jfxz1p: 10693,
  /** Mooncakes. */
  wryb: 10857,
  bpyb: 10858,
  npyb: 10859,
  /** The four characters of a festival. */
  huan: 10860,
  du: 10861,
  guo: 10862,
  qing: 10863,
} as const;

/** What an item icon shows: an item, a hero, nothing, or the wife or hero whose attribute it is. */
export const PropType = { prop: 0, guest: 1, null: 2, wife_attr: 3, guest_attr: 4 } as const;
export type PropType = (typeof PropType)[keyof typeof PropType];

export const HeroID = {
  /** When this hero has joined, the tutorial introduces the wives. */
  WifeGuideHero: 1005,
} as const;
export const GuestIDConstant = { drj: 1019 } as const;
export const GirlIDConstant = {
  /** First wife of the opening and the tutorial. */
  se: 2018,
  sgwe: 2025,
} as const;

export const LotteryActivityId = { zhongqiu: 1, guoqing: 2 } as const;
