import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { AppContainer, type PageHooks } from '../../src/app/AppContainer.ts';
import { PropId, PropType } from '../../src/app/constants.ts';
import { pages } from '../../src/app/pages.ts';
import { SceneCommand, registerSceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { Box, Dialog, dialogMask, stage } from '../../src/kit/index.ts';
import { type Notice, sendNotification } from '../../src/mvc/index.ts';
import { shows, tap } from '../screen.ts';
import { serve } from '../ui/serve.ts';

/** The hooks of the views that have run, in order. */
let heard: string[] = [];
const told = (data: unknown): string => String((data as { text?: string } | undefined)?.text ?? data);

function recorded(name: string, Base: typeof Box, also: PageHooks = {}): new () => Box & PageHooks {
  return class extends Base implements PageHooks {
    constructor() {
      super();
      this.name = name;
      Object.assign(this, also);
    }
    onUpdate(data?: unknown): void {
      heard.push(`${name} update ${told(data)}`);
    }
    onShow(data?: unknown): void {
      heard.push(`${name} show ${told(data)}`);
    }
    onDismiss(): void {
      heard.push(`${name} dismiss`);
    }
  };
}

const caring = (name: string): PageHooks => ({
  onAppear: () => heard.push(`${name} appear`),
  onDisappear: () => heard.push(`${name} disappear`),
});

let container: AppContainer;
beforeEach(() => {
  container = stage.add(AppContainer);
  registerSceneCommand(container);
  installViews({
    HomeUI: recorded('home', Box, { haveMask: true, ...caring('home') }),
    GuestInfoUI: recorded('hero', Box, caring('hero')),
    // Like most pages this one has no `onDisappear`: it only starts its music when it is on top again.
    AddLevelUI: recorded('promotion', Box, {
      onAppear: () => heard.push('promotion appear'),
      onRenew: () => heard.push('promotion renew'),
    }),
    GameTipUI: recorded('tip', Box),
    HeroActivityUI: recorded('activity', Box),
    StoryUI: recorded('story', Box),
    ZozuzGiftDialog: recorded('gift', Dialog),
    TipsDialogUI: recorded('question', Dialog),
    InfoDialogUI: recorded('rules', Dialog),
    ItemInfoDialogUI: recorded('item', Dialog),
  });
  heard = [];
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const layer = (): string[] => container.mBottom.children.map((child) => (child === dialogMask ? 'mask' : child.name));
const settle = (): Promise<unknown> => vi.advanceTimersByTimeAsync(500);

test('a page hides the one below and the dialogs above that one, and gives them back', async () => {
  sendNotification(SceneCommand.SHOW_HOME);
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  sendNotification(SceneCommand.SHOW_INFO_DIALOG, { text: '!' });
  await settle();
  expect(layer()).toEqual(['home', 'question', 'mask', 'rules']);
  heard = [];
  sendNotification(SceneCommand.SHOW_GUEST_INFO);
  expect(layer()).toEqual(['hero']);
  expect(heard).toEqual(['hero update undefined', 'home dismiss', 'hero show undefined', 'home disappear', 'hero appear']);
  heard = [];
  sendNotification(SceneCommand.CLOSE_GUEST_INFO);
  expect(layer()).toEqual(['home', 'question', 'mask', 'rules']);
  expect(heard).toEqual(['home show undefined', 'hero dismiss', 'hero disappear', 'home appear']);
});

test('the page below appears again also after one that has nothing to do when it disappears', () => {
  installViews({ AddLevelUI: recorded('promotion', Box, { onAppear: () => {} }) });
  sendNotification(SceneCommand.SHOW_HOME);
  sendNotification(SceneCommand.SHOW_ADD_LAVEL);
  heard = [];
  sendNotification(SceneCommand.CLOSE_ADD_LAVEL);
  expect(heard.at(-1)).toBe('home appear');
});

test('an overlay hides nothing; a page that is open is only updated; one that was never opened closes nothing', () => {
  sendNotification(SceneCommand.SHOW_ADD_LAVEL);
  sendNotification(SceneCommand.SHOW_GAME_TIP, { text: 'a' });
  sendNotification(SceneCommand.SHOW_GAME_TIP, { text: 'b' });
  sendNotification(SceneCommand.CLOSE_GUEST_INFO);
  expect(layer()).toEqual(['promotion', 'tip']);
  expect(heard.slice(-3)).toEqual(['tip update a', 'tip show a', 'tip update b']);
});

test('each opening of a dialog shows its own data, also while the one before is still closing', async () => {
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  await settle();
  sendNotification(SceneCommand.CLOSE_TIPS_DIALOG);
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  await settle();
  expect(heard.filter((line) => !line.includes('update'))).toEqual([
    'question show [object Object]',
    'question dismiss',
    'question show [object Object]',
  ]);
  expect(layer()).toEqual(['mask', 'question']);
});

test('an account switch leaves nothing on the display and opens nothing that was asked for before', async () => {
  await serve({}, {}, ['heroActivities_1']);
  sendNotification(SceneCommand.SHOW_HOME);
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  sendNotification(SceneCommand.SHOW_HERO_ACTIVITY, 1);
  sendNotification(SceneCommand.SHOW_NORMAL_TOAST, { text: '好', fun: () => sendNotification(SceneCommand.SHOW_ADD_LAVEL) });
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  await vi.advanceTimersByTimeAsync(2000);
  expect([layer(), container.mTop.children]).toEqual([[], []]);
  sendNotification(SceneCommand.SHOW_HOME);
  expect(layer()).toEqual(['home']);
});

test('a page that is built ahead fills itself unseen, unless the player is quicker or has gone', async () => {
  sendNotification(SceneCommand.SHOW_HOME);
  heard = [];
  void container.buildAhead([pages.ADD_LAVEL]);
  await settle();
  expect([heard, layer()]).toEqual([['promotion renew'], ['home']]);
  void container.buildAhead([pages.GUEST_INFO]);
  await vi.advanceTimersByTimeAsync(200);
  sendNotification(SceneCommand.SHOW_GUEST_INFO);
  await settle();
  expect([layer(), container.view(pages.GUEST_INFO)!.alpha]).toEqual([['hero'], 1]);
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  heard = [];
  void container.buildAhead([pages.GUEST_INFO, pages.ADD_LAVEL]);
  await vi.advanceTimersByTimeAsync(200);
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  await settle();
  expect([heard, layer()]).toEqual([[], []]);
});

test('a page that fails while it is built ahead can be opened all the same', async () => {
  const onRenew = vi.fn().mockImplementationOnce(() => {
    throw new Error('no record');
  });
  installViews({ GuestInfoUI: recorded('hero', Box, { onRenew }) });
  const [failed] = await Promise.allSettled([container.buildAhead([pages.GUEST_INFO]), settle()]);
  expect(failed.status).toBe('rejected');
  sendNotification(SceneCommand.SHOW_GUEST_INFO);
  expect([heard.at(-1), layer(), container.view(pages.GUEST_INFO)!.alpha]).toEqual(['hero show undefined', ['hero'], 1]);
});

test('a page waits behind the busy overlay for each of its groups once, and one that fails leaves the player free', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await serve({}, {}, ['heroActivities_1', 'heroActivities_2']);
  sendNotification(SceneCommand.SHOW_HOME);
  heard = [];
  const waits = [];
  for (const id of [2, 1, 2, 3]) {
    sendNotification(SceneCommand.SHOW_HERO_ACTIVITY, id);
    waits.push(container.mTop.children.length);
    await settle();
  }
  expect(waits).toEqual([1, 1, 0, 1]);
  expect(heard.filter((line) => line.startsWith('activity'))).toEqual(
    ['update 2', 'show 2', 'update 1', 'update 2'].map((line) => `activity ${line}`),
  );
  expect([shows('加载失败，请重试'), container.mTop.children]).toEqual([true, []]);
});

test('a page is covered until its scene has come, but nobody waits for one that has closed itself', async () => {
  await serve({}, { scene: [1080, 1920] });
  const scenic = recorded('hero', Box);
  let isOver = true;
  installViews({
    GuestInfoUI: class extends scenic {
      constructor() {
        super();
        this.skin = 'scene_png';
      }
      override onShow(): void {
        if (isOver) sendNotification(SceneCommand.CLOSE_GUEST_INFO);
      }
    },
  });
  sendNotification(SceneCommand.SHOW_GUEST_INFO);
  expect(container.mTop.children).toHaveLength(0);
  isOver = false;
  sendNotification(SceneCommand.SHOW_GUEST_INFO);
  expect(container.mTop.children).toHaveLength(1);
  await settle();
  expect(container.mTop.children).toHaveLength(0);
});

test('a story whose pictures fail is not lost: it is told when the player tries again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await serve({});
  sendNotification(SceneCommand.SHOW_HOME);
  sendNotification(SceneCommand.SHOW_STORY as unknown as Notice);
  await settle();
  await serve({}, {}, ['story']);
  tap('重试');
  await settle();
  expect([layer(), shows('重试')]).toEqual([['home', 'story'], false]);
});

test('a dialog that is quicker than the first page lies over it, also if that page has to be asked for twice', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await serve({});
  sendNotification(SceneCommand.SHOW_HERO_ACTIVITY, 1);
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  await settle();
  await serve({}, {}, ['heroActivities_1']);
  tap('重试');
  await settle();
  expect(layer()).toEqual(['activity', 'mask', 'question']);
});

