import { type AudioClip, AudioSource } from '@/engine';

/** The music of one channel: begins when it may be heard, and goes on from where it was interrupted. */
export class MusicChannel {
  clip: AudioClip | null = null;
  private readonly source = new AudioSource();
  private state: 'new' | 'heard' | 'paused' = 'new';

  constructor(
    private readonly loop: boolean,
    readonly volume?: number,
  ) {}

  update(isHeard: boolean, volume: number): void {
    if (!this.clip) return;
    this.source.volume = volume;
    if (isHeard && this.state === 'new') this.begin(this.clip);
    else if (isHeard && this.state === 'paused') this.source.resume();
    else if (!isHeard && this.state === 'heard') this.source.pause();
    if (isHeard) this.state = 'heard';
    else if (this.state === 'heard') this.state = 'paused';
  }

  stop(): void {
    this.source.stop();
  }

  private begin(clip: AudioClip): void {
    this.source.clip = clip;
    this.source.loop = this.loop;
    this.source.play();
  }
}
