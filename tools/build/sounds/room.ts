import { RATE } from './signal';

/** Delays in ms that share no divisor, four for each ear. */
const DELAYS = [
  [11.3, 17.9, 23.3, 29.1],
  [12.7, 16.1, 24.7, 31.3],
];

/** The echo of a room on both sides; `seconds` until it is gone, `size` stretches the ways of the sound. */
export function echo(signal: Float32Array, seconds: number, size = 1): [Float32Array, Float32Array] {
  const [left, right] = DELAYS.map((delays) => side(signal, delays, seconds, size));
  return [left, right];
}

function side(signal: Float32Array, delays: number[], seconds: number, size: number): Float32Array {
  const out = new Float32Array(signal.length);
  const lines = delays.map((ms) => new Float32Array(Math.round((ms * size * RATE) / 1000)));
  const keep = delays.map((ms) => 0.001 ** ((ms * size) / 1000 / seconds));
  const at = [0, 0, 0, 0];
  const soft = [0, 0, 0, 0];
  for (let i = 0; i < signal.length; i++) {
    let sum = 0;
    for (let k = 0; k < 4; k++) {
      soft[k] += 0.55 * (lines[k][at[k]] * keep[k] - soft[k]);
      sum += soft[k];
    }
    // Each line feeds the others, so that the echo thickens.
    for (let k = 0; k < 4; k++) {
      lines[k][at[k]] = signal[i] + soft[k] - sum / 2;
      if (++at[k] === lines[k].length) at[k] = 0;
    }
    out[i] = sum * 0.4;
  }
  return out;
}
