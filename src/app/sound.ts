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
/** The volumes of effects that would be too loud. The volume also holds for all following effects, until one sets it again. */
const quieter: ReadonlyMap<Sound, number> = new Map([
  [PlayMp3Type.Dao, 0.25],
  [PlayMp3Type.JingYing, 0.25],
  [PlayMp3Type.RewardToast, 0.45],
]);
/** Effects that must play at once, together with a tap or a picture. They are loaded in advance. */
const prompt: readonly Sound[] = [
  PlayMp3Type.JingYing,
  PlayMp3Type.HeroLevelUp,
  PlayMp3Type.RewardToast,
  PlayMp3Type.Dao,
  PlayMp3Type.GaiZhang,
  PlayMp3Type.TradeCoin,
];
/** The same effect isn't played again within this time. */
const gapMs = 80;
/** The sound of a hero's new level: if it comes again within `runMs`, it replaces the last one and plays for only `touchMs`. */
const [runMs, touchMs] = [1000, 250];

/** The common part of an audio element and an `EffectPlayer`. */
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
  /** The time at which each effect was last played. */
  readonly #heard = new Map<string, number>();

  /** Whether the player has the sound switched on; kept for the device, whoever plays on it. */
  get isOn(): boolean {
    return this.#on;
  }

  initMusic(): void {
    this.#on = ['', 'true'].includes(readKept(switchKey) ?? '');
    // With this setting the game respects an iPhone's silent switch, and doesn't stop music from other apps.
    const { audioSession } = navigator as { audioSession?: { type: string } };
    if (audioSession) audioSession.type = 'ambient';
    const resume = (): void => {
      wakeSpeaker();
      this.#music.resume();
    };
    // Browsers allow sound only after a touch, some for every new track, so each touch starts the music that should be playing. Safari
    // needs the event `touchend` for it.
    for (const end of ['pointerup', 'touchend']) addEventListener(end, resume);
    // Music and effects stop while the page is hidden.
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

  /** Loads no music until the returned function is called, because a piece is as large as a whole page. */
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
