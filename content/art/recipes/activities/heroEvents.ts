import { heroes } from '../../../config/hero.ts';
import { heroGroupMembers, heroGroups } from '../../../config/heroGroup.ts';
import { skin } from '../../kit/buttons.ts';
import { rays, softRays, stamped } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { lighten, mix, ramps, type RampName } from '../../kit/palette.ts';
import { plate, slab, speechBand } from '../../kit/panels.ts';
import { paving } from '../../kit/scene/ground.ts';
import { mist, mountains } from '../../kit/scene/land.ts';
import { balustrade } from '../../kit/scene/stairs.ts';
import { gala } from '../../kit/scene/gala.ts';
import { flower } from '../../kit/scene/garden.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, fade, group, line, linear, move, n, path, radial } from '../../kit/svg.ts';

const { cinnabar, gold } = ramps;

/** Each of the two events has a colour of its own. */
const tones: readonly RampName[] = ['jade', 'rose'];
const views = ['palace', 'gate'] as const;

/** The card on which a hero stands, with room for the story at the right and for the books below. */
const card = (tone: RampName): Row => [
  1020,
  880,
  () => {
    const { light, mid, dark, deep } = ramps[tone];
    const alcove = notched(30, 96, 420, 520, 26);
    return (
      slab(1020, 880, tone, 30) +
      path(alcove, radial([lighten(light, 0.5), light, mid, dark], 0.5, 0.45, 0.75)) +
      clip(
        path(alcove, '#000'),
        fade(0.5, move(-60, 30, rays(600, 20))),
        move(20, 520, mountains({ seed: tone, width: 440, height: 150, colour: mid, mist: light, peaks: 4, texture: 0.14 })),
        mist(240, 500, 620, 70, light, 0.9),
        // He stands on a terrace above the clouds.
        balustrade(-14, 530, 508, 62),
        paving(30, 526, 420, 90, tone, mix('#d9cba8', mid, 0.25), 130),
        box(
          30,
          526,
          420,
          26,
          0,
          linear([
            [0, deep, 0.4],
            [1, deep, 0],
          ]),
        ),
      ) +
      line(alcove, gold.deep, 7) +
      line(alcove, gilt(80), 4) +
      path(notched(470, 96, 520, 380, 20), deep, { opacity: 0.55 }) +
      line(notched(470, 96, 520, 380, 20), gold.dark, 2.4) +
      path(notched(20, 640, 980, 216, 20), deep, { opacity: 0.6 }) +
      line(notched(20, 640, 980, 216, 20), gold.dark, 2.4)
    );
  },
];

/** What the hero has to say, in lines that fit beside the figure. */
const story = (words: string): Row => {
  const marks = Array.from(words);
  const lines: string[] = [];
  let now = '';
  for (const mark of marks) {
    // No line begins with a sign that closes.
    if (now.length >= 12 && !'，。！？：；…”'.includes(mark)) {
      lines.push(now);
      now = '';
    }
    now += mark;
  }
  lines.push(now);
  return [
    490,
    lines.length * 56 + 24,
    () => lines.map((text, i) => letters(text, 14, 38 + i * 56, 37, { anchor: 'start', fill: '#ffefd0' })).join(''),
  ];
};

const offered = [1, 2].flatMap((group) => heroGroupMembers[group]!);

/** Curling leaves at both sides of a title; the client mirrors it for the left side. */
const tendril = (tone: RampName): Row => [
  170,
  90,
  () => {
    const { light, mid, dark } = ramps[tone];
    const vine = 'M6 48C40 20 76 22 92 44C102 60 80 72 74 56M92 44C112 20 146 20 162 40C170 56 148 64 144 50';
    return (
      line(vine, dark, 9) +
      line(vine, light, 4.6) +
      [
        [34, 30, -40],
        [62, 24, 10],
        [118, 24, -20],
        [128, 58, 130],
        [50, 60, 160],
      ]
        .map(([x, y, turn]) =>
          group(
            `translate(${x} ${y}) rotate(${turn})`,
            path('M0 0C8 -12 22 -12 30 0C22 10 8 10 0 0Z', linear([light, mid]), { stroke: dark, 'stroke-width': 2 }),
          ),
        )
        .join('') +
      flower(92, 44, 17, tone === 'rose' ? ramps.rose : ramps.gold)
    );
  },
];

