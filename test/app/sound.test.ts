import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { MusicPlayer } from '../../src/app/MusicPlayer.ts';
import { initResources } from '../../src/app/resources.ts';
import { PlayMp3Type, sounds } from '../../src/app/sound.ts';

/** A player that makes no noise. */
class Player extends EventTarget {
  static all: Player[] = [];
  volume = 1;
  loop = false;
  currentTime = 0;
  paused = true;
  readonly url: string;
  constructor(url: string) {
    super();
    this.url = url.slice(url.lastIndexOf('/') + 1);
    Player.all.push(this);
  }
  play(): Promise<void> {
    this.paused = false;
    return Promise.resolve();
  }
  pause(): void {
    this.paused = true;
  }
}
const heard = (): string[] => Player.all.filter(({ paused }) => !paused).map(({ url }) => url);

beforeAll(async () => {
  const keys = [
    PlayMp3Type.FuZhai,
    PlayMp3Type.ShiJie,
    PlayMp3Type.Click,
    PlayMp3Type.Dao,
    PlayMp3Type.HeroLevelUp,
    PlayMp3Type.Guest(1003),
  ];
  const resources = keys.map(({ url }) => ({ name: url, type: 'sound', url }));
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ groups: [], resources, fonts: [] })));
  vi.stubGlobal('Audio', Player);
  await initResources('');
});
beforeEach(async () => {
  localStorage.clear();
  sounds.initMusic();
  sounds.stopMusic();
  await pass(2000);
  // The players of music are kept and used again, so only those of other sounds are forgotten.
  Player.all = Player.all.filter(({ loop }) => loop);
});

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const volumes = (): number[] => Player.all.flatMap(({ loop, volume }) => (loop ? [] : [volume]));

test('music follows the player once he stays, fades, and goes on where it was left', async () => {
  sounds.playMusic(PlayMp3Type.FuZhai);
  sounds.playMusic(PlayMp3Type.FuZhai);
  const [mansion] = Player.all;
  expect([heard(), mansion!.volume]).toEqual([['bgm_fuzhai_mp3'], 0.6]);
  mansion!.currentTime = 40;

  // The player looks at the map for a moment and comes back, so the music stays the same.
  sounds.playMusic(PlayMp3Type.ShiJie);
  await pass(500);
  sounds.playMusic(PlayMp3Type.FuZhai);
  await pass(2000);
  expect([heard(), mansion!.volume]).toEqual([['bgm_fuzhai_mp3'], 0.6]);

  sounds.playMusic(PlayMp3Type.ShiJie);
  await pass(800);
  expect(heard()).toEqual(['bgm_fuzhai_mp3']);
  expect(mansion!.volume).toBeGreaterThan(0.1);
  expect(mansion!.volume).toBeLessThan(0.5);
  await pass(300);
  expect(heard()).toEqual(['bgm_shijie_mp3']);

  sounds.playMusic(PlayMp3Type.FuZhai);
  await pass(1100);
  expect([heard(), mansion!.currentTime]).toEqual([['bgm_fuzhai_mp3'], 40]);
  expect(mansion!.volume).toBeLessThan(0.3);
  await pass(400);
  expect([mansion!.volume, Player.all.length]).toEqual([0.6, 2]);
});

test('a hero who rises at every tap is heard once in full, then touched upon', async () => {
  const rise = async (): Promise<void> => {
    await pass(200);
    sounds.playMusic(PlayMp3Type.HeroLevelUp);
  };
  const sounding = (): number[] => Player.all.flatMap(({ paused, volume, loop }) => (paused || loop ? [] : [volume]));
  await rise();
  expect(sounding()).toEqual([0.6]);
  for (let i = 0; i < 5; i++) {
    await rise();
    expect(sounding()).toEqual([0.3]);
  }
  await pass(250);
  expect(sounding()).toEqual([]);
  await pass(800);
  await rise();
  await pass(1000);
  expect(sounding()).toEqual([0.6]);
});

test('a click is as loud as the last effect, and a voice stops alone', async () => {
  sounds.playMusic(PlayMp3Type.Dao);
  sounds.click();
  sounds.playMusic(PlayMp3Type.Guest(1003));
  expect(volumes()).toEqual([0.6, 0.6, 0.6]);
  sounds.playMusic(PlayMp3Type.Dao);
  expect(volumes()).toHaveLength(3);
  await pass(80);
  sounds.playMusic(PlayMp3Type.Dao);
  expect(volumes()).toEqual([0.25, 0.25, 0.25, 0.25]);
  sounds.stopEffectMusic(PlayMp3Type.Guest(1003));
  expect(heard()).not.toContain('guest_1003_mp3');
  expect(heard()).toHaveLength(3);
});

test('whoever has switched the sound off hears nothing, also the next time', async () => {
  sounds.playMusic(PlayMp3Type.FuZhai);
  sounds.toggleMusicPlayState();
  await pass(400);
  sounds.initMusic();
  sounds.playMusic(PlayMp3Type.FuZhai);
  sounds.click();
  expect([heard(), localStorage.getItem('qvPlayMusicKey')]).toEqual([[], 'false']);
  sounds.toggleMusicPlayState();
  expect(heard()).toEqual(['bgm_shijie_mp3']);
});

test('a hidden page is silent; the music of the place where it comes back goes on', () => {
  const hidden = vi.spyOn(document, 'hidden', 'get');
  const turn = (isHidden: boolean): void => {
    hidden.mockReturnValue(isHidden);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  sounds.playMusic(PlayMp3Type.FuZhai);
  turn(true);
  expect(heard()).toEqual([]);
  sounds.playMusic(PlayMp3Type.ShiJie);
  sounds.playMusic(PlayMp3Type.Dao);
  expect(heard()).toEqual([]);
  turn(false);
  expect(heard()).toEqual(['bgm_shijie_mp3']);
});

test('where an audio element keeps its volume at 1, as on an iPhone, music is as loud and fades as elsewhere', async () => {
  const gain = { value: 1, setTargetAtTime: (value: number) => void (gain.value = value) };
  const node = { gain, connect: () => {} };
  vi.stubGlobal('GainNode', function GainNode() {
    return node;
  });
  vi.stubGlobal('AudioContext', function AudioContext() {
    return { createMediaElementSource: () => node, resume: () => Promise.resolve() };
  });
  vi.stubGlobal('Audio', function Audio(url: string) {
    return Object.defineProperty(new Player(url), 'volume', { get: () => 1, set: () => {}, configurable: true });
  });
  const player = new MusicPlayer(0.6);
  void player.play('bgm');
  await pass(500);
  expect(gain.value).toBeCloseTo(0.6);
  void player.stop();
  await pass(200);
  expect(gain.value).toBeGreaterThan(0.1);
  expect(gain.value).toBeLessThan(0.5);
});
