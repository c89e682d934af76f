import { Yamen, type YamenNews } from '../../../../content/proto/messages.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { convertDayTime } from '../../../app/format.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { caption, inBrackets } from '../../../app/text.ts';
import { HomeProxy } from '../../../home/HomeProxy.ts';
import { sineIn, sineOut, stopTweens, tween } from '../../../kit/index.ts';
import type { YamunMoreInfoItemUI } from '../../../layouts/contests/yamun/hall/YamunMoreInfoItemUI.ts';
import { boardTop, YamunMoreInfoPageUI } from '../../../layouts/contests/yamun/hall/YamunMoreInfoPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { showNews } from '../words.ts';
import { YamunMoreInfoUIMediator } from './YamunMoreInfoUIMediator.ts';

const { CHALLENGE } = Yamen.BattleType;
const newsRoom = 690;
const listTop = { alone: 40, belowLast: 180 };

/** The news board with the great victories of players on this server. Each of these players can be challenged. */
export class YamunMoreInfoUI extends YamunMoreInfoPageUI implements PageHooks {
  /** How long the board slides, in milliseconds. */
  static readonly show_time = 400;

  readonly #rows = this.list.of<YamenNews>({
    build: (cell, news) => cell.btn.onTap(() => challenge(news().id)),
    render: showRow,
  });

  constructor() {
    super();
    new YamunMoreInfoUIMediator(this);
    this.btn.onTap(() => challenge(retrieveProxy(YamunProxy).data?.newsBoard?.lastChallengeID));
    this.contentBox.mouseEnabled = true;
  }

  onUpdate(): void {
    const { news = [], lastChallengeID } = retrieveProxy(YamunProxy).data?.newsBoard ?? {};
    const last = news.find(({ id }) => id === lastChallengeID);
    this.lastBox.visible = !!last;
    this.lastNameLab.text = last?.attacker ?? '';
    this.list.top = last ? listTop.belowLast : listTop.alone;
    this.#rows.follow(news);
    this.nullLab.visible = !news.length;
  }

  onRenew(): void {
    this.onUpdate();
  }

  onShow(): void {
    this.list.scroll = 0;
    this.locked = false;
    this.contentBox.set(this.#sunk);
    void tween(this.contentBox, { top: boardTop, bottom: 0 }, YamunMoreInfoUI.show_time, { ease: sineOut });
  }

  onDismiss(): void {
    if (!this.parent || this.locked) return;
    // While the board slides out it takes no taps, and isn't closed a second time.
    this.locked = true;
    stopTweens(this.contentBox);
    void tween(this.contentBox, this.#sunk, YamunMoreInfoUI.show_time, { ease: sineIn }).then(() => this.removeSelf());
  }

  /** The place of the closed board, below the page. Its height stays the same, so that its rows needn't be laid out again. */
  get #sunk() {
    return { top: this.shape.height, bottom: boardTop - this.shape.height };
  }
}

function showRow(cell: YamunMoreInfoItemUI, news: YamenNews, index: number): void {
  const { attacker, attackerID, time } = news;
  // Other players may only see the number in a player's id.
  const number = attackerID?.split(':')[1] ?? attackerID ?? '';
  cell.indexLab.text = index + 1;
  cell.titleLab.text = `${attacker}  ${inBrackets(caption('编号', number))}`;
  showNews(cell.infoBox, news, newsRoom);
  cell.timeLab.text = caption('时间', convertDayTime(time ?? 0, '-'));
  cell.btn.visible = attackerID !== retrieveProxy(HomeProxy).data?.user?.id;
}

function challenge(newsID: number | null | undefined): void {
  sendNotification(YamunCommand.SET_SELECTED_NEWS_ID, newsID ?? 0);
  sendNotification(YamunCommand.SET_CHALLENGE_TYPE, CHALLENGE);
  sendNotification(SceneCommand.SHOW_YAMUN_CHALLENGE_DIALOG, CHALLENGE);
}
