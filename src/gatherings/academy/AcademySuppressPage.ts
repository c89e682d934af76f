import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { rankTitle, tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { Label, tween } from '../../kit/index.ts';
import { AcademySuppressPageUI } from '../../layouts/gatherings/academy/AcademySuppressPageUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { AcademyProxy } from '../AcademyProxy.ts';
import { dress } from '../figure.ts';
import { AcademySuppressResultPage } from './AcademySuppressResultPage.ts';
import { type Boasts, quarrelOf } from './quarrel.ts';

const sTipsTweenTime = 500;

/** Plays a duel of words for a seat. The server has already decided who wins. */
export class AcademySuppressPage extends AcademySuppressPageUI implements PageHooks {
  #result: AcademySuppressResultPage | undefined;

  onShow(opponent: BodyOf<'ACADEMY_SUPPRESS_PAGE'>): void {
    const { user, career } = retrieveProxy(HomeProxy).data ?? {};
    const outcome = retrieveProxy(AcademyProxy).academySeatkickResult;
    const [level, win] = [career?.currentLevel?.level, !!outcome?.win];
    const names = [user?.name ?? '', opponent.name ?? ''] as const;
    const rank = rankTitle(level);
    const title = tables.titleConfig[career?.titleID ?? 0]?.name ?? rank;
    const boasts: Boasts = { title, rank, merit: career?.exp ?? 0, otherRank: rankTitle(opponent.careerLevel) };

    dress(this.mySide.figure, { avatarID: user?.avatarID, careerLevel: level, titleID: career?.titleID });
    dress(this.opponentSide.figure, opponent);
    this.mySide.rage.skin = `rage_${user?.avatarID ?? 0}_png`;
    this.opponentSide.rage.skin = `rage_${opponent.avatarID ?? 0}_png`;
    [this.mySide.nameLabel.text, this.opponentSide.nameLabel.text] = names;
    this.mySide.levelLabel.text = rank;
    this.opponentSide.levelLabel.text = boasts.otherRank;

    const { sentences, reason } = quarrelOf(win, outcome?.reason);
    const lines = sentences.map(
      ([key, boast], i) => names[i % 2] + qvConcatText('：') + qvConcatText(key, boast && boasts[boast]),
    );
    if (lines.length) lines.push(qvConcatText('_any_官斗胜利！', names[win ? 0 : 1]));
    void this.#speak(lines).then(() => (this.#result = this.add(new AcademySuppressResultPage(win, reason))));
  }

  /** Each line slides in from its speaker's side. */
  async #speak(lines: readonly string[]): Promise<void> {
    const { width } = this.contentVBox;
    const labels = lines.map((text, i) => {
      const [x, color] = i % 2 ? [this.width, Color.red] : [-this.width, Color.blue];
      return this.contentVBox.add(Label, { x, width, leading: 6, fontSize: 36, wordWrap: true, color, text });
    });
    for (const label of labels) await tween(label, { x: 0 }, sTipsTweenTime);
  }

  onDismiss(): void {
    for (const line of this.contentVBox.children) line.dispose();
    this.#result?.dispose();
  }
}
