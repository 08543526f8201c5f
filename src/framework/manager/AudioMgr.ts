import { AudioClip, AudioSource, engine } from '@/engine';
import { type Answer, answerDone, answerVia } from '../Answer';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { askSurely } from '../utils/askSurely';
import { CacheUtils, MUSIC_SWITCHED } from '../utils/CacheUtils';
import { EventMgr } from './EventMgr';
import { LogMgr } from './LogMgr';
import { MusicChannel } from './MusicChannel';
import { ResourceMgr } from './ResourceMgr';

/** One sound: where its clip is. */
export interface AudioCnf {
  path: string;
  bundle: string;
  /** Heard again and again: each time a little higher or lower than before. */
  varies?: boolean;
  /** How fast it plays, and so how high: 2 is an octave up. */
  rate?: number;
}

export type AudioId = number | string;
export type AudioCnfTable = Readonly<Record<AudioId, AudioCnf>>;

/** Sources for what is heard once: it finds one in any crowd. */
export const HEARD_ONCE = 7;

const EFFECT_VOLUME = 'effectVolume';
const MUSIC_VOLUME = 'musicVolume';

/** Milliseconds after which an effect that had to be loaded first no longer belongs to anything on the screen. */
const TOO_LATE = 500;

/** How fast sounds play that vary, in turn. No chance: that belongs to the rules of the games. */
const RATES = [1, 1.06, 0.95, 1.03, 0.91, 1.1, 0.98];

const clamp = (volume: number): number => Math.min(Math.max(volume, 0), 1);

function storedVolume(key: string): number {
  const volume = Number.parseFloat(CacheUtils.getData(key) ?? '');
  return Number.isFinite(volume) ? clamp(volume) : 1;
}

/** All sounds by their ids: short effects, and music on channels. */
export class AudioMgr extends OVCMSingleBase {
  private audioConf: AudioCnfTable = {};
  private otherADConf: AudioCnfTable[] = [];
  private readonly audioClipMap = new Map<string, AudioClip>();
  private readonly EffectAduioSource = new AudioSource();
  private readonly freeSources: AudioSource[] = [];
  private readonly channels = new Map<string, MusicChannel>();
  private effectVolume = storedVolume(EFFECT_VOLUME);
  private musicVolume = storedVolume(MUSIC_VOLUME);
  private normalButtonAudio: AudioId | null = null;
  private isMusicPaused = false;
  /** Counts what was asked of the shared source: only the last one plays. */
  private effects = 0;
  private varied = 0;

  init(table: AudioCnfTable): void {
    this.audioConf = table;
    EventMgr.getInstance().on(MUSIC_SWITCHED, this, this.updateMusic);
  }

  addAdConf(table: AudioCnfTable): void {
    this.otherADConf = [table, ...this.otherADConf.filter((other) => other !== table)];
  }

  getAdConf(id: AudioId): AudioCnf | null {
    const table = [this.audioConf, ...this.otherADConf].find((one) => Object.hasOwn(one, id));
    return table?.[id] ?? null;
  }

  // ------------------------------------------------------------------------------------------ effects

  /** On the one shared source: cuts the effect that was playing there. */
  playEffect(id: AudioId, volume = 1): void {
    const effect = ++this.effects;
    this.playOn(() => (effect === this.effects ? this.EffectAduioSource : null), this.confOf(id), volume);
  }

  playEffect1(id: AudioId): void {
    this.playEffect(id, 1);
  }

  /** Beside the effects that sound already; silent when `sources` of them do. */
  playEffectFree(id: AudioId, volume = 1, sources = 5): void {
    this.playOn(() => this.getPlayerAudio(sources), this.confOf(id), volume);
  }

  /** A clip that has no id of its own, on a free source. */
  playClip(record: AudioCnf, volume = 1, sources = 5): void {
    this.playOn(() => this.getPlayerAudio(sources), record, volume);
  }

  /** Fetches what will be heard soon: a sound that comes late is no answer to anything. */
  prepare(ids: readonly AudioId[]): void {
    for (const id of ids) {
      const record = this.getAdConf(id);
      if (record) this.loadClip(record, () => {});
    }
  }

