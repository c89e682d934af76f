import type { Score } from './score.ts';

/**
 * The music of each place. Each piece develops a short motif of its own. Nearly all notes are of the five-note scale, which needs
 * no other harmony than one low note in each bar.
 */
export const music: Readonly<Record<string, Score>> = {
  /** The server page: dawn over the palace steps, with a melody that climbs in wide leaps. */
  fengmian: {
    tonic: 58,
    tempo: 74,
    sway: 0.1,
    beatsInBar: 4,
    figure: ['zither', '0 3 5 6 8 6 5 3'],
    beats: { drum: 'X..... x. ........', gong: `X${'.'.repeat(143)}` },
    held: true,
    waits: '1',
    phrases: [
      { by: ['zither', 'zither'], tune: "5,__ 6,__ 1__ 2__ 3__ 5__ 6__ 1'__ 2'-", ground: '5,' },
      { by: ['fiddle', 'flute'], tune: "1. 5_ 5- | 6. 3_ 3 0 | 2. 6_ 1'. ~6_ | 5-- 0", ground: '1 6, 2 5,' },
      { by: ['fiddle', 'flute'], tune: "1. 5_ 5- | 1'. 6_ 3' 0 | 2'_ ~1'_ 6 5_ ~3_ 2 | 1-- 0", ground: '1 6, 5, 1' },
      { by: ['flute', 'fiddle'], tune: "0_ 5_ 1'_ 2'_ 2'- | 0_ 5_ 1'_ 3'_ 2'- | 0_ 3_ 6_ 1'_ 6 5 | 2-- 0", ground: '5, 2 6, 5,' },
      { by: ['fiddle', 'fiddle'], tune: '1. 5_ 5- | 6. 3_ 3 0 | 2 5 6,. 1_ | ~1-- 0', ground: '1 6, 5, 1', loud: 0.85 },
    ],
  },
  /** The mansion: an afternoon in the inner court. The melody leaps up a sixth and sinks back. */
  fuzhai: {
    tonic: 53,
    tempo: 66,
    sway: 0.12,
    beatsInBar: 4,
    figure: ['zither', '0 . 3 5 6 . 5 3 | 0 . 3 5 . 6 5 .'],
    held: true,
    waits: '1 6,',
    phrases: [
      { by: ['pipe', 'fiddle'], tune: '5, 3- 2_ ~3_ | 1-- 0 | 6, 5- 3_ ~5_ | 2-- 0', ground: '1 6, 1 5,' },
      { by: ['pipe', 'fiddle'], tune: "5, 3- 5_ ~6_ | 1'- 6 0 | 2. 3_ 2_ ~1_ 6, | 1-- 0", ground: '1 6, 5, 1' },
      { by: ['zither', 'lute'], tune: "0_ 6 1'_ 6_ 5_ 3 | 5-- 0 | 0_ 5 6_ 5_ 3_ 1 | 2-- 0", ground: '6, 1 1 5,' },
      { by: ['zither', 'pipe'], tune: "0_ 6 1'_ 2'_ 1'_ 6 | 3'- 2'_ ~1'_ 6 | 5 0_ 3_ 2_ ~3_ 6, | 5,-- 0", ground: '6, 1 1 5,' },
      { by: ['pipe', 'pipe'], tune: '5, 3- 2_ ~3_ | 6,-- 0 | 2 5,- 6,_ ~2_ | 1-- 0', ground: '1 6, 5, 1', loud: 0.8 },
    ],
  },
  /** The world map: on the road. The melody starts between the beats. */
  shijie: {
    tonic: 60,
    tempo: 96,
    sway: 0.05,
    beatsInBar: 4,
    figure: ['pipa', '0 . 5 3 6 . 5 3 | 0 . 5 3 . 6 . 5'],
    beats: { drum: 'X...x... X..x.xx. X...x... X...x.x.', block: '....x... ..x...x.' },
    waits: '1 5,',
    phrases: [
      { by: ['flute', 'fiddle'], tune: "5_ 1' 1'_ 2'_ ~1'_ 6 | 5-- 0 | 3_ 6 6_ 1'_ ~6_ 5 | 2-- 0", ground: '1 1 6, 5,' },
      { by: ['flute', 'fiddle'], tune: "5_ 1' 1'_ 2'_ ~1'_ 6 | 3'- 2'_ ~1'_ 6 | 5_ 6 5_ 3_ ~2_ 3 | 1-- 0", ground: '1 6, 5, 1' },
      { by: ['fiddle', 'flute'], tune: "0 3_ ~5_ 6 1' | 6-. 5_ ~3_ | 0 2_ ~3_ 5 6 | 3-- 0", ground: '6, 2 5, 1' },
      { by: ['fiddle', 'flute'], tune: "0 3_ ~5_ 6 1' | 2'-. 1'_ ~6_ | 5_ 6 3_ 2 6, | 5,-- 0", ground: '6, 2 1 5,' },
      {
        by: ['zither', 'zither'],
        tune: "1'_ 5_ 0_ 1'_ 2' 5 | 3'_ 1'_ 0_ 2'_ 1' 0 | 6_ 3_ 0_ 6_ 1' 3 | 5_ 2_ 0_ 3_ 5 0",
        ground: '1 1 6, 5,',
      },
      {
        by: ['flute', 'flute'],
        tune: "5_ 1' 1'_ 2'_ ~1'_ 6 | 3'- 2'_ ~1'_ 6 | 5_ 6 5_ 3_ ~2_ 3 | 1-- 0",
        ground: '1 6, 5, 1',
        loud: 0.9,
      },
    ],
  },
  /** The dungeon: drums beyond the hill, coming nearer. */
  fuben: {
    tonic: 58,
    tempo: 112,
    sway: 0.04,
    beatsInBar: 4,
    figure: ['lute', '0 0 . 0 3 0 . 3'],
    beats: { drum: 'X..xX.x. X..xX.xx', stageGong: `${'.'.repeat(14)}x.${'.'.repeat(16)}` },
    held: true,
    waits: '6, 6,',
    phrases: [
      {
        by: ['fiddle', 'fiddle'],
        tune: '6,_ 6,_ 0_ 3_ ~3- | 2_ ~3_ 2_ ~1_ 6, 0 | 5,_ 5,_ 0_ 2_ ~2- | 1_ ~2_ 1_ ~6,_ 5, 0',
        ground: '6, 6, 5, 5,',
      },
      { by: ['fiddle', 'fiddle'], tune: "6,_ 6,_ 0_ 3_ ~3 5 | 1'- 6_ ~3_ 5 | 3_ 0_ 2_ 0_ 1 5, | 6,-- 0", ground: '6, 1 5, 6,' },
      {
        by: ['pipa', 'pipa'],
        tune: "6__ 6__ 6_ 5_ 6_ 3' 0 | 5__ 5__ 5_ 3_ 5_ 2' 0 | 3__ 3__ 3_ 2_ 3_ 1' 6 | 5_ 3_ 5_ 6_ 3 0",
        ground: '6, 5, 1 6,',
      },
      { by: ['flute', 'fiddle'], tune: "6- 3'- | 2'-. 1'_ ~6_ | 5- 2'- | 1'_ ~6_ 5_ ~3_ 6 0", ground: '6, 2 5, 6,' },
      {
        by: ['fiddle', 'flute'],
        tune: '6,_ 6,_ 0_ 3_ ~3- | 5 0_ 6_ ~6_ 3_ 2 | 1_ 0_ 2_ 0_ 5, 1 | 6,-- 0',
        ground: '6, 2 5, 6,',
        loud: 0.9,
      },
    ],
  },
  /** The campaign: an army on the march, in good spirits. */
  guanqia: {
    tonic: 58,
    tempo: 116,
    sway: 0.03,
    beatsInBar: 4,
    figure: ['pipa', '0 5 3 5 0 5 3 5'],
    beats: { drum: 'X.x.X.xx X.x.X.X.', stageGong: `${'.'.repeat(15)}x${'.'.repeat(16)}` },
    waits: '1 1',
    phrases: [
      {
        by: ['flute', 'flute'],
        tune: "1'_. 1'__ 5 0 5_. 6__ | 1' 5 3 0 | 2'_. 2'__ 6 0 6_. 1'__ | 2' 6 5 0",
        ground: '1 1 2 5,',
      },
      { by: ['flute', 'flute'], tune: "3'_. 2'__ 1' 0 2'_. 1'__ | 6 1' 5 3 | 2_. 3__ 5_ 6 5_ 2 | 1-- 0", ground: '1 6, 5, 1' },
      {
        by: ['fiddle', 'pipa'],
        tune: "3 ~6- 5 | 3-- 0 | 2 ~5- 3 | 2-- 0 | 1 1'- 6_ ~5_ | 3-- 0 | 2. 3_ 6 5_ ~2_ | 5-- 0",
        ground: '6, 1 5, 2 1 6, 2 5,',
      },
      {
        by: ['flute', 'fiddle'],
        tune: "1'_. 1'__ 5 0 5_. 6__ | 1' 5 3' 0 | 2'_. 1'__ 6 5_ 6_ 2' | 1'-- 0",
        ground: '1 1 5, 1',
        loud: 0.9,
      },
    ],
  },
  /** The palace: bells and reeds, with much space between the notes. */
  huanggong: {
    tonic: 58,
    tempo: 64,
    sway: 0.12,
    beatsInBar: 4,
    figure: ['zither', '0 . . . 5 . 3 .'],
    beats: { gong: `X${'.'.repeat(143)}`, drum: `X${'.'.repeat(15)}` },
    held: true,
    waits: '1 5,',
    phrases: [
      { by: ['bell', 'bell'], tune: "1 5- 2' | 6-- 0 | 5 2- 6 | 5-- 0", ground: '1 6, 2 5,' },
      {
        by: ['pipe', 'fiddle'],
        tune: "0 5 1' ~2' | 6-. 5_ ~3_ | 0 5 1' ~2' | 3'- 2' 0 | 6 ~5 2. ~3_ | 1-- 0",
        ground: '1 6, 1 6, 5, 1',
      },
      {
        by: ['zither', 'zither'],
        tune: "1_ 5_ 2'_ 5_ 1'- | 6,_ 3_ 1'_ 3_ 6 0 | 2_ 6_ 2'_ 6_ 5- | 5,-- 0",
        ground: '1 6, 2 5,',
        loud: 0.85,
      },
      { by: ['bell', 'bell'], tune: "1 5- 2' | 1'-- 0", ground: '1 1' },
    ],
  },
  /** The prison: drops of water, and a distant, broken melody. */
  laofang: {
    tonic: 60,
    tempo: 56,
    sway: 0.25,
    beatsInBar: 4,
    figure: ['lute', '0 . . . 3 . 5 .'],
    beats: { block: '.....x.. ..x..... ........ .......x' },
    waits: '6,',
    phrases: [
      { by: ['lute', 'lute'], tune: '6,-- 3, | 0 5, 6, 0', ground: '6, 6,', loud: 0.6 },
      { by: ['fiddle', 'pipe'], tune: '3, 1- 7,_ ~1_ | 6,-- 0 | 5, 3- 2_ ~3_ | 2-- 0', ground: '6, 6, 1 5,', loud: 0.75 },
      { by: ['fiddle', 'pipe'], tune: '0 5, 3. ~2_ | 1-- 0 | 0 3, 2. ~1_ | 6,-- 0', ground: '1 6, 5, 6,', loud: 0.7 },
      { by: ['lute', 'lute'], tune: '0 6, 3- | 0 2 6,-', ground: '6, 6,', loud: 0.6 },
    ],
  },
  /** The school: one lute and one flute, in a free tempo. */
  shuyuan: {
    tonic: 60,
    tempo: 60,
    sway: 0.25,
    beatsInBar: 4,
    figure: ['lute', '0 . 3 . 5 . . 3 | 0 . 3 5 . . 3 .'],
    waits: '2',
    phrases: [
      { by: ['lute', 'lute'], tune: '2, 2- 0_ 6,_ | 5,_ ~6,_ 2- 0 | 2, 5- ~3_ 2_ | 6,-- 0', ground: '2 2 5, 6,' },
      { by: ['pipe', 'pipe'], tune: '2. 6_ 5- | 0 3_ ~5_ 2- | 1. 5_ 3- | 0 1_ ~3_ 6, 0', ground: '2 5, 1 6,' },
      { by: ['pipe', 'pipe'], tune: "2. 6_ 1'- | 0 6_ ~1'_ 2' 0 | 6. ~5_ 3_ ~5_ 1 | 2-- 0", ground: '2 6, 5, 2' },
      { by: ['lute', 'lute'], tune: "0 2' 6 5 | 2-- 0", ground: '5, 2', loud: 0.8 },
    ],
  },
  /** Visits: a cheerful walk through town. */
  xunfang: {
    tonic: 60,
    tempo: 108,
    sway: 0.04,
    beatsInBar: 4,
    figure: ['zither', '0 . 5 3 0 . 6 5 | 0 . 5 . 3 . 5 .'],
    beats: { block: 'x..x..x. x...x...', drum: `x${'.'.repeat(15)}` },
    waits: '1 5,',
    phrases: [
      {
        by: ['pipa', 'zither'],
        tune: "3_ 3_ 0_ 5_ 0_ 6_ 5 | 1'_ 0_ 6_ 0_ 5 0 | 2_ 2_ 0_ 3_ 0_ 5_ 3 | 6,_ 0_ 1_ 0_ 2 0",
        ground: '1 1 2 5,',
      },
      {
        by: ['pipa', 'zither'],
        tune: "3_ 3_ 0_ 5_ 0_ 6_ 5 | 1'_ 0_ 2'_ 0_ 3' 0 | 2'_ 1'_ 0_ 6_ 0_ 5_ 2 | 1 5, 1 0",
        ground: '1 6, 5, 1',
      },
      {
        by: ['flute', 'fiddle'],
        tune: "6-. 1'_ ~6_ | 3-- 0 | 5-. 6_ ~5_ | 2-- 0 | 3_ 5 7_ 6- | 1'_ 5 3_ 2- | 6,. 1_ 3_ ~2_ 6, | 5,-- 0",
        ground: '6, 1 5, 2 6, 1 2 5,',
      },
      {
        by: ['pipa', 'flute'],
        tune: "3_ 3_ 0_ 5_ 0_ 6_ 5 | 1'_ 0_ 2'_ 0_ 3' 0 | 2'_ 1'_ 0_ 6_ 0_ 5_ 2 | 1 5, 1 0",
        ground: '1 6, 5, 1',
        loud: 0.9,
      },
    ],
  },
  /** The debate: two instruments interrupt each other, in shorter and shorter phrases. */
  yamen_fight: {
    tonic: 58,
    tempo: 138,
    sway: 0.03,
    beatsInBar: 4,
    figure: ['lute', '0 . 0 3 0 . 3 0'],
    beats: { block: 'Xxx.xxx.', drum: 'X..x..X. X..xX.X.', stageGong: 'X.......x...x...', cymbals: '..x...x. ..x.x.xx' },
    waits: '6, 6,',
    phrases: [
      { by: ['pipa', 'fiddle'], tune: "6_ 6_ 6_ 0_ 3' 0 | 2'_ 1'_ 0_ 6_ 5 0", ground: '6, 5,' },
      { by: ['fiddle', 'pipa'], tune: '3_ 3_ 3_ 0_ 6, 0 | 1_ ~2_ 0_ 1_ 6, 0', ground: '6, 6,' },
      { by: ['pipa', 'fiddle'], tune: "5_ 5_ 5_ 0_ 2' 0 | 1'_ 6_ 0_ 5_ 3 0", ground: '5, 1' },
      { by: ['fiddle', 'pipa'], tune: '2_ 2_ 2_ 0_ 5, 0 | 6,_ ~1_ 0_ 2_ 3 0', ground: '5, 6,' },
      { by: ['pipa', 'pipa'], tune: "6_ 3'_ 0_ 2'_ 1' 0", ground: '6,' },
      { by: ['fiddle', 'fiddle'], tune: '3_ 6_ 0_ 5_ 3 0', ground: '6,' },
      { by: ['pipa', 'pipa'], tune: "5_ 2'_ 0_ 1'_ 6 0", ground: '5,' },
      { by: ['fiddle', 'fiddle'], tune: '2_ 5_ 0_ 3_ 2 0', ground: '5,' },
      {
        by: ['pipa', 'pipa'],
        tune: "6_ 5_ 3_ 5_ 6_ 5_ 6_ 1'_ | 2'_ 1'_ 6_ 1'_ 2'_ 1'_ 2'_ 3'_ | 5' 0 3' 0 | 6-- 0",
        ground: '6, 2 5, 6,',
      },
      { by: ['fiddle', 'fiddle'], tune: '6,. 3_ 2 0_ 1_ | 5, 0 1 0 | 6,-- 0', ground: '6, 5, 6,' },
    ],
  },
  /** The yamen (the magistrate's court): solemn, with two-note calls that are answered. */
  yamen_home: {
    tonic: 58,
    tempo: 84,
    sway: 0.08,
    beatsInBar: 4,
    figure: ['pipa', '0 . 3 5 . 3 . 5'],
    beats: { drum: 'X.....x. X...x.x.' },
    held: true,
    waits: '1 5,',
    phrases: [
      { by: ['fiddle', 'flute'], tune: "1' 5- 0 | 6 2- 0 | 3_ 5 6_ 1'_ ~6_ 5 | 2-- 0", ground: '1 2 6, 5,' },
      { by: ['fiddle', 'flute'], tune: "1' 5- 0 | 2' 6- 0 | 3'_ ~2'_ 1' 6_ ~5_ 2 | 1-- 0", ground: '1 2 5, 1' },
      { by: ['zither', 'pipa'], tune: "5_ 1_ 0_ 5_ 6 1 | 5_ 2_ 0_ 3_ 2 0 | 6_ 2_ 0_ 6_ 1' 3 | 5-- 0", ground: '1 5, 2 5,' },
      { by: ['flute', 'fiddle'], tune: "0 1'- ~2' | 6-- 0 | 0 2- ~3 | 5-- 0", ground: '6, 2 6, 5,' },
      { by: ['fiddle', 'fiddle'], tune: "1' 5- 0 | 2' 6- 0 | 3'_ ~2'_ 1' 6_ ~5_ 2 | 1-- 0", ground: '1 2 5, 1', loud: 0.9 },
    ],
  },
  /** Trade: a ship under full sail, in a rolling triple time. */
  trade: {
    tonic: 60,
    tempo: 96,
    sway: 0.05,
    beatsInBar: 3,
    figure: ['zither', '0 3 5 6 5 3'],
    beats: { drum: 'X..x.. X..x.x', block: '.....x ..x...' },
    waits: '1 5, 1 5,',
    phrases: [
      {
        by: ['flute', 'fiddle'],
        tune: "5 1'_ 2' ~1'_ | 6. 5. | 3 6_ 1' ~6_ | 5- 0 | 5 1'_ 2' ~3'_ | 2'. 6. | 5 6_ 3 ~2_ | 1- 0",
        ground: '1 1 6, 5, 1 2 5, 1',
      },
      {
        by: ['fiddle', 'flute'],
        tune: "0_ 6_ ~1'_ 6. | 0_ 5_ ~6_ 3. | 0_ 2_ ~3_ 5 6_ | 2- 0 | 0_ 6_ ~1'_ 3'. | 0_ 2'_ ~1'_ 6. | 0_ 5_ ~6_ 3 2_ | 5,- 0",
        ground: '6, 1 5, 2 6, 2 1 5,',
      },
      { by: ['pipa', 'zither'], tune: "1'_ 1'_ 5_ 1'_ 5_ 3_ | 6. 3. | 2'_ 2'_ 6_ 2'_ 6_ 5_ | 2'- 0", ground: '1 6, 2 5,' },
      {
        by: ['flute', 'flute'],
        tune: "5 1'_ 2' ~1'_ | 6. 5. | 3 6_ 1' ~6_ | 5- 0 | 5 1'_ 2' ~3'_ | 2'. 6. | 5 6_ 3 ~2_ | 1- 0",
        ground: '1 1 6, 5, 1 2 5, 1',
        loud: 0.9,
      },
    ],
  },
};
