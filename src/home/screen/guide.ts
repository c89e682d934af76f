import type { GuideHole } from '../../app/guideOverlay.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import type { Box } from '../../kit/index.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GuideProxy } from '../guide/GuideProxy.ts';
import { GuideCommand } from '../GuideCommand.ts';
import type { HomeUI } from '../HomeUI.ts';
import type { Spot } from './spots.ts';

type Step = readonly [step: Notice, around: Box, spot?: Spot, more?: Omit<GuideHole, 'around'>];

const below = (key: string) => ({ bottomText: qvConcatText(key) });

/** What each tutorial step of the home screen points at, and where its scene has to be scrolled for that. */
const steps = ({ home, map, guestBtn, moveBtnBox }: HomeUI): readonly Step[] => [
  [GuideCommand.CLICK_STEWARD, home.guanjia.spot, 'steward', { control: home.guanjia.btn }],
  [GuideCommand.CLICK_GIRL, home.hongyan.spot, 'wives', { control: home.hongyan.btn }],
  [GuideCommand.SHOW_CHILDREN, home.zisi.spot, 'children', { control: home.zisi.btn, ...below('qv_guide_children') }],
  [GuideCommand.SHOW_MEIPO, home.meipo.spot, 'matchmaker', { control: home.meipo.btn, ...below('qv_guide_meipo') }],
  [GuideCommand.CLICK_LEVEL, map.levelBtn, 'campaign'],
  [GuideCommand.SHOW_CELL, map.cellBtn, 'prison', below('qv_guide_cell')],
  [GuideCommand.SHOW_SEARCH, map.searchBtn, 'visits', below('qv_guide_search')],
  [GuideCommand.SHOW_YAMUN, map.yamenBtn, 'yamen', below('qv_guide_yamun')],
  [GuideCommand.GO_HOME, map.homeBtn, 'middle'],
  [GuideCommand.CLICK_MENKE, guestBtn],
  [GuideCommand.CLICK_GO_OUT, moveBtnBox, undefined, { margin: 10 }],
  [GuideCommand.CLICK_MAIN_TASK, home.mainlineTask, undefined, { topText: qvConcatText('可以在这里查看主线任务进度') }],
];

/** Points at a step's control when the step is announced, and frees the screen when the step's mask closes. */
export function listenForGuide(screen: HomeUI, on: (notice: Notice, react: () => void) => void): void {
  for (const step of steps(screen)) on(step[0], () => void pointAt(screen, step));
  on(SceneCommand.CLOSE_GUIDE_PAGE, () => {
    for (const vista of Object.values(screen.vistas)) vista.isLocked = false;
    clearScene(screen);
  });
}

/**
 * Hides what lies over the scene that contains `around`, while the tutorial points into it: the strip of the task would cover
 * what the finger shows, and the map's buttons a building's sign. Without `around` everything shows again.
 */
function clearScene({ home, map, household }: HomeUI, around?: Box): void {
  const [isCourt, isMap] = [home.homePanel, map.mapPanel].map((scene) => !!around && scene.contains(around));
  household.isQuiet = !!isCourt;
  home.mainlineTask.alpha = isCourt ? 0 : 1;
  for (const button of [map.settingBtn, map.mailsBtn]) button.alpha = isMap ? 0 : 1;
}

/** Scrolls to a step's control and points at it. The player can't scroll the scene until the step is over. */
async function pointAt(screen: HomeUI, [step, around, spot, more]: Step): Promise<void> {
  clearScene(screen, around);
  if (spot) {
    screen.vistaOf(spot).isLocked = true;
    const glide = screen.scrollPanel(spot);
    // Until the mask shows only this lock keeps the player from entering a building. The notices end it as well, because a glide
    // that a newer one replaces never ends.
    lockUntil(screen, glide, SceneCommand.SHOW_GUIDE_PAGE, SceneCommand.CLOSE_GUIDE_PAGE);
    await glide;
    if (retrieveProxy(GuideProxy).step !== step) return;
  }
  const shadow = { around, ...more };
  sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
}
