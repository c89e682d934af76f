import { Action, Guide, type Status } from '../../../content/proto/messages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { sequel, type StoryRequest, StoryType } from '../../app/story.ts';
import { tutorial } from '../../app/tutorial.ts';
import { type Notice, Proxy, retrieveProxy, routesTo, sendNotification } from '../../mvc/index.ts';
import { request, requestOf } from '../../net/requests.ts';
import { StatCommand } from '../../net/StatCommand.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { placeOf, type Step, stepOf, steps } from './steps.ts';

/**
 * Leads a new player through the tutorial, one step at a time. It remembers only which steps are done: a step that was
 * interrupted, has failed or had to wait begins again when the player is next free at its place. Nothing keeps him from going
 * elsewhere but the step's mask and, until it shows, a lock on the page. No flag does that, because it could outlive the step.
 */
export class GuideProxy extends Proxy {
  #maintaskGuideSteward = false;
  #unlockGuestToGuideGirl = false;
  #step: Step | undefined;
  /** The lessons that the player has learnt; `undefined` before the login. */
  #learnt: readonly Guide.Type[] | undefined;
  /** Lessons learnt on this device that the server hasn't confirmed yet. */
  readonly #unconfirmed = new Set<Guide.Type>();
  readonly #done = new Set<Notice>();
  /** Steps whose story has begun. */
  readonly #told = new Set<Notice>();

  constructor() {
    super();
    tutorial.isLeading = () => !!this.#dueAt('mansion');
    tutorial.leadFrom = (...views) => this.leadFrom(...views);
  }

  /** The notice of the current step; `undefined` while there is none. */
  get step(): Notice | undefined {
    return this.#step?.step;
  }

  /** Whether the hero has joined after whose arrival the tutorial presents the wives. */
  isUnlockGuestToGuideGirl(): boolean {
    return this.#unlockGuestToGuideGirl;
  }
  setGuideGirlForUnlockGuest(hasCome: boolean): void {
    this.#unlockGuestToGuideGirl = hasCome;
  }

  /** Whether the main task has sent the player to raise a hero. */
  getMaintaskGuideSteward(): boolean {
    return this.#maintaskGuideSteward;
  }
  setMaintaskGuideSteward(isSent: boolean): void {
    this.#maintaskGuideSteward = isSent;
  }

  /**
   * Takes the list of learnt lessons with each login. After a lost connection the current step is announced again, once all new
   * records are there.
   */
  initData(done: readonly Guide.Type[]): void {
    // The hero's arrival is noticed only when it happens. When the game starts anew, the finished lesson about the campaign
    // stands for it.
    if (!this.#learnt && done.includes(Guide.Type.STAGE)) this.setGuideGirlForUnlockGuest(true);
    const unheard = [...this.#unconfirmed].filter((lesson) => !done.includes(lesson));
    this.#learnt = [...done, ...unheard];
    for (const lesson of unheard) this.guideAddDoneReq(lesson);
    const step = this.#step;
    if (step) queueMicrotask(() => step === this.#step && this.repeat());
  }

  repeat(): void {
    if (this.step) sendNotification(this.step);
  }

  checkGuidedState(lesson: Guide.Type): boolean {
    return !!this.#learnt?.includes(lesson);
  }
  hasDone(step: Notice): boolean {
    return this.#done.has(step);
  }

  canGuide(step: Notice): boolean {
    const { lesson, isDue } = stepOf(step);
    return !(lesson && this.checkGuidedState(lesson)) && (isDue?.(this) ?? true);
  }
  #dueAt(place: string): Step | undefined {
    return steps.find(({ at, step }) => at === place && this.canGuide(step));
  }

  /**
   * Called when the player is free and the tutorial's mask doesn't show. The views are those that are open, the uppermost first.
   * Begins the step that is due there.
   */
  leadFrom(...views: string[]): void {
    for (const { goal, lesson } of steps) if (goal === views[0]) this.learn(lesson!);
    const scene = retrieveProxy(HomeProxy).isHomeShow() ? 'mansion' : 'map';
    const [place, ...below] = views.map((view) => (view === 'HomeUI' ? scene : view));
    const present = this.#step && this.canGuide(this.#step.step) ? placeOf(this.#step) : undefined;
    // The current step belongs here. Its control may still appear.
    if (present === place) return;
    const due = this.#dueAt(place!);
    if (due) this.showGuide(due.step);
    // The current step waits while a dialog lies over its page, and ends if that page isn't open any more.
    else if (!present || !below.includes(present)) this.#drop();
  }

  showGuide(notice: Notice): void {
    if (!this.canGuide(notice)) return;
    const step = stepOf(notice);
    if (step.story && !this.#told.has(notice)) {
      this.#told.add(notice);
      return tell(step.story, notice);
    }
    console.info(` **** guide type = ${notice.name}`);
    this.#drop();
    this.#step = step;
    sendNotification(notice);
  }

  /** Ends the current step and returns it. The notice tells the pages that were locked for the step. */
  #drop(): Step | undefined {
    const step = this.#step;
    this.#step = undefined;
    if (step) sendNotification(SceneCommand.CLOSE_GUIDE_PAGE);
    return step;
  }

  closeGuide(): void {
    const step = this.#drop();
    if (!step) return;
    if (step.again?.()) {
      this.#step = step;
      return this.repeat();
    }
    this.#done.add(step.step);
    if (step.isLast) this.learn(step.lesson!);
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
    this.#learnt = [...(this.#learnt ?? []), lesson];
    this.#unconfirmed.add(lesson);
    this.guideAddDoneReq(lesson);
  }

  guideAddDoneReq(type: Guide.Type): void {
    request({ id: Action.GUIDE_ADD_DONE, type });
  }
  addDoneStatus(status: Status): void {
    console.info(` add done status code = ${status.code} desc = ${status.desc}`);
    const lesson = requestOf(Action.GUIDE_ADD_DONE, status)?.type;
    if (lesson) this.#unconfirmed.delete(lesson);
  }

  startGirlStory(): void {
    tell({ res: 'girl_start_story_json' }, GuideCommand.CLICK_GIRL);
  }
}

/** Plays a story, and asks for a step when it ends. */
function tell(option: NonNullable<StoryRequest['option']>, step: Notice): void {
  const notifications = [sequel(GuideCommand.SHOW_GUIDE, step)];
  sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Guide, option, loadingBlack: true, notifications });
}

export function registerGuideCommand(): void {
  const on = routesTo(GuideProxy);
  on(GuideCommand.DATA_INIT, (proxy, done) => proxy.initData(done));
  on(GuideCommand.SHOW_GUIDE, (proxy, step) => proxy.showGuide(step));
  on(GuideCommand.CLOSE_GUIDE, (proxy) => proxy.closeGuide());
  on(GuideCommand.GIRL_START_STORY, (proxy) => proxy.startGirlStory());
  on(GuideCommand.HOME_SCALE_UPDATE, (proxy) => proxy.repeat());
  on(GuideCommand.MAP_SCALE_UPDATE, (proxy) => proxy.repeat());
  on(GuideCommand.SET_SHOULD_GUIDE_GIRL, (proxy, should) => proxy.setGuideGirlForUnlockGuest(should));
  on(GuideCommand.SET_SHOULD_MAIN_TASK_GUIDE_STEWARD, (proxy, should) => proxy.setMaintaskGuideSteward(should));
  on(GuideCommand.ADD_DONE_STATUS, (proxy, status) => proxy.addDoneStatus(status));
}