test('a dialog above all others keeps the mask, whatever opens below it', async () => {
  sendNotification(SceneCommand.SHOW_ZOZUZ_GIFT_DIALOG, { items: [], repeat: false });
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  await settle();
  expect([layer(), container.mTop.children.indexOf(dialogMask)]).toEqual([['question'], 0]);
  sendNotification(SceneCommand.CLOSE_ZOZUZ_GIFT_DIALOG);
  await settle();
  expect(layer()).toEqual(['mask', 'question']);
});

test('an icon of the login gift shows what it is, also if a dialog below tells of another', async () => {
  const gold = { type: PropType.prop, id: PropId.gold };
  sendNotification(SceneCommand.SHOW_ITEM_INFO_DIALOG, gold);
  await settle();
  sendNotification(SceneCommand.SHOW_ZOZUZ_GIFT_DIALOG, { items: [], repeat: false });
  await settle();
  sendNotification(SceneCommand.SHOW_ITEM_INFO_DIALOG, gold);
  await settle();
  expect([layer(), container.mTop.children.at(-1)!.name]).toEqual([[], 'item']);
});

test('news lies over the busy overlay', async () => {
  sendNotification(SceneCommand.SHOW_ZOZUZ_GIFT_DIALOG, { items: [], repeat: false });
  sendNotification(SceneCommand.SHOW_LOADING_PRO);
  await settle();
  expect(container.mTop.children.at(-1)!.name).toBe('gift');
  sendNotification(SceneCommand.CLOSE_LOADING_PRO);
});

