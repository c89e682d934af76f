import { expectRows, range, type Report } from './report.ts';
import { table } from './tables.ts';

export function checkHome(report: Report): void {
  const affairs = table('zhs/config/affair.json');
  if (affairs) {
    const file = 'zhs/config/affair.json';
    expectRows(report, file, affairs, range(1, 12));
    for (const [id, row] of Object.entries(affairs)) {
      for (const field of ['desc', 'bad_option', 'good_option'] as const) {
        if (/^\d+[.、]/.test(row[field])) report(file, `${id}.${field}`, 'is numbered by the page itself');
      }
    }
  }
  const tasks = table('zhs/config/mainTask.json');
  if (tasks) {
    const file = 'zhs/config/mainTask.json';
    expectRows(report, file, tasks, range(1, 415));
    const given = {
      1: ['养精蓄锐', '经营商产次数达3次'],
      4: ['提拔康来', '门客康来等级达10级'],
      415: ['势不可挡', '势力达到2000000'],
    };
    for (const [id, [title, desc]] of Object.entries(given)) {
      if (tasks[id]?.title !== title || tasks[id]?.desc !== desc) report(file, id, `must be ${title}: ${desc}`);
    }
  }
  const duties = table('zhs/config/dailyTask.json');
  if (duties) {
    const file = 'zhs/config/dailyTask.json';
    expectRows(report, file, duties, range(1, 22));
    for (const [id, { title }] of Object.entries(duties)) {
      if (title.length !== 4) report(file, `${id}.title`, 'must have four signs: the badge shows two and two');
    }
  }
  const achievements = table('zhs/config/achievement.json');
  if (achievements) expectRows(report, 'zhs/config/achievement.json', achievements, range(1, 23));

  const places = table('zhs/config/trade_place.json');
  if (places) {
    const file = 'zhs/config/trade_place.json';
    if (places.length !== 180) report(file, 'length', `must be 180, is ${places.length}`);
    for (const [at, name] of [
      [0, '朝鲜'],
      [1, '菲律宾'],
      [9, '日本'],
      [179, '美国'],
    ] as const) {
      if (places[at]?.name !== name) report(file, at, `must be ${name}`);
    }
  }
  const bosses = table('zhs/config/unionCopy.json');
  if (bosses) expectRows(report, 'zhs/config/unionCopy.json', bosses, range(1, 10));
  const works = table('zhs/config/unionDailyConstruction.json');
  if (works) {
    const file = 'zhs/config/unionDailyConstruction.json';
    expectRows(report, file, works, range(1, 5));
    const items = table('zhs/config/item.json');
    for (const [id, { cost_item_id }] of Object.entries(works)) {
      if (items && !items[cost_item_id]) report(file, `${id}.cost_item_id`, `there is no item ${cost_item_id}`);
    }
  }

  const activities = table('zhs/config/activity.json');
  if (activities) {
    const file = 'zhs/config/activity.json';
    const ids = {
      charge: range(1, 3),
      rank: [...range(1, 4), ...range(6, 10)],
      union_rank: range(1, 4),
      time: range(1, 27),
      store: ['2', '5', '7', '9'],
    };
    expectRows(report, file, activities, Object.keys(ids));
    for (const [type, wanted] of Object.entries(ids)) {
      const rows = activities[type] ?? {};
      expectRows((_, id, reason) => report(file, `${type} ${id}`, reason), file, rows, wanted);
      for (const [id, { desc, event }] of Object.entries(rows)) {
        if (type.endsWith('rank') && desc.split('%').length !== 2)
          report(file, `${type} ${id}.desc`, 'must hold one "%" for the last rank');
        if (type === 'time' && event.startsWith('限时')) report(file, `${type} ${id}.event`, 'the page writes 限时 itself');
      }
    }
  }
}
