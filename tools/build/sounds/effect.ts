/*
 * Renders an effect as a single channel. Each layer gets a raw signal from `source`, then ring,
 * drive and filters, is brought to a peak of 1, and only then shaped and repeated. `renderEffect`
 * lays the layers into one mix at their start times, adds the room, trims the ends and sets the
 * loudness last, when nothing else can change it.
 */
import { play } from './bank';
import { loudestMoment } from './loudness';
import { readNotes } from './notes';
import type { Effect, Layer, Played, Shape, Struck, Tone } from './recipe';
import { echo } from './room';
import { add, filtered, peak, RATE, randomSource, samples, scale, trace } from './signal';
import { speak } from './voice';

const RING_OUT = 1.5;
const CEILING = 0.7;
/** Below this share of the peak nothing is heard any more. */
const SILENCE = 0.002;
const FADE = 0.008;

/** How loud it is on a phone, whose speaker has no bass. */
export const heard = (sound: Float32Array): number => loudestMoment(filtered(sound, ['high', 300]));

export async function renderEffect({ layers, loudness, room = 0 }: Effect): Promise<Float32Array> {
  const parts = await Promise.all(layers.map(renderLayer));
  const silent = parts.findIndex((part) => !peak(part));
  if (silent >= 0) throw new Error(`layer ${silent + 1} is silent`);
  const starts = layers.map(({ at = 0 }) => samples(at));
  const ends = parts.map((part, i) => starts[i] + part.length);
  const mix = new Float32Array(Math.max(...ends) + (room ? samples(0.25) : 0));
  for (const [i, part] of parts.entries()) add(mix, part, starts[i], layers[i].gain);
  if (room) for (const side of echo(mix, 0.35, 0.6)) add(mix, side, 0, room / 2);
  const sound = trimmed(filtered(mix, ['high', 60]));
  // Decibels to a factor: 6 dB too loud gives 10 ** (-6 / 20), about 0.5. The ceiling wins over
  // the wish, so a sound with sharp peaks may end up quieter than asked.
  const wanted = 10 ** ((loudness - heard(sound)) / 20);
  scale(sound, Math.min(wanted, CEILING / peak(sound)));
  return sound;
}

async function renderLayer(layer: Layer): Promise<Float32Array> {
  let signal = await source(layer);
  if (layer.ring) {
    // Multiplying by a sine replaces each frequency by its sum and difference with it: 300 Hz with
    // a ring of 100 becomes 200 and 400.
    const tone = oscillate({ wave: 'sine', pitch: layer.ring }, signal.length);
    signal = signal.map((value, i) => value * tone[i]);
  }
  if (layer.drive) {
    // Measured against the peak, so that the same drive distorts loud and quiet sources alike.
    const push = layer.drive / (peak(signal) || 1);
    signal = signal.map((value) => Math.tanh(value * push));
  }
  // A single filter is an array too; only in a list of filters is the first element itself an
  // array.
  const filters = layer.filter ? (Array.isArray(layer.filter[0]) ? layer.filter : [layer.filter]) : [];
  for (const filter of filters as Parameters<typeof filtered>[1][]) signal = filtered(signal, filter);
  // Filters change levels a lot; `gain` is to mean the same for every layer.
  scale(signal, 1 / (peak(signal) || 1));
  shape(signal, layer);
  return repeated(signal, layer);
}

/**
 * Played and struck layers know their own length. The others last as long as their envelope: 0.01,
 * 0.1 and 0.2 give 0.31 s.
 */
function source(layer: Layer): Float32Array | Promise<Float32Array> {
  if ('play' in layer) return played(layer);
  if ('strike' in layer) return struck(layer);
  if (!layer.env) throw new Error('a layer that does not ring by itself needs an env');
  const length = samples(layer.env[0] + layer.env[1] + layer.env[2]);
  return 'say' in layer ? speak(layer, length) : oscillate(layer, length);
}

async function played({ play: text, instrument, step = 0.1 }: Played): Promise<Float32Array> {
  const { notes, bars } = readNotes(text, instrument);
  if (bars > 1) throw new Error('an effect has no bars');
  // Notes are timed in shares of the bar, and each word of the text takes one step: four words of
  // 0.1 s make a bar of 0.4 s, where a note at 0.5 starts after 0.2 s.
  const length = text.trim().split(/\s+/).length * step;
  for (const note of notes) {
    note.start *= length;
    note.length *= length;
  }
  const [left, right] = await play(notes, instrument, length + RING_OUT);
  return left.map((value, i) => value + right[i]);
}

