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
export async function encode(channels: Float32Array[], { kilobits, rate }: Quality): Promise<Buffer> {
  const dir = await mkdtemp(join(tmpdir(), 'sound-'));
  const file = join(dir, 'sound.m4a');
  const input = `-f f32le -ar ${RATE} -ac ${channels.length} -i pipe:0`;
  const output = `-c:a aac -b:a ${kilobits}k -ar ${rate} -map_metadata -1 -fflags +bitexact -flags:a +bitexact`;
  try {
    await run([...`${input} ${output}`.split(' '), file], interleaved(channels));
    return await readFile(file);
  } finally {
    await rm(dir, { recursive: true, force: true });
  }
}

function interleaved(channels: Float32Array[]): Buffer {
  const data = new Float32Array(channels[0].length * channels.length);
  channels.forEach((channel, c) => {
    for (let i = 0; i < channel.length; i++) data[i * channels.length + c] = channel[i];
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
    child.on('close', (code) => (code === 0 ? resolve() : reject(new Error(`the sound was not encoded: ${report}`))));
    child.stdin.on('error', () => {}); // the exit code tells
    child.stdin.end(input);
  });
}
