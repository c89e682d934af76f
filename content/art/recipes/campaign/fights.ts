/*
 * Describes the pictures a fight puts on screen, as tables of file names that are handed to
 * folders. Each entry is a row of width, height and a function that returns the drawing as a
 * string of SVG. Joined strings paint in order, so what comes later covers what came before. Some
 * helpers return whole rows, while the drum and the blade give only a drawing and get their size
 * in the table. The steppe is shared by a battlefield and its roofs, so a change there shows in
 * both.
 */
import { skin } from '../../kit/buttons.ts';
import { stamped } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { broadsword } from '../../kit/items/goodsArms.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { outcome } from '../../kit/outcome.ts';
import { lighten, ramps } from '../../kit/palette.ts';
import { band, bubble, channel, filling, plate, speechBand } from '../../kit/panels.ts';
import { tent } from '../../kit/scene/camp.ts';
import { roofs, smoke, warfield, type Warfield } from '../../kit/scene/war.ts';
import { medallion } from '../../kit/surfaces.ts';
import { box, dot, group, line, linear, move, oval, path, shadow } from '../../kit/svg.ts';

const { cinnabar, gold, ink, silver } = ramps;

/** The steppe's riders by night, their fires as far as one sees. */
const steppe: Warfield = {
  seed: 'steppe',
  sky: ['#101d33', '#284768', '#6d7f96', '#d8a878'],
  ranges: ['#3f5874', '#2c4258'],
  haze: '#b99a86',
  ground: ['#b9c795', '#93a876', '#637a58'],
  grows: '#3f5238',
  horizon: 640,
  evening: { shade: '#284768', sun: '#fff3d0', lamps: [-330, 0, 330].map((x) => [x, -10, 120]) },
  // The smoke comes first so that the tents stand in front of it. In the back row even tents get y
  // -14 and size 88, odd ones -2 and 104, which breaks up the line. Of the four nearest tents the
  // outer two are paper and the inner two indigo, since i % 3 is 0 for the first and the last.
  enemy: () =>
    smoke(-250, -40, 300) +
    smoke(390, -40, 260) +
    [-520, -400, -270, -140, 130, 265, 395, 530].map((x, i) => tent(x, -14 + (i % 2) * 12, i % 2 ? 104 : 88)).join('') +
    tent(0, 8, 190, 'gold') +
    [-460, -200, 200, 460].map((x, i) => tent(x, 12, 150, i % 3 ? 'indigo' : 'paper')).join(''),
};

/**
 * Words and outcome are given separately, so the caller has to keep them in step, as 惜败 with
 * false.
 */
const result = (words: string, won: boolean): Row => [620, 250, () => outcome(words, won)];

/** The great button of a fight: letters on a splash of red, two blades behind. */
const charge = (words: string, width: number, height: number): Row => [
  width,
  height,
  () =>
    [1, -1]
      .map((side) =>
        group(
          `translate(${width * (0.5 + side * 0.31)} ${height * 0.47}) scale(${side * 1.35} 1.35) rotate(-6) translate(-64 -64)`,
          broadsword(),
        ),
      )
      .join('') +
    move(width * 0.12, height * 0.24, skin(width * 0.76, height * 0.58, 'cinnabar')) +
    gilded(words, width / 2, height * 0.5, height * 0.42, { spacing: 10 }),
];

/** The same on a war drum, small enough to stand between two armies. */
const drum = () =>
  medallion(110, 108, 100, cinnabar) +
  Array.from({ length: 20 }, (_, i) =>
    group(`translate(110 108) rotate(${i * 18})`, dot(0, -78, 4, gold.light, { stroke: gold.deep, 'stroke-width': 1.4 })),
  ).join('') +
  gilded('出战', 110, 106, 72);

/**
 * Drawn about its own origin and then moved to 36, 35, so the tip at -35 lands at x 1. The guard
 * starts at 11 to cover the end of the steel at 12, and the knob hides the end of the grip, so the
 * order matters.
 */
