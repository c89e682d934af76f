import type { Locator, Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { desktop, open, phone } from './browser.ts';
import type { Spot } from '../scripts/findWay.ts';
import { fingersOn } from './fingers.ts';

const chapter = (name: string, device = phone): Promise<Page> => open(`gallery.html#${name}`, device);

declare const kit: typeof import('../src/kit/index.ts');

/** Finds nodes that the browser draws at another place than the kit says, and texts that are wider than the kit has measured. */
const findAstray = async (): Promise<unknown[]> => {
  await document.fonts.ready;
  const scale = kit.stageScale();
  const frame = kit.stage.el.getBoundingClientRect();
  return Array.from(kit.stage.el.querySelectorAll('.box'), (el) => {
    const node = kit.nodeOf(el)!;
    if (!node.isShown) return undefined;
    const [real, { x, y, width, height }] = [el.getBoundingClientRect(), node.stageArea];
    const shown = [real.x - frame.x, real.y - frame.y, real.width, real.height].map((length) => length / scale);
    const isAway = [x, y, width, height].some((length, i) => Math.abs(length - shown[i]!) > 2);
    const ink = el.matches('.label:not(.clip)') ? el.firstElementChild!.getBoundingClientRect().width / scale : 0;
    return isAway || ink > 1.01 * width + 2 ? { text: el.textContent, told: [x, y, width, height], shown, ink } : undefined;
  }).filter(Boolean);
};

test('everything lies where the kit says, and texts are as wide as they were measured', async () => {
  for (const device of [phone, desktop]) {
    const page = await chapter('places', device);
    for (const name of ['places', 'texts', 'controls', 'lists', 'dialogs']) {
      await page.getByRole('button', { name }).click();
      expect(await page.evaluate(findAstray)).toEqual([]);
    }
  }
});

test('a browser that darkens websites, or gives them colours of its own, leaves the stage as it is', async () => {
  const page = await chapter('texts', { ...phone, colorScheme: 'dark' });
  await page.getByRole('button', { name: 'texts' }).waitFor();
  const shades = async (): Promise<number[]> => {
    const { channels } = await sharp(await page.screenshot()).stats();
    return channels.map(({ mean }) => Math.round(mean / 10));
  };
  const before = await shades();
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setAutoDarkModeOverride', { enabled: true });
  expect(await shades()).toEqual(before);
  await device.send('Emulation.setAutoDarkModeOverride', { enabled: false });
  await page.emulateMedia({ forcedColors: 'active' });
  expect(await shades()).toEqual(before);
});

test('letters that a phone enlarges come out as designed', async () => {
  const page = await chapter('texts');
  await page.getByRole('button', { name: 'texts' }).waitFor();
  const size = (): Promise<number> => page.evaluate(() => parseFloat(getComputedStyle(kit.stage.el).fontSize));
  expect(await size()).toBe(32);
  // This browser has no setting that enlarges only letters. Instead the line that the kit measures is made higher.
  await page.addStyleTag({ content: '.yardstick { line-height: 1.25 !important }' });
  await expect.poll(size).toBeCloseTo(32 / 1.25);
});

test('a finger taps buttons, also at their edge, but not the disabled ones', async () => {
  const page = await chapter('controls');
  const button = page.getByRole('button', { name: 'normal' });
  await button.tap();
  await button.tap({ position: { x: 2, y: 15 } });
  await page.getByText('disabled', { exact: true }).tap({ force: true });
  await page.getByText('2', { exact: true }).waitFor();
});

test('each of two thumbs is heard, on one button and beside a resting one', async () => {
  const page = await chapter('controls');
  const { x, y, width, height } = (await page.getByRole('button', { name: 'normal' }).boundingBox())!;
  const [left, right] = [0.25, 0.75].map((share) => ({ x: x + width * share, y: y + height / 2 })) as [Spot, Spot];
  const [fingers, elsewhere] = [await fingersOn(page), { x: 300, y: 800 }];
  await fingers.press(left);
  await fingers.press(right);
  await fingers.lift(left);
  await fingers.press(left);
  await fingers.lift(right);
  await fingers.lift(left);
  await page.getByText('3', { exact: true }).waitFor();
  await fingers.press(elsewhere);
  await fingers.press(left);
  await fingers.lift(left);
  await page.getByText('4', { exact: true }).waitFor();
});

test('a small control takes the taps beside it, but none of a neighbour and none through a mask; nor do keys reach under one', async () => {
  const page = await chapter('controls');
  await page.getByRole('button', { name: 'normal' }).waitFor();
  const heard = await page.evaluateHandle(() => {
    const names: string[] = [];
    const ground = kit.stage.add(kit.Box, { left: 0, right: 0, top: 0, bottom: 0 });
    ground.onTap(({ target }) => names.push(target.ariaLabel || 'ground'));
    ground.add(kit.Button, { x: 500, y: 500, width: 40, height: 40, ariaLabel: 'small' });
    ground.add(kit.Button, { x: 550, y: 400, width: 300, height: 300, ariaLabel: 'large' });
    return names;
  });
  async function tapAt(x: number, y: number): Promise<void> {
    const [scale, left, top] = await page.evaluate(() => [kit.stageScale(), kit.stage.x, kit.stage.y] as const);
    await page.mouse.click((left + x) * scale, (top + y) * scale);
  }
  // These spots are far enough from one another that no tap counts as the second one of a double tap.
  for (const [x, y] of [
    [520, 470],
    [560, 520],
    [440, 520],
  ] as const)
    await tapAt(x, y);
  await page.keyboard.press('Tab');
  // A key that is held down repeats itself, but counts as one press.
  for (let i = 0; i < 3; i++) await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  expect(await heard.jsonValue()).toEqual(['small', 'large', 'ground', expect.stringMatching(/small|large/)]);

  await page.evaluate(() => new kit.Dialog().popup(kit.stage, false));
  await tapAt(470, 520);
  for (const key of ['Enter', 'Shift+Tab', 'Enter', 'Tab', 'Space']) await page.keyboard.press(key);
  expect(await heard.jsonValue()).toHaveLength(4);

  // A page on which one taps anywhere to go on has no control for the tab key, so the enter key must do.
  await heard.evaluate((names) => {
    const page = kit.stage.add(kit.Box, { left: 0, right: 0, top: 0, bottom: 0 });
    page.onTap(() => names.push('anywhere'));
  });
  await page.keyboard.press('Enter');
  expect((await heard.jsonValue()).slice(4)).toEqual(['anywhere']);
});

test('taps reach what the veils let them reach', async () => {
  const page = await chapter('dialogs');
  const cases = [
    ['a plain box', 'the button below', 'the button on the veil'],
    ['onTap', '', 'the button on the veil'],
    ['mouseThrough', 'the button below', 'the button on the veil'],
    ['locked', '', ''],
    ['mouseEnabled', 'the button below', 'the button below'],
  ];
  for (const [name, below, on] of cases) {
    const row = page.locator(`[data-name^="${name}"]`);
    const heard = row.locator('[data-name=heard]');
    // Positions in stage pixels from the row's left edge: the covered half of the lower button, and the button on the veil.
    for (const [x, expected] of [
      [150, below],
      [320, on],
    ] as const) {
      const { x: left, y: top, width } = (await row.boundingBox())!;
      const scale = width / 940;
      await page.touchscreen.tap(left + x * scale, top + 55 * scale);
      expect([name, x, await heard.textContent()]).toEqual([name, x, expected]);
    }
  }
});

test('a far row is reached by scrolling, bought, and still in view when the list shows again', async () => {
  const page = await chapter('lists');
  const row = page.getByText('锦囊 40', { exact: true });
  await page.getByRole('button', { name: '购买' }).nth(2).hover();
  while (!(await row.isVisible())) await page.mouse.wheel(0, 300);
  await row.scrollIntoViewIfNeeded();
  const buy = page.getByRole('button', { name: '购买' });
  // A mouse click, because a touch would only stop the list, which is still moving.
  await page.locator('.box', { has: row }).filter({ has: buy }).last().getByRole('button').click();
  await page.getByText('Bought 40').waitFor();
  const before = await row.boundingBox();
  await page.getByRole('button', { name: 'texts' }).tap();
  await row.waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'lists' }).tap();
  expect(await row.boundingBox()).toEqual(before);
});

