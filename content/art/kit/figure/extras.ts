import { Chance } from '../chance.ts';
import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { clip, dot, group, line, linear, oval, path } from '../svg.ts';
import { hemline, skirtOutline, type Dress } from './dress.ts';
import { surf } from './emblems.ts';
import { fur } from './fur.ts';
import { cloak } from './garments/war.ts';
import { blossom } from './hair/jewels.ts';
import { both, brush, gilt, giltEdge, golden, piece } from './line.ts';

/** A detail on top of any garment, drawn in one or more of the figure's layers. */
export interface Detail {
  back?: string;
  /** On what is worn from the belt down. */
  lower?: string;
  /** On the robe, under the arms. */
  torso?: string;
  over?: string;
}

const { gold, cinnabar, sandal, paper, ink, indigo, jade, rose, silver, moss } = ramps;

const patch = (x: number, y: number, size: number, turn: number, colour: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    path(`M${-size} ${-size}H${size}V${size}H${-size}Z`, colour, { stroke: contour(colour), 'stroke-width': 1.6 }),
    line(`M${-size + 4} ${-size + 4}H${size - 4}V${size - 4}H${-size + 4}Z`, paper.light, 1.6, { 'stroke-dasharray': '4 4' }),
  );

const straw = (d: string) =>
  path(d, linear([gold.light, paper.dark, sandal.mid], 80), {
    stroke: sandal.deep,
    'stroke-width': 2.2,
    'stroke-linejoin': 'round',
  });

/** Cloth from the shoulders to the floor and further. */
const trailing = (cloth: Ramp, border: Ramp) => {
  const hem = 'M-168 580Q-146 602 -98 590Q0 612 98 590Q146 602 168 580';
  return (
    piece(
      'M-60 120C-104 300 -140 470 -174 582Q-148 612 -100 598Q0 622 100 598Q148 612 174 582C140 470 104 300 60 120Z',
      cloth,
      80,
      2.4,
    ) +
    ['-112 420 -128 520 -146 590', '112 420 128 520 146 590'].map((fold) => brush(fold, 9, cloth.deep, 0.4)).join('') +
    line(hem, contour(border.deep), 13) +
    line(hem, gold.mid, 10) +
    line(hem, border.dark, 6)
  );
};

