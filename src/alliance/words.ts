import { Code, type Union } from '../../content/proto/messages.ts';
import { formatAmount } from '../app/format.ts';
import { caption, inBrackets } from '../app/text.ts';

export const COOLING_DOWN = '退盟未超过24小时，暂时无法申请加入';

/** Why an alliance's name was refused. */
export const nameRefusals = {
  [Code.NAME_TOO_LONG]: '联盟名称过长',
  [Code.NAME_EXISTED]: '联盟名称已存在',
  [Code.NAME_ILLEGAL]: '包含敏感词',
} as const;

export const powerText = ({ power }: Union): string => formatAmount(power);
export const headcount = ({ memberNum, levelData }: Union): string => `${memberNum ?? 0}/${levelData?.memberNumLimit ?? 0}`;
export const progress = ({ exp, levelData }: Union): string => `${exp ?? 0}/${levelData?.upgradeNeedExp ?? 0}`;
export const nameAndLevel = ({ info, levelData }: Union): string =>
  `${info?.name ?? ''}${inBrackets(caption('等级', levelData?.level ?? 0))}`;
