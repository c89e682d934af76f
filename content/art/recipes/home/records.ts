/*
 * Draws the pictures for the mission, achievement, mail and home folders. A row gives width,
 * height and a function that returns the drawing, so the painting can wait until the picture is
 * wanted. The helpers shift and scale ready-made goods and panels and join them into tiles, badges
 * and boards. What is joined first lies underneath, so the order within a sum is the order of the
 * layers.
 */
import { folders, type Row } from '../../kit/folder.ts';
import { enemyStandard } from '../../kit/items/goodsArms.ts';
import { horse } from '../../kit/items/goodsBeasts.ts';
import { tome } from '../../kit/items/goodsBooks.ts';
import { parcel } from '../../kit/items/goodsBoxes.ts';
import { wineJar } from '../../kit/items/goodsFeasts.ts';
import { lantern } from '../../kit/items/goodsFestive.ts';
import { nuptialCups, phoenixCrown } from '../../kit/items/goodsGifts.ts';
import { rankSeal } from '../../kit/items/goodsHonours.ts';
import { abacus, flag, memorial, notice } from '../../kit/items/goodsOrders.ts';
import { compass, drum, gong, sickle } from '../../kit/items/goodsTools.ts';
import { officialHat, silkFan, swordWhirl, virtue } from '../../kit/items/goodsValues.ts';
import { barge, envelope, note } from '../../kit/items/goodsWealth.ts';
import * as goods from '../../kit/items/goods.ts';
import { openChest } from '../../kit/openChest.ts';
import { ramps, type RampName } from '../../kit/palette.ts';
import { channel, filling, inlay, plate, sheet, slab } from '../../kit/panels.ts';
import { mountains, tree } from '../../kit/scene/land.ts';
import { bars } from '../../kit/scene/stores.ts';
import { gilt, medallion, notched, watermark, wire } from '../../kit/surfaces.ts';
import { blur, box, clip, dot, fade, group, line, linear, move, path, pattern, radial, shadow } from '../../kit/svg.ts';
import { inkStamp } from '../../kit/effects.ts';
import type { Recipe } from '../../kit/workshop.ts';

const { cinnabar, gold, ink, sandal } = ramps;

/** The tile of an achievement whose reward lies ready: red lacquer in its own light. */
const ready = (width: number, height: number) => {
  // One outline serves both the glow and the gold line, so the light ends at the rim. For 491 by
  // 189 it is 483 by 179, with 3 free at the top, enough for the outer half, 2.5, of the 5 wide
  // line.
  const d = notched(4, 3, width - 8, height - 10, 16);
  return (
    slab(width, height, 'cinnabar', 16) +
    path(
      d,
      radial(
        [
          [0, '#ffcf5a', 0.5],
          [1, '#ffcf5a', 0],
        ],
        0.5,
        0.5,
        0.6,
      ),
    ) +
    line(d, gold.light, 5)
  );
};

/**
 * The 100 by 112 handed to bars comes out as 80 by 89.6, which keeps a margin round the cell
 * before badge shrinks it once more.
 */
const cell = () => group('translate(24 18) scale(0.8)', bars(0, 0, 100, 112, 25));

/** What each achievement counts, in the order of its table. */
const deeds: readonly (readonly [RampName, () => string])[] = [
  ['cinnabar', () => lantern('日', 'cinnabar')],
  ['indigo', officialHat],
  ['plum', () => rankSeal(3)],
  ['jade', () => goods.tally('将')],
  ['indigo', swordWhirl],
  ['plum', abacus],
  ['moss', sickle],
  ['cinnabar', notice],
  ['indigo', () => memorial('政')],
  ['plum', phoenixCrown],
  ['indigo', gong],
  ['jade', () => tome(3)],
  ['sandal', cell],
  ['rose', silkFan],
  ['rose', () => envelope()],
  ['jade', compass],
  ['cinnabar', () => virtue('子', 'jade')],
  ['rose', nuptialCups],
  ['sandal', enemyStandard],
  ['cinnabar', () => flag('盟', 'gold')],
  ['indigo', () => horse(sandal, cinnabar)],
  ['plum', wineJar],
  ['indigo', barge],
];

