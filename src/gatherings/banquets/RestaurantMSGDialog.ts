import type { BanquetEnemy, BanquetRecord } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertDayTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { RestaurantMSGDialogUI } from '../../layouts/gatherings/banquets/RestaurantMSGDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { RestaurantMSGDialogMediator } from './RestaurantMSGDialogMediator.ts';
import { travelTo } from './travel.ts';
import { signColor, signed, typeName } from './words.ts';

const lineWidth = 740;

/** The banquets that the player has held, and his enemies. */
export class RestaurantMSGDialog extends RestaurantMSGDialogUI implements PageHooks {
  readonly #records = this.recordList.of<BanquetRecord>({
    render: (cell, { type, guestNum, disturbanceNum, time, score, credit }, index) => {
      const guests = { data_1: typeName(type), data_2: guestNum ?? 0, data_3: disturbanceNum ?? 0 };
      const result = `${qvConcatText('宴会分数')}${signed(score)}  ${qvConcatText('宴会积分')}${signed(credit)}`;
      cell.indexLab.text = index + 1;
      fitText(cell.infoLab, qvConcatText('举办了_any_，共有_any_人赴宴，其中_any_人前来捣乱。', guests), lineWidth);
      cell.timeLab.text = caption('举办时间', convertDayTime(time ?? 0));
      fitText(cell.resultLab, caption('宴会信息', result), lineWidth);
      cell.resultLab.color = signColor(Math.max(score ?? 0, credit ?? 0));
    },
  });
  readonly #enemies = this.enemieList.of<BanquetEnemy>({
    build: (cell, enemy) => cell.btn.onTap(() => this.#visit(enemy())),
    render: (cell, { userName, userNum, banquetID, time }, index) => {
      cell.indexLab.text = index + 1;
      cell.titleLab.text = `${userName ?? ''} ${inBrackets(caption('编号', userNum ?? ''))}`;
      cell.infoLab.text = caption('当前开宴信息', banquetID ? '' : qvConcatText('无'));
      cell.btn.visible = !!banquetID;
      cell.timeLab.text = convertDayTime(time ?? 0, '/', 'date');
    },
  });

  constructor() {
    super();
    new RestaurantMSGDialogMediator(this);
    this.btnTab.selectHandler = () => this.onUpdate();
  }

  onUpdate(): void {
    const { records = [], enemies = [] } = retrieveProxy(RestaurantProxy).data?.history ?? {};
    const tab = this.btnTab.selectedIndex;
    this.#records.array = records;
    this.#enemies.array = enemies;
    this.viewStack.selectedIndex = tab;
    this.tipLab.visible = !(tab ? enemies : records).length;
  }

  #visit({ banquetID, userName }: BanquetEnemy): void {
    sendNotification(SceneCommand.CLOSE_RESTAURANT_MSG_DIALOG);
    travelTo(banquetID, userName);
  }
}
