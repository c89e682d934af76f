import { contour, mix, ramps, type Ramp } from '../../palette.ts';
import { clip, dot, group, line, linear, path, radial } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import { boots, chest, crossedCollar, skirtFolds, torsoOutline, type Dress, type Outfit } from '../dress.ts';
import { beast } from '../emblems.ts';
import { gem } from '../hair/jewels.ts';
import { both, brush, gilt, giltEdge, golden, piece } from '../line.ts';
import { fur } from '../fur.ts';
import { panel, type Mail } from '../mail.ts';
import { closeSleeve } from '../sleeves.ts';
import { trousers, tunic } from './working.ts';

const { gold, cinnabar, ink, silver, sandal, paper } = ramps;

/** A cloak that is blown to one side. */
export const cloak = (ramp: Ramp, border: Ramp) =>
  cloth(
    'M-66 96C-112 210 -158 380 -208 520C-194 548 -162 556 -138 544C-112 574 -66 584 -30 570Q60 596 132 560C140 420 118 220 66 96Z',
    {
      ramp,
      folds: ['-84 150 -122 340 -170 550', '-74 170 -100 360 -126 556', '92 170 108 360 106 580'],
      ridges: ['-92 170 -140 360 -190 520'],
      inside: band('M-216 508C-194 536 -162 544 -138 532C-112 562 -66 572 -30 558Q60 584 140 548', 14, border),
    },
  );

const warSkirt = ({ robe, trim, weave }: Dress) =>
  cloth('M-62 220C-76 320 -92 430 -98 530Q-48 548 0 540Q48 548 98 530C92 430 76 320 62 220Z', {
    ramp: robe,
    weave,
    folds: skirtFolds,
    inside: band('M-104 518Q-48 536 0 528Q48 536 104 518', 18, trim),
  });

const breast = 'M-24 78C-44 90 -62 94 -74 106L-68 238L68 238L74 106C62 94 44 90 24 78Q0 104 -24 78Z';
const tasset = 'M8 232L68 232C82 310 92 390 96 448Q56 470 18 452Z';

const straps = both(
  line('M50 98L18 150L56 214', cinnabar.deep, 11) +
    line('M50 98L18 150L56 214', cinnabar.mid, 7) +
    line('M50 98L18 150L56 214', gold.mid, 1.6),
);

/** A polished plate on the chest, with clouds engraved round its boss. */
const mirrorDisc = (x: number, y: number, r: number) =>
  group(
    `translate(${x} ${y}) scale(${r / 33})`,
    dot(0, 0, 33, gilt(55), giltEdge),
    dot(0, 0, 26, radial([silver.light, silver.mid, silver.dark, silver.deep], 0.3, 0.26, 1), {
      stroke: gold.deep,
      'stroke-width': 2,
    }),
    [0, 90, 180, 270]
      .map((turn) =>
        group(`rotate(${turn + 20})`, line('M5 -12C0 -20 -10 -18 -9 -11M10 -13C16 -18 21 -11 16 -8', silver.deep, 2.2)),
      )
      .join(''),
    dot(0, 0, 7, gilt(60), giltEdge),
    Array.from({ length: 12 }, (_, i) => group(`rotate(${i * 30})`, dot(0, -29.5, 1.7, gold.light))).join(''),
  );

/** The scarf that keeps the gorget from chafing. */
const neckcloth = (ramp: Ramp) =>
  piece('M-30 68C-44 84 -56 96 -50 108C-24 98 -12 116 0 122C12 116 24 98 50 108C56 96 44 84 30 68Q0 104 -30 68Z', ramp, 90, 2) +
  golden('M-6 112L0 104L6 112L0 124Z');

/** What a quiver or a satchel hangs from: over one shoulder, under the girdle. */
const baldric =
  clip(path(torsoOutline, '#000'), band('M-56 82C-34 122 20 186 74 232', 12, ink)) +
  group('translate(-14 137) rotate(47)', golden('M-8 -10H8V10H-8Z', 60), line('M-2 -4V4', gold.deep, 2.4));

const girdle = (ramp: Ramp, guard: string) =>
  path('M-74 220Q0 238 74 220L74 246Q0 264 -74 246Z', linear([ramp.mid, ramp.deep]), { stroke: ramp.deep, 'stroke-width': 2 }) +
  line('M-73 225Q0 243 73 225M-73 241Q0 259 73 241', gold.mid, 2) +
  guard;

