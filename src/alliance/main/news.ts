import { type Union, UnionNews, OpenUnionDungeon } from '../../../content/proto/messages.ts';
import { tables } from '../../app/tables.ts';
import { type Piece, qvConcatText } from '../../app/text.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { UnionProxy } from '../UnionProxy.ts';

const { CREATE, JOIN, EXIT, SET_JOB, RANDOM_JOIN, EXILE, CONSTRUCT, OPEN_DUNGEON, KILL_BOSS, TRANSFER } = UnionNews.Type;

const blank = '\u00a0';
const t = qvConcatText;
const white = (...words: readonly string[]): Piece => ({ text: words.join(blank), color: '#ffffff' });
const green = (text: string | null | undefined): Piece => ({ text: text ?? '', color: '#24ff00' });
const jobName = (job: Union.Job | null | undefined): string => retrieveProxy(UnionProxy).getJobStr(job) ?? '';

const descriptions: Readonly<Record<UnionNews.Type, (news: UnionNews) => Piece[]>> = {
  [CREATE]: () => [white(t('创建了联盟'))],
  [JOIN]: () => [white(t('加入了联盟'))],
  [EXIT]: () => [white(t('退出了联盟'))],
  [SET_JOB]: ({ setJob }) => [
    white(t('被'), jobName(setJob?.performerJob), ''),
    green(setJob?.performer),
    white('', t('任命为'), jobName(setJob?.job)),
  ],
  [RANDOM_JOIN]: ({ randomJoin }) => [white(t(randomJoin?.allow ? '开启了自由加入！' : '关闭了自由加入！'))],
  [EXILE]: ({ exile }) => [white(t('把大人'), ''), green(exile?.target), white('', t('逐出了联盟'))],
  [CONSTRUCT]: ({ construct }) => {
    const built = tables.unionDailyConstructionConfig[construct?.id ?? 0];
    if (!built) return [];
    const { union_exp, union_wealth, contribution } = built.effect;
    const told = { data_1: built.title, data_2: union_exp, data_3: union_wealth, data_4: contribution };
    return [white(t('进行了_any_，获得 联盟经验+_any_、联盟财富+_any_个人贡献+_any_', told))];
  },
  [OPEN_DUNGEON]: ({ openDungeon: opened }) => {
    const price = `${opened?.value ?? 0}${t(opened?.type === OpenUnionDungeon.Type.GOLD ? '元宝' : '联盟财富')}`;
    const boss = t('_any_级副本', opened?.dungeonID);
    return [green(`${t('花费')} ${price} ${t('开启了')}${boss},${t('各位大人快快前往抵御BOSS！')}`)];
  },
  [KILL_BOSS]: ({ killBoss }) => {
    const reward = `${tables.itemConfig[killBoss?.reward?.id ?? 0]?.name ?? ''}+${killBoss?.reward?.count ?? 0}`;
    return [green(`${t('击杀了')}${t('_any_级BOSS', killBoss?.dungeonID)},${t('奖励')} ${reward}`)];
  },
  [TRANSFER]: ({ actor, transfer }) => [
    green(t('_any_把联盟转让给_any_', { data_1: actor ?? '', data_2: transfer?.acceptor ?? '' })),
  ],
};

/** Says what the actor of a piece of news has done. The text is empty if this client doesn't know that kind of news. */
export const getNewsDesc = (news: UnionNews): Piece[] => descriptions[news.type!]?.(news) ?? [];
