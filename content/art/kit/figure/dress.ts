import { contour, mix, ramps, type Ramp } from '../palette.ts';
import { box, group, line, linear, mirror, path } from '../svg.ts';
import { band, cloth, type Weave } from './cloth.ts';
import { brush, gilt, giltEdge, golden, piece } from './line.ts';
import type { Sleeve } from './sleeves.ts';

const { gold, jade } = ramps;

/** Bodies hang from the neck at (0, 70); shoulders at y = 100, belt at y = 232, hem at y = 596. */
export interface Dress {
  robe: Ramp;
  trim: Ramp;
  /** Colour of flowers, scarves and linings. */
  accent: Ramp;
  metal: Ramp;
  weave: Weave;
  skin: string;
  /** The colour of what shows within the collar. */
  neck: string;
}

/** A dressed body in parts, so that every pose can put them together. */
export interface Outfit {
  /** Cloak, scarf: behind everything. */
  back?: string;
  /** From the belt to the floor, when standing. */
  lower: string;
  /** What hangs from the belt in every pose: thigh guards, aprons. */
  guards?: string;
  /** From the shoulders to the belt, neck included. */
  torso: string;
  sleeve: Sleeve;
  /** Shoulder guards, beads, capes: over the arms. */
  over?: string;
}

export const neck = (skin: string, low = 82) =>
  path(`M-20 40L-21 ${low}Q0 ${low + 22} 21 ${low}L20 40Z`, linear([mix(skin, '#a5573d', 0.5), skin]), {
    stroke: contour(skin),
    'stroke-width': 1.8,
  });

/** The collar of a robe that waits for a head. */
export const emptyCollar = path('M-24 76Q0 66 24 76L22 90Q0 112 -22 90Z', linear(['#cdb892', '#fffaf0', '#fffaf0']), {
  stroke: '#8d7048',
  'stroke-width': 1.4,
});

/** A foot in a boot or shoe, turned outwards to the right of the picture; `top` is where its shaft begins. */
const foot = (ramp: Ramp, top: number) =>
  path(
    `M14 ${top}L58 ${top}L57 566C60 578 76 586 86 598Q92 610 76 614Q56 619 36 612Q18 610 15 598Z`,
    linear([ramp.mid, ramp.dark, ramp.deep], 70),
    { stroke: contour(ramp.deep), 'stroke-width': 2, 'stroke-linejoin': 'round' },
  ) +
  brush('26 574 44 580 58 594 74 602', 6, ramp.light, 0.3, 0.1, 0.1) +
  line('M19 603Q24 610 38 611Q58 617 76 611Q85 608 87 602', '#f7ecd2', 4.2);

/** Both feet, the one at the right a step ahead. */
const feet = (one: string) => group('translate(0 -13)', mirror(one)) + one;

export const shoes = (ramp: Ramp) => feet(foot(ramp, 560));

export const boots = (ramp: Ramp, top = 520) =>
  feet(
    foot(ramp, top) +
      line(`M14 ${top + 16}L58 ${top + 16}`, gold.mid, 4) +
      brush(`26 ${top + 26} 28 ${(top + 570) / 2} 27 572`, 5, ramp.light, 0.4) +
      brush('54 556 44 566 22 566', 3, ramp.deep, 0.6, 0.2, 0.1),
  );

/** The lower edge of a robe: it breaks over the foot that stands ahead. */
export const hemline = (y: number) =>
  `M-126 ${y}Q-98 ${y + 16} -62 ${y + 6}Q-30 ${y} -6 ${y + 12}Q14 ${y + 20} 28 ${y + 10}Q52 ${y - 8} 76 ${y + 6}Q104 ${y + 16} 126 ${y - 2}`;

export const skirtOutline = `${hemline(578)}C122 540 112 500 102 440C92 360 82 290 64 214L-64 214C-78 290 -88 360 -100 440C-110 500 -124 540 -126 578Z`;
export const torsoOutline = 'M-22 74C-44 88 -66 92 -80 106L-70 240L70 240L80 106C66 92 44 88 22 74Q0 100 -22 74Z';
export const shoulders = (robe: Ramp) => line('M-22 74C-44 88 -66 92 -80 106M22 74C44 88 66 92 80 106', contour(robe.dark), 2.4);

export const skirtFolds = ['-30 240 -42 380 -70 590', '-8 250 -14 420 -24 596', '26 240 36 400 46 594', '48 244 74 420 98 590'];
export const skirtRidges = ['-46 260 -66 420 -92 580', '8 260 12 420 12 590'];

