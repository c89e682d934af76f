import { contour, ramps } from '../../palette.ts';
import { dot, line, linear, mirror } from '../../svg.ts';
import { band, cloth } from '../cloth.ts';
import {
  chest,
  crossedCollar,
  hem,
  pendant,
  plaques,
  ringCollar,
  roundCollar,
  sash,
  sashEnds,
  shoes,
  shoulders,
  skirt,
  torsoOutline,
  type Dress,
  type Outfit,
} from '../dress.ts';
import { badge, dragon, surf, taiji, type Creature } from '../emblems.ts';
import { both, brush, golden, piece } from '../line.ts';
import { wideSleeve } from '../sleeves.ts';

const { gold, cinnabar, ink, paper } = ramps;

export interface CivilDress extends Dress {
  badge: Creature;
}

const scholar = (dress: Dress): Outfit => ({
  lower: shoes(ink) + skirt(dress, hem(dress.trim)),
  torso:
    dress.neck +
    chest(dress) +
    crossedCollar(dress.trim, paper) +
    sash(dress.trim) +
    sashEnds(dress.trim) +
    pendant(-40, 246, dress.accent),
  sleeve: wideSleeve(dress),
});

/** Round-collared court robe; hem and belt grow richer with the badge. */
const court = (dress: CivilDress): Outfit => ({
  lower:
    shoes(ink) +
    skirt(
      dress,
      [0, 1, 2]
        .map((row) =>
          line(
            `M-140 ${562 + row * 13}Q-105 ${548 + row * 13} -70 ${562 + row * 13}T0 ${566 + row * 13}T70 ${562 + row * 13}T140 ${562 + row * 13}`,
            [ramps.jade.mid, gold.light, ramps.indigo.light][row]!,
            5,
            { opacity: 0.9 },
          ),
        )
        .join(''),
    ),
  torso:
    dress.neck +
    chest(dress) +
    roundCollar(dress) +
    badge(dress.badge, ramps.indigo, 0, 158, 1.2) +
    plaques(cinnabar, dress.metal),
  sleeve: wideSleeve(dress),
});