test('the tab key walks through a long list from row to row and back, and finds its row again after the list was scrolled away', async () => {
  const page = await chapter('lists', desktop);
  const inFocus = (): Promise<number> =>
    page.evaluate(async () => {
      // The list builds further rows in the frame after it has scrolled, which no finger outruns.
      await new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));
      return Number(/锦囊 (\d+)/.exec(kit.nodeOf(document.activeElement)?.parent?.el.textContent ?? '')?.[1]);
    });
  const walk = async (key: string, steps: number): Promise<number[]> => {
    const met: number[] = [];
    for (let i = 0; i < steps; i++) {
      await page.keyboard.press(key);
      met.push(await inFocus());
    }
    return met;
  };
  const first = page.getByRole('button', { name: '购买' }).first();
  await first.focus();
  expect(await walk('Tab', 25)).toEqual(Array.from({ length: 25 }, (_, i) => i + 1));
  expect(await walk('Shift+Tab', 20)).toEqual(Array.from({ length: 20 }, (_, i) => 24 - i));
  await first.hover();
  await page.mouse.wheel(0, 20_000);
  await page
    .getByText(/^锦囊 [1-9]\d\d$/)
    .first()
    .waitFor();
  expect(await inFocus()).toBe(5);
  await page.keyboard.press('Enter');
  await page.getByText('Bought 5', { exact: true }).waitFor();
});

