import { type AudioClip, AudioSource } from '@/engine';
import { AudioMgr, CacheUtils } from '@/framework';

const SOURCES = 10;

/** Sounds that overlap: each takes the next source, and cuts what was playing there. */
export class SoundTurns {
  private readonly sources = Array.from({ length: SOURCES }, () => new AudioSource());
  private next = 0;

  play(clip: AudioClip, volume: number): void {
    if (!CacheUtils.canPlayEffect()) return;
    const source = this.sources[this.next]!;
    this.next = (this.next + 1) % SOURCES;
    source.clip = clip;
    source.volume = AudioMgr.getInstance().getPlayEffectVolume(volume);
    source.play();
  }
}
