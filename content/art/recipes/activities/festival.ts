import { folders } from '../../kit/folder.ts';
import { letters } from '../../kit/lettering.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { worldNight } from '../home/worldNight.ts';
import { gilt } from '../../kit/surfaces.ts';
import { blur, box, dot, line, linear, linearAt, n, oval, path, radial, shrink } from '../../kit/svg.ts';

const { cinnabar, gold, paper, sandal } = ramps;

const body = 'M34 8Q78 -6 122 8L138 128Q78 150 18 128Z';

/** A sky lantern of oiled paper, lit from within; it flies with a prize under it. */
const skyLantern = (tone: RampName, word: string) => {
  const ramp = ramps[tone];
  return (
    path(
      body,
      linearAt(
        [78, 0],
        [78, 142],
        [
          [0, ramp.mid],
          [0.45, ramp.light],
          [1, '#fff0b0'],
        ],
      ),
      { stroke: ramp.deep, 'stroke-width': 3 },
    ) +
    line('M56 3Q48 70 46 136M100 3Q108 70 110 136', ramp.dark, 1.8, { opacity: 0.5 }) +
    oval(78, 130, 60, 12, '#fff6d0', { stroke: gold.dark, 'stroke-width': 3.4 }) +
    path('M78 128C66 118 72 104 78 92C84 104 90 118 78 128Z', linear(['#ffffff', '#ffb347', cinnabar.mid]), {
      stroke: cinnabar.mid,
      'stroke-width': 1.4,
    }) +
    letters(word, 78, 62, 56, { face: 'brush', fill: ramp.deep }) +
    line('M30 134L64 170M126 134L92 170M78 142V170', gold.dark, 2.4) +
    path('M58 168H98L92 178H64Z', linear([sandal.light, sandal.dark]), { stroke: sandal.deep, 'stroke-width': 2 })
  );
};

const spark = (colour: string) =>
  blur(9, path(body, 'none', { stroke: colour, 'stroke-width': 20 })) +
  path(body, 'none', { stroke: '#fffbe6', 'stroke-width': 4 }) +
  dot(
    78,
    72,
    70,
    radial([
      [0, '#fff6c8', 0.6],
      [1, '#ffd25e', 0],
    ]),
  );

const roller = () =>
  box(6, 4, 55, 10, 5, linear([sandal.light, sandal.mid, sandal.deep]), { stroke: sandal.deep, 'stroke-width': 1.8 }) +
  [1, 54].map((x) => box(x, 2, 12, 14, 4, gilt(0), { stroke: gold.deep, 'stroke-width': 1.6 })).join('');

const slip = () =>
  box(8, 0, 51, 184, 0, linear([cinnabar.mid, cinnabar.dark])) +
  box(13, 6, 41, 172, 1, linear([paper.light, paper.mid]), { stroke: gold.mid, 'stroke-width': 1.6 }) +
  line([20, 60, 100, 140].map((y) => `M${n(18)} ${y}h6M${n(43)} ${y}h6`).join(''), paper.dark, 1.4);

/** A lantern and its glow lie one on the other, with room for the glow all round. */
const afloat = (drawing: string) => shrink(0.84, [78, 110], drawing);

export const festival = folders({
  'def/assets/festival': { 'bg_mask_world.png': [2366, 1920, worldNight, 0.5] },
  'def/assets/festival/zhongqiu': {
    'ic_festival_zq.png': [156, 179, () => afloat(skyLantern('gold', '月'))],
    'ic_festival_zq_spark.png': [156, 179, () => afloat(spark('#ffd25e'))],
    'ic_festival_roll_paper.png': [67, 184, slip],
    'ic_festival_roll_paper_handle.png': [67, 18, roller],
  },
  'def/assets/festival/guoqing': {
    'ic_festival_gq.png': [156, 179, () => afloat(skyLantern('cinnabar', '福'))],
    'ic_festival_gq_spark.png': [156, 179, () => afloat(spark('#ff8a5a'))],
  },
});
