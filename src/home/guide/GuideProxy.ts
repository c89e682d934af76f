import { Action, type Guide, type Status } from '../../../content/proto/messages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { sequel, type StoryRequest, StoryType } from '../../app/story.ts';
import { tutorial } from '../../app/tutorial.ts';
import { type Notice, Proxy, routesTo, sendNotification } from '../../mvc/index.ts';
import { request } from '../../net/requests.ts';
import { StatCommand } from '../../net/StatCommand.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { type Step, stepOf } from './steps.ts';

/** What the player is led to when he comes into the game: the first of these that is due. */
const beginnings = [
  GuideCommand.CLICK_STEWARD,
  GuideCommand.CLICK_MENKE,
  GuideCommand.CLICK_GO_OUT,
  GuideCommand.CLICK_GIRL,
  GuideCommand.SHOW_CHILDREN,
  GuideCommand.SHOW_CELL,
  GuideCommand.SHOW_SEARCH,
  GuideCommand.SHOW_YAMUN,
  GuideCommand.SHOW_MEIPO,
];

/**
 * Leads a new player by the hand, one step at a time. Screens ask for their steps whenever they appear; each comes once in a login
 * and never after its lesson is learnt. What keeps the player from going elsewhere is the step's mask, and the screen's own lock
 * while it gets ready for the mask: no flag that could outlive a step.
 */
export class GuideProxy extends Proxy {
  /** After his first fight the player is led home, and there to his main task. */
  shouldGuideGoHome = false;
  shouldGuideMainTask = false;
  /** Off while the player only passes the map on his way to the steward. */
  canGuideMapFunc = true;

  #maintaskGuideSteward = false;
  #unlockGuestToGuideGirl = false;
  #step: Step | undefined;
  #learnt: readonly Guide.Type[] = [];
  readonly #shown = new Set<Notice>();
  /** Steps whose story has begun. */
  readonly #told = new Set<Notice>();

  constructor() {
    super();
    tutorial.isLeading = () => this.shouldGuideMainTask || !!this.needGuide();
  }

  /** The step that the player is taking; none while he is left alone. */
  get step(): Notice | undefined {
    return this.#step?.step;
  }

  setGuideMainTask(should: boolean): void {
    this.shouldGuideMainTask = should;
  }
  setCanGuideMapFunc(can: boolean): void {
    this.canGuideMapFunc = can;
  }

  /** The hero has come whose arrival lets the wives be shown. */
  isUnlockGuestToGuideGirl(): boolean {
    return this.#unlockGuestToGuideGirl;
  }
  setGuideGirlForUnlockGuest(hasCome: boolean): void {
    this.#unlockGuestToGuideGirl = hasCome;
  }

  /** The main task has sent the player to raise a hero. */
  getMaintaskGuideSteward(): boolean {
    return this.#maintaskGuideSteward;
  }
  setMaintaskGuideSteward(isSent: boolean): void {
    this.#maintaskGuideSteward = isSent;
  }

