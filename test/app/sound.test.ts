import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { initResources } from '../../src/app/resources.ts';
import { PlayMp3Type, sounds } from '../../src/app/sound.ts';

/** A player that makes no noise. */
class Player extends EventTarget {
  static all: Player[] = [];
  volume = 1;
  loop = false;
  currentTime = 5;
  isPlaying = false;
  readonly url: string;
  constructor(url: string) {
    super();
    this.url = url.slice(url.lastIndexOf('/') + 1);
    Player.all.push(this);
  }
  play(): Promise<void> {
    this.isPlaying = true;
    return Promise.resolve();
  }
  pause(): void {
    this.isPlaying = false;
  }
}
const heard = (): string[] => Player.all.filter(({ isPlaying }) => isPlaying).map(({ url }) => url);

beforeAll(async () => {
  const keys = [PlayMp3Type.FuZhai, PlayMp3Type.ShiJie, PlayMp3Type.Click, PlayMp3Type.Dao, PlayMp3Type.Guest(1003)];
  const resources = keys.map(({ url }) => ({ name: url, type: 'sound', url }));
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ groups: [], resources })));
  vi.stubGlobal('Audio', Player);
  await initResources('');
});
beforeEach(() => {
  localStorage.clear();
  sounds.initMusic();
  sounds.stopMusic();
  // Pieces of music keep their players.
  Player.all = Player.all.filter(({ loop }) => loop);
  pass(1000);
});

let now = 0;
const pass = (ms: number) => vi.spyOn(performance, 'now').mockReturnValue((now += ms));
const volumes = (): number[] => Player.all.flatMap(({ loop, volume }) => (loop ? [] : [volume]));

test('one piece of music plays at a time, goes on when it is asked for again, and starts anew without being fetched anew', () => {
  sounds.playMusic(PlayMp3Type.FuZhai);
  sounds.playMusic(PlayMp3Type.FuZhai);
  expect([Player.all.length, Player.all[0]!.loop]).toEqual([1, true]);
  sounds.playMusic(PlayMp3Type.ShiJie);
  expect(heard()).toEqual(['bgm_shijie_mp3']);
  Player.all[1]!.currentTime = 5;
  sounds.stopMusic();
  sounds.playMusic(PlayMp3Type.ShiJie);
  expect([Player.all.length, heard(), Player.all[1]!.currentTime]).toEqual([2, ['bgm_shijie_mp3'], 0]);
});

test('a click is as loud as the last effect, and a voice stops alone', () => {
  sounds.playMusic(PlayMp3Type.Dao);
  sounds.click();
  sounds.playMusic(PlayMp3Type.Guest(1003));
  expect(volumes()).toEqual([0.6, 0.6, 0.6]);
  sounds.playMusic(PlayMp3Type.Dao);
  expect(volumes()).toHaveLength(3);
  pass(80);
  sounds.playMusic(PlayMp3Type.Dao);
  expect(volumes()).toEqual([0.25, 0.25, 0.25, 0.25]);
  sounds.stopEffectMusic(PlayMp3Type.Guest(1003));
  expect(heard()).not.toContain('guest_1003_mp3');
  expect(heard()).toHaveLength(3);
});

test('whoever has switched the sound off hears nothing, also the next time', () => {
  sounds.playMusic(PlayMp3Type.FuZhai);
  sounds.toggleMusicPlayState();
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