export const hem = (trim: Ramp, y = 578) => band(hemline(y - 8), 24, trim);

export const skirt = ({ robe, weave }: Dress, inside: string) =>
  cloth(skirtOutline, { ramp: robe, weave, folds: skirtFolds, ridges: skirtRidges, inside });

export const chest = ({ robe, weave }: Dress) =>
  cloth(torsoOutline, { bare: true, ramp: robe, weave, folds: ['-40 130 -30 180 -34 236', '52 130 44 190 46 236'] }) +
  shoulders(robe);

/** Crossed collar, left panel over right as the wearer sees it. */
export const crossedCollar = (trim: Ramp, under: Ramp) =>
  path('M-20 72L0 128L20 72Q0 96 -20 72Z', linear(['#fffaf0', '#e8d9ba']), { stroke: '#8d7048', 'stroke-width': 1.4 }) +
  line('M-21 78Q-10 106 4 130', under.mid, 7, { 'stroke-linecap': 'butt' }) +
  line('M21 78Q10 106 -4 130', under.mid, 7, { 'stroke-linecap': 'butt' }) +
  band('M-29 75Q-19 106 1 141', 15, trim) +
  band('M29 75Q14 134 -48 214', 15, trim);

export const ringCollar = (trim: Ramp, width = 13) =>
  band('M-25 72C-22 106 22 106 25 72', width, trim) +
  path('M-18 74Q0 104 18 74L15 68Q0 88 -15 68Z', '#fffaf0', { stroke: '#8d7048', 'stroke-width': 1 });

export const roundCollar = ({ robe, trim }: Dress) =>
  ringCollar(trim) + line('M20 96Q40 104 66 102', contour(robe.deep), 1.8, { opacity: 0.7 });

const beltOutline = 'M-72 222Q0 238 72 222L71 244Q0 260 -71 244Z';

export const sash = ({ mid, deep }: Ramp) =>
  path(beltOutline, linear([mid, deep]), { stroke: contour(deep), 'stroke-width': 2 }) +
  line('M-71 227Q0 243 71 227M-70 240Q0 256 70 240', gold.mid, 1.8);

/** An official's belt: plaques of jade, horn, silver or gold. */
export const plaques = ({ mid, deep }: Ramp, stone: Ramp = jade) =>
  path(beltOutline, linear([mid, deep]), { stroke: contour(deep), 'stroke-width': 2 }) +
  [-52, -27, 0, 27, 52]
    .map((x) =>
      box(
        x - 9,
        234 - x * x * 0.0024,
        18,
        14,
        3,
        linear([mix(stone.light, '#ffffff', 0.5), stone.mid, stone.dark], 50),
        giltEdge,
      ),
    )
    .join('');

/** The sash's ends, hanging in front. */
export const sashEnds = (ramp: Ramp, low = 470) =>
  path(`M-12 236L12 236L20 ${low}Q0 ${low + 12} -20 ${low}Z`, linear([ramp.mid, ramp.dark]), {
    stroke: contour(ramp.deep),
    'stroke-width': 2,
  }) + line(`M-8 250L-14 ${low}M8 250L14 ${low}`, gold.mid, 1.4, { opacity: 0.8 });

export const pendant = (x: number, y: number, ramp: Ramp) =>
  group(
    `translate(${x} ${y})`,
    line('M0 0L0 22', gold.mid, 2.4),
    path('M0 20A13 13 0 1 1 -0.1 20ZM0 28A5 5 0 1 0 0.1 28Z', linear(['#f2fff0', jade.mid, jade.dark], 50), {
      'fill-rule': 'evenodd',
      ...giltEdge,
    }),
    piece('M-5 47L5 47L9 96Q0 101 -9 96Z', ramp, 90, 1.3),
    line('M-2 52L-4 94M2 52L3 95', ramp.deep, 0.9, { opacity: 0.6 }),
    box(-6, 42, 12, 7, 2, gilt(), giltEdge),
  );

export const buckle = (y = 234) =>
  golden(`M-13 ${y - 9}H13L16 ${y + 2}L13 ${y + 13}H-13L-16 ${y + 2}Z`, 60) +
  path(`M-6 ${y - 3}H6V${y + 7}H-6Z`, ramps.cinnabar.mid, giltEdge);
