import type { YamenHero } from '../../../../content/proto/messages.ts';
import { PlayMp3Type } from '../../../app/sound.ts';
import { tables } from '../../../app/tables.ts';
import { backOut, type Box, colorMatrix, type Label, stopTweens, tween } from '../../../kit/index.ts';
import type { SpeechUI } from '../../../layouts/contests/yamun/battle/SpeechUI.ts';
import type { StrengthBarUI } from '../../../layouts/contests/yamun/StrengthBarUI.ts';
import { sendNotification } from '../../../mvc/index.ts';
import { GameCommand } from '../../../net/GameCommand.ts';
import { showHit } from '../../../ui/common/fight/Blow.ts';
import { fitText } from '../../../ui/common/fitText.ts';
import { figureOf, heroTitle, showStrength } from '../words.ts';

interface Controls {
  readonly box: Box;
  readonly figure: Box;
  readonly light: Box;
  readonly bar: StrengthBarUI;
  readonly titleLab: Label;
  readonly talentLab: Label;
  readonly speech: SpeechUI;
  readonly specialSpeech: SpeechUI;
}

const tinted = (red: number, green: number, blue: number): string =>
  colorMatrix([red / 255, 0, 0, 0, 0, 0, green / 255, 0, 0, 0, 0, 0, blue / 255, 0, 0, 0, 0, 0, 1, 0]);

/** The id in the table of heroes whose lines are the retorts of all heroes. */
const anybody = 0;
const titleRoom = 470;

function drawLine(heroID: number | null): string {
  const lines = tables.guestConfig[heroID ?? anybody]?.yamen_dialogs ?? [];
  return lines[Math.floor(Math.random() * lines.length)] ?? '';
}

/**
 * One of the two heroes in a debate. He only moves by tweens of his own controls, so after `stop` code that awaits them never goes on.
 */
export class Side {
  readonly #controls: Controls;
  #hero: YamenHero | undefined;

  constructor(controls: Controls) {
    this.#controls = controls;
  }

  enter(hero: YamenHero): void {
    const { box, figure, light, bar, titleLab, talentLab } = this.#controls;
    this.#hero = hero;
    box.scale = 1;
    figure.skin = light.skin = figureOf(hero.heroID);
    fitText(titleLab, heroTitle(hero), titleRoom);
    talentLab.text = hero.talent ?? 0;
    showStrength(bar, hero);
  }

  /** Shows the hero's remaining strength. `damage` is all that he has taken since the debate began. */
  showLoss(damage: number): void {
    const { hp, hpMax } = this.#hero!;
    showStrength(this.#controls.bar, { hp: Math.max(0, (hp ?? 0) - damage), hpMax }, true);
  }

  #tint(filter: string, light = 0): void {
    this.#controls.figure.filter = filter;
    this.#controls.light.alpha = light;
  }

  listen(): void {
    this.#tint(tinted(80, 80, 80), 0.5);
  }

  /** Lets the hero step forward and speak. He stays there until `stepBack`. */
  async speak(isCritical: boolean): Promise<void> {
    const { box, speech, specialSpeech } = this.#controls;
    await tween(box, { scale: 1.15 }, 200);
    await say(isCritical ? specialSpeech : speech, drawLine(this.#hero!.heroID), 800);
  }

  stepBack(): void {
    void tween(this.#controls.box, { scale: 1 }, 300);
  }

  /** `onHit` runs at the moment when the words land. */
  async beHit(damage: number, onHit: () => void): Promise<void> {
    const { box } = this.#controls;
    this.#tint(tinted(100, 0, 0));
    await tween(box, { scale: 0.9 }, 100);
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Dao);
    void showHit(box, damage, { y: 200, frameTime: 60 }, 500);
    onHit();
    await tween(box, { scale: 1 }, 100);
  }

  async retort(): Promise<void> {
    await say(this.#controls.speech, drawLine(anybody), 500);
    this.#tint('');
  }

  stop(): void {
    const { box, speech, specialSpeech } = this.#controls;
    for (const part of [box, speech, specialSpeech]) stopTweens(part);
    speech.visible = specialSpeech.visible = false;
    this.#tint('');
    box.scale = 1;
  }
}

async function say(bubble: SpeechUI, line: string, ms: number): Promise<void> {
  bubble.line = line;
  bubble.set({ visible: true, scale: 0, alpha: 0 });
  await tween(bubble, { scale: 1, alpha: 1 }, 150, { ease: backOut });
  await tween(bubble, { alpha: 0 }, 100, { delay: ms });
  bubble.visible = false;
}
