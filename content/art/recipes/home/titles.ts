/*
 * Makes the lettered pictures for titles and career levels, with names and numbers taken from the
 * config tables. The number goes into the file name and, through a tone, into the colour; the name
 * is fitted to its plate. A title added to the config therefore gets its pictures without a change
 * here.
 */
import { careerLevels } from '../../../config/level.ts';
import { titles } from '../../../config/title.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { dot, line, linear, path, shadow } from '../../kit/svg.ts';
import { rankColour } from '../people/player.ts';

const { cinnabar, gold, jade } = ramps;

/** An upright plate with a tassel; its words run from top to bottom. */
function upright(width: number, height: number, words: string, tone: RampName, size: number): string {
  // The size is an upper limit, and long words shrink to fit. At 116 by 330 the plate runs from
  // 26.4 to 283.8, which leaves 235.4 for letters: three keep their 66, four come down to about
  // 57.7. Spreading the string counts whole characters, even those that take two code units. What
  // is left over is halved to centre the column.
  const ramp = ramps[tone];
  const [top, bottom] = [height * 0.08, height * 0.86];
  const d = notched(6, top, width - 12, bottom - top, width * 0.13);
  const letterRoom = (bottom - top - 22) / [...words].length;
  const tall = Math.min(size, letterRoom * 0.98);
  const start = top + (bottom - top - tall * [...words].length) / 2 - tall * 0.04;
  return (
    line(`M${width / 2} 0V${top + 4}`, cinnabar.mid, 4) +
    dot(width / 2, top * 0.6, width * 0.06, linear([jade.light, jade.dark]), { stroke: jade.deep, 'stroke-width': 1.6 }) +
    line(
      `M${width / 2} ${bottom}V${height - 3}M${width / 2 - 6} ${bottom}V${height - 8}M${width / 2 + 6} ${bottom}V${height - 8}`,
      cinnabar.mid,
      4.4,
    ) +
    shadow(2.4, path(d, linear([ramp.mid, ramp.dark, ramp.deep], 20))) +
    line(d, gold.deep, 6) +
    line(d, gilt(80), 3.6) +
    line(notched(14, top + 8, width - 28, bottom - top - 16, width * 0.1), gold.mid, 1.3, { opacity: 0.7 }) +
    letters(words, width / 2, start, tall, {
      face: 'brush',
      vertical: true,
      fill: linear(['#fffbe6', gold.light, gold.mid]),
      edge: ramp.deep,
      edgeWidth: tall * 0.05,
    })
  );
}

/** Emperors in gold, kings in cinnabar, nobles in indigo, the others in plum and jade. */
const toneOf = (id: number): RampName =>
  id < 3 ? 'gold' : id < 11 || id === 17 || id === 19 ? 'cinnabar' : id < 15 ? 'indigo' : 'plum';
/**
 * The letters are golden and would be lost on a golden plate, so ids below 3 change to cinnabar.
 * Otherwise 12 gives indigo, 16 plum, and 17 cinnabar again.
 */
const deepTone = (id: number): RampName => (id < 3 ? 'cinnabar' : toneOf(id));

const nameStrip = (name: string, id: number): Row => [
  240,
  54,
  () => {
    // Below, a name shares 200 among its letters, up to 38 each: five keep 38, six get 33.3.
    const ramp = ramps[deepTone(id)];
    const d = notched(8, 4, 224, 44, 10);
    return (
      path(d, linear([ramp.mid, ramp.dark, ramp.deep], 0), { stroke: gold.deep, 'stroke-width': 4 }) +
      line(d, gilt(id < 3 ? 20 : 80), id < 3 ? 3.4 : 2.2) +
      gilded(name, 120, 25, Math.min(38, 200 / [...name].length), { spacing: 3, raised: false, edge: ramp.deep, edgeWidth: 2 })
    );
  },
];

const every = Object.values(titles);
/**
 * Names must differ within one call, as a later row replaces an earlier one of the same name.
 */
const numbered = (rows: readonly (readonly [string, Row])[]) => Object.fromEntries(rows);

/**
 * A title without in_palace yields an empty list, which flatMap drops, so it gets no buttons. The
 * level arrives as a text key and becomes a number for rankColour.
 */
export const titlePictures = folders({
  'zhs/assets/title': {
    ...numbered(every.map(({ id, name }) => [`text_title_${id}.png`, nameStrip(name, id)])),
    ...numbered(
      every.map(({ id, name }) => [`icon_title_text_${id}.png`, [116, 330, () => upright(116, 330, name, deepTone(id), 66)]]),
    ),
  },
  'zhs/assets/world/palace': {
    ...numbered(
      every.flatMap(({ id, name, in_palace }): [string, Row][] =>
        in_palace
          ? [
              [`icon_title_btn_${id}.png`, [80, 180, () => upright(80, 180, name, 'sandal', 36)]],
              [`icon_title_btn_select_${id}.png`, [80, 180, () => upright(80, 180, name, deepTone(id), 36)]],
            ]
          : [],
      ),
    ),
  },
  'zhs/assets/title/rank': {
    ...numbered(
      Object.entries(careerLevels).map(([level, { title }]) => [
        `bg_user_addlevel_level_tip${level}.png`,
        [116, 230, () => upright(116, 230, title, rankColour(Number(level)), 54)],
      ]),
    ),
    ...numbered(
      Object.entries(careerLevels).map(([level, { title }]) => [
        `gd_bg_user_addlevel_success_up_title_tip${level}.png`,
        [450, 80, () => gilded(`荣升${title}`, 225, 38, 62, { spacing: 6 })],
      ]),
    ),
  },
});
