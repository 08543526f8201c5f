import type { AudioClip } from './assetTypes';
import { engine } from './Engine';
import type { Voice } from './Host';

/** Plays one sound at a time; playing anew cuts the old one. */
export class AudioSource {
  clip: AudioClip | null = null;
  loop = false;
  /** How fast the next sound plays, and so how high: 2 is an octave up. */
  rate = 1;
  /** The sound came to its end by itself. */
  onEnded: (() => void) | null = null;
  private voice: Voice | null = null;
  private paused = false;
  private level = 1;

  /** 0 to 1 */
  get volume(): number {
    return this.level;
  }
  set volume(value: number) {
    this.level = Math.min(Math.max(value, 0), 1);
    if (this.voice) this.voice.volume = this.level;
  }

  /** False while paused. */
  get playing(): boolean {
    return this.voice !== null && !this.paused;
  }

  play(): void {
    this.stop();
    if (!this.clip) return;
    const { sound, duration } = this.clip;
    const voice = engine.audio.play(sound, { loop: this.loop, volume: this.level, duration, rate: this.rate }, () => {
      if (this.voice !== voice) return;
      this.voice = null;
      this.onEnded?.();
    });
    this.voice = voice;
  }

  pause(): void {
    if (!this.playing) return;
    this.paused = true;
    this.voice!.pause();
  }

  resume(): void {
    if (!this.paused) return;
    this.paused = false;
    this.voice?.resume();
  }

  stop(): void {
    this.voice?.stop();
    this.voice = null;
    this.paused = false;
  }
}