test('a list stands where it says after any absence, whether it was left in flight or scrolled meanwhile', async () => {
  const page = await chapter('lists');
  await page.getByText('锦囊 0', { exact: true }).waitFor();
  const astray = await page.evaluate(async () => {
    const frames = (): Promise<unknown> => new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));
    const list = kit.nodeOf(document.querySelector('.scroll .scroll')) as import('../src/kit/index.ts').List;
    const [rows, box, row] = [list.array, list.parent!, list.parent!.parent!];
    const ways = {
      hidden: [() => (list.visible = false), () => (list.visible = true)],
      'hidden with its page': [() => (box.visible = false), () => (box.visible = true)],
      'taken off with its page': [() => box.removeSelf(), () => row.add(box)],
      emptied: [() => (list.array = []), () => (list.array = rows)],
    } as const;
    const found: string[] = [];
    for (const [way, [leave, comeBack]] of Object.entries(ways))
      for (const [state, rest] of Object.entries({ 'at rest': frames, 'in flight': async () => {} }))
        for (const to of [undefined, 0, 5]) {
          // Scrolls as a finger does: the browser reports it only in its next frame.
          list.el.scrollTop = 9000;
          await rest();
          leave();
          await frames();
          if (to !== undefined) list.scrollTo(to);
          const place = list.scroll;
          comeBack();
          await frames();
          if (Math.abs(list.scroll - place) > 2 || Math.abs(list.el.scrollTop - place) > 2)
            found.push(`${way} ${state}, to ${to}: ${place} became ${list.scroll}, and shows ${list.el.scrollTop}`);
          list.scroll = 0;
          await frames();
        }
    return found;
  });
  expect(astray).toEqual([]);
});

