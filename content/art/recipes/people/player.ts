import { outfits } from '../../../config/outfits.ts';
import { neck } from '../../kit/figure/dress.ts';
import { groundShadow, layers, type Traits } from '../../kit/figure/figure.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { blur, box, group, masked, oval, radial } from '../../kit/svg.ts';
import type { Recipe } from '../../kit/workshop.ts';
import type { RampName } from '../../kit/palette.ts';
import type { Look } from './heroLooks.ts';

/**
 * The player is put together from a head and a robe, or the costume of a title. The standing figure places each of them under each
 * head by fixed offsets. All of those agree on one point, where the chin is: this far below the top of the robe of office.
 */
const chin = 30;

/** Where the top of that robe lies, by head, and how far beside the picture's middle all their collars meet. */
const collars = [
  [93, 3.5],
  [117, 2.5],
  [118, 3],
  [104, 3],
  [99, 3],
  [112, 5],
  [110, 5],
  [113, 4],
  [114, 4],
  [118, 3],
] as const;

// prettier-ignore
const heads: readonly Look[] = [
  { role: 'wife', hair: 'low', fringe: 'bangs', tresses: 'locks', accent: 'rose', jewel: 'jade', eyes: 'round', shape: 'round',
    mood: 'smile', mark: 'none' },
  { role: 'wife', hair: 'knot', fringe: 'wisps', tresses: 'locks', jewel: 'cinnabar', eyes: 'almond', shape: 'oval',
    mood: 'smile', mark: 'flame', height: 0.97 },
  { role: 'wife', hair: 'butterfly', fringe: 'parted', tresses: 'up', accent: 'rose', jewel: 'rose', eyes: 'gentle',
    shape: 'round', mood: 'smile', mark: 'petals' },
  { role: 'wife', hair: 'kerchief', fringe: 'swept', tresses: 'up', accent: 'indigo', jewel: 'jade', eyes: 'phoenix',
    shape: 'heart', mood: 'smirk', mark: 'moon', height: 0.96 },
  { role: 'wife', hair: 'plaits', fringe: 'parted', tresses: 'locks', jewel: 'cinnabar', eyes: 'calm', shape: 'long',
    mood: 'calm', mark: 'pearl' },
  { role: 'scholar', hat: 'pin', jewel: 'cinnabar', eyes: 'almond', shape: 'oval', mood: 'smile', beard: 'none',
    brows: 'thick', height: 0.96 },
  { role: 'scholar', hat: 'ribbon', jewel: 'indigo', eyes: 'gentle', shape: 'heart', mood: 'calm', beard: 'none',
    brows: 'straight', height: 0.93 },
  { role: 'scholar', hat: 'clerk', jewel: 'indigo', eyes: 'phoenix', shape: 'lean', mood: 'smirk', beard: 'thin', brows: 'soft' },
  { role: 'scholar', hat: 'headband', jewel: 'cinnabar', eyes: 'round', shape: 'round', mood: 'laugh', beard: 'none',
    brows: 'thick' },
  { role: 'scholar', hat: 'tails', jewel: 'cinnabar', eyes: 'calm', shape: 'square', mood: 'calm', beard: 'short', brows: 'thick' },
];

function head(look: Look, id: number, width = 150, above = 0, finish = (drawing: string) => drawing): Row {
  const [top, aside] = collars[id]!;
  const y = top + chin + above;
  return [
    width,
    y + 60,
    () => {
      const {
        hairBack,
        head: face,
        skin,
      } = layers({ seed: `head ${id}`, age: 0.2, tan: 0.05, turn: id % 2 ? 0.6 : -0.6, ...look });
      return group(
        `translate(${width / 2 + aside} ${y}) scale(${0.7 * (look.height ?? 1)}) translate(0 -64)`,
        finish(hairBack + neck(skin, 76) + face),
      );
    },
  ];
}

/** The angry face, from the brows to the chin. It is laid over the head and fits under every hat. */
const rage = (look: Look, id: number): Row =>
  head({ ...look, mood: 'shout', brows: 'fierce' }, id, 150, 0, (drawing) =>
    masked(
      blur(3, box(-41, -30, 82, 92, 30, '#ffffff')),
      drawing,
      oval(
        0,
        6,
        54,
        40,
        radial([
          [0, '#e0412c', 0.26],
          [1, '#e0412c', 0.06],
        ]),
      ),
    ),
  );

