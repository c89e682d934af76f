import { badge, dragon } from '../figure/emblems.ts';
import { letters } from '../lettering.ts';
import { ramps, type Ramp, type RampName } from '../palette.ts';
import { clip, dot, group, line, linear, path, radial } from '../svg.ts';
import { ball, bloom, cord, gleam, madeOf, rim, solid, strew } from './paint.ts';

const { gold, cinnabar, jade, paper, sandal, ink } = ramps;

const body =
  'M52 12L64 20L76 12L126 26C128 46 126 70 122 88Q108 94 96 84L88 56L100 120Q64 130 28 120L40 56L32 84Q20 94 6 88C2 70 0 46 2 26Z';

/** What a robe wears on its breast, by the rank of its title. */
const crests = {
  emperor: (ramp: Ramp) =>
    dot(64, 52, 21, radial([ramp.mid, ramp.dark, ramp.deep], 0.4, 0.35, 0.85), { stroke: gold.mid, 'stroke-width': 3 }) +
    dragon(64, 52, 0.38) +
    [22, 106].map((x) => dragon(x, 50, 0.24)).join(''),
  king: (ramp: Ramp) =>
    dot(64, 52, 19, radial([ramp.mid, ramp.dark, ramp.deep], 0.4, 0.35, 0.85), { stroke: gold.mid, 'stroke-width': 2.6 }) +
    dragon(64, 52, 0.35),
  minister: (ramp: Ramp) => badge('crane', ramp, 64, 52, 0.5),
  duke: (ramp: Ramp) => badge('qilin', ramp, 64, 52, 0.5),
  none: (_: Ramp, trim: Ramp) => strew('64 50 15, 22 48 9, 106 48 9, 50 96 9, 78 102 11', (x, y, r) => bloom(x, y, r, trim)),
};
export type Crest = keyof typeof crests;

/** A robe spread out on its stand. */
export const robe = (cloth: RampName, trimName: RampName, crest: Crest) => {
  const [ramp, trim] = [ramps[cloth], ramps[trimName]];
  return (
    cord('M0 24H128', sandal.deep, 8, sandal.light, 3.6) +
    [-1, 129].map((x) => ball(x, 24, 6, gold, 1.8)).join('') +
    path(body, ...madeOf(ramp, 55)) +
    clip(
      path(body, '#000'),
      path('M-4 78Q20 96 36 74V98H-4ZM132 78Q108 96 92 74V98H132Z', linear([trim.light, trim.mid, trim.dark])),
      path('M20 108Q64 120 108 108V132H20Z', linear([trim.light, trim.mid, trim.dark])),
      line('M20 108Q64 120 108 108M-2 78Q20 95 36 74M130 78Q108 95 92 74', gold.mid, 2.6),
      line('M46 80Q42 98 40 112M82 80Q86 98 88 112M64 84V114', ramp.deep, 2, { opacity: 0.5 }),
    ) +
    solid('M52 12L64 20L76 12L81 15L68 42L50 70L42 66L57 40L47 15Z', trim, 20, 2) +
    path('M52 12L64 31L76 12L70 9H58Z', linear([paper.light, paper.dark]), rim(sandal, 1.8)) +
    crests[crest](ramp, trim) +
    path('M40 72Q64 79 88 72L90 83Q64 90 38 83Z', linear([ink.mid, ink.deep]), rim(ink, 2)) +
    [48, 64, 80]
      .map((x) =>
        group(`translate(${x} ${x === 64 ? 81 : 79})`, path('M-6 -4H6V5H-6Z', linear(['#f4fff2', jade.mid]), rim(gold, 1.8))),
      )
      .join('') +
    gleam('10 66 9 48 14 34', 4, 0.5)
  );
};

/** Riding jacket of imperial yellow: who wears it is under the throne's protection. */
export const yellowJacket = () =>
  path(
    'M48 18L64 26L80 18L102 26L124 70L104 82L94 64V108Q64 116 34 108V64L24 82L4 70L26 26Z',
    linear(['#ffe9a0', '#f2c244', gold.mid, gold.dark], 55),
    rim(gold),
  ) +
  line('M64 28V110M6 66L26 78M122 66L102 78M36 102Q64 110 92 102', cinnabar.mid, 4) +
  path('M48 18L64 26L80 18L76 10H52Z', ...madeOf(cinnabar, 90, 2)) +
  [44, 62, 80].map((y) => line(`M52 ${y}H76`, cinnabar.dark, 3.4) + ball(64, y, 4.4, gold, 1.4)).join('') +
  [44, 84]
    .map(
      (x) =>
        dot(x, 84, 10, 'none', { stroke: gold.dark, 'stroke-width': 2 }) +
        letters('寿', x, 84, 12, { face: 'heavy', fill: gold.dark }),
    )
    .join('') +
  gleam('22 58 28 42 40 29', 4.6, 0.8);
