import { AcademyNews } from '../../../content/proto/messages.ts';
import { Color } from '../../app/constants.ts';
import { convertDayTime } from '../../app/format.ts';
import { qvConcatText } from '../../app/text.ts';
import type { AcademyDetailListItemUI } from '../../layouts/gatherings/academy/AcademyDetailListItemUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { AcademyProxy } from '../AcademyProxy.ts';

const { CREATE, ATTEND, PROTECT, KICK } = AcademyNews.Type;

function eventOf({ type, kickInfo }: AcademyNews): string {
  const conf = retrieveProxy(AcademyProxy).data?.conf;
  const protection = {
    data_1: PropItem.getPropName(conf?.protectItemID ?? 0),
    data_2: Math.floor((conf?.protectTime ?? 0) / 3600),
  };
  const fight = kickInfo?.win ? '将 _any_ 逼迫离席，强行占位' : '前来捣乱，被 _any_ 呵斥离开';
  const events: Readonly<Record<number, string>> = {
    [CREATE]: qvConcatText('消耗翰林令牌x1，开始学习'),
    [ATTEND]: qvConcatText('前来入席'),
    [PROTECT]: qvConcatText('使用_any_，_any_小时内无法被打压', protection),
    [KICK]: qvConcatText(fight, kickInfo?.targetName ?? ''),
  };
  return events[type ?? 0] ?? '';
}

/** Shows a line of a group's news. It is red if somebody has taken another's seat by force. */
export function showNews({ nameLabel, eventLabel, timeLabel }: AcademyDetailListItemUI, news: AcademyNews): void {
  timeLabel.text = convertDayTime(news.time ?? 0, '', 'time');
  fitText(nameLabel, `${(news.id ?? 0) + 1}.${news.userName ?? ''}`, eventLabel.x - nameLabel.x - 10);
  fitText(eventLabel, eventOf(news), timeLabel.x - eventLabel.x - 10);
  for (const label of [nameLabel, eventLabel, timeLabel])
    label.color = news.type === KICK && news.kickInfo?.win ? Color.red : Color.white;
}
