import { Box, Dialog, dialogMask, hearOfMissingPictures, pause, picture, placeMask, rehearse, stage } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { askToRetry } from './askToRetry.ts';
import { LoadingProUI } from './LoadingProUI.ts';
import { offerUpdate, offerUpdateOnce } from './outdated.ts';
import { type PageEntry, pages } from './pages.ts';
import { loadGroup, loadGroupAhead } from './resources.ts';
import { closeNotice, SceneCommand } from './SceneCommand.ts';
import { qvConcatText } from './text.ts';
import { dropRowsIn, Toast } from './toast.ts';
import { tutorial } from './tutorial.ts';
import { untilInstalled, viewClass } from './views.ts';
import { busyUntilSeen, isAtRest, lockUntil, openAnew, renewing, unseenMs } from './waiting.ts';
import { untilThere } from './wayIn.ts';

/** What the container tells a view, if the view wants to know. */
export interface PageHooks {
  /** The page stops its timers while another covers it: it is dismissed then, and shown again afterwards. */
  readonly haveMask?: true;
  /** The page is the only way on: what opens while it shows opens under it, and is there when it closes. */
  readonly staysOnTop?: true;
  /** At each opening, before anything shows, with the sender's data; also when the page is open already. */
  onUpdate?(data?: unknown): void;
  /** The page is on the display, a dialog after its opening effect. */
  onShow?(data?: unknown): void;
  /** The page has left the display. Closing a closed page runs it again. */
  onDismiss?(): void;
  /** Shows the record as it is now: it has moved without the player's doing, or while another page covered this one. */
  onRenew?(): void;
  /** The close button was tapped. Without this the page closes. */
  onCloseTap?(): void;
  /** The page has become, or is no longer, the topmost of those that care. */
  onAppear?(): void;
  onDisappear?(): void;
}
export type PageView = Box & PageHooks;

type Entry = PageEntry<unknown>;

/** Wants of a group's opening that the busy overlay hides everything behind it. */
const wantsBlack = (data: unknown): boolean => (data as { loadingBlack?: boolean } | undefined)?.loadingBlack === true;

/**
 * A dialog that is closing, or that lies elsewhere than it is to open, such as under a page, is first closed for good: what its
 * earlier opening still has to do is done before it hears of the next one.
 */
function retire(view: Box, layer: Box): void {
  if (view instanceof Dialog && !(view.isPopup && view.parent === layer)) void view.close(false);
}

const isPage = (view: PageView): boolean => !(view instanceof Dialog);

/** What is done ahead has rests between its steps: a slow phone has its time for the player. */
const restMs = 150;

/** Pixels of what may be a person, a scene or its ground: without them a page would show bare frames. */
const leastScenery = 200_000;

const isInSight = ({ stageArea: { x, y } }: Box): boolean => x < stage.width && y < stage.height;

/** The large pictures that a page shows without being scrolled. */
const sceneryOf = (node: Box): string[] => {
  if (!node.visible) return [];
  const { width = 0, height = 0 } = (node.skin && picture(node.skin)) || {};
  const isScenery = width * height >= leastScenery && isInSight(node);
  return [...(isScenery ? [node.skin] : []), ...node.children.flatMap(sceneryOf)];
};

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** Holds everything the player sees: makes, stacks, hides and closes the pages, and shows toasts and the busy overlay. */
export class AppContainer extends Box {
  readonly mBottom = this.add(Box, fill);
  /** Takes the taps that are still meant for the busy overlay when it has just gone. */
  readonly #shield = this.add(Box, fill);
  readonly mTop = this.add(Box, fill);
  readonly toast = new Toast(this.mBottom);

  readonly #views = new Map<string, PageView>();
  readonly #isInitResGroups = new Set<string>();
  /** All that is open, from the lowest to the topmost. A page hides the pages and dialogs below it, but no overlay. */
  #allUI: PageView[] = [];
  readonly #overlays = new WeakSet<Box>();
  #appearPages: PageView[] = [];
  /** Those that haven't followed the record yet. */
  readonly #behind = new Set<PageView>();
  #isFollowing = false;
  #mLoadingCount = 0;
  #mLoadingProUI: LoadingProUI | undefined;
  /** Counts the clearings: what was asked for before one must not open after it. */
  #era = 0;

