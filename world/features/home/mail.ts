import { stacks } from '../../../content/config/items/all.ts';
import { careerLevels } from '../../../content/config/level.ts';
import { Action, Code, Response } from '../../../content/proto/messages.ts';
import { oneOf } from '../../chance.ts';
import { DAY } from '../../calendar.ts';
import { dayOf, kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { career } from './career.ts';
import { heroes } from '../heroes/heroes.ts';
import { receive, type Stack } from '../items/purse.ts';
import { wives } from '../household/wives.ts';
import { congratulations, fromTheHouse, greetings, type Letter, welcome } from './letters.ts';

interface Mail {
  readonly title: string;
  readonly text: string;
  /** Seconds since 1970. */
  readonly time: number;
  readonly items: readonly Stack[];
  read: boolean;
  taken: boolean;
}

const written = ({ now }: Player, { title, text, gift = {}, robe }: Letter, items: readonly Stack[] = []): Mail => ({
  title,
  text,
  time: Math.round(now),
  items: [...stacks(gift), ...(robe ? [{ id: robe, count: 1 }] : []), ...items],
  read: false,
  taken: false,
});

/** A player's mails, the oldest first. A mail's id is its place in this list, counted from 1. */
const mails = kept('mails', (player: Player) => ({ all: welcome.map((letter) => written(player, letter)) }));

function find(player: Player, id: number | null): Mail {
  return mails(player).all[(id ?? 0) - 1] ?? refuse(Code.INVALID_ID);
}

const header = ({ title, time, items, read, taken }: Mail, index: number) => ({
  id: index + 1,
  title,
  time,
  read,
  hasAttachment: items.length > 0,
  receivedAttachment: taken,
});

/** Sends a letter to a player. `items` are added to the gift that the letter itself contains. */
export function send(player: Player, letter: Letter, items?: readonly Stack[]): void {
  const { all } = mails(player);
  const mail = written(player, letter, items);
  all.push(mail);
  player.tell(Response.MAIL, header(mail, all.length - 1));
}

/** The rank for which the player was last congratulated, and the heroes and wives who have already written to him. */
const post = kept('post', () => ({ rank: 1, senders: [] as number[] }));

function congratulate(player: Player): void {
  const sent = post(player);
  while (sent.rank < career(player).rank) {
    sent.rank++;
    send(player, { title: `恭贺升任${careerLevels[sent.rank]!.title}`, ...congratulations[sent.rank]! });
  }
}

/** Lets a hero or wife write to the player. Each does so only once, and only one on a day. */
function bringNote(player: Player): void {
  const { senders } = post(player);
  const house = [...Object.keys(heroes(player)), ...Object.keys(wives(player))].map(Number);
  const writers = house.filter((id) => fromTheHouse[id] && !senders.includes(id));
  if (!writers.length) return;
  const writer = oneOf(writers);
  senders.push(writer);
  send(player, fromTheHouse[writer]!);
}

const moonDay = new Intl.DateTimeFormat('en-u-ca-chinese', { month: 'numeric', day: 'numeric', timeZone: 'UTC' });

export const mailFeature: Feature = {
  records: { mails: (player) => mails(player).all.map(header).reverse() },
  eachDay: (player) => {
    bringNote(player);
    const greeting = greetings[moonDay.format(dayOf(player.now) * DAY * 1000)];
    if (greeting) send(player, greeting);
  },
  eachSecond: ({ players }) => players.forEach(congratulate),
  requests: {
    [Action.GET_MAIL_CONTENT]: (player, { id }) => {
      const mail = find(player, id);
      mail.read = true;
      player.tell(Response.MAIL_CONTENT, { id, text: mail.text, attachments: mail.items });
    },
    [Action.GET_ATTACHMENT]: (player, { id }) => {
      const mail = find(player, id);
      if (!mail.items.length) refuse(Code.REWARDS_EMPTY);
      if (mail.taken) refuse(Code.ALREADY_GOTTEN);
      mail.taken = true;
      receive(player, ...mail.items);
    },
  },
};
