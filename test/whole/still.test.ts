import { expect, test } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { type Box, HSlider, isTweened, Panel, stage, TextInput } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { played } from '../played.ts';
import { later } from '../screen.ts';
import { nameOf, spots } from './finger.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { isOpen, open, openable, startAnew } from './pages.ts';

/** `SEED=x TAPS=40 npx vitest run test/whole/still` tries other and more taps on each page. */
const { SEED = 'still', TAPS = '8' } = process.env;

/** Whether a node is moving by itself. Its place doesn't count then. */
const moves = (node: Box): boolean => isTweened(node) || node.el.matches('.rising');
const shown = (node: Box): readonly Box[] => (node.visible && !moves(node) ? [node, ...node.children.flatMap(shown)] : []);

/** All texts, settings and scroll positions on the screen, with their places. Numbers are replaced, because they may grow meanwhile. */
function read(): readonly string[] {
  stage.update();
  return shown(stage).flatMap((node) => {
    const { x, y } = node.stageArea;
    const text = node.children.length ? '' : node.el.textContent.replace(/\d+/g, '#');
    const set = node instanceof HSlider ? node.value : node instanceof TextInput ? node.text : '';
    const scroll = node instanceof Panel && node.scroll ? `scrolled by ${Math.round(node.scroll)}` : '';
    return text || set || scroll ? [`${text}${set}${scroll} at ${Math.round(x)},${Math.round(y)}`] : [];
  });
}

async function hearNews(): Promise<void> {
  sendNotification(GameCommand.RECORD_MOVED);
  await later(1000);
}

test('a page stays as the player has left it when news comes that does not concern it', { timeout: 3_600_000 }, async () => {
  const chance = new Chance(SEED);
  const game = await played(enrich);
  game.happen(leadAlliance);
  game.wait(2 * 86_400);
  const moved: string[] = [];
  for (const key of openable) {
    await startAnew();
    await open(key);
    await hearNews();
    const trail: string[] = [];
    for (let taps = 0; taps < Number(TAPS) && isOpen(key); taps++) {
      // Buttons that leave the page aren't tapped, nor is the switch of accounts, which would end the game.
      const { node, at } = chance.pick(
        spots().filter((spot) => !/关闭|退出|返回|回府|取消|否|跳过|切换|解散/.test(nameOf(spot.node))),
      );
      trail.push(nameOf(node).slice(0, 8) || node.constructor.name);
      if (node instanceof HSlider) node.value = node.min + Math.round(chance.next() * (node.max - node.min));
      else for (const kind of ['press', 'release', 'tap'] as const) node.touch(kind, at);
      await later(2500);
      for (const panel of shown(stage))
        if (panel instanceof Panel && chance.next() < 0.3) panel.scroll = chance.next() * panel.maxScroll;
      await later(3000);
      const earlier = read();
      await later(1000);
      const before = read();
      await hearNews();
      const after = read();
      // Something that also changed in the second before the news changes by itself, and is no fault.
      const isRestless = (one: string): boolean => earlier.includes(one) !== before.includes(one);
      const [gone, come] = [before.filter((one) => !after.includes(one)), after.filter((one) => !before.includes(one))].map(
        (all) => all.filter((one) => !isRestless(one)),
      );
      if (gone!.length || come!.length)
        moved.push(
          `${key} after ${trail.slice(-5).join(', ')}: "${gone!.slice(0, 4).join(' | ')}" became "${come!.slice(0, 4).join(' | ')}"`,
        );
    }
  }
  expect(moved.join('\n')).toBe('');
});
