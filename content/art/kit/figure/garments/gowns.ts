import { contour, ramps } from '../../palette.ts';
import { dot, group, line, linear, mirror, path } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import { bell, bow, gauze, jacket, longSkirt, scarfBehind, scarfOver, softNeck, sprays } from './cut.ts';
import { blossom, gem, pearl, phoenix } from '../hair/jewels.ts';
import { both, golden, piece } from '../line.ts';
import type { Dress, Outfit } from '../dress.ts';
import { fur } from '../fur.ts';

const { gold, cinnabar, paper } = ramps;

/** What ladies wear at home and at court. */
export const gowns = {
  /** High-waisted gown with a floating scarf. */
  gown: (dress: Dress): Outfit => ({
    back: scarfBehind(dress.accent),
    lower: longSkirt(dress, sprays(dress.accent, dress.weave)),
    torso:
      softNeck(dress.skin) +
      path('M-58 140Q0 112 58 140L54 200Q0 214 -54 200Z', linear([dress.trim.mid, dress.trim.dark]), {
        stroke: contour(dress.trim.deep),
        'stroke-width': 2,
      }) +
      line('M-57 144Q0 117 57 144M-52 192Q0 206 48 192', gold.mid, 3) +
      [-24, 0, 24].map((x) => blossom(x, 164 - Math.abs(x) * 0.06, 10, dress.accent)).join(''),
    sleeve: bell(dress),
    over: bow(200) + scarfOver(dress.accent),
  }),
  /** A broad embroidered stole over a crossed jacket. */
  stole: (dress: Dress): Outfit => ({
    lower: longSkirt(dress, sprays(dress.accent, dress.weave), 200),
    torso: jacket(dress) + piece('M-56 196Q0 212 56 196L58 232Q0 248 -58 232Z', dress.accent, 90, 2),
    sleeve: bell(dress),
    over: both(
      cloth('M18 84C34 90 52 94 62 102C74 190 70 300 84 414Q66 424 44 418C36 320 44 200 18 84Z', {
        ramp: dress.accent,
        weave: dress.weave,
        folds: ['50 110 62 260 66 416'],
        inside: band('M30 404Q60 412 92 400', 12, dress.trim) + blossom(62, 372, 11, dress.robe),
      }) + [50, 58, 66, 74, 82].map((x) => line(`M${x} 418L${x + 2} 440`, dress.accent.dark, 2.6)).join(''),
    ),
  }),
  /** Two skirts, the upper one gathered at one side. */
  layers: (dress: Dress): Outfit => ({
    lower:
      longSkirt(dress, sprays(dress.accent, dress.weave), 200) +
      cloth('M-50 206C-70 280 -92 350 -110 412Q-60 446 -8 424Q26 408 44 350Q70 390 104 396C92 330 68 270 50 206Z', {
        ramp: dress.trim,
        weave: 'blossoms',
        pale: 0.16,
        folds: ['-30 220 -56 330 -78 424', '-4 220 -14 330 -24 424', '26 220 38 290 42 346', '40 220 64 300 88 390'],
        ridges: ['-40 230 -70 330 -92 410'],
        inside: band('M-114 402Q-60 436 -8 414Q26 398 44 340Q70 380 108 386', 12, dress.accent),
      }),
    torso:
      softNeck(dress.skin) +
      piece('M-30 86L-4 140L30 86L22 82Q0 108 -20 82Z', paper, 80, 1.3) +
      cloth('M-34 92C-46 94 -56 96 -62 100L-54 236L54 236L62 100C56 96 46 94 34 92Q20 134 -4 146Q-22 130 -34 92Z', {
        ramp: dress.robe,
        weave: dress.weave,
        folds: ['-40 130 -32 230', '42 130 36 230'],
        inside: band('M-36 90Q-22 130 -4 148Q22 134 36 90', 13, dress.trim),
      }) +
      piece('M-56 202Q0 218 56 202L58 230Q0 246 -58 230Z', dress.accent, 90, 2),
    sleeve: bell(dress),
    over: group('translate(40 0)', bow(216, dress.accent)),
  }),
  /** Short crossed jacket, sash at the natural waist, tassels of jade. */
  jacket: (dress: Dress): Outfit => ({
    lower: longSkirt(dress, band('M-136 548Q-68 574 0 564Q68 574 136 548', 5, dress.accent), 210),
    torso:
      jacket(dress) +
      piece('M-58 214Q0 230 58 214L60 250Q0 266 -60 250Z', dress.accent, 90, 2) +
      line('M-58 220Q0 236 58 220M-59 244Q0 260 59 244', gold.mid, 2) +
      golden('M-10 230L0 222L10 230V244L0 252L-10 244Z') +
      gem(0, 237, 4.4, dress.trim),
    sleeve: bell(dress),
    over:
      both(line('M24 254C30 300 24 340 28 372', dress.accent.mid, 5)) +
      [286, 330].map((y) => dot(-27, y, 6, ramps.jade.light, { stroke: ramps.jade.deep, 'stroke-width': 2 })).join(''),
  }),
  /** A long open coat over the gown, its edges meeting at the heart. */
  coat: (dress: Dress): Outfit => {
    const panel = cloth('M-22 84C-40 92 -56 94 -64 100C-76 240 -112 420 -132 560Q-92 578 -56 572C-40 420 -22 260 -10 150Z', {
      ramp: dress.trim,
      weave: dress.weave,
      pale: 0.1,
      folds: ['-54 110 -74 320 -104 570', '-36 130 -50 330 -74 574'],
      ridges: ['-60 120 -84 320 -118 560'],
      inside:
        band('M-20 82C-14 130 -12 160 -14 190C-26 320 -42 440 -56 580', 14, dress.accent) +
        band('M-138 549Q-92 567 -50 561', 12, dress.accent),
    });
    return {
      lower: longSkirt(dress, ''),
      torso:
        softNeck(dress.skin) +
        piece('M-40 140Q0 116 40 140L38 206H-38Z', { ...dress.robe, light: dress.robe.mid }, 90, 1.8) +
        line('M-40 143Q0 119 40 143', gold.mid, 2.6) +
        blossom(0, 160, 11, dress.accent) +
        panel +
        mirror(panel),
      sleeve: bell(dress, dress.weave),
      over: bow(182, dress.accent),
    };
  },
  /** Robe of state: cape of embroidery, phoenix and pearls. */
  palace: (dress: Dress): Outfit => ({
    back: cloth('M-60 100C-120 230 -170 420 -200 580Q-100 616 0 604Q100 616 200 580C170 420 120 230 60 100Z', {
      ramp: dress.trim,
      weave: 'clouds',
      folds: ['-80 200 -130 400 -170 590', '80 200 130 400 170 590'],
      inside: band('M-206 566Q-100 602 0 590Q100 602 206 566', 18, gold),
    }),
    lower: longSkirt(dress, phoenix(-70, 520, 0.7, dress.accent) + phoenix(70, 520, 0.7, dress.accent)),
    torso:
      softNeck(dress.skin) +
      cloth('M-30 90C-44 94 -56 96 -62 100L-54 236L54 236L62 100C56 96 44 94 30 90L0 140Z', {
        ramp: dress.robe,
        weave: dress.weave,
      }) +
      piece('M-24 88L0 132L24 88L18 82Q0 110 -18 82Z', paper, 80, 1.3) +
      band('M-27 88Q-10 124 0 140Q10 124 27 88', 11, dress.trim) +
      piece('M-58 210Q0 226 58 210L60 242Q0 258 -60 242Z', dress.trim, 90, 2) +
      [-40, -20, 0, 20, 40].map((x) => gem(x, 234 - x * x * 0.002, x ? 5 : 8, x ? ramps.jade : cinnabar)).join(''),
    sleeve: bell(dress, 'clouds'),
    over:
      both(
        piece(
          'M16 84C40 88 72 94 86 124C88 140 78 148 66 144C60 152 48 154 40 146C30 152 16 146 12 132C8 116 10 100 16 84Z',
          dress.accent,
          70,
          2,
        ) +
          line('M20 92C42 96 66 102 78 124', gold.mid, 2.4) +
          blossom(50, 122, 10, gold, 6) +
          [30, 48, 66].map((x) => pearl(x, 150, 3.2)).join(''),
      ) +
      both(band('M12 132C14 220 12 300 10 392', 19, dress.accent)) +
      [180, 290, 350].map((y) => both(blossom(12, y, 7, gold, 6))).join('') +
      both(golden('M2 392H20L11 414Z')),
  }),
  /** Winter cape with a collar of fox. */
  cape: (dress: Dress): Outfit => ({
    back: cloth('M-58 96C-110 220 -150 420 -168 574Q-80 606 0 598Q80 606 168 574C150 420 110 220 58 96Z', { ramp: dress.trim }),
    lower: longSkirt(dress, sprays(dress.accent, dress.weave)),
    torso: jacket(dress),
    sleeve: bell(dress),
    over:
      both(
        cloth('M24 92C50 92 76 100 88 130C112 240 140 420 154 566Q120 580 92 576C92 440 84 280 60 170Z', {
          ramp: dress.trim,
          weave: dress.weave,
          folds: ['70 130 106 340 126 574', '84 130 124 340 144 568'],
          inside: fur('52 110 78 250 88 420 90 590', 20, paper),
        }),
      ) +
      both(fur('6 128 22 104 44 96 66 104', 26, paper)) +
      bow(124, dress.accent),
  }),
  /** Bells, coins and a veil from the oases. */
  oasis: (dress: Dress): Outfit => ({
    back: gauze(
      'M-56 60C-120 160 -160 360 -176 560Q-120 590 -70 560L-40 120ZM56 60C120 160 160 360 176 560Q120 590 70 560L40 120Z',
      dress.accent,
      90,
    ),
    lower: longSkirt({ ...dress, weave: 'stripes' }, band('M-130 520Q-68 546 0 536Q68 546 130 520', 9, dress.accent), 210),
    torso:
      softNeck(dress.skin) +
      cloth('M-34 92C-46 94 -56 96 -62 100L-52 236L52 236L62 100C56 96 46 94 34 92Q0 150 -34 92Z', {
        ramp: dress.trim,
        weave: 'lozenges',
        folds: ['-38 130 -32 230', '40 130 34 230'],
        inside: band('M-37 90Q0 154 37 90', 13, dress.accent),
      }) +
      [-24, -12, 0, 12, 24]
        .map((x) => dot(x, 142 - x * x * 0.03, 5, gold.mid, { stroke: gold.deep, 'stroke-width': 1.2 }))
        .join('') +
      piece('M-56 212Q0 228 56 212L60 238Q0 256 -60 238Z', dress.accent, 90, 2) +
      [-48, -36, -24, -12, 0, 12, 24, 36, 48]
        .map((x) => dot(x, 254 - x * x * 0.006, 5.4, gold.mid, { stroke: gold.deep, 'stroke-width': 1.2 }))
        .join(''),
    sleeve: bell(dress, 'lozenges'),
  }),
} satisfies Record<string, (dress: Dress) => Outfit>;
