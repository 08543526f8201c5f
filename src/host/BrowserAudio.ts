import { type AudioOut, log, type SoundOptions, type Voice } from '@/engine';
import { type Bring, BrowserSound } from './BrowserSound';
import { MusicLoop } from './MusicLoop';

/** Seconds in which a sound that is cut off dies away: without them it clicks. Music ends like a breath. */
const FADE = { effect: 0.012, music: 0.25 };

/** Any of these may be the touch with which the browser allows sound. */
const GESTURES = ['pointerup', 'touchend', 'keydown'];

/** Sound through WebAudio. Browsers keep it silent until the first touch, and again after a call on some phones. */
export class BrowserAudio implements AudioOut {
  unlocked = false;
  readonly voices = new Set<BrowserVoice>();
  context: AudioContext | null = null;
  /** Holds back what would be cut off when everything strikes at once. */
  speaker: AudioNode | null = null;
  /** At the rate of the music: what is decoded finer takes more memory, and a long moment when it is handed over. */
  private readonly decoder = new OfflineAudioContext(2, 1, 32_000);
  /** Asked for before anything could be heard. */
  private unheard: BrowserSound[] = [];
  private hiddenSince = 0;
  private hiddenTime = 0;

  constructor() {
    for (const type of GESTURES) addEventListener(type, () => void this.unlock(), { capture: true, passive: true });
  }

  /** Nobody hears anything before the first touch: until then no file is fetched. */
  async provide(bring: Bring): Promise<BrowserSound> {
    const sound = new BrowserSound(bring, this.decoder);
    if (this.unlocked) await sound.load();
    else this.unheard.push(sound);
    return sound;
  }

  play(sound: unknown, options: SoundOptions, onEnded: () => void): Voice {
    return new BrowserVoice(this, sound as BrowserSound, options, onEnded);
  }

  /** Seconds of sound time: stands still while the page is hidden. */
  get time(): number {
    return (this.hiddenSince || performance.now()) / 1000 - this.hiddenTime;
  }

  hide(): void {
    if (this.hiddenSince) return;
    this.hiddenSince = performance.now();
    void this.context?.suspend();
  }

  show(): void {
    if (!this.hiddenSince) return;
    this.hiddenTime += (performance.now() - this.hiddenSince) / 1000;
    this.hiddenSince = 0;
    if (this.unlocked) void this.context?.resume().catch(() => {});
  }

  private async unlock(): Promise<void> {
    if (this.context?.state === 'running') return;
    try {
      this.context ??= new AudioContext({ latencyHint: 'interactive' });
      this.speaker ??= limiter(this.context);
      await this.context.resume();
    } catch {
      return; // refused: the next touch tries again
    }
    if (this.unlocked || this.context.state !== 'running') return;
    this.unlocked = true;
    for (const sound of this.unheard) sound.load().catch((error) => log.warn('a sound is missing:', error));
    this.unheard = [];
    for (const voice of [...this.voices]) voice.becomeAudible();
  }
}

function limiter(context: AudioContext): AudioNode {
  const node = new DynamicsCompressorNode(context, { threshold: -3, knee: 0, ratio: 20, attack: 0.001, release: 0.1 });
  node.connect(context.destination);
  return node;
}

/** One sound that is being played, audible or not. */
class BrowserVoice implements Voice {
  private source: AudioBufferSourceNode | MusicLoop | null = null;
  private gain: GainNode | null = null;
  private silentEnd: ReturnType<typeof setTimeout> | undefined;
  /** Where in the sound it went on last, and when. */
  private position = 0;
  private since = 0;
  private running = false;
  private level: number;

  constructor(
    private readonly out: BrowserAudio,
    private readonly file: BrowserSound,
    private readonly options: SoundOptions,
    private readonly onEnded: () => void,
  ) {
    this.level = options.volume;
    this.resume();
  }

  get volume(): number {
    return this.level;
  }

  set volume(level: number) {
    this.level = level;
    if (this.gain) this.gain.gain.value = level;
  }

  resume(): void {
    if (this.running) return;
    this.running = true;
    this.since = this.out.time;
    this.out.voices.add(this);
    if (this.out.unlocked && this.file.isLoaded) {
      this.sound();
      return;
    }
    if (!this.options.loop)
      this.silentEnd = setTimeout(() => this.end(), (this.options.duration - this.position) * 1000);
    if (this.out.unlocked) this.becomeAudible();
  }

  pause(): void {
    if (!this.running) return;
    this.position += this.out.time - this.since;
    this.stop();
  }

  stop(): void {
    this.running = false;
    this.out.voices.delete(this);
    clearTimeout(this.silentEnd);
    if (this.gain) this.fade(this.gain.gain);
    this.source = this.gain = null;
  }

  private fade(level: AudioParam): void {
    const now = this.out.context!.currentTime;
    const end = now + (this.options.loop ? FADE.music : FADE.effect);
    level.setValueAtTime(this.level, now).linearRampToValueAtTime(0, end);
    this.source?.stop(end);
  }

  /** As soon as its file is there, it comes in where it would be by now: a fanfare keeps time with its music. */
  becomeAudible(): void {
    const join = (): void => {
      if (!this.running || this.source) return;
      this.pause();
      this.resume();
    };
    void this.file.load().then(join, () => {});
  }

  private sound(): void {
    const context = this.out.context!;
    const gain = new GainNode(context, { gain: this.level });
    gain.connect(this.out.speaker!);
    this.gain = gain;
    if (this.options.loop) {
      this.source = new MusicLoop(this.file, gain, this.options.duration, this.position);
      return;
    }
    const { rate = 1 } = this.options;
    const source = new AudioBufferSourceNode(context, { buffer: this.file.buffer, playbackRate: rate });
    source.connect(gain);
    source.onended = () => {
      if (this.source === source) this.end();
    };
    source.start(0, this.position);
    this.source = source;
  }

  private end(): void {
    this.stop();
    this.onEnded();
  }
}
