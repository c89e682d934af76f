import { qvConcatText } from './text.ts';

/** Each unit is 10^4 times the one before. */
const units = [
  '',
  '万',
  '亿',
  '兆',
  '京',
  '垓',
  '秭',
  '穰',
  '沟',
  '涧',
  '正',
  '载',
  '极',
  '恒河沙',
  '阿僧祇',
  '那由他',
  '不可思议',
];

/** A number as players read it: 12.35万. What isn't a number, or is below 0, shows as 0. */
export function formatDigitalFix(value: number, decimals = 0): string {
  if (!(value >= 0)) return '0';
  // Compares with powers of ten, because a logarithm isn't exact at some of the borders.
  const step = units.findIndex((_, i) => value < Number(`1e${4 * i + 4}`));
  if (step < 0) return '∞';
  return step === 0 ? value.toFixed(0) : (value / Number(`1e${4 * step}`)).toFixed(decimals) + qvConcatText(units[step]!);
}

/** A server may count in fractions. Players can't pay with the last part of a coin, and don't see it. */
export const whole = (value: number | null | undefined): number => Math.floor(value ?? 0);

/** Amounts are written in full, without fractions, as long as they fit a counter, and in units from 100,000,000 on. */
export function formatAmount(value: number | null | undefined, decimals = 2): string {
  return (value ?? 0) < 1e8 ? String(whole(value)) : formatDigitalFix(value!, decimals);
}

const two = (value: number): string => String(value).padStart(2, '0');

/** A count-down: hours, minutes and seconds. */
export function convertTime(seconds: number, atZero = '00:00:00'): string {
  if (!(seconds > 0)) return atZero;
  const whole = Math.floor(seconds);
  return [Math.floor(whole / 3600), Math.floor(whole / 60) % 60, whole % 60].map(two).join(':');
}

/** Date and time of a stamp in seconds, in the device's time zone; 2018年10月22日 or, with a separator, 2018/10/22. */
export function convertDayTime(stamp: number, separator = '', show: 'both' | 'time' | 'date' = 'both'): string {
  const at = new Date(stamp * 1000);
  const [year, month, day] = separator ? [separator, separator, ''] : ['年', '月', '日'].map((mark) => qvConcatText(mark));
  const date = `${at.getFullYear()}${year}${two(at.getMonth() + 1)}${month}${two(at.getDate())}${day}`;
  const time = [at.getHours(), at.getMinutes(), at.getSeconds()].map(two).join(':');
  return { both: `${date} ${time}`, time, date }[show];
}

/** A day and its time, as short as can be: 1月8日9:05. */
export function convertTimeObj(stamp: number): string {
  const at = new Date(stamp * 1000);
  return `${at.getMonth() + 1}${qvConcatText('月')}${at.getDate()}${qvConcatText('日')}${at.getHours()}:${two(at.getMinutes())}`;
}

/** A day: 01月08日, or 2018年01月08日. */
export function convertDay(stamp: number, withYear = false): string {
  if (withYear) return convertDayTime(stamp, '', 'date');
  const at = new Date(stamp * 1000);
  return `${two(at.getMonth() + 1)}${qvConcatText('月')}${two(at.getDate())}${qvConcatText('日')}`;
}

/** How long ago a stamp in seconds was. A server clock that runs ahead doesn't make it negative. */
export function getTimerStr(stamp: number, now = Date.now() / 1000): string {
  const ago = Math.max(0, now - stamp);
  if (ago < 3600) return `${Math.floor(ago / 60)}分钟前`;
  return ago < 86400 ? `${Math.floor(ago / 3600)}小时前` : `${Math.floor(ago / 86400)}天前`;
}