  /** A lost connection interrupts neither a story nor a step: the screen shows the step anew, with the new records. */
  initData(done: readonly Guide.Type[]): void {
    this.#learnt = done;
    for (const step of this.#shown) this.#told.delete(step);
    this.#shown.clear();
    const step = this.#step;
    if (step) queueMicrotask(() => step === this.#step && this.repeat());
  }

  repeat(): void {
    if (this.step) sendNotification(this.step);
  }

  checkGuidedState(lesson: Guide.Type): boolean {
    return this.#learnt.includes(lesson);
  }

  canGuide(step: Notice): boolean {
    const { lesson, isDue } = stepOf(step);
    return !(lesson && this.checkGuidedState(lesson)) && (isDue?.(this) ?? true);
  }

  needGuide(): Notice | undefined {
    return beginnings.find((step) => this.canGuide(step));
  }

  checkGuide(): void {
    const step = this.needGuide();
    if (step) this.showGuide(step);
  }

  showGuide(notice: Notice): void {
    if (this.#shown.has(notice)) return console.info(` 已经引导过了 ${notice.name}`);
    console.info(` **** guide type = ${notice.name}`);
    if (!this.canGuide(notice)) return;
    const step = stepOf(notice);
    if (step.story && !this.#told.has(notice)) {
      this.#told.add(notice);
      return tell(step.story, notice);
    }
    this.#shown.add(notice);
    step.onShown?.(this);
    if (step.learnt === 'shown') this.learn(step.lesson!);
    this.#step = step;
    sendNotification(notice);
  }

  closeGuide(): void {
    sendNotification(SceneCommand.CLOSE_GUIDE_PAGE);
    const step = this.#step;
    this.#step = undefined;
    if (!step) return;
    if (step.again?.()) {
      this.#step = step;
      return this.repeat();
    }
    if (step.learnt === 'done') this.learn(step.lesson!);
    for (const page of step.pages ?? []) sendNotification(page as Notice);
    if (step.next) this.showGuide(step.next);
    if (step.counted) {
      const [contentData, contentId] = step.counted;
      const data = { extra: { contentData, contentId } };
      sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.EVENT_NAME_COMPLETED_TUTORIAL, data });
    }
  }

  learn(lesson: Guide.Type): void {
    if (this.checkGuidedState(lesson)) return;
    this.#learnt = [...this.#learnt, lesson];
    this.guideAddDoneReq(lesson);
  }

  guideAddDoneReq(type: Guide.Type): void {
    request({ id: Action.GUIDE_ADD_DONE, type });
  }
  addDoneStatus({ code, desc }: Status): void {
    console.info(` add done status code = ${code} desc = ${desc}`);
  }

  /** What the matchmaker explains when the player chooses between her two ways. */
  getMeipoGuideType(): Notice | undefined {
    const ways = [GuideCommand.SHOW_MEIPO_ZHAOQIN, GuideCommand.SHOW_MEIPO_TIQIN];
    return ways.find((step) => this.canGuide(step) && !this.#shown.has(step));
  }

  startGirlStory(): void {
    tell({ res: 'girl_start_story_json' }, GuideCommand.CLICK_GIRL);
  }
}

/** Plays a story whose end asks for a step. */
function tell(option: NonNullable<StoryRequest['option']>, step: Notice): void {
  const notifications = [sequel(GuideCommand.SHOW_GUIDE, step)];
  sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Guide, option, loadingBlack: true, notifications });
}

export function registerGuideCommand(): void {
  const on = routesTo(GuideProxy);
  on(GuideCommand.DATA_INIT, (proxy, done) => proxy.initData(done));
  on(GuideCommand.CHECK_GUIDE, (proxy) => proxy.checkGuide());
  on(GuideCommand.SHOW_GUIDE, (proxy, step) => proxy.showGuide(step));
  on(GuideCommand.CLOSE_GUIDE, (proxy) => proxy.closeGuide());
  on(GuideCommand.LEARNT_ALONE, (proxy, lesson) => proxy.learn(lesson));
  on(GuideCommand.GIRL_START_STORY, (proxy) => proxy.startGirlStory());
  on(GuideCommand.HOME_SCALE_UPDATE, (proxy) => proxy.repeat());
  on(GuideCommand.MAP_SCALE_UPDATE, (proxy) => proxy.repeat());
  on(GuideCommand.SET_SHOULD_GUIDE_GIRL, (proxy, should) => proxy.setGuideGirlForUnlockGuest(should));
  on(GuideCommand.SET_CAN_GUIDE_MAP_FUNC, (proxy, can) => proxy.setCanGuideMapFunc(can));
  on(GuideCommand.SET_SHOULD_GUIDE_MAIN_TASK, (proxy, should) => proxy.setGuideMainTask(should));
  on(GuideCommand.SET_SHOULD_MAIN_TASK_GUIDE_STEWARD, (proxy, should) => proxy.setMaintaskGuideSteward(should));
  on(GuideCommand.ADD_DONE_STATUS, (proxy, status) => proxy.addDoneStatus(status));
}
