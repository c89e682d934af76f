/** What the service announces after the login, the latest first. */
export const notices: readonly {
  readonly tag: string;
  readonly title: string;
  readonly content: string;
  readonly img_id?: number;
}[] = [
  {
    tag: '开服',
    title: '丹墀新开，诸位大人请入朝',
    content:
      '各位大人：\n\n丹墀今日开服。俸禄照发，政务照批，鹦鹉照旧告状。\n\n初到任上，不妨先去管家处盘一盘账，再到书房批一批公文。吃饱了才有力气升官。',
  },
  {
    tag: '福利',
    title: '礼包码已贴在城门口',
    content: '在设置中兑换“DANCHI666”，可领新官礼包一份。每位大人限领一次，多说好话也没有用。',
  },
];
