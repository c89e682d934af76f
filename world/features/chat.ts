import { Action, Channel, Code, type Draft, Response, type Sentence } from '../../content/proto/messages.ts';
import { kept } from '../facts.ts';
import type { Feature } from '../feature.ts';
import { people, personInfo } from '../people.ts';
import type { Player } from '../Player.ts';
import { refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { playerInfo } from './user.ts';

const { LOCAL, CROSS } = Channel.ID;
const OPEN = [LOCAL, CROSS] as const;
type Open = (typeof OPEN)[number];
const KEPT_LINES = 100;
const LONGEST_LINE = 60;

const lines = kept('chat', () => ({ last: 0, all: [] as Draft<Sentence>[] }));

/** The latest lines of a channel, or those before one of them. */
const history = (world: World, channelId: Open, count: number, before = Infinity) => ({
  channelId,
  sentences: lines(world)
    .all.filter((line) => line.channelId === channelId && line.id! < before)
    .slice(-count),
});

function say(world: World, channelId: Open, user: Draft<Sentence>['user'], text: string): void {
  const kept = lines(world);
  const line = { id: ++kept.last, user, channelId, text, time: Math.round(world.now) };
  kept.all = [...kept.all, line].slice(-KEPT_LINES);
  for (const player of world.players) player.tell(Response.SENTENCE, line);
}

/** Somebody says something about once in a minute. */
const SECONDS_BETWEEN = 60;
const smallTalk = [
  '各位大人早。',
  '今日政务又是鹦鹉案，我已经不信鹦鹉了。',
  '谁家红颜在寻访时对我笑了？先说清楚，我没动。',
  '联盟招人，管饭，饭量大的先报备。',
  '升官了！请各位喝茶，茶自备。',
  '征兵征到自己邻居，他现在见我绕着走。',
  '书院今日背书，康来背的是账本。',
  '有人去清平府吗？拼个车。',
  '昨夜被人踢馆，今早腰还疼。',
  '求一张银票，用感情还。',
  '衙门口那两只石狮子，好像胖了。',
  '我家门客说他能打十个，结果对面来了十一个。',
];
const oneOf = <T>(from: readonly T[]): T => from[Math.floor(Math.random() * from.length)]!;

export const chatFeature: Feature = {
  records: {
    channelData: ({ world }: Player) => ({ localHistory: history(world, LOCAL, 20), crossHistory: history(world, CROSS, 20) }),
  },
  requests: {
    [Action.SEND_SENTENCE]: (player, { channelId, text }) => {
      const channel = OPEN.find((id) => id === channelId) ?? refuse(Code.INVALID_ID);
      if (!text?.trim() || text.length > LONGEST_LINE) return refuse(Code.NAME_ILLEGAL);
      say(player.world, channel, playerInfo(player), text);
    },
    [Action.GET_CHANNEL_HISTORY]: (player, { channelId, sentenceId, count }) => {
      const channel = OPEN.find((id) => id === channelId) ?? refuse(Code.INVALID_ID);
      player.tell(Response.CHANNEL_HISTORY, history(player.world, channel, count || 20, sentenceId || Infinity));
    },
  },
  eachSecond: (world) => {
    if (Math.random() * SECONDS_BETWEEN >= 1) return;
    const server = world.players[0]?.server ?? '';
    say(world, oneOf(OPEN), personInfo(oneOf(people), server, world.now), oneOf(smallTalk));
  },
};
