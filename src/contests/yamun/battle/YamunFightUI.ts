/*
 * Plays back a debate whose course is already fixed in the fight result. When the page opens, the
 * recorded progresses become turns with a speaker and a listener, and one loop goes through them
 * strictly one after another. The page keeps the time and adds up the losses, and the two sides
 * show them. The last turn and the skip button lead to the same closing step, which announces the
 * result.
 */
import type { BattleProgress } from '../../../../content/proto/messages.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../../app/sound.ts';
import { animate, pause, stopTweens } from '../../../kit/index.ts';
import { YamunFightPageUI } from '../../../layouts/contests/yamun/battle/YamunFightPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { GameCommand } from '../../../net/GameCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { Side } from './Side.ts';

interface Turn extends BattleProgress {
  readonly speaker: Side;
  readonly listener: Side;
}

const betweenTurnsMs = 800;
/** The speech bubble of the player's hero is so much higher than its normal place when he speaks, and so much lower when he retorts. */
const retortDrop = 50;
const tremble = { ms: 350, swings: 3, scale: 0.04 };

/** Plays a debate that the server has decided. The two heroes speak in turns, and each turn costs the listener strength. */
export class YamunFightUI extends YamunFightPageUI implements PageHooks {
  readonly #enemy = new Side({
    box: this.topIconBox,
    figure: this.enemyImg,
    light: this.enemyLight,
    bar: this.topPb,
    titleLab: this.topTitleLab,
    talentLab: this.topInfoLab,
    speech: this.topNormalChatBox,
    specialSpeech: this.topSpecialChatBox,
  });
  readonly #guest = new Side({
    box: this.bottomIconBox,
    figure: this.guestImg,
    light: this.guestLight,
    bar: this.bottomPb,
    titleLab: this.bottomTitleLab,
    talentLab: this.bottomInfoLab,
    speech: this.bottomNormalChatBox,
    specialSpeech: this.bottomSpecialChatBox,
  });
  #turns: readonly Turn[] = [];

  constructor() {
    super();
    this.skipBtn.onTap(() => this.#end());
  }

  onShow(): void {
    const yamen = retrieveProxy(YamunProxy);
    const { attackFirst, progresses } = yamen.getFightResult()!;
    const sides = attackFirst ? [this.#guest, this.#enemy] : [this.#enemy, this.#guest];
    // Speakers alternate, and the even indexes belong to whoever attacks first. With attackFirst
    // set, the guest speaks in turn 0 while the enemy listens, and in turn 1 it is the other way
    // round.
    this.#turns = progresses.map((turn, index) => ({ ...turn, speaker: sides[index % 2]!, listener: sides[1 - (index % 2)]! }));
    this.#enemy.enter(yamen.getCurrentSelectedEnemy()!);
    this.#guest.enter(yamen.getDebater()!);
    this.skipBtn.visible = true;
    void this.#play();
  }
  onAppear(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.YamenFight);
  }
  onDismiss(): void {
    this.#stop();
  }

  async #play(): Promise<void> {
    for (const [index, { speaker, listener, damage, critical }] of this.#turns.entries()) {
      this.bottomNormalChatBox.bottom = speaker === this.#guest ? retortDrop : -retortDrop;
      listener.listen();
      await speaker.speak(!!critical);
      await listener.beHit(damage ?? 0, () => {
        // The count includes the present turn; with index alone the loss shown would lag one blow
        // behind.
        this.#showLoss(listener, index + 1);
        if (critical) this.#tremble();
      });
      speaker.stepBack();
      await listener.retort();
      await pause(this.chatBox, betweenTurnsMs);
    }
    this.#end();
  }

  /** Shows the strength of a side after so many turns. */
  #showLoss(side: Side, turns: number): void {
    // Adds up from the first turn instead of keeping a running total, so it is also right after a
    // skip. If the guest opens and the damages are 30, 20 and 40, the enemy has lost 70 after
    // three turns and the guest 20.
    const heard = this.#turns.slice(0, turns).filter(({ listener }) => listener === side);
    side.showLoss(heard.reduce((sum, { damage }) => sum + (damage ?? 0), 0));
  }

  /** Shakes the room. It only becomes larger meanwhile, so that its edges never show. */
  #tremble(): void {
    const { ms, swings, scale } = tremble;
    // The squared sine gives three swells that never go below 1, and 1 - share makes them fade:
    // about 1.033 at a sixth of the time, 1.02 at half and 1.007 at five sixths. It ends at
    // exactly the normal size.
    void animate(this.room, ms, (share) => (this.room.scale = 1 + scale * (1 - share) * Math.sin(share * swings * Math.PI) ** 2));
  }

  #stop(): void {
    stopTweens(this.chatBox);
    for (const side of [this.#enemy, this.#guest]) side.stop();
  }

  #end(): void {
    this.#stop();
    this.skipBtn.visible = false;
    // A skip can come before some of the blows, so both sides are set to their loss after all
    // turns.
    for (const side of [this.#enemy, this.#guest]) this.#showLoss(side, this.#turns.length);
    sendNotification(SceneCommand.SHOW_YAMUN_FIGHT_RESULT);
  }
}
