import type { Instrument } from '@tools/build/sounds/recipe';

/** The bank's instruments that we play. */
export const BAND = {
  glockenspiel: { program: 9 },
  celesta: { program: 8 },
  marimba: { program: 12 },
  xylophone: { program: 13 },
  bells: { program: 14 },
  strings: { program: 48 },
  pizzicato: { program: 45 },
  harp: { program: 46 },
  timpani: { program: 47 },
  trumpet: { program: 56 },
  trombone: { program: 57 },
  tuba: { program: 58 },
  mutedTrumpet: { program: 59 },
  horns: { program: 60 },
  brass: { program: 61 },
  bassoon: { program: 70 },
  clarinet: { program: 71 },
  piccolo: { program: 72 },
  ocarina: { program: 79 },
  banjo: { program: 105 },
  kalimba: { program: 108 },
  woodblock: { program: 115 },
  kit: { kit: 0 },
  orchestraKit: { kit: 48 },
} satisfies Record<string, Instrument>;
