import { LotteryActivity } from '../../../content/proto/messages.ts';
import { ActivityCommand } from '../../activities/ActivityCommand.ts';
import { ActivityProxy } from '../../activities/ActivityProxy.ts';
import { FestivalLantern } from '../../activities/FestivalLantern.ts';
import { LotteryActivityId } from '../../app/constants.ts';
import { loadGroup } from '../../app/resources.ts';
import { type Box, Image, timer, tween } from '../../kit/index.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';

const { IDLE, RUN } = LotteryActivity.Status;

/** What is loaded for a festival's lanterns; other lotteries have none. */
const groups: Readonly<Record<number, string>> = {
  [LotteryActivityId.zhongqiu]: 'zhongqiu',
  [LotteryActivityId.guoqing]: 'guoqing',
};

const designHeight = 1920;
/** A lantern rises 50 pixels a second. */
const msPerPixel = 20;

/** During a festival's lottery lanterns with prizes rise over the world map, and the player catches them. */
export class SkyLanterns {
  readonly #map: Box;
  readonly #started = new Set<number>();
  #dusk: Image | undefined;

  constructor(map: Box) {
    this.#map = map;
  }

  update(): void {
    for (const lottery of retrieveProxy(ActivityProxy).lotteryActivities) {
      if (lottery.status === RUN && (lottery.remainChances ?? 0) > 0) void this.#start(lottery);
      else this.#stop(lottery.id!);
    }
  }

  async #start(lottery: LotteryActivity): Promise<void> {
    const id = lottery.id!;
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
    this.#dusk?.dispose();
    const { width, height } = this.#map;
    this.#dusk = this.#map.add(Image, { width, height: (846 * height) / designHeight, skin: 'bg_mask_world_png' });
    this.#launch = () => void this.#release(lottery);
    timer.every(this.#map, this.#tick, lottery.launchInterval ?? 1000);
  }

  #stop(id: number): void {
    if (!this.#started.delete(id)) return;
    timer.stop(this.#map, this.#tick);
    this.#dusk?.dispose();
    this.#dusk = undefined;
  }

  /** All lotteries share one timer: the newest takes it over. */
  #launch = (): void => {};
  readonly #tick = (): void => this.#launch();

  async #release(lottery: LotteryActivity): Promise<void> {
    const { height } = this.#map;
    const scale = height / designHeight;
    const lantern = new FestivalLantern(lottery.rewards.shift(), lottery.id!);
    const [x, y] = [between(lantern.width / 2, 1600 * scale), between(1000 * scale, height - 520)];
    this.#map.add(lantern, { x, y, scale: 0 });
    await tween(lantern, { y: 635, scale: 0.6 }, (y - 635) * msPerPixel);
    lantern.startFlashLantern();
    let isCaught = false;
    lantern.onTap(() => {
      isCaught = true;
      void this.#catch(lantern, lottery);
    });
    await tween(lantern, { y: 400, scale: 0.9 }, (635 - 400) * msPerPixel);
    await tween(lantern, { y: 350 }, 1500);
    await tween(lantern, { y: -lantern.height / 2 }, 350 * msPerPixel);
    if (lantern.item && !isCaught) lottery.rewards.push(lantern.item);
    lantern.dispose();
  }

  async #catch(lantern: FestivalLantern, { id, status }: LotteryActivity): Promise<void> {
    const { item } = lantern;
    if (item && status !== IDLE) sendNotification(ActivityCommand.GET_LOTTERY_REWARD, { activityID: id, item });
    else {
      lantern.item = undefined;
      console.error(' lottery activity 没有奖励');
    }
    await lantern.open();
    lantern.dispose();
  }
}

const between = (least: number, most: number): number => least + Math.random() * (most - least);