/** What heads wear at court, from the ninth grade to the first, and with the costume of a title. */
// prettier-ignore
const honours: readonly (readonly [hat: NonNullable<Look['hat']>, jewel: RampName, leaves: number])[] = [
  ['tails', 'silver', 1], ['gauze', 'jade', 3], ['rods', 'gold', 5], ['ridges', 'cinnabar', 9], ['coronet', 'cinnabar', 5],
];

/** The same heads in hats that need more room, which the page gives them: 26 above and 53 at each side. */
const honoured = heads.flatMap((look, id) =>
  honours.map(([hat, jewel, leaves], grade): [string, Row] => [
    `hat_${id}_${grade + 1}.png`,
    head(look.role === 'wife' ? { ...look, tiara: leaves } : { ...look, hat, jewel }, id, 256, 26),
  ]),
);
/** Portraits in narrow frames would cut the wings off. */
const framed = heads.flatMap((look, id) =>
  look.role === 'wife'
    ? []
    : (['dome', 'steps'] as const).map((hat, i): [string, Row] => [
        `hat_${id}_${i + 2}_framed.png`,
        head({ ...look, hat, jewel: honours[i + 1]![1] }, id, 256, 26),
      ]),
);

/** A figure without a head; its chin would be at (x, y). */
function dressed(look: Partial<Traits>, x: number, y: number, scale: number): string {
  const { cloak, legs, body, held, floor } = layers({
    role: 'official',
    seed: 'robe',
    headless: true,
    turn: 0,
    shape: 'oval',
    ...look,
  });
  return group(`translate(${x} ${y}) scale(${scale}) translate(0 -64)`, groundShadow(floor), cloak, legs, body, held);
}
const below = (scale: number) => Math.ceil(558 * scale);

type Grade = readonly [
  robe: RampName,
  trim: RampName,
  badge: NonNullable<Traits['badge']>,
  belt: RampName,
  extras: NonNullable<Traits['extras']>,
];

/** From the ninth grade to the first, each in a colour of its own. */
const grades: readonly Grade[] = [
  ['jade', 'paper', 'quail', 'silver', []],
  ['moss', 'paper', 'oriole', 'silver', []],
  ['silver', 'indigo', 'duck', 'silver', []],
  ['indigo', 'paper', 'egret', 'silver', []],
  ['sandal', 'cinnabar', 'silverPheasant', 'gold', ['yoke', 'jades']],
  ['ink', 'cinnabar', 'goose', 'gold', ['surf', 'yoke', 'jades']],
  ['rose', 'ink', 'peacock', 'gold', ['train', 'surf', 'yoke', 'jades']],
  ['plum', 'ink', 'pheasant', 'jade', ['train', 'surf', 'yoke', 'jades']],
  ['cinnabar', 'ink', 'crane', 'jade', ['cape', 'surf', 'yoke', 'jades']],
];
const gradeOf = (rank: number): Grade => grades[Math.floor((rank - 1) / 2)]!;
export const rankColour = (rank: number): RampName => gradeOf(rank)[0];

/** The fuller rank of a grade has gold on cuffs and shoulders, and carries the tablet in place of a petition. */
function robe(rank: number): Row {
  const [cloth, trim, badge, metal, extras] = gradeOf(rank);
  const full = rank % 2 === 0;
  const look: Partial<Traits> = {
    robe: cloth,
    trim: full ? 'gold' : trim,
    badge,
    metal,
    weave: rank > 8 ? 'clouds' : 'plain',
    accent: 'cinnabar',
    arms: ['fold', 'fold'],
    ...(full ? { holds: 'tablet' } : { holds: 'roll', aside: true }),
    extras: full ? [...extras, 'clouds'] : extras,
  };
  // The robes of the first grade are placed lower than the others.
  const y = rank > 16 ? chin - 11.5 : chin;
  return [300, Math.ceil(y + below(0.8)), () => dressed(look, 148, y, 0.8)];
}

/** Before there is a rank. It is shown at 0.85 about its middle, and mirrored for some heads, so its two sides are alike. */
function plainRobe(): Row {
  const scale = 0.74 / 0.85;
  const height = below(scale);
  const y = (chin - 1.6 - height * 0.075) / 0.85;
  return [
    320,
    Math.ceil(height + y),
    () => dressed({ wears: 'commoner', robe: 'paper', trim: 'indigo', accent: 'indigo', holds: 'scroll' }, 155, y, scale),
  ];
}

