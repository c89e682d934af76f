/*
 * Measures how fast a typical page appears, scrolls and moves pictures, to be called from the
 * console as `window.measures`. Row and Page build a list as heavy as those of the game, and
 * `frames` drives a change in each frame and notes the time between frames. Every measure puts its
 * objects on the stage and disposes of them afterwards, so that one run does not burden the next.
 */
import { Version } from '../app/build.ts';
import { initResources, loadGroup } from '../app/resources.ts';
import { ConvertLabel } from '../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../app/widgets/ScaleButton.ts';
import { Box, Image, List, stage, startStage } from '../kit/index.ts';
import { FullBlueDialogUI } from '../layouts/shared/FullDialogUI.ts';
import { PropItem } from '../ui/common/PropItem.ts';

/** A row as the game's lists have them: a card, five item icons, a title and a button. */
class Row extends Box {
  readonly bg = this.add(Image, { width: 1000, height: 260, skin: 'bg_content_blue_png', sizeGrid: '10,10,20,10' });
  readonly titleLab = this.add(ConvertLabel, { left: 30, top: 16, fontSize: 34 });
  /**
   * The icons start at 30, 170, 310, 450 and 590. The last ends at 720, short of the button, which
   * starts at 751.
   */
  readonly icons = Array.from({ length: 5 }, (_, i) => this.add(new PropItem(), { x: 30 + 140 * i, y: 80, itemWidth: 130 }));
  readonly buyBtn = this.add(ScaleButton, {
    right: 30,
    bottom: 30,
    width: 219,
    height: 86,
    skin: 'btn_yellow_png',
    label: '购买',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 260 });
  }
}

class Page extends Box {
  /**
   * Added before the list, so that the list lies on top of it.
   */
  readonly frame = this.add(FullBlueDialogUI);
  readonly list = this.add(new List(Row), { top: 200, bottom: 40, centerX: 0, width: 1000, spaceY: 20 });

  constructor() {
    super();
    this.set({ left: 0, right: 0, top: 0, bottom: 0 });
    this.list.renderHandler = (row, index) => {
      row.titleLab.text = `锦囊 ${index}`;
      // Alternates between two ids, and neighbouring rows start with different ones. A cell that
      // moves on by one row therefore has to change all five icons.
      row.icons.forEach((icon, i) => (icon.propId = 10000 + ((index + i) % 2)));
    };
    this.list.array = Array.from({ length: 200 });
  }
}

/**
 * Resolves with the time that the browser passes to the callback, the start of that frame.
 */
const frame = (): Promise<number> => new Promise(requestAnimationFrame);

/** Calls `move` in each of the next frames and returns how many milliseconds each frame takes. */
async function frames(count: number, move: (index: number) => void): Promise<number[]> {
  const times: number[] = [];
  // Waits for a frame first, so that the first interval starts at a frame and not somewhere within
  // one.
  let last = await frame();
  for (let i = 0; i < count; i++) {
    // Runs right after the frame's callback and before it is painted, so the cost of the change
    // shows in the interval that ends with the next frame.
    move(i);
    const now = await frame();
    times.push(now - last);
    last = now;
  }
  return times;
}

const measures = {
  /** The milliseconds from the creation of a page with 200 rows to the frame that shows it. */
  async page(): Promise<number> {
    const start = performance.now();
    const page = stage.add(Page);
    await frame();
    // The first callback comes before the page is painted. Only the second comes after that frame,
    // so both are needed.
    await frame();
    const shown = performance.now();
    page.dispose();
    return shown - start;
  },
  async scrolling(): Promise<number[]> {
    const { list } = stage.add(Page);
    // Moves 60 a frame up to 7140. The 200 rows take 55,980, so the list does not reach its end
    // and new rows keep coming.
    const times = await frames(120, (i) => (list.scroll = 60 * i));
    // Only the list was kept, so the page is reached as its parent.
    list.parent!.dispose();
    return times;
  },
  async sprites(): Promise<number[]> {
    const sprites = Array.from({ length: 100 }, () => stage.add(Image, { skin: 'icon_red_point_png' }));
    // The pictures stay between 100 and 900 across and between 200 and 1600 down. Adding `n` to
    // the angle keeps them apart.
    const times = await frames(120, (i) =>
      sprites.forEach((sprite, n) =>
        sprite.set({ x: 500 + 400 * Math.sin(n + i / 20), y: 900 + 700 * Math.cos(n * 2 + i / 30) }),
      ),
    );
    for (const sprite of sprites) sprite.dispose();
    return times;
  },
};

declare global {
  interface Window {
    measures?: typeof measures;
  }
}

startStage();
await initResources(Version.add.slice(1));
await Promise.all([loadGroup('preload'), loadGroup('basic'), loadGroup('home')]);
// Set last, so once it exists the resources are loaded and a measure does not include that wait.
window.measures = measures;
