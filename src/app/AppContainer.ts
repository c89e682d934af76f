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

/** The functions of a view that the container calls, if the view has them. */
export interface PageHooks {
  /** The page wants to rest while another page covers it: `onDismiss` is called then, and `onShow` again afterwards. */
  readonly haveMask?: true;
  /** The player must finish this page first: other pages open below it, and show when it closes. */
  readonly staysOnTop?: true;
  /** At each opening, before anything shows, with the sender's data; also when the page is open already. */
  onUpdate?(data?: unknown): void;
  /** The page is on the display, a dialog after its opening effect. */
  onShow?(data?: unknown): void;
  /** The page has left the display. Closing a closed page runs it again. */
  onDismiss?(): void;
  /** Shows the record as it is now. It has changed without the player's doing, or while another page covered this one. */
  onRenew?(): void;
  /** The close button was tapped. Without this the page closes. */
  onCloseTap?(): void;
  /** The page has become, or is no longer, the topmost of those that care. */
  onAppear?(): void;
  onDisappear?(): void;
}
export type PageView = Box & PageHooks;

type Entry = PageEntry<unknown>;

/** Whether the busy overlay must be black while the page's resource group loads. */
const wantsBlack = (data: unknown): boolean => (data as { loadingBlack?: boolean } | undefined)?.loadingBlack === true;

/**
 * Closes a dialog at once if it is already closing, or is open in another layer, such as under a page. So everything that belongs to its
 * earlier opening is done before it opens again.
 */
function retire(view: Box, layer: Box): void {
  if (view instanceof Dialog && !(view.isPopup && view.parent === layer)) void view.close(false);
}

const isPage = (view: PageView): boolean => !(view instanceof Dialog);

/** The pauses between the steps of work that is done ahead, so that a slow phone has time for the player. */
const restMs = 150;

/** Pictures with at least so many pixels may be persons or backgrounds. A page waits for these, or it would show bare frames. */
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

/** Contains everything that the player sees. It creates, stacks, hides and closes the pages, and shows toasts and the busy overlay. */
export class AppContainer extends Box {
  readonly mBottom = this.add(Box, fill);
  /** Takes taps for a moment after the busy overlay has closed, because they were still meant for it. */
  readonly #shield = this.add(Box, fill);
  readonly mTop = this.add(Box, fill);
  readonly toast = new Toast(this.mBottom);

  readonly #views = new Map<string, PageView>();
  readonly #isInitResGroups = new Set<string>();
  /** All open views, the lowest first. A page hides the pages and dialogs below it, but no overlays. */
  #allUI: PageView[] = [];
  readonly #overlays = new WeakSet<Box>();
  #appearPages: PageView[] = [];
  /** The views that still have to be renewed after a change of the record. */
  readonly #behind = new Set<PageView>();
  #isFollowing = false;
  #mLoadingCount = 0;
  #mLoadingProUI: LoadingProUI | undefined;
  /** Counts how often all pages were cleared. A page that was asked for before must not open afterwards. */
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
    // Some browsers play no sound while a page is being built, so the click of the button must start before.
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
      // The player can't ask for this page again, because no page is open, or because the game opens it by itself. So he is asked.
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
   * Builds pages that the player will soon open, one after the other, so that their first opening is as fast as later ones. For the name
   * of a resource group it only loads the group.
   */
  async buildAhead(steps: readonly (PageEntry | string)[]): Promise<void> {
    const era = this.#era;
    await untilThere('code');
    for (const step of steps) {
      const [entry, group] = typeof step === 'string' ? [undefined, step] : [step, step.group as string | undefined];
      try {
        if (group) await loadGroupAhead(group, true);
      } catch {
        // If that has failed, the page loads it again when it opens, and tells the player then.
        continue;
      }
      await pause(this, restMs);
      // The player has left the server.
      if (era !== this.#era) return;
      if (entry) await this.#build(entry);
      // From now on pages of this group open without waiting.
      if (group) this.#isInitResGroups.add(group);
    }
  }
  async #build(entry: PageEntry): Promise<void> {
    if (this.view(entry)) return;
    const view = this.#make(entry as Entry);
    await pause(view, restMs);
    // The player has opened the page meanwhile.
    if (view.parent) return;
    // For a moment it is put invisibly below everything else, so that the browser measures its texts.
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
      // If dialogs have opened before the first page, the page goes below them. Otherwise they would stay hidden.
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
      // `onDismiss` may have opened the view again.
      if (!view.parent) this.#disappear(view);
      this.followRecord();
    }
  }

  /** Takes a view off the list of those that hear whether they are the topmost one, and tells the next one. */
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
    // The game may open a dialog by itself before its code has come. It waits for the code without asking the player to try again.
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

  /** Hides the page below a new one, and every dialog above that page. */
  #removeHidenUI(): void {
    for (const view of this.#topGroup().toReversed()) {
      view.removeSelf();
      if (view.haveMask) view.onDismiss?.();
    }
    placeMask();
  }

  /** Shows the hidden views again, at their old places in the order. */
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

  /** Must be called when a record has changed: all views that show are marked to be renewed. */
  renew(): void {
    for (const view of this.#views.values()) if (view.parent && view.onRenew) this.#behind.add(view);
    this.followRecord();
  }

  /**
   * Renews the marked views. Each waits until no request and no movement is under way on it or on views above it, and until overlays have
   * closed. It happens a moment later, so that code that has waited for the same event runs first.
   */
  followRecord(): void {
    // The tutorial goes on at once, so that the player can't tap anything before its hand shows.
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
      // Visible overlays and dialogs that are closing don't count.
      const passes = (layer: PageView): boolean =>
        layer instanceof Dialog ? !layer.isPopup : layer.visible && this.#overlays.has(layer);
      if (!view.parent || above.some((layer) => !isAtRest(layer) || (layer !== view && passes(layer)))) continue;
      this.#behind.delete(view);
      // A closing dialog isn't renewed, because nobody would see the result.
      if (!(view instanceof Dialog) || view.isPopup) renewing(() => view.onRenew?.());
    }
  }
  /** Lets the tutorial go on from the topmost view, if nothing is under way there and the tutorial's hand doesn't show yet. */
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

  /** The open pages and dialogs, without overlays. */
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

  /** Closes every page for good after a change of account. Pages that were asked for before don't open any more. */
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
    // Toasts go too, together with everything that should have happened after them.
    for (const toast of this.mBottom.children) if (toast !== dialogMask) toast.dispose();
  }

  enterLoadingPro(black = false): void {
    this.#mLoadingCount++;
    this.#mLoadingProUI ??= new LoadingProUI();
    this.#mLoadingProUI.onShow(black);
    // The overlay is put below open notices, because one of them may be the player's only way out of the waiting.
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
