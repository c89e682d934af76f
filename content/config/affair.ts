import type { ItemName } from './items/all.ts';
import { numbered } from './numbered.ts';

/** A case that the secretary lays on the desk. */
interface Affair {
  desc: string;
  /** The self-serving answer: brings goods. */
  bad_option: string;
  /** The upright answer: brings merit. */
  good_option: string;
}

/** What the two answers bring; the goods grow with the rank. */
export interface AffairPay {
  merit: number;
  bribe: { item: ItemName; count: number };
}

type Case = readonly [desc: string, bad: string, good: string, merit: number];

const silver: readonly Case[] = [
  [
    '城东首富家的鹦鹉当街高喊“老爷偷税”，首富告邻居教唆，抬来一箱银子，求大人判鹦鹉诬告。',
    '鹦鹉查无实据，银子留下作保',
    '鸟都知道的事，去查他的账',
    50,
  ],
  [
    '修桥款拨下四年，不见桥。主事禀报：桥早已修好，昨夜被贼整座偷走，愿赔银一半了事。',
    '桥都有人偷，可见是好桥，赔银收下',
    '请他从那座桥上走回家去',
    60,
  ],
  [
    '兄弟二人争父亲留下的一坛银子，从家里争到公堂，坛子碎了，银子滚得满堂都是。',
    '银子进了公堂，便是公堂的',
    '各捡一枚递给对方，递完再分',
    70,
  ],
];

const grain: readonly Case[] = [
  [
    '粮商说仓里八百石米全喂了老鼠，求免今年的粮。师爷去看过，仓里只有一只老鼠，还很瘦。',
    '老鼠可怜，粮商也可怜，谢礼照收',
    '把老鼠和粮商一起过秤',
    50,
  ],
  [
    '灾年施粥，管事说粥太稠，百姓喝急了怕噎着，不如多兑些水，省下的米正好送进大人后院。',
    '想得周到，米从后门进',
    '插筷不倒才许开锅，你先喝三天',
    60,
  ],
  [
    '两村争一条水渠，都说自己在上游。再争三天，秧苗便只够喂鸡了。两村各送来一车新米。',
    '米都收下，让他们再争三天',
    '单日东村双日西村，米退回去煮饭',
    70,
  ],
];

const soldiers: readonly Case[] = [
  [
    '军册上三百人，点名到了四十，校尉说其余都回家割麦了，时值腊月。他愿拨一队亲兵赔罪。',
    '农时要紧，亲兵留下听用',
    '谁吃的空饷，谁去把空名补上',
    50,
  ],
  [
    '逃兵回营自首，说营里伙食太差，出去当了三个月土匪，土匪伙食更差，还带回一伙土匪来投军。',
    '人我收下，军册就不必写了',
    '先撤伙夫，再罚他们修三个月城墙',
    60,
  ],
  [
    '老卒替儿子应征，儿子替父亲应征，父子俩在衙门口争了一早上，谁也不肯回家。',
    '一片忠心，两个都收',
    '留下儿子，老的领一石米回家',
    70,
  ],
];

const trials: readonly Case[] = [
  [
    '库官受审，说官银是自己长腿走进他家后院的，还抬来一箱银子作证，愿请大人保管一半证据。',
    '证据确凿，本官保管一半',
    '银子有腿，官帽也有，让它走吧',
    60,
  ],
  [
    '税吏向行人收“鞋底钱”，说走路磨坏了朝廷的石板。昨夜有人从大人门缝塞进一张银票。',
    '石板确是朝廷的，银票却无主',
    '罚他赤脚走遍官道，挨户退钱',
    70,
  ],
  [
    '受审的是大人的同窗。他跪在堂下低声说：当年赶考，大人饿倒路边，是我分了半个馒头。',
    '馒头情深，状纸撕了，谢礼入账',
    '馒头还你一笼，案子照审',
    80,
  ],
];

const groups: readonly (readonly [cases: readonly Case[], item: ItemName, count: number])[] = [
  [silver, '银两', 500],
  [grain, '粮草', 500],
  [soldiers, '士兵', 300],
  [trials, '银两', 800],
];

const rows = groups.flatMap(([cases, item, count]) =>
  cases.map(([desc, bad_option, good_option, merit]) => ({
    text: { desc, bad_option, good_option } satisfies Affair,
    pay: { merit, bribe: { item, count } } satisfies AffairPay,
  })),
);

/** Cases 1 to 3 are about silver, 4 to 6 about grain, 7 to 9 about soldiers, and 10 to 12 about officials on trial. */
export const affair = numbered(rows.map((row) => row.text));
export const affairPay = numbered(rows.map((row) => row.pay));
