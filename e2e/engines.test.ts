import sharp from 'sharp';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import type { Handler } from '../world/host/http.ts';
import { type Engine, engines } from './engines.ts';
import { playedWorld } from './game.ts';

/**
 * Lets each file fail once for each browser. Browsers differ in how long they remember a failure, but in none of them may the player
 * notice anything.
 */
const failOnce = (pages: Handler): Handler => {
  const failed = new Set<string>();
  return (request, response, next) => {
    const file = `${request.headers['user-agent']} ${request.url}`;
    // The main program never fails here, because only it can ask for other files again.
    if (failed.has(file) || !/\/content\/|\/assets\/(?!index-)/.test(file)) return pages(request, response, next);
    failed.add(file);
    response.writeHead(502).end();
  };
};
const world = playedWorld(failOnce);

/** The middle of the topmost button with this name, or `null` while it is missing, covered or in a dialog that still unfolds. */
const findButton = (name: string): [x: number, y: number] | null => {
  const button = Array.from(document.querySelectorAll('button')).findLast((el) => (el.ariaLabel || el.textContent) === name);
  if (!button || button.closest<HTMLElement>('[role=dialog]')?.style.transform) return null;
  const { x, y, width, height } = button.getBoundingClientRect();
  const stage = document.querySelector<HTMLElement>('.stage')!;
  // Within a zoomed element WebKit measures in the element's own pixels, not the window's.
  const scale = stage.getBoundingClientRect().width > innerWidth + 1 ? Number(stage.style.zoom) : 1;
  const spot: [number, number] = [(x + width / 2) * scale, (y + height / 2) * scale];
  return button.contains(document.elementFromPoint(...spot)) ? spot : null;
};

const patience = { timeout: 60_000, interval: 200 };
const tap = async (engine: Engine, name: string): Promise<unknown> =>
  engine.click(...(await vi.waitUntil(() => engine.run(findButton, name), patience)));

/** Texts that the browser draws wider than the kit has measured, in this page or in the frame that it holds. */
const findMismeasured = (): string[] =>
  Array.from((document.querySelector('iframe')?.contentDocument ?? document).querySelectorAll<HTMLElement>('.label:not(.clip)'))
    .filter((label) => label.offsetWidth && (label.firstElementChild as HTMLElement).offsetWidth > 1.02 * label.offsetWidth + 4)
    .map((label) => label.textContent);

/**
 * Covers the stage with a copy of one of the kit's nine-grids. Its picture is green, with red upper and left edges, so the middle of the
 * screen must be green.
 */
const layGrid = (): void => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 300, height: 300 });
  const paper = canvas.getContext('2d')!;
  paper.fillStyle = '#00ff00';
  paper.fillRect(0, 0, 300, 300);
  paper.fillStyle = '#ff0000';
  paper.fillRect(0, 0, 300, 114);
  paper.fillRect(0, 0, 114, 300);
  const grid = document.querySelector('div.box[style*="border-image"]')!.cloneNode() as HTMLElement;
  grid.className = 'box';
  const whole = { left: '0', top: '0', width: '1080px', height: '1920px', opacity: '', transform: '' };
  Object.assign(grid.style, whole, { borderImage: `url("${canvas.toDataURL()}") 114 fill / 114px` });
  document.querySelector('.stage')!.append(grid);
};

async function colourInTheMiddle(engine: Engine): Promise<number[]> {
  const { data, info } = await sharp(await engine.screenshot())
    .raw()
    .toBuffer({ resolveWithObject: true });
  const at = (Math.floor(info.height / 2) * info.width + Math.floor(info.width / 2)) * info.channels;
  return [...data.subarray(at, at + 3)];
}

/** Replaces the page by a portal's: the game in a frame that is hidden at first. */
const openHidden = (address: string): void => {
  const frame = Object.assign(document.createElement('iframe'), { src: address, width: 405, height: 720 });
  frame.style.display = 'none';
  document.body.replaceChildren(frame);
};
const isReady = (): boolean =>
  !!document.querySelector('iframe')!.contentDocument!.querySelector('button[aria-label="进入丹墀"]');
/** Shows the frame. Returns whether any text shows in it. */
const show = (): boolean => {
  const frame = document.querySelector('iframe')!;
  frame.style.display = '';
  return Array.from(frame.contentDocument!.querySelectorAll<HTMLElement>('.label')).some((label) => label.offsetWidth);
};

describe.for(Object.entries(engines))('%s', ([name, open]) => {
  test('lets a newcomer in though each file fails once, takes taps, measures texts in their own fonts, and draws nine-grids whole', async ({
    skip,
  }) => {
    const engine = await (open ?? skip(`${name} is not installed`))();
    onTestFinished(() => engine.close().then(() => {}));
    await engine.goto(world.address());
    await tap(engine, '进入丹墀');
    await vi.waitUntil(async () => {
      await engine.click(200, 240);
      return engine.run(findButton, '创建角色');
    }, patience);
    await tap(engine, '创建角色');
    await vi.waitUntil(() => engine.run(() => !document.querySelector('input')), patience);
    await world.tool('learn');
    await engine.goto(world.address());
    await tap(engine, '进入丹墀');
    await vi.waitUntil(() => engine.run(findButton, '关闭'), patience);
    await vi.waitFor(async () => expect(await engine.run(findMismeasured)).toEqual([]), { ...patience, timeout: 20_000 });

    await engine.run(layGrid);
    await vi.waitFor(async () => expect(await colourInTheMiddle(engine)).toEqual([0, 255, 0]), { ...patience, timeout: 20_000 });
  });
});

/** Only Firefox can't measure letters in a hidden frame. */
test('Firefox measures texts as they are in a frame that a portal shows only when the game is ready', async ({ skip }) => {
  const engine = await (engines.Firefox ?? skip('Firefox is not installed'))();
  onTestFinished(() => engine.close().then(() => {}));
  await engine.goto(`${world.address()}/libs/msgtool.js`);
  await engine.run(openHidden, world.address());
  await vi.waitUntil(() => engine.run(isReady), patience);
  await vi.waitUntil(() => engine.run(show), patience);
  await vi.waitFor(async () => expect(await engine.run(findMismeasured)).toEqual([]), { ...patience, timeout: 20_000 });
});