test('what opens late opens under the server page, and is there when that closes', () => {
  installViews({ ServerUI: recorded('server', Box, { staysOnTop: true, ...caring('server') }) });
  sendNotification(SceneCommand.SHOW_ADD_LAVEL);
  sendNotification(SceneCommand.SHOW_SERVER);
  sendNotification(SceneCommand.SHOW_HOME);
  expect([layer(), heard.at(-1)]).toEqual([['server'], 'server appear']);
  sendNotification(SceneCommand.SHOW_GAME_TIP, { text: '' });
  expect(layer()).toEqual(['tip', 'server']);
  sendNotification(SceneCommand.CLOSE_SERVER);
  expect([layer(), heard.at(-1)]).toEqual([['home', 'tip'], 'home appear']);

  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  sendNotification(SceneCommand.SHOW_SERVER);
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  sendNotification(SceneCommand.SHOW_GAME_TIP, { text: '' });
  expect(layer()).toEqual(['tip', 'server']);
});

test('the busy overlay is counted', () => {
  const steps = [SceneCommand.SHOW_LOADING_PRO, SceneCommand.SHOW_LOADING_PRO, SceneCommand.CLOSE_LOADING_PRO];
  const after = [...steps, SceneCommand.CLOSE_LOADING_PRO, SceneCommand.CLOSE_LOADING_PRO, SceneCommand.SHOW_LOADING_PRO].map(
    (step) => {
      sendNotification(step);
      return container.mTop.children.length;
    },
  );
  expect(after).toEqual([1, 1, 1, 0, 0, 1]);
});

