import { Action, type Guide } from '../../../content/proto/messages.ts';
import { HeroID } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StoryType } from '../../app/story.ts';
import { tutorial } from '../../app/tutorial.ts';
import { viewClass } from '../../app/views.ts';
import { GuestProxy } from '../../heroes/GuestProxy.ts';
import { type Notice, Proxy, retrieveProxy, routesTo, sendNotification } from '../../mvc/index.ts';
import { NetCommand } from '../../net/NetCommand.ts';
import { StatCommand } from '../../net/StatCommand.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { type Step, steps } from './steps.ts';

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
].map(stepOf);

function stepOf(notice: Notice): Step {
  return steps.find(({ step }) => step === notice)!;
}

/**
 * Leads a new player by the hand, one step at a time. Screens ask for their steps whenever they appear; each comes once in a login
 * and never after its lesson is learnt. Nothing but the mask of the step that shows keeps the player from going elsewhere, so
 * pages needn't ask whether he is being led.
 */
export class GuideProxy extends Proxy {
  /** After his first fight the player is led home, and there to his main task. */
  shouldGuideGoHome = false;
  shouldGuideMainTask = false;
  canGuideMapFunc = true;
  /** The main task has sent the player to raise a hero. */
  maintaskGuideSteward = false;

  #step: Step | undefined;
  #learnt: readonly Guide.Type[] = [];
  readonly #shown = new Set<Step>();
  /** Steps whose story is being told. */
  readonly #telling = new Set<Step>();

  constructor() {
    super();
    tutorial.isLeading = () => this.shouldGuideMainTask || !!this.needGuide();
  }

  /** The step that the player is taking; none while he is left alone. */
  get step(): Notice | undefined {
    return this.#step?.step;
  }

  /** The hero has come whose arrival lets the wives be shown. */
  get isUnlockGuestToGuideGirl(): boolean {
    return !!retrieveProxy(GuestProxy).data?.heroes.some(({ id }) => id === HeroID.WifeGuideHero);
  }

  /** A lost connection interrupts no step: the screen shows it anew, with the new records. */
  initData(done: readonly Guide.Type[]): void {
    this.#learnt = done;
    this.#shown.clear();
    const step = this.#step;
    if (step) queueMicrotask(() => step === this.#step && this.repeat());
  }

  repeat(): void {
    if (this.step) sendNotification(this.step);
  }

  needGuide(): Notice | undefined {
    return beginnings.find((step) => this.#isDue(step))?.step;
  }

  checkGuide(): void {
    const step = this.needGuide();
    if (step) this.showGuide(step);
  }

  showGuide(notice: Notice, isTold = false): void {
    const step = stepOf(notice);
    if (this.#shown.has(step)) return console.info(` 已经引导过了 ${notice.name}`);
    console.info(` **** guide type = ${notice.name}`);
    if (!this.#isDue(step)) return;
    if (step.story && !isTold && isBuilt(step)) this.#tell(step);
    else this.#announce(step);
  }

  #isDue({ lesson, isDue }: Step): boolean {
    return !(lesson && this.#learnt.includes(lesson)) && (isDue?.(this) ?? true);
  }

  #tell(step: Step): void {
    if (this.#telling.has(step)) return;
    this.#telling.add(step);
    const onEnd = (): void => {
      this.#telling.delete(step);
      this.showGuide(step.step, true);
    };
    sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Guide, option: step.story!, loadingBlack: true, onEnd });
  }

  #announce(step: Step): void {
    this.#shown.add(step);
    step.onShown?.(this);
    if (step.learnt === 'shown') this.#learn(step);
    if (!isBuilt(step)) return this.#goOn(step);
    this.#step = step;
    sendNotification(step.step);
  }

  closeGuide(): void {
    sendNotification(SceneCommand.CLOSE_GUIDE_PAGE);
    const step = this.#step;
    this.#step = undefined;
    if (step) this.#finish(step);
  }

  #finish(step: Step): void {
    if (step.learnt === 'done') this.#learn(step);
    if (step.counted) {
      const [contentData, contentId] = step.counted;
      const data = { extra: { contentData, contentId } };
      sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.EVENT_NAME_COMPLETED_TUTORIAL, data });
    }
    for (const page of step.pages ?? []) sendNotification(page as Notice);
    this.#goOn(step);
  }

  #goOn(step: Step): void {
    if (step.next) return this.showGuide(step.next);
    // A screen that isn't built yet can't ask for what follows, nor can the player get there.
    const following = steps[steps.indexOf(step) + 1];
    if (following && !(isBuilt(step) && isBuilt(following))) this.showGuide(following.step);
  }

  #learn({ lesson }: Step): void {
    this.#learnt = [...this.#learnt, lesson!];
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.GUIDE_ADD_DONE, type: lesson! });
  }

  /** What the matchmaker explains when the player chooses between her two ways. */
  getMeipoGuideType(): Notice | undefined {
    return [GuideCommand.SHOW_MEIPO_ZHAOQIN, GuideCommand.SHOW_MEIPO_TIQIN]
      .map(stepOf)
      .find((step) => this.#isDue(step) && !this.#shown.has(step))?.step;
  }

  startGirlStory(): void {
    const onEnd = (): void => this.showGuide(GuideCommand.CLICK_GIRL);
    const option = { res: 'girl_start_story_json' };
    sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Guide, option, loadingBlack: true, onEnd });
  }
}

const isBuilt = ({ view }: Step): boolean => !!viewClass(view);

export function registerGuideCommand(): void {
  const on = routesTo(GuideProxy);
  on(GuideCommand.DATA_INIT, (proxy, done) => proxy.initData(done));
  on(GuideCommand.CHECK_GUIDE, (proxy) => proxy.checkGuide());
  on(GuideCommand.SHOW_GUIDE, (proxy, step) => proxy.showGuide(step));
  on(GuideCommand.CLOSE_GUIDE, (proxy) => proxy.closeGuide());
  on(GuideCommand.GIRL_START_STORY, (proxy) => proxy.startGirlStory());
  on(GuideCommand.HOME_SCALE_UPDATE, (proxy) => proxy.repeat());
  on(GuideCommand.MAP_SCALE_UPDATE, (proxy) => proxy.repeat());
  on(GuideCommand.SET_CAN_GUIDE_MAP_FUNC, (proxy, can) => void (proxy.canGuideMapFunc = can));
  on(GuideCommand.SET_SHOULD_GUIDE_MAIN_TASK, (proxy, should) => void (proxy.shouldGuideMainTask = should));
  on(GuideCommand.SET_SHOULD_MAIN_TASK_GUIDE_STEWARD, (proxy, should) => void (proxy.maintaskGuideSteward = should));
  on(GuideCommand.ADD_DONE_STATUS, (_, { code, desc }) => console.info(` add done status code = ${code} desc = ${desc}`));
}
