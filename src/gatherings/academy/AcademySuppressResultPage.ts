import { SceneCommand } from '../../app/SceneCommand.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { AcademySuppressResultPageUI } from '../../layouts/gatherings/academy/AcademySuppressResultPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { AcademyCommand } from '../AcademyCommand.ts';

/** Shows who has won a duel. A tap leads back to the group. */
export class AcademySuppressResultPage extends AcademySuppressResultPageUI {
  constructor(win: boolean, reason: string) {
    super();
    outlastDoubleTap(this);
    this.title.show(win ? 'bg_academy_suppress_result_won_png' : 'bg_academy_suppress_result_fail_png', win);
    this.resultLabel.set(win ? { qvKey: '恭喜大人打压成功', color: '#00ff00' } : { qvKey: '打压失败', color: '#ff0000' });
    this.resultCaseLabel.qvKey = reason;
    this.shape.onTap(() => {
      if (win) sendNotification(SceneCommand.CLOSE_ACADEMY);
      sendNotification(SceneCommand.CLOSE_ACADEMY_SUPPRESS_PAGE);
      // The group may have ended during the duel. Its page ignores that while it is covered, so it has to look again.
      sendNotification(AcademyCommand.UPDATE_DATA);
    });
  }
}