export const civil = {
  scholar,
  court,
  /** The dragon robe of princes: coiled dragons and breaking waves. */
  prince: (dress: CivilDress): Outfit => ({
    lower: shoes(ink) + skirt(dress, surf(548) + [-62, 62].map((x) => dragon(x, 470, 0.62, dress.metal, dress.accent)).join('')),
    torso:
      dress.neck +
      chest(dress) +
      dragon(0, 158, 0.92, dress.metal, dress.accent) +
      ringCollar(dress.trim, 15) +
      plaques(dress.trim, gold),
    sleeve: wideSleeve(dress),
  }),
  /** A long open coat over the robe, feathers at its edge: strategists and hermits. */
  crane: (dress: Dress): Outfit => {
    const inner = { ...dress, robe: paper, weave: 'plain' as const };
    const front = 'M-70 100C-96 250 -128 430 -152 584Q-100 604 -66 596C-50 420 -40 240 -30 78C-46 88 -62 92 -70 100Z';
    const feathers =
      band('M-158 574Q-100 596 -58 586', 26, dress.trim, false) +
      [-146, -128, -110, -92, -74]
        .map((x) => brush(`${x} 566 ${x - 3} 582 ${x + 1} 602`, 9, paper.light, 0.85, 0.5, 0.1))
        .join('');
    const coat = cloth(front, {
      ramp: dress.robe,
      weave: dress.weave,
      folds: ['-66 120 -96 340 -128 592', '-50 110 -66 340 -84 596'],
      ridges: ['-60 116 -82 340 -108 590'],
      inside: feathers + band('M-26 74C-36 240 -46 420 -62 600', 17, dress.trim),
    });
    return {
      lower: shoes(ink) + skirt(inner, hem(dress.trim)),
      torso:
        dress.neck +
        chest(inner) +
        crossedCollar(dress.trim, dress.robe) +
        sash(dress.trim) +
        sashEnds(dress.trim, 440) +
        coat +
        mirror(coat),
      sleeve: wideSleeve(dress),
    };
  },
  /** A man of the Way: black borders and the turning halves. */
  priest: (dress: Dress): Outfit => ({
    lower: shoes(ink) + skirt(dress, band('M-132 566Q-62 584 0 578Q62 584 132 566', 44, ink)),
    torso: dress.neck + chest(dress) + crossedCollar(ink, paper) + sash(ink) + sashEnds(ink, 420) + taiji(0, 330, 20),
    sleeve: wideSleeve({ ...dress, trim: ink }),
  }),
  /** Patched mantle over one shoulder, and beads. */
  monk: (dress: Dress): Outfit => {
    const mantle =
      'M-76 108C-60 92 -44 88 -26 80C4 124 46 170 78 224C92 320 112 440 122 540Q60 562 4 552C-20 440 -50 300 -68 236Z';
    return {
      lower: shoes(ramps.sandal) + skirt(dress, hem(dress.robe)),
      torso:
        dress.neck +
        chest(dress) +
        crossedCollar(dress.robe, paper) +
        cloth(mantle, {
          ramp: dress.trim,
          folds: ['-40 110 20 220 40 540', '0 140 50 260 84 540'],
          inside:
            [
              'M-90 150L130 250',
              'M-70 230L140 320',
              'M-50 310L140 390',
              'M-40 390L140 460',
              'M-30 470L140 530',
              'M-30 90L40 560',
              'M20 110L100 560',
            ]
              .map((seam) => line(seam, gold.mid, 2.6, { opacity: 0.85 }))
              .join('') + band('M-26 80C4 124 46 170 78 224', 12, dress.trim),
        }) +
        golden('M-40 104A15 15 0 1 1 -40.1 104ZM-40 111A8 8 0 1 0 -39.9 111Z', 60),
      sleeve: wideSleeve({ ...dress, trim: dress.robe }),
      over:
        Array.from({ length: 19 }, (_, i) => {
          const a = (i / 18) * Math.PI;
          return dot(-Math.cos(a) * 46, 92 + Math.sin(a) * 96, 6, linear([ramps.sandal.light, ramps.sandal.dark]), {
            stroke: ramps.sandal.deep,
            'stroke-width': 1.4,
          });
        }).join('') + piece('M-5 194L5 194L8 222Q0 228 -8 222Z', cinnabar),
    };
  },
  /** Long gown, short waistcoat, purse: money without rank. */
  merchant: (dress: Dress): Outfit => ({
    lower: shoes(ink) + skirt(dress, hem(dress.trim)),
    torso:
      dress.neck +
      chest(dress) +
      cloth('M-22 74C-40 86 -54 90 -64 98L-68 262Q-30 276 -4 270L-4 96Z', {
        ramp: dress.trim,
        weave: 'coins',
        inside: band('M-72 256Q-30 268 0 262', 10, dress.accent),
      }) +
      cloth('M22 74C40 86 54 90 64 98L68 262Q30 276 4 270L4 96Z', {
        ramp: dress.trim,
        weave: 'coins',
        inside: band('M72 256Q30 268 0 262', 10, dress.accent),
      }) +
      band('M-22 72Q-14 96 0 104Q14 96 22 72', 11, dress.accent) +
      [122, 158, 194, 230]
        .map(
          (y) =>
            line(`M-16 ${y}H16`, gold.deep, 5) +
            line(`M-16 ${y}H16`, gold.mid, 3) +
            dot(0, y, 4.6, gold.light, { stroke: gold.deep, 'stroke-width': 1.3 }),
        )
        .join('') +
      line('M38 262L42 286', gold.mid, 2.4) +
      piece('M30 286C20 318 28 334 44 334C60 334 66 316 54 286Q42 280 30 286Z', dress.accent) +
      line('M30 291Q42 297 54 291', gold.light, 2.6),
    sleeve: wideSleeve({ ...dress, trim: dress.robe }),
  }),
  /** Plain gown, a satchel of herbs and a gourd. */
  physician: (dress: Dress): Outfit => ({
    lower: shoes(ramps.sandal) + skirt(dress, hem(dress.trim)),
    torso:
      dress.neck +
      chest(dress) +
      crossedCollar(dress.trim, paper) +
      sash(dress.trim) +
      line('M-60 100Q0 180 66 262', ramps.sandal.deep, 11) +
      line('M-60 100Q0 180 66 262', ramps.sandal.mid, 7) +
      piece(
        'M-50 262C-60 268 -60 284 -51 288C-64 296 -62 322 -44 322C-26 322 -24 296 -37 288C-28 284 -28 268 -38 262Q-44 256 -50 262Z',
        { ...gold, light: ramps.paper.light },
      ) +
      line('M-44 246V260M-53 287H-35', cinnabar.mid, 3.4),
    sleeve: wideSleeve(dress),
  }),
  /** The emperor's robe: twelve emblems, five colours of surf. */
  emperor: (dress: CivilDress): Outfit => ({
    lower: shoes(cinnabar) + skirt(dress, surf(544) + dragon(-62, 430, 0.78) + dragon(62, 430, 0.78) + sashEnds(dress.trim, 520)),
    torso:
      dress.neck +
      chest(dress) +
      dragon(0, 162, 1.02) +
      both(
        piece('M10 74C40 84 76 92 92 124C72 132 52 118 30 112Q14 106 0 110V98Q8 88 10 74Z', dress.trim, 60, 1.6) +
          line('M88 122C70 126 52 112 30 106', gold.mid, 2.4) +
          dot(58, 106, 6, gold.light, { stroke: gold.deep, 'stroke-width': 1.2 }),
      ) +
      plaques(dress.trim, gold),
    sleeve: wideSleeve(dress),
  }),
  /** Undyed hemp, for a player who has no rank yet. */
  commoner: (dress: Dress): Outfit => {
    const hemp = { ...dress, weave: 'hemp' as const };
    return {
      lower: shoes(ramps.sandal) + skirt(hemp, line('M0 230V600', contour(dress.robe.deep), 2.4) + hem(dress.trim)),
      torso:
        dress.neck +
        chest(hemp) +
        piece('M-20 72L0 112L20 72Q0 92 -20 72Z', paper, 80, 1.4) +
        both(band('M27 74Q12 110 7 236', 13, dress.trim, false)) +
        piece('M-72 224Q0 240 72 224L71 240Q0 256 -71 240Z', ramps.sandal, 90, 1.8) +
        both(
          brush('4 248 12 300 9 352', 8, ramps.sandal.dark, 1, 0.7, 0.4) +
            brush('4 248 11 300 8 350', 4, ramps.sandal.light, 1, 0.7, 0.4),
        ) +
        piece('M-9 238H9L11 254H-11Z', ramps.sandal, 60, 1.6),
      sleeve: wideSleeve(hemp),
    };
  },
  /** The clothes of prisoners. */
  convict: (dress: Dress): Outfit => {
    const coarse = { ...dress, robe: paper, weave: 'hemp' as const };
    return {
      lower:
        shoes(ramps.sandal) +
        skirt(coarse, brush('-60 560 -50 590 -60 610', 12, paper.dark) + brush('40 556 52 588 40 610', 12, paper.dark)),
      torso:
        dress.neck +
        cloth(torsoOutline, {
          bare: true,
          ramp: paper,
          weave: 'hemp',
          folds: ['-40 130 -30 180 -34 236', '52 130 44 190 46 236'],
        }) +
        shoulders(paper) +
        crossedCollar(paper, paper) +
        dot(6, 168, 30, 'none', { stroke: ink.dark, 'stroke-width': 4 }) +
        line('M-8 152H20V184H-8ZM6 158V180M6 166L-2 178M6 166L14 178', contour(ink.dark), 4.4) +
        sash(ramps.sandal),
      sleeve: wideSleeve({ ...coarse, trim: paper }),
    };
  },
} satisfies Record<string, (dress: CivilDress) => Outfit>;
