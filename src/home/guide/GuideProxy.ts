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
 * Leads a new player by the hand, one step at a time. Nothing is remembered of a step but that it was done: what was cut off, has failed
 * or had to wait begins when the player is next free at its place. What keeps him from going elsewhere is the step's mask, and the
 * screen's own lock while it gets ready for the mask: no flag that could outlive a step.
 */
export class GuideProxy extends Proxy {
  #maintaskGuideSteward = false;
  #unlockGuestToGuideGirl = false;
  #step: Step | undefined;
  /** None before the login. */
  #learnt: readonly Guide.Type[] | undefined;
  /** Learnt on this device, and the server hasn't said yet that it knows. */
  readonly #unconfirmed = new Set<Guide.Type>();
  readonly #done = new Set<Notice>();
  /** Steps whose story has begun. */
  readonly #told = new Set<Notice>();

  constructor() {
    super();
    tutorial.isLeading = () => !!this.#dueAt('mansion');
    tutorial.leadFrom = (...views) => this.leadFrom(...views);
  }

  /** The step that the player is taking; none while he is left alone. */
  get step(): Notice | undefined {
    return this.#step?.step;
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
    // To a player who comes back the wives are shown without their hero.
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

  /** The player is free on the uppermost of these views: of the present step, if there is one, nothing can be seen. */
  leadFrom(...views: string[]): void {
    for (const { goal, lesson } of steps) if (goal === views[0]) this.learn(lesson!);
    const scene = retrieveProxy(HomeProxy).isHomeShow() ? 'mansion' : 'map';
    const [place, ...below] = views.map((view) => (view === 'HomeUI' ? scene : view));
    const present = this.#step && this.canGuide(this.#step.step) ? placeOf(this.#step) : undefined;
    // The control of a step that has begun already may still come.
    if (present === place) return;
    const due = this.#dueAt(place!);
    if (due) this.showGuide(due.step);
    // What is announced or asked over its page goes by.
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

  /** Sets everybody free who has made room for the present step. */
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

/** Plays a story whose end asks for a step. */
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
