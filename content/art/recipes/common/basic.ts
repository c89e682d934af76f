/*
 * Lists the panels, buttons, bars, plates and bubbles that pages share, as rows of width, height
 * and a function that draws the picture. Most rows call one painter of the kit with the row's own
 * size, so the two numbers are written twice and have to agree. What the kit doesn't offer is
 * composed here from paths: the item bed, the brush pen, the dialog scenes and the rose bubble
 * with its tail. Pictures with Chinese words stand under 'zhs'.
 */
import { knob, minus, plus, stacked } from '../../kit/buttons.ts';
import { redDot } from '../../kit/marks.ts';
import { softRays, stamped } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import {
  band,
  bubble,
  bubbleTail,
  channel,
  cornerRibbon,
  dialogFrame,
  filling,
  hangingPlate,
  inlay,
  pageBody,
  pageTop,
  plate,
  plinth,
  rule,
  sheet,
  silk,
  speechBand,
  slab,
  tabSkin,
  titleRibbon,
} from '../../kit/panels.ts';
import { nocturne, nocturneSize } from '../../kit/scene/nocturne.ts';
import { notched, plaque } from '../../kit/surfaces.ts';
import { blur, box, clip, fade, group, line, linear, move, path, radial } from '../../kit/svg.ts';

/**
 * Painters from the kit take a tone by its name, such as 'indigo', and choose the shades
 * themselves; these ramps serve the strokes and fills that are drawn here by hand. A new tone for
 * a panel therefore needs no entry in this line, a new loose colour does.
 */
const { gold, indigo, paper, sandal, silver } = ramps;
/** Where a wife's bubble is darkest; her words are cream. */
const bubbleFoot = mix(ramps.rose.dark, ramps.rose.deep, 0.4);

/** The bed under every item icon: paper in a silver frame, so that each quality's own colours carry. */
const itemBed = (size: number) => {
  // The silver shape starts at 2 and the paper at 10, which leaves a rim of 8 round the field; at
  // 158 the field is 138 wide. The same outline serves three times: as the paper, as the clip, and
  // as the blurred line whose outer half the clip cuts off, so that the shadow falls on the paper
  // and leaves the silver bright.
  const field = notched(10, 10, size - 20, size - 20, 11);
  return (
    path(notched(2, 2, size - 4, size - 4, 15), linear(['#ffffff', silver.mid, silver.dark, '#ffffff'], 60), {
      stroke: gold.deep,
      'stroke-width': 2.4,
    }) +
    path(field, radial([paper.light, paper.mid, paper.dark], 0.5, 0.42, 0.75), { stroke: gold.deep, 'stroke-width': 1.8 }) +
    clip(path(field, '#000'), blur(4, line(field, sandal.mid, 9, { opacity: 0.55 })))
  );
};

/**
 * Made once, when the module loads, and for a picture of 66 by 66 alone, since its numbers are
 * fixed. The pen is drawn upright round 0 0, then tilted by 40 degrees and moved to the middle.
 * Its tip at 0 30 thereby lands near 14 56, which is where the written stroke passes; that stroke
 * lies outside the group to stay level. Change the angle or the length and the two come apart.
 */
const brushPen =
  group(
    'translate(33 33) rotate(40)',
    line('M0 -30V6', sandal.deep, 10) +
      line('M0 -30V6', sandal.light, 5.4) +
      path('M-6 4H6V10Q7 20 0 30Q-7 20 -6 10Z', linear(['#fffaf0', '#57504a', '#1d1413']), {
        stroke: '#1d1413',
        'stroke-width': 1.6,
      }) +
      line('M-6 5H6', gold.mid, 4),
  ) + line('M8 58Q24 50 32 57T56 55', '#fff3cf', 3, { opacity: 0.8 });

/** The landscape of a dialog, painted on the dialog's own colour: with a transparent ground the file would be six times as large. */
const dialogScene = (tone: RampName): Row => [
  ...nocturneSize,
  () => box(0, 0, ...nocturneSize, 0, silk(ramps[tone])) + fade(0.75, nocturne(tone)),
];

/**
 * Some rows belong together and have to change together. A level bar and its filling share 900 by
 * 60 and the last argument 5, so that one lies in the other. The slider's channel is 27 high and
 * moved down by 11, which centres it on the knob's height of 49. The two tab skins are 117 high
 * and make 234 when stacked. The rose bubble ends in bubbleFoot, and its tail is filled with the
 * same colour to hide the seam. Signs inside a knob are drawn round 0 0 in larger units: the
 * slider's grip spans 68.
 */
