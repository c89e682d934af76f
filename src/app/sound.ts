import { nativeShell } from './environment.ts';
import { contentUrl, getResUrl } from './resources.ts';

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
/** More of the same sound at once is only noise. */
const mostVoices = 6;

/** Plays the game's music and effects, if the player wants to hear them. */
class Sounds {
  #on = true;
  #music: { sound: Sound; player: HTMLAudioElement } | undefined;
  #isHeld = false;
  #effectVolume = loudness;
  readonly #effects = new Map<string, Set<HTMLAudioElement>>();

  /** Whether the player has the sound switched on; kept for the device, whoever plays on it. */
  get isOn(): boolean {
    return this.#on;
  }

  initMusic(): void {
    this.#on = ['', 'true'].includes(localStorage.getItem(switchKey) ?? '');
    // Browsers stay silent until the player touches the page, some for every new track: what should be playing starts then.
    addEventListener('pointerup', () => this.#resumeMusic());
    // Nobody wants to hear a game that he has put away.
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) this.#music?.player.pause();
      else this.#resumeMusic();
    });
  }

  /** A piece of music weighs as much as a page: none is fetched until the returned function is called. */
  holdMusic(): () => void {
    this.#isHeld = true;
    return () => {
      this.#isHeld = false;
      this.#resumeMusic();
    };
  }

  #resumeMusic(): void {
    if (!this.#isHeld && !document.hidden) void this.#music?.player.play().catch(() => {});
  }

  playMusic(sound: Sound): void {
    if (!this.#on) return;
    if (sound.type === 'effect') {
      this.#effectVolume = quieter.get(sound) ?? loudness;
      for (const players of this.#effects.values()) for (const player of players) player.volume = this.#effectVolume;
      this.#playEffect(sound);
    } else if (sound !== this.#music?.sound) {
      this.stopMusic();
      const player = playerOf(sound.url, loudness);
      if (!player) return;
      player.loop = true;
      this.#music = { sound, player };
      this.#resumeMusic();
    }
  }

  /** Every button's click, at the volume of the last effect. */
  click(): void {
    this.#playEffect(PlayMp3Type.Click);
  }

  #playEffect(sound: Sound): void {
    const key = fileKey(sound);
    const playing = this.#effects.get(key) ?? new Set();
    if (!this.#on || document.hidden || playing.size >= mostVoices) return;
    const player = playerOf(key, this.#effectVolume);
    if (!player) return;
    this.#effects.set(key, playing.add(player));
    player.addEventListener('ended', () => playing.delete(player));
    void player.play().catch(() => playing.delete(player));
  }

  stopEffectMusic(sound: Sound): void {
    const playing = this.#effects.get(fileKey(sound));
    for (const player of playing ?? []) player.pause();
    playing?.clear();
  }

  stopMusic(): void {
    this.#music?.player.pause();
    this.#music = undefined;
  }

  toggleMusicPlayState(): void {
    this.#on = !this.#on;
    localStorage.setItem(switchKey, String(this.#on));
    if (this.#on) return this.playMusic(PlayMp3Type.ShiJie);
    this.stopMusic();
    for (const playing of this.#effects.values()) for (const player of playing) player.pause();
    this.#effects.clear();
  }
}

/** The native shell plays its effects from another format. */
const fileKey = ({ url }: Sound): string => (nativeShell ? url.replace('mp3', 'ogg') : url);

function playerOf(key: string, volume: number): HTMLAudioElement | undefined {
  const path = getResUrl(key);
  if (!path) return undefined;
  const player = new Audio(contentUrl(path));
  player.preload = 'none';
  player.volume = volume;
  return player;
}

export const sounds = new Sounds();
