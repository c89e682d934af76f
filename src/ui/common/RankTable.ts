import type { RankUser, UserInfo } from '../../../content/proto/messages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { stayingAt } from '../../app/waiting.ts';
import { darken } from '../../layouts/shared/frames.ts';
import { RankTableUI } from '../../layouts/ui/common/RankTableUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { fitText } from './fitText.ts';
import { showRank } from './rankRow.ts';

/** A row of a ranking, of players or of alliances. */
export interface RankLine {
  readonly rank: number | null;
  readonly name: string | null | undefined;
  readonly score: number | string | null;
  /** What a tap on the name does. */
  readonly open?: () => void;
}

export function showPlayer(userInfo: UserInfo | null | undefined): void {
  if (userInfo) sendNotification(SceneCommand.SHOW_OTHER_USER_INFO, { userInfo });
}

export const playerLine = ({ rank, info, score }: RankUser): RankLine => ({ rank, name: info?.name, score });
/** The same with a name that opens the player's card. */
export const cardLine = (user: RankUser): RankLine => ({ ...playerLine(user), open: () => showPlayer(user.info) });

/** A ranking of three columns in a dialog. */
export class RankTable extends RankTableUI {
  /** Whether the first three ranks have medals. */
  hasMedals = true;

  readonly #rows = this.scoreList.of<RankLine>({
    build: (cell, line) => cell.btn.onTap(() => line().open?.()),
    render: (cell, { rank, name, score, open }) => {
      fitText(cell.userNameLab, name ?? '', cell.btn.width);
      cell.numLab.text = score ?? 0;
      cell.btn.mouseEnabled = !!open;
      if (this.hasMedals) showRank(cell, rank, cell.userNameLab, cell.numLab);
      else cell.rankLab.text = rank ?? '';
    },
  });

  constructor() {
    super();
    // The text for an empty ranking shows only when an empty answer has come.
    this.emptyLab.visible = false;
  }

  /** The head of the last column. */
  set scoreName(key: string) {
    this.scoreNameLab.qvKey = key;
  }

  set lines(lines: readonly RankLine[]) {
    this.#rows.array = lines;
    // The scroll position stays if the player is already reading the list.
    if (!stayingAt(this)()) this.scoreList.scroll = 0;
    this.emptyLab.visible = !lines.length;
    darken(this.bgImg, this.scoreList);
  }
}