  /** Also an effect whose clip is still on its way. */
  stopEffect(): void {
    this.effects++;
    this.EffectAduioSource.stop();
  }

  /** A source that plays nothing, out of at most `most`. */
  getPlayerAudio(most: number): AudioSource | null {
    const free = this.freeSources.slice(0, most).find((source) => !source.playing);
    if (free || this.freeSources.length >= most) return free ?? null;
    const source = new AudioSource();
    this.freeSources.push(source);
    return source;
  }

  setButtonNomalAudio(id: AudioId): void {
    this.normalButtonAudio = id;
  }

  playAudioButtonClicked(): void {
    if (this.normalButtonAudio !== null) this.playEffect(this.normalButtonAudio);
  }

  // ------------------------------------------------------------------------------------------ music

  playMusic(id: AudioId, key: string, loop = true, volume?: number): void {
    const record = this.confOf(id);
    if (!record) return;
    this.stopMusic(key);
    const channel = new MusicChannel(loop, volume);
    this.channels.set(key, channel);
    const isWanted = () => this.channels.get(key) === channel;
    askSurely<AudioClip>(
      (answer) => this.loadClip(record, answer),
      isWanted,
      (clip) => {
        channel.clip = clip;
        this.updateMusic();
      },
    );
  }

  stopMusic(key: string): void {
    this.channels.get(key)?.stop();
    this.channels.delete(key);
  }

  pauseAllMusic(): void {
    this.isMusicPaused = true;
    this.updateMusic();
  }

  resumeAllMusic(): void {
    this.isMusicPaused = false;
    this.updateMusic();
  }

  // ------------------------------------------------------------------------------------------ volumes

  getEffectVolume(): number {
    return clamp(this.effectVolume);
  }

  getMusicVolume(): number {
    return clamp(this.musicVolume);
  }

  setEffectVolume(volume: number): void {
    this.effectVolume = volume;
    CacheUtils.saveData(EFFECT_VOLUME, String(volume));
  }

  setMusicVolume(volume: number): void {
    this.musicVolume = volume;
    CacheUtils.saveData(MUSIC_VOLUME, String(volume));
    this.updateMusic();
  }

  /** The player's volume goes before the one that the caller wants. */
  getPlayEffectVolume(volume = 0): number {
    return this.effectVolume >= 0 ? this.effectVolume : volume;
  }

  getPlayMusicVolume(volume = 0): number {
    return this.musicVolume >= 0 ? this.musicVolume : volume;
  }

  private updateMusic(): void {
    const isHeard = !this.isMusicPaused && CacheUtils.canPlayMusin();
    for (const channel of this.channels.values()) channel.update(isHeard, this.getPlayMusicVolume(channel.volume));
  }

  private confOf(id: AudioId): AudioCnf | null {
    const record = this.getAdConf(id);
    if (!record) LogMgr.getInstance().error(`${id} 没有配置`);
    return record;
  }

  private playOn(getSource: () => AudioSource | null, record: AudioCnf | null, volume: number): void {
    if (!record || !CacheUtils.canPlayEffect()) return;
    const asked = engine.now();
    this.loadClip(record, (clip) => {
      const source = engine.now() - asked < TOO_LATE ? getSource() : null;
      if (!source) return;
      source.clip = clip;
      source.volume = this.getPlayEffectVolume(volume);
      source.rate = record.varies ? RATES[this.varied++ % RATES.length]! : (record.rate ?? 1);
      source.play();
    });
  }

  private loadClip({ bundle, path }: AudioCnf, answer: Answer<AudioClip>): void {
    const known = this.audioClipMap.get(bundle + path);
    if (known) {
      answerDone(answer, known);
      return;
    }
    const done = (clip: AudioClip): void => {
      this.audioClipMap.set(bundle + path, clip);
      answerDone(answer, clip);
    };
    ResourceMgr.getInstance().loadRes(bundle, path, AudioClip, answerVia(answer, done));
  }
}
