import { expectRows, range, type Report } from './report.ts';
import { table } from './tables.ts';

/** How each of these wives must be won. All others are won on visits. */
const won: Readonly<Record<string, readonly [type: string, value: number | string]>> = {
  2000: ['power', '1000000'],
  2001: ['power', '500000'],
  2011: ['power', '200000'],
  2012: ['power', '50000'],
  2018: ['level', 2],
  2019: ['vip', 4],
  2020: ['vip', 2],
  2022: ['vip', 6],
  2023: ['vip', 8],
  2024: ['vip', 10],
  2027: ['vip', 9],
  2025: ['code', 0],
};

export function checkPeople(report: Report): void {
  const heroes = table('zhs/config/hero.json');
  if (heroes) {
    const file = 'zhs/config/hero.json';
    expectRows(report, file, heroes, ['0', ...range(1000, 1048)]);
    for (const [id, { name, dialogs, yamen_dialogs }] of Object.entries(heroes)) {
      const lines = id === '0' ? [8] : [4, 5];
      if (!lines.includes(yamen_dialogs.length)) report(file, `${id}.yamen_dialogs`, `must have ${lines.join(' or ')} lines`);
      if (id === '0' ? name || dialogs : !name) report(file, id, 'only hero 0 has no name, and nothing but yamen_dialogs');
      if (id !== '0' && dialogs?.length !== 2 && id !== '1000') report(file, `${id}.dialogs`, 'must be the offer and the answer');
    }
    if (heroes['1000'] && heroes['1000'].name !== '康来') report(file, '1000.name', 'must be 康来, as the tutorial says');
  }

  const statuses = table('zhs/config/heroStatus.json');
  if (statuses) {
    const file = 'zhs/config/heroStatus.json';
    expectRows(report, file, statuses, range(0, 6));
    for (const [id, { hero_max_level, book_max_level }] of Object.entries(statuses)) {
      if (hero_max_level !== 100 + 50 * Number(id) || book_max_level !== hero_max_level - 50)
        report(file, id, `must end at level ${100 + 50 * Number(id)}, its books 50 before`);
    }
  }
  const books = table('zhs/config/book.json');
  if (books) {
    const file = 'zhs/config/book.json';
    expectRows(report, file, books, [
      ...range(100, 140).filter((id) => id !== '135'),
      ...range(200, 224),
      ...range(300, 327),
      ...range(400, 431),
    ]);
    if (books['100']?.name !== '强身术' || books['200']?.name !== '尔雅') report(file, '100 and 200', 'must be 强身术 and 尔雅');
  }
  const halos = table('zhs/config/halo.json');
  if (halos) expectRows(report, 'zhs/config/halo.json', halos, range(1, 6));
  const groups = table('zhs/config/hero_group.json');
  if (groups) expectRows(report, 'zhs/config/hero_group.json', groups, range(1, 3));

  const wives = table('zhs/config/girl.json');
  if (wives) {
    const file = 'zhs/config/girl.json';
    expectRows(report, file, wives, range(2000, 2027));
    for (const [id, wife] of Object.entries(wives)) {
      if (heroes && (!heroes[wife.hero_id] || wife.hero_id === 0))
        report(file, `${id}.hero_id`, `there is no hero ${wife.hero_id}`);
      if (Object.keys(wife.skills).length !== 6) report(file, `${id}.skills`, 'must be six');
      if (wife.dialogs.length < 1 || wife.dialogs.length > 3) report(file, `${id}.dialogs`, 'must be one to three');
      if ('id' in wife) report(file, `${id}.id`, 'is written by the client itself');
      const [type, value] = won[id] ?? ['visit', 0];
      if (wife.unlock.type !== type || wife.unlock.value !== value)
        report(file, `${id}.unlock`, `must be ${type} with the ${typeof value} ${value}`);
    }
  }

  const places = table('zhs/config/place.json');
  if (places) {
    const file = 'zhs/config/place.json';
    expectRows(report, file, places, range(1, 12));
    const people = Object.entries(places).flatMap(([place, { npcs }]) =>
      Object.entries(npcs).map(([id, { girl_id }]) => ({ place, id, girl: girl_id })),
    );
    const once = (ids: readonly string[], wanted: readonly string[], what: string) => {
      if (ids.toSorted((a, b) => Number(a) - Number(b)).join() !== wanted.join())
        report(file, 'npcs', `must hold each ${what} once`);
    };
    once(
      people.map(({ id }) => id),
      range(1, 43),
      'person from 1 to 43',
    );
    once(
      people.flatMap(({ girl }) => (girl ? [String(girl)] : [])),
      range(2000, 2027),
      'wife',
    );
    const at = (place: string) => people.filter((person) => person.place === place);
    if (!at('1').some(({ id, girl }) => id === '2' && girl === 2017)) report(file, '1.npcs.2', 'must be wife 2017');
    if (
      at('2')
        .map(({ id }) => id)
        .join() !== '3,4,5' ||
      at('2').filter(({ girl }) => girl).length !== 2
    )
      report(file, '2.npcs', 'must be persons 3, 4 and 5, two of them wives');
    if (!at('9').some(({ girl }) => girl === 2018)) report(file, '9.npcs', 'must hold wife 2018');
    if (people.some(({ id, girl }) => id === '31' && girl))
      report(file, 'npcs.31', 'must be no wife: a figure of the stories wears this face');
  }
}
