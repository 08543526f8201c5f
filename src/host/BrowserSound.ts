/** Brings a file until it can be unpacked. */
export type Bring = (unpack: (file: Blob) => Promise<void>) => Promise<void>;

/** A file that is fetched when it can be heard. Music consists of pieces: files of their own, one behind the other. */
export class BrowserSound {
  /** The whole, or the first piece: music begins together with what is heard beside it. */
  buffer: AudioBuffer | null = null;
  private file = new ArrayBuffer(0);
  private starts: number[] = [];
  private job: Promise<void> | null = null;

  constructor(
    private readonly bring: Bring,
    private readonly decoder: BaseAudioContext,
  ) {}

  get isLoaded(): boolean {
    return this.buffer !== null;
  }

  get pieces(): number {
    return this.starts.length;
  }

  load(): Promise<void> {
    this.job ??= this.bring((file) => this.unpack(file)).catch((error) => {
      this.job = null;
      throw error;
    });
    return this.job;
  }

  /** The first piece is there without waiting. */
  decode(piece: number): AudioBuffer | Promise<AudioBuffer> {
    if (piece === 0 && this.buffer) return this.buffer;
    return this.decoder.decodeAudioData(this.file.slice(this.starts[piece], this.starts[piece + 1]));
  }

  private async unpack(file: Blob): Promise<void> {
    this.file = await file.arrayBuffer();
    this.starts = findFiles(new DataView(this.file));
    this.buffer = await this.decode(0);
    if (this.pieces === 1) this.file = new ArrayBuffer(0);
  }
}

const FILE_TYPE = 0x66747970; // "ftyp"

/** A file is a row of boxes, each with its size and its type; the first one names the type of the file. */
function findFiles(bytes: DataView): number[] {
  const starts: number[] = [];
  for (let at = 0; at + 8 <= bytes.byteLength; at += Math.max(8, bytes.getUint32(at))) {
    if (at === 0 || bytes.getUint32(at + 4) === FILE_TYPE) starts.push(at);
  }
  return starts;
}
