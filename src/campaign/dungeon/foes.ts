import { Dungeon, type MongolianArmy, type RankUser } from '../../../content/proto/messages.ts';
import { tables } from '../../app/tables.ts';
import { type Piece, qvConcatText } from '../../app/text.ts';

export const green = '#00ff45';
/** Font sizes of the line about the stage, and of the reports. */
const [lineSize, reportSize] = [30, 28];

export const kingName = (): string => tables.copyConfig.warlord.name;
export const kingFigure = 'gd_full_1043_png';

/** The king's lines. They are tried in this order; the number is the chance that a line is taken when its turn comes. */
const kingQuotes = [
  ['无定白骨一望收，黄沙大漠征人愁', 0.25],
  ['斧钺钩叉相搏命', 0.5],
  ['一步蹑云轻逐月', 0.75],
  ['灵玉心石俱相焚', 1],
] as const;

const camps = [
  { lastWave: 3, figure: 'gd_enemy_1_png', speech: '野旷沙岸净，天高秋月明！' },
  { lastWave: 6, figure: 'gd_enemy_1_png', speech: '逆则应杀，狂何所徙！' },
  { lastWave: 9, figure: 'gd_enemy_2_png', speech: '手挥五弦，目送归鸿！' },
  { lastWave: 12, figure: 'gd_enemy_3_png', speech: '给我一壶酒，天下任风流！' },
  { lastWave: 16, figure: 'gd_enemy_4_png', speech: '来不可遏，去不可止！' },
  { lastWave: 20, figure: 'gd_enemy_4_png', speech: '根深则末盛，下乐则上安！' },
] as const;

export const campOf = (wave: number) => camps.find(({ lastWave }) => wave <= lastWave);

/** The enemy whom the player faces. For fields that are missing the page keeps what it shows. */
interface Foe {
  readonly isKing: boolean;
  readonly hp: number;
  readonly hpMax: number;
  readonly wave?: number;
  readonly title?: string;
  readonly figure?: string;
  readonly speech?: string;
}

export function foeOf({ warlord, mongolianArmy: army }: Partial<Dungeon> = {}): Foe {
  if (warlord) {
    const [speech] = kingQuotes.find(([, chance]) => Math.random() < chance)!;
    return { isKing: true, hp: warlord.hp ?? 0, hpMax: warlord.hpMax || 1, title: kingName(), figure: kingFigure, speech };
  }
  if (!army || army.isOver) return { isKing: false, hp: 0, hpMax: 1 };
  const [wave, { mongo }] = [army.batch ?? 1, tables.copyConfig];
  const title = qvConcatText('第_any_波', wave) + ((mongo[wave] ?? mongo[10])?.name ?? '');
  return { isKing: false, hp: army.hp ?? 0, hpMax: army.hpMax || 1, wave, title, ...campOf(wave) };
}

// The line about the stage

export function arrivalLine(stage: Dungeon.ID): Piece[] {
  const name = stage === Dungeon.ID.WARLORD ? kingName() : tables.copyConfig.mongo.name;
  return [{ text: qvConcatText('_any_已抵达战场', name), color: green, size: lineSize }];
}

export function countDownLine(next: Dungeon.ID | null, time: string): Piece[] {
  const words = { [Dungeon.ID.WARLORD]: ['预计围剿时间'], [Dungeon.ID.MONGOLIAN_ARMY]: ['预计来袭时间'], 0: ['预计', '时间'] };
  const text = [...words[next ?? 0], '：'].map((key) => qvConcatText(key)).join('');
  return [
    { text, size: lineSize },
    { text: time, color: green },
  ];
}

export const endLine = (win: boolean | null, killerName: string | null): Piece[] =>
  win
    ? [
        { text: qvConcatText('击杀者') + qvConcatText('：'), size: lineSize },
        { text: killerName ?? '', color: '#ff0000' },
      ]
    : [{ text: qvConcatText('_any_已逃跑', kingName()), size: lineSize }];

// The reports of what other players have done

export interface Report {
  readonly name: string;
  readonly titleID: number;
  readonly deed: readonly Piece[];
}

const damageReport = ({ info, score }: RankUser): Report => ({
  name: info?.name ?? '',
  titleID: info?.titleID ?? 0,
  deed: [{ text: qvConcatText('对_any_造成了_any_点伤害', { data_1: kingName(), data_2: score ?? 0 }), size: reportSize }],
});

const waveReport = ({ userName, titleID, batch, itemID }: MongolianArmy.Report): Report => ({
  name: userName ?? '',
  titleID: titleID ?? 0,
  deed: [
    {
      text: qvConcatText('击败了第_any_波_any_获得了', { data_1: batch ?? 0, data_2: tables.copyConfig.mongo.name }),
      size: reportSize,
    },
    { text: tables.itemConfig[itemID ?? 0]?.name ?? '', color: green },
  ],
});

export const reportsOf = ({ warlord, mongolianArmy }: Partial<Dungeon> = {}): Report[] =>
  (warlord ? warlord.damageRank?.users.map(damageReport) : mongolianArmy?.recentReports.map(waveReport)) ?? [];
