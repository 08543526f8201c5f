import type { Notes } from '@tools/build/sounds/recipe';

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const NAMES = ['c', 'c#', 'd', 'd#', 'e', 'f', 'f#', 'g', 'g#', 'a', 'a#', 'b'];
const KINDS: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  dim: [0, 3, 6, 9],
  '5': [0, 7],
};
/** What a digit in a figure stands for, as a place in the chord. */
const DEGREES: Record<string, number> = { '1': 0, '3': 1, '5': 2, '7': 3 };

/** The semitones above c that a chord such as "Bb", "Dm" or "A7" is made of, from its root up. */
export function chordTones(name: string): number[] {
  const [, letter, sign, kind] = /^([A-G])([#b]?)(.*)$/.exec(name) ?? [];
  if (!KINDS[kind]) throw new Error(`"${name}" is no chord`);
  const root = STEPS[letter] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
  return KINDS[kind].map((step) => (root + step + 12) % 12);
}

/** The tone's lowest place from `low` (a midi key) up. */
const place = (tone: number, low: number): number => low + ((tone - low + 120) % 12);
const nameOf = (key: number): string => `${NAMES[key % 12]}${Math.floor(key / 12) - 1}`;

/**
 * An accompaniment: `harmony` holds the chords of each bar, `figure` one or more bars that are played over them, again and
 * again. A digit is a tone of the chord, `x` the whole chord, everything else stays. All tones lie in the octave from `low`
 * up, so that the voices move little; `^` before a digit lifts it out by one octave. A chord within a bar begins on its root.
 */
export function accompany(harmony: string, figure: Notes, low: number): Notes {
  const figures = figure.split('|').map((bar) => bar.trim().split(/\s+/));
  const bars = harmony.split('|').map((bar) => bar.trim().split(/\s+/));
  return bars
    .map((chords, i) => {
      const cells = figures[i % figures.length];
      let before = 0;
      return cells
        .map((cell, j) => {
          const now = Math.floor((j * chords.length) / cells.length);
          const isNew = now !== before;
          before = now;
          const [, lift, what, mark] = /^(\^?)([1357x]?)([!?]?)$/.exec(cell) ?? [];
          if (!what) return cell;
          const tones = chordTones(chords[now]);
          if (what === 'x') return tones.map((tone) => nameOf(place(tone, low)) + mark).join('+');
          const tone = (isNew ? undefined : tones[DEGREES[what]]) ?? tones[0];
          return nameOf(place(tone, low) + (lift ? 12 : 0)) + mark;
        })
        .join(' ');
    })
    .join(' | ');
}

/** The same notes some octaves higher. */
export const octaves = (notes: Notes, up: number): Notes =>
  notes.replace(/([a-g][#b]?)(\d)/g, (_, name, octave) => `${name}${Number(octave) + up}`);

/** Silence for a number of bars. */
export const rest = (bars: number): Notes => Array(bars).fill('.').join(' | ');

export const join = (...sections: Notes[]): Notes => sections.join(' | ');