function struck({ strike, modes }: Struck): Float32Array {
  const out = new Float32Array(samples(Math.max(...modes.map(([, , seconds]) => seconds))));
  modes.forEach(([ratio, gain, seconds], k) => {
    const turn = (2 * Math.PI * strike * ratio) / RATE;
    // The factor per sample that brings a mode down to a thousandth of its level after `seconds`.
    const fall = 0.001 ** (1 / (seconds * RATE));
    let level = gain;
    for (let i = 0; i < out.length; i++) {
      // Each mode starts at another phase, mostly not at zero, so the first 20 samples fade in to
      // avoid a click.
      out[i] += Math.sin(turn * i + k) * level * Math.min(1, i / 20);
      level *= fall;
    }
  });
  return out;
}

/** Rounds off the jump of a saw or square wave, which would sound harsh. */
function corner(phase: number, step: number): number {
  // Phase and step are in turns, and only the sample on either side of the jump is touched. A saw
  // at phase 0 would be -1; less the corner of -1 it is 0, the middle of the jump.
  if (phase < step) return 2 * (phase / step) - (phase / step) ** 2 - 1;
  if (phase > 1 - step) return ((phase - 1) / step) ** 2 + 2 * ((phase - 1) / step) + 1;
  return 0;
}

function oscillate({ wave, pitch = 440, vibrato = [0, 0], fm = [0, 0] }: Tone, length: number): Float32Array {
  const out = new Float32Array(length);
  const random = randomSource(length);
  if (wave === 'noise') return out.map(() => random() * 2 - 1);
  const pitches = trace(pitch, length, true);
  const depth = trace(fm[1], length);
  let phase = 0;
  let turns = 0;
  for (let i = 0; i < length; i++) {
    // The depth is in semitones: 12 would sway an octave up and down.
    const sway = vibrato[1] ? 2 ** ((Math.sin((2 * Math.PI * vibrato[0] * i) / RATE) * vibrato[1]) / 12) : 1;
    const step = (pitches[i] * sway) / RATE;
    // Adding up steps keeps the wave unbroken while the pitch glides.
    turns += step;
    phase = turns % 1;
    // Takes `turns` and not `phase`, since with a ratio such as 1.5 the modulator would jump at
    // each wrap.
    if (wave === 'sine') out[i] = Math.sin(2 * Math.PI * (turns + depth[i] * Math.sin(2 * Math.PI * turns * fm[0])));
    else if (wave === 'triangle') out[i] = 1 - 4 * Math.abs(phase - 0.5);
    else if (wave === 'saw') out[i] = 2 * phase - 1 - corner(phase, step);
    else out[i] = (phase < 0.5 ? 1 : -1) + corner(phase, step) - corner((phase + 0.5) % 1, step);
  }
  return out;
}

function shape(signal: Float32Array, { env, tremolo }: Shape): void {
  if (env) {
    const [rise, hold, fall] = env.map((seconds) => seconds * RATE);
    for (let i = 0; i < signal.length; i++) {
      if (i < rise) signal[i] *= Math.sin((Math.PI / 2) * (i / rise));
      else if (i > rise + hold) signal[i] *= Math.max(0, 1 - (i - rise - hold) / fall) ** 2.5;
    }
  }
  if (tremolo) {
    const rates = trace(tremolo[0], signal.length);
    let turns = 0;
    for (let i = 0; i < signal.length; i++) {
      turns += rates[i] / RATE;
      // Swings between 1 and 1 less the depth, starting at 1.
      signal[i] *= 1 - tremolo[1] * (0.5 - 0.5 * Math.cos(2 * Math.PI * turns));
    }
  }
}

function repeated(signal: Float32Array, { repeat }: Shape): Float32Array {
  if (!repeat) return signal;
  const [times, every, gain = 1] = repeat;
  // Copies overlap when `every` is shorter than the signal. Three times with a gain of 0.5 sound
  // at 1, 0.5 and 0.25.
  const out = new Float32Array(signal.length + samples(every * (times - 1)));
  for (let i = 0; i < times; i++) add(out, signal, samples(every * i), gain ** i);
  return out;
}

function trimmed(signal: Float32Array): Float32Array {
  const floor = peak(signal) * SILENCE;
  const first = signal.findIndex((value) => Math.abs(value) > floor);
  const last = signal.findLastIndex((value) => Math.abs(value) > floor);
  const out = signal.slice(Math.max(0, first - 20), last + 1);
  const fade = Math.min(samples(FADE), out.length);
  // Counts back from the end, so the very last sample becomes 0.
  for (let i = 0; i < fade; i++) out[out.length - 1 - i] *= i / fade;
  return out;
}
