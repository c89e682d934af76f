import { contour, mix, ramps, type Ramp } from '../../palette.ts';
import { clip, dot, group, line, linear, mirror, path } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import {
  boots,
  buckle,
  chest,
  crossedCollar,
  pendant,
  sash,
  shoulders,
  torsoOutline,
  type Dress,
  type Outfit,
} from '../dress.ts';
import { both, brush, golden, piece } from '../line.ts';
import { fur } from '../fur.ts';
import { closeSleeve, wideSleeve } from '../sleeves.ts';

const { gold, ink, paper, sandal, cinnabar } = ramps;

/** The leg that stands ahead, at the right, catches the light. */
export function trousers(ramp: Ramp): string {
  const leg = (lit: Ramp) =>
    cloth('M0 226L66 226C78 320 76 400 70 470C70 510 66 534 62 552Q38 560 16 550C18 500 14 440 10 400C6 340 2 280 0 226Z', {
      ramp: lit,
      folds: ['30 250 42 380 36 550', '60 330 44 400 20 408', '64 500 44 520 22 522'],
      ridges: ['50 250 62 380 54 500'],
    });
  return mirror(leg({ ...ramp, mid: mix(ramp.mid, ramp.dark, 0.3) })) + leg(ramp);
}

/** A coat that ends above the boots, slit for walking and riding. */
export const tunic = ({ robe, weave, trim }: Dress, low = 430) =>
  cloth(`M-64 214C-78 300 -94 370 -102 ${low}Q-48 ${low + 18} 0 ${low + 8}Q48 ${low + 18} 102 ${low}C94 370 78 300 64 214Z`, {
    ramp: robe,
    weave,
    folds: [`-34 240 -46 330 -62 ${low + 8}`, `-8 250 -12 340 -18 ${low + 10}`, `28 240 38 330 52 ${low + 8}`],
    ridges: [`-48 250 -62 340 -80 ${low}`],
    inside: band(`M-108 ${low - 11}Q-48 ${low + 7} 0 ${low - 3}Q48 ${low + 7} 108 ${low - 11}`, 18, trim),
  }) + line(`M2 270L6 ${low + 6}`, contour(robe.deep), 2.2, { opacity: 0.8 });

/** The hide of a tiger, worn over one shoulder. */
const hide = (ramp: Ramp, marks: string) => {
  const d =
    'M-78 108C-58 90 -40 86 -24 80C14 120 44 168 72 226L60 262C44 250 34 264 22 256C8 246 -4 262 -18 250C-40 220 -62 160 -78 108Z';
  return path(d, linear([ramp.light, ramp.mid, ramp.dark], 60)) + clip(path(d, '#000'), marks) + line(d, contour(ramp.deep), 2.2);
};

