import { EffectPlayer, loadEffect, restSpeaker, wakeSpeaker } from './EffectPlayer.ts';
import { nativeShell } from './environment.ts';
import { MusicPlayer } from './MusicPlayer.ts';
import { contentUrl, getResUrl } from './resources.ts';
import { keep, readKept } from './storage.ts';

/** A sound by its resource key: music for a place, or an effect. */
export interface Sound {
  readonly url: string;
  readonly type: 'bgm' | 'effect';
}

const bgm = (name: string): Sound => ({ url: `bgm_${name}_mp3`, type: 'bgm' });
const effect = (url: string): Sound => ({ url, type: 'effect' });

/** Every sound that a feature may ask for. */
export const PlayMp3Type = {
  FengMian: bgm('fengmian'),
  FuZhai: bgm('fuzhai'),
  ShiJie: bgm('shijie'),
  FuBen: bgm('fuben'),
  GuanQia: bgm('guanqia'),
  HuangGong: bgm('huanggong'),
  LaoFang: bgm('laofang'),
  ShuYuan: bgm('shuyuan'),
  XunFang: bgm('xunfang'),
  YamenFight: bgm('yamen_fight'),
  YamenHome: bgm('yamen_home'),
  Trade: bgm('trade'),
  JingYing: effect('sf_btn_jingying_mp3'),
  HeroLevelUp: effect('sf_hero_levelup_mp3'),
  RewardToast: effect('sf_reward_toast_mp3'),
  Click: effect('sf_dianji_mp3'),
  WifeAll: effect('wife_all_mp3'),
  Dao: effect('sf_dao_2_mp3'),
  GaiZhang: effect('bgm_gaizhang_mp3'),
  YamenEffect: effect('sf_weiwu_mp3'),
  BabyCry: effect('sf_baby_cry_mp3'),
  Keyboard: effect('keyboard_mp3'),
  TradeCoin: effect('trade_coin_mp3'),
  /** The voices of a wife and of a hero. */
  Wife: (id: number): Sound => effect(`wife_${id}_mp3`),
  Guest: (id: number): Sound => effect(`guest_${id}_mp3`),
} as const;

const switchKey = 'qvPlayMusicKey';
const loudness = 0.6;
/** Effects that would drown the others. Each effect sets the volume of all that follow, until the next one does. */
const quieter: ReadonlyMap<Sound, number> = new Map([
  [PlayMp3Type.Dao, 0.25],
  [PlayMp3Type.JingYing, 0.25],
  [PlayMp3Type.RewardToast, 0.45],
]);
/** Effects that answer a tap or meet a picture: they can't wait for their files. */
const prompt: readonly Sound[] = [
  PlayMp3Type.JingYing,
  PlayMp3Type.HeroLevelUp,
  PlayMp3Type.RewardToast,
  PlayMp3Type.Dao,
  PlayMp3Type.GaiZhang,
  PlayMp3Type.TradeCoin,
];
/** The same sound sooner again is only noise. */
const gapMs = 80;
/** A hero rises as fast as his player taps: a run within this time of the last takes its place, and is only touched upon. */
const [runMs, touchMs] = [1000, 250];

/** What an audio element and a player from memory have in common. */
interface Player {
  volume: number;
  play(): Promise<void>;
  pause(): void;
  addEventListener(type: 'ended', listener: () => void): void;
}

/** Plays the game's music and effects, if the player wants to hear them. */
class Sounds {
  #on = true;
  #effectVolume = loudness;
  readonly #music = new MusicPlayer(loudness);
  readonly #effects = new Map<string, Set<Player>>();
  /** When each effect was last heard. */
  readonly #heard = new Map<string, number>();

  /** Whether the player has the sound switched on; kept for the device, whoever plays on it. */
  get isOn(): boolean {
    return this.#on;
  }

  initMusic(): void {
    this.#on = ['', 'true'].includes(readKept(switchKey) ?? '');
    // An iPhone that is switched to silent stays so, and goes on with the music that its owner hears.
    const { audioSession } = navigator as { audioSession?: { type: string } };
    if (audioSession) audioSession.type = 'ambient';
    const resume = (): void => {
      wakeSpeaker();
      this.#music.resume();
    };
    // Browsers stay silent until the player touches the page, some for every new track: what should be playing starts then. Safari's
    // rules name the end of the touch itself, not that of its pointer.
    for (const end of ['pointerup', 'touchend']) addEventListener(end, resume);
    // Nobody wants to hear a game that he has put away.
    document.addEventListener('visibilitychange', () => {
      if (!document.hidden) return resume();
      this.#music.rest();
      this.#stopEffects();
      restSpeaker();
    });
  }

  /** Fetches effects before anything waits for them. */
  loadAhead(...effects: readonly Sound[]): void {
    if (!this.#on || !canDecode()) return;
    for (const path of effects.map(pathOf)) if (path) loadEffect(path).catch(() => {});
  }

  /** A piece of music weighs as much as a page: none is fetched until the returned function is called. */
  holdMusic(): () => void {
    const letPlay = this.#music.hold();
    return () => {
      letPlay();
      this.loadAhead(...prompt);
    };
  }

  playMusic(sound: Sound): void {
    if (!this.#on) return;
    if (sound.type === 'bgm') return void this.#music.play(pathOf(sound));
    this.#effectVolume = quieter.get(sound) ?? loudness;
    for (const players of this.#effects.values()) for (const player of players) player.volume = this.#effectVolume;
    this.#playEffect(sound);
  }

  /** Every button's click, at the volume of the last effect. */
  click(): void {
    this.#playEffect(PlayMp3Type.Click);
  }

  #playEffect(sound: Sound): void {
    const path = pathOf(sound);
    const now = performance.now();
    const silentMs = now - (this.#heard.get(path) ?? -Infinity);
    if (!this.#on || document.hidden || !path || silentMs < gapMs) return;
    this.#heard.set(path, now);
    const isTouched = sound === PlayMp3Type.HeroLevelUp && silentMs < runMs;
    if (isTouched) this.stopEffectMusic(sound);
    const playing = this.#effects.get(path) ?? new Set();
    const player: Player = canDecode() ? new EffectPlayer(path) : new Audio(contentUrl(path));
    player.volume = this.#effectVolume * (isTouched ? 0.5 : 1);
    this.#effects.set(path, playing.add(player));
    player.addEventListener('ended', () => playing.delete(player));
    void player.play().catch(() => playing.delete(player));
    if (isTouched) setTimeout(() => player.pause(), touchMs);
  }

  stopEffectMusic(sound: Sound): void {
    const playing = this.#effects.get(pathOf(sound));
    for (const player of playing ?? []) player.pause();
    playing?.clear();
  }

  stopMusic(): void {
    void this.#music.stop();
  }

  toggleMusicPlayState(): void {
    this.#on = !this.#on;
    keep(switchKey, String(this.#on));
    if (this.#on) return this.playMusic(PlayMp3Type.ShiJie);
    this.stopMusic();
    this.#stopEffects();
  }

  #stopEffects(): void {
    for (const playing of this.#effects.values()) for (const player of playing) player.pause();
    this.#effects.clear();
  }
}

const canDecode = (): boolean => 'AudioContext' in window;

/** The native shell plays its effects from another format. */
const pathOf = ({ url, type }: Sound): string => getResUrl(nativeShell && type === 'effect' ? url.replace('mp3', 'ogg') : url);

export const sounds = new Sounds();
