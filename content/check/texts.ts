import type { Report } from './report.ts';
import { sourceTexts } from './source.ts';
import { table, type StoryPage } from './tables.ts';

const file = 'zhs/config/text_config.json';

/** Names that look like text keys: parameters of requests, and a file that nothing reads. */
const noKeys = new Set(['qv_start_story', 'qv_lang', 'qv_pay_type', 'qv_channel', 'qv_']);
/** The text of this key has one more value than the key: the score. */
const oneMore = '故意在宴会中放_any_捣乱，宴会分数';
/** Keys that stand for a longer text, though nothing in them says so. */
const beginnings = ['即日起，您每天将获得', '次日清晨AAA', '老爷，今日之后奴家'];

const isKey = (text: string) =>
  text.startsWith('qv_') ? !noKeys.has(text) : text.includes('_any_') && !/^(_any_(data_.*)?)$/.test(text) && !text.includes('*');

export function checkTexts(report: Report): void {
  const texts = table(file);
  if (!texts) return;
  for (const [text, source] of sourceTexts) {
    if (isKey(text) && !texts[text]) report(file, text, `has no entry, and ${source} shows it`);
  }
  for (const key of beginnings) if (!texts[key]) report(file, key, 'has no entry, and the key alone is only a beginning');
  if (texts['：']?.text !== ': ') report(file, '：', 'must give ": "');
  if (texts['¥']?.text !== 'USD ') report(file, '¥', 'must give "USD "');

  for (const [key, { text }] of Object.entries(texts)) {
    const inKey = key.split('_any_').length - 1;
    if (!Array.isArray(text)) {
      if (inKey) report(file, key, 'has a place, so its text must be a list');
      continue;
    }
    const parts = text as readonly (string | { readonly text?: string })[];
    const isPieces = typeof parts[0] === 'object';
    if (parts.some((part) => (typeof part === 'object') !== isPieces)) report(file, key, 'mixes texts and pieces');
    const values = parts.flatMap((part) => (typeof part === 'object' ? Object.values(part).map(String) : part));
    const places = values.filter((value) => value.includes('_any_'));
    for (const place of places) if (!/^_any_(data_\d+)?$/.test(place)) report(file, key, `"${place}" must be a place alone`);
    const fields = new Set(places.map((place) => Number(/\d+$/.exec(place)?.[0] ?? 0)));
    if (fields.has(0) ? fields.size > 1 : [...fields].some((n) => n > fields.size))
      report(file, key, 'must number its places from 1 on');
    if (!key.startsWith('qv_') && places.length !== inKey + Number(key === oneMore))
      report(file, key, `has ${inKey} places, its text ${places.length}`);
  }
}

/** Checks lines that appear one character after another. The client looks up each beginning of a line, so none may be another key. */
export function checkTyped(report: Report, storyFile: string, pages: readonly StoryPage[]): void {
  const texts = table(file) ?? {};
  for (const line of pages.flatMap((page) =>
    page.sections.flatMap(({ type, pieces }) => (type === 'font' ? (pieces ?? []) : [])),
  )) {
    for (let end = 1; end <= line.length; end++) {
      if (texts[line.slice(0, end)]?.text) report(storyFile, line, `begins with the text key "${line.slice(0, end)}"`);
    }
  }
}
