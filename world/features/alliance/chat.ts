import { Action, Channel, Code, type Draft, Response, type Sentence } from '../../../content/proto/messages.ts';
import { oneOf } from '../../chance.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { peopleOf } from '../../people.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { smallTalk } from '../../smallTalk.ts';
import { infoOf } from '../../somebody.ts';
import type { World } from '../../World.ts';
import { career } from '../home/career.ts';
import { vipLevel } from '../items/recharge.ts';

const { LOCAL, CROSS } = Channel.ID;
const OPEN = [LOCAL, CROSS] as const;
type Open = (typeof OPEN)[number];
const KEPT_LINES = 200;
const LONGEST_LINE = 60;
/** Who may speak: one of the two is enough. */
const NEEDED = { rank: 4, vip: 1 };
/** Somebody says something about once in a minute. */
const SECONDS_BETWEEN = 60;
/** What was said before anybody came to listen. */
const EARLIER_LINES = 80;

const gossip = (world: World, time: number): Draft<Sentence> => ({
  channelId: oneOf(OPEN),
  user: infoOf(oneOf(peopleOf({ world, server: world.players[0]?.server ?? '' }))),
  text: oneOf(smallTalk),
  time,
});

const lines = kept('chat', (world: World) => ({
  last: EARLIER_LINES,
  all: Array.from({ length: EARLIER_LINES }, (_, i) => ({
    ...gossip(world, Math.round(world.now) - (EARLIER_LINES - i) * SECONDS_BETWEEN),
    id: i + 1,
  })),
}));

/** The latest lines of a channel, or those before one of them. */
const history = (world: World, channelId: Open, count: number, before = Infinity) => ({
  channelId,
  sentences: lines(world)
    .all.filter((line) => line.channelId === channelId && line.id! < before)
    .slice(-count),
});

function say(world: World, sentence: Draft<Sentence>): void {
  const kept = lines(world);
  const line = { ...sentence, id: ++kept.last };
  kept.all = [...kept.all, line].slice(-KEPT_LINES);
  for (const player of world.players) player.tell(Response.SENTENCE, line);
}

export const chatFeature: Feature = {
  records: {
    channelData: ({ world }: Player) => ({ localHistory: history(world, LOCAL, 20), crossHistory: history(world, CROSS, 20) }),
  },
  requests: {
    [Action.SEND_SENTENCE]: (player, { channelId, text }) => {
      const channel = OPEN.find((id) => id === channelId) ?? refuse(Code.INVALID_ID);
      if (!text?.trim() || text.length > LONGEST_LINE) return refuse(Code.NAME_ILLEGAL);
      if (career(player).rank < NEEDED.rank && vipLevel(player) < NEEDED.vip) return refuse(Code.LEVEL_NO_ENOUGH);
      say(player.world, { channelId: channel, user: infoOf(player), text, time: Math.round(player.now) });
    },
    [Action.GET_CHANNEL_HISTORY]: (player, { channelId, sentenceId, count }) => {
      const channel = OPEN.find((id) => id === channelId) ?? refuse(Code.INVALID_ID);
      player.tell(Response.CHANNEL_HISTORY, history(player.world, channel, count || 20, sentenceId || Infinity));
    },
  },
  eachSecond: (world) => {
    const isListening = world.players.length > 0;
    if (isListening && Math.random() * SECONDS_BETWEEN < 1) say(world, gossip(world, Math.round(world.now)));
  },
};