test('a touch that stops a flying list presses nothing, the next one does', async () => {
  const page = await chapter('lists');
  const fingers = await fingersOn(page);
  const { x, y, width, height } = (await page.getByRole('button', { name: '购买' }).nth(2).boundingBox())!;
  const spot = { x: x + width / 2, y: y + height / 2 };
  // Notes whether the list was still moving when the finger came down. On a busy machine it may have stopped before; then it is tried again.
  const watched = await page.evaluateHandle(() => {
    const [list, state] = [document.querySelector('.scroll .scroll')!, { isMoving: false, wasStopped: false }];
    let place = list.scrollTop;
    (function look() {
      state.isMoving = list.scrollTop !== place;
      place = list.scrollTop;
      requestAnimationFrame(look);
    })();
    addEventListener('pointerdown', () => (state.wasStopped = state.isMoving), true);
    return state;
  });
  const heard = page.getByText(/^(Tap a row|Bought|Selected)/);
  let before: string | null;
  do {
    await page.getByRole('button', { name: 'scrollTo(1000)' }).click();
    before = await heard.textContent();
    await fingers.flick(spot);
    await page.evaluate(() => new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go))));
    await fingers.press(spot);
    await fingers.lift(spot);
  } while (!(await watched.evaluate(({ wasStopped }) => wasStopped)));
  await page.waitForFunction(({ isMoving }) => !isMoving, watched);
  expect(await heard.textContent()).toBe(before);
  await expect
    .poll(async () => {
      await fingers.press(spot);
      await fingers.lift(spot);
      return heard.textContent();
    })
    .toMatch(/^Bought/);
});

test('a mouse drags the list, and the drag buys nothing', async () => {
  const page = await chapter('lists', desktop);
  const button = page.getByRole('button', { name: '购买' }).nth(3);
  const before = (await button.boundingBox())!;
  await page.mouse.move(before.x + 20, before.y + 10);
  await page.mouse.down();
  await page.mouse.move(before.x + 20, before.y - 90, { steps: 5 });
  expect((await button.boundingBox())!.y).toBeCloseTo(before.y - 100, -1);
  await page.mouse.up();
  await page.getByText('Tap a row').waitFor();
});

test('a keyboard that takes its room from the window hides no field, and the stage fits again when it has gone', async () => {
  const page = await chapter('controls');
  const sizes = { whole: phone.viewport!, writing: { width: 390, height: 400 }, turned: { width: 844, height: 170 } };
  const isInSight = (field: Locator): Promise<boolean> =>
    field.evaluate((el) => {
      const { top, bottom } = el.getBoundingClientRect();
      return top >= 0 && bottom <= innerHeight;
    });
  const stageHeight = (): Promise<number> => page.evaluate(() => Math.round(kit.stage.el.getBoundingClientRect().height));
  const [lower, upper] = [page.getByPlaceholder('several lines'), page.getByPlaceholder('digits only')];
  await lower.waitFor();
  const before = await stageHeight();
  await lower.tap();
  await page.setViewportSize(sizes.writing);
  await expect.poll(() => isInSight(lower)).toBe(true);
  await upper.tap();
  await expect.poll(() => isInSight(upper)).toBe(true);
  expect(await stageHeight()).toBe(before);

  // The phone is turned while the keyboard is open, and then the keyboard is closed by the phone's own key: the field keeps the focus.
  await page.setViewportSize(sizes.turned);
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(stageHeight).toBe(390);
  await page.setViewportSize(sizes.whole);
  await expect.poll(stageHeight).toBe(before);
});

test('a field takes what its rules allow, and dialogs lie over one another', async () => {
  const page = await chapter('controls');
  const [name, digits] = [page.getByPlaceholder('请输入姓名'), page.getByPlaceholder('digits only')];
  await name.pressSequentially('一二三四五六七八九');
  await digits.pressSequentially('a1b2３４');
  expect([await name.inputValue(), await digits.inputValue()]).toEqual(['一二三四五六七', '1234']);

  const dialog = (name: string) => page.getByRole('dialog', { name });
  const tap = async (name: string, within: Page | Locator = page): Promise<void> => {
    await within.getByRole('button', { name }).tap();
    // The game ignores the second of two quick taps on one spot.
    await page.waitForTimeout(400);
  };
  await tap('dialogs');
  await tap('popup()');
  await tap('Open another', dialog('Notice 1'));
  await tap('Close', dialog('Notice 2'));
  await dialog('Notice 2').waitFor({ state: 'hidden' });
  await tap('Close', dialog('Notice 1'));
  await tap('popup()');
  await dialog('Notice 1').waitFor();
});
