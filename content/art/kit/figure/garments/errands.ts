import { ramps } from '../../palette.ts';
import { dot, group, line } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import { gauze, jacket, longSkirt, softNeck } from './cut.ts';
import { gem } from '../hair/jewels.ts';
import { both, golden, piece } from '../line.ts';
import { boots, type Dress, type Outfit } from '../dress.ts';
import { closeSleeve } from '../sleeves.ts';

const { gold, paper, ink } = ramps;

/** What women wear who ride, cook, trade and dance. */
export const errands = {
  /** For the dance: a bodice, a wide skirt, ribbons that fly. */
  dancer: (dress: Dress): Outfit => ({
    back:
      gauze(
        'M10 196C-60 150 -216 176 -214 290C-208 360 -160 370 -170 440C-130 400 -140 350 -172 300C-186 226 -90 206 10 234Z',
        dress.accent,
      ) +
      gauze(
        'M-10 206C60 130 216 124 224 230C226 300 184 330 206 408C150 370 160 310 182 260C188 190 100 184 -10 244Z',
        dress.accent,
      ),
    lower: cloth(
      'M-50 206C-84 320 -150 450 -186 560Q-150 604 -104 590Q-60 618 -10 600Q50 620 96 592Q150 602 186 556C150 450 84 320 50 206Z',
      {
        ramp: dress.robe,
        weave: dress.weave,
        pale: 0.1,
        folds: [
          '-36 220 -80 400 -146 588',
          '-20 220 -40 400 -64 604',
          '2 220 4 400 16 604',
          '24 220 52 400 92 592',
          '38 220 90 400 154 586',
        ],
        ridges: ['-28 230 -60 400 -108 590', '12 230 28 400 52 600'],
        inside: band('M-192 546Q-150 592 -104 576Q-60 604 -10 586Q50 606 96 578Q150 588 192 542', 16, dress.trim),
      },
    ),
    torso:
      softNeck(dress.skin, 142) +
      cloth('M-61 132C-38 116 -14 124 0 138C14 124 38 116 61 132L51 236L-51 236Z', {
        ramp: dress.trim,
        weave: 'lozenges',
        folds: ['-30 150 -26 232', '30 150 26 232'],
      }) +
      line('M-60 134C-38 118 -14 126 0 140C14 126 38 118 60 134', gold.mid, 3.4) +
      piece('M-54 208Q0 226 54 208L58 240Q0 262 -58 240Z', dress.accent, 90, 2) +
      [-44, -30, -15, 0, 15, 30, 44]
        .map((x) => golden(`M${x - 5} ${250 - x * x * 0.004}H${x + 5}L${x} ${274 - x * x * 0.004}Z`))
        .join('') +
      golden('M-22 92Q0 122 22 92Q16 118 0 122Q-16 118 -22 92Z') +
      gem(0, 113, 5, dress.accent),
    sleeve: closeSleeve({ ...dress, robe: dress.accent }, 60, 0.8),
  }),
  /** Close sleeves and a slit coat over trousers: women who ride. */
  rider: (dress: Dress): Outfit => ({
    lower:
      group('scale(0.9 1)', boots(ink, 480)) +
      both(
        cloth('M2 226L56 226C66 320 66 420 60 498Q36 510 12 500C8 420 4 330 2 226Z', {
          ramp: dress.trim,
          folds: ['30 250 40 380 36 500'],
        }),
      ) +
      cloth('M-52 214C-72 300 -96 400 -108 480Q-56 500 -12 492L0 300L12 492Q56 500 108 480C96 400 72 300 52 214Z', {
        ramp: dress.robe,
        weave: dress.weave,
        folds: ['-30 240 -48 360 -72 490', '30 240 48 360 72 490'],
        inside: band('M-114 468Q-56 488 -6 480L0 300L6 480Q56 488 114 468', 14, dress.accent),
      }),
    torso:
      softNeck(dress.skin) +
      cloth('M-18 78C-40 90 -56 94 -64 102L-54 236L54 236L64 102C56 94 40 90 18 78Q0 98 -18 78Z', {
        ramp: dress.robe,
        weave: dress.weave,
        folds: ['-38 130 -32 230', '40 130 34 230'],
      }) +
      piece('M-18 76Q0 98 18 76L44 96L8 190L2 130L-30 92Z', dress.accent, 60, 1.7) +
      piece('M-56 214Q0 230 56 214L58 242Q0 258 -58 242Z', ink, 90, 2) +
      [-38, -19, 0, 19, 38]
        .map((x) => dot(x, 236 - x * x * 0.002, x ? 5 : 9, gold.mid, { stroke: gold.deep, 'stroke-width': 1.3 }))
        .join(''),
    sleeve: closeSleeve({ ...dress, trim: dress.accent }, 62, 0.86),
  }),
  /** Apron and rolled sleeves: cooks, weavers, tea sellers. */
  apron: (dress: Dress): Outfit => ({
    lower:
      longSkirt({ ...dress, weave: 'plain' }, '', 210) +
      cloth('M-44 236C-54 330 -64 420 -70 486Q0 508 70 486C64 420 54 330 44 236Z', {
        ramp: dress.accent,
        weave: 'lozenges',
        folds: ['-20 250 -28 494', '22 250 30 494'],
        inside: band('M-76 474Q0 496 76 474', 10, dress.trim),
      }),
    torso: jacket(dress) + piece('M-58 216Q0 232 58 216L59 242Q0 258 -59 242Z', dress.trim, 90, 2),
    sleeve: closeSleeve({ ...dress, robe: dress.trim, trim: paper }, 62, 0.9),
    over: piece(
      'M-8 240C-30 226 -36 250 -10 250C-20 290 -18 320 -22 344L-8 344L0 256L8 340L20 338C16 310 16 280 10 250C36 250 30 226 8 240Z',
      dress.accent,
      90,
      1.5,
    ),
  }),
} satisfies Record<string, (dress: Dress) => Outfit>;