  constructor() {
    super();
    this.set(fill);
    hearOfMissingPictures(() => void offerUpdateOnce(this));
  }

  view(entry: PageEntry): PageView | undefined {
    return this.#views.get(entry.view);
  }

  enter(entry: Entry, data?: unknown): void {
    const group = typeof entry.group === 'function' ? entry.group(data) : entry.group;
    const isLoaded = !group || this.#isInitResGroups.has(group);
    if (isLoaded && viewClass(entry.view)) this.#enterPage(entry, data);
    else void this.#openBehindOverlay(entry, group, data);
  }

  async #openBehindOverlay(entry: Entry, group: string | undefined, data: unknown): Promise<void> {
    const era = this.#era;
    this.enterLoadingPro(wantsBlack(data));
    // Some browsers let nothing be heard while a page is built: the tap's click goes first.
    const clicked = new Promise((goOn) => setTimeout(goOn));
    const isLoaded = await Promise.all([group && loadGroup(group), viewClass(entry.view) ?? untilThere('code'), clicked]).then(
      () => true,
      (cause: unknown) => console.error(`Page ${entry.view} stays closed: its resource group "${group}" didn't load.`, cause),
    );
    if (era !== this.#era) return;
    this.closeLoadingPro();
    if (isLoaded) {
      if (group) this.#isInitResGroups.add(group);
      this.#enterPage(entry, data);
    } else if (this.#stack.some(isPage) && entry.kind !== 'overlay') {
      sendNotification(SceneCommand.SHOW_NORMAL_TOAST, { text: qvConcatText('加载失败，请重试') });
      await offerUpdate(this);
    } else {
      // Nothing on the screen would ask for it once more: no page is left, or the game itself wanted to tell something.
      await askToRetry();
      if (era === this.#era) this.enter(entry, data);
    }
  }

  #enterPage(entry: Entry, data: unknown): void {
    const view = this.#views.get(entry.view) ?? this.#make(entry);
    retire(view, this.mBottom);
    if (!view.parent) openAnew(view);
    view.onUpdate?.(data);
    if (view instanceof Dialog) this.#popup(view, data);
    else if (!view.parent) {
      const lid = this.#allUI.find(({ staysOnTop, parent }) => staysOnTop && parent);
      this.#showPage(view, data);
      if (lid && this.#allUI.includes(lid)) this.#showPage(lid);
    }
    // A page may have closed itself as soon as it showed.
    if (view.parent) void busyUntilSeen(...sceneryOf(view));
    this.followRecord();
  }

  #make(entry: Entry): PageView {
    const type = viewClass(entry.view);
    if (!type) throw new Error(`${entry.view} stays closed: its code hasn't come`);
    const view = new type();
    if (!(view instanceof Dialog)) view.set(fill);
    const { closeBtn } = view as { closeBtn?: unknown };
    if (closeBtn instanceof Box) {
      closeBtn.onTap(() => (view.onCloseTap ? view.onCloseTap() : sendNotification(closeNotice(entry))));
    }
    this.#views.set(entry.view, view);
    if (entry.kind === 'overlay') this.#overlays.add(view);
    return view;
  }

  /**
   * Builds pages that the player will soon open, one after the other: what their first opening has to do then is as little as any
   * later one. The name of a resource group among them only has it loaded.
   */
  async buildAhead(steps: readonly (PageEntry | string)[]): Promise<void> {
    const era = this.#era;
    await untilThere('code');
    for (const step of steps) {
      const [entry, group] = typeof step === 'string' ? [undefined, step] : [step, step.group as string | undefined];
      try {
        if (group) await loadGroupAhead(group, true);
      } catch {
        // It is asked for again when the page opens, and told then.
        continue;
      }
      await pause(this, restMs);
      // Whoever was to open them has left.
      if (era !== this.#era) return;
      if (entry) await this.#build(entry);
      // From now on it opens within the tap.
      if (group) this.#isInitResGroups.add(group);
    }
  }
  async #build(entry: PageEntry): Promise<void> {
    if (this.view(entry)) return;
    const view = this.#make(entry as Entry);
    await pause(view, restMs);
    // He was quicker.
    if (view.parent) return;
    // For a moment it lies unseen below everything else, so that the browser sets its texts.
    view.alpha = 0;
    this.mBottom.addChildAt(view, 0);
    try {
      view.onRenew?.();
      rehearse(() => stage.update());
      view.el.getBoundingClientRect();
      view.decodePictures();
    } finally {
      view.removeSelf();
      view.alpha = 1;
    }
  }

