/*
 * Turns a text of bars and cells into one flat list of notes with start, length, key and force.
 * `readNotes` walks through the cells and remembers which notes still sound, `readNote` takes the
 * mark off a name, and `keyOf` works out the key where no drum fits.
 */
import type { Instrument, Notes } from './recipe';

/** Times in cells' own unit: bars for music. */
export interface Note {
  start: number;
  length: number;
  key: number;
  /** From 1 to 127. */
  force: number;
}

/** Names for the keys of a drum kit. */
const DRUMS: Record<string, number> = {
  kick: 36,
  stick: 37,
  snare: 38,
  clap: 39,
  hat: 42,
  open: 46,
  low: 41,
  mid: 45,
  high: 48,
  crash: 49,
  ride: 51,
  splash: 55,
  bell: 56,
  shaker: 70,
  guiro: 73,
  triangle: 81,
};
const STEPS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const FORCE = { '': 84, '!': 112, '?': 54 };

export function keyOf(name: string): number {
  const [, step, sign, octave] = /^([a-g])([#b]?)(-?\d)$/.exec(name) ?? [];
  if (!step) throw new Error(`"${name}" is no note`);
  return (Number(octave) + 1) * 12 + STEPS[step] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
}

/** Each bar is one unit long. */
export function readNotes(text: Notes, instrument: Instrument): { notes: Note[]; bars: number } {
  const notes: Note[] = [];
  // Only a closing bar line is dropped. An empty bar elsewhere has one empty cell, at which
  // `keyOf` throws.
  const bars = text.trim().replace(/\|$/, '').split('|');
  let held: Note[] = [];
  bars.forEach((bar, i) => {
    const cells = bar.trim().split(/\s+/);
    cells.forEach((cell, j) => {
      const length = 1 / cells.length;
      // `held` shares its objects with `notes`, so this lengthens notes already listed, also from
      // an earlier bar.
      if (cell === '-') for (const note of held) note.length += length;
      else if (cell === '.') held = [];
      else
        held = cell.split('+').map((name) => ({ start: i + j / cells.length, length, ...readNote(name, instrument) }));
      // On `-` the held notes are in the list already, and pushing them again would double them.
      if (cell !== '-') notes.push(...held);
    });
  });
  return { notes, bars: bars.length };
}

function readNote(text: string, instrument: Instrument): { key: number; force: number } {
  const [, name, mark] = /^(.*?)([!?]?)$/.exec(text)!;
  const drum = 'kit' in instrument && DRUMS[name];
  return { key: drum || keyOf(name), force: FORCE[mark as keyof typeof FORCE] };
}
