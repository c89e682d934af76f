import type { Fields } from '../account/ApiRequest.ts';

/** Decodes a text. If it has a percent sign that encodes nothing, it isn't encoded and stays as it is. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const eachText = (fields: Fields, read: (text: string) => string): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value === undefined ? value : read(String(value))]));

/** Decodes percent-encoded values, as a channel's SDK wants them. */
export const decoded = (fields: Fields): Fields => eachText(fields, decode);

/** Decodes the page's query as a form, where `+` is a blank: the login must have the same values as the address. */
export const asForm = (query: Fields): Fields => eachText(query, (text) => decode(text.replaceAll('+', ' ')));

/**
 * The login's fields from the page's address. As anybody can write an address, it can't set the device, the game or the channel.
 */
export function loginOfPage(query: Fields): Fields {
  const { device_id: _device, game_id: _game, platform_id: _platform, ...player } = query;
  return asForm(player);
}
