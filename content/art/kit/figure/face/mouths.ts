import { mix } from '../../palette.ts';
import { clip, group, linear, n, oval, path } from '../../svg.ts';
import { brush } from '../line.ts';

export type Mood = 'calm' | 'smile' | 'laugh' | 'shout' | 'stern' | 'smirk' | 'sad' | 'pout';

/** The heights of the left and the right corner, and how far the middle of the mouth hangs down. */
const bows: Record<Exclude<Mood, 'laugh' | 'shout'>, readonly [left: number, right: number, middle: number]> = {
  calm: [-0.7, -1, 0.7],
  smile: [-3, -3.4, 1.6],
  stern: [1.8, 1.8, -0.6],
  smirk: [0.2, -4.4, 1],
  sad: [2.4, 2.4, -1.6],
  pout: [0.6, 0.6, -0.6],
};

const open = 'M-11.5 -3.4Q0 -0.4 11.5 -3.4Q9 8.6 0 8.6Q-9 8.6 -11.5 -3.4Z';
const laughing = (lips: string) =>
  path(open, '#7a1f26') +
  clip(path(open, '#000'), path('M-12 -5H12V0.6Q0 3.4 -12 0.6Z', '#fffaf2'), oval(0, 9, 7, 3.6, '#e5766c')) +
  brush('-12.8 -4.6 -5 -1.2 0 -0.6 5 -1.2 12.8 -4.6', 2.2, lips, 1, 0.4, 0.4);

const roar = 'M-10.5 6.4Q-11 -5 0 -5.4Q11 -5 10.5 6.4Q6 11.4 0 11.4Q-6 11.4 -10.5 6.4Z';
const shouting = (lips: string) =>
  path(roar, '#5e141c', { stroke: lips, 'stroke-width': 2.2, 'stroke-linejoin': 'round' }) +
  clip(path(roar, '#000'), path('M-11 -7H11V-0.6Q0 -2.6 -11 -0.6Z', '#fffaf2'), oval(0, 11, 7.4, 4.4, '#e5766c'));

/** A man's or a child's mouth is a line, a woman's has lips, with or without paint. */
export type Lips = 'bare' | 'rosy' | 'painted';

export function mouth(mood: Mood, lips: Lips, skin: string): string {
  const tint = (colour: string) => (lips === 'painted' ? colour : mix(colour, '#d98472', 0.45));
  const rim = lips === 'bare' ? '#8a3a30' : tint('#b8323a');
  if (mood === 'laugh') return laughing(rim);
  if (mood === 'shout') return shouting(rim);
  const [left, right, middle] = bows[mood];
  if (lips === 'bare')
    return (
      brush(`-11 ${left} -5 ${middle * 0.8} 0 ${middle} 5 ${middle * 0.8} 11 ${right}`, 2.8, '#8a3a30', 1, 0.25, 0.25) +
      oval(0, 6.6 + middle * 0.3, 5.6, 1.7, mix(skin, '#b4553f', 0.55), { opacity: 0.5 })
    );
  const wide = mood === 'pout' ? 7.6 : 9.6;
  const full = mood === 'pout' ? 7.4 : 6.6;
  return group(
    `translate(0 ${n(middle * 0.4)})`,
    path(
      `M${-wide} ${n(left * 0.7)}Q-4.4 -5 0 -2.6Q4.4 -5 ${wide} ${n(right * 0.7)}Q5 ${full} 0 ${full}Q-5 ${full} ${-wide} ${n(left * 0.7)}Z`,
      linear([tint('#b8323a'), tint('#e8716a')]),
    ),
    brush(`${-wide - 1.2} ${left - 0.4} -4 0.8 0 0.1 4 0.8 ${wide + 1.2} ${right - 0.4}`, 1.8, '#7a1f26', 1, 0.3, 0.3),
    oval(-1.2, 3.7, 3, 1, '#ffe0d6', { opacity: 0.8 }),
  );
}
