import { onTestFinished, vi } from 'vitest';
import { type Action, Code, type Draft, type Game, Response as Push } from '../../content/proto/messages.ts';
import type { AppContainer } from '../../src/app/AppContainer.ts';
import type { PageEntry } from '../../src/app/pages.ts';
import { startUp } from '../../src/app/startUp.ts';
import { leadOn, type StoryRequest } from '../../src/app/story.ts';
import { features } from '../../src/features.ts';
import { loadCodec } from '../../src/net/codec.ts';
import { MSGSocket } from '../../src/net/MSGSocket.ts';
import { NetProxy } from '../../src/net/NetProxy.ts';
import { Line, line, schema } from './Line.ts';

/** What has opened and closed, in order: "ServerUI", "-ServerUI". */
export const pages: string[] = [];
/** The last body with which each page was opened. */
export const bodies: Record<string, { readonly fun?: () => void; readonly leave?: () => void }> = {};
/** Ends the story that was opened last. */
export const endStory = (): void => leadOn(bodies['StoryUI'] as StoryRequest);

function noteOpening({ view }: PageEntry, body: (typeof bodies)[string]): void {
  pages.push(view);
  bodies[view] = body;
}

/** Takes the place of `AppContainer`: it shows nothing, and only notes which pages open and close. */
const container = {
  enter: noteOpening,
  openAbove: noteOpening,
  close: ({ view }: PageEntry) => pages.push(`-${view}`),
  discard: ({ view }: PageEntry) => pages.push(`-${view}`),
  clearAllPage: () => pages.push('clear'),
  renew: () => {},
  followRecord: () => {},
  enterLoadingPro: () => {},
  closeLoadingPro: () => {},
  toast: {
    normalShow: ({ text }: { text: string }) => pages.push(text),
    specialShow: ({ text }: { text: readonly string[] }) => pages.push(...text),
  },
};

/** What the account service answers, by the end of the path. */
export const answers: Record<string, object> = {};
/** The calls that the account service has got. */
export const asked: { readonly path: string; readonly form: Record<string, string> }[] = [];

export const server = (id: string, more: object = {}) => ({
  id,
  name: `${id}府`,
  host: `${id}.example`,
  port: 443,
  ws_port: 80,
  state: 'good',
  msg: '',
  ...more,
});

function answer(url: string, { body }: RequestInit = {}): Response {
  const [path = '', query] = url.split('?');
  const form = new URLSearchParams((body as string | undefined) ?? query);
  asked.push({ path, form: Object.fromEntries(form) });
  const key = Object.keys(answers).find((end) => path.endsWith(end));
  return Response.json(key ? answers[key] : { code: 0 });
}

/** Starts the client for one test, without screens. The test plays the account service and the game server. */
export const open = (): Promise<void> => openIn(container as unknown as AppContainer);

export async function openIn(screens: AppContainer): Promise<void> {
  onTestFinished(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    vi.unstubAllEnvs();
  });
  for (const list of [pages, asked]) list.length = 0;
  Line.opened = [];
  for (const level of ['info', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  vi.stubGlobal('WebSocket', Line);
  vi.stubGlobal('fetch', (url: string, init?: RequestInit) => Promise.resolve(answer(url, init)));
  for (const path of Object.keys(answers)) delete answers[path];
  Object.assign(answers, {
    '/v1/user': { code: 0, token: 'secret', id: '7', server_lists: [{ id: 'court', servers: [server('court1')] }] },
  });
  window.qvPlatformID = 'pellam';
  vi.stubGlobal('PellamSdk', {
    config: () => {},
    checkLogin: (tell: (player: object) => void) => tell({ token: 'player' }),
  });
  await loadCodec(schema);
  MSGSocket.getInstance().invaluteSocket();
  MSGSocket.getInstance().open();
  startUp(screens, features);
}

/** Lets the code go on that waits for answers which are there. */
export const settle = () => vi.advanceTimersByTimeAsync(0);

export const player: Draft<Game> = {
  home: { user: { id: 'court1:2000000001', num: '2000000001', name: '李四', sex: 1 }, career: { currentLevel: { level: 3 } } },
};
export const sendGame = (game = player) => line().push(Push.GAME, 'Game', game);
export const sendStatus = (action: Action, code: Code = Code.SUCCESS) => line().push(Push.STATUS, 'Status', { action, code });

/** From now on the client gets answers at once and pushes `ms` later: all pushes, or only those with this number. */
export function pushLate(id?: Push, ms = 20): void {
  const { receiveMsg } = NetProxy.prototype;
  const isLate = (frame: number): boolean => (id ? frame === id : frame !== Push.STATUS);
  vi.spyOn(NetProxy.prototype, 'receiveMsg').mockImplementation(function (this: NetProxy, frame) {
    setTimeout(() => receiveMsg.call(this, frame), isLate(frame.id) ? ms : 0);
  });
}
