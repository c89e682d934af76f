import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { heroArrivals } from '../content/config/hero.ts';
import { Guide } from '../content/proto/messages.ts';
import { findWay, type Spot } from '../scripts/findWay.ts';
import { phone } from './browser.ts';
import { button, findMiddles, playedWorld, tap } from './game.ts';

const world = playedWorld();

interface Light {
  readonly middle: Spot;
  /** The names of all controls that a finger could hit within the light. */
  readonly met: string;
}

/** Returns what the tutorial's hand points at. If it points at nothing, for example while somebody speaks, this taps at `way`. */
function findLight(way: Spot | undefined): Light | undefined {
  const light = document.querySelector('[data-name=finger]')?.parentElement;
  const shares = Array.from({ length: 20 }, (_, i) => (i + 0.5) / 20);
  const { x = 0, y = 0, width = 0, height = 0 } = light?.getBoundingClientRect() ?? {};
  const at = (right: number, down: number): Spot => ({ x: x + right * width, y: y + down * height });
  const spots = shares.flatMap((right) => shares.map((down) => at(right, down)));
  const hit = [...new Set(spots.map((spot) => document.elementFromPoint(spot.x, spot.y)?.closest('button, .taps')))];
  if (light?.checkVisibility() && !hit.every((el) => el && light.parentElement!.contains(el))) {
    // A control within another one counts as the outer one.
    const met = hit.filter((el) => !hit.some((other) => other !== el && other?.contains(el ?? null)));
    const nameOf = (el: Element): string => el.ariaLabel || el.textContent || el.querySelector('[aria-label]')!.ariaLabel!;
    return { middle: at(0.5, 0.5), met: met.map((el) => (el ? nameOf(el) : 'nobody')).join() };
  }
  // The tap is made right here in the page: if the hand came between the check and the tap, it would be tapped unseen.
  for (const type of way ? ['pointerdown', 'pointerup'] : []) {
    const finger = { bubbles: true, isPrimary: true, pointerType: 'touch', clientX: way!.x, clientY: way!.y };
    document.elementFromPoint(way!.x, way!.y)?.dispatchEvent(new PointerEvent(type, finger));
  }
  return undefined;
}

/** Follows the tutorial until the lesson is learnt. Returns the names of all controls that were in the light, in order. */
async function learn(page: Page, lesson: Guide.Type): Promise<string> {
  const lit: string[] = [];
  while (!((await world.tool('lessons')) as Guide.Type[]).includes(lesson)) {
    const [goOut] = await button(page, '出府').evaluateAll(findMiddles);
    const light = await page.evaluate(findLight, (await page.evaluate(findWay)) ?? goOut);
    // For a moment after a story the page takes no taps at all.
    if (light?.met === 'nobody') continue;
    if (light && light.met !== lit.at(-1)) lit.push(light.met);
    if (light) await page.mouse.click(light.middle.x, light.middle.y);
    await page.waitForTimeout(400);
  }
  return lit.join(' ');
}

const { HANDLE_ASSET, UPGRADE_HERO, STAGE, GIRL, CHILDREN, MATCHMAKER, JAIL, VISIT, YAMEN } = Guide.Type;

test.each([
  [390, 844],
  [375, 600],
])('at %i x %i each lesson can be followed to its end, and nothing else lies in its light', async (width, height) => {
  const page = await world.enroll({ ...phone, viewport: { width, height } });
  const follow = async (lesson: Guide.Type): Promise<string> => {
    await world.tool('learn', { but: lesson });
    await page.reload();
    await tap(page, '进入丹墀');
    return learn(page, lesson);
  };
  expect(await follow(HANDLE_ASSET)).toBe('管家 经营');
  expect(await follow(UPGRADE_HERO)).toBe('门客 康来 升级');
  expect(await follow(STAGE)).toBe('出府 关卡 出战 府邸 1.养精蓄锐');
  await world.tool('child');
  expect(await follow(GIRL)).toBe('红颜');
  expect(await follow(CHILDREN)).toBe('子嗣');
  await world.tool('child', { degree: 3 });
  expect(await follow(MATCHMAKER)).toBe('媒婆 提亲 招亲 提亲');

  await world.tool('rank', { rank: 5 });
  await world.tool('march', { chapter: 3 });
  expect(await follow(JAIL)).toBe('牢房');
  expect(await follow(VISIT)).toBe('寻访');
  for (const id of heroArrivals.mainLine) await world.tool('hero', { id });
  await world.tool('hero', { id: heroArrivals.ranks[18]!, level: 400 });
  expect(await follow(YAMEN)).toBe('衙门 出使门客 准奏');
  await page.context().close();
});
