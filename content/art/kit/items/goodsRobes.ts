/*
 * Draws garments as strings of SVG markup, painted from back to front. The robe combines two
 * palette names with a key into the crest table: it lays down the stand, the cloth, the trims
 * clipped to the body outline, the collar, the crest and finally the belt, which therefore covers
 * the crest's lower edge where they meet. The jacket takes no arguments and has its own outline
 * and fixed colours.
 */
import { badge, dragon } from '../figure/emblems.ts';
import { ramps, type Ramp, type RampName } from '../palette.ts';
import { clip, dot, group, line, linear, path, radial } from '../svg.ts';
import { ball, bloom, cord, gleam, madeOf, rim, solid, strew } from './paint.ts';

const { gold, cinnabar, indigo, jade, paper, sandal, ink } = ramps;

/**
 * Outline of the robe, mirrored about x 64. It serves twice in robe, as the filled cloth and as
 * the clipping shape for the trims. The trims are drawn past the edge, out to x -4 and 132, and
 * rely on the clip to end exactly at the hem and cuffs.
 */
const body =
  'M52 12L64 20L76 12L126 26C128 46 126 70 122 88Q108 94 96 84L88 56L100 120Q64 130 28 120L40 56L32 84Q20 94 6 88C2 70 0 46 2 26Z';

/** What a robe wears on its breast, by the rank of its title. */
const crests = {
  // Adds two smaller dragons at x 22 and 106, each 42 from the centre, so they sit on the sleeves.
  // The king's crest has the chest dragon alone, on a slightly smaller disc.
  emperor: (ramp: Ramp) =>
    dot(64, 52, 21, radial([ramp.mid, ramp.dark, ramp.deep], 0.4, 0.35, 0.85), { stroke: gold.mid, 'stroke-width': 3 }) +
    dragon(64, 52, 0.38) +
    [22, 106].map((x) => dragon(x, 50, 0.24)).join(''),
  king: (ramp: Ramp) =>
    dot(64, 52, 19, radial([ramp.mid, ramp.dark, ramp.deep], 0.4, 0.35, 0.85), { stroke: gold.mid, 'stroke-width': 2.6 }) +
    dragon(64, 52, 0.35),
  minister: (ramp: Ramp) => badge('crane', ramp, 64, 52, 0.5),
  duke: (ramp: Ramp) => badge('qilin', ramp, 64, 52, 0.5),
  // Each crest is called with the cloth ramp first and the trim second, so the unused first
  // parameter must stay to keep the trim in place. The text lists x, y and radius for each
  // blossom.
  none: (_: Ramp, trim: Ramp) => strew('64 50 15, 22 48 9, 106 48 9, 50 96 9, 78 102 11', (x, y, r) => bloom(x, y, r, trim)),
};
/**
 * Taken from the table's keys, so a new entry becomes a valid crest at once, and a misspelt name
 * fails type checking.
 */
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
    'M46 14H82L102 22C114 42 122 66 127 92L107 98L92 60L94 108Q64 117 34 108L36 60L21 98L1 92C6 66 14 42 26 22Z',
    linear(['#ffe9a0', '#f2c244', gold.mid, gold.dark], 55),
    rim(gold),
  ) +
  // The cuffs cover the hands, as riders wear them.
  path('M1 92L21 98L24 90L4 83ZM127 92L107 98L104 90L124 83Z', ...madeOf(indigo, 60, 2)) +
  line('M35 99Q64 108 93 99', indigo.mid, 5) +
  line('M36 62L30 82M92 62L98 82', gold.dark, 2.4, { opacity: 0.7 }) +
  path('M46 14Q64 36 82 14L76 9Q64 22 52 9Z', ...madeOf(indigo, 90, 2)) +
  line('M66 25C80 32 92 38 91 52', indigo.mid, 3.6) +
  [
    [70, 27],
    [84, 36],
    [91, 50],
  ]
    .map(([x, y]) => ball(x!, y!, 3.2, cinnabar, 1.2))
    .join('') +
  dot(62, 70, 24, radial([cinnabar.mid, cinnabar.dark], 0.4, 0.35, 0.85), { stroke: gold.deep, 'stroke-width': 2.4 }) +
  dragon(62, 70, 0.42) +
  gleam('14 66 20 46 30 30', 4.6, 0.8);
