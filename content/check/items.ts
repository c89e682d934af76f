import { expectRows, range, type Report } from './report.ts';
import { table } from './tables.ts';

/** Items that code names by their id, by the `usage` that they must have. */
const named: Readonly<Record<number, readonly (number | string)[]>> = {
  // prettier-ignore
  0: [
    19900, 19901, 19902, 19903, 19904, 19905, 19910, 19911, 19912, 19913, 19914, 19915, 10004, 10115, 10116, 10117, 10200, 10201,
    10202, 10203, 10204, 10207, 10210, 10302, 10303, 10304, 10305, 10400, 10401, 10402, 10403, 10500, 10501, 10502, 10503, 10648,
    10658, 10715,
  ],
  // prettier-ignore
  1: [
    10000, 10001, 10123, 10010, 10309, 10622, 10659, 10660, 10685, 10686, 10687, 10688, 10694, 10690, 10693, 10857, 10858, 10859,
    10860, 10861, 10862, 10863,
  ],
  // prettier-ignore
  2: [
    10008, 10359, 10361, 10306, 10358, 10360, ...range(10100, 10114), ...range(10118, 10122), ...range(10350, 10357),
  ],
};

/** Items whose names also stand in texts of the client, and must be the same there. */
const names: Readonly<Record<number, string>> = {
  19900: '元宝',
  19912: '书籍经验',
  19913: '技能经验',
  10004: '挑战书',
  10116: '活力丹',
  10200: '出使令',
  10201: '出战令',
  10202: '政务令',
  10203: '征收令',
  10204: '强盟令',
  10207: '高级强盟令',
  10210: '宴会请柬',
  10302: '武力强化卷轴',
  10303: '智力强化卷轴',
  10304: '政治强化卷轴',
  10305: '魅力强化卷轴',
  10500: '家宴食材',
  10501: '家宴佐料',
  10502: '官宴食材',
  10503: '官宴佐料',
  10622: '改名卡',
  10648: '宴会贺礼',
  10658: '追捕令',
  10715: '老鼠',
};
const tomes = Array.from('一二三四五六七八九', (star) => `${star}星书籍宝典`);

const vipColumns = [
  'charge',
  'birth_probability',
  'visit_limit',
  'random_happy_limit',
  'free_change_of_luck_times',
  'train_children_energy_limit',
  'jump_level_career_level',
  'miracle_times',
];
const ranks = Array.from('九八七六五四三二一')
  .flatMap((grade) => [`从${grade}品`, `正${grade}品`])
  .slice(0, 18);
const miracles = [
  ['十倍商产', 10],
  ['学而不倦', 3],
  ['连升三级', 3],
  ['天资聪慧', 2],
  ['天赐元宝', 100],
  ['红颜赐福', 7],
] as const;
const ruleLines = {
  门客培养: 4,
  子嗣: 3,
  红颜知己: 5,
  姻缘祠: 1,
  寻访: 2,
  衙门: 5,
  讨伐: 2,
  通商: 2,
  翰林院: 5,
  累计充值: 3,
  累天充值: 3,
};

export function checkItems(report: Report): void {
  const file = 'zhs/config/item.json';
  const items = table(file);
  if (!items) return;
  for (const [id, { usage }] of Object.entries(items)) {
    if (![0, 1, 2, 3].includes(usage)) report(file, `${id}.usage`, `is ${usage}`);
    if (usage === 2 && !named[2]!.map(String).includes(id))
      report(file, `${id}.usage`, 'is 2, but no screen shows what it does to a hero');
  }
  for (const [usage, ids] of Object.entries(named)) {
    for (const id of ids) {
      const item = items[id];
      if (!item) report(file, id, 'is missing, and code asks for it');
      else if (item.usage !== Number(usage)) report(file, `${id}.usage`, `must be ${usage}: the answer to its use goes by it`);
    }
  }
  for (const [id, name] of Object.entries(names)) {
    if (items[id] && items[id].name !== name) report(file, `${id}.name`, `must be ${name}, as texts of the client say`);
  }
  const all = new Set(Object.values(items).map((item) => item.name));
  for (const name of [...tomes, '翰林令牌', '黄马褂'])
    if (!all.has(name)) report(file, name, 'is missing, and texts of the client name it');
}

export function checkRanks(report: Report): void {
  const items = table('zhs/config/item.json');
  const titles = table('zhs/config/title.json');
  if (titles) {
    const file = 'zhs/config/title.json';
    expectRows(report, file, titles, range(1, 20));
    const robes = new Set<number>();
    for (const [key, { id, item_id, in_palace }] of Object.entries(titles)) {
      if (String(id) !== key) report(file, `${key}.id`, 'must equal its key');
      if (items && items[item_id]?.usage !== 3) report(file, `${key}.item_id`, `${item_id} is no outfit`);
      if (robes.has(item_id)) report(file, `${key}.item_id`, `${item_id} grants another title already`);
      robes.add(item_id);
      if (in_palace !== (id <= 10 || id === 17 || id === 19)) report(file, `${key}.in_palace`, 'the palace has other titles');
    }
  }

  const levels = table('zhs/config/level.json');
  if (levels) {
    const file = 'zhs/config/level.json';
    expectRows(report, file, levels, range(1, 18));
    ranks.forEach((title, i) => {
      if (levels[i + 1]?.title !== title) report(file, `${i + 1}.title`, `must be ${title}`);
    });
  }

  const vip = table('def/config/vip.json');
  if (vip) {
    const file = 'def/config/vip.json';
    expectRows(report, file, vip, range(1, 11));
    for (const [level, row] of Object.entries(vip)) {
      if (Object.keys(row).join() !== vipColumns.join())
        report(file, level, `must have the columns ${vipColumns.join(', ')} in this order`);
    }
    const skips = Object.keys(vip).find((level) => vip[level]!['jump_level_career_level']! > 0);
    if (skips !== '3') report(file, 'jump_level_career_level', `fights may be skipped from level 3 on, not ${skips}`);
  }

  const wonders = table('zhs/config/miracle.json');
  if (wonders) {
    const file = 'zhs/config/miracle.json';
    expectRows(report, file, wonders, range(1, 6));
    miracles.forEach(([name, param], i) => {
      const wonder = wonders[i + 1];
      if (wonder?.name !== name || wonder.param !== param) report(file, i + 1, `must be ${name} with param ${param}`);
    });
  }

  const rules = table('zhs/config/rule_config.json');
  if (rules) {
    const file = 'zhs/config/rule_config.json';
    expectRows(report, file, rules, Object.keys(ruleLines));
    for (const [name, count] of Object.entries(ruleLines)) {
      const lines = rules[name]?.message ?? [];
      if (rules[name] && lines.length !== count) report(file, name, `must have ${count} lines, has ${lines.length}`);
      lines.forEach((line, i) => {
        const places = name === '翰林院' ? ([1, 4][i] ?? 0) : 0;
        const found = line.match(/\*%/g)?.length ?? 0;
        if (found !== places || line.match(/\*/g)?.length !== (places || undefined))
          report(file, `${name} line ${i + 1}`, `must hold "*%" ${places} times`);
        if (/^\d+[.、]/.test(line)) report(file, `${name} line ${i + 1}`, 'is numbered by the dialog itself');
      });
    }
  }
}
