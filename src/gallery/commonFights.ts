/*
 * Builds two fight samples in a gallery chapter: a hero's blow, played from a button, and a replay
 * between soldiers, started by tapping its field. Both set up their page first and hang a
 * follow-up on the animation's promise, so that each can be run again. The figures are fixed here,
 * and no request leaves this code.
 */
import { TweenProgressBar } from '../app/widgets/TweenProgressBar.ts';
import { Box, Button, Image, Label, type VBox } from '../kit/index.ts';
import { crusadeBattle } from '../ui/common/battle/Battle.ts';
import { Replay } from '../ui/common/battle/Replay.ts';
import { Blow } from '../ui/common/fight/Blow.ts';
import { showFighter } from '../ui/common/fight/showFighter.ts';
import { example } from './commonExample.ts';

/** How heroes and soldiers fight. */
export function fights(chapter: VBox): void {
  example(chapter, 'Blow, showFighter', 'A hero leaps at a boss. Whom the player sends, a HeroPicker asks him.', (row) => {
    const page = row.add(Box, { width: 600, height: 900 });
    const bossBox = page.add(Box, { left: 0, right: 0, top: 70, height: 400 });
    bossBox.add(Image, { centerX: 0, width: 340, height: 400, skin: 'gd_enemy_1_png' });
    const guestImg = page.add(Image, { centerX: 0, bottom: 50, height: 360 });
    const hero = { id: 1002, attack: 12_850 };
    showFighter(guestImg, page.add(Label, { centerX: 0, bottom: 0, fontSize: 30 }), hero);
    const blow = new Blow(guestImg, bossBox);
    row.add(Button, { skin: 'btn_red_png', label: '出战' }).onTap(() => {
      // The reset waits for the promise of `play`, since resetting earlier would cut into the
      // running leap.
      void blow.play({ bottom: 430 }, hero.attack).then(() => blow.reset());
    });
  });

  example(chapter, 'Replay', 'Soldiers fight out what the server has decided. A tap on the field begins.', (row) => {
    const page = row.add(Box, { width: 940, height: 680 });
    const bar = { left: 0, right: 0, height: 46, skin: 'bg_level_hp_png', sizeGrid: '0,30,0,30' };
    // The spread makes a new object for the second bar, so `bottom: 0` moves that one to the lower
    // edge and leaves the first where it is.
    const [topPb, bottomPb] = [page.add(TweenProgressBar, bar), page.add(TweenProgressBar, { ...bar, bottom: 0 })];
    const count = { centerX: 0, centerY: 0, fontSize: 28 };
    const bars = { topPb, bottomPb, topPbLab: topPb.add(Label, count), bottomPbLab: bottomPb.add(Label, count) };
    const replay = page.add(new Replay(crusadeBattle, bars), { top: 150 });
    // Called once before `play` and again after each fight, so every fight starts from the same
    // numbers.
    const lineUp = () => replay.lineUp(1_000_000, { res: 'npc_1', soldiers: 9_000_000 });
    lineUp();
    replay.play();
    // The result is given beforehand: the first side goes from 1,000,000 to 400,000 and the enemy
    // from 9,000,000 to 0.
    replay.onTap(() => void replay.fight({ win: true, remainSoldiers: 400_000, enemyRemainSoldiers: 0 }).then(lineUp));
  });
}
