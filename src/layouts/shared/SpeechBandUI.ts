import { Image } from '../../kit/index.ts';

/** How far above the foot of the page a speech stands. */
const rise = 50;

/** The band behind a speech. The plinth below it covers the rest of the page down to its bottom. */
export class SpeechBandUI extends Image {
  readonly plinth = this.add(Image, { left: 0, right: 0, bottom: -rise, skin: 'def/assets/basic/bg_story_plinth.png' });

  constructor() {
    super();
    this.set({ left: 0, right: 0, bottom: rise, height: 300, skin: 'def/assets/basic/gd_bg_story_tips.png' });
  }
}
