/*
 * Draws the pictures of a courtroom contest as strings of SVG markup: backdrops with guards,
 * speech bands, strength bars, buttons, icons and captions. The table at the end gives each file
 * name a row of width, height and drawing function. Some helpers return such a row complete, while
 * others only draw and get their size in the table, so there the two sizes must be kept in step by
 * hand. The same guard figure stands in the outdoor view, the fight and the debate, which differ
 * in his place and scale.
 */
import { stacked } from '../../kit/buttons.ts';
import { burst, strengthFill, strengthTrough, versus } from '../../kit/contest.ts';
import { figure } from '../../kit/figure/figure.ts';
import { redDot } from '../../kit/marks.ts';
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { broadsword } from '../../kit/items/goodsArms.ts';
import { memorial, plaque, proclamation, warrant } from '../../kit/items/goodsOrders.ts';
import { openBook } from '../../kit/items/goodsValues.ts';
import { pill } from '../../kit/items/goodsPhysic.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { lighten, ramps, type RampName } from '../../kit/palette.ts';
import { band, bubble, plate, sheet, slab, speechBand, titleRibbon } from '../../kit/panels.ts';
import { desk } from '../../kit/scene/room.ts';
import { courtBoard, courtDrum } from '../../kit/scene/stores.ts';
import { stillLife } from '../../kit/stillLife.ts';
import { courthouse, tribunal } from '../../kit/scene/tribunal.ts';
import { gilt, medallion, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, fade, group, line, linear, move, path, radial, shadow } from '../../kit/svg.ts';

const { cinnabar, gold, sandal } = ramps;

/**
 * The icon arrives as finished markup, so it is drawn once while the table is being built; the
 * entry around it is drawn when the row's function is called. The size is stated for the row and
 * again for the drawing, and the two must agree.
 */
const entry = (icon: string, name: string, tone: RampName): Row => [170, 184, () => sideEntry(170, 184, icon, name, tone)];

/**
 * Words are centred at half the width, so 330 puts them at 165. The width is the caller's to
 * judge: if each character takes its full size of 36, the nine of the longest caption need 324
 * before spacing, which fits 360 but nearly fills 330.
 */
const caption = (words: string, width: number, size = 36): Row => [
  width,
  50,
  () => letters(words, width / 2, 24, size, { face: 'brush', fill: '#ffe9b4', edge: sandal.deep, edgeWidth: 2.4, spacing: 1 }),
];

/** The pearl of the arena, its currency. */
const orb = () =>
  dot(
    30,
    30,
    29,
    radial([
      [0.5, '#ffe9a8', 0.5],
      [1, '#ffc861', 0],
    ]),
  ) +
  dot(30, 30, 21, radial(['#ffffff', '#ffe08a', gold.mid, cinnabar.mid], 0.38, 0.32, 0.8), {
    stroke: cinnabar.deep,
    'stroke-width': 2.6,
  }) +
  letters('丹', 30, 30, 21, { face: 'heavy', fill: cinnabar.deep }) +
  dot(22, 20, 4.4, '#ffffff', { opacity: 0.85 });

/** What strengthens a hero for one dispatch, in three grades. */
const boosts: Readonly<Record<string, readonly [RampName, () => string]>> = {
  attack: ['cinnabar', broadsword],
  skill: ['indigo', openBook],
  hp: ['jade', () => pill('元', 'jade')],
};
/**
 * The grade is shown by that many gold discs with red cores, 30 apart and centred on 65. Grade 1
 * puts one at 65, grade 2 puts them at 50 and 80, grade 3 at 35, 65 and 95. A fourth would start
 * at 20 and end at 110, close to the edges of the 130 picture.
 */
const boost = (tone: RampName, sign: () => string, grade: number): Row => [
  130,
  130,
  () =>
    medallion(65, 62, 56, ramps[tone]) +
    group('translate(24 20) scale(0.64)', sign()) +
    Array.from({ length: grade }, (_, i) =>
      move(
        65 + (i - (grade - 1) / 2) * 30,
        112,
        dot(0, 0, 11, gilt(60), { stroke: gold.deep, 'stroke-width': 2 }),
        dot(0, 0, 6, cinnabar.mid, { stroke: gold.deep, 'stroke-width': 1.2 }),
      ),
    ).join(''),
];

