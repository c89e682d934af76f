import type { Fields } from '../account/ApiRequest.ts';

/** A percent sign that encodes nothing stands for itself. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const eachText = (fields: Fields, read: (text: string) => string): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value === undefined ? value : read(String(value))]));

/** Percent-encoded values, as a channel's SDK wants them. */
export const decoded = (fields: Fields): Fields => eachText(fields, decode);

/** The page's query is a form already: the service is to read in the login what it would read there. */
export const asForm = (query: Fields): Fields => eachText(query, (text) => decode(text.replaceAll('+', ' ')));

/** Anybody can write a page's address: it may name the player, but not the device, the game or the channel. */
export function loginOfPage(query: Fields): Fields {
  const { device_id: _device, game_id: _game, platform_id: _platform, ...player } = query;
  return asForm(player);
}
