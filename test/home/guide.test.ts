import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { Guide, type Home } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import type { GuideOverlay } from '../../src/app/guideOverlay.ts';
import { pages } from '../../src/app/pages.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { leadOn } from '../../src/app/story.ts';
import { tutorial } from '../../src/app/tutorial.ts';
import { installViews } from '../../src/app/views.ts';
import { LevelProxy } from '../../src/campaign/LevelProxy.ts';
import { YamunProxy } from '../../src/contests/YamunProxy.ts';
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

const { HANDLE_ASSET, UPGRADE_HERO, STAGE, GIRL, CHILDREN } = Guide.Type;
const { SHOW_GUIDE, CLOSE_GUIDE, DATA_INIT } = GuideCommand;

/** The steps that were announced, and "story" for each story. */
let seen: string[] = [];
let told: (() => void)[] = [];
let learnt: unknown[] = [];
const short = ({ name }: Notice): string => name.replace('GuideCommand_', '');
const news = (): string[] => seen.splice(0);
const household = (data: object) => Object.assign(retrieveProxy(HomeProxy), { data: data as Home });

beforeAll(() => serve({ hero_json: { 1000: { name: '康来' } } }, {}, ['story']));
beforeEach(() => {
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  registerSceneCommand(stage.add(AppContainer));
  registerGuideCommand();
  for (const Proxy of [HomeProxy, GuestProxy, LevelProxy, YamunProxy, GuideProxy]) registerProxy(new Proxy());
  [seen, told, learnt] = [[], [], []];
  const stops = steps.map(({ step }) => listen(step, () => seen.push(short(step))));
  registerCommand(NetCommand.SOCKET_REQUEST, (request) => void learnt.push((request as { type?: unknown }).type));
  return () => stops.forEach((stop) => stop());
});

test('every step that begins by itself does so on a page that exists', () => {
  const places = new Set(['mansion', 'map', ...Object.values(pages).map(({ view }) => view)]);
  expect(steps.flatMap(({ at, goal }) => [at, goal]).filter((place) => place && !places.has(place))).toEqual([]);
});