const details = {
  patches: ({ robe }: Dress) => ({
    torso: patch(-34, 142, 14, -8, mix(robe.light, paper.mid, 0.4)) + patch(34, 196, 12, 10, mix(robe.dark, sandal.mid, 0.5)),
    lower:
      patch(-52, 430, 18, 6, mix(robe.mid, paper.dark, 0.5)) +
      patch(46, 350, 15, -12, mix(robe.light, sandal.light, 0.5)) +
      patch(8, 500, 17, 8, mix(robe.dark, ink.light, 0.3)),
  }),
  /** A gold lining that shows along the hem. */
  lining: () => ({
    lower: line(hemline(577), gold.deep, 9) + line(hemline(577), gold.mid, 6) + line(hemline(576), gold.light, 1.8),
  }),
  splashes: () => {
    const chance = new Chance('splashes');
    const spots = Array.from({ length: 26 }, () => {
      const [x, y] = [chance.between(-84, 84), chance.between(250, 580)];
      return oval(
        x,
        y,
        chance.between(3, 10),
        chance.between(3, 8),
        chance.pick([cinnabar.mid, indigo.mid, jade.mid, gold.mid, rose.mid, ink.mid]),
        { opacity: 0.85 },
      );
    });
    return {
      lower: spots.join(''),
      torso: dot(-44, 130, 7, cinnabar.mid) + dot(48, 176, 5, indigo.mid) + dot(40, 128, 4, jade.mid),
    };
  },
  peonies: () => ({
    torso:
      blossom(-40, 150, 20, rose, 7) +
      blossom(-40, 150, 13, cinnabar) +
      blossom(42, 194, 17, rose, 7) +
      blossom(42, 194, 11, cinnabar) +
      both(piece('M20 224C30 210 44 212 50 222C40 232 28 232 20 224Z', moss, 60, 1.2)),
  }),
  /** Rain cape of boatmen and anglers. */
  strawCape: () => ({
    back: straw('M-70 96C-110 200 -130 290 -138 350L138 350C130 290 110 200 70 96Z'),
    over:
      both(
        straw('M10 88C46 88 84 96 100 124C120 180 130 240 132 300L118 286L108 306L94 286L82 300L72 262C64 210 44 140 10 108Z') +
          ['40 100 88 190 110 290', '60 100 110 190 124 284', '28 102 66 180 86 280']
            .map((blade) => brush(blade, 2.4, sandal.dark, 0.7))
            .join(''),
      ) + line('M-20 106Q0 122 20 106', sandal.deep, 5),
  }),
  hatBehind: () => ({
    back:
      oval(0, 70, 118, 104, linear([paper.mid, paper.dark, paper.deep], 60), { stroke: sandal.deep, 'stroke-width': 2.4 }) +
      oval(0, 70, 80, 70, 'none', { stroke: sandal.dark, 'stroke-width': 1.6, opacity: 0.6 }),
    torso: line('M-26 78Q0 128 26 78', cinnabar.mid, 3),
  }),
  /** Everything a traveller owns, knotted across the chest. */
  bundle: ({ accent }: Dress) => ({
    back:
      piece('M40 70C90 20 150 60 146 110C144 160 90 180 50 160Z', accent, 60, 2.4) +
      brush('60 90 100 70 136 100', 4, accent.deep, 0.5),
    torso:
      line('M66 104L-62 226', contour(accent.deep), 17) +
      line('M66 104L-62 226', accent.mid, 13) +
      piece('M-14 158C-28 144 -30 174 -10 170C-14 190 14 190 8 170C28 172 24 142 8 156Q-2 148 -14 158Z', accent, 60, 1.7),
  }),
  medals: () => ({
    torso: [-44, -22, 0, 22, 44]
      .map(
        (x, i) =>
          piece(`M${x - 8} ${190 + (i % 2) * 5}H${x + 8}V${206 + (i % 2) * 5}H${x - 8}Z`, i % 2 ? cinnabar : indigo, 90, 1.3) +
          dot(x, 216 + (i % 2) * 5, 9, gilt(60), giltEdge) +
          dot(x, 216 + (i % 2) * 5, 4, gold.light),
      )
      .join(''),
  }),
  towel: () => ({
    over:
      piece('M-70 96C-54 88 -42 90 -36 96L-30 206H-66Z', { ...silver, mid: '#f3f1ea' }, 90, 1.8) +
      line('M-65 186H-31M-65 194H-31', indigo.mid, 3),
  }),
  collar: () => ({ over: both(fur('8 118 26 98 56 96 84 112', 32, ink)) }),
  mantle: ({ trim, metal }: Dress) => ({ back: cloak(trim, metal) }),
  /** A traveller's cloak, thrown back. */
  cloak: ({ trim }: Dress) => ({
    back:
      piece('M-64 96C-112 240 -150 420 -170 560Q-80 592 0 582Q80 592 170 560C150 420 112 240 64 96Z', trim, 80, 2.4) +
      ['-90 200 -120 400 -140 560', '90 200 120 400 140 560'].map((fold) => brush(fold, 8, trim.deep, 0.4)).join(''),
    over:
      piece(
        'M-76 112C-58 92 -38 84 -22 80C-16 104 -8 118 0 128C8 118 16 104 22 80C38 84 58 92 76 112C58 134 28 146 0 150C-28 146 -58 134 -76 112Z',
        trim,
        90,
        2.2,
      ) + golden('M-11 122H11L8 141H-8Z'),
  }),
  /** Waves and rocks along the hem, for the upper grades. */
  surf: () => ({ lower: clip(path(skirtOutline, '#000'), surf(548)) + line(skirtOutline, contour(ink.mid), 2) }),
  /** A collar of four clouds over the shoulders, from the fifth grade up. */
  yoke: ({ trim }: Dress) => ({
    over: both(
      piece(
        'M24 74C46 84 74 90 92 108C106 122 110 138 100 148C90 154 80 146 76 136C66 140 56 132 54 120C44 122 36 112 34 102C28 98 24 88 24 74Z',
        { ...trim, light: trim.mid },
        70,
        2,
      ) +
        line('M28 82C32 98 40 110 52 112C56 124 66 130 78 128C82 138 92 144 98 140', gold.mid, 2.6) +
        line('M62 104C72 102 82 110 84 118', gold.light, 2),
    ),
  }),
  /** A train of the robe's own cloth, from the third grade up. */
  train: ({ robe, trim }: Dress) => ({ back: trailing({ ...robe, light: robe.mid, mid: robe.dark }, trim) }),
  /** A cape over the train, for the first grade. */
  cape: ({ trim }: Dress) => ({ back: trailing(trim, ramps.cinnabar) }),
  /** Gold clouds on the shoulders, for the higher rank of each grade. */
  clouds: () => ({
    over: both(
      piece(
        'M60 104C72 96 84 102 92 118C98 130 104 142 106 156C94 160 84 152 82 142C72 144 64 136 66 126C58 122 56 112 60 104Z',
        gold,
        60,
        1.5,
      ) + line('M70 112C80 110 88 120 90 130M80 140C86 138 94 142 98 150', gold.deep, 1.8),
    ),
  }),
  /** Strings of jade that hang from the belt. */
  jades: () => ({
    torso: both(
      line('M46 250V392', cinnabar.mid, 3) +
        [268, 300, 332, 364]
          .map((y, i) =>
            i % 2
              ? piece(`M36 ${y - 5}H56L52 ${y + 6}H40Z`, jade, 60, 1.4)
              : dot(46, y, 8, jade.light, { stroke: jade.deep, 'stroke-width': 3 }),
          )
          .join('') +
        piece('M40 390H52L58 430H34Z', cinnabar, 90, 1.4),
    ),
  }),
  /** The sash and silk flower for the first place in the examination. */
  rosette: () => ({
    over:
      line('M-64 104L46 226M64 104L-46 226', cinnabar.deep, 18) +
      line('M-64 104L46 226M64 104L-46 226', cinnabar.mid, 14) +
      both(piece('M4 172L30 262L14 254L4 268Z', cinnabar, 90, 1.8)) +
      blossom(0, 164, 38, cinnabar, 9) +
      blossom(0, 164, 25, cinnabar, 7) +
      dot(0, 164, 8, gilt(60), giltEdge),
  }),
  /** A band of tiger skin at the hips. */
  tigerBelt: () => ({
    torso:
      path('M-76 216Q0 234 76 216L84 268Q0 290 -84 268Z', linear(['#f6c76a', '#d9983c', gold.dark]), {
        stroke: sandal.deep,
        'stroke-width': 2,
      }) +
      [-60, -38, -16, 10, 34, 58]
        .map((x, i) => brush(`${x} ${222 + (i % 2) * 8} ${x + 5} 242 ${x - 2} ${264 - (i % 2) * 6}`, 8, ink.dark, 1, 0.5, 0.05))
        .join(''),
  }),
  apron: () => ({
    torso:
      piece('M-46 128Q0 116 46 128L52 236H-52Z', sandal, 80, 2.2) +
      piece('M-56 236H56C66 330 70 400 72 440Q0 462 -72 440C-70 400 -66 330 -56 236Z', sandal, 80, 2.2) +
      line('M-44 130L-30 90M44 130L30 90', sandal.deep, 5) +
      brush('-20 250 -28 350 -30 440', 4, sandal.deep, 0.4),
  }),
  breastplate: () => ({
    torso:
      piece('M-58 118Q0 96 58 118C66 170 62 210 66 250Q0 272 -66 250C-62 210 -66 170 -58 118Z', silver, 60, 2.6) +
      brush('-40 130 -44 180 -42 240', 7, '#ffffff', 0.6) +
      [-44, -22, 0, 22, 44]
        .map((x) => dot(x, 246 - x * x * 0.002, 3.4, silver.dark, { stroke: silver.deep, 'stroke-width': 1 }))
        .join(''),
  }),
} satisfies Record<string, (dress: Dress) => Detail>;
export type Extra = keyof typeof details;

export const detail = (kind: Extra, dress: Dress): Detail => details[kind](dress);
