import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { Guide, type Home } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import type { GuideOverlay } from '../../src/app/guideOverlay.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { leadOn } from '../../src/app/story.ts';
import { tutorial } from '../../src/app/tutorial.ts';
import { installViews } from '../../src/app/views.ts';
import { GuestProxy } from '../../src/heroes/GuestProxy.ts';
import { GuidePage } from '../../src/home/guide/GuidePage.ts';
import { GuideProxy, registerGuideCommand } from '../../src/home/guide/GuideProxy.ts';
import { steps } from '../../src/home/guide/steps.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { Box, Dialog, Label, stage } from '../../src/kit/index.ts';
import { listen, type Notice, registerCommand, registerProxy, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { later, shows } from '../screen.ts';
import { serve } from '../ui/serve.ts';

const { HANDLE_ASSET, UPGRADE_HERO, STAGE, CHILDREN, MATCHMAKER } = Guide.Type;
const { SHOW_GUIDE, CLOSE_GUIDE, DATA_INIT, CHECK_GUIDE } = GuideCommand;

/** Steps as they are shown, and stories as "story". */
let seen: string[] = [];
let told: (() => void)[] = [];
let learnt: unknown[] = [];
const short = ({ name }: Notice): string => name.replace('GuideCommand_', '');
const ask = (step: Notice) => sendNotification(SHOW_GUIDE, step);
const news = (): string[] => seen.splice(0);
const household = (data: object) => Object.assign(retrieveProxy(HomeProxy), { data: data as Home });

beforeAll(() => serve({ hero_json: { 1000: { name: '康来' } } }, {}, ['story']));
beforeEach(() => {
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  registerSceneCommand(stage.add(AppContainer));
  registerGuideCommand();
  for (const Proxy of [HomeProxy, GuestProxy, GuideProxy]) registerProxy(new Proxy());
  [seen, told, learnt] = [[], [], []];
  const stops = steps.map(({ step }) => listen(step, () => seen.push(short(step))));
  registerCommand(NetCommand.SOCKET_REQUEST, (request) => void learnt.push((request as { type?: unknown }).type));
  return () => stops.forEach((stop) => stop());
});

describe('the steps', () => {
  beforeEach(() => {
    registerCommand(SceneCommand.SHOW_STORY, (request) => {
      seen.push('story');
      told.push(() => leadOn(request));
    });
  });

  test('a newcomer is led through his assets, row after row, and the server hears of it before the last step', () => {
    sendNotification(DATA_INIT, []);
    sendNotification(CHECK_GUIDE);
    sendNotification(CLOSE_GUIDE);
    ask(GuideCommand.HANDLE_BUSINESS);
    for (let i = 0; i < 3; i++) sendNotification(CLOSE_GUIDE);
    expect(news()).toEqual(['click_steward', 'handle_business', 'handle_agricultrue', 'handle_military', 'click_steward_close']);
    expect(learnt).toEqual([HANDLE_ASSET]);
    ask(GuideCommand.HANDLE_BUSINESS);
    expect(news()).toEqual([]);
  });

  test('a story comes before its step, once, also when the connection is lost while it is told', () => {
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    ask(GuideCommand.CLICK_MENKE);
    expect(news()).toEqual(['story']);
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    told[0]!();
    ask(GuideCommand.CLICK_MENKE);
    expect(news()).toEqual(['click_menke']);
  });

  test('after a lost connection the step that was shown is shown again, and leads on as before', async () => {
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    ask(GuideCommand.SHOW_GUEST_RULE);
    news();
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    await later(0);
    sendNotification(CLOSE_GUIDE);
    expect(news()).toEqual(['show_guest_rule', 'upgrade_hero']);
  });

  test('his first hero is raised until he is a match for the first enemies, or the silver is spent', () => {
    household({ resource: { coin: 500 } });
    const hero = { level: 1, upgradeNeedCoin: 50 };
    Object.assign(retrieveProxy(GuestProxy), { data: { heroes: [hero] } });
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    ask(GuideCommand.UPGRADE_HERO);
    // The last time he leaps.
    for (const level of [2, 3, 6]) {
      hero.level = level;
      sendNotification(CLOSE_GUIDE);
    }
    expect(news()).toEqual([...Array.from({ length: 3 }, () => 'upgrade_hero'), 'click_menke_close']);

    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    Object.assign(hero, { level: 2, upgradeNeedCoin: 600 });
    ask(GuideCommand.UPGRADE_HERO);
    sendNotification(CLOSE_GUIDE);
    expect(news()).toEqual(['upgrade_hero', 'click_menke_close']);
  });

  test('after his first fight the player is led home and to his main task, unless he has been promoted meanwhile', () => {
    sendNotification(DATA_INIT, [HANDLE_ASSET, UPGRADE_HERO]);
    ask(GuideCommand.GO_HOME);
    ask(GuideCommand.CLICK_LEVEL_FIGHT);
    sendNotification(CLOSE_GUIDE);
    ask(GuideCommand.GO_HOME);
    expect([learnt, tutorial.isLeading()]).toEqual([[STAGE], true]);
    sendNotification(GuideCommand.SET_SHOULD_GUIDE_MAIN_TASK, false);
    sendNotification(CLOSE_GUIDE);
    expect([news(), tutorial.isLeading()]).toEqual([['click_level_fight', 'go_home'], false]);
  });

  test('of two steps at once the later one counts, and the earlier lesson is not learnt', () => {
    household({ nursery: { children: [{ id: 1 }] }, matchmaker: { married: [], single: [{ id: 2 }] } });
    sendNotification(DATA_INIT, [HANDLE_ASSET, UPGRADE_HERO, STAGE]);
    expect(tutorial.isLeading()).toBe(true);
    for (const step of [GuideCommand.SHOW_CHILDREN, GuideCommand.SHOW_MEIPO]) ask(step);
    sendNotification(CLOSE_GUIDE);
    expect([news(), learnt]).toEqual([['show_children', 'show_meipo'], []]);
    sendNotification(DATA_INIT, [HANDLE_ASSET, UPGRADE_HERO, STAGE, MATCHMAKER]);
    ask(GuideCommand.SHOW_CHILDREN);
    sendNotification(CLOSE_GUIDE);
    expect(learnt).toEqual([CHILDREN]);
  });
});

describe('the mask', () => {
  const door = new Label();
  class Home extends Box {
    constructor() {
      super();
      this.name = 'home';
      this.add(door, { text: '管家', x: 100, y: 200, width: 60, height: 40 });
    }
  }
  let container: AppContainer;
  const layer = (): string[] => container.mBottom.children.filter((child) => child.isShown).map(({ name }) => name);
  const show = async (overlay: GuideOverlay): Promise<void> => {
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, overlay);
    await later(50);
    for (const child of container.mBottom.children) child.name ||= child instanceof GuidePage ? 'mask' : 'dark';
  };

  beforeEach(() => {
    container = stage.add(AppContainer);
    registerSceneCommand(container);
    installViews({ HomeUI: Home, StewardUI: Box, GuidePage });
    sendNotification(DATA_INIT, []);
    sendNotification(SceneCommand.SHOW_HOME);
    ask(GuideCommand.CLICK_STEWARD);
  });

  test('lies over the page of its control and under whatever asks something there, as long as the control shows', async () => {
    const question = new Dialog().set({ name: 'question' }) as Dialog;
    void question.popup(container.mBottom);
    await show({ clickThrough: true, shadow: { around: door, bottomText: '一\n二' }, finger: 'center' });
    expect([layer(), shows('[ 一 ]\n[ 二 ]')]).toEqual([['home', 'mask', 'dark', 'question'], true]);
    door.visible = false;
    await later(50);
    expect(layer()).not.toContain('mask');
    door.visible = true;
    await later(50);
    expect(layer()).toContain('mask');
  });

  test('is there before the next tap can come', async () => {
    await show({ clickThrough: true, shadow: { around: door } });
    sendNotification(SceneCommand.CLOSE_GUIDE_PAGE);
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow: { around: door } });
    expect(layer()).toEqual(['home', 'mask']);
  });

  test('goes with its step, and does not come after it', async () => {
    await show({ clickThrough: true, shadow: { around: door } });
    sendNotification(CLOSE_GUIDE);
    expect(layer()).toEqual(['home']);
    await show({ clickThrough: true, shadow: { around: door } });
    expect(layer()).toEqual(['home']);
  });

  test('takes every tap when there is only something to read', async () => {
    await show({ content: { hero: 1000, desc: [{ text: '大人' }, { text: '早', color: '#24ff00' }] } });
    expect([shows('康来'), shows('大人早')]).toEqual([true, true]);
    container.mBottom.children.at(-1)!.children.at(-1)!.touch();
    expect(retrieveProxy(GuideProxy).step).toBeUndefined();
  });
});