interface Costume {
  /** Where the chin lies in the picture: below its top, and beside its middle, mostly by 2. */
  down: number;
  aside?: number;
  look: Partial<Traits>;
}

// prettier-ignore
const costumes: Readonly<Record<number, Costume>> = {
  1: { down: 27.5, aside: 5, look: { wears: 'emperor', holds: 'none', arms: ['fold', 'fold'], extras: ['jades'] } },
  2: { down: 29.5, aside: 5, look: { wears: 'emperor', holds: 'sword', arms: ['fold', 'hang'], extras: ['jades'] } },
  3: { down: 26, aside: -46, look: { wears: 'prince', holds: 'sabre', extras: ['jades', 'clouds'] } },
  4: { down: 45.5, look: { wears: 'prince', holds: 'tablet', arms: ['hang', 'fold'], extras: ['jades'] } },
  5: { down: 45.5, look: { wears: 'prince', holds: 'foldingFan', aside: true, extras: ['clouds'] } },
  6: { down: 45.5, look: { wears: 'prince', holds: 'sword', extras: ['collar'] } },
  7: { down: 45.5, look: { wears: 'prince', holds: 'beads', aside: true, extras: ['clouds'] } },
  8: { down: 45.5, look: { wears: 'prince', holds: 'roll', aside: true, extras: ['jades', 'clouds'] } },
  9: { down: 79, aside: 36, look: { wears: 'prince', holds: 'flower', aside: true, extras: ['mantle'] } },
  10: { down: 45.5, look: { wears: 'prince', holds: 'goblet', aside: true, extras: ['peonies'] } },
  11: { down: 48.5, look: { wears: 'crane', holds: 'tablet', arms: ['fold', 'fold'] } },
  12: { down: 48.5, look: { wears: 'crane', holds: 'book' } },
  13: { down: 55.5, look: { wears: 'crane', holds: 'whisk', aside: true } },
  14: { down: 44.5, aside: 1, look: { wears: 'crane', holds: 'featherFan' } },
  15: { down: 45.5, look: { wears: 'half', holds: 'sword' } },
  16: { down: 45.5, look: { wears: 'half', holds: 'bow' } },
  17: { down: 45.5, look: { wears: 'prince', holds: 'letter', aside: true, extras: ['jades', 'collar'] } },
  18: { down: 45.5, look: { wears: 'half', holds: 'blade' } },
  19: { down: 42.5, look: { wears: 'prince', holds: 'closedFan', aside: true, extras: ['cloak'] } },
  20: { down: 42.5, look: { wears: 'half', holds: 'twin' } },
};

/** The costume has the colours of the robe of honour that grants the title. */
const titles = outfits.flatMap(({ title, cloth, trim }): [string, Row][] => {
  if (!title) return [];
  const { down, aside = 2, look } = costumes[title]!;
  const width = 440 + 2 * Math.abs(aside);
  const metal = trim === 'silver' || trim === 'paper' ? 'silver' : 'gold';
  return [
    [
      `gd_user_title_${title}.png`,
      [
        width,
        Math.ceil(down + below(0.82)),
        () => dressed({ robe: cloth, trim, accent: trim, metal, ...look }, width / 2 + aside, down, 0.82),
      ],
    ],
  ];
});

/** Pages enlarge the player up to two and a half times. On faces it shows; a robe may be a little coarser, and weighs less. */
const fine = ([width, height, draw]: Row, density = 2): Recipe => ({ width, height, draw, density });
const coarse = (row: Row): Recipe => fine(row, 1.85);

export const player = folders({
  'def/assets/user_head': Object.fromEntries(heads.map((look, id) => [`head_${id}.png`, fine(head(look, id))])),
  'def/assets/user_rage': Object.fromEntries(heads.map((look, id) => [`rage_${id}.png`, fine(rage(look, id))])),
  'def/assets/user_hat': Object.fromEntries([...honoured, ...framed].map(([file, row]) => [file, fine(row)])),
  'def/assets/user_body': {
    ...Object.fromEntries(Array.from({ length: 18 }, (_, i) => [`gd_body_${i + 1}.png`, coarse(robe(i + 1))])),
    'gd_body_10001.png': coarse(plainRobe()),
    ...Object.fromEntries(titles.map(([file, costume]) => [file, coarse(costume)])),
  },
});
