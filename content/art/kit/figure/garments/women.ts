import { contour, mix, ramps, type Ramp } from '../../palette.ts';
import { dot, line, linear, mirror, path } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import type { GestureName } from '../gestures.ts';
import { blossom, gem, pearl, phoenix } from '../hair/jewels.ts';
import { both, brush, golden, piece } from '../line.ts';
import type { Dress, Outfit } from '../dress.ts';
import { fur } from '../fur.ts';
import { closeSleeve, type Sleeve } from '../sleeves.ts';

const { gold, cinnabar, paper, ink } = ramps;

const softNeck = (skin: string, low = 152) =>
  path(
    `M-16 44L-18 78C-32 91 -52 93 -64 101L-60 ${low}L60 ${low}L64 101C52 93 32 91 18 78L16 44Z`,
    linear([mix(skin, '#c8714f', 0.42), skin, skin], 90),
    { stroke: contour(skin), 'stroke-width': 1.6 },
  ) + line('M-30 104Q-14 110 -6 116M30 104Q14 110 6 116', mix(skin, '#a5573d', 0.6), 1.5, { opacity: 0.5 });

const gownFolds = [
  '-34 190 -54 360 -100 594',
  '-18 190 -30 380 -48 598',
  '0 190 -2 380 2 598',
  '18 190 34 380 54 598',
  '34 190 60 360 104 594',
];
const gownRidges = ['-26 200 -42 380 -74 590', '10 200 18 400 28 590'];

const longSkirt = ({ robe, trim, weave }: Dress, flowers: string, top = 170) =>
  cloth(`M-48 ${top}C-70 300 -116 460 -136 586Q-68 612 0 600Q68 612 136 586C116 460 70 300 48 ${top}Z`, {
    ramp: robe,
    weave,
    pale: 0.08,
    folds: gownFolds,
    ridges: gownRidges,
    inside: band('M-142 572Q-68 600 0 588Q68 600 142 572', 18, trim) + flowers,
  });

const sprays = (flower: Ramp) =>
  blossom(-84, 520, 21, flower) + blossom(-58, 546, 14, flower) + blossom(86, 534, 18, flower) + blossom(64, 508, 11, flower);

interface Drape {
  outline: string;
  mouth: string;
  cuff: string;
  folds: readonly string[];
}

/** A woman's sleeve falls from the forearm to the hip. */
const drapes: Partial<Record<GestureName, Drape>> = {
  fold: {
    outline:
      'M52 98C76 104 96 150 104 206C110 256 108 300 100 344C78 354 52 348 36 336C36 300 26 262 10 232L8 200C26 199 38 188 43 168C47 146 48 118 52 98Z',
    mouth: 'M100 344C78 354 52 348 36 336L20 250Z',
    cuff: 'M104 334C78 344 52 338 32 326C34 296 22 262 6 224',
    folds: ['66 150 76 200 32 212', '94 216 70 250 34 238', '86 250 78 300 72 344'],
  },
  raise: {
    outline:
      'M52 98C78 104 102 152 108 204C112 246 108 290 100 330C84 342 60 338 46 326C52 280 50 230 42 194C40 180 38 170 32 162L36 138C42 142 48 141 52 135C55 120 54 108 52 98Z',
    mouth: 'M100 330C84 342 60 338 46 326L34 166Z',
    cuff: 'M104 320C84 332 62 328 42 316C50 274 46 230 38 196C36 182 34 172 28 160',
    folds: ['70 146 92 190 58 180', '102 204 78 222 46 198', '92 240 84 290 76 334'],
  },
  hang: {
    outline: 'M52 98C78 106 98 156 106 216C112 280 114 330 108 372C92 384 66 380 52 370C54 300 50 250 48 214L46 150Z',
    mouth: 'M108 372C92 384 66 380 52 370Z',
    cuff: 'M112 361C92 373 66 369 48 359',
    folds: ['70 150 86 230 86 366', '58 180 68 260 66 370'],
  },
  staff: {
    outline: 'M52 98C80 104 112 146 118 192C122 236 120 282 112 324C96 336 72 334 58 322C62 290 66 262 78 240L52 196L46 150Z',
    mouth: 'M112 324C96 336 72 334 58 322C62 290 72 256 80 240L116 244Z',
    cuff: 'M116 313C96 325 74 323 54 311C60 284 66 258 80 236',
    folds: ['70 146 98 192 70 220', '110 212 104 270 94 328'],
  },
};
const bell =
  (dress: Dress, weave: Dress['weave'] = 'blossoms'): Sleeve =>
  (gesture, holding) => {
    const { trim, robe } = dress;
    const drape = drapes[gesture];
    if (!drape) return closeSleeve({ ...dress, robe: trim, trim: robe }, 62, 0.9)(gesture, holding);
    return (
      path(drape.mouth, trim.deep) +
      cloth(drape.outline, {
        ramp: trim,
        weave,
        pale: 0.16,
        folds: drape.folds,
        ridges: ['62 108 86 160 96 210'],
        inside: band(drape.cuff, 15, robe),
      })
    );
  };

