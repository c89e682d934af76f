import type { Attribute } from '../../../content/config/book.ts';
import type { Deed } from '../../../content/config/deeds.ts';
import { miracles } from '../../../content/config/miracle.ts';
import { income } from '../../../content/config/pace.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { changeTries, nextTry, triesNow } from '../../tries.ts';
import { career, rankRecord } from './career.ts';
import { attributes } from '../heroes/heroes.ts';
import { strikes } from '../items/miracles.ts';
import { count, pay, receive, type Resource, resources } from '../items/purse.ts';

interface Kind {
  readonly attribute: Attribute;
  readonly income: Resource;
  /** The resource that is spent, in the same amount as the income. */
  readonly cost?: Resource;
  readonly limit: 'businessLimit' | 'agricultureLimit' | 'militaryLimit';
}

const kinds = {
  business: { attribute: 'intelligence', income: 'coin', limit: 'businessLimit' },
  agriculture: { attribute: 'politics', income: 'grain', limit: 'agricultureLimit' },
  military: { attribute: 'charm', income: 'soldier', cost: 'grain', limit: 'militaryLimit' },
} as const satisfies Partial<Record<Deed, Kind>>;
type Name = keyof typeof kinds;
const names = Object.keys(kinds) as Name[];

const EVERY = 300;
const TENFOLD = 1;
const ONE_KEY_RANK = 10;

const runs = kept('assets', (player: Player) => {
  const { businessLimit, agricultureLimit, militaryLimit } = rankRecord(1);
  const started = (left: number) => ({ left, since: player.now });
  return { business: started(businessLimit), agriculture: started(agricultureLimit), military: started(militaryLimit) };
});

const paceOf = (player: Player, name: Name) => ({ limit: rankRecord(career(player).rank)[kinds[name].limit], every: EVERY });
const runsLeft = (player: Player, name: Name) => triesNow(runs(player)[name], paceOf(player, name), player.now);
const incomeOf = (player: Player, name: Name, house = attributes(player)): number =>
  income(career(player).rank, house[kinds[name].attribute]);

/** Gives more runs of an asset, by its number in the messages. */
export function addRuns(player: Player, id: number, times: number): void {
  const name = names[id - 1] ?? refuse(Code.INVALID_ASSET_TYPE);
  changeTries(runs(player)[name], paceOf(player, name), player.now, times);
}

function handle(player: Player, name: Name, times: number) {
  const { income, cost }: Kind = kinds[name];
  const each = incomeOf(player, name);
  let tenfold = 0;
  if (cost) pay(player, { id: resources[cost], count: each * times });
  if (name === 'business') for (let run = 0; run < times; run++) tenfold += Number(strikes(player, TENFOLD));
  const gain = each * (times + tenfold * (miracles[TENFOLD]!.param - 1));
  changeTries(runs(player)[name], paceOf(player, name), player.now, -times);
  receive(player, { id: resources[income], count: gain });
  did(player, name, times);
  return { Resource: income, Count: gain / times, Times: times, MiracleTimes: tenfold };
}

export const assetsFeature: Feature = {
  records: {
    assetData: (player) => {
      const house = attributes(player);
      const assets = names.map((name, index) => {
        const { attribute, income, cost }: Kind = kinds[name];
        const pace = paceOf(player, name);
        const tries = runsLeft(player, name);
        const incomeValue = incomeOf(player, name, house);
        return {
          id: index + 1,
          type: name,
          relatedAttr: attribute,
          incomeType: income,
          incomeValue,
          consumeType: cost ?? '',
          consumeValue: cost ? incomeValue : 0,
          handleLimit: pace.limit,
          handleRemain: tries.left,
          recoverTime: nextTry(tries, pace),
        };
      });
      return { assets, oneKeyNeedCareerLevel: ONE_KEY_RANK };
    },
  },
  requests: {
    [Action.HANDLE_ASSET]: (player, { type }) => {
      const name = names.find((each) => each === type) ?? refuse(Code.INVALID_ASSET_TYPE);
      if (runsLeft(player, name).left < 1) refuse(Code.ASSET_NO_REMAIN);
      return handle(player, name, 1);
    },
    [Action.ONE_KEY_HANDLE_ASSET]: (player) => {
      if (career(player).rank < ONE_KEY_RANK) refuse(Code.LEVEL_NO_ENOUGH);
      const ready = names.filter((name) => runsLeft(player, name).left > 0);
      if (!ready.length) refuse(Code.ASSET_NO_REMAIN);
      const results = ready.flatMap((name) => {
        const { cost }: Kind = kinds[name];
        const affordable = cost ? Math.floor(count(player, resources[cost]) / incomeOf(player, name)) : Infinity;
        const times = Math.min(runsLeft(player, name).left, affordable);
        return times ? [handle(player, name, times)] : [];
      });
      return results.length ? results : refuse(Code.GRAIN_NO_ENOUGH);
    },
  },
};
