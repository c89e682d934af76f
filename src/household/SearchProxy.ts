import {
  Action,
  type AutoDisasterRelief,
  type OneKeyVisit,
  type Status,
  type VisitData,
  type VisitResult,
} from '../../content/proto/messages.ts';
import { succeeded } from '../app/answers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { tables } from '../app/tables.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request, requestOf } from '../net/requests.ts';
import { SearchCommand } from './SearchCommand.ts';

/** Holds the luck and the stamina that visits cost, and the results of the last visits. */
export class SearchProxy extends RecordProxy<VisitData> {
  /** The result of the last visit, until the player has been told. */
  result: VisitResult | undefined;
  oneKeyVisitResult: OneKeyVisit.Result | undefined;
  /** When the next stamina comes back, in milliseconds of the page's own clock. */
  #staminaDue = 0;

  override initData(data: VisitData): void {
    this.#noteStamina(data);
    super.initData(data);
  }
  override updateData(pushed: VisitData): void {
    this.#noteStamina(pushed);
    super.updateData(pushed);
  }
  #noteStamina({ Stamina }: VisitData): void {
    const wait = Stamina?.recoverTime ?? null;
    if (wait !== null) this.#staminaDue = performance.now() + 1000 * wait;
  }
  protected override checkData(): void {
    sendNotification(SearchCommand.UPDATE_SEARCH);
  }

  searchResult(result: VisitResult): void {
    this.result = result;
    sendNotification(SearchCommand.VISIT_RESUTL);
  }

  // What the player asks for

  visit(): void {
    request({ id: Action.VISIT });
  }
  oneKeyVisit(): void {
    // If the answer comes without a result, the page must not show an older one.
    this.oneKeyVisitResult = undefined;
    request({ id: Action.ONE_KEY_VISIT });
  }
  manualDisasterRelief(way: { readonly visitId: number }): void {
    request({ id: Action.MANUAL_DISASTER_RELIEF, ...way });
  }
  autoDisasterRelief(setting: AutoDisasterRelief): void {
    request({ id: Action.AUTO_DISASTER_RELIEF, ...setting });
  }
  /** Writes the new setting into the record, because the server may send nothing but the status. */
  autoDisasterReliefStatus(status: Status): void {
    const asked = requestOf(Action.AUTO_DISASTER_RELIEF, status);
    if (!asked || !succeeded(status) || !this.data) return;
    const { luck = null, useCoin = null, useGrain = null } = asked;
    this.data.autoDisasterRelief = { luck, useCoin, useGrain };
  }

  // What others ask

  get luck(): number {
    return this.data?.luck ?? 0;
  }
  /** Whether the server will raise luck before the next visit, for silver or grain, because the player has set it so. */
  get helpsItself(): boolean {
    const { luck, useCoin, useGrain } = this.data?.autoDisasterRelief ?? {};
    return (luck ?? 0) > this.luck && !!(useCoin || useGrain);
  }
  get stamina(): number {
    return this.data?.Stamina?.remain ?? 0;
  }
  /** Seconds until stamina comes back; below 0 it is overdue. */
  get staminaWait(): number {
    return (this.#staminaDue - performance.now()) / 1000;
  }

  /** The person in the capital who is this wife. */
  getGirlById(id: number) {
    return Object.values(tables.searchConfig)
      .flatMap(({ npcs }) => Object.values(npcs))
      .find(({ girl_id }) => girl_id === id);
  }
}

export function registerSearchCommand(): void {
  const on = routesTo(SearchProxy);
  on(SearchCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(SearchCommand.SEARCH_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(SearchCommand.SEARCH_RESULT_RESP, (proxy, result) => proxy.searchResult(result));
  on(SearchCommand.ONE_KEY_VISIT_RESULT_RESP, (proxy, result) => void (proxy.oneKeyVisitResult = result));
  on(SearchCommand.SEARCH_VISIT, (proxy) => proxy.visit());
  on(SearchCommand.ONE_KEY_VISIT_REQ, (proxy) => proxy.oneKeyVisit());
  on(SearchCommand.SEARCH_MANUAL_DISASTER_RELIEF, (proxy, way) => proxy.manualDisasterRelief(way));
  on(SearchCommand.SEARCH_AUTO_DISASTER_RELIEF, (proxy, setting) => proxy.autoDisasterRelief(setting));
  on(SearchCommand.SEARCH_AUTO_DISASTER_RELIEF_STATUS, (proxy, status) => proxy.autoDisasterReliefStatus(status));
}
