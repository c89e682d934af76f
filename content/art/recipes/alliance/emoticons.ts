import { emoticon, things, type Face, type Thing } from '../../kit/emoticon.ts';
import { folders } from '../../kit/folder.ts';
import { animation } from '../../kit/workshop.ts';

/** The chat offers these codes; 21 and 25 never were. */
const faces: Readonly<Record<string, Face | Thing>> = {
  '01': ['open', 'smile', 'nod'],
  '02': ['happy', 'laugh', 'hop'],
  '03': ['happy', 'grin', 'sway'],
  '04': ['tight', 'laugh', 'shake', 'tears'],
  '05': ['wink', 'smirk', 'sway'],
  '06': ['hearts', 'smile', 'swell'],
  '07': ['shut', 'kiss', 'nod', 'love'],
  '08': ['shut', 'smile', 'sway', 'blush'],
  '09': ['wink', 'tongue', 'sway'],
  '10': ['open', 'smirk', 'nod', 'glasses'],
  '11': ['aside', 'flat', 'still'],
  '12': ['flat', 'flat', 'still', 'sweat'],
  '13': ['open', 'wavy', 'shake', 'sweat'],
  '14': ['sad', 'frown', 'nod'],
  '15': ['shut', 'frown', 'nod', 'tears'],
  '16': ['tight', 'laugh', 'shake', 'streams'],
  '17': ['angry', 'frown', 'shake', 'anger'],
  '18': ['angry', 'teeth', 'shake', 'steam'],
  '19': ['big', 'oh', 'hop', 'shock'],
  '20': ['dizzy', 'wavy', 'sway'],
  '22': ['shut', 'oh', 'swell', 'sleep'],
  '23': ['aside', 'flat', 'still', 'question'],
  '24': ['coins', 'grin', 'hop'],
  '26': ['happy', 'smile', 'nod', 'hat'],
  '27': ['angry', 'flat', 'nod', 'hat'],
  '28': ['happy', 'laugh', 'nod', 'hands'],
  '29': ['shut', 'smile', 'nod', 'salute'],
  '30': ['happy', 'laugh', 'still', 'spittle', 'blush'],
  '31': ['flat', 'flat', 'still', 'beads'],
  '32': ['tight', 'teeth', 'shake'],
  '33': ['big', 'smile', 'swell', 'blush'],
  '34': ['open', 'none', 'still'],
  '35': ['sad', 'wavy', 'shake', 'sweat'],
  '36': ['hearts', 'laugh', 'hop', 'love'],
  '37': ['aside', 'smirk', 'sway', 'hat'],
  '38': 'heart',
  '39': 'broken',
  '40': 'flower',
  '41': 'thumb',
  '42': 'fist',
  '43': 'tea',
  '44': 'envelope',
  '45': ['big', 'frown', 'nod', 'blush', 'tears'],
};

const frames = 8;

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
