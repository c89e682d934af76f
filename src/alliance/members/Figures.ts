import type { UserInfo } from '../../../content/proto/messages.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import type { Portrait } from '../../layouts/alliance/members/parts.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';

const fadeMs = 100;

/** The portraits in a dialog's rows. They fade in when the dialog has opened. */
export class Figures {
  readonly #figures = new Map<Portrait, StandRoleUI>();
  #alpha = 0;

  get alpha(): number {
    return this.#alpha;
  }
  set alpha(alpha: number) {
    this.#alpha = alpha;
    for (const { avatarBox } of this.#figures.keys()) avatarBox.alpha = alpha;
  }

  draw(portrait: Portrait, info: UserInfo | null): void {
    const figure =
      this.#figures.get(portrait) ??
      portrait.avatarBox.add(StandRoleUI, { centerX: 0, top: 0, anchorX: 0.5, scale: 1.1, isTw: false, isFramed: true });
    this.#figures.set(portrait, figure);
    portrait.avatarBox.alpha = this.#alpha;
    figure.set({ headID: info?.avatarID, bodyID: info?.careerLevel, titleID: info?.titleID });
  }

  fadeIn(): void {
    void tween(this as Figures, { alpha: 1 }, fadeMs);
  }

  hide(): void {
    stopTweens(this);
    this.alpha = 0;
  }
}
