import { convertDayTime } from '../../app/format.ts';
import { caption, type Piece } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { doubleTapMs, finishTweens, pause, tween } from '../../kit/index.ts';
import { AllianceNewsDrawerUI } from '../../layouts/alliance/main/AllianceNewsDrawerUI.ts';

/** A piece of news: who has done what, and when. */
export interface NewsLine {
  readonly actor: string | null;
  readonly pieces: readonly Piece[];
  readonly time: number | null;
}

const sNotifiTime = 200;

/** The news of an alliance's page: the latest in a strip, all of them on a board that slides over the page. */
export class NewsDrawer extends AllianceNewsDrawerUI {
  readonly #rows = this.notifiList.of<NewsLine>({
    render: (cell, { actor, pieces, time }, index) => {
      cell.notifiIndexLabel.text = index + 1;
      cell.itemTitleLabel.text = caption('大人', actor ?? '');
      cell.itemDescBox.pieces = pieces;
      cell.itemTimeLabel.text = caption('时间', convertDayTime(time ?? 0));
    },
  });
  #isOpen = false;

  constructor() {
    super();
    // The button rests for a moment, because the second of two quick taps would shut the board again.
    this.seeMoreBox.onTap(() => lockUntil(this.seeMoreBox, Promise.all([this.#seeMoreNotifi(), pause(this, doubleTapMs)])));
    this.lines = [];
  }

  /** The newest first. */
  set lines(lines: readonly NewsLine[]) {
    const [latest] = lines;
    const { notifiList: list } = this;
    const [isReading, untilEnd] = [this.#isOpen && list.scroll > 0, list.maxScroll - list.scroll];
    this.#rows.array = lines;
    // New lines come in above. If the player has scrolled down, the lines that he is reading stay in place.
    if (isReading) list.scroll = list.maxScroll - untilEnd;
    this.msgNameLabel.text = caption('大人', latest?.actor ?? '');
    this.msgDescBox.pieces = latest?.pieces ?? [];
    this.tipLab.visible = !latest;
    this.seeMoreBox.visible = !!latest;
    if (latest) this.notifiLabelBox.visible = !this.#isOpen;
    else this.shut();
  }

  /** Shuts the board at once, without sliding, when the page closes or there are no news. */
  shut(): void {
    finishTweens(this.notifiListBox);
    this.#turn(false);
    this.notifiListBox.visible = false;
  }

  #turn(isOpen: boolean): void {
    this.#isOpen = isOpen;
    this.notifiLabelBox.visible = !isOpen && !this.tipLab.visible;
    this.arrowImg.rotation = isOpen ? 180 : 0;
  }

  async #seeMoreNotifi(): Promise<void> {
    const board = this.notifiListBox;
    const [up, down] = [
      { top: 0, bottom: 0 },
      { top: this.height, bottom: -this.height },
    ];
    this.#turn(!this.#isOpen);
    if (this.#isOpen) {
      board.set({ ...down, visible: true });
      this.#rows.scrollTo(0);
    }
    await tween(board, this.#isOpen ? up : down, sNotifiTime);
    board.visible = this.#isOpen;
  }
}
