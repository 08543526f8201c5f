import { RATE } from './signal';

/** Delays in ms that share no divisor, four for each ear. */
const DELAYS = [
  [11.3, 17.9, 23.3, 29.1],
  [12.7, 16.1, 24.7, 31.3],
];

/** The echo of a room on both sides; `seconds` until it is gone, `size` stretches the ways of the sound. */
export function echo(signal: Float32Array, seconds: number, size = 1): [Float32Array, Float32Array] {
  const sides = DELAYS.map((delays) => {
    const out = new Float32Array(signal.length);
    const lines = delays.map((ms) => new Float32Array(Math.round((ms * size * RATE) / 1000)));
    const keep = delays.map((ms) => 0.001 ** ((ms * size) / 1000 / seconds));
    const soft = [0, 0, 0, 0];
    for (let i = 0; i < signal.length; i++) {
      const heard = lines.map((line, k) => {
        soft[k] += 0.55 * (line[i % line.length] - soft[k]);
        return soft[k] * keep[k];
      });
      const sum = heard[0] + heard[1] + heard[2] + heard[3];
      // Each line feeds the others, so that the echo thickens.
      for (let k = 0; k < 4; k++) lines[k][i % lines[k].length] = signal[i] + heard[k] - sum / 2;
      out[i] = sum * 0.4;
    }
    return out;
  });
  return [sides[0], sides[1]];
}
