/*
 * Builds the catalogue of hero and speaker pictures, mapping file names to rows of width, height
 * and a drawing function. Looks keyed by id pass through `rows`, which has `standing` and `half`
 * turn each into a full and a half picture. The `scroll` and `absent` drawings are added by hand
 * beside them. `folders` then gathers everything under one directory.
 */
import { figure, groundShadow, layers } from '../../kit/figure/figure.ts';
import { hat } from '../../kit/figure/hats.ts';
import { piece } from '../../kit/figure/line.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import { mountains } from '../../kit/scene/land.ts';
import { gilt } from '../../kit/surfaces.ts';
import { box, clip, dot, group, line, linear, move, path, radial } from '../../kit/svg.ts';
import { heroLooks, speakerLooks, type Look } from './heroLooks.ts';
import { half, standing } from './frames.ts';

const { sandal, silver, indigo, gold } = ramps;

/** Shows when no hero is left to fight: a robe on its stand, a hat, and a cup of tea. */
function absent(): string {
  const { legs, body } = layers({
    role: 'official',
    seed: 'absent',
    headless: true,
    robe: 'indigo',
    trim: 'ink',
    holds: 'none',
    arms: ['hang', 'hang'],
  });
  const noHair = { colour: '', lock: () => '', strand: () => '' };
  const cap = hat('gauze', { tone: noHair, skin: sandal.mid, jewel: ramps.jade, metal: gold });
  // The seat's top edge and the foot of the cup share y 510, so moving one means moving the other.
  const stool =
    piece('M116 510H214L208 526H122ZM126 526H140L134 612H122ZM190 526H204L208 612H196Z', sandal, 80, 2.4) +
    path('M146 480H184Q182 506 170 510H160Q148 506 146 480Z', linear(['#ffffff', silver.mid], 30), {
      stroke: indigo.dark,
      'stroke-width': 2,
    }) +
    line('M156 470Q150 456 160 446T156 424M172 470Q178 454 168 444T174 418', '#ffffff', 4, { opacity: 0.7 });
  // The inner shift and the scale put drawing point (0, 610), the ground line, at (300, 1022), the
  // middle of the 600 wide picture. Later arguments paint over earlier ones: the stand comes
  // before the robe that hides it, and the stool comes last.
  return group(
    'translate(300 1022) scale(1.16) translate(0 -610)',
    groundShadow(610, 190),
    piece('M-7 -6H7V80H-7ZM-40 600H40L52 616H-52Z', sandal, 0, 2.2),
    dot(0, -12, 13, linear([sandal.light, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 2 }),
    group('translate(10 44) rotate(17) scale(1.2)', cap.back ?? '', cap.front),
    legs,
    body,
    stool,
  );
}

/** The four talents of the capital as tall silk scrolls. */
function scroll(id: number, look: Look, ramp: RampName): Row {
  const { light, mid, dark, deep } = ramps[ramp];
  const silk = mix(light, '#fff6df', 0.5);
  // The figure is placed at y 1136, below the 951 high picture, so the clip cuts it off, and the
  // shade from 640 down (640 + 311 = 951) darkens its lower part. The border is added outside the
  // clip, which would otherwise cut away the outer half of its strokes. The 4 wide gilt line over
  // the 7 wide dark one leaves a 1.5 rim on both sides.
  return [
    260,
    951,
    () =>
      clip(
        box(4, 4, 252, 943, 14, '#000'),
        box(0, 0, 260, 951, 0, linear([silk, mix(light, '#f0dfb6', 0.3), mix(mid, dark, 0.4)])),
        dot(
          130,
          300,
          210,
          radial([
            [0, '#fffbe8', 0.95],
            [1, '#fffbe8', 0],
          ]),
        ),
        move(
          0,
          800,
          mountains({ seed: `scroll ${id}`, width: 260, height: 300, colour: mix(mid, '#8aa5a0', 0.4), mist: silk, peaks: 3 }),
        ),
        figure({ seed: id, ...look }, 128, 1136, 1.34),
        box(
          0,
          640,
          260,
          311,
          0,
          linear([
            [0, deep, 0],
            [1, deep, 0.9],
          ]),
        ),
      ) +
      line('M14 4H246Q256 4 256 14V937Q256 947 246 947H14Q4 947 4 937V14Q4 4 14 4Z', ramps.gold.deep, 7) +
      line('M14 4H246Q256 4 256 14V937Q256 947 246 947H14Q4 947 4 937V14Q4 4 14 4Z', gilt(70), 4),
  ];
}

/**
 * Where both tables hold the same id, the entry from `speakerLooks` wins.
 */
const speakers = { ...heroLooks, ...speakerLooks };
/**
 * The id serves as both file name and seed: 1001 with `gd_full` gives `gd_full_1001.png`, drawn
 * with seed '1001'. A seed inside the look would replace it, since the look is spread last.
 */
const rows = (looks: Readonly<Record<number, Look>>, name: string, row: (who: Look & { seed: string }) => Row) =>
  Object.fromEntries(Object.entries(looks).map(([id, look]) => [`${name}_${id}.png`, row({ seed: id, ...look })]));

export const heroes = folders({
  'def/assets/people/hero': {
    'gd_full_0.png': [600, 1040, absent],
    ...rows(speakers, 'gd_full', standing),
    ...rows(speakers, 'gd_half', half),
    'story_guest_1001.png': scroll(1001, heroLooks[1001]!, 'indigo'),
    'story_guest_1002.png': scroll(1002, heroLooks[1002]!, 'paper'),
    'story_guest_1003.png': scroll(1003, heroLooks[1003]!, 'cinnabar'),
    'story_guest_1004.png': scroll(1004, heroLooks[1004]!, 'jade'),
  },
});