/** A round window in a gold frame, in which whoever gave judgement stands. */
const verdict = () => {
  // The inner outline is the outer one drawn in by 17 on each side (5 + 17 = 22, 690 - 34 = 656),
  // and the ring between them is the red frame. Change one and the other must follow, or the frame
  // becomes uneven. Each edge is stroked twice, dark and then narrower in gilt, which leaves a
  // dark rim of (9 - 5.4) / 2 = 1.8 on either side of the outer gold. The rays start outside the
  // window, so they need the clip.
  const [outer, inner] = [notched(5, 4, 690, 686, 40), notched(22, 21, 656, 652, 32)];
  return (
    shadow(5, path(outer, linear([cinnabar.mid, cinnabar.dark, cinnabar.deep]))) +
    line(outer, gold.deep, 9) +
    line(outer, gilt(80), 5.4) +
    path(inner, radial(['#f4d7a0', '#b5693f', '#5b2118'], 0.5, 0.42, 0.72)) +
    clip(path(inner, '#000'), fade(0.5, move(-50, -100, rays(800, 22)))) +
    line(inner, gold.deep, 6) +
    line(inner, gilt(80), 3.2)
  );
};

/** One of the yamen's runners on guard. */
function runner(x: number, foot: number, scale: number): string {
  // The const assertion keeps these values as literal types. Without it they would widen to plain
  // strings, which a parameter limited to certain names refuses.
  const dress = { wears: 'runner', robe: 'ink', trim: 'cinnabar', accent: 'cinnabar', weave: 'plain' } as const;
  // Place makes the seed, so the two guards of the fight, at 150 and 930, get different ones, and
  // drawing the same guard again gives the same seed. Moving a guard therefore changes his seed
  // too, while changing his scale does not.
  const seed = `runner ${x} ${foot}`;
  return figure({ ...dress, role: 'scholar', hat: 'felt', jewel: 'ink', holds: 'cudgel', mood: 'stern', seed }, x, foot, scale);
}

/** The opponent's hero stands before the picture, so its sun rises beside him. */
const courtroom = () =>
  tribunal(
    1080,
    1920,
    { wall: 900, top: 190, sun: [474, 130], hasBlossoms: true },
    courtBoard(186, 960, 324, '肃静'),
    courtBoard(894, 960, 324, '回避'),
    ...[150, 930].map((x) => runner(x, 1360, 0.5)),
  );

/** The judge behind his desk; what the player sees of him ends at its top. */
const judge = (x: number, foot: number) =>
  clip(
    box(x - 300, foot - 500, 600, 402, 0, '#000'),
    figure(
      { role: 'official', seed: 'judge', robe: 'cinnabar', trim: 'ink', hat: 'gauze', holds: 'none', age: 0.5, mood: 'stern' },
      x,
      foot + 116,
      0.6,
    ),
  ) + desk(x, foot, 380);

/**
 * The courtroom before a debate. The page places the opponent's heroes above the judge, and the player's hero to the left in front of
 * him. So there is no guard on the left, where he would be covered on a low page.
 */
const session = () =>
  box(0, 0, 1080, 1920, 0, linear([sandal.dark, sandal.deep])) +
  clip(
    box(0, 510, 1080, 970, 0, '#000'),
    tribunal(
      1080,
      1920,
      { wall: 1084, top: 564, sun: [302, 106], hasBlossoms: false },
      judge(540, 1094),
      runner(842, 1206, 0.46),
    ),
  );

/**
 * One picture holds both states of the button, the plain one first and the lit one second, so its
 * height of 340 is twice the 170 of a single ribbon.
 */
const answer = (tone: RampName): Row => [
  1002,
  340,
  () => {
    // Both states share one ribbon, and the lit one merely adds a pale cover at 0.18 opacity over
    // its middle, from 106 to 896. A change to the ribbon thus reaches both.
    const one = (lit: boolean) =>
      group(
        'translate(0 0)',
        titleRibbon(1002, 170, tone),
        lit ? path('M106 10H896V142H106Z', '#fff3d0', { opacity: 0.18 }) : '',
      );
    return stacked(170, one(false), one(true));
  },
];

/**
 * The arrow spans 4 to 44 across and 6 to 42 down, which leaves a margin within the 48 square for
 * its outline and shadow.
 */
const up = () =>
  shadow(
    2,
    path('M24 6L44 30H32V42H16V30H4Z', linear([lighten(gold.light, 0.3), gold.mid]), { stroke: gold.deep, 'stroke-width': 3 }),
  );

/**
 * Keys are folders, then file names. The strengthening icons are spread in from their own list:
 * three kinds times three grades give nine files, from icon_attack_1.png to icon_hp_3.png, so
 * renaming a key there renames its pictures. Some drawings are larger than their picture on
 * purpose of placement: the news band is 1440 high in a picture of 1400, so its last 40 units fall
 * outside.
 */
