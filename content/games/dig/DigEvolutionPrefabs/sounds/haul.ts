import { BAND } from '@content/music/instruments';
import type { Effect } from '@tools/build/sounds/recipe';

/** Each thing that comes up in a dig sounds higher than the one before, in the key of the battle music. */
const NOTES = ['a5', 'd6', 'e6', 'g6', 'a6', 'd7'];

export default Object.fromEntries(
  NOTES.map((note, i): [string, Effect] => [
    `up${i + 1}`,
    { loudness: -24, room: 0.15, layers: [{ play: note, step: 0.2, instrument: BAND.kalimba, env: [0, 0.15, 0.3] }] },
  ]),
);
