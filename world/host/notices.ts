/** What the service announces after the login, the latest first. */
export const notices: readonly {
  readonly tag: string;
  readonly title: string;
  readonly content: string;
  readonly img_id?: number;
}[] = [
  {
    tag: '入朝',
    title: '丹墀大开，诸位大人请入朝',
    content:
      '各位大人：\n\n丹墀的大门天天开着。俸禄照发，政务照批，鹦鹉照旧告状。\n\n初到任上，不妨先去管家处盘一盘账，再找师爷批一批公文。吃饱了才有力气升官。',
  },
  {
    tag: '福利',
    title: '礼包码已贴在城门口',
    content: '出府后，在左下角的设置中兑换“DANCHI666”，可领新官礼包一份。每位大人限领一次，多说好话也没有用。',
  },
  {
    tag: '灯市',
    title: '灯市夜夜开张，烟花随到随放',
    content:
      '灯市街夜夜开张。猜灯谜、看皮影、吃酥饼，走累了河边有船。\n\n放烟花请站远些。唐东家耳朵不好，喊“快跑”的时候，请真的跑。',
    img_id: 1,
  },
  {
    tag: '工部',
    title: '丹墀第七十二级有些松动',
    content: '工匠已在赶修。途经此处的大人请扶好帽子，帽子比人先下去的，本部概不认领。',
  },
];
