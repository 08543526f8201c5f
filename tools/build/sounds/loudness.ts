import { RATE } from './signal';

/** Loudness as broadcasters measure it (BS.1770): an ear-like filter, then the energy of blocks of 0.4 s. */

type Biquad = [b0: number, b1: number, b2: number, a1: number, a2: number];

function headShelf(): Biquad {
  const k = Math.tan((Math.PI * 1681.97) / RATE);
  const high = 10 ** (3.99984 / 20);
  const band = high ** 0.49967;
  const q = 0.70718;
  const a0 = 1 + k / q + k * k;
  return [
    (high + (band * k) / q + k * k) / a0,
    (2 * (k * k - high)) / a0,
    (high - (band * k) / q + k * k) / a0,
    (2 * (k * k - 1)) / a0,
    (1 - k / q + k * k) / a0,
  ];
}

function lowCut(): Biquad {
  const k = Math.tan((Math.PI * 38.135) / RATE);
  const q = 0.50033;
  const a0 = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}

const HEAD = headShelf();
const LOW_CUT = lowCut();
const STEP = RATE / 10;

/** Filters that fade into silence would crawl through numbers too small for the processor. */
const FAINT = 1e-25;

/** What the ear hears of a channel: its energy in steps of 0.1 s. */
function energies(channel: Float32Array): number[] {
  const steps = new Array<number>(Math.ceil(channel.length / STEP)).fill(0);
  const [b0, b1, b2, a1, a2] = HEAD;
  const [c0, c1, c2, d1, d2] = LOW_CUT;
  let [s1, s2, t1, t2] = [0, 0, 0, 0];
  for (let step = 0, i = 0; step < steps.length; step++) {
    const end = Math.min(channel.length, i + STEP);
    let sum = 0;
    for (; i < end; i++) {
      const x = channel[i] + FAINT;
      const y = b0 * x + s1;
      s1 = b1 * x - a1 * y + s2;
      s2 = b2 * x - a2 * y;
      const z = c0 * y + t1;
      t1 = c1 * y - d1 * z + t2;
      t2 = c2 * y - d2 * z;
      sum += z * z;
    }
    steps[step] = sum;
  }
  return steps;
}

const decibels = (energy: number): number => -0.691 + 10 * Math.log10(energy);
const mean = (values: number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Blocks of 0.4 s that start every 0.1 s. A single channel comes out of both speakers. */
function blocks(channels: Float32Array[]): number[] {
  const steps = channels.map(energies);
  const count = Math.max(1, steps[0].length - 3);
  return Array.from({ length: count }, (_, i) => {
    const sum = steps.reduce((all, one) => all + one.slice(i, i + 4).reduce((a, b) => a + b, 0), 0);
    return (sum * (2 / channels.length)) / (4 * STEP);
  });
}

/** LUFS of the loudest 0.4 s. */
export function loudestMoment(...channels: Float32Array[]): number {
  return decibels(Math.max(...blocks(channels)));
}

/** LUFS of the whole; silence and rests don't count. */
export function loudness(...channels: Float32Array[]): number {
  const heard = blocks(channels).filter((energy) => decibels(energy) > -70);
  if (!heard.length) return Number.NEGATIVE_INFINITY;
  const floor = mean(heard) / 10;
  return decibels(mean(heard.filter((energy) => energy > floor)));
}
