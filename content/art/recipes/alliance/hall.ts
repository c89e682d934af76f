/*
 * Lists the furniture of the alliance pages, such as panels, buttons, icons and the usher's
 * figure, as a table from folder to file name to picture. A written-out row gives width, height
 * and a function that draws, so the size in the row and the size in its call must agree. The usher
 * comes from standing instead, which makes its entry from a description of traits. The news mask
 * is opaque white as far as 88 per cent of its gradient and then fades to nothing at the end.
 */
import { skin } from '../../kit/buttons.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { chest } from '../../kit/items/goodsBoxes.ts';
import { emblem } from '../../kit/items/emblem.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { outcome } from '../../kit/outcome.ts';
import { ramps } from '../../kit/palette.ts';
import { bubble, plate, slab, speechBand } from '../../kit/panels.ts';
import { gilt, medallion } from '../../kit/surfaces.ts';
import { box, line, linear, path } from '../../kit/svg.ts';
import { standing } from '../people/frames.ts';

/**
 * Whole ramps go to chest and medallion. The chest takes the same arguments as the third pile in
 * alliance.ts, so changing one alone makes the two chests differ.
 */
const { cinnabar, gold } = ramps;

/**
 * Panels of one look in different sizes; naming the size once keeps the picture and its slab
 * equal. They leave out the fourth argument that the slabs written out below pass.
 */
const row = (width: number, height: number): Row => [width, height, () => slab(width, height, 'sandal')];
/**
 * Symmetric about x 24 in the 48 x 40 picture. It is stroked first and filled second, so the fill
 * covers the inner half of the 5 wide stroke and 2.5 remain as an outline.
 */
const arrow = 'M6 32L24 8L42 32L24 25Z';

/** What the pages of members and outsiders are furnished with. */
export const allianceHall = folders({
  'def/assets/world/alliance': {
    'gd_alliance_guide.png': standing({
      seed: 'usher',
      role: 'scholar',
      wears: 'runner',
      robe: 'jade',
      trim: 'cinnabar',
      accent: 'gold',
      hat: 'clerk',
      jewel: 'cinnabar',
      holds: 'letter',
      shape: 'round',
      eyes: 'laughing',
      mood: 'smile',
      beard: 'moustache',
      age: 0.4,
    }),
    'bg_alliance_head.png': [1060, 270, () => slab(1060, 270, 'sandal', 22)],
    'bg_alliance_board.png': [1080, 330, () => speechBand(1080, 330)],
    'bg_alliance_tips.png': [520, 190, () => bubble(520, 190, 0.14)],
    'bg_alliance_ways.png': [760, 700, () => slab(760, 700, 'sandal', 26)],
    'bg_alliance_news.png': row(1030, 306),
    'bg_alliance_news_mask.png': [
      840,
      120,
      () =>
        box(
          0,
          0,
          840,
          120,
          0,
          linear(
            [
              [0.88, '#ffffff', 1],
              [1, '#ffffff', 0],
            ],
            0,
          ),
        ),
    ],
    'bg_alliance_rank.png': row(890, 220),
    'bg_alliance_member.png': row(890, 320),
    'bg_alliance_heir.png': row(890, 375),
    'bg_alliance_applicant.png': row(900, 270),
    'bg_alliance_build.png': row(880, 250),
    'bg_alliance_boss.png': row(890, 465),
    'icon_alliance_lock.png': [128, 128, () => emblem('padlock', 'gold')],
    'btn_alliance_wide_red.png': [620, 130, () => skin(620, 130, 'cinnabar')],
    'btn_alliance_wide_blue.png': [620, 130, () => skin(620, 130, 'indigo')],
    'btn_alliance_red.png': [300, 104, () => skin(300, 104, 'cinnabar')],
    'btn_alliance_exile.png': [727, 113, () => slab(727, 113, 'ink', 16)],
    'btn_alliance_manage.png': [800, 120, () => skin(800, 120, 'indigo')],
    'icon_alliance_arrow.png': [48, 40, () => line(arrow, gold.deep, 5) + path(arrow, gilt(80))],
  },
  'zhs/assets/world/alliance': {
    'btn_alliance_level.png': [
      200,
      200,
      () => medallion(100, 96, 88, cinnabar) + letters('等级', 100, 142, 30, { face: 'brush', fill: '#ffe9a8', spacing: 2 }),
    ],
    'text_alliance_announce.png': [330, 84, () => plate(330, 84, 'cinnabar') + gilded('联盟公告', 165, 39, 42, { spacing: 3 })],
    'text_alliance_more.png': [100, 60, () => gilded('更多', 50, 28, 44, { raised: false })],
    'text_alliance_created.png': [620, 250, () => outcome('联盟创立', true)],
    'icon_alliance_recharge.png': [180, 180, () => sideEntry(180, 180, chest(cinnabar, gold, 3), '联盟累充', 'gold')],
    'btn_alliance_transfer.png': [
      190,
      80,
      () => skin(190, 80, 'cinnabar') + gilded('转让', 95, 35, 42, { raised: false, spacing: 4 }),
    ],
  },
});
