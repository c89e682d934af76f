import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { AppContainer, type PageHooks } from '../../src/app/AppContainer.ts';
import { SceneCommand, registerSceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { Box, Dialog, dialogMask, stage } from '../../src/kit/index.ts';
import { type Notice, sendNotification } from '../../src/mvc/index.ts';

/** What the views heard, in order. */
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
    AddLevelUI: recorded('promotion', Box),
    GameTipUI: recorded('tip', Box),
    TipsDialogUI: recorded('question', Dialog),
    InfoDialogUI: recorded('rules', Dialog),
  });
  heard = [];
});
afterEach(() => vi.restoreAllMocks());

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
  vi.spyOn(console, 'error').mockImplementation(() => {});
  sendNotification(SceneCommand.SHOW_HOME);
  sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: '?' });
  sendNotification(SceneCommand.SHOW_GUEST);
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  await settle();
  expect([layer(), container.mTop.children]).toEqual([[], []]);
  sendNotification(SceneCommand.SHOW_HOME);
  expect(layer()).toEqual(['home']);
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

/** The rules of the stack in their shortest form: what lies on the display after each step. */
class Model {
  stack: string[] = [];
  overlay = false;
  static readonly dialogs = new Set(['question', 'rules']);

  open(name: string): void {
    if (name === 'tip') this.overlay = true;
    else if (!this.shown.includes(name)) this.stack = [...this.stack.filter((each) => each !== name), name];
  }
  close(name: string): void {
    if (name === 'tip') this.overlay = false;
    else this.stack = this.stack.filter((each) => each !== name);
  }
  get shown(): string[] {
    return this.stack.slice(
      Math.max(
        0,
        this.stack.findLastIndex((name) => !Model.dialogs.has(name)),
      ),
    );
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
    model[isOpening ? 'open' : 'close'](name);
    if (chance.next() < 0.5) continue;
    await settle();
    const shown = layer();
    const hint = way.slice(-8).join(', ');
    expect(
      shown.filter((each) => each !== 'mask' && each !== 'tip'),
      hint,
    ).toEqual(model.shown);
    expect(shown.includes('tip'), hint).toBe(model.overlay);
    const top = shown.findLast((each) => Model.dialogs.has(each));
    expect(shown[shown.indexOf('mask') + 1], hint).toBe(top ?? shown[0]);
  }
});
