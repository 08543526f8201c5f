/*
 * Pins down how a text of notes becomes keys, times and forces, for melodic instruments and for
 * drums. Times are exact numbers in bars, while forces are only compared with one another, so
 * their values can change without touching these tests.
 */
import { expect, test } from 'vitest';
import { keyOf, readNotes } from './notes';

const PIANO = { program: 0 };
const KIT = { kit: 0 };

test('names of notes', () => {
  // In bb3 the first b is the step and the second the flat: (3 + 1) * 12 + 11 - 1 = 58.
  expect(['c4', 'a4', 'bb3', 'f#5', 'c-1'].map(keyOf)).toEqual([60, 69, 58, 78, 0]);
  expect(() => keyOf('h4')).toThrow('"h4" is no note');
});

test.each([
  [
    'the cells of a bar share it',
    'c4 d4 | e4',
    PIANO,
    [
      [0, 0.5, 60],
      [0.5, 0.5, 62],
      [1, 1, 64],
    ],
  ],
  [
    'a note is held, over the bar line too',
    'c4 - . d4 | - .',
    PIANO,
    [
      [0, 0.5, 60],
      [0.75, 0.75, 62],
    ],
  ],
  ['silence ends what was held', 'c4 . - .', PIANO, [[0, 0.25, 60]]],
  [
    'chords',
    'c4+e4! -',
    PIANO,
    [
      [0, 1, 60],
      [0, 1, 64],
    ],
  ],
  [
    'drums',
    'kick+hat? snare',
    KIT,
    [
      [0, 0.5, 36],
      [0, 0.5, 42],
      [0.5, 0.5, 38],
    ],
  ],
])('%s', (_, text, instrument, expected) => {
  expect(readNotes(text, instrument).notes.map(({ start, length, key }) => [start, length, key])).toEqual(expected);
});

test('marks make a note strong or soft', () => {
  const [plain, strong, soft] = readNotes('c4 c4! c4?', PIANO).notes.map(({ force }) => force);
  expect(soft).toBeLessThan(plain);
  expect(strong).toBeGreaterThan(plain);
});
