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
const BRIGHT = 0.88;

/** A voice as sound: what the cords and the air give, through resonances in a row as in a throat. */
export function speak(layer: Spoken, length: number): Float32Array {
  const letters = [...layer.say];
  const curve = (values: number[], even: boolean) =>
    trace(
      values.map((value, i) => [(((i + 0.5) / values.length) * length) / RATE, value]),
      length,
      even,
    );
  const out = breathe(
    layer,
    curve(
      letters.map((letter) => (letter === 'h' ? 0 : 1)),
      false,
    ),
  );
  const mouths = letters.map((letter, i) => mouth(letter === 'h' ? letters[i + 1] : letter));
  const size = layer.size ?? 1;
  WIDTHS.forEach((width, k) => {
    const pitches = mouths.map((resonances) => Math.min(resonances[k] / size, RATE * 0.4));
    resonate(out, curve(pitches, true), width / size);
  });
  for (let i = length - 1; i > 0; i--) out[i] -= BRIGHT * out[i - 1];
  return out;
}

function mouth(letter: string): number[] {
  if (!VOWELS[letter]) throw new Error(`"${letter}" can't be said`);
  return [...VOWELS[letter], ...UPPER];
}

/** The sound at the cords; `voiced` is 0 where there is only air. */
function breathe({ pitch, breath = 0.1, growl = 0, vibrato = [0, 0] }: Spoken, voiced: Float32Array): Float32Array {
  const random = randomSource(voiced.length);
  const pitches = trace(pitch, voiced.length, true);
  let phase = 0;
  let turn = { speed: 1, force: 1 };
  let odd = false;
  let noise = 0;
  return voiced.map((voice, i) => {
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
    const air = noise * Math.max(breath * (phase < SHUT ? 1 : 0.45), 0.5 * (1 - voice));
    return turn.force * cords(phase, snap) * (1 - 0.6 * breath) * voice + air;
  });
}

const SHUT = 0.6;

/** How the flow of air changes in one turn of the cords: swells, then stops with a snap. */
function cords(phase: number, snap: number): number {
  if (phase < SHUT) return Math.sin((Math.PI * phase) / 0.42) * Math.exp(3 * (phase - SHUT));
  return -Math.exp((SHUT - phase) / snap);
}

function resonate(signal: Float32Array, pitches: Float32Array, width: number): void {
  const keep = Math.exp((-Math.PI * width) / RATE);
  let [gain, last, older, y1, y2] = [0, 0, 0, 0, 0];
  for (let i = 0; i < signal.length; i++) {
    if (i % 32 === 0) {
      last = 2 * keep * Math.cos((2 * Math.PI * pitches[i]) / RATE);
      older = -keep * keep;
      gain = 1 - last - older;
    }
    const y = gain * signal[i] + last * y1 + older * y2;
    y2 = y1;
    y1 = y;
    signal[i] = y;
  }
}
