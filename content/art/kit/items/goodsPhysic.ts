/*
 * Draws four remedies as strings of SVG markup, each from a word and a tone. The tone is looked up
 * in the shared ramps and colours the main body, while wrappings, leaves and cords keep fixed
 * colours. The body or its setting goes down first, then whatever overlaps it, then the word;
 * three of the four use carved for the word and finish with highlights or hanging parts.
 */
import { stroke } from '../brush.ts';
import { points } from '../figure/line.ts';
import { letters } from '../lettering.ts';
import { lighten, ramps, type RampName } from '../palette.ts';
import { box, dot, group, line, linear, path, radial } from '../svg.ts';
import { ball, carved, cord, gleam, leaf, madeOf, rim, solid, tassel } from './paint.ts';

/** Four strengths of physic: a folded paper of powder, a coated pill, a gourd of elixir, a peach of the immortals. */
const { gold, cinnabar, jade, paper, sandal } = ramps;

/**
 * The coloured band runs from y 50 to 82, and the paper disc sits at its middle, 66, over the
 * crossing with the cord. Disc and word come after the cord, which would otherwise cut through the
 * writing.
 */
export const powder = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return group(
    'rotate(-8 64 64)',
    path('M24 34L64 20L104 34V96L64 112L24 96Z', linear([paper.light, paper.mid, paper.dark], 60), rim(sandal)),
    path('M24 34L64 56L104 34L64 20Z', linear([lighten(paper.light, 0.5), paper.mid]), rim(sandal, 2)),
    solid('M24 50L104 50V82H24Z', ramp, 20, 2.2),
    cord('M64 20V112', cinnabar.dark, 4, cinnabar.light, 1.6),
    dot(64, 66, 21, paper.light, rim(ramp, 2.4)),
    letters(word, 64, 66, 29, { face: 'heavy', fill: ramp.deep }),
    line('M64 22C52 8 44 18 62 24M64 22C76 8 84 18 66 24', cinnabar.mid, 3.4),
  );
};

/**
 * The pill rests in its silk because the folds are split: the back ones are painted before the
 * ball and the front ones after it. The ball reaches y 102, and the front fold hides its lower
 * part.
 */
export const pill = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return (
    path(
      'M8 92C14 76 34 84 40 92C46 80 82 80 88 92C94 84 114 76 120 92C112 112 92 118 64 118C36 118 16 112 8 92Z',
      linear(['#f4fff2', jade.light, jade.dark], 70),
      rim(jade),
    ) +
    dot(64, 60, 42, radial([lighten(ramp.light, 0.45), ramp.mid, ramp.dark], 0.36, 0.28, 0.85), rim(ramp)) +
    path(
      'M40 92C46 84 82 84 88 92C94 88 104 86 110 88C98 106 84 112 64 112C44 112 30 106 18 88C24 86 34 88 40 92Z',
      linear([lighten(jade.light, 0.3), jade.mid]),
      rim(jade, 2.2),
    ) +
    carved(word, 64, 60, 40, ramp) +
    gleam('32 62 34 42 50 27', 6.5, 0.85)
  );
};

/**
 * One outline forms both bulbs and narrows at y 56 to between x 50 and 78. The cord runs from 49
 * to 79 to cover that waist. The word is centred in the lower bulb, at y 88.
 */
export const gourd = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return group(
    'rotate(9 64 64)',
    path(
      'M64 30C46 30 42 46 50 56C26 62 18 88 32 106C44 120 84 120 96 106C110 88 102 62 78 56C86 46 82 30 64 30Z',
      radial([lighten(ramp.light, 0.4), ramp.mid, ramp.dark], 0.36, 0.34, 0.85),
      rim(ramp),
    ),
    cord('M49 56Q64 64 79 56', gold.dark, 6.4, gold.light, 3),
    box(57, 18, 14, 15, 3, ...madeOf(sandal, 0, 2)),
    ball(64, 14, 7, cinnabar),
    carved(word, 64, 88, 38, ramp),
    gleam('34 100 30 84 42 70', 6, 0.8),
    line('M78 58C92 56 96 64 94 70', cinnabar.mid, 3.4),
    tassel(94, 68, 0.6),
  );
};

/**
 * The second leaf is drawn at zero and mirrored before it is moved to 62 112. Given its real
 * position inside the flipped group, it would land on the negative side, with x 62 becoming -62.
 */
export const fruit = (word: string, tone: RampName) => {
  const ramp = ramps[tone];
  return (
    path(
      'M70 2C74 14 112 32 112 68C112 98 90 112 64 112C38 112 16 98 16 68C16 32 56 22 70 2Z',
      radial([lighten(ramp.light, 0.65), ramp.light, ramp.mid, ramp.dark], 0.38, 0.36, 0.8),
      rim(ramp),
    ) +
    stroke(points('69 8 82 34 80 66 70 104'), 5, ramp.dark, { opacity: 0.55 }) +
    leaf(66, 112, -24, 0.92) +
    group('translate(62 112) scale(-1 1)', leaf(0, 0, -24, 0.92)) +
    leaf(48, 116, 2, 0.7) +
    carved(word, 62, 66, 42, ramp) +
    gleam('27 74 29 52 46 33', 7, 0.85)
  );
};
