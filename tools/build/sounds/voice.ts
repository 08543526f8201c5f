import type { Spoken } from './recipe';
import { RATE, randomSource, trace } from './signal';

/** The lower resonances of a man's mouth (Hz); those above hardly move. */
const VOWELS: Record<string, number[]> = {
  a: [760, 1150, 2450, 3400],
  A: [680, 1720, 2450, 3500],
  e: [500, 1850, 2500, 3500],
  i: [290, 2250, 3000, 3600],
  o: [520, 880, 2400, 3300],
  u: [310, 820, 2250, 3200],
  '@': [520, 1400, 2450, 3400],
  m: [230, 900, 2100, 3100],
};
const UPPER = [4500, 5600];
const WIDTHS = [80, 100, 140, 220, 300, 400];
/** Shouting is brighter than talking. */
const BRIGHT = 0.75;

/** Air through the cords in one turn, as its change: swells, then shuts with a snap. */
function cords(phase: number, snap: number): number {
  const [top, shut] = [0.42, 0.6];
  if (phase < shut) return (Math.sin((Math.PI * phase) / top) * Math.exp(3 * (phase - shut))) / 0.98;
  return -Math.exp((shut - phase) / snap);
}

function sources({ pitch, breath = 0.1, growl = 0, vibrato = [0, 0] }: Spoken, length: number): Float32Array {
  const random = randomSource(length);
  const pitches = trace(pitch, length, true);
  const out = new Float32Array(length);
  let phase = 0;
  let turn = { speed: 1, force: 1 };
  let odd = false;
  let noise = 0;
  for (let i = 0; i < length; i++) {
    const sway = vibrato[1] ? 2 ** ((Math.sin((2 * Math.PI * vibrato[0] * i) / RATE) * vibrato[1]) / 12) : 1;
    phase += (pitches[i] * sway * turn.speed) / RATE;
    if (phase >= 1) {
      phase -= 1;
      odd = !odd;
      const rough = growl * (random() - 0.5);
      turn = { speed: 1 + 0.02 * (random() - 0.5) + 0.25 * rough, force: 1 - (odd ? 0.65 * growl : 0) + 0.5 * rough };
    }
    noise = 0.6 * noise + random() - 0.5;
    const snap = Math.max(0.004 + 0.05 * breath, (1.5 * pitches[i]) / RATE);
    out[i] = turn.force * cords(phase, snap) * (1 - 0.6 * breath);
    out[i] += noise * breath * (phase < 0.6 ? 1 : 0.45);
  }
  return out;
}

/** Resonances in a row, as in a throat. */
export function speak(layer: Spoken, length: number): Float32Array {
  const out = sources(layer, length);
  const vowels = [...layer.say].map((letter) => {
    if (!VOWELS[letter]) throw new Error(`"${letter}" is no vowel`);
    return [...VOWELS[letter], ...UPPER];
  });
  for (let f = 0; f < WIDTHS.length; f++) {
    const keys = vowels.map((vowel, i): [number, number] => [
      (((i + 0.5) / vowels.length) * length) / RATE,
      Math.min(vowel[f] / (layer.size ?? 1), RATE * 0.4),
    ]);
    const centres = trace(keys, length, true);
    let [a, b, c, y1, y2] = [0, 0, 0, 0, 0];
    for (let i = 0; i < length; i++) {
      if (i % 32 === 0) {
        const r = Math.exp((-Math.PI * WIDTHS[f]) / (layer.size ?? 1) / RATE);
        c = -r * r;
        b = 2 * r * Math.cos((2 * Math.PI * centres[i]) / RATE);
        a = 1 - b - c;
      }
      const y = a * out[i] + b * y1 + c * y2;
      y2 = y1;
      y1 = y;
      out[i] = y;
    }
  }
  for (let i = length - 1; i > 0; i--) out[i] -= BRIGHT * out[i - 1];
  return out;
}
