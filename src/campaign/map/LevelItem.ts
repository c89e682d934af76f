import { tables } from '../../app/tables.ts';
import { StateTween } from '../../app/StateTween.ts';
import { alive, calm } from '../../app/widgets/alive.ts';
import { LevelItemUI } from '../../layouts/campaign/map/LevelItemUI.ts';

/** The rotation of the two swords after the fight. */
const crossed = [10, 170] as const;

/** The marker of a section or of the boss on a chapter's map. It is either won already or the next fight. */
export class LevelItem extends LevelItemUI {
  constructor(isCleared: boolean, boss?: number | null) {
    super();
    this.animateBox.visible = !boss;
    this.bossBox.visible = !!boss;
    if (boss) this.bossImg.skin = `boss_head_${tables.bossResConfig[boss]}_png`;
    this.stateBox.visible = isCleared;
    this.mouseEnabled = !isCleared;
    this.ariaLabel = isCleared ? '已破' : boss ? '首领' : '关卡';
    if (isCleared) this.#tarnish();
    else if (!boss) {
      alive(this.sword1Img, 'strike', { degrees: -35 });
      alive(this.sword2Img, 'strike', { degrees: 36 });
    }
  }

  #tarnish(): void {
    for (const sword of [this.sword1Img, this.sword2Img]) calm(sword);
    [this.sword1Img.rotation, this.sword2Img.rotation] = crossed;
    for (const part of [this.bgImg, this.animateBox, this.bossBox]) part.gray = true;
  }

  /** Marks the fight as won, with a stamp. */
  async stamp(): Promise<void> {
    this.mouseEnabled = false;
    this.#tarnish();
    this.stateBox.visible = true;
    await StateTween(this.stateImg);
  }
}
