/*
 * Checks sounds from end to end: measured loudness against a known sine, effects made of each of
 * the four kinds of layer, loops and their pieces, and a file as `BrowserSound` takes it apart.
 * `sine` and `piece` give the cases their input. The cases look at levels, lengths and joins.
 */
import { expect, test, vi } from 'vitest';
import { BrowserSound } from '@/host/BrowserSound';
import { heard, renderEffect } from './effect';
import { loudestMoment, loudness } from './loudness';
import { cutLoop, renderMusic } from './music';
import type { Layer, Music } from './recipe';
import { render } from './render';
import { RATE } from './signal';

// The first note loads the sound bank.
vi.setConfig({ testTimeout: 60_000 });

/**
 * Two seconds of tone. A tenth of the amplitude is 20 dB less, hence the -20 below.
 */
const sine = (amplitude: number) =>
  Float32Array.from({ length: 2 * RATE }, (_, i) => amplitude * Math.sin((2 * Math.PI * 997 * i) / RATE));

test('loudness agrees with the standard: a full sine of 997 Hz on both sides is 0 LUFS', () => {
  expect(loudness(sine(1), sine(1))).toBeCloseTo(0, 1);
  expect(loudness(sine(0.1), sine(0.1))).toBeCloseTo(-20, 1);
  // One channel alone has to give the same number as the same sine on both sides.
  expect(loudestMoment(sine(0.1))).toBeCloseTo(-20, 1);
});

test.each<[string, Layer]>([
  [
    'an oscillator',
    {
      wave: 'saw',
      pitch: [
        [0, 200],
        [0.2, 800],
      ],
      env: [0.01, 0.1, 0.1],
      filter: ['low', 2000],
    },
  ],
  ['a blow', { strike: 800, modes: [[1, 1, 0.2]] }],
  ['a voice', { say: 'haom', pitch: 200, env: [0.01, 0.1, 0.2], growl: 0.5 }],
  ['an instrument', { play: 'c5 e5', instrument: { program: 12 } }],
])('%s comes out as loud as it is wanted, at once, and ends in silence', async (_, layer) => {
  const sound = await renderEffect({ loudness: -24, layers: [layer] });
  expect(heard(sound)).toBeCloseTo(-24, 1);
  // 0.012 s are about 529 samples, and the first value above 0.01 has to come before that.
  expect(sound.findIndex((value) => Math.abs(value) > 0.01)).toBeLessThan(0.012 * RATE);
  expect(Math.abs(sound.at(-1)!)).toBeLessThan(0.001);
});

test('a layer that makes no sound is a mistake', async () => {
  // The notation is valid, so the error comes from the silence and not from reading the notes.
  const silent: Layer = { play: '. .', instrument: { program: 12 } };
  await expect(renderEffect({ loudness: -20, layers: [silent] })).rejects.toThrow('layer 1 is silent');
});

/**
 * At tempo 240 a quarter takes 0.25 s and a bar 1 s, so the two bars last 2 s. `more` replaces
 * whole fields, `parts` included.
 */
const piece = (more: Partial<Music>): Music => ({
  tempo: 240,
  loudness: -18,
  parts: [{ instrument: { program: 14 }, notes: 'c5 . | . g5' }],
  ...more,
});

test('a loop goes on where it ends, with what still rang', async () => {
  const { channels, duration } = await renderMusic(piece({ loop: true }));
  expect(duration).toBe(2);
  for (const channel of channels) {
    // One sample more or less would shift the beat at every turn of the loop.
    expect(channel.length).toBe(duration * RATE);
    expect(Math.max(...channel.subarray(0, 100))).toBeGreaterThan(0.001);
  }
  expect(loudness(...channels)).toBeCloseTo(-18, 0);
});

test('the pieces of a loop pass into each other, the last one into the first', () => {
  // Each sample holds its own index, so a piece cut at the wrong place shows in its values.
  const turn = Float32Array.from({ length: 9 * RATE }, (_, i) => i);
  const pieces = cutLoop([turn, turn]).map(([left]) => left);
  const step = turn.length / pieces.length;
  expect(pieces.length).toBe(2);
  expect(new Set(pieces.map((one) => one.length)).size).toBe(1);
  // A piece is longer than the step by this much, and its tail repeats the head of the next piece.
  // The modulo below lets the last piece meet the first.
  const over = pieces[0]!.length - step;
  pieces.forEach((one, i) => {
    expect(one.subarray(step)).toEqual(pieces[(i + 1) % pieces.length]!.subarray(0, over));
  });
});

test('the player finds the pieces in the file', async () => {
  const { file } = await render(piece({ loop: true, tempo: 60 }));
  const decoded: Buffer[] = [];
  const decoder = { decodeAudioData: async (data: ArrayBuffer) => decoded.push(Buffer.from(data)) };
  const sound = new BrowserSound((unpack) => unpack(new Blob([Uint8Array.from(file)])), decoder as never);
  await sound.load();
  expect(sound.pieces).toBe(2);
  for (const one of [0, 1]) await sound.decode(one);
  // Joined again, the pieces must give the file byte for byte, with nothing lost or handed out
  // twice.
  expect(Buffer.concat(decoded).equals(file)).toBe(true);
});

test('all parts have the same number of bars', async () => {
  const parts = [...piece({}).parts, { instrument: { kit: 0 }, notes: 'kick' }];
  await expect(renderMusic(piece({ parts }))).rejects.toThrow('part 2 has 1 bars, the first has 2');
});
