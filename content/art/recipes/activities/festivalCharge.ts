import { knob, skin, stacked } from '../../kit/buttons.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { mix, ramps } from '../../kit/palette.ts';
import { sheet, tabSkin } from '../../kit/panels.ts';
import { gala } from '../../kit/scene/gala.ts';
import { gilt, notched, watermark } from '../../kit/surfaces.ts';
import { box, clip, line, linear, path, sink } from '../../kit/svg.ts';

const { cinnabar, gold } = ramps;
const [width, height] = [920, 1390];

/** Below it lies calm silk, for the rewards. */
const skyHeight = 760;

/** A festival's night behind red curtains, in a frame of gold. */
const night = () => {
  const d = notched(8, 8, width - 16, height - 16, 34);
  const scene =
    box(0, 0, width, height, 0, linear([cinnabar.deep, mix(cinnabar.dark, cinnabar.deep, 0.5), cinnabar.deep])) +
    sink(
      0.7 * skyHeight,
      skyHeight,
      width,
      0,
      gala(width, skyHeight, { tone: 'cinnabar', view: 'moon', seed: 'festival charge' }),
    ) +
    watermark(`M0 ${skyHeight}H${width}V${height}H0Z`, cinnabar.light, 0.12);
  return clip(path(d, '#000'), scene) + line(d, gold.deep, 15) + line(d, gilt(80), 9);
};

const tab = (words: string): Row => {
  const state = (lit: boolean) =>
    tabSkin(330, 92, lit ? 'gold' : 'sandal', lit) +
    letters(words, 165, 46, 52, { face: 'brush', fill: lit ? cinnabar.dark : '#ffefbe', spacing: 4 });
  return [330, 184, () => stacked(92, state(false), state(true))];
};

const chevron = 'M-14 -36L24 0L-14 36';

export const festivalCharge = folders({
  'def/assets/home/chargeActivies': {
    'bg_charge_gq.png': [width, height, night],
    'bg_charge_gq_top.png': [830, 214, () => sheet(830, 214, 18)],
    'btn_charge_get.png': [303, 100, () => skin(303, 100, 'rose')],
    'btn_charge_arrow.png': [
      100,
      100,
      () => knob(100, 100, 'cinnabar', line(chevron, cinnabar.deep, 28) + line(chevron, '#fff3cf', 18)),
    ],
    'btn_charge_help.png': [56, 56, () => knob(56, 56, 'cinnabar', letters('?', 0, 0, 130, { face: 'heavy', fill: '#fff3cf' }))],
  },
  'zhs/assets/home/chargeActivies': {
    'text_charge_gq_title.png': [700, 190, () => gilded('佳节豪礼', 350, 92, 150, { spacing: 10 })],
    'btn_charge_tab_points.png': tab('累计充值'),
    'btn_charge_tab_days.png': tab('累天充值'),
  },
});
