/*
 * Paints the pictures of a prison scene and hands them to folders() as a table that leads from
 * folder and file name to a width, a height and a drawing. slot builds such a row for a barred
 * frame, so its three uses differ in size, tone and rim alone, while stranger and crossed draw
 * marks for a square of 120. Pictures with Chinese words stand under 'zhs'.
 */
import { bust } from '../../kit/figure/figure.ts';
import { stamped } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded } from '../../kit/lettering.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { dungeon } from '../../kit/scene/cell.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { blur, box, clip, line, linear, path, silhouette } from '../../kit/svg.ts';

const { cinnabar, gold, ink, sandal } = ramps;

/** A frame with bars behind the head it holds. */
const slot = (size: number, tone: RampName, rim: string): Row => [
  size,
  size,
  () => {
    // The inner frame and the cut corners grow with the size, the outer margin of 3 doesn't: at
    // 120 the inner frame starts at 10.8 and is 98.4 wide.
    const [outer, inner] = [
      notched(3, 3, size - 6, size - 6, size * 0.1),
      notched(size * 0.09, size * 0.09, size * 0.82, size * 0.82, size * 0.07),
    ];
    // The bars run from edge to edge, so the clip has to cut them; it also cuts the blurred line,
    // which then darkens just the inner side.
    return (
      path(outer, linear([ramps[tone].mid, ramps[tone].dark, ramps[tone].deep])) +
      line(outer, gold.deep, 4.6) +
      line(outer, rim, 2.6) +
      path(inner, linear(['#4d443f', '#241c1b'])) +
      clip(
        path(inner, '#000'),
        line([0.24, 0.41, 0.59, 0.76].map((k) => `M${size * k} 0V${size}`).join(''), sandal.dark, size * 0.055, { opacity: 0.7 }),
        blur(4, line(inner, '#120a08', 14, { opacity: 0.7 })),
      ) +
      line(inner, gold.deep, 2)
    );
  },
];

/** The outline of a boss who hasn't been caught yet. */
const stranger = () =>
  clip(
    box(8, 6, 104, 106, 0, '#000'),
    silhouette(ink.light, bust({ role: 'scholar', seed: 'stranger', hat: 'pin', beard: 'none', holds: 'none' }, 60, 88, 0.36)),
  ) + gilded('?', 60, 62, 40, { face: 'heavy' });

const crossed = () => {
  // Both strokes share one path, so passes of 20, 13 and 3.4 leave an edge of 3.5 at either side
  // and a highlight along the middle.
  const d = 'M20 22Q58 54 100 98M98 20Q62 60 22 100';
  return (
    line(d, cinnabar.deep, 20, { opacity: 0.9 }) + line(d, cinnabar.mid, 13) + line(d, cinnabar.light, 3.4, { opacity: 0.7 })
  );
};

export const prison = folders({
  'def/assets/world/cell': {
    'bg_cell.jpg': [1080, 1920, () => dungeon(1080, 1920, 1180)],
    'bg_cell_arrest.jpg': [800, 900, () => dungeon(800, 900, 660)],
    'bg_cell_item.png': slot(120, 'sandal', gold.mid),
    'bg_cell_item_current.png': slot(146, 'cinnabar', gilt(80)),
    'bg_cell_item_killed.png': slot(120, 'ink', ink.light),
    'icon_cell_killed.png': [120, 120, crossed],
    'icon_cell_unknown.png': [120, 120, stranger],
  },
  'zhs/assets/world/cell': {
    'bg_cell_title.png': [392, 83, () => gilded('牢房', 196, 40, 66, { spacing: 8 })],
    'icon_cell_arrest.png': [300, 200, () => stamped('收押', 300, 200)],
  },
});
