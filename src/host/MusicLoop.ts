import { log } from '@/engine';
import type { BrowserSound } from './BrowserSound';

/** Seconds in which one piece passes into the next. */
const PASSAGE = 0.02;

/** Music that goes round and round. Each piece is decoded while the one before it sounds. */
export class MusicLoop {
  private isStopped = false;
  private readonly sources = new Set<AudioBufferSourceNode>();
  /** Seconds of one piece. */
  private readonly step: number;

  constructor(
    private readonly sound: BrowserSound,
    private readonly out: AudioNode,
    duration: number,
    position: number,
  ) {
    this.step = duration / sound.pieces;
    this.run(position).catch((error) => log.warn('music breaks off:', error));
  }

  stop(when: number): void {
    this.isStopped = true;
    for (const source of this.sources) source.stop(when);
  }

  private async run(position: number): Promise<void> {
    let turn = Math.floor(position / this.step);
    const first = this.decode(turn);
    // Whoever waits, even for nothing, comes after the fanfare that began in the same moment.
    let buffer = first instanceof AudioBuffer ? first : await first;
    const origin = this.out.context.currentTime - position;
    let before = Promise.resolve();
    while (!this.isStopped) {
      const ended = this.play(buffer, origin + turn * this.step);
      buffer = await this.decode(++turn);
      await before;
      before = ended;
    }
  }

  private decode(turn: number): AudioBuffer | Promise<AudioBuffer> {
    return this.sound.decode(turn % this.sound.pieces);
  }

  /** Comes in where it would be by now when its beginning has passed. */
  private play(buffer: AudioBuffer, begin: number): Promise<void> {
    const { context } = this.out;
    const end = begin + this.step;
    const early = begin - PASSAGE;
    const start = Math.max(context.currentTime, early);
    const source = new AudioBufferSourceNode(context, { buffer });
    const gain = new GainNode(context);
    if (start === early) gain.gain.setValueAtTime(0, early).linearRampToValueAtTime(1, begin);
    gain.gain.setValueAtTime(1, Math.max(start, end - PASSAGE)).linearRampToValueAtTime(0, end);
    source.connect(gain).connect(this.out);
    // The piece's own time lies in the middle of what was decoded.
    source.start(start, Math.max(0, (buffer.duration - this.step) / 2 + start - begin));
    source.stop(Math.max(start, end));
    this.sources.add(source);
    return new Promise((resolve) => {
      source.onended = () => {
        this.sources.delete(source);
        gain.disconnect();
        resolve();
      };
    });
  }
}
