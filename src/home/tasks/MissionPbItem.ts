import type { ActiveTarget } from '../../../content/proto/messages.ts';
import { qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { backOut, tween } from '../../kit/index.ts';
import { MissionPbItemUI } from '../../layouts/home/tasks/MissionPbItemUI.ts';

const burstMs = 450;
const looks = ['closeImg', 'shakingBox', 'openBox', 'openImg'] as const;
type Look = (typeof looks)[number];

/** One of the day's chests: shut, shaking when it may be opened, flying open before the player's eyes, or open. */
export class MissionPbItem extends MissionPbItemUI {
  #look: Look = 'closeImg';

  update({ points, gotten }: ActiveTarget, activePoints: number): void {
    this.lab.text = qvConcatText('_any_活跃', points);
    if (!gotten) this.#show((points ?? 0) > activePoints ? 'closeImg' : 'shakingBox');
    else if (this.#look === 'shakingBox') void this.#open();
    else if (this.#look !== 'openBox') this.#show('openImg');
  }

  async #open(): Promise<void> {
    this.#show('openBox');
    const opened = new Promise<void>((end) => this.openBox.onPlayComplete(end));
    lockUntil(this, opened);
    this.openBox.play(0, false);
    void this.#burst();
    await opened;
    this.#show('openImg');
  }

  async #burst(): Promise<void> {
    this.burstImg.set({ scale: 0.2, alpha: 1 });
    await tween(this.burstImg, { scale: 1 }, burstMs, { ease: backOut });
    await tween(this.burstImg, { alpha: 0 }, burstMs);
  }

  #show(look: Look): void {
    if (look === this.#look) return;
    this.#look = look;
    for (const each of looks) this[each].visible = each === look;
  }
}
