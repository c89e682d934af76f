/*
 * Paints two scenes for a tall screen: the list of those who passed, hung on the palace wall, and
 * the hall of a wedding. Each is a chain of strings from back to front, with a vignette over all
 * the rest. The list sets 17 names in columns from the right, nine to a row and 73 apart: the
 * first stands at x 834, the ninth at 250, and the tenth starts the lower row at 834 again. That
 * row holds only eight, and the seal takes the free place at 250.
 */
import { folders } from '../../kit/folder.ts';
import { letters, seal } from '../../kit/lettering.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { potted } from '../../kit/scene/furniture.ts';
import { paving, planks } from '../../kit/scene/ground.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { petals } from '../../kit/scene/land.ts';
import { vignette } from '../../kit/scene/light.ts';
import { carpet, column, curtain } from '../../kit/scene/room.ts';
import { brocade } from '../../kit/scene/walls.ts';
import { gilt, watermark } from '../../kit/surfaces.ts';
import { box, linear, shadow } from '../../kit/svg.ts';

const { cinnabar, gold, paper, sandal } = ramps;
/**
 * Both scenes share this size, but many numbers in them were fitted to it by hand: 540 is the
 * middle, and pairs such as 74 and 1006 add up to 1080. A new size here would leave those behind.
 */
const [width, height] = [1080, 1920];

/** Who has passed, in columns from the right. */
const passed =
  '沈知秋 周子安 陆云舒 韩景行 苏慕白 林远山 顾长风 许怀瑾 宋清和 方明远 叶归舟 江望舒 秦若谷 白思齐 程文渊 孟春晖 邵南星'.split(
    ' ',
  );

/** The list of those who have passed: yellow silk on the palace wall. */
const goldenList = (x: number, y: number, w: number, h: number) =>
  shadow(
    9,
    box(x, y, w, h, 6, linear(['#ffe08a', '#f6cf6a', gold.mid]), { stroke: gold.deep, 'stroke-width': 5 }),
    box(x + 34, y + 40, w - 68, h - 80, 4, linear([paper.light, '#fff0c4', '#f7dfa0']), { stroke: gold.dark, 'stroke-width': 3 }),
  ) +
  passed
    .map((name, i) =>
      letters(name, x + w - 96 - (i % 9) * 73, y + 84 + Math.floor(i / 9) * 300, 62, {
        face: 'brush',
        vertical: true,
        fill: sandal.light,
      }),
    )
    .join('') +
  seal('御览', x + 100, y + h - 190, 92, -3) +
  [y - 22, y + h - 18]
    .map(
      (at) =>
        box(x - 34, at, w + 68, 40, 16, linear([sandal.light, sandal.mid, sandal.deep]), {
          stroke: sandal.deep,
          'stroke-width': 4,
        }) +
        [x - 46, x + w + 14]
          .map((end) => box(end, at - 5, 32, 50, 8, gilt(90), { stroke: gold.deep, 'stroke-width': 3 }))
          .join(''),
    )
    .join('');

/** Before the palace wall, on the morning when the list is hung out. */
const announcement = () =>
  box(0, 0, width, 1240, 0, linear([cinnabar.dark, mix(cinnabar.mid, cinnabar.dark, 0.4), cinnabar.dark])) +
  watermark(`M0 0H${width}V1240H0Z`, cinnabar.light, 0.1) +
  goldenList(150, 446, 780, 680) +
  box(0, 1190, width, 50, 0, linear([paper.mid, paper.dark, paper.deep]), { stroke: sandal.deep, 'stroke-width': 3 }) +
  paving(0, 1240, width, 690, 'golden list', '#d9c79f', 160) +
  carpet(540, 1240, 420, 690) +
  [74, 1006].map((x) => lantern(x, 560, 110)).join('') +
  [86, 994].map((x, i) => potted(x, 1290, 210, i ? 'orchid' : 'pine')).join('') +
  petals(width, height, 26, 'golden list') +
  vignette(width, height, 0.55, 0.25);

/** The hall on the evening of a wedding; the round in its middle is a picture of its own. */
const weddingHall = () =>
  brocade(width, 1440, 'cinnabar') +
  planks(1430, width, 490) +
  carpet(540, 1430, 620, 490) +
  [40, 1040].map((x) => column(x, 0, 1480, 96)).join('') +
  curtain(-10, 0, 250, 1250, cinnabar) +
  curtain(1090, 0, 250, 1250, cinnabar, true) +
  vignette(width, height, 0.6, 0.2);

/**
 * The functions are handed over uncalled, so nothing is painted while the table is built. They
 * need no arguments, as they read the same size that stands beside them.
 */
export const joys = folders({
  'def/assets/children': { 'bg_children_exam.jpg': [width, height, announcement] },
  'def/assets/marriage': { 'bg_marriage_hall.jpg': [width, height, weddingHall] },
});
