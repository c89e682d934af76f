import { Image, pause, tween } from '../../kit/index.ts';
import type { GuestInfoPageUI } from '../../layouts/heroes/training/GuestInfoPageUI.ts';

/** The height at which the words begin to rise: the hero's knees. They fade before they reach his face. */
const wordsBottom = 70;

/** Celebrates a hero's new level with rising words. If levels follow quickly, their words overlap; the light stays until the last end. */
export class LevelUpEffect {
  readonly #page: GuestInfoPageUI;
  readonly #light: Image;
  readonly #words = new Set<Image>();

  constructor(page: GuestInfoPageUI) {
    this.#page = page;
    this.#light = page.iconBox.add(Image, {
      centerX: 0,
      bottom: 50,
      alpha: 0.6,
      skin: 'gd_bg_children_light_png',
      visible: false,
    });
  }

  async play(): Promise<void> {
    const { iconBox, levelBox } = this.#page;
    const words = iconBox.add(Image, { centerX: -10, bottom: wordsBottom, skin: 'bg_guest_update_png' });
    // Earlier words that are still rising become faint, so that the newest can be read.
    for (const earlier of this.#words) earlier.alpha = Math.min(earlier.alpha, 0.2);
    this.#words.add(words);
    this.#light.visible = true;
    await pause(words, 200);
    void tween(levelBox, { scale: 1.2 }, 400).then(() => tween(levelBox, { scale: 1 }, 400));
    await tween(words, { bottom: wordsBottom + 150 }, 800);
    await tween(words, { bottom: wordsBottom + 200, alpha: 0 }, 300);
    this.#end(words);
  }

  #end(words: Image): void {
    words.dispose();
    this.#words.delete(words);
    this.#light.visible = this.#words.size > 0;
  }

  clear(): void {
    for (const words of this.#words) this.#end(words);
  }
}
