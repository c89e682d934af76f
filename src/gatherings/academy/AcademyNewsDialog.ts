import { AcademyGroupResult } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { inBrackets, qvConcatText } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { AcademyNewsDialogUI } from '../../layouts/gatherings/academy/AcademyNewsDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy } from '../AcademyProxy.ts';
import { AcademyNewsDialogMediator } from './AcademyNewsDialogMediator.ts';

const blank = '\u00a0';
const close = (): void => sendNotification(SceneCommand.CLOSE_ACADEMY_NEWS_DIALOG);

const gainOf = (key: string, { minutes, exp }: AcademyGroupResult, size: number) => [
  { text: qvConcatText(key, minutes ?? 0) + blank, size },
  { text: `${exp ?? 0}${blank}`, color: Color.green },
  { text: qvConcatText('翰林经验') },
];

/** Tells the player that his group has been founded, or fetches the report when his study has ended. */
export class AcademyNewsDialog extends AcademyNewsDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(AcademyProxy);
  #isWaiting = false;

  constructor() {
    super();
    new AcademyNewsDialogMediator(this);
    this.finishBtn.onTap(close);
    this.kickedBtn.onTap(close);
    // A tap on the background doesn't close a report, which has a button for that.
    this.backdrop.onTap(() => this.finishBox.visible || this.kickedBox.visible || close());
  }

  onUpdate(news: BodyOf<'ACADEMY_NEWS_DIALOG'>): void {
    outlastDoubleTap(this);
    this.createBox.visible = news === 'create';
    this.finishBox.visible = this.kickedBox.visible = false;
    this.#isWaiting = news === 'finish';
    void this.fetchReport();
  }

  /** Fetches the report if the dialog waits for one. Runs again after a lost connection, because the answer is lost too. */
  async fetchReport(): Promise<void> {
    if (!this.#isWaiting) return;
    const status = await ask(this, AcademyCommand.GET_ACADEMY_RESULT_REQ);
    const { data, academyGroupResult: report } = this.#proxy;
    this.#isWaiting = false;
    if (!succeeded(status) || !report) return toastFailure('获取结果失败', status, this);
    if (data) data.hasResult = false;
    this.finishBox.visible = report.type === AcademyGroupResult.Type.FINISH;
    this.kickedBox.visible = report.type === AcademyGroupResult.Type.KICKED;
    this.finishHtml.pieces = gainOf('共学习_any_分钟，获得', report, 36);
    this.kickerHtml.pieces = [
      { text: `${report.kicker ?? ''}${blank}`, color: '#ff0300', size: 40 },
      { text: qvConcatText('气焰嚣张一脚将大人踹飞离席') },
    ];
    this.gainHtml.pieces = gainOf('大人本次学习_any_分钟，获得', report, 40);
    const wait = qvConcatText('被抢座后_any_分钟内无法入席', (data?.conf?.cooldownTime ?? 0) / 60);
    this.cooldownHtml.pieces = [{ text: inBrackets(blank + wait + blank + blank), color: Color.green, size: 40 }];
  }
}