const plate = (metal: Ramp) =>
  linear(
    [
      [0, metal.light],
      [0.5, metal.mid],
      [1, metal.dark],
    ],
    65,
  );
const pauldron = (metal: Ramp, crest: string) =>
  path('M58 92C88 82 116 104 122 150C112 170 92 176 76 170C66 144 58 120 58 92Z', plate(metal), {
    stroke: mix(metal.deep, ink.deep, 0.35),
    'stroke-width': 2,
    'stroke-linejoin': 'round',
  }) +
  line('M64 106Q92 104 116 134M68 124Q92 124 116 150M73 144Q92 146 108 162', metal.deep, 1.8, { opacity: 0.7 }) +
  line('M61 94C88 86 113 106 119 149', gold.light, 2.6) +
  crest;
const lionCrest = group('translate(92 122) rotate(24)', beast(0.62));

const armoured = (dress: Dress, mail: Mail, front: string, crest = lionCrest): Outfit => ({
  back: cloak(dress.trim, dress.robe),
  lower: boots(ink) + warSkirt(dress),
  guards: both(panel(tasset, mail, dress.metal, dress.trim)),
  torso:
    dress.neck +
    panel(breast, mail, dress.metal, dress.trim) +
    front +
    neckcloth(dress.accent) +
    girdle(dress.accent, group('translate(0 246)', beast(1))),
  sleeve: closeSleeve({ ...dress, trim: dress.metal }),
  over: both(pauldron(dress.metal, crest)),
});

