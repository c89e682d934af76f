/*
 * Turns a table of chat codes into small animated pictures. An entry is either a tuple, naming a
 * figure, its eyes, its mouth, a movement and any extras, or a plain word that names an object.
 * Both kinds are drawn by functions of the moment within the cycle, and the code goes into the
 * file name as it stands, so '01' becomes emoticons_01.png.
 */
import { emoticon, things, type Face, type Thing } from '../../kit/emoticon.ts';
import { folders } from '../../kit/folder.ts';
import { animation } from '../../kit/workshop.ts';

/** The chat offers these codes; 21 and 25 never were. */
const faces: Readonly<Record<string, Face | Thing>> = {
  '01': ['official', 'open', 'smile', 'nod'],
  '02': ['elder', 'happy', 'laugh', 'hop'],
  '03': ['scholar', 'happy', 'grin', 'sway'],
  '04': ['maid', 'tight', 'laugh', 'shake', 'tears'],
  '05': ['official', 'wink', 'smirk', 'sway'],
  '06': ['scholar', 'hearts', 'smile', 'swell'],
  '07': ['lady', 'shut', 'kiss', 'nod', 'love'],
  '08': ['maid', 'shut', 'smile', 'sway', 'blush'],
  '09': ['scholar', 'wink', 'tongue', 'sway'],
  '10': ['official', 'open', 'smirk', 'nod', 'glasses'],
  '11': ['lady', 'aside', 'flat', 'still'],
  '12': ['official', 'flat', 'flat', 'still', 'sweat'],
  '13': ['scholar', 'open', 'wavy', 'shake', 'sweat'],
  '14': ['maid', 'sad', 'frown', 'nod'],
  '15': ['lady', 'shut', 'frown', 'nod', 'tears'],
  '16': ['elder', 'tight', 'laugh', 'shake', 'streams'],
  '17': ['official', 'angry', 'frown', 'shake', 'anger'],
  '18': ['elder', 'angry', 'teeth', 'shake', 'steam'],
  '19': ['scholar', 'big', 'oh', 'hop', 'shock'],
  '20': ['official', 'dizzy', 'wavy', 'sway'],
  '22': ['elder', 'shut', 'oh', 'swell', 'sleep'],
  '23': ['official', 'aside', 'flat', 'still', 'question'],
  '24': ['official', 'coins', 'grin', 'hop'],
  '26': ['official', 'happy', 'smile', 'nod'],
  '27': ['official', 'angry', 'flat', 'nod'],
  '28': ['maid', 'happy', 'laugh', 'nod', 'hands'],
  '29': ['official', 'shut', 'smile', 'nod', 'salute'],
  '30': ['scholar', 'happy', 'laugh', 'still', 'spittle', 'blush'],
  '31': ['scholar', 'flat', 'flat', 'still', 'beads'],
  '32': ['lady', 'tight', 'teeth', 'shake'],
  '33': ['maid', 'big', 'smile', 'swell', 'blush'],
  '34': ['elder', 'open', 'none', 'still'],
  '35': ['official', 'sad', 'wavy', 'shake', 'sweat'],
  '36': ['lady', 'hearts', 'laugh', 'hop', 'love'],
  '37': ['official', 'aside', 'smirk', 'sway'],
  '38': 'heart',
  '39': 'broken',
  '40': 'flower',
  '41': 'thumb',
  '42': 'fist',
  '43': 'tea',
  '44': 'envelope',
  '45': ['maid', 'big', 'frown', 'nod', 'blush', 'tears'],
};

/**
 * Both the length of the animation and the divisor that turns a frame number into a fraction of
 * the cycle: frame 2 of 8 gives 0.25.
 */
const frames = 8;

/**
 * The typeof test separates the two kinds: a string looks up its function in things, a tuple goes
 * to emoticon. density is set after the spread, so it wins over a value from animation.
 */
export const emoticons = folders({
  'def/assets/emoticons': Object.fromEntries(
    Object.entries(faces).map(([code, face]) => [
      `emoticons_${code}.png`,
      {
        ...animation(64, 60, frames, (frame) =>
          typeof face === 'string' ? things[face](frame / frames) : emoticon(face, frame / frames),
        ),
        density: 2,
      },
    ]),
  ),
});