export const working = {
  /** Short jacket, trousers and an apron: servants, cooks, shop boys. */
  servant: (dress: Dress): Outfit => ({
    lower:
      boots(ink, 540) +
      trousers(dress.trim) +
      tunic(dress, 360) +
      piece('M-38 236L38 236L46 400Q0 414 -46 400Z', dress.accent, 80, 2) +
      line('M-40 384Q0 396 40 384', dress.accent.light, 3, { opacity: 0.7 }),
    torso: dress.neck + chest(dress) + crossedCollar(dress.trim, paper) + sash(dress.accent),
    sleeve: closeSleeve(dress, 72, 1.1),
  }),
  /** Guards of the yamen, grooms, messengers. */
  runner: (dress: Dress): Outfit => ({
    lower: boots(ink) + trousers(ink) + tunic(dress),
    torso:
      dress.neck +
      chest(dress) +
      band('M-25 72C-22 104 22 104 25 72', 12, dress.trim) +
      dot(0, 164, 28, paper.light, { stroke: dress.trim.dark, 'stroke-width': 4 }) +
      golden('M-10 150H10V156H-10ZM-3 156H3V182H-3ZM-12 166H12V172H-12Z') +
      sash(cinnabar) +
      buckle(),
    sleeve: closeSleeve(dress),
  }),
  /** Wandering swordsman: travelling coat, belt and a gourd of wine. */
  ranger: (dress: Dress): Outfit => ({
    lower: boots(sandal) + trousers(ink) + tunic(dress, 470),
    torso:
      dress.neck + chest(dress) + crossedCollar(dress.trim, paper) + sash(sandal) + buckle() + pendant(42, 246, dress.accent),
    sleeve: closeSleeve({ ...dress, trim: sandal }),
  }),
  /** Open jacket over a bare chest: boatmen, smiths, porters. */
  boatman: (dress: Dress): Outfit => ({
    lower:
      boots(sandal, 548) +
      trousers(dress.trim) +
      cloth('M-66 226C-76 280 -82 310 -84 340Q0 362 84 340C82 310 76 280 66 226Z', {
        ramp: dress.robe,
        folds: ['-30 240 -40 350', '28 240 40 350'],
      }),
    torso:
      dress.neck +
      path(torsoOutline, linear([mix(dress.skin, '#ffffff', 0.2), dress.skin, mix(dress.skin, '#a5573d', 0.3)])) +
      brush('-30 150 -14 164 -2 154', 3, mix(dress.skin, '#8a4a34', 0.7), 0.7) +
      brush('30 150 14 164 2 154', 3, mix(dress.skin, '#8a4a34', 0.7), 0.7) +
      line('M0 160V226M-14 186H14M-13 206H13', mix(dress.skin, '#8a4a34', 0.6), 1.8, { opacity: 0.6 }) +
      both(
        cloth('M22 74C44 88 66 92 80 106L70 240L38 240C42 190 38 130 22 74Z', {
          ramp: dress.robe,
          weave: dress.weave,
          inside: band('M24 76C40 130 44 190 40 244', 12, dress.trim),
        }),
      ) +
      sash(dress.accent),
    sleeve: closeSleeve({ ...dress, trim: sandal }, 74, 1.1),
  }),
  /** Tiger skin and broad belt: lords of the mountain, with or without leave. */
  outlaw: (dress: Dress): Outfit => ({
    lower: boots(sandal) + trousers(ink) + tunic(dress, 420),
    torso:
      dress.neck +
      chest(dress) +
      crossedCollar(dress.trim, paper) +
      hide(
        { ...gold, light: '#f6c76a', mid: '#d9983c' },
        [-60, -38, -16, 6, 28, 50]
          .map(
            (x, i) =>
              brush(`${x} ${92 + i * 24} ${x + 12} ${118 + i * 22} ${x + 4} ${146 + i * 22}`, 9, ink.dark, 1, 0.5, 0.05) +
              brush(`${x + 26} ${84 + i * 26} ${x + 30} ${104 + i * 24} ${x + 22} ${124 + i * 24}`, 7, ink.dark, 1, 0.5, 0.05),
          )
          .join(''),
      ) +
      sash(sandal) +
      group(
        'translate(0 238)',
        golden('M-20 -14H20L24 0L20 14H-20L-24 0Z', 60),
        dot(0, 0, 7, cinnabar.mid, { stroke: gold.deep, 'stroke-width': 1.4 }),
      ),
    sleeve: closeSleeve({ ...dress, trim: sandal }, 72, 1.12),
  }),
  /** Fur-trimmed kaftan, gold belt: the steppe. */
  kaftan: (dress: Dress): Outfit => ({
    lower: boots(sandal) + trousers(ink) + tunic(dress, 490) + fur('-98 482 -50 494 0 488 50 494 98 482', 20, sandal),
    torso:
      dress.neck +
      chest(dress) +
      piece(
        'M-26 74Q-10 130 30 232L48 232C44 170 34 120 12 92Q0 100 -26 74Z',
        { ...dress.trim, light: dress.trim.mid },
        70,
        1.8,
      ) +
      fur('-26 78 -8 130 30 228', 18, sandal) +
      sash(ink) +
      [-52, -26, 0, 26, 52]
        .map((x) =>
          dot(x, 241 - x * x * 0.0024, x ? 7 : 11, linear([gold.light, gold.mid, gold.dark], 60), {
            stroke: gold.deep,
            'stroke-width': 1.4,
          }),
        )
        .join(''),
    sleeve: closeSleeve(dress, 72, 1.15),
  }),
  /** Striped silk from beyond the desert. */
  western: (dress: Dress): Outfit => ({
    lower: boots(cinnabar, 548) + trousers(paper) + tunic({ ...dress, weave: 'stripes' }, 520),
    torso:
      dress.neck +
      cloth(torsoOutline, { bare: true, ramp: paper }) +
      line('M0 92V236', gold.mid, 3) +
      [118, 142, 166, 190, 214].map((y) => dot(0, y, 4, dress.accent.mid, { stroke: gold.deep, 'stroke-width': 1.2 })).join('') +
      both(
        cloth('M22 74C44 88 66 92 80 106L70 240L26 240C30 190 26 130 14 88Z', {
          ramp: dress.robe,
          weave: 'stripes',
          inside: band('M15 84C28 130 32 190 28 244', 14, dress.trim),
        }),
      ) +
      shoulders(dress.robe) +
      sash(dress.accent) +
      brush('-40 238 -52 290 -44 340', 20, dress.accent.mid, 1, 0.5, 0.3),
    sleeve: wideSleeve({ ...dress, weave: 'stripes' }),
  }),
} satisfies Record<string, (dress: Dress) => Outfit>;