/**
 * Goods are laid out on a square of 128, like the parcel in the mail folder. Scaled by 0.66 that
 * is about 84.5, and from x 24 its middle falls at 66.2, close to the medallion's centre at 66.
 * Change scale and shift together, or the icon slides off centre.
 */
const badge = (tone: RampName, icon: string) =>
  medallion(66, 64, 60, ramps[tone]) + shadow(3, group('translate(24 20) scale(0.66)', icon));

/** The badge of a daily task: silk on a gold rim; the client writes its four characters. */
const taskBadge = (size: number) =>
  medallion(size / 2, size / 2 - 2, size / 2 - 8, cinnabar) +
  dot(size / 2, size / 2 - 2, size * 0.36, 'none', { stroke: gold.mid, 'stroke-width': 2 }) +
  [0, 90, 180, 270]
    .map((turn) => group(`translate(${size / 2} ${size / 2 - 2}) rotate(${turn})`, dot(0, -size * 0.36, 3.4, gold.light)))
    .join('');

/** The page shows chests enlarged. */
const chestIcon = (draw: () => string): Recipe => ({
  width: 60,
  height: 60,
  density: 2,
  // The drawing must fit the 60 of the recipe, whatever the density. A square of 128 scaled by
  // 0.43 takes 55, and the shift of 2 leaves about 3 free at the far side.
  draw: () => group('translate(2 2) scale(0.43)', draw()),
});

/** The notice board at the city gate: lacquer under a small tiled roof. All ornament lies in its upper 350. */
function noticeBoard(width: number, height: number): string {
  // The pattern repeats after 24, so one ridge covers a roof of any width. In the outline below,
  // the fractions pair up to 1 (0.14 with 0.86, 0.19 with 0.81), which keeps the roof symmetrical.
  // It is painted after the field because its lower edge at 116 hides the field's upper edge at
  // 112. The watermark is 230 high whatever the board's height, so it ends at 342.
  const tiles = pattern(24, 60, box(0, 0, 24, 60, 0, ink.mid) + line('M12 0V60', ink.deep, 6) + line('M10 0V60', ink.light, 2.6));
  const roof = `M18 104Q${width * 0.14} 92 ${width * 0.19} 22H${width * 0.81}Q${width * 0.86} 92 ${width - 18} 104L${width - 34} 116H34Z`;
  const field = notched(60, 112, width - 120, height - 150, 18);
  return (
    box(40, 96, width - 80, height - 112, 12, linear([sandal.mid, sandal.dark, sandal.deep], 0), {
      stroke: sandal.deep,
      'stroke-width': 4,
    }) +
    path(field, linear([cinnabar.dark, cinnabar.deep, cinnabar.deep])) +
    watermark(notched(60, 112, width - 120, 230, 18), cinnabar.light, 0.1) +
    clip(path(field, '#000'), blur(9, line(field, '#120a08', 26, { opacity: 0.6 }))) +
    line(field, gold.deep, 6) +
    line(field, gilt(80), 3.4) +
    shadow(6, path(roof, tiles, { stroke: ink.deep, 'stroke-width': 4 })) +
    path(
      roof,
      linear([
        [0, '#ffffff', 0.16],
        [1, '#120a08', 0.35],
      ]),
    ) +
    line(`M${width * 0.18} 22H${width * 0.82}`, ink.deep, 20) +
    line(`M${width * 0.18} 19H${width * 0.82}`, ink.light, 7) +
    line(`M34 114H${width - 34}`, gold.deep, 10) +
    line(`M34 113H${width - 34}`, gilt(0), 5) +
    [0.18, 0.82].map((k) => dot(width * k, 18, 13, gilt(60), { stroke: gold.deep, 'stroke-width': 3 })).join('') +
    move(width / 2, 66, group('scale(1.05)', plateAt(430, 92)))
  );
}
/**
 * Puts the middle of the plate on the origin. The enlargement by 1.05 in noticeBoard then grows it
 * evenly to both sides, from 430 to 451.5, and it stays centred.
 */
const plateAt = (w: number, h: number) => move(-w / 2, -h / 2, plate(w, h, 'cinnabar'));

