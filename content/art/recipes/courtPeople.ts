/*
 * Cuts each figure of the household into separate pictures of legs, body, head and held object,
 * plus a second head for blinking. All pictures of one person share the same size and transform,
 * so they fit when laid over each other at the same spot.
 */
import { layers, type Layers, type Traits } from '../kit/figure/figure.ts';
import { folders, type Row } from '../kit/folder.ts';
import { group, n } from '../kit/svg.ts';
import { heroLooks, speakerLooks } from './peopleHeroLooks.ts';
import { wifeLooks } from './peopleWifeLooks.ts';

/** Who stands in the court of the mansion, and how large: the further back, the smaller. */
const household: Readonly<Record<string, readonly [look: Traits, scale: number]>> = {
  guanjia: [{ seed: 1000, ...heroLooks[1000]! }, 0.845],
  shiye: [{ seed: 10002, ...speakerLooks[10002]! }, 0.375],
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

/** What moves by itself, all in pictures of one size. */
const parts: Readonly<Record<string, (all: Layers) => string>> = {
  // The cloak and the hair at the back share this picture and are painted first, so the legs cover
  // them.
  legs: ({ cloak, hairBack, legs }) => cloak + hairBack + legs,
  body: ({ body }) => body,
  head: ({ head }) => head,
  held: ({ held }) => held,
};

function person(name: string, look: Traits, scale: number): (readonly [string, Row])[] {
  // Rounded to whole pixels: an adult at 0.58 gets 290 by 458, a child at 0.52 gets 260 by 250.
  const [width, height] = [Math.round(500 * scale), Math.round((look.role === 'child' ? 480 : 790) * scale)];
  const part = (traits: Traits, pick: (all: Layers) => string): Row => [
    width,
    height,
    () => {
      const all = layers(traits);
      // Read from right to left: the floor is lifted to 6 units above zero, then scaled, then set
      // at the middle of the lower edge. The margin scales too, so at 0.58 the feet stand about
      // 3.5 pixels above the edge.
      return group(`translate(${width / 2} ${height}) scale(${n(scale)}) translate(0 ${-all.floor - 6})`, pick(all));
    },
  ];
  // The blink is the head drawn again with other eyes and the same seed and frame, so it can
  // replace the first head without a shift.
  return [
    ...Object.entries(parts).map(([layer, pick]) => [`${name}_${layer}.png`, part(look, pick)] as const),
    [`${name}_blink.png`, part({ ...look, eyes: 'laughing' }, parts['head']!)],
  ];
}

export const courtPeople = folders({
  'def/assets/home/people': Object.fromEntries(
    Object.entries(household).flatMap(([name, [look, scale]]) => person(name, look, scale)),
  ),
});