  #popup(dialog: Dialog & PageHooks, data: unknown): void {
    if (dialog.isPopup) return;
    dialog.onOpened = () => {
      dialog.onShow?.(data);
      this.followRecord();
    };
    dialog.onClosed = () => {
      this.#unstack(dialog);
      dropRowsIn(dialog);
      dialog.onDismiss?.();
      this.renew();
    };
    void dialog.popup(this.mBottom);
    this.#unstack(dialog);
    this.#allUI.push(dialog);
  }

  #showPage(page: PageView, data?: unknown): void {
    this.#unstack(page);
    const isOverlay = this.#overlays.has(page);
    const [lowest] = this.#stack;
    if (lowest && !isOverlay && !page.staysOnTop && !this.#stack.some(isPage)) {
      // Dialogs that were quicker than the first page lie over it: below it nobody would ever find them.
      this.mBottom.addChildAt(page, this.mBottom.children.indexOf(lowest));
      this.#allUI.splice(this.#allUI.indexOf(lowest), 0, page);
      placeMask();
    } else {
      this.mBottom.addChildAt(page, Infinity);
      if (!isOverlay) this.#removeHidenUI();
      this.#allUI.push(page);
    }
    page.onShow?.(data);
    // A page may close itself as soon as it shows.
    if (page.onAppear && page.parent) {
      const others = this.#appearPages.filter((other) => other !== page);
      if (this.#appearPages.at(-1) !== page) others.at(-1)?.onDisappear?.();
      this.#appearPages = [...others, page];
      page.onAppear();
    }
  }

  close(entry: PageEntry): void {
    const view = this.view(entry);
    if (view instanceof Dialog) {
      void view.close();
    } else if (view) {
      if (this.#unstack(view) && !this.#overlays.has(view)) this.#uncover();
      view.removeSelf();
      dropRowsIn(view);
      view.onDismiss?.();
      // Unless that has opened it again.
      if (!view.parent) this.#disappear(view);
      this.followRecord();
    }
  }

  /** Also a page that only cares about appearing has to make way for the one below it. */
  #disappear(view: PageView): void {
    view.onDisappear?.();
    const at = this.#appearPages.lastIndexOf(view);
    if (at < 0) return;
    this.#appearPages.splice(at, 1);
    if (at === this.#appearPages.length) this.#appearPages.at(-1)?.onAppear?.();
  }

  /** Closes a page for good: its next opening makes a new one. */
  discard(entry: PageEntry): void {
    this.close(entry);
    const view = this.view(entry);
    this.#views.delete(entry.view);
    view?.dispose();
  }

  /** Opens a dialog above all others, outside the stack. */
  async openAbove(entry: PageEntry, data: unknown): Promise<void> {
    const era = this.#era;
    // A record may bring gifts while the player hears his story, before the code of all pages has come: nobody is asked for their sake.
    if (!viewClass(entry.view)) await untilInstalled(entry.view);
    if (era !== this.#era) return;
    const dialog = (this.view(entry) ?? this.#make(entry as Entry)) as Dialog & PageHooks;
    retire(dialog, this.mTop);
    dialog.onUpdate?.(data);
    if (dialog.isPopup) return;
    dialog.onOpened = () => dialog.onShow?.(data);
    dialog.onClosed = () => {
      dialog.onDismiss?.();
      this.renew();
    };
    void dialog.popup(this.mTop);
  }

  /** What a new page hides: the page below it and every dialog above that one. */
  #removeHidenUI(): void {
    for (const view of this.#topGroup().toReversed()) {
      view.removeSelf();
      if (view.haveMask) view.onDismiss?.();
    }
    placeMask();
  }

  /** They come back to where they lay: right over what still shows of all that was below them. */
  #uncover(): void {
    for (const view of this.#topGroup()) {
      if (view.parent) continue;
      const below = this.#allUI.slice(0, this.#allUI.indexOf(view));
      const lain = this.mBottom.children.findLastIndex((layer) => below.includes(layer));
      this.mBottom.addChildAt(view, lain + 1);
      if (view.haveMask) view.onShow?.();
      this.#behind.add(view);
    }
    placeMask();
  }

  /** The record has moved: whatever shows follows it. */
  renew(): void {
    for (const view of this.#views.values()) if (view.parent && view.onRenew) this.#behind.add(view);
    this.followRecord();
  }

  /**
   * Pages follow the record as soon as nothing is under way on them, nor on what lies over them or is about to; and never before the
   * player has seen what an overlay tells. Whoever has waited or closed something goes on first.
   */
  followRecord(): void {
    // At once: no finger may come down before the hand is there.
    queueMicrotask(() => this.#leadOn());
    if (this.#behind.size && !this.#isFollowing) setTimeout(() => this.#follow());
    this.#isFollowing = this.#behind.size > 0;
  }
  #follow(): void {
    this.#isFollowing = false;
    if (this.#mLoadingCount) return;
    for (const view of this.#behind) {
      const layers = [...this.mBottom.children, ...this.mTop.children] as PageView[];
      const above = layers.slice(layers.indexOf(view)).filter((layer) => this.#isView(layer));
      // An overlay that shows, or a dialog on its way out.
      const passes = (layer: PageView): boolean =>
        layer instanceof Dialog ? !layer.isPopup : layer.visible && this.#overlays.has(layer);
      if (!view.parent || above.some((layer) => !isAtRest(layer) || (layer !== view && passes(layer)))) continue;
      this.#behind.delete(view);
      // What a dialog asked for on its way out would find nobody.
      if (!(view instanceof Dialog) || view.isPopup) renewing(() => view.onRenew?.());
    }
  }
  /** The tutorial goes on from the uppermost view, as soon as nothing is under way there and its hand shows nowhere. */
  #leadOn(): void {
    const hand = this.view(pages.GUIDE_PAGE);
    if (this.#mLoadingCount || (hand?.parent && hand.visible)) return;
    const names = new Map<Box, string>([...this.#views].map(([name, view]) => [view, name]));
    const shown = [...this.mBottom.children, ...this.mTop.children]
      .filter((layer) => layer.visible && names.has(layer))
      .toReversed();
    const [top] = shown;
    const isFree = top && isAtRest(top) && (!(top instanceof Dialog) || top.isOpen);
    if (isFree) tutorial.leadFrom(...shown.map((layer) => names.get(layer)!));
  }

  #isView(layer: Box): boolean {
    return [...this.#views.values()].includes(layer);
  }

  /** Pages and dialogs. */
  get #stack(): PageView[] {
    return this.#allUI.filter((view) => !this.#overlays.has(view));
  }
  /** The topmost page with the dialogs over it. */
  #topGroup(): PageView[] {
    const stack = this.#stack;
    return stack.slice(Math.max(0, stack.findLastIndex(isPage)));
  }

  #unstack(view: PageView): boolean {
    const at = this.#allUI.indexOf(view);
    if (at >= 0) this.#allUI.splice(at, 1);
    return at >= 0;
  }

  /** The account has changed: every page goes, and nothing that was asked for before opens any more. */
  clearAllPage(): void {
    this.#era++;
    const views = [...this.#views.values()];
    this.#views.clear();
    this.#allUI = [];
    this.#appearPages = [];
    this.#behind.clear();
    for (const view of views) view.dispose();
    this.#mLoadingCount = 0;
    this.closeLoadingPro();
    // What was to follow a toast doesn't either.
    for (const toast of this.mBottom.children) if (toast !== dialogMask) toast.dispose();
  }

  enterLoadingPro(black = false): void {
    this.#mLoadingCount++;
    this.#mLoadingProUI ??= new LoadingProUI();
    this.#mLoadingProUI.onShow(black);
    // News may be the player's way out of what he waits for.
    if (!this.#mLoadingProUI.parent) this.mTop.addChildAt(this.#mLoadingProUI, 0);
  }

  closeLoadingPro(): void {
    this.#mLoadingCount = Math.max(0, this.#mLoadingCount - 1);
    if (this.#mLoadingCount) return;
    if (this.#mLoadingProUI?.parent) lockUntil(this.#shield, pause(this.#shield, unseenMs));
    this.#mLoadingProUI?.onDismiss();
    this.#mLoadingProUI?.removeSelf();
    this.followRecord();
  }
}
