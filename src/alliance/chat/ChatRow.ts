import type { Sentence } from '../../../content/proto/messages.ts';
import { convertDayTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { ChatItemUI } from '../../layouts/alliance/chat/ChatItemUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { ChatContentItem } from '../../ui/common/ChatContentItem.ts';

const [above, below] = [70, 10];

/** Writes a time like 8月15日 09:05:00. */
function whenSaid(stamp: number): string {
  const at = new Date(stamp * 1000);
  const day = `${at.getMonth() + 1}${qvConcatText('月')}${at.getDate()}${qvConcatText('日')}`;
  return `${day} ${convertDayTime(stamp, '', 'time')}`;
}

/** One line of the chat, with its speaker and its time. */
export class ChatRow extends ChatItemUI {
  readonly #text = this.contentBox.add(ChatContentItem);

  show({ user, text, time }: Sentence): this {
    const { name, vipLevel, titleID } = user ?? {};
    this.nameLab.text = name ?? '';
    if (user) this.nameLab.onTap(() => sendNotification(SceneCommand.SHOW_OTHER_USER_INFO, { userInfo: user, showShield: true }));
    this.timeLab.text = whenSaid(time ?? 0);
    this.vipBox.visible = !titleID && !!vipLevel;
    this.vipLab.text = `VIP${vipLevel}`;
    this.jobImg.visible = !!titleID;
    if (titleID) this.jobImg.skin = `text_title_${titleID}_png`;
    this.#text.convertTextObj(text ?? '');
    this.height = above + this.#text.height + below;
    return this;
  }
}
