import { afterAll, afterEach, expect, test } from 'vitest';
import { femaleNames, maleNames, surnames } from '../../content/config/names.ts';
import { groups } from '../../content/groups.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, type PageKey, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuidePage } from '../../src/home/guide/GuidePage.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import { stage } from '../../src/kit/index.ts';
import { listen, type Notice, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { playPrologue, showStory } from '../../src/net/opening.ts';
import { CreateRoleUI } from '../../src/net/screens/CreateRoleUI.ts';
import { setRank } from '../../world/features/home/career.ts';
import type { Player } from '../../world/Player.ts';
import { played } from '../played.ts';
import { later, view, views } from '../screen.ts';
import { holds, nameOf, spots } from './finger.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { open, openable, startAnew } from './pages.ts';
import { lateOnes, note, writeSights } from './sights.ts';

const advice = 'npm run sights has the pages wait for them';
/** Whether no test has failed. Otherwise the list of pictures would be incomplete, and isn't written. */
let hasSeenAll = true;
afterEach(({ task }) => void (hasSeenAll &&= task.result?.state !== 'fail'));
afterAll(() => hasSeenAll && writeSights());

/** The resource group of a page. Mansion and map are one page, but have a group each. */
const groupOf = (key: PageKey): unknown => ({ HOME: 'home', MAP: 'map' })[key as string] ?? (pages[key] as PageEntry).group;

test.each([
  ['grandee', enrich],
  ['poor official', (player: Player) => setRank(player, 5)],
])('a page of a %s waits for all of its pictures that show as it opens', { timeout: 600_000 }, async (_, prepare) => {
  const game = await played(prepare);
  if (prepare === enrich) {
    game.happen(leadAlliance);
    game.wait(2 * 86_400);
  }
  const container = view(AppContainer);
  for (const key of ['HOME', 'MAP', 'NO_ALLIANCE', ...openable] as const) {
    const group = groupOf(key);
    if (typeof group !== 'string') continue;
    await startAnew();
    if (await open(key)) note(group, container.view(pages[key] as PageEntry)!);
  }
  expect(lateOnes(), advice).toEqual([]);
});

let lastText = '';
/** Taps where the tutorial's finger shows, or else in the middle of the screen. If that has changed nothing, closes the page. */
function goOn(): void {
  const [page] = views(GuidePage);
  const isLed = !!page?.guideBox.isShown;
  const area = isLed ? page.guideBox.stageArea : { x: 0, y: 0, width: stage.width, height: stage.height * 0.8 };
  const middle = { x: area.x + area.width / 2, y: area.y + area.height / 2 };
  const free = spots();
  const spot =
    (isLed && free.findLast(({ node, at }) => !page.contains(node) && holds(area, at))) ||
    (stage.el.textContent === lastText && free.findLast(({ node }) => nameOf(node) === '关闭')) ||
    free.findLast(({ node }) => holds(node.stageArea, middle));
  lastText = stage.el.textContent;
  for (const kind of ['press', 'release', 'tap'] as const) spot?.node.touch(kind, spot.at);
}

test('what a new player sees and reads on his first day comes scene by scene', { timeout: 600_000 }, async () => {
  await played();
  const scenes = groups.filter(({ reads }) => reads);
  let scene = -1;
  const { SHOW_STORY, SHOW_CREATE_ROLE_PAGE } = SceneCommand;
  for (const beginning of [SHOW_STORY, SHOW_CREATE_ROLE_PAGE]) listen(beginning as Notice, () => (scene += 1));
  let [isTold, isLedHome] = [false, false];
  listen(GameCommand.OPENING_TOLD, () => {
    isTold = true;
    note('home', ...views(HomeUI));
    sendNotification(GuideCommand.DATA_INIT, []);
  });
  listen(GuideCommand.GO_HOME, () => (isLedHome = true));

  const read = new Set<string>();
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  playPrologue();
  for (let taps = 0; !isLedHome; taps++) {
    if (taps > 300) throw new Error('The finger leads nowhere');
    await later(400);
    // Until the story has been told, the mansion is only behind it and doesn't count.
    const shown = view(AppContainer).mBottom.children.filter((page) => isTold || !(page instanceof HomeUI));
    note(isTold ? 'lessons' : scenes[scene]!.name, ...shown);
    if (!isTold) for (const sign of shown.flatMap(({ el }) => [...el.textContent])) read.add(sign);
    if (views(CreateRoleUI).length) {
      sendNotification(SceneCommand.CLOSE_CREATE_ROLE_PAGE);
      showStory();
    } else goOn();
  }
  expect(lateOnes(), advice).toEqual([]);
  const cut = JSON.stringify([...scenes.map(({ reads }) => reads), surnames, maleNames, femaleNames]);
  const uncut = [...read].filter((sign) => /\p{Script=Han}/u.test(sign) && !cut.includes(sign));
  expect(uncut, 'Their row in content/groups.ts has letters cut for them').toEqual([]);
});