export const basic = folders({
  'def/assets/basic': {
    'bg_blue.png': [1080, 1743, () => pageBody(1080, 1743, 'indigo')],
    'bg_red.png': [1080, 1743, () => pageBody(1080, 1743, 'cinnabar')],
    'bg_page_top.png': [1080, 177, () => pageTop(1080, 177)],
    // To the picture's very edge: with room for a shadow it would be lower than the title written on it.
    'bg_page_title.png': [388, 63, () => plaque(194, 31.5, 336, 57)],
    'bg_navigation_bar_info.png': [1080, 244, () => pageTop(1080, 244)],
    'bg_dialog_blue.png': [300, 300, () => dialogFrame(300, 300, 'indigo', 'cinnabar')],
    'bg_dialog_red.png': [300, 300, () => dialogFrame(300, 300, 'cinnabar', 'sandal')],
    'bg_dialog_blue_scene.png': dialogScene('indigo'),
    'bg_dialog_red_scene.png': dialogScene('cinnabar'),
    'bg_resource.png': [200, 47, () => channel(200, 47, 4)],
    'bg_dialog_title_blue.png': [370, 97, () => plate(370, 97, 'indigo')],
    'bg_dialog_title_red.png': [370, 97, () => plate(370, 97, 'cinnabar')],
    'bg_content_blue.png': [200, 200, () => inlay(200, 200, 'indigo', 10, 0.5)],
    'bg_dialog_content_blue.png': [200, 200, () => inlay(200, 200, 'indigo')],
    'bg_content_red.png': [1030, 1515, () => inlay(1030, 1515, 'cinnabar', 24, 0.5)],
    'bg_create_role_input.png': [604, 107, () => inlay(604, 107, 'sandal', 22)],
    'bg_text_yellow.png': [1080, 100, () => band(1080, 100, 'gold', 20)],
    'gd_bg_story_tips.png': [1080, 300, () => speechBand(1080, 300)],
    'bg_story_plinth.png': [1080, 58, () => plinth(1080, 58)],
    'bg_good.png': [280, 404, () => slab(280, 404, 'sandal', 16)],
    'bg_good_left.png': [58, 58, () => knob(58, 58, 'cinnabar', '')],
    'bg_prop_white.png': [158, 158, () => itemBed(158)],
    'bg_prop_attach.png': [500, 259, () => bubble(500, 259)],
    'bg_prop_attach_tail.png': [44, 30, bubbleTail],
    // What dims a page or lies under light text; layouts stretch it.
    'blank.png': [8, 8, () => box(0, 0, 8, 8, 0, '#1d0f0b', { opacity: 0.62 })],
    'blue_line.png': [660, 6, () => rule(660, 6, indigo.light)],

    'bg_level_pb_blue.png': [900, 60, () => channel(900, 60, 5)],
    'bg_level_pb_blue_bar.png': [900, 60, () => filling(900, 60, 'indigo', 5)],
    'bg_level_pb_yellow.png': [900, 60, () => channel(900, 60, 5)],
    'bg_level_pb_yellow_bar.png': [900, 60, () => filling(900, 60, 'gold', 5)],
    'bg_hslider.png': [600, 49, () => move(0, 11, channel(600, 27))],
    'bg_hslider_bar.png': [57, 49, () => knob(57, 49, 'gold', line('M-20 -26V26M0 -34V34M20 -26V26', gold.deep, 9))],
    'btn_add.png': [52, 55, () => knob(52, 55, 'jade', plus)],
    'gd_btn_search_mark.png': [57, 57, () => knob(57, 57, 'indigo', '')],
    'gd_icon_add.png': [57, 57, () => knob(57, 57, 'indigo', plus)],
    'gd_icon_sub.png': [57, 57, () => knob(57, 57, 'indigo', minus)],
    'btn_yellow_red.png': [300, 234, () => stacked(117, tabSkin(300, 117, 'cinnabar', false), tabSkin(300, 117, 'gold', true))],
    'icon_red_point.png': [30, 30, () => redDot(15, 15, 14)],
    'gd_icon_change_name.png': [66, 66, () => brushPen],

    'bg_vip.png': [165, 69, () => plate(165, 69, 'plum')],
    'gd_bg_store_vip.png': [132, 132, () => cornerRibbon(132, 'plum')],
    'bg_recharge_reward_item.png': [980, 438, () => slab(980, 438, 'sandal', 18)],
    'bg_recharge_reward_item_title.png': [746, 97, () => titleRibbon(746, 97, 'cinnabar')],
    'gd_guest_name.png': [76, 293, () => hangingPlate(76, 293)],
    'gd_guest_unlock_light.png': [568, 568, () => softRays(568, 18), 0.5],
    'gd_bg_wives_light.png': [740, 740, () => softRays(740, 16, '#ffd3c6'), 0.5],
    'bg_wives_item_title.png': [350, 96, () => plate(350, 96, 'cinnabar')],
    'gd_bg_wives_chat_red.png': [
      360,
      110,
      () => box(4, 4, 352, 98, 26, linear([ramps.rose.dark, bubbleFoot]), { stroke: gold.mid, 'stroke-width': 3 }),
    ],
    'gd_icon_wives_chat_bottom_red.png': [
      44,
      34,
      // Its upper edge is open, and covers the bubble's line.
      () => path('M4 0H40V4L16 30L4 4Z', bubbleFoot) + line('M40 2L16 30L4 2', gold.mid, 3),
    ],
    'gd_bg_wives_bottom.png': [1080, 420, () => speechBand(1080, 420, 'rose')],
    'gd_bg_yamun_search_info.png': [300, 350, () => sheet(300, 350, 18)],
  },
  'def/assets/guest': {
    'bg_dialog_red_big.png': [300, 300, () => dialogFrame(300, 300, 'cinnabar', 'sandal')],
  },
  'zhs/assets/basic': {
    'btn_rule_tips.png': [
      140,
      45,
      () =>
        path(notched(3, 2, 134, 38, 9), linear([gold.light, gold.mid, gold.dark]), { stroke: gold.deep, 'stroke-width': 2.4 }) +
        letters('规则', 79, 20, 27, { face: 'brush', fill: ramps.cinnabar.deep, spacing: 4 }) +
        move(12, 6, knob(29, 30, 'cinnabar', letters('?', 0, -4, 120, { face: 'heavy', fill: '#fff3cf' }))),
    ],
    'icon_getted.png': [217, 151, () => stamped('已领取', 217, 151)],
    'gd_text_buy.png': [217, 151, () => stamped('已购买', 217, 151)],
    'gd_bg_wives_onekey_title.png': [
      760,
      190,
      () => titleRibbon(760, 190, 'cinnabar') + gilded('恭喜获得', 380, 84, 96, { spacing: 14 }),
    ],
    'text_icon_zhzz.png': [190, 56, () => gilded('综合资质', 95, 27, 44)],
  },
});
