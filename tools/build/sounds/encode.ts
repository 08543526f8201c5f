/*
 * Encodes samples as AAC with a single run of ffmpeg, however many pieces there are.
 * `encodePieces` sends all pieces through the pipe as one interleaved stream, has a filter graph
 * cut it up again, and reads the files back in the order of the pieces. `encode` is the case of
 * one piece.
 */
import { spawn } from 'node:child_process';
import { accessSync, chmodSync, constants } from 'node:fs';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import ffmpeg from '@ffmpeg-installer/ffmpeg';
import { RATE } from './signal';

/** Packages that are installed without their scripts come without the right to run. */
function program(): string {
  try {
    accessSync(ffmpeg.path, constants.X_OK);
  } catch {
    chmodSync(ffmpeg.path, 0o755);
  }
  return ffmpeg.path;
}

export interface Quality {
  kilobits: number;
  /** Samples per second. */
  rate: number;
}

/** AAC in MP4: every browser plays it, and the file says how much silence the encoder put before and after. */
export async function encode(channels: Float32Array[], quality: Quality): Promise<Buffer> {
  return (await encodePieces([channels], quality))[0]!;
}

/** Pieces of one length, each into a file of its own. */
export async function encodePieces(pieces: Float32Array[][], { kilobits, rate }: Quality): Promise<Buffer[]> {
  const dir = await mkdtemp(join(tmpdir(), 'sound-'));
  const files = pieces.map((_, i) => join(dir, `${i}.m4a`));
  // Length and channel count of the first piece are used for all of them.
  const { length } = pieces[0]![0]!;
  // The end is exclusive: with a length of 1000 the second piece is 1000 to 2000. Resetting the
  // timestamps lets each file start at 0.
  const cuts = pieces.map(
    (_, i) => `[all${i}]atrim=start_sample=${i * length}:end_sample=${(i + 1) * length},asetpts=PTS-STARTPTS[cut${i}]`,
  );
  // An output of a filter can be used only once, so each cut needs its own copy of the stream.
  const split = `[0]asplit=${pieces.length}${pieces.map((_, i) => `[all${i}]`).join('')}`;
  const input = `-f f32le -ar ${RATE} -ac ${pieces[0]!.length} -i pipe:0`.split(' ');
  const output = `-c:a aac -b:a ${kilobits}k -ar ${rate} -map_metadata -1 -fflags +bitexact -flags:a +bitexact`.split(
    ' ',
  );
  const outputs = files.flatMap((file, i) => ['-map', `[cut${i}]`, ...output, file]);
  try {
    await run([...input, '-filter_complex', [split, ...cuts].join(';'), ...outputs], interleaved(pieces));
    return await Promise.all(files.map((file) => readFile(file)));
  } finally {
    await rm(dir, { recursive: true, force: true });
  }
}

function interleaved(pieces: Float32Array[][]): Buffer {
  const width = pieces[0]!.length;
  const { length } = pieces[0]![0]!;
  const data = new Float32Array(pieces.length * length * width);
  pieces.forEach((channels, piece) => {
    channels.forEach((channel, c) => {
      // Samples of one moment lie side by side. In stereo with a length of 3, the right channel of
      // the second piece starts at 3 * 2 + 1 = 7.
      const start = piece * length * width + c;
      for (let i = 0; i < length; i++) data[start + i * width] = channel[i]!;
    });
  });
  return Buffer.from(data.buffer);
}

function run(args: string[], input: Buffer): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = spawn(program(), ['-hide_banner', '-loglevel', 'error', ...args], {
      stdio: ['pipe', 'ignore', 'pipe'],
    });
    let report = '';
    child.stderr.on('data', (text) => {
      report += text;
    });
    child.on('error', reject);
    // Unlike `exit`, `close` waits for the streams to end, so the report is complete.
    child.on('close', (code) => (code === 0 ? resolve() : reject(new Error(`the sound was not encoded: ${report}`))));
    // If ffmpeg quits early, the pipe breaks, and without a listener that error would end the
    // whole process.
    child.stdin.on('error', () => {}); // the exit code tells
    child.stdin.end(input);
  });
}
