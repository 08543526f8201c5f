import { expect, test } from 'vitest';
import { accompany, chordTones, octaves } from './harmony';

test('chords from their names', () => {
  expect(chordTones('Dm')).toEqual([2, 5, 9]);
  expect(chordTones('Bb7')).toEqual([10, 2, 5, 8]);
  expect(() => chordTones('Hm')).toThrow();
});

test.each([
  ['tones by their place in the chord', 'Dm | A7', '1 . 5 ^1', 60, 'd4 . a4 d5 | a4 . e4 a5'],
  ['whole chords within an octave', 'F', 'x! -', 57, 'f4!+a3!+c4! -'],
  ['a chord inside a bar begins on its root', 'Dm Gm', '1 5 5 5', 48, 'd3 a3 g3 d3'],
  ['figures take turns', 'C | C | C', '1 | 3', 60, 'c4 | e4 | c4'],
])('%s', (_, harmony, figure, low, expected) => {
  expect(accompany(harmony, figure, low)).toBe(expected);
});

test('octaves up and down', () => expect(octaves('bb4! . c#5+e5?', -1)).toBe('bb3! . c#4+e4?'));
