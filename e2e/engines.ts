import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readdirSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { type AddressInfo, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { vi } from 'vitest';
import { WebSocket } from 'ws';
import { findProgram } from '../scripts/findBrowser.ts';

/** What the journeys need of a browser other than Chromium. Its window has about a phone's size. */
export interface Engine {
  goto(url: string): Promise<unknown>;
  /** Runs a function in the page. It can't use anything from outside itself but its argument. */
  run<Result, Argument = undefined>(code: (argument: Argument) => Result, argument?: Argument): Promise<Awaited<Result>>;
  click(x: number, y: number): Promise<unknown>;
  type(text: string): Promise<unknown>;
  screenshot(): Promise<Buffer>;
  close(): Promise<unknown>;
}

/** Clicks and typing as lists of actions, which have the same form in both protocols. */
const inputs = (perform: (actions: object[]) => Promise<unknown>): Pick<Engine, 'click' | 'type'> => ({
  click(x, y) {
    const move = { type: 'pointerMove', x: Math.round(x), y: Math.round(y) };
    const press = ['pointerDown', 'pointerUp'].map((type) => ({ type, button: 0 }));
    return perform([{ type: 'pointer', id: 'mouse', actions: [move, ...press] }]);
  },
  type(text) {
    const actions = Array.from(text).flatMap((value) => ['keyDown', 'keyUp'].map((type) => ({ type, value })));
    return perform([{ type: 'key', id: 'keys', actions }]);
  },
});

const starting = { timeout: 120_000, interval: 200 };

/** Drives an ordinary Firefox by WebDriver BiDi. Playwright could only drive a Firefox that was built for it. */
async function openFirefox(program: string): Promise<Engine> {
  const [port, profile] = [await freePort(), await mkdtemp(join(tmpdir(), 'firefox-'))];
  const words = ['--headless', '--no-remote', '--profile', profile, '--remote-debugging-port', String(port)];
  const browser = spawn(program, words, { stdio: 'ignore' });
  const socket = await vi.waitFor(async () => {
    const tried = new WebSocket(`ws://127.0.0.1:${port}/session`);
    await once(tried, 'open');
    return tried;
  }, starting);
  let asked = 0;
  const call = <Value>(method: string, params: object): Promise<Value> =>
    new Promise((resolve, reject) => {
      const id = ++asked;
      socket.on('message', function hear(data: Buffer) {
        const answer = JSON.parse(String(data)) as { id: number; result?: Value; message?: string };
        if (answer.id !== id) return;
        socket.off('message', hear);
        if (answer.result) resolve(answer.result);
        else reject(new Error(`Firefox refused ${method}: ${answer.message}`));
      });
      socket.send(JSON.stringify({ id, method, params }));
    });
  await call('session.new', { capabilities: {} });
  const { context } = await call<{ context: string }>('browsingContext.create', { type: 'tab' });
  await call('browsingContext.setViewport', { context, viewport: { width: 405, height: 720 } });
  return {
    goto: (url) => call('browsingContext.navigate', { context, url, wait: 'complete' }),
    async run(code, argument) {
      const expression = `(async () => JSON.stringify((await (${String(code)})(${JSON.stringify(argument)})) ?? null))()`;
      const told = await call<{ result?: { value: string } }>('script.evaluate', {
        expression,
        target: { context },
        awaitPromise: true,
      });
      if (!told.result) throw new Error(`Firefox threw: ${JSON.stringify(told)}`);
      return JSON.parse(told.result.value) as never;
    },
    ...inputs((actions) => call('input.performActions', { context, actions })),
    screenshot: async () =>
      Buffer.from((await call<{ data: string }>('browsingContext.captureScreenshot', { context })).data, 'base64'),
    async close() {
      socket.terminate();
      browser.kill();
      await once(browser, 'exit');
      await rm(profile, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return port;
}

/** Drives WebKitGTK by the WebDriver protocol, on a virtual screen, since it can't run without one. */
async function openWebKit(binary: string): Promise<Engine> {
  const port = await freePort();
  const words = ['-a', '-s', '-screen 0 1200x2000x24', 'WebKitWebDriver', `--port=${port}`];
  const driver = spawn('xvfb-run', words, { stdio: 'ignore', detached: true });
  const end = (): unknown => process.kill(-driver.pid!);
  let session = '';
  async function call<Value>(path: string, body?: object, method = body ? 'POST' : 'GET'): Promise<Value> {
    const response = await fetch(`http://127.0.0.1:${port}${session}${path}`, { method, body: JSON.stringify(body) });
    const { value } = (await response.json()) as { value: Value };
    if (!response.ok) throw new Error(`WebKit refused ${path}: ${JSON.stringify(value)}`);
    return value;
  }
  try {
    await vi.waitFor(() => call('/status'), starting);
    const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': { binary, args: ['--automation'] } } };
    session = `/session/${(await call<{ sessionId: string }>('/session', { capabilities })).sessionId}`;
    await call('/window/rect', { width: 480, height: 880 });
  } catch (cause) {
    end();
    throw cause;
  }
  return {
    goto: (url) => call('/url', { url }),
    run: (code, argument) =>
      call('/execute/sync', { script: `return (${String(code)})(...arguments)`, args: [argument ?? null] }),
    ...inputs((actions) => call('/actions', { actions })),
    screenshot: async () => Buffer.from(await call<string>('/screenshot'), 'base64'),
    close: () => call('', undefined, 'DELETE').finally(end),
  };
}

const miniBrowser = (existsSync('/usr/lib') ? readdirSync('/usr/lib') : [])
  .flatMap((folder) => ['4.1', '4.0'].map((version) => `/usr/lib/${folder}/webkit2gtk-${version}/MiniBrowser`))
  .find(existsSync);
const firefoxProgram = findProgram('firefox-esr', 'firefox');

/** The functions that open each browser; `undefined` for one that isn't installed. */
export const engines = {
  Firefox: firefoxProgram ? () => openFirefox(firefoxProgram) : undefined,
  WebKit: miniBrowser && findProgram('WebKitWebDriver') && findProgram('xvfb-run') ? () => openWebKit(miniBrowser) : undefined,
};