/** The disc of silk before which a group stands together. */
const disc = (tone: RampName): Row => [
  860,
  860,
  () => {
    const { light, mid, dark, deep } = ramps[tone];
    return (
      dot(430, 430, 400, radial([lighten(light, 0.55), light, mid, dark], 0.5, 0.5, 0.52), { stroke: deep, 'stroke-width': 16 }) +
      dot(430, 430, 400, 'none', { stroke: gilt(60), 'stroke-width': 10 }) +
      dot(430, 430, 372, 'none', { stroke: gold.mid, 'stroke-width': 3 }) +
      Array.from({ length: 16 }, (_, i) =>
        group(
          `translate(430 430) rotate(${n(i * 22.5)}) translate(0 -386)`,
          flower(0, 0, 13, gold === ramps[tone] ? ramps.rose : ramps[tone]),
        ),
      ).join('')
    );
  },
];

const nameBoard = () => {
  const d = notched(4, 4, 62, 212, 10);
  return path(d, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep])) + line(d, gold.deep, 5) + line(d, gilt(80), 3);
};

const arrow = () => path('M4 16H34V4L60 24L34 44V32H4Z', gilt(90), { stroke: gold.deep, 'stroke-width': 2.4 });

/** With room for the price behind the word. */
const recruit: Row = [
  430,
  104,
  () =>
    skin(430, 104, 'gold') + letters('招募', 100, 49, 46, { face: 'heavy', fill: '#fff6df', edge: '#2b0f08', edgeWidth: 3.4 }),
];

const both = (make: (tone: RampName, index: number) => Readonly<Record<string, Row>>) =>
  Object.assign({}, ...tones.map(make)) as Readonly<Record<string, Row>>;

export const heroEvents = folders({
  'def/assets/home/heroActivities': {
    'bg_heroActivities_item_name.png': [70, 220, nameBoard],
    'icon_heroActivities_arrow.png': [64, 48, arrow],
    ...both((tone, i) => ({
      [`bg_heroActivities_item_content_${i + 1}.png`]: card(tone),
      [`gd_bg_heroActivities_info_ligth_${i + 1}.png`]: [
        1000,
        1000,
        () => softRays(1000, 24, lighten(ramps[tone].light, 0.3)),
        0.5,
      ],
      [`gd_bg_heroActivities_info_icon_${i + 1}.png`]: disc(tone),
      [`gd_bg_heroActivities_info_${i + 1}.png`]: [1080, 260, () => speechBand(1080, 260, tone)],
      [`gd_icon_heroActivities_huawen${i ? 'pink' : 'green'}.png`]: tendril(tone),
    })),
  },
  'zhs/assets/home/heroActivities': {
    ...both((tone, i) => ({
      [`btn_heroActivities_item_${i + 1}.png`]: recruit,
      [`bg_heroActivities_${i + 1}.jpg`]: [1080, 1920, () => gala(1080, 1920, { tone, view: views[i]!, seed: `heroes ${i}` })],
      [`icon_heroActivities_titel_${i + 1}.png`]: [
        760,
        170,
        () => gilded(heroGroups[i + 1]!.name, 380, 82, 138, { spacing: 10 }),
      ],
    })),
    ...Object.fromEntries(
      Object.entries(heroGroups).map(([id, { name }]): [string, Row] => [
        `gd_icon_heroActivities_info_title_${id}.png`,
        [560, 120, () => gilded(name, 280, 58, 96, { spacing: 8 })],
      ]),
    ),
    'icon_heroActivities_recruited.png': [217, 151, () => stamped('已招募', 217, 151)],
    'icon_heroActivities_item_info.png': [
      300,
      64,
      () => plate(300, 64, 'cinnabar') + letters('门客书籍', 150, 29, 32, { face: 'brush', fill: '#ffefbe', spacing: 2 }),
    ],
    ...Object.fromEntries(
      offered.map((id): [string, Row] => [`text_heroActivities_item_${id}.png`, story(heroes[id]!.dialogs[0] ?? '')]),
    ),
  },
});
