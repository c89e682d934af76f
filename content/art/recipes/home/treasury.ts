/*
 * Paints the backgrounds of the player's stores: coin, grain, soldiers and gold. The four share
 * one bay, and differ in the colour of the wall and in the goods that are put in.
 */
import { folders, type Row } from '../../kit/folder.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { courtDrum, sack, strongBox, weapons } from '../../kit/scene/stores.ts';
import { gilt } from '../../kit/surfaces.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import { box, line, linear, radial } from '../../kit/svg.ts';

const { gold, sandal } = ramps;
/**
 * The boards of the wall repeat the floor's 190 in their path, and their spacing of 78 is a sixth
 * of the width; change them together.
 */
const [width, height, floor] = [468, 272, 190];

/** One bay of the player's treasury, lit by its own lamp. Its goods stand above the lowest third, where their number is written. */
const bay = (wall: RampName, goods: () => string): Row => {
  // The lamplight is joined before the goods, so its dark rim does not dull them. The beam comes
  // after them and covers whatever reaches the top.
  const { mid, dark, deep } = ramps[wall];
  return [
    width,
    height,
    () =>
      box(0, 0, width, floor, 0, linear([deep, mix(dark, deep, 0.3), mix(mid, dark, 0.5)])) +
      line('M78 0V190M156 0V190M234 0V190M312 0V190M390 0V190', deep, 3, { opacity: 0.6 }) +
      box(0, floor, width, height - floor, 0, linear([sandal.mid, sandal.deep])) +
      box(0, floor - 3, width, 5, 0, gilt(0)) +
      box(
        0,
        0,
        width,
        height,
        0,
        radial(
          [
            [0, '#ffd98a', 0.6],
            [0.6, '#ffb45a', 0.14],
            [1, '#1d0f0b', 0.5],
          ],
          0.5,
          0.4,
          0.62,
        ),
      ) +
      goods() +
      box(0, 0, width, 16, 0, linear([sandal.light, sandal.dark])) +
      box(0, 14, width, 4, 0, gold.mid),
  ];
};

/**
 * The middle chest is the largest and stands 6 lower, hence nearer, so it is drawn last.
 */
const chests = (metal: RampName) =>
  strongBox(96, 196, 118, metal) + strongBox(372, 196, 118, metal) + strongBox(234, 202, 158, metal);

/**
 * The sacks are listed from back to front: the last three stand lower and cover the four behind.
 */
export const treasury = folders({
  'def/assets/user': {
    'bg_user_coin.jpg': bay('indigo', () => chests('silver')),
    'bg_user_grain.jpg': bay('moss', () =>
      [
        [70, 186, 92],
        [172, 184, 96],
        [290, 184, 96],
        [398, 186, 92],
        [118, 204, 108],
        [234, 208, 118],
        [350, 204, 108],
      ]
        .map(([x, y, size]) => sack(x!, y!, size!))
        .join(''),
    ),
    'bg_user_soldier.jpg': bay('cinnabar', () => weapons(86, 194, 140) + weapons(382, 194, 140) + courtDrum(234, 200, 150)),
    'bg_user_gold.jpg': bay('plum', () => lantern(40, 60, 40) + lantern(428, 60, 40) + chests('gold')),
  },
});
