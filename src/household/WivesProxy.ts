import { Action, type Girl, type GirlData, type Status } from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { GirlIDConstant } from '../app/constants.ts';
import { Countdown } from '../app/Countdown.ts';
import { Newcomers } from '../app/Newcomers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { rankTitle, tables } from '../app/tables.ts';
import { qvConcatText } from '../app/text.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { request, requestOf } from '../net/requests.ts';
import { type SkillLesson, WivesCommand } from './WivesCommand.ts';

/** The data that shows while no wife is selected. */
const placeholder: Girl = {
  id: GirlIDConstant.se,
  intimacy: 520,
  charm: 520,
  exp: 520,
  childrenNum: 0,
  heroID: 0,
  playGold: 520,
  skills: [],
};

/** The texts that tell how to win a wife, by the type of her condition. With `titled` the value is a rank and shows as its title. */
const ways: Readonly<Record<string, readonly [text: string, titled?: true]>> = {
  visit: ['寻访'],
  vip: ['VIP_any_福利'],
  power: ['势力达到_any_解锁'],
  level: ['官品达到_any_解锁', true],
  code: ['七日登陆'],
};

/** Holds the wives whom the player has won and the energy to summon them, and remembers which wife is selected. */
export class WivesProxy extends RecordProxy<GirlData> {
  /** The id of the selected wife, or 0 if none was selected yet. */
  selectedID = 0;
  /** The last line that any of the wives has said. */
  lastWords = '';

  readonly #newcomers = new Newcomers();
  readonly #energy = new Countdown(
    'energyRecoverTime',
    () => (this.data ? [this.data] : []),
    () => sendNotification(WivesCommand.TIMER_UPDATE),
  );

  override onRemove(): void {
    this.#energy.stop();
  }

  protected override checkData(): void {
    for (const { id } of this.#newcomers.among(this.data?.girls ?? [])) {
      // The first wife needs no announcement: the opening tells how she came.
      if (id !== GirlIDConstant.se) sendNotification(GameCommand.UNLOCK_WIVES_ID, id!);
    }
    if ((this.data?.energyRecoverTime ?? 0) > 0) this.#energy.start();
    sendNotification(WivesCommand.WIVES_UPDATE_WIFE);
    sendNotification(WivesCommand.WIVES_UPDATE_WIVES);
  }

  /** Selects a wife, if the player has won her. */
  selectedInfo(id: number): void {
    if (this.getGirlById(id)) this.selectedID = id;
    sendNotification(WivesCommand.WIVES_UPDATE_WIFE);
  }

  // What the player asks for

  playGirl(girl: { readonly girlID: number }): void {
    request({ id: Action.PLAY_GIRL, ...girl });
  }
  randomPlayGirl(): void {
    request({ id: Action.RANDOM_PLAY_GIRL });
  }
  updateGirlSkill(lesson: SkillLesson): void {
    request({ id: Action.UPGRADE_GIRL_SKILL, ...lesson });
  }
  setOneKeyPlay(on: boolean): void {
    request({ id: Action.SET_ONE_KEY_PLAY, on });
  }
  /** Writes the new setting into the record, because the server may send nothing but the status. */
  setOneKeyPlayStatus(status: Status): void {
    const asked = requestOf(Action.SET_ONE_KEY_PLAY, status);
    if (asked && succeeded(status) && this.data) this.data.oneKeyPlay = !!asked.on;
  }

  // What others ask

  getGirlById(id: number): Girl | null {
    return this.data?.girls.find((girl) => girl.id === id) ?? null;
  }
  /** The wife who is selected. */
  get girlData(): Girl {
    return this.getGirlById(this.selectedID) ?? placeholder;
  }
  get chatData(): readonly string[] {
    return this.getGirlChatData(this.girlData.id!);
  }
  getGirlChatData(id: number): readonly string[] {
    return tables.girlConfig[id]?.dialogs ?? [];
  }
  /** Chooses a random line for a wife's evening. It isn't the one that the player heard last, unless she has no other. */
  chat(id: number): string {
    const lines = this.getGirlChatData(id);
    const others = lines.filter((line) => line !== this.lastWords);
    this.lastWords = others[Math.floor(Math.random() * others.length)] ?? lines[0] ?? '';
    return this.lastWords;
  }

  /** The wives whom the player hasn't won yet. */
  get unlockGirlData() {
    return Object.entries(tables.girlConfig).flatMap(([key, wife]) => {
      const id = Number(key);
      return this.getGirlById(id) ? [] : [{ ...wife, id }];
    });
  }

  getUnlockStr(type: string, value: string | number): string {
    const [text, isTitled] = ways[type] ?? [''];
    return qvConcatText(text, isTitled ? rankTitle(Number(value)) : value);
  }

  /** Whether any skill of a wife can be upgraded. */
  hasSkillTipById(id: number): boolean {
    const { skills = [], exp, intimacy } = this.getGirlById(id) ?? {};
    return skills.some(
      ({ upgradeExp, unlockIntimacy, nextValue }) =>
        (upgradeExp ?? 0) <= (exp ?? 0) && (unlockIntimacy ?? 0) <= (intimacy ?? 0) && (nextValue ?? 1) > 0,
    );
  }
}

export function registerWivesCommand(): void {
  const on = routesTo(WivesProxy);
  on(WivesCommand.WIVES_DATA_INIT, (proxy, data) => proxy.initData(data));
  on(WivesCommand.Receive_GirlData, (proxy, data) => proxy.updateData(data));
  on(WivesCommand.WIVES_SELECT_INFO, (proxy, id) => proxy.selectedInfo(id));
  on(WivesCommand.WIVES_PLAY_GIRL, (proxy, girl) => proxy.playGirl(girl));
  on(WivesCommand.WIVES_RANDOM_PLAY_GIRL, (proxy) => proxy.randomPlayGirl());
  on(WivesCommand.WIVES_UPDATE_GIRL_SKILL, (proxy, lesson) => proxy.updateGirlSkill(lesson));
  on(WivesCommand.SET_ONE_KEY_PLAY, (proxy, isOn) => proxy.setOneKeyPlay(isOn));
  on(WivesCommand.SET_ONE_KEY_PLAY_STATUS, (proxy, status) => proxy.setOneKeyPlayStatus(status));
}