/** A short model of the container's rules: what should lie on the display after each step. */
class Model {
  /** All that is open, in the order in which it has come up. */
  open: string[] = [];
  static readonly dialogs = new Set(['question', 'rules']);

  show(name: string): void {
    if (this.shown.includes(name)) return;
    this.hide(name);
    // If only dialogs are open, the first page goes below them.
    const early = Model.#isPage(name) && !this.topPage ? this.open.findIndex((each) => Model.dialogs.has(each)) : -1;
    this.open.splice(early < 0 ? Infinity : early, 0, name);
  }
  hide(name: string): void {
    this.open = this.open.filter((each) => each !== name);
  }
  static #isPage(name: string): boolean {
    return name !== 'tip' && !Model.dialogs.has(name);
  }
  get topPage(): string | undefined {
    return this.open.findLast(Model.#isPage);
  }
  /** A page hides all below it but the overlay. */
  get shown(): string[] {
    const { open, topPage } = this;
    return open.filter((name, at) => name === 'tip' || !topPage || at >= open.indexOf(topPage));
  }
  /** From the bottom up, with the mask under the topmost dialog. */
  get display(): string[] {
    const top = this.shown.findLastIndex((name) => Model.dialogs.has(name));
    return top < 0 ? this.shown : this.shown.toSpliced(top, 0, 'mask');
  }
}

test('any sequence of openings and closings follows the rules', async () => {
  const chance = new Chance('pages');
  const model = new Model();
  const notices = {
    home: [SceneCommand.SHOW_HOME, SceneCommand.CLOSE_HOME],
    hero: [SceneCommand.SHOW_GUEST_INFO, SceneCommand.CLOSE_GUEST_INFO],
    promotion: [SceneCommand.SHOW_ADD_LAVEL, SceneCommand.CLOSE_ADD_LAVEL],
    tip: [SceneCommand.SHOW_GAME_TIP, SceneCommand.CLOSE_GAME_TIP],
    question: [SceneCommand.SHOW_TIPS_DIALOG, SceneCommand.CLOSE_TIPS_DIALOG],
    rules: [SceneCommand.SHOW_INFO_DIALOG, SceneCommand.CLOSE_INFO_DIALOG],
  } as const;
  const way: string[] = [];
  for (let step = 0; step < 600; step++) {
    const name = chance.pick(Object.keys(notices) as (keyof typeof notices)[]);
    const isOpening = chance.next() < 0.6;
    way.push(`${isOpening ? 'open' : 'close'} ${name}`);
    sendNotification(notices[name][isOpening ? 0 : 1] as Notice);
    model[isOpening ? 'show' : 'hide'](name);
    const hint = way.slice(-8).join(', ');
    if (model.topPage)
      expect(
        heard.findLast((line) => line.endsWith(' appear')),
        hint,
      ).toBe(`${model.topPage} appear`);
    if (chance.next() < 0.5) continue;
    await settle();
    expect(layer(), hint).toEqual(model.display);
  }
});
