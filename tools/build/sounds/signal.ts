/*
 * Basic work on signals held as `Float32Array` at one common rate: repeatable random numbers,
 * curves drawn out sample by sample, a filter, and mixing, scaling and measuring. `filtered` gets
 * its moving pitch from `trace`. `add` and `scale` change the array they are given, while `trace`
 * and `filtered` return a new one.
 */
import type { Curve, Filter } from './recipe';

export const RATE = 44_100;

export const samples = (seconds: number): number => Math.round(seconds * RATE);

/** The same numbers in every build. */
export function randomSource(seed: number): () => number {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    // The unsigned shift and the division bring the result into the range from 0 up to, but not
    // including, 1.
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** The curve's value at each sample; `even` glides evenly to the ear, for pitches. */
export function trace(curve: Curve, length: number, even = false): Float32Array {
  const out = new Float32Array(length);
  if (typeof curve === 'number') return out.fill(curve);
  let next = 0;
  for (let i = 0; i < length; i++) {
    const t = i / RATE;
    // `next` only moves forward, so the points must stand in order of time. Of two points at one
    // time the later wins, which makes a jump.
    while (next < curve.length && curve[next][0] <= t) next++;
    // Before the first point and after the last both ends are the same point, so its value is
    // held.
    const [t0, a] = curve[Math.max(0, next - 1)];
    const [t1, b] = curve[Math.min(next, curve.length - 1)];
    const part = t1 > t0 ? (t - t0) / (t1 - t0) : 0;
    out[i] = part <= 0 ? a : even ? a * (b / a) ** part : a + (b - a) * part;
  }
  return out;
}

/** A filter that stays calm while its pitch moves. */
export function filtered(signal: Float32Array, [type, pitch, resonance = 0.7]: Filter): Float32Array {
  const out = new Float32Array(signal.length);
  const pitches = trace(pitch, signal.length, true);
  const damping = 1 / resonance;
  let [s1, s2, g] = [0, 0, 0];
  for (let i = 0; i < signal.length; i++) {
    // The limit of 0.45 * RATE keeps the tangent below its pole at half the rate.
    if (i % 16 === 0) g = Math.tan((Math.PI * Math.min(pitches[i], RATE * 0.45)) / RATE);
    const high = (signal[i] - (g + damping) * s1 - s2) / (1 + g * (g + damping));
    const band = g * high + s1;
    const low = g * band + s2;
    s1 = g * high + band;
    s2 = g * band + low;
    if (type === 'low') out[i] = low;
    else if (type === 'high') out[i] = high;
    else if (type === 'band') out[i] = band * damping;
    else out[i] = signal[i] + band * damping;
  }
  return out;
}

export function add(to: Float32Array, from: Float32Array, at = 0, gain = 1): void {
  // What would run past the end of `to` is cut off.
  const end = Math.min(from.length, to.length - at);
  for (let i = 0; i < end; i++) to[at + i] += from[i] * gain;
}

export function scale(signal: Float32Array, gain: number): void {
  for (let i = 0; i < signal.length; i++) signal[i] *= gain;
}

export function peak(...channels: Float32Array[]): number {
  let top = 0;
  for (const channel of channels) for (const value of channel) top = Math.max(top, Math.abs(value));
  return top;
}
