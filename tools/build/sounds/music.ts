import { play } from './bank';
import { loudness } from './loudness';
import { type Note, readNotes } from './notes';
import type { Music, Part } from './recipe';
import { echo } from './room';
import { add, filtered, randomSource, samples, scale } from './signal';

type Stereo = [Float32Array, Float32Array];

/** What sounds on after the last bar. */
const TAIL = 2.5;
/** A loop is decoded piece by piece while it plays: the whole would take 20 MB and a long moment. */
const PIECE = 4;
/** Each piece begins before its time and carries on after it, so that one can pass into the next. */
const OVERLAP = 0.06;
/** Peaks are rounded off from here, and end below the sum of both: effects need room above the music. */
const SOFT = 0.4;
const SOFTER = 0.2;

export async function renderMusic(music: Music): Promise<{ channels: Stereo; duration: number }> {
  const { tempo, parts, loop } = music;
  const bar = (60 / tempo) * 4;
  const scores = parts.map((part) => readNotes(part.notes, part.instrument));
  const { bars } = scores[0];
  scores.forEach((score, i) => {
    if (score.bars !== bars) throw new Error(`part ${i + 1} has ${score.bars} bars, the first has ${bars}`);
  });
  const length = bars * bar;
  const channels: Stereo = [new Float32Array(samples(length + TAIL)), new Float32Array(samples(length + TAIL))];
  const hall = new Float32Array(channels[0].length);
  for (const [i, part] of parts.entries()) {
    const sound = await play(performed(scores[i].notes, part, bar, i), part.instrument, length + TAIL);
    const gain = 10 ** (((part.level ?? 0) - 20 - loudness(...sound)) / 20);
    const angle = ((part.pan ?? 0) + 1) * (Math.PI / 4);
    [Math.cos(angle), Math.sin(angle)].forEach((side, ear) => {
      add(channels[ear], sound[ear], 0, gain * side * Math.SQRT2);
      add(hall, sound[ear], 0, (gain * (part.room ?? 0.2)) / 2);
    });
  }
  echo(hall, 1.1, 1.4).forEach((side, ear) => {
    add(channels[ear], filtered(side, ['high', 250]));
  });
  const whole = loop ? (channels.map((channel) => wrapped(channel, length)) as Stereo) : channels;
  master(whole, music.loudness);
  return { channels: whole, duration: loop ? length : whole[0].length / samples(1) };
}

/** Nobody plays like a machine: a few milliseconds and a little force of difference. */
function performed(notes: Note[], { gate = 0.9 }: Part, bar: number, seed: number): Note[] {
  const random = randomSource(seed + 1);
  return notes.map(({ start, length, key, force }) => ({
    start: start * bar + random() * 0.006,
    length: length * bar * gate,
    key,
    force: Math.round(force + random() * 10 - 5),
  }));
}

function wrapped(channel: Float32Array, seconds: number): Float32Array {
  const length = samples(seconds);
  const turn = channel.slice(0, length);
  add(turn, channel.subarray(length));
  return turn;
}

/** Pieces of the same length: whatever silence a decoder adds, it is the same for each. */
export function cutLoop(turn: Stereo): Stereo[] {
  const whole = turn[0].length;
  const count = Math.max(1, Math.round(whole / samples(PIECE)));
  const over = samples(OVERLAP);
  const length = Math.round(whole / count) + 2 * over;
  return Array.from({ length: count }, (_, i) => {
    const start = Math.round((i * whole) / count) - over + whole;
    return turn.map((channel) => Float32Array.from({ length }, (_, at) => channel[(start + at) % whole]!)) as Stereo;
  });
}

/** Sets the loudness and rounds off what would be cut; no memory, so that a loop stays one. */
function master(channels: Stereo, wanted: number): void {
  const gain = 10 ** ((wanted - loudness(...channels)) / 20);
  for (const channel of channels) {
    scale(channel, gain);
    for (let i = 0; i < channel.length; i++) {
      const over = Math.abs(channel[i]) - SOFT;
      if (over > 0) channel[i] = Math.sign(channel[i]) * (SOFT + SOFTER * Math.tanh(over / SOFTER));
    }
  }
}