const blade = () =>
  group(
    'translate(36 35)',
    shadow(
      1.4,
      path('M-35 -2L-26 -6H12V6H-26Z', linear(['#ffffff', silver.mid, silver.dark]), { stroke: ink.deep, 'stroke-width': 2 }),
      line('M-28 0H10', silver.dark, 1.4),
      path('M11 -13H17V13H11Z', linear([gold.light, gold.mid]), { stroke: gold.deep, 'stroke-width': 1.8 }),
      path('M17 -4.4H31V4.4H17Z', linear([cinnabar.light, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 1.8 }),
      dot(33, 0, 5, gold.mid, { stroke: gold.deep, 'stroke-width': 1.8 }),
    ),
  );

/**
 * Only the width varies. The letters stay at 34, so longer words need a wider row: six of them
 * with 2 between take about 214 of the 320 used below.
 */
const hint = (words: string, width: number): Row => [
  width,
  64,
  () => band(width, 64, 'sandal', 16) + gilded(words, width / 2, 31, 34, { raised: false, spacing: 2 }),
];

const medal = (place: number): Row => [
  90,
  90,
  () => {
    // Place must be 1, 2 or 3. The exclamation mark only quiets the type checker, and any other
    // place would fail as soon as a colour is read.
    const ramp = [gold, silver, ramps.sandal][place - 1]!;
    // Half a wreath: four leaves at 34, 60, 86 and 112 degrees from the top, each 34 from the
    // centre. A side of -1 mirrors the half.
    const leaf = (side: number) =>
      group(
        `translate(45 46) scale(${side} 1)`,
        [0, 1, 2, 3]
          .map((i) =>
            group(
              `rotate(${34 + i * 26}) translate(0 -34)`,
              path('M0 -9Q8 0 0 10Q-8 0 0 -9Z', linear([ramp.light, ramp.mid]), { stroke: ramp.deep, 'stroke-width': 1.6 }),
            ),
          )
          .join(''),
      );
    // The wreath goes under the disc, whose radius of 28 hides the inner tips of the leaves, which
    // reach in to 24. The inner disc runs from dark to mid, against the outer one, and so looks
    // sunken.
    return (
      leaf(1) +
      leaf(-1) +
      dot(45, 45, 28, linear([lighten(ramp.light, 0.4), ramp.mid, ramp.dark], 60), { stroke: ramp.deep, 'stroke-width': 2.6 }) +
      dot(45, 45, 21.5, linear([ramp.dark, ramp.mid], 60), { stroke: ramp.deep, 'stroke-width': 1.4 }) +
      letters(String(place), 45, 45, 34, { face: 'heavy', fill: '#fffbe6', edge: ramp.deep, edgeWidth: 2.6 }) +
      path('M33 14L36 2L45 9L54 2L57 14Z', linear([ramp.light, ramp.mid]), { stroke: ramp.deep, 'stroke-width': 1.8 })
    );
  },
];

/** A war banner that tells whose side of the field it is. */
const side = (words: string, tone: 'indigo' | 'cinnabar'): Row => [
  150,
  330,
  () => {
    const { light, mid, dark, deep } = ramps[tone];
    // The ragged hem mirrors about x 75, as 112 does 38 and 94 does 56, so its points have to move
    // in pairs.
    const cloth = 'M14 30H136V262L112 244L94 274L75 250L56 274L38 244L14 262Z';
    // The pole follows the cloth because its 14 wide stroke about y 24 covers the cloth's upper
    // edge at 30. The 9 wide stroke on top leaves a dark rim of 2.5 on either side.
    return (
      shadow(4, path(cloth, linear([light, mid, dark]), { stroke: deep, 'stroke-width': 4 })) +
      line('M24 40H126V236M24 40V236', gold.mid, 3) +
      line('M4 24H146', gold.deep, 14) +
      line('M4 24H146', gold.mid, 9) +
      gilded(words, 75, 62, 74, { vertical: true })
    );
  },
];

/**
 * Pictures with Chinese words stand under zhs, the rest under def. The roofs are a strip 720 high,
 * yet they are given the full 1080 by 1920 and the same steppe as the background they belong to.
 * The button 进入副本 is 560 wide because four letters of 84 with their spacing take about 366, more
 * than the 334 of red a width of 440 would leave.
 */
export const fights = folders({
  'def/assets/world/level': {
    // A boss's shadow comes out of the night above and sinks into the haze of the horizon.
    'bg_boss_fade.png': [
      16,
      256,
      () =>
        box(
          0,
          0,
          16,
          256,
          0,
          linear([
            [0.14, '#ffffff', 0],
            [0.3, '#ffffff'],
            [0.78, '#ffffff'],
            [1, '#ffffff', 0.35],
          ]),
        ),
    ],
    'bg_level_bottom.png': [1080, 361, () => box(0, 0, 1080, 14, 0, ink.deep) + speechBand(1080, 361)],
    'bg_level_fight_state.png': [150, 150, () => medallion(75, 73, 66, cinnabar)],
    'bg_level_fight_sword.png': [73, 71, blade],
    'bg_level_hp.png': [949, 51, () => channel(949, 51, 5)],
    'bg_level_hp_bar.png': [949, 51, () => filling(949, 51, 'cinnabar', 5)],
    'bg_level_boss_title.png': [485, 60, () => plate(485, 60, 'cinnabar')],
    'bg_level_boss_text.png': [334, 175, () => bubble(334, 175, 0.2)],
    'bg_level_boss_select.png': [
      324,
      517,
      () =>
        oval(162, 470, 150, 40, ink.deep, { opacity: 0.4 }) +
        oval(162, 470, 140, 34, 'none', { stroke: gold.mid, 'stroke-width': 4 }),
    ],
  },
  'def/assets/basic': Object.fromEntries([1, 2, 3].map((place) => [`icon_rank_${place}.png`, medal(place)])),
  'zhs/assets/basic': {
    'btn_exit.png': [
      194,
      87,
      () =>
        skin(194, 87, 'cinnabar') +
        gilded('退出', 84, 38, 46, { raised: false, spacing: 3 }) +
        line('M146 26V50M140 38H164M156 30L165 38L156 46', '#fff3cf', 5),
    ],
    'text_select_guide.png': hint('点此选择门客', 320),
  },
  'zhs/assets/world/level': {
    'text_level_success.png': result('胜利', true),
    'text_level_fail.png': result('惜败', false),
    'gd_text_boss.png': [104, 52, () => gilded('首领', 52, 25, 42)],
    'bg_level_fight_finish.png': [108, 75, () => stamped('已破', 108, 75)],
    'btn_level_drum.png': [220, 220, drum],
    'btn_level_fight.png': charge('出战', 440, 200),
  },
  'def/assets/world/copy': {
    'gd_bg_copy.jpg': [1080, 1920, () => warfield(1080, 1920, steppe)],
    'gd_bg_copy_roofs.png': [1080, 720, () => roofs(1080, 1920, steppe)],
  },
  'zhs/assets/world/copy': {
    'text_copy_title_mongo.png': [760, 180, () => gilded('蒙古军来袭', 380, 86, 132, { spacing: 6 })],
    'text_copy_title_warlord.png': [760, 180, () => gilded('围剿突厥王', 380, 86, 132, { spacing: 6 })],
    'text_copy_fight_success.png': result('大捷', true),
    'btn_copy_fight.png': charge('出战', 440, 200),
    'btn_copy_enter.png': charge('进入副本', 560, 200),
    'bg_copy_enemy.png': side('敌军', 'indigo'),
    'bg_copy_us.png': side('我军', 'cinnabar'),
  },
});
