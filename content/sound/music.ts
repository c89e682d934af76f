import type { Score } from './score.ts';

/**
 * The music of each place: a melody, its answer, a turn away from both, and a quiet way home. All in the old five notes, which
 * need no other harmony than a ground.
 */
export const music: Readonly<Record<string, Score>> = {
  /** The title: dawn over the palace steps. */
  fengmian: {
    tonic: 58,
    tempo: 74,
    beatsInBar: 4,
    figure: ['zither', '0 3 5 6 8 6 5 3'],
    beats: { drum: 'X..... x. ........', gong: `X${'.'.repeat(71)}` },
    held: true,
    phrases: [
      { by: 'zither', tune: "5,__ 6,__ 1__ 2__ 3__ 5__ 6__ 1'__ 2'-", ground: '1' },
      { by: 'fiddle', tune: '5,. 6,_ 1 2 | 3- 5_ ~3_ 2 | 1 ~2_ 3_ 6,- | 5,---', ground: '1 1 6, 5,' },
      { by: 'fiddle', tune: '5,. 6,_ 1 2 | 3- 5_ 6_ 5 | 3_ ~5_ 2_ ~3_ 1 6,_ ~1_ | 2---', ground: '1 6, 2 5,' },
      { by: 'flute', tune: "5. 6_ 1' 6 | 5_ ~6_ 5_ 3_ 5- | 6. 1'_ 2' ~1'_ 6_ | 5---", ground: '1 5, 6, 5,' },
      { by: 'fiddle', tune: '5,. 6,_ 1 2 | 3- 5_ ~3_ 2 | 1_ ~2_ 3_ 5_ 2_ ~3_ 2_ 6,_ | 1---', ground: '1 6, 2 1', loud: 0.85 },
    ],
  },
  /** The mansion: an afternoon in the inner court. */
  fuzhai: {
    tonic: 53,
    tempo: 66,
    beatsInBar: 4,
    figure: ['zither', '0 . 3 5 6 . 5 3'],
    held: true,
    phrases: [
      { by: 'pipe', tune: '3 5_ ~6_ 5- | 3 2_ ~3_ 1- | 2 3_ 5_ 3_ ~2_ 1 | 2---', ground: '1 1 2 5,' },
      { by: 'zither', tune: "3 5_ 6_ 1'- | 6 5_ 6_ 3- | 2 3_ 5_ 2_ ~1_ 6, | 1---", ground: '1 6, 2 1' },
      { by: 'pipe', tune: "6. 1'_ ~6_ 5_ 5 | 3_ ~5_ 6_ 5_ 3- | 2. 3_ 5 3 | 2_ ~3_ 2_ ~1_ 6,-", ground: '6, 1 2 6,' },
      { by: 'pipe', tune: '5, 6,_ ~1_ 2- | 1---', ground: '5, 1', loud: 0.8 },
    ],
  },
  /** The world map: roads, rivers, eight gates. */
  shijie: {
    tonic: 60,
    tempo: 96,
    beatsInBar: 4,
    figure: ['pipa', '0 . 5 3 6 . 5 3'],
    beats: { drum: 'X...x... X...x.x.', block: '..x...x.' },
    phrases: [
      { by: 'flute', tune: "5 6_ ~1'_ 2' ~1'_ 6_ | 5- 3_ ~5_ 6 | 1' 6_ 5_ 3_ ~5_ 2 | 3---", ground: '1 5, 6, 1' },
      { by: 'flute', tune: "5 6_ ~1'_ 2' 3'_ ~2'_ | 1'- 6_ ~1'_ 5 | 3_ 5_ 6_ 5_ 3_ ~2_ 1 | 2---", ground: '1 6, 1 5,' },
      { by: 'fiddle', tune: '3. 5_ 2 3 | 1_ 2_ 3_ 5_ 6- | 5. 6_ 3 5 | 2_ ~3_ 5_ ~3_ 2-', ground: '1 6, 5, 2' },
      { by: 'zither', tune: "3'_ 2'_ 1'_ 2'_ 6 1' | 5_ 6_ 1'_ 6_ 5 3 | 2 3_ 5_ 6_ 5_ 3_ 2_ | 1 2_ 3_ 5-", ground: '6, 1 2 5,' },
      { by: 'flute', tune: "5 6_ ~1'_ 2' ~1'_ 6_ | 5 3_ ~5_ 6- | 5_ ~3_ 2_ 3_ 5 6, | 1---", ground: '1 6, 5, 1', loud: 0.85 },
    ],
  },
  /** The dungeon: drums beyond the hill, coming nearer. */
  fuben: {
    tonic: 58,
    tempo: 112,
    beatsInBar: 4,
    figure: ['lute', '0 0 . 0 3 0 . 3'],
    beats: { drum: 'X..xX.x. X..xX.xx', stageGong: `${'.'.repeat(30)}x.` },
    held: true,
    phrases: [
      { by: 'lute', tune: '0--- | 0---', ground: '6, 6,' },
      { by: 'fiddle', tune: '6,- ~1_ 2_ 3 | 2_ ~1_ 6,_ ~1_ 6,- | 6, 3_ ~2_ 3 5 | 3---', ground: '6, 6, 2 6,' },
      { by: 'fiddle', tune: '6,- ~1_ 2_ 3 | 5_ ~3_ 2_ 3_ 1- | 2 ~1_ 6,_ 5, 1 | 6,---', ground: '6, 1 2 6,' },
      { by: 'pipa', tune: '6_ 6_ 5_ 6_ 3 6 | 5_ 5_ 3_ 5_ 2 5 | 3_ 3_ 2_ 3_ 1 3 | 2_ 1_ 2_ 3_ 6,-', ground: '6, 5, 1 6,' },
      { by: 'fiddle', tune: "6- 5_ ~3_ 5 | 6_ ~1'_ 6_ ~5_ 3- | 2_ ~3_ 1_ ~2_ 6, 1 | 6,---", ground: '6, 6, 2 6,', loud: 0.85 },
    ],
  },
  /** The campaign: an army on the march, in good spirits. */
  guanqia: {
    tonic: 55,
    tempo: 116,
    beatsInBar: 4,
    figure: ['pipa', '0 5 3 5 0 5 3 5'],
    beats: { drum: 'X.x.X.xx X.x.X.X.', stageGong: `${'.'.repeat(31)}x` },
    phrases: [
      { by: 'flute', tune: "5 5_ 6_ 1' 1' | 2'_ ~1'_ 6_ ~1'_ 5- | 3 3_ 5_ 6 5 | 3_ ~2_ 3_ 5_ 2-", ground: '1 5, 6, 2' },
      { by: 'flute', tune: "5 5_ 6_ 1' 1' | 2'_ ~3'_ 2'_ ~1'_ 6- | 5_ ~6_ 5_ 3_ 2 3 | 1---", ground: '1 2 5, 1' },
      { by: 'zither', tune: "1'. 6_ 5 6 | 1'_ 1'_ 6_ 5_ 3- | 2. 3_ 5 6 | 5---", ground: '6, 1 2 5,' },
      { by: 'flute', tune: "3' 2'_ ~3'_ 1' 6 | 2' 1'_ ~2'_ 6 5 | 3_ 5_ 6_ 1'_ 5 3 | 2---", ground: '1 2 6, 5,' },
      { by: 'flute', tune: "5 5_ 6_ 1' 1' | 2'_ ~1'_ 6_ ~1'_ 5- | 3_ ~5_ 2_ ~3_ 5, 6, | 1---", ground: '1 5, 2 1', loud: 0.85 },
    ],
  },
  /** The palace: bells, reeds and much empty floor. */
  huanggong: {
    tonic: 58,
    tempo: 62,
    beatsInBar: 4,
    figure: ['zither', '0 . . . 5 . 3 .'],
    beats: { gong: `X${'.'.repeat(63)}`, drum: `X${'.'.repeat(15)}` },
    held: true,
    phrases: [
      { by: 'bell', tune: '1 2 5- | 6 5 3- | 2 3 5 6 | 5---', ground: '1 6, 2 5,' },
      { by: 'pipe', tune: "1' ~6 5- | 3 ~5 2- | 3 ~2 1 6, | 1---", ground: '1 5, 6, 1' },
      { by: 'zither', tune: "5_ 6_ 1'_ 2'_ 3'- | 2' 1' 6- | 5 3 2_ ~3_ 5 | 6 5 1-", ground: '1 6, 2 1', loud: 0.85 },
    ],
  },
  /** The prison: drops of water, and somebody far off who remembers a tune. */
  laofang: {
    tonic: 60,
    tempo: 56,
    beatsInBar: 4,
    figure: ['lute', '0 . . . 3 . 5 .'],
    beats: { block: '.....x.. ..x..... ........ .......x' },
    phrases: [
      { by: 'lute', tune: '6,- 0 3,_ ~5,_ | 6,---', ground: '6, 6,', loud: 0.5 },
      { by: 'fiddle', tune: '3- ~2_ 3_ 1 | 6,--- | 5, ~6,_ 1_ 2- | 3---', ground: '6, 6, 2 6,', loud: 0.75 },
      { by: 'fiddle', tune: '5. ~3_ 2 1 | 2_ ~1_ 6, 3,- | 5, ~1 6,- | 6,---', ground: '1 6, 5, 6,', loud: 0.7 },
    ],
  },
  /** The school: one lute, one pipe, rain on bamboo. */
  shuyuan: {
    tonic: 60,
    tempo: 60,
    beatsInBar: 4,
    figure: ['lute', '0 . 3 . 5 . 3 .'],
    phrases: [
      { by: 'lute', tune: '2 5,_ ~6,_ 2- | 3_ 5_ 3_ ~2_ 1- | 6, 1_ ~2_ 5,- | 2---', ground: '2 1 5, 2' },
      { by: 'pipe', tune: '2 ~3_ 5_ 6- | 5_ ~6_ 5_ ~3_ 2- | 3 ~2_ 1_ 6, 1 | 2---', ground: '2 5, 6, 2' },
      { by: 'pipe', tune: "6 5_ ~6_ 1'- | 6_ ~5_ 3_ ~5_ 6- | 5. ~3_ 2 1 | 2- 5,-", ground: '6, 6, 1 5,' },
      { by: 'lute', tune: '2---', ground: '2', loud: 0.8 },
    ],
  },
  /** Visits: a walk through town, greeting everyone. */
  xunfang: {
    tonic: 60,
    tempo: 108,
    beatsInBar: 4,
    figure: ['zither', '0 . 5 3 0 . 6 5'],
    beats: { block: 'x..xx.x.', drum: `x${'.'.repeat(15)}` },
    phrases: [
      { by: 'pipa', tune: "3_ 5_ 3_ 2_ 1 2 | 3_ 5_ 6_ 5_ 3- | 6 1'_ 7_ 6_ 5_ 3 | 2_ 3_ 5_ 3_ 2-", ground: '1 6, 1 5,' },
      { by: 'flute', tune: "3_ ~5_ 3_ ~2_ 1 2 | 3_ 5_ 6_ ~1'_ 6- | 5_ ~3_ 5_ 6_ 3 2 | 1---", ground: '1 6, 5, 1' },
      { by: 'flute', tune: "1' 1'_ ~6_ 5 5_ ~6_ | 3_ ~5_ 2_ ~3_ 5- | 6 6_ ~5_ 3 3_ ~5_ | 2_ 3_ 1_ 2_ 3-", ground: '1 5, 6, 1' },
      { by: 'pipa', tune: "5 0 5_ 6_ 1' | 6 0 6_ 1'_ 2' | 1'_ 6_ 5_ 3_ 2 5 | 3_ 2_ 3_ 5_ 2-", ground: '1 6, 2 5,' },
      { by: 'flute', tune: '3_ ~5_ 3_ ~2_ 1 2 | 3_ ~5_ 6_ ~5_ 3- | 2_ ~3_ 5_ ~3_ 2 6, | 1---', ground: '1 6, 2 1', loud: 0.85 },
    ],
  },
  /** The debate: two sharp tongues, one taking the word from the other. */
  yamen_fight: {
    tonic: 58,
    tempo: 138,
    beatsInBar: 4,
    figure: ['lute', '0 . 0 3 0 . 3 0'],
    beats: { block: 'Xxx.xxx.', drum: 'X..x..X. X..xX.X.', stageGong: 'X.......x...x...', cymbals: '..x...x. ..x.x.xx' },
    phrases: [
      { by: 'pipa', tune: '6_ 6_ 6_ 5_ 6 3 | 5_ 6_ 5_ 3_ 2-', ground: '6, 2' },
      { by: 'fiddle', tune: '3_ 3_ 3_ ~2_ 3 6, | 1_ ~2_ 1_ 6,_ 5,-', ground: '6, 5,' },
      { by: 'pipa', tune: "6_ 6_ 1'_ 6_ 5 3 | 5_ 5_ 6_ 5_ 3-", ground: '6, 1' },
      { by: 'fiddle', tune: '2_ 2_ 3_ ~5_ 3 2 | 1_ ~2_ 3_ ~1_ 6,-', ground: '2 6,' },
      { by: 'pipa', tune: "1'_ 6_ 1'_ 2'_ 3'- | 2'_ 1'_ 2'_ 6_ 1'-", ground: '1 6,' },
      { by: 'fiddle', tune: "6_ ~5_ 6_ ~1'_ 5- | 3_ ~2_ 3_ ~5_ 6-", ground: '5, 6,' },
      { by: 'pipa', tune: '6_ 5_ 3_ 5_ 6_ 5_ 3_ 5_ | 2_ 3_ 5_ 3_ 2_ 1_ 6,_ 1_ | 2_ 3_ 5_ 6_ 3 5 | 6---', ground: '6, 2 2 6,' },
      { by: 'fiddle', tune: '6_ 6_ 6_ ~5_ 6 3 | 5_ ~6_ 5_ ~3_ 2-', ground: '6, 2' },
      { by: 'pipa', tune: '3_ 3_ 3_ 2_ 3 6, | 1_ 2_ 1_ 6,_ 5,-', ground: '6, 5,' },
      {
        by: 'fiddle',
        tune: '2_ 2_ 3_ ~5_ 3 2 | 1_ ~2_ 5,_ ~6,_ 1 2 | 3_ ~2_ 1_ ~2_ 5, 1 | 6,---',
        ground: '2 1 5, 6,',
        loud: 0.85,
      },
    ],
  },
  /** The yamen: the hall is swept, the seal lies ready. */
  yamen_home: {
    tonic: 58,
    tempo: 84,
    beatsInBar: 4,
    figure: ['pipa', '0 . 3 5 . 3 5 .'],
    beats: { drum: 'X.....x. X...x.x.' },
    held: true,
    phrases: [
      { by: 'zither', tune: '1 5 1_ 2_ 5', ground: '1' },
      { by: 'fiddle', tune: '1 1_ ~2_ 3 5 | 6 5_ ~3_ 5- | 6_ ~5_ 3_ ~2_ 3 1 | 2---', ground: '1 6, 1 5,' },
      { by: 'zither', tune: "1 1_ 2_ 3 5 | 6 1'_ 6_ 5- | 3_ 5_ 3_ 2_ 1 6, | 5,---", ground: '1 6, 1 5,' },
      { by: 'flute', tune: "1'- 6_ ~5_ 6 | 5- 3_ ~2_ 3 | 2_ ~3_ 5_ ~6_ 3 5 | 6---", ground: '6, 5, 2 6,' },
      { by: 'fiddle', tune: '1 1_ ~2_ 3 5 | 6 5_ ~3_ 2- | 3_ ~2_ 1_ ~2_ 5, 6, | 1---', ground: '1 6, 5, 1', loud: 0.85 },
    ],
  },
  /** Trade: a ship under full sail. */
  trade: {
    tonic: 60,
    tempo: 104,
    beatsInBar: 4,
    figure: ['zither', '0 . 5 3 6 . 5 3'],
    beats: { drum: 'X..x..x. X.....x.', block: '..x...x.' },
    phrases: [
      {
        by: 'flute',
        tune: "5. 6_ 1' 6 | 2'- 1'_ ~6_ 5 | 6_ ~1'_ 5 3- | 5--- | 3 5_ ~6_ 1'- | 6_ ~5_ 3 2- | 3_ ~5_ 2_ ~3_ 6, 2 | 1---",
        ground: '1 5, 6, 5, 6, 2 5, 1',
      },
      { by: 'pipa', tune: "3_ 5_ 6_ 5_ 3 5 | 6_ 1'_ 6_ 5_ 3- | 2_ 3_ 5_ 3_ 2 6, | 1_ 2_ 3_ 5_ 2-", ground: '1 6, 2 5,' },
      { by: 'fiddle', tune: "1'- 6_ ~5_ 6 | 5_ ~6_ 3_ ~5_ 2- | 3_ ~5_ 6 5_ ~3_ 2 | 3---", ground: '6, 5, 1 6,' },
      { by: 'flute', tune: "3 5_ ~6_ 1'- | 6_ ~5_ 3 2- | 3_ ~5_ 2_ ~3_ 6, 2 | 1---", ground: '6, 2 5, 1', loud: 0.85 },
    ],
  },
};