export const yamen = folders({
  'def/assets/basic': {
    'bg_yamun_chat.png': [420, 220, () => bubble(420, 220, 0.24)],
    'bg_worship_chat.png': [570, 240, () => bubble(570, 240, 0.24)],
    'gd_icon_empty.png': [44, 44, () => redDot(22, 22, 20)],
    'gd_pb_rect_red.png': [600, 44, () => strengthTrough(600, 44)],
    'gd_pb_rect_red_bar.png': [600, 44, () => strengthFill(600, 44, 'cinnabar')],
    'bg_boss_pb.png': [1080, 50, () => strengthTrough(1080, 50)],
    'bg_boss_pb_bar.png': [1080, 50, () => strengthFill(1080, 50, 'cinnabar')],
    'bg_copy_chat.png': [420, 190, () => bubble(420, 190, 0.24, 'indigo')],
  },
  'def/assets/world/yamun': {
    // To the right the player's hero stands and speaks.
    'bg_yamun_open.jpg': [1080, 1920, () => courthouse(1080, 1920, true) + runner(365, 1150, 0.3)],
    'bg_yamun_close.jpg': [1080, 1920, () => courthouse(1080, 1920, false)],
    'bg_yamun_fight.jpg': [1080, 1920, courtroom],
    'yamen_bg1.jpg': [1080, 1920, session],
    'yamen_bg2.png': [240, 208, () => versus(240, 208)],
    'yamen_bg10.png': [1080, 560, () => speechBand(1080, 560, 'cinnabar')],
    'yamen_bg11.png': [1080, 510, () => speechBand(1080, 510, 'indigo')],
    'bg_info.png': [580, 110, () => band(580, 110, 'cinnabar', 24)],
    'bg_yamun_more.png': [1080, 150, () => speechBand(1080, 150)],
    'btn_yamun_up.png': [48, 48, up],
    'bg_yamun_fight_info.png': [520, 140, () => slab(520, 140, 'sandal', 16)],
    'bg_yamun_chat_special.png': [520, 280, () => burst(520, 280, 'cinnabar')],
    'icon_yamun_desk.png': [760, 270, () => group('translate(380 240) scale(1.24)', desk(0, 0, 540))],
    'gd_icon_dan.png': [60, 60, orb],
    'bg_yamun_result.png': [700, 700, verdict],
    'bg_yamun_complete_alapha.png': [
      200,
      120,
      () =>
        box(0, 0, 200, 120, 14, '#1d0f0b', { opacity: 0.86 }) +
        box(3, 3, 194, 114, 12, 'none', { stroke: gold.dark, 'stroke-width': 2 }),
    ],
    'btn_yamun_select.png': answer('cinnabar'),
    'btn_yamun_refuse.png': answer('indigo'),
    'bg_yamun_news.png': [1080, 1400, () => box(0, 14, 1080, 1386, 0, ramps.indigo.deep) + speechBand(1080, 1440, 'indigo')],
    'bg_yamun_question.png': [760, 250, () => bubble(760, 250, 0.24)],
    'bg_yamun_chase.png': [600, 70, () => sheet(600, 70, 12, false)],
    'bg_yamun_state.png': [776, 296, () => slab(776, 296, 'cinnabar', 22)],
    'bg_yamun_wanted.png': [460, 460, () => fade(0.55, group('scale(3.6)', warrant()))],
    'bg_yamun_drum.png': stillLife(() => courtDrum(280, 450, 280)),
    'bg_yamun_peace.png': stillLife(() => group('translate(88 70) scale(3)', plaque('和', 'indigo'))),
    'bg_yamun_board.png': stillLife(() => group('translate(88 70) scale(3)', proclamation('榜'))),
    ...Object.fromEntries(
      Object.entries(boosts).flatMap(([key, [tone, sign]]) =>
        [1, 2, 3].map((grade) => [`icon_${key}_${grade}.png`, boost(tone, sign, grade)]),
      ),
    ),
  },
  'zhs/assets/world/yamun': {
    'btn_yamun_rank.png': entry(proclamation('榜'), '排行榜', 'plum'),
    'btn_yamun_info.png': entry(memorial('讼'), '来访', 'indigo'),
    'btn_yamun_store.png': entry(pill('补', 'gold'), '加成', 'jade'),
    'btn_yamun_one_key.png': entry(warrant(), '一键缉捕', 'cinnabar'),
    'title78.png': [392, 83, () => gilded('升堂问案', 196, 40, 66, { spacing: 6 })],
    'text_yamun_more.png': [150, 60, () => gilded('更多', 75, 29, 46, { raised: false, spacing: 4 })],
    'text_yamun_jump.png': [
      230,
      94,
      () => plate(230, 94, 'cinnabar') + gilded('跳过', 115, 43, 54, { raised: false, spacing: 4 }),
    ],
    'bg_yamun_win.png': [150, 75, () => gilded('连胜', 75, 36, 64)],
    'gd_text_yamun_tip1.png': caption('本次已击败门客数', 330),
    'gd_text_yamun_tip2.png': caption('距离连胜抽奖还差', 330),
    'gd_text_yamun_tip3.png': caption('连胜有礼，点击抽奖', 360),
    'text_yamun_lottery_win.png': [640, 170, () => gilded('连胜有礼', 320, 82, 136, { spacing: 10 })],
  },
});