export const war = {
  /** Scales, crossed straps and a mirror on the heart. */
  scales: (dress: Dress) => armoured(dress, 'scales', straps + mirrorDisc(0, 164, 33)),
  /** Two bright discs turn the sun against the enemy. */
  bright: (dress: Dress) =>
    armoured(
      dress,
      'peaks',
      line('M0 100V226', cinnabar.deep, 9) +
        line('M0 100V226', cinnabar.mid, 5.4) +
        line('M0 100V226', gold.mid, 1.4) +
        mirrorDisc(-40, 146, 24) +
        mirrorDisc(40, 146, 24) +
        golden('M-10 190L0 180L10 190L0 204Z'),
    ),
  /** Laced strips from throat to knee, the plain coat of the frontier. */
  strips: (dress: Dress): Outfit => ({
    ...armoured(
      dress,
      'strips',
      golden('M-20 132Q0 118 20 132L16 166Q0 182 -16 166Z', 60) + dot(0, 150, 8, cinnabar.mid, giltEdge),
      '',
    ),
    back: '',
  }),
  /** Riveted brocade of the palace guard. */
  brocade: (dress: Dress): Outfit => ({
    back: cloak(dress.trim, dress.robe),
    lower: boots(ink) + warSkirt({ ...dress, robe: dress.trim }),
    guards: both(panel(tasset, 'studs', dress.robe, dress.metal)),
    torso:
      dress.neck +
      panel(breast, 'studs', dress.robe, dress.metal) +
      mirrorDisc(0, 158, 27) +
      piece('M-24 74Q0 112 24 74L30 84Q0 126 -30 84Z', dress.metal, 70, 1.6) +
      girdle(ink, golden('M-20 230H20L24 244L20 258H-20L-24 244Z', 60) + dot(0, 244, 7, cinnabar.mid, giltEdge)),
    sleeve: closeSleeve({ ...dress, trim: dress.metal }),
    over: both(
      panel('M58 92C88 82 116 104 122 154C110 174 90 180 74 174C66 146 58 120 58 92Z', 'studs', dress.robe, dress.metal),
    ),
  }),
  /** Robe over one shoulder, mail on the other: commanders who also write poems. */
  half: (dress: Dress): Outfit => {
    const mailed = armoured(dress, 'scales', '');
    const drape = 'M24 78C44 90 66 92 80 106L72 240L40 300C20 280 -10 250 -66 240C-40 190 -4 140 24 78Z';
    return {
      ...mailed,
      torso:
        dress.neck +
        panel(breast, 'scales', dress.metal, dress.trim) +
        cloth(drape, {
          ramp: dress.robe,
          weave: dress.weave,
          folds: ['46 100 30 180 -30 236', '62 110 54 190 20 262'],
          inside: band('M26 72C-4 142 -40 192 -74 240', 17, dress.trim),
        }) +
        piece('M-26 72Q0 110 26 72L22 62Q0 86 -22 62Z', paper, 80, 1.6) +
        girdle(dress.trim, group('translate(-18 246)', beast(0.8))),
      sleeve: closeSleeve({ ...dress, trim: dress.metal }),
      over: both(''),
    };
  },
  /** Black iron and fur, from beyond the wall. */
  savage: (dress: Dress): Outfit => ({
    back: cloak(ink, sandal),
    lower: boots(sandal) + trousers(ink) + tunic(dress, 470),
    guards: both(panel('M10 232L68 232C78 290 84 340 86 380Q56 400 18 384Z', 'leather', sandal, ink)),
    torso:
      dress.neck +
      panel(breast, 'strips', dress.metal, ink) +
      group('translate(0 158)', beast(0.95)) +
      girdle(sandal, dot(0, 243, 11, gilt(60), giltEdge)),
    sleeve: closeSleeve({ ...dress, trim: sandal }, 70, 1.1),
    over:
      both(fur('30 92 58 92 86 108 108 140', 34, sandal)) +
      both(line('M40 92Q24 104 14 116', gold.deep, 5)) +
      golden('M-12 112H12L8 128Q0 134 -8 128Z'),
  }),
  /** Boiled leather of scouts and archers. */
  leather: (dress: Dress): Outfit => ({
    lower: boots(sandal) + trousers(ink) + tunic(dress, 430),
    guards: both(panel('M12 232L66 232C74 280 80 320 82 350Q52 366 18 352Z', 'leather', sandal, dress.trim)),
    torso:
      dress.neck +
      chest(dress) +
      crossedCollar(dress.trim, paper) +
      panel('M-58 128Q0 112 58 128L64 238L-64 238Z', 'leather', sandal, dress.trim) +
      baldric +
      girdle(sandal, dot(0, 243, 10, gilt(60), giltEdge)),
    sleeve: closeSleeve({ ...dress, trim: sandal }),
  }),
  /** A light breastplate over silks, for the women who lead the van. */
  heroine: (dress: Dress): Outfit => ({
    back: cloak(dress.accent, dress.trim),
    lower:
      boots(dress.trim, 532) +
      cloth('M-58 220C-78 330 -104 440 -116 546Q-56 564 0 556Q56 564 116 546C104 440 78 330 58 220Z', {
        ramp: dress.robe,
        weave: dress.weave,
        folds: skirtFolds,
        inside: band('M-122 534Q-56 552 0 544Q56 552 122 534', 16, dress.trim),
      }),
    guards: both(panel('M6 230L60 230C74 290 82 340 80 372L46 408L14 372Z', 'scales', dress.metal, dress.trim)),
    torso:
      dress.neck +
      chest(dress) +
      crossedCollar(dress.trim, paper) +
      path('M-56 132Q0 112 56 132C62 168 58 206 64 236L-64 236C-58 206 -62 168 -56 132Z', plate(dress.metal), {
        stroke: contour(dress.metal.deep),
        'stroke-width': 2.2,
      }) +
      line('M-54 136Q0 116 54 136', gold.light, 2.6) +
      both(
        line('M10 204C30 210 50 200 46 184C42 172 28 178 32 188M10 204C20 190 22 172 12 158', dress.metal.deep, 2, {
          opacity: 0.65,
        }),
      ) +
      golden('M0 134L14 156L0 182L-14 156Z') +
      gem(0, 157, 6, dress.accent) +
      girdle(dress.accent, golden('M-17 232H17L21 244L17 256H-17L-21 244Z', 60)) +
      brush('-10 254 -22 320 -10 392', 14, dress.accent.mid, 1, 0.5, 0.2) +
      brush('4 254 12 310 2 370', 12, dress.accent.light, 1, 0.5, 0.2),
    sleeve: closeSleeve({ ...dress, trim: dress.metal }, 66, 0.9),
    over: both(
      path('M52 94C80 86 102 104 106 142C96 156 82 160 68 154C60 132 54 114 52 94Z', plate(dress.metal), {
        stroke: contour(dress.metal.deep),
        'stroke-width': 2,
      }) +
        line('M55 97C78 90 98 108 103 141', gold.light, 2.4) +
        golden('M76 112L84 124L78 138L70 124Z'),
    ),
  }),
} satisfies Record<string, (dress: Dress) => Outfit>;
