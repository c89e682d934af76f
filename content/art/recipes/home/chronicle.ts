/*
 * Paints one tall page as a single string of markup, from the paper up to the seal. The ink
 * landscape is built in its own coordinates, moved up by 92 and clipped to the rectangle that the
 * thin inner frame later traces, so no ink passes the frame. The steps end at 1760 there, which
 * becomes 1668 on the page, just above the clip's lower edge at 1680. The darkened rim lies over
 * the landscape but under the frame, brush stroke, title and seal, which therefore keep their full
 * colour.
 */
import { sweep } from '../../kit/brush.ts';
import { letters, seal } from '../../kit/lettering.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { hall } from '../../kit/scene/hall.ts';
import { mist, mountains, tree } from '../../kit/scene/land.ts';
import { balustrade, stairs } from '../../kit/scene/stairs.ts';
import { blur, box, clip, fade, group, line, linear, move, path, radial } from '../../kit/svg.ts';

const { cinnabar, gold, ink, jade, paper, sandal } = ramps;
/**
 * The page and the mist share this tone. That lets the mist dissolve the mountains and the foot of
 * the steps into the paper; with a colour of its own it would show as pale patches.
 */
const sheet = mix(paper.light, paper.mid, 0.55);

/** Somebody in a new robe, seen from behind; (x, y) is where he stands. */
const newcomer = (x: number, y: number) =>
  move(
    x,
    y,
    blur(3, path('M-34 2Q0 -8 46 2Q0 12 -34 2Z', ink.deep, { opacity: 0.45 })),
    path('M-17 -92C-24 -60 -30 -26 -30 0Q0 6 30 0C30 -26 24 -60 17 -92Z', linear([jade.mid, jade.dark, jade.deep], 20), {
      stroke: jade.deep,
      'stroke-width': 2.4,
    }),
    path(
      'M-16 -92C-34 -84 -42 -58 -44 -34L-26 -30L-20 -62ZM16 -92C34 -84 42 -58 44 -34L26 -30L20 -62Z',
      linear([jade.mid, jade.dark]),
      { stroke: jade.deep, 'stroke-width': 2.4 },
    ),
    line('M-25 -50H25', gold.mid, 5),
    path('M-13 -96V-108C-18 -134 18 -134 13 -108V-96Z', ink.deep),
    line('M-12 -112C-26 -118 -36 -112 -46 -106M12 -112C26 -118 36 -112 46 -106', ink.deep, 5),
  );

/** The steps of the palace in ink, fading out towards the text. */
const wash = () =>
  fade(
    0.62,
    move(0, 1330, mountains({ seed: 'chronicle far', width: 1080, height: 330, colour: ink.light, mist: sheet, peaks: 7 })),
    mist(540, 1330, 1500, 200, sheet, 0.95),
    hall(540, 1440, 1.35, { width: 330, depth: 110, storeys: 2, bays: 7, tiles: 'ink', roofRise: 66 }),
    [90, 990].map((x, i) => tree('pine', x, 1500, 300, `chronicle ${i}`)).join(''),
  ) +
  mist(540, 1455, 1300, 130, sheet, 0.95) +
  fade(0.8, stairs(540, 1440, 1760, 380, 200, 26), balustrade(90, 1540, 240, 60), balustrade(750, 1540, 240, 60)) +
  mist(540, 1775, 1500, 190, sheet, 1) +
  newcomer(540, 1700);

/** The court's chronicle, opened at a fresh page; the writing comes from the story. */
export const chronicle = (): string =>
  box(0, 0, 1080, 1920, 0, linear([mix(sheet, paper.light, 0.5), sheet, mix(sheet, paper.dark, 0.25)], 80)) +
  clip(path('M88 146H992V1680H88Z', '#000'), move(0, -92, wash())) +
  box(
    0,
    0,
    1080,
    1920,
    0,
    radial(
      [
        [0.55, paper.dark, 0],
        [1, paper.deep, 0.5],
      ],
      0.5,
      0.5,
      0.72,
    ),
  ) +
  line('M72 130H1008V1696H72Z', cinnabar.dark, 8, { opacity: 0.8 }) +
  line('M88 146H992V1680H88Z', cinnabar.dark, 2.4, { opacity: 0.8 }) +
  group('translate(300 215)', fade(0.1, sweep(480, 150, ink.dark, 'chronicle'))) +
  letters('丹墀录', 530, 290, 128, { face: 'brush', fill: sandal.deep, spacing: 14 }) +
  seal('御览', 790, 330, 62, 4);