const gauze = (d: string, ramp: Ramp, degrees = 20) =>
  path(
    d,
    linear(
      [
        [0, ramp.light, 0.95],
        [0.5, ramp.mid, 0.85],
        [1, ramp.light, 0.6],
      ],
      degrees,
    ),
    { stroke: contour(ramp.dark), 'stroke-width': 1.7 },
  );

/** A long scarf that floats behind the hips and falls over the arms. */
const scarfBehind = (flower: Ramp) =>
  gauze(
    'M-70 250C-132 262 -172 300 -168 360C-164 410 -200 430 -214 486C-180 470 -150 440 -146 392C-144 340 -120 312 -60 300Z',
    flower,
  ) + gauze('M70 330C130 372 176 330 190 392C202 450 164 486 176 548C140 520 150 468 160 424C166 384 120 420 64 366Z', flower);
const scarfOver = (flower: Ramp) =>
  both(
    path(
      'M60 108C104 140 128 220 118 300C112 360 130 420 142 500L118 512C102 430 88 370 96 296C100 224 84 166 48 128Z',
      linear([
        [0, flower.light, 0.95],
        [1, flower.mid, 0.8],
      ]),
      { stroke: contour(flower.dark), 'stroke-width': 1.7 },
    ) + brush('66 124 108 200 108 300 126 490', 3, '#fffaf0', 0.6),
  );

const bow = (y: number, ramp: Ramp = cinnabar) =>
  line(
    `M0 ${y + 4}C-6 ${y + 60} -12 ${y + 120} -8 ${y + 192}M0 ${y + 4}C8 ${y + 60} 10 ${y + 130} 12 ${y + 176}`,
    ramp.mid,
    4.4,
  ) + piece(`M0 ${y}C-26 ${y - 16} -30 ${y + 14} 0 ${y + 8}C30 ${y + 14} 26 ${y - 16} 0 ${y}Z`, ramp, 90, 1.4);

/** Crossed lapels of a short jacket tucked into the skirt. */
const jacket = ({ trim, robe, accent, skin }: Dress) =>
  softNeck(skin) +
  cloth('M-30 90C-44 94 -56 96 -62 100L-54 236L54 236L62 100C56 96 44 94 30 90L0 168Z', {
    ramp: trim,
    weave: 'blossoms',
    pale: 0.16,
    folds: ['-40 130 -32 180 -34 232', '42 130 36 190 38 232'],
  }) +
  piece('M-27 88L0 150L27 88L20 82Q0 116 -20 82Z', paper, 80, 1.3) +
  band('M-31 88Q-14 140 26 200', 12, robe) +
  band('M31 88Q16 146 -34 206', 12, accent);

export const women = {
  /** High-waisted gown with a floating scarf. */
  gown: (dress: Dress): Outfit => ({
    back: scarfBehind(dress.accent),
    lower: longSkirt(dress, sprays(dress.accent)),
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
      lower: longSkirt(dress, sprays(dress.accent)),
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
  /** For the dance: a bodice, a wide skirt, ribbons that fly. */
  dancer: (dress: Dress): Outfit => ({
    back:
      gauze(
        'M-60 180C-150 150 -220 200 -214 290C-208 360 -160 370 -170 440C-130 400 -140 350 -172 300C-186 240 -130 210 -60 224Z',
        dress.accent,
      ) +
      gauze(
        'M60 180C140 120 220 140 224 230C226 300 184 330 206 408C150 370 160 310 182 260C190 200 130 180 60 226Z',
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
      softNeck(dress.skin, 170) +
      cloth('M-54 132C-36 116 -14 124 0 138C14 124 36 116 54 132L50 236L-50 236Z', {
        ramp: dress.trim,
        weave: 'lozenges',
        folds: ['-30 150 -26 232', '30 150 26 232'],
      }) +
      line('M-54 134C-36 118 -14 126 0 140C14 126 36 118 54 134', gold.mid, 3.4) +
      piece('M-54 208Q0 226 54 208L58 240Q0 262 -58 240Z', dress.accent, 90, 2) +
      [-44, -30, -15, 0, 15, 30, 44]
        .map((x) => golden(`M${x - 5} ${250 - x * x * 0.004}H${x + 5}L${x} ${274 - x * x * 0.004}Z`))
        .join('') +
      golden('M-22 92Q0 122 22 92Q16 118 0 122Q-16 118 -22 92Z') +
      gem(0, 113, 5, dress.accent),
    sleeve: closeSleeve({ ...dress, robe: dress.accent }, 60, 0.8),
  }),
  /** Winter cape with a collar of fox. */
  cape: (dress: Dress): Outfit => ({
    back: cloth('M-58 96C-110 220 -150 420 -168 574Q-80 606 0 598Q80 606 168 574C150 420 110 220 58 96Z', { ramp: dress.trim }),
    lower: longSkirt(dress, sprays(dress.accent)),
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
  /** Close sleeves and a slit coat over trousers: women who ride. */
  rider: (dress: Dress): Outfit => ({
    lower:
      both(piece('M10 480L54 480L58 596Q52 614 32 614L14 612Z', ink, 80, 2) + line('M11 496H54', gold.mid, 4)) +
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