/** A landscape printed so pale that a long letter may run over it. */
const letterPaper = (width: number, height: number) =>
  sheet(width, height, 20) +
  clip(
    box(14, 0, width - 28, height - 18, 0, '#000'),
    fade(
      0.42,
      dot(width * 0.72, height - 250, 34, ramps.cinnabar.light),
      move(0, height - 70, mountains({ seed: 'letter far', width, height: 190, colour: '#8fa9a6', mist: ramps.paper.mid })),
      move(0, height - 30, mountains({ seed: 'letter near', width, height: 130, colour: '#4f726f', mist: ramps.paper.mid })),
      tree('bamboo', width - 80, height - 10, 250, 'letter'),
    ),
  );

/**
 * The place in deeds decides the file name, counted from 1: the lantern is ic_achieve_1.png, the
 * barge ic_achieve_23.png. An entry put in the middle renames those after it, so new ones belong
 * at the end. A bar and its channel share their size and last argument, 808 by 40 with 5, so that
 * the filling fits the groove.
 */
export const records = folders({
  'def/assets/mission': {
    'ic_mission_active.png': [133, 133, () => group('translate(2 2)', drum())],
    'bg_mission_item.png': [985, 204, () => sheet(985, 204, 18)],
    'bg_mission_item_tag.png': [150, 150, () => taskBadge(150)],
    'bg_mission_item_award.png': [399, 53, () => inlay(399, 53, 'sandal', 14)],
    'bg_mission_pb.png': [808, 40, () => channel(808, 40, 5)],
    'bg_mission_pb_bar.png': [808, 40, () => filling(808, 40, 'gold', 5)],
    'ic_mission_chest_close.png': chestIcon(() => openChest(0)),
    'ic_mission_chest_open.png': chestIcon(() => openChest(1)),
    'bg_mission_chest_lab.png': [130, 38, () => inlay(130, 38, 'sandal', 10)],
  },
  'def/assets/achieve': {
    ...Object.fromEntries(
      deeds.map(([tone, icon], i): [string, Row] => [`ic_achieve_${i + 1}.png`, [132, 132, () => badge(tone, icon())]]),
    ),
    'bg_achieve_item.png': [491, 189, () => slab(491, 189, 'sandal', 16)],
    'bg_achieve_item_ready.png': [491, 189, () => ready(491, 189)],
    'bg_achieve_count.png': [
      200,
      58,
      () =>
        path(notched(2, 2, 196, 54, 12), ramps.paper.light, {
          stroke: ramps.gold.dark,
          'stroke-width': 3,
        }),
    ],
    'bg_achieve_pb.png': [103, 16, () => channel(103, 16, 2)],
    'bg_achieve_pb_bar.png': [103, 16, () => filling(103, 16, 'gold', 2)],
    'bg_achieve_info_item.png': [908, 191, () => inlay(908, 191, 'sandal', 16)],
    'bg_achieve_info_item_selected.png': [908, 191, () => inlay(908, 191, 'sandal', 16) + wire(notched(5, 5, 898, 181, 16), 5)],
  },
  'zhs/assets/achieve': {
    // Shown at twice its size.
    'text_achieve_finish.png': {
      width: 140,
      height: 70,
      density: 2,
      // The stamp is laid out at double size around 140, 70. Halved, its centre comes to 70, 35,
      // the middle of the picture, and its 112 becomes 56.
      draw: () => group('scale(0.5)', shadow(3, inkStamp('圆满', 140, 70, 112, gold.light))),
    },
  },
  'def/assets/mail': {
    'gd_icon_pak.png': [128, 128, () => parcel('cinnabar', '礼')],
    'gd_icon_letters.png': [128, 128, () => note('信', 'cinnabar')],
    'bg_mail_item.png': [800, 200, () => slab(800, 200, 'sandal', 16)],
    'bg_mail_item_time.png': [300, 46, () => inlay(300, 46, 'sandal', 12)],
    'bg_mail_info.png': [835, 760, () => letterPaper(835, 760)],
  },
  'def/assets/home': {
    'bg_home_notice.png': [1084, 965, () => noticeBoard(1084, 965)],
    'bg_home_notice_page.png': [907, 88, () => slab(907, 88, 'sandal', 12)],
  },
});
