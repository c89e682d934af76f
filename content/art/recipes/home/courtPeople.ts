import { layers, type Layers, type Traits } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { group, move, n } from '../../kit/svg.ts';
import { heroLooks, speakerLooks } from '../people/heroLooks.ts';
import { wifeLooks } from '../people/wifeLooks.ts';

/** Who stands in the court of the mansion, and how large: the further back, the smaller. */
const household: Readonly<Record<string, readonly [look: Traits, scale: number]>> = {
  guanjia: [{ seed: 1000, ...heroLooks[1000]! }, 0.845],
  shiye: [{ seed: 10002, ...speakerLooks[10002]! }, 0.45],
  hongyan: [{ seed: 2018, role: 'wife', ...wifeLooks[2018]! }, 0.58],
  zisi: [
    {
      seed: 'court',
      role: 'child',
      robe: 'cinnabar',
      trim: 'gold',
      mop: 'buns',
      holds: 'pinwheel',
      eyes: 'round',
      mood: 'laugh',
    },
    0.52,
  ],
  meipo: [{ seed: 10003, ...speakerLooks[10003]! }, 0.516],
};

/**
 * The parts of a figure that move by themselves: left, top, width and height as shares of the whole figure. They are as small as
 * possible, because browsers move small pictures with less work.
 */
const [all, head, eyes] = [
  [0, 0, 1, 1],
  [0.28, 0, 0.44, 0.56],
  [0.38, 0.14, 0.24, 0.14],
] as const;

function person(name: string, look: Traits, scale: number): (readonly [string, Row])[] {
  const [width, height] = [500 * scale, (look.role === 'child' ? 480 : 790) * scale];
  const part = ([x, y, w, h]: readonly [number, number, number, number], traits: Traits, pick: (all: Layers) => string): Row => [
    Math.round(width * w),
    Math.round(height * h),
    () => {
      const parts = layers(traits);
      const whole = group(
        `translate(${n(width / 2)} ${n(height)}) scale(${scale}) translate(0 ${-parts.floor - 6})`,
        pick(parts),
      );
      return move(-width * x, -height * y, whole);
    },
  ];
  return [
    [`${name}.png`, part(all, look, ({ cloak, hairBack, legs, body, held }) => cloak + hairBack + legs + body + held)],
    [`${name}_head.png`, part(head, look, (parts) => parts.head)],
    [`${name}_blink.png`, part(eyes, { ...look, eyes: 'laughing' }, (parts) => parts.head)],
  ];
}

export const courtPeople = folders({
  'def/assets/home/people': Object.fromEntries(
    Object.entries(household).flatMap(([name, [look, scale]]) => person(name, look, scale)),
  ),
});