describe('the steps', () => {
  /** The player comes to one page after another, and does what the tutorial asks of him there. */
  const follow = (...views: string[]): string[] => {
    for (const view of views) {
      tutorial.leadFrom(view);
      sendNotification(CLOSE_GUIDE);
    }
    return news();
  };

  beforeEach(() => {
    registerCommand(SceneCommand.SHOW_STORY, (request) => {
      seen.push('story');
      told.push(() => leadOn(request));
    });
  });

  test('a newcomer is led through his assets, row after row, and the server hears of it when he has done the last', () => {
    sendNotification(DATA_INIT, []);
    expect(follow('HomeUI', 'StewardUI')).toEqual(['click_steward', 'handle_business', 'handle_agricultrue']);
    sendNotification(CLOSE_GUIDE);
    expect([news(), learnt]).toEqual([['handle_military'], []]);
    sendNotification(CLOSE_GUIDE);
    expect([news(), learnt]).toEqual([['click_steward_close'], [HANDLE_ASSET]]);
    sendNotification(CLOSE_GUIDE);
    expect(follow('StewardUI')).toEqual([]);
  });

  test('a door is shown until the page behind it has come, and its story is told once', () => {
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    expect(follow('HomeUI')).toEqual(['story']);
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    told[0]!();
    expect(follow('HomeUI', 'HomeUI', 'GuestUI')).toEqual(['click_menke', 'click_menke', 'click_guest_steward']);
  });

  test('after a lost connection the step that was shown is shown again, and leads on as before', async () => {
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    tutorial.leadFrom('GuestInfoUI');
    news();
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    await later(0);
    sendNotification(CLOSE_GUIDE);
    expect(news()).toEqual(['show_guest_rule', 'upgrade_hero']);
  });

  test('what the server has missed of a lesson it is told again, and the player need not take it twice', () => {
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    household({ nursery: { children: [{ id: 1 }] } });
    tutorial.leadFrom('ChildrenUI');
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    expect([learnt, retrieveProxy(GuideProxy).canGuide(GuideCommand.SHOW_CHILDREN)]).toEqual([[CHILDREN, CHILDREN], false]);
  });

  test('his first hero is raised until he is a match for the first enemies, or the silver is spent', () => {
    household({ resource: { coin: 500 } });
    const hero = { level: 1, upgradeNeedCoin: 50 };
    Object.assign(retrieveProxy(GuestProxy), { data: { heroes: [hero] } });
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    follow('GuestInfoUI');
    // The last upgrade raises the hero by several levels at once.
    for (const level of [2, 3, 6]) {
      expect(learnt).toEqual([]);
      hero.level = level;
      sendNotification(CLOSE_GUIDE);
    }
    expect([news(), learnt]).toEqual([['upgrade_hero', 'upgrade_hero', 'click_menke_close'], [UPGRADE_HERO]]);
  });

  test('without silver he goes as he is', () => {
    household({ resource: { coin: 500 } });
    Object.assign(retrieveProxy(GuestProxy), { data: { heroes: [{ level: 2, upgradeNeedCoin: 600 }] } });
    sendNotification(DATA_INIT, [HANDLE_ASSET]);
    follow('GuestInfoUI');
    sendNotification(CLOSE_GUIDE);
    expect(news()).toEqual(['click_menke_close']);
  });

  describe('on his first campaign', () => {
    const campaign = { chapterID: 1, sectionID: 1, fightID: 1 };
    const goTo = (isHomeShow: boolean) => retrieveProxy(HomeProxy).setHomeShow(isHomeShow);
    beforeEach(() => {
      household({ resource: { soldier: 1000 }, career: { currentLevel: { level: 1 } } });
      Object.assign(retrieveProxy(LevelProxy), { data: { ...campaign } });
      sendNotification(
        DATA_INIT,
        Object.values(Guide.Type).filter((lesson) => lesson !== STAGE),
      );
      goTo(false);
    });

    test('the player is led to one fight, won or lost, then home and to his main task', () => {
      expect(follow('HomeUI', 'LevelUI', 'FightDialog')).toEqual(['click_level', 'click_level_section', 'click_level_fight']);
      expect([follow('FightDialog', 'LevelUI', 'HomeUI'), tutorial.isLeading()]).toEqual([['go_home'], true]);
      goTo(true);
      expect([follow('HomeUI', 'HomeUI'), learnt, tutorial.isLeading()]).toEqual([['click_main_task'], [STAGE], false]);
    });

    test('whoever has left the game after it is led to his task when he is back, unless he has been promoted', () => {
      retrieveProxy(LevelProxy).data!.fightID = 2;
      goTo(true);
      tutorial.leadFrom('HomeUI');
      expect(news()).toEqual(['click_main_task']);
      retrieveProxy(HomeProxy).data!.career!.currentLevel!.level = 2;
      tutorial.leadFrom('HomeUI');
      expect([news(), tutorial.isLeading(), learnt]).toEqual([[], false, []]);
    });

    test('whoever has no soldiers is free to see to that', () => {
      retrieveProxy(HomeProxy).data!.resource!.soldier = 0;
      expect(follow('HomeUI', 'LevelUI')).toEqual([]);
    });
  });

  test('of two lessons the second waits until the first is learnt', () => {
    household({ nursery: { children: [{ id: 1 }] }, matchmaker: { married: [], single: [{ id: 2 }] } });
    sendNotification(DATA_INIT, [HANDLE_ASSET, UPGRADE_HERO, STAGE, GIRL]);
    expect([follow('HomeUI', 'HomeUI'), learnt]).toEqual([['show_children', 'show_children'], []]);
    expect([follow('ChildrenUI', 'HomeUI'), learnt]).toEqual([['show_meipo'], [CHILDREN]]);
    // While a proposal is under way the matchmaker's button would withdraw it, so the lesson isn't due.
    Object.assign(retrieveProxy(HomeProxy).data!.matchmaker!.single[0]!, { proposeInfo: {} });
    expect(follow('HomeUI', 'MarriageUI')).toEqual([]);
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
    sendNotification(SHOW_GUIDE, GuideCommand.CLICK_STEWARD);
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
