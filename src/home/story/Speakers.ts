import { Sex } from '../../../content/proto/messages.ts';
import type { StorySection } from '../../../content/story/page.ts';
import { GameSize } from '../../app/constants.ts';
import { isMiniGame, nativeShell } from '../../app/environment.ts';
import { setImgSkin } from '../../app/resources.ts';
import { animate, type Box, loadImage, sineOut, stopTweens, tween } from '../../kit/index.ts';
import type { StoryPageUI } from '../../layouts/home/story/StoryPageUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { StandRoleBodyID, StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { type Figure, figureOf, isSeen } from './figures.ts';

/** Milliseconds in which a speaker enters and leaves; and from how far aside he comes in. */
const [enterMs, leaveMs, stride] = [200, 100, 90];
const figureHeight = 880;

/** Figures are scaled with the stage, except in browsers on short screens, where they keep the size in which they were drawn. */
const scaleOfFigures = (): number => (GameSize.isShort && !nativeShell && !isMiniGame ? 1 : GameSize.stretch);

function enter(side: Box, figure: Box, edge: 'left' | 'right', place: number): void {
  stopTweens(side);
  side.alpha = 0;
  void tween(side, { alpha: 1 }, enterMs);
  stopTweens(figure);
  const slide = (share: number): void => void (figure[edge] = place - stride * (1 - share));
  slide(0);
  void animate(figure, enterMs, slide, { ease: sineOut });
}
function leave(side: Box): void {
  stopTweens(side);
  void tween(side, { alpha: 0 }, leaveMs);
}

/** The player stands on the left and the others on the right. Only the one who speaks can be seen. */
export class Speakers {
  readonly #ui: StoryPageUI;
  readonly #player: StandRoleUI;
  /** The current speaker. He enters only once, however many sections he speaks. */
  #speaking = '';

  constructor(ui: StoryPageUI) {
    this.#ui = ui;
    this.#player = ui.leftPanel.add(StandRoleUI, { anchorX: 0, anchorY: 1 });
    this.clear();
  }

  clear(): void {
    this.#speaking = '';
    this.#player.clear();
    for (const side of [this.#ui.leftPanel, this.#ui.rightPanel]) {
      stopTweens(side);
      side.alpha = 0;
    }
  }

  show(section: StorySection): void {
    const { leftPanel, rightPanel } = this.#ui;
    const speaking = [section.type, section.id, section.body_id].join(' ');
    if (speaking === this.#speaking) return;
    this.#speaking = speaking;
    if (section.type === 'role') this.#showPlayer(section.body_id === StandRoleBodyID.Buyi);
    else leave(leftPanel);
    const figure = figureOf(section);
    if (isSeen(figure)) void this.#showOther(figure);
    else leave(rightPanel);
  }

  #showPlayer(isCommoner: boolean): void {
    const { user, career } = retrieveProxy(HomeProxy).data ?? {};
    const [figure, scale] = [this.#player, scaleOfFigures()];
    const depth = user?.sex === Sex.FEMALE ? 620 : 545;
    figure.set(isCommoner ? { scale: 2 * scale, bottom: -depth * scale } : { scale: 1.8 * scale, bottom: -520 });
    const bodyID = isCommoner ? StandRoleBodyID.Buyi : career?.currentLevel?.level;
    const titleID = isCommoner ? undefined : career?.titleID;
    if (figure.bodyID !== bodyID) figure.set({ headID: user?.avatarID, bodyID, titleID });
    enter(this.#ui.leftPanel, figure, 'left', isCommoner ? -160 * scale : -160);
  }

  async #showOther({ picture, sunk = 58, aside = 0 }: Figure): Promise<void> {
    const { rightPanel, rightBox, rightImg } = this.#ui;
    const speaking = this.#speaking;
    leave(rightPanel);
    // The figure enters when its picture has loaded.
    await loadImage(picture);
    if (speaking !== this.#speaking) return;
    const scale = scaleOfFigures();
    setImgSkin(rightImg, { height: figureHeight * scale }, picture);
    rightImg.set({ centerX: aside * scale });
    rightBox.bottom = -sunk;
    enter(rightPanel, rightBox, 'right', 20);
  }
}
