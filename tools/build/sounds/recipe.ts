/** What `sounds/**.ts` of a bundle may export. All of it is plain data. */
export type Recipe = Effect | Music;

/** A short sound in mono. */
export interface Effect {
  layers: Layer[];
  /** Loudness (LUFS) of its loudest 0.4 s, as a phone plays it. */
  loudness: number;
  /** Share of a small room around it, from 0 to 1. */
  room?: number;
}

/** A piece in stereo, with four quarters in a bar. All parts have the same number of bars. */
export interface Music {
  /** Quarter notes per minute. */
  tempo: number;
  parts: Part[];
  /** Loudness (LUFS) of the whole. */
  loudness: number;
  /** What still sounds at the end goes on over the beginning. */
  loop?: boolean;
}

/**
 * Bars stand between `|`, the cells of a bar share it evenly: `c5` a note (c4 is the middle c), `c5+e5` several, `-` holds
 * on, `.` is silence; `!` behind a note makes it strong, `?` soft. Drum kits take names instead, see `DRUMS`.
 */
export type Notes = string;

/** A program (from 0) of the General MIDI bank, the number of its variant, or a drum kit. */
export type Instrument = { program: number; variant?: number } | { kit: number };

export interface Part {
  instrument: Instrument;
  notes: Notes;
  /** Loudness of the part while it plays, in dB against a part with 0. */
  level?: number;
  /** From -1 (left) to 1 (right). */
  pan?: number;
  /** Share of the hall, from 0 to 1. */
  room?: number;
  /** How much of its cells a note sounds; 0.9 by default. */
  gate?: number;
}

/** One value, or `[seconds, value]` from the start of the layer with even ways between. Pitches (Hz) glide evenly to the ear. */
export type Curve = number | [time: number, value: number][];

export type Layer = Shape & (Tone | Struck | Spoken | Played);

export interface Shape {
  /** Start in seconds. */
  at?: number;
  /** Amplitude, 1 by default. */
  gain?: number;
  /** Seconds of rise, hold and fall. Struck and played layers ring by themselves and need none. */
  env?: [rise: number, hold: number, fall: number];
  filter?: Filter | Filter[];
  /** Overdrive: 1 is warm, 5 is rough. */
  drive?: number;
  /** Swings of the amplitude: per second, and how deep from 0 to 1. */
  tremolo?: [rate: Curve, depth: number];
  /** Multiplies with a tone of this pitch: robots, metal. */
  ring?: Curve;
  /** The same again: how often in all, seconds apart, times this amplitude each. */
  repeat?: [times: number, every: number, gain?: number];
}

export type Filter = [type: 'low' | 'high' | 'band' | 'peak', pitch: Curve, resonance?: number];

/** An oscillator or noise. */
export interface Tone {
  wave: 'sine' | 'triangle' | 'saw' | 'square' | 'noise';
  pitch?: Curve;
  /** Per second, and how many semitones up and down. */
  vibrato?: [rate: number, semitones: number];
  /** Frequency modulation by a sine: its ratio to the pitch, and the depth. */
  fm?: [ratio: number, depth: Curve];
}

/** A body that rings after a blow. */
export interface Struck {
  strike: number;
  /** Its partials: ratio to the pitch, amplitude, seconds until it is gone. */
  modes: [ratio: number, gain: number, seconds: number][];
}

/** A voice: vocal cords, a mouth and some air. */
export interface Spoken {
  /** Letters that share the time evenly: a, e, i, o, u, A (as in "bat"), @ (as in "the"), m (lips closed), h (air). */
  say: string;
  pitch: Curve;
  /** Of the head: 1 is a man, 0.8 a woman, 0.65 a child, 1.3 an ogre. */
  size?: number;
  /** From 0 to 1. */
  breath?: number;
  /** Roughness from 0 to 1. */
  growl?: number;
  vibrato?: [rate: number, semitones: number];
}

/** Notes of the sound bank, each cell as long as `step`. */
export interface Played {
  play: Notes;
  instrument: Instrument;
  step?: number;
}
