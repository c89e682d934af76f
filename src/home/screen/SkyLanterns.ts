import { LotteryActivity } from '../../../content/proto/messages.ts';
import { ActivityCommand } from '../../activities/ActivityCommand.ts';
import { ActivityProxy } from '../../activities/ActivityProxy.ts';
import { FestivalLantern } from './FestivalLantern.ts';
import { LotteryActivityId } from '../../app/constants.ts';
import { loadGroup } from '../../app/resources.ts';
import { type Box, Image, timer } from '../../kit/index.ts';
import type { CountryUI } from '../../layouts/home/screen/CountryUI.ts';
import type { WorldMapUI } from '../../layouts/home/screen/WorldMapUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';

const { RUN } = LotteryActivity.Status;

/** The resource group of each festival's lanterns. Other lotteries have no lanterns. */
const groups: Readonly<Record<number, string>> = {
  [LotteryActivityId.zhongqiu]: 'zhongqiu',
  [LotteryActivityId.guoqing]: 'guoqing',
};

/** Looked up at each use: every login brings new records. */
const lotteryOf = (id: number): LotteryActivity | undefined =>
  retrieveProxy(ActivityProxy).lotteryActivities.find((lottery) => lottery.id === id);
const isRunning = (lottery: LotteryActivity | undefined): boolean => lottery?.status === RUN && (lottery.remainChances ?? 0) > 0;

const designHeight = 1920;

/** During a festival's lottery lanterns with prizes rise over the world map, and the player catches them. */
export class SkyLanterns {
  readonly #map: CountryUI;
  readonly #started = new Set<number>();
  readonly #signs: Box;
  #night: Image | undefined;

  constructor({ mapBgBox, mapContentBox }: WorldMapUI) {
    this.#map = mapBgBox;
    this.#signs = mapContentBox;
  }

  updateFestival(): void {
    if ([...this.#started].some((id) => !isRunning(lotteryOf(id)))) this.#stop();
    for (const { id } of retrieveProxy(ActivityProxy).lotteryActivities.filter(isRunning)) void this.#start(id!);
  }

  async #start(id: number): Promise<void> {
    const group = groups[id];
    if (!group || this.#started.has(id)) return;
    this.#started.add(id);
    try {
      await loadGroup(group);
    } catch (cause) {
      this.#started.delete(id);
      return console.error(`No lanterns rise for lottery ${id}; its next change tries again.`, cause);
    }
    if (!this.#started.has(id)) return;
    this.#night?.dispose();
    const { width, height, children } = this.#map;
    this.#night = new Image().set({ name: 'mask_zhongqiu', width, height, skin: 'bg_mask_world_png' });
    // The night lies below the signs of the buildings, so that they stay bright.
    this.#map.addChildAt(this.#night, children.indexOf(this.#signs));
    // The picture of the night has lamps floating on the river, where the boats would be in the way.
    this.#map.boats.visible = false;
    this.#launching = id;
    timer.every(this.#map, this.#tick, lotteryOf(id)?.launchInterval ?? 1000);
  }

  /** Takes the festival off the map. `updateFestival` starts it again for lotteries that still run. */
  #stop(): void {
    this.#started.clear();
    timer.stop(this.#map, this.#tick);
    this.#night?.dispose();
    this.#night = undefined;
    this.#map.boats.visible = true;
  }

  /** The lottery whose lanterns rise. All lotteries share one timer, and the one that has started last takes it over. */
  #launching = 0;
  readonly #tick = (): void => {
    const lottery = lotteryOf(this.#launching);
    if (lottery) void this.#startReleaseKMD(lottery);
  };

  async #startReleaseKMD(lottery: LotteryActivity): Promise<void> {
    const { height } = this.#map;
    const scale = height / designHeight;
    const lantern = new FestivalLantern(lottery.rewards.shift(), lottery.id!);
    const [x, y] = [between(lantern.width / 2, 1600 * scale), between(1000 * scale, height - 520)];
    this.#map.add(lantern, { x });
    await lantern.ascend(y);
    lantern.startFlashLantern();
    let isCaught = false;
    lantern.onTap(() => {
      isCaught = true;
      void this.#catch(lantern, lottery.id!);
    });
    await lantern.depart();
    if (lantern.item && !isCaught) lottery.rewards.push(lantern.item);
    lantern.dispose();
  }

  async #catch(lantern: FestivalLantern, id: number): Promise<void> {
    const { item } = lantern;
    // The prize shows before the server has answered. So the chances are counted here, or a quick player would see more prizes
    // than he gets.
    if (item && isRunning(lotteryOf(id)) && retrieveProxy(ActivityProxy).chancesOf(id) > 0) {
      sendNotification(ActivityCommand.GET_LOTTERY_REWARD, { activityID: id, item });
    } else {
      lantern.item = undefined;
      console.error(' lottery activity 没有奖励');
    }
    await lantern.open();
    lantern.dispose();
  }
}

const between = (least: number, most: number): number => least + Math.random() * (most - least);
