import { Action, Channel, Code, type Draft, Response, type Sentence } from '../../../content/proto/messages.ts';
import { isWithin } from '../../calendar.ts';
import { oneOf } from '../../chance.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { legible } from '../../legible.ts';
import { peopleOf } from '../../people/people.ts';
import type { Person, Place } from '../../people/Person.ts';
import { infoOf, nameOf, type Somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { career } from '../home/career.ts';
import { vipLevel } from '../items/recharge.ts';
import { type Alliance, allianceOf, seatOf } from './alliances.ts';
import { smallTalk } from './smallTalk.ts';

const { LOCAL, CROSS, UNION } = Channel.ID;
const KEPT_LINES = 100;
const LATEST_LINES = 20;
const LONGEST_LINE = 60;
/**
 * Seconds between two lines of one player. The usual client makes him wait longer; this stops programs that would flood the chat.
 */
const PAUSE = 3;
/** The rank and the VIP level from which players may speak; one of the two is enough. */
const NEEDED = { rank: 4, vip: 1 };
/** In each channel a simulated player says something about once in so many seconds. */
const SECONDS_BETWEEN = { [LOCAL]: 120, [CROSS]: 120, [UNION]: 400 };
/** So many lines are invented for an open channel in which nothing was said for a long time. */
const EARLIER_LINES = 40;

const shopTalk = [
  '今日的建设我已交差，诸位莫忘。',
  '副本开了喊我，我家门客闲得在数米。',
  '攒了一点贡献，换点什么好？',
  '再添把柴，咱们盟里就更旺了。#05#',
  '盟主英明！（先夸为敬）#12#',
  '谁把聚义堂的茶叶喝完了？',
];

/** A channel for one group of players, such as those of one server or of one alliance. */
interface Room {
  readonly channelId: Channel.ID;
  readonly name: string;
  readonly place: Place;
  readonly alliance?: Alliance;
}

const allianceRoom = (world: World, alliance: Alliance): Room => ({
  channelId: UNION,
  name: `${alliance.server} ${alliance.id}`,
  place: { world, server: alliance.server },
  alliance,
});

function roomsOf(player: Player): Room[] {
  const alliance = allianceOf(player);
  return [
    { channelId: LOCAL, name: player.server, place: player },
    { channelId: CROSS, name: '', place: player },
    ...(alliance ? [allianceRoom(player.world, alliance)] : []),
  ];
}

const roomOf = (player: Player, channel: Channel.ID | null): Room =>
  roomsOf(player).find(({ channelId }) => channelId === channel) ?? refuse(Code.INVALID_ID);

const maySpeak = (rank: number, vip: number): boolean => rank >= NEEDED.rank || vip >= NEEDED.vip;

const regulars = ({ place, alliance }: Room): Person[] =>
  peopleOf(place).filter(({ num, rank, vipLevel: vip }) => maySpeak(rank, vip) && (!alliance || seatOf(alliance, num)));

const chat = kept('chatRooms', () => ({ last: 0, rooms: {} as Record<string, Draft<Sentence>[]> }));

const spoken = kept('spoken', () => ({ at: 0 }));

const sentence = ({ channelId }: Room, speaker: Somebody, text: string, ago = 0): Draft<Sentence> => ({
  id: ++chat(speaker.world).last,
  channelId,
  user: infoOf(speaker),
  text,
  time: Math.round(speaker.world.now - ago),
});

/** The next line of a simulated player. Neighbouring lines of `smallTalk` answer one another, so they are said in this order. */
function nextRemark(room: Room, lines: readonly Draft<Sentence>[]): string {
  if (room.alliance) return oneOf(shopTalk);
  const last = lines.findLast(({ text }) => smallTalk.includes(text!));
  return last ? smallTalk[(smallTalk.indexOf(last.text!) + 1) % smallTalk.length]! : oneOf(smallTalk);
}

function earlierLines(room: Room): Draft<Sentence>[] {
  if (room.alliance) return [];
  const speakers = regulars(room);
  const lines: Draft<Sentence>[] = [];
  for (let left = EARLIER_LINES; left; left--) {
    lines.push(sentence(room, oneOf(speakers), nextRemark(room, lines), left * SECONDS_BETWEEN[room.channelId]));
  }
  return lines;
}

/** Sends a line to all players of a room who are online. */
function spread(room: Room, line: Draft<Sentence>): void {
  for (const player of room.place.world.players) {
    if (roomsOf(player).some(({ name }) => name === room.name)) player.tell(Response.SENTENCE, line);
  }
}

/** The lines of a room. If nothing was said for long, as when the world wasn't running, earlier lines are invented first. */
function linesIn(room: Room): Draft<Sentence>[] {
  const { world } = room.place;
  const lines = (chat(world).rooms[room.name] ??= []);
  const silence = world.now - (lines.at(-1)?.time ?? 0);
  const missed = silence > EARLIER_LINES * SECONDS_BETWEEN[room.channelId] ? earlierLines(room) : [];
  lines.push(...missed);
  for (const line of missed) spread(room, line);
  lines.splice(0, lines.length - KEPT_LINES);
  return lines;
}

/** The latest lines of a room, or those before one of them. */
const history = (room: Room, count = LATEST_LINES, before = Infinity) => ({
  channelId: room.channelId,
  sentences: linesIn(room)
    .filter((line) => line.id! < before)
    .slice(-count),
});

function say(room: Room, speaker: Somebody, text: string): void {
  const lines = linesIn(room);
  const line = sentence(room, speaker, text);
  lines.push(line);
  spread(room, line);
}

/** Lets a simulated player of this room say something, if there is one. */
function remark(room: Room, text: string): void {
  const speakers = regulars(room);
  if (speakers.length) say(room, oneOf(speakers), text);
}

/** Sends a new member the alliance's channel, and lets somebody greet him. */
export function openChannel(player: Player, alliance: Alliance): void {
  const room = allianceRoom(player.world, alliance);
  player.tell(Response.CHANNEL_DATA, { unionHistory: history(room) });
  remark(room, `欢迎${nameOf(player)}大人入盟！#01#`);
}

export function closeChannel(world: World, alliance: Alliance): void {
  delete chat(world).rooms[allianceRoom(world, alliance).name];
}

export const chatFeature: Feature = {
  records: {
    channelData: (player) => {
      const [localHistory, crossHistory, unionHistory] = roomsOf(player).map((room) => history(room));
      return { localHistory, crossHistory, unionHistory };
    },
  },
  requests: {
    [Action.SEND_SENTENCE]: (player, { channelId, text }) => {
      const room = roomOf(player, channelId);
      const line = legible(text ?? '');
      if (!line || line.length > LONGEST_LINE) return refuse(Code.NAME_ILLEGAL);
      if (!maySpeak(career(player).rank, vipLevel(player))) return refuse(Code.LEVEL_NO_ENOUGH);
      const { at } = spoken(player);
      if (isWithin({ from: at, until: at + PAUSE }, player.now)) refuse(Code.REACH_LIMIT);
      spoken(player).at = player.now;
      say(room, player, line);
    },
    [Action.GET_CHANNEL_HISTORY]: (player, { channelId, sentenceId, count }) =>
      player.tell(Response.CHANNEL_HISTORY, history(roomOf(player, channelId), count || LATEST_LINES, sentenceId || Infinity)),
  },
  eachSecond: (world) => {
    const rooms = new Map(world.players.flatMap(roomsOf).map((room) => [room.name, room]));
    for (const room of rooms.values()) {
      if (Math.random() * SECONDS_BETWEEN[room.channelId] < 1) remark(room, nextRemark(room, linesIn(room)));
    }
  },
};
