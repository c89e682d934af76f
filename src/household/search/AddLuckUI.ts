import type { DisasterRelief } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure, say } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize, PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { WelfareProxy } from '../../items/WelfareProxy.ts';
import { isTweened, pause, stopTweens } from '../../kit/index.ts';
import { AddLuckDialogUI } from '../../layouts/household/search/AddLuckDialogUI.ts';
import { AddLuckItemUI } from '../../layouts/household/search/AddLuckItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { SearchCommand } from '../SearchCommand.ts';
import { SearchProxy } from '../SearchProxy.ts';
import { AddLuckUIMediator } from './AddLuckUIMediator.ts';

/** Gold raises luck up to `maxLuck`. Silver, grain and the automatic relief raise it only up to `limitLuck`. */
const [maxLuck, limitLuck] = [100, 90];
const [margin, counterWidth, stepMs] = [420, 175, 500];

interface Way {
  readonly item: number;
  readonly title: string;
  readonly cost: string;
  readonly effect: string;
  readonly action: string;
  readonly shortage: string;
}
const relief = { effect: '赈灾效果', action: '赈灾' };
const ways: Readonly<Record<string, Way>> = {
  gold: {
    item: PropId.gold,
    title: '逆天转运',
    cost: '消耗元宝',
    effect: '转运效果',
    action: '转运',
    shortage: '元宝不足',
  },
  coin: { ...relief, item: PropId.coin, title: '银两赈灾', cost: '消耗银两', shortage: '银两不足' },
  grain: { ...relief, item: PropId.grain, title: '粮食赈灾', cost: '消耗粮食', shortage: '粮食不足' },
};

class ReliefItem extends AddLuckItemUI {
  readonly icon = this.iconBox.add(PropItem);

  constructor() {
    super();
    this.icon.itemWidth = this.iconBox.width;
  }
}

/** Lets the player raise his luck: by silver or grain for the poor, or by gold. */
export class AddLuckUI extends AddLuckDialogUI implements PageHooks {
  readonly #search = retrieveProxy(SearchProxy);
  readonly #rows = this.list.of<DisasterRelief>({
    build: (cell, row) => cell.btn.onTap(() => this.#pay(row())),
    render: (cell, row) => this.#showRelief(cell as ReliefItem, row),
  });

  constructor() {
    super();
    new AddLuckUIMediator(this);
    this.list.cell = ReliefItem;
    this.hSlider.max = limitLuck;
    this.hSlider.onChange = () => this.#showSetting();
    this.hSlider.onChosen = () => void this.#set();
    for (const step of [this.sliderBox.delBtn, this.sliderBox.addBtn]) step.onTap(() => this.#setSoon());
    this.useGoldBtn.onChange = () => void this.#set();
    this.useFoodBtn.onChange = () => void this.#set();
  }

  resize(): void {
    this.height = GameSize.height - margin;
  }

  onUpdate(): void {
    this.resize();
    this.update();
    this.updateResource();
    this.updateVip();
  }
  onDismiss(): void {
    if (this.#isStepping) void this.#set();
  }

  updateResource(): void {
    const { coin, grain, soldier } = retrieveProxy(HomeProxy).data?.resource ?? {};
    fitText(this.coinLab, coin ?? 0, counterWidth);
    fitText(this.grainLab, grain ?? 0, counterWidth);
    fitText(this.soldierLab, soldier ?? 0, counterWidth);
  }

  updateVip(): void {
    const level = retrieveProxy(WelfareProxy).vipLevel;
    const times = tables.vipConfig[level]?.free_change_of_luck_times ?? 0;
    this.tipLab.visible = times > 0;
    this.tipLab.text = qvConcatText('VIP_any_每日_any_次免费转运机会', { data_1: level, data_2: times });
  }

  update(): void {
    const { luck, data } = this.#search;
    this.currLuckLab.text = caption('当前运势', luck);
    this.starsList.luck = luck;
    this.#rows.array = data?.disasterReliefs ?? [];
    const setting = data?.autoDisasterRelief;
    this.useFoodBtn.selected = !!setting?.useGrain;
    this.useGoldBtn.selected = !!setting?.useCoin;
    if (!this.#isStepping) this.hSlider.value = setting?.luck ?? 0;
    this.#showSetting();
  }

  // The automatic relief before each visit

  #showSetting(): void {
    this.hSliderLab.text = caption('运势设置', this.hSlider.value);
  }

  async #set(): Promise<void> {
    stopTweens(this.hSlider);
    const [useCoin, useGrain] = [this.useGoldBtn.selected, this.useFoodBtn.selected];
    const setting = { luck: this.hSlider.value, useCoin, useGrain };
    const status = await ask(this.autoBox, SearchCommand.SEARCH_AUTO_DISASTER_RELIEF, setting);
    if (succeeded(status)) return;
    toastFailure('设置失败', status, this);
    this.update();
  }

  /** Whether the player has just used the slider's buttons. The setting is sent only when he has stopped tapping them. */
  get #isStepping(): boolean {
    return isTweened(this.hSlider);
  }
  #setSoon(): void {
    stopTweens(this.hSlider);
    void pause(this.hSlider, stepMs).then(() => this.#set());
  }

  // Relief at once

  #showRelief(cell: ReliefItem, { consumeType, consumeValue, addLuck }: DisasterRelief): void {
    const way = ways[consumeType ?? ''];
    if (!way) return;
    cell.icon.propId = way.item;
    cell.titleLab.qvKey = way.title;
    cell.btnLab.qvKey = way.action;
    cell.costLab.text = caption(way.cost, consumeValue ?? 0);
    cell.eftLab.text = caption(way.effect, `${qvConcatText('运势')}+${addLuck ?? 0}`);
  }

  #pay({ id, consumeType, consumeValue, addLuck }: DisasterRelief): void {
    const { luck } = this.#search;
    if (luck >= maxLuck) return toast('运势已满', this);
    const kind = consumeType as 'gold' | 'coin' | 'grain';
    const needNum = consumeValue ?? 0;
    if (kind !== 'gold' && luck >= limitLuck) return say(qvConcatText('运势大于_any_无法赈灾', limitLuck), this);
    if (needNum > ownAmount(kind)) return toast(ways[kind]!.shortage, this);
    if (kind !== 'gold') return void this.#relieve(id!, addLuck ?? 0);
    const fun = (): void => {
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '寻访;逆天转运', needGold: needNum });
      void this.#relieve(id!, addLuck ?? 0);
    };
    const about = (): unknown => this.#search.data?.disasterReliefs.find((way) => way.id === id)?.consumeValue;
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, desc: qvConcatText('逆天转运'), needNum, about, fun });
  }

  async #relieve(visitId: number, addLuck: number): Promise<void> {
    const gain = Math.min(addLuck, maxLuck - this.#search.luck);
    const status = await ask(this.list, SearchCommand.SEARCH_MANUAL_DISASTER_RELIEF, { visitId });
    if (!succeeded(status)) return toastFailure('转运失败', status, this);
    const word = new ConvertLabel().set({ fontSize: 36, color: '#ffffff', qvKey: '运势' });
    const stars = this.starsList.toStage(this.starsList.width / 2, -2 * this.starsList.height);
    const { x, y } = this.toLocal(stars.x, stars.y);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x, y, root: this, text: [`+${gain}`], icons: [word] });
  }
}
